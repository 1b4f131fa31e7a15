#include "Brastel/Utils/DebugUtils.h"

#include "Platform/Services/Services.h"
#include "tests/Brastel/Fixture.h"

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
        board->BringToFront(*shelf);
        sun->SetName("sun");
    }
    void Press(char key, bool isControlDown = false) { application().PressKey(Key::CHARACTER, key, isControlDown); }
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
    for (const DisplayObject* expected :
         std::initializer_list<DisplayObject*>{sun.get(), shelf.get(), board.get(), sun.get()}) {
        Press('b');
        ASSERT_TRUE(stage().ChildByName("debug_quad"));
        EXPECT_EQ(stage().ChildByName("debug_quad")->StageBounds(), expected->StageBounds());
    }
    Press('c', true);
    EXPECT_EQ(copied, R"(<Quad name="sun" x="0" y="0"  width="76.8" height="38.4"/>)");
}

TEST_F(DebugUtilsTest, TuningLetsObjectsBeDraggedAndFixesThemAgain) {
    Press('t');
    Touch({20, 20}, {50, 60});
    EXPECT_EQ(sun->position(), (Point{30, 40}));
    Press('t');
    Touch({60, 60}, {90, 90});
    EXPECT_EQ(sun->position(), (Point{30, 40}));
}

TEST_F(DebugUtilsTest, TheInfoComesAndGoes) {
    Press('i');
    const int shown = stage().childCount();
    Touch({20, 20}, {20, 20});
    stage().AddChild(Create<Quad>(5, 5));
    Press('i');
    EXPECT_EQ(stage().childCount(), shown);
}

}   // namespace Brastel
