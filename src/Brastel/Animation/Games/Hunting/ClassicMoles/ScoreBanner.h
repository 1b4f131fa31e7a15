#pragma once

#include "Brastel/Animation/MiniGame/GameAtlas.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Quad.h"

namespace Brastel::Moles {

/// The top of the classic mole game: the score on the left, the time line in the middle, the best score on the right.
class ScoreBanner : public Container {
public:
    ScoreBanner(GameAtlas& atlas, double width, bool isPortrait, int bestScore);

    Tween& RunTimeLine(Animator& animator, double seconds);   // it fills from the left
    void ShowScore(int score) { ShowNumber(*score_, *scoreLabel_, score); }
    void ShowNewBest(int score, Animator& animator);

private:
    void AddTimeLine(const Rectangle& frame);
    void ShowNumber(Container& row, const Image& label, int number);

    GameAtlas& atlas_;
    Ref<Quad> cover_;   // the line is missing where it lies
    Ref<Image> scoreLabel_ = atlas_.NewImage("your_score");
    Ref<Image> bestLabel_ = atlas_.NewImage("best_score");
    Ref<Container> score_ = Create<Container>();
    Ref<Container> best_ = Create<Container>();
};

}   // namespace Brastel::Moles
