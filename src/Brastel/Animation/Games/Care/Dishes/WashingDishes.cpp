/*
 * Runs one visit to the dish game, from a story through a choice between two ways of washing to
 * the results. The end of the story loads the later files and opens the choice; the chosen button
 * takes the story away and creates the washing mode, which works on the shared kitchen. The
 * kitchen calls back with success or failure, and from the results popup the child ends the visit
 * or goes on with one more life. The costs and the last number of dishes belong to the game
 * object, so they outlast a visit.
 */
#include "Brastel/Animation/Games/Care/Dishes/WashingDishes.h"

#include "Brastel/Animation/Games/Care/Dishes/DishWasher.h"
#include "Brastel/Animation/Games/Care/Dishes/HandWashing.h"
#include "Brastel/Animation/Games/Care/Dishes/Narration.h"
#include "Brastel/Animation/Games/Care/Guide.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/SceneInfra/Dialogs/FeedbackDialog.h"

namespace Brastel {
namespace {

constexpr Point GUIDES_SHELF{600, 428};   // in the background of the story
constexpr std::string_view OPTIONS_POPUP = R"(<options mode="relative" x="75" y="486" width="618" height="308">
    <object name="popup" x="0" y="0" width="618" height="308"/>
    <object name="hand_wash" x="69" y="53.5" width="248" height="201"/>
    <object name="dish_washer" x="386" y="32.5" width="163" height="227"/>
</options>)";

}   // namespace

WashingDishes::WashingDishes(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_HAS_AD_BANNER),
      files_(assets(), xml),
      successFeedback_(xml.RequiredChild("success_feedback")),
      failFeedback_(xml.RequiredChild("fail_feedback")) {
    EnableLoadingPage = true;
    // Without this element costs_ stays empty, and ShowOptions gives the dialog no cost manager.
    if (const XmlElement costs = xml.Child("costs"))
        costs_.emplace("washing_dishes", costs).Parse();
}

class WashingDishes::Play : public Visit {
public:
    // The members are built before this body runs, so the coins lie above whatever the kitchen and
    // the narration have put on the screen by then.
    explicit Play(WashingDishes& game) : Visit(game), game_(game) { screen().AddChild(kitchen_.coins); }

private:
    void Start() override {
        game_.ReportStartEvent();
        // There is no callback here: the files are asked for again when the story is told, and
        // that request brings ShowOptions.
        Load(game_.files_.afterTheStory, nullptr);
        CallGuide("lets_help_wash_dishes", OnBackground(GUIDES_SHELF).y);
    }

    // ---- by hand, or by machine? ----

    void ShowOptions() {
        // The files can arrive after the visit has ended.
        if (hasEnded())
            return;
        if (game_.costs_) {
            // The manager serves one visit after another, so it needs the coins of this visit's
            // kitchen before the dialog gets it.
            game_.costs_->coinsCounter = kitchen_.coins;
            options_.SetItemsCostManager(&*game_.costs_);
        }
        options_.SetAtlas(game_.files_.atlas.Atlas());
        // These keys must match the object names in OPTIONS_POPUP.
        options_.Init({{"hand_wash", Bind([this] { HandWashClicked(); })},
                       {"dish_washer", Bind([this] { DishWasherClicked(); })}});
        options_.Centralize();
        options_.ShowDialog();
    }

    void HandWashClicked() {
        LeaveNarration();
        game_.gameInfo().ReportEvent("hand_wash_clicked");
        const std::size_t kinds = game_.files_.atlas.Frames("dirty_dishes").size();
        // The flag is worked out from the old value, before the assignment: 0 means that nothing
        // was washed by hand yet.
        game_.dishesToClean_ = DishesToClean(game_.dishesToClean_ == 0, kinds);
        mode_ = std::make_unique<HandWashing>(kitchen_, game_.dishesToClean_);
    }

    void DishWasherClicked() {
        LeaveNarration();
        mode_ = std::make_unique<DishWasher>(kitchen_);
    }

    void LeaveNarration() {
        game_.gameInfo().soundMngr().PlayClickSound();
        options_.CloseDialog();
        narration_.Leave();
        Character::instance().RemoveFromParent();   // with his shelf
    }

    // ---- the end ----

    void ShowResults(bool isSuccess) {
        if (hasEnded())
            return;
        game_.ReportCompletionEvent();
        game_.ReportCompletionStatus(isSuccess);
        GameUtils& utils = *GameUtils::instance();
        if (!isSuccess) {
            sounds().Play(game_.files_.fail);
            return ShowResultsPopup(game_.failFeedback_);
        }
        kitchen_.onlooker.Dance();
        // This popup replaces the results: its callback ends the visit, so there is no extra life
        // on this path.
        if (game_.gameInfo().isVideosEnabled() && utils.HasWatchVideoFeedbackPopup()) {
            utils.ShowWatchVideoFeedbackPopup("wash_dishes_double_coins", Bind([this] { End(); }));
            return;
        }
        sounds().PlayFeedback();
        ShowResultsPopup(game_.successFeedback_);
    }

    void ShowResultsPopup(const XmlElement& layout) {
        kitchen_.onlooker.SetVisible(false);   // he looks over the popup now
        // After an extra life the results can come a second time; emplace then replaces the
        // earlier dialog.
        results_.emplace(layout, kitchen_.coins, [finish = Bind([this] { End(); })](DisplayObject&) { finish(); });
        results_->SetAtlas(game_.files_.washerAtlas.Atlas());
        results_->updateNumericField("success", kitchen_.successDishes());
        results_->updateNumericField("fail", kitchen_.failedDishes());
        results_->updateNumericField("coins", kitchen_.EarnedCoins());
        // The callback also comes without a button, and then the washing must not go on.
        results_->ShowDialog(nullptr, [goOn = Bind([this] { GoOnWithExtraLife(); })](DisplayObject* addLifeButton) {
            if (addLifeButton)
                goOn();
        });
    }

    void GoOnWithExtraLife() {
        kitchen_.onlooker.SetVisible(true);
        kitchen_.AddLife();
        // The same mode object continues, so its state is kept.
        mode_->PickDish();
    }

    void BackKeyPressed() override { AskToLeave(); }   // also before there is a button

    void Leave() override {
        game_.gameInfo().soundMngr().PlayClickSound();
        animator().Purge();
        sounds().StopAll();
        End();
        game_.gameInfo().ShowInterstitialAd();
    }

    WashingDishes& game_;
    // Declared before the narration and the mode, which refer to it, and therefore destroyed after
    // them.
    Kitchen kitchen_{*this, game_.files_, [this](bool isSuccess) { ShowResults(isSuccess); }};
    Narration narration_{kitchen_, [this] { Load(game_.files_.afterTheStory, [this] { ShowOptions(); }); }};
    Dialog options_{XmlElement::Parse(OPTIONS_POPUP), {.closesOnOutsideTap = false}};
    std::unique_ptr<WashingMode> mode_;
    std::optional<FeedbackDialog> results_;
};

std::unique_ptr<Visit> WashingDishes::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
