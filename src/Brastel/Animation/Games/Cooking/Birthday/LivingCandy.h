#pragma once

#include "Brastel/Animation/MiniGame/Visit.h"

namespace Brastel {

/// Forward and back, with neither end twice: 1 2 3 4 becomes 1 2 3 4 3 2.
template <class Frame>
std::vector<Frame> ThereAndBack(std::vector<Frame> frames) {
    for (int frame = int(frames.size()) - 2; frame > 0; --frame)
        frames.push_back(Frame(frames[frame]));
    return frames;
}

/// A candle begins to flicker once it is on the cake: a clip takes the place and the size of its picture, and goes
/// there and back `frequency` times a second.
Ref<Clip> ReplaceObjectWithAnimation(Visit& visit, DisplayObject& picture, std::vector<Ref<Texture>> frames,
                                     double frequency = 1);

}   // namespace Brastel
