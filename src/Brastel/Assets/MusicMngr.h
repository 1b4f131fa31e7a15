#pragma once

#include "Brastel/Assets/SoundMngr.h"
#include "Platform/Device/Timer.h"

#include <optional>
#include <vector>

namespace Brastel {

/// The music behind everything: a stack of endless tunes, each one softer for every tune above it.
///
/// It follows the settings' volume by itself. A game that wants quiet remembers `CurrentVolume`, lowers it with
/// `ChangeVolume`, and restores it afterwards.
class MusicMngr {
public:
    static constexpr double DUCKING = 0.45;

    MusicMngr(SoundMngr& soundMngr, Assets& assets, AppSetting& setting);

    void Play();   // starts what is silent; whoever calls it has asked whether music is on
    void Stop();
    void UpdateMusicState(bool isOn) { isOn ? Play() : Stop(); }
    void PushMusic(std::uint32_t soundId, bool play);
    void PopMusic(bool play, double fadeSeconds = 0);   // with `play`, the tune below is as loud again as it was

    void ChangeVolume(double volume, std::optional<double> scale = std::nullopt);   // of the top tune, kept for later
    double CurrentVolume() const;                                                   // 0 while it is silent
    void RefreshVolume(std::optional<double> scale = std::nullopt);

private:
    struct Entry {
        SoundInfo& info;
        Ref<SoundChannel> channel;
        bool isPlaying() const { return channel && channel->isPlaying(); }
    };
    void Fade();
    void EndFade(bool play);
    void PopNow(bool play);

    SoundMngr& soundMngr_;
    Assets& assets_;
    AppSetting& setting_;
    std::vector<Entry> music_;   // from the bottom up

    bool isFadeMusicInProgress_ = false;
    bool playMusicAfterFade_ = false;
    double initialFadeVolume_ = 0;
    double fadeMs_ = 0;
    double fadeStartMs_ = 0;
    Timer fade_;   // a scene that leaves with its music empties the animator right then
    CallbackScope callbacks_;
};

}   // namespace Brastel
