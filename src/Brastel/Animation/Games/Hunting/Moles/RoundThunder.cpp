/*
 * Hangs a hammer button in the lower right corner of the stage and carries out its strike. A tap
 * pays with a free hammer or with coins, then starts the thunder clip, whose length times the
 * rest: the tint of the board, the end of the animals and the call that closes the strike.
 * KillAllAnimals cancels the next spawn, and that closing call puts a new object into a hole.
 */
#include "Brastel/Animation/Games/Hunting/Moles/Round.h"

#include "Platform/Display/Filter.h"

namespace Brastel::Moles {
namespace {

constexpr Color THUNDER_BLUE = 0x1E97D1;

}   // namespace

void Round::CreateThorHammer() {
    const Ref<Image> button = kit_.main.NewImage("thor_hammer");
    const Ref<Image> price = kit_.main.NewImage("hammer_price");
    price->SetPosition({(button->width() - price->width()) / 2, button->height() - price->height()});
    const double margin = button->width() / 7;
    thorHammer_->SetName("thor_hammer");
    thorHammer_->AddChild(button);
    thorHammer_->AddChild(price);
    thorHammer_->SetPosition(
        {visit_.stageWidth() - button->width() - margin, visit_.stageHeight() - button->height() - margin});
    layer_->AddChild(thorHammer_);
    visit_.OnTap(thorHammer_, [this] { OnThorHammerClicked(); });
    ShowThorHammer();
}

void Round::ShowThorHammer() {
    if (isThorHammerReady())
        return thorHammer_->SetFilter(nullptr);
    const auto grey = Create<ColorMatrixFilter>();
    grey->Tint(0x7F7E7E, 0.7);
    thorHammer_->SetFilter(grey);
}

/// The first one is free. Nobody pays for a level that stands still or is won already.
void Round::OnThorHammerClicked() {
    CoinsCounter& coins = around_.coins;
    if (!isThorHammerReady() || time_->isStandingStill() || isTaskDone_)
        return;
    if (tally_.freeThorHammers > 0)
        --tally_.freeThorHammers;
    else if (coins.Value() >= THOR_HAMMER_PRICE)
        coins.SetValue(coins.Value() - THOR_HAMMER_PRICE);
    else
        return;
    // Measured after the payment: whoever had exactly the price has nothing left now and gets
    // false.
    tally_.isThorHammerEnabled = coins.Value() >= THOR_HAMMER_PRICE;
    isThundering_ = true;
    ShowThorHammer();

    const auto thunder = Create<Clip>(kit_.thunder.Frames("thunder"));
    thunder->SetLooping(false);
    thunder->SetScale(visit_.scale());
    thunder->SetX((visit_.stageWidth() - thunder->width()) / 2);
    hands_->AddChild(thunder);
    time_->Add(thunder);
    Play(kit_.sounds.thunder);
    Tint(around_.board, THUNDER_BLUE, 0.4, thunder->totalSeconds());
    KillAllAnimals(thunder->totalSeconds());
    time_->DelayCall(
        [this, thunder] {
            thunder->RemoveFromParent();
            isThundering_ = false;
            ShowThorHammer();
            AddObjectToHole();
        },
        thunder->totalSeconds());
}

/// They count for the task and leave their coins, but bring no points and cost no lives.
void Round::KillAllAnimals(double seconds) {
    // Without this an animal could come up in mid-strike. The delayed call in OnThorHammerClicked
    // brings the next one.
    time_->CancelCall(nextSpawn_);
    for (Burrow& burrow : burrows_) {
        // The exchange marks the animal as struck and gives back its former mark, so one that was
        // hit just before is passed over and not counted twice.
        if (!burrow.animal || std::exchange(burrow.animal->isStruck, true))
            continue;
        Clip& clip = burrow.animal->clip();
        time_->RemoveTweensOf(clip);
        if (IsMole(burrow.animal->kind()))
            clip.Play();
        Tint(clip, THUNDER_BLUE, 0.9, seconds);
        // The burrow is held by reference and its animal is looked up when the time is over. Until
        // then burrows_ must keep its elements in place, and the animal must stay in its burrow.
        time_->DelayCall(
            [this, &burrow] {
                UpdateTask(burrow.animal->kind());
                LeaveCoin(burrow);
            },
            seconds);
    }
}

}   // namespace Brastel::Moles
