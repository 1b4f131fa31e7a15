#include "Platform/Display/Stage.h"
#include "Platform/Widgets/TextInput.h"

#include <gtest/gtest.h>

namespace Platform {
namespace {

TEST(TextInput, TakesWhatIsTyped) {
    const auto box = Create<TextInput>(200, 100, 20);
    TextInput& input = *box;
    int changes = 0;
    Listener<> listener([&](Event&) { changes++; });
    listener.Listen(input, EventType::CHANGE);

    input.InsertText("Zoë");
    input.InsertText("\n🦔");
    EXPECT_EQ(input.text(), "Zoë\n🦔");
    input.DeleteBackwards();   // a whole letter, however many bytes it takes
    input.DeleteBackwards();
    input.DeleteBackwards();
    EXPECT_EQ(input.text(), "Zo");
    EXPECT_EQ(changes, 5);

    input.SetMaximumLength(4);
    input.InsertText("ëëë");
    EXPECT_EQ(input.text(), "Zoëë");
    input.SetText("");
    input.DeleteBackwards();
    EXPECT_EQ(input.text(), "");
}

TEST(TextInput, HasTheKeyboardBetweenATapOnItAndOneElsewhere) {
    Stage stage(300, 300);
    const auto first = Create<TextInput>(100, 100, 20);
    const auto second = Create<TextInput>(100, 100, 20);
    second->SetX(150);
    stage.AddChild(first);
    stage.AddChild(second);
    const struct {
        Point tap;
        TextInput* focused;
    } CASES[] = {{{50, 50}, first.get()}, {{200, 50}, second.get()}, {{200, 250}, nullptr}, {{50, 50}, first.get()}};
    for (const auto& [tap, focused] : CASES) {
        stage.TouchBegan(1, tap);
        stage.DeliverTouches();
        stage.TouchEnded(1, tap);
        stage.DeliverTouches();
        EXPECT_EQ(TextInput::focused(), focused) << tap.x << ", " << tap.y;
    }
    stage.RemoveChild(first);
    EXPECT_EQ(TextInput::focused(), nullptr) << "who leaves the screen gives the keyboard back";
}

}   // namespace
}   // namespace Platform
