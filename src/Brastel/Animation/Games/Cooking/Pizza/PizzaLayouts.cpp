/*
 * Builds the built-in layouts as XML, in the form that PizzaLayout reads. Each function parses a
 * root element and appends its places, mostly with one rectangle for the upright stage and one for
 * the wide. A few places name a picture file; the others are filled by an object that Play passes
 * or by the atlas's texture of the same name.
 */
#include "Brastel/Animation/Games/Cooking/Pizza/PizzaLayouts.h"

#include "Brastel/Assets/AssetsPositionerInfo.h"
#include "Platform/Core/Geometry.h"

#include <string>
#include <vector>

namespace Brastel::PizzaLayouts {
namespace {

struct Place {
    const char* name;
    Rectangle upright;
    Rectangle wide;
};

struct Entrance {
    int minDelayMs;
    int maxDelayMs;
    int timeMs;
};

// One box serves both stages, because the alignment "fill" makes PizzaLayer hand the picture to
// AddBackground instead of laying it out as an ordinary image.
void AddBackdrop(XmlElement& layout, const char* name, const std::string& file) {
    AddPlace(layout, name, {0, 0, 1280, 768}).Set("image", "activity_pizza/backgrounds/" + file).Set("align", "fill");
}

// With {0, 1000, 500} a place starts between 0 and 1 second after the layout is shown and has
// popped in by 1.5 seconds at the latest; equal delays give a fixed start.
void AddPoppingIn(XmlElement& layout, bool isWide, const Entrance& entrance, const std::vector<Place>& places) {
    for (const Place& place : places)
        AddPlace(layout, place.name, isWide ? place.wide : place.upright)
            .Set("animation", "resize_in")
            .Set("min_delay_ms", entrance.minDelayMs)
            .Set("max_delay_ms", entrance.maxDelayMs)
            .Set("animation_time_ms", entrance.timeMs)
            .Set("animation_transition", "linear");
}

}   // namespace

XmlElement Background(bool isWide) {
    XmlElement layout = XmlElement::Parse("<controls_dialog_positioner/>");
    AddBackdrop(layout, "background", "pizza_background.png");
    AddPlace(layout, "back", isWide ? Rectangle{25, 20, 100, 100} : Rectangle{18, 18, 121, 127});
    return layout;
}

// The rectangles count from the root's x and y. Upright, the right-hand doughs end at 24 + 370 +
// 350 = 744, which leaves the same 24 units to the edge at 768. Wide, they end at 315 + 650 = 965,
// which leaves 315 of 1280.
XmlElement Doughs(bool isWide) {
    XmlElement layout = XmlElement::Parse(
        isWide ? R"(<controls_dialog_positioner mode="relative" x="315" y="59"/>)"
               : R"(<controls_dialog_positioner mode="relative" x="24" y="400" width="720" height="740"/>)");
    AddPoppingIn(layout, isWide, {0, 1000, 500},
                 {{"pizza_dough_1", {0, 0, 350, 350}, {0, 0, 300, 300}},
                  {"pizza_dough_2", {370, 0, 350, 350}, {350, 0, 300, 300}},
                  {"pizza_dough_3", {0, 390, 350, 350}, {0, 350, 300, 300}},
                  {"pizza_dough_4", {370, 390, 350, 350}, {350, 350, 300, 300}}});
    return layout;
}

XmlElement Board() {
    XmlElement layout = XmlElement::Parse(R"(<controls_dialog_positioner mode="relative" x="0" y="0"/>)");
    AddPlace(layout, "plate_pizza", {0, 0, 660, 660});
    AddPlace(layout, "pizza_peel", {5, 56, 1291, 566});
    // 80 + 500 + 80 = 660, so the dough lies in the middle of the plate.
    AddPlace(layout, "dough_animation", {80, 80, 500, 500});
    // The board has one form for both stages, so it asks for the upright rectangle and leaves the
    // wide one empty.
    AddPoppingIn(layout, false, {2000, 2000, 1000}, {{"tomato_sauce_tool", {0, 0, 212, 220}, {}}});
    return layout;
}

XmlElement Plates(bool isWide) {
    XmlElement layout = XmlElement::Parse(R"(<plates_positioner x="0" y="0"/>)");
    AddPoppingIn(layout, isWide, {1000, 2000, 300},
                 {{"plate_1", {8, 920, 167, 174}, {159, 577, 183, 191}},
                  {"plate_2", {40, 1094, 167, 174}, {936, 577, 183, 191}},
                  {"plate_3", {211, 1026, 167, 174}, {1050, 302, 183, 191}},
                  {"plate_4", {390, 1026, 167, 174}, {941, 8, 183, 191}},
                  {"plate_5", {561, 1094, 167, 174}, {29, 298, 183, 191}},
                  {"plate_6", {593, 920, 167, 174}, {125, 9, 183, 191}},
                  {"fwd", {629, 18, 121, 127}, {1155, 25, 100, 100}}});
    // back() is "fwd" only as long as that stays the last place in the list above.
    layout.Children().back().Set("image", "buttons/fwd.png");
    return layout;
}

/// Upright, the walls reach beyond the edges, so that no screen has to stretch them.
XmlElement Oven(bool isWide) {
    XmlElement layout = XmlElement::Parse("<oven_positioner/>");
    AddBackdrop(layout, "background", "oven_background_1.png");
    if (isWide) {
        AddPlace(layout, "coal_2", {0, 0, 272, 768}).Set("align", "left_top").Set("scale_height", "y");
        AddPlace(layout, "coal_3", {0, 620, 1280, 148}).Set("align", "left_bottom").Set("scale_width", "x");
        AddPlace(layout, "coal_4", {0, 0, 1280, 178}).Set("align", "left_top").Set("scale_width", "x");
        AddPlace(layout, "timer_animation", {50, 50, 135, 135});
    } else {
        // From -60 to 1340, which is 60 units beyond both ends of the 1280.
        AddPlace(layout, "coal_2", {0, -60, 70, 1400}).Set("align", "left");
        // From -160 to 928, which is 160 units beyond both sides of the 768.
        AddPlace(layout, "coal_3", {-160, 1000, 1088, 280}).Set("align", "bottom");
        AddPlace(layout, "coal_4", {-160, 0, 1088, 280}).Set("align", "top");
        // 279 + 210 / 2 = 384, the middle of the 768.
        AddPlace(layout, "timer_animation", {279, 44, 210, 210});
    }
    return layout;
}

XmlElement GardenTable(bool isWide) {
    XmlElement layout = XmlElement::Parse(R"(<oven_positioner x="0" y="0"/>)");
    AddBackdrop(layout, "background", "background_4.png");
    // Play looks this place up by its name to stand the cook above it; if it were not found, he
    // would be taken away.
    AddBackdrop(layout, "table", "table.png");
    AddPoppingIn(layout, isWide, {3000, 5000, 300},
                 {{"salad_1", {12, 930, 172, 176}, {63, 314, 172, 176}},
                  {"salad_2", {196, 1060, 172, 176}, {166, 498, 172, 176}},
                  {"salad_3", {400, 1060, 172, 176}, {1077, 293, 172, 176}},
                  {"salad_4", {584, 930, 172, 176}, {980, 92, 172, 176}},
                  {"salad_5", {60, 1140, 97, 102}, {1074, 532, 97, 102}},
                  {"salad_6", {612, 1140, 97, 102}, {949, 659, 97, 102}},
                  {"salad_7", {6, 384, 97, 102}, {237, 40, 97, 102}},
                  {"salad_8", {665, 384, 97, 102}, {119, 159, 97, 102}}});
    return layout;
}

}   // namespace Brastel::PizzaLayouts
