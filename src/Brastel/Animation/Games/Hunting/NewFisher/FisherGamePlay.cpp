/*
 * Leads a visit through the fishing game, with one level alive at a time. A choice in the grid
 * builds the page and starts a level, which reports back through three events: time-out opens the
 * offer to try again, done closes that offer, and passed opens the success popup. From the popups
 * the way leads to the next level, to more time by a video, or back to the grid. DropLevel stands
 * at each change of level, as the popups and their callbacks must go before the level that they
 * refer to.
 */
#include "Brastel/Animation/Games/Hunting/NewFisher/FisherGamePlay.h"

#include "Brastel/Animation/Games/Hunting/NewFisher/LevelGrid.h"
#include "Brastel/Animation/Games/Hunting/NewFisher/SuccessPopup.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/Utils/Utils.h"
#include "Brastel/Wrappers/RewardedVideo.h"

namespace Brastel {

/// Leads from the grid to a level, from level to level, and back.
class FisherGamePlay::Play : public Visit {
public:
    explicit Play(FisherGamePlay& game)
        : Visit(game),
          gear_(game.gear_),
          grid_(*this, gear_, [this](int level) { BuildGamePage(level); }),
          tryAgain_(gear_.tryAgain, {.closesOnOutsideTap = false}) {
        tryAgain_.SetAtlas(&*gear_.atlas.Atlas());
        grid_.Show();
    }

private:
    GlobalGameInfo& gameInfo() const { return activity().gameInfo(); }
    // Ties a callback to ofThisLevel_, which ClosePopups releases whenever a level is dropped. The
    // answers of popups and videos go through here, since they can arrive late and work on level_
    // or replace it.
    Callback ForThisLevel(Callback call) { return ofThisLevel_.Bind(Bind(std::move(call))); }

    // ---- into a level ----

    void BuildGamePage(int level) {
        constexpr double MARGIN = 25;
        grid_.Hide();
        page_ = Create<Container>();
        screen().AddChild(page_);
        page_->AddChild(AddBackground(gear_.background.texture(), Fit::MIDDLE));
        const Ref<Image> home = gear_.atlas.NewImage("back_btn");
        home->SetName("home_btn");
        home->SetPosition(Point{MARGIN, MARGIN} * scale());
        page_->AddChild(home);
        OnTap(home, [this] { BackToLevelDialog(); });
        // Without the counter, counter_ stays null, and the level is handed a null pointer for it.
        if (gear_.haveCoinsCounter)
            AddCoinsCounter(MARGIN * scale());
        activity().ReportStartEvent();
        // Comes after the page and the counter are built, because the level is given both.
        StartLevel(level);
        gameInfo().ShowInterstitialAd();
    }

    void AddCoinsCounter(double margin) {
        counter_ = CoinsCounter::ForGame();
        counter_->SetScale(scale());
        counter_->SetPosition({stageWidth() - counter_->width() - margin, margin});
        counter_->OnMoreCoinsClosed(Bind([this] { Stay(); }));
        page_->AddChild(counter_);
    }

    void StartLevel(int number) {
        // Ends the old level before the new one is built; the assignment alone would build the new
        // one first, and both would share the page for a moment.
        DropLevel();
        level_ = std::make_unique<NewFisher::FishingLevel>(
            *this, gear_, number, *page_, counter_.get(), isLastFishFromLeft_,
            NewFisher::FishingLevel::Events{.onTimeOut = [this] { EndTime(); },
                                            .onDone = [this] { CloseTryAgainDialog(); },
                                            .onPassed = [this] { ShowFeedbackDialog(); }});
    }

    void DropLevel() {
        // First the popups, then the level: the success popup was made from *level_.
        ClosePopups();
        level_ = nullptr;
    }

    void ClosePopups() {
        ofThisLevel_.Release();
        CloseTryAgainDialog();
        if (success_)
            success_->CloseDialog();
    }

    // ---- passed ----

    void ShowFeedbackDialog() {
        // Copied, because StartLevel destroys the level before the next number is used to build
        // the new one.
        const int passed = level_->number();
        const Callback next = ForThisLevel([this, passed] { StartLevel(passed + 1); });
        const Callback last = ForThisLevel([this] { CompleteAndShowGrid(); });
        gameInfo().ReportEventWithParam("fisher_passed_level", passed);
        // After level 14 the popup leads on to 15; after 15, the last, it leads back to the grid.
        success_ =
            NewSuccessPopup(gear_, *level_, counter_, passed < NewFisher::FisherSettings::LAST_LEVEL ? next : last);
        success_->ShowDialog(nullptr, [next](DisplayObject*) { next(); });
    }

    // ---- out of time ----

    void EndTime() {
        // A further time-out while the offer is open would set up the dialog and play the sound a
        // second time.
        if (tryAgain_.IsActive())
            return;
        activity().TaskIsDone();   // the child has fished
        const Ref<SkeldaSprite> offer =
            NewFigure(gear_.figures, gameInfo().isMobileDevice() ? "17" : "without_videos/17");
        offer->PlayAnimation("loop");
        tryAgain_.Init({{"tryAgain", ForThisLevel([this] { ShowRewardedVideo(); })},
                        {"exit", ForThisLevel([this] { CompleteAndShowGrid(); })}},
                       {{"tryAgain", offer}, {"exit", gear_.atlas.NewImage("back_btn")}});
        failSound_ = sounds().PlayShared(gear_.failSoundsGroup);
        tryAgain_.ShowDialog({.onLoaded = [this, number = level_->number()] {
            gameInfo().ReportEventWithParam("fisher_exit_level", number);
        }});
    }

    /// While no video is ready the level goes on, with its clock at zero.
    void ShowRewardedVideo() {
        constexpr double MORE_SECONDS = 20;
        // False if videos are enabled but none is there yet. The last callback below is then
        // empty, so that the missing video doesn't lead to the question about leaving.
        const bool isReady = !gameInfo().isVideosEnabled() || gameInfo().HasRewardedVideo();
        CloseTryAgainDialog();
        PlayRewardedVideo("fisher", ForThisLevel([this] { level_->AddTime(MORE_SECONDS); }),
                          isReady ? ForThisLevel([this] { BackToLevelDialog(); }) : Callback());
    }

    void CloseTryAgainDialog() {
        tryAgain_.CloseDialog();
        // Null until the first time-out, whereas this method already runs at the start of the
        // first level.
        if (failSound_)
            failSound_->Stop();
    }

    // ---- back to the grid ----

    /// Not over a popup: a finger may have been on the button when that came.
    void BackToLevelDialog() {
        if (level_ && !tryAgain_.IsActive() && !(success_ && success_->IsActive()))
            AskToLeave();
    }

    void Stay() override {
        // There may be no level: the closing of the coins popup also leads here.
        if (level_)
            level_->RemindOfTimeOut();
    }

    // The way out for a finished or given up level, which is reported as completed. Leave alone
    // makes no such report.
    void CompleteAndShowGrid() {
        activity().ReportCompletionEvent();
        Leave();
    }

    void Leave() override {
        gameInfo().soundMngr().PlayClickSound();
        // The level goes before the page and the counter, as it was built on both. The exchanges
        // leave null behind, so the next page starts without remains of this one.
        DropLevel();
        Utils::removeCoins();
        Utils::Destroy(std::exchange(page_, nullptr));
        Utils::Destroy(std::exchange(counter_, nullptr));
        grid_.Show();
        gameInfo().ShowInterstitialAd();
    }

    void Stop() override { ClosePopups(); }

    const NewFisher::FishingGear& gear_;
    NewFisher::LevelGrid grid_;
    Ref<Container> page_;
    Ref<CoinsCounter> counter_;
    // Each level gets this by reference, so that the sides go on alternating from one level to the
    // next. It must stay declared before level_, since members are destroyed in reverse order.
    bool isLastFishFromLeft_ = true;
    std::unique_ptr<NewFisher::FishingLevel> level_;
    Dialog tryAgain_;
    std::unique_ptr<FeedbackDialog> success_;
    Ref<SoundChannel> failSound_;
    CallbackScope ofThisLevel_;
};

FisherGamePlay::FisherGamePlay(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC), gear_(xml, assets()) {
    SetNewBackgroundVolume(0.25);
    EnableLoadingPage = true;
}

// Each visit gets a new Play, which refers to the gear of this game, so the game must outlive its
// visits.
std::unique_ptr<Visit> FisherGamePlay::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
