/*
 * Puts both screens into one holder, side by side or one above the other, and moves that holder by
 * a stage's width or height. Holder and tween are used again for each slide, so both are reset
 * before the new direction is set.
 */
#include "Brastel/SceneInfra/Pages/SpritesSlider.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Device/Application.h"

#include <stdexcept>

namespace Brastel {

void SpritesSlider::Slide(Container& from, Container& to, std::uint32_t direction, double seconds, Callback onComplete,
                          bool removeAllStageChildrenOnComplete) {
    // These references keep both screens alive between leaving the stage and entering the holder.
    const Ref<Container> leaving(from);
    const Ref<Container> coming(to);
    Stage& stage = GameInfo::gloablGameInfo().stage();
    stage.RemoveChild(from);
    stage.RemoveChild(to);
    holder_->RemoveChildren();
    // The previous slide left the holder shifted by a whole screen.
    holder_->SetPosition({0, 0});
    tween_->Reset(*holder_, seconds);

    from.SetPosition({0, 0});
    holder_->AddChild(leaving);
    switch (direction) {
        case SLIDE_DIRECTION_RIGHT:
            to.SetPosition({stage.width(), 0});
            tween_->X(-stage.width());
            holder_->AddChild(coming, 0);
            break;
        case SLIDE_DIRECTION_LEFT:
            to.SetPosition({-stage.width(), 0});
            tween_->X(stage.width());
            holder_->AddChild(coming);
            break;
        case SLIDE_DIRECTION_DOWN:
            to.SetPosition({0, -stage.height()});
            tween_->Y(stage.height());
            holder_->AddChild(coming, 0);
            break;
        case SLIDE_DIRECTION_UP:
            throw std::invalid_argument("Missing Imp");
        default:
            throw std::invalid_argument("Invalid direction");
    }

    stage.AddChild(holder_);
    isSlideInProgress_ = true;
    // The flag falls and the stage is emptied before onComplete runs, so what the callback adds to
    // the stage stays, and it may start another slide.
    tween_->OnComplete(callbacks_.Bind([this, &stage, removeAllStageChildrenOnComplete, onComplete]() mutable {
        isSlideInProgress_ = false;
        holder_->RemoveChildren();
        holder_->RemoveFromParent();
        if (removeAllStageChildrenOnComplete)
            stage.RemoveChildren();
        CallOnce(onComplete);
    }));
    CentralAnimator().Add(tween_);
}

void SpritesSlider::StopSlide() {
    CentralAnimator().Remove(tween_);
}

}   // namespace Brastel
