/*
 * Checks the pizza game on two levels: the rule that picks a sauce drop for a piece is called
 * directly with plain rectangles, and the whole activity is played with fingers on a test stage.
 * The fixture's constructor writes the pictures, masks and sounds, and each test then starts the
 * game with a layout of its own. SpreadSauce carries a started game through the dough and the
 * sauce, and the tests go on from there with fwd to the oven, the table and the bites. Many waits
 * are fixed times, so a change to the game's timing can upset them.
 */
#include "Brastel/Animation/Games/Cooking/Pizza/PizzaActivity.h"
#include "Brastel/Animation/Games/Cooking/Pizza/PizzaRules.h"
#include "tests/Games/OnAWideStage.h"

#include <gmock/gmock.h>

namespace Brastel {

TEST(PizzaRules, APieceSticksToTheDropWithRoomThatItCoversMost) {
    // Two drops side by side, and a piece of their size that starts at x.
    const struct {
        // left and right tell what already lies on each drop, with the names run together without
        // a separator, and plate is the piece to be placed. The expected drop is an index, 0 for
        // the left one, or nullopt when the piece sticks to neither.
        const char *what, *left, *right, *plate;
        double x;
        std::optional<std::size_t> drop;
    } CASES[] = {
        {"35 % is not enough", "tomato_sauce_0", "tomato_sauce_1", "plate_2", -65, std::nullopt},
        {"a little more is", "tomato_sauce_0", "tomato_sauce_1", "plate_2", -64, 0},
        {"the larger share wins", "tomato_sauce_0", "tomato_sauce_1", "plate_2", 60, 1},
        {"of equal shares the first", "tomato_sauce_0", "tomato_sauce_1", "plate_2", 50, 0},
        {"a full drop is passed over", "plate_3", "tomato_sauce_1", "plate_4", 40, 1},
        {"cheese goes under a piece", "plate_3", "tomato_sauce_1", "plate_1", 0, 0},
        {"a piece goes on cheese", "plate_1", "tomato_sauce_1", "plate_3", 0, 0},
        {"no second cheese", "plate_3plate_1", "plate_1", "plate_1", 50, std::nullopt},
        {"no second piece", "plate_1plate_3", "plate_3plate_1", "plate_4", 50, std::nullopt},
    };
    // The drops span 0 to 100 and 100 to 200, so x alone sets the shares. At -65 the piece covers
    // 35 of the first drop's 100 and is refused, at -64 it covers 36 and sticks. At 40 it covers
    // 60 of the first and 40 of the second, yet gets the second, because the first already holds a
    // piece.
    for (const auto& [what, left, right, plate, x, drop] : CASES)
        EXPECT_EQ(PizzaRules::DropFor({{{0, 0, 100, 100}, left}, {{100, 0, 100, 100}, right}}, {x, 0, 100, 100}, plate),
                  drop)
            << what;
}

class PizzaTest : public GameFixture {
protected:
    PizzaTest() {
        // The tool's picture reaches as far as its nozzle.
        WritePicture("assets/global/pizza/pizza_activity.png", 212, 220);
        std::string pictures;
        // All these names share one region of the same picture, so objects differ by name and not
        // by size. This lets the tests look them up by name without a real atlas.
        for (const char* name : {"back",      "pizza_dough_1", "pizza_dough_2", "pizza_dough_3",     "pizza_dough_4",
                                 "dough_1",   "plate_pizza",   "pizza_peel",    "tomato_sauce_tool", "tomato_sauce",
                                 "plate_1",   "plate_2",       "plate_3",       "plate_4",           "plate_5",
                                 "plate_6",   "plate_2_1",     "coal_3",        "timer_1",           "timer_2",
                                 "finger",    "salad_1",       "plate_1_1",     "plate_3_1",         "plate_4_1",
                                 "plate_5_1", "plate_6_1"})
            pictures += "<picture name='" + std::string(name) + "' x='0' y='0' width='212' height='220'/>";
        WriteText("assets/global/pizza/pizza_activity.xml",
                  "<atlas picture='pizza_activity.png'>" + pictures + "</atlas>");
        WriteAtlas("assets/global/pizza/pizza_masks", {"pizza_mask_1"});
        for (const std::string name : {"pizza_background", "oven_background_1", "background_4", "table"})
            WritePicture("assets/global/activity_pizza/backgrounds/" + name + ".png", 8, 8);
        WritePicture("assets/global/buttons/fwd.png", 8, 8);
        WritePicture("assets/global/activity_pizza/fire_particle.png", 8, 8);
        WriteText("assets/global/activity_pizza/fire_particle.prt", "<particles/>");
        for (const std::string name :
             {"whoosh-and-hit-01", "katchup", "sheds", "bbq", "desk-call-bell-03", "yummy", "eat_pizza"})
            WriteSound("assets/global/activity_pizza/audio/" + name + ".mp3");
    }

    // Expects a game that has just been started and leaves it with the sauce spread and the way to
    // fwd open. The waits belong to the sequence: objects are looked up by name, so each must be
    // on the stage before its bounds are read.
    void SpreadSauce() {
        Run(1.6);
        Finger(1).Down(Find("pizza_dough_2")->StageBounds().center());
        Finger(2).Down(Find("pizza_dough_1")->StageBounds().center());
        // Both fingers are down before the first is lifted, so the two pieces of dough are held at
        // the same time.
        application().TouchEnded(1, Find("pizza_dough_2")->StageBounds().center());
        application().TouchEnded(2, Find("pizza_dough_1")->StageBounds().center());
        Run(3.1);
        Finger finger;
        finger.Down(Find("tomato_sauce_tool")->StageBounds().center());
        // The bounds are copied once, so the path stays the same whatever the strokes change. The
        // tool visits a grid with steps of 50, row by row: a plate 212 wide gets five stops in a
        // row, at 0, 50, 100, 150 and 200.
        const Rectangle plate = Find("plate_pizza")->StageBounds();
        for (double y = plate.y; y < plate.bottom(); y += 50)
            for (double x = plate.x; x < plate.right(); x += 50)
                finger.To({x, y});
        finger.Up();
        Run(2.4);
    }
    // Searches backwards, so the latest request decides. The ending matches both "banner" and "no
    // banner" while other requests are skipped, and the result is empty if the banner was not
    // asked for at all.
    std::string lastOfTheBanner() const {
        const auto last = std::find_if(ads->asked.rbegin(), ads->asked.rend(),
                                       [](const std::string& what) { return what.ends_with("banner"); });
        return last == ads->asked.rend() ? "" : *last;
    }
};

TEST_F(PizzaTest, TheBannerIsAwayWhileItBakesAndTheBitesFitTheDough) {
    Play<PizzaActivity>("<animation_activity id='pizza' path='pizza'><ad_banner/></animation_activity>");
    SpreadSauce();
    EXPECT_EQ(lastOfTheBanner(), "banner");
    Tap("fwd");
    RunUntilIdle();
    Run(4.2);
    // The app is left and resumed in the middle of baking, because the return must not bring the
    // banner back early.
    LeaveAndReturn();
    EXPECT_EQ(lastOfTheBanner(), "no banner");
    Run(2 + 2);   // in, and a second for each picture of the timer
    RunUntilIdle();
    Run(4);
    EXPECT_EQ(lastOfTheBanner(), "banner");

    Run(5.2);
    Tap("dough_animation");
    // The mask cuts the bites out of the full pizza, so it has to lie exactly where the dough lies
    // and be as wide, or the bites would be out of place.
    const DisplayObject& pizza = *Find("full_pizza");
    ASSERT_TRUE(pizza.mask());
    EXPECT_LT(Distance(pizza.mask()->position(), Find("dough_animation")->position()), 0.01);
    EXPECT_NEAR(pizza.mask()->width(), Find("dough_animation")->width(), 0.01);
    Tap("dough_animation");
    EXPECT_FALSE(hasEnded());
    Run(1.1);   // there is no praise to wait for
    EXPECT_TRUE(hasEnded());
}

TEST_F(PizzaTest, APieceThatIsStillInAFingerStaysBehind) {
    Play<PizzaActivity>("<animation_activity id='pizza' path='pizza'/>");
    SpreadSauce();
    // The second finger holds the piece above the dough while Tap uses another finger for fwd. The
    // piece is let go only after the button was pressed, and it must then be gone from the stage.
    Finger carrying(2);
    carrying.Down(Find("plate_2")->StageBounds().center()).To(Find("dough_animation")->StageBounds().center());
    Tap("fwd");
    carrying.Up();
    EXPECT_FALSE(Find("plate_2"));
}

TEST_F(PizzaTest, TakesALayoutAndABackButtonOfItsOwn) {
    WritePicture("assets/global/door.png", 20, 10);
    Play<PizzaActivity>(R"(<animation_activity id="pizza" path="pizza" back_btn="door.png">
        <background_elements><object name="back" x="600" y="20" width="100" height="100"/></background_elements>
        </animation_activity>)");
    // The picture is 20 by 10 but its box in the layout is 100 by 100, so a width of twice the
    // height shows that the picture's proportions are kept. The x of 600 must put the button in
    // the right half.
    const Rectangle back = Find("back")->StageBounds();
    EXPECT_GT(back.x, STAGE_WIDTH / 2);
    EXPECT_NEAR(back.width, 2 * back.height, 0.01);
    Tap("back");
    EXPECT_TRUE(hasEnded());
}

TEST_F(PizzaTest, TakesPlatesAnOvenAndATableOfItsOwn) {
    std::string plates;
    for (int plate = 1; plate <= PizzaRules::PLATE_COUNT; ++plate)
        plates += "<object name='plate_" + std::to_string(plate) + "' x='" + std::to_string(64 * plate) +
                  "' y='1200' width='64' height='64'/>";
    Play<PizzaActivity>("<animation_activity id='pizza' path='pizza'><plates_positioner>" + plates + R"(
        <object name="fwd" image="buttons/fwd.png" x="640" y="1200" width="64" height="64"/></plates_positioner>
        <oven_positioner><object name="coal_3" y="1000" width="768" height="100"/>
            <object name="timer_animation" x="640" width="64" height="64"/></oven_positioner>
        <garden_table><object name="salad_1" x="320" width="64" height="64"/></garden_table></animation_activity>)");
    SpreadSauce();
    // Positions in the layout are scaled by 1.40625 on the stage: 64 * 2 = 128 becomes 180 here,
    // and below 640 becomes 900 and 320 becomes 450.
    EXPECT_EQ(Find("plate_2")->StageBounds().x, 180);
    Tap("fwd");
    RunUntil([this] { return Find("timer_animation"); });
    EXPECT_EQ(Find("timer_animation")->StageBounds().x, 900);
    // The finger appears at the table, so by then the oven with its coal must have been cleared
    // away.
    RunUntil([this] { return Find("finger"); });
    EXPECT_FALSE(Find("coal_3"));
    EXPECT_EQ(Find("salad_1")->StageBounds().x, 450);
    Tap("dough_animation");
    Tap("dough_animation");
    RunUntilInMenu();
}

using WidePizzaTest = OnAWideStage<PizzaTest>;

TEST_F(WidePizzaTest, ThePlatesStandBesideThePizzaAndItIsEatenUp) {
    Play<PizzaActivity>("<animation_activity id='pizza' path='pizza'/>");
    Run(1.6);
    for (const char* name : {"back", "pizza_dough_1", "pizza_dough_2", "pizza_dough_3", "pizza_dough_4"})
        ExpectInReach(name);
    // The first set of names is checked before this call, since the dough is used up by it, and
    // the plates are checked after it, when they have come.
    SpreadSauce();
    for (const char* name : {"back", "fwd", "plate_1", "plate_2", "plate_3", "plate_4", "plate_5", "plate_6"})
        ExpectInReach(name);
    Tap("fwd");
    RunUntil([this] { return Find("finger"); });
    EXPECT_LT(Distance(Find("dough_animation")->StageBounds().center(), {960, 576}), 0.01);
    Tap("dough_animation");
    Tap("dough_animation");
    RunUntilInMenu();
}

}   // namespace Brastel
