#pragma once

#include "Brastel/Animation/Games/Hunting/Moles/BoardPieces.h"
#include "Brastel/Animation/Games/Hunting/Moles/MoleKit.h"
#include "Brastel/Animation/Games/Hunting/Moles/TaskManager.h"
#include "Brastel/Animation/Kit/LifesInfo.h"
#include "Brastel/Animation/Kit/TimeProgressBar.h"
#include "Brastel/Animation/MiniGame/Visit.h"
#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/Controls/HintManager.h"
#include "Brastel/SceneInfra/Dialogs/Dialog.h"

#include <optional>

namespace Brastel::Moles {

/// What a child takes along from level to level, until she goes back to the opening scene.
struct Tally {
    int score = 0;
    int coinsCollected = 0;
    int freeThorHammers = 1;
    bool isThorHammerEnabled = true;
    int clocksLeft = 2;
};

/// One try at one level, from its task to its end. A replay is a new round; the old one takes along all it had pending.
///
/// The end is decided once: a task that is done can no longer be lost, and a lost round stands still.
class Round {
public:
    enum class Ending { WON, TIME_UP, NO_LIVES };

    /// What outlives it.
    struct Surroundings {
        Visit& visit;
        const MoleKit& kit;
        CoinsCounter& coins;
        Container& board;   // with the background in it
        AnimalsPool& pool;
        Tally& tally;
        std::function<void(DisplayObject& target, double seconds)> animateSuccess;
        std::function<void(int stars)> onPassed;   // when the task is done, and with each star after that
        std::function<void(Ending)> onEnd;         // never in a pause
    };

    Round(Surroundings around, const Level& level);
    ~Round();

    void SetPaused(bool isPaused);   // the visit's clock has stopped, or goes on
    void AddLife();                  // after NO_LIVES: on from where it stopped

private:
    static constexpr double HAMMER_MOVE_DELAY = 0.18;
    static constexpr std::uint32_t THOR_HAMMER_PRICE = 15;
    static constexpr double TIME_TO_ADD = 5;

    /// A hole, and the one thing that is in it.
    struct Burrow {
        Hole hole;
        Ref<AnimalCharacter> animal = nullptr;
        Ref<CollectibleCoin> coin = nullptr;
        Ref<Image> clock = nullptr;
        Ref<Image> star = nullptr;
        bool isFree() const { return !animal && !coin && !clock && !star; }
    };

    // ---- Round.cpp: the way in and the way out ----
    void AddTopBar();
    void ShowTask();
    void OnStartTaskClicked(DisplayObject& button);
    void OnTaskStarted();
    void PlayGame();
    void StartTime();
    void UpdateTask(Kind kind);
    void CheckTask();
    void RemoveLife();
    void EndGame(Ending ending);
    void Tint(DisplayObject& object, Color color, double strength, double seconds);
    void Play(SoundId sound) const { visit_.sounds().Play(sound); }

    // ---- RoundSpawning.cpp: what comes out of the holes ----
    void AddObjectToHole();
    Burrow* GetFreeHole();
    void AddClock(Burrow& burrow);
    void AddStar(Burrow& burrow);
    void OnCurrentStarFinished(Burrow& burrow);
    void AddAnimal(Burrow& burrow, Kind kind);
    void TweenAnimal(Burrow& burrow);
    void TweenToturialAnimal(Burrow& burrow);
    void ShowHint(const Burrow& burrow);
    void DisposeAnimal(Burrow& burrow);
    void LeaveCoin(Burrow& burrow);
    double timeLeft() const { return timeInfo_->GetRemainingTime() / level_.time; }

    // ---- RoundHits.cpp: what taps do ----
    void OnTouch(Point point);
    Burrow* GetClickedHole(Point point);
    void AnimateHammer(Point point);
    void HandleClickedAnimal(Burrow& burrow);
    void animalDied(Burrow& burrow);
    void ShowHitScore(const AnimalCharacter& animal);
    void HandleClickedCoin(Burrow& burrow);
    void HandleClickedClock(Burrow& burrow);
    void HandleClickedStar(Burrow& burrow);

    // ---- RoundThunder.cpp: the hammer that hits them all ----
    void CreateThorHammer();
    bool isThorHammerReady() const { return tally_.isThorHammerEnabled && !isThundering_ && !hint_; }
    void ShowThorHammer();
    void OnThorHammerClicked();
    void KillAllAnimals(double seconds);

    Surroundings around_;
    Visit& visit_ = around_.visit;
    const MoleKit& kit_ = around_.kit;
    Tally& tally_ = around_.tally;
    const Level& level_;

    Ref<Animator> time_ = Create<Animator>();         // stands still in a pause, after the end, and for the extra time
    Ref<Animator> steadyTime_ = Create<Animator>();   // never does: stars, hearts, the task panel
    Ref<Container> layer_ = Create<Container>();
    Ref<Container> ground_ = Create<Container>();
    Ref<Container> hands_ = Create<Container>();   // hammer, thunder and hint: above everything, never tinted

    std::vector<Burrow> burrows_;
    TaskManager task_{kit_.main, level_};
    Rectangle banner_;
    LifesInfo lifes_;
    Ref<StarsInfo> stars_ = Create<StarsInfo>(kit_.main);
    Ref<TimeProgressBar> timeInfo_;
    Ref<Image> hammer_;
    Ref<Container> thorHammer_ = Create<Container>();
    Dialog instructions_{kit_.instructions};
    std::optional<HintManager> hint_;   // for as long as the tutorial lasts

    CallId nextSpawn_ = NO_CALL;
    int starsAppeared_ = 0;
    bool isStarCaught_ = false;   // and still in flight
    bool isThundering_ = false;
    bool isTaskDone_ = false;
    bool isOver_ = false;
    ButtonClickTracker taps_{[this](DisplayObject&, ButtonClickTracker& tap) {
        visit_.Bind([&] { OnTouch({tap.clickX(), tap.clickY()}); })();
    }};
};

}   // namespace Brastel::Moles
