/*
 * Shows a balance as digits and lets coins fly to them. Each change goes to the shared
 * CoinsCounterState first; ShowNumber then draws the balance less flyingValue_, the part still in
 * the air. A Swarm stands for one flight: it adds its value to flyingValue_, takes it off as coins
 * land, and lives as long as a pending launch, coin, sparkle or pulse holds it. While swarms exist
 * the counter may move from its parent to the stage, and the end of the last one brings it back.
 */
#include "Brastel/Controls/CoinsCounter.h"

#include "Brastel/Animation/ParticleAnimator.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/SceneInfra/Widgets/NumberSprite.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Errors.h"
#include "Platform/Device/Application.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr double SPARKLE_SECONDS = 0.5;   // after a coin has left, and after the last has come
constexpr double PULSE = 1.1;
constexpr double PULSE_SECONDS = 0.05;
constexpr double DECREASE_FONT_SIZE = 300;   // shrinks to its box
constexpr Color DECREASE_COLOR = 0xE60000;

// Null before there is a GameUtils, or when it has no such particles, so callers have to test the
// result.
ParticleAnimator* Sparkles() {
    if (!GameUtils::instance())
        return nullptr;
    const auto& particles = GameUtils::instance()->globalParticles();
    const auto found = particles.find("coins_counter");
    return found == particles.end() ? nullptr : found->second.get();
}

}   // namespace

// ---- what it looks like ----

CoinsCounter::CoinsCounter(const std::string& id) : CoinsCounter(id, Look()) {}

CoinsCounter::CoinsCounter(const std::string& id, Look look)
    : look_(std::move(look)), state_(CoinsCounterState::Instance(id)) {
    ShowBackground();
    SetScale(GameInfo::gloablGameInfo().scale());
    if (look_.becomesInstance)
        instance = *this;
    tap_.StartTracking(Ref<DisplayObject>(*this));
    leaves_.Listen(*this, EventType::REMOVED_FROM_STAGE);
}

Ref<CoinsCounter> CoinsCounter::ForGame() {
    return Create<CoinsCounter>("activities", Look{.maxDigits = 5, .digits = {91, 18, 83, 35}});
}

void CoinsCounter::ShowBackground() {
    const TextureAtlas* const pictures = GameUtils::SharedCoinsAtlas();
    if (!pictures)
        return;   // a file that cannot be read has been reported
    AddImage(pictures->Find(look_.background), {0, 0});
    number_ = Create<NumberSprite>(pictures->FindAll("digit_"));
    AddChild(number_);
    ShowNumber(false);
}

// With a balance of 50 and 8 coins in the air the digits say 42. If coins are spent meanwhile and
// the balance falls below what is flying, the subtraction is capped and the digits say 0 instead
// of wrapping round.
void CoinsCounter::ShowNumber(bool animate, bool rebuild) {
    if (!number_)
        return;
    const std::uint32_t balance = Value();
    const auto landed = std::uint32_t(balance - std::min<std::uint64_t>(flyingValue_, balance));
    number_->UpdateSprite(Utils::AddLeadingZero(landed, look_.maxDigits), animate, rebuild);
    Utils::StretchOnto(*number_, look_.digits);
}

void CoinsCounter::RefreshValue(bool rebuild) {
    state_.Refresh();
    // The atlas may have been missing when the counter was made, so the pictures get another
    // chance here.
    if (!number_)
        ShowBackground();
    ShowNumber(true, rebuild);
}

std::uint32_t CoinsCounter::Increase(std::uint32_t count, bool redraw) {
    state_.Increase(count);
    if (redraw)
        ShowNumber(true);
    return Value();
}

// ---- spending ----

void CoinsCounter::SetValue(std::uint32_t value) {
    // Taken before the update, and signed: going from 5 to 8 gives -3, which shows no decrease,
    // where unsigned numbers would give a huge one.
    const std::int64_t drop = std::int64_t(Value()) - value;
    state_.Update(value);
    ShowNumber(true);
    if (look_.animatesDecrease && drop > 0)
        ShowDecrease(drop);
}

// Shows the drop whatever animatesDecrease says, unlike SetValue.
void CoinsCounter::ShowPayment(std::uint32_t price) {
    ShowNumber(true);
    if (price > 0)
        ShowDecrease(price);
}

void CoinsCounter::ShowDecrease(std::int64_t drop) {
    if (GameUtils* const utils = GameUtils::instance())
        utils->PlayCoinsDecreaseSound();
    // An earlier decrease may still be showing. Ending it puts the number back, so that there is
    // one text at a time and the number can be taken out again below.
    EndDecrease();
    if (!number_)
        return;
    const Rectangle& box = look_.digits;
    decrease_ =
        Create<TextField>(box.width, box.height, "-" + std::to_string(drop), DECREASE_FONT_SIZE, DECREASE_COLOR);
    decrease_->SetAutoScale(true);
    decrease_->SetAlign(Align::LEFT, VerticalAlign::TOP);
    decrease_->SetPosition({box.x, box.y});
    decrease_->SetScaleX(0);
    AddChild(decrease_);
    RemoveChild(number_);
    CentralAnimator()
        .Animate(*decrease_, 1, EaseOutElastic)
        .ScaleX(1.5)
        .OnComplete([counter = Weak<CoinsCounter>(*this)] {
            if (counter)
                counter->EndDecrease();
        });
}

// decrease_ is emptied before anything else, so a second call finds nothing to do and the number
// is not added twice.
void CoinsCounter::EndDecrease() {
    if (const Ref<TextField> shown = std::exchange(decrease_, nullptr)) {
        CentralAnimator().RemoveTweensOf(*shown);
        RemoveChild(shown);
        AddChild(number_);
    }
}

// ---- earning ----

/// Coins on their way. They are in the balance already; the digits follow as they land. Should somebody clear them off
/// the screen, this ends with them, and the digits show what there is.
class CoinsCounter::Swarm : public std::enable_shared_from_this<Swarm> {
public:
    // The size must not be 0, as the value is divided by it; Fly sees to that. 25 coins shared
    // among 11 make each worth 2: ten bring 20, and the last brings 5.
    Swarm(CoinsCounter& counter, std::uint32_t size, std::uint32_t value, Callback onEachLanding, Callback onComplete)
        : counter_(counter),
          size_(size),
          worth_(value / size),
          flyingValue_(value),
          onEachLanding_(std::move(onEachLanding)),
          onComplete_(std::move(onComplete)) {
        counter.flyingValue_ += flyingValue_;
        // Only the first swarm notes the scale. A later one could start in the middle of a pulse
        // and take the enlarged size for the resting one.
        if (counter.swarms_++ == 0)
            counter.restingScale_ = {counter.scaleX(), counter.scaleY()};
    }
    // A copy would take the same value off the counter a second time when it ends.
    Swarm(const Swarm&) = delete;

    ~Swarm() {
        const Ref<CoinsCounter> counter = counter_.Lock();
        if (!counter)
            return;
        --counter->swarms_;
        // An exception that left a destructor would end the program.
        Guarded("coins", [&] {
            // What has not landed by now never will, so the digits take it in at once.
            if (flyingValue_ > 0)
                Count(*counter, flyingValue_);
            if (counter->swarms_ == 0) {
                counter->EndPulse();
                counter->ReturnToParent();
            }
        });
    }

    void Launch(const Ref<Texture>& coin, Point from) {
        // Measured for each coin, as the counter may have moved. If it is gone, later coins head
        // for its last known place.
        if (counter_)
            to_ = counter_->StageBounds().center();
        Utils::AnimateCoin(coin, Application::instance().stage(), from.x, from.y, to_.x, to_.y,
                           [swarm = shared_from_this()] { swarm->Land(); });
        CentralAnimator().DelayCall(
            [swarm = shared_from_this()] {
                if (swarm->counter_)
                    swarm->counter_->Sparkle();
            },
            SPARKLE_SECONDS);
    }

private:
    // Sound, pulse and digits need the counter, but the callbacks run without it as well.
    // onComplete_ waits for the last coin, so it is not called here if some coins never land.
    void Land() {
        const bool isLast = ++landed_ == size_;
        if (const Ref<CoinsCounter> counter = counter_.Lock()) {
            // Nothing to count when the flight left the balance alone or was worth nothing.
            if (flyingValue_ > 0)
                Count(*counter, isLast ? flyingValue_ : worth_);
            counter->PlayCoinsSound();
            counter->Pulse(shared_from_this());
        }
        if (onEachLanding_)
            onEachLanding_();
        if (!isLast)
            return;
        CentralAnimator().DelayCall(
            [] {
                if (ParticleAnimator* const sparkles = Sparkles(); sparkles && sparkles->ParticleSystem())
                    sparkles->ParticleSystem()->Stop();
            },
            SPARKLE_SECONDS);
        CallOnce(onComplete_);
    }

    // Both sums go down together, so the destructor takes off only what this swarm still has in
    // the air, not the share of others.
    void Count(CoinsCounter& counter, std::uint64_t value) {
        flyingValue_ -= value;
        counter.flyingValue_ -= value;
        counter.ShowNumber(true);
    }

    Weak<CoinsCounter> counter_;
    std::uint32_t size_;
    std::uint32_t landed_ = 0;
    std::uint32_t worth_;   // of one coin; the last brings the rest, too
    std::uint64_t flyingValue_;
    Point to_;
    Callback onEachLanding_;
    Callback onComplete_;
};

void CoinsCounter::flyCoins(std::uint32_t numCoins, Point flyFrom, Callback onComplete) {
    flyCoins(numCoins, flyFrom, std::move(onComplete), Flight());
}

void CoinsCounter::flyCoins(std::uint32_t numCoins, Point flyFrom, Callback onComplete, const Flight& flight) {
    const Point from = flight.parent ? flight.parent->LocalToStage(flyFrom) : flyFrom;
    // 3 coins worth 5 each add 15. With increaseCounter off the value is 0: the coins fly, but
    // neither balance nor digits change on their account.
    const std::uint32_t value = flight.increaseCounter ? numCoins * flight.increaseBy : 0;
    state_.Increase(value);
    Fly(numCoins, value, {.from = from}, std::move(onComplete));
}

void CoinsCounter::flyTooMuchCoins(std::uint32_t numCoins, Point flyFrom, Callback onComplete, Container* parent) {
    const Point from = parent ? parent->LocalToStage(flyFrom) : flyFrom;
    state_.Increase(numCoins);
    ShowEarned(numCoins, {.from = from, .mostCoins = CoinsFlight::A_HANDFUL}, std::move(onComplete));
}

std::uint32_t CoinsCounter::flyRandomCoins(Point flyFrom, Callback onComplete) {
    const double chance = RandomNumber();
    // A draw of 0.75, for example, gives two coins.
    const std::uint32_t numCoins = chance < 0.6 ? 1 : chance < 0.9 ? 2 : 3;
    flyCoins(numCoins, flyFrom, std::move(onComplete));
    return numCoins;
}

void CoinsCounter::flyCoinsPercent(const std::vector<double>& probabilities, Point flyFrom, Callback onComplete) {
    const double chance = RandomNumber();
    double sum = 0;
    // One draw is held against the running sum. With {0.5, 0.3}, a draw of 0.7 passes 0.5 but is
    // below 0.8 and gives two coins; 0.9 gives none.
    for (std::uint32_t numCoins = 1; numCoins <= probabilities.size(); ++numCoins)
        if (chance < (sum += probabilities[numCoins - 1]))
            return flyCoins(numCoins, flyFrom, std::move(onComplete));
}

void CoinsCounter::ShowEarned(std::uint32_t coins, const CoinsFlight& flight, Callback onLanded) {
    Fly(flight.mostCoins > 0 ? std::min(coins, flight.mostCoins) : coins, coins, flight, std::move(onLanded));
}

void CoinsCounter::Fly(std::uint32_t numCoins, std::uint32_t value, const CoinsFlight& flight, Callback onComplete) {
    const TextureAtlas* const pictures = GameUtils::SharedCoinsAtlas();
    const Ref<Texture> coin = flight.picture || !pictures ? flight.picture : pictures->Find(coinTextureName);
    // Without coins, picture or stage there is nothing to fly: the digits show the balance at once
    // and the caller is still told of the end, though onEachLanding is not called.
    if (numCoins == 0 || !coin || !stage()) {
        ShowNumber(true);
        return CallOnce(onComplete);
    }
    // Made before the first coin leaves, so that the digits hold back the whole value from the
    // start, including coins that are launched later.
    const auto swarm = std::make_shared<Swarm>(*this, numCoins, value, flight.onEachLanding, std::move(onComplete));
    const Callback launch = [swarm, coin, from = flight.from] { swarm->Launch(coin, from); };
    launch();
    // The first coin has left already. At 0.1 seconds between them, the last of 11 leaves after
    // one second.
    for (std::uint32_t next = 1; next < numCoins; ++next)
        CentralAnimator().DelayCall(launch, next * flight.secondsBetween);
}

void CoinsCounter::PlayCoinsSound() const {
    if (const GameUtils* const utils = GameUtils::instance())
        utils->PlayCoinsSound();
}

// ---- while coins fly ----

std::shared_ptr<void> CoinsCounter::HoldBack(std::uint32_t coins) {
    flyingValue_ += coins;
    // The pointer is null but owns its deleter, which runs when the last copy goes. The result
    // therefore tests as false even while it holds coins back.
    return {nullptr, [counter = Weak<CoinsCounter>(*this), coins](void*) {
                if (!counter)
                    return;
                counter->flyingValue_ -= coins;
                if (counter->stage())
                    Guarded("coins", [&] { counter->ShowNumber(true); });
            }};
}

void CoinsCounter::Pulse(const std::shared_ptr<Swarm>& swarm) {
    // A landing may come during the pulse of the one before; starting again from the resting scale
    // keeps the pulses from adding up.
    EndPulse();
    pulse_ = CentralAnimator()
                 .Animate(*this, PULSE_SECONDS)
                 .ScaleX(restingScale_.x * PULSE)
                 .ScaleY(restingScale_.y * PULSE)
                 .Repeat(2)
                 .Reverse()
                 .OnComplete([swarm] {});   // which sets the resting scale when it is the last to go
}

// Needs restingScale_, which is first set when a swarm begins.
void CoinsCounter::EndPulse() {
    CentralAnimator().Remove(pulse_.Lock());
    SetScaleX(restingScale_.x);
    SetScaleY(restingScale_.y);
}

void CoinsCounter::Sparkle() {
    ParticleAnimator* const sparkles = Sparkles();
    if (!sparkles || !stage())
        return;
    RiseAboveAll();
    sparkles->Animate(*this);
    // Needed even after RiseAboveAll, which does nothing for a counter that is already a child of
    // the stage.
    stage()->BringToFront(*this);
    if (sparkles->ParticleSystem())
        sparkles->ParticleSystem()->SetX(x() + width() / 7);
}

// The counter must be on the stage. If it stands there directly, it returns early, so later coins
// do not overwrite the home noted by the first.
void CoinsCounter::RiseAboveAll() {
    if (parent() == stage())
        return;
    // The scale has to be at rest before the move, or the pulsed size would be noted as the
    // resting one below.
    EndPulse();
    home_ = Home{*parent(), parent()->IndexOf(*this)};
    homeLeaves_.Listen(*parent(), EventType::REMOVED_FROM_STAGE);
    // Tells LeaveScene that a removal during the move is no farewell; otherwise it would end the
    // decrease and forget the offer.
    isMoving_ = true;
    Utils::ChangeParent(*this, *stage());
    isMoving_ = false;
    restingScale_ = {scaleX(), scaleY()};
}

/// When coins no longer fly, or when the home leaves the screen.
void CoinsCounter::ReturnToParent() {
    // home_ is emptied first, so the end of the swarm and the departure of the home can both call
    // this, and the second does nothing.
    const std::optional<Home> home = std::exchange(home_, std::nullopt);
    homeLeaves_.StopListening();
    // If the old parent no longer exists, the counter stays where it is.
    if (!home || !home->parent)
        return;
    EndPulse();
    isMoving_ = true;
    Utils::ChangeParent(*this, *home->parent);
    // Back to its old place among its siblings, so that it covers the same ones as before.
    home->parent->SetIndexOf(*this, home->index);
    isMoving_ = false;
    restingScale_ = {scaleX(), scaleY()};
}

void CoinsCounter::LeaveScene() {
    if (isMoving_)
        return;
    EndDecrease();
    offer_.Forget();
}

}   // namespace Brastel
