/*
 * Runs the end of the game as a chain of callbacks. The constructor sends in the photographer
 * while the scenery loads; when he has gone, OfferBackgrounds shows the selector with a snapshot
 * of the figure, and its choice comes back to KeepPhoto, which takes the photo into the gallery
 * and starts the reward. The callbacks hold `this`, so the object must stay where it is until they
 * have run.
 */
#include "Brastel/Animation/Games/Beauty/StyleDressing/PhotoShoot.h"

#include "Brastel/Animation/Games/Shared/Photographer.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"

namespace Brastel {

PhotoShoot::PhotoShoot(Visit& visit, DressingStudio& studio, DressedFigure& figure, DisplayObject& galleryButton,
                       Ref<CoinsCounter> coins, std::uint32_t collectedCoins)
    : visit_(visit),
      studio_(studio),
      figure_(figure),
      galleryButton_(galleryButton),
      coins_(std::move(coins)),
      collectedCoins_(collectedCoins) {
    GlobalGameInfo& gameInfo = visit.activity().gameInfo();
    gameInfo.soundMngr().PlayClickSound();
    gameInfo.HideAdBanner();
    // This first round has no callback. The one in onGone goes through the same groups again, and
    // its callback opens the choice once the last is loaded.
    LoadInTurn(visit, studio.scenery);   // behind the flash
    Photographer{.picture = studio.buttons.Get("camera_man"),
                 .flash = studio.buttons.Get("camera_flash_portrait"),
                 .sound = studio.flash,
                 .onFlash = [&gameInfo] { gameInfo.ReportEventWithParam("dress_complete_stage", "dressing"); },
                 .onGone = [this] { LoadInTurn(visit_, studio_.scenery, [this] { OfferBackgrounds(); }); }}
        .Come(visit, visit.screen());
}

void PhotoShoot::OfferBackgrounds() {
    std::vector<Ref<Texture>> backgrounds;
    // The textures are collected as references and handed to the selector before the groups are
    // unloaded below.
    for (const IAsset* const picture : studio_.photoBackgrounds)
        backgrounds.push_back(picture->texture());
    // The figure takes 0.8 of the frame's height: a frame of 500 at a scale of 2 gives 800.
    const double heightInFrame = 0.8 * studio_.selector.Get("frm")->height() * visit_.scale();
    const auto selector =
        Create<BackgroundPopupSelector>(std::move(backgrounds), figure_.Snapshot(heightInFrame),
                                        *studio_.selector.Atlas(), [this](Container& photo) { KeepPhoto(photo); });
    selector->Show(visit_.screen());
    selector_ = selector;
    for (GameAssets* const group : studio_.scenery)
        group->Unload();   // the pictures go with the selector
}

void PhotoShoot::KeepPhoto(Container& photo) {
    // The button is judged by the photos already counted at this moment; the new one is saved
    // later, from the callback of the SlowPhoto.
    galleryButton_.SetVisible(studio_.gallery->PhotosNumber() > 0);
    photo_.emplace(visit_, SlowPhoto::Subjects{Ref(photo)}, photo, photo.OwnBounds(),
                   [this](Ref<Bitmap> picture) { studio_.gallery->Save(std::move(picture)); });
    selector_->MoveToGallery(galleryButton_);
    reward_.emplace(visit_, coins_,
                    PhotoReward::Setting{.bubbles = studio_.buttons,
                                         .odds = {0, 9, 1, 0},
                                         .videoName = "dress_double_coins",
                                         .popup = studio_.popupFeedback,
                                         .popupPictures = studio_.buttons,
                                         .earlierCoins = collectedCoins_});
}

void PhotoShoot::FinishPhoto() {
    // Before a background is chosen there is no photo, and the call does nothing.
    if (photo_)
        photo_->Finish();
}

}   // namespace Brastel
