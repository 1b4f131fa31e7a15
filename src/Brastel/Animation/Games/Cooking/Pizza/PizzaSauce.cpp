/*
 * Lays hidden drops of sauce on the dough and reveals them as the tool is dragged across. The
 * constructor creates the drops and counts them, Spread starts the drag, and every move of the
 * tool then tests the hidden drops against the nozzle. When the count reaches zero the tool
 * shrinks away and the waiting callback runs. The drops' names start as bare tags, which the
 * toppings later overwrite.
 */
#include "Brastel/Animation/Games/Cooking/Pizza/PizzaSauce.h"

#include "Brastel/Animation/Games/Cooking/Pizza/PizzaRules.h"
#include "Brastel/Utils/Utils.h"

namespace Brastel {
namespace {

constexpr Rectangle NOZZLE{150, 170, 32, 30};   // in the tool's own picture
constexpr double TOOL_SHRINK_SECONDS = 1;

}   // namespace

PizzaSauce::PizzaSauce(Visit& visit, Container& pizza, const Rectangle& plate, int dough, const Ref<Texture>& drop,
                       SoundId katchupSound)
    : visit_(visit), katchupSound_(katchupSound) {
    // Layouts are drawn for a plate of 660. On a plate 330 wide the scale is 0.5, so a drop is
    // 42.5 wide and the corner (130, 125) lies at (65, 62.5) from the plate's corner.
    const double scale = plate.width / PizzaRules::PLATE_SIZE;
    const double size = PizzaRules::DROP_SIZE * scale;
    for (const Point corner : PizzaRules::SauceLayout(dough)) {
        const Ref<Image> image =
            Utils::CreateImage(drop, plate.x + corner.x * scale, plate.y + corner.y * scale, size, size);
        // The counter numbers the drops from 0 and ends up as the number still hidden.
        image->SetName(PizzaRules::BARE_TAG + std::to_string(invisbleTomatoDropsCound_++));
        image->SetVisible(false);
        image->SetTouchable(false);
        pizza.AddChild(image);
        tomatoSauceDrops_.push_back(image);
    }
}

void PizzaSauce::Spread(const Ref<DisplayObject>& tool, Callback onAllShown) {
    onAllShown_ = std::move(onAllShown);
    tool->parent()->BringToFront(*tool);
    tomatoSauceToolDragDropTracker_.StartTracking(tool);
}

void PizzaSauce::OnTamatoToolMove(DisplayObject& tool) {
    for (const Ref<Image>& drop : tomatoSauceDrops_) {
        // The drop's box is taken in the tool's coordinates, so the nozzle needs no conversion
        // when the tool is scaled or moved. Skipping visible drops also makes sure that each is
        // counted down once.
        if (drop->visible() || !drop->Bounds(&tool).Intersects(NOZZLE))
            continue;
        // One move can reveal several drops; the sound is started again only after it has run out.
        if (!katchupSoundChannel_ || !katchupSoundChannel_->isPlaying())
            katchupSoundChannel_ = visit_.sounds().Play(katchupSound_);
        drop->SetVisible(true);
        --invisbleTomatoDropsCound_;
    }
    // The test for a callback keeps further moves of the tool from starting the shrinking again
    // once none is waiting.
    if (invisbleTomatoDropsCound_ > 0 || !onAllShown_)
        return;
    visit_.animator().Animate(tool, TOOL_SHRINK_SECONDS).ScaleTo(0);
    CallOnce(onAllShown_);
}

}   // namespace Brastel
