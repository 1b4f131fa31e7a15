/*
 * Draws the item to look for, then fills the places and shuffles them.
 */
#include "Brastel/Animation/Games/Learning/Tree/TreeItems.h"

#include "Brastel/Animation/Games/Learning/Tree/TreeLayouts.h"
#include "Brastel/Utils/Utils.h"

namespace Brastel {

TreeItems::TreeItems(int familySize) : selected(RandomInteger(0, familySize - 1)), onTree(TREE_KIDS.size(), selected) {
    // The third argument keeps the selected number out, so a larger family has exactly three
    // copies of it.
    while (onTree.size() < TREE_PLACES)
        onTree.push_back(familySize > 1 ? Utils::RandomRange(0, familySize - 1, selected) : selected);
    Utils::RandomizeVector(onTree);
}

}   // namespace Brastel
