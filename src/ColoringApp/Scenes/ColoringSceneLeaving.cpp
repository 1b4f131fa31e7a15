#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"
#include "Brastel/SceneInfra/Dialogs/ItemsShop.h"
#include "Brastel/Scenes/Doors.h"
#include "Brastel/Wrappers/RateWrapper.h"
#include "ColoringApp/Game/ColoringSceneIndex.h"
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "ColoringApp/Scenes/ColoringScene.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/Application.h"

#include <algorithm>

/// The ways out of the canvas, and what may come before: a present, or a game in between.
namespace ColoringApp {
namespace {

constexpr std::uint32_t MOST_SHARE_OFFERS = 3;   // in one run of the app
constexpr std::uint32_t PICTURES_BEFORE_SHARE = 3;
constexpr double SLIDE_SECONDS = 1.5;
constexpr double AD_BEFORE_GAME = 0.67;   // how likely

}   // namespace

/// The first save of a run earns a present, then every second or third.
bool ColoringScene::GiveGift(bool returnsTwoScenes) {
    const bool isDue =
        currStickersCounter_ == STICKERS_SHOW_TIME && game().IsSceneAvailable(ColoringSceneIndex::GIFTS_SCENE_INDEX);
    if (++currStickersCounter_ >= STICKERS_THRESHOLD)
        currStickersCounter_ = 0;
    if (!isDue)
        return false;
    Globals& globals = gameInfo().globals();
    globals.SetFlag(GlobalVariables::GIFT_GALLERY_MODE_ENABLED, false);
    globals.SetFlag(GlobalVariables::STICKERS_GIFT_MODE_ENABLED, RandomNumber() < 0.5);
    globals.SetFlag(GlobalVariables::ANIMATED_STICKERS_GIFT_MODE_ENABLED, false);
    if (returnsTwoScenes)
        globals.SetFlag(GlobalVariables::GIFT_SCENE_POP_2_SCENES_ON_BACK, true);
    game().LoadScene(ColoringSceneIndex::GIFTS_SCENE_INDEX, true);
    return true;
}

// ---- the ways out ----

void ColoringScene::SaveButtonHandler(bool playSound) {
    if (playSound)
        gameInfo().soundMngr().PlaySound(saveImageSound_);
    if (!isSavedRequired_ || isSaveShown_)
        return;
    SaveImage(true, [this](bool isSaved) {
        if (isSaved)
            GiveGift(false);
    });
}

void ColoringScene::LoadPreviousHandler(bool playSound) {
    if (playSound)
        gameInfo().soundMngr().PlayClickSound();
    RemoveEventsListners();
    if (!isSavedRequired_ || isSaveShown_) {
        canvas_.Center();
        return game().LoadPreviousScene();
    }
    SaveImage(false, [this](bool isSaved) {
        if (game().isSwitchPending())
            return;   // somebody else has led the child away meanwhile
        ReportTimeSpent();
        if (isSaved && GiveGift(true))
            return;
        if (!isShareOffered())
            return game().LoadPreviousScene();
        ++shareShowsInCurrentSession_;
        LoadShareScene(false);
    });
}

bool ColoringScene::isShareOffered() const {
    return shareShowsInCurrentSession_ < MOST_SHARE_OFFERS &&
           appSettingObject().Get("user_opened_images").AsUnsigned() >= PICTURES_BEFORE_SHARE;
}

void ColoringScene::ReportTimeSpent() const {
    const double seconds = (Timer::NowMs() - sceneEntranceTime_) / 1000;
    for (const auto& [least, achievements] : {std::pair{240, 3}, {90, 2}, {15, 1}})
        if (seconds > least)
            return RateWrapper::instance().ReportAchievement(achievements);
}

void ColoringScene::ShareButtonHandler(bool playSound) {
    if (playSound)
        gameInfo().soundMngr().PlayClickSound();
    LoadShareScene(true);
}

/// Unless it is pushed, the share scene takes this one's place: back from there leads past the canvas.
void ColoringScene::LoadShareScene(bool push) {
    RemoveEventsListners();
    zoomHelp_.RemoveZoomHelpImages();
    canvas_.Center();
    if (ItemsShop* const shop = GameUtils::instance() ? GameUtils::instance()->GetItemsShop() : nullptr)
        shop->Close();
    FinishStrokes();
    const double scale = std::max(ColoringCanvas::SIZE / canvas_.area().width, 1.0);   // a small window loses nothing
    const auto picture = Create<RenderTexture>(canvas_.area().width * scale, canvas_.area().height * scale);
    picture->DrawObject(*canvas_.sprite(), {.a = scale, .d = scale});
    gameInfo().globals().Set(ColoringGlobalVariables::SHARED_IMAGE, Create<Image>(picture));
    SaveBeforeLeaving();
    game().LoadScene(ColoringSceneIndex::SHARE_SCENE_INDEX, push);
}

/// The wand has about a second to do; half of its work would be framed, but not kept.
bool ColoringScene::BackButtonClicked() {
    if (isSaveShown_ || isResetWaiting_ || !waitingFills_.empty() || magicPaint_.isInProgress() ||
        activityPlayer_.activity())
        return false;
    if (AdScene::BackButtonClicked()) {
        topControls_.DisableSelectors();
        LoadShareScene(false);
    }
    return false;
}

void ColoringScene::GiftGalleryButtonHandler(bool playSound) {
    if (playSound)
        gameInfo().soundMngr().PlayClickSound();
    if (!game().IsSceneAvailable(ColoringSceneIndex::GIFTS_SCENE_INDEX))
        return;
    RemoveEventsListners();
    gameInfo().globals().SetFlag(GlobalVariables::GIFT_GALLERY_MODE_ENABLED, true);
    gameInfo().globals().SetFlag(GlobalVariables::STICKERS_GIFT_MODE_ENABLED, true);
    SaveBeforeLeaving();
    game().LoadScene(ColoringSceneIndex::GIFTS_SCENE_INDEX, true);
}

// ---- a game in between ----

bool ColoringScene::HasActivities() const {
    return IsGamesMenuOpen(game()) || (activities_ && !activities_->Keys().empty());
}

void ColoringScene::ActivitiesButtonHandler(bool playSound) {
    const Globals& globals = gameInfo().globals();
    if (!HasActivities())
        return;
    if (playSound)
        gameInfo().soundMngr().PlaySound(activityButtonSound_);
    if (!IsGamesMenuOpen(game()))
        return PlayActivity();
    RemoveEventsListners();
    SaveBeforeLeaving();
    game().LoadScene(globals.Get<std::uint32_t>(GlobalVariables::ACTIVITY_SELECTION_SCENE_ID), true);
}

/// While it plays, the sheet may not be on the stage: what was painted is saved before.
void ColoringScene::PlayActivity() {
    if (isUnsaved())
        SaveImage(false, [this](bool) { OpenActivity(); });
    else
        OpenActivity();
}

void ColoringScene::OpenActivity() {
    if (IsAnyAttributeSet(ATTRIBUTE_INTERSITIAL_AD_ENABLE) && RandomNumber() < AD_BEFORE_GAME)
        gameInfo().ShowInterstitialAd();
    AnimationInterface* const activity = activities_->SelectActivity();
    if (!activity)
        return AddEventsListners();
    RemoveEventsListners();
    Character::instance().RemoveFromParent();   // he waits beside the screen, and would slide into the game
    zoomHelp_.RemoveZoomHelpImages(false);
    ShowToolShelf(false);
    colorsBg_->RemoveFromParent();
    colorsPicker_.RemoveColors(false);
    RemoveIconControls();
    topControls_.RemoveControls(false);
    RemoveAdBanner();
    activityPlayer_.Load(activity, [this] { StartActivity(); });
}

void ColoringScene::StartActivity() {
    if (!activityPlayer_.activity() || !activityPlayer_.activity()->HasOwnBackground())
        return activityPlayer_.Start([this] { EndActivity(); });
    const Ref<Container> screen = activityPlayer_.FirstScreen();
    if (!screen) {
        if (activityPlayer_.activity())   // one that has thrown is reported already
            FirebaseWrapper::LogError("ActivitiesButtonHandlerError", "activity load failed");
        return EndActivity();
    }
    coloringSprite_->RemoveChildren();
    for (const Ref<DisplayObject>& layer : std::vector(stage().children()))
        if (layer != screen)
            coloringSprite_->AddChild(layer);
    activitySlider_.Slide(*coloringSprite_, *screen, SpritesSlider::SLIDE_DIRECTION_RIGHT, SLIDE_SECONDS,
                          activityCallbacks_.Bind([this] { activityPlayer_.Start([this] { SlideActivityOut(); }); }));
}

void ColoringScene::SlideActivityOut() {
    activitySlider_.Slide(*activityPlayer_.LastScreen(), *coloringSprite_, SpritesSlider::SLIDE_DIRECTION_LEFT,
                          SLIDE_SECONDS, activityCallbacks_.Bind([this] { EndActivity(); }));
}

void ColoringScene::EndActivity() {
    StopActivity();
    stage().AddChild(colorsBg_);
    AddIconControls();
    topControls_.AddControls(Atlas(ATLAS_NAME));
    colorsPicker_.AddColors(topControls_.isPencilColoringMode());
    ShowAdBanner();
    AddEventsListners();
}

void ColoringScene::StopActivity() {
    activityCallbacks_.Release();
    activitySlider_.StopSlide();
    for (const Ref<DisplayObject>& layer : std::vector(coloringSprite_->children()))
        stage().AddChild(layer);
    activityPlayer_.Stop();
    ShowToolShelf(true);
}

void ColoringScene::ShowToolShelf(bool isShown) const {
    if (const Ref<Image> shelf = GetBackground("tool_shelf"))
        shelf->SetVisible(isShown);
}

}   // namespace ColoringApp
