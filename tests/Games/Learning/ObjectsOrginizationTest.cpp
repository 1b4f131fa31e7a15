#include "Brastel/Animation/Games/Learning/ObjectsOrginization/ObjectsOrginizationActivity.h"
#include "tests/Games/GameFixture.h"

namespace Brastel {
namespace {

TEST(PuzzleLayout, LengthsFollowTheScreenEachInItsOwnUnit) {
    const PuzzleScreen design{768, 1280, 1, 1}, wide{960, 1280, 1.25, 1}, low{768, 960, 1, 0.75};
    const struct {
        const char* what;
        const char* box;
        PuzzleScreen screen;
        Rectangle expected;
    } CASES[] = {
        {"as drawn", R"(x="533sx" y="81sy" width="158s" height="139s")", design, {533, 81, 158, 139}},
        {"spreads, keeps its size", R"(x="533sx" y="81sy" width="158s" height="139s")", wide, {666.25, 81, 158, 139}},
        {"keeps to the right edge", R"(x="1W -460s" y="525sy" width="455s" height="350s")", wide, {500, 525, 455, 350}},
        {"stands on a line",
         R"(x="360sx" y="0.5H 460sy -241s" width="313s" height="241s")",
         low,
         {360, 644.25, 234.75, 180.75}},
        {"grows with the width",
         R"(x="0s" y="805sy -277sx" width="1W" height="277sx")",
         wide,
         {0, 458.75, 960, 346.25}},
    };
    for (const auto& [what, box, screen, expected] : CASES) {
        const XmlElement xml = XmlElement::Parse(std::string("<layout><target ") + box + "/></layout>");
        EXPECT_EQ(PuzzleLayout::Read(xml, screen).targets, std::vector{expected}) << what;
    }
}

TEST(PuzzleLayout, RefusesABoxThatItCannotRead) {
    for (const std::string width : {"", "100", "100px", "s", "nans", "10s -10s"}) {
        const XmlElement xml =
            XmlElement::Parse(R"(<layout><target x="0s" y="0s" height="9s" width=")" + width + R"("/></layout>)");
        EXPECT_ANY_THROW(PuzzleLayout::Read(xml, {768, 1280, 1, 1})) << width;
    }
}

TEST(PuzzleLayout, APictureStandsInTheMiddleOfItsBox) {
    EXPECT_EQ(StandingIn({100, 200, 80, 80}, 10, 20), (Rectangle{120, 200, 40, 80}));
    EXPECT_EQ(StandingIn({100, 200, 80, 80}, 320, 80), (Rectangle{100, 260, 80, 20}));
}

class SilhouettePuzzleTest : public GameFixture {
protected:
    /// Silhouettes of 80 × 160, five in a row.
    static Rectangle Target(int item) { return {20.0 + item % 5 * 150, 300.0 + item / 5 * 250, 80, 160}; }

    void PlayWith(int itemCount, bool hasBanner = false) {
        std::vector<std::string> pictures{"act_room_bg", "back", "banner", "rug"};
        XmlElement xml = XmlElement::Parse(R"(<animation_activity id="toys" spritesheet_path="toys">
            <back_button name="back" x="10" y="10" width="100" height="100"/>
            <activity_complete_file file="sounds/click.mp3"/><correct_drop_file file="sounds/click.mp3"/>
            <incorrect_drop_file file="sounds/click.mp3"/>
            <layout><still name="rug" x="0s" y="0s" width="1W" height="300s"/></layout></animation_activity>)");
        if (hasBanner)
            xml.Append("ad_banner");
        for (int item = 0; item < itemCount; ++item) {
            const auto inPixels = [](double length) { return std::to_string(length * 768 / STAGE_WIDTH) + "s"; };
            XmlElement target = xml.Child("layout").Append("target");
            target.Set("x", inPixels(Target(item).x)).Set("y", inPixels(Target(item).y));
            target.Set("width", inPixels(Target(item).width)).Set("height", inPixels(Target(item).height));
            pictures.push_back("obj_" + std::to_string(2 * item + 1));
            pictures.push_back("obj_" + std::to_string(2 * item + 2));
        }
        WriteAtlas("assets/global/toys", pictures);
        Play<ObjectsOrginizationActivity>(xml.ToText());
    }
    /// The items in sight, from left to right.
    std::vector<int> Ribbon() {
        std::vector<int> items;
        for (Point place{0, STAGE_HEIGHT - 140}; place.x < STAGE_WIDTH; place.x += 10) {
            const std::string name = screen().HitTest(place)->name();
            if (name != "background" && (items.empty() || items.back() != std::stoi(name)))
                items.push_back(std::stoi(name));
        }
        return items;
    }
    /// The finger comes down just beside the narrow picture, which then hangs above it.
    Finger Carry(int item, Rectangle to, double aside = 0) {
        const Rectangle picture = Find(std::to_string(item))->StageBounds();
        return Finger(2).Down({picture.right() + 5, picture.center().y}).To({to.center().x + aside, to.bottom()});
    }
    int Solve() {
        int drops = 0;
        for (auto items = Ribbon(); !items.empty() && drops < 20; items = Ribbon(), ++drops)
            Carry(items[0], Target(items[0])).Up();
        return drops;
    }
};

TEST_F(SilhouettePuzzleTest, AnItemMustCoverMoreThanHalfOfItsOwnSilhouette) {
    PlayWith(4);
    const auto ribbon = Ribbon();
    ASSERT_EQ(ribbon.size(), 4u);
    const int item = ribbon[0];
    Carry(item, Target(ribbon[1])).Up();
    EXPECT_EQ(Ribbon(), ribbon) << "on another silhouette";
    Carry(item, Target(item), 41).Up();
    EXPECT_EQ(Ribbon(), ribbon) << "just under half";
    EXPECT_FALSE(IsCloseEnough({40, 0, 80, 160}, {0, 0, 80, 160})) << "exactly half";

    Carry(item, Target(item), 39).Up();
    EXPECT_EQ(Ribbon().size(), 3u);
    const DisplayObject& placed = *screen().ChildAt(screen().childCount() - 1);
    EXPECT_EQ(placed.name(), std::to_string(item));
    EXPECT_LT(Distance(placed.StageBounds().center(), Target(item).center()), 0.001);
    EXPECT_NEAR(placed.height(), 160, 0.001);
}

TEST_F(SilhouettePuzzleTest, OfThirteenItemsThreeAreInPlaceAndTheEndComesASecondAfterTheTenth) {
    PlayWith(13);
    EXPECT_EQ(Reported("activity_start").size(), 1u);
    EXPECT_EQ(Ribbon().size(), 5u);
    for (int item = 0; item < 13; ++item)
        EXPECT_TRUE(Find(std::to_string(item))) << item;
    EXPECT_EQ(Solve(), 10);
    EXPECT_EQ(Reported("activity_completion").size(), 1u);
    Run(0.9);
    EXPECT_FALSE(hasEnded());
    Run(0.2);
    EXPECT_TRUE(hasEnded());
}

TEST_F(SilhouettePuzzleTest, LeftWithAnItemInTheFingerItBeginsAnew) {
    PlayWith(13);
    const auto before = Ribbon();
    Carry(before[0], Target(before[0])).Up();
    Finger holding = Carry(before[1], Target(before[1]));
    Tap("back_button");   // through the rug
    EXPECT_TRUE(hasEnded());
    holding.Up();
    RunUntilInMenu();
    EXPECT_TRUE(Reported("activity_completion").empty());

    Run(0.5);   // a second tap would not count
    Enter();
    EXPECT_NE(Ribbon(), before);
    EXPECT_EQ(Solve(), 10);
}

TEST_F(SilhouettePuzzleTest, AnItemStaysAboveTheAdBanner) {
    PlayWith(4, true);
    EXPECT_NE(std::ranges::find(ads->asked, "banner"), ads->asked.end());
    const int item = Ribbon()[0];
    Finger holding = Carry(item, {300, STAGE_HEIGHT - 20, 10, 10});
    EXPECT_NEAR(Find(std::to_string(item))->StageBounds().bottom(), STAGE_HEIGHT - ads->BannerHeight(), 2);
    holding.Up();
    EXPECT_EQ(Solve(), 4);
}

TEST_F(SilhouettePuzzleTest, WithoutItemsOnlyBackEndsIt) {
    PlayWith(0);
    Run(3);
    EXPECT_FALSE(hasEnded());
    PressBack();
    Run(1.1);
    EXPECT_TRUE(hasEnded());
}

}   // namespace
}   // namespace Brastel
