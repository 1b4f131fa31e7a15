#pragma once

#include "Brastel/Config/AppOperatingSystems.h"

#include <cstdint>
#include <optional>
#include <string>

namespace Brastel {

/// One of the maker's apps: where its editions are sold, and the pictures that promote it.
///
///     if (app.isAvailable() && !app.isInstalled())
///         Open(app.AppAdLink(AdsUtils::IsAdsModeEnabled()));
///
/// Where only one edition is sold, both links lead to it.
class VarnokAppInfo {
public:
    static constexpr const char* const& IOS_APP_BASE_ADDR = AppOperatingSystems::IOS_STORE_LINK;
    static constexpr const char* const& ANDRIOD_APP_BASE_ADDR = AppOperatingSystems::ANDROID_STORE_LINK;

    // All of them are one and the same bit: an app has a category, or it has none.
    static constexpr std::uint32_t APP_MEMORY_CATEGORY = 1;
    static constexpr std::uint32_t APP_COLORING_CATEGORY = 1;
    static constexpr std::uint32_t APP_SLIDE_PUZZLE_CATEGORY = 1;
    static constexpr std::uint32_t APP_JIGSAW_PUZZLE_CATEGORY = 1;
    static constexpr std::uint32_t APP_DRESSING_CATEGORY = 1;

    static constexpr std::uint32_t APP_ATTRIBUTE_PREFER_FREE_APP = 1;   // links never lead to the paid edition

    /// What the stores of one platform call the editions of an app; empty where there is none.
    struct Editions {
        std::string free;
        std::string paid;
        std::string pro;
    };
    struct Pictures {
        std::string icon;   // in the atlases of the more-apps popup; the others are files, or empty
        std::string largePopUp;
        std::string banner1;
        std::string banner2;
    };

    VarnokAppInfo(std::string name, const Editions& android, const Editions& ios, Pictures pictures,
                  std::uint32_t categories = 0, std::uint32_t attributes = 0);

    const std::string& name() const { return name_; }
    bool isAvailable() const { return hasFreeApp_ || hasPaidApp_; }   // on this platform
    bool hasFreeApp() const { return hasFreeApp_; }
    std::string AppAdLink(bool isAdsModeEnabled) const;   // empty when it is not available

    /// Whether any edition is on the device: as it was when somebody first wanted to know.
    bool isInstalled() const;
    void RefreshAppInstallationIndication() const;

    const std::string& iconPath() const { return pictures_.icon; }
    const std::string& largePopUpPath() const { return pictures_.largePopUp; }
    const std::string& bannerPath1() const { return pictures_.banner1; }
    const std::string& bannerPath2() const { return pictures_.banner2; }
    std::uint32_t categories() const { return categories_; }

private:
    std::string name_;
    Editions editions_;   // of the platform that we run on
    bool hasFreeApp_;
    bool hasPaidApp_;
    std::string freeAppLink_;
    std::string paidAppLink_;
    Pictures pictures_;
    std::uint32_t categories_;
    std::uint32_t attributes_;
    mutable std::optional<bool> isAppInstalled_;   // a child's device is not searched without need
};

}   // namespace Brastel
