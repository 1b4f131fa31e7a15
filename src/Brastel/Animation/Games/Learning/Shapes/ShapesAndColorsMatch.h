#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// A turtle brings coloured shapes. Each belongs in the cell of the board where its shape meets its colour, and says
/// its name when it gets there.
///
///     <animation_activity id="colors_and_shapes_activity" path="games/shapes/shapes"/>
///
/// The atlas has at least three colours, "clr_…". Each shape has its plain form first, and then one picture for each
/// colour, in their order: "crc_0", "crc_1" …
class ShapesAndColorsMatch : public MiniGame {
public:
    explicit ShapesAndColorsMatch(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    GameAtlas& loader_;
    SoundIds spokenNames_;   // of the shapes
};

}   // namespace Brastel
