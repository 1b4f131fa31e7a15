#pragma once

#include "Brastel/Animation/Games/Hunting/Moles/MoleRules.h"
#include "Brastel/Animation/MiniGame/GameAtlas.h"
#include "Brastel/SceneInfra/Widgets/NumberSprite.h"

namespace Brastel::Moles {

/// The moles that a level asks for: how many of each kind are still to be hit, and the panel that shows it.
class TaskManager {
public:
    TaskManager(GameAtlas& atlas, const Level& level);

    const Ref<Container>& MainSprite() const { return panel_; }   // as wide as the stage

    bool AnimalClicked(Kind kind);   // true: that was the last of its kind
    const MoleCounts& left() const { return left_; }
    bool Completed() const { return Total(left_) == 0; }
    double FinishedPercentage() const { return 1 - double(Total(left_)) / asked_; }

private:
    Ref<Container> NewTaskSprite(GameAtlas& atlas, Kind kind);

    MoleCounts left_;
    int asked_;
    Ref<Container> panel_ = Create<Container>();
    std::array<Ref<NumberSprite>, MOLE_KINDS.size()> numbers_;
};

/// The row of three stars. One that is caught counts at once, and fills its place when it has flown there.
class StarsInfo : public Container {
public:
    explicit StarsInfo(GameAtlas& atlas);

    Point CatchStar();   // gives the top left corner of its place, on the stage
    void SetNextStar(Animator& animator);
    int StarsCollectedNum() const { return collected_; }

private:
    Ref<Texture> full_;
    std::array<Ref<Image>, MOST_STARS> stars_;
    int collected_ = 0;
    int shown_ = 0;
};

}   // namespace Brastel::Moles
