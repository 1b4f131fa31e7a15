#pragma once

#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"
#include "Platform/Core/Callback.h"

namespace Brastel {

/// Lets a finger push an object to the left and to the right, within limits, and never up or down.
class SidewaysDrag {
public:
    /// `onLetGo` also comes when the finger is lost.
    explicit SidewaysDrag(Callback onGrab = nullptr, Callback onLetGo = nullptr);

    void StartTracking(const Ref<DisplayObject>& object, double leastX, double greatestX);
    void StopTracking() { tracker_.StopTracking(); }

private:
    void Follow(DisplayObject& object, const Touch* touch) const;

    DragDropTracker tracker_;
    double leastX_ = 0;
    double greatestX_ = 0;
};

}   // namespace Brastel
