/*
 * Ties the activity together: it registers the pictures and sounds once, and makes a Play for each
 * visit. A Play switches between the window that offers the modes and one running GamePlay, so
 * that either selectModeScene_ or gamePlay_ is set. Each step goes to the game until it is over;
 * then a penguin floats up, and the game is renewed either when he has left the screen or by a
 * button of the dialog. Going back leads from the game to the modes, and from there out of the
 * activity.
 */
#include "Brastel/Animation/Games/Jumper/PenguineJump/PenguineJump.h"

#include "Brastel/Animation/Games/Jumper/PenguineJump/JumpyGamePlay.h"
#include "Brastel/Animation/Games/Jumper/PenguineJump/SelectGameModeScene.h"
#include "Brastel/Animation/Games/Jumper/PenguineJump/SleepyGamePlay.h"
#include "Brastel/SceneInfra/Dialogs/FeedbackDialog.h"
#include "Platform/Core/Random.h"

namespace Brastel::Jumping {
namespace {

constexpr double FLOATING_SECONDS = 4;   // after a game over, from below the screen to above it

}   // namespace

/// The two windows or one game, under the top bar; and what comes after a game over.
class PenguineJump::Play : public Visit {
public:
    // The modes are shown last, since their window needs info_ and goes below the top bar added
    // here.
    explicit Play(PenguineJump& game)
        : Visit(game),
          game_(game),
          info_{*this, game.mainAtlas_, game.character_},
          sounds_(*this, game.soundFiles_),
          topControls_(Create<TopControls>(info_, [this] { OnBackClicked(); })),
          deadCharacter_(NewClip(game.mainAtlas_.Frames("gameover_"))),
          feedbackDialog_(game.feedbackXML_, topControls_->topCoinsCounter(), [this](DisplayObject& tapped) {
              Bind([this, name = tapped.name()] { FeedbackDialogEventHandler(name); })();
          }) {
        screen().SetGoverningAnimator(&animator());
        screen().AddChild(topControls_);
        deadCharacter_->SetScale(scale());
        deadCharacter_->SetTouchable(false);
        ShowModes();
    }

private:
    void Start() override {
        game_.gameInfo().ShowInterstitialAd();
        EachStep([this] { Step(); });
    }

    void ShowModes() {
        selectModeScene_ = Create<SelectGameModeScene>(info_, *game_.bgStaticJumpy_.texture(),
                                                       [this](Mode mode) { OnStartGamePlay(mode); });
        // Index 0 puts the window beneath the top bar, which is already on the screen.
        screen().AddChild(selectModeScene_, 0);
    }

    // ---- a game ----

    void OnStartGamePlay(Mode mode) {
        if (gamePlay_)
            return;   // a second finger
        gamePlay_ = NewGamePlay(mode, RandomElement(game_.themes_));
        // The game takes the window's place among the children and so stays under the top bar. The
        // exchange empties selectModeScene_ at the same time.
        screen().ReplaceChild(*std::exchange(selectModeScene_, nullptr), gamePlay_->sprite());
        game_.gameInfo().HideAdBanner();
        gamePlay_->StartGame();
        game_.gameInfo().ShowInterstitialAd();
    }

    std::unique_ptr<GamePlay> NewGamePlay(Mode mode, const Theme& theme) {
        const GamePlay::Surroundings around{info_, sounds_, game_.particles_, *topControls_, theme.tilePrefix};
        // The endless climb takes only the stands from the theme; its backgrounds are its own. The
        // levels use the theme's pictures too.
        if (mode == Mode::JUMPY)
            return std::make_unique<JumpyGamePlay>(around, *game_.bgStaticJumpy_.texture(), game_.bgSnow_.texture());
        const LevelPictures pictures{theme.still.texture(), theme.left.texture(), theme.right.texture(),
                                     theme.ground.texture()};
        return std::make_unique<SleepyGamePlay>(around, Create<SleepyParallelBG>(*this, pictures));
    }

    void Step() {
        // A game that is over gets no more steps until it is renewed. The same question after the
        // step catches the one that ended it, so OnGameOver() runs once for each ending.
        if (!gamePlay_ || gamePlay_->isOver())
            return;
        gamePlay_->Step();
        if (gamePlay_->isOver())
            OnGameOver();
    }

    void Paused() override {
        if (gamePlay_)
            gamePlay_->SetPaused(true);
    }

    void Resumed() override {
        if (gamePlay_)
            gamePlay_->SetPaused(false);
    }

    // ---- game over ----

    void OnGameOver() {
        // The result comes first, because EndGame() also stores the progress and stops the
        // jetpack.
        const GamePlay::Result result = gamePlay_->EndGame();
        AnimateDeadPenguin(!result.deservesPopup);
        // In the endless climb the top score already includes this game: a best of 500 and a score
        // of 520 arrive as 520 and 520. Matching the old best counts as well.
        if (result.score == result.topScore) {
            // The falling sound would otherwise run on under the winning one.
            sounds_.StopFall();
            sounds_.Play(JumperSound::WIN);
        }
        if (result.deservesPopup)
            ShowFeedbackDialog(result);
    }

    void AnimateDeadPenguin(bool thenRenews) {
        // An earlier float may still be running, and its tween must not pull at the picture that
        // starts again from below.
        RemoveDeadPenguin();
        deadCharacter_->SetPosition({(stageWidth() - deadCharacter_->width()) / 2, stageHeight()});
        screen().AddChild(deadCharacter_);
        // He starts just under the lower edge and ends just above the upper one, at minus his own
        // height.
        Tween& rise = animator().Animate(*deadCharacter_, FLOATING_SECONDS).Y(-deadCharacter_->height());
        if (thenRenews)
            rise.OnComplete(Bind([this] { RenewGame(); }));
    }

    void RemoveDeadPenguin() {
        animator().RemoveTweensOf(*deadCharacter_);
        deadCharacter_->RemoveFromParent();
    }

    void ShowFeedbackDialog(const GamePlay::Result& result) {
        const bool isNewTop = result.score >= result.topScore;
        feedbackDialog_.updateNumericField("score", result.score);
        feedbackDialog_.updateNumericField("topscore", result.topScore);
        feedbackDialog_.updateNumericField("coins", topControls_->GetCoinsCollected());
        feedbackDialog_.SetAtlas(game_.feedbackAtlas_.Atlas());
        // The hearts are started by the dialog's callback, as they need the button in its place.
        if (isNewTop)
            feedbackDialog_.ShowDialog(Bind([this] { ShowHearts(); }));
        else
            feedbackDialog_.ShowDialog(nullptr, nullptr, {"new_top"});
    }

    void ShowHearts() {
        const Ref<DisplayObject> button = feedbackDialog_.GetPositioner().GetObjectAtPosition("add_life");
        // The button may be absent or hidden, and then there is nothing to animate.
        if (button && button->visible())
            game_.particles_.heart.Animate(*button, 1);
    }

    void FeedbackDialogEventHandler(const std::string& name) {
        if (name == "add_life")
            RenewGame();
        else if (name == "exit" || name.empty())
            Leave();
    }

    void RenewGame() {
        // Reached from the button and from the end of the penguin's float, so both the dialog and
        // the penguin are cleared whichever way it came.
        feedbackDialog_.CloseDialog();   // a plain button does not do that by itself
        RemoveDeadPenguin();
        gamePlay_->RenewGame();
    }

    // ---- the way out ----

    void OnBackClicked() { gamePlay_ ? AskToLeave() : Leave(); }

    /// From a game to the windows, and from those to where the child came from.
    void Leave() override {
        if (gamePlay_) {
            feedbackDialog_.CloseDialog();
            RemoveDeadPenguin();
            // The game is stored by Exit() and destroyed at the end of this statement, which takes
            // its sprite off the screen before the modes are shown. gamePlay_ is already empty by
            // then, so the next Leave() ends the visit.
            std::exchange(gamePlay_, nullptr)->Exit();
            ShowModes();
            if (game_.isAdBannerAllowed())
                game_.gameInfo().ShowAdBanner();
        } else {
            End();
        }
        game_.gameInfo().ShowInterstitialAd();
    }

    void Stop() override {
        feedbackDialog_.CloseDialog();
        // A visit can stop in the middle of a game, whose progress is stored here.
        if (gamePlay_)
            gamePlay_->Exit();
    }

    // The order matters: the top controls are built from info_, and the dialog from the top
    // controls. Members are destroyed in reverse, so the game goes before the sounds and controls
    // it refers to.
    PenguineJump& game_;
    JumperGameInfo info_;
    JumperSoundManager sounds_;
    Ref<TopControls> topControls_;
    Ref<SelectGameModeScene> selectModeScene_;   // either this …
    std::unique_ptr<GamePlay> gamePlay_;         // … or this
    Ref<Clip> deadCharacter_;
    FeedbackDialog feedbackDialog_;
};

PenguineJump::PenguineJump(const XmlElement& xml)
    : MiniGame("penguine_jump_adults",
               ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC | BannerIfAvailable(xml)),
      folder_(RequiredText(xml, "folder")),
      feedbackXML_(xml.RequiredChild("feedback")),
      mainAtlas_(assets().AddSpritesheet(xml, "main")),
      character_(assets().AddSpritesheet(xml, "character")),
      feedbackAtlas_(assets().AddSpritesheet(xml, "feedback")),
      particles_(assets()),
      soundFiles_(JumperSoundManager::AddSounds(assets(), folder_)),
      bgStaticJumpy_(GetBgAsset("bg_static_jumpy")),
      bgSnow_(GetBgAsset("nature_snow")) {
    EnableLoadingPage = true;
    for (const char* const tilePrefix : {"ice_stand_", "nature_stand_", "city_stand_"}) {
        // The number is taken before the theme is added, so ice gets 0, nature 1 and city 2.
        // Reordering the prefixes would pair the stands with other backgrounds.
        const std::string number = std::to_string(themes_.size());
        themes_.push_back({tilePrefix, GetBgAsset("bg_static_sleepy_" + number), GetBgAsset("bg_left_" + number),
                           GetBgAsset("bg_right_" + number), GetBgAsset("ground_" + number)});
    }
}

IAsset& PenguineJump::GetBgAsset(const std::string& name) {
    // Reads folder_, so it must be set before the first background is asked for.
    return assets().AddPicture(folder_ + "/background_assets/" + name + ".png");
}

std::unique_ptr<Visit> PenguineJump::NewVisit() {
    // Each visit starts with a fresh Play, while the assets stay with the activity.
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel::Jumping
