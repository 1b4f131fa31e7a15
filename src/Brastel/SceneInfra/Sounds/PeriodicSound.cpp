/*
 * Plays a random sound at once and then on each tick of an endless timer. Whether the element has
 * a global_id decides at construction if sounds come from the sound manager's shared group or from
 * an own one, and loading, playing and unloading follow that choice.
 */
#include "Brastel/SceneInfra/Sounds/PeriodicSound.h"

#include "Brastel/GameInterface/GameInfo.h"

namespace Brastel {

PeriodicSound::PeriodicSound(double periodMs, const XmlElement& xml)
    : soundMngr_(GameInfo::gloablGameInfo().soundMngr()),
      globalId_(xml.Text("global_id")),
      soundsGroup_(xml.Has("global_id") ? nullptr : std::make_unique<SoundsGroupLazyLoad>(xml)),
      timer_(periodMs, Timer::ENDLESS, [this] { PlayRandomSound(); }) {}

void PeriodicSound::Load(Callback onLoadComplete) {
    if (soundsGroup_)
        soundsGroup_->Load(std::move(onLoadComplete));
    else
        soundMngr_.LoadGlobalSoundsGroup(globalId_, std::move(onLoadComplete));
}

void PeriodicSound::Start() {
    PlayRandomSound();
    timer_.Start();
}

void PeriodicSound::PlayRandomSound() {
    if (soundsGroup_)
        soundChannel_ = soundsGroup_->PlayRandomSound();
    else if (SoundsGroupInterface* const shared = soundMngr_.GlobalSoundsGroup(globalId_))
        soundChannel_ = shared->PlayRandomSound();
}

void PeriodicSound::Stop() {
    if (const Ref<SoundChannel> last = std::exchange(soundChannel_, nullptr))
        last->Stop();
    timer_.Reset();
}

void PeriodicSound::Unload() {
    // Halts the timer and the last sound before their group is unloaded.
    Stop();
    if (soundsGroup_)
        soundsGroup_->Unload();
    else
        soundMngr_.UnloadGlobalSoundsGroup(globalId_);
}

}   // namespace Brastel
