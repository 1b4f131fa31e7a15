/*
 * Checks two layers that pay coins for taps: one lets a decoration appear after a wait and pays
 * when it is picked, the other scatters objects and pays when one is put back in its place. Each
 * is built from an XML layout and shown on the stage, and the tests then run the app's time
 * forward and tap where an object lies. They also drop running animations with Purge(), after
 * which a layer must still reach its proper state. The balance starts at 100, so the expected
 * totals are 100 plus what was earned.
 */
#include "../Controls/CoinsFixture.h"
#include "Brastel/SceneInfra/InteractiveItemsLayer/InteraciveItemsLayer.h"
#include "Brastel/SceneInfra/InteractiveItemsLayer/ObjectOrginizationLayer.h"
#include "Platform/Device/DeviceFacts.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::HasSubstr;

// The prefix flower_ matches both pictures in the garden atlas. The object finds its reward of 3
// coins through interaction_id.
constexpr const char* GARDEN = R"(<layer spritesheet_path="garden" items_group_name="garden">
    <interactions><interaction id="pick" reward_type="coins" reward_amount="3" on_click_animation='{"rotation": 1}'/>
    </interactions>
    <object name="flower" texture_prefix="flower_" interaction_id="pick" x="300" y="600" width="50" height="100"/>
</layer>)";

// A distributed object belongs to the organized one with the same name plus _shad: ball is put
// away on ball_shad.
constexpr const char* TOYS = R"(<layer drop_item_on_click="true">
    <orginized_objects><object name="ball_shad" x="100" y="300" width="100" height="200"/>
        <object name="kite_shad" x="400" y="300" width="100" height="200"/></orginized_objects>
    <distributed_objects><object name="ball" x="200" y="900" width="50" height="100"/>
        <object name="kite" x="500" y="900" width="50" height="100"/></distributed_objects>
</layer>)";

class LayersTest : public CoinsFixture {
protected:
    LayersTest() {
        WriteAtlas("assets/global/garden", {"flower_1", "flower_2"});
        WriteAtlas("assets/global/toys", {"ball", "ball_shad", "kite", "kite_shad"});
    }
    std::uint32_t Coins() { return CoinsCounterState::Instance("activities").Value(); }
};

TEST_F(LayersTest, ADecorationIsPickedOnceAndComesAgain) {
    const XmlElement garden = XmlElement::Parse(GARDEN);
    InteraciveItemsLayer layer(garden);
    layer.Show();
    RunUntilIdle();
    EXPECT_FALSE(layer.GetVisibleItem()) << "the first one takes its time";
    // The flower is a child of the stage before it can be seen, so this pointer serves for the
    // whole first layer.
    DisplayObject* const hidden = stage().ChildByName("flower");
    ASSERT_TRUE(hidden);
    Tap(hidden->StageBounds().center());
    EXPECT_EQ(Coins(), 100) << "what cannot be seen cannot be picked";

    // The bound of 181 * 60 = 10860 steps makes a flower that never comes fail at the next check
    // instead of looping for ever.
    for (int step = 0; step < 181 * 60 && !layer.GetVisibleItem(); ++step)
        application().Step();
    ASSERT_TRUE(layer.GetVisibleItem());
    CentralAnimator().Purge();   // a scene is left just as it appears
    Run(1.1);
    EXPECT_GT(hidden->width(), 50);
    const Rectangle place = hidden->StageBounds();
    Tap(place.center());
    // The second tap on the same place must pay nothing: 100 + 3 = 103, not 106.
    Tap(place.center());
    EXPECT_EQ(Coins(), 103);
    EXPECT_FALSE(layer.GetVisibleItem());

    // With the clock 400 days back, the pick that was just made lies in the future. The next
    // flower must still come within the usual wait and not 400 days later.
    SetNow(NowMs() - 400 * 24 * 3600e3);   // somebody corrects the year
    InteraciveItemsLayer afterRestart(garden);
    afterRestart.Show();
    RunUntilIdle();
    EXPECT_FALSE(afterRestart.GetVisibleItem());
    Run(181);
    EXPECT_TRUE(afterRestart.GetVisibleItem());
}

TEST_F(LayersTest, EveryItemNeedsItsInteraction) {
    XmlElement garden = XmlElement::Parse(GARDEN);
    // No interaction has this id, so the constructor must throw and name the id in its message.
    garden.Child("object").Set("interaction_id", "water");
    try {
        InteraciveItemsLayer layer(garden);
        ADD_FAILURE();
    } catch (const std::exception& fault) {
        EXPECT_THAT(fault.what(), HasSubstr("water"));
    }
}

TEST_F(LayersTest, PuttingAThingAwayPaysACoin) {
    AtlasLoader toys("toys");
    toys.Load([](bool) {});
    // The atlas has to be loaded before it is handed to the layer below.
    RunUntilIdle();
    const Ref<Container> room = Create<Container>();
    stage().AddChild(room);
    ObjectOrginizationLayer layer(XmlElement::Parse(TOYS));
    int tidied = 0;
    layer.SetObjectClickCallback([&] { ++tidied; });
    layer.SetAtlas(toys.Atlas());
    layer.Show(*room);
    const DisplayObject& ball = *room->ChildByName("ball");
    const Point place = room->ChildByName("ball_shad")->StageBounds().center();
    EXPECT_NEAR(Distance(ball.StageBounds().center(), place), 0, 1e-6) << "tidy at first";
    EXPECT_FALSE(layer.GetUnorginizedItem());

    layer.DropItems(20);   // of two
    Run(2.5);
    // Taking the room off the stage and purging the animations cuts the fall short. The ball must
    // nevertheless count as lying about and be tappable once the room is back.
    room->RemoveFromParent();   // the scene changes while they fall
    CentralAnimator().Purge();
    Run(1);
    stage().AddChild(room);
    Run(1);
    ASSERT_EQ(layer.GetUnorginizedItem(), &ball);
    EXPECT_EQ(Coins(), 100);

    Tap(ball.StageBounds().center());
    Run(1);
    EXPECT_NEAR(Distance(ball.StageBounds().center(), place), 0, 1e-6);
    // Just the tapped object goes home; the kite is still lying about and is now the one reported.
    EXPECT_EQ(layer.GetUnorginizedItem()->name(), "kite");
    EXPECT_EQ(Coins(), 101);
    EXPECT_EQ(tidied, 1);
}

}   // namespace
}   // namespace Brastel
