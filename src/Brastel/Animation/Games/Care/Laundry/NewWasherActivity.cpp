/*
 * Runs one visit to the laundry from sorting to the results. Each phase reports its end through a
 * callback; GoOn then waits for the next phase's files, removes the old phase and starts the new
 * one. The load of clothes is handed along in load_, while the hand, the coins and the onlooker
 * are shared through day_. After the closet, Celebrate leads to the results dialog or to the video
 * popup, and End closes the visit.
 */
#include "Brastel/Animation/Games/Care/Laundry/NewWasherActivity.h"

#include "Brastel/Animation/Games/Care/Guide.h"
#include "Brastel/Animation/Games/Care/Laundry/ClosetPhase.h"
#include "Brastel/Animation/Games/Care/Laundry/DryingPhase.h"
#include "Brastel/Animation/Games/Care/Laundry/IroningPhases.h"
#include "Brastel/Animation/Games/Care/Laundry/WashingPhase.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/SceneInfra/Dialogs/FeedbackDialog.h"

namespace Brastel {
namespace {

constexpr double COUNTER_MARGIN = 25;   // design units
constexpr double SECONDS_TO_RESULTS = 2;

}   // namespace

class NewWasherActivity::Play : public Visit {
public:
    explicit Play(NewWasherActivity& game) : Visit(game), game_(game) {
        // Added before the button and the counter, so that the scenes lie below both.
        screen().AddChild(scenes_);
        sorting_.emplace(day_, [this](const SortingPhase::Choice& choice) { StartWashingPhase(choice); });

        const double margin = COUNTER_MARGIN * scale();
        const Rectangle home = files_.home.Place("btn_home");
        home_ = AddBackButton(files_.home.Picture("btn_home"));
        // Only x and the size come from the layout; the top is the counter's margin, so button and
        // counter line up.
        AssetDimensions(home.x, margin, home.width, home.height).InitDisplayObjectDims(*home_);
        coinsCounter_->SetPosition({stageWidth() - coinsCounter_->width() - margin, margin});
        screen().AddChild(coinsCounter_);
    }

private:
    void Start() override {
        game_.ReportStartEvent();
        sorting_->Start();
        CallGuide("lets_sort_clothes", sorting_->GuidesGround());
    }

    // ---- the phases; the files of each come while the child is busy with the one before ----

    using Groups = std::vector<GameAssets*>;
    // The clean clothes are needed here and again in closetFiles, which is why no phase in between
    // unloads them.
    Groups dryingFiles() const { return {&files_.cleanClothesGroup, &files_.gardenGroup}; }
    Groups boardFiles() const { return {&files_.ironingGroup, &files_.boardGroup}; }
    Groups closetFiles() const { return {&files_.cleanClothesGroup, &files_.closetGroup}; }

    void Prepare(
        const Groups& groups, Callback onLoaded = [] {}) {
        // Counts one call for each group and runs onLoaded after the last. The default does
        // nothing, for loading ahead without waiting.
        const Callback countOne = AfterCalls(groups.size(), std::move(onLoaded));
        for (GameAssets* const group : groups)
            Load(*group, countOne);
    }

    /// The phase that is over goes in a later step, when none of its callbacks is running.
    void GoOn(const Groups& needed, void (Play::*startNext)()) {
        After(0, [this, needed, startNext] {
            // These groups were usually asked for earlier by Prepare. Asking again is how this
            // step learns that they have arrived; until then the old phase stays on the screen.
            Prepare(needed, [this, startNext] {
                // The hand belongs to the day and would go on pointing into a scene that is gone.
                hand_.Stop();
                phase_.reset();
                // Sorting stays alive during the whole washing phase and goes with it here. In
                // later rounds this is already empty and the reset does nothing.
                sorting_.reset();
                (this->*startNext)();
            });
        });
    }

    void StartWashingPhase(const SortingPhase::Choice& choice) {
        // Copied, because the later phases need the load when the sorting phase no longer exists.
        load_ = choice.load;
        phase_ = std::make_unique<WashingPhase>(day_, choice,
                                                [this] { GoOn(dryingFiles(), &Play::StartClothesHangingScene); });
        Prepare(dryingFiles());
    }

    void StartClothesHangingScene() {
        phase_ =
            std::make_unique<DryingPhase>(day_, load_, [this] { GoOn(boardFiles(), &Play::StartBeforeIroningPhase); });
        Prepare(boardFiles());
    }

    void StartBeforeIroningPhase() {
        // GoOn has already destroyed the drying phase, so its garden pictures can go. The other
        // Unload calls rest on the same order.
        files_.gardenGroup.Unload();
        phase_ = std::make_unique<BeforeIroningPhase>(day_, load_, [this](const LaundryLoad& inOrder) {
            // Stored before GoOn, because the ironing phase reads load_ and the phase that reports
            // this order will be gone by then. The ironing files were requested together with the
            // board's, so this phase loads nothing ahead.
            load_ = inOrder;
            GoOn({&files_.ironingGroup}, &Play::StartIroningPhase);
        });
    }

    void StartIroningPhase() {
        files_.boardGroup.Unload();
        phase_ = std::make_unique<IroningPhase>(day_, load_, home_->StageBounds().bottom(),
                                                [this] { GoOn(closetFiles(), &Play::StartClosetPhase); });
        Prepare(closetFiles());
    }

    void StartClosetPhase() {
        files_.ironingGroup.Unload();
        home_->SetScale(0.9 * home_->scale());   // clear of the closet
        phase_ = std::make_unique<ClosetPhase>(day_, load_, [this] { Celebrate(); });
    }

    // ---- the end ----

    void Celebrate() {
        game_.TaskIsDone();
        const bool offersVideo =
            GameUtils::instance()->HasWatchVideoFeedbackPopup() && game_.gameInfo().isVideosEnabled();
        // Without a video offer the dialog is built now, two seconds before it is shown. Whether
        // it exists then decides below between the dialog and the video popup.
        if (!offersVideo)
            PrepareResults();
        After(SECONDS_TO_RESULTS, [this] {
            // The child may have left during the two seconds, and then neither event nor popup may
            // follow.
            if (hasEnded())
                return;
            game_.ReportCompletionEvent();
            if (feedbackDialog_) {
                onlooker_.SetVisible(false);   // he looks over the popup now
                feedbackDialog_->ShowDialog();
            } else {
                GameUtils::instance()->ShowWatchVideoFeedbackPopup("washer_double_coins", Bind([this] { End(); }));
            }
        });
    }

    void PrepareResults() {
        sounds().PlayFeedback();
        feedbackDialog_.emplace(files_.results, coinsCounter_, [this](DisplayObject& tapped) {
            // The names come from LaundryLayouts::Results; a tap on anything else does not end the
            // visit here.
            if (tapped.name() == "exit" || tapped.name() == "done")
                End();
        });
        feedbackDialog_->updateNumericField("drop_count", double(load_.clothes.size()));
        // Shows what this visit earned: 120 coins at the start and 135 now give 15. If the counter
        // stands lower than at the start, it shows 0 and not a negative number.
        feedbackDialog_->updateNumericField("coins_count", std::max(coinsCounter_->Value() - coinsAtStart_, 0.0));
        feedbackDialog_->SetAtlas(files_.resultsAtlas.Atlas());
    }

    void Leave() override {
        game_.gameInfo().soundMngr().PlayClickSound();
        End();
        game_.gameInfo().ShowInterstitialAd();
    }

    void Stop() override {
        // Covers an end in the middle of a phase, when a hint may still be showing.
        hand_.Stop();
        if (feedbackDialog_)
            feedbackDialog_->CloseDialog();
    }

    NewWasherActivity& game_;
    const LaundryFiles& files_ = game_.files_;
    Ref<Container> scenes_ = Create<Container>();
    Ref<Image> home_;
    Ref<CoinsCounter> coinsCounter_ = CoinsCounter::ForGame();
    // Must stay below coinsCounter_, since members are initialised in the order in which they are
    // declared.
    const double coinsAtStart_ = coinsCounter_->Value();
    HintManager hand_{files_.mainAtlas.Get("hand_pointer"), 1, HintManager::ENDLESS, std::nullopt, &screen()};
    Onlooker onlooker_{*this, files_.onlooker};
    // Holds references to the members above, so it must follow them. The phases come after it and
    // are therefore destroyed first, while hand, counter and scenes still exist for their
    // destructors.
    const LaundryDay day_{*this, files_, *scenes_, hand_, *coinsCounter_, onlooker_};

    LaundryLoad load_;
    std::optional<SortingPhase> sorting_;
    std::unique_ptr<LaundryPhase> phase_;   // each of the later ones
    std::optional<FeedbackDialog> feedbackDialog_;
};

NewWasherActivity::NewWasherActivity(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_HAS_AD_BANNER), files_(xml, assets()) {
    EnableLoadingPage = true;
}

std::unique_ptr<Visit> NewWasherActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
