/*
 * Tests two cake games and the rules they place candies by. The first tests work on a small cake
 * made of bare rectangles; the later ones write pictures and sounds, start a game from XML and
 * play it with taps and simulated time. Both games lead from decorating to a party with balloons,
 * so they share the files written for it. Those have to be there before the game starts.
 */
#include "Brastel/Animation/Games/Cooking/Birthday/LivingCandy.h"
#include "Brastel/Animation/Games/Cooking/NewCake/NewCakePrepareActivity.h"
#include "Brastel/Animation/Games/Cooking/TieredCake/CakePrepareActivity.h"
#include "Brastel/Controls/ProgressBar.h"
#include "tests/Games/GameFixture.h"

#include <set>

namespace Brastel {
namespace {

// The cake reaches from 100 to 440 across and from 200 to 500 down; its top layer ends at 300,
// which is the line between top and side.
const CakeShape SMALL_CAKE{.whole = {100, 200, 340, 300}, .topLayer = {120, 200, 300, 100}};

TEST(CandyRules, TappedCandiesLandInTheirColumns) {
    // Collects the places as a set: the order in which the columns are filled does not matter, but
    // two candies on one place would make the set too small.
    const auto firstPlaces = [](Dish dish, int count) {
        std::vector<Rectangle> candies;
        std::set<std::pair<long, long>> found;
        for (int tap = 0; tap < count; ++tap) {
            // The place is worked out before the candy is added, so PlaceFor sees only the earlier
            // ones. The reference holds until the next emplace_back.
            const Rectangle& place = candies.emplace_back(SMALL_CAKE.PlaceFor(dish, {20, 90}, candies));
            found.emplace(std::lround(place.x), std::lround(place.y));
        }
        return found;
    };
    using Places = std::set<std::pair<long, long>>;
    EXPECT_EQ(firstPlaces(Dish::ANIMATED, 4), (Places{{185, 160}, {235, 160}, {285, 160}, {335, 160}}));
    // The outer columns stand at 400 and the middle ones at 460, along the curve of the cake's
    // front.
    EXPECT_EQ(firstPlaces(Dish::SIDE, 8),
              (Places{{120, 400}, {160, 420}, {200, 440}, {240, 460}, {280, 460}, {320, 440}, {360, 420}, {400, 400}}));
}

TEST(CandyRules, ATappedCandyHidesNoOther) {
    const struct {
        const char* what;
        Dish dish;
        int count;
        std::vector<Rectangle> candies;   // put there by hand
    } CASES[] = {
        {"a full top", Dish::UP, 12, {}},
        {"a full side", Dish::SIDE, 24, {}},
        {"a top with some already", Dish::UP, 8, {{190, 150, 40, 60}, {300, 180, 40, 60}}},
    };
    // Taken by value, because the list of candies grows with each tap.
    for (auto [what, dish, count, candies] : CASES)
        for (int tap = 0; tap < count; ++tap) {
            const Rectangle place = SMALL_CAKE.PlaceFor(dish, {40, 60}, candies);
            // A new candy may overlap an earlier one, but must leave more than 40 % of it in
            // sight.
            for (const Rectangle& candy : candies)
                EXPECT_LT(place.Intersection(candy).area(), 0.6 * candy.area()) << what << ", tap " << tap;
            candies.push_back(place);
        }
}

TEST(CandyRules, EachKindHasItsPartOfTheCake) {
    const struct {
        const char* what;
        Rectangle candy;
        bool isForTop, isForSide;
    } CASES[] = {
        {"a tip on the top", {200, 121, 50, 80}, true, false},
        {"mostly on the side", {200, 299, 50, 80}, true, false},
        {"on the side", {200, 301, 50, 80}, false, true},
        {"beside the cake", {441, 301, 50, 80}, false, false},
    };
    for (const auto& [what, candy, isForTop, isForSide] : CASES) {
        EXPECT_EQ(SMALL_CAKE.Accepts(Dish::UP, candy), isForTop) << what;
        EXPECT_EQ(SMALL_CAKE.Accepts(Dish::SIDE, candy), isForSide) << what;
    }
}

TEST(LivingCandy, GoesThereAndBackWithNeitherEndTwice) {
    // Played in a loop, the last 2 is followed by the first 1, so no picture is shown twice in a
    // row. Two pictures already alternate and stay as they are.
    EXPECT_EQ(ThereAndBack(std::vector{1, 2, 3, 4}), (std::vector{1, 2, 3, 4, 3, 2}));
    EXPECT_EQ(ThereAndBack(std::vector{1, 2}), (std::vector{1, 2}));
}

class CakesTest : public GameFixture {
protected:
    void WriteParty(std::vector<std::string> pictures) {
        pictures.insert(pictures.end(), {"room", "banner", "happy_birthday_colors", "happy_birthday_banner_1",
                                         "happy_birthday_banner_2", "sw_1", "sw_2", "bal_1"});
        WriteAtlas("assets/global/cakes/cake", pictures);
        for (const std::string sound : {"happy_birthday", "balloon_pop", "magic-chime-01"})
            WriteSound("assets/global/cakes/" + sound + ".mp3");
    }
    // Adds to the list it is given and returns it, so that calls can be nested to join several
    // numbered series.
    static std::vector<std::string> Numbered(const std::string& prefix, int count, std::vector<std::string> others) {
        for (int number = 1; number <= count; ++number)
            others.push_back(prefix + std::to_string(number));
        return others;
    }

    void PlayNewCake() {
        WriteParty({"back", "finish", "choose_objects_banner", "up_objects", "down_objects", "animated_objects",
                    "hand_pointer_side", "prog_bar_line", "prog_bar_inner_line", "prog_bar_out_line", "trash_opened",
                    "trash_locked"});
        WriteAtlas("assets/global/cakes/cake_layers", {"sponge", "icing"});
        WriteAtlas("assets/global/cakes/candies", {"quad", "cherry", "heart", "candle", "flame_1", "flame_2"});
        WriteAtlas("assets/global/cakes/dec_gifts",
                   Numbered("gft_", 12,
                            {"gifts_btn", "gifts_board", "kg_11", "kg_12", "egg_half_1", "egg_half_2", "shine_star"}));
        Play<NewCakePrepareActivity>(R"(<animation_activity id="new_cake" folder="cakes">
            <background image="room"/><up_candies names="cherry"/><side_candies names="heart"/>
            <animated_candies><animation name="candle" prefix="flame_"/></animated_candies>
            <cake_positioner><object name="sponge" width="768" height="200"/><object name="icing" width="768" height="50"/></cake_positioner>
            <top_level name="icing"/><cost/></animation_activity>)");
        // Puts the dishes below the visible stage, where they cannot get in the way of a tap.
        Find("dishes")->SetY(stage().height());   // its picture is a square here
        for (const Ref<DisplayObject>& child : screen().children())
            if (child->name() == "tray" || child->name() == "layers")
                child->SetY(child->y() + 700);
    }
    void PlayTieredCake() {
        WriteParty(Numbered("up_cnd_", 28, Numbered("down_cnd_a_", 14, Numbered("cake_", 3, {"dish", "next", "bwd"}))));
        Play<CakePrepareActivity>(R"(<animation_activity id="cake" spritesheet_path="cakes/cake" folder="cakes">
            <background image="room"/><toppings/></animation_activity>)");
    }

    // Reads the count from the bar on the screen, so it can only be used while there is one. The
    // cast throws if that class name ever belongs to something else.
    std::uint32_t candyCount() { return dynamic_cast<ProgressBar&>(*screen().FindByClass("ProgressBar")).value(); }
    void TapCandles(int count) {
        for (int candle = 0; candle < count; ++candle)
            Tap("candle");
    }
    void PopTenBalloons() {
        for (int popped = 0; popped < 10; ++popped) {
            RunUntil([this] { return Find("balloon") != nullptr; });
            // Moved to a fixed place, so that the tap does not depend on where the balloon has
            // floated.
            Find("balloon")->SetPosition({300, 600});
            Tap("balloon");
            Run(0.15);
        }
    }
};

TEST_F(CakesTest, ACandyThatWasNeverSeenIsNotDropped) {
    PlayNewCake();
    const Point candle = Find("candle")->StageBounds().center();
    // Brings the cake under the finger while the candy is still on the tray. Without touch the
    // layers cannot catch the finger meant for the candle. Sliding 200 aside makes it no tap, so a
    // candy could only come from a wrong drop.
    Find("layers")->SetY(candle.y - 30);   // right under the finger
    Find("layers")->SetTouchable(false);
    Finger().Down(candle).To(candle + Point{200, 0}).Up();
    Run(1);
    EXPECT_EQ(candyCount(), 0u);
    EXPECT_FALSE(Find("candy"));
}

TEST_F(CakesTest, ACandyCountsAtItsTapAndMayLandInTheParty) {
    PlayNewCake();
    TapCandles(8);
    // Checked before any time passes: the bar counts at the tap, while the finish button is not
    // there yet.
    EXPECT_EQ(candyCount(), 8u);
    EXPECT_FALSE(Find("finish"));
    Run(0.6);
    // The ninth candy is still on its way when the party begins, and lands there.
    TapCandles(1);
    Tap("finish");
    Run(0.6);
    Finger finger;
    // A candy held during the party no longer brings the trash can, and the tap after it no longer
    // counts: the bar stays at 9.
    finger.Down(Find("candy")->StageBounds().center());
    EXPECT_FALSE(Find("trash_can"));
    finger.Up();
    TapCandles(1);
    EXPECT_EQ(candyCount(), 9u);
}

TEST_F(CakesTest, AGiftIsOnDiskBeforeItIsSeenAndWaitsForTheExitDialog) {
    PlayNewCake();
    TapCandles(8);
    Run(0.6);
    Tap("finish");
    PopTenBalloons();
    RunUntil([this] { return Find("gift") != nullptr; });
    // Closing the stores first makes the check read what was really stored at the moment the gift
    // appeared.
    KeyValueStore::CloseAll();
    const Ref<KeyValueStore> gifts = KeyValueStore::Open("SurpriseGifts");
    EXPECT_EQ(std::ranges::count_if(gifts->values(), [](const auto& gift) { return gift.second.AsFlag(); }), 1);

    PressBack();
    // Ten seconds would be long enough to end the game if the dialog did not hold it up. After the
    // cancel it ends by itself and reports its completion once.
    Run(10);
    EXPECT_FALSE(hasEnded());
    Tap("cancel");
    RunUntilInMenu();
    EXPECT_EQ(Reported("activity_completion").size(), 1u);
}

TEST_F(CakesTest, TheTieredCakeAsksForNoAdOfItsOwn) {
    PlayTieredCake();
    EXPECT_EQ(std::ranges::count(ads->asked, "interstitial"), 1) << "that of its host";
}

TEST_F(CakesTest, TheEndlessSongSilencesTheMusicUntilTheGameIsLeft) {
    PlayTieredCake();
    MusicMngr& music = gameInfo().musicMngr();
    music.Play();
    const double volume = music.CurrentVolume();
    // With a volume of 0 from the start, the check for silence would prove nothing.
    ASSERT_GT(volume, 0);
    Tap("next");
    // The steps close in on two moments after the tap: the music falls silent between 1.9 and 2.1
    // seconds, and the first balloon comes between 5.4 and 5.6.
    Run(1.9);
    EXPECT_EQ(music.CurrentVolume(), volume);
    Run(0.2);
    EXPECT_EQ(music.CurrentVolume(), 0);
    Run(3.3);
    EXPECT_FALSE(Find("balloon"));
    Run(0.2);
    EXPECT_TRUE(Find("balloon"));
    PressBack();
    RunUntilInMenu();
    EXPECT_EQ(music.CurrentVolume(), volume);
}

}   // namespace
}   // namespace Brastel
