#pragma once

#include <vector>

namespace Brastel {

/// What hangs in the tree, as numbers of the items of one family.
struct TreeItems {
    /// Three copies of the selected item and eight others, in any order. A family of one fills the tree by itself.
    explicit TreeItems(int familySize);

    int selected;
    std::vector<int> onTree;   // by place
};

}   // namespace Brastel
