/*
 * Leads one try at a level from its task panel to its end. The constructor builds the scene, a tap
 * on the start button sends the panel up to the banner, and PlayGame follows, after the
 * instructions on a first play. From then on taps and spawning drive the round, until EndGame
 * reports how it went. Two animators share the work: time_ stands still in pauses and after the
 * end, while steadyTime_ runs on, so steps that must wait for a pause to finish are handed from
 * the second to the first.
 */
#include "Brastel/Animation/Games/Hunting/Moles/Round.h"

#include "Brastel/Animation/Games/Hunting/Moles/MoleProgress.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Platform/Display/Filter.h"

namespace Brastel::Moles {

// Members are built in the order the header declares them: around_ first, since visit_, kit_ and
// tally_ are taken from it, then the animators that lifes_ and timeInfo_ need. The level is held
// by reference and must outlive the round.
Round::Round(Surroundings around, const Level& level)
    : around_(std::move(around)),
      level_(level),
      lifes_(*steadyTime_, visit_.activity().gameInfo(), 0, 60),
      timeInfo_(Create<TimeProgressBar>(*kit_.main.Atlas(), *time_, level.time, 0)),
      hammer_(kit_.main.NewImage(AnimalHunterInfo::GetCurrentHammer())) {
    visit_.animator().Add(time_);
    visit_.popupAnimator().Add(steadyTime_);
    around_.board.AddChild(layer_);
    ground_->SetName("ground");
    layer_->AddChild(ground_);
    hands_->SetTouchable(false);
    visit_.screen().AddChild(hands_);

    AssetsPositionerInfo places(kit_.holesMatrix);
    const std::string texture = kit_.holePrefix + std::to_string(kit_.backgrounds.number());
    // Later callbacks keep references to these entries, so the vector must not change size after
    // this loop.
    for (int position = 0; position < HOLES_NUM; ++position)
        burrows_.push_back({Hole(kit_.main, places, texture, position)});
    hammer_->SetScale(0.45 * visit_.scale());
    hammer_->AlignPivot(1, 1);

    AddTopBar();
    ShowTask();
}

Round::~Round() {
    // Both animators are emptied first, because their pending callbacks point into this round.
    time_->Purge();
    steadyTime_->Purge();
    for (Burrow& burrow : burrows_)
        if (burrow.animal)
            DisposeAnimal(burrow);
    // The board outlives the round, and the delayed call that would have ended a tint has just
    // been purged.
    around_.board.SetFilter(nullptr);
    layer_->RemoveFromParent();
    hands_->RemoveFromParent();
}

// ---- the way in ----

void Round::AddTopBar() {
    const double scale = visit_.scale();
    const Ref<Image> bar = kit_.main.NewImage("banner_down");
    bar->SetHeight(1.333 * bar->height());
    bar->SetWidth(std::max(bar->width(), visit_.stageWidth()));
    layer_->AddChild(bar);

    const Ref<Image> banner = kit_.main.NewImage("banner_up");
    banner->SetHeight(bar->height());
    banner->SetX(around_.coins.StageBounds().x - 25 * scale - banner->width());
    layer_->AddChild(banner);
    // Kept in the layer's coordinates: hearts, stars and time bar are placed by it, and the task
    // panel flies to it.
    banner_ = banner->Bounds(layer_.get());

    lifes_.AddLifes(*layer_, kit_.main);
    const Ref<Container> hearts = lifes_.GenerateLifesSprite((banner_.height - 100 * scale) / 2);
    hearts->SetPosition({banner_.right() - 10 * scale - hearts->width(), 10 * scale});
    layer_->AddChild(hearts);

    stars_->SetScale(hearts->width() / stars_->width());
    stars_->SetPosition({banner_.x + 10 * scale, hearts->y()});
    layer_->AddChild(stars_);
    timeInfo_->SetY(banner_.bottom() + 25 * scale);
}

void Round::ShowTask() {
    const Ref<Container>& panel = task_.MainSprite();
    panel->AlignPivot(0.5, 0.5);
    panel->SetPosition({visit_.stageWidth() / 2, visit_.stageHeight() / 2});
    layer_->AddChild(panel);

    const Ref<Image> start = kit_.main.NewImage("task/start_task");
    start->SetName("start_task");
    start->AlignPivot(0.5, 0.5);
    start->SetPosition({panel->x(), panel->y() + panel->height() / 2});
    layer_->AddChild(start);
    visit_.OnTap(start, [this](DisplayObject& button) { OnStartTaskClicked(button); });
}

void Round::OnStartTaskClicked(DisplayObject& button) {
    button.RemoveFromParent();
    Container& panel = *task_.MainSprite();
    // The panel ends as wide as the banner: 300 over 600 gives 0.5. Its pivot is its centre, so a
    // final height of 200 puts the centre 50 above the banner's lower edge, less the small margin.
    const double shrink = banner_.width / panel.width();
    steadyTime_->Animate(panel, 1, EaseOut)
        .ScaleTo(shrink)
        .MoveTo(banner_.center().x, banner_.bottom() - shrink * panel.height() / 4 - 10 * visit_.scale())
        .OnComplete([this] { time_->DelayCall([this] { OnTaskStarted(); }, 0); });   // never above another popup
}

void Round::OnTaskStarted() {
    for (Burrow& burrow : burrows_)
        burrow.hole.Attach(*ground_);
    if (!AnimalHunterInfo::IsFirstPlay())
        return PlayGame();
    const auto close = [this] { instructions_.CloseDialog(); };
    instructions_.SetAtlas(kit_.feedback.Atlas());
    instructions_.Init({{"exit", close}, {"instruction_image", close}});
    instructions_.ShowDialog({.onClose = visit_.Bind([this] { PlayGame(); }), .onSweptOff = [] {}});
}

void Round::PlayGame() {
    // From here on, a filled hint_ means that the tutorial is running. It must be set before the
    // first spawn, which asks for it.
    if (AnimalHunterInfo::IsFirstPlay())
        hint_.emplace(kit_.main.Get("hand"), 1, HintManager::ENDLESS, std::nullopt, hands_.get());
    CreateThorHammer();
    taps_.StartTracking(Ref<DisplayObject>(around_.board));
    // In the tutorial the level's time does not run yet; HandleClickedCoin calls StartTime once
    // the first coin is taken.
    hint_ ? AddObjectToHole() : StartTime();
}

void Round::StartTime() {
    timeInfo_->Start(*layer_, [this](bool, bool) { EndGame(Ending::TIME_UP); });
    AddObjectToHole();
}

// ---- meanwhile ----

void Round::SetPaused(bool isPaused) {
    hands_->SetVisible(!isPaused);
}

void Round::Tint(DisplayObject& object, Color color, double strength, double seconds) {
    const auto tint = Create<ColorMatrixFilter>();
    tint->Tint(color, strength);
    object.SetFilter(tint);
    // If a second tint comes before the first has run out, the first call finds another filter on
    // the object and leaves it there.
    time_->DelayCall(
        [tinted = Ref(object), tint] {
            if (tinted->filter().get() == tint.get())   // a later one has its own time
                tinted->SetFilter(nullptr);
        },
        seconds);
}

// ---- the way out ----

void Round::UpdateTask(Kind kind) {
    if (task_.AnimalClicked(kind))
        Play(kit_.sounds.success);
    CheckTask();
}

void Round::CheckTask() {
    if (isOver_ || isTaskDone_ || !task_.Completed())
        return;
    // From here EndGame accepts nothing but WON, so a life lost during the last second cannot undo
    // the win.
    isTaskDone_ = true;
    timeInfo_->Pause();
    around_.onPassed(stars_->StarsCollectedNum());
    // The second call goes through time_, so a win that falls into a pause is reported when the
    // pause is over.
    steadyTime_->DelayCall([this] { time_->DelayCall([this] { EndGame(Ending::WON); }, 0); }, 1);
}

void Round::RemoveLife() {
    Play(kit_.sounds.lostHeart);
    if (!lifes_.RemoveLife())
        EndGame(Ending::NO_LIVES);
}

// Further endings are ignored until AddLife clears isOver_.
void Round::EndGame(Ending ending) {
    if (isOver_ || (isTaskDone_ && ending != Ending::WON))
        return;
    isOver_ = true;
    time_->Pause();
    timeInfo_->Pause();
    hammer_->RemoveFromParent();
    around_.board.SetFilter(nullptr);
    const auto tell = around_.onEnd;   // a copy: the owner may throw this round away
    // The round may be gone when this returns, so nothing after it may touch a member.
    tell(ending);
}

void Round::AddLife() {
    // Must come before CheckTask, which does nothing while the round is over. CheckTask is last
    // because it may pause the time bar again.
    isOver_ = false;
    lifes_.AddLife();
    time_->Resume();
    timeInfo_->Resume();
    CheckTask();   // the last mole may have come in the same step as the last life went
}

}   // namespace Brastel::Moles
