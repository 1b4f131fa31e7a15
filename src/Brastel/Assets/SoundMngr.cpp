/*
 * Keeps the list of known sounds, the sets in which they are loaded and let go, and the ways of
 * playing them. The constructor reads the global XML; every sound added gets its position in the
 * list as its id and belongs to one set. To play an id, its record leads to the asset, whose sound
 * is there only once it has been loaded, and the record's volume is multiplied by the setting's.
 * Sequences run on callbacks, where the end of one sound leads to the next, and a channel key
 * names the pause and the channel that a stop applies to.
 */
#include "Brastel/Assets/SoundMngr.h"

#include "Brastel/Assets/Assets.h"
#include "Brastel/Assets/SoundsSceneInfo.h"
#include "Brastel/Config/AppSetting.h"
#include "Brastel/SceneInfra/Sounds/SoundsGroup.h"
#include "Platform/Device/Application.h"

#include <algorithm>
#include <array>
#include <stdexcept>

namespace Brastel {

SoundMngr::SoundMngr(const XmlElement& globalSounds, AppSetting& setting, Assets& assets)
    : assets_(assets), setting_(setting) {
    // The first id is never played as an effect, so it goes to the music, wherever that is written.
    std::vector<XmlElement> sounds = globalSounds.Children();
    // The partition is stable, so the other sounds get their ids in the order of the XML.
    std::ranges::stable_partition(sounds, [](const XmlElement& xml) { return xml.name() == "background_music"; });
    for (const XmlElement& xml : sounds)
        AddGlobalSound(xml);
    // Only these two are required; playing feedback copes with a missing group. The check in
    // isCriticalSoundsReady relies on both ids being valid.
    if (BACKGROUND_MUSIC_INDEX == NONE || ICON_CLICK_INDEX == NONE)
        throw std::invalid_argument("Invalid sounds input: " + globalSounds.Path());
}

SoundMngr::~SoundMngr() = default;

// The element's name decides where the id is kept. If a kind occurs twice, the later id replaces
// the earlier one, while both sounds stay in the global set. An unknown name throws.
void SoundMngr::AddGlobalSound(const XmlElement& xml) {
    const std::string kind = xml.name();
    if (kind == "background_music") {
        BACKGROUND_MUSIC_INDEX = AddXmlSound(xml, GLOBAL_SET);
        // The asset can only be asked once the sound has been added, so the check follows the
        // registration.
        if (assets_.Asset(backgroundMusic().index).isLanguageSpecific())
            throw std::invalid_argument("Not supported different music per language! " + xml.Path());
    } else if (kind == "icon_click") {
        ICON_CLICK_INDEX = AddXmlSound(xml, GLOBAL_SET);
    } else if (kind == "correct_sound") {
        CORRECT_ANSWER_INDEX = AddXmlSound(xml, GLOBAL_SET);
    } else if (kind == "incorrect_sound") {
        INCORRECT_ANSWER_SOUND = AddXmlSound(xml, GLOBAL_SET);
    } else if (kind == "feedback_sound") {
        feedbackSoundsGroup_ = std::make_unique<SoundsGroup>(xml, *this, GLOBAL_SET);
    } else if (kind == "shared_global_sounds") {
        AddSharedGroups(xml);
    } else {
        throw std::invalid_argument("unexpecetd global sound!! " + xml.Path());
    }
}

// A startup group joins the global set and is loaded with it; any other gets a set of its own,
// which can be loaded and let go separately. The set id and the group are stored under the same
// text id, and a repeated id replaces both.
void SoundMngr::AddSharedGroups(const XmlElement& shared) {
    const auto add = [this](const XmlElement& xml, const auto& makeGroup) {
        const std::uint32_t set = xml.Flag("is_startup_group") ? GLOBAL_SET : NewVirtalSceneId();
        sharedSoundsGroupVirtualSceneIdMap_[xml.Text("id")] = set;
        sharedSoundsGroupMap_[xml.Text("id")] = makeGroup(set);
    };
    for (const XmlElement& xml : shared.Children("sounds_group"))
        add(xml, [&](std::uint32_t set) { return std::make_unique<SoundsGroup>(xml, *this, set); });
    for (const XmlElement& xml : shared.Children("sounds_folder"))
        add(xml, [&](std::uint32_t set) { return std::make_unique<SoundsFolder>(set, xml, *this); });
}

// ---- sets ----

std::uint32_t SoundMngr::AddXmlSound(const XmlElement& sound, std::uint32_t setId) {
    return AddSound(sound.Text("file"), setId, sound.Number("volume"));
}

std::uint32_t SoundMngr::AddSound(const std::string& file, std::uint32_t setId, double volume) {
    const std::uint32_t asset = assets_.AddAsset(file, false, &setting_, true, true, std::to_string(setId));
    // The lookup creates an empty pointer for a new set. It is filled at once, because the other
    // methods use every entry without testing it.
    std::unique_ptr<SoundsSceneInfo>& set = sceneSounds_[setId];
    if (!set)
        set = std::make_unique<SoundsSceneInfo>(assets_, setting_);
    set->AddSound(asset);
    soundInfo_.push_back({asset, volume});
    // The id is the index of the record just added: the fifth sound gets 4. Records are only
    // appended here, so ids handed out earlier stay valid.
    return std::uint32_t(soundInfo_.size() - 1);
}

// A set comes into being with its first sound, so a set without sounds is unknown here; its caller
// is answered at once instead of waiting for nothing.
void SoundMngr::LoadSounds(std::uint32_t setId, Callback onLoadComplete) {
    if (const auto set = sceneSounds_.find(setId); set != sceneSounds_.end())
        set->second->LoadSounds(std::move(onLoadComplete));
    else
        CallOnce(onLoadComplete);
}

void SoundMngr::UnloadSounds(std::uint32_t setId) {
    if (setId == GLOBAL_SET)
        throw std::logic_error("It is illegal to unload the global soiunds!!");
    if (const auto set = sceneSounds_.find(setId); set != sceneSounds_.end())
        set->second->UnloadSounds();
}

void SoundMngr::ResetLoadIndication() {
    for (const auto& [id, set] : sceneSounds_)
        set->ResetLoadIndication();
}

// The manager keeps ownership of the group; an unknown id gives null.
SoundsGroupInterface* SoundMngr::GlobalSoundsGroup(const std::string& groupId) {
    const auto group = sharedSoundsGroupMap_.find(groupId);
    return group == sharedSoundsGroupMap_.end() ? nullptr : group->second.get();
}

void SoundMngr::LoadGlobalSoundsGroup(const std::string& groupId, Callback onLoadComplete) {
    const auto set = sharedSoundsGroupVirtualSceneIdMap_.find(groupId);
    // An unknown group has nothing to load, and one in the global set is loaded with that set. In
    // both cases the callback does not wait, so it does not prove that the global sounds are
    // there.
    if (set == sharedSoundsGroupVirtualSceneIdMap_.end() || set->second == GLOBAL_SET)
        return CallOnce(onLoadComplete);
    LoadSounds(set->second, std::move(onLoadComplete));
}

void SoundMngr::UnloadGlobalSoundsGroup(const std::string& groupId) {
    const auto set = sharedSoundsGroupVirtualSceneIdMap_.find(groupId);
    // Startup groups are passed over, since UnloadSounds throws for the global set.
    if (set != sharedSoundsGroupVirtualSceneIdMap_.end() && set->second != GLOBAL_SET)
        UnloadSounds(set->second);
}

// ---- playing ----

Ref<SoundChannel> SoundMngr::PlaySound(std::uint32_t id, bool isEndlessPlay, Callback onPlayComplete,
                                       double startTimeMs) {
    if (id == NO_SOUND && setting_.isSoundOn())
        return nullptr;
    // Null when sound is off, the id is out of range or the file is not loaded. The volume is
    // looked up only for a sound that exists, so the id is in range there.
    const Ref<Sound> sound = GetSound(id);
    const Ref<SoundChannel> channel = sound ? sound->Play(startTimeMs, isEndlessPlay ? Sound::ENDLESS : 0,
                                                          GetVolume(id) * setting_.SoundVolumeScale())
                                            : nullptr;
    // Without a channel no end would ever be reported, so the callback is answered here.
    if (channel)
        channel->SetOnComplete(std::move(onPlayComplete));
    else
        CallOnce(onPlayComplete);
    return channel;
}

// A negative index picks a random sound of the feedback group, any other index that very sound.
// Without a group or a channel the callback is still answered.
Ref<SoundChannel> SoundMngr::PlayFeedbackSound(int soundIndex, Callback onSoundComplete) {
    feedbackSoundChannel_ = nullptr;
    if (feedbackSoundsGroup_)
        feedbackSoundChannel_ = soundIndex < 0 ? feedbackSoundsGroup_->PlayRandomSound()
                                               : feedbackSoundsGroup_->PlaySound(std::uint32_t(soundIndex));
    // Kept in a local because the callback may itself ask for feedback and replace the member;
    // this call must still return its own result.
    const Ref<SoundChannel> channel = feedbackSoundChannel_;
    if (channel)
        channel->SetOnComplete(std::move(onSoundComplete));
    else
        CallOnce(onSoundComplete);
    return channel;
}

void SoundMngr::StopFeedbackSound() {
    // The member is emptied before the stop, so a second call finds nothing to do.
    if (const Ref<SoundChannel> channel = std::exchange(feedbackSoundChannel_, nullptr))
        channel->Stop();
}

// The state of one PlaySounds request. The callbacks share ownership of it, which keeps it alive
// between the sounds.
struct SoundMngr::Sequence {
    std::vector<std::uint32_t> ids;
    // The pause before the sound at the same index; missing entries count as 0.
    std::vector<double> delays;
    std::string channelKey;
    Callback onComplete;
    // The next sound to play. It moves on as soon as a sound is requested, not when that sound
    // ends.
    std::size_t position = 0;
};

void SoundMngr::PlaySounds(std::vector<std::uint32_t> ids, Callback onComplete, std::vector<double> delays,
                           const std::string& channelKey) {
    // An empty list leaves the channel playing, yet its callback is still answered through
    // PlayNextOf.
    if (!ids.empty())
        StopSoundChannel(channelKey);
    PlayNextOf(
        std::make_shared<Sequence>(Sequence{std::move(ids), std::move(delays), channelKey, std::move(onComplete)}));
}

// Takes turns with PlayNowOf until the ids run out. With three ids and delays of 0 and 0.5, the
// first sound starts at once, the second 0.5 after the first has ended, and the third directly
// after the second.
void SoundMngr::PlayNextOf(const std::shared_ptr<Sequence>& sequence) {
    if (sequence->position == sequence->ids.size())
        return CallOnce(sequence->onComplete);
    const double delay = sequence->position < sequence->delays.size() ? sequence->delays[sequence->position] : 0;
    // The waiting call is bound under the channel key, so that StopSoundChannel can cancel it.
    if (delay > 0)
        CentralAnimator().DelayCall(pauses_[sequence->channelKey].Bind([this, sequence] { PlayNowOf(sequence); }),
                                    delay);
    else
        PlayNowOf(sequence);
}

void SoundMngr::PlayNowOf(const std::shared_ptr<Sequence>& sequence) {
    const Ref<SoundChannel> channel = PlaySound(sequence->ids[sequence->position++]);
    soundsPlayerChannel_ = channel;
    if (!channel) {   // what cannot be heard must not keep anybody waiting, nor call back inside the request
        CentralAnimator().DelayCall(callbacks_.Bind([this, sequence] { PlayNextOf(sequence); }), 0);
        return;
    }
    // Each sound of the sequence replaces the entry, so a stop reaches the latest one. Sequences
    // without a key leave no entry.
    if (!sequence->channelKey.empty())
        activeSoundChannels_[sequence->channelKey] = channel;
    channel->SetOnComplete(callbacks_.Bind([this, sequence] {
        soundsPlayerChannel_ = nullptr;
        PlayNextOf(sequence);
    }));
}

void SoundMngr::StopSoundChannel(const std::string& channelKey) {
    // A sequence may be between two sounds; without this release its pause would run out and start
    // the next one after the stop.
    if (!channelKey.empty())
        pauses_[channelKey].Release();
    if (const Ref<SoundChannel> channel = GetSoundChannel(channelKey))
        channel->Stop();
}

// Null for a key that has not played anything, and for the empty key, under which nothing is
// stored.
Ref<SoundChannel> SoundMngr::GetSoundChannel(const std::string& channelKey) const {
    const auto channel = activeSoundChannels_.find(channelKey);
    return channel == activeSoundChannels_.end() ? nullptr : channel->second;
}

// ---- questions ----

Ref<Sound> SoundMngr::GetSound(std::uint32_t id) const {
    // The range is tested before the id is used as an index, so an invalid id simply counts as
    // silent.
    return setting_.isSoundOn() && id < soundInfo_.size() ? assets_.Asset(soundInfo_[id].index).sound() : nullptr;
}

// True if at least one of them could be heard now; false for an empty list and whenever sound is
// off.
bool SoundMngr::IsSoundAvialable(const std::vector<std::uint32_t>& ids) const {
    return std::ranges::any_of(ids, [this](std::uint32_t id) { return GetSound(id) != nullptr; });
}

// Looks at the background music and the icon click alone. A failed load counts as ready, so a file
// that cannot be read does not hold up whoever waits for this.
bool SoundMngr::isCriticalSoundsReady() const {
    return std::ranges::all_of(std::array{BACKGROUND_MUSIC_INDEX, ICON_CLICK_INDEX}, [this](std::uint32_t id) {
        const IAsset& sound = assets_.Asset(soundInfo_[id].index);
        return sound.isLoaded() || sound.isLoadFailed();
    });
}

}   // namespace Brastel
