#pragma once

#include "Brastel/Animation/Games/Hunting/NewFisher/LevelTask.h"
#include "Brastel/Animation/MiniGame/GameAtlas.h"
#include "Brastel/SceneInfra/Widgets/NumberSprite.h"

namespace Brastel::NewFisher {

/// Brown digits for paper. `place` is halfway up, and at that share of their width.
Ref<NumberSprite> AddScoreNumber(Container& parent, GameAtlas& atlas, const std::string& text, Point place,
                                 double share, double scale = 1);

/// Shows a level's task below its stars. It is laid out in design units round x = 0, from the stars' lower edge down.
class TaskDisplay : public Container {
public:
    virtual void Update(const LevelTask& task, Animator& animator) = 0;
    static void Blink(DisplayObject& object, Animator& animator);
};

/// The points so far, and those to reach.
class ScoreBox : public TaskDisplay {
public:
    ScoreBox(GameAtlas& atlas, int required);
    void Update(const LevelTask& task, Animator& animator) override;

private:
    Ref<NumberSprite> points_;
};

/// A cell for each goal: the fish, how many are caught, and how many are wanted.
class CloudSprite : public TaskDisplay {
public:
    CloudSprite(GameAtlas& atlas, const std::vector<Goal>& goals);
    void Update(const LevelTask& task, Animator& animator) override;

private:
    Ref<Container> NewCell(GameAtlas& atlas, const Goal& goal);
    std::vector<Ref<NumberSprite>> caught_;
};

}   // namespace Brastel::NewFisher
