/*
 * Each thing gets its tween at the start, and RubAt only decides whether the animator runs it. A
 * tool that leaves before 0.7 of the tween stops it; later it runs on alone. The last thing
 * removed calls back, so an empty list never does.
 */
#include "Brastel/Animation/Games/Care/Doctor/Rubbing.h"

#include "Brastel/Animation/Games/Care/Doctor/DoctorRules.h"

namespace Brastel {
namespace {

constexpr double RUBBING_SECONDS = 1;
constexpr double GOES_ON_ALONE = 0.7;

}   // namespace

Rubbing::Rubbing(Animator& animator, const std::vector<Ref<Image>>& things, Vanishing vanishing, Callback onAllGone)
    : animator_(animator), onAllGone_(std::move(onAllGone)) {
    for (const Ref<Image>& thing : things) {
        const Ref<Tween> tween = Create<Tween>(*thing, RUBBING_SECONDS);
        vanishing == Vanishing::FADE ? tween->Alpha(0) : tween->ScaleTo(0);
        tween->OnComplete([this, thing] { Remove(*thing); });
        targets_.push_back({thing->StageBounds(), tween});
    }
}

void Rubbing::RubAt(const Rectangle& check) {
    for (const auto& [place, vanishing] : targets_) {
        // Finished tweens stay in the list, as goneCount_ is compared with its size.
        if (vanishing->isComplete())
            continue;
        if (ToolHits(check, place))
            animator_.Add(vanishing);
        else if (vanishing->progress() < GOES_ON_ALONE)
            animator_.Remove(vanishing);
    }
}

void Rubbing::Remove(Image& thing) {
    animator_.RemoveTweensOf(thing);
    thing.RemoveFromParent();
    if (++goneCount_ == targets_.size())
        CallOnce(onAllGone_);
}

}   // namespace Brastel
