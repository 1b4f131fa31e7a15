#include "Brastel/Animation/Games/Rewards/Spinner/SpinButton.h"

#include "Brastel/Animation/AnimationColllection.h"
#include "Brastel/Animation/Games/Shared/Explosion.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr double COUNT_HEIGHT = 0.15;   // of the button's width
constexpr double VIDEO_WIDTH = 0.35;
constexpr double BADGE_SCALE = 1.2;
constexpr std::size_t WIDEST_BADGE = 3;   // digits; for more it is stretched
constexpr double BADGE_MARGIN = 15;

}   // namespace

Ref<Container> NewDigitRow(GameAtlas& atlas, const std::string& digits) {
    const auto row = Create<Container>();
    for (const char digit : digits) {
        const double x = row->width();
        row->AddChild(atlas.NewImage(std::string("next_") + digit)).SetX(x);
    }
    return row;
}

SpinButton::SpinButton(Visit& visit, GameAtlas& atlas, double roomTop)
    : visit_(visit), atlas_(atlas), picture_(atlas.NewImage("play")) {
    picture_->SetName("play");
    picture_->SetPosition(
        {visit.stageWidth() / 2 - picture_->width(), (roomTop + visit.stageHeight()) / 2 - picture_->height()});
    visit.screen().AddChild(picture_);
}

void SpinButton::ShowCount(std::uint32_t count) {
    const std::string text = std::to_string(count);
    const Ref<Container> digits = NewDigitRow(atlas_, text);
    const Ref<Image> ground = atlas_.NewImage("elipse_" + std::to_string(std::min(text.size(), WIDEST_BADGE)));
    ground->SetScale(BADGE_SCALE * visit_.scale());
    if (text.size() > WIDEST_BADGE)
        ground->SetWidth(digits->width() + BADGE_MARGIN * visit_.scale());
    digits->SetScale(COUNT_HEIGHT * picture_->width() / digits->height());
    PutInCorner(*digits);
    CentreOn(*ground, *digits);

    const auto badge = Create<Container>();
    badge->SetName("CounterImage");
    badge->AddChild(ground);
    badge->AddChild(digits);
    ShowCorner(badge);
}

void SpinButton::ShowVideoIcon() {
    const GlobalGameInfo& context = visit_.activity().gameInfo();
    const bool isLocked = context.isMobileDevice() && !context.isVideosEnabled();
    const Ref<Image> icon = atlas_.NewImage(isLocked ? "lock" : "watch_video");
    icon->SetName("video");
    icon->SetWidth(VIDEO_WIDTH * picture_->width());
    icon->SetScaleY(icon->scaleX());
    PutInCorner(*icon);
    ShowCorner(icon);
}

void SpinButton::PutInCorner(DisplayObject& thing) const {
    thing.SetPosition(picture_->position() +
                      Point{picture_->width() - thing.width(), picture_->height() - thing.height()});
}

void SpinButton::ShowCorner(Ref<DisplayObject> corner) {
    ClearCorner();
    corner_ = std::move(corner);
    corner_->SetTouchable(false);
    visit_.screen().AddAbove(corner_, *picture_);
}

void SpinButton::ClearCorner() {
    if (const Ref<DisplayObject> corner = std::exchange(corner_, nullptr))
        corner->RemoveFromParent();
}

void SpinButton::PumpCorner() {
    if (corner_)
        AnimationColllection::PumpOnce(visit_.animator(), *corner_);
}

}   // namespace Brastel
