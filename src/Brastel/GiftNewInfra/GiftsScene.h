#pragma once

#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/Controls/HintManager.h"
#include "Brastel/IconsControls/SimpleButtonControl.h"
#include "Brastel/SceneInfra/DecorationItemSelector/DecorationSelector.h"
#include "Brastel/SceneInfra/Pages/PagesOnOffDots.h"
#include "Brastel/SceneInterface/AdScene.h"
#include "Platform/Display/Quad.h"

#include <array>
#include <optional>

namespace Brastel {

class FireworkAnimation;

/// The child's collection, and the moment in which it grows: one gift may be pulled from the strip onto the board.
///
/// There are three collections: stickers, stickers that move, and awards. Whoever opens the scene says in Globals which
/// one is meant, and whether it is only looked at:
///
///     globals.SetFlag(GlobalVariables::STICKERS_GIFT_MODE_ENABLED, true);
///     globals.SetFlag(GlobalVariables::GIFT_GALLERY_MODE_ENABLED, false);      // there is something to choose
///     game.LoadScene(game.giftsSceneId(), true);
///
///     <gifts_scene>
///         <spritesheets><spritesheet id="main" path="spritesheets/gifts"/></spritesheets>
///         <back_button spritesheet_id="main" name="back" x="14" y="34" width="118" height="124"/>
///         <gift_select_sound file="sounds/rewards/gift.mp3" volume="1"/>
///         <stickers_selector num_images="60"/>
///         <awards_selector num_images="40" images_prefix="award_"/>
///         <animated_stickers_selector> … </animated_stickers_selector>
///     </gifts_scene>
class GiftsScene : public AdScene {
public:
    GiftsScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
               std::uint32_t attributes = 0);
    ~GiftsScene() override;

    void Load(Callback onLoadComplete) override;
    void AddSceneObjects() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override;
    void UnloadUnneccessaryAssets(Callback onDone) override;
    void RemoveSceneObjects() override;
    void Unload(bool partial) override;
    std::uint32_t HardwareBackButtonStepDistance() override { return isGiftScenePop2ScenesOnBack_ ? 2 : 1; }

    Callback backHandler;   // in place of the way back
    XmlElement XMLTag() const override { return xml(); }

protected:
    std::string CurrentSceneName() const override { return "GiftsScene"; }

private:
    /// A kind of gift: the strip they come from, the title above the board, and what the child has of them.
    struct Collection {
        AtlasItemInfo title;
        const char* storeKey;   // a list of numbers as texts, in the order in which they came
        Ref<DecorationSelector> selector;
    };
    enum Kind { STICKERS, ANIMATED_STICKERS, AWARDS };

    void MeasureScreen();
    void BuildCollections();
    void InitSettingVariables();
    void TakeFireworks();
    void ReadMode();
    bool TakeFlag(std::string_view key);

    void AddStrip();
    void AddBoard();
    void AddGiftsGrid();
    void FillGiftCells();
    Ref<DisplayObject> MakePlaceholder();
    void PlayGiftsOfPage(std::uint32_t page);
    void CelebrateGift();
    void ShowInterstitial();
    void AddCoinsCounter();
    void AddBannerQuad();
    void ShowBackClickHint(double delay);

    std::uint32_t GiftItemSelected(DisplayObject& gift, bool isTapped);
    bool isOnBoard(const DisplayObject& gift) const;
    void PutOnBoard(DisplayObject& gift);
    void ShowLastPage();
    void Keep(const std::string& giftName);
    void HomeButtonClicked();

    std::array<Collection, 3> collections_;
    Collection* active_ = nullptr;   // of the current visit
    bool isGalleryMode_ = false;
    bool isGiftScenePop2ScenesOnBack_ = false;
    bool isGiftDue_ = false;   // one for each visit

    double stripHeight_;   // stage pixels, like all that follows
    double stripTop_;
    AssetDimensions titleDim_;
    AtlasItemInfo boardItemInfo_;
    AssetDimensions pagesDotsDim_;
    CardsGrid::Layout gridLayout_;

    SimpleButtonControl backButtonControl_;
    std::shared_ptr<CardsGrid::Cards> giftSprites_ = std::make_shared<CardsGrid::Cards>();   // the last one is free
    Ref<CardsGrid> giftsGrid_;
    Ref<PagesOnOffDots> pagesDots_;
    Ref<Quad> bannerQuad_;   // a veil over the strip
    Ref<CoinsCounter> coinsCounter_;
    std::optional<HintManager> hintManager_;

    std::uint32_t GIFT_SELECT_SOUND_INDEX;
    std::unique_ptr<FireworkAnimation> ownFireworks_;
    FireworkAnimation* fireworks_ = nullptr;   // these, or those of the app
    bool areFireworksLoaded_ = false;
    Ref<Container> fireworksSprite_;
    CallbackScope fireworksEnd_;
    CallbackScope hintCall_;
};

}   // namespace Brastel
