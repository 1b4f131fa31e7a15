#pragma once

#include "Brastel/Config/AppSetting.h"
#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/TextureAtlas.h"

#include <array>
#include <cstdint>
#include <functional>
#include <string>

/// A present once a day: charges for two of the tools of colour by number, and more of them each day in a row.
///
///     Create<DailyGift>(buttons)->GiveGift([this](auto first, auto firstCount, auto second, auto secondCount) { … });
///
/// The stage keeps it until the child takes the present. One that was not taken is there again at the next visit.
class DailyGift : public Platform::Container {
public:
    static constexpr double ONE_DAY = 24 * 3'600'000.0;   // milliseconds

    /// Gets the names of the tools' textures, each with a count. What it sets in the app's settings is stored with the
    /// day of the present.
    using GiftTaken = std::function<void(const std::string&, std::uint32_t, const std::string&, std::uint32_t)>;

    explicit DailyGift(const Platform::TextureAtlas& atlas);

    /// Without a present today nothing happens.
    void GiveGift(GiftTaken giftTackenHandler);

    std::string ClassName() const override { return "DailyGift"; }

private:
    struct Booster {
        std::string texture;
        std::uint32_t count;
    };
    void ChooseBoosters();
    void Show();
    Platform::Ref<Platform::Image> Add(const std::string& texture);
    void AddBooster(const Booster& booster, Platform::Rectangle slot);
    void Take();

    Platform::Ref<const Platform::TextureAtlas> atlas_;
    Brastel::SettingsObject lastEnter_;
    Brastel::SettingsObject lastDay_;
    double now_ = 0;
    std::uint32_t day_ = 0;   // of a row of up to seven
    std::array<Booster, 2> boosters_;
    GiftTaken giftTackenHandler_;
    Platform::Ref<Platform::Quad> dimLayer_;
    Brastel::ButtonClickTracker get_{[this] { Take(); }};
};
