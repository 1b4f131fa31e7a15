/*
 * Stands the cook's figure above the current backdrop and plays his gestures; without figures its
 * methods do nothing.
 */
#include "Brastel/Animation/Games/Cooking/Pizza/PizzaCook.h"

namespace Brastel {

PizzaCook::PizzaCook(Visit& visit, SkeldaGroupLoader* figures) {
    if (!figures)
        return;
    figure_ = visit.NewFigure(*figures, "cook");
    figure_->MovePivotTo(figure_->rigView().position());
    figure_->SetTouchable(false);
    // Whatever motion ends, the default one follows, which is how a gesture from Act gives way to
    // watching again.
    figure_->AnimationOnComplete([&figure = *figure_] { figure.PlayAnimation(); });
}

void PizzaCook::StandOn(const Ref<DisplayObject>& backdrop) {
    if (!figure_)
        return;
    if (!backdrop)
        return figure_->RemoveFromParent();
    backdrop->parent()->AddAbove(figure_, *backdrop);
    figure_->SetScale(backdrop->scale());
    figure_->SetPosition(backdrop->Bounds(backdrop->parent()).center());
    Act("wave");
}

void PizzaCook::Act(const std::string& motion) {
    constexpr double FADE_SECONDS = 0.15;
    if (figure_)
        figure_->PlayAnimation(motion, 1, 1, true, FADE_SECONDS);
}

}   // namespace Brastel
