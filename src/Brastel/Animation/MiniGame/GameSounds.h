#pragma once

#include "Brastel/Names.h"
#include "Platform/Animation/Animator.h"
#include "Platform/Media/Sound.h"

#include <cstdint>
#include <string>
#include <vector>

namespace Brastel {

using SoundId = std::uint32_t;   // of SoundMngr
using SoundIds = std::vector<SoundId>;

/// What one visit of a game plays. All of it falls silent when the visit is over.
///
///     sounds().Play(pop_);
///     sounds().PlayOneOf(cheers_, [this] { End(); });
///     engine_ = sounds().Loop(motor_);      // engine_->SetVolume(…), engine_->Stop()
///
/// A game can build on the end of a sound. It comes in a later step, also when the sound is off or missing; an ad or
/// the background only puts it off, for every sound and loop goes on afterwards where it was; and when the game has
/// paused meanwhile, it waits for the end of the pause. It never comes for a channel that the game has stopped.
/// Channels are never null.
class GameSounds {
public:
    /// Ends are told by the first clock, or by the second for sounds that begin while the first one is paused.
    GameSounds(Animator& clock, Animator& popupClock);
    ~GameSounds();

    Ref<SoundChannel> Play(SoundId sound, Callback onEnd = nullptr);
    Ref<SoundChannel> PlayOneOf(const SoundIds& sounds, Callback onEnd = nullptr);
    Ref<SoundChannel> Loop(SoundId sound);
    Ref<SoundChannel> PlayFeedback(Callback onEnd = nullptr);                             // a word of praise
    Ref<SoundChannel> PlayShared(const std::string& groupId, Callback onEnd = nullptr);   // see AddSharedSounds
    /// Takes over what somebody else has started, or could not start. After an interruption it is over.
    Ref<SoundChannel> Keep(Ref<SoundChannel> channel, Callback onEnd = nullptr);
    void StopAll();

    void Interrupt();
    void GoOn();
    void Close();   // for good

private:
    class Voice;
    Ref<SoundChannel> Add(const Ref<Voice>& voice, Callback onEnd);

    Animator& clock_;
    Animator& popupClock_;
    std::vector<Ref<Voice>> voices_;
    bool isClosed_ = false;
};

}   // namespace Brastel
