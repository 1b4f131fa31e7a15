/*
 * Checks the stack of tunes in MusicMngr by the loudness that the fixture reads from the silent
 * device. Heard() lists what plays from the bottom of the stack to the top, in percent of the
 * volume scale 0.6, so 80 is the background music by itself. The tests push, pop, fade and stop
 * tunes, or change the volume, and then compare that list.
 */
#include "SoundFixture.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

/// The background music, at 80 percent, and two tunes to lay over it.
class MusicMngrTest : public SoundFixture {
protected:
    MusicMngrTest() {
        WriteSound("assets/global/sounds/music.mp3");
        WriteSound("assets/global/sounds/click.mp3");
        soundMngr().backgroundMusic().volume = 0.8;
        Load(SoundMngr::GLOBAL_SET);
        Load();
    }
    // Members are initialised before the constructor body runs, so both tunes are registered when
    // the last Load() reads their set.
    const std::uint32_t march_ = AddSound("march.mp3", 1);
    const std::uint32_t waltz_ = AddSound("waltz.mp3", 0.6);
    MusicMngr& music_ = musicMngr();
};

TEST_F(MusicMngrTest, EachTuneSoftensThoseBelow) {
    music_.Play();
    Run(10);
    EXPECT_THAT(Heard(), ElementsAre(80)) << "it never ends";
    music_.PushMusic(march_, true);
    EXPECT_THAT(Heard(), ElementsAre(36, 100));
    music_.PushMusic(waltz_, true);
    // A tune is multiplied by 0.45 for each one above it: 80 * 0.45 * 0.45 = 16.2, and the march
    // 100 * 0.45 = 45.
    EXPECT_THAT(Heard(), ElementsAre(16, 45, 60));
    music_.PopMusic(true);
    EXPECT_THAT(Heard(), ElementsAre(36, 100));
    music_.Stop();
    EXPECT_THAT(Heard(), IsEmpty());
    music_.PopMusic(true);
    EXPECT_THAT(Heard(), ElementsAre(80));

    music_.PopMusic(true);
    EXPECT_THAT(Heard(), ElementsAre(80)) << "the last one stays";
    EXPECT_THAT(errors(), ElementsAre(HasSubstr("There is no music to pop")));
}

TEST_F(MusicMngrTest, ATuneFadesWhateverHappensToItsScene) {
    music_.Play();
    music_.PushMusic(march_, true);
    // The march falls evenly over 2 s, to 75 after 0.5 s and 25 after 1.5 s. The music below stays
    // at 36 until the fade is over, and a second pop in the meantime throws.
    music_.PopMusic(true, 2);
    EXPECT_THROW(music_.PopMusic(true), std::logic_error);
    application().animator().Purge();   // as every scene does when it is left
    Run(0.5);
    EXPECT_THAT(Heard(), ElementsAre(36, 75));
    Run(1);
    EXPECT_THAT(Heard(), ElementsAre(36, 25));
    Run(0.6);
    EXPECT_THAT(Heard(), ElementsAre(80));

    music_.PushMusic(march_, true);
    music_.PopMusic(true, 2);
    music_.Stop();
    EXPECT_THAT(Heard(), IsEmpty());
    music_.Play();
    EXPECT_THAT(Heard(), ElementsAre(80)) << "the march has gone";
}

TEST_F(MusicMngrTest, AGameLowersItAndRestoresIt) {
    EXPECT_EQ(music_.CurrentVolume(), 0) << "silent";
    setting().SetMusicVolumeScale(0.6);   // the family moves the slider meanwhile
    music_.Play();
    EXPECT_THAT(Heard(), ElementsAre(80));

    const double before = music_.CurrentVolume();
    music_.ChangeVolume(0.25);
    EXPECT_THAT(Heard(), ElementsAre(25));
    setting().SetMusicVolumeScale(0.3);
    // 0.25 * 0.3 / 0.6 is 12.5 percent, which rounds to 13.
    EXPECT_THAT(Heard(), ElementsAre(13)) << "half as loud as before";
    setting().SetMusicVolumeScale(0.6);
    music_.ChangeVolume(before);
    EXPECT_THAT(Heard(), ElementsAre(80));
}

}   // namespace
}   // namespace Brastel
