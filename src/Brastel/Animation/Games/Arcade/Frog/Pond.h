#pragma once

#include "Brastel/Animation/Games/Arcade/Frog/Frog.h"
#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"

namespace Brastel {

/// What stays from one game of the frog to the next.
struct Pond {
    Visit& visit;
    GameAtlas& atlas;
    const Frog::Sounds& sounds;
    Ref<SkeldaSprite> frog;
    Ref<CoinsCounter> coins;
    Rectangle seat = {};   // the frog at rest
    int totalInsects = 0;
    int totalCoins = 0;
};

}   // namespace Brastel
