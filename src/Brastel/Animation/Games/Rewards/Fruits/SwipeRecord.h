#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/Touch.h"

#include <map>

namespace Brastel {

/// How far fingers have travelled across one fruit. Several add up; one that is lifted takes its share along.
class SwipeRecord {
public:
    /// Counts the last movement of a finger that has moved or was lifted, if it hit the box. True: that cuts the fruit.
    bool Add(const Touch& touch, const Rectangle& box);
    void Forget(int touchId) { lengths_.erase(touchId); }

private:
    std::map<int, double> lengths_;   // pixels, by finger
};

}   // namespace Brastel
