#include "ColoringApp/Scenes/ColoringCanvas.h"
#include "tests/Brastel/Fixture.h"

#include <algorithm>
#include <ranges>

namespace ColoringApp {
namespace {

constexpr int PAGE_SIZE = 100;   // of the page, in pixels
constexpr Color RED = 0xFFFF0000;
constexpr Color BLUE = 0xFF0000FF;

class ColoringCanvasTest : public AppFixture {
protected:
    static Ref<Bitmap> PaintingOn(const ColoringCanvas& canvas) {
        const auto* const image = dynamic_cast<Image*>(canvas.sprite()->ChildByName("render_texture_image"));
        return As<RenderTexture>(image->texture())->ToBitmap();
    }
    const Ref<Bitmap> page = Create<Bitmap>(PAGE_SIZE, PAGE_SIZE, 0xFFFFFFFF);
};

TEST_F(ColoringCanvasTest, NothingPaleStaysBetweenTwoPaintsOnAnyScreen) {
    for (const double screen : {55, 100, 141, 200}) {
        SCOPED_TRACE(screen);
        ColoringCanvas canvas({0, 0, screen, screen});
        canvas.Open(page);
        Bitmap paints(PAGE_SIZE, PAGE_SIZE);
        paints.Fill(0, 0, 33, PAGE_SIZE, RED);
        canvas.Draw(paints, {0, 0, 33, PAGE_SIZE});
        paints.Fill(0);
        paints.Fill(33, 0, PAGE_SIZE - 33, PAGE_SIZE, BLUE);
        canvas.Draw(paints, {33, 0, PAGE_SIZE - 33, PAGE_SIZE});

        const Ref<Bitmap> painting = PaintingOn(canvas);
        EXPECT_EQ(std::ranges::max(painting->pixels() | std::views::transform(GreenOf)), 0)
            << "white has shone through";
        EXPECT_EQ(painting->width(), std::max(screen, double(PAGE_SIZE))) << "a small window would cost details";

        canvas.Open(page, Texture::FromBitmap(*painting));
        EXPECT_TRUE(std::ranges::equal(PaintingOn(canvas)->pixels(), painting->pixels())) << "opened again";
        ColoringCanvas smaller({0, 0, screen / 2, screen / 2});
        smaller.Open(page, Texture::FromBitmap(*painting));
        EXPECT_TRUE(std::ranges::equal(PaintingOn(smaller)->pixels(), painting->pixels())) << "in a smaller window";
    }
}

}   // namespace
}   // namespace ColoringApp
