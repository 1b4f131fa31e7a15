/*
 * Moves a dragged object along x by the finger's movement and keeps it between two limits. The
 * tracker's own moving is switched off, so Follow alone sets the position. The tracker's callbacks
 * hold this object's address, so it must not be moved or copied.
 */
#include "Brastel/Animation/Games/Arcade/SidewaysDrag.h"

#include "Platform/Display/Container.h"

#include <algorithm>

namespace Brastel {

SidewaysDrag::SidewaysDrag(Callback onGrab, Callback onLetGo)
    : tracker_(
          [onGrab = std::move(onGrab)](DisplayObject&) {
              if (onGrab)
                  onGrab();
          },
          [this, onLetGo = std::move(onLetGo)](DisplayObject& object, DragDropTracker&, const Touch* touch) {
              // The last movement is applied first, so onLetGo finds the object in its final
              // place.
              Follow(object, touch);
              if (onLetGo)
                  onLetGo();
          },
          [this](DisplayObject& object, DragDropTracker&, const Touch* touch) { Follow(object, touch); }) {
    tracker_.disableLocationUpdate = true;
}

void SidewaysDrag::StartTracking(const Ref<DisplayObject>& object, double leastX, double greatestX) {
    leastX_ = leastX;
    // If the limits are crossed, both become leastX, since std::clamp needs them in order.
    greatestX_ = std::max(leastX, greatestX);
    tracker_.StartTracking(object);
}

void SidewaysDrag::Follow(DisplayObject& object, const Touch* touch) const {
    if (touch && object.parent())
        object.SetX(std::clamp(object.x() + touch->MovementIn(*object.parent()).x, leastX_, greatestX_));
}

}   // namespace Brastel
