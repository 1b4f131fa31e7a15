/*
 * Holds the state of one visit to the pizza game, whose steps run from the kitchen through the
 * oven to the garden. The steps share one container for the pizza, so it can be moved as a whole
 * between them. Sauce and toppings are optionals, since the sauce needs the chosen dough and the
 * toppings need the sauce's drops. Members are built from the top down, and several of them read
 * earlier ones, so their order is part of the design.
 */
#pragma once

#include "Brastel/Animation/Games/Cooking/Pizza/PizzaActivity.h"
#include "Brastel/Animation/Games/Cooking/Pizza/PizzaCook.h"
#include "Brastel/Animation/Games/Cooking/Pizza/PizzaSauce.h"
#include "Brastel/Animation/Games/Cooking/Pizza/PizzaToppings.h"
#include "Platform/Display/ParticleSystem.h"

namespace Brastel {

/// The making of one pizza. Each step is begun by the end of the one above it.
class PizzaActivity::Play : public Visit {
public:
    explicit Play(PizzaActivity& game);

private:
    void Start() override;
    void Stop() override;

    // ---- in the kitchen ----
    void OpenDoughSelection();
    void DoughTypeClicked(int dough);
    void StartTomatoSaucePhase();
    void OnPizzaToolsLayerLoadComplete();
    void StartTopsPhase();
    void OfferToppings();
    void TopsPhaseDone();
    void BackClick();

    // ---- in the oven ----
    void OpenOvenView();
    void LightTheFire();
    void StartTimer();
    void PizzaIsReady();

    // ---- in the garden ----
    void StartEatingPhase();
    void ServePizza();
    void EnablePizzaClick();
    void OnPizzaClick();
    void PizzaIsEaten();

    void MoveObject(DisplayObject& object, double x, Callback next = nullptr);
    void CarryPizzaOut(double x, Callback next);
    void ShowBanner(bool isShown);
    void RestartInterstitialClock();

    PizzaActivity& game_;
    // Must stay below game_ and above the layers: their initialisers read both while the object is
    // being built.
    const double scaleYAboveBanner_;
    PizzaLayer backgroundElementsLayer_{*this, game_.backgroundElements_, game_.atlas_, scaleY()};
    PizzaLayer doughSelectionLayer_{*this, game_.doughSelection_, game_.atlas_, scaleYAboveBanner_};
    PizzaLayer pizzaToolsLayer_{*this, game_.pizzaTools_, game_.atlas_, scaleYAboveBanner_};
    PizzaLayer platesLayer_{*this, game_.plates_, game_.atlas_, scaleYAboveBanner_};
    PizzaLayer ovenLayer_{*this, game_.oven_, game_.atlas_, scaleY()};
    PizzaLayer gardenTableLayer_{*this, game_.gardenTable_, game_.atlas_, scaleYAboveBanner_};
    PizzaCook cook_{*this, game_.figures_};

    Ref<Container> fullPizzaSprite_ = Create<Container>();   // travels, is bitten and is tapped as one
    // SauceLayout gives the square for whatever is not 2, 3 or 4, so a 0 passed on by mistake
    // would not fail but lay the square's drops.
    int selectedDough_ = 0;                                  // 1 … 4, once it is chosen
    Ref<Clip> dough_;
    Ref<DisplayObject> plate_;
    Ref<DisplayObject> peel_;
    // Build it in place with emplace: its tracker's callback holds the address of this very
    // object, which a move would leave behind. It stands before toppings_ so that it is destroyed
    // after them, as PizzaToppings keeps a reference to the vector of drops it is given.
    std::optional<PizzaSauce> sauce_;
    std::optional<PizzaToppings> toppings_;   // until the child taps "forward"

    Ref<Clip> timer_;
    Ref<ParticleSystem> fire_;
    Ref<SoundChannel> bbqSoundChannel_;

    Ref<Image> finger_;
    std::vector<Ref<DisplayObject>> pizzaMasks_;
    std::size_t currPizzaMask_ = 0;
};

}   // namespace Brastel
