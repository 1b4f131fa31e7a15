/*
 * Counts steps and turns them into the size or place of a filling picture. Increment() and
 * Decrement() change value_, ShowValue() works out the goal and jumps or glides there, and
 * FinishChange() then renews the labels and tells the listener. While a tween runs, value() is
 * therefore ahead of the picture, the labels and the callback.
 */
#include "Brastel/Controls/ProgressBar.h"

#include "Brastel/Animation/ParticleAnimator.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr double PERCENT_HEIGHT = 0.55;   // of the bar's
constexpr double PROGRESS_HEIGHT = 0.8;
constexpr double PROGRESS_GAP = 10;
constexpr double PARTICLES_SECONDS = 0.1;

void SetHeightInProportion(DisplayObject& object, double height) {
    object.SetHeight(height);
    object.SetScaleX(object.scaleY());
}

}   // namespace

ProgressBar::ProgressBar(double width, double height, std::uint32_t steps, Ref<Texture> foreground,
                         Ref<Texture> background, Ref<Texture> stroke, bool isMasked)
    : ProgressBar(width, height, steps, std::move(foreground), std::move(background), std::move(stroke), isMasked,
                  Labels()) {}

ProgressBar::ProgressBar(double width, double height, std::uint32_t steps, Ref<Texture> foreground,
                         Ref<Texture> background, Ref<Texture> stroke, bool isMasked, Labels labels,
                         Alignment alignment)
    : width_(width),
      height_(height),
      steps_(steps),
      isMasked_(isMasked),
      labels_(std::move(labels)),
      alignment_(alignment),
      masked_(isMasked ? Create<Container>() : nullptr) {
    // The mask is to cut these pictures and the percent label, but not the progress label, which
    // is added to the bar itself.
    Container& holder = isMasked ? *masked_ : *this;
    const auto add = [&](const Ref<Texture>& texture) {
        const Ref<Image> image = holder.AddImage(texture, {0, 0});
        image->SetWidth(width);
        image->SetHeight(height);
        return image;
    };
    // The order of adding is the order of drawing: background, filling, then the frame on top.
    background_ = add(background);
    background_->SetName("bg");
    foreground_ = add(foreground);
    foreground_->SetName("fg");
    if (stroke)
        add(stroke);
    if (isMasked) {
        // A second picture of the background serves as the mask, since background_ itself stays
        // visible as a child.
        const auto shape = Create<Image>(background);
        shape->SetWidth(width);
        shape->SetHeight(height);
        masked_->SetMask(shape);
        AddChild(masked_);
        // Empty means one full length outside the mask: a bar 350 wide starts its filling at x =
        // -350 and is full at 0.
        isVertical() ? foreground_->SetY(-height) : foreground_->SetX(-width);
    } else {
        isVertical() ? foreground_->SetHeight(0) : foreground_->SetWidth(0);
    }
    UpdatePercent();
    UpdateProgress();
}

void ProgressBar::Increment(std::uint32_t steps, Callback onOverflow) {
    // The value is not capped here. With 5 steps, reaching 5 is no overflow, but 6 is, and so is
    // each later call that leaves it above 5. onOverflow runs before the bar is redrawn.
    value_ += steps;
    if (value_ > steps_)
        CallOnce(onOverflow);
    ShowValue();
}

void ProgressBar::Decrement(std::uint32_t steps) {
    if (value_ == 0)
        return;
    // Takes away no more than there is, as an unsigned value would wrap round below zero.
    value_ -= std::min(steps, value_);
    // Above the maximum the filling is full anyway, so the change is not shown: with 5 steps,
    // going from 8 to 6 is silent, from 6 to 5 is not.
    if (value_ <= steps_)
        ShowValue();
}

void ProgressBar::ShowValue() {
    // Capped for the picture only, and a bar without steps does not divide by zero. With 2 of 5
    // steps on a width of 350, share is 0.4, filled 140 and place 140 - 350 = -210.
    const double share = double(std::min(value_, steps_)) / std::max(steps_, 1u);
    const double filled = share * (isVertical() ? height_ : width_);
    const double place = filled - (isVertical() ? height_ : width_);   // of a masked filling
    if (!useTweens) {
        if (isMasked_)
            isVertical() ? foreground_->SetY(place) : foreground_->SetX(place);
        else
            isVertical() ? foreground_->SetHeight(filled) : foreground_->SetWidth(filled);
        return FinishChange();
    }
    Tween& tween = CentralAnimator().Animate(*foreground_, tweenTimeout);
    if (isMasked_)
        isVertical() ? tween.Y(place) : tween.X(place);
    else
        isVertical() ? tween.Height(filled) : tween.Width(filled);
    // A masked filling keeps its full size, so its own edge does not mark the progress. The bar
    // does not own particle, which must stay alive for as long as it is set here.
    if (particle && !isMasked_)
        tween.OnUpdate(callbacks_.Bind([this] { EmitParticles(); }));
    // Bound to callbacks_, so that Dispose() can cut it off before the tween is done.
    tween.OnComplete(callbacks_.Bind([this] { FinishChange(); }));
}

void ProgressBar::EmitParticles() {
    particle->Animate(*foreground_, PARTICLES_SECONDS);
    Platform::ParticleSystem* const emitter = particle->ParticleSystem();
    emitter->description().startColor = particleColor;
    // Clears the top byte and keeps the colour below it: 0xFFFFFFFF becomes 0x00FFFFFF.
    emitter->description().endColor = particleColor & 0xFFFFFF;
    emitter->SetScale(GameInfo::gloablGameInfo().scale() * particleScale);
    const double right = foreground_->x() + foreground_->width();
    const double bottom = foreground_->y() + foreground_->height();
    if (isVertical()) {
        emitter->SetPosition({foreground_->x() + foreground_->width() / 2, bottom - emitter->height() * 1.1});
    } else {
        emitter->SetRotation(PI / 2);
        emitter->SetPosition({right + emitter->height(), 0});
    }
}

void ProgressBar::FinishChange() {
    // The labels come first, so the listener already finds them up to date.
    UpdatePercent();
    UpdateProgress();
    if (particle)
        particle->Unload(false);
    if (const auto tell = onChange_)
        tell(value_, *this);
}

// ---- numbers ----

void ProgressBar::UpdatePercent() {
    if (!labels_.showsPercent || !labels_.numbers)
        return;
    if (percentLabel_)
        percentLabel_->Dispose();
    // Cut off, not rounded, and taken from the uncapped value: 1 of 3 gives 33, 6 of 5 gives 120.
    const auto percent = std::uint32_t(100.0 * value_ / std::max(steps_, 1u));
    const Ref<Container> digits =
        Utils::Number2Image(std::to_string(percent), labels_.numbers->FindAll(labels_.digitsPrefix), labels_.color);
    SetHeightInProportion(*digits, PERCENT_HEIGHT * height_);
    // The digits alone are centred; the percent sign is then added to their right. Without its
    // texture they stand alone.
    digits->SetPosition({(width_ - digits->width()) / 2, (height_ - digits->height()) / 2});

    percentLabel_ = Create<Container>();
    percentLabel_->AddChild(digits);
    if (const Ref<Texture> texture = labels_.numbers->Find(labels_.percentTexture)) {
        const Ref<Image> sign = percentLabel_->AddImage(texture, {digits->x() + digits->width(), digits->y()});
        sign->SetName("percent");
        sign->SetColor(labels_.color);
        SetHeightInProportion(*sign, digits->height());
    }
    (isMasked_ ? *masked_ : *this).AddChild(percentLabel_);
}

void ProgressBar::UpdateProgress() {
    if (!labels_.showsProgress || !labels_.numbers)
        return;
    if (progressLabel_)
        progressLabel_->Dispose();
    const std::vector<Ref<Texture>> digits = labels_.numbers->FindAll(labels_.digitsPrefix);
    const Ref<DisplayObject> parts[] = {Utils::Number2Image(std::to_string(value_), digits),
                                        Create<Image>(labels_.numbers->Find("slash")),
                                        Utils::Number2Image(std::to_string(steps_), digits)};
    progressLabel_ = Create<Container>();
    // Each part starts one gap after the last: widths of 20, 10 and 20 begin at 0, 30 and 50.
    double x = 0;
    for (const Ref<DisplayObject>& part : parts) {
        SetHeightInProportion(*part, PROGRESS_HEIGHT * height_);
        part->SetX(x);
        x += part->width() + PROGRESS_GAP;
        progressLabel_->AddChild(part);
    }
    progressLabel_->SetPosition({(width_ - progressLabel_->width()) / 2, (height_ - progressLabel_->height()) / 2});
    AddChild(progressLabel_);
}

Rectangle ProgressBar::BoundsThrough(const Matrix& matrix) const {
    // Empty until the constructor has made the background. On a masked bar, ToParent() leads to
    // masked_ and not to the bar, which comes to the same only while masked_ is neither moved nor
    // scaled.
    return background_ ? background_->BoundsThrough(background_->ToParent().Then(matrix)) : Rectangle{};
}

void ProgressBar::Dispose() {
    // Must come first, so that no tween calls back into a bar that is being taken apart.
    callbacks_.Release();
    if (particle)
        particle->Unload(false);
    Container::Dispose();
}

}   // namespace Brastel
