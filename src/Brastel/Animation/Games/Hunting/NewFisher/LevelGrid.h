#pragma once

#include "Brastel/Animation/Games/Hunting/NewFisher/FishingGear.h"
#include "Brastel/Animation/MiniGame/Visit.h"
#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"

namespace Brastel::NewFisher {

/// The screen on which a level is chosen: a tile for each, the sum of all stars, and a fish that jumps now and then.
class LevelGrid {
public:
    LevelGrid(Visit& visit, const FishingGear& gear, std::function<void(int level)> onChosen);

    void Show();   // as the saved progress is now
    void Hide();

private:
    void AddTiles();
    Ref<Container> NewLevelUnit(int level, bool isOpen, int stars) const;
    void AddHeader();
    void RunJumpFish();
    void Jump(SkeldaSprite& fish);

    Visit& visit_;
    const FishingGear& gear_;
    std::function<void(int level)> onChosen_;
    Ref<Container> page_ = Create<Container>();
    Ref<Repeat> jumps_;
    Ref<SoundChannel> jumpSound_;
};

}   // namespace Brastel::NewFisher
