#pragma once

#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"
#include "Platform/Animation/Animator.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"

#include <array>

namespace Brastel {

/// The row of three hearts in the middle of the screen: full ones for the lives that are left, from the left.
///
///     lifes_ = std::make_unique<LifesInfo>(animator(), gameInfo(), 30, 40);
///     lifes_->AddLifes(*board_, atlas_);     // "full_heart", "empty_heart"
///     if (!lifes_->RemoveLife())
///         GameOver();
///
/// A lost heart shrinks away on the animator. The hearts leave the screen with this object.
class LifesInfo {
public:
    static constexpr int NUM_LIFES = 3;

    /// `startY` in pixels, `heartSize` in design units.
    LifesInfo(Animator& animator, const GlobalGameInfo& gameInfo, double startY, double heartSize = 77);
    LifesInfo(const LifesInfo&) = delete;
    ~LifesInfo() { Dispose(); }

    double getDistantFromLifeHeight() const { return startY_ + size_ + space_; }   // where the next thing may stand

    void AddLifes(Container& container, AtlasSource& atlas);          // all three
    void AddCurrentLifes(Container& container, AtlasSource& atlas);   // for a screen that is built anew
    /// Moves the full hearts into a row of that height, for the caller to place. Lives are lost there from now on.
    Ref<Container> GenerateLifesSprite(double height);

    int currLifesNum() const { return currLifesNum_; }
    bool RemoveLife(bool animate = true);   // whether any is left
    void AddLife();                         // only when none is left

    void Dispose();

private:
    void Exchange(Ref<Image>& heart, Ref<Texture> texture, bool animate);
    void Shrink(Ref<Image> heart);
    void EndShrink();

    Weak<Animator> animator_;
    double scale_;
    double size_;
    double space_;
    double startX_;
    double startY_;
    Ref<Texture> emptyHeartTexture_;
    Ref<Texture> fullHeartTexture_;
    std::array<Ref<Image>, NUM_LIFES> hearts_;
    Ref<Image> shrinking_;
    int currLifesNum_ = NUM_LIFES;
};

}   // namespace Brastel
