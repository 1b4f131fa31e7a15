/*
 * Offers one paid help for a level and carries it out. The button is redrawn from the coin count
 * while it shows; a paid tap starts the chosen kind through its method pointer and takes the
 * button away. The hands run on a clock of their own, so that they can be cleared in one go, while
 * the tornado runs on the round's clock and is untouched by that. Both work on the wheel, one
 * through its turning and the other by taking items off it.
 */
#include "Brastel/Animation/Games/Arcade/Frog/FrogHelps.h"

#include "Platform/Core/Random.h"

namespace Brastel {
namespace {

constexpr int FIRST_LEVEL_WITH_HELP = 3;
constexpr double HOLD_SECONDS = 9;
constexpr double HAND_SLIDE_SECONDS = 0.75;
constexpr double HAND_SHAKE = 6;   // design units
constexpr double TORNADO_SECONDS = 5;

}   // namespace

// The name begins the button's texture names, and the price is in coins and also picks the price
// picture.
const FrogHelps::Kind FrogHelps::KINDS[2] = {{"time", 10, &FrogHelps::HoldWheel},
                                             {"tornado", 15, &FrogHelps::SendTornado}};

FrogHelps::FrogHelps(Pond& pond, Container& layer, FrogWheel& wheel, Animator& clock, Animator& steadyClock)
    : pond_(pond), visit_(pond.visit), layer_(layer), wheel_(wheel), clock_(clock), steadyClock_(steadyClock) {
    // As a part of clock_, the hands' clock stands still whenever that one does, yet it can be
    // purged alone.
    clock_.Add(handsClock_);
    hands_->SetTouchable(false);
    dust_->SetTouchable(false);
}

// ---- the button ----

void FrogHelps::AddHelpButtons(int level) {
    // Null means that the level has no help, and RefreshHelpButton then leaves the offer empty.
    offered_ = level >= FIRST_LEVEL_WITH_HELP ? &RandomElement(KINDS) : nullptr;
    RefreshHelpButton();
}

void FrogHelps::RefreshHelpButton() {
    offer_->RemoveChildren();
    if (!offered_)
        return;
    const Ref<Image> button = offer_->AddImage(ButtonTexture(), {});
    button->SetName("help");
    button->SetScale(visit_.scale());
    // The button touches the right edge, and its top is three of its heights above the bottom: 980
    // for a height of 100 on a stage of 1280.
    button->SetPosition({visit_.stageWidth() - button->width(), visit_.stageHeight() - 3 * button->height()});
    const Ref<Image> price = pond_.atlas.NewImage("w_" + std::to_string(offered_->price));
    price->SetPosition(button->position() + Point{button->width() / 2 + 10 * visit_.scale(), 0.788 * button->height()});
    price->SetTouchable(false);
    offer_->AddChild(price);
    layer_.AddChild(offer_);
    visit_.OnTap(button, Callback(taps_.Bind([this] { HelpOnClickButton(); })));
    // It lights up as soon as the coins are there.
    clock_.Animate(*button, 0.2).Repeat(Tween::ENDLESS).OnRepeat([this, &shown = *button] {
        shown.SetTexture(ButtonTexture());
    });
}

Ref<Texture> FrogHelps::ButtonTexture() const {
    // The time help costs 10, so 10 coins give "time_on" and 9 give "time_off". offered_ must not
    // be null here.
    return pond_.atlas.Get(std::string(offered_->name) + (pond_.coins->Value() >= offered_->price ? "_on" : "_off"));
}

void FrogHelps::HelpOnClickButton() {
    // An empty offer means that the help has been used, so a late tap does not pay twice.
    if (clock_.isStandingStill() || offer_->childCount() == 0)
        return;
    if (pond_.coins->Value() < offered_->price)
        return pond_.coins->ShowMoreCoinsDialog();
    (this->*offered_->start)();
    offer_->RemoveChildren();
    // The check above keeps this from going below zero: a tornado bought with 25 coins leaves 10.
    pond_.coins->SetValue(pond_.coins->Value() - offered_->price);
}

// ---- the hands; a side is -1 or 1 ----

void FrogHelps::HoldWheel() {
    // RefreshHelpButton can offer the same help again while earlier hands are still at work, so
    // those go first.
    RemoveHands();
    isHoldingWheel_ = true;
    heldSince_ = steadyClock_.elapsedSeconds();
    layer_.AddChild(hands_);
    layer_.AddChild(dust_);
    for (const int side : {-1, 1}) {
        const Ref<Image> hand = pond_.atlas.NewImage(side < 0 ? "left_hand" : "right_hand");
        // The pivot is on the inner edge, so the left hand at 0 and the right hand at the stage's
        // width both start just out of sight.
        hand->AlignPivot(side < 0 ? 1 : 0, 0);
        hand->SetPosition({side < 0 ? 0 : visit_.stageWidth(), wheel_.picture()->y()});
        hands_->AddChild(hand);
        HandViberation(*hand, side, true, HAND_SHAKE);
        MakeDust(*hand, side);
    }
    steadyClock_.DelayCall([this] { collision_ = visit_.sounds().Play(pond_.sounds.collision); }, 0.5);
    // The hands take 0.75 seconds to slide in, so the wheel changes only after they have reached
    // it. Its direction is read at that moment and kept.
    handsClock_->DelayCall([this] { wheel_.PlayWheelClockDirection(wheel_.isClockwise(), true); }, 1);
}

void FrogHelps::HandViberation(Image& hand, int side, bool isFirst, double offset) {
    const double middle = visit_.stageWidth() / 2;
    // The time is checked only between two moves, and these stop in a pause while the steady clock
    // runs. After a pause longer than what was left, the hands finish one move and withdraw.
    if (steadyClock_.elapsedSeconds() - heldSince_ < HOLD_SECONDS) {
        handsClock_->Animate(hand, isFirst ? HAND_SLIDE_SECONDS : 0.1)
            .X(middle + side * (FrogWheel::SIZE / 2 - 10 - offset) * visit_.scale())
            .OnComplete([this, &hand, side, offset] { HandViberation(hand, side, false, HAND_SHAKE - offset); });
        return;
    }
    isHoldingWheel_ = false;
    dust_->RemoveChildren();
    if (collision_)
        collision_->Stop();
    handsClock_->Animate(hand, HAND_SLIDE_SECONDS)
        .X(middle + side * (middle + hand.width() + offset * visit_.scale()))
        .OnComplete([this, &hand] {
            hand.RemoveFromParent();
            wheel_.PlayWheelClockDirection(wheel_.isClockwise());
        });
}

void FrogHelps::MakeDust(const Image& hand, int side) {
    const Ref<Clip> dust = visit_.NewClip(pond_.atlas.Frames("dust_"));
    // Turning clockwise, the left rim goes up and the right one down; the dust sits lower on the
    // hand where the rim rises.
    const bool doesRimRise = wheel_.isClockwise() == (side < 0);
    dust->AlignPivot(0.5, 0.5);
    dust->SetScale(visit_.scale());
    dust->SetPosition({wheel_.picture()->x() + side * FrogWheel::SIZE / 2 * visit_.scale(),
                       hand.y() + (doesRimRise ? 0.25 : 0.1) * hand.height()});
    handsClock_->DelayCall(
        [this, dust] {
            if (isHoldingWheel_)
                dust_->AddChild(dust);
        },
        1);
}

void FrogHelps::RemoveHands() {
    // Purged first, because the pending moves hold plain references to the hands that are removed
    // next.
    handsClock_->Purge();
    hands_->RemoveChildren();
    dust_->RemoveChildren();
    isHoldingWheel_ = false;
}

// ---- the tornado ----

void FrogHelps::SendTornado() {
    const Ref<Clip> tornado = visit_.NewClip(pond_.atlas.Frames("tor_"));
    tornado->AlignPivot(0, 1);
    tornado->SetScale(visit_.scale());
    // With the pivot at the bottom left, it starts just beyond the left edge, its foot level with
    // the top of the frog's seat.
    tornado->SetPosition({-tornado->width(), pond_.seat.y});
    tornado->SetTouchable(false);
    layer_.AddChild(tornado);
    visit_.sounds().Play(pond_.sounds.tornado);
    clock_.Animate(*tornado, TORNADO_SECONDS)
        .X(visit_.stageWidth())
        .OnUpdate([this, &wind = *tornado] {
            // Strikes at about one update in twenty, so hazards go at uneven moments: at 60
            // updates a second, some three times a second.
            if (RandomInteger(1, 20) == 1)
                BlowHazardsOff(wind.StageBounds());
        })
        .OnComplete([&wind = *tornado] { wind.RemoveFromParent(); });
}

/// They whirl away from the middle of the wheel, turning with it.
void FrogHelps::BlowHazardsOff(const Rectangle& tornado) {
    for (const Ref<Image>& item : wheel_.ItemsIn(tornado)) {
        if (FrogWheel::isInsect(item))
            continue;
        wheel_.Remove(item);
        // What falls is a copy that the wheel no longer counts among its items. It moves in the
        // picture's own coordinates, so its way down turns too.
        const Ref<Image> falling = wheel_.picture()->AddImage(item->texture(), item->position());
        falling->SetScale(item->scale());
        clock_.Animate(*falling, 2).Y(visit_.stageHeight() + falling->height()).OnComplete([&gone = *falling] {
            gone.RemoveFromParent();
        });
    }
}

}   // namespace Brastel
