#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Xml.h"
#include "Platform/Display/DisplayObject.h"

#include <cstdint>
#include <string>

namespace Brastel {

/// How an object of a layout comes onto the screen.
///
///     <object name="exit" … animation="resize_in" max_delay_ms="300" animation_time_ms="500"/>
///
/// `animation` is "fade_in", "resize_in", "rotate" (which only waits its time), or a JSON record of the properties that
/// the object is led to: {"y": 300, "alpha": 1}.
class AssetPositionerAnimation {
public:
    explicit AssetPositionerAnimation(const XmlElement& xml);

    /// Plays the sound when the movement ends; an endless one never does.
    void Animate(DisplayObject& object, std::uint32_t soundId = NONE) const;

private:
    std::string kind_;
    int minDelayMs_;
    int maxDelayMs_;
    double timeMs_;
    bool isLooping_;
    double loopPause_;   // seconds
    double startValue_;
    bool isPivotCentered_;
    std::string easing_;
};

}   // namespace Brastel
