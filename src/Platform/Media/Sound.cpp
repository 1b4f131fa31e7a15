/*
 * Plays recordings through SDL or, where there are no speakers, lets them pass unheard at the same
 * speed. Play puts a Channel on the current device's list; from there the SDL callback mixes it
 * through Mix and MixInto, or AdvanceTime moves it on by the clock. A channel that runs out
 * becomes ENDED and waits for AdvanceTime to take it off the list and call its onComplete, while
 * Stop leads through FADING to STOPPED and calls nobody. The mutex is not recursive, so Stop,
 * isPlaying and the app's callbacks must be reached without holding it.
 */
#include "Platform/Media/Sound.h"

#include "Platform/Core/Errors.h"
#include "Platform/Media/Loading.h"
#include "Platform/Media/Recording.h"

#include <SDL.h>
#include <fcntl.h>
#include <unistd.h>

#include <algorithm>
#include <cmath>
#include <iostream>
#include <mutex>
#include <optional>
#include <span>
#include <vector>

namespace Platform {

namespace {

/// The speakers ask for samples on a thread of their own: whatever of a channel they read is changed under this lock.
std::mutex mixing;

class Channel : public SoundChannel {
public:
    // The initialisers read recording_, so it must stay declared before playback_ and frame_. A
    // start of 500 ms at 44100 frames a second is frame 22050; one past the end is held at
    // frameCount, where the first Wrap ends the sound or begins a repeat.
    Channel(std::shared_ptr<const Recording> recording, double startMs, int repeats, double volume)
        : recording_(std::move(recording)),
          playback_(recording_),
          frame_(std::clamp(startMs / 1000 * recording_->framesPerSecond, 0.0, double(recording_->frameCount))),
          repeats_(repeats),
          volume_(float(volume)) {}

    double volume() const override { return volume_; }
    void SetVolume(double volume) override {
        const std::scoped_lock lock(mixing);
        volume_ = float(volume);
    }
    double positionMs() const override {
        const std::scoped_lock lock(mixing);
        return std::min(frame_, double(recording_->frameCount)) / recording_->framesPerSecond * 1000;
    }
    bool isPlaying() const override {
        const std::scoped_lock lock(mixing);
        return state_ == State::PLAYING;
    }
    void Stop() override {
        onComplete_ = nullptr;
        const std::scoped_lock lock(mixing);
        // A sound that has ended but still waits for AdvanceTime goes straight to STOPPED, so that
        // TakeEnded does not find it.
        state_ = state_ == State::PLAYING || state_ == State::FADING ? State::FADING : State::STOPPED;
    }
    void Complete() { CallOnce(onComplete_); }

    // For the device, which holds the lock.
    bool hasEnded() const { return state_ == State::ENDED; }
    bool isStopped() const { return state_ == State::STOPPED; }
    bool isFading() const { return state_ == State::FADING; }
    void Advance(double seconds);
    void MixInto(float* samples, int frames, double framesPerSecond);

private:
    enum class State { PLAYING, ENDED, FADING, STOPPED };   // a stopped sound fades for a moment, or it would click
    void Wrap();

    std::shared_ptr<const Recording> recording_;
    Playback playback_;
    double frame_;
    int repeats_;
    float volume_;
    std::optional<float> heardVolume_;   // follows, so that steps of the volume are not heard
    State state_ = State::PLAYING;
};

// Brings frame_ back into the recording, in as many rounds as it takes. With 100 frames, a frame_
// of 250 and 2 repeats, it goes to 150, then to 50 with no repeats left, and plays on. With 1
// repeat it stays at 150 and ends; positionMs cuts such an overshoot to the length.
void Channel::Wrap() {
    const double length = double(recording_->frameCount);
    while (frame_ >= length && (state_ == State::PLAYING || state_ == State::FADING)) {
        if (repeats_ == 0) {
            state_ = state_ == State::PLAYING ? State::ENDED : State::STOPPED;
        } else {
            frame_ -= length;
            repeats_ -= repeats_ == Sound::ENDLESS ? 0 : 1;
        }
    }
}

void Channel::Advance(double seconds) {
    frame_ += seconds * recording_->framesPerSecond;
    Wrap();
}

// Adds to what other channels have put into the buffer. A recording of 22050 frames a second on a
// device of 44100 gives a step of 0.5: positions 0, 0.5, 1 … are read, and the halves are blended
// from their neighbours.
void Channel::MixInto(float* samples, int frames, double framesPerSecond) {
    const double step = recording_->framesPerSecond / framesPerSecond;
    const float wantedVolume = state_ == State::FADING ? 0 : volume_;
    // The first buffer starts at the wanted volume without a ramp; a sound stopped before it was
    // ever heard starts at 0 and stays silent.
    float volume = heardVolume_.value_or(wantedVolume);
    const float volumeStep = (wantedVolume - volume) / float(frames);
    for (int i = 0; i < frames; ++i) {
        // Needed in every round, since a repeat may begin in the middle of a buffer.
        Wrap();
        if (hasEnded() || isStopped())
            return;
        const auto frame = std::size_t(frame_);
        const Playback::Frame now = playback_.FrameAt(frame);
        const Playback::Frame next = playback_.FrameAt(std::min(frame + 1, recording_->frameCount - 1));
        const auto between = float(frame_ - double(frame));
        volume += volumeStep;
        for (const int side : {0, 1})
            samples[2 * i + side] += volume * std::lerp(now[side], next[side], between);
        frame_ += step;
    }
    heardVolume_ = wantedVolume;
    // The ramp has reached 0 by now, so one buffer is the whole fade: 1024 frames at 44100 a
    // second are about 23 ms.
    if (state_ == State::FADING)
        state_ = State::STOPPED;
}

SoundDevice* currentDevice = nullptr;

/// Where there is no sound card, the system's sound library fills the standard error output with its search for one.
class HushedErrors {
public:
    // The descriptor belongs to the whole process, so what other threads write to it is lost as
    // well until the destructor puts the old one back.
    HushedErrors() : usual_(dup(STDERR_FILENO)) {
        const int nowhere = open("/dev/null", O_WRONLY | O_CLOEXEC);
        dup2(nowhere, STDERR_FILENO);
        close(nowhere);
    }
    ~HushedErrors() {
        dup2(usual_, STDERR_FILENO);
        close(usual_);
    }
    HushedErrors(const HushedErrors&) = delete;
    HushedErrors& operator=(const HushedErrors&) = delete;

private:
    int usual_;
};

}   // namespace

struct SoundDevice::Implementation {
    static constexpr std::size_t MOST_CHANNELS = 48;

    std::vector<Ref<Channel>> channels;   // changed by the app's thread alone, under the lock
    SDL_AudioDeviceID speakers = 0;       // 0: none, and time passes in AdvanceTime
    double framesPerSecond = 0;
    bool isSuspended = false;
    bool wantsSpeakers = false;
    double secondsSinceLoss = 0;

    void OpenSpeakers();
    void CloseSpeakers();
    void ReopenSpeakers();
    void NoticeLoss(double seconds);
    void Mix(std::span<float> samples);
    void ForgetStopped();
    Ref<Channel> TakeEnded();
};

SoundDevice::SoundDevice(Kind kind) : implementation_(std::make_unique<Implementation>()) {
    currentDevice = this;
    implementation_->wantsSpeakers = kind == Kind::SPEAKERS;
    if (kind == Kind::SILENT)
        return;
    implementation_->OpenSpeakers();
    if (!implementation_->speakers)
        std::cerr << "No speakers were found, so there is no sound.\n";
}

void SoundDevice::Implementation::OpenSpeakers() {
    const HushedErrors hushed;
    if (SDL_InitSubSystem(SDL_INIT_AUDIO) != 0)
        return;
    SDL_AudioSpec wanted{};
    wanted.freq = 44100;
    wanted.format = AUDIO_F32SYS;
    wanted.channels = 2;
    wanted.samples = 1024;
    // The callback keeps this bare pointer, so the Implementation must neither move nor go before
    // CloseSpeakers has run.
    wanted.userdata = this;
    wanted.callback = [](void* device, Uint8* bytes, int count) {
        static_cast<Implementation*>(device)->Mix({reinterpret_cast<float*>(bytes), count / sizeof(float)});
    };
    SDL_AudioSpec given{};
    // Only the rate may differ from the wish; SDL converts the rest, so Mix can count on stereo
    // floats. The device starts paused, which leaves time to set framesPerSecond before the first
    // callback.
    speakers = SDL_OpenAudioDevice(nullptr, 0, &wanted, &given, SDL_AUDIO_ALLOW_FREQUENCY_CHANGE);
    framesPerSecond = given.freq;
    if (speakers)
        SDL_PauseAudioDevice(speakers, 0);
    else
        SDL_QuitSubSystem(SDL_INIT_AUDIO);
}

void SoundDevice::Implementation::CloseSpeakers() {
    if (!speakers)
        return;
    // SDL waits here for a running callback, and Mix takes the lock: whoever calls this must not
    // hold it.
    SDL_CloseAudioDevice(std::exchange(speakers, 0));
    SDL_QuitSubSystem(SDL_INIT_AUDIO);
}

void SoundDevice::Implementation::ReopenSpeakers() {
    CloseSpeakers();
    OpenSpeakers();
}

/// A sound server that has ended is back a moment later, and nobody tells. Opening takes some steps, so there is only
/// one attempt; the next comes with Resume.
void SoundDevice::Implementation::NoticeLoss(double seconds) {
    // A paused device does not count as stopped. Steps of 1 s reach 1, 2 and 3 without effect, and
    // the fourth reopens. If that fails, speakers is 0 and isLost is false from then on.
    constexpr double A_MOMENT = 3;
    const bool isLost = speakers && SDL_GetAudioDeviceStatus(speakers) == SDL_AUDIO_STOPPED;
    secondsSinceLoss = isLost ? secondsSinceLoss + seconds : 0;
    if (secondsSinceLoss > A_MOMENT)
        ReopenSpeakers();
}

SoundDevice::~SoundDevice() {
    implementation_->CloseSpeakers();
    if (currentDevice == this)
        currentDevice = nullptr;
}

SoundDevice& SoundDevice::instance() {
    if (!currentDevice) {
        static SoundDevice silent(Kind::SILENT);
        // The constructor has set it already the first time; later, when another device has come
        // and gone, only this line does.
        currentDevice = &silent;
    }
    return *currentDevice;
}

// MixInto only adds, so the buffer must start at zero. Sums can go too far: 0.8 and 0.7 make 1.5,
// which is cut to 1.
void SoundDevice::Implementation::Mix(std::span<float> samples) {
    std::ranges::fill(samples, 0.0F);
    {
        const std::scoped_lock lock(mixing);
        for (const Ref<Channel>& channel : channels)
            if (!channel->hasEnded() && !channel->isStopped())
                channel->MixInto(samples.data(), int(samples.size() / 2), framesPerSecond);
    }
    for (float& sample : samples)
        sample = std::clamp(sample, -1.0F, 1.0F);
}

void SoundDevice::StopAll() {
    for (const Ref<Channel>& channel : implementation_->channels)
        channel->Stop();
}

void SoundDevice::Suspend() {
    // Set first, because ForgetStopped drops fading channels only when nothing is heard.
    implementation_->isSuspended = true;
    if (implementation_->speakers)
        SDL_PauseAudioDevice(implementation_->speakers, 1);
    implementation_->ForgetStopped();   // what is fading must not be heard again later
}

void SoundDevice::Resume() {
    implementation_->isSuspended = false;
    if (implementation_->wantsSpeakers && SDL_GetAudioDeviceStatus(implementation_->speakers) == SDL_AUDIO_STOPPED)
        implementation_->ReopenSpeakers();   // they were unplugged, or have come since the start
    if (implementation_->speakers)
        SDL_PauseAudioDevice(implementation_->speakers, 0);
}

void SoundDevice::AdvanceTime(double seconds) {
    if (implementation_->isSuspended)
        return;
    // Comes before the test of speakers: if reopening fails, the clock takes over in this same
    // step.
    implementation_->NoticeLoss(seconds);
    if (!implementation_->speakers) {
        const std::scoped_lock lock(mixing);
        for (const Ref<Channel>& channel : implementation_->channels)
            channel->Advance(seconds);
    }
    implementation_->ForgetStopped();
    while (const Ref<Channel> ended = implementation_->TakeEnded())   // one by one: the callee may stop the others
        Guarded("sound", [&] { ended->Complete(); });
}

// Without running speakers MixInto is not called and cannot finish a fade, so a fading channel is
// dropped at once instead of keeping its place.
void SoundDevice::Implementation::ForgetStopped() {
    const std::scoped_lock lock(mixing);
    const bool isHeard = speakers && !isSuspended;
    std::erase_if(channels, [&](const Ref<Channel>& channel) {
        return channel->isStopped() || (channel->isFading() && !isHeard);
    });
}

Ref<Channel> SoundDevice::Implementation::TakeEnded() {
    const std::scoped_lock lock(mixing);
    const auto found = std::ranges::find_if(channels, &Channel::hasEnded, &Ref<Channel>::operator*);
    if (found == channels.end())
        return nullptr;
    // The copy keeps the channel alive after the erasure, and through its callback in AdvanceTime.
    const Ref<Channel> ended = *found;
    channels.erase(found);
    return ended;
}

std::vector<double> SoundDevice::playingVolumes() const {
    std::vector<double> volumes;
    for (const Ref<Channel>& channel : implementation_->channels)
        if (channel->isPlaying())
            volumes.push_back(channel->volume());
    return volumes;
}

class SoundFromFile : public Sound {
public:
    explicit SoundFromFile(std::shared_ptr<const Recording> recording) : recording_(std::move(recording)) {}

    double lengthMs() const override { return double(recording_->frameCount) / recording_->framesPerSecond * 1000; }

    Ref<SoundChannel> Play(double startMs, int repeats, double volume) override {
        SoundDevice::Implementation& device = *SoundDevice::instance().implementation_;
        // Fading, stopped and ended channels count too, until they are taken off the list.
        if (device.channels.size() >= SoundDevice::Implementation::MOST_CHANNELS)
            return nullptr;
        const Ref<Channel> channel = Create<Channel>(recording_, startMs, repeats, volume);
        const std::scoped_lock lock(mixing);
        device.channels.push_back(channel);
        return channel;
    }

private:
    std::shared_ptr<const Recording> recording_;
};

// The mp3 stays packed: all channels of a sound share one Recording, and each decodes it through
// its own Playback.
void LoadSound(const std::string& file, std::function<void(Ref<Sound>, std::string)> onDone) {
    LoadFile<Ref<Sound>>(
        file,
        [](const Bytes& bytes) -> Ref<Sound> {
            return Create<SoundFromFile>(std::make_shared<const Recording>(ReadMp3(bytes)));
        },
        std::move(onDone));
}

}   // namespace Platform
