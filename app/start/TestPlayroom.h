#pragma once

#include "Platform/Display/Container.h"
#include "Platform/Display/Touch.h"

#include <string>

/// What games are made of, in the smallest form and without a name on anything: a puzzle whose pieces lie on each
/// other, a fly that keeps moving, and spots that a sponge wipes away. Each success is an event.
class TestPlayroom : public Platform::Container {
public:
    TestPlayroom();

private:
    Platform::DisplayObject& AddSquare(const std::string& texture, Platform::Point middle, double side);
    void Touched(const Platform::TouchEvent& event);
    void Drop(Platform::DisplayObject& piece);
    void Wipe(Platform::Point point);

    Platform::Weak<Platform::DisplayObject> fly_;
    Platform::Listener<Platform::TouchEvent> touches_{[this](Platform::TouchEvent& event) { Touched(event); }};
    Platform::Listener<Platform::FrameEvent> frames_{[this](Platform::FrameEvent&) {
        if (fly_)
            fly_->SetX(fly_->x() > 700 ? 0 : fly_->x() + 5);
    }};
};
