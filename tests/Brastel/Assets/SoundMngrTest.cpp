/*
 * Checks how SoundMngr loads sets of sounds, plays single sounds and sequences, and reports their
 * end. Most tests register sounds, load their set, start playing and let time run, then compare
 * what Heard() or Listen() perceives and how often Done() was called. The tests of shared groups
 * and of the configuration build a SoundMngr of their own from XML. Loading and playing go on only
 * while the test runs the clock, so a result has to be awaited before it is checked.
 */
#include "SoundFixture.h"

#include "Platform/Core/Random.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

class SoundMngrTest : public SoundFixture {};

TEST_F(SoundMngrTest, SequencesKeepTheirPausesAndAlwaysEnd) {
    const std::uint32_t one = AddSound("1.mp3", 0.1);
    const std::uint32_t two = AddSound("2.mp3", 0.2);
    const std::uint32_t missing = soundMngr().AddSound("missing.mp3", SET);
    Load();
    const std::uint32_t unknown = 12345;

    // A sound of 0.22 s is heard at two of the samples taken every 0.1 s, hence "11" and "22". In
    // the second case the first sound starts at 0.45 s and ends at 0.67 s. The next pause of 1 s
    // counts from that end, so ten silent samples follow, and the second sound is heard at 1.7 s
    // and 1.8 s.
    const struct {
        const char* what;
        std::vector<std::uint32_t> ids;
        std::vector<double> delays;
        std::string heard;
    } CASES[] = {
        {"one after another", {one, two}, {}, "1122!"},
        {"each after its own pause", {one, two}, {0.45, 1}, "....11..........22!"},
        {"what cannot be heard is passed over", {missing, one, SoundMngr::NO_SOUND, two, unknown}, {}, "1122!"},
    };
    for (const auto& [what, ids, delays, heard] : CASES) {
        soundMngr().PlaySounds(ids, Done(), delays);
        EXPECT_EQ(Listen(3), heard) << what;
    }

    doneCount = 0;
    soundMngr().PlaySounds({}, Done());
    EXPECT_EQ(doneCount, 1) << "nothing to play";
    setting().SwitchSoundState();
    // The sounds take no time now, so what remains is the pause of 0.35 s, and the end is noticed
    // at the fourth sample.
    soundMngr().PlaySounds({one, two}, Done(), {0, 0.35});
    EXPECT_EQ(Listen(3), "...!") << "without sound the pauses remain";

    doneCount = 0;
    // An empty list is answered inside the call, as seen above. A list with sounds is answered
    // later, even if the sound is off and there is nothing to wait for, so a caller can finish its
    // own work first.
    soundMngr().PlaySounds({one}, Done());
    EXPECT_EQ(doneCount, 0) << "never inside the request";
    Run(0.1);
    EXPECT_EQ(doneCount, 1);
}

TEST_F(SoundMngrTest, ANewSpeechCutsTheOneBefore) {
    const std::uint32_t one = AddSound("1.mp3", 0.1);
    const std::uint32_t two = AddSound("2.mp3", 0.2);
    Load();

    // A speech belongs to the channel named last. A new one in the same channel replaces it and
    // drops its callback, so this FAIL must not be reached although time runs on long enough for
    // both sounds.
    soundMngr().PlaySounds(
        {one, one}, [] { FAIL() << "it was cut"; }, {}, "guide");
    soundMngr().PlaySounds({one}, nullptr, {}, "somebody else");
    Run(0.1);
    soundMngr().PlaySounds({two}, Done(), {}, "guide");
    // The 10 comes from the other channel, which plays on; the 20 is the new speech of the guide.
    EXPECT_THAT(Heard(), ElementsAre(10, 20));
    Run(1);
    EXPECT_EQ(doneCount, 1);

    soundMngr().PlaySounds(
        {two, one}, [] { FAIL() << "it was stopped"; }, {}, "guide");
    soundMngr().StopSoundChannel("guide");
    Run(1);
}

TEST_F(SoundMngrTest, WhoeverWaitsForASoundIsCalledBackOnce) {
    const std::uint32_t one = AddSound("1.mp3", 0.1);
    const std::uint32_t missing = soundMngr().AddSound("missing.mp3", SET);
    Load();
    EXPECT_THAT(errors(), ElementsAre(HasSubstr("missing.mp3")));

    EXPECT_TRUE(soundMngr().PlaySound(one, false, Done()));
    EXPECT_EQ(Listen(1), "11!");

    doneCount = 0;
    // A sound that is registered but has no file refuses to play, yet calls back at once, so
    // whoever waits for its end is not stuck.
    EXPECT_FALSE(soundMngr().PlaySound(missing, false, Done()));
    EXPECT_EQ(doneCount, 1) << "no file";

    EXPECT_FALSE(soundMngr().PlaySound(SoundMngr::NO_SOUND, false, Done()));
    EXPECT_FALSE(soundMngr().PlayCorrectSound()) << "none is configured";
    EXPECT_EQ(doneCount, 1) << "no sound at all: nobody is called";

    // Play returns false as soon as the device takes no more sounds, which ends the loop. The next
    // request finds it full and must call back at once, which brings the count from 1 to 2.
    while (soundMngr().PlaySound(one, true))
        ;
    soundMngr().PlaySound(one, false, Done());
    EXPECT_EQ(doneCount, 2) << "too many are playing";
    SoundDevice::instance().StopAll();

    setting().SwitchSoundState();
    // With the sound off even NO_SOUND calls back, unlike above where it was on. These three
    // requests bring the count from 2 to 5.
    soundMngr().PlaySound(one, false, Done());
    soundMngr().PlaySound(SoundMngr::NO_SOUND, false, Done());
    soundMngr().PlayFeedbackSound(-1, Done());
    EXPECT_EQ(doneCount, 5) << "the sound is off";
}

TEST_F(SoundMngrTest, ALanguageChangeReachesASetThatIsLoading) {
    WriteText("assets/en/voice.mp3", "no sound");   // so that we see which of them was read
    WriteSound("assets/de/voice.mp3");
    WriteSound("assets/en/english.mp3");
    const std::uint32_t voice = soundMngr().AddSound("voice.mp3", SET);
    const std::uint32_t english = soundMngr().AddSound("english.mp3", SET);

    soundMngr().LoadSounds(SET, Done());
    // A set that is still loading cannot be requested again. ResetLoadIndication() lifts this
    // after the change of language, and the callback of the first request is kept and called as
    // well.
    EXPECT_THROW(soundMngr().LoadSounds(SET), std::logic_error);
    setting().SwitchLanguage("de");
    assets().LanguageChanged();
    soundMngr().ResetLoadIndication();
    soundMngr().LoadSounds(SET, Done());   // the scene on the screen loads itself anew
    RunUntilIdle();

    EXPECT_EQ(doneCount, 2) << "who asked before the change, and who asked after it";
    EXPECT_TRUE(soundMngr().GetSound(voice));
    // There is no fallback to the English file, and a sound that the new language lacks is not
    // reported as an error.
    EXPECT_FALSE(soundMngr().GetSound(english)) << "German lacks it, and stays silent";
    EXPECT_THAT(errors(), IsEmpty());

    soundMngr().UnloadSounds(SET);
    EXPECT_FALSE(soundMngr().GetSound(voice));
    // Unloading in the middle of a load drops the callback too. Running until idle gives the
    // abandoned load the chance to call it by mistake.
    soundMngr().LoadSounds(SET, [] { FAIL() << "its owner has left"; });
    soundMngr().UnloadSounds(SET);
    RunUntilIdle();
}

TEST_F(SoundMngrTest, SharedGroupsAreLoadedOnRequestOrFromTheStart) {
    for (const char* file : {"music", "click", "hurray", "number_1", "number_2"})
        WriteSound("assets/global/" + std::string(file) + ".mp3");
    SoundMngr sounds(XmlElement::Parse(R"(<global_sounds>
            <background_music file="music.mp3" volume="0.1"/>
            <icon_click file="click.mp3"/>
            <feedback_sound><sound file="hurray.mp3" volume="0.3"/></feedback_sound>
            <shared_global_sounds>
                <sounds_folder id="numbers" folder="." prefix="number_" start_index="1" num_sounds="2" volume="0.5"/>
                <sounds_group id="cheers" is_startup_group="true"><sound file="hurray.mp3" volume="0.7"/></sounds_group>
            </shared_global_sounds>
        </global_sounds>)"),
                     setting(), assets());
    // The critical sounds count as ready only once LoadGlobalSounds has done its work, not when
    // the configuration has been read.
    EXPECT_FALSE(sounds.isCriticalSoundsReady());
    sounds.LoadGlobalSounds(Done());
    RunUntilIdle();
    EXPECT_TRUE(sounds.isCriticalSoundsReady());

    sounds.PlayClickSound();   // without a volume it is silent
    sounds.PlayFeedbackSound();
    sounds.GlobalSoundsGroup("cheers")->PlayRandomSound();
    // The group "numbers" is not a startup group, so it is known by name but stays silent until it
    // is requested. "cheers" was loaded with the global sounds.
    EXPECT_FALSE(sounds.GlobalSoundsGroup("numbers")->PlaySound(1));
    EXPECT_THAT(Heard(), ElementsAre(0, 30, 70));

    sounds.LoadGlobalSoundsGroup("numbers", Done());
    RunUntilIdle();
    sounds.GlobalSoundsGroup("numbers")->PlaySound(1);
    // PlaySound counts from 0, whatever start_index says about the file names: of two sounds, 1 is
    // the second and 2 is out of range.
    EXPECT_FALSE(sounds.GlobalSoundsGroup("numbers")->PlaySound(2)) << "there are two";
    EXPECT_THAT(Heard(), ElementsAre(50));
    sounds.UnloadGlobalSoundsGroup("numbers");
    EXPECT_FALSE(sounds.GlobalSoundsGroup("numbers")->PlaySound(1));

    // Neither a group that is loaded already nor an unknown name leaves the caller waiting. Both
    // call back without any time passing, after one call for the global sounds and one for
    // "numbers".
    sounds.LoadGlobalSoundsGroup("cheers", Done());
    sounds.LoadGlobalSoundsGroup("nobody", Done());
    EXPECT_EQ(doneCount, 4);
}

// The elements stand on both sides of the background music here, and each must keep its own volume
// wherever it is written.
TEST_F(SoundMngrTest, ASoundThatIsWrittenBeforeTheMusicIsHeardToo) {
    for (const char* file : {"music", "click", "right", "wrong"})
        WriteSound("assets/global/" + std::string(file) + ".mp3");
    SoundMngr sounds(XmlElement::Parse(R"(<global_sounds>
            <correct_sound file="right.mp3" volume="0.3"/>
            <background_music file="music.mp3" volume="0.1"/>
            <icon_click file="click.mp3"/>
            <incorrect_sound file="wrong.mp3" volume="0.5"/>
        </global_sounds>)"),
                     setting(), assets());
    sounds.LoadGlobalSounds(Done());
    RunUntilIdle();
    sounds.PlayCorrectSound();
    sounds.PlayIncorrectSound();
    EXPECT_THAT(Heard(), ElementsAre(30, 50));
}

TEST_F(SoundMngrTest, FaultsInTheConfigurationAreNamed) {
    // The song exists for one language only, so it is found, but background music has to be global
    // and is refused for that reason.
    WriteSound("assets/en/song.mp3");
    const struct {
        const char* sounds;
        const char* message;
    } CASES[] = {
        {"<icon_click file='click.mp3'/>", "Invalid sounds input"},
        {"<background_music file='music.mp3'/>", "Invalid sounds input"},
        {"<background_music file='song.mp3'/>", "Not supported different music per language!"},
        {"<doorbell file='ding.mp3'/>", "unexpecetd global sound!!"},
        {"<shared_global_sounds><sounds_folder id='a' folder='a'/></shared_global_sounds>", "Invalid num sounds"},
    };
    for (const auto& [sounds, message] : CASES) {
        // The constructor itself must throw, and the message has to name the place in the XML
        // besides the fault.
        try {
            SoundMngr(XmlElement::Parse("<global_sounds>" + std::string(sounds) + "</global_sounds>"), setting(),
                      assets());
            ADD_FAILURE() << sounds;
        } catch (const std::invalid_argument& fault) {
            EXPECT_THAT(fault.what(), AllOf(HasSubstr(message), HasSubstr("/global_sounds")));
        }
    }
    EXPECT_THROW(soundMngr().UnloadSounds(SoundMngr::GLOBAL_SET), std::logic_error);
}

}   // namespace
}   // namespace Brastel
