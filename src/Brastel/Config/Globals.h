#pragma once

#include "Brastel/Names.h"

#include <any>
#include <map>
#include <set>
#include <string>
#include <string_view>

namespace Brastel {

/// What scenes tell each other while the app runs: values under the keys of GlobalVariables.
///
/// Flags are the texts "true" and "false", tested by comparison; only three keys hold real Booleans.
///
///     globals.SetFlag(GlobalVariables::GIFT_GALLERY_MODE_ENABLED, true);
///     if (globals.IsTrue(GlobalVariables::GIFT_GALLERY_MODE_ENABLED)) …
///     globals.Set("SelectedActivityID", std::string("frog"));
///     globals.Get<std::string>("SelectedActivityID");      // empty when absent; something else is reported
class Globals {
public:
    bool Has(std::string_view key) const { return values_.contains(key); }
    void Set(std::string_view key, std::any value) { values_.insert_or_assign(std::string(key), std::move(value)); }
    template <std::size_t LENGTH>
    void Set(std::string_view key, const char (&text)[LENGTH]) {
        Set(key, std::string(text));
    }
    void Remove(std::string_view key) {
        if (const auto found = values_.find(key); found != values_.end())
            values_.erase(found);
    }
    template <class T>
    T Get(std::string_view key, T fallback = {}) const {
        const auto found = values_.find(key);
        if (found == values_.end() || !found->second.has_value())
            return fallback;
        if (const T* value = std::any_cast<T>(&found->second))
            return *value;
        ReportWrongType(key);
        return fallback;
    }

    void SetFlag(std::string_view key, bool isOn) { Set(key, std::string(isOn ? "true" : "false")); }
    bool IsTrue(std::string_view key) const { return Get<std::string>(key) == "true"; }

private:
    void ReportWrongType(std::string_view key) const;   // once for each key

    mutable std::set<std::string> reportedKeys_;
    std::map<std::string, std::any, std::less<>> values_;
};

/// The keys that more than one scene uses.
struct GlobalVariables {
    static constexpr std::string_view FIREWORK_ANIMATION = "FireworkAnimation";
    static constexpr std::string_view GIFT_GALLERY_MODE_ENABLED = "GiftGalleryModeEnabled";
    static constexpr std::string_view GIFT_SCENE_POP_2_SCENES_ON_BACK = "GiftScenePop2ScensOnBack";
    static constexpr std::string_view IS_ADS_DISABLED_IN_GIFT_SCENE = "IsAdsDisabledInGiftScene";
    static constexpr std::string_view STICKERS_GIFT_MODE_ENABLED = "StickersGiftModeEnabled";
    static constexpr std::string_view ANIMATED_STICKERS_GIFT_MODE_ENABLED = "AnimatedStickersGiftModeEnabled";
    static constexpr std::string_view ACTIVITY_SELECTION_SCENE_AVAILABLE = "ActivitySelectionSceneAvailable";
    static constexpr std::string_view ACTIVITY_SELECTION_SCENE_ID = "ActivitySelectionSceneId";
    static constexpr std::string_view ROOMS_SELECTION_SCENE_ID = "RoomSelectionSceneId";
    static constexpr std::string_view CAKES_SELECTION_SCENE_ID = "CakeSelectionSceneId";
    static constexpr std::string_view SELECTED_ACTIVITY_ID = "SelectedActivityID";
    static constexpr std::string_view ACTIVITES_MAP = "ActivitiesMap";
    static constexpr std::string_view GAME_UTILS_LOADED = "GameUtilsLoaded";            // a real Boolean
    static constexpr std::string_view DOUBLE_BACK = "DoubleBack";                       // a real Boolean
    static constexpr std::string_view LOADING_PAGE_ON_SCREEN = "LoadingPageOnScreen";   // a real Boolean
    static constexpr std::string_view SPINNER_ICON = "SpinnerIcon";
    static constexpr std::string_view COINS_COUNTER_MAP = "CoinsCounterMap";
    static constexpr std::string_view COLORING_DRAW_MODE = "ColoringDrawMode";
    /// Not a key: the counter that the name "activities" stands for.
    static constexpr std::string_view ACTIVITIES_COINS_COUNTER_ID = "ActivitiesCoinsCounter";
};

}   // namespace Brastel
