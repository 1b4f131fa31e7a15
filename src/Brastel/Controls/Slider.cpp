/*
 * Lets a pointer be dragged along a track and gives its place as a share of the track's width.
 * Follow() moves it with the finger and reports while it moves and at release; SetValue() glides
 * there and calls neither callback itself.
 */
#include "Brastel/Controls/Slider.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Quad.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr double POINTER_SCALE = 1.5;   // of the design's
constexpr double GLIDE_SECONDS = 0.3;

}   // namespace

Slider::Slider(Ref<Texture> track, Ref<Texture> pointer, OnSlide onSlideDone, OnSlide onSlideMove)
    : track_(Create<Image>(std::move(track))),
      pointer_(Create<Image>(std::move(pointer))),
      pointerScale_(POINTER_SCALE * GameInfo::gloablGameInfo().scale()),
      onSlideDone_(std::move(onSlideDone)),
      onSlideMove_(std::move(onSlideMove)) {
    const double trackHeight = track_->height();
    track_->AlignPivot(0, 0.5);
    track_->SetScale(GameInfo::gloablGameInfo().scale());
    pointer_->AlignPivot(0.5, 0.5);
    pointer_->SetScale(pointerScale_);
    const double middle = std::max(pointer_->height(), trackHeight) / 2;
    track_->SetPosition({0, middle});
    pointer_->SetPosition({0, middle});
    AddChild(track_);
    AddChild(pointer_);

    // Covers the whole slider, so touches beside the pictures count too. Made after both were
    // added, since width() and height() measure them.
    const auto touchArea = Create<Quad>(width(), height());
    touchArea->SetAlpha(0);
    AddChild(touchArea);
    touches_.Listen(*this);
}

double Slider::value() const {
    // A pointer at 75 on a track of 300 gives 0.25. During a glide this is the place reached so
    // far.
    return track_->width() > 0 ? pointer_->x() / track_->width() : 0;
}

void Slider::SetValue(double value) {
    Animator& animator = CentralAnimator();
    // An earlier glide would otherwise go on pulling at the pointer.
    animator.RemoveTweensOf(*pointer_);
    animator.Animate(*pointer_, GLIDE_SECONDS).X(std::clamp(value, 0.0, 1.0) * track_->width());
}

void Slider::SetWidth(double width) {
    Container::SetWidth(width);
    // Undoes the slider's stretching for the pointer: at a scale of 2 it gets half its own. A
    // scale of 0 cannot be divided by.
    if (scaleX() != 0)
        pointer_->SetScaleX(pointerScale_ / scaleX());
}

void Slider::SetHeight(double height) {
    Container::SetHeight(height);
    if (scaleY() != 0)
        pointer_->SetScaleY(pointerScale_ / scaleY());
}

void Slider::Follow(const TouchEvent& event) {
    const Touch* const touch = event.TouchOn(*this);
    if (!touch)
        return;
    if (touch->phase == TouchPhase::MOVED) {
        CentralAnimator().RemoveTweensOf(*pointer_);   // the finger leads now
        pointer_->SetX(std::clamp(touch->PositionIn(*this).x, 0.0, track_->width()));
        if (const OnSlide tell = onSlideMove_)
            tell(value());
    } else if (touch->phase == TouchPhase::ENDED) {
        if (const OnSlide tell = onSlideDone_)
            tell(value());
    }
}

}   // namespace Brastel
