/*
 * Holds the fixed places of the shop's furniture for two stages, 768 by 1280 upright and 1280 by
 * 768 wide, and computes where the elements of an order are drawn. The form of the stage, given to
 * the constructor, selects both the layer texts and the anchors. InBubble and Served pick an
 * anchor in the order, its target in pixels and a zoom, and PlaceOf does the arithmetic for both.
 */
#include "Brastel/Animation/Games/Cooking/IceCream/ShopLayout.h"

namespace Brastel {
namespace {

// The x of a plate is the middle of the columns on it: 224 for scoops at 88, 224 and 360, and 602
// for toppings at 530 and 674. If a column moves, its plate has to follow.
constexpr const char* UPRIGHT_RELATIVE_LAYER = R"(
<controls_dialog_positioner mode="relative" align_pivots="true" x="0" y="0" width="768" height="1280">
    <object name="plate_1" x="602" y="836" width="312" height="292"/>
    <object name="plate_3" x="224" y="836" width="428" height="292"/>
    <object name="flavor_1" x="88" y="906" width="130" height="136"/>
    <object name="flavor_2" x="224" y="768" width="130" height="136"/>
    <object name="flavor_3" x="224" y="906" width="130" height="136"/>
    <object name="flavor_4" x="360" y="906" width="130" height="136"/>
    <object name="flavor_5" x="360" y="768" width="130" height="136"/>
    <object name="flavor_6" x="88" y="768" width="130" height="136"/>
    <object name="glass_candy_1" x="674" y="906" width="136" height="136"/>
    <object name="glass_candy_2" x="530" y="906" width="136" height="136"/>
    <object name="glass_candy_3" x="674" y="768" width="136" height="136"/>
    <object name="glass_candy_4" x="530" y="768" width="136" height="136"/>
    <object name="think" x="400" y="160" width="290" height="308"/>
</controls_dialog_positioner>)";

// Icons are 150 wide at steps of 180, which leaves gaps of 30 and a margin of 39 on either side.
// The lower row ends at 1142 + 128 = 1270, ten units above the end of the stage.
constexpr const char* UPRIGHT_ABSOLUTE_LAYER = R"(
<controls_dialog_positioner>
    <object name="back_bt" x="20" y="20" width="121" height="127"/>
    <object name="table" x="0" y="622" width="768" height="658" scale="y" align="fill_middle"/>
    <object name="icon_biscuit_4" x="39" y="998" width="150" height="128"/>
    <object name="icon_biscuit_2" x="219" y="998" width="150" height="128"/>
    <object name="icon_biscuit_1" x="399" y="998" width="150" height="128"/>
    <object name="icon_biscuit_3" x="579" y="998" width="150" height="128"/>
    <object name="icon_cake_2" x="39" y="1142" width="150" height="128"/>
    <object name="icon_cake_4" x="219" y="1142" width="150" height="128"/>
    <object name="icon_cake_3" x="399" y="1142" width="150" height="128"/>
    <object name="icon_cake_1" x="579" y="1142" width="150" height="128"/>
</controls_dialog_positioner>)";

// The object names have to match those of the upright layer. Rows are 80 apart but the pictures
// 119 or 120 high, so here the two rows overlap by about 40 units.
constexpr const char* WIDE_RELATIVE_LAYER = R"(
<controls_dialog_positioner mode="relative" align_pivots="true" x="0" y="0" width="1280" height="768">
    <object name="plate_1" x="1075.3846153846152" y="380" width="319" height="171"/>
    <object name="plate_3" x="255" y="380" width="474" height="162"/>
    <object name="flavor_6" x="135" y="300" width="113" height="119"/>
    <object name="flavor_2" x="255" y="300" width="113" height="119"/>
    <object name="flavor_5" x="375" y="300" width="113" height="119"/>
    <object name="flavor_1" x="135.3846153846154" y="380" width="113" height="119"/>
    <object name="flavor_3" x="255" y="380" width="113" height="119"/>
    <object name="flavor_4" x="375" y="380" width="113" height="119"/>
    <object name="glass_candy_4" x="1005" y="300" width="135" height="120"/>
    <object name="glass_candy_3" x="1145" y="300" width="135" height="120"/>
    <object name="glass_candy_2" x="1005" y="380" width="135" height="120"/>
    <object name="glass_candy_1" x="1145" y="380" width="135" height="120"/>
    <object name="think" x="993" y="91" width="251" height="163"/>
</controls_dialog_positioner>)";

// The icons differ in height but share a lower edge: 590 + 120 and 600 + 110 both give 710. A
// picture of another height needs another y.
constexpr const char* WIDE_ABSOLUTE_LAYER = R"(
<controls_dialog_positioner>
    <object name="back_bt" x="25" y="20" width="100" height="100"/>
    <object name="table" x="0" y="296" width="1280" height="472" scale_width="x" align="left"/>
    <object name="icon_biscuit_4" x="10" y="590" width="149" height="120"/>
    <object name="icon_biscuit_2" x="165" y="600" width="126" height="110"/>
    <object name="icon_biscuit_1" x="297" y="592" width="148" height="118"/>
    <object name="icon_biscuit_3" x="451" y="596" width="140" height="114"/>
    <object name="icon_cake_2" x="820" y="588" width="106" height="122"/>
    <object name="icon_cake_4" x="934" y="588" width="106" height="122"/>
    <object name="icon_cake_3" x="1048" y="588" width="106" height="122"/>
    <object name="icon_cake_1" x="1162" y="588" width="106" height="122"/>
</controls_dialog_positioner>)";

// In the units of an order
constexpr Point ORDER_FOOT{171.7, 146.8};   // where every cone stands
// An order is drawn larger when served than in the bubble: 2.5 against 1.65 upright, and 2 against
// 1 on a wide stage.
constexpr double UPRIGHT_BUBBLE_ZOOM = 1.65;
constexpr double UPRIGHT_SERVED_ZOOM = 2.5;
constexpr double WIDE_SERVED_ZOOM = 2;

// Design units: the foot of the cone from the middle of the bubble's lower edge, and below the customer's feet
constexpr Point UPRIGHT_BUBBLE_FOOT{16, -36};
constexpr Point UPRIGHT_SERVED_FOOT{10, 30};

}   // namespace

XmlElement ShopLayout::RelativeLayer() const {
    return XmlElement::Parse(isUpright_ ? UPRIGHT_RELATIVE_LAYER : WIDE_RELATIVE_LAYER);
}

XmlElement ShopLayout::AbsoluteLayer() const {
    return XmlElement::Parse(isUpright_ ? UPRIGHT_ABSOLUTE_LAYER : WIDE_ABSOLUTE_LAYER);
}

/// The point `from` of the order comes to lie on `to`. Upright, a piece of cake stands on the table as the cone does.
Rectangle ShopLayout::PlaceOf(const OrderElement& element, Point from, Point to, double zoom) const {
    Point corner = element.center - element.size * 0.5;
    // The height that the order gives is dropped and the lower edge put on the cone's foot line: a
    // piece 40 high starts at 146.8 - 40 = 106.8. Its x stays.
    if (isUpright_ && element.name.starts_with("cake_"))
        corner.y = ORDER_FOOT.y - element.size.y;
    // Just the distance from the anchor is zoomed, so the anchor meets its target at any zoom. A
    // corner 10 to the left and 60 above it comes to lie 20 to the left and 120 above at zoom 2.
    corner = to + (corner - from) * zoom;
    return {corner.x, corner.y, element.size.x * zoom, element.size.y * zoom};
}

Rectangle ShopLayout::InBubble(const OrderElement& element, const Rectangle& bubble, double scale) const {
    // Orders are measured from the corner of this very bubble, so its corner is the anchor and the
    // scale is the whole zoom.
    if (!isUpright_)
        return PlaceOf(element, {}, {bubble.x, bubble.y}, scale);
    // At scale 1, a bubble 290 wide and 308 high has the foot 145 + 16 = 161 from its left edge
    // and 308 - 36 = 272 from its top.
    return PlaceOf(element, ORDER_FOOT, Point{bubble.center().x, bubble.bottom()} + UPRIGHT_BUBBLE_FOOT * scale,
                   UPRIGHT_BUBBLE_ZOOM * scale);
}

Rectangle ShopLayout::Served(const OrderElement& element, const OrderElement& cone, const Rectangle& customer,
                             const Rectangle& bubble, double scale) const {
    // The middle of the cone goes 0.9 of the customer's height below his middle, which is 0.4
    // below his lower edge: 120 pixels for a height of 300.
    if (!isUpright_)
        return PlaceOf(element, cone.center, customer.center() + Point{0, 0.9 * customer.height},
                       WIDE_SERVED_ZOOM * scale);
    // The bubble gives x and the customer gives y. The cone is not asked, since ORDER_FOOT is the
    // same for every order.
    return PlaceOf(element, ORDER_FOOT, Point{bubble.center().x, customer.bottom()} + UPRIGHT_SERVED_FOOT * scale,
                   UPRIGHT_SERVED_ZOOM * scale);
}

}   // namespace Brastel
