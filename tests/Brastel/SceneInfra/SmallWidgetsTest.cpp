/*
 * Tries the small screen widgets one after another: a slider between screens, picture galleries, a
 * progress bar, a blinking image and short clips. Each test writes the pictures it needs, lets the
 * widget put its objects on the stage and compares positions, visibility and callbacks after a
 * measured time. Layout numbers in the XML are scaled to the stage, so expected places are the XML
 * values times gameInfo().scale().
 */
#include "../Fixture.h"
#include "Brastel/SceneInfra/Animated/ClipGroup.h"
#include "Brastel/SceneInfra/Animated/OnOffImage.h"
#include "Brastel/SceneInfra/Loading/ImagesGallery.h"
#include "Brastel/SceneInfra/Pages/SpritesSlider.h"
#include "Brastel/SceneInfra/Widgets/ProgressBar.h"
#include "Platform/Display/Quad.h"

#include <gmock/gmock.h>

#include <set>

namespace Brastel {
namespace {

using testing::ElementsAre;

class SmallWidgetsTest : public AppFixture {
protected:
    TextureAtlas& Load(AtlasLoader& atlas) {
        // The result passed to the callback is ignored, since the atlas itself shows when it has
        // arrived.
        atlas.Load([](bool) {});
        RunUntil([&] { return atlas.Atlas(); });
        return *atlas.Atlas();
    }
};

TEST_F(SmallWidgetsTest, OneScreenPushesTheOtherAway) {
    const struct {
        std::uint32_t direction;
        Point coming;   // half way
        Point leaving;
    } CASES[] = {
        {SpritesSlider::SLIDE_DIRECTION_RIGHT, {540, 0}, {-540, 0}},
        {SpritesSlider::SLIDE_DIRECTION_LEFT, {-540, 0}, {540, 0}},
        {SpritesSlider::SLIDE_DIRECTION_DOWN, {0, -1170}, {0, 1170}},
    };
    SpritesSlider slider;
    for (const auto& [direction, coming, leaving] : CASES) {
        const auto from = Create<Container>();
        const auto to = Create<Container>();
        stage().AddChild(from);
        // Starts at -1, so a callback that never came is not mistaken for an empty stage. When it
        // does come, both screens have been taken off.
        int childrenAtEnd = -1;
        slider.Slide(*from, *to, direction, 1, [&] { childrenAtEnd = stage().childCount(); });
        Run(0.5);
        // The tolerance of 20 leaves room for the frame on which the clock happens to stop.
        EXPECT_NEAR(Distance(to->LocalToStage({}), coming), 0, 20) << direction;
        EXPECT_NEAR(Distance(from->LocalToStage({}), leaving), 0, 20) << direction;
        EXPECT_TRUE(slider.isSlideInProgress());
        Run(0.6);
        EXPECT_EQ(childrenAtEnd, 0);
        EXPECT_FALSE(slider.isSlideInProgress());
    }
    const auto any = Create<Container>();
    // Sliding up is refused with the same exception as the number 4, which names no direction in
    // the table above.
    EXPECT_THROW(slider.Slide(*any, *any, SpritesSlider::SLIDE_DIRECTION_UP, 1), std::invalid_argument);
    EXPECT_THROW(slider.Slide(*any, *any, 4, 1), std::invalid_argument);
}

TEST_F(SmallWidgetsTest, PicturesOfASetAreFoundByTheirNumbers) {
    for (const char* name : {"pic_09", "pic_10"})
        WritePicture("assets/global/pics/" + std::string(name) + ".png", 30, 30);
    // Two pictures counted from 9 and padded to two digits: index 0 is pic_09 and index 1 is
    // pic_10.
    ImagesGallery pictures(XmlElement::Parse(R"(<paint_images x="8" y="150" width="750" height="750" folder="pics"
        prefix="pic_" num_images="2" starting_index="9" leading_zeros="00"/>)"),
                           gameInfo());
    int loaded = 0;
    pictures.LoadImage(0, [&] { ++loaded; });
    pictures.LoadImage(0, [&] { ++loaded; });   // somebody else is loading it already
    RunUntil([&] { return loaded == 2; });
    EXPECT_TRUE(pictures.GetImage(0));
    // Loading one picture leaves its neighbour alone.
    EXPECT_FALSE(pictures.GetImage(1));
    pictures.LoadImage(0, [&] { ++loaded; });
    // The picture is there already, so the callback runs inside the call, without a turn of the
    // loop.
    EXPECT_EQ(loaded, 3) << "at once";

    // An index past the end is cut down to the last picture, whereas ImageAsset(2) below gives
    // nothing.
    pictures.AddImageToStage(99);   // the last one
    RunUntilIdle();
    ASSERT_EQ(stage().childCount(), 1);
    EXPECT_NEAR(stage().ChildAt(0)->width(), 750 * gameInfo().scale(), 0.01);
    pictures.AddImageToStage(1);
    // Removing also cancels a picture that has been asked for but not yet shown, so the stage is
    // still empty once loading has settled.
    pictures.RemoveImageFromStage();   // before it is there
    RunUntilIdle();
    EXPECT_EQ(stage().childCount(), 0);
    EXPECT_FALSE(pictures.ImageAsset(2));
    pictures.UnloadImages();
}

TEST_F(SmallWidgetsTest, ChanceShowsEveryPictureOfAGalleryInItsOwnPlaceAndOneAtATime) {
    for (const std::string name : {"a", "b", "c"})
        WritePicture("assets/global/" + name + ".png", 8, 8);
    ImagesGallery pictures(XmlElement::Parse(R"(<pictures><image file="a.png" x="0" width="64" height="64"/>
        <image file="b.png" x="64" width="64" height="64"/><image file="c.png" x="128" width="64" height="64"/></pictures>)"),
                           gameInfo());
    std::set<double> places;
    for (int time = 0; time < 60; ++time) {
        pictures.AddRandomImageToStage();
        RunUntilIdle();
        // A new random picture replaces the one before it, so the stage holds one child at each
        // round.
        ASSERT_EQ(stage().childCount(), 1);
        places.insert(stage().ChildAt(0)->x());
    }
    // The x values 0, 64 and 128 are scaled by 1080 / 768: 64 becomes 90 and 128 becomes 180.
    // Sixty draws make it very unlikely that one of the three is missed.
    EXPECT_THAT(places, ElementsAre(0, 90, 180));
    pictures.RemoveImageFromStage();
}

TEST_F(SmallWidgetsTest, ABarFillsPointByPoint) {
    WriteAtlas("assets/global/bar", {"border", "bg", "dot"});
    AtlasLoader atlas("bar");
    const TextureAtlas& pictures = Load(atlas);
    int timesFull = 0;
    SceneInfra::ProgressBar bar(
        XmlElement::Parse(
            R"(<bar points="10" x="0" y="100" width="300" height="40" border="border" bg="bg" dot="dot"/>)"),
        [&] { ++timesFull; });
    bar.Increment();   // not shown yet
    // The bar starts with the 4 points given here, and the earlier increment adds nothing to them:
    // the text shows 10 - 4 = 6.
    bar.AddSceneObjects(stage(), pictures, 4);
    const auto& container = static_cast<const Container&>(*stage().ChildAt(0));
    // Ten points share a width of 300, so each takes 30 before scaling.
    const double dot = 30 * gameInfo().scale();
    for (int point = 0; point < 4; ++point)   // text, background, dots, border
        EXPECT_NEAR(container.ChildAt(2 + point)->x(), point * dot, 0.01);
    EXPECT_EQ(static_cast<const TextField&>(*container.ChildAt(0)).text(), "6");
    // Seven more on top of 4 would make 11. The count stops at 10 and the callback comes once, not
    // again for the surplus point.
    for (int more = 0; more < 7; ++more)
        bar.Increment();
    EXPECT_EQ(timesFull, 1);
    EXPECT_EQ(bar.currectPoints(), 10u);
    bar.RemoveSceneObjects();
    // Shown again without a number, the bar begins from nothing and not from its former count.
    bar.AddSceneObjects(stage(), pictures);
    EXPECT_EQ(bar.remainingPoints(), 10u);
}

TEST_F(SmallWidgetsTest, AnArrowBlinks) {
    const auto arrow = Create<Quad>(10, 10);
    OnOffImage blink;
    std::vector<bool> seen;
    blink.Start(*arrow, 500);
    for (int half = 0; half < 3; ++half) {
        seen.push_back(arrow->visible());
        Run(0.5);
    }
    EXPECT_THAT(seen, ElementsAre(true, false, true));
    // After three halves the arrow has just been hidden, so being visible here shows that a new
    // start begins with the visible half.
    blink.Start(*arrow, 500);
    EXPECT_TRUE(arrow->visible());
}

TEST_F(SmallWidgetsTest, AClipPlaysOnceOverAnObject) {
    WriteAtlas("assets/global/party", {"pop_1", "pop_2", "pop_3"});
    ClipGroup clips(XmlElement::Parse(R"(<clip_group spritesheet_id="party">
        <spritesheets><spritesheet id="party" path="party"/></spritesheets><clip textures_prefix="pop_"/></clip_group>)"));
    bool isLoaded = false;
    clips.Load([&] { isLoaded = true; });
    RunUntil([&] { return isLoaded; });
    const auto star = Create<Quad>(100, 100);
    star->SetPosition({200, 300});
    clips.AnimateClipAt(*star);
    // The star was never added, so the one child is the clip. Its centre is that of the star: 200
    // + 100 / 2 and 300 + 100 / 2.
    ASSERT_EQ(stage().childCount(), 1);
    EXPECT_NEAR(Distance(stage().ChildAt(0)->StageBounds().center(), {250, 350}), 0, 0.01);
    Run(0.4);
    EXPECT_EQ(stage().childCount(), 0);

    bool isOver = false;
    clips.AddClip(0, 0, 0.5, [&] { isOver = true; });
    Run(0.6);
    EXPECT_TRUE(isOver);
    EXPECT_FALSE(clips.GetClip("unknown"));
    clips.Unload();
    EXPECT_EQ(stage().childCount(), 0);
}

}   // namespace
}   // namespace Brastel
