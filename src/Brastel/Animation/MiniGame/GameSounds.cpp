/*
 * Wraps each sound in a Voice, which outlasts the device channel beneath it and can replace that
 * channel after an interruption. Add is the one way in: it lists the voice, gives it its callback
 * and picks the clock that will tell its end. A sound that cannot be heard takes the same path and
 * ends in the same way, so a game may wait for it. After Close, new voices are stopped at once and
 * their callbacks dropped.
 */
#include "Brastel/Animation/MiniGame/GameSounds.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Core/EffectChance.h"

namespace Brastel {
namespace {

SoundMngr& AppSounds() {
    return GameInfo::gloablGameInfo().soundMngr();
}

}   // namespace

/// One playing of a sound, over as many channels of the device as it takes.
class GameSounds::Voice : public SoundChannel {
public:
    Voice(Ref<SoundChannel> channel, SoundId sound, bool isEndless)
        : channel_(std::move(channel)), sound_(sound), isEndless_(isEndless) {}

    double volume() const override { return channel_ ? channel_->volume() : 0; }
    double positionMs() const override { return channel_ ? channel_->positionMs() : 0; }
    // An interrupted voice still counts as playing, since GoOn will take it up again.
    bool isPlaying() const override { return state_ == State::PLAYING || state_ == State::INTERRUPTED; }
    bool isOver() const { return state_ == State::OVER; }

    void SetVolume(double volume) override {
        if (channel_)
            channel_->SetVolume(volume);
    }

    void Stop() override {
        state_ = State::OVER;
        onComplete_ = nullptr;
        // Released before the channel stops, so that its completion cannot reach End.
        callbacks_.Release();
        if (channel_)
            channel_->Stop();
    }

    void Begin(Animator& clock) {
        clock_ = clock;
        Follow();
    }

    void Interrupt() {
        // A voice that is ending is left out: its sound is done, and GoOn must not play it again.
        if (state_ != State::PLAYING)
            return;
        state_ = State::INTERRUPTED;
        channel_->Stop();
    }

    void GoOn() {
        if (state_ != State::INTERRUPTED)
            return;
        const Ref<SoundChannel> before = channel_;
        // Starts a new channel at the position where the old one stopped. If there is none, Follow
        // goes straight to End, so the game still hears of the end.
        channel_ = AppSounds().PlaySound(sound_, isEndless_, nullptr, before->positionMs());
        SetVolume(before->volume());
        Follow();
    }

private:
    enum class State { PLAYING, INTERRUPTED, ENDING, OVER };

    void Follow() {
        if (!channel_)
            return End();
        state_ = State::PLAYING;
        channel_->SetOnComplete(callbacks_.Bind([this] { End(); }));
    }

    void End() {
        // ENDING is not yet OVER: Add removes voices that are over, and this one must stay listed
        // until its delayed call has run.
        state_ = State::ENDING;
        if (clock_)
            clock_->DelayCall(callbacks_.Bind([this] {
                // Set before the callback, which may start the next sound; Add can then drop this
                // voice from the list.
                state_ = State::OVER;
                CallOnce(onComplete_);
            }),
                              0);
    }

    Ref<SoundChannel> channel_;   // null when it cannot be heard
    SoundId sound_;               // NO_SOUND: it cannot be taken up again
    bool isEndless_;
    State state_ = State::PLAYING;
    Weak<Animator> clock_;
    CallbackScope callbacks_;
};

GameSounds::GameSounds(Animator& clock, Animator& popupClock) : clock_(clock), popupClock_(popupClock) {}

GameSounds::~GameSounds() {
    StopAll();
}

Ref<SoundChannel> GameSounds::Play(SoundId sound, Callback onEnd) {
    return Add(Create<Voice>(AppSounds().PlaySound(sound), sound, false), std::move(onEnd));
}

Ref<SoundChannel> GameSounds::PlayOneOf(const SoundIds& sounds, Callback onEnd) {
    // With nothing to choose from, a silent voice still brings onEnd.
    if (sounds.empty())
        return Keep(nullptr, std::move(onEnd));
    return Play(EffectRandomElement(sounds), std::move(onEnd));
}

Ref<SoundChannel> GameSounds::Loop(SoundId sound) {
    return Add(Create<Voice>(AppSounds().PlaySound(sound, true), sound, true), nullptr);
}

Ref<SoundChannel> GameSounds::PlayFeedback(Callback onEnd) {
    return Keep(AppSounds().PlayFeedbackSound(), std::move(onEnd));
}

Ref<SoundChannel> GameSounds::PlayShared(const std::string& groupId, Callback onEnd) {
    SoundsGroupInterface* const group = AppSounds().GlobalSoundsGroup(groupId);
    return Keep(group ? group->PlayRandomSound() : nullptr, std::move(onEnd));
}

Ref<SoundChannel> GameSounds::Keep(Ref<SoundChannel> channel, Callback onEnd) {
    // A channel that is no longer playing is treated as none, so that onEnd does not wait for a
    // completion that may have passed.
    if (channel && !channel->isPlaying())
        channel = nullptr;
    return Add(Create<Voice>(std::move(channel), SoundMngr::NO_SOUND, false), std::move(onEnd));
}

Ref<SoundChannel> GameSounds::Add(const Ref<Voice>& voice, Callback onEnd) {
    if (isClosed_) {
        voice->Stop();
        return voice;
    }
    std::erase_if(voices_, [](const Ref<Voice>& other) { return other->isOver(); });
    voices_.push_back(voice);
    voice->SetOnComplete(std::move(onEnd));
    // Chosen once, at the start: a sound begun during a pause is told by the popup clock even if
    // it ends after the pause.
    voice->Begin(clock_.isPaused() ? popupClock_ : clock_);
    return voice;
}

void GameSounds::StopAll() {
    // The list is emptied first, so the loop walks a copy of its own.
    for (const Ref<Voice>& voice : std::exchange(voices_, {}))
        voice->Stop();
}

void GameSounds::Interrupt() {
    for (const Ref<Voice>& voice : voices_)
        voice->Interrupt();
}

void GameSounds::GoOn() {
    for (const Ref<Voice>& voice : voices_)
        voice->GoOn();
}

void GameSounds::Close() {
    // Set before the voices stop, so that no sound can be added afterwards.
    isClosed_ = true;
    StopAll();
}

}   // namespace Brastel
