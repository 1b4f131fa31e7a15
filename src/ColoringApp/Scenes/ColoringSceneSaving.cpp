#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"
#include "ColoringApp/Scenes/ColoringScene.h"
#include "Platform/Services/Phrases.h"
#include "Platform/Services/Sheets.h"

#include <utility>

/// How the canvas saves, so that nothing painted is ever lost.
///
/// Every change raises `changeCount_`. A save remembers the count that it wrote, so `isUnsaved()` tells whether the
/// files lack something. `isSavedRequired_` is the child's side of it: something was changed since it last saved or
/// came, so Done has something to do, and leaving shows the save. `isSaveShown_` while it waits for that; `isSaving()`
/// also while a quiet save is on its way, which it does not notice.
///
/// Saves come four times a minute, when the app goes to the background, with Done, and with every way out: the next
/// scene waits until all is written.
namespace ColoringApp {
namespace {

constexpr double SAVE_POLL_SECONDS = 0.1;
constexpr int SAVE_ATTEMPTS = 2;
constexpr double TURN_SECONDS = 60;

}   // namespace

void ColoringScene::MarkChanged() {
    if (!std::exchange(isSavedRequired_, true))
        Character::instance().Hide();   // the child is at work
    SetSceneCompletionStatus(true);
    ++changeCount_;
}

void ColoringScene::SaveImage(bool givesInputBack, OnSaved onSaved) {
    isSaveShown_ = true;
    RemoveEventsListners();
    zoomHelp_.RemoveZoomHelpImages();
    canvas_.Center();
    StartSave([this] { AddLoadingAnimation(); },
              [this, givesInputBack, onSaved = std::move(onSaved)](bool isSaved) {
                  isSaveShown_ = false;
                  RemoveLoadingAnimation();
                  if (isSaved)
                      isSavedRequired_ = isUnsaved();
                  if (givesInputBack)
                      AddEventsListners();
                  if (onSaved)
                      onSaved(isSaved);
              });
}

/// So that nothing is lost when the app is ended from outside. The child notices nothing.
void ColoringScene::SaveQuietly() {
    const bool isSheetWhole = canvas_.sprite()->parent() == &stage() && !magicPaint_.isInProgress();
    if (isUnsaved() && isSheetWhole)
        StartSave(nullptr, nullptr);
}

void ColoringScene::StartSave(Callback onCapture, OnSaved onSaved) {
    ++pendingSaves_;
    imageSaveProcess_.WaitSaveCompletion([this, onCapture = std::move(onCapture), onSaved = std::move(onSaved)] {
        stickers_.SaveDecorationsCoordinates(currPaintImageIndex());
        imageSaveProcess_.StartSave(
            [this, onSaved, changeCount = changeCount_](bool isSaved) {
                --pendingSaves_;
                if (isSaved)
                    savedChangeCount_ = changeCount;
                if (onSaved)
                    onSaved(isSaved);
            },
            [this, onCapture] {
                FinishStrokes();   // the painting and its colour map must tell the same
                if (onCapture)
                    onCapture();
            },
            currPaintImageIndex(), canvas_.lineArt(), canvas_.colorMap());
    });
}

void ColoringScene::AddLoadingAnimation() {
    RemoveLoadingAnimation();
    const Ref<Texture> texture = AtlasTextureFromName(loadingAnimationXml_.Text("spritesheet_id"), "loading_01");
    if (!texture)
        return FirebaseWrapper::LogError("AddLoadingAnimationError", "clip error");
    loadingAnimation_ = Create<Image>(texture);
    AssetDimensions place;
    place.InitFromXml(loadingAnimationXml_, gameInfo().scaleX(), gameInfo().scaleY(), stage());
    place.InitDisplayObjectDims(*loadingAnimation_);
    loadingAnimation_->AlignPivot(0.5, 0.5);
    loadingAnimation_->SetPosition(canvas_.area().center());
    loadingAnimation_->SetName("loading_animation");
    loadingAnimation_->SetTouchable(false);
    stage().AddChild(loadingAnimation_);
    auto turn = Create<Tween>(*loadingAnimation_, TURN_SECONDS);
    turn->Rotation(360 * loadingAnimationXml_.Number("fps") / 30);
    CentralAnimator().Add(turn);
}

void ColoringScene::RemoveLoadingAnimation() {
    if (const Ref<Image> picture = std::exchange(loadingAnimation_, nullptr))
        picture->Dispose();
}

/// The switch to the next scene waits for it: see UnloadUnneccessaryAssets.
void ColoringScene::SaveBeforeLeaving() {
    if (isSavedRequired_ && !isSaveShown_)
        SaveImage(false);
}

/// Whoever has led the child away, nothing painted stays behind. A disk that refuses twice does not hold the child, but
/// the family hears of it.
void ColoringScene::UnloadUnneccessaryAssets(Callback onDone) {
    const Callback goOn = callbacks_.Bind([this, onDone = std::move(onDone)] {
        ReleaseTools();
        topControls_.ReleaseTrays();
        AdScene::UnloadUnneccessaryAssets(onDone);
    });
    KeepPainting(goOn, SAVE_ATTEMPTS);
}

void ColoringScene::KeepPainting(Callback onDone, int attempts) {
    if (!isSaving()) {
        if (!isUnsaved())
            return onDone();
        if (attempts == 0) {
            Create<Notice>("lost_painting", Say().pictureIsLost, "", nullptr)->Open();
            return onDone();
        }
        --attempts;
        StopActivity();   // the sheet may not be on the stage while it plays
        SaveImage(false);
    }
    CentralAnimator().DelayCall(callbacks_.Bind([this, onDone, attempts] { KeepPainting(onDone, attempts); }),
                                SAVE_POLL_SECONDS);
}

}   // namespace ColoringApp
