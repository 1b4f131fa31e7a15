/*
 * Leads through a game from the grid of levels to the rounds and their results. A tap on an open
 * level loads the files for play and starts a Round; the round reports back through callbacks, and
 * the button tapped in the result dialog decides whether it goes on, starts again, gives way to
 * the next level or ends the game play. The tally belongs to the game play and not to a round, and
 * one confetti system moves to wherever something is celebrated.
 */
#include "Brastel/Animation/Games/Hunting/Moles/GamePlay.h"

#include "Brastel/Animation/Games/Hunting/Moles/Cards.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Platform/Display/ParticleSystem.h"

#include <algorithm>

namespace Brastel::Moles {

GamePlay::GamePlay(Visit& visit, const MoleKit& kit, const Ref<CoinsCounter>& coins, AnimalsPool& pool, Callback onExit)
    : visit_(visit),
      kit_(kit),
      coins_(coins),
      pool_(pool),
      onExit_(std::move(onExit)),
      confetti_(visit.NewParticles(kit.successParticles)),
      failed_(kit.failed, coins, [this](DisplayObject& control) { DialogEventHandler(control.name()); }),
      success_(kit.success, coins, [this](DisplayObject& control) { DialogEventHandler(control.name()); }) {
    // The confetti lies over other things and must not catch the taps meant for them.
    confetti_->SetTouchable(false);
    board_->AddChild(visit.AddBackground(kit.backgrounds.texture(), Visit::Fit::MIDDLE));
    visit.screen().AddChild(board_, 0);
    CreateSelectLevelSprite();
    kit.playFiles.Load([] {});   // while the child chooses
}

GamePlay::~GamePlay() {
    // Removed separately, since it may hang on a dialog or elsewhere outside the board.
    confetti_->RemoveFromParent();
    board_->RemoveFromParent();
}

void GamePlay::SetPaused(bool isPaused) {
    if (round_)
        round_->SetPaused(isPaused);
}

// ---- choosing a level ----

void GamePlay::CreateSelectLevelSprite() {
    const Ref<Image> title = kit_.main.NewImage("Levels/title_game");
    title->SetPosition({(visit_.stageWidth() - title->width()) / 2, coins_->StageBounds().bottom()});
    grid_->AddChild(title);

    const double top = title->y() + title->height();
    const double gap = 25 * visit_.scale();
    const int columns = kit_.levelColumns;
    // Rounds up: 10 levels in 4 columns need (10 + 3) / 4 = 3 rows.
    const int rows = (int(kit_.levels.size()) + columns - 1) / columns;
    // Shares the height between title and banner among the rows. With a stage 1000 high, top 200,
    // banner 60, gap 40 and 3 rows, a card may be (1000 - 200 - 60 - 20) / 3 - 40 = 200 high. The
    // rows then start at 240, 480 and 720 and end at 920, half a gap above the banner.
    const double tallest =
        (visit_.stageHeight() - top - visit_.activity().gameInfo().bannerHeight() - gap / 2) / rows - gap;
    for (const Level& level : kit_.levels) {
        const bool isUnlocked = level.num <= levels_.currLevel();
        const Ref<Container> card = NewLevelSprite(kit_.main, level.num, isUnlocked, levels_.StarsOf(level.num));
        // Cards shrink to fit but are not enlarged. The scale comes before the placing, which
        // reads the scaled width and height.
        card->SetScale(std::min(1.0, tallest / card->height()));
        const double space = (visit_.stageWidth() - columns * card->width()) / (columns + 1);
        card->SetPosition({space + level.num % columns * (card->width() + space),
                           top + gap + level.num / columns * (card->height() + gap)});
        grid_->AddChild(card);
        if (isUnlocked)
            visit_.OnTap(card, [this, number = level.num] { OnLevelSelected(number); });
    }
    board_->AddChild(grid_);
}

void GamePlay::OnLevelSelected(int level) {
    grid_->RemoveFromParent();
    visit_.activity().gameInfo().HideAdBanner();
    // Bound to callbacks_ rather than to the visit, because the game play can be gone while the
    // visit continues. The files may have been loading since the constructor.
    visit_.Load(kit_.playFiles, callbacks_.Bind([this, level] { SetLevel(level); }));
}

void GamePlay::SetLevel(int level) {
    level_ = level;
    confetti_->RemoveFromParent();
    // Replaces the previous round, if there was one. The stars must arrive through onPassed before
    // onEnd shows the result, as FillStars reads starsWon_.
    round_.emplace(
        Round::Surroundings{
            .visit = visit_,
            .kit = kit_,
            .coins = *coins_,
            .board = *board_,
            .pool = pool_,
            .tally = tally_,
            .animateSuccess = [this](DisplayObject& target, double seconds) { AnimateSuccess(target, seconds); },
            .onPassed = [this](int stars) { levels_.UpdateLevel(level_, starsWon_ = stars); },
            .onEnd = [this](Round::Ending ending) { ShowResult(ending); }},
        kit_.levels[level]);
}

// ---- the result ----

void GamePlay::ShowResult(Round::Ending ending) {
    if (tally_.score > AnimalHunterInfo::GetBestScore()) {
        visit_.sounds().Play(kit_.sounds.applause);
        AnimalHunterInfo::SetBestScore(tally_.score);
    }
    const bool isWon = ending == Round::Ending::WON;
    visit_.sounds().Play(isWon ? kit_.sounds.success : kit_.sounds.failed);
    visit_.activity().ReportCompletionEvent();

    FeedbackDialog& dialog = isWon ? success_ : failed_;
    // The score can fall below 0, but the child sees 0 at least.
    dialog.updateNumericField("score", std::max(tally_.score, 0));
    dialog.updateNumericField("topscore", Total(kit_.levels[level_].moles));
    dialog.updateNumericField("coins", tally_.coinsCollected);
    dialog.SetAtlas(kit_.feedback.Atlas());
    if (isWon)
        dialog.ShowDialog([this] { FillStars(); }, nullptr, {isLastLevel() ? "next" : ""});
    else
        dialog.ShowDialog(nullptr, nullptr, {ending == Round::Ending::NO_LIVES ? "replay" : "add_life"});
}

/// From the third place downwards.
void GamePlay::FillStars() {
    const AssetsPositionerInfo& places = success_.GetPositioner();
    // With two stars won, places 3 and 2 are filled and 1 stays empty. A place that is absent or
    // holds no image is passed over.
    for (int place = MOST_STARS; place > MOST_STARS - starsWon_; --place)
        if (auto* const star =
                dynamic_cast<Image*>(places.GetObjectAtPosition("score_star_empty_" + std::to_string(place)).get()))
            star->SetTexture(kit_.main.Get("score_star_full"));
    if (const Ref<DisplayObject> hero = places.GetObjectAtPosition("goodjob"))
        AnimateSuccess(*hero, 1);
}

void GamePlay::AnimateSuccess(DisplayObject& target, double seconds) {
    if (!target.parent())
        return;
    // The centre is measured in the coordinates of the target's parent, the same container that
    // then takes the confetti, so it lands on the target wherever that hangs.
    confetti_->SetPosition(target.Bounds(target.parent()).center());
    target.parent()->AddChild(confetti_);
    confetti_->Start(seconds);
}

void GamePlay::DialogEventHandler(const std::string& control) {
    if (visit_.hasEnded())
        return;
    if (control == "add_life") {
        failed_.CloseDialog();
        // The same round carries on here, whereas "replay" and "next" build a new one.
        round_->AddLife();
    } else if (control == "replay") {
        failed_.CloseDialog();
        visit_.Bind([this] { SetLevel(level_); })();
    } else if (control == "next") {
        success_.CloseDialog();
        // SetLevel uses the number as an index without checking it, so this requires that a
        // further level exists.
        visit_.Bind([this] { SetLevel(level_ + 1); })();
    } else {
        // Any other control counts as the exit. The callback may destroy this object, so nothing
        // may touch its members afterwards.
        CallOnce(onExit_);
    }
}

}   // namespace Brastel::Moles
