#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/SceneInfra/Trackers/LongTouchTracker.h"
#include "Platform/Core/Callback.h"

namespace Brastel {

class ParentsControl;

/// A tap for grown-ups: the button must be held until the gate has counted down. Without a gate it is an ordinary tap.
class ParentControlButtonClickTracker : public ButtonClickTracker {
public:
    explicit ParentControlButtonClickTracker(ClickHandler onButtonClick);
    ~ParentControlButtonClickTracker() override;

    ButtonClickTracker& StartTracking(Ref<DisplayObject> object = nullptr) override;
    /// Behind the gate the object is always remembered.
    void StopTracking(bool keepObject = false) override;

private:
    void StartHold(const DisplayObject& button);
    void StopHold();

    ParentsControl* gate_;
    bool isHeld_ = false;
    LongTouchTracker press_{[this](DisplayObject& button) { StartHold(button); },
                            [this](DisplayObject&) { StopHold(); }};
    CallbackScope callbacks_;
};

}   // namespace Brastel
