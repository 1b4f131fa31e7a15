/*
 * Tests the shelf from which colours and patterns are chosen, along with its spectrum and
 * eyedropper. The fixture draws all pictures before the scene is entered and builds the picker
 * with a callback that collects each change as a pair of old and new colour. Tests then show the
 * shelf, tap on items by number and read the choice back. Numbers from 0 to 24 are colours, and 25
 * onwards are patterns.
 */
#include "ToolsFixture.h"

#include "Brastel/Utils/Utils.h"

#include <gmock/gmock.h>

#include <set>

namespace ColoringApp {
namespace {

using testing::ElementsAre;
using testing::Pair;

// Fills the parts of a picture from which no colour may be taken, so a look at the wrong spot is
// noticed.
constexpr Color DECOY = 0xFF123456;

// Gives each index a colour of its own: 7 has red 70 and blue 248, which makes 0xFF4600F8. Red
// stays within its byte, as 24 gives 240.
Color PaintOf(int index) {
    return 0xFF000000 | Color(index * 10) << 16 | Color(255 - index);
}
Color GroundOf(int pattern) {
    return 0xFF00FF00 | Color(pattern);
}

/// A shelf with its 25 colours and 25 patterns.
class PaletteTest : public ToolsFixture {
protected:
    static constexpr Point CANVAS{100, 400};
    static constexpr double CANVAS_SIZE = 800;

    PaletteTest() {
        for (int i = 0; i < ColorsPicker::COLORS_COUNT; ++i) {
            const std::string number = Utils::AddLeadingZero(i, 2);
            Draw("pan_00" + number + "_img", Bucket(i));
            Draw("pen_00" + number + "_img", Bitmap(60, 20, DECOY));
            Draw("patt_buck_" + number, Bitmap(10, 20, DECOY));
            Draw("patt_pen_" + number, Bitmap(10, 20, DECOY));
            Bitmap pattern(6, 6, GroundOf(i));
            // The two left columns are white, so the corner pixel is the same in all patterns and
            // the code has to come from further right.
            pattern.Fill(0, 0, 2, 6, 0xFFFFFFFF);   // what is white does not tell patterns apart
            Draw("pattern_" + number, pattern);
        }
        Draw({"spectrum_wheel",
              "lt_btn",
              "rt_btn",
              "eyedropper_btn_1",
              "eyedropper_btn_2",
              "choosen_color_btn",
              "buy_coins",
              "s_0",
              "s_1",
              "s_2",
              "s_3",
              "s_4",
              "s_5",
              "s_6",
              "s_7",
              "s_8",
              "s_9",
              "spectrum_btn_choosen_color",
              "choose_spectrum_color",
              "colors_spectrum_frame"});
        Bitmap spectrum(100, 20, 0xFFFF0000);
        spectrum.Fill(50, 0, 50, 20, 0xFF0000FF);
        folder.Write("assets/global/backgrounds/colors_spectrum.png", EncodePng(spectrum));
        EnterScene();
        const AssetDimensions canvas(CANVAS.x, CANVAS.y, CANVAS_SIZE, CANVAS_SIZE);
        colors = std::make_unique<ColorsPicker>(
            *scene, [this](Color before, Color now) { changes.emplace_back(before, now); }, canvas, STAGE_HEIGHT, 0);
    }
    ~PaletteTest() override { colors.reset(); }

    /// One pixel of a bucket has its colour; a lying one has it elsewhere.
    static Bitmap& Paint(Bitmap& bucket, int x, int y, int index) {
        bucket.SetPixel(x, y, PaintOf(index));
        return bucket;
    }
    // The static reference keeps the bitmap alive for the caller, but only until the next call
    // replaces it. Bucket 7 lies on its side, with width and height exchanged and its coloured
    // pixel at (13, 5) instead of (5, 13).
    static const Bitmap& Bucket(int index) {
        static Ref<Bitmap> bucket;
        const bool isLying = index == 7;
        bucket = isLying ? Create<Bitmap>(20, 10, DECOY) : Create<Bitmap>(10, 20, DECOY);
        return isLying ? Paint(*bucket, 13, 5, index) : Paint(*bucket, 5, 13, index);
    }

    void Show(bool isPencilMode = false) {
        colors->AddColors(isPencilMode);
        colors->AddEventsListners();
        RunUntilIdle();
        Run(1);
    }
    ScrollContainer& row() { return static_cast<ScrollContainer&>(*stage().FindByClass("ScrollContainer")); }
    // Scrolls the item to the start of the row first, since a tap on one outside the visible part
    // would not reach it.
    void Choose(int number) {
        const std::string name = std::to_string(number);
        row().SetScrollPosition({Find(name)->x(), 0});
        Tap(name);
        Run(0.5);
    }

    std::vector<std::pair<Color, Color>> changes;
    std::unique_ptr<ColorsPicker> colors;
};

TEST_F(PaletteTest, PaintsWithTheColourThatTheBucketShows) {
    Show();
    EXPECT_EQ(colors->RGB(), PaintOf(4) & 0xFFFFFF);
    for (const int index : {1, 7, 24}) {
        Choose(index);
        EXPECT_EQ(colors->RGB(), PaintOf(index) & 0xFFFFFF) << index;
        EXPECT_FALSE(colors->SelectedPattern()) << index;
    }
    Choose(ColorsPicker::WHITE_COLOR_INDEX);
    // White comes back with its alpha bits set, unlike the other colours, which have 24 bits.
    EXPECT_EQ(colors->RGB(), 0xFFFFFFFF);
}

TEST_F(PaletteTest, APatternIsKnownByItsFirstColour) {
    Show();
    // This value stands for no pattern.
    EXPECT_EQ(colors->SelectedPatternCode(), 0xFFFFFFFF);
    Choose(25 + 6);
    ASSERT_TRUE(colors->SelectedPattern());
    EXPECT_EQ(colors->SelectedPattern()->Pixel(3, 3), GroundOf(6));
    EXPECT_EQ(colors->SelectedPatternCode(), GroundOf(6));

    colors->ForceSelectedColorToWhite();   // also from a pattern
    EXPECT_FALSE(colors->SelectedPattern());
    EXPECT_EQ(colors->RGB(), 0xFFFFFFFF);
}

TEST_F(PaletteTest, TheChosenOneIsRaisedInBothRows) {
    Show();
    const double resting = Find("5")->y();
    // A raised item has y = 0, and a resting one lies lower, at a positive y.
    EXPECT_EQ(Find("4")->y(), 0);
    EXPECT_GT(resting, 0);

    Choose(5);
    Tap("5");   // again: the scene hears of it, and nothing moves
    EXPECT_THAT(changes,
                ElementsAre(Pair(PaintOf(4) & 0xFFFFFF, PaintOf(5) & 0xFFFFFF), Pair(colors->RGB(), colors->RGB())));
    EXPECT_EQ(Find("5")->y(), 0);
    EXPECT_EQ(Find("4")->y(), resting);

    colors->AnimateSelectedColor();
    Run(0.5);
    EXPECT_GT(Find("5")->y(), 0);
    // The change of mode cuts the animation short: the chosen item must end raised, and the row
    // must be scrolled to it.
    colors->SetPencilModeEnabled(true);   // in the middle of it
    Run(1);
    EXPECT_EQ(Find("5")->y(), 0);
    EXPECT_EQ(row().scrollPosition().x, Find("5")->x());
    colors->SetPencilModeEnabled(false);
    EXPECT_EQ(Find("5")->y(), 0);
}

TEST_F(PaletteTest, ASwipeScrollsAndChoosesNothing) {
    Show();
    const Point start = Find("4")->StageBounds().center();
    const double before = row().scrollPosition().x;
    // The finger travels 300 to the left, and the row has to follow for more than 200 of them.
    Finger().Drag(start, {{-100, 0}, {-100, 0}, {-100, 0}});
    Run(1);
    EXPECT_GT(row().scrollPosition().x, before + 200);
    EXPECT_TRUE(changes.empty());
}

TEST_F(PaletteTest, APricedPatternWaitsUntilItIsPaid) {
    ItemsCostManager costs("patterns",
                           XmlElement::Parse("<cost><asset name='patt_buck_3' type='coins' price='9'/></cost>"));
    costs.Parse();
    colors->SetPatternsCostManager(&costs);
    Show();
    Choose(25 + 2);
    colors->SetPencilModeEnabled(true);
    Choose(25 + 2);                        // as a pen
    colors->SetPencilModeEnabled(false);   // gives input back to the row
    Choose(25 + 2);
    EXPECT_TRUE(changes.empty());
    // A pattern without a price is chosen at once, which shows that the row takes input again
    // after the refused ones.
    Choose(25 + 3);
    EXPECT_EQ(changes.size(), 1u);

    CoinsCounterState::Instance("activities").Update(20);
    Choose(25 + 2);   // pays
    Run(0.5);
    colors->SetPencilModeEnabled(true);
    Choose(25 + 2);
    EXPECT_EQ(changes.size(), 2u);
    // 20 coins less the price of 9 leave 11; paying again for the pen would leave 2.
    EXPECT_EQ(CoinsCounterState::Instance("activities").Value(), 11u) << "once for both";
    // The picker holds a pointer to costs, a local variable, so it has to go first.
    colors.reset();
}

TEST_F(PaletteTest, EveryVisitBeginsWithTheSameColour) {
    for (const bool isGoneForGood : {false, true}) {
        Show();
        Choose(9);
        colors->RemoveEventsListners();
        colors->RemoveColors(isGoneForGood);
    }
    Show(true);
    // Pencils begin with colour 3, while buckets begin with 4, and the 9 chosen on earlier visits
    // is forgotten.
    EXPECT_EQ(colors->RGB(), PaintOf(3) & 0xFFFFFF);
    EXPECT_EQ(Find("3")->y(), 0);
    EXPECT_GT(Find("9")->y(), 0);
}

TEST_F(PaletteTest, TheWandLeavesOutWhiteAndTheFirstColours) {
    Show();
    std::set<Color> used;
    for (int i = 0; i < 1000; ++i)
        used.insert(colors->RandomMagicRGB());
    // 25 colours less the three checked below. If the draw is even, 1000 tries miss a given colour
    // with a chance of (21/22)^1000, about 10^-20.
    EXPECT_EQ(used.size(), 22u);
    for (const int index : {0, 3, 4})
        EXPECT_FALSE(used.contains(PaintOf(index) & 0xFFFFFF)) << index;
}

TEST_F(PaletteTest, AnyColourComesFromTheSpectrum) {
    Show();
    Choose(25 + 1);
    Tap("lt_btn");
    Run(1);
    EXPECT_EQ(colors->RGB(), 0xFF0000u);   // where the ring stands at first
    EXPECT_FALSE(colors->SelectedPattern());

    const Rectangle spectrum = Find("colors_spectrum")->StageBounds();
    // Starts in the red half, crosses into the blue one and leaves past the lower right corner.
    // The colour stays that of the edge, the ring stays inside, and the spectrum itself must not
    // move with the finger.
    Finger()
        .Down(spectrum.center() - Point{50, 0})
        .To(spectrum.center() + Point{50, 0})
        .To({spectrum.right() + 90, spectrum.bottom() + 5})
        .Up();
    EXPECT_EQ(colors->RGB(), 0x0000FFu);
    EXPECT_EQ(Find("colors_spectrum")->StageBounds(), spectrum);
    EXPECT_TRUE(spectrum.Contains(Find("choose_spectrum_color")->StageBounds().center()));

    Tap("rt_btn");
    Run(1);
    // Going back restores the pattern chosen before, and RGB then gives the colour with the same
    // index.
    EXPECT_EQ(colors->RGB(), PaintOf(1) & 0xFFFFFF);
    EXPECT_TRUE(colors->SelectedPattern());
}

TEST_F(PaletteTest, TheEyeDropperTakesWhatIsOnTheCanvas) {
    const auto painting = Create<Quad>(CANVAS_SIZE, CANVAS_SIZE, 0x00C040);
    painting->SetPosition(CANVAS);
    stage().AddChild(painting);
    Show();
    Tap("lt_btn");
    Run(1);
    const Color before = colors->RGB();

    Tap("eyedropper_btn");
    // The second tap switches the dropper off, so the next tap on the canvas takes nothing.
    Tap("eyedropper_btn");   // changed his mind
    Tap(CANVAS + Point{30, 30});
    EXPECT_EQ(colors->RGB(), before);

    Tap("eyedropper_btn");
    // At (70, 370), outside the canvas. Nothing is taken, and the dropper stays on for the next
    // tap.
    Tap(CANVAS - Point{30, 30});   // beside it, where it is dark
    EXPECT_EQ(colors->RGB(), before);
    Tap(CANVAS + Point{30, 30});
    EXPECT_EQ(colors->RGB(), 0x00C040u);

    // The new colour would show if the dropper were still on after its first catch.
    painting->SetColor(0xFF00FF);
    Tap(CANVAS + Point{30, 30});   // one colour at a time
    EXPECT_EQ(colors->RGB(), 0x00C040u);
}

}   // namespace
}   // namespace ColoringApp
