#include "Brastel/Animation/Games/Cooking/IceCream/ShopLayout.h"

#include <gtest/gtest.h>

namespace Brastel {
namespace {

TEST(ShopLayout, TheServedIceCreamGrowsWithTheScreenAndNoMore) {
    const Order order = OrderNumber(8);
    for (const bool isUpright : {true, false})
        for (const OrderElement& element : order) {
            const ShopLayout layout(isUpright);
            const Rectangle small = layout.Served(element, order[0], {0, 240, 250, 380}, {250, 0, 290, 300}, 1);
            const Rectangle large = layout.Served(element, order[0], {0, 480, 500, 760}, {500, 0, 580, 600}, 2);
            EXPECT_NEAR(large.y, 2 * small.y, 0.01) << element.name;
            EXPECT_NEAR(large.height, 2 * small.height, 0.01) << element.name;
        }
}

TEST(ShopLayout, EveryOrderFitsItsBubbleAndCanBeServedFromTheTable) {
    for (const bool isUpright : {true, false}) {
        const ShopLayout layout(isUpright);
        std::map<std::string, Rectangle> things;
        for (const XmlElement& layer : {layout.RelativeLayer(), layout.AbsoluteLayer()})
            for (const XmlElement& thing : layer.Children("object"))
                things[thing.Text("name")] = {0, 0, thing.Number("width"), thing.Number("height")};
        const Rectangle bubble = things.at("think");
        for (std::uint32_t index = 0; index < ORDER_COUNT; ++index)
            for (const OrderElement& element : OrderNumber(index)) {
                const Rectangle place = layout.InBubble(element, bubble, 1);
                EXPECT_NEAR(place.Intersection(bubble).area(), place.area(), 0.01) << index << " " << element.name;
                EXPECT_TRUE(things.contains(TableItemFor(element.name))) << element.name;
            }
    }
}

}   // namespace
}   // namespace Brastel
