#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"
#include "Brastel/VarnokAppsInfo/MoreAppsLayout.h"
#include "Brastel/VarnokAppsInfo/Promotion.h"
#include "Platform/Display/Container.h"

namespace Brastel {

class GameInfo;

/// Other apps of the maker, offered on the way out and behind an icon: the poster of one, or the icons of many. A tap
/// leads to the store.
///
/// It exists only where its pictures do. They come and go with each scene that may show it, and it refuses to show
/// itself until they are there.
class MoreAppsPopup {
public:
    static constexpr const char* MORE_APPS_1_ATLAS_PATH = "varnok_ads_popup/more_apps_1";   // also panel, title, exit
    static constexpr const char* MORE_APPS_2_ATLAS_PATH = "varnok_ads_popup/more_apps_2";
    static constexpr const char* GOOGLE_BADGES_ATLAS_PATH = "spritesheets/google_play_badges";
    static constexpr std::uint32_t MAX_BACK_BUTTON_SHOW_COUNTER = 2;   // in family mode: once
    static constexpr std::uint32_t FIRST_PRIORITY_APPS_NUM = 10;

    static bool isAvailable(const Assets& assets);
    /// `isParentControlled`: it opens only for those who have been through the gate.
    MoreAppsPopup(GameInfo& gameInfo, bool isParentControlled);

    /// Chooses the poster. No file is read while two scenes are loaded: one of them may be the canvas.
    void LoadCriticalAssets(Callback onLoadComplete, bool isStartScene);
    void LoadRemainingAssets();                                 // the pictures, once the scene is shown
    bool isLoadCompleted() const { return isLoadCompleted_; }   // or it could not be loaded
    void Unload();

    /// False: it is not shown, and nothing has changed. `force`: the gate has been passed.
    bool ShowAd(bool isBackButton, bool isLargePopupAllowed, bool force = false);
    bool isAdActive() const { return bool(screen_); }
    bool RemoveAd();                                   // true: it was shown
    void PlayButtonClicked() { adShowCounter_ = 0; }   // the back key may show it again

private:
    void ChoosePoster();
    bool hasPoster() const { return poster_ && !poster_->isLoadFailed(); }
    std::vector<AtlasLoader*> NeededAtlases();
    void ReadFiles();
    void BuildTextures();

    bool MayShow(bool isBackButton, bool force);
    void ShowPoster();
    void ShowIcons();
    std::vector<std::uint32_t> ChooseIcons();
    Ref<Texture> IconOf(const VarnokAppInfo& app);
    Ref<Image> AddPicture(Ref<Texture> texture, const Rectangle& place);
    void AppClicked(std::uint32_t id);
    void LoadNextPoster();

    GameInfo& gameInfo_;
    bool isMoreAppsParentControlled_;
    MoreAppsLayout layout_;
    Promotion icons_;
    Promotion posters_;

    AtlasLoader moreAppsAtlas1_{MORE_APPS_1_ATLAS_PATH, false, false};
    AtlasLoader moreAppsAtlas2_{MORE_APPS_2_ATLAS_PATH, false, false};
    AtlasLoader googleBadgesAtlas_{GOOGLE_BADGES_ATLAS_PATH, false, false};
    Ref<IAsset> poster_;   // the one that comes next, or none
    std::uint32_t largePopupId_ = 0;
    bool isLoadCompleted_ = false;

    Ref<Container> screen_;   // while it is shown
    bool isBackButton_ = false;
    bool isLargePopupActive_ = false;
    std::uint32_t adShowCounter_ = 0;   // by the back key
    ButtonClickTracker exitButton_{[this] { RemoveAd(); }};
    ButtonClickTracker posterTap_{[this] { AppClicked(largePopupId_); }};
    ButtonClickTracker badgeTap_{[this] { AppClicked(largePopupId_); }};   // half of it lies below the poster
    CallbackScope loads_;
};

}   // namespace Brastel
