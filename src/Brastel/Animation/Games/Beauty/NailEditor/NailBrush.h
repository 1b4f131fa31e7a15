#pragma once

#include "Brastel/Animation/Games/Beauty/NailEditor/ItemStrip.h"
#include "Brastel/Animation/Games/Beauty/NailEditor/NailRules.h"

namespace Brastel {

/// The brush with its bottles. While it is in use, every finger that moves near the nail paints.
class NailBrush {
public:
    explicit NailBrush(NailBench& bench);

    Ref<ItemStrip> CreateColorsScroller();   // with the second colour chosen
    void SetInUse(bool isInUse);
    void NailChanged();

private:
    void onColorClicked(const NailColor& color, Image& bottle);
    void onStageTouch(const TouchEvent& event);
    void Follow(const Touch& touch, bool isNear);
    void HoldBrush(Point finger);
    void Paint(const Touch& touch);
    void PlaySound();
    void Lift();

    NailBench& bench_;
    BrushStroke stroke_;
    Ref<Image> brush_;
    Ref<Image> stamp_;   // of the chosen colour
    Weak<Image> chosenBottle_;
    std::size_t soundIndex_ = 0;
    bool isInUse_ = false;
    int finger_ = 0;   // that has the brush
};

}   // namespace Brastel
