/*
 * Makes a button work only after it has been held, and decides what is guarded in this way.
 * StartShow places a strip beside the button and starts a timer; each tick goes through CountDown,
 * which shows the next number or, at the last one, calls the listener. StopShow gives up the
 * countdown and fades the strip. The picture lies on the stage itself, so every way out has to
 * take it off there.
 */
#include "Brastel/SceneInfra/Dialogs/ParentsControl.h"

#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/Popups/ParentControlPopup.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"

#include <cmath>

namespace Brastel {
namespace {

constexpr double TICK_MS = 1000;
constexpr int TICKS = 3;
constexpr double FADE_SECONDS = 1.5;

/// Above the button, or below it where there is no room above; never over the edge of the stage.
Rectangle PlaceBeside(const Rectangle& button, double scale, double stageWidth) {
    constexpr double WIDTH = 600;
    constexpr double HEIGHT = 50;
    constexpr double GAP = 0.25;            // of the height
    constexpr double LEFT_MARGIN = 0.015;   // of the stage

    Rectangle strip{0, 0, WIDTH * scale, HEIGHT * scale};
    strip.x = button.center().x - strip.width / 2;
    if (strip.x < 0)
        strip.x = LEFT_MARGIN * stageWidth;
    // The fraction is dropped first: a right edge at 1024.6 still fits a stage of 1024.
    if (const double right = std::trunc(strip.right()); right > stageWidth)
        strip.x -= right - stageWidth;

    // At scale 1 the strip is 50 high with a gap of 12.5. A button at y 200 gets it at 137.5; for
    // one at y 40 it would be at -22.5, so it goes below.
    strip.y = button.y - (1 + GAP) * strip.height;
    const auto isBesideButton = [&](double y) { return y >= button.y && y <= button.bottom(); };
    if (strip.y < 0 || isBesideButton(strip.y) || isBesideButton(strip.bottom()))
        strip.y = button.bottom() + GAP * strip.height;
    return strip;
}

}   // namespace

ParentsControl::ParentsControl(GlobalGameInfo& context, const XmlElement& xml, bool isIOS)
    : context_(context),
      isIOSKidsMode_(isIOS && xml.HasChild("popup")),
      atlas_(xml.Text("spritesheet_path")),
      countdown_(TICK_MS, TICKS, [this] { CountDown(); }) {
    if (const XmlElement popup = xml.Child("popup"))
        popup_ = std::make_unique<ParentControlPopup>(popup);
}

ParentsControl::~ParentsControl() {
    // The stage holds the picture too and would go on showing it.
    RemovePicture();
}

bool ParentsControl::IsMoreAppsControlled() const {
    return isIOSKidsMode_ || (context_.isMobileDevice() && !context_.isAdsEnabled());
}

void ParentsControl::Load(Callback onComplete) {
    // The result of loading is ignored: onComplete is called either way.
    atlas_.Load(callbacks_.Bind([onComplete = std::move(onComplete)](bool) mutable { CallOnce(onComplete); }));
}

void ParentsControl::Unload() {
    countdown_.Reset();
    onDone_ = nullptr;
    RemovePicture();
    atlas_.Unload();
}

void ParentsControl::StartShow(const Rectangle& button, Callback onDone) {
    RemovePicture();
    place_ = PlaceBeside(button, context_.scale(), context_.stage().width());
    onDone_ = std::move(onDone);
    // The ticks have to be back at 0 before ShowPicture, which derives the number from them and
    // then shows 3.
    countdown_.Reset();
    countdown_.Start();
    ShowPicture();
}

void ParentsControl::CountDown() {
    RemovePicture();
    // After one second 2 is shown, after two seconds 1, and the third tick calls the listener.
    if (countdown_.tickCount() < TICKS)
        ShowPicture();
    else
        CallOnce(onDone_);
}

/// Each tick shows the next lower number.
void ParentsControl::ShowPicture() {
    const int number = TICKS - countdown_.tickCount();
    picture_ = Create<Image>(atlas_.AtlasTextureFromName("press_hold_" + std::to_string(number)));
    Utils::StretchOnto(*picture_, place_);
    picture_->SetTouchable(false);
    context_.stage().AddChild(picture_);
}

void ParentsControl::RemovePicture() {
    if (const Ref<Image> picture = std::exchange(picture_, nullptr)) {
        // The end of a fade that is still running would otherwise remove a picture shown later.
        CentralAnimator().RemoveTweensOf(*picture);
        picture->RemoveFromParent();
    }
}

void ParentsControl::StopShow() {
    // While the countdown runs there is a picture to fade, which the code below relies on.
    if (!countdown_.isRunning())
        return;
    countdown_.Reset();
    onDone_ = nullptr;
    CentralAnimator().Animate(*picture_, FADE_SECONDS).Alpha(0).OnComplete(callbacks_.Bind([this] {
        RemovePicture();
    }));
}

}   // namespace Brastel
