/*
 * Tracks each cloth from WAITING through DRYING and DRY to GATHERED, with two drop handlers for
 * the two halves of the scene. Two counters drive it: the first opens the gathering, the second
 * ends the phase.
 */
#pragma once

#include "Brastel/Animation/Games/Care/Laundry/LaundryPhase.h"
#include "Brastel/Animation/Games/Care/Laundry/LaundryThings.h"
#include "Brastel/Animation/Games/Care/Pegs.h"

#include <list>

namespace Brastel {

/// In the garden the clothes are hung up, dry, and go back into the basket once all of them have hung.
class DryingPhase : public LaundryPhase {
public:
    DryingPhase(const LaundryDay& day, const LaundryLoad& load, Callback onGathered);

private:
    enum class State { WAITING, DRYING, DRY, GATHERED };
    struct Piece {
        State state = State::WAITING;
        // Filled in after the piece is in the list, as its callbacks hold the piece's address.
        std::optional<LaundryCloth> cloth;
        Ref<Image> check;
    };
    void ReportDryingPhase(const std::string& step) const;
    void Lift(Piece& piece);
    void BlinkWaiting(bool blinks);

    void ShowHangingHint();
    void DropOnLine(Piece& piece);
    void AddTimerToCloth(Piece& piece);
    void BecomeDry(Piece& piece);
    bool areAllHung() const { return hangedClothesCounter_ == pieces_.size(); }

    void ShowGatheringHint();
    void DropIntoBasket(Piece& piece);
    void Land(Piece& piece);

    Callback onGathered_;
    LaundryLayer garden_{day_.visit, files_.hanging, *scene_, {"cl", "check", "vapor", "white_basket", "color_basket"}};
    Ref<LaundryBasket> basket_;
    const std::vector<std::string> pegNames_ = files_.hanging.Names("hanger");
    Pegs pegs_{files_.hanging.Places("hanger"), 0.1};
    // A list doesn't move its elements, so the references in callbacks and
    // clotheForCollectingHint_ stay valid while it grows.
    std::list<Piece> pieces_;
    std::size_t hangedClothesCounter_ = 0;
    std::size_t numOfCollectedClothes_ = 0;
    // Null until a cloth dries with all of them hung.
    const Piece* clotheForCollectingHint_ = nullptr;
};

}   // namespace Brastel
