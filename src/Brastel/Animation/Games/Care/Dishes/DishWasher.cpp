/*
 * Runs the washing machine round as a chain of callbacks. The constructor builds the scene and
 * stores a grey silhouette of each dish in dishesList_; PickDish then takes one silhouette from
 * the list and sends in a paw with the matching dish. A dropped dish goes to PutIntoSlot or, by
 * way of Kitchen::Drop, to DishIsBroken, and from there back to PickDish until the list is empty
 * or the lives run out. An empty list closes the door, and only then does the start button answer.
 */
#include "Brastel/Animation/Games/Care/Dishes/DishWasher.h"

#include "Brastel/Assets/IAsset.h"
#include "Brastel/Controls/Reward.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Display/Filter.h"

namespace Brastel {
namespace {

constexpr double DOOR_FRAMES_PER_SECOND = 6;
constexpr double GLOW_WIDTH = 3;   // design units
constexpr double COIN_SECONDS = 1;
constexpr std::uint32_t BUBBLE_COUNT = 10;
constexpr Point ONLOOKER_BEHIND_WASHER{240, 26};

Ref<Filter> Grey() {
    const Ref<ColorMatrixFilter> grey = Create<ColorMatrixFilter>();
    grey->AdjustSaturation(-1).Tint(0x808080).AdjustBrightness(0.3);   // or our inked dishes would be nearly black
    return grey;
}

}   // namespace

DishWasher::DishWasher(Kitchen& kitchen) : kitchen_(kitchen) {
    Container& screen = visit_.screen();
    visit_.AddBackground(kitchen.files.washerBackground.texture(), Visit::Fit::MIDDLE);
    kitchen.onlooker.StandAt(visit_.OnBackground(WASHER_ORIGIN + ONLOOKER_BEHIND_WASHER), visit_.scale(), 1);
    kitchen.AddTopControls();

    body_->SetPosition(visit_.OnBackground(WASHER_ORIGIN));
    screen.AddChild(body_);
    door_ = visit_.NewClip(kitchen.files.washerAtlas.Frames("open_"), DOOR_FRAMES_PER_SECOND);
    door_->SetLooping(false);
    door_->Stop();
    door_->SetScale(visit_.scale());
    door_->SetPosition(body_->position());
    screen.AddChild(door_);
    startButton_->SetPosition({body_->x() + 0.87 * body_->width() - startButton_->width(), body_->y()});
    screen.AddChild(startButton_);

    // The dishes are added after door_ and startButton_ and so lie above them; WahserLevelFinished
    // brings both back to the front.
    FillRacks();
    Utils::RandomizeVector(dishesList_);
    drag_.ignoresTaps = true;   // a dish that was only tapped has not fallen
    DishWasher::PickDish();
}

void DishWasher::FillRacks() {
    const double scale = visit_.scale();
    for (const auto& [texture, box, isRack] : WasherLayout()) {
        const Point corner = body_->position() + Point{box.x, box.y} * scale;
        const Ref<Image> image =
            Utils::CreateImage(atlas_.Get(texture), corner.x, corner.y, box.width * scale, box.height * scale);
        image->SetName(std::string(texture));
        visit_.screen().AddChild(image);
        // Racks keep their colours and never enter dishesList_, so no dish is asked for in their
        // place.
        if (isRack)
            continue;
        image->SetFilter(Grey());
        dishesList_.push_back(image);
    }
}

// ---- loading ----

void DishWasher::PickDish() {
    Utils::Destroy(std::exchange(hand_, nullptr).get());
    if (dishesList_.empty())
        return WahserLevelFinished();
    silhouette_ = dishesList_.back();
    dishesList_.pop_back();

    picture_ = Utils::CreateImage(silhouette_->texture(), 0, 0, silhouette_->width(), silhouette_->height());
    dish_ = Create<Container>();
    dish_->SetName("dish");
    dish_->AddChild(picture_);
    kitchen_.WidenGrip(*dish_);

    const Ref<Image> paw = atlas_.NewImage("hand");
    // The dish lines up with the right edge of the paw: a paw 300 wide and a picture 120 wide give
    // x = 180.
    dish_->SetPosition({paw->width() - picture_->width(), (paw->height() - picture_->height()) / 2});
    hand_ = Create<Container>();
    hand_->AddChild(paw);
    hand_->AddChild(dish_);
    hand_->SetPosition({-paw->width(), body_->y() + (body_->height() - paw->height()) / 2});
    visit_.screen().AddChild(hand_);
    kitchen_.Slide(*hand_, 0, [this] { StartDragingDish(); });
}

void DishWasher::StartDragingDish() {
    // Replaces the plain grey filter, so the chain has to bring Grey() along, or the shape would
    // show its colours too early.
    silhouette_->SetFilter(Create<FilterChain>(
        std::vector<Ref<Filter>>{Grey(), Create<GlowFilter>(0xFFFF00, 10, GLOW_WIDTH * visit_.scale())}));
    drag_.StartTracking(dish_);
}

void DishWasher::TakeDish() {
    // Out of hand_ first, or the dish would slide away with the paw.
    visit_.screen().AddChild(dish_);
    dish_->SetPosition(drag_.touchStartPoint - Point{picture_->width(), picture_->height()});
    kitchen_.Slide(*hand_, -hand_->width());
}

void DishWasher::DropDish() {
    drag_.StopTracking();
    if (dish_->StageBounds().Intersects(silhouette_->StageBounds()))   // as wide as a finger can hold it
        PutIntoSlot();
    else
        kitchen_.Drop(dish_, [this](bool hasLivesLeft) { DishIsBroken(hasLivesLeft); });
}

/// The silhouette is the same picture in the right place and depth: it only gets its colours.
void DishWasher::PutIntoSlot() {
    dish_->RemoveFromParent();
    silhouette_->SetFilter(nullptr);
    visit_.sounds().PlayOneOf(kitchen_.files.dishDrops);
    kitchen_.DishIsDone();
    Grant({.coins = 1}, kitchen_.coins.get(), {.from = silhouette_->position(), .picture = atlas_.Get("coin")});
    visit_.After(COIN_SECONDS, [this] { PickDish(); });
}

void DishWasher::DishIsBroken(bool hasLivesLeft) {
    silhouette_->RemoveFromParent();
    // Without lives the round is lost only while other dishes wait. If the last one breaks,
    // PickDish finds the empty list and ends the round as finished.
    hasLivesLeft || dishesList_.empty() ? PickDish() : kitchen_.ShowResults(false);
}

// ---- washing ----

void DishWasher::WahserLevelFinished() {
    visit_.screen().BringToFront(*door_);
    door_->SetOnLastFrame([this] {
        // The door was brought to the front to close over the dishes, so the button has to be
        // raised above it again.
        visit_.screen().BringToFront(*startButton_);
        HintManager::ShowClickHint(kitchen_.hint, startButton_->StageBounds().center());
        visit_.OnTap(startButton_, [this] { StartTheWasher(); });
    });
    door_->Play();
}

void DishWasher::StartTheWasher() {
    // The button stays on the screen, and a second tap would replace the bubbles that are already
    // running.
    if (bubbles_)
        return;
    kitchen_.hint.Stop();
    kitchen_.onlooker.Dance();
    bubbles_.emplace(visit_.animator(), *atlas_.Atlas(), BUBBLE_COUNT, kitchen_.coins,
                     visit_.Bind([this] { kitchen_.ShowResults(true); }));
    bubbles_->Start({0, 6, 3, 1});
}

}   // namespace Brastel
