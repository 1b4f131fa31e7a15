#pragma once

#include "Brastel/Animation/Games/Care/Dishes/Kitchen.h"
#include "Brastel/Controls/ItemsCostManager.h"

namespace Brastel {

/// The little raccoon asks for help with the dishes. The child chooses to wash them by hand or to load the dishwasher,
/// with three lives, and earns coins for every dish that stays whole.
///
///     <animation_activity id="washing_dishes" folder="games/dishes">
///         <dish_drop_group><sound file="games/dishes/audio/clink_1.mp3" volume="1"/></dish_drop_group>
///         <dish_crash_group>…</dish_crash_group>
///         <success_feedback>…</success_feedback>      with the numbers "success", "fail" and "coins"
///         <fail_feedback>…</fail_feedback>            likewise, and a button that adds a life
///         <costs><asset name="dish_washer" type="coins" price="20"/></costs>      without it, both ways are free
///     </animation_activity>
///
/// Its figures, if it has any, are the Onlooker and the "child" and "parent" of the story.
class WashingDishes : public MiniGame {
public:
    explicit WashingDishes(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    KitchenFiles files_;
    XmlElement successFeedback_;
    XmlElement failFeedback_;
    std::optional<ItemsCostManager> costs_;
    std::uint32_t dishesToClean_ = 0;   // at the last washing by hand; 0 before the first
};

}   // namespace Brastel
