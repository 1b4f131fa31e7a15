/*
 * Runs the part of a game that both modes share: it turns touches on the two screen halves into
 * steering, moves the world step by step and brings the views up to date. A mode derives from it,
 * owns the jumper and the tiles, and hands them over through LayoutMain() before the first step.
 * World events come back through the overridden handlers, and isOver_ tells the caller to stop
 * stepping. After that, EndGame() reports and hides the jumper, and RenewGame() lets the same
 * object play on.
 */
#include "Brastel/Animation/Games/Jumper/PenguineJump/GamePlay.h"

#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Platform/Display/Quad.h"

#include <algorithm>

namespace Brastel::Jumping {
namespace {

// The character's atlas is asked first, then the main one. A name that is no picture by itself is
// taken as the prefix of an animation, whose first frame gives the size.
Size SizeOfPicture(const JumperGameInfo& info, const std::string& namePrefix) {
    GameAtlas& atlas = info.character.Has(namePrefix) ? info.character : info.mainAtlas;
    const Ref<Texture> picture = atlas.Has(namePrefix) ? atlas.Get(namePrefix) : atlas.Frames(namePrefix).front();
    return {double(picture->width()), double(picture->height())};
}

// A hovering pointer touches nothing, so it counts as lifted.
bool IsFingerDown(const Touch& touch) {
    return touch.phase != TouchPhase::ENDED && touch.phase != TouchPhase::HOVER;
}

}   // namespace

// ---- laying out ----

GamePlay::GamePlay(Mode mode, const Surroundings& surroundings, Ref<ParallelBgBase> background)
    : around_(surroundings),
      visit_(around_.info.visit),
      world_{{visit_.stageWidth(), visit_.stageHeight(), visit_.scale()},
             around_.tilePrefix,
             [this](const std::string& namePrefix) { return SizeOfPicture(around_.info, namePrefix); },
             *this},
      jumperView_(Create<JumperView>(around_.info)),
      mode_(mode),
      background_(std::move(background)),
      tilesView_(Create<TilesView>(around_.info)) {
    // Later children lie above earlier ones: background, stands, jumper, and over them all the two
    // halves that take the touches.
    scenery_->AddChild(background_);
    scenery_->AddChild(tilesView_);
    scenery_->AddChild(jumperView_);
    sprite_->AddChild(scenery_);
    AddHalf(Side::LEFT);
    AddHalf(Side::RIGHT);
}

// The mode calls this from its own constructor, because its jumper and tiles do not exist yet
// while this base is being built.
void GamePlay::LayoutMain(Jumper& jumper, InfiniteTiles& tiles) {
    jumper_ = &jumper;
    tiles_ = &tiles;
    if (JumperStorage::IsFirstPlay(mode_))
        tutorial_.emplace(around_.info, *sprite_, Side::RIGHT);
    UpdateViews();
}

void GamePlay::AddHalf(Side side) {
    const auto area = Create<Quad>(visit_.stageWidth() / 2, visit_.stageHeight());
    area->SetName(side == Side::LEFT ? "left_half" : "right_half");
    area->SetAlpha(0);
    area->SetX(side == Side::LEFT ? 0 : area->width());
    sprite_->AddChild(area);
    auto& touches = halves_[std::size_t(side)].touches;
    touches = std::make_unique<Listener<TouchEvent>>(
        [this, side, &quad = *area](TouchEvent& event) { visit_.Bind([&] { HalfTouched(side, quad, event); })(); });
    touches->Listen(*area);
}

// ---- playing ----

void GamePlay::StartGame() const {
    Report("start");
    visit_.activity().ReportStartEvent();
}

/// A finger that lifts is heard whenever it does, so that nothing steers on after a pause.
void GamePlay::HalfTouched(Side side, const DisplayObject& area, const TouchEvent& event) {
    Half& half = halves_[std::size_t(side)];
    // These conditions hold back new presses only. During the tutorial just the half being taught
    // answers.
    const bool listens =
        !areHalvesLocked_ && !isOver_ && !visit_.isPaused() && (!tutorial_ || tutorial_->side() == side);
    if (listens && event.TouchOn(area, TouchPhase::BEGAN)) {
        half.isHeld = true;
        Pressed(side);
    } else if (half.isHeld && std::ranges::none_of(event.TouchesOn(area), IsFingerDown)) {
        // The flags are cleared before Released(), which may move the tutorial on. With two
        // fingers on one half, it stays held until both are up.
        half.isHeld = half.isSteering = false;
        jumper_->StopSteering();
        Released(side);
    }
}

void GamePlay::Step() {
    // The jumper moves and is steered before the tiles follow him; the views come last, so they
    // show the finished step.
    jumper_->Step();
    for (const Side side : {Side::LEFT, Side::RIGHT})
        if (IsSteering(side))
            jumper_->Steer(side);
    tiles_->Step(*jumper_);
    Stepped();
    UpdateViews();
}

void GamePlay::UpdateViews() {
    tilesView_->Update();
    jumperView_->Update(*jumper_);
}

void GamePlay::OnSpin(Side direction) {
    jumperView_->Spin(direction);
    around_.particles.jump.Animate(jumperView_->character(), 0.5);
}

void GamePlay::HandleToturial() {
    if (!tutorial_)
        return;
    if (tutorial_->side() == Side::RIGHT) {
        SetSteering(Side::RIGHT, false);
        tutorial_.emplace(around_.info, *sprite_, Side::LEFT);
        // The finger may have lifted during a pause or after the end, so the new tutorial has to
        // take over that state.
        tutorial_->SetPaused(isOver_ || visit_.isPaused());
    } else {
        tutorial_.reset();
        JumperStorage::SetPlayed(mode_);
    }
}

void GamePlay::SetPaused(bool isPaused) {
    // Resuming after a game over must not bring the jumper back, hence the look at isOver_.
    jumperView_->SetVisible(!isPaused && !isOver_);
    if (tutorial_)
        tutorial_->SetPaused(isPaused || isOver_);
}

void GamePlay::After(double seconds, Callback call) {
    visit_.After(seconds, callbacks_.Bind(std::move(call)));
}

// ---- ending ----

GamePlay::Result GamePlay::EndGame() {
    Report("end");
    visit_.activity().ReportCompletionEvent();
    around_.sounds.StopJetpackSound();
    SetPaused(true);
    return TakeResult();
}

void GamePlay::RenewGame() {
    StartGame();
    // This has to come before SetPaused(), which would otherwise keep the jumper hidden.
    isOver_ = false;
    Renewed();
    UpdateViews();
    SetPaused(visit_.isPaused());
}

void GamePlay::Exit() {
    around_.sounds.StopJetpackSound();
    StoreProgress();
}

void GamePlay::Report(const std::string& what) const {
    const MiniGame& activity = visit_.activity();
    activity.gameInfo().flurry().LogEvent(activity.name() + "_" + ModeName(mode_) + "_" + what);
}

void GamePlay::ReportValue(const std::string& kind, int value) const {
    const MiniGame& activity = visit_.activity();
    activity.gameInfo().flurry().LogEvent(activity.name() + "_" + kind,
                                          Value::Record({{"value", value}, {kind, std::to_string(value)}}));
}

}   // namespace Brastel::Jumping
