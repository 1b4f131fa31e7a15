#include "Brastel/Animation/Games/Learning/Rooms/Princess1ObjectsOrginizationActivity.h"
#include "Brastel/Animation/Games/Learning/Rooms/RoomActivity.h"
#include "tests/Games/GameFixture.h"

namespace Brastel {
namespace {

TEST(PrincessWardrobe, GivesWayToTheSofaOnNarrowScreens) {
    const XmlElement layout = XmlElement::Parse(R"(<layout><target x="1B" y="0s" width="1s" height="1s"/>
        <target x="1B 383s -0.5U" y="0s" width="1s" height="1s"/></layout>)");
    const struct {
        const char* what;
        double width, height, leftEdge, rightColumn;
    } CASES[] = {
        {"reaches past the edge", 768, 1280, 305, 669.5},
        {"keeps to the edge of a tablet", 1536, 2048, 712, 1324.8},
        {"hides only its frame", 845, 1280, 335, 718},
        {"stands on a whole pixel", 1080, 1920, 428, 941.03125},
    };
    for (const auto& [what, width, height, leftEdge, rightColumn] : CASES) {
        const PuzzleScreen screen =
            Princess1ObjectsOrginizationActivity::WithWardrobe({width, height, width / 768, height / 1280});
        const std::vector<Rectangle> targets = PuzzleLayout::Read(layout, screen).targets;
        EXPECT_DOUBLE_EQ(targets[0].x, leftEdge) << what;
        EXPECT_DOUBLE_EQ(targets[1].x, rightColumn) << what;
    }
}

class PayingRoomTest : public GameFixture {
protected:
    void PlayRoom(const std::string& positions) {
        WriteAtlas("assets/global/room",
                   {"act_room_bg", "back", "banner", "bed", "rug", "obj_1", "obj_2", "obj_3", "obj_4"});
        std::vector<std::string> popup{"rooms_double_coins", "exit", "getcoins"};
        for (const std::string prefix : {"s_", "m_"})
            for (int digit = 0; digit < 10; ++digit)
                popup.push_back(prefix + std::to_string(digit));
        WriteAtlas("assets/global/den/feedback", popup);
        WritePicture("assets/global/backgrounds/done.png", 30, 12);
        Play<RoomActivity>(
            R"(<animation_activity id="room_activity" spritesheet_path="room" folder="den" item_prefix="obj_">
            <back_button name="back" x="10" y="10" width="100" height="100"/>
            <activity_complete_file file="sounds/click.mp3"/><correct_drop_file file="sounds/click.mp3"/>
            <incorrect_drop_file file="sounds/click.mp3"/><positioner>)" +
            positions + "</positioner></animation_activity>");
    }
};

TEST_F(PayingRoomTest, OnAPhoneWithoutVideosDoneStandsInPlaceOfTheOfferAndEndsTheRoom) {
    StartContext();
    ads = nullptr;
    PlayRoom(R"(<object name="obj_1" x="300" y="400" width="100" height="100"/>)");
    const Rectangle silhouette = screen().ChildAt(3)->StageBounds();
    Finger().Down(Find("0")->StageBounds().center()).To({silhouette.center().x, silhouette.bottom()}).Up();
    RunUntil([this] { return Find("done") != nullptr; });
    Run(2);
    EXPECT_FALSE(Find("getcoins"));
    EXPECT_TRUE(Reported("activity_completion").empty());
    Tap("done");
    RunUntilInMenu();
    EXPECT_EQ(Reported("activity_completion").size(), 1u);
}

TEST_F(PayingRoomTest, ThePrefixTellsTargetsFromFurnitureAndTheFirstPieceLiesInFront) {
    PlayRoom(R"(<object name="bed" x="0" y="700" width="400" height="200"/>
                <object name="obj_9" x="100" y="200" width="100" height="100"/>
                <object name="rug" x="0" y="800" width="700" height="200"/>
                <object name="red_obj_ball" x="500" y="400" width="100" height="100"/>)");

    std::map<std::string, double> silhouetteMiddles;
    std::vector<std::string> furniture;   // from back to front
    for (const Ref<DisplayObject>& child : screen().children()) {
        if (child->name() == "bed" || child->name() == "rug")
            furniture.push_back(child->name());
        else if (child->name().size() == 1)
            silhouetteMiddles[child->name()] = child->StageBounds().center().x / gameInfo().scaleX();
    }
    EXPECT_EQ(silhouetteMiddles, (std::map<std::string, double>{{"0", 150}, {"1", 550}}));
    EXPECT_EQ(furniture, (std::vector<std::string>{"rug", "bed"}));
}

}   // namespace
}   // namespace Brastel
