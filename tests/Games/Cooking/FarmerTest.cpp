/*
 * Checks the farm's placing rules with numbers, then plays the whole game through its buttons:
 * plough, sow, water and reap, each needing the step before it. The helpers of FarmerTest do this
 * with a finger and simulated time, and Harvest joins them into one round. What the game has
 * counted is read back from the stored settings, which shows how many hints were used up.
 */
#include "Brastel/Animation/Games/Cooking/Farmer/FarmRules.h"
#include "Brastel/Animation/Games/Cooking/Farmer/FarmerActivity.h"
#include "tests/Games/GameFixture.h"

#include <gmock/gmock.h>

namespace Brastel {

TEST(FarmRules, MoundsAreSpreadOverTheRow) {
    // The places are 177 apart. Mounds of 400 are too wide for the row, and the answer is an empty
    // list, not a crowded one.
    EXPECT_THAT(FarmRules::MoundPlaces(768, 1, 60), testing::ElementsAre(87, 264, 441, 618));
    EXPECT_THAT(FarmRules::MoundPlaces(768, 1, 400), testing::IsEmpty());
}

TEST(FarmRules, RowsKeepTheirDistanceOnEveryScreen) {
    for (int row = 0; row < FarmRules::NUM_FARMING_ROWS; ++row)
        EXPECT_EQ(FarmRules::RowTop(row, 2, true), 2 * FarmRules::RowTop(row, 1, true));
}

// Row 1 is left out on purpose: row 2 must still lie on top of row 0.
TEST(FarmRules, TheLoadIsAHeapAlsoWhenARowGaveNothing) {
    FarmRules::Load load(200, 127, 18);
    const auto loadTen = [&load](int row) {
        std::vector<Point> places;
        // Offers more vegetables than fit; once the layer is full, Add gives nothing and the rest
        // are left out.
        for (int vegetable = 0; vegetable < 10; ++vegetable)
            if (const std::optional<Point> place = load.Add(row, 20))
                places.push_back(*place);
        return places;
    };
    const std::vector<Point> lower = loadTen(0);
    const std::vector<Point> upper = loadTen(2);
    // Steps of 20 from 75 give 75, 95, 115, 135, 155 and 175; the next, 195, is past 190. The
    // upper layer holds one less and lies 12 higher, at -1 instead of 11, as y grows downwards.
    ASSERT_EQ(lower.size(), 6u);   // from 75 to before 190
    ASSERT_EQ(upper.size(), 5u);
    EXPECT_LT(Distance(lower.back(), {165, 11}), 0.01);
    EXPECT_LT(Distance(upper.front(), {84, -1}), 0.01);
}

class FarmerTest : public GameFixture {
protected:
    FarmerTest() {
        WritePicture("assets/global/farm/farmer.png", 200, 200);
        std::string pictures;
        // All the names share the same 200 x 200 square of a single picture, so the tests can
        // count on the size of each thing but not on its look.
        for (const char* name :
             {"farm_bg",    "farm",          "back",      "hand",          "btn_tractor", "btn_tractor_off",
              "btn_seeds",  "btn_seeds_off", "btn_water", "btn_water_off", "btn_reap",    "btn_reap_off",
              "groove",     "tractor_1",     "soil",      "seeds_bag",     "seed",        "water",
              "arrow_down", "vehicle",       "onion_1",   "onion_2",       "onion_3",     "cabbage_1",
              "cabbage_2",  "cabbage_3",     "radish_1",  "radish_2",      "radish_3"})
            pictures += "<picture name='" + std::string(name) + "' x='0' y='0' width='200' height='200'/>";
        WriteText("assets/global/farm/farmer.xml", "<atlas picture='farmer.png'>" + pictures + "</atlas>");
        for (const std::string name : {"tractor", "seeds_drop", "vehicle", "water_drop"})
            WriteSound("assets/global/farm/" + name + ".mp3");
    }
    // The attributes go into the root element and the children before the buttons, so a test can
    // change the game without repeating its XML.
    void PlayFarmer(const std::string& attributes = "", const std::string& children = "") {
        Play<FarmerActivity>("<animation_activity id='farmer' folder='farm' " + attributes + ">" + children + R"(
            <tractor_btn x="0" y="1000" width="100" height="100"/><seed_btn x="200" y="1000" width="100" height="100"/>
            <water_btn x="400" y="1000" width="100" height="100"/><reap_btn x="600" y="1000" width="100" height="100"/>
            <back_btn name="back" x="0" y="0" width="50" height="50"/></animation_activity>)");
    }

    Point Middle(const std::string& name) { return Find(name)->StageBounds().center(); }
    void Carry(const std::string& tool, Point place) { Finger().Down(Middle(tool)).To(place).Up(); }
    // Works for both the tractor and the vehicle, as each crosses three rows. The waits before and
    // after the drive give it time to come in and to move on to the next row.
    void DriveOverTheField(const std::string& button, const std::string& vehicle) {
        Tap(button);
        for (int row = 0; row < 3; ++row) {
            Run(1.1);
            Carry(vehicle, {STAGE_WIDTH, Middle(vehicle).y});
            Run(1.1);
        }
    }
    /// Gives the middles of the mounds.
    std::vector<Point> Sow() {
        Tap("btn_seeds");
        Run(2.1);
        std::vector<Point> mounds;
        // The places are noted before sowing, as the caller needs them later for watering, when
        // the picture on a mound may be another one.
        for (const Ref<DisplayObject>& child : screen().children())
            if (child->name() == "soil")
                mounds.push_back(child->StageBounds().center());
        // The bag stops taking touches when the sowing is done, which may be before the last
        // mound.
        for (const Point mound : mounds)
            if (Find("seeds_bag")->touchable())
                Carry("seeds_bag", mound);
        return mounds;
    }
    void Harvest() {
        DriveOverTheField("btn_tractor", "tractor");
        const std::vector<Point> mounds = Sow();
        Tap("btn_water");
        Run(1.6);
        for (const Point mound : mounds) {
            // The can may be gone or out of use before the last mound, so it is looked up anew
            // each time and checked for null first.
            if (DisplayObject* const can = Find("water"); can && can->touchable())
                Carry("water", mound);
            // The can stays over the mound after the finger is lifted; this is the time the plant
            // needs under it.
            Run(1.1);
        }
        DriveOverTheField("btn_reap", "vehicle");
    }
    double Stored(const char* key) { return gameInfo().setting().appSettingObject().Get(key).AsNumber(); }
};

TEST_F(FarmerTest, HarvestFollowsHarvestAndTheHintsComeToAnEnd) {
    PlayFarmer();
    const int thingsAtFirst = screen().childCount();
    Harvest();
    // The same number of things as before shows that a harvest leaves nothing behind on the field.
    EXPECT_EQ(screen().childCount(), thingsAtFirst) << "an empty field, and the hand";
    Harvest();
    EXPECT_FALSE(Find("hand"));
    Harvest();
    Harvest();
    EXPECT_FALSE(hasEnded());
    // Four harvests were played, but the counters stop at 2 and 3: a hint that has been used up is
    // neither shown nor counted again.
    EXPECT_EQ(Stored("farmHandHintCounter"), 2);
    EXPECT_EQ(Stored("farmWaterArrowCounter"), 3);
}

TEST_F(FarmerTest, OneHarvestEndsAfterThePopupWhereThereIsOne) {
    // A popup that loads at once but keeps its closing callback, so the test decides when it
    // closes and can look at the game while it is open.
    struct Popup : IFeedbackPopup {
        void Load(Callback onDone) override { onDone(); }
        void Unload() override {}
        void Suspend() override {}
        void Resume() override {}
        void StartAnimation(int, Callback onDone, bool) override { close = std::move(onDone); }
        void StopAnimation() override { close = nullptr; }
        Callback close;
    } popup;
    gameInfo().feedbackPopup = &popup;
    PlayFarmer("endless_activity='false'");
    Harvest();
    EXPECT_FALSE(hasEnded());
    CallOnce(popup.close);
    EXPECT_TRUE(hasEnded());
    RunUntilInMenu();
    EXPECT_EQ(Stored("farmHandHintCounter"), 0);
    // The popup lives on this test's stack, so the pointer must not outlast it.
    gameInfo().feedbackPopup = nullptr;
}

TEST_F(FarmerTest, TheTractorGoesOnlyRightAndOnlyWithAFingerThatBeganOnIt) {
    PlayFarmer();
    Tap("btn_tractor");
    Run(1.1);
    const double start = Find("tractor")->x();
    // The finger starts 200 left of the tractor's middle and slides onto it, which must not count
    // as taking hold.
    Finger().Down(Middle("tractor") + Point{-200, 0}).By(200, 0).By(100, 0).Up();
    EXPECT_EQ(Find("tractor")->x(), start);

    // A second finger that only rests on the tractor must not stop the first one.
    Finger resting(2);
    resting.Down(Middle("tractor"));
    // The way back of 100 is ignored and not owed: 60 + 15 = 75.
    Finger().Down(Middle("tractor")).By(60, 0).By(-100, 0).By(15, 0).Up();
    EXPECT_DOUBLE_EQ(Find("tractor")->x(), start + 75);
}

TEST_F(FarmerTest, APlantGrowsOnlyUnderTheCan) {
    PlayFarmer();
    DriveOverTheField("btn_tractor", "tractor");
    const Point mound = Sow().back();
    Tap("btn_water");
    Run(1.6);
    Carry("water", mound);
    // Half the watering, then two seconds with the can elsewhere. Growth must stop in that time
    // but not be lost, so another half second finishes the plant and raises the counter.
    Run(0.5);
    Carry("water", {500, 200});
    Run(2);
    EXPECT_EQ(Stored("farmWaterArrowCounter"), 0);
    Carry("water", mound);
    Run(0.5);   // the other half
    EXPECT_EQ(Stored("farmWaterArrowCounter"), 1);
}

TEST_F(FarmerTest, AGalleryButtonAsksForTheGiftsScene) {
    PlayFarmer("", R"(<awards_gallery_button name="back" x="600" y="0" width="50" height="50"/>)");
    // Flags left over from another gift mode have to be cleared by the button, or two modes would
    // be on at once.
    gameInfo().globals().SetFlag(GlobalVariables::STICKERS_GIFT_MODE_ENABLED, true);   // from an earlier visit
    gameInfo().globals().SetFlag(GlobalVariables::ANIMATED_STICKERS_GIFT_MODE_ENABLED, true);
    Tap("awards_gallery_button");
    EXPECT_TRUE(gameInfo().globals().IsTrue(GlobalVariables::GIFT_GALLERY_MODE_ENABLED));
    EXPECT_FALSE(gameInfo().globals().IsTrue(GlobalVariables::STICKERS_GIFT_MODE_ENABLED));
    EXPECT_FALSE(gameInfo().globals().IsTrue(GlobalVariables::ANIMATED_STICKERS_GIFT_MODE_ENABLED));
    // The exchange takes the expected fault out of the list while checking it, so that it does not
    // stay there as an unexpected one.
    EXPECT_THAT(std::exchange(faults, {}), testing::ElementsAre(testing::HasSubstr("Scene not found")))
        << "this app has none";
}

}   // namespace Brastel
