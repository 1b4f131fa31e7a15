/*
 * Builds the bathroom and holds what the phases share: the strip of cards, the Go button, the tool
 * in hand, the hint and the tool sounds. A tap on a card reaches the handler named in its Strip;
 * when that phase is finished, AddDoneBtn notes it in currentPhase_, and DoneBtnClicked clears up
 * and starts the one after it. Start leads straight into the choice of a tub, and End undoes what
 * outlives the scene on the lamb, which is handed on to be dressed.
 */
#include "Brastel/Animation/Games/Care/AnimalWasher/Bath/BathScene.h"

namespace Brastel::PetCare {
namespace {

constexpr double BAND_HEIGHT = 0.15;   // of the stage's

}   // namespace

BathScene::BathScene(GamePlay& play, Pet animal) : MiniSceneInterface(play), animal_(std::move(animal)) {}

void BathScene::Start() {
    context().HideAdBanner();
    play_.activity().ReportStartEvent();
    // Prices and coin counter have to be in place before InitSelector passes its cards to
    // costManger_.
    costManger_.Parse();
    costManger_.coinsCounter = play_.coinsCounter();

    const Rectangle drawer = AddBackgroundObjects();
    const Ref<Image> band = AddPicture("banner", {0, bandTop() * play_.stageHeight()});
    band->SetWidth(play_.stageWidth());
    band->SetHeight(BAND_HEIGHT * play_.stageHeight());
    // Added before the tub, which then covers the lamb's lower part.
    AddChild(animal_.sprite());
    tub_ = AddPicture("bathtub_01");
    tub_->SetTouchable(false);
    // The tub is centred, with its water line level with the middle of the drawers.
    tub_->SetPosition({(play_.stageWidth() - tub_->width()) / 2, drawer.center().y - TUB_WATER_LINE * tub_->height()});
    // For a tub 409 high at y 500 and a lamb 300 high, y is 500 + 365 - 315 = 550, so the lamb
    // ends at 850, inside the tub.
    animal_->SetPosition({(play_.stageWidth() - animal_->width()) / 2,
                          tub_->y() + 365.0 / 409 * tub_->height() - 1.05 * animal_->height()});
    // Measured before dirty_idle starts, so that the lamb's movements do not shift the washing
    // area or the reach of the shower.
    animalPlace_ = animal_->Bounds(this);
    animal_.Play("dirty_idle");
    InitSelector(
        {.prefix = "bathtub", .onSelected = &BathScene::BathtubSelected, .cardsPerPage = 3, .badgeWidth = 0.6});
    ReportPhase("bathtub_select");
}

// ---- the room ----

Rectangle BathScene::AddBackgroundObjects() {
    const double drawerTop = 660 * play_.scaleY();
    const Ref<Image> toy = AddPicture("toy_4");
    // The places build on one another: the toy stands on the drawers, the shelf is placed from the
    // toy, and the window ends level with the shelf's lower edge.
    toy->SetY(drawerTop - toy->height());
    const Ref<Image> shelf = AddPicture("shelf");
    shelf->SetPosition({30 * play_.scaleX(), toy->y() - shelf->height()});
    shelf->SetScale(0.9 * shelf->scale());
    const Rectangle window = AddWindow(shelf->y() + shelf->height());
    const Ref<Image> drawer = AddPicture("drawer", {0, drawerTop});

    doneBtn_ = AddPicture("go_btn");
    doneBtn_->SetPosition({window.right() - doneBtn_->width(), window.bottom() + 0.5 * doneBtn_->height()});
    // With the pivot in the middle, the pulse in AddDoneBtn swells about the button's centre.
    doneBtn_->AlignPivot(0.5, 0.5);
    doneBtn_->SetVisible(false);
    play_.OnTap(doneBtn_, [this] { DoneBtnClicked(); });
    return drawer->Bounds(this);
}

Rectangle BathScene::AddWindow(double bottom) {
    const Ref<SkeldaSprite> window = play_.NewFigure(files_.figures, "window");
    window->SetScale(play_.scale());
    window->SetPosition({play_.stageWidth() - 1.1 * window->width(), bottom - window->height()});
    AddChild(window);
    // Held weakly, because the window's own handlers keep this callback and a strong reference
    // would keep the window alive through itself.
    const Callback playOnce = [window = Weak<SkeldaSprite>(window)] {
        if (window)
            window->PlayAnimation("", 1);
    };
    play_.OnTap(window, playOnce);
    // Each end of the animation asks for the next run a second later; the direct call below sets
    // this going.
    window->AnimationOnComplete([this, playOnce] { clock().DelayCall(playOnce, 1); });
    playOnce();
    return window->Bounds(this);
}

// ---- the strip of things to choose from ----

double BathScene::bandTop() const {
    // A share of the stage's height: a banner of 60 on a stage of 1200 gives 1 - 0.15 - 0.05 =
    // 0.8.
    return 1 - BAND_HEIGHT - context().currentBannerHeight() / play_.stageHeight();
}

void BathScene::InitSelector(const Strip& strip) {
    const auto cards = std::make_shared<CardsGrid::Cards>();
    for (const Ref<Image>& picture : files_.pictures.getImages(strip.prefix)) {
        const auto card = Create<Container>();
        // The name is how choose finds the picture again, as the handlers get a new image made
        // from it.
        card->SetName(picture->name());
        card->AddChild(picture);
        cards->push_back(card);
    }
    const auto choose = [this, onSelected = strip.onSelected](DisplayObject& card) {
        // Taps on a card of a strip that was replaced or has slid away are dropped.
        if (selector_ && selector_->Contains(card))
            (this->*onSelected)(*NewImage(card.name()));
    };
    if (selector_)
        selector_->RemoveFromParent();
    selector_ = Create<CardsGrid>(cards, CardsGrid::Layout{.height = BAND_HEIGHT,
                                                           .startingY = bandTop(),
                                                           .rows = 1,
                                                           .columns = strip.cardsPerPage,
                                                           .margin = strip.margin,
                                                           .slideTime = 0.3,
                                                           .partial = 0.3,
                                                           .onTap = choose});
    selector_->SetName("selector");
    selector_->AlignLeftOnFirstPage = strip.isAlignedLeft;
    selector_->AlignRightOnLastPage = true;
    AddChild(selector_);
    // The cast holds because the cards were made as Containers above. The tap tracker goes along
    // with its card to the cost manager.
    for (const auto& [name, tap] : selector_->clickTrackers())
        costManger_.AddCost(name, static_cast<Container&>(*tap->TrackedObject()), {tap.get()},
                            *files_.pictures.main.Atlas(), strip.badgeWidth);

    hint_.Stop();
    // Needs at least one picture with the prefix, and the strip already added, since the place is
    // asked for on the stage.
    const Point first = cards->at(0)->StageBounds().center();
    if (strip.hasHint)
        HintManager::ShowClickHint(hint_, first + Point{hint_.HintWidth() / 2, 0});
}

void BathScene::SlideSelectorAway(Callback onGone) {
    // During the slide selector_ still holds the strip and taps get through; ShowerSelected and
    // HairDryerSelected ignore them once their phase is done. It is emptied before onGone runs, so
    // that onGone may put out another.
    clock().Animate(*selector_, 1).X(1.1 * play_.stageWidth()).OnComplete([this, onGone = std::move(onGone)]() mutable {
        std::exchange(selector_, nullptr)->RemoveFromParent();
        CallOnce(onGone);
    });
}

// ---- the Go button ----

void BathScene::AddDoneBtn(Phase phase) {
    // The soap's moves call this again and again after the end. Only the first call for a phase
    // gets past here; otherwise sounds and endless tweens would pile up.
    if (std::exchange(currentPhase_, phase) == phase)
        return;
    doneBtn_->SetVisible(true);
    BringToFront(*doneBtn_);
    clock().Animate(*doneBtn_, 0.5, EaseIn).ScaleTo(1.2 * doneBtn_->scale()).Repeat(Tween::ENDLESS).Reverse();
    PlaySound("success");
}

void BathScene::DoneBtnClicked() {
    if (!doneBtn_->visible())
        return;
    doneBtn_->SetVisible(false);
    clock().RemoveTweensOf(*doneBtn_);
    // A resume still pending would play the old phase's animation over the next one.
    clock().CancelCall(resume_);
    PutToolAway();
    // currentPhase_ names the phase just finished, so SOAPING starts the shower.
    switch (currentPhase_) {
        case Phase::NONE:
            return;
        case Phase::BATH_SELECTION:
            StartSoap();
            return ReportPhase("soap");
        case Phase::SOAPING:
            StartShower();
            return ReportPhase("shower");
        case Phase::SHOWERING:
            StartDrying();
            return ReportPhase("drying");
        case Phase::DRYING:
            FinishScene();
            return ReportPhase("dress");
    }
}

// ---- the lamb and the tools ----

Pet::Motion BathScene::PlayAnimationThenResume(const std::string& firstAnimation, const std::string& secondAnimation) {
    const Pet::Motion first = animal_.PlayOnce(firstAnimation);
    // An older resume would cut the animation just started short.
    clock().CancelCall(resume_);
    resume_ = clock().DelayCall([this, secondAnimation] { animal_.Play(secondAnimation); }, first->totalSeconds());
    return first;
}

void BathScene::PlayToolSound(const std::string& soundName) {
    // Moves come far faster than the sound lasts. The entry stays until the sound ends, so it does
    // not overlap itself.
    if (!toolSounds_.contains(soundName))
        toolSounds_[soundName] = play_.sounds().Play(
            files_.sounds.at(soundName), soundEnds_.Bind([this, soundName] { toolSounds_.erase(soundName); }));
}

/// It waits at the right end of the tub, so many of its own heights above it.
void BathScene::HandTool(const Image& choice, double liftedBy, DragDropTracker& drag) {
    // Also stops both trackers, so at most one tool is out and followed.
    PutToolAway();
    tool_ = AddPicture(choice.name());
    // Soap with liftedBy 1.1, 100 high, at a tub at y 500 starts at y 390; a dryer with 0 starts
    // level with the tub's top.
    tool_->SetPosition({tub_->x() + tub_->width() - tool_->width(), tub_->y() - liftedBy * tool_->height()});
    if (doneBtn_->visible())
        BringToFront(*doneBtn_);
    drag.StartTracking(tool_);
    ShowToolHint();
}

void BathScene::PutToolAway() {
    // May be called with no tool out, as DoneBtnClicked and End do.
    soapDrag_.StopTracking();
    dryerDrag_.StopTracking();
    if (tool_)
        std::exchange(tool_, nullptr)->RemoveFromParent();
}

void BathScene::ShowToolHint() {
    hint_.Stop();
    if (!needsToolHint_)
        return;
    // From here on tool_ has to be set, so callers ask for the hint before they put the tool away.
    const Point hand{hint_.HintWidth(), hint_.HintHeight()};
    const Point wool{animalPlace_.center().x + hand.x / 4, animalPlace_.y + animalPlace_.height / 4 + hand.y / 2};
    HintManager::ShowMoveHint(hint_, tool_->StageBounds().center() + hand * 0.5, wool, 1, 3);
}

void BathScene::End() {
    PutToolAway();
    showerDrag_.StopTracking();
    hint_.Stop();
    // Released before the channels stop, so that no end callback erases from toolSounds_
    // meanwhile; the exchange empties the map before the loop.
    soundEnds_.Release();
    for (const auto& [name, channel] : std::exchange(toolSounds_, {}))
        channel->Stop();
    animal_->StopAnimation();
    // The drops hang on the lamb, not on this scene, and would otherwise go with it to the next
    // one.
    drops_->RemoveFromParent();
    MiniSceneInterface::End();
}

}   // namespace Brastel::PetCare
