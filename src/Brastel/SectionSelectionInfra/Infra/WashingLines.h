#pragma once

#include "Brastel/SectionSelectionInfra/Infra/SectionsGridInfo.h"
#include "Brastel/SectionSelectionInfra/Infra/SectionsInfo.h"

#include <vector>

namespace Brastel {

/// Makes the cards of a selection scene hang from their pegs: a little askew, a line to each row.
class WashingLines {
public:
    WashingLines(SectionsInfo& cards, const SectionsGridInfo& grid) : cards_(cards), grid_(grid) {}

    void TiltCards();   // before the grid lays them out
    /// Below the grid, which is on the stage. The lines stay where they are when a page is turned: the cards run along
    /// them. Without a picture there are none.
    void Hang(const Ref<Texture>& line, CardsGrid& grid);
    void SwingCards(std::uint32_t page);   // that comes: they lag behind their pegs when the line is pulled
    void TakeDown();

private:
    SectionsInfo& cards_;
    const SectionsGridInfo& grid_;
    std::vector<Weak<Image>> lines_;
    std::uint32_t shownPage_ = 0;
};

}   // namespace Brastel
