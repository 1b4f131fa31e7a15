/*
 * Keeps a stack of tunes and works out how loud each one sounds from its place in the stack. Play
 * walks the whole stack, starts what is silent and corrects the volume of the rest, so it also
 * restores the loudness of a tune after a pop. A pop happens at once or at the end of a timed
 * fade. Stop and PushMusic finish a running fade first, so that the fade cannot act on the wrong
 * tune.
 */
#include "Brastel/Assets/MusicMngr.h"

#include "Brastel/Assets/Assets.h"
#include "Brastel/Config/AppSetting.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "Platform/Device/Application.h"

#include <cmath>
#include <stdexcept>

namespace Brastel {

// The background music is the bottom entry from the start and PopMusic refuses to remove it, so
// music_.back() is valid in every method.
MusicMngr::MusicMngr(SoundMngr& soundMngr, Assets& assets, AppSetting& setting)
    : soundMngr_(soundMngr),
      assets_(assets),
      setting_(setting),
      music_{{soundMngr.backgroundMusic(), nullptr}},
      fade_(Application::STEP_SECONDS * 1000, Timer::ENDLESS, [this] { Fade(); }) {
    setting_.SetOnMusicVolumeChanged(callbacks_.Bind([this] { RefreshVolume(); }));
}

void MusicMngr::Play() {
    double ducking = 1;
    // From the top down, with the factor applied once per step: three tunes of volume 1 play at 1,
    // 0.45 and 0.2025, before the setting's scale.
    for (std::size_t i = music_.size(); i-- > 0; ducking *= DUCKING) {
        Entry& entry = music_[i];
        const double volume = entry.info.volume * ducking * setting_.MusicVolumeScale();
        if (entry.isPlaying())
            entry.channel->SetVolume(volume);
        else if (const Ref<Sound> tune = assets_.Asset(entry.info.index).sound())
            entry.channel = tune->Play(0, Sound::ENDLESS, volume);
    }
}

void MusicMngr::Stop() {
    EndFade(false);
    for (Entry& entry : music_)
        if (const Ref<SoundChannel> channel = std::exchange(entry.channel, nullptr))
            channel->Stop();
}

void MusicMngr::PushMusic(std::uint32_t soundId, bool play) {
    // A pending pop must happen before the push, or the fade would end by removing the new tune.
    EndFade(false);
    music_.push_back({soundMngr_.getSoundInfo(soundId), nullptr});
    if (play)
        Play();
}

void MusicMngr::PopMusic(bool play, double fadeSeconds) {
    if (music_.size() == 1)
        return FirebaseWrapper::LogError("PopMusicError", "There is no music to pop");
    if (isFadeMusicInProgress_)
        throw std::logic_error("only one event allowed at the same time..");
    if (fadeSeconds <= 0 || !music_.back().isPlaying())
        return PopNow(play);

    isFadeMusicInProgress_ = true;
    playMusicAfterFade_ = play;
    initialFadeVolume_ = music_.back().channel->volume();
    fadeMs_ = fadeSeconds * 1000;
    fadeStartMs_ = Timer::NowMs();
    fade_.Start();
}

void MusicMngr::Fade() {
    // The share of the fade still to come: 500 ms into 2000 ms it is 0.75, and a tune that began
    // at 0.4 is set to 0.3. The volume falls in steps of a hundredth of the initial one.
    const double left = 1 - (Timer::NowMs() - fadeStartMs_) / fadeMs_;
    if (left > TIME_ROUNDING && music_.back().channel)
        music_.back().channel->SetVolume(std::floor(100 * left + TIME_ROUNDING) / 100 * initialFadeVolume_);
    else
        EndFade(playMusicAfterFade_);
}

void MusicMngr::EndFade(bool play) {
    fade_.Reset();
    // Without a running fade nothing is popped, so callers need not ask first.
    if (std::exchange(isFadeMusicInProgress_, false))
        PopNow(play);
}

void MusicMngr::PopNow(bool play) {
    if (const Ref<SoundChannel> channel = music_.back().channel)
        channel->Stop();
    music_.pop_back();
    if (play)
        Play();
}

void MusicMngr::ChangeVolume(double volume, std::optional<double> scale) {
    Entry& top = music_.back();
    // The entry refers to the sound's shared record, so the new volume outlives the entry and
    // counts when the same sound is pushed again.
    top.info.volume = volume;
    if (top.channel)
        top.channel->SetVolume(volume * scale.value_or(setting_.MusicVolumeScale()));
}

double MusicMngr::CurrentVolume() const {
    return music_.back().isPlaying() ? music_.back().info.volume : 0;
}

void MusicMngr::RefreshVolume(std::optional<double> scale) {
    if (music_.back().isPlaying())   // a silent tune must keep its own volume for later
        ChangeVolume(CurrentVolume(), scale);
}

}   // namespace Brastel
