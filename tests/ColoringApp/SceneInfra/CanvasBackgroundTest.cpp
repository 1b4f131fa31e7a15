/*
 * Checks the picture behind the canvas, which is made of a landscape and a frame with a window
 * where the sheet lies. The result is drawn into a bitmap and looked at pixel by pixel.
 */
#include "ColoringApp/SceneInfra/CanvasBackground.h"

#include "Platform/Display/RenderTexture.h"
#include "tests/Brastel/Fixture.h"

namespace ColoringApp {
namespace {

class CanvasBackgroundTest : public AppFixture {
protected:
    static constexpr Color GREEN = 0xFF00C000;
    static constexpr Rectangle SHEET{100, 200, 300, 300};

    // The second call comes while the first may still be loading; both callers must get their
    // answer before an image is made.
    Ref<Image> Load(CanvasBackground& background) {
        int calls = 0;
        background.Load([&] { ++calls; });
        background.Load([&] { ++calls; });
        RunUntil([&] { return calls == 2; });
        return background.MakeImage();
    }
};

TEST_F(CanvasBackgroundTest, TheLandFillsTheStageAroundAWindow) {
    WritePicture("assets/global/backgrounds/coloring_bg.png", 8, 8, GREEN);
    WritePicture("assets/global/backgrounds/transparent_window.png", 8, 8, 0);
    CanvasBackground background(gameInfo(), SHEET);
    const Ref<Image> image = Load(background);
    ASSERT_TRUE(image);
    const Ref<Bitmap> seen = DrawToBitmap(*image, STAGE_WIDTH, STAGE_HEIGHT);
    const struct {
        double x, y;
        Color color;
    } SPOTS[] = {{0, 0, GREEN},    {STAGE_WIDTH - 1, STAGE_HEIGHT - 1, GREEN},
                 {90, 300, GREEN}, {100, 200, 0},
                 {399, 499, 0},    {300, 510, GREEN}};
    for (const auto& [x, y, color] : SPOTS)
        EXPECT_EQ(seen->Pixel(int(x), int(y)), color) << x << ", " << y;
}

TEST_F(CanvasBackgroundTest, WithoutItsFrameThereIsNoneButNobodyWaitsInVain) {
    WritePicture("assets/global/backgrounds/coloring_bg.png", 8, 8, GREEN);
    CanvasBackground background(gameInfo(), SHEET);
    // The second visit shows that a failed load can be repeated and still answers.
    for (int visit = 0; visit < 2; ++visit)
        EXPECT_FALSE(Load(background));
}

}   // namespace
}   // namespace ColoringApp
