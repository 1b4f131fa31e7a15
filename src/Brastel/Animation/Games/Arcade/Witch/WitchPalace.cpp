/*
 * Builds a palace whose open windows let a middle layer show through, and flies a witch across it.
 * The front layer is the palace picture with holes at all the window places, and closed places are
 * patched with the matching piece of wall. The entry flight has three legs, each started when the
 * one before ends, and the last passes behind that front picture.
 */
#include "Brastel/Animation/Games/Arcade/Witch/WitchPalace.h"

#include "Brastel/Animation/Games/Arcade/Witch/WitchRules.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Display/Image.h"
#include "Platform/Display/Texture.h"

namespace Brastel {
namespace {

// The flight is laid out in the units of the front layer, not in those of the real stage.
constexpr double STAGE_WIDTH = 768;
constexpr double PASSING_HEIGHT = 300;
constexpr double RETURNING_HEIGHT = 550;

}   // namespace

WitchPalace::WitchPalace(const IAsset& palace, const IAsset& window, Ref<Texture> frame)
    : palace_(palace.texture()),
      cutOut_(Texture::FromBitmap(*CutOutWindows(*palace.bitmap(), *window.bitmap()))),
      window_(window.texture()),
      frame_(std::move(frame)) {
    AddImage(palace_, {0, 0})->SetTouchable(false);
    AddChild(windows_);
    AddChild(front_);
    // The front layer covers the windows, so it must let touches through to them.
    front_->SetTouchable(false);
}

void WitchPalace::PalaceSprites(std::uint32_t level) {
    openWindows_.clear();
    // This also removes whatever else was put into the layers, so a level is built before a witch
    // is added.
    windows_->RemoveChildren();
    front_->RemoveChildren();
    front_->AddImage(cutOut_, {0, 0});
    const std::vector<Rectangle> places =
        WindowPlaces(int(palace_->width()), int(window_->width()), int(window_->height()));
    for (std::size_t index = 0; index < places.size(); ++index) {
        const Point corner{places[index].x, places[index].y};
        if (IsWindowOpen(level, index)) {
            openWindows_.push_back(windows_->AddImage(window_, corner));
            openWindows_.back()->SetName("window");
            front_->AddImage(frame_, corner);
        } else {
            // The texture shows the same rectangle of the palace that was cut out here, so the
            // wall looks whole.
            front_->AddImage(Create<Texture>(*palace_, places[index]), corner);
        }
    }
}

WitchEntryAnimation::WitchEntryAnimation(Animator& animator, double startY, Ref<Image> witch, Container& frontLayer,
                                         Callback onComplete)
    : animator_(animator), witch_(std::move(witch)), onComplete_(std::move(onComplete)) {
    witch_->SetPosition({STAGE_WIDTH, startY});
    frontLayer.AddChild(witch_);
    const MotionPath::Curve curve{.target = {STAGE_WIDTH / 2, PASSING_HEIGHT},
                                  .control = {0.8 * STAGE_WIDTH, 0.8 * PASSING_HEIGHT}};
    path_ = std::make_unique<MotionPath>(animator_, *witch_, curve, 1.2, [this](DisplayObject&) { FlyOn(); });
    path_->StartMotion();
}

void WitchEntryAnimation::FlyOn() {
    const MotionPath::Curve curve{.target = {-witch_->width(), RETURNING_HEIGHT},
                                  .control = {0.2 * STAGE_WIDTH, 1.2 * PASSING_HEIGHT}};
    path_ = std::make_unique<MotionPath>(animator_, *witch_, curve, 1.5, [this](DisplayObject&) { FlyBehind(); });
    path_->StartMotion();
}

void WitchEntryAnimation::FlyBehind() {
    // At index 0 she is below the cut-out picture and the wall patches, so she shows through the
    // open windows.
    witch_->parent()->SetIndexOf(*witch_, 0);
    // Mirrored about her corner, she lies to the left of x, so she has to go one width past the
    // stage to be gone.
    witch_->SetScaleX(-witch_->scaleX());
    animator_.Animate(*witch_, 2.5).X(STAGE_WIDTH + witch_->width()).OnComplete([this] {
        witch_->RemoveFromParent();
        CallOnce(onComplete_);
    });
}

}   // namespace Brastel
