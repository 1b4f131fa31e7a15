/*
 * Ties a strip of clothes to a row of hangers and calls back once when as many clothes hang as the
 * strip received.
 */
#pragma once

#include "Brastel/Animation/Games/Care/Laundry/LaundryPhase.h"
#include "Brastel/Animation/Games/Care/Pegs.h"
#include "Brastel/Controls/DetachableScrollContainer.h"

namespace Brastel {

/// The ironed clothes lie in a strip, and each finds a hanger in the closet.
class ClosetPhase : public LaundryPhase {
public:
    ClosetPhase(const LaundryDay& day, const LaundryLoad& load, Callback onAllHung);
    ~ClosetPhase() override { closetScroll_->RemoveEventsListners(); }

private:
    void FillStrip(const LaundryLoad& load);
    void PlaceOnlooker() const;
    void ShowClosetHint();
    void Drop(DisplayObject& cloth);

    Callback onAllHung_;
    // The prefixes spare clothes_hanger, which has to be seen from the start.
    LaundryLayer closet_{day_.visit, files_.closet, *scene_, {"cl_", "clo_"}};
    // Names and places come from the same prefix in the same order, so one index fits both.
    const std::vector<std::string> hangerNames_ = files_.closet.Names("clothes_hanger");
    Pegs hangers_{files_.closet.Places("clothes_hanger"), 0.1};
    Ref<DetachableScrollContainer> closetScroll_;
    std::size_t clothCount_ = 0;
    std::size_t closetHangedClothes_ = 0;
};

}   // namespace Brastel
