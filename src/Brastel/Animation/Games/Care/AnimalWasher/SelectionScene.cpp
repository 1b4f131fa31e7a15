/*
 * Shows the pet with a bath gauge and a food gauge, and leads on to the phase that is tapped.
 * Start reads the stored status, builds the card and points a hand at the emptier gauge. Choose
 * accepts one choice, and the next phase begins when both the happy motion and any loading are
 * over. End shuts off the taps and then lets the base class clear the screen and its clock.
 */
#include "Brastel/Animation/Games/Care/AnimalWasher/SelectionScene.h"

#include "Brastel/SceneInfra/Pages/CardsGrid.h"
#include "Platform/Device/DeviceFacts.h"

namespace Brastel::PetCare {

SelectionScene::SelectionScene(GamePlay& play)
    : MiniSceneInterface(play), animal_(play.UpdateAnimal(play.NewPet(0.7))) {}

void SelectionScene::Start() {
    // One moment serves all the sums below, so the two gauges and the comparison for the hint
    // agree with each other.
    const double now = NowMs();
    const AnimalStatus status = play_.statusManager().Status(PET_NAME);
    if (status.hasDigestedAll(now) && status.eatCount > 0)
        play_.statusManager().Update(PET_NAME, "eatCount", 0);
    const Ref<Container> foodButton = NewGaugeButton("eat", status.FoodNeed(now));
    const Ref<Container> washButton = NewGaugeButton("bath", status.WashNeed(now));

    AddWindows();
    AddCard(washButton, foodButton);
    animal_.Play(Motion("_idle"));
    petTap_.StartTracking(animal_.sprite());
    context().ShowAdBanner();
    // A lower value is an emptier gauge. With bath 30 and food 70 the hand points at the bath, and
    // so it does when both are equal. The bounds on the stage exist only after AddCard has placed
    // the buttons.
    const Container& emptier = status.WashNeed(now) <= status.FoodNeed(now) ? *washButton : *foodButton;
    HintManager::ShowClickHint(hint_, emptier.StageBounds().center());
}

// The second window mirrors the first: its right edge is as far from the right side of the stage
// as the first one's left edge is from the left.
void SelectionScene::AddWindows() {
    const Point corner{54 * play_.scaleX(), 150 * play_.scaleY()};
    const double width = AddPicture("choose_animal_window", corner)->width();
    AddPicture("choose_animal_window", {play_.stageWidth() - width - corner.x, corner.y});
}

Ref<Container> SelectionScene::NewGaugeButton(const std::string& choice, double value) {
    const auto gauge = Create<Gauge>(NewImage("red_fill"), NewImage("green_fill"), Gauge::Direction::UPWARDS);
    gauge->SetMask(NewImage(PET_NAME + "_btn"));
    gauge->SetRange(0, 100);
    gauge->SetValue(value);
    const auto button = Create<Container>();
    button->SetName(choice + "_button");
    button->AddChild(gauge);
    button->AddChild(NewImage(choice + "_empty"));
    button->SetScale(1.2);
    play_.OnTap(button, [this, choice] { Choose(choice); });
    return button;
}

// Each button is centred on its share of the carpet: on one 1000 wide, a button 200 wide starts at
// 700 for food and at 100 for the bath. The carpet comes first among the pieces, so it lies
// beneath the others.
void SelectionScene::AddCard(const Ref<Container>& washButton, const Ref<Container>& foodButton) {
    const Ref<Image> carpet = NewImage("carpet");
    carpet->SetTouchable(false);
    carpet->SetY(animal_->height() - carpet->height() / 2);
    animal_->SetX(0.5 * carpet->width() - 0.46 * animal_->width());
    foodButton->SetX(0.8 * carpet->width() - foodButton->width() / 2);
    washButton->SetX(0.2 * carpet->width() - washButton->width() / 2);
    const auto card = Create<Container>();
    for (const Ref<DisplayObject>& piece : CardsGrid::Cards{carpet, animal_.sprite(), foodButton, washButton})
        card->AddChild(piece);

    constexpr double BAND = 0.3;
    // Leaves half a band and the ad banner free below the card. With a banner of 100 on a stage
    // 1000 high, the card starts at 1 - (0.45 + 0.1) = 0.45 of the height.
    const double top = 1 - (BAND * 1.5 + context().bannerHeight() / play_.stageHeight());
    const auto grid =
        Create<CardsGrid>(std::make_shared<CardsGrid::Cards>(1, card), CardsGrid::Layout{.height = BAND,
                                                                                         .startingY = top,
                                                                                         .rows = 1,
                                                                                         .columns = 1,
                                                                                         .margin = 0.02,
                                                                                         .slideTime = 0.3,
                                                                                         .partial = 0.5,
                                                                                         .magnifies = true});
    grid->scaleFactor = 0.5;
    AddChild(grid);
}

// PlayOnce runs while the arguments are worked out, so the wave starts at once and its length
// becomes the delay before the waiting motion.
void SelectionScene::Wave() {
    clock().DelayCall([this] { animal_.Play(Motion("_waiting")); },
                      animal_.PlayOnce(Motion("_waving"))->totalSeconds());
}

void SelectionScene::Choose(const std::string& choice) {
    if (std::exchange(hasChosen_, true))
        return;
    hint_.Stop();
    petTap_.StopTracking();
    clock().Purge();   // the end of a wave would cut the joy short
    context().soundMngr().PlayClickSound();
    context().ReportEventWithParam("animal_washer_selection", choice);
    // goOn acts on its second call. One comes from the end of the happy motion, the other from the
    // loaded kitchen files, or at once for the bath, which waits for no files here. Whichever is
    // slower sets the moment.
    const Callback goOn = AfterCalls(2, [this, choice] {
        for (const char* const kind : Pet::KINDS)
            animal_.TakeOff(kind);
        choice == "bath" ? play_.StartBathPhase(animal_) : play_.StartEatPhase();
        context().ShowInterstitialAd();
    });
    choice == "bath" ? goOn() : play_.Load(files_.forTheKitchen, goOn);
    clock().DelayCall(goOn, animal_.PlayOnce(Motion("_happy"))->totalSeconds());
}

// Setting hasChosen_ makes Choose ignore a tap that still arrives. The tracking and touches must
// come off the sprite as well, since the bath goes on with the same one.
void SelectionScene::End() {
    hint_.Stop();
    hasChosen_ = true;
    petTap_.StopTracking();
    animal_->SetTouchable(false);
    MiniSceneInterface::End();
}

}   // namespace Brastel::PetCare
