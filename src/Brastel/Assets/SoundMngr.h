#pragma once

#include "Brastel/Assets/SoundsGroupInterface.h"
#include "Platform/Core/Callback.h"
#include "Platform/Core/Xml.h"

#include <cstdint>
#include <deque>
#include <map>
#include <memory>
#include <string>
#include <vector>

namespace Brastel {

class AppSetting;
class Assets;
class SoundsGroup;
class SoundsSceneInfo;

/// A registered sound: its file, and how loud it is played.
struct SoundInfo {
    std::uint32_t index;   // in Assets
    double volume;         // counts from the next play on
};

/// Every effect and voice of the app.
///
/// A sound is registered once by its owner, in a set that the owner loads and unloads as a whole, and is then played by
/// the id it got. Id 0 is the background music, which MusicMngr plays; here it plays nothing.
///
///     const std::uint32_t set = sounds.NewVirtalSceneId();
///     pop_ = sounds.AddSound("sounds/pop.mp3", set);
///     sounds.LoadSounds(set, callbacks_.Bind([this] { Start(); }));
///     sounds.PlaySound(pop_);
class SoundMngr {
public:
    static constexpr std::uint32_t GLOBAL_SET = NONE;
    static constexpr std::uint32_t NO_SOUND = 0;

    /// Throws for an element that it does not know, and without background music or click sound.
    SoundMngr(const XmlElement& globalSounds, AppSetting& setting, Assets& assets);
    ~SoundMngr();

    std::uint32_t AddXmlSound(const XmlElement& sound, std::uint32_t setId);   // without `volume` it is silent
    std::uint32_t AddSound(const std::string& file, std::uint32_t setId, double volume = 1);
    std::uint32_t NewVirtalSceneId() { return virtualSceneId_++; }
    void LoadSounds(std::uint32_t setId, Callback onLoadComplete = nullptr);
    void LoadGlobalSounds(Callback onLoadComplete) { LoadSounds(GLOBAL_SET, std::move(onLoadComplete)); }
    void UnloadSounds(std::uint32_t setId);
    void ResetLoadIndication();   // after a language change: every set loads again when it is next asked for

    SoundsGroupInterface* GlobalSoundsGroup(const std::string& groupId);
    void LoadGlobalSoundsGroup(const std::string& groupId, Callback onLoadComplete);
    void UnloadGlobalSoundsGroup(const std::string& groupId);

    /// `onPlayComplete` comes when it has ended, or at once when it cannot be heard: the sound is off, its file could
    /// not be read, too many are playing. It never comes for NO_SOUND while the sound is on, nor for a stopped channel.
    Ref<SoundChannel> PlaySound(std::uint32_t id, bool isEndlessPlay = false, Callback onPlayComplete = nullptr,
                                double startTimeMs = 0);
    Ref<SoundChannel> PlayClickSound() { return PlaySound(ICON_CLICK_INDEX); }
    Ref<SoundChannel> PlayCorrectSound() { return PlaySound(CORRECT_ANSWER_INDEX); }
    Ref<SoundChannel> PlayIncorrectSound() { return PlaySound(INCORRECT_ANSWER_SOUND); }
    Ref<SoundChannel> PlayFeedbackSound(int soundIndex = -1, Callback onSoundComplete = nullptr);
    void StopFeedbackSound();
    bool isFeedbackSoundAvailable() const { return feedbackSoundsGroup_ != nullptr; }

    /// One after another, each after its own delay in seconds. A second sequence under the same key ends the first one,
    /// as StopSoundChannel does: in a sound or in a pause, and without calling anybody.
    void PlaySounds(std::vector<std::uint32_t> ids, Callback onComplete = nullptr, std::vector<double> delays = {},
                    const std::string& channelKey = "");
    void StopSoundChannel(const std::string& channelKey);
    Ref<SoundChannel> GetSoundChannel(const std::string& channelKey) const;
    Ref<SoundChannel> SoundsPlayerChannel() const { return soundsPlayerChannel_; }

    SoundInfo& backgroundMusic() { return getSoundInfo(BACKGROUND_MUSIC_INDEX); }
    SoundInfo& getSoundInfo(std::uint32_t id) { return soundInfo_.at(id); }
    double GetVolume(std::uint32_t id) const { return soundInfo_.at(id).volume; }
    Ref<Sound> GetSound(std::uint32_t id) const;   // null while the sound is off
    bool IsSoundAvialable(const std::vector<std::uint32_t>& ids) const;
    bool isCriticalSoundsReady() const;   // background music and click sound have been read, or cannot be

private:
    struct Sequence;
    void AddGlobalSound(const XmlElement& xml);
    void AddSharedGroups(const XmlElement& shared);
    void PlayNextOf(const std::shared_ptr<Sequence>& sequence);
    void PlayNowOf(const std::shared_ptr<Sequence>& sequence);

    std::deque<SoundInfo> soundInfo_;   // by sound id; MusicMngr keeps references
    std::uint32_t BACKGROUND_MUSIC_INDEX = NONE;
    std::uint32_t ICON_CLICK_INDEX = NONE;
    std::uint32_t CORRECT_ANSWER_INDEX = NO_SOUND;
    std::uint32_t INCORRECT_ANSWER_SOUND = NO_SOUND;
    std::unique_ptr<SoundsGroup> feedbackSoundsGroup_;
    Ref<SoundChannel> feedbackSoundChannel_;
    Assets& assets_;
    AppSetting& setting_;
    std::map<std::uint32_t, std::unique_ptr<SoundsSceneInfo>> sceneSounds_;
    std::uint32_t virtualSceneId_ = 50000;
    std::map<std::string, std::unique_ptr<SoundsGroupInterface>> sharedSoundsGroupMap_;
    std::map<std::string, std::uint32_t> sharedSoundsGroupVirtualSceneIdMap_;
    Ref<SoundChannel> soundsPlayerChannel_;
    std::map<std::string, Ref<SoundChannel>> activeSoundChannels_;
    std::map<std::string, CallbackScope> pauses_;   // of the sequences, by key
    CallbackScope callbacks_;
};

}   // namespace Brastel
