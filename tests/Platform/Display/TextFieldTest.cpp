/*
 * Draws text in boxes and measures the rectangle of its visible pixels, so the checks hold for
 * whichever typeface the machine has. They cover alignment, wrapping and shrinking within a fixed
 * box, a box that grows with its text, and a typeface that cannot be found. The typeface is set
 * statically for all fields, which is why the fixture sets it anew before each test.
 */
#include "Drawing.h"
#include "Platform/Core/Errors.h"
#include "Platform/Display/TextField.h"

#include <filesystem>

namespace Platform {
namespace {

/// The app's own typeface, or whatever else is installed.
std::string AnyTypeface() {
    namespace fs = std::filesystem;
    // Starts from the folder of this source file, three levels below the project's root, so the
    // working directory does not matter.
    const fs::path project = fs::path(__FILE__).parent_path() / "../../..";
    const fs::path own = project / "node_modules/@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf";
    if (fs::exists(own))
        return own;
    if (fs::exists("/usr/share/fonts"))
        for (const auto& entry : fs::recursive_directory_iterator("/usr/share/fonts"))
            if (entry.path().extension() == ".ttf")
                return entry.path();
    // Without any typeface the path is empty.
    return "";
}

class Texts : public Drawing {
protected:
    Texts() { TextField::SetTypeface(AnyTypeface()); }

    /// The rectangle around everything that is drawn, on a margin that would show letters outside their box.
    static Rectangle Ink(TextField& field) {
        // The picture begins 40 pixels left of and above the field, so pixel (40, 40) of the
        // picture is (0, 0) of the field. Ink outside the box gets negative coordinates or ones
        // beyond its size, instead of being cut off.
        constexpr int MARGIN = 40;
        const Ref<Bitmap> picture =
            DrawToBitmap(field, int(field.width()) + 2 * MARGIN, int(field.height()) + 2 * MARGIN, {-MARGIN, -MARGIN});
        Rectangle ink;
        for (int y = 0; y < picture->height(); ++y)
            for (int x = 0; x < picture->width(); ++x)
                if (AlphaOf(picture->Pixel(x, y)) > 60) {
                    // The first pixel replaces the empty rectangle. Joining it to that one could
                    // draw the origin into the result.
                    const Rectangle pixel{double(x - MARGIN), double(y - MARGIN), 1, 1};
                    ink = ink.isEmpty() ? pixel : ink.Union(pixel);
                }
        return ink;
    }
};

TEST_F(Texts, StayInTheirBox) {
    const struct {
        const char* what;
        const char* text;
        bool isWrapping;
        bool isShrinking;
        Align align;
    } CASES[] = {
        {"short", "Hi", true, false, Align::CENTER},
        {"left", "Hi", true, false, Align::LEFT},
        {"right", "Hi", true, false, Align::RIGHT},
        {"wrapped", "one two three", true, false, Align::CENTER},
        {"shrunk to one line", "a long price: 1234567890", false, true, Align::CENTER},
        {"shrunk and wrapped", "many words that cannot fit at their full size in so small a box", true, true,
         Align::LEFT},
        {"accents and tabs", "Ä\tÇ", true, false, Align::LEFT},
    };
    for (const auto& [what, text, isWrapping, isShrinking, align] : CASES) {
        const Ref<TextField> field = Create<TextField>(150, 100, text, 30, 0xFF0000);
        field->SetWrapping(isWrapping);
        field->SetAutoScale(isShrinking);
        field->SetAlign(align, VerticalAlign::CENTER);
        const Rectangle ink = Ink(*field);
        // Guards the checks below, which an empty rectangle could pass without a letter having
        // been drawn.
        EXPECT_GT(ink.area(), 100) << what;
        // The box is 150 × 100, and one pixel of slack on each side allows for soft edges.
        EXPECT_GE(ink.x, -1) << what;
        EXPECT_LE(ink.right(), 151) << what;
        EXPECT_GE(ink.y, -1) << what;
        EXPECT_LE(ink.bottom(), 101) << what;
        // The intersection equals the ink just when the ink lies wholly within the enlarged text
        // bounds.
        EXPECT_EQ(field->textBounds().Inflated(2, 6).Intersection(ink), ink) << what;   // accents reach higher
        // 75 is the middle of the box. The text aligned to the right starts beyond it, while
        // centred text starts before it, as does text on the left.
        EXPECT_EQ(ink.x > 75, align == Align::RIGHT) << what;
    }
}

TEST_F(Texts, MakeTheirBoxAsLargeAsTheyAre) {
    const Ref<TextField> field = Create<TextField>(10, 10, "20", 40);
    // From here on the size of 10 × 10 given above no longer counts.
    field->SetAutoSize(true);
    const double width = field->width();
    EXPECT_GT(width, 20);
    EXPECT_LT(width, 80);
    field->SetText("2020");
    // Twice the same digits take twice the width, give or take 2 pixels.
    EXPECT_NEAR(field->width(), 2 * width, 2);
}

TEST_F(Texts, WithoutATypefaceAreReportedOnceAndTakeTheirRoom) {
    int reports = 0;
    // The handler refers to the local counter, so it has to be removed before the test ends.
    SetErrorHandler([&](const UncaughtError&) { ++reports; });
    TextField::SetTypeface("/nowhere/none.ttf");
    const Ref<TextField> field = Create<TextField>(100, 50, "Hello", 20);
    EXPECT_EQ(Ink(*field).area(), 0);
    EXPECT_GT(field->textBounds().width, 20);
    // Drawing and measuring both need the typeface, but the fault must be reported once.
    EXPECT_EQ(reports, 1);
    SetErrorHandler(nullptr);
}

}   // namespace
}   // namespace Platform
