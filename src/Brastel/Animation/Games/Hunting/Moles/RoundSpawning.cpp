/*
 * Fills the holes and empties them again. AddObjectToHole sends something up and then books its
 * own next call on time_, so spawning halts whenever that clock does. A burrow holds one thing at
 * a time, and whoever ends its stay, be it an animation, a timer or a tap, must set the field back
 * to null to free the hole.
 */
#include "Brastel/Animation/Games/Hunting/Moles/Round.h"

#include "Platform/Core/Random.h"

#include <algorithm>

namespace Brastel::Moles {

/// The clock and the stars never take a creature's turn.
void Round::AddObjectToHole() {
    const auto isUp = [this](Ref<Image> Burrow::*thing) {
        return std::ranges::any_of(burrows_, [thing](const Burrow& burrow) { return bool(burrow.*thing); });
    };
    // A clock or star goes up and the loop runs again for a creature, which ends it. Without a
    // free hole, nothing more comes until the next call.
    while (Burrow* const burrow = GetFreeHole()) {
        if (hint_) {
            AddAnimal(*burrow, Kind::MOLE_1);
            // Leaves without booking another call, so the tutorial has a single mole.
            return TweenToturialAnimal(*burrow);
        }
        if (timeLeft() < 0.5 && tally_.clocksLeft > 0 && !isUp(&Burrow::clock)) {
            AddClock(*burrow);
        } else if (IsStarTime(timeLeft(), task_.FinishedPercentage(), starsAppeared_) && !isUp(&Burrow::star)) {
            AddStar(*burrow);
        } else {
            AddAnimal(*burrow, NextAnimal(task_.left(), timeLeft()));
            TweenAnimal(*burrow);
            break;
        }
    }
    nextSpawn_ = time_->DelayCall([this] { AddObjectToHole(); }, GetNextObjectDelay(timeLeft()));
}

// Each free hole is taken with a chance of 0.4, which favours the earlier ones: 0.4 for the first,
// 0.24 for the second. Null means that all are full or, rarely, that ten passes chose none; with
// one hole free that is 0.6 to the tenth, about 0.006.
Round::Burrow* Round::GetFreeHole() {
    constexpr int PASSES = 10;
    for (int pass = 0; pass < PASSES; ++pass)
        for (Burrow& burrow : burrows_)
            if (burrow.isFree() && RandomChance(0.4))
                return &burrow;
    return nullptr;
}

// ---- the clock and the stars ----

void Round::AddClock(Burrow& burrow) {
    // Counted when it appears, not when it is caught, and in the tally, so a missed clock is also
    // gone for the levels that follow.
    --tally_.clocksLeft;
    burrow.clock = kit_.main.NewImage("clock");
    ground_->AddChild(burrow.clock);
    FloatUp(*time_, *burrow.clock, burrow.hole, 1).Repeat(2).Reverse().OnComplete([&burrow] {
        std::exchange(burrow.clock, nullptr)->RemoveFromParent();
    });
}

void Round::AddStar(Burrow& burrow) {
    ++starsAppeared_;
    const Rectangle hole = burrow.hole.bounds();
    Image& star = *(burrow.star = kit_.main.NewImage("score_star_full"));
    star.SetScale(0.7 * visit_.scale());
    star.SetPosition({hole.center().x - star.width() / 2, hole.y});
    star.AlignPivot(0.5, 0.5);
    ground_->AddChild(burrow.star);
    steadyTime_->Animate(star, 1.5, EaseOutBack).Y(hole.y - star.height() / 2);
    // An animation without a goal, used as a timer of 3 s. If it survived a catch, it and the
    // flight would both end in OnCurrentStarFinished, and the later one would find burrow.star
    // null.
    steadyTime_->Animate(star, 3).OnComplete(
        [this, &burrow] { OnCurrentStarFinished(burrow); });   // a catch takes it off
}

void Round::OnCurrentStarFinished(Burrow& burrow) {
    isStarCaught_ = false;
    std::exchange(burrow.star, nullptr)->RemoveFromParent();
}

// ---- creatures ----

void Round::AddAnimal(Burrow& burrow, Kind kind) {
    burrow.animal = around_.pool.GetAnimal(kind);
    burrow.animal->AttachToHole(burrow.hole);
    // The clip plays on time_ and so freezes together with the round.
    time_->Add(Ref(burrow.animal->clip()));
}

void Round::TweenAnimal(Burrow& burrow) {
    const double seconds = GetAnimalMoveDelay(burrow.animal->kind());
    // Up and back down in the same time each; a creature that nobody hits is disposed of at the
    // end.
    time_->Animate(burrow.animal->clip(), seconds, EaseOutBack).Y(0).Repeat(2).Reverse().OnComplete([this, &burrow] {
        DisposeAnimal(burrow);
    });
    if (IsSprinter(burrow.animal->kind()) && RandomChance(0.5))
        time_->DelayCall([this] { Play(kit_.sounds.moleSlip); }, 0.9 * seconds);
}

void Round::TweenToturialAnimal(Burrow& burrow) {
    // Rises in 1.15 s and stays up until it is hit; the hand appears when it has arrived.
    time_->Animate(burrow.animal->clip(), ANIMAL_MOVE_MAX_DELAY / 2, EaseOutBack).Y(0).OnComplete([this, &burrow] {
        ShowHint(burrow);
    });
}

void Round::ShowHint(const Burrow& burrow) {
    hint_->Start();
    hint_->Show(burrow.hole.bounds().center());
    hint_->Click(1);
}

void Round::DisposeAnimal(Burrow& burrow) {
    // The clip goes back to the pool for later use, so no animation of this stay may still move
    // it. burrow.animal must not be null here.
    time_->RemoveTweensOf(burrow.animal->clip());
    around_.pool.PutAnimal(std::exchange(burrow.animal, nullptr));
}

/// A creature that was hit goes. A mole leaves a coin in its place, a quick one two.
void Round::LeaveCoin(Burrow& burrow) {
    // Read first, because DisposeAnimal empties burrow.animal.
    const Kind kind = burrow.animal->kind();
    DisposeAnimal(burrow);
    if (!IsMole(kind))
        return;
    burrow.coin = Create<CollectibleCoin>(kit_.coins, *time_, IsSprinter(kind) ? 2 : 1);
    ground_->AddChild(burrow.coin);
    const Callback timeOut = [&burrow] { std::exchange(burrow.coin, nullptr)->RemoveFromParent(); };
    // In the tutorial the coin gets no time limit, as the level's time starts when it is taken.
    burrow.coin->AttachToHole(burrow.hole, hint_ ? nullptr : timeOut);
    if (hint_)
        ShowHint(burrow);
}

}   // namespace Brastel::Moles
