#include "Brastel/Animation/Games/Cooking/IceCream/IceCreamActivity.h"
#include "Brastel/Animation/Games/Cooking/IceCream/ShopLayout.h"
#include "tests/Games/GameFixture.h"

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

class IceCreamTest : public GameFixture {};

TEST_F(IceCreamTest, ALayerAndABackButtonFromDataMayBringTheirOwnPictures) {
    WriteAtlas("assets/global/van/icecream", {"sky_bg", "finger", "table", "back_bt", "think", "icon_biscuit_1",
                                              "biscuit_1", "ball_2", "ball_5", "candy_1"});
    WriteAtlas("assets/global/van/animations",
               {"boy_1", "girl_1", "eating_animation_boy_1", "eating_animation_girl_1"});
    WritePicture("assets/global/door.png", 20, 10);
    WritePicture("assets/global/counter.png", 8, 8);
    for (const std::string name :
         {"water-droplet-01", "ice-cream-van-music", "order_ready", "icecream_slurp_1", "icecream_slurp_2"})
        WriteSound("assets/global/activity_ice_cream/" + name + ".mp3");
    Play<IceCreamActivity>(R"(<animation_activity id="ice_cream" folder="van" back_btn="door.png">
        <controls_dialog_positioner>
            <object name="back_bt" x="600" y="20" width="100" height="100"/>
            <object name="table" image="counter.png" x="0" y="700" width="768" height="580"/>
            <object name="icon_biscuit_1" x="100" y="1000" width="100" height="100"/>
        </controls_dialog_positioner></animation_activity>)");
    RunUntil([this] { return Find("customer") != nullptr; });
    Run(9);
    Tap("icon_biscuit_1");
    EXPECT_TRUE(Find("served"));

    const Rectangle back = Find("back_bt")->StageBounds();
    EXPECT_GT(back.x, STAGE_WIDTH / 2);
    EXPECT_NEAR(back.width, 2 * back.height, 0.01);
    Tap("back_bt");
    EXPECT_TRUE(hasEnded());
}

}   // namespace
}   // namespace Brastel
