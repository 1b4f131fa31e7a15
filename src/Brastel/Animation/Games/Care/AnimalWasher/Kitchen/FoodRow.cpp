/*
 * Shows the plates in a sliding row and carries food from them to the mouth. The constructor
 * builds the plates from the stored counts, and SlideTo must follow to start the grid and choose
 * the page. A drag runs through Grab, Carry and Drop; the Eater's answer then leads to Consume or
 * FlyBack. All movement runs on motions_, so that Grab can bring everything to rest at once.
 */
#include "Brastel/Animation/Games/Care/AnimalWasher/Kitchen/FoodRow.h"

#include "Brastel/Utils/Utils.h"

#include <algorithm>

namespace Brastel::PetCare {
namespace {

// Name of the plate and of its picture alike; the constructor skips it among the counts, or it
// would get a second plate.
constexpr const char* VIDEO_FOOD = "food_10";
constexpr double ROW_HEIGHT = 0.2;   // of the stage's
// The constructor fills up to this number with empty plates, and Consume removes no card once it
// is reached.
constexpr std::size_t FEWEST_PLATES = 3;

// With the pivot at the bottom middle, the place given is where the object's foot stands.
void StandOn(DisplayObject& object, Point place) {
    object.AlignPivot(0.5, 1);
    object.SetPosition(place);
}

}   // namespace

FoodRow::FoodRow(GamePlay& play, Eater& eater) : play_(play), eater_(eater) {
    play.animator().Add(motions_);
    // Comes first and so is page 0, where SlideTo goes when it finds nothing else.
    AddVideoPlate();
    for (const auto& [food, count] : play.statusManager().foodCounts())
        if (food != VIDEO_FOOD && play.files().pictures.Find(food))
            AddFoodPlate(food, count);
    while (plates_.size() < FEWEST_PLATES)
        OfferShop(AddPlate("empty_plate"));
    for (const Plate& plate : plates_)
        plate.card->AlignPivot(0.5, 1);

    grid_ = Create<CardsGrid>(cards_, CardsGrid::Layout{.height = ROW_HEIGHT,
                                                        .startingY = 935.0 / 1280,
                                                        .rows = 1,
                                                        .columns = 1,
                                                        .slideTime = 0.3,
                                                        .partial = 0.5,
                                                        .magnifies = true});
    grid_->scaleFactor = 0.5;
    grid_->DisableFullScreenTouchTracking();
    AddChild(grid_);
}

// Only plates with a drag tracker count, so the video and empty plates are passed over. With
// food_10, food_3 and food_5, "" gives page 1, "food_5" gives 2 and "food_7" gives 0. The plate's
// index serves as the page, which holds for a new row, before Consume has removed any card.
void FoodRow::SlideTo(const std::string& food) {
    const auto plate = std::ranges::find_if(
        plates_, [&](const Plate& each) { return each.drag && (food.empty() || each.card->name() == food); });
    grid_->SetCurrentPage(plate == plates_.end() ? 0 : std::uint32_t(std::distance(plates_.begin(), plate)));
    grid_->AddEventsListener();
    grid_->AlignCurrentPage();
}

// ---- the plates ----

FoodRow::Plate& FoodRow::AddPlate(const std::string& name) {
    const double side = ROW_HEIGHT * play_.stageHeight();
    // Taps, drags and the pulse timer keep references to this plate, so the elements of plates_
    // must stay where they are as more are added.
    Plate& plate = plates_.emplace_back();
    plate.card->SetName(name);
    // The invisible square gives a card its full size, whatever the size of dish and food; on a
    // stage 1280 high it is 256.
    plate.card->AddChild(Create<Quad>(side, side)).SetAlpha(0);
    plate.dish = play_.files().pictures.getImage("plate");
    StandOn(*plate.dish, {side / 2, side});
    plate.card->AddChild(plate.dish);

    const DisplayObject& label = plate.badge->AddChild(play_.files().pictures.getImage("count_quad"));
    plate.badge->SetName("countSprite");
    plate.badge->SetPosition({(side - label.width()) / 2, side});
    // Hidden until ShowCount finds something to count, so video and empty plates show no number.
    plate.badge->SetAlpha(0);
    plate.card->AddChild(plate.badge);
    cards_->push_back(plate.card);
    return plate;
}

void FoodRow::AddVideoPlate() {
    Plate& plate = AddPlate(VIDEO_FOOD);
    plate.food = PutFood(plate);
    plate.food->SetY(plate.dish->y() - plate.dish->height() / 4);
    play_.OnTap(plate.food, [this] { eater_.VideoPlateTapped(); });
    // One pulse lasts 0.3 + 1.2 = 1.5 seconds and is over well before the next begins.
    pulseTimer_ = Create<Repeat>(4, [this, &plate] { Pulse(*plate.food); });
    play_.animator().Add(pulseTimer_);
}

void FoodRow::Pulse(Image& offer) {
    motions_->Animate(offer, 0.3).ScaleTo(0.85 * play_.scale());
    motions_->Animate(offer, 1.2, EaseOutElastic).Delay(0.3).ScaleTo(play_.scale());
}

void FoodRow::AddFoodPlate(const std::string& food, std::uint32_t count) {
    Plate& plate = AddPlate(food);
    plate.count = Create<NumberSprite>(play_.files().pictures.food.Frames("s_"));
    plate.count->SetName("foodCount");
    plate.badge->AddChild(plate.count);
    ShowCount(plate, count);
    plate.drag = std::make_unique<DragDropTracker>(
        [this, &plate](DisplayObject&, DragDropTracker&, const Touch* touch) { Grab(plate, *touch); },
        [this, &plate] { Drop(plate); },
        [this, &plate](DisplayObject&, DragDropTracker&, const Touch* touch) { Carry(plate, *touch); });
    // Carry places the food itself, because it must stay on its plate until it is lifted.
    plate.drag->disableLocationUpdate = true;
    // Must come last, since it starts the tracker made above.
    Serve(plate);
}

void FoodRow::ShowCount(Plate& plate, std::uint32_t count) const {
    const Rectangle label = plate.badge->ChildAt(0)->Bounds(plate.badge.get());
    plate.badge->SetAlpha(count > 0 ? 1 : 0);
    plate.count->UpdateSprite(std::to_string(count));
    plate.count->SetScale(std::min(play_.scale(), 0.85 * label.width / plate.count->width()));
    Utils::CenterAt(*plate.count, label.center());
}

Ref<Image> FoodRow::PutFood(Plate& plate) const {
    // The card's name is also the name of the food's picture.
    const Ref<Image> food = play_.files().pictures.getImage(plate.card->name());
    StandOn(*food, plate.seat());
    plate.card->AddChild(food);
    return food;
}

void FoodRow::Serve(Plate& plate) {
    plate.food = PutFood(plate);
    // Each portion is a new image, and the plate's one tracker moves on to it.
    plate.drag->StartTracking(plate.food);
}

void FoodRow::OfferShop(Plate& plate) {
    const Ref<Image> plus = play_.files().pictures.getImage("plus_food");
    plus->AlignPivot(0.5, 0.5);
    plus->SetPosition({plate.dish->x(), plate.dish->y() - plus->height()});
    plate.card->AddChild(plus);
    for (const Ref<Image>& button : {plus, plate.dish})
        play_.OnTap(button, [this] { eater_.EmptyPlateTapped(); });
}

// ---- from the plate to the mouth ----

void FoodRow::Grab(Plate& plate, const Touch& touch) {
    // The longest motion here takes 0.2 + 2.5 = 2.7 seconds, so 3 finishes them all, and the food
    // is at its seat and full size before it is measured.
    motions_->AdvanceTime(3);   // whatever still pops up, flies or wobbles comes to rest
    const Rectangle food = plate.food->OwnBounds();
    const Point finger = touch.PositionIn(*plate.food);
    // Kept within the picture: with food from 0 to 100, a finger at 110 grips it at 100.
    plate.grip = {std::clamp(finger.x, food.x, food.right()), std::clamp(finger.y, food.y, food.bottom())};
}

void FoodRow::Carry(Plate& plate, const Touch& touch) {
    // The finger must first rise by more than a tenth of the row's height, 25.6 on a stage of
    // 1280; a sideways swipe therefore lifts nothing.
    if (!plate.isLifted && plate.drag->touchStartPoint.y - touch.position.y <= 0.1 * ROW_HEIGHT * play_.stageHeight())
        return;
    if (!std::exchange(plate.isLifted, true)) {
        grid_->ManageTouch(true);
        // Done once on lifting; from then on, setting the position to the finger's keeps the
        // gripped point under it.
        plate.food->MovePivotTo(plate.grip);
    }
    plate.food->SetPosition(touch.PositionIn(*plate.card));
    eater_.FoodComes();
}

void FoodRow::Drop(Plate& plate) {
    if (!stage())
        return;
    // Back from the grip to the foot, which is what plate.seat() refers to.
    plate.food->AlignPivot(0.5, 1);
    const bool wasLifted = std::exchange(plate.isLifted, false);
    // The plates are looked at when the call runs, not now, so food lifted from another plate by
    // then still counts.
    motions_->DelayCall([this] { grid_->ManageTouch(std::ranges::any_of(plates_, &Plate::isLifted)); }, 0.1);
    const std::optional<std::uint32_t> left =
        eater_.FoodDropped(plate.card->name(), wasLifted ? plate.food->StageBounds() : Rectangle());
    // Tests whether there is a value, not the number: 0 left still means eaten.
    left ? Consume(plate, *left) : FlyBack(plate);
}

void FoodRow::Consume(Plate& plate, std::uint32_t left) {
    plate.drag->StopTracking();
    const Ref<Image> eaten = std::exchange(plate.food, nullptr);
    // An empty plate leaves the row only while more than three cards remain; otherwise it stays
    // and offers the shop. Just the card goes, and the plate stays in plates_, as its own drag
    // callback is still running.
    if (left == 0 && cards_->size() > FEWEST_PLATES) {
        eaten->RemoveFromParent();
        grid_->RemoveItem(std::uint32_t(std::ranges::find(*cards_, Ref<DisplayObject>(plate.card)) - cards_->begin()));
        // If the last page has gone, the row moves to the new last one: with three pages left,
        // page 3 becomes 2.
        grid_->SetCurrentPage(std::min(grid_->GetCurrentPage(), grid_->numPages - 1));
        return grid_->AlignCurrentPage();
    }
    eaten->SetTouchable(false);
    motions_->Animate(*eaten, 0.2).ScaleTo(0).OnComplete([eaten] { eaten->RemoveFromParent(); });
    ShowCount(plate, left);
    if (left == 0)
        return OfferShop(plate);
    Serve(plate);
    // The next portion starts at the dish with no size and grows up to its seat, after the 0.2
    // seconds in which the old one shrinks away.
    plate.food->SetY(plate.dish->y());
    plate.food->SetScale(0);
    motions_->Animate(*plate.food, 2.5, EaseOutElastic).Delay(0.2).ScaleTo(play_.scale()).Y(plate.seat().y);
}

void FoodRow::FlyBack(Plate& plate) {
    const Point seat = plate.seat();
    motions_->Animate(*plate.food, 0.8, EaseInOut)
        .MoveTo(seat.x, seat.y)
        .OnUpdate([this, &plate, seat, isBack = std::make_shared<bool>(false)] {
            // Does its work once, as soon as the food is less than 5 above its seat or below it:
            // for a seat at 200, from just past 195. The flag is shared, so copies of the callback
            // see the same one.
            if (plate.food->y() <= seat.y - 5 || std::exchange(*isBack, true))
                return;
            Wobble(*plate.dish, 10);
            eater_.FoodIsBack();
        });
}

// Each swing goes the other way and is two degrees smaller: 10, -8, 6, -4, 2, and the 0 after that
// ends the chain. The start must be even, since an odd one arrives at 1, which leads to 1 again
// without end.
void FoodRow::Wobble(Image& dish, int degrees) {
    if (degrees == 0)
        return;
    motions_->Animate(dish, std::max(degrees, 0) / 80.0)
        .SkewY(Utils::deg2rad(degrees))
        .OnComplete([this, &dish, degrees] { Wobble(dish, degrees > 0 ? 2 - degrees : -2 - degrees); });
}

}   // namespace Brastel::PetCare
