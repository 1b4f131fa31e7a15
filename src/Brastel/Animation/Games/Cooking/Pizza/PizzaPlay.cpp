/*
 * Leads one pizza from the dough to the last bite. Each step shows a layer or moves something, and
 * passes the next step along as a callback. fullPizzaSprite_ is the group that holds the peel, the
 * dough and what lies on it; it slides out of one scene and into the next. Kitchen and oven close
 * only once the scene after them has been shown, and the files of oven and garden begin to load
 * while the pizza slides.
 */
#include "Brastel/Animation/Games/Cooking/Pizza/PizzaPlay.h"

#include "Brastel/Animation/Games/Cooking/Pizza/PizzaRules.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/Utils/Utils.h"

namespace Brastel {
namespace {

constexpr double DOUGH_FRAMES_PER_SECOND = 6;
constexpr double PIECE_SCALE = 1.5;
constexpr double SLIDE_DELAY = 1;
constexpr double SLIDE_SECONDS = 1;
constexpr double PIZZA_HOME_X = 0;   // of the group: on the plate, and in the middle of the oven

std::string DoughName(int dough) {
    return "pizza_dough_" + std::to_string(dough);
}

}   // namespace

// The vertical scale for the part of the stage above the banner: a banner of 128 on a stage of
// 1280 leaves a factor of 0.9.
PizzaActivity::Play::Play(PizzaActivity& game)
    : Visit(game), game_(game), scaleYAboveBanner_(scaleY() * (1 - game.bannerHeight() / stageHeight())) {
    fullPizzaSprite_->SetName("full_pizza");
    backgroundElementsLayer_.Show(screen(), [this] { OpenDoughSelection(); });
}

/// The time that the child takes to choose does not count towards the next ad.
void PizzaActivity::Play::Start() {
    if (AdWrapperInterface* const ads = game_.gameInfo().adWrapper())
        ads->Suspend();
}

void PizzaActivity::Play::Stop() {
    RestartInterstitialClock();
}

// ---- in the kitchen ----

void PizzaActivity::Play::OpenDoughSelection() {
    cook_.StandOn(backgroundElementsLayer_.Find("background"));
    OnTap(backgroundElementsLayer_.At("back"), [this] { BackClick(); });
    doughSelectionLayer_.Show(screen(), [this] {
        for (int dough = 1; dough <= PizzaRules::DOUGH_COUNT; ++dough)
            OnTap(doughSelectionLayer_.At(DoughName(dough)), [this, dough] { DoughTypeClicked(dough); });
    });
}

void PizzaActivity::Play::DoughTypeClicked(int dough) {
    if (selectedDough_ != 0)
        return;   // two fingers, two doughs
    RestartInterstitialClock();
    selectedDough_ = dough;
    doughSelectionLayer_.Close();
    StartTomatoSaucePhase();
}

void PizzaActivity::Play::StartTomatoSaucePhase() {
    dough_ = NewClip(game_.atlas_.Frames("dough_"), DOUGH_FRAMES_PER_SECOND);
    // The chosen dough is the last frame, and as the clip does not loop, it comes to rest on it.
    dough_->AddFrame(game_.atlas_.Get(DoughName(selectedDough_)));
    dough_->SetLooping(false);
    sounds().Play(game_.HIT_SOUND);
    cook_.Act("cheer");

    // The board's layout starts at the corner of the plate, so its offset has to be set before
    // Show: a plate of 660 on a stage of 768 × 1280 goes to 54, 310.
    const AssetDimensions plate = pizzaToolsLayer_.positioner().GetPosition("plate_pizza")->dim();
    pizzaToolsLayer_.positioner().UpdateAssetsPosition((stageWidth() - plate.width) / 2,
                                                       (stageHeight() - plate.height) / 2);
    screen().AddChild(fullPizzaSprite_);
    // Shown in the group and not on the screen, so that the tools move along with the pizza.
    pizzaToolsLayer_.Show(*fullPizzaSprite_, [this] { OnPizzaToolsLayerLoadComplete(); },
                          {{"dough_animation", dough_}});
}

void PizzaActivity::Play::OnPizzaToolsLayerLoadComplete() {
    plate_ = pizzaToolsLayer_.At("plate_pizza");
    peel_ = pizzaToolsLayer_.At("pizza_peel");
    peel_->SetX(stageWidth());
    sauce_.emplace(*this, *fullPizzaSprite_, plate_->Bounds(fullPizzaSprite_.get()), selectedDough_,
                   game_.atlas_.Get("tomato_sauce"), game_.KATCHUP_SOUND);
    sauce_->Spread(pizzaToolsLayer_.At("tomato_sauce_tool"), Bind([this] { StartTopsPhase(); }));
}

void PizzaActivity::Play::StartTopsPhase() {
    cook_.Act("cheer");
    platesLayer_.Show(screen(), [this] { OfferToppings(); });
}

void PizzaActivity::Play::OfferToppings() {
    // Toppings that are drawn too large are scaled down again: at scale 1 and a resolution of 2
    // the factor is 1.5 * 1 / 2 = 0.75.
    toppings_.emplace(*this, *fullPizzaSprite_, sauce_->drops(), PIECE_SCALE * scale() / game_.pieceResolution_);
    toppings_->onLanded = [this] { cook_.Act("eat"); };
    for (int number = 1; number <= PizzaRules::PLATE_COUNT; ++number) {
        const std::string plate = "plate_" + std::to_string(number);
        toppings_->AddPlate(platesLayer_.At(plate), game_.atlas_.AtlasTextures(plate + "_"));
    }
    OnTap(platesLayer_.At("fwd"), [this] { TopsPhaseDone(); });
}

void PizzaActivity::Play::TopsPhaseDone() {
    // A second tap on "fwd" finds no toppings and does nothing, as the pizza is already on its
    // way.
    if (!toppings_)
        return;
    toppings_.reset();
    platesLayer_.Close();
    cook_.Act("wave");
    screen().AddBelow(plate_, *fullPizzaSprite_);   // the plate stays on the table
    // This call gives the loading a head start while the pizza slides; the one below has the
    // continuation that opens the oven.
    Load(game_.ovenFiles_, nullptr);
    CarryPizzaOut(stageWidth() - 50, [this] { Load(game_.ovenFiles_, [this] { OpenOvenView(); }); });
}

void PizzaActivity::Play::BackClick() {
    game_.gameInfo().soundMngr().PlayClickSound();
    RestartInterstitialClock();
    End();
}

// ---- in the oven ----

void PizzaActivity::Play::OpenOvenView() {
    ShowBanner(false);
    // One frame a second, so 30 frames would bake for 30 seconds. StartTimer adds the clip to the
    // animator once the pizza has arrived.
    timer_ = Create<Clip>(game_.atlas_.Frames("timer_"), 1);
    timer_->SetLooping(false);
    ovenLayer_.Show(screen(), [this] { LightTheFire(); }, {{"timer_animation", timer_}});
}

void PizzaActivity::Play::LightTheFire() {
    backgroundElementsLayer_.Close();
    cook_.StandOn(nullptr);
    plate_->RemoveFromParent();
    if (const Ref<DisplayObject> floor = ovenLayer_.Find("background"))
        screen().AddAbove(fullPizzaSprite_, *floor);   // and beneath the walls

    fire_ = NewParticles(game_.fire_);
    fire_->SetPosition(ovenLayer_.At("coal_3")->StageBounds().center());
    screen().AddChild(fire_);
    fire_->Start();
    bbqSoundChannel_ = sounds().Loop(game_.BBQ_SOUND);
    MoveObject(*fullPizzaSprite_, PIZZA_HOME_X, [this] { StartTimer(); });
}

void PizzaActivity::Play::StartTimer() {
    MoveObject(*peel_, stageWidth());
    animator().Add(timer_);
    After(timer_->totalSeconds(), [this] { PizzaIsReady(); });
}

void PizzaActivity::Play::PizzaIsReady() {
    sounds().Play(game_.PIZZA_READY_SOUND);
    bbqSoundChannel_->Stop();
    Load(game_.gardenFiles_, nullptr);
    CarryPizzaOut(stageWidth(), [this] { Load(game_.gardenFiles_, [this] { StartEatingPhase(); }); });
}

// ---- in the garden ----

void PizzaActivity::Play::StartEatingPhase() {
    ShowBanner(true);
    gardenTableLayer_.Show(screen(), [this] { ServePizza(); });
}

void PizzaActivity::Play::ServePizza() {
    ovenLayer_.Close();
    // The fire has to leave the screen before the files it was made from are unloaded.
    std::exchange(fire_, nullptr)->RemoveFromParent();
    game_.ovenFiles_.Unload();
    cook_.StandOn(gardenTableLayer_.Find("table"));
    // The plate goes first, so that the pizza is added on top of it; both come after the garden's
    // layer.
    screen().AddChild(plate_);
    screen().AddChild(fullPizzaSprite_);
    After(1, [this] {
        MoveObject(*fullPizzaSprite_, PIZZA_HOME_X,
                   [this] { MoveObject(*peel_, stageWidth(), [this] { EnablePizzaClick(); }); });
    });
}

void PizzaActivity::Play::EnablePizzaClick() {
    const Rectangle dough = dough_->Bounds(fullPizzaSprite_.get());
    for (const Ref<Texture>& bitten : game_.masksAtlas_.AtlasTextures("pizza_mask_"))
        pizzaMasks_.push_back(Utils::CreateImage(bitten, dough.x, dough.y, dough.width, dough.height));
    // The last bite: a mask of one by one unit leaves practically nothing of the pizza to see.
    pizzaMasks_.push_back(Create<Quad>(1, 1));
    pizzaMasks_.back()->SetPosition({dough.x, dough.y});

    finger_ = game_.atlas_.NewImage("finger");
    finger_->SetName("finger");
    finger_->SetPosition(dough.center());
    fullPizzaSprite_->AddChild(finger_);
    animator().Animate(*finger_, 0.5).ScaleTo(0.9 * finger_->scale()).Repeat(Tween::ENDLESS).Reverse();

    sounds().Play(game_.YUMMY_SOUND);
    cook_.Act("cheer");
    dough_->SetTouchable(true);
    // Otherwise the parts already bitten off would no longer answer a tap.
    fullPizzaSprite_->SetTouchableWhereHidden(true);
    OnTap(fullPizzaSprite_, [this] { OnPizzaClick(); });
}

void PizzaActivity::Play::OnPizzaClick() {
    // currPizzaMask_ counts the bites taken. With 4 mask pictures and the quad, the first four
    // taps make the cook eat, the fifth finishes the pizza and later ones do nothing.
    if (currPizzaMask_ == pizzaMasks_.size())
        return;
    fullPizzaSprite_->SetMask(pizzaMasks_[currPizzaMask_++]);
    finger_->RemoveFromParent();
    sounds().Play(game_.EAT_PIZZA_SOUND);
    if (currPizzaMask_ < pizzaMasks_.size())
        cook_.Act("eat");
    else
        PizzaIsEaten();
}

void PizzaActivity::Play::PizzaIsEaten() {
    screen().SetTouchable(false);
    cook_.Act("cheer");
    // When GiveGift returns false the visit ends by itself, after 3 seconds if a feedback sound is
    // playing and after 1 if not.
    if (!game_.game_.GiveGift(false, false))
        After(sounds().PlayFeedback()->isPlaying() ? 3 : 1, [this] { End(); });
}

// ---- what the steps share ----

void PizzaActivity::Play::MoveObject(DisplayObject& object, double x, Callback next) {
    After(SLIDE_DELAY, [this] { sounds().Play(game_.SHEDS_SOUND); });
    animator().Animate(object, SLIDE_SECONDS).X(x).Delay(SLIDE_DELAY).OnComplete(Bind(std::move(next)));
}

/// The peel slides under the pizza, and takes it along to the right.
void PizzaActivity::Play::CarryPizzaOut(double x, Callback next) {
    // The peel is part of the group, so once it lies under the pizza it travels with it. The
    // second move waits for the first, and together they take 4 seconds.
    MoveObject(*peel_, pizzaToolsLayer_.positioner().GetPosition("pizza_peel")->dim().x,
               [this, x, next = std::move(next)] { MoveObject(*fullPizzaSprite_, x, next); });
}

/// Through the host where it has a switch, or it would bring the banner back after a rest.
void PizzaActivity::Play::ShowBanner(bool isShown) {
    if (game_.adbannerControlCallback)
        game_.adbannerControlCallback(isShown);
    else if (game_.isAdBannerAllowed())
        isShown ? game_.gameInfo().ShowAdBanner() : game_.gameInfo().HideAdBanner();
}

// Called once the dough is chosen, on the way back and from Stop, so Resume can run more than once
// in a visit.
void PizzaActivity::Play::RestartInterstitialClock() {
    if (AdWrapperInterface* const ads = game_.gameInfo().adWrapper())
        ads->Resume();
}

}   // namespace Brastel
