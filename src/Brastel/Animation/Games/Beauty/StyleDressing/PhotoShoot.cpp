#include "Brastel/Animation/Games/Beauty/StyleDressing/PhotoShoot.h"

#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/Utils/Utils.h"

namespace Brastel {
namespace {

constexpr double PHOTOGRAPHER_SECONDS = 0.5;   // to come, to flash, and to go
constexpr std::uint32_t REWARD_BUBBLES = 10;

}   // namespace

PhotoShoot::PhotoShoot(Visit& visit, DressingStudio& studio, DressedFigure& figure, DisplayObject& galleryButton,
                       Ref<CoinsCounter> coins, std::uint32_t collectedCoins)
    : visit_(visit),
      studio_(studio),
      figure_(figure),
      galleryButton_(galleryButton),
      coins_(std::move(coins)),
      collectedCoins_(collectedCoins),
      photographer_(studio.buttons.NewImage("camera_man")) {
    visit.activity().gameInfo().soundMngr().PlayClickSound();
    visit.activity().gameInfo().HideAdBanner();
    visit.Load(studio.scenery, nullptr);   // behind the flash
    photographer_->SetPosition({(visit.stageWidth() - photographer_->width()) / 2, visit.stageHeight()});
    visit.screen().AddChild(photographer_);
    visit.animator()
        .Animate(*photographer_, PHOTOGRAPHER_SECONDS)
        .Y(visit.stageHeight() - photographer_->height())
        .OnComplete([this] { Flash(); });
}

void PhotoShoot::Flash() {
    visit_.activity().gameInfo().ReportEventWithParam("dress_complete_stage", "dressing");
    DisplayObject& flash = visit_.screen().AddChild(Utils::CreateImage(studio_.buttons.Get("camera_flash_portrait"), 0,
                                                                       0, visit_.stageWidth(), visit_.stageHeight()));
    visit_.sounds().Play(studio_.flash);
    visit_.After(PHOTOGRAPHER_SECONDS, [this, &flash] {
        flash.RemoveFromParent();
        visit_.animator().Animate(*photographer_, PHOTOGRAPHER_SECONDS).Y(visit_.stageHeight()).OnComplete([this] {
            photographer_->RemoveFromParent();
            visit_.Load(studio_.scenery, [this] { OfferBackgrounds(); });
        });
    });
}

void PhotoShoot::OfferBackgrounds() {
    std::vector<Ref<Texture>> backgrounds;
    for (const IAsset* const picture : studio_.photoBackgrounds)
        backgrounds.push_back(picture->texture());
    const double heightInFrame = 0.8 * studio_.buttons.Get("frm")->height() * visit_.scale();
    selector_ =
        Create<BackgroundPopupSelector>(std::move(backgrounds), figure_.Snapshot(heightInFrame),
                                        *studio_.buttons.Atlas(), [this](Container& photo) { KeepPhoto(photo); });
    selector_->Show(visit_.screen());
}

void PhotoShoot::KeepPhoto(Container& photo) {
    galleryButton_.SetVisible(studio_.gallery->PhotosNumber() > 0);
    studio_.gallery->Save(PhotoOf(photo));
    selector_->MoveToGallery(galleryButton_);
    bubbles_.emplace(visit_.animator(), *studio_.buttons.Atlas(), REWARD_BUBBLES, coins_,
                     visit_.Bind([this] { ShowFeedback(); }));
    bubbles_->Start({0, 9, 1, 0});
}

void PhotoShoot::ShowFeedback() {
    visit_.activity().ReportCompletionEvent();
    const Callback leave = visit_.Bind([this] { visit_.End(); });
    GameUtils& utils = *GameUtils::instance();
    if (utils.HasWatchVideoFeedbackPopup() && visit_.activity().gameInfo().isVideosEnabled()) {
        utils.ShowWatchVideoFeedbackPopup("dress_double_coins", leave);
        return;
    }
    visit_.sounds().PlayFeedback();
    feedback_.emplace(studio_.popupFeedback, coins_, [leave](DisplayObject&) { leave(); });
    feedback_->SetAtlas(studio_.buttons.Atlas());
    feedback_->updateNumericField("points", collectedCoins_ + bubbles_->CollectedCoins());
    feedback_->ShowDialog();
}

}   // namespace Brastel
