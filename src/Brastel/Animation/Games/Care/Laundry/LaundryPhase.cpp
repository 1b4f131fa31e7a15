/*
 * Gives every phase its own container and its own clock, and ties both to the phase's life. The
 * constructor hangs them into the day's scenes and the visit's animator, and the destructor takes
 * them out again. Hand, coins, sounds and onlooker belong to the day or the visit and are only
 * borrowed, so they outlast the phase.
 */
#include "Brastel/Animation/Games/Care/Laundry/LaundryPhase.h"

#include "Brastel/Controls/Reward.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Platform/Core/Random.h"
#include "Platform/Display/ParticleSystem.h"

namespace Brastel {
namespace {

constexpr double PARTICLE_SCALE = 1.5;

}   // namespace

LaundryPhase::LaundryPhase(const LaundryDay& day) : day_(day) {
    day.scenes.AddChild(scene_);
    day.visit.animator().Add(clock_);
}

// Scheduled calls go first, since they may refer to a phase that is about to vanish. The hand is
// not touched here; whoever ends the phase stops it.
LaundryPhase::~LaundryPhase() {
    clock_->Purge();
    scene_->RemoveFromParent();
}

void LaundryPhase::ReportStartPhase(const std::string& phase) const {
    day_.visit.activity().gameInfo().ReportEventWithParam("washer_started", phase);
}

void LaundryPhase::ShowMoveHint(Point from, Point to, double seconds, double pause) {
    StopHandHint();
    HintManager::ShowMoveHint(day_.hand, from, to, seconds, pause);
}

void LaundryPhase::ShowClickHint(Point point) {
    StopHandHint();
    HintManager::ShowClickHint(day_.hand, point);
}

// The call runs on the phase's clock and its id is kept, so that StopHandHint can still call it
// off.
void LaundryPhase::HintAfter(double seconds, Callback show) {
    pendingHint_ = clock_->DelayCall(std::move(show), seconds);
}

void LaundryPhase::StopHandHint() {
    clock_->CancelCall(pendingHint_);
    day_.hand.Stop();
}

void LaundryPhase::PlayCorrectDrop() const {
    day_.visit.sounds().Play(files_.correctDrop);
    day_.onlooker.Cheer();
}

void LaundryPhase::PlayIncorrectDrop() const {
    day_.visit.sounds().Play(files_.incorrectDrop);
}

// With an unknown key onEnd never runs either, so nothing essential may hang on it alone. A given
// onEnd is bound to the phase's callback scope; an empty one is passed on empty.
void LaundryPhase::PlayNamed(const std::string& key, Callback onEnd) const {
    if (const auto sound = files_.namedSounds.find(key); sound != files_.namedSounds.end())
        day_.visit.sounds().Play(sound->second, onEnd ? callbacks_.Bind(std::move(onEnd)) : Callback());
}

// A draw of zero or less grants nothing, which also keeps a negative number from turning into a
// huge unsigned one.
void LaundryPhase::GiveCoins(int min, int max, Point from) const {
    if (const int count = RandomInteger(min, max); count > 0)
        Grant({.coins = std::uint32_t(count)}, &day_.coins, {.from = from});
}

Ref<ParticleSystem> LaundryPhase::AnimateParticle(const ParticleLoader& effect, const DisplayObject& target,
                                                  double seconds) {
    const Ref<ParticleSystem> particles = day_.visit.NewParticles(effect);
    particles->SetScale(PARTICLE_SCALE * scale_);
    particles->SetPosition(target.StageBounds().center());
    scene_->AddChild(particles);
    particles->Start(seconds);
    const ParticleDescription::Varying life = particles->description().life;
    // The last particles may be born just before the end, so the system stays for their longest
    // life too: 2 seconds with a life of 1 and a spread of 0.5 make 3.5. The captured reference
    // keeps it alive until then.
    clock_->DelayCall([particles] { particles->RemoveFromParent(); }, seconds + life.value + life.vary);
    return particles;
}

}   // namespace Brastel
