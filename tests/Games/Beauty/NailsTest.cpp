/*
 * Checks the parts of two nail games: filing, the brush, the strip of items, the painted nail and
 * the choice of a finger for a design. Most tests use plain numbers and rectangles. The painted
 * nail is checked by its pixels, through snapshots taken after painting and again after erasing.
 * The finger test applies the same scale and shift to the designs as to the fingers.
 */
#include "Brastel/Animation/Games/Beauty/Manicure/ManicureFingers.h"
#include "Brastel/Animation/Games/Beauty/NailEditor/Finger.h"
#include "Brastel/Animation/Games/Beauty/NailEditor/NailRules.h"
#include "tests/Games/GameFixture.h"

namespace Brastel {
namespace {

TEST(NailFiling, TakesThreeStagesOf35Hits) {
    FilingProgress progress;
    std::vector<int> changes;
    for (int hit = 1; changes.size() < 3; ++hit) {
        const FilingProgress::Outcome outcome = progress.Hit();
        if (outcome != FilingProgress::Outcome::GOES_ON)
            changes.push_back(hit);
        EXPECT_EQ(outcome == FilingProgress::Outcome::FILED, hit == 105);
        // The opacity climbs from 0 to 34/35 within a stage and falls back to 0 at hits 35 and 70.
        // Hit 105 would also give 0 by the remainder, but there it stays at 1.
        EXPECT_DOUBLE_EQ(progress.opacity(), hit == 105 ? 1 : hit % 35 / 35.0);
    }
    EXPECT_EQ(changes, (std::vector{35, 70, 105}));
}

TEST(NailFiling, CountsOnlyTheHeadOnTheTip) {
    // All four files overlap this nail, so overlap alone is not enough: the file's head has to lie
    // on the nail's upper part.
    const Rectangle nail{300, 200, 200, 400};
    EXPECT_TRUE(FileHitsNail({400, 200, 200, 300}, nail));
    EXPECT_FALSE(FileHitsNail({400, 320, 200, 300}, nail)) << "the head is on the lower part";
    EXPECT_FALSE(FileHitsNail({400, 100, 200, 300}, nail)) << "only the handle is on the tip";
    EXPECT_FALSE(FileHitsNail({200, 200, 200, 300}, nail)) << "the head is beside it";
}

TEST(NailBrush, AFastStrokeHasNoGapsInAnyDirection) {
    for (const Point way : {Point{200, 0}, Point{-200, 3}, Point{0, 200}, Point{150, -150}}) {
        BrushStroke stroke(2);
        stroke.Begin({500, 500});
        // Stamps lie 130 above the finger. Starting from the place that belongs to Begin includes
        // the gap before the first returned stamp.
        Point last{500, 370};
        for (const Point stamp : stroke.MoveTo(Point{500, 500} + way))
            EXPECT_LE(Distance(std::exchange(last, stamp), stamp), 27.001);
        EXPECT_EQ(last, (Point{500, 370} + way));
        stroke.End();
        EXPECT_EQ(stroke.MoveTo({0, 0}).size(), 1u) << "the next stroke is not joined to it";
    }
}

TEST(NailStrip, ShowsHalfAnItemOfALongRowAndSpreadsAShortOne) {
    const struct {
        std::size_t count;
        Point size;
        double itemWidth, shown;
    } CASES[] = {{7, {1, 1}, 100, 6.5}, {6, {1, 1}, 650 / 6.0, 6}, {7, {1, 4}, 45, 6.5}};
    for (const auto& [count, size, itemWidth, shown] : CASES) {
        const StripLayout layout({1000, 200}, std::vector(count, size), 6);
        EXPECT_NEAR(layout.itemWidth, itemWidth, 1e-9);
        // A partly shown item still has a whole gap before it: 6.5 items have ceil(5.5) = 6 gaps,
        // and 6 items have 5. The long row is cut off at the edge, 1000, while the short one ends
        // 50 before it.
        const double end = layout.inset + shown * layout.itemWidth + std::ceil(shown - 1) * layout.gap;
        EXPECT_NEAR(end, count > 6 ? 1000 : 950, 1e-9);
    }
}

class NailContentTest : public GameFixture {};

TEST_F(NailContentTest, PaintStaysOnTheNailAndUnderThePatternAndOnlyPaintIsErased) {
    constexpr Color RED = 0xFFFF0000, BLUE = 0xFF0000FF;
    const auto picture = [](int width, int height, Color color, const Rectangle& part) {
        Bitmap pixels(width, height);
        pixels.Fill(int(part.x), int(part.y), int(part.width), int(part.height), color);
        return Create<Image>(Texture::FromBitmap(pixels));
    };
    // Only columns 10 to 29 are opaque, so column 4 lies within the picture but off the nail.
    const Ref<Image> nail = picture(40, 80, 0xFFFFFFFF, {10, 0, 20, 80});
    nail->SetPosition({300, 200});
    const auto content = Create<NailContent>(*nail, nullptr, nullptr);
    content->SetPattern(picture(40, 80, BLUE, {0, 0, 40, 20}));
    const Ref<Image> stamp = picture(100, 100, RED, {0, 0, 100, 100});
    // The point is in the nail's own coordinates: the stamp covers -10 to 90 both ways and so the
    // whole picture, although the nail stands at 300, 200.
    content->Paint(*stamp, {{-10, -10}});

    Ref<Bitmap> seen = content->Snapshot();
    EXPECT_EQ(seen->Pixel(20, 60), RED);
    EXPECT_EQ(seen->Pixel(20, 10), BLUE);
    EXPECT_EQ(seen->Pixel(4, 60), 0u);
    EXPECT_EQ(seen->Pixel(4, 10), 0u);

    stamp->SetBlendMode(BlendMode::ERASE);
    content->Paint(*stamp, {{-10, -10}});
    seen = content->Snapshot();
    // Erased paint leaves full transparency, so the snapshot holds the content without the white
    // nail beneath it.
    EXPECT_EQ(seen->Pixel(20, 60), 0u);
    EXPECT_EQ(seen->Pixel(20, 10), BLUE);
}

TEST(ManicureFingers, ADesignGoesToTheFirstFingerThatItCoversByMoreThanHalf) {
    const struct {
        const char* what;
        Rectangle design;
        std::optional<unsigned> finger;
    } CASES[] = {
        {"exactly half", {338, 630, 80, 140}, std::nullopt},
        {"a little more", {337, 630, 80, 140}, 0},
        {"two fingers", {137, 590, 241, 180}, 0},
        {"half of the thumb's nail, not of its larger target", {600, 245, 60, 120}, 4},
        {"the back of the hand", {300, 200, 80, 140}, std::nullopt},
    };
    const ManicureFingers fingers(2, {10, 0});
    // The matrix doubles and then shifts by 10, as the fingers do: a design at 338, 630 lands at
    // 686, 1260. One unit further left, at 337, it covers more than half of finger 0.
    for (const auto& [what, design, finger] : CASES)
        EXPECT_EQ(fingers.OverlappedFinger(Matrix{2, 0, 0, 2, 10, 0}.Apply(design)), finger) << what;
}

}   // namespace
}   // namespace Brastel
