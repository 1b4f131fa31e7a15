/*
 * Draws small scenes through colour, blur, glow and perspective filters and checks single pixels
 * or whole rows of the result. Show puts a filter on a lone square and returns the picture, and
 * ExpectNear compares colours that may be off by rounding. The later tests build scenes of their
 * own: one for the order of filters and masks, one that counts draw calls to see when a filtered
 * picture is kept and when it is worked out again.
 */
#include "Drawing.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Filter.h"

#include <cmath>

namespace Platform {
namespace {

class Filters : public Drawing {
protected:
    /// A square of 8 × 8 in the middle of 24 × 24 pixels, as the filter shows it.
    Ref<Bitmap> Show(Ref<Filter> filter, char color = 'r', double alpha = 1) {
        // The square covers columns and rows 8 to 15, which leaves eight pixels on each side for a
        // blur or glow. So (12, 12) lies inside it and (7, 12) just outside its left edge.
        const Ref<Container> scene = Create<Container>();
        const Ref<Quad> square = MakeQuad({8, 8, 8, 8}, color);
        square->SetAlpha(alpha);
        square->SetFilter(std::move(filter));
        scene->AddChild(square);
        return DrawToBitmap(*scene, 24, 24);
    }
};

void ExpectNear(Color pixel, Color expected, int tolerance, const std::string& what) {
    // Compares blue, green, red and alpha one by one. As whole numbers, two colours that differ by
    // 1 in red would seem 65536 apart.
    for (const int shift : {0, 8, 16, 24})
        EXPECT_NEAR(int(pixel >> shift & 255), int(expected >> shift & 255), tolerance)
            << what << ": " << std::hex << pixel << " instead of " << expected;
}

TEST_F(Filters, ChangeColors) {
    // The expected colours follow from the steps: without saturation, red becomes 0x4F in each
    // channel, and a green tint on top of that leaves 0x4F in green alone. Tinting white by half
    // with blue keeps blue at 0xFF and halves the other two to 0x80.
    const struct {
        const char* what;
        void (*change)(ColorMatrixFilter& filter);
        char before;
        Color after;
    } CASES[] = {
        {"unchanged", [](auto&) {}, 'r', 0xFFFF0000},
        {"grey", [](auto& filter) { filter.AdjustSaturation(-1); }, 'r', 0xFF4F4F4F},
        {"brighter", [](auto& filter) { filter.AdjustBrightness(0.5); }, 'r', 0xFFFF8080},
        {"tinted", [](auto& filter) { filter.Tint(0x0000FF); }, 'w', 0xFF0000FF},
        {"half tinted", [](auto& filter) { filter.Tint(0x0000FF, 0.5); }, 'w', 0xFF8080FF},
        {"grey, then tinted", [](auto& filter) { filter.AdjustSaturation(-1).Tint(0x00FF00); }, 'r', 0xFF004F00},
    };
    for (const auto& [what, change, before, after] : CASES) {
        const Ref<ColorMatrixFilter> filter = Create<ColorMatrixFilter>();
        change(*filter);
        ExpectNear(Show(filter, before)->Pixel(12, 12), after, 1, what);
        // Taking 0x7F from the alpha of 0xFF leaves 0x80, about half. The colour itself must stay
        // as it was for the opaque square.
        ExpectNear(Show(filter, before, 0.5)->Pixel(12, 12), after - 0x7F000000, 2, "half transparent");
        // A change of colours must not spread beyond the shape.
        EXPECT_EQ(Show(filter, before)->Pixel(7, 12), 0U) << what;
    }
}

// A row through the square holds 8 opaque pixels, so its alphas must still add up to about 8 after
// blurring. The pixel outside the edge has to gain some alpha and the one inside has to lose some.
// The vertical blur is 0, so row 6, two above the square, stays empty.
TEST_F(Filters, BlurSoftensEdgesAndKeepsTheAmountOfColor) {
    for (const double width : {1.0, 2.0, 6.0}) {   // the widest is drawn smaller in between
        const Ref<Bitmap> blurred = Show(Create<BlurFilter>(width, 0));
        double sum = 0;
        for (int x = 0; x < 24; ++x)
            sum += AlphaOf(blurred->Pixel(x, 12)) / 255.0;
        EXPECT_NEAR(sum, 8, width < 5 ? 0.1 : 0.8) << width;   // a little of the widest leaves the picture
        EXPECT_GT(AlphaOf(blurred->Pixel(7, 12)), 40) << width;
        EXPECT_LT(AlphaOf(blurred->Pixel(8, 12)), 200) << width;
        EXPECT_EQ(blurred->Pixel(12, 6), 0U) << "not upwards, " << width;
    }
}

TEST_F(Filters, GlowLiesAroundAndBelowTheShape) {
    const Ref<Bitmap> glowing = Show(Create<GlowFilter>(0xFFFF00, 10, 1));
    EXPECT_EQ(glowing->Pixel(12, 12), 0xFFFF0000);
    ExpectNear(glowing->Pixel(7, 12), 0xFFFFFF00, 1, "rim");
    EXPECT_EQ(glowing->Pixel(1, 1), 0U);

    // Without blur and moved by 3, the shadow covers columns and rows 11 to 18. (17, 17) is in the
    // shadow alone, (12, 12) in both, where the square wins, and (6, 6) in neither.
    const Ref<Bitmap> shadow = Show(Create<GlowFilter>(0x000000, 1, 0, Point{3, 3}));
    EXPECT_EQ(shadow->Pixel(17, 17), 0xFF000000);
    EXPECT_EQ(shadow->Pixel(12, 12), 0xFFFF0000);
    EXPECT_EQ(shadow->Pixel(6, 6), 0U);
}

TEST_F(Filters, PerspectiveTurnsInDepth) {
    // Returns the number of purely red pixels in each column, from left to right, leaving out
    // columns without any. The size of the list is thus the width seen, and its first and last
    // numbers are the heights of the left and right edges. The centre {4, 4} is the middle of the
    // 8 × 8 square in its own space.
    const auto turned = [&](double turnY, double depth) {
        const Ref<PerspectiveFilter> filter = Create<PerspectiveFilter>();
        filter->turnY = turnY;
        filter->depth = depth;
        filter->center = {4, 4};
        filter->distance = 20;
        const Ref<Bitmap> picture = Show(filter);
        std::vector<int> heights;   // of what is seen in each column
        for (int x = 0; x < 24; ++x) {
            int height = 0;
            for (int y = 0; y < 24; ++y)
                height += picture->Pixel(x, y) == 0xFFFF0000;
            if (height > 0)
                heights.push_back(height);
        }
        return heights;
    };
    EXPECT_EQ(turned(0, 0), std::vector<int>(8, 8));
    EXPECT_EQ(turned(0, 4), std::vector<int>(8, 8))
        << "the axis lies behind the picture, not the picture behind the screen";
    EXPECT_TRUE(turned(PI / 2, 0).empty()) << "seen from its edge";
    const std::vector<int> door = turned(PI / 4, 0);
    ASSERT_FALSE(door.empty());
    // Turned by 45°, the square looks narrower than its 8 pixels.
    EXPECT_LT(door.size(), 8U);
    EXPECT_GT(door.front(), door.back()) << "the right edge goes back";
}

TEST_F(Filters, WorkOneAfterTheOtherAndUnderMasks) {
    const Ref<ColorMatrixFilter> blue = Create<ColorMatrixFilter>();
    blue->Tint(0x0000FF);
    const Ref<Container> scene = Create<Container>();
    const Ref<Container> group = Create<Container>();
    group->AddChild(MakeQuad({2, 0, 2, 2}, 'w'));
    // The tint comes first, so it colours the white square in columns 2 and 3 but not the red glow
    // that is added around it.
    group->SetFilter(Create<FilterChain>(std::vector<Ref<Filter>>{blue, Create<GlowFilter>(0xFF0000, 100, 1)}));
    scene->AddChild(group);
    EXPECT_EQ(Look(*scene, 6, 2), Rows(2, "rrbbrr"));
    // The mask covers columns 1 and 2 and cuts the finished picture: one column of glow and one of
    // blue remain. Were it applied before the filters, a new glow would surround the piece that is
    // left.
    group->SetMask(MakeQuad({1, 0, 2, 2}, 'g'));
    EXPECT_EQ(Look(*scene, 6, 2), Rows(2, ".rb..."));
}

TEST_F(Filters, AreWorkedOutAgainOnlyWhenSomethingHasChanged) {
    const auto canvas = Create<RenderTexture>(8, 8);
    const auto picture = Create<Image>(canvas);
    const auto peephole = MakeQuad({0, 0, 8, 8}, 'g');
    const auto glow = Create<GlowFilter>(0xFFFF00, 10, 1);
    const auto group = Create<Container>();
    canvas->Clear(LETTERS.at('r'));
    picture->SetMask(peephole);
    group->AddChild(picture);
    group->SetFilter(glow);
    const auto callsOfAFrame = [&] {
        Painter& painter = Painter::instance();
        painter.BeginFrame(WINDOW_SIZE, WINDOW_SIZE, WHITE);
        painter.DrawObject(*group);
        painter.EndFrame();
        return painter.statistics().drawCalls;
    };
    // The first frame fills what is kept, so its calls are not checked. The second then needs a
    // single call to show the kept picture.
    callsOfAFrame();
    EXPECT_EQ(callsOfAFrame(), 1);

    const std::pair<const char*, std::function<void()>> CHANGES[] = {
        {"the pixels of a texture", [&] { canvas->Clear(LETTERS.at('b')); }},
        {"a child's tint", [&] { picture->SetColor(0x808080); }},
        {"a child's mask", [&] { peephole->SetX(2); }},
        {"the filter", [&] { glow->color = 0x00FF00; }},
        {"its place", [&] { group->SetX(3); }},
    };
    // The changes add up from case to case. After each, the first frame must need more than one
    // call, and the next must be back to one, which shows that the new result is kept as well.
    for (const auto& [what, change] : CHANGES) {
        change();
        EXPECT_GT(callsOfAFrame(), 1) << what;
        EXPECT_EQ(callsOfAFrame(), 1) << what;
    }
    EXPECT_EQ(Look(*group, 8, 8), Look(*group, 8, 8)) << "what was kept looks like what was drawn";
}

}   // namespace
}   // namespace Platform
