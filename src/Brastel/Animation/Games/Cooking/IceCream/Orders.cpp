/*
 * Builds the recipes of the ice-cream orders and names the thing on the table that yields each
 * element. An order is a list in serving sequence, starting with the biscuit; drawing depth is
 * kept apart from it in isBehind. Small builders give the shared shapes, and OrderNumber puts them
 * together into the numbered list.
 */
#include "Brastel/Animation/Games/Cooking/IceCream/Orders.h"

namespace Brastel {
namespace {

OrderElement Biscuit(int number) {
    const bool isCup = number == 2;
    return {"biscuit_" + std::to_string(number), {171.7, isCup ? 117.2 : 106.8}, Point{49, isCup ? 74.0 : 100.0} * 0.8};
}
OrderElement Ball(int number, double x, double y) {
    return {"ball_" + std::to_string(number), {x, y}, Point{45, 45} * 0.8};
}
OrderElement BallBehind(int number, double x, double y) {
    OrderElement ball = Ball(number, x, y);
    ball.isBehind = true;
    return ball;
}
OrderElement LargeBallBehind(int number) {
    OrderElement ball = BallBehind(number, 170.8, 55.3);
    // Replaces the 36 by 36 that Ball gives, 45 times 0.8, with the full 45.
    ball.size = {45, 45};
    return ball;
}
OrderElement Topping(int number, double x, double y) {
    return {"candy_" + std::to_string(number), {x, y}, Point{56, 48} * 0.5};
}
Order WithCakePiece(Order order, int number) {
    // Added at the end, so the cake is served after the topping.
    order.push_back({"cake_" + std::to_string(number), {131.75, 81.75}, Point{63, 79} * 0.8});
    return order;
}

Order TwoScoops(int biscuit, int first, int second, int topping) {
    return {Biscuit(biscuit), LargeBallBehind(first), Ball(second, 163.2, 34.25), Topping(topping, 170, 21)};
}
Order ThreeScoops() {
    return {Biscuit(1), Ball(4, 157.7, 59), Ball(5, 185.7, 59), Ball(6, 171.7, 37), Topping(4, 171.7, 18)};
}
Order FiveScoops(const std::array<int, 5>& balls, int topping) {
    return {Biscuit(2),
            Ball(balls[0], 157.7, 80),
            Ball(balls[1], 185.7, 80),
            Ball(balls[2], 156.7, 56),
            Ball(balls[3], 186.7, 56),
            Ball(balls[4], 171.7, 35),
            Topping(topping, 171.7, 16)};
}

}   // namespace

// The index is what the shop stores as progress, so moving an entry changes which order a stored
// number brings up. An index past the list makes at() throw.
Order OrderNumber(std::uint32_t index) {
    const std::array<Order, ORDER_COUNT> orders{
        TwoScoops(1, 2, 5, 1),
        TwoScoops(3, 2, 6, 2),
        WithCakePiece(TwoScoops(3, 3, 4, 2), 1),
        Order{Biscuit(4), BallBehind(1, 158.7, 56), BallBehind(2, 184.7, 56), Ball(3, 171.7, 36),
              Topping(3, 171.7, 17)},
        ThreeScoops(),
        WithCakePiece(ThreeScoops(), 2),
        FiveScoops({3, 2, 4, 6, 1}, 1),
        FiveScoops({1, 2, 3, 4, 5}, 2),
        WithCakePiece(FiveScoops({1, 2, 3, 4, 5}, 2), 3),
    };
    return orders.at(index);
}

// "ball_2" becomes "flavor_2", "candy_1" becomes "glass_candy_1", and biscuits and cakes get
// "icon_" in front, as in "icon_biscuit_3".
std::string TableItemFor(const std::string& element) {
    if (element.starts_with("ball_"))
        return "flavor_" + element.substr(element.find('_') + 1);
    return (element.starts_with("candy_") ? "glass_" : "icon_") + element;
}

}   // namespace Brastel
