/*
 * Turns the animation attributes of a layout element into a tween on the display object being
 * shown. Construction just reads the settings; Animate puts the object in its starting state,
 * gives the tween its targets, then adds repeat, sound and delay before handing it to the central
 * animator. An empty kind leaves the object untouched.
 */
#include "Brastel/Assets/AssetPositionerAnimation.h"

#include "Brastel/Animation/TweenRecord.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/Application.h"

namespace Brastel {

// easing_ takes its default from kind_, so kind_ must stay declared before it.
AssetPositionerAnimation::AssetPositionerAnimation(const XmlElement& xml)
    : kind_(xml.Text("animation")),
      minDelayMs_(xml.Integer("min_delay_ms")),
      maxDelayMs_(xml.Integer("max_delay_ms")),
      timeMs_(xml.Number("animation_time_ms", 200)),
      isLooping_(xml.Flag("loop")),
      loopPause_(xml.Number("loop_delay_sec")),
      startValue_(xml.Number("start_value")),
      isPivotCentered_(xml.Flag("animation_align_pivot", true)),
      easing_(xml.Text("animation_transition", kind_ == "resize_in" ? "easeOutBounce" : "linear")) {}

void AssetPositionerAnimation::Animate(DisplayObject& object, std::uint32_t soundId) const {
    if (kind_.empty())
        return;

    const Ref<Tween> tween = Create<Tween>(object, timeMs_ / 1000, EasingByName(easing_));
    if (kind_ == "fade_in") {
        object.SetAlpha(startValue_);
        tween->Alpha(1);
    } else if (kind_ == "resize_in") {
        // Read before the scale is changed, since these are the targets: scale 2 with a
        // startValue_ of 0.5 starts at 1 and grows to 2.
        const double scaleX = object.scaleX();   // a stretched or mirrored object stays so
        const double scaleY = object.scaleY();
        object.AlignPivot(0.5, 0.5);
        object.SetScaleX(scaleX * startValue_);
        object.SetScaleY(scaleY * startValue_);
        tween->ScaleX(scaleX).ScaleY(scaleY);
    } else if (kind_ != "rotate") {
        ApplyTweenRecord(*tween, Value::FromJson(kind_));   // delay and easing are the element's to say
    }
    if (isPivotCentered_)
        object.AlignPivot(0.5, 0.5);

    if (isLooping_)
        tween->Repeat(Tween::ENDLESS).Reverse().PauseBetweenRuns(loopPause_);
    if (soundId != NONE)
        tween->OnComplete([soundId] { GameInfo::gloablGameInfo().soundMngr().PlaySound(soundId); });
    tween->Delay(EffectRandomBetween(minDelayMs_, maxDelayMs_) / 1000);
    CentralAnimator().Add(tween);
}

}   // namespace Brastel
