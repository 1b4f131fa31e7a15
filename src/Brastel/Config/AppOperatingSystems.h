#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Xml.h"

#include <optional>
#include <string>
#include <string_view>

namespace Brastel {

/// What one platform's services need to know of this app.
class OperatingSystemInfo {
public:
    OperatingSystemInfo(const XmlElement& xml, const std::string& storeLinkPrefix);

    std::string version;
    std::string adMobBannerId;
    std::string adMobInterstitialId;
    std::optional<std::string> adMobRewardedVideoId;
    std::string flurryKey;
    std::string storeLinkPrefix;
    std::optional<std::string> appSite;   // the link to this app's store page
    std::optional<std::string> appShareLink;
    std::string adMobAppId;
    std::string vungleAppId;
    std::string vunglePlacement;
    std::optional<std::string> vungleBannerPlacement;
    std::optional<std::string> vungleRewardedPlacement;
    std::optional<std::string> vungleInterstitialPlacement;
    std::string adcolonyAppId;
    std::string adcolonyZoneId;
    std::string interstitialCappingFrequency = "10";
    std::string FirebaseOrvidKey;
    double bannerHeight = -1;

    /// The id for store links; throws when none is configured.
    const std::string& ApplicationId() const;
    /// Versions are compared part by part, as numbers: 1.3.8 is prior to 1.10.0.
    static bool IsVersionAPriorThanB(const std::string& a, const std::string& b);

private:
    void Read(const XmlElement& xml);   // one child; a later one of the same kind overwrites it
    std::string applicationId_;
};

/// The configuration of both platforms, and which of them the app runs on.
class AppOperatingSystems {
public:
    static const char* const ANDROID_STORE_LINK;   // an app's id follows
    static const char* const IOS_STORE_LINK;
    static bool RunsOn(std::string_view platform);   // "android", "ios"; a computer is neither

    explicit AppOperatingSystems(const XmlElement& osInfo);
    AppOperatingSystems(const AppOperatingSystems&) = delete;   // it points into itself
    AppOperatingSystems& operator=(const AppOperatingSystems&) = delete;

    const std::optional<OperatingSystemInfo>& android() const { return android_; }
    const std::optional<OperatingSystemInfo>& ios() const { return ios_; }
    /// Of the running platform; a computer uses Android's. Null when data.xml has none.
    const OperatingSystemInfo* curreOperatingSystem() const { return current_; }
    void SetCurreOperatingSystem(const OperatingSystemInfo* info) { current_ = info; }

    bool isAndroid() const { return isAndroid_; }
    bool isIOS() const { return isIOS_; }
    bool isMobileDevice() const { return isAndroid_ || isIOS_; }

private:
    std::optional<OperatingSystemInfo> android_;
    std::optional<OperatingSystemInfo> ios_;
    const OperatingSystemInfo* current_ = nullptr;
    bool isAndroid_ = false;
    bool isIOS_ = false;
};

}   // namespace Brastel
