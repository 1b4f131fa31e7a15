/*
 * Builds the default layouts as XML trees in code, one tree for each public function. Each of them
 * makes a root with Spread or Block and hangs named places on it, with boxes measured on a field
 * of 768 by 1280 units. Settings such as align, scale and animation go onto the element that
 * AddPlace hands back. The names are a contract with the code that shows the scenes:
 * LaundryBasket, for one, finds its pictures by the very strings used here.
 */
#include "Brastel/Animation/Games/Care/Laundry/LaundryLayouts.h"

#include "Brastel/Assets/AssetsPositionerInfo.h"
#include "Platform/Core/Geometry.h"

#include <cmath>
#include <string>
#include <vector>

namespace Brastel::LaundryLayouts {
namespace {

// The root has no mode or size of its own, unlike that of Block. The name goes into the markup
// unescaped, so it must be a plain XML name.
XmlElement Spread(const std::string& root) {
    return XmlElement::Parse("<" + root + "/>");
}

XmlElement Block(const std::string& root) {
    return Spread(root).Set("mode", "relative").Set("width", 768).Set("height", 1280);
}

// The name doubles as the file name: "btn_home" gives activities/washer/backgrounds/btn_home.png.
// Whoever renames a place must rename its picture too.
XmlElement AddFile(XmlElement& layout, const std::string& name, const Rectangle& box) {
    return AddPlace(layout, name, box).Set("image", "activities/washer/backgrounds/" + name + ".png");
}

void AddBackdrop(XmlElement& layout, const std::string& name) {
    AddFile(layout, name, {0, 0, 768, 1280}).Set("align", "fill");
}

void AddAsWideAsStage(XmlElement& layout, const std::string& name, const Rectangle& box) {
    AddPlace(layout, name, box).Set("scale", "x");
}

// The element comes by value, yet the settings must reach the layout, so this relies on a copy
// still standing for the same node. Equal delays, such as 500 and 500, leave no spread; 800 and
// 1000 leave 200 ms of it.
void PopIn(XmlElement object, int minDelayMs, int maxDelayMs, int timeMs = 300) {
    object.Set("animation", "resize_in").Set("animation_transition", "linear").Set("animation_time_ms", timeMs);
    object.Set("min_delay_ms", minDelayMs).Set("max_delay_ms", maxDelayMs);
}

// For "dirty" this gives cl_dirty_1 to cl_dirty_8 and clo_dirty_1 to clo_dirty_18 without
// clo_dirty_15, 25 names in all. The same numbers come for every state, so ClothInState can turn a
// name from one layout into its counterpart in another.
std::vector<std::string> Clothes(const std::string& state) {
    std::vector<std::string> names;
    for (int number = 1; number <= 8; ++number)
        names.push_back("cl_" + state + "_" + std::to_string(number));
    for (int number = 1; number <= 18; ++number)
        if (number != 15)
            names.push_back("clo_" + state + "_" + std::to_string(number));
    return names;
}

}   // namespace

XmlElement Background() {
    XmlElement layout = Spread("background_positioner");
    AddBackdrop(layout, "bg");
    return layout;
}

XmlElement Home() {
    XmlElement layout = Spread("home_button_positioner");
    AddFile(layout, "btn_home", {25, 25, 100, 100});
    // The two mask boxes differ in height as a basket's front and back do: 213 and 242, against
    // 213 for the coloured front and 242 for the white back in Hanging.
    AddFile(layout, "basket_top_mask", {2, 2, 300, 213});
    AddFile(layout, "full_basket_mask", {2, 2, 300, 242});
    return layout;
}

XmlElement Sorting() {
    XmlElement layout = Block("dividing_scene_positioner");
    AddPlace(layout, "window", {503, 180, 257, 310});
    int index = 0;
    for (const std::string& name : Clothes("dirty")) {   // evenly over the heap, and never in rows
        // Only the fraction of each product counts: index 0 gives (0, 0), index 1 (0.618, 0.414)
        // and index 2 (0.236, 0.828), which puts the third cloth at about x 160.8 and y 995.1. The
        // shares stay below 1, so the left edges lie from 85 to just under 406. No chance is
        // involved: a cloth has the same place each time.
        const Point share{std::fmod(index * 0.618, 1), std::fmod(index * 0.414, 1)};
        PopIn(AddPlace(layout, name, {85 + 321 * share.x, 962 + 40 * share.y, 250, 190}), 800, 1000);
        ++index;
    }
    AddPlace(layout, "point_arrow", {0, 0, 58, 77});
    return layout;
}

XmlElement Baskets() {
    XmlElement layout = Block("partial_dividing_scene_positioner");
    AddPlace(layout, "shelve", {76.012, 368.983, 280, 25});
    AddPlace(layout, "white_detergent_open", {148.171, 191, 123, 217}).Set("pivotX", 62).Set("pivotY", 33);
    AddPlace(layout, "white_detergent_cover", {114.4, 160, 70, 42});
    AddPlace(layout, "color_detergent_open", {288.398, 191, 123, 217}).Set("pivotX", 62).Set("pivotY", 33);
    AddPlace(layout, "color_detergent_cover", {255.8, 160, 70, 42});
    // Back ("down") and front ("up") of a basket start at the same corner, because the clothes lie
    // between the two pictures and both must line up.
    AddPlace(layout, "color_basket_down", {42, 690.674, 300, 244});
    AddPlace(layout, "color_basket_up", {42, 690.674, 300, 244});
    AddPlace(layout, "white_basket_down", {424, 688.599, 299, 242});
    AddPlace(layout, "white_basket_up", {424, 688.599, 300, 244});
    return layout;
}

XmlElement Machine() {
    XmlElement layout = Block("washing_machine_positioner");
    AddPlace(layout, "machine_up", {202.6, 431.4, 385, 499});
    AddPlace(layout, "machine_down", {292, 593, 220, 219});
    AddPlace(layout, "machine_opened", {37.8, 588.6, 467, 249});
    AddPlace(layout, "machine_closed", {272.8, 569.764, 278, 267});
    // Three drawers with three frames each make nine places in one and the same box, so that one
    // picture can replace another without a jump. The buttons and the lamps below are stacked in
    // the same way.
    for (const std::string drawer : {"box_", "white_", "color_"})
        for (int frame = 1; frame <= 3; ++frame)
            AddPlace(layout, drawer + std::to_string(frame), {200.6, 458.885, 127, 86});
    for (const char* button : {"btn_off", "btn_on"})
        AddPlace(layout, button, {328.5, 435.8, 180, 128});
    for (const char* lamp : {"gray", "green", "red"})
        AddPlace(layout, lamp, {349.4, 494.962, 25, 26});
    // The places are added from timer_11 down to timer_1, so whoever walks the layout in document
    // order meets falling numbers.
    for (int frame = 11; frame >= 1; --frame)
        AddPlace(layout, "timer_" + std::to_string(frame), {495, 487.6, 77, 33});
    // The box ends at 550 + 300 = 850, so the basket sticks out 82 units past the right edge of
    // the 768 wide frame.
    PopIn(AddPlace(layout, "choosen_basket", {550, 1020, 300, 244}), 500, 500);
    return layout;
}

XmlElement Hanging() {
    // Pegs are numbered in this order, not from left to right: hanger_1 is at x 274.8 and hanger_2
    // at 84.4. Four belong to the upper rope and four to the lower one. Eight is also the most
    // that DealClothes deals.
    constexpr Point PEGS[] = {{274.8, 185},   {84.4, 180.2}, {90.8, 484.6},  {460.4, 185},
                              {633.2, 165.8}, {652.4, 499},  {268.4, 505.4}, {468.4, 511.8}};
    XmlElement layout = Spread("clothes_hanging_scene_positioner");
    AddBackdrop(layout, "bg_outside");
    PopIn(AddPlace(layout, "check", {320, 289, 81, 88}), 400, 800);
    for (const std::string& name : Clothes("clean"))
        PopIn(AddPlace(layout, name, {278, 960, 180, 200}), 400, 800);
    AddAsWideAsStage(layout, "rope_up", {0, 178.6, 768, 57});
    AddAsWideAsStage(layout, "rope_down", {0, 502.2, 768, 53});
    for (int number = 0; const Point peg : PEGS)
        AddAsWideAsStage(layout, "hanger_" + std::to_string(++number), {peg.x, peg.y, 28, 67});
    // The plants' boxes touch the corner that their align names: here 957 + 323 = 1280, and for
    // the next two the right edge is 768 as well.
    AddPlace(layout, "plant_1", {0, 957, 162, 323}).Set("align", "left_bottom");
    AddPlace(layout, "plant_2", {644, 1004, 124, 276}).Set("align", "right_bottom");
    AddPlace(layout, "plant_3", {684, 1126, 84, 154}).Set("align", "right_bottom");
    AddPlace(layout, "vapor", {400.2, 971.4, 134, 198});
    PopIn(AddPlace(layout, "white_basket_down", {218.2, 902.2, 299, 242}), 500, 500);
    PopIn(AddPlace(layout, "color_basket_down", {218.2, 902.2, 300, 244}), 500, 500);
    // The front is about 30 units shorter than the back and starts as much lower, so both end near
    // 1144 or 1146. Clothes show above the front's rim. Both kinds stand in the same spot, since a
    // load has only one kind.
    PopIn(AddPlace(layout, "white_basket_up", {218.6, 932.8, 299, 212}), 500, 500);
    PopIn(AddPlace(layout, "color_basket_up", {218.6, 932.8, 300, 213}), 500, 500);
    return layout;
}

XmlElement BeforeIroning() {
    XmlElement layout = Spread("before_ironing_phase_positioner");
    AddBackdrop(layout, "bg_before_ironing");
    AddPlace(layout, "ironing board", {18.8, 375.4, 693, 571});
    for (const std::string& name : Clothes("ironed"))
        PopIn(AddPlace(layout, name, {260.4, 916.4, 198, 220}), 10, 10, 10);
    for (const std::string basket : {"white", "color"}) {
        PopIn(AddPlace(layout, basket + "_basket_down", {260.4, 905, 299, 242}), 10, 10, 10);
        AddPlace(layout, basket + "_basket_up", {260.4, 935, 299, 212});
    }
    return layout;
}

XmlElement Ironing() {
    XmlElement layout = Spread("ironing_phase_positioner");
    AddBackdrop(layout, "bg_ironing");
    AddPlace(layout, "ironing table", {52.2, 164.4, 659, 987});
    AddPlace(layout, "iron", {509.2, 757.8, 182, 366});
    AddAsWideAsStage(layout, "load1", {344, 38.2, 375, 45});
    AddAsWideAsStage(layout, "loading", {344, 38.2, 375, 45});
    // Four units less high and two lower than the other two bars, so its middle stays on theirs:
    // 40.2 + 20.5 = 38.2 + 22.5 = 60.7.
    AddAsWideAsStage(layout, "load2", {345.6, 40.2, 375, 41});
    AddPlace(layout, "wrinkle_template", {344, 308.2, 300, 300});
    return layout;
}

XmlElement Closet() {
    constexpr Point HANGERS[] = {{20.8, 127},  {35.2, 455},  {204.8, 125.4}, {588.8, 125.4},
                                 {219.2, 455}, {422.4, 455}, {600.8, 456.6}, {406.6, 125.2}};
    XmlElement layout = Spread("closet_phase_positioner");
    AddBackdrop(layout, "bg_closet");
    AddAsWideAsStage(layout, "closet", {0.6, 132.8, 768, 771});
    AddPlace(layout, "clothes banner", {0, 1064, 768, 216}).Set("scale", "x").Set("align", "bottom");
    AddAsWideAsStage(layout, "iron_1", {0, 132.8, 768, 26});
    AddAsWideAsStage(layout, "iron_2", {0, 463.4, 768, 26});
    for (int number = 1; const Point hanger : HANGERS) {
        // The first hanger bears no number: the names run "clothes_hanger", "clothes_hanger_2" and
        // so on to "clothes_hanger_8".
        const std::string suffix = number == 1 ? "" : "_" + std::to_string(number);
        AddAsWideAsStage(layout, "clothes_hanger" + suffix, {hanger.x, hanger.y, 152, 100});
        ++number;
    }
    // The clothes all stand at the origin, so these places settle only their size: 152 wide, just
    // like a hanger.
    for (const std::string& name : Clothes("closet"))
        AddPlace(layout, name, {0, 0, 152, 230});
    return layout;
}

XmlElement Results() {
    XmlElement layout = Block("victory");
    layout.Set("name", "washer_double_coins").Set("digits_prefix", "s_").Set("entrance_effect", "pump");
    AddPlace(layout, "result", {18.28, 229.6, 739, 688});
    AddPlace(layout, "exit", {595.042, 293.929, 111, 113}).Set("type", "exit_button");
    // NewWasherActivity fills this field and coins_count by name, and it ends the visit when
    // "exit" or "done" is tapped, so these four names must stay in step with it.
    AddPlace(layout, "drop_count", {445.334, 528.211, 200, 50}).Set("type", "numeric").Set("color", "0x7d4238");
    AddPlace(layout, "coins_count", {445.334, 654.189, 200, 50}).Set("type", "numeric").Set("color", "0x7d4238");
    // The button points to its number by name: "plus_number" must be the name of the place added
    // next.
    AddPlace(layout, "plus", {244.629, 798.625, 331, 123})
        .Set("type", "rewarded_video_button")
        .Set("rewarded_numeric_field", "plus_number")
        .Set("pump", "true");
    AddPlace(layout, "plus_number", {422.235, 837.827, 200, 50})
        .Set("type", "numeric")
        .Set("values", "10,15,20")
        .Set("pump", "true")
        .Set("digits_prefix", "m_");
    // This box overlaps that of "plus": both lie at the foot of the panel, from x 239.5 and
    // 244.629.
    AddPlace(layout, "done", {239.5, 782, 309, 124}).Set("type", "exit_button").Set("image", "backgrounds/done.png");
    return layout;
}

}   // namespace Brastel::LaundryLayouts
