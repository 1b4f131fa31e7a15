#include "Brastel/SceneInfra/Sounds/SoundsGroupPlayer.h"

#include "Platform/Device/Application.h"

#include <cmath>
#include <stdexcept>

namespace Brastel {

void SoundsGroupPlayer::Play(std::vector<std::uint32_t> sounds, double delaySeconds, Callback onPlayComplete) {
    if (sounds.empty())
        return CallOnce(onPlayComplete);
    if (isPlayerBusy_)
        throw std::logic_error("The player is busy. you should not play multiple groups at the same time!!!");
    soundsInfo_ = std::move(sounds);
    delayInSec_ = delaySeconds;
    onPlayComplete_ = std::move(onPlayComplete);
    isPlayerBusy_ = true;
    currPlayIndex_ = 0;
    PlayOn();
}

void SoundsGroupPlayer::PlayOn(double startTimeMs) {
    callDelayId_ = NO_CALL;
    for (; currPlayIndex_ < soundsInfo_.size(); ++currPlayIndex_) {
        channel_ = soundMngr_.PlaySound(soundsInfo_[currPlayIndex_], false, nullptr, std::exchange(startTimeMs, 0));
        if (channel_)
            return channel_->SetOnComplete(callbacks_.Bind([this] { SoundIsComplete(); }));
    }
    isPlayerBusy_ = false;
    CallOnce(onPlayComplete_);
}

void SoundsGroupPlayer::SoundIsComplete() {
    channel_ = nullptr;
    ++currPlayIndex_;
    if (delayInSec_ > 0 && currPlayIndex_ < soundsInfo_.size())
        callDelayId_ = CentralAnimator().DelayCall(callbacks_.Bind([this] { PlayOn(); }), delayInSec_);
    else
        PlayOn();
}

void SoundsGroupPlayer::Stop() {
    isPlayerBusy_ = false;
    onPlayComplete_ = nullptr;
    if (channel_)
        channel_->Stop();
    CentralAnimator().CancelCall(std::exchange(callDelayId_, NO_CALL));
}

void SoundsGroupPlayer::Resume() {
    if (isPlayerBusy_ || currPlayIndex_ >= soundsInfo_.size())
        return;
    isPlayerBusy_ = true;
    PlayOn(channel_ ? std::floor(channel_->positionMs()) : 0);
}

}   // namespace Brastel
