/*
 * Runs a game in which a witch pops up in the open windows of a palace and has to be tapped. A
 * visit goes from the choice of a level through the witch's entry flight to the game, and from
 * there to a result screen that ends it. During the game, ShowWitch is the heart: a timer, a hit
 * or a miss calls it, and it picks a window and sets the timer again. herWindow_ tells whether
 * taps count, and the difficulty belongs to the activity, so it carries over from one visit to the
 * next.
 */
#include "Brastel/Animation/Games/Arcade/Witch/WitchActivity.h"

#include "Brastel/Animation/Games/Arcade/Witch/WitchPalace.h"
#include "Brastel/Animation/Games/Arcade/Witch/WitchScreens.h"
#include "Brastel/Animation/Games/Shared/Explosion.h"
#include "Brastel/Animation/Kit/LifesInfo.h"
#include "Brastel/Assets/SoundMngr.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "Platform/Core/Random.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/Stage.h"

#include <optional>

namespace Brastel {

WitchActivity::WitchActivity(const XmlElement& xml)
    : MiniGame(xml.Text("id"),
               ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC | BannerIfAvailable(xml)),
      folder_(RequiredText(xml, "folder_path")),
      witch1_(assets().AddAtlas(folder_ + "witch1")),
      witch2_(assets().AddAtlas(folder_ + "witch2")),
      witch3_(assets().AddAtlas(folder_ + "witch3")),
      palace_(assets().AddPicture(folder_ + "palace.png", true)),
      window_(assets().AddPicture(folder_ + "window_1.png", true)),
      backName_(RequiredText(xml.RequiredChild("back_button"), "name")),
      voices_(assets().soundSet(), xml.RequiredChild("sounds_folder"), gameInfo().soundMngr()),
      wind_(assets().AddSound(folder_ + "audio/wind_scary.mp3", 0.8)),
      foundSounds_{assets().AddSound(folder_ + "audio/witch_hurt_1.mp3"),
                   assets().AddSound(folder_ + "audio/witch_hurt_2.mp3")},
      failSound_(assets().AddSound(folder_ + "audio/fail_1.mp3")),
      fireworksSound_(assets().AddSound(folder_ + "audio/fireworks-01.mp3")),
      missedSound_(assets().AddSound(folder_ + "audio/missed.mp3")) {
    backPlace_.InitFromXml(xml.Child("back_button"), gameInfo().scaleX(), gameInfo().scaleY(), gameInfo().stage());
}

class WitchActivity::Play : public Visit {
public:
    explicit Play(WitchActivity& game)
        : Visit(game),
          game_(game),
          difficulty_(game.difficulty_),
          palace_(Create<WitchPalace>(game.palace_, game.window_, game.witch1_.Get("window_2"))),
          lifes_(animator(), game.gameInfo(), 25 * scale()),
          levelScreen_(WitchLevelSelection(*this, game.witch3_, {game.backPlace_.x, game.backPlace_.y},
                                           difficulty_.currGameLevel, [this] { LevelChosen(); })) {}

private:
    static constexpr double PALACE_START_Y = 40;
    static constexpr double POP_UP_SECONDS = 0.3;
    static constexpr double SLIDE_SECONDS = 1.3;
    static constexpr double RESULT_SECONDS = 3.5;

    void Start() override {
        game_.gameInfo().flurry().LogEvent("WitchActivity");
        Speak();
        sounds().Loop(game_.wind_);
    }

    void Speak() {
        // The former voice is stopped first, so that two do not speak at once.
        Hush();
        voice_ = sounds().Keep(game_.voices_.PlayRandomSound());
    }

    void Hush() {
        if (voice_)
            voice_->Stop();
    }

    void LevelChosen() {
        // entry_ is filled by the first choice and stays filled, so a second tap does not build
        // the screen again.
        if (entry_)
            return;
        levelScreen_->RemoveFromParent();
        BuildPlayScreen();
        // The start height is passed unscaled, because the witch flies in the palace's front layer
        // and is scaled with it. The palace's own position on the screen is multiplied by the
        // scale instead.
        entry_.emplace(animator(), PALACE_START_Y, Create<Image>(game_.witch1_.Get("start_activity_witch")),
                       palace_->frontLayer(), [this] { StartGame(); });
    }

    void BuildPlayScreen() {
        screen().AddChild(playScreen_);
        playScreen_->AddChild(AddBackground(game_.witch1_.Get("sky"), Fit::MIDDLE));
        // This fills openWindows, so it has to run before the loop that makes the windows
        // tappable.
        palace_->PalaceSprites(difficulty_.currGameLevel);
        palace_->SetScale(scale());
        palace_->SetPosition({(stageWidth() - palace_->width()) / 2, PALACE_START_Y * scale()});
        playScreen_->AddChild(palace_);
        for (const Ref<Image>& window : palace_->openWindows())
            OnTap(window, [this](DisplayObject& tapped) { WindowTapped(tapped); });

        const Ref<Image> back = playScreen_->AddImage(game_.witch1_.Get(game_.backName_), {});
        game_.backPlace_.InitDisplayObjectDims(*back);
        OnTap(back, [this] {
            game_.gameInfo().soundMngr().PlayClickSound();
            End();
        });
        lifes_.AddLifes(*playScreen_, game_.witch1_);
    }

    /// The bar is a row of stars, so its full copy is uncovered instead of being stretched.
    void StartGame() {
        const Ref<Image> picture = witch_->AddImage(game_.witch1_.Get("witch"), {});
        const Ref<Image> empty = witch_->AddImage(game_.witch1_.Get("witch_alive"), {});
        empty->SetPosition({(picture->width() - empty->width()) / 2, 0.1 * picture->height()});
        const Ref<Image> full = witch_->AddImage(game_.witch1_.Get("witch_dead"), empty->position());
        uncovered_ = Create<Quad>(full->width(), full->height());
        // The mask starts with no width, so the bar is empty until the first hit.
        uncovered_->SetScaleX(0);
        full->SetMask(uncovered_);
        witch_->SetName("witch_in_window");
        OnTap(witch_, [this] { WitchCatched(); });
        ShowWitch();
    }

    void ShowWitch() {
        // The pending move is cancelled first, so after a hit or a miss she gets her full time in
        // the new window.
        StopHiding();
        herWindow_ = RandomElement(palace_->openWindows());
        // She grows from nothing at the window's centre while she moves to its corner. As scaling
        // works from her own corner, she seems to open out from the middle.
        witch_->SetScale(0);
        witch_->SetPosition(herWindow_->Bounds(herWindow_->parent()).center());
        palace_->windowsLayer().AddChild(witch_);
        // A tap can come while she is still popping up, and the old tween would pull her back to
        // the former window.
        animator().RemoveTweensOf(*witch_);
        animator().Animate(*witch_, POP_UP_SECONDS).MoveTo(herWindow_->x(), herWindow_->y()).ScaleTo(1);
        Speak();
        // currSpeed is the number of seconds she stays, so a smaller value makes the game harder.
        relocation_ = After(difficulty_.currSpeed, [this] { ShowWitch(); });
    }

    void StopHiding() {
        // On the first call there is nothing to cancel yet, and relocation_ is still NO_CALL.
        animator().CancelCall(relocation_);
        herWindow_ = nullptr;
    }

    void WitchCatched() {
        if (!herWindow_)
            return;
        // With 5 hits needed, the fourth fills the bar to 0.8 and the fifth wins.
        if (++successHits_ < difficulty_.neededHitsToFinish) {
            sounds().PlayOneOf(game_.foundSounds_);
            uncovered_->SetScaleX(double(successHits_) / difficulty_.neededHitsToFinish);
            return ShowWitch();
        }
        CentreOn(*palace_->windowsLayer().AddImage(game_.witch1_.Get("boom"), {}), *witch_);
        difficulty_.Won();
        ShowResult(true);
    }

    void WindowTapped(const DisplayObject& window) {
        // A tap on the part of her own window that she leaves uncovered is not a miss.
        if (herWindow_ && herWindow_.get() != &window)
            WitchClickMissed();
    }

    void WitchClickMissed() {
        sounds().Play(game_.missedSound_);
        // While lives remain, a miss also sends her to another draw of the windows.
        if (lifes_.RemoveLife())
            return ShowWitch();
        difficulty_.Lost();
        ShowResult(false);
    }

    void ShowResult(bool isWon) {
        // Without this the timer would make her pop up and speak while the result slides in, and
        // further taps would count.
        StopHiding();
        if (game_.adbannerControlCallback)
            game_.adbannerControlCallback(false);
        if (isWon) {
            Hush();
            sounds().Keep(game_.gameInfo().soundMngr().PlayFeedbackSound(1));
        }
        result_ = Create<WitchResult>(*this, game_.witch1_, game_.witch2_, isWon);
        screen().AddChild(result_);
        animator().Animate(*playScreen_, SLIDE_SECONDS).X(-stageWidth());
        animator().Animate(*result_, SLIDE_SECONDS).X(0).OnComplete([this, isWon] { ResultIsIn(isWon); });
    }

    void ResultIsIn(bool isWon) {
        // The play screen is hidden after the slide, when it has left the stage.
        playScreen_->SetVisible(false);
        result_->Play();
        sounds().Play(isWon ? game_.fireworksSound_ : game_.failSound_);
        if (!isWon) {
            // A lost game is silent for a second before a voice speaks again, so the fail sound is
            // heard alone.
            Hush();
            After(1, [this] { Speak(); });
        }
        After(RESULT_SECONDS, [this] { End(); });
    }

    WitchActivity& game_;
    // This refers to the activity's own record, so Won and Lost change the next visit too.
    WitchDifficulty& difficulty_;
    Ref<WitchPalace> palace_;
    LifesInfo lifes_;
    Ref<Container> levelScreen_;
    Ref<Container> playScreen_ = Create<Container>();
    std::optional<WitchEntryAnimation> entry_;
    Ref<Container> witch_ = Create<Container>();
    Ref<Quad> uncovered_;
    Ref<Image> herWindow_;   // null before and after the game, when taps do not count
    Ref<WitchResult> result_;
    Ref<SoundChannel> voice_;
    CallId relocation_ = NO_CALL;
    std::uint32_t successHits_ = 0;
};

std::unique_ptr<Visit> WitchActivity::NewVisit() {
    // Each visit gets a new Play, so its hits and lives start afresh.
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
