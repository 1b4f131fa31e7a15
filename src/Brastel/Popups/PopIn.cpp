/*
 * Lays a dark sheet over the stage, puts the popup on it and lets it grow from nothing; the caller
 * gets the sheet back to remove it.
 */
#include "Brastel/Popups/PopIn.h"

#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"

namespace Brastel {

Ref<Quad> PopIn(DisplayObject& popup) {
    constexpr double DIM = 0.5;
    constexpr double SECONDS = 1;

    Stage& stage = Application::instance().stage();
    const auto shade = Create<Quad>(stage.width(), stage.height(), BLACK);
    shade->SetAlpha(DIM);
    stage.AddChild(shade);

    popup.AlignPivot(0.5, 0.5);
    popup.SetPosition({stage.width() / 2, stage.height() / 2});
    // Read before the scale is set to 0, or there would be no size to grow to.
    const double fullScale = popup.scale();
    popup.SetScale(0);
    stage.AddChild(Ref<DisplayObject>(popup));
    CentralAnimator().Animate(popup, SECONDS, EaseInOutElastic).ScaleTo(fullScale);
    return shade;
}

}   // namespace Brastel
