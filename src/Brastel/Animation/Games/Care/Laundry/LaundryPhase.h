#pragma once

#include "Brastel/Animation/Games/Care/Laundry/LaundryFiles.h"
#include "Brastel/Animation/Games/Care/Laundry/LaundryRules.h"
#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/Controls/HintManager.h"

namespace Brastel {

/// What stays from the first phase to the last.
struct LaundryDay {
    Visit& visit;
    const LaundryFiles& files;
    Container& scenes;   // below the home button, the counter and the hand
    HintManager& hand;
    CoinsCounter& coins;
    Onlooker& onlooker;
};

/// The basket that the child has taken to the machine, and its clothes in the order in which they are dealt with.
struct LaundryLoad {
    ClothKind kind = ClothKind::WHITE_CLOTH;
    std::vector<std::string> clothes;
};

/// One step of the laundry day. What it shows and what it has scheduled go with it.
class LaundryPhase {
public:
    virtual ~LaundryPhase();
    LaundryPhase(const LaundryPhase&) = delete;

protected:
    explicit LaundryPhase(const LaundryDay& day);

    void ReportStartPhase(const std::string& phase) const;
    /// The tip of the hand touches the points.
    void ShowMoveHint(Point from, Point to, double seconds, double pause);
    void ShowClickHint(Point point);
    void HintAfter(double seconds, Callback show);
    void StopHandHint();   // also one that is yet to come

    void PlayCorrectDrop() const;   // and the onlooker is glad
    void PlayIncorrectDrop() const;
    void PlayNamed(const std::string& key, Callback onEnd = nullptr) const;   // an unknown one is silent
    void GiveCoins(int min, int max, Point from) const;
    Ref<ParticleSystem> AnimateParticle(const ParticleLoader& effect, const DisplayObject& target, double seconds);

    const LaundryDay day_;
    const LaundryFiles& files_ = day_.files;
    const double scale_ = day_.visit.scale();
    const Ref<Container> scene_ = Create<Container>();
    const Ref<Animator> clock_ = Create<Animator>();
    CallbackScope callbacks_;

private:
    CallId pendingHint_ = NO_CALL;
};

}   // namespace Brastel
