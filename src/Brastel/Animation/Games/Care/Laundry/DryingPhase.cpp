/*
 * Lets the clothes fall into a basket, then has them dragged onto pegs, dried by a timer and
 * dragged back. A drop is read by the piece's state: a waiting one looks for a peg, a later one
 * for the basket. Nothing can be gathered until all clothes hang, and hanging and drying overlap,
 * so both DropOnLine and BecomeDry release dry clothes for dragging, whichever comes last.
 * Landings are counted, and the last one ends the phase after a pause.
 */
#include "Brastel/Animation/Games/Care/Laundry/DryingPhase.h"

#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/Utils/Utils.h"

namespace Brastel {
namespace {

constexpr double VAPOUR_SECONDS = 2;
constexpr int VAPOUR_RISES = 3;
constexpr double GATHERING_FLIGHT_SECONDS = 0.2;
constexpr double SECONDS_AFTER_GATHERING = 1.2;

}   // namespace

DryingPhase::DryingPhase(const LaundryDay& day, const LaundryLoad& load, Callback onGathered)
    : LaundryPhase(day),
      onGathered_(std::move(onGathered)),
      basket_(Create<LaundryBasket>(garden_, load.kind, files_.home.Picture("basket_top_mask"),
                                    LaundryBasket::MaskOn::FRONT)) {
    // Every cloth must hang before any can be gathered, so no peg comes free for a second one.
    if (pegNames_.size() < load.clothes.size())
        throw std::invalid_argument("The laundry has more clothes than pegs");
    ReportStartPhase("drying");
    ReportDryingPhase("start");
    scene_->AddChild(basket_);
    for (const std::string& name : load.clothes) {
        Piece& piece = pieces_.emplace_back();
        const Ref<Image> image = garden_[ClothInState(name, "clean")];
        piece.cloth.emplace(
            image, *scene_, *clock_, [this, &piece](LaundryCloth&) { Lift(piece); },
            [this, &piece](LaundryCloth&) {
                // Drying and gathered pieces can't be dragged, so whatever isn't waiting here is
                // dry.
                piece.state == State::WAITING ? DropOnLine(piece) : DropIntoBasket(piece);
            });
        piece.cloth->FallInto(*basket_, 0.2);
    }
    garden_.PopIn();
    BlinkWaiting(true);
    HintAfter(1, [this] { ShowHangingHint(); });
    const Rectangle basket = basket_->place();
    day.onlooker.StandAt({basket.right() + 90 * scale_, basket.bottom() - 20 * scale_}, scale_, 1);
}

void DryingPhase::ReportDryingPhase(const std::string& step) const {
    day_.visit.activity().gameInfo().ReportEventWithParam("washer_drying_phase", step);
}

void DryingPhase::Lift(Piece& piece) {
    StopHandHint();
    BlinkWaiting(false);
    // The mark exists only once the cloth is dry; a drop that misses the basket shows it again.
    if (piece.check)
        piece.check->SetVisible(false);
}

void DryingPhase::BlinkWaiting(bool blinks) {
    for (Piece& piece : pieces_)
        if (piece.state == State::WAITING)
            blinks ? piece.cloth->StartTweenClotheColor() : piece.cloth->StopTweenClotheColor();
}

// ---- hanging ----

void DryingPhase::ShowHangingHint() {
    ShowMoveHint(basket_->HintPoint(), pegs_[0].center(), 2, 4);
}

void DryingPhase::DropOnLine(Piece& piece) {
    LaundryCloth& cloth = *piece.cloth;
    const std::optional<std::size_t> peg = pegs_.Take(cloth.bounds());
    if (!peg) {
        if (hangedClothesCounter_ == 0)
            ShowHangingHint();
        cloth.GoBack(*basket_->content());
        PlayIncorrectDrop();
        return BlinkWaiting(true);
    }
    if (++hangedClothesCounter_ == 1)
        ReportDryingPhase("hanged_first");
    PlayCorrectDrop();
    const Rectangle& place = pegs_[*peg];
    // For a cloth whose pivot is its middle, 200 high, on a peg at y 100 and 60 high, y is 100 +
    // 20 + 100 = 220, so its top lies at 120, a third down the peg.
    cloth.image()->SetPosition({place.center().x, place.y + place.height / 3 + cloth.image()->height() / 2});
    GiveCoins(0, 2, cloth.image()->position());
    scene_->AddChild(garden_[pegNames_[*peg]]);
    AddTimerToCloth(piece);
    BlinkWaiting(true);
    if (!areAllHung())
        return;
    ReportDryingPhase("hanged_all");
    // Clothes that dried earlier were held back until now. The one just hung is DRYING, since
    // AddTimerToCloth ran before this, and stays locked.
    for (Piece& other : pieces_)
        other.cloth->SetDraggable(other.state == State::DRY);
}

void DryingPhase::AddTimerToCloth(Piece& piece) {
    piece.state = State::DRYING;
    piece.cloth->StopTweenClotheColor();
    piece.cloth->SetDraggable(false);
    const Rectangle cloth = piece.cloth->bounds();
    // The margins of 0.3 and the width of 0.4 centre the vapour: over a cloth at x 50 and 100 wide
    // it spans 80 to 120.
    const Ref<Image> vapour =
        Utils::CreateImage(files_.hanging.Picture("vapor"), cloth.x + 0.3 * cloth.width, cloth.y, 0.4 * cloth.width);
    vapour->SetAlpha(0.85);
    vapour->SetTouchable(false);
    scene_->AddChild(vapour);
    clock_->Animate(*vapour, VAPOUR_SECONDS)
        .Y(cloth.y - cloth.height / 2)
        .Alpha(0)
        .Repeat(VAPOUR_RISES)
        .OnComplete([this, &piece, vapour] {
            vapour->RemoveFromParent();
            BecomeDry(piece);
        });
}

void DryingPhase::BecomeDry(Piece& piece) {
    piece.state = State::DRY;
    const Rectangle cloth = piece.cloth->bounds();
    const Rectangle model = files_.hanging.Place("check");
    piece.check = Utils::CreateImage(files_.hanging.Picture("check"), 0, 0, 0.6 * model.width);
    piece.check->SetTouchable(false);
    Utils::CenterAt(*piece.check, {cloth.center().x, cloth.y + model.height / 2});
    scene_->AddChild(piece.check);
    if (!areAllHung())
        return;
    piece.cloth->SetDraggable(true);
    // The cloth hung last still has to dry when all hang, so this point is surely reached, and the
    // first to reach it gives the hint.
    if (!clotheForCollectingHint_) {
        clotheForCollectingHint_ = &piece;
        ShowGatheringHint();
    }
}

// ---- gathering ----

void DryingPhase::ShowGatheringHint() {
    // A cloth that dried early can be dropped beside the basket before another has dried with all
    // hung; then no cloth is chosen for the hint yet.
    if (!clotheForCollectingHint_)
        return;
    const Rectangle cloth = clotheForCollectingHint_->cloth->bounds();
    ShowMoveHint({cloth.center().x, cloth.y + cloth.height / 5 + pegs_[0].height / 3}, basket_->place().center(), 2, 4);
}

void DryingPhase::DropIntoBasket(Piece& piece) {
    LaundryCloth& cloth = *piece.cloth;
    const Rectangle basket = basket_->place();
    if (!basket.Intersects(cloth.bounds())) {
        PlayIncorrectDrop();
        cloth.GoBack(*scene_);
        piece.check->SetVisible(true);
        scene_->AddChild(piece.check);
        if (numOfCollectedClothes_ == 0)
            ShowGatheringHint();
        return;
    }
    PlayCorrectDrop();
    piece.state = State::GATHERED;
    piece.check->RemoveFromParent();
    // Locked before the flight, so that it can't be caught in the air and dropped twice.
    cloth.SetDraggable(false);
    clock_->Animate(*cloth.image(), GATHERING_FLIGHT_SECONDS)
        .MoveTo(basket.x + RandomBetween(0.3, 0.7) * basket.width, basket.y + RandomBetween(0.4, 0.8) * basket.height)
        .OnComplete([this, &piece] { Land(piece); });
}

void DryingPhase::Land(Piece& piece) {
    basket_->content()->AddChild(piece.cloth->image());
    GiveCoins(0, 2, piece.cloth->image()->position());
    // Counting here and not at the drop keeps the phase from ending while a cloth still flies.
    if (++numOfCollectedClothes_ == 1)
        ReportDryingPhase("collected_first");
    if (numOfCollectedClothes_ < pieces_.size())
        return;
    ReportDryingPhase("collected_all");
    clock_->DelayCall([this] { CallOnce(onGathered_); }, SECONDS_AFTER_GATHERING);
}

}   // namespace Brastel
