/*
 * Draws the row of stars and swaps empty ones for full ones. Slots are filled in the order of
 * stars_, while the order of the children changes with each swap.
 */
#include "Brastel/Animation/Games/Hunting/NewFisher/StarsInfo.h"

#include "Platform/Animation/Tween.h"

#include <algorithm>
#include <cmath>

namespace Brastel::NewFisher {
namespace {

constexpr double STAR_SIZE = 40;
constexpr const char* FULL_STAR = "star_2";

}   // namespace

StarsInfo::StarsInfo(GameAtlas& atlas, double scale, int fullCount, const std::string& emptyTexture)
    : atlas_(atlas),
      size_(std::floor(STAR_SIZE * scale)),
      spacing_(std::floor(STAR_SIZE / 5 * scale)),
      fullCount_(fullCount) {
    SetName("stars");
    for (int slot = 0; slot < MOST; ++slot)
        stars_[slot] = PutStar(slot, slot < fullCount ? FULL_STAR : emptyTexture);
}

Ref<Image> StarsInfo::PutStar(int slot, const std::string& texture) {
    const Ref<Image> star = AddImage(atlas_.Get(texture), {slot * (size_ + spacing_), 0});
    star->SetWidth(size_);
    star->SetHeight(size_);
    return star;
}

void StarsInfo::AddStar(Animator& animator) {
    constexpr double SHRINK_SECONDS = 0.5;
    if (fullCount_ == MOST)
        return;
    const Ref<Image> empty = std::exchange(stars_[fullCount_], PutStar(fullCount_, FULL_STAR));
    ++fullCount_;
    empty->AlignPivot(0.5, 0.5);
    // The full star was just added on top, so the empty one is brought before it to be seen
    // shrinking.
    BringToFront(*empty);
    animator.Animate(*empty, SHRINK_SECONDS).ScaleTo(0).OnComplete([empty] { empty->RemoveFromParent(); });
}

Point StarsInfo::LandingPlace() const {
    // This goes by child order, not by slot: once the first empty star is gone, the second child
    // is the third slot.
    return ChildAt(1)->Bounds(parent()).center();
}

}   // namespace Brastel::NewFisher
