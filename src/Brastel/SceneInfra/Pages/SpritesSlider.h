#pragma once

#include "Brastel/Names.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/Container.h"

namespace Brastel {

/// Slides one screen out and the next one in.
///
///     slider_.Slide(*canvas_, *game_, SpritesSlider::SLIDE_DIRECTION_RIGHT, 1.5, [this] { StartGame(); });
///
/// At the end nothing is on the stage any more: whoever is called shows what comes next, and puts it in its place.
class SpritesSlider {
public:
    static constexpr std::uint32_t SLIDE_DIRECTION_RIGHT = 0;   // the next one comes from the right
    static constexpr std::uint32_t SLIDE_DIRECTION_LEFT = 1;
    static constexpr std::uint32_t SLIDE_DIRECTION_UP = 2;   // there is none yet: it throws
    static constexpr std::uint32_t SLIDE_DIRECTION_DOWN = 3;

    void Slide(Container& from, Container& to, std::uint32_t direction, double seconds, Callback onComplete = nullptr,
               bool removeAllStageChildrenOnComplete = true);
    void StopSlide();   // everything stays where it is, and nobody is called
    bool isSlideInProgress() const { return isSlideInProgress_; }   // also of one that was stopped

private:
    Ref<Container> holder_ = Create<Container>();
    Ref<Tween> tween_ = Create<Tween>(0);
    bool isSlideInProgress_ = false;
    CallbackScope callbacks_;
};

}   // namespace Brastel
