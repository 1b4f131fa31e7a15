/*
 * Supplies the layouts of the two layers, from the game's XML or built in, and checks that the
 * places the code later looks up by name are there. A bad layout thus fails with its path when the
 * game is set up, and not in the middle of a visit. TreeLayer then hands out the pictures at those
 * places while the layer shows.
 */
#include "Brastel/Animation/Games/Learning/Tree/TreeLayouts.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel {
namespace {

constexpr auto BUILT_IN_TREE = R"(<tree_dialog mode="relative" width="725" height="654">
    <object name="boy_3" x="542" y="-42" width="290" height="339"/>
    <object name="boy_4" x="-164" y="-21" width="296" height="284"/>
    <object name="tree_down" x="0" y="0" width="725" height="654"/>
    <object name="boy_2" x="190" y="-81" width="296" height="353"/>
    <object name="tree_up" x="0" y="0" width="725" height="654" image="activity_tree/tree_up.png"/>
</tree_dialog>)";
// In the order of the names: the first is place "1", the last "11".
constexpr std::array<Point, TREE_PLACES> BUILT_IN_ITEMS{{{395, 298},
                                                         {58, 299},
                                                         {300, 80},
                                                         {575, 270},
                                                         {150, 150},
                                                         {520, 420},
                                                         {450, 140},
                                                         {240, 270},
                                                         {380, 485},
                                                         {235, 420},
                                                         {87, 450}}};
constexpr auto BUILT_IN_PAGE =
    R"(<page_dialog><object name="back" x="25" y="20" width="100" height="100"/></page_dialog>)";

XmlElement BuiltInTree() {
    XmlElement layout = XmlElement::Parse(BUILT_IN_TREE);
    for (int index = 0; index < TREE_PLACES; ++index) {
        // The first item pops in after 2000 ms, the eleventh after 4500; equal bounds leave
        // nothing to chance.
        const double delay = 2000 + 250 * index;
        XmlElement item = layout.Append("object");
        item.Set("name", std::to_string(index + 1)).Set("x", BUILT_IN_ITEMS[index].x).Set("y", BUILT_IN_ITEMS[index].y);
        item.Set("width", 110).Set("height", 110).Set("animation", "resize_in").Set("animation_transition", "linear");
        item.Set("min_delay_ms", delay).Set("max_delay_ms", delay).Set("animation_time_ms", 300);
    }
    return layout;
}

// One match is enough, so a name that occurs twice passes.
void RequirePlace(const XmlElement& layout, const std::string& name) {
    if (std::ranges::none_of(layout.Children("object"), [&](const auto& place) { return place.Text("name") == name; }))
        throw std::invalid_argument("There is no place \"" + name + "\" in " + layout.Path());
}

}   // namespace

// A layout of the game's own replaces the built-in one as a whole, so it has to name all fifteen
// places: tree_down, three kids and eleven items.
XmlElement TreeDialogOf(const XmlElement& game) {
    const XmlElement layout = game.HasChild("tree_dialog") ? game.Child("tree_dialog") : BuiltInTree();
    RequirePlace(layout, "tree_down");
    for (const TreeKid& kid : TREE_KIDS)
        RequirePlace(layout, kid.place);
    for (int place = 1; place <= TREE_PLACES; ++place)
        RequirePlace(layout, std::to_string(place));
    return layout;
}

XmlElement PageDialogOf(const XmlElement& game) {
    const XmlElement layout =
        game.HasChild("page_dialog") ? game.Child("page_dialog") : XmlElement::Parse(BUILT_IN_PAGE);
    // AddWayBack needs the box of "back" even when the game brings its own picture for the button.
    RequirePlace(layout, "back");
    return layout;
}

void TreeLayer::Unload() {
    CloseDialog();
    Init();   // lets go of the items, and so of their atlas
}

Ref<DisplayObject> TreeLayer::Picture(const std::string& name) const {
    // MoveKid and AddWayBack use the result unchecked, so a missing picture throws here instead of
    // coming back as null.
    if (const Ref<DisplayObject> picture = DialogPositioner().GetObjectAtPosition(name))
        return picture;
    throw std::out_of_range("No picture \"" + name + "\" for " + DialogPositioner().xml.Path());
}

}   // namespace Brastel
