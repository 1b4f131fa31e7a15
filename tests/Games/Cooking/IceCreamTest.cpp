/*
 * Checks the ice cream shop's layout on its own, for upright and wide screens, then plays the game
 * on both. The fixture writes the pictures and sounds before a game is started; a customer comes,
 * the tapped things from the table make up the served ice cream, and bites finish it. The waits
 * between these steps matter, as taps are only useful once the customer has come and ordered.
 */
#include "Brastel/Animation/Games/Cooking/IceCream/IceCreamActivity.h"
#include "Brastel/Animation/Games/Cooking/IceCream/ShopLayout.h"
#include "tests/Games/OnAWideStage.h"

namespace Brastel {
namespace {

TEST(ShopLayout, TheServedIceCreamGrowsWithTheScreenAndNoMore) {
    const Order order = OrderNumber(8);
    for (const bool isUpright : {true, false})
        for (const OrderElement& element : order) {
            const ShopLayout layout(isUpright);
            // Both calls describe the same scene, the second with all lengths and the scale
            // doubled. Place and height must then double exactly; a scale applied twice would give
            // four times as much.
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
        // The absolute layer comes second, so its size wins if a name is in both. Only sizes are
        // kept, with the bubble at 0, 0.
        for (const XmlElement& layer : {layout.RelativeLayer(), layout.AbsoluteLayer()})
            for (const XmlElement& thing : layer.Children("object"))
                things[thing.Text("name")] = {0, 0, thing.Number("width"), thing.Number("height")};
        const Rectangle bubble = things.at("think");
        for (std::uint32_t index = 0; index < ORDER_COUNT; ++index)
            for (const OrderElement& element : OrderNumber(index)) {
                const Rectangle place = layout.InBubble(element, bubble, 1);
                // An overlap as large as the thing itself means that no part of it sticks out of
                // the bubble.
                EXPECT_NEAR(place.Intersection(bubble).area(), place.area(), 0.01) << index << " " << element.name;
                // Each part of an order needs its counterpart on the table, or the customer could
                // never be served.
                EXPECT_TRUE(things.contains(TableItemFor(element.name))) << element.name;
            }
    }
}

class IceCreamTest : public GameFixture {
protected:
    IceCreamTest() {
        std::vector<std::string> names{"sky_bg",  "finger",    "table",  "back_bt", "think",  "plate_1",
                                       "plate_3", "biscuit_1", "ball_2", "ball_5",  "candy_1"};
        // The list is declared further down but is already filled here, since members are
        // initialised before the constructor's body runs.
        names.insert(names.end(), onTheTable.begin(), onTheTable.end());
        WriteAtlas("assets/global/van/icecream", names);
        WriteAtlas("assets/global/van/animations",
                   {"boy_1", "girl_1", "eating_animation_boy_1", "eating_animation_girl_1"});
        for (const std::string name :
             {"water-droplet-01", "ice-cream-van-music", "order_ready", "icecream_slurp_1", "icecream_slurp_2"})
            WriteSound("assets/global/activity_ice_cream/" + name + ".mp3");
    }

    const std::vector<std::string> onTheTable{
        "flavor_1",       "flavor_2",       "flavor_3",      "flavor_4",      "flavor_5",       "flavor_6",
        "glass_candy_1",  "glass_candy_2",  "glass_candy_3", "glass_candy_4", "icon_biscuit_1", "icon_biscuit_2",
        "icon_biscuit_3", "icon_biscuit_4", "icon_cake_1",   "icon_cake_2",   "icon_cake_3",    "icon_cake_4"};
};

TEST_F(IceCreamTest, ALayerAndABackButtonFromDataMayBringTheirOwnPictures) {
    WritePicture("assets/global/door.png", 20, 10);
    WritePicture("assets/global/counter.png", 8, 8);
    // The data replaces the usual layout with one that has a single biscuit on the table and
    // pictures from other files for the table and the back button.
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
    // The door is 20 x 10 and its box 100 x 100: the picture keeps its shape and is not stretched
    // to the square.
    EXPECT_NEAR(back.width, 2 * back.height, 0.01);
    Tap("back_bt");
    EXPECT_TRUE(hasEnded());
}

TEST_F(IceCreamTest, NothingOnTheTableLiesUnderTheBanner) {
    Play<IceCreamActivity>(R"(<animation_activity id="ice_cream" folder="van"><ad_banner/></animation_activity>)");
    RunUntil([this] { return Find("customer") != nullptr; });
    // The banner covers the lower end of the stage. The table may touch its upper edge, but the
    // things on it have to end above.
    const double bannerTop = STAGE_HEIGHT - ads->BannerHeight();
    EXPECT_NEAR(Find("table")->StageBounds().bottom(), bannerTop, 0.01);
    for (const std::string& name : onTheTable)
        EXPECT_LT(Find(name)->StageBounds().bottom(), bannerTop) << name;
}

using WideIceCreamTest = OnAWideStage<IceCreamTest>;

TEST_F(WideIceCreamTest, AllOfTheTableIsInReachAndTheIceCreamStandsBeforeItsCustomer) {
    Play<IceCreamActivity>(R"(<animation_activity id="ice_cream" folder="van"/>)");
    Run(9);
    for (const std::string& name : onTheTable)
        ExpectInReach(name);
    // A biscuit first, then two flavours and a candy on top. The icon on the table and the part in
    // the served ice cream have different names: icon_biscuit_1 becomes biscuit_1.
    for (const char* name : {"icon_biscuit_1", "flavor_2", "flavor_5", "glass_candy_1"})
        Tap(name);
    Run(1.6);
    // Kept as a rectangle, so that the bites below can go to the same spot even when the cone
    // itself is no longer there.
    const Rectangle cone = As<Container>(Ref(*Find("served")))->ChildByName("biscuit_1")->StageBounds();
    EXPECT_NEAR(cone.center().x, Find("customer")->StageBounds().center().x, 0.01);
    for (int bite = 0; bite < 4; ++bite)
        Tap(cone.center());
    Run(3.1);
    EXPECT_TRUE(hasEnded());
}

}   // namespace
}   // namespace Brastel
