#pragma once

#include "Brastel/Animation/Games/Learning/ObjectsOrginization/ObjectsOrginizationActivity.h"

namespace Brastel {

/// The princess's wardrobe. It keeps to the right edge, but leaves the sofa and the mirror their room: on a narrow
/// screen it reaches past the edge. No sum of the usual units can say that, so its <layout> has two more:
///
///     B   the wardrobe's left edge
///     U   how much of it is out of sight, its frame apart
class Princess1ObjectsOrginizationActivity : public ObjectsOrginizationActivity {
public:
    explicit Princess1ObjectsOrginizationActivity(const XmlElement& xml);

    static PuzzleScreen WithWardrobe(PuzzleScreen screen);
};

}   // namespace Brastel
