/*
 * Holds what the washing step needs: the basket, bottle and cap from the sorting choice, the
 * places they must reach, and the trackers and flags that keep the steps in order. The pile's
 * tracker runs first, then the bottle's, and after that the power button counts. Members are
 * initialised in the order written here and some read earlier ones, so that order must stay.
 */
#pragma once

#include "Brastel/Animation/Games/Care/Laundry/SortingPhase.h"

namespace Brastel {

/// The pile goes into the drum and the detergent into the drawer; then the power button starts the wash.
class WashingPhase : public LaundryPhase {
public:
    WashingPhase(const LaundryDay& day, const SortingPhase::Choice& choice, Callback onWashed);

private:
    void BringBasket();
    void ShowLoadHint();
    void LiftPile();
    void DropPile();

    void CloseMachine();
    void OfferDetergent();
    void LiftBottle();
    void MoveBottle();
    void Pour();
    void PutBottleBack();
    void FillDrawer();

    void MachinePowerbuttonClicked();
    void StartTimer();

    /// It plays once, and stays on its last frame.
    Ref<Clip> PlayClip(std::vector<Ref<Texture>> frames, double framesPerSecond, Callback onLastFrame = nullptr);
    void FitInto(const std::string& place, const Ref<Clip>& clip);

    Callback onWashed_;
    const std::string kind_;
    LaundryLayer machine_{day_.visit, files_.machine, *scene_, {"machine_closed", "box", "color", "white"}};
    const Rectangle drum_ = files_.machine.Place("machine_down");
    const Rectangle drawer_ = files_.machine.Place("box_1");
    const Ref<LaundryBasket> basket_;
    const Ref<Container> pile_ = basket_->content();

    const Ref<Container> detergent_ = Create<Container>();
    const Ref<Image> bottle_;
    const Ref<Image> cap_;
    // Place and bounds are read before the constructor's body moves the bottle into detergent_.
    // PutBottleBack, the hint and the stream rely on these first values.
    const Point bottlePlace_ = bottle_->position();
    const Rectangle bottleBounds_ = bottle_->StageBounds();
    // First the opened drawer, from LiftBottle to PutBottleBack, then the clip of the drawer
    // filling up.
    Ref<Clip> openDrawer_;
    bool detergentCompleted_ = false;
    bool timerStarted_ = false;

    DragDropTracker pileTracker_{[this] { LiftPile(); }, [this] { DropPile(); }};
    // The last callback follows the drag and may pour, which stops the tracking; the middle one
    // handles a bottle let go before that.
    DragDropTracker bottleTracker_{[this] { LiftBottle(); },
                                   [this] {
                                       PutBottleBack();
                                       OfferDetergent();
                                   },
                                   [this] { MoveBottle(); }};
};

}   // namespace Brastel
