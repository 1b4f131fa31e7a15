#pragma once

#include "Brastel/Controls/CoinsCounterState.h"
#include "Brastel/Controls/MoreCoinsOffer.h"
#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/TextField.h"

#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace Brastel {

class NumberSprite;

/// How earned coins are seen to fly to their counter.
struct CoinsFlight {
    static constexpr std::uint32_t A_HANDFUL = 11;

    Point from;                    // on the stage
    std::uint32_t mostCoins = 0;   // a larger amount is shared among so many; 0: a coin for each
    double secondsBetween = 0.1;
    Ref<Texture> picture;   // null: the counter's own coin
    Callback onEachLanding;
};

/// Shows the child's coins. All counters of one id share one balance, and it is on disk as soon as it changes.
///
///     coins_ = CoinsCounter::ForGame();
///     coins_->flyCoins(3, {tap.clickX(), tap.clickY()});        // earned
///     if (coins_->Value() >= price)
///         coins_->SetValue(coins_->Value() - price);            // spent
///     else
///         coins_->ShowMoreCoinsDialog();                        // a tap on the counter does the same
///
/// Coins that fly in are in the balance from the start; the digits catch up as they land. Whoever may have no counter
/// at hand, or has more to store with the coins, grants a Reward.
class CoinsCounter : public Container {
public:
    static constexpr const char* DEFAULT_BACKGROUND = "coins_counter";

    /// Pictures come from the coins atlas; `digits` is where the number stands on the background, in its own units.
    struct Look {
        std::uint32_t maxDigits = 0;
        Rectangle digits;
        bool animatesDecrease = true;
        std::string background = DEFAULT_BACKGROUND;
        bool becomesInstance = true;
    };

    /// How coins fly when they do not simply add one each.
    struct Flight {
        bool increaseCounter = true;    // false: the balance is the caller's affair
        Container* parent = nullptr;    // the start is given in its coordinates; null: in the stage's
        std::uint32_t increaseBy = 1;   // what each coin is worth
    };

    explicit CoinsCounter(const std::string& id);
    CoinsCounter(const std::string& id, Look look);
    static Ref<CoinsCounter> ForGame();          // the app's balance, in the look that all games give it
    static inline Weak<CoinsCounter> instance;   // the one that came to the screen last

    std::uint32_t Value() const { return state_.Value(); }
    void SetValue(std::uint32_t value);   // a lower one is how coins are spent
    std::uint32_t Increase(std::uint32_t count, bool redraw = true);
    void RefreshValue(bool rebuild = false);   // another counter may have changed it
    void ShowPayment(std::uint32_t price);     // of a price that has been taken from the balance already
    void ShowEarned(std::uint32_t coins, const CoinsFlight& flight, Callback onLanded);   // that are in it already

    void flyCoins(std::uint32_t numCoins, Point flyFrom, Callback onComplete = nullptr);
    void flyCoins(std::uint32_t numCoins, Point flyFrom, Callback onComplete, const Flight& flight);
    /// Any amount, in eleven coins at most.
    void flyTooMuchCoins(std::uint32_t numCoins, Point flyFrom, Callback onComplete = nullptr,
                         Container* parent = nullptr);
    std::uint32_t flyRandomCoins(Point flyFrom, Callback onComplete = nullptr);   // 1, 2 or 3
    /// One coin with the first probability, two with the second … and none, calling nobody, with what is left.
    void flyCoinsPercent(const std::vector<double>& probabilities, Point flyFrom, Callback onComplete = nullptr);

    /// For coins of the balance that somebody else lets fly: the digits leave them out for as long as the result lives.
    [[nodiscard]] std::shared_ptr<void> HoldBack(std::uint32_t coins);

    bool AnimateCoinsDecrease() const { return look_.animatesDecrease; }
    void SetAnimateCoinsDecrease(bool isAnimated) { look_.animatesDecrease = isAnimated; }
    std::string coinTextureName = "coin";
    void PlayCoinsSound() const;

    void ShowMoreCoinsDialog() { offer_.Show(); }
    void OnMoreCoinsShowed(Callback call) { offer_.onShowed = std::move(call); }
    void OnMoreCoinsClosed(Callback call) { offer_.onClosed = std::move(call); }

    std::string ClassName() const override { return "CoinsCounter"; }

private:
    class Swarm;
    void Fly(std::uint32_t numCoins, std::uint32_t value, const CoinsFlight& flight, Callback onComplete);
    void ShowBackground();
    void ShowNumber(bool animate, bool rebuild = false);
    void ShowDecrease(std::int64_t drop);
    void EndDecrease();

    // While coins fly it keeps its size, but for a pulse at each landing, and stands above everything.
    void Pulse(const std::shared_ptr<Swarm>& swarm);
    void EndPulse();
    void Sparkle();
    void RiseAboveAll();
    void ReturnToParent();
    void LeaveScene();

    Look look_;
    CoinsCounterState& state_;
    Ref<NumberSprite> number_;
    Ref<TextField> decrease_;   // in place of the number for a moment

    std::uint32_t swarms_ = 0;
    std::uint64_t flyingValue_ = 0;   // in the balance, but not yet in the digits
    Point restingScale_;
    Weak<Tween> pulse_;

    struct Home {
        Weak<Container> parent;
        int index;
    };
    std::optional<Home> home_;   // where it belongs, while it stands above everything
    bool isMoving_ = false;

    MoreCoinsOffer offer_{*this};
    ButtonClickTracker tap_{[this] { ShowMoreCoinsDialog(); }};
    Listener<> homeLeaves_{[this](Event&) { ReturnToParent(); }};
    Listener<> leaves_{[this](Event&) { LeaveScene(); }};
};

}   // namespace Brastel
