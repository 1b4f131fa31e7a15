/*
 * Checks that a button counts a press only if the finger goes down and up on it with nothing
 * coming between.
 */
#include "Platform/Widgets/ImageButton.h"

#include "Platform/Display/Stage.h"
#include "tests/Platform/Display/Drawing.h"

namespace Platform {
namespace {

using ImageButtonTest = Drawing;

TEST_F(ImageButtonTest, IsPressedOnlyByAFingerThatLiftsOnIt) {
    const struct {
        const char* what;
        void (*meanwhile)(Stage&, ImageButton&);
        int presses;
    } CASES[] = {
        {"a tap at its very edge", [](Stage&, ImageButton&) {}, 1},
        {"moved from under the finger", [](Stage&, ImageButton& button) { button.SetX(50); }, 0},
        {"disabled", [](Stage&, ImageButton& button) { button.SetEnabled(false); }, 0},
        {"taken off the stage", [](Stage&, ImageButton& button) { button.RemoveFromParent(); }, 0},
        {"cancelled", [](Stage& stage, ImageButton&) { stage.CancelTouches(); }, 0},
    };
    for (const auto& [what, meanwhile, expected] : CASES) {
        int presses = 0;
        const auto stage = Create<Stage>(100, 100);
        const auto button = Create<ImageButton>(Texture::FromBitmap(Bitmap(40, 40)), [&] { ++presses; });
        stage->AddChild(button);
        stage->TouchBegan(1, {1, 1});
        // The button has to hear of the touch before the interruption, otherwise there would be no
        // press to call off.
        stage->DeliverTouches();
        meanwhile(*stage, *button);
        stage->TouchEnded(1, {1, 1});
        stage->DeliverTouches();
        EXPECT_EQ(presses, expected) << what;
        // The picture inside must be back at its normal size, also when the press was broken off.
        EXPECT_EQ(button->ChildAt(0)->scale(), 1) << what;
    }
}

}   // namespace
}   // namespace Platform
