#pragma once

#include "Brastel/Animation/Games/Care/Laundry/LaundryFiles.h"

namespace Brastel {

/// A whole laundry day: clothes are sorted, washed, dried on the line, ironed and hung in the closet.
///
///     <animation_activity id="new_washer" spritesheet_path="activities/washer/stage_1/stage_1">
///         <correct_drop_file file="…" volume="0.8"/>
///         <incorrect_drop_file file="…" volume="0.6"/>
///         <washMachine_sounds>
///             <sound key="door" file="…" volume="1"/>
///         </washMachine_sounds>
///     </animation_activity>
///
/// The other keys are "machine", "liquid", "ironing", "ironing_complete" and "sparkles". LaundryFiles names the
/// children that take the place of a built-in layout.
class NewWasherActivity : public MiniGame {
public:
    explicit NewWasherActivity(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    LaundryFiles files_;
};

}   // namespace Brastel
