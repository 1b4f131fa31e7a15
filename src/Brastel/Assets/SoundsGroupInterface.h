#pragma once

#include "Brastel/Names.h"
#include "Platform/Media/Sound.h"

#include <cstdint>

namespace Brastel {

/// A list of sounds of which one is played: any, or the one at a position.
class SoundsGroupInterface {
public:
    virtual ~SoundsGroupInterface() = default;
    virtual Ref<SoundChannel> PlayRandomSound(bool isEndlessPlay = false) = 0;
    virtual Ref<SoundChannel> PlaySound(std::uint32_t index, bool isEndlessPlay = false) = 0;
    virtual std::uint32_t numSounds() const = 0;
};

}   // namespace Brastel
