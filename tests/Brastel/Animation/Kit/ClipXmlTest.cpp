/*
 * Takes a ClipXml from its XML element through loading, pictures and clips to Unload, with the
 * middle one of its three sprite sheets not on disk. The clip runs in the fixture's own animator,
 * and the count of playing sounds shows whether its sound starts with the right image.
 */
#include "Brastel/Animation/Kit/ClipXml.h"

#include "KitFixture.h"

namespace Brastel {
namespace {

class ClipXmlTest : public KitFixture {};

TEST_F(ClipXmlTest, FramesComeSheetBySheetAndAMissingSheetIsLeftOut) {
    WriteAtlas("assets/global/sky0", {"boom_8", "boom_9", "meteor_1"});
    WriteAtlas("assets/global/sky2", {"boom_1", "background"});
    const std::uint32_t set = soundMngr().NewVirtalSceneId();
    ClipXml clips(
        XmlElement::Parse(R"(<meteors path="sky" num_spritesheets="3" prefix="meteor_" fps="10" width="64" height="32">
                                           <sound file="coin.mp3" volume="1" sound_image_index="2"/></meteors>)"),
        set);
    int loads = 0;
    clips.Load([&] { loads += 10; });
    // A second Load before the first is through replaces its callback: loads ends at 1, not at 10
    // or 11.
    clips.Load([&] { ++loads; });
    soundMngr().LoadSounds(set);
    RunUntilIdle();
    EXPECT_EQ(loads, 1);
    EXPECT_FALSE(errors().empty());

    const Ref<Image> background = clips.CreateImage("background");
    ASSERT_TRUE(background);
    EXPECT_FALSE(clips.CreateImage("moon"));
    EXPECT_FALSE(clips.CreateClip("moon"));
    EXPECT_DOUBLE_EQ(clips.CreateClip()->totalSeconds(), 0.1);
    const Ref<Clip> boom = clips.CreateClip("boom_", 5);
    ASSERT_EQ(boom->frameCount(), 3);
    // Sheet order beats number order: boom_8 and boom_9 come from sky0, then boom_1 from sky2.
    EXPECT_EQ(boom->frames().back(), clips.CreateImage("boom_1")->texture());
    EXPECT_NEAR(boom->width(), 90, 1e-6);

    const int playing = SoundDevice::instance().playingCount();
    stage().AddChild(boom);
    stage().AddChild(background);
    own->Add(boom);
    // At 5 images a second, image 2 begins at 0.4 s, so nothing sounds at 0.35 s and one sound
    // plays at 0.45 s.
    Run(0.35);
    EXPECT_EQ(SoundDevice::instance().playingCount(), playing);
    Run(0.1);
    EXPECT_EQ(SoundDevice::instance().playingCount(), playing + 1);
    clips.Unload();
    EXPECT_FALSE(boom->isPlaying());
    EXPECT_EQ(stage().childCount(), 1);
}

}   // namespace
}   // namespace Brastel
