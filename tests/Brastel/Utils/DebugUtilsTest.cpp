/*
 * Presses the debugging keys and touches the stage as a user would, then reads the effect from the
 * objects, the clipboard and the texts on the stage. The fixture puts a recording clipboard in
 * place, starts DebugUtils and builds a small tree in which a named quad lies on top. Keys switch
 * modes on and off or go one step further, so the order of presses and touches within a test
 * matters.
 */
#include "Brastel/Utils/DebugUtils.h"

#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"
#include "Platform/Display/TextField.h"
#include "Platform/Services/Services.h"
#include "tests/Brastel/Fixture.h"

#include <gmock/gmock.h>

namespace Brastel {

class DebugUtilsTest : public AppFixture {
protected:
    struct Notes : Clipboard {
        explicit Notes(std::string& text) : text(text) {}
        void SetText(const std::string& copied) override { text = copied; }
        std::string& text;
    };

    DebugUtilsTest() {
        Services::instance().clipboard = std::make_unique<Notes>(copied);
        DebugUtils::Start();
        stage().AddChild(board);
        board->AddChild(shelf);
        board->AddChild(Create<Quad>(500, 500));
        shelf->AddChild(Create<Quad>(300, 300));
        shelf->AddChild(sun);
        // The shelf was added before the quad of 500 by 500, which would otherwise cover it and
        // catch the touches meant for the sun.
        board->BringToFront(*shelf);
        sun->SetName("sun");
    }
    void Press(char key, bool isControlDown = false) { application().PressKey(Key::CHARACTER, key, isControlDown); }
    // Time passes after each phase, so that it is handled before the next one. Equal points make a
    // tap.
    void Touch(Point from, Point to) {
        application().TouchBegan(1, from);
        Run(0.1);
        application().TouchMoved(1, to);
        Run(0.1);
        application().TouchEnded(1, to);
        Run(0.1);
    }

    std::string copied;
    Ref<Container> board = Create<Container>();
    Ref<Container> shelf = Create<Container>();
    Ref<Quad> sun = Create<Quad>(108, 54);
};

TEST_F(DebugUtilsTest, TheOutlineClimbsFromTheTouchedObjectToTheStageAndStartsAgain) {
    Press('c', true);
    EXPECT_EQ(copied, "no object is selected :(");
    Press('b');
    Touch({20, 20}, {20, 20});
    // The first press after the touch outlines the sun itself, and each further one its parent.
    // The stage gets no outline: after the board it is the sun's turn again.
    for (const DisplayObject* expected :
         std::initializer_list<DisplayObject*>{sun.get(), shelf.get(), board.get(), sun.get()}) {
        Press('b');
        ASSERT_TRUE(stage().ChildByName("debug_quad"));
        EXPECT_EQ(stage().ChildByName("debug_quad")->StageBounds(), expected->StageBounds());
    }
    Press('c', true);
    // Both sides are written divided by the same factor: 108 / 1.40625 = 76.8 and 54 / 1.40625 =
    // 38.4.
    EXPECT_EQ(copied, R"(<Quad name="sun" x="0" y="0"  width="76.8" height="38.4"/>)");
}

TEST_F(DebugUtilsTest, TuningLetsObjectsBeDraggedAndFixesThemAgain) {
    Press('t');
    Touch({20, 20}, {50, 60});
    EXPECT_EQ(sun->position(), (Point{30, 40}));
    Press('t');
    // The sun now reaches from (30, 40) to (138, 94), so this touch does hit it; it stays because
    // tuning is off.
    Touch({60, 60}, {90, 90});
    EXPECT_EQ(sun->position(), (Point{30, 40}));
}

TEST_F(DebugUtilsTest, TheInfoTellsWhatLiesUnderTheFingerAndGoesAgain) {
    Press('i');
    const auto& text = dynamic_cast<TextField&>(*dynamic_cast<Container&>(*stage().ChildAt(1)).ChildAt(1));
    // Six are the stage, the board, the shelf and three quads. Later the small quad and the three
    // objects of the display itself make ten.
    EXPECT_THAT(text.text(), testing::StartsWith("Child Count: 6\n"));
    Touch({20, 20}, {20, 20});
    EXPECT_THAT(text.text(), testing::HasSubstr("Active Touch: \n\t\t\tQuad(sun), loc(0.00, 0.00), scale(1.00, 1.00), "
                                                "dims(108.00, 54.00)\nOther Touches:\n"));
    shelf->AddChild(Create<Quad>(5, 5));
    Touch({20, 20}, {20, 20});
    EXPECT_THAT(text.text(), testing::StartsWith("Child Count: 10\n")) << "with its own three";
    Press('i');
    EXPECT_EQ(stage().childCount(), 1);
}

TEST_F(DebugUtilsTest, KeysResetSizesStopMovementAndTakeTouchesAway) {
    const Ref<Image> picture = shelf->AddImage(Texture::FromBitmap(Bitmap(10, 20)), {400, 400});
    Press('r');
    EXPECT_DOUBLE_EQ(picture->height(), 20 * gameInfo().scale());

    CentralAnimator().Animate(*sun, 1).X(100);
    Press('j');
    Press('t');
    Press('d');
    // The sun would move for two reasons, the animation towards 100 and the drag that tuning
    // allows. Staying at the origin shows that j stopped the one and d the other.
    Touch({20, 20}, {50, 60});
    EXPECT_EQ(sun->position(), (Point{0, 0}));
}

TEST_F(DebugUtilsTest, AnOutlinedFigureWalksAndThenCries) {
    WriteFigure("assets/global/bear");
    SkeldaLoader loader(XmlElement::Parse("<animation path='bear'/>"));
    loader.Load(nullptr);
    // No callback was passed to Load, so the test waits until nothing is left to do.
    RunUntilIdle();
    const Ref<SkeldaSprite> bear = loader.Animation();
    shelf->AddChild(bear);
    // Selects the figure directly, without a touch; z then acts on the outlined object.
    DebugUtils::Instance().TrackBounds(*bear);
    Press('z');
    EXPECT_EQ(bear->rigView().animation(), "walking");
    Run(2.1);
    EXPECT_EQ(bear->rigView().animation(), "hit_cry");
}

}   // namespace Brastel
