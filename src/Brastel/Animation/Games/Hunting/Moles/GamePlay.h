#pragma once

#include "Brastel/Animation/Games/Hunting/Moles/MoleProgress.h"
#include "Brastel/Animation/Games/Hunting/Moles/Round.h"
#include "Brastel/SceneInfra/Dialogs/FeedbackDialog.h"

namespace Brastel::Moles {

/// All between the Play button and the way back to it: the grid of levels, then round after round, each with its
/// result.
class GamePlay {
public:
    /// `onExit`: the child has left a result by its exit. The game play may be thrown away there.
    GamePlay(Visit& visit, const MoleKit& kit, const Ref<CoinsCounter>& coins, AnimalsPool& pool, Callback onExit);
    ~GamePlay();

    void SetPaused(bool isPaused);

private:
    void CreateSelectLevelSprite();
    void OnLevelSelected(int level);
    void SetLevel(int level);
    bool isLastLevel() const { return level_ + 1 == int(kit_.levels.size()); }
    void ShowResult(Round::Ending ending);
    void FillStars();
    void AnimateSuccess(DisplayObject& target, double seconds);
    void DialogEventHandler(const std::string& control);

    Visit& visit_;
    const MoleKit& kit_;
    Ref<CoinsCounter> coins_;
    AnimalsPool& pool_;
    Callback onExit_;

    LevelsManager levels_{int(kit_.levels.size())};
    Tally tally_;
    int level_ = 0;
    int starsWon_ = 0;

    Ref<Container> board_ = Create<Container>();
    Ref<Container> grid_ = Create<Container>();
    Ref<ParticleSystem> confetti_;
    std::optional<Round> round_;
    FeedbackDialog failed_;
    FeedbackDialog success_;
    CallbackScope callbacks_;
};

}   // namespace Brastel::Moles
