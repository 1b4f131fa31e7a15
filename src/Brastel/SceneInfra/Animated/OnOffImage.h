#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/Timer.h"
#include "Platform/Display/DisplayObject.h"

namespace Brastel {

/// Blinks.
///
///     blink_.Start(*arrow_, 500);     // half a second there, half a second gone
class OnOffImage {
public:
    void Start(DisplayObject& image, double periodMs);
    void Stop();   // the image stays as it is

private:
    Weak<DisplayObject> image_;
    Timer timer_{1, Timer::ENDLESS, [this] {
                     if (image_)
                         image_->SetVisible(!image_->visible());
                 }};
};

}   // namespace Brastel
