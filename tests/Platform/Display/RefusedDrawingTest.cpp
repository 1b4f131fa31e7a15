/*
 * Draws while the graphics card refuses requests, with the limit one higher on each round. A
 * picture drawn to a bitmap must either be complete or end in an exception, and a frame on the
 * window that went wrong must leave nothing behind that spoils the next one.
 */
#include "Platform/Core/Errors.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Filter.h"
#include "tests/Platform/Display/Drawing.h"
#include "tests/RefusingCard.h"

#include <algorithm>
#include <stdexcept>

namespace Platform {
namespace {

class RefusedDrawingTest : public Drawing {
protected:
    void DrawFrame() const {
        Painter& painter = Painter::instance();
        painter.BeginFrame(WINDOW_SIZE, WINDOW_SIZE, WHITE);
        painter.DrawObject(*scene);
        painter.EndFrame();
    }

    const Ref<Container> scene = Create<Container>();
};

TEST_F(RefusedDrawingTest, APictureIsWholeOrAFault) {
    scene->AddChild(MakeQuad({0, 0, 2, 1}, 'r'));
    const Ref<Image> picture = MakeImage({"gb"});
    picture->SetX(2);
    scene->AddChild(picture);
    bool hasRefused = true;
    // Goes on until a drawing gets through without a refusal, so the number of rounds need not be
    // known. When Look throws, seen stays empty, which is what a refused round expects.
    for (int granted = 0; hasRefused; ++granted) {
        const RefusingCard card(granted);
        Rows seen;
        try {
            seen = Look(*scene, 4, 1);
        } catch (const std::runtime_error&) {
        }
        hasRefused = card.hasRefused();
        EXPECT_EQ(seen, hasRefused ? Rows{} : Rows{"rrgb"}) << granted;
    }
}

TEST_F(RefusedDrawingTest, TheNextFrameIsWholeAgain) {
    // Errors of the spoilt frames are expected here and are swallowed until the handler is reset
    // at the end.
    SetErrorHandler([](const UncaughtError&) {});
    const auto star = MakeQuad({8, 8, 8, 8}, 'r');
    star->SetFilter(Create<BlurFilter>(2, 2));
    const auto masked = MakeQuad({20, 20, 20, 20}, 'g');
    masked->SetMask(MakeImage({"r.", ".r"}));
    scene->AddChild(star);
    scene->AddChild(masked);
    scene->AddChild(MakeQuad({40, 40, 9, 9}, 'b'));
    DrawFrame();
    const Ref<Bitmap> whole = window.Picture();
    for (int granted = 0; granted < 20; ++granted) {
        star->SetAlpha(granted % 2 ? 1 : 0.9);   // or its blurred picture would be kept
        {
            // The card lives in a block of its own, so that it is gone before the clean frame is
            // drawn and compared.
            const RefusingCard card(granted);
            DrawFrame();
        }
        star->SetAlpha(1);
        DrawFrame();
        EXPECT_TRUE(std::ranges::equal(window.Picture()->pixels(), whole->pixels())) << granted;
    }
    SetErrorHandler(nullptr);
}

}   // namespace
}   // namespace Platform
