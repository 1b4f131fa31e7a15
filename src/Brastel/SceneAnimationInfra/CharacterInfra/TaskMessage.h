#pragma once

#include "Brastel/SceneAnimationInfra/CharacterInfra/MessageBase.h"

#include <cstdint>
#include <optional>

namespace Brastel {

/// Sends the child to a game or a scene: its `id` is that of an activity, or "room_activity", "new_cake".
class TaskMessage : public MessageBase {
public:
    using MessageBase::MessageBase;

    bool isKnown() const;   // the app has such an id, whether or not the place is there
    bool isAvailable() const override { return TargetScene().has_value(); }
    /// Opens it. False, and reported, when there is no such place in the app.
    bool MessageClicked() override;

private:
    bool isActivity() const;
    std::optional<std::uint32_t> TargetScene() const;
};

}   // namespace Brastel
