#pragma once

#include "Brastel/SceneInfra/Dialogs/Dialog.h"

#include <array>

namespace Brastel {

constexpr int TREE_PLACES = 11;   // for items; they are called "1" to "11"

struct TreeKid {
    const char* place;
    Point wayDown;   // behind the tree, in design units
};
/// In the order in which they come back: the right one, the middle one, the left one.
constexpr std::array<TreeKid, 3> TREE_KIDS{{{"boy_3", {-250, 250}}, {"boy_2", {0, 300}}, {"boy_4", {250, 250}}}};

/// The game's <tree_dialog> and <page_dialog>, or the built-in ones. They throw when a place is missing.
XmlElement TreeDialogOf(const XmlElement& game);
XmlElement PageDialogOf(const XmlElement& game);

/// A laid-out layer of the tree game, whose files come and go with the game's.
class TreeLayer : public Dialog {
public:
    explicit TreeLayer(const XmlElement& layout) : Dialog(layout, {.isModal = false}) {}
    void Unload();

    AssetPositionInfo& Place(const std::string& name) const { return *DialogPositioner().GetPosition(name); }
    Ref<DisplayObject> Picture(const std::string& name) const;   // while it shows; throws when there is none
};

}   // namespace Brastel
