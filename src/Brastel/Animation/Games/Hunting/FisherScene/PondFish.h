#pragma once

#include "Brastel/Names.h"
#include "Platform/Animation/Animator.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"

namespace Brastel {

/// A fish of the fishing scene, which swims from edge to edge. Its place is its middle. What it carries reads the right
/// way round whichever way it swims.
class PondFish : public Container {
public:
    struct Water {
        Animator& time;
        double width;
        double crossingSeconds;
    };
    /// The picture looks to the right; `content` may be null.
    PondFish(int identity, const Ref<Texture>& picture, const Ref<Texture>& content, double length, Water water);

    int identity() const { return identity_; }
    double length() const { return picture_->width(); }
    double girth() const { return picture_->height(); }

    void goRight() { Swim(true); }
    void goLeft() { Swim(false); }
    void Wiggle();
    void HangNoseUp();

private:
    void Swim(bool isRightwards);
    void Face(bool isRightwards);

    int identity_;
    Water water_;
    Ref<Image> picture_;
};

}   // namespace Brastel
