/*
 * Lets the child drag pieces from the plates onto the sauce. Each plate has its own tracker: a
 * drag names and sizes the piece, and its release hands the tracker the next variant and looks for
 * a drop with room. A piece that finds one becomes part of the pizza and changes that drop's tag;
 * otherwise it flies back and is removed. The drops belong to the caller and must outlive this
 * object.
 */
#include "Brastel/Animation/Games/Cooking/Pizza/PizzaToppings.h"

#include "Brastel/Animation/Games/Cooking/Pizza/PizzaRules.h"
#include "Brastel/Utils/Utils.h"

namespace Brastel {
namespace {

constexpr double RETURN_SECONDS = 0.3;

}   // namespace

// The callbacks keep the addresses of the plate and of its owner, so neither may be copied or
// moved afterwards. That is why the plates live in a list, which leaves its elements in place as
// it grows.
PizzaToppings::Plate::Plate(PizzaToppings& toppings)
    : tracker([this, &toppings](Image& piece, DragDropImageTracker&,
                                DisplayObject& source) { toppings.OnTopDrag(*this, piece, source); },
              [this, &toppings](Image& piece) { toppings.OnTopDrop(*this, piece); }, nullptr) {}

PizzaToppings::PizzaToppings(Visit& visit, Container& pizza, const std::vector<Ref<Image>>& drops, double pieceScale)
    : visit_(visit), pizza_(pizza), drops_(drops), pieceScale_(pieceScale) {}

PizzaToppings::~PizzaToppings() {
    for (Plate& plate : plates_)
        if (const Ref<Image> piece = plate.dragged.Lock())
            piece->RemoveFromParent();
}

void PizzaToppings::AddPlate(const Ref<DisplayObject>& source, std::vector<Ref<Texture>> variants) {
    // Both front() and the remainder in OnTopDrop need at least one variant.
    if (variants.empty())
        return;
    Plate& plate = plates_.emplace_back(*this);
    plate.variants = std::move(variants);
    plate.tracker.StartTracking(source, Create<Image>(plate.variants.front()), Ref(visit_.screen()));
}

void PizzaToppings::OnTopDrag(Plate& plate, Image& piece, const DisplayObject& source) {
    // The piece takes its plate's name, by which the rules tell cheese from the rest and which
    // ends up in the drop's tag.
    piece.SetName(source.name());
    piece.SetTouchable(false);   // a second finger cannot take it away
    piece.SetScale(pieceScale_);
    Utils::CenterAt(piece, plate.tracker.TouchStartPoint());
    // Read after scaling and centring, so that a refused piece flies back to where the drag began.
    plate.returnPoint = piece.position();
    plate.dragged = piece;
}

void PizzaToppings::OnTopDrop(Plate& plate, Image& piece) {
    // From here on the piece belongs to the pizza or to its flight back, and the destructor must
    // not remove it.
    plate.dragged = nullptr;
    // Three variants come as 0, 1, 2 and 0 again; a single one repeats.
    plate.current = (plate.current + 1) % plate.variants.size();
    plate.tracker.StartTracking(nullptr, Create<Image>(plate.variants[plate.current]));

    // Built afresh at each release, as tags change with every landing. The order is that of
    // drops_, so the index found is valid there too, and all boxes are in stage coordinates.
    std::vector<PizzaRules::Drop> drops;
    for (const Ref<Image>& drop : drops_)
        drops.push_back({drop->StageBounds(), drop->name()});
    if (const auto best = PizzaRules::DropFor(drops, piece.StageBounds(), piece.name()))
        return Land(piece, *drops_[*best]);
    visit_.animator()
        .Animate(piece, RETURN_SECONDS)
        .MoveTo(plate.returnPoint.x, plate.returnPoint.y)
        .OnComplete([&piece] { piece.RemoveFromParent(); });
}

void PizzaToppings::Land(Image& piece, Image& drop) {
    drop.SetName(PizzaRules::TagWith(drop.name(), piece.name()));
    // Cheese goes right above the last drop, and so beneath pieces that landed earlier; the others
    // go on top.
    if (piece.name() == PizzaRules::CHEESE_PLATE)
        pizza_.AddAbove(Ref(piece), *drops_.back());
    else
        pizza_.AddChild(Ref(piece));
    // Centred after the change of parent, because the position now counts in the pizza's
    // coordinates.
    Utils::CenterAt(piece, drop.Bounds(&pizza_).center());
    if (onLanded)
        onLanded();
}

}   // namespace Brastel
