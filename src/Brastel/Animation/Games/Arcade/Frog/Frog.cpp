/*
 * Runs the frog game from the choice of a wheel to the popup that closes a round. A visit switches
 * between two states by isChoosing_: while it is true the wheels are offered, and once a card is
 * chosen a FrogRound is built, on the very first occasion after the instructions. The round
 * reports back through callbacks that open the success or failure popup. From there the child goes
 * on with the same round, returns to the wheels through Leave, or ends the visit.
 */
#include "Brastel/Animation/Games/Arcade/Frog/Frog.h"

#include "Brastel/Animation/Games/Arcade/Frog/FrogLevels.h"
#include "Brastel/Animation/Games/Arcade/Frog/FrogRound.h"
#include "Brastel/Assets/IAsset.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/SceneInfra/Dialogs/FeedbackDialog.h"
#include "Brastel/SceneInfra/Pages/CardsGrid.h"
#include "Platform/Device/KeyValueStore.h"

namespace Brastel {

class Frog::Play : public Visit {
public:
    explicit Play(Frog& game) : Visit(game), game_(game) {
        AddBackground(game.background_.texture(), Fit::MIDDLE);
        SeatFrog();
        AddTopControls();
        GenerateScrollerOptions();
    }

private:
    static constexpr const char* STORE_NAME = "FROG_INFO";
    static constexpr double CROAK_SECONDS = 5;

    void SeatFrog() {
        const Ref<Image> herb = game_.atlas_.NewImage("herb");
        SkeldaSprite& frog = *pond_.frog;
        frog.SetName("hero");
        frog.SetScale(scale());
        const double ground = stageHeight() - herb->height() / 2 - 17 * scale() - game_.gameInfo().bannerHeight();
        // The seat is the frog's box, standing on the ground line. With a stage 1280 high, scale
        // 1, a herb 200 high and no banner, the ground is at 1280 - 100 - 17 = 1163, so a frog 300
        // high has its top at 863.
        pond_.seat = {(stageWidth() - frog.width()) / 2, ground - frog.height(), frog.width(), frog.height()};
        frog.SetPosition({pond_.seat.x, pond_.seat.y});
        frog.SetGoverningAnimator(&popupAnimator());   // the last bump is seen to its end
        frog.PlayAnimation("idle_time");
        herb->SetPosition({(stageWidth() - herb->width()) / 2, pond_.seat.y + 0.8 * pond_.seat.height});
        screen().AddChild(herb);
        screen().AddChild(pond_.frog);
        // The pager is made after this, but it is read only when the tap comes.
        OnTap(pond_.frog, [this] { Choose(int(pager_->GetCurrentPage())); });
    }

    void AddTopControls() {
        const double margin = 25 * scale();
        const Ref<Image> back = game_.atlas_.NewImage("back_btn");
        back->SetName("back_btn");
        back->SetPosition({margin, margin});
        screen().AddChild(back);
        // Among the wheels this ends the visit at once; after a choice the child is asked first.
        OnTap(back, [this] { isChoosing_ ? End() : AskToLeave(); });
        pond_.coins->SetScale(scale());
        pond_.coins->SetPosition({stageWidth() - pond_.coins->width() - margin, margin});
        screen().AddChild(pond_.coins);
    }

    // ---- choosing a wheel ----

    void GenerateScrollerOptions() {
        const auto cards = std::make_shared<CardsGrid::Cards>();
        for (const Ref<Texture>& wheel : game_.atlas_.Frames("play_")) {
            const Ref<Container> card = Create<Container>();
            const Ref<Image> image = card->AddImage(wheel, {});
            image->SetScale(scale() / 1.2);
            // The index is taken before the card is added, so the first card gets 0. It goes on to
            // FrogLevels as the wheel's number, so the order of these frames has to match the
            // wheels there: the third, 2, must be the corn.
            OnTap(image, [this, index = int(cards->size())] { Choose(index); });
            cards->push_back(card);
        }
        pager_ = Create<CardsGrid>(cards, CardsGrid::Layout{.height = 0.3,
                                                            .startingY = 0.3,
                                                            .rows = 1,
                                                            .columns = 1,
                                                            .slideTime = 0.3,
                                                            .partial = 0.25,
                                                            .magnifies = true});
        pager_->DisableFullScreenTouchTracking();
        screen().AddChild(pager_);
    }

    void Start() override { PlayFrogVoiceSound(); }

    void PlayFrogVoiceSound() {
        // Keeps the latest croak's channel, so that Choose can cut it short as well as stop the
        // repeats.
        croaks_ = Every(CROAK_SECONDS, [this] { croak_ = sounds().Play(game_.sounds_.voice); });
    }

    void Choose(int card) {
        // Lets one choice through until Leave opens the wheels again. The frog stays on the screen
        // during a round, and a tap on it comes here too.
        if (!std::exchange(isChoosing_, false))
            return;
        game_.ReportStartEvent();
        game_.gameInfo().ReportEventWithParam("frog_bg_selection", FrogLevels::GetWheelName(card));
        game_.gameInfo().ShowInterstitialAd();
        croaks_->Stop();
        if (croak_)
            croak_->Stop();
        const Ref<KeyValueStore> store = KeyValueStore::Open(STORE_NAME);
        if (store->Has("played"))
            return StartGame(card);
        // Marked when the instructions are shown, not when they are closed, so leaving in the
        // middle of them does not bring them back next time.
        store->Set("played", true);
        store->FlushOrReport();
        ShowInstructions(Bind([this, card] { StartGame(card); }));
    }

    void ShowInstructions(Callback onClose) {
        const Ref<Image> pond = Create<Image>(game_.background_.texture());
        // Lays the popup's own pond exactly over the one behind it. This relies on the background
        // being the screen's first child, so nothing may be put below it.
        const auto coverScreen = [this, pond] {
            const DisplayObject& background = *screen().ChildAt(0);
            pond->SetScale(background.scale());
            pond->SetPosition(background.position());
        };
        instructions_.SetAtlas(game_.atlas_.Atlas());
        instructions_.Init({}, {{"bg", pond}}, {}, [this] { instructions_.CloseDialog(); });
        instructions_.ShowDialog({.onClose = std::move(onClose), .onLoaded = coverScreen});
        Application::instance().SwallowSecondTap();   // which would close them
    }

    // ---- a game, and its ends ----

    void StartGame(int card) {
        if (isChoosing_)   // the child has left while the instructions showed
            return;
        // The first callback takes the wheels off the screen, the second shows success and the
        // third failure.
        round_.emplace(
            pond_, card, [this] { pager_->SetVisible(false); }, [this] { ShowFeedbackDialog(success_); },
            [this] { ShowFeedbackDialog(failure_); });
    }

    void ShowFeedbackDialog(FeedbackDialog& popup) {
        // The level is read from round_, here and below, so a round must still exist when a popup
        // is shown.
        ReportLevel("frog_finish_level");
        game_.TaskIsDone();
        popup.updateNumericField("totalInsects", pond_.totalInsects);
        popup.updateNumericField("totalCoinsCounter", pond_.totalCoins);
        popup.updateNumericField("level", round_->level());
        popup.SetAtlas(game_.feedbackAtlas_.Atlas());
        popup.ShowDialog();
    }

    void FailedDialogEventHandler(const DisplayObject& button) {
        // After Leave there is no round left, and a late tap on a button must not reach it.
        if (hasEnded() || !round_)
            return;
        if (button.name() == "add_life")
            return round_->AddLife();
        game_.ReportCompletionEvent();
        // Has to come before Leave, which destroys the round whose level is reported.
        ReportLevel("frog_exit_level");
        Leave();
    }

    void SuccessDialogEventHandler() {
        game_.ReportCompletionEvent();
        // Success ends the whole visit, whereas giving up after a failure only goes back to the
        // wheels.
        End();
    }

    /// Back to the wheels.
    void Leave() override {
        // The flag is set before the popups close: should closing the instructions call StartGame,
        // it finds the choice open again and starts nothing. A second call returns here, so the
        // croaks are not started twice.
        if (std::exchange(isChoosing_, true))
            return;
        ClosePopups();
        round_.reset();
        Resume();
        pager_->SetVisible(true);
        pond_.frog->PlayAnimation("idle_time");
        PlayFrogVoiceSound();
        game_.gameInfo().ShowInterstitialAd();
    }

    void Stop() override {
        ClosePopups();
        game_.gameInfo().HideAdBanner();
    }

    void ClosePopups() {
        instructions_.CloseDialog();
        failure_.CloseDialog();
        success_.CloseDialog();
    }

    void ReportLevel(const std::string& event) const {
        game_.gameInfo().ReportEventWithParam(event, std::to_string(round_->level()));
    }

    Frog& game_;
    // Declared before the round and the feedback popups, which are built with it or its coins.
    // Members are destroyed in reverse order, so it also outlives them.
    Pond pond_{*this, game_.atlas_, game_.sounds_, NewFigure(game_.figures_, "0"), CoinsCounter::ForGame()};
    Ref<CardsGrid> pager_;
    Ref<Repeat> croaks_;
    Ref<SoundChannel> croak_;
    bool isChoosing_ = true;
    // Holds a value from StartGame until Leave.
    std::optional<FrogRound> round_;
    Dialog instructions_{game_.instructions_, {.isModal = false, .closesOnOutsideTap = false}};
    FeedbackDialog failure_{game_.failed_, pond_.coins,
                            [this](DisplayObject& button) { FailedDialogEventHandler(button); }};
    FeedbackDialog success_{game_.success_, pond_.coins, [this](DisplayObject&) { SuccessDialogEventHandler(); }};
};

// The folder has to be the first member set, because the atlases, the background and InjectSounds
// all build their paths from it.
Frog::Frog(const XmlElement& xml)
    : MiniGame("frog", ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC),
      folder_(RequiredText(xml, "folder")),
      atlas_(assets().AddAtlas(folder_ + "/frog_activity")),
      feedbackAtlas_(assets().AddAtlas(folder_ + "/feedback/feedback")),
      background_(assets().AddPicture(folder_ + "/backgrounds/bg.png")),
      figures_(assets().AddFigures(xml.RequiredChild("skelda_animations"))),
      sounds_(InjectSounds(xml)),
      instructions_(xml.RequiredChild("instruction_pos")),
      failed_(xml.RequiredChild("failed")),
      success_(xml.RequiredChild("success")) {
    EnableLoadingPage = true;
}

Frog::Sounds Frog::InjectSounds(const XmlElement& xml) {
    const auto add = [this](const std::string& name) {
        return assets().AddSound(folder_ + "/sounds/" + name + ".mp3");
    };
    const std::string failGroup = RequiredText(xml, "fail_sounds_group_id");
    // These sounds are shared, so only the group's name is kept for the round, not their ids.
    assets().AddSharedSounds(failGroup);
    return {.licks = {add("lick_1"), add("lick_2"), add("lick_3")},
            .pains = {add("animal_pain_2"), add("animal_pain_3")},
            .explosion = add("eat_explosion"),
            .voice = add("frog-ribbet-croak"),
            .miss = add("cartoon_uh_oh_1"),
            .tornado = add("air_1"),
            .collision = add("stop_spiner_2"),
            .failGroup = failGroup};
}

std::unique_ptr<Visit> Frog::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
