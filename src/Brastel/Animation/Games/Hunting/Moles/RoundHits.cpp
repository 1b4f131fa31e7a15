/*
 * Turns a tap on the board into its effect on the hole beneath it. OnTouch finds the burrow and
 * passes the tap on by what is in it; a tap that meets nothing just swings the hammer. A struck
 * creature dies a moment later through calls on time_, which lead to the task count, the score, a
 * lost life or a coin. Coins, clocks and stars take effect at once, while their flights and
 * notices play on.
 */
#include "Brastel/Animation/Games/Hunting/Moles/MoleProgress.h"
#include "Brastel/Animation/Games/Hunting/Moles/Round.h"

#include <cmath>
#include <numbers>

namespace Brastel::Moles {

void Round::OnTouch(Point point) {
    // Covers pauses, the end of the round and the extra time notice, since time_ stands still in
    // all three.
    if (time_->isStandingStill() || isThundering_)
        return;
    Burrow* const burrow = GetClickedHole(point);
    // A creature that is not yet high enough counts as a miss.
    if (!burrow || burrow->isFree() || (burrow->animal && !burrow->animal->IsHighEnough(burrow->hole)))
        AnimateHammer(point);
    else if (burrow->animal)
        HandleClickedAnimal(*burrow);
    else if (burrow->coin)
        HandleClickedCoin(*burrow);
    else if (burrow->clock)
        HandleClickedClock(*burrow);
    else
        HandleClickedStar(*burrow);
}

Round::Burrow* Round::GetClickedHole(Point point) {
    for (Burrow& burrow : burrows_) {
        const Rectangle hole = burrow.hole.bounds();
        // The area reaches one hole height above the hole, where the creature stands, and 0.7 of
        // it below the hole's top: a hole at y 100 with height 50 takes taps from 50 to 135.
        if (Rectangle{hole.x, hole.y - hole.height, hole.width, 1.7 * hole.height}.Contains(point))
            return &burrow;
    }
    return nullptr;
}

void Round::AnimateHammer(Point point) {
    // An unfinished swing would otherwise take the hammer away in the middle of the new one.
    time_->RemoveTweensOf(*hammer_);
    hammer_->SetRotation(0);
    Play(kit_.sounds.hammer);
    hammer_->SetPosition(point + Point{hammer_->height() - 0.3 * hammer_->width(), hammer_->height() * 50 / 136});
    hands_->AddChild(hammer_);
    time_->Animate(*hammer_, HAMMER_MOVE_DELAY).Rotation(-std::numbers::pi / 4).Repeat(2).Reverse().OnComplete([this] {
        hammer_->RemoveFromParent();
    });
}

// ---- creatures ----

void Round::HandleClickedAnimal(Burrow& burrow) {
    AnimalCharacter& animal = *burrow.animal;
    if (hint_)
        hint_->Stop();
    // Further taps on the same creature end here, so it scores and costs a life no more than once.
    if (std::exchange(animal.isStruck, true))
        return;
    AnimateHammer(animal.top());
    // Stops the way back down, whose end would dispose of the creature before animalDied needs it.
    time_->RemoveTweensOf(animal.clip());
    // 0.18 * 3 / 5 is 0.108 s, shortly before the hammer is fully down.
    time_->DelayCall([this, &burrow] { animalDied(burrow); }, HAMMER_MOVE_DELAY * 3 / 5);
    // A friend costs its life at once, a bomb halfway through its clip. If this was the last life,
    // time_ stops and animalDied waits until AddLife resumes it.
    if (animal.kind() == Kind::FRIEND)
        RemoveLife();
}

void Round::animalDied(Burrow& burrow) {
    constexpr Color RED = 0xC1391C;
    AnimalCharacter& animal = *burrow.animal;
    Clip& clip = animal.clip();
    UpdateTask(animal.kind());
    Play(kit_.sounds.Kicked(animal.kind()));
    animal.Kick();
    if (!IsMole(animal.kind()))
        Tint(around_.board, RED, 0.5, 0.2);
    time_->Animate(clip, 0.15, EaseIn).Y(clip.y() + 0.1 * clip.height());
    if (animal.kind() == Kind::BOMB)
        time_->DelayCall([this] { RemoveLife(); }, clip.totalSeconds() / 2);
    // The creature fills its burrow until the clip has played, so nothing else comes up there
    // meanwhile.
    time_->DelayCall([this, &burrow] { LeaveCoin(burrow); }, clip.totalSeconds());
    ShowHitScore(animal);
}

void Round::ShowHitScore(const AnimalCharacter& animal) {
    const int points = CalcHitScore(animal.kind());
    tally_.score += points;
    // 20 becomes score_p_20, and -50 becomes score_m_50.
    const Ref<Image> image =
        kit_.main.NewImage((points > 0 ? "score_p_" : "score_m_") + std::to_string(std::abs(points)));
    image->SetPosition(animal.top() - Point{image->width() / 2, image->height()});
    layer_->AddChild(image);
    time_->Animate(*image, 1).Y(image->y() - animal.clip().height() / 3).Alpha(0);
    time_->DelayCall([image] { image->RemoveFromParent(); }, 1.5);
}

// ---- what can be collected ----

void Round::HandleClickedCoin(Burrow& burrow) {
    // Empties the hole first; the local reference keeps the coin alive for its flight.
    const Ref<CollectibleCoin> coin = std::exchange(burrow.coin, nullptr);
    const Rectangle counter = around_.coins.StageBounds();
    visit_.Burst(kit_.coinParticles, burrow.hole.bounds().center(), 0.01);
    for (int count = 0; count < coin->GetValue(); ++count)
        Play(kit_.sounds.coin);
    layer_->AddChild(coin);   // over the top bar
    coin->Collect({counter.x, counter.y});
    tally_.coinsCollected += coin->GetValue();
    if (around_.coins.Increase(coin->GetValue()) >= THOR_HAMMER_PRICE || hint_)
        tally_.isThorHammerEnabled = true;

    // The first coin ends the tutorial. hint_ has to be empty before StartTime, or AddObjectToHole
    // would send up another tutorial mole.
    if (hint_) {
        hint_->Stop();
        hint_.reset();
        AnimalHunterInfo::SetPlayed();
        Play(kit_.sounds.toturialSuccess);
        StartTime();
    }
    ShowThorHammer();
}

void Round::HandleClickedClock(Burrow& burrow) {
    Play(kit_.sounds.timeCollected);
    time_->Pause();
    hammer_->RemoveFromParent();
    // The end of this animation takes burrow.clock away, so it must be gone before the next line
    // empties it.
    time_->RemoveTweensOf(*burrow.clock);
    std::exchange(burrow.clock, nullptr)->RemoveFromParent();
    timeInfo_->AddTime(TIME_TO_ADD);
    around_.animateSuccess(*timeInfo_, 0.5);

    const Ref<Image> notice = kit_.main.NewImage("extra_time");
    notice->AlignPivot(0.5, 0.5);
    notice->SetPosition({visit_.stageWidth() / 2, visit_.stageHeight() / 2});
    notice->SetScale(0);
    layer_->AddChild(notice);
    // Runs on steadyTime_, as time_ is paused and waits for this to resume it: 0.5 s growing and
    // 0.5 s shrinking.
    steadyTime_->Animate(*notice, 0.5).ScaleTo(visit_.scale()).Repeat(2).Reverse().OnComplete([this, notice] {
        notice->RemoveFromParent();
        time_->Resume();
    });
}

void Round::HandleClickedStar(Burrow& burrow) {
    constexpr double TURN = 20.944;   // 1200°
    // Stays true until the star has arrived. The star remains in its burrow for the flight, so it
    // can be tapped again and no other star comes up.
    if (std::exchange(isStarCaught_, true))
        return;
    Play(kit_.sounds.timeCollected);
    const Ref<Image> star = burrow.star;
    const Point goal = stars_->CatchStar();
    // The task was reported with fewer stars, so the new number is passed on.
    if (isTaskDone_)
        around_.onPassed(stars_->StarsCollectedNum());
    // Takes off the rise and the timer that would remove the star in flight.
    steadyTime_->RemoveTweensOf(*star);
    layer_->AddChild(star);
    steadyTime_->Animate(*star, 1.5, EaseInBack)
        .MoveTo(goal.x, goal.y)
        .ScaleTo(star->scale() / 3)
        .Rotation(TURN)
        .OnUpdate([this, star] { layer_->BringToFront(*star); })
        .OnComplete([this, &burrow] {
            stars_->SetNextStar(*steadyTime_);
            OnCurrentStarFinished(burrow);
        });
}

}   // namespace Brastel::Moles
