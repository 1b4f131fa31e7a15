/*
 * Checks how long sounds last, when they report their end, how mp3 data is decoded, and what
 * reaches the speakers. Load writes the bytes to a temporary folder and waits for LoadSound's
 * answer. Most tests use a silent device, whose time moves only through AdvanceTime, so an hour
 * passes at once. RecordedSound uses SDL's disk driver to read back the samples that were played.
 */
#include "Platform/Media/Sound.h"

#include "Platform/Media/Loading.h"
#include "Platform/Media/Recording.h"
#include "tests/Platform/Media/Samples.h"
#include "tests/Platform/TemporaryFolder.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <chrono>
#include <cstdlib>
#include <cstring>
#include <filesystem>
#include <thread>

namespace Platform {
namespace {

Ref<Sound> Load(const Bytes& mp3, std::string* why = nullptr) {
    const TemporaryFolder folder;
    folder.Write("sound.mp3", mp3);
    Ref<Sound> loaded;
    LoadSound(folder.PathOf("sound.mp3"), [&](Ref<Sound> sound, const std::string& reason) {
        loaded = std::move(sound);
        if (why)
            *why = reason;
    });
    // Waiting here is necessary: the callback writes to locals of this function, and the file
    // disappears with folder on return.
    while (Workers::instance().pendingCount() > 0)
        Workers::instance().DeliverFinished();
    return loaded;
}

class SilentSound : public testing::Test {
protected:
    // Keeps the channel so that a test can question it afterwards, and counts its ends. The
    // channel must not be null.
    void Play(Ref<SoundChannel> channel) {
        channel_ = std::move(channel);
        channel_->SetOnComplete([this] { ++ends_; });
    }

    // Members are made in this order and destroyed in reverse, so the device exists before the
    // sound is loaded and outlives sound and channel.
    SoundDevice device_{SoundDevice::Kind::SILENT};
    Ref<Sound> beep_ = Load(BEEP);   // 216 ms
    Ref<SoundChannel> channel_;
    int ends_ = 0;
};

TEST_F(SilentSound, LastsAsLongAsItShould) {
    EXPECT_DOUBLE_EQ(beep_->lengthMs(), 216);
    // Repeats come on top of the first round: 3 * 216 = 648. The start counts for the first round
    // only: (216 - 100) + 216 = 332.
    const struct {
        const char* what;
        double startMs;
        int repeats;
        double lengthMs;
    } CASES[] = {{"once", 0, 0, 216}, {"three times", 0, 2, 648}, {"from the middle", 100, 1, 332}};
    for (const auto& [what, startMs, repeats, lengthMs] : CASES) {
        ends_ = 0;
        Play(beep_->Play(startMs, repeats));
        // Stops 1 ms before the expected end, then goes 2 ms further, which pins the end down to
        // within a millisecond on either side.
        device_.AdvanceTime((lengthMs - 1) / 1000);
        EXPECT_EQ(ends_, 0) << what;
        EXPECT_TRUE(channel_->isPlaying());
        device_.AdvanceTime(0.002);
        EXPECT_EQ(ends_, 1) << what;
        EXPECT_FALSE(channel_->isPlaying());
    }
    Play(beep_->Play(0, Sound::ENDLESS));
    device_.AdvanceTime(3600);
    EXPECT_TRUE(channel_->isPlaying());
}

TEST_F(SilentSound, AStoppedOneNeverCompletes) {
    Play(beep_->Play());
    channel_->Stop();
    device_.AdvanceTime(1);
    EXPECT_EQ(ends_, 0);

    // Two end in the same step; the first one's end silences everything.
    const Ref<SoundChannel> first = beep_->Play();
    // If the second channel still completed after StopAll, because its end had already been noted
    // in this step, ends_ would be 1.
    first->SetOnComplete([this] { device_.StopAll(); });
    Play(beep_->Play());
    device_.AdvanceTime(1);
    EXPECT_EQ(ends_, 0);
    EXPECT_EQ(device_.playingCount(), 0);
}

TEST_F(SilentSound, StandsStillWhileSuspended) {
    Play(beep_->Play());
    device_.AdvanceTime(0.1);
    device_.Suspend();
    // Ten seconds would end a beep of 216 ms many times over, so the position of 100 ms shows that
    // suspended time does not count.
    device_.AdvanceTime(10);
    device_.Resume();
    EXPECT_NEAR(channel_->positionMs(), 100, 0.1);
    EXPECT_EQ(ends_, 0);
}

TEST_F(SilentSound, HasAtLeast32ChannelsAndThenNone) {
    int playing = 0;
    // Play returns null when no channel is free. The limit of 1000 ends the loop should channels
    // never run out.
    while (playing < 1000 && beep_->Play())
        ++playing;
    EXPECT_GE(playing, 32);
    EXPECT_LT(playing, 1000);
    // After a second the beeps are over, and their channels must be available again.
    device_.AdvanceTime(1);
    EXPECT_TRUE(beep_->Play());
}

TEST(LoadSound, GivesTheReasonForABadFile) {
    const struct {
        const char* what;
        Bytes file;
        const char* reason;
    } CASES[] = {
        {"empty", {}, "no sound"},
        {"nonsense", Bytes(5000, 'x'), "sound.mp3: Bad mp3"},
        {"cut", CutTo(BEEP, 0.7), "cut short"},
    };
    for (const auto& [what, file, expected] : CASES) {
        std::string reason;
        EXPECT_FALSE(Load(file, &reason)) << what;
        EXPECT_THAT(reason, testing::HasSubstr(expected)) << what;
    }
}

TEST(Playback, GivesTheSameFramesInWhateverOrderTheyAreAskedFor) {
    const auto beep = std::make_shared<const Recording>(ReadMp3(BEEP));
    // One Playback is used throughout, so the second half of the test meets whatever state the
    // first has left in it. Reading from front to back gives the reference for the jumps below.
    Playback playback(beep);
    std::vector<float> tone;
    for (std::size_t frame = 0; frame < beep->frameCount; ++frame)
        tone.push_back(playback.FrameAt(frame)[0]);
    // A tone with a period of 32 frames has the opposite sign 16 frames later. A gap or a shift at
    // the joint would break that symmetry.
    constexpr std::size_t PERIOD = 32;
    for (std::size_t frame = 1900; frame < 2200; ++frame)   // where one piece is joined to the next
        ASSERT_NEAR(tone[frame], -tone[frame + PERIOD / 2], 0.05) << frame;
    // Silence would pass the check above as well, so the tone must also be loud.
    EXPECT_GT(*std::max_element(&tone[2100], &tone[2200]), 0.3);

    // Jumps forwards and backwards, then reads 50 frames in a row from each place. The sound is
    // expected to be the same on both sides, hence the exact comparison of left and right.
    for (const std::size_t start : {0, 2500, 1300, 2040, 5, 3400, 1700})
        for (std::size_t frame = start; frame < start + 50; ++frame) {
            const auto [left, right] = playback.FrameAt(frame);
            ASSERT_NEAR(left, tone[frame], 0.001) << frame << " from " << start;
            ASSERT_EQ(left, right);
        }
}

/// Speakers whose samples land in a file.
class RecordedSound : public testing::Test {
protected:
    // SDL reads these variables when a device is opened, so they have to be set before a test
    // makes its SoundDevice. file_ is already there, as members are initialised before this body
    // runs.
    RecordedSound() {
        setenv("SDL_AUDIODRIVER", "disk", 1);
        setenv("SDL_DISKAUDIOFILE", file_.c_str(), 1);
        setenv("SDL_DISKAUDIODELAY", "1", 1);
    }
    // Later tests in the same process should not get the disk driver. The other two variables
    // matter to that driver alone.
    ~RecordedSound() override { unsetenv("SDL_AUDIODRIVER"); }

    const TemporaryFolder folder_;
    const std::string file_ = folder_.PathOf("speakers.raw");
};

TEST_F(RecordedSound, IsHeardAtItsVolumeAndEndsByItself) {
    const auto loudest = [&](double volume) {
        {
            SoundDevice speakers(SoundDevice::Kind::SPEAKERS);
            bool hasEnded = false;
            const Ref<SoundChannel> channel = Load(BEEP)->Play();
            channel->SetVolume(volume);
            channel->SetOnComplete([&] { hasEnded = true; });
            // Sound is consumed on SDL's own thread in real time, so the loop has to give it time
            // as well as advance the device.
            while (!hasEnded) {
                speakers.AdvanceTime(1.0 / 60);
                std::this_thread::sleep_for(std::chrono::milliseconds(1));
            }
        }
        const Bytes bytes = ReadFile(file_);
        std::vector<float> samples(bytes.size() / sizeof(float));
        std::memcpy(samples.data(), bytes.data(), samples.size() * sizeof(float));
        return *std::ranges::max_element(samples);
    };
    // The peak at full volume is the measure for the others. At about 0.5, one and a half times as
    // much is about 0.75, which still stays below the limit of 1.
    const float asRecorded = loudest(1);
    EXPECT_NEAR(asRecorded, 0.5, 0.1);
    EXPECT_NEAR(loudest(0.5), asRecorded / 2, 0.01);
    EXPECT_NEAR(loudest(1.5), asRecorded * 1.5, 0.01);
}

TEST_F(RecordedSound, GoesToSpeakersThatAreFoundLater) {
    // No driver has this name, so the device starts without an output. Resume must try again, and
    // the file appears once the disk driver has been opened.
    setenv("SDL_AUDIODRIVER", "none of this name", 1);
    SoundDevice speakers(SoundDevice::Kind::SPEAKERS);
    speakers.Suspend();
    EXPECT_FALSE(std::filesystem::exists(file_));
    setenv("SDL_AUDIODRIVER", "disk", 1);
    speakers.Resume();
    EXPECT_TRUE(std::filesystem::exists(file_));
}

}   // namespace
}   // namespace Platform
