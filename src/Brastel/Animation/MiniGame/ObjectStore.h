#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/Container.h"

#include <vector>

namespace Brastel {

/// Takes off the stage what has come there since a certain moment: a popup, a hint's hand, a thing in a child's finger.
///
/// Whatever nobody shows or keeps goes by itself, so that is all it takes to release a game's objects. What was there
/// before stays, and so does the guide, who belongs to everybody.
class ObjectStore {
public:
    void StoreObjects(Container& stage);
    void ClearObject();   // and stops recording

private:
    Weak<Container> stage_;
    std::vector<Weak<DisplayObject>> thereBefore_;
};

}   // namespace Brastel
