/*
 * Runs a visit in which candies from the trays are put on a cake until there are enough for a
 * party. A candy comes by a tap, which flies it over, or by drag and drop; both ways end in
 * PutOnCake and raise the progress bar, whose value serves as the count. A candy thrown away
 * lowers it again. At CANDIES_TO_COLLECT the finish button appears; its tap closes dishes, trays
 * and cake and starts the party, whose end leads through the gift to End.
 */
#include "Brastel/Animation/Games/Cooking/NewCake/NewCakePrepareActivity.h"

#include "Brastel/Animation/Games/Cooking/Birthday/LivingCandy.h"
#include "Brastel/Animation/Games/Cooking/NewCake/CandyTrays.h"
#include "Brastel/Animation/Games/Cooking/NewCake/DishBar.h"
#include "Brastel/Animation/Games/Cooking/NewCake/LayeredCake.h"
#include "Brastel/Controls/HintHand.h"
#include "Brastel/Controls/ProgressBar.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/GiftNewInfra/SurpriseGift.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"

#include <list>

namespace Brastel {
namespace {

constexpr double CAKE_BUTTON_MARGIN = 25;   // design units
constexpr double CAKE_RIM_DEPTH = 68;       // where the guide stands, below the cake's highest point
constexpr double SILL_DEPTH = 32;
constexpr Point CAKE_PROGRESS_SIZE{350, 50};
constexpr double FLIGHT_TO_TOP_SECONDS = 0.5;
constexpr double FLIGHT_TO_SIDE_SECONDS = 0.3;
constexpr double CHIME_AFTER_SECONDS = 1;
constexpr double GUIDE_HEIGHT = 0.25;   // of the stage's
constexpr double GUIDE_FROM_RIGHT = 100;

}   // namespace

// Members are constructed in the order of their declaration, and that order matters: the cake's
// bottom comes from LayTraysOnTheBar, which needs trays_ and dishes_ ready. The callbacks may name
// members declared later as long as nothing calls them during construction.
class NewCakePrepareActivity::Play : public Visit {
public:
    explicit Play(NewCakePrepareActivity& game) : Visit(game), game_(game) {
        AddBackground(game.atlas_.Get(game.design_.background), Fit::COVER);
        const Rectangle cake = cake_.shape().whole;
        onlooker_.StandAt({cake.center().x, cake.y}, scale(), screen().IndexOf(cake_.layers()));
        AddButtons();
        // Must follow AddButtons: the coins take their height from back_, and the progress bar
        // hangs below the gift icon.
        AddCounters();
    }

private:
    using Candy = CakeDesign::Candy;

    // ---- the screen ----

    double LayTraysOnTheBar() {
        // Called while cake_ is being initialized. The trays rest on the top of the dish bar, and
        // their own top becomes the cake's bottom.
        trays_.SetBottom(dishes_.top());
        return trays_.top();
    }

    void AddButtons() {
        const double margin = CAKE_BUTTON_MARGIN * scale();
        finish_->SetName("finish");
        finish_->SetPosition({stageWidth() - margin - finish_->width(), margin});
        finish_->SetVisible(false);
        screen().AddChild(finish_);
        OnTap(finish_, [this] { StartParty(); });
        back_ = AddBackButton(game_.atlas_.Get("back"), Point{margin, margin});

        // Makes the icon as wide as the finish button, whose corner it shares: an icon 200 wide at
        // scale 1 gets scale 0.5 for a button 100 wide.
        giftIcon_->SetScale(giftIcon_->scale() * finish_->width() / giftIcon_->width());
        giftIcon_->SetPosition(finish_->position());
        giftIcon_->SetVisible(false);
        screen().AddChild(giftIcon_);
        OnTap(giftIcon_, [this] {
            game_.gameInfo().soundMngr().PlayClickSound();
            gifts_.ShowPanel();
        });
    }

    void AddCounters() {
        coins_->SetPosition({(stageWidth() - coins_->width()) / 2, back_->y()});
        screen().AddChild(coins_);
        game_.costs_.coinsCounter = *coins_;

        const Point size = CAKE_PROGRESS_SIZE * scale();
        GameAtlas& atlas = game_.atlas_;
        progress_ = Create<ProgressBar>(size.x, size.y, CANDIES_TO_COLLECT, atlas.Get("prog_bar_line"),
                                        atlas.Get("prog_bar_inner_line"), atlas.Get("prog_bar_out_line"), true);
        progress_->SetPosition({(stageWidth() - size.x) / 2, giftIcon_->y() + giftIcon_->height() + 0.3 * size.y});
        screen().AddChild(progress_);
    }

    void Start() override {
        game_.ReportStartEvent();
        dishes_.Choose(Dish::ANIMATED);
        CallTheGuide();
    }

    /// On a tall screen the cake lies far below his usual place, and he comes down to stand on its far rim; beside a
    /// cake that does not reach him he stands on the window's sill.
    void CallTheGuide() {
        Character& guide = Character::instance();
        const Rectangle cake = cake_.shape().whole;
        // At scale 1 on a stage 768 wide, a cake whose right edge lies beyond 668 reaches him.
        const bool reachesHim = cake.right() > stageWidth() - GUIDE_FROM_RIGHT * scale();
        const double ground = cake.y + (reachesHim ? CAKE_RIM_DEPTH : SILL_DEPTH) * scale();
        // The greater y is the lower place, so he is never put higher than a quarter of the way
        // down. Without a banner, on a stage 1280 high and with a guide 300 high, ground at 668
        // gives 368; ground at 568 would give 268, and 320 is taken instead.
        guide.SetY(std::max(GUIDE_HEIGHT * stageHeight(), ground - guide.height() + game_.bannerHeight()));
        guide.PlaySound("make_fancy_cake");
    }

    // ---- decorating ----

    /// Those that still fly to the cake count already.
    std::uint32_t candyCount() const { return progress_->value(); }

    void FlyToCake(const Candy& candy, Image& copy) {
        progress_->Increment();
        copy.SetTouchable(false);
        // Places promised to candies in flight count as occupied, or two quick taps could send
        // both to the same spot.
        std::vector<Rectangle> taken = cake_.candies();
        taken.insert(taken.end(), landings_.begin(), landings_.end());
        // A list keeps this iterator valid whatever else lands meanwhile. Landings can come out of
        // order: a side candy tapped 0.1 seconds after a top one arrives at 0.4 seconds, before
        // the other at 0.5.
        const auto place =
            landings_.insert(landings_.end(), cake_.shape().PlaceFor(candy.dish, {copy.width(), copy.height()}, taken));
        animator()
            .Animate(copy, IsTopOnlyDecoration(candy.dish) ? FLIGHT_TO_TOP_SECONDS : FLIGHT_TO_SIDE_SECONDS)
            .MoveTo(place->x, place->y)
            .OnComplete(Bind([this, &candy, place, copy = Ref(copy)] {
                landings_.erase(place);
                PutOnCake(candy, *copy);
                // A candy may still be in the air when finish is tapped. It lands all the same,
                // but must not bring the hints back during the party.
                if (party_.hasStarted())
                    return;
                dishes_.ShowCategorySelectionHint(candyCount());
                ShowNextButtonHint();
            }));
    }

    // A candy let go where the cake does not accept its dish is disposed of and not counted;
    // otherwise it goes on the cake where it was released. The hints are renewed either way.
    void Drop(const Candy& candy, Image& copy) {
        if (cake_.shape().Accepts(candy.dish, copy.StageBounds())) {
            progress_->Increment();
            PutOnCake(candy, copy);
        } else {
            copy.Dispose();
        }
        dishes_.ShowCategorySelectionHint(candyCount());
        ShowNextButtonHint();
    }

    // Leaves the count alone, since both callers have raised it already. The still picture of an
    // animated candy gives way to a clip, and it is the clip that the cake gets.
    void PutOnCake(const Candy& candy, Image& copy) {
        if (candy.dish == Dish::ANIMATED)
            cake_.Add(
                *ReplaceObjectWithAnimation(*this, copy, game_.candies_.Frames(candy.framesPrefix), candy.frequency));
        else
            cake_.Add(copy);
        onlooker_.Cheer();
    }

    void CandyThrownAway() {
        progress_->Decrement();
        // Falling from CANDIES_TO_COLLECT to one less takes the finish button away again; with
        // enough candies left it stays.
        if (candyCount() >= CANDIES_TO_COLLECT)
            return;
        finish_->SetVisible(false);
        finishHint_.Stop();
    }

    void ShowNextButtonHint() {
        if (candyCount() < CANDIES_TO_COLLECT)
            return;
        finish_->SetVisible(true);
        HintManager::ShowClickHint(finishHint_, finish_->StageBounds().center());
        // The callers renew the category hint just before this, so it has to be stopped here, or
        // two hints would compete.
        dishes_.StopHint();
    }

    // ---- the party ----

    void StartParty() {
        if (!finish_->visible() || party_.hasStarted())
            return;   // another finger was quicker
        game_.gameInfo().ReportEventWithParam("cake_complete_stage", "decoration");
        finishHint_.Stop();
        dishes_.Close();
        trays_.Close();
        cake_.Close();
        onlooker_.Dance();
        party_.StartParty(*finish_, *back_);
    }

    void GiveGift() {
        After(CHIME_AFTER_SECONDS, [this] { sounds().Play(game_.chime_); });
        gifts_.GiveGift(Bind([this] { End(); }), &animator());
    }

    void Leave() override {
        game_.gameInfo().soundMngr().PlayClickSound();
        End();
        game_.gameInfo().ShowInterstitialAd();
    }

    void Stop() override { trays_.Close(); }   // the price list outlives this visit

    NewCakePrepareActivity& game_;
    std::list<Rectangle> landings_;   // of candies that still fly
    CandyTrays trays_{*this,
                      game_.design_,
                      game_.candies_,
                      game_.atlas_.Get("banner"),
                      game_.costs_,
                      {.onTap = [this](const Candy& candy, Image& copy) { FlyToCake(candy, copy); },
                       .onDrop = [this](const Candy& candy, Image& copy) { Drop(candy, copy); },
                       .onCarry = [this](std::optional<Dish> dish) { cake_.PulseFor(dish); }}};
    DishBar dishes_{*this, game_.atlas_, stageHeight() - game_.bannerHeight(),
                    [this](Dish dish) { trays_.Show(dish); }};
    LayeredCake cake_{
        *this, game_.design_, {game_.layers_, game_.atlas_}, LayTraysOnTheBar(), [this] { CandyThrownAway(); }};
    Onlooker onlooker_{*this, game_.onlooker_};
    Ref<Image> finish_ = game_.atlas_.NewImage("finish");
    Ref<Image> back_;
    HintManager finishHint_{HintHand(), 1, HintManager::ENDLESS, std::nullopt, &screen()};
    Ref<CoinsCounter> coins_ = CoinsCounter::ForGame();
    Ref<ProgressBar> progress_;
    Ref<Image> giftIcon_ = game_.gifts_.NewImage("gifts_btn");
    SurpriseGift gifts_{*game_.gifts_.Atlas(), giftIcon_};
    BirthdayParty party_{*this,
                         game_.party_,
                         {.onPop = [this](Point balloon) { coins_->flyRandomCoins(balloon); },
                          .onLastPop = [this] { game_.ReportCompletionEvent(); },
                          .onEnd = [this] { GiveGift(); }}};
};

// folder_ is declared before the atlases, the chime and party_, which are all loaded from it, and
// has to stay there.
NewCakePrepareActivity::NewCakePrepareActivity(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_HAS_AD_BANNER),
      design_(xml),
      folder_(RequiredText(xml, "folder")),
      costs_("cake", xml.RequiredChild("cost")),
      atlas_(assets().AddAtlas(folder_ + "/cake")),
      layers_(assets().AddAtlas(folder_ + "/cake_layers")),
      gifts_(assets().AddAtlas(folder_ + "/dec_gifts")),
      candies_(assets().AddAtlas(folder_ + "/candies")),
      chime_(assets().AddSound(folder_ + "/magic-chime-01.mp3")),
      party_(assets(), atlas_, folder_),
      onlooker_(assets(), xml) {
    costs_.Parse();
    EnableLoadingPage = true;
}

// Count, candies and party belong to Play, so each visit starts with a bare cake, while the files
// stay with the activity.
std::unique_ptr<Visit> NewCakePrepareActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
