/*
 * Shows a row of hearts and swaps them as lives are lost or won back. currLifesNum_ is also a
 * border in hearts_: those before it are full, the others empty. RemoveLife and AddLife move that
 * border by one and let Exchange replace the heart there, using its present parent and bounds, so
 * this also works after GenerateLifesSprite has moved hearts elsewhere. Dispose clears hearts and
 * textures but keeps the count, which AddCurrentLifes relies on.
 */
#include "Brastel/Animation/Kit/LifesInfo.h"

#include "Brastel/Utils/Utils.h"
#include "Platform/Animation/Tween.h"

#include <cmath>

namespace Brastel {
namespace {

Ref<Image> MakeHeart(Ref<Texture> texture, const Rectangle& place) {
    const auto heart = Create<Image>(std::move(texture));
    heart->SetSmoothing(Smoothing::TRILINEAR);
    Utils::StretchOnto(*heart, place);
    return heart;
}

}   // namespace

// Sizes are cut to whole pixels. At scale 1 a heart of 77 has a gap of 15, and on a stage 1000
// wide the row starts at 369. The start is computed from size_ and space_, so those must stay
// declared before startX_.
LifesInfo::LifesInfo(Animator& animator, const GlobalGameInfo& gameInfo, double startY, double heartSize)
    : animator_(animator),
      scale_(gameInfo.scale()),
      size_(std::trunc(heartSize * scale_)),
      space_(std::trunc(heartSize / 5 * scale_)),
      startX_(std::trunc((gameInfo.stage().width() - NUM_LIFES * size_ - (NUM_LIFES - 1) * space_) / 2)),
      startY_(std::trunc(startY)) {}

// ---- showing ----

void LifesInfo::AddLifes(Container& container, AtlasSource& atlas) {
    currLifesNum_ = NUM_LIFES;
    AddCurrentLifes(container, atlas);
}

void LifesInfo::AddCurrentLifes(Container& container, AtlasSource& atlas) {
    // Must come before the textures are fetched, because it clears them along with the old hearts.
    Dispose();
    emptyHeartTexture_ = atlas.AtlasTextureFromName("empty_heart");
    fullHeartTexture_ = atlas.AtlasTextureFromName("full_heart");
    for (int index = 0; index < NUM_LIFES; ++index) {
        hearts_[index] = MakeHeart(index < currLifesNum_ ? fullHeartTexture_ : emptyHeartTexture_,
                                   {startX_ + index * (size_ + space_), startY_, size_, size_});
        container.AddChild(hearts_[index]);
    }
}

Ref<Container> LifesInfo::GenerateLifesSprite(double height) {
    constexpr double GAP = 5;
    const auto row = Create<Container>();
    double x = 0;
    // Empty hearts stay where they are, and the row ends early if hearts were never added.
    for (int index = 0; index < currLifesNum_ && hearts_[index]; ++index) {
        Image& heart = *hearts_[index];
        heart.SetHeight(height);
        heart.SetScaleX(heart.scaleY());
        heart.SetPosition({x, 0});
        row->AddChild(hearts_[index]);
        x += heart.width() + GAP * scale_;
    }
    return row;
}

// ---- losing and winning back ----

bool LifesInfo::RemoveLife(bool animate) {
    // The rightmost full heart goes first: with three lives, index 2.
    if (currLifesNum_ > 0)
        Exchange(hearts_[--currLifesNum_], emptyHeartTexture_, animate);
    return currLifesNum_ > 0;
}

void LifesInfo::AddLife() {
    if (currLifesNum_ == 0)
        Exchange(hearts_[currLifesNum_++], fullHeartTexture_, true);
}

/// The new heart stands wherever the old one has been put.
void LifesInfo::Exchange(Ref<Image>& heart, Ref<Texture> texture, bool animate) {
    Container* const parent = heart ? heart->parent() : nullptr;
    if (!parent)
        return;
    // The new heart is made before the exchange happens, so the bounds are still those of the old
    // one.
    const Ref<Image> old = std::exchange(heart, MakeHeart(std::move(texture), heart->Bounds(parent)));
    parent->AddChild(heart);
    if (animate && animator_)
        Shrink(old);
    else
        old->RemoveFromParent();
}

void LifesInfo::Shrink(Ref<Image> heart) {
    constexpr double SECONDS = 0.5;
    // There is one place for a shrinking heart; if another life is lost within the half second,
    // the earlier heart vanishes at once.
    EndShrink();
    shrinking_ = std::move(heart);
    shrinking_->AlignPivot(0.5, 0.5);
    // Exchange has just added the new heart above the old one, which would hide the shrinking.
    const auto stayOnTop = [this] {
        if (Container* const parent = shrinking_->parent())
            parent->BringToFront(*shrinking_);
    };
    stayOnTop();
    animator_->Animate(*shrinking_, SECONDS).ScaleTo(0).OnUpdate(stayOnTop).OnComplete([this] { EndShrink(); });
}

void LifesInfo::EndShrink() {
    // The local reference keeps the heart alive while its tweens and its parent let go of it.
    const Ref<Image> heart = std::exchange(shrinking_, nullptr);
    if (!heart)
        return;
    if (animator_)
        animator_->RemoveTweensOf(*heart);
    heart->RemoveFromParent();
}

void LifesInfo::Dispose() {
    EndShrink();
    for (Ref<Image>& place : hearts_)
        if (const Ref<Image> heart = std::exchange(place, nullptr))
            heart->Dispose();
    emptyHeartTexture_ = fullHeartTexture_ = nullptr;   // they hold the atlas
}

}   // namespace Brastel
