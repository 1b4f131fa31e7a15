/*
 * Lets the child drag a shuffled heap of clothes into two baskets, one for each kind, and then
 * pick a basket with a tap. Each cloth calls back into PointAtBasketOf and Drop; a hit in Drop is
 * noted in the cloth's Side and sent flying, and Land puts it into the basket. Once the two sides
 * together hold as many clothes as the heap had, OfferBaskets turns the taps on. Choose then
 * passes the load, its basket and the detergent pictures to onChosen_, which is emptied so that
 * one choice counts.
 */
#include "Brastel/Animation/Games/Care/Laundry/SortingPhase.h"

#include "Brastel/Utils/Utils.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr double SORTED_SCALE = 0.6;
constexpr double SORTING_FLIGHT_SECONDS = 0.2;
constexpr double WINDOW_SILL = 0.905;   // of the window's height

}   // namespace

SortingPhase::SortingPhase(const LaundryDay& day, std::function<void(const Choice&)> onChosen)
    : LaundryPhase(day), onChosen_(std::move(onChosen)) {
    arrow_->AlignPivot(0.5, 0.5);
    HeapUpClothes();
    heap_.PopIn();
    baskets_.PopIn();
    const Rectangle both = white_.basket->place().Union(coloured_.basket->place());
    day.onlooker.StandAt({both.center().x, both.y + 0.62 * both.height}, scale_, 1);
}

// Runs while lift_ is initialised, so it may use the base class but none of the layers declared
// below lift_. With a stage 1000 high, a banner of 100 and a layout that ends at 950, 50 are
// covered and everything is raised by 50.
double SortingPhase::LiftAboveBanner() const {
    const double banner = day_.visit.activity().bannerHeight();
    const double covered = files_.sorting.bottom() - (day_.visit.stageHeight() - banner);
    return banner > 0 && covered > 0 ? std::floor(covered) : 0;
}

double SortingPhase::GuidesGround() const {
    if (std::ranges::count(files_.sorting.names(), "window") == 0)
        return files_.sorting.bottom() - lift_;
    // The layout's places are not lifted, so lift_ is taken off here. A window at y 100 that is
    // 400 high gives 100 + 362 - lift_.
    const Rectangle window = files_.sorting.Place("window");
    return window.y + WINDOW_SILL * window.height - lift_;
}

// Called by the initialisers of white_ and coloured_, so baskets_ must be declared above them.
SortingPhase::Side SortingPhase::NewSide(ClothKind kind) {
    const auto basket =
        Create<LaundryBasket>(baskets_, kind, files_.home.Picture("full_basket_mask"), LaundryBasket::MaskOn::BACK);
    scene_->AddChild(basket);
    return {basket};
}

void SortingPhase::HeapUpClothes() {
    std::vector<std::string> names;
    for (const char* kind : {"cl_", "clo_"}) {
        const std::vector<std::string> dealt = DealClothes(files_.sorting.Names(kind));
        if (dealt.empty())
            throw std::invalid_argument("The laundry has no clothes named " + std::string(kind) + "… to sort");
        names.insert(names.end(), dealt.begin(), dealt.end());
    }
    // Both kinds are shuffled together, so white and coloured clothes lie mixed in the heap.
    for (const std::string& name : Utils::Shuffle(names)) {
        scene_->AddChild(heap_[name]);
        // A std::list keeps its elements where they are, so a cloth's address holds while more are
        // added.
        clothes_.emplace_back(
            heap_[name], *scene_, *clock_, [this](LaundryCloth& cloth) { PointAtBasketOf(cloth); },
            [this](LaundryCloth& cloth) { Drop(cloth); });
        clothes_.back().StartTweenClotheColor();
    }
}

void SortingPhase::PointAtBasketOf(const LaundryCloth& cloth) {
    const Rectangle basket = SideOf(KindOfCloth(cloth.name())).basket->place();
    arrow_->SetPosition({basket.center().x, basket.y - arrow_->height()});
    arrow_->SetVisible(true);
    scene_->AddChild(arrow_);
    clock_->RemoveTweensOf(*arrow_);
    // The pivot is the arrow's middle. Over a basket at y 500, an arrow 80 high swings between 420
    // and 460, where its lower edge meets the rim.
    clock_->Animate(*arrow_, 1).Y(arrow_->y() + arrow_->height() / 2).Repeat(Tween::ENDLESS).Reverse();
}

void SortingPhase::Drop(LaundryCloth& cloth) {
    arrow_->SetVisible(false);
    clock_->RemoveTweensOf(*arrow_);
    Side& side = SideOf(KindOfCloth(cloth.name()));
    const Rectangle basket = side.basket->place();
    // Touching the basket is enough, but just the one for the cloth's own kind is tested, so the
    // other one counts as a miss.
    if (!basket.Intersects(cloth.bounds())) {
        PlayIncorrectDrop();
        cloth.StartTweenClotheColor();
        return cloth.GoBack(*scene_);
    }
    PlayCorrectDrop();
    cloth.SetDraggable(false);
    const Sorted sorted{
        cloth.image(),
        {basket.x + RandomBetween(0.5, 0.7) * basket.width, basket.y + RandomBetween(0.6, 0.8) * basket.height}};
    // Counted when dropped and not when landed, so the baskets may be offered while the last cloth
    // is in the air.
    side.clothes.push_back(sorted);
    clock_->Animate(*sorted.cloth, SORTING_FLIGHT_SECONDS)
        .ScaleTo(SORTED_SCALE * scale_)
        .MoveTo(sorted.place.x, sorted.place.y)
        .OnComplete([this, &side, sorted] { Land(side, sorted); });
    if (white_.clothes.size() + coloured_.clothes.size() == clothes_.size())
        OfferBaskets();
}

// Sets the final state outright instead of relying on the flight, so Choose can call it again for
// clothes that have already landed.
void SortingPhase::Land(const Side& side, const Sorted& sorted) {
    clock_->RemoveTweensOf(*sorted.cloth);
    sorted.cloth->SetScale(SORTED_SCALE * scale_);
    sorted.cloth->SetPosition(sorted.place);
    side.basket->content()->AddChild(sorted.cloth);
}

void SortingPhase::OfferBaskets() {
    for (const ClothKind kind : {ClothKind::WHITE_CLOTH, ClothKind::COLOURED_CLOTH})
        day_.visit.OnTap(SideOf(kind).basket->front(), Callback(callbacks_.Bind([this, kind] { Choose(kind); })));
    // The hint points at one basket by chance; either may be chosen.
    ShowClickHint((RandomChance(0.5) ? white_ : coloured_).basket->HintPoint());
}

void SortingPhase::Choose(ClothKind kind) {
    if (!onChosen_)
        return;   // another finger was quicker
    StopHandHint();
    for (const Side* side : {&white_, &coloured_}) {
        for (const Sorted& sorted : side->clothes)
            Land(*side, sorted);   // the last one may still be flying
        side->basket->front()->SetTouchable(false);
        // Both baskets leave the scene. The chosen one is handed on in the Choice below, which
        // holds a reference to it.
        side->basket->RemoveFromParent();
    }
    const std::string detergent = BasketWord(kind) + "_detergent_";
    Choice choice{{kind, {}}, SideOf(kind).basket, baskets_[detergent + "open"], baskets_[detergent + "cover"]};
    for (const Sorted& sorted : SideOf(kind).clothes)
        choice.load.clothes.push_back(sorted.cloth->name());
    std::exchange(onChosen_, nullptr)(choice);
}

}   // namespace Brastel
