/*
 * Draws a NumberSprite into a bitmap and reads the digits back from the colours, both at rest and
 * in the middle of a roll. The fixture makes one plain picture for each digit with a red value of
 * its own, and Seen() turns the pixels in the middle of the places into a string. Tests set a
 * value with UpdateSprite(), let some time run and compare that string.
 */
#include "../Fixture.h"

#include "Brastel/SceneInfra/Widgets/NumberSprite.h"
#include "Platform/Display/RenderTexture.h"

#include <cmath>

namespace Brastel {
namespace {

constexpr int WIDTH = 30;
constexpr int HEIGHT = 40;

/// Digits are plain pictures here, the higher the redder: so a test can read them from the screen.
class NumberSpriteTest : public AppFixture {
protected:
    NumberSpriteTest() {
        // Digit 0 gets a red of 20 and digit 9 one of 200, steps wide enough to tell neighbours
        // apart after rounding.
        for (int digit = 0; digit < 10; ++digit)
            digits.push_back(Texture::FromBitmap(Bitmap(WIDTH, HEIGHT, MakeColor(255, 20 * (digit + 1), 200, 200))));
        number = Create<NumberSprite>(digits);
        stage().AddChild(number);
    }
    /// What the middle of each place shows; '_' is blank.
    std::string Seen() {
        const int places = int(number->value().size());
        // The picture starts one digit's height above the sprite, so the number fills the middle
        // third. A digit that rolls out of its window would show in the upper third, which must
        // stay transparent.
        const Ref<Bitmap> picture = DrawToBitmap(*number, WIDTH * (places + 1), HEIGHT * 3, {0, -HEIGHT});
        std::string seen;
        for (int place = 0; place < places; ++place) {
            const Color color = picture->Pixel(WIDTH * place + WIDTH / 2, HEIGHT + HEIGHT / 2);
            // Turns red back into a digit: 140 / 20 - 1 = 6.
            seen += AlphaOf(color) < 128 ? '_' : char('0' + std::lround(RedOf(color) / 20.0) - 1);
            EXPECT_EQ(AlphaOf(picture->Pixel(WIDTH * place + WIDTH / 2, HEIGHT / 2)), 0) << "above the window";
        }
        return seen;
    }
    std::vector<Ref<Texture>> digits;
    Ref<NumberSprite> number;
};

TEST_F(NumberSpriteTest, RollsLikeAnOdometer) {
    // Places are counted by the new value, so from 100 to 99 just two are read even while it
    // rolls. The minus of -3 ends as a 0.
    const struct {
        const char *from, *to, *afterOneThird, *end;
    } CASES[] = {
        {"9", "10", "6_", "10"},   {"12", "07", "14", "07"}, {"199", "200", "166", "200"},
        {"100", "99", "43", "99"}, {"5", "", "", ""},        {"8", "-3", "50", "03"},
    };
    for (const auto& [from, to, afterOneThird, end] : CASES) {
        SCOPED_TRACE(std::string(from) + " to " + to);
        number->UpdateSprite(from);
        EXPECT_EQ(Seen(), from);
        number->UpdateSprite(to, true);
        // A third of the roll, which therefore takes about 0.3 seconds; the 0.25 further down goes
        // past its end.
        Run(0.1);
        EXPECT_EQ(Seen(), afterOneThird);
        Run(0.25);
        EXPECT_EQ(Seen(), end);
    }
}

TEST_F(NumberSpriteTest, ANewValueTakesOverWhereTheRollStands) {
    number->UpdateSprite("1");
    number->UpdateSprite("9", true);
    Run(0.15);
    const std::string between = Seen();
    EXPECT_TRUE(between > "3" && between < "7") << between;
    // The new roll must start from the digit in sight, so shortly afterwards the number is still
    // above 2 instead of jumping to its goal.
    number->UpdateSprite("1", true);
    Run(0.02);
    EXPECT_TRUE(Seen() > "2") << Seen();
    Run(0.3);
    EXPECT_EQ(Seen(), "1");
}

TEST_F(NumberSpriteTest, ItsColoursOutliveTheBackground) {
    number = Create<NumberSprite>(digits, "42", 0xFFFF00);
    number->SetColor(0xFF80FF);
    // One digit more than before, so the last place shows whether a digit added later gets the
    // colours too.
    number->UpdateSprite("427");
    application().Deactivate();
    application().Activate();
    const Ref<Bitmap> picture = DrawToBitmap(*number, WIDTH * 3, HEIGHT);
    for (int place = 0; place < 3; ++place) {
        const Color color = picture->Pixel(WIDTH * place + 9, 9);
        // The two colours multiply: the first takes away all blue, and the second halves green,
        // 200 * 128 / 255 = 100. Red stays whole, so a seven keeps 20 * 8 = 160.
        EXPECT_NEAR(GreenOf(color), 100, 2);
        EXPECT_EQ(BlueOf(color), 0);
    }
    EXPECT_NEAR(RedOf(picture->Pixel(WIDTH * 2 + 9, 9)), 160, 2) << "a seven";
}

TEST_F(NumberSpriteTest, SaysItsUnscaledSizeAndTakesItsTrueRoom) {
    number->UpdateSprite("123");
    number->SetPosition({500, 100});
    number->SetScale(0.5);
    // Three digits of 30 make 90 whatever the scale, while the parent sees 90 * 0.5 = 45. Setting
    // the width to 180 therefore gives a scale of 180 / 90 = 2.
    EXPECT_EQ(number->width(), 90);
    const auto board = Create<Container>();
    board->AddChild(number);
    EXPECT_EQ(board->OwnBounds(), (Rectangle{500, 100, 45, 20}));
    number->SetWidth(180);
    EXPECT_EQ(number->scaleX(), 2);
}

}   // namespace
}   // namespace Brastel
