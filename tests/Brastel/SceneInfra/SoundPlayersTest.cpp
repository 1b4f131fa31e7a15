/*
 * Listens to the players that choose, repeat or chain sounds. The sounds differ in volume, so what
 * is heard tells which one played: 0.1 is 10 in Heard() and the digit 1 in Listen(). Listen()
 * gives one mark for each tenth of a second, with a dot for silence and an exclamation mark for
 * the callback. Random choices are seeded to make a run repeatable.
 */
#include "Brastel/SceneInfra/Sounds/PeriodicSound.h"
#include "Brastel/SceneInfra/Sounds/SoundsGroup.h"
#include "Brastel/SceneInfra/Sounds/SoundsGroupPlayer.h"
#include "Platform/Core/Random.h"
#include "tests/Brastel/Assets/SoundFixture.h"

#include <gmock/gmock.h>

#include <set>

namespace Brastel {
namespace {

using testing::IsEmpty;

class SoundPlayersTest : public SoundFixture {
protected:
    XmlElement ThreeSounds() {
        for (const char* file : {"1.mp3", "2.mp3", "3.mp3"})
            WriteSound("assets/global/" + std::string(file));
        return XmlElement::Parse(R"(<cheers><sound file="1.mp3" volume="0.1"/><sound file="2.mp3" volume="0.2"/>
                                    <sound file="3.mp3" volume="0.3"/></cheers>)");
    }
};

TEST_F(SoundPlayersTest, AGroupPlaysAnyOfItsSounds) {
    SoundsGroup group(ThreeSounds(), soundMngr(), SET);
    EXPECT_FALSE(group.PlayRandomSound()) << "not loaded";
    Load();
    SeedRandom(1);
    std::set<int> heard;
    for (int i = 0; i < 40; ++i) {
        group.PlayRandomSound();
        heard.insert(Heard().back());
        // Silenced after each draw, so sounds do not pile up over the forty rounds.
        SoundDevice::instance().StopAll();
    }
    EXPECT_EQ(heard, (std::set{10, 20, 30}));

    SoundsGroup empty(XmlElement(), soundMngr(), SET);
    EXPECT_FALSE(empty.PlayRandomSound());
    EXPECT_FALSE(empty.RandomSound());
}

TEST_F(SoundPlayersTest, NumberedFilesAreNamedByTheirReadersAttributes) {
    const auto series =
        XmlElement::Parse(R"(<numbers folder="voices" prefix="fish_" start_index="1" num_sounds="2"/>)");
    EXPECT_THAT(NumberedSoundFiles(series, "prefix", "start_index"),
                testing::ElementsAre("voices/fish_1.mp3", "voices/fish_2.mp3"));
    // The element has neither of these attributes, so the names get no prefix and count from 0.
    // The folder and the number of sounds are read as before.
    EXPECT_THAT(NumberedSoundFiles(series, "file_prefix", "starting_index"),
                testing::ElementsAre("voices/0.mp3", "voices/1.mp3"));
}

TEST_F(SoundPlayersTest, ALazyGroupLoadsWhatItDraws) {
    SoundsGroupLazyLoad group(ThreeSounds());
    SeedRandom(3);
    EXPECT_FALSE(group.PlayRandomSound()) << "but now one is on its way";
    RunUntilIdle();
    std::set<int> heard;
    for (int i = 0; i < 40; ++i) {
        // A draw that meets a sound not yet loaded plays nothing but starts loading it. Running
        // the loop afterwards lets a later draw of the same sound succeed.
        if (group.PlayRandomSound())
            heard.insert(Heard().back());
        RunUntilIdle();
    }
    EXPECT_EQ(heard, (std::set{10, 20, 30}));

    // Whoever loads it while it plays is called back, whatever is drawn meanwhile.
    for (int seed = 0; seed < 20; ++seed) {
        SeedRandom(std::uint64_t(seed));
        doneCount = 0;
        // The draws that follow may ask for sounds this load is already fetching. The callback
        // must still come exactly once, and afterwards whatever is drawn plays at once.
        group.Load(Done());
        group.PlayRandomSound();
        group.PlayRandomSound();
        RunUntilIdle();
        EXPECT_EQ(doneCount, 1) << seed;
        EXPECT_TRUE(group.PlayRandomSound()) << seed;
    }
    group.Load([] { FAIL() << "its owner has left"; });
    // Unloading drops the waiting callback, and the group is as silent as before its first load.
    group.Unload();
    RunUntilIdle();
    EXPECT_FALSE(group.PlayRandomSound());
}

TEST_F(SoundPlayersTest, APeriodicSoundComesAgainAndAgain) {
    WriteSound("assets/global/1.mp3");
    PeriodicSound cheers(1000,
                         XmlElement::Parse(R"(<periodic_sound><sound file="1.mp3" volume="0.1"/></periodic_sound>)"));
    cheers.Load(Done());
    RunUntilIdle();
    EXPECT_EQ(doneCount, 1);

    cheers.Start();
    // The sound lasts two marks and begins again about ten marks after its last beginning, so the
    // period runs from start to start and not from the end of the sound.
    EXPECT_EQ(Listen(2.5), "11.......11........11....");
    cheers.Stop();
    EXPECT_EQ(Listen(1.5), "...............");
    cheers.Start();
    cheers.Unload();
    // Unloading also silences the sound that has just begun.
    EXPECT_THAT(Heard(), IsEmpty());

    // An unknown global sound still reports the end of loading, and starting it does no harm.
    PeriodicSound nobody(1000, XmlElement::Parse(R"(<periodic_sound global_id="nobody"/>)"));
    nobody.Load(Done());
    nobody.Start();
    EXPECT_EQ(doneCount, 2);
}

TEST_F(SoundPlayersTest, APlayerPausesBetweenSoundsOnly) {
    const std::uint32_t one = AddSound("1.mp3", 0.1);
    const std::uint32_t two = AddSound("2.mp3", 0.2);
    const std::uint32_t missing = soundMngr().AddSound("missing.mp3", SET);
    Load();
    SoundsGroupPlayer player(soundMngr());

    player.Play({one, missing, two}, 0.35, Done());
    EXPECT_THROW(player.Play({one}), std::logic_error);
    // The missing sound is passed over without a pause of its own: one gap separates the two
    // sounds, and the callback follows the last without another. Until then a second Play() is
    // refused.
    EXPECT_EQ(Listen(3), "11...22!");

    player.Play({one, two}, 0.5, [] { FAIL() << "it was stopped"; });
    // The first sound is over after 0.2 s and the next is due at 0.7 s, so 0.4 s falls into the
    // pause.
    Run(0.4);
    player.Stop();
    EXPECT_EQ(Listen(1), "..........") << "stopped in the pause";
    // Resuming goes straight to the next sound without the rest of the pause. The callback given
    // to Play() stays dropped, even when the last sound has ended.
    player.Resume();
    EXPECT_EQ(Listen(0.5), "22...");

    setting().SwitchSoundState();
    doneCount = 0;
    player.Play({one, two}, 0.5, Done());
    // With sound switched off, the callback comes from within Play(), so no time has to pass.
    EXPECT_EQ(doneCount, 1) << "nothing to wait for";
}

}   // namespace
}   // namespace Brastel
