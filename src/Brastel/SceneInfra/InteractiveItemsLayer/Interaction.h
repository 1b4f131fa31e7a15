#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Value.h"
#include "Platform/Core/Xml.h"
#include "Platform/Display/DisplayObject.h"

#include <cstdint>

namespace Brastel {

/// What happens to a decoration that is tapped: a short movement, and perhaps some coins.
///
///     <interaction id="pick" reward_type="coins" reward_amount="1"
///                  on_click_animation='{"rotation": 0.3, "reverse": true, "repeatCount": 2}'/>
///
/// The movement leads to these values; "delay", "repeatCount", "reverse" and "transition" say how.
class Interaction {
public:
    /// Throws when the movement is no JSON record.
    explicit Interaction(const XmlElement& xml);
    void ItemClicked(DisplayObject& item) const;

    /// So many coins fly from the object to the counter on the stage, in a puff of smoke. They are earned without one,
    /// too.
    static void EarnCoins(DisplayObject& object, std::uint32_t coins);

private:
    Value animation_;
    bool isRewarding_;
    std::uint32_t rewardAmount_;
};

}   // namespace Brastel
