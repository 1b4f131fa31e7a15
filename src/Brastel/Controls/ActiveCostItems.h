#pragma once

namespace Brastel {

/// The price badges on the screen. Leaving a scene forgets them all.
class ActiveCostItems {
public:
    static ActiveCostItems& Instance() {
        static ActiveCostItems items;
        return items;
    }
    void Reset() {}
};

}   // namespace Brastel
