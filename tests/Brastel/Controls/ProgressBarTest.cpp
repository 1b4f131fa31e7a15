/*
 * Checks how a ProgressBar turns a count into a filled width, a position or a label, and how a
 * Slider turns a finger's place into a value. Changes are animated, so the tests run app time,
 * mostly 0.35 seconds, before they measure. Callbacks write into lists, which shows how often they
 * were called as well as with what.
 */
#include "../Fixture.h"

#include "Brastel/Animation/ParticleAnimator.h"
#include "Brastel/Controls/ProgressBar.h"
#include "Brastel/Controls/Slider.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;
using Heard = std::vector<double>;

Ref<Texture> Picture(int width, int height) {
    return Texture::FromBitmap(Bitmap(width, height, 0xFF808080));
}

class ProgressBarTest : public AppFixture {};

// With 5 steps on 350 each step fills 70. The count may pass the maximum while the picture stops
// at it: 7 fills 350, 6 still fills 350 and is not reported, and 4 fills 280. Downwards the count
// itself stops at 0, so -3 from 1 gives 0.
TEST_F(ProgressBarTest, GrowsStepByStepAndKeepsCountingWhenFull) {
    const auto bar = Create<ProgressBar>(350, 50, 5, Picture(10, 10), Picture(10, 10));
    stage().AddChild(bar);
    Heard heard;
    bar->ProgressChangeCallback([&](std::uint32_t value) { heard.push_back(value); });
    const struct {
        int change;
        std::uint32_t value;
        double filled;
        bool isHeard, isOverflow;
    } STEPS[] = {
        {0, 0, 0, false, false}, {1, 1, 70, true, false},    {-3, 0, 0, true, false},   {-1, 0, 0, false, false},
        {7, 7, 350, true, true}, {-1, 6, 350, false, false}, {-2, 4, 280, true, false},
    };
    for (const auto& [change, value, filled, isHeard, isOverflow] : STEPS) {
        SCOPED_TRACE(change);
        heard.clear();
        bool hasOverflown = false;
        // A change of 0 calls neither method and so checks the bar as it was built.
        if (change > 0)
            bar->Increment(std::uint32_t(change), [&] { hasOverflown = true; });
        if (change < 0)
            bar->Decrement(std::uint32_t(-change));
        Run(0.35);
        EXPECT_EQ(bar->value(), value);
        EXPECT_DOUBLE_EQ(bar->fgImage()->width(), filled);
        // Requires one report or none for the whole step, not one for each frame of the animation.
        EXPECT_EQ(heard, isHeard ? Heard{double(value)} : Heard{});
        EXPECT_EQ(hasOverflown, isOverflow);
        EXPECT_EQ(bar->width(), 350);
    }
}

// Here the fill keeps its width and moves. At 80 of 100 it lacks a fifth of 300 and so stands at x
// = -60.
TEST_F(ProgressBarTest, AMaskedOneSlidesIn) {
    const auto bar = Create<ProgressBar>(300, 50, 100, Picture(10, 10), Picture(10, 10), nullptr, true);
    bar->Increment(50);
    // The target must follow from the count of 80, not from where the moving picture happens to
    // be.
    bar->Increment(30);   // before the first has come to its place
    Run(0.35);
    EXPECT_DOUBLE_EQ(bar->fgImage()->x(), -60);
    // Without tweens the new place is set within the call, so no time is run before the next
    // check.
    bar->useTweens = false;
    bar->Increment(20);
    EXPECT_DOUBLE_EQ(bar->fgImage()->x(), 0);
    EXPECT_EQ(bar->width(), 300) << "what waits outside does not count";
}

TEST_F(ProgressBarTest, ShowsHowMuchIsDone) {
    std::vector<std::string> names = {"percent", "slash"};
    for (int digit = 0; digit < 10; ++digit)
        names.push_back("n_" + std::to_string(digit));
    XmlElement description = XmlElement::Parse("<atlas/>");
    // All names share one area of the picture. The test tells digits apart by texture name, not by
    // how they look.
    for (const std::string& name : names)
        description.Append("picture")
            .Set("name", name)
            .Set("x", 0.0)
            .Set("y", 0.0)
            .Set("width", 10.0)
            .Set("height", 20.0);
    const auto numbers = Create<TextureAtlas>(Picture(10, 20), description);
    const auto bar = Create<ProgressBar>(
        300, 40, 3, Picture(10, 10), Picture(10, 10), nullptr, false,
        ProgressBar::Labels{
            .showsPercent = true, .numbers = numbers, .digitsPrefix = "n_", .percentTexture = "percent"});
    bar->Increment();
    Run(0.35);
    // The label is the last child, drawn over the rest, and its first child holds the digits.
    const auto* label = static_cast<Container*>(bar->ChildAt(bar->childCount() - 1));
    std::string seen;
    for (const auto& digit : static_cast<Container*>(label->ChildAt(0))->children())
        seen += As<Image>(digit)->texture()->name();
    // One of three is shown as the whole number 33, so both digits are the same.
    EXPECT_EQ(seen, "n_3n_3");
    EXPECT_NEAR(label->ChildAt(0)->height(), 22, 1e-6);
    EXPECT_EQ(bar->childCount(), 3) << "the label of before has gone";

    const auto counting =
        Create<ProgressBar>(300, 40, 3, Picture(10, 10), Picture(10, 10), nullptr, false,
                            ProgressBar::Labels{.showsProgress = true, .numbers = numbers, .digitsPrefix = "n_"});
    counting->Increment(2);
    Run(0.35);
    const auto& fraction = static_cast<Container&>(*counting->ChildAt(2));
    EXPECT_EQ(As<Image>(As<Container>(fraction.children()[0])->children()[0])->texture()->name(), "n_2");
    // Each sign is 32 high and, at half that, 16 wide. Three of them and two gaps of 10 make 68,
    // which leaves (300 - 68) / 2 = 116 on the left and (40 - 32) / 2 = 4 above.
    EXPECT_EQ(fraction.StageBounds(), (Rectangle{116, 4, 68, 32})) << "three signs and two gaps, in the middle";
}

// Three of four steps on a height of 400 fill 300, measured from y = 0. The particles exist while
// the fill is growing and have gone 0.4 seconds after the change.
TEST_F(ProgressBarTest, AnUprightOneFillsFromTheTopAndSparklesMeanwhile) {
    WritePicture("assets/global/sparkle.png", 8, 8);
    WriteText("assets/global/sparkle.prt", "<particles rate='100'/>");
    const auto sparkle = ParticleAnimator::GenerateParticle("sparkle");
    // The particle files are read in the background, so the test waits until all is idle before
    // the bar gets the particle.
    sparkle->Load([] {});
    RunUntilIdle();
    const auto bar = Create<ProgressBar>(50, 400, 4, Picture(10, 10), Picture(10, 10), nullptr, false,
                                         ProgressBar::Labels(), ProgressBar::VERTICAL_ALIGNMENT);
    stage().AddChild(bar);
    bar->particle = sparkle.get();
    bar->Increment(3);
    Run(0.2);
    ASSERT_TRUE(sparkle->ParticleSystem());
    EXPECT_GT(sparkle->ParticleSystem()->particleCount(), 0);
    // Half of the bar's width of 50.
    EXPECT_EQ(sparkle->ParticleSystem()->x(), 25);
    Run(0.2);
    EXPECT_FALSE(sparkle->ParticleSystem());
    EXPECT_EQ(bar->fgImage()->StageBounds(), (Rectangle{0, 0, 50, 300}));
}

TEST_F(ProgressBarTest, ASliderFollowsTheFinger) {
    Heard moved, done;
    const auto slider = Create<Slider>(
        Picture(200, 10), Picture(20, 20), [&](double value) { done.push_back(value); },
        [&](double value) { moved.push_back(value); });
    slider->SetPosition({100, 300});
    stage().AddChild(slider);
    const double scale = gameInfo().scale();
    const Point track{100, 300 + 15 * scale};   // its left end

    // Out of range on purpose: the value is held at 1.
    slider->SetValue(1.4);
    Run(0.35);
    EXPECT_DOUBLE_EQ(slider->value(), 1);

    // A touch at three quarters of the track, released without a move, must not report 0.75.
    application().TouchBegan(1, track + Point{150 * scale, 0});
    Run(0.05);
    application().TouchEnded(1, track + Point{150 * scale, 0});
    Run(0.05);
    EXPECT_THAT(done, ElementsAre(1)) << "a tap moves nothing";

    application().TouchBegan(1, track + Point{150 * scale, 0});
    // The first move gives 0.5; the second lies left of the track and is held at 0. Both are 40
    // below the touch, yet the slider goes on following.
    for (const double share : {0.5, -0.3}) {
        Run(0.05);
        application().TouchMoved(1, track + Point{share * 200 * scale, 40});
    }
    Run(0.05);
    application().TouchEnded(1, track);
    Run(0.05);
    EXPECT_THAT(moved, ElementsAre(testing::DoubleNear(0.5, 1e-9), 0));
    EXPECT_THAT(done, ElementsAre(1, 0));
}

// The slider is stretched unevenly, to 900 by 20, and the pointer has to undo that. The second
// round would show a correction that piles up on the one before.
TEST_F(ProgressBarTest, AStretchedSliderKeepsThePointersShape) {
    const auto slider = Create<Slider>(Picture(200, 10), Picture(20, 20));
    const DisplayObject& pointer = *slider->ChildAt(1);
    const double size = pointer.width();
    for (int time = 0; time < 2; ++time) {   // each show of a popup lays it out again
        slider->SetWidth(900);
        slider->SetHeight(20);
        EXPECT_NEAR(pointer.Bounds(slider->parent()).width, size, 1e-6);
        EXPECT_NEAR(pointer.StageBounds().height, size, 1e-6);
    }
}

}   // namespace
}   // namespace Brastel
