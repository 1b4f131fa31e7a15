#pragma once

#include "Things.h"
#include "Words.h"

#include <stdexcept>

/// A step names something that is not on the screen. With a question mark it is then left out.
struct NotThere : std::runtime_error {
    using runtime_error::runtime_error;
};

/// Where a finger goes: a point, or a thing wherever it is at the moment.
class Place {
public:
    /// Reads X Y, or one word that describes things.
    Place(const Phone& phone, Words& words);

    /// Chooses among the things one that a finger can reach, and tells where. Failing that it takes the middle of one
    /// that lies below something, unless it `mustBeReachable`. Throws NotThere.
    Platform::Point ChooseToTouch(bool mustBeReachable);
    /// Chooses the first of the things, but not the one in the hand. Throws NotThere.
    void ChooseAsGoal(const Platform::DisplayObject* inHand = nullptr);

    /// Of what was chosen, as it lies now, or lay when it was last seen.
    Platform::Point middle();
    Platform::Rectangle area();
    Platform::DisplayObject* object() const { return object_ && object_->stage() ? object_.get() : nullptr; }

private:
    void Take(Platform::DisplayObject& object);
    bool TakeControl();
    Platform::Point Adjusted(Platform::Point point) const;

    const Phone& phone_;
    std::optional<Things> things_;
    Platform::Weak<Platform::DisplayObject> object_;
    Platform::Rectangle area_;
};
