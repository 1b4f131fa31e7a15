#include "Brastel/Animation/Games/Learning/Shapes/ShapesAndColorsMatch.h"
#include "Brastel/Animation/Games/Learning/Shapes/ShapesBoard.h"
#include "tests/Games/OnAWideStage.h"

namespace Brastel {

TEST(ShapesBoard, AShapeMustCoverMoreThanTwoThirdsBothWays) {
    const struct {
        Point place;
        bool fits;
    } CASES[] = {{{29, 19}, true}, {{-29, -19}, true}, {{30, 0}, false}, {{0, -20}, false}, {{200, 0}, false}};
    for (const auto& [place, fits] : CASES)
        EXPECT_EQ(CoversQuestionMark({place.x, place.y, 90, 60}, {0, 0, 90, 60}), fits) << place.x << ", " << place.y;
}

TEST(ShapesBoard, LiesBesideTheTurtleOnAWideStageAndAboveItOnAnUprightOne) {
    const Rectangle turtle{0, 0, 440, 440};
    const ShapesLayout wide(1280, 768, 1, turtle);
    EXPECT_EQ(wide.board, (Rectangle{564, 14, 692, 743}));
    EXPECT_EQ(wide.turtleStop, (Point{10, 328}));

    const ShapesLayout upright(768, 1280, 1, turtle);
    EXPECT_EQ(upright.board.center().x, 384);
    EXPECT_LT(upright.board.bottom(), upright.turtleStop.y);
}

class ShapesAndColorsTest : public GameFixture {
protected:
    ShapesAndColorsTest() {
        std::vector<std::string> names{"activity_bg", "board", "q_mark", "turtle_paper", "back",
                                       "scoter_1",    "clr_1", "clr_2",  "clr_3"};
        for (const std::string family : {"crc_", "rct_", "rhm_", "sqr_", "str_", "trg_"})
            for (const char color : {'0', '1', '2', '3'})
                names.push_back(family + color);
        WriteAtlas("assets/global/shapes", names);
        for (const std::string name : {"circle", "rectangle", "rhombus", "square", "star", "triangle"})
            WriteSound("assets/global/audio/" + name + ".mp3");
    }
    void PlayShapes() { Play<ShapesAndColorsMatch>(R"(<animation_activity id="shapes" path="shapes"/>)"); }

    /// The name of the picture at that place of the board.
    std::string PictureAt(Point place) {
        for (const Ref<DisplayObject>& child : dynamic_cast<Container&>(*Find("board")).children())
            if (child->position() == place)
                return dynamic_cast<Image&>(*child).texture()->name();
        return "";
    }
};

TEST_F(ShapesAndColorsTest, AShapeBelongsWhereItsColumnMeetsItsRowAndElsewhereGoesBack) {
    PlayShapes();
    RunUntil([this] { return Find("shape"); });
    const Point origin =
        dynamic_cast<Container&>(*Find("board")).ChildAt(0)->position() + Point{55, 40} * gameInfo().scale();
    for (int placed = 0; placed < 7; ++placed) {
        const auto* const shape = dynamic_cast<Image*>(Find("shape"));
        ASSERT_TRUE(shape);
        const std::string name = shape->texture()->name();
        const Point cell = Find("its_cell")->position();
        EXPECT_EQ(PictureAt({cell.x, origin.y}), name.substr(0, 4) + "0");
        EXPECT_EQ(PictureAt({origin.x, cell.y}), "clr_" + name.substr(4));

        const Point onPaper = shape->StageBounds().center();
        Finger().Down(onPaper).By(50, -300).Up();
        EXPECT_EQ(shape->StageBounds().center(), onPaper);
        Finger().Down(onPaper).To(Find("its_cell")->StageBounds().center() - Point{0, 10}).Up();
    }
    EXPECT_FALSE(Find("shape"));
    Run(2.9);
    EXPECT_FALSE(hasEnded());
    Run(0.2);
    EXPECT_TRUE(hasEnded());
}

TEST_F(ShapesAndColorsTest, CanBePlayedAgainAfterItWasLeftInTheMiddleOfAFlip) {
    PlayShapes();
    Run(3.1);
    PressBack();
    RunUntilInMenu();
    Enter();
    Run(8);
    EXPECT_TRUE(Find("shape"));
}

using WideShapesAndColorsTest = OnAWideStage<ShapesAndColorsTest>;

TEST_F(WideShapesAndColorsTest, TheBoardFallsAtTheRightAndIsSolved) {
    PlayShapes();
    RunUntil([this] { return Find("shape"); });
    EXPECT_EQ(Find("board")->StageBounds().x, 564 * 1.5);
    for (int placed = 0; placed < 7; ++placed) {
        ExpectInReach("its_cell");
        Finger()
            .Down(Find("shape")->StageBounds().center())
            .To(Find("its_cell")->StageBounds().center() - Point{0, 10})
            .Up();
    }
    RunUntilInMenu();
}

}   // namespace Brastel
