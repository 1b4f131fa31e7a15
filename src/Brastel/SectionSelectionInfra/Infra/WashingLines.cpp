/*
 * Tilts cards about a point near their top edge, puts a picture of a line behind each row, and
 * lets the cards swing when the page turns. A card's place in SectionsInfo decides its resting
 * tilt, so TiltCards and SwingCards agree on where it comes to rest. The lines belong to the
 * stage; this class holds weak references, just enough to take them down again.
 */
#include "Brastel/SectionSelectionInfra/Infra/WashingLines.h"

#include "Brastel/Utils/Utils.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"

namespace Brastel {
namespace {

constexpr double TILTS[] = {-1.5, 1, 1.5, 1, -1.2, 0.8, -1, 1.4, -1.4};   // degrees
constexpr double PEG_HEIGHT = 0.06;                                       // of the card's, from its top
constexpr double SWING = 3;                                               // degrees
constexpr double SWING_SECONDS = 0.7;
constexpr double LINE_BELOW_CARD_TOP = 0.07;   // of the card's height, at the pegs

// The nine tilts repeat: place 10 takes entry 1, which is 1 degree.
double TiltOf(std::uint32_t place) {
    return Utils::deg2rad(TILTS[place % std::size(TILTS)]);
}

}   // namespace

void WashingLines::TiltCards() {
    for (std::uint32_t place = 0; place < cards_.numSections(); ++place) {
        Container& card = *cards_.SectionByIndex(place).sprite();
        // The pivot is what the card turns about, so it has to sit at the peg for SwingCards to
        // look right.
        card.AlignPivot(0.5, PEG_HEIGHT);
        card.SetRotation(TiltOf(place));
    }
}

void WashingLines::Hang(const Ref<Texture>& line, CardsGrid& grid) {
    TakeDown();
    if (!line)
        return;
    Stage& stage = *grid.stage();
    const std::uint32_t columns = grid_.gridSize() / grid_.numRows();
    // Visits the first card of each row on the first page: with 3 columns and 5 cards, places 0
    // and 3. A row without cards gets no line.
    for (std::uint32_t place = 0; place < std::min(grid_.gridSize(), cards_.numSections()); place += columns) {
        const Rectangle card = cards_.SectionByIndex(place).sprite()->StageBounds();
        const auto image = Create<Image>(line);
        image->SetTouchable(false);
        image->SetWidth(stage.width());
        // Setting the width changed the horizontal scale alone; the vertical one follows to keep
        // the proportions, and the height used below depends on it.
        image->SetScaleY(image->scaleX());
        // The bottom edge of the picture meets the pegs: for a card at y 200 that is 100 high, it
        // lies at 207.
        image->SetY(card.y + card.height * LINE_BELOW_CARD_TOP - image->height());
        stage.AddBelow(image, grid);
        lines_.emplace_back(*image);
    }
}

void WashingLines::SwingCards(std::uint32_t page) {
    // The exchange also remembers the page, even if the loop then returns early, so the next turn
    // is compared with the right one.
    const bool isNext = page > std::exchange(shownPage_, page);
    // The last page may be short: with 9 to a page and 10 cards, page 1 ends at 10, not at 18.
    const std::uint32_t end = std::min((page + 1) * grid_.gridSize(), cards_.numSections());
    for (std::uint32_t place = page * grid_.gridSize(); place < end; ++place) {
        DisplayObject& card = *cards_.SectionByIndex(place).sprite();
        if (!card.stage())
            return;   // the scene is being built
        // A swing that is still running would go on setting the rotation against the new one. The
        // new one starts from the resting tilt, not from wherever the old one had got to: place 0
        // goes from -4.5 to -1.5 degrees on a forward turn.
        CentralAnimator().RemoveTweensOf(card);
        card.SetRotation(TiltOf(place) + Utils::deg2rad(isNext ? -SWING : SWING));
        CentralAnimator().Animate(card, SWING_SECONDS, EaseOutElastic).Rotation(TiltOf(place));
    }
}

void WashingLines::TakeDown() {
    // The list is emptied first, so a second call finds nothing to do. A line that is already gone
    // fails to lock and is skipped.
    for (const Weak<Image>& line : std::exchange(lines_, {}))
        if (const Ref<Image> image = line.Lock())
            image->RemoveFromParent();
}

}   // namespace Brastel
