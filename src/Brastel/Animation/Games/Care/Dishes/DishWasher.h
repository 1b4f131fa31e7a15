#pragma once

#include "Brastel/Animation/Games/Care/Dishes/DishLayouts.h"
#include "Brastel/Animation/Games/Care/Dishes/Kitchen.h"
#include "Brastel/Animation/Kit/BlowBubbles.h"
#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"

namespace Brastel {

/// At the machine: each dish belongs on its own grey shape. Then the door closes, the child presses the button, and
/// bubbles with coins rise.
class DishWasher : public WashingMode {
public:
    explicit DishWasher(Kitchen& kitchen);
    void PickDish() override;

private:
    void FillRacks();
    void StartDragingDish();
    void TakeDish();
    void DropDish();
    void PutIntoSlot();
    void DishIsBroken(bool hasLivesLeft);
    void WahserLevelFinished();
    void StartTheWasher();

    Kitchen& kitchen_;
    Visit& visit_ = kitchen_.visit;
    GameAtlas& atlas_ = kitchen_.files.atlas;
    Ref<Image> body_ = kitchen_.files.washerAtlas.NewImage("body");
    Ref<Clip> door_;
    Ref<Image> startButton_ = atlas_.NewImage("start_dishes");
    std::vector<Ref<Image>> dishesList_;   // the silhouettes of those still to come

    Ref<Image> silhouette_;   // of the dish whose turn it is
    Ref<Container> hand_;
    Ref<Container> dish_;
    Ref<Image> picture_;   // in it
    std::optional<BlowBubbles> bubbles_;

    DragDropTracker drag_{
        visit_.Bind([this] { TakeDish(); }),
        [drop = visit_.Bind([this] { DropDish(); })](DisplayObject&, DragDropTracker&, const Touch* touch) {
            if (IsLetGo(touch))
                drop();
        }};
};

}   // namespace Brastel
