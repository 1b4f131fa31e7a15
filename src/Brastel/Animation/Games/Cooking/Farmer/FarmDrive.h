#pragma once

#include "Brastel/Animation/Games/Cooking/Farmer/FarmField.h"
#include "Platform/Display/Touch.h"

namespace Brastel {

/// A vehicle's way over the field. In each row it drives in by itself, is pushed to the right by a finger that begins
/// on it, and drives out by itself.
class FarmDrive {
public:
    virtual ~FarmDrive() = default;

protected:
    explicit FarmDrive(FarmField& field) : field_(field) {}
    /// Puts it on top of the screen. Its present size counts, whatever is loaded on it later.
    void Drive(Ref<DisplayObject> vehicle, Callback onDone);

    virtual double StartX() const = 0;   // where it waits for the finger
    virtual void Started() {}
    virtual void Shift(double step) = 0;
    virtual bool IsAtTheEnd(bool isFingerLifted) const = 0;
    virtual void Leaving() {}
    virtual void Completed() = 0;   // it has left the last row, and the screen

    FarmingRowInfo& row() const { return field_.rows[currentRow_]; }

    FarmField& field_;
    Ref<DisplayObject> vehicle_;
    double width_ = 0;
    int currentRow_ = 0;

private:
    void DriveIn();
    void Touched(const TouchEvent& event);
    void DriveOut();
    void RowCompleted();

    double height_ = 0;
    std::optional<int> finger_;   // the touch that it follows
    Callback onDone_;
    Listener<TouchEvent> touches_{[this](TouchEvent& event) { field_.visit.Bind([&] { Touched(event); })(); }};
};

}   // namespace Brastel
