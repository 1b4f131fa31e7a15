#pragma once

#include "Brastel/Assets/SoundMngr.h"
#include "Platform/Animation/Animator.h"

#include <vector>

namespace Brastel {

/// Plays a list of sounds one after another, with a pause in between. Sounds that cannot be heard are skipped.
///
///     player_.Stop();                       // a new list cuts the one before
///     player_.Play({hello_, name_}, 0.5, [this] { OfferTask(); });
class SoundsGroupPlayer {
public:
    explicit SoundsGroupPlayer(SoundMngr& soundMngr) : soundMngr_(soundMngr) {}

    void Play(std::vector<std::uint32_t> sounds, double delaySeconds = 0, Callback onPlayComplete = nullptr);
    void Stop();     // nobody is called back
    void Resume();   // from where it was stopped

private:
    void PlayOn(double startTimeMs = 0);
    void SoundIsComplete();

    SoundMngr& soundMngr_;
    std::vector<std::uint32_t> soundsInfo_;
    Callback onPlayComplete_;
    double delayInSec_ = 0;
    bool isPlayerBusy_ = false;
    std::size_t currPlayIndex_ = 0;
    Ref<SoundChannel> channel_;
    CallId callDelayId_ = NO_CALL;
    CallbackScope callbacks_;
};

}   // namespace Brastel
