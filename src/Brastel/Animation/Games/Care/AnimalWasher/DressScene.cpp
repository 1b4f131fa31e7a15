/*
 * Lets the child dress the lamb, photograph it and gather coins, then shows the result with a
 * portrait. Start opens the dialog of category buttons; once that is loaded, ButtonsReady builds a
 * strip of cards for each kind and puts up the first one. Taps on cards change what animal_ wears,
 * and FinishLevel later reads the clothes to be saved from that same figure. The camera leads on
 * through a chain of callbacks: photographer, bubbles, FinishLevel, result dialog, portrait. These
 * callbacks hold the scene, so End stops or drops what could still call back.
 */
#include "Brastel/Animation/Games/Care/AnimalWasher/DressScene.h"

#include "Brastel/Animation/Games/Shared/Photographer.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Random.h"
#include "Platform/Display/RenderTexture.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel::PetCare {
namespace {

// A button 100 wide stands at x = -20 while its kind is not chosen, and slides to 0 when it is.
constexpr double TUCKED_AWAY = -0.2;     // of a category button's width
constexpr double PORTRAIT_WIDTH = 1.2;   // of the lamb's: room from the highest hat down to the buckle

/// "dress_hat" is the button of the hats.
std::string KindOfCategory(const std::string& category) {
    // Without an underscore find gives npos, npos + 1 wraps to 0, and the whole name is the kind.
    return category.substr(category.find('_') + 1);
}

}   // namespace

DressScene::DressScene(GamePlay& play, Pet animal) : MiniSceneInterface(play), animal_(std::move(animal)) {
    play.statusManager().BeginDressing();
}

void DressScene::Start() {
    context().ShowAdBanner();
    // Costs and counter are set before the dialog opens, because NewCard registers each card with
    // costManger_.
    costManger_.Parse();
    costManger_.coinsCounter = play_.coinsCounter();
    catSelector_.SetAtlas(files_.pictures.dress.Atlas());
    catSelector_.Init({}, {}, {}, [this](DisplayObject& button) {
        context().soundMngr().PlayClickSound();
        CategoryClicked(button);
    });
    catSelector_.ShowDialog({.onLoaded = [this] { ButtonsReady(); }, .parent = this});
}

void DressScene::ButtonsReady() {
    const AssetsPositionerInfo& places = catSelector_.DialogPositioner();
    const Ref<DisplayObject> glasses = places.GetObjectAtPosition("dress_glasses");
    // The glasses button is both the category opened first and the left edge of the lamb's room,
    // so the scene cannot be laid out without it.
    if (!glasses)
        throw std::invalid_argument("No dress_glasses in " + files_.catSelector.Path());
    AddChild(animal_.sprite());
    // The camera must exist before the first CategoryClicked, which puts the strip in relation to
    // it, and before the lamb is placed beside it.
    AddCamera();
    animal_.Play("clean_idle");
    // Measured while the button still stands where the dialog put it; the loop below tucks it
    // away.
    const double left = glasses->Bounds(this).right();
    for (const std::string& category : places.OrderedPositionNames()) {
        GenerateScroller(KindOfCategory(category));
        if (const Ref<DisplayObject> button = places.GetObjectAtPosition(category))
            button->SetX(TUCKED_AWAY * button->width());
    }
    // Puts up the first strip, whose y the floor below depends on. If there are no glasses to
    // show, currentScroller_ stays null and the stage's height stands in for it.
    CategoryClicked(*glasses);

    // On a wide screen the strip is so high that it would hide the hooves
    const double floor =
        std::min(1000 * play_.scaleY(), currentScroller_ ? currentScroller_->y() : play_.stageHeight());
    // Centred between buttons and camera: with left at 100, the camera at 600 and a lamb 300 wide,
    // x is 100 + 200 / 2 = 200. The hooves stand on the floor.
    animal_->SetPosition({left + (cameraBtn_->x() - left - animal_->width()) / 2, floor - animal_->height()});
}

/// Five and a half cards fit across the screen.
void DressScene::GenerateScroller(const std::string& kind) {
    const std::vector<Ref<Image>> items = files_.pictures.getImages(kind);
    // A kind without pictures gets no strip, and CategoryClicked then ignores its button.
    if (items.empty())
        return;
    const double gap = 20 * play_.scale();
    // The width is shared by six gaps and 5.5 cards: on a stage 720 wide with gaps of 20, a card
    // is 600 / 5.5, about 109.
    const double side = (play_.stageWidth() - 6 * gap) / 5.5;
    const auto strip = Create<ScrollContainer>(play_.stageWidth(), 1.1 * side);
    strip->SetName(kind);
    strip->SetLayout(ScrollLayout::HORIZONTAL, {.gap = gap, .before = gap, .after = gap});
    strip->SetVerticalScrolling(false);
    // A page is five cards with their gaps: the stage's width less the half card and one gap,
    // about 645 of 720.
    strip->SetPaging(true, play_.stageWidth() - side / 2 - gap);
    const Ref<Image> band = files_.pictures.dress.NewImage("banner");
    band->SetWidth(strip->width());
    band->SetHeight(strip->height());
    strip->SetBackground(band);

    // The card that takes a thing off comes first, so the first real item is child 1, as
    // ShowItemHint expects.
    strip->content().AddChild(NewCard(kind, "none_" + kind, NewImage("none"), side));
    for (const Ref<Image>& item : items) {
        // The longer side becomes 0.9 of the card: for a card of 100, a picture of 200 by 100
        // shrinks to 90 by 45.
        item->SetScale(item->scale() * 0.9 * side / std::max(item->width(), item->height()));
        strip->content().AddChild(NewCard(kind, item->name(), item, side));
    }
    scrolls_.Listen(*strip, EventType::SCROLL_START);
    selectors_[kind] = strip;
    hintEnable_.insert(kind);
}

Ref<Container> DressScene::NewCard(const std::string& kind, const std::string& name, const Ref<Image>& picture,
                                   double side) {
    const auto card = Create<Container>();
    card->SetName(name);
    const Ref<Image> frame = NewImage("pic_frame");
    frame->SetScale(frame->scale() * side / frame->width());
    card->AddChild(frame);
    card->AddChild(picture);
    Utils::CenterAt(*picture, frame->Bounds(card.get()).center());
    // cardTaps_ is a list because its elements keep their addresses as it grows; the cost manager
    // is given a pointer to this one.
    ButtonClickTracker& tap = cardTaps_.emplace_back([this, kind, name] { onClothClicked(kind, name); });
    tap.StartTracking(card);
    costManger_.AddCost(name, *card, {&tap}, *files_.pictures.dress.Atlas());
    return card;
}

void DressScene::AddCamera() {
    cameraBtn_ = AddPicture("camera");
    cameraBtn_->SetPosition({play_.stageWidth() - cameraBtn_->width() - 18 * play_.scaleX(), 640 * play_.scaleY()});
    play_.OnTap(cameraBtn_, [this] { TakePhoto(); });
}

// ---- trying things on ----

void DressScene::CategoryClicked(DisplayObject& button) {
    const auto strip = selectors_.find(KindOfCategory(button.name()));
    if (strip == selectors_.end())
        return;
    const auto slide = [this](DisplayObject& tab, double x) {
        // A slide still under way is dropped first, or two would pull the button to different
        // places.
        clock().RemoveTweensOf(tab);
        clock().Animate(tab, 0.5).X(x);
    };
    // The old button is sent away before the new one is brought in. When the same button is tapped
    // twice, the second slide thus replaces the first and it stays out.
    if (const Ref<DisplayObject> previous = std::exchange(previousSelection_, Ref(button)))
        slide(*previous, TUCKED_AWAY * previous->width());
    slide(button, 0);

    if (const Ref<ScrollContainer> previous = std::exchange(currentScroller_, strip->second))
        previous->RemoveFromParent();
    // The strip sits just above the ad banner: with a stage of 1280, a strip of 120 and a banner
    // of 90, y is 1070.
    currentScroller_->SetY(play_.stageHeight() - currentScroller_->height() - context().bannerHeight());
    AddAbove(currentScroller_, *cameraBtn_);
    itemHint_.Stop();
    // The kind is copied for the delayed call. By then another strip may be up, which ShowItemHint
    // notices because the item is no longer on the stage.
    clock().DelayCall([this, kind = strip->first] { ShowItemHint(kind); }, 1);
}

void DressScene::ShowItemHint(const std::string& kind) {
    // Child 1 exists in each strip, since GenerateScroller makes none without at least one item
    // behind the "none" card.
    const DisplayObject& firstItem = *selectors_.at(kind)->content().ChildAt(1);
    if (hintEnable_.contains(kind) && firstItem.stage() && !isPhotoTaken_)
        HintManager::ShowClickHint(itemHint_, firstItem.StageBounds().center() + Point{itemHint_.HintWidth() / 3, 0});
}

void DressScene::StripScrolled() {
    itemHint_.Stop();
    // The strip's name is its kind, as GenerateScroller set it. Having scrolled counts as having
    // looked, so no more hint for this kind.
    hintEnable_.erase(currentScroller_->name());
}

void DressScene::onClothClicked(const std::string& kind, const std::string& item) {
    itemHint_.Stop();
    const bool isNone = item == "none_" + kind;
    if (!isNone)
        hintEnable_.erase(kind);
    // A kind that the pet cannot wear ends here, after its hint has been settled.
    if (std::ranges::find(Pet::KINDS, kind) == Pet::KINDS.end())
        return;
    if (isNone)
        return animal_.TakeOff(kind);

    animal_.Wear(kind, item, files_.pictures.Find(item));
    // The set is empty once each kind has been scrolled or had something tried on; only then does
    // the hand point to the camera.
    if (hintEnable_.empty() && !isPhotoTaken_)
        HintManager::ShowClickHint(cameraHint_, cameraBtn_->StageBounds().center());
    animal_.PlayOnce(RandomChance(0.5) ? "clean_dressing_1" : "clean_dressing_2");
    animal_->AnimationOnComplete([this] { animal_.Play("clean_idle"); });
    // Taken after Wear, so that the sparkle is centred on the slot with the new thing in it.
    sparkle_->SetPosition(animal_.Slot(kind).Bounds(this).center());
    AddAbove(sparkle_, *animal_.sprite());
    sparkle_->Start(2);
    PlaySound("itemMatch");
}

// ---- the photo ----

void DressScene::TakePhoto() {
    // The flag is never reset, so one visit to this scene gives one photo; it also keeps later
    // hints from showing.
    if (std::exchange(isPhotoTaken_, true))
        return;
    context().soundMngr().PlayClickSound();
    itemHint_.Stop();
    cameraHint_.Stop();
    context().HideAdBanner();
    cameraBtn_->SetTouchable(false);
    Photographer{.picture = NewImage("camera_man")->texture(),
                 .flash = files_.flash.texture(),
                 .sound = files_.sounds.at("camera"),
                 .onFlash = [this] { context().ReportEvent("animal_washer_bath_completion"); },
                 .onGone = [this] { StartBubbles(); }}
        .Come(play_, *this);
}

void DressScene::StartBubbles() {
    blowBubbles_ = std::make_unique<BlowBubbles>(clock(), *files_.pictures.dress.Atlas(), 10, play_.coinsCounter(),
                                                 [this] { FinishLevel(); });
    blowBubbles_->Start({0, 9, 1, 0});
}

void DressScene::FinishLevel() {
    play_.sounds().PlayFeedback();
    // Must come before the dialog is shown: DevelopPortrait dresses a new figure from this saved
    // status, not from animal_.
    play_.statusManager().UpdateClothes(animal_->name(), animal_.Worn("hat"), animal_.Worn("glasses"),
                                        animal_.Worn("buckle"));
    result_.updateNumericField("coins_count", blowBubbles_->CollectedCoins());
    result_.SetAtlas(files_.pictures.feedback.Atlas());
    result_.ShowDialog([this] { DevelopPortrait(); });
    play_.activity().ReportCompletionEvent();
}

/// A popup may have a "portrait": a piece of sky, into which the lamb comes as the child has dressed it.
void DressScene::DevelopPortrait() {
    const Ref<Image> sky = As<Image>(result_.GetPositioner().GetObjectAtPosition("portrait"));
    if (!sky)
        return;
    // Two copies are needed, one as the backdrop and one as the mask that cuts the lamb off at the
    // sky's edges.
    const auto newSky = [&] { return Utils::CreateImage(sky->texture(), 0, 0, sky->width(), sky->height()); };
    const Pet sitter = play_.UpdateAnimal(play_.NewPet(1));
    sitter->PlayAnimation("clean_idle");
    // With a sky 240 wide the lamb becomes 240 / 1.2 = 200 wide, which leaves 20 on either side.
    sitter->SetScale(sitter->scale() * sky->width() / (PORTRAIT_WIDTH * sitter->width()));
    sitter->SetX((sky->width() - sitter->width()) / 2);

    const auto view = Create<Container>();
    view->AddChild(newSky());
    view->AddChild(sitter.sprite());
    view->SetMask(newSky());
    const auto portrait = Create<RenderTexture>(sky->width(), sky->height());
    // Drawn once into a texture, so the portrait is a still picture and the figure is not needed
    // afterwards.
    portrait->DrawObject(*view);
    sky->SetTexture(portrait);
}

void DressScene::End() {
    itemHint_.Stop();
    cameraHint_.Stop();
    cardTaps_.clear();   // or a thing that was just paid for would still be put on
    blowBubbles_.reset();
    // The callback holds this scene, while the figure came from outside and may outlive it.
    animal_->AnimationOnComplete(nullptr);
    catSelector_.CloseDialog();
    MiniSceneInterface::End();
}

}   // namespace Brastel::PetCare
