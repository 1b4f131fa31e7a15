#pragma once

#include "Brastel/Config/AppLanguages.h"
#include "Brastel/Config/StoredValues.h"
#include "Platform/Device/KeyValueStore.h"

#include <cstdint>
#include <functional>
#include <string>
#include <vector>

namespace Brastel {

/// What the family has chosen, kept between starts: language, sound, music, light.
///
/// Every change is on disk when its operation returns. The store "AppSetting" is also where other parts of the app keep
/// single values of their own, see SettingsObject.
class AppSetting {
public:
    /// Chooses the language on the first start, and counts this start.
    explicit AppSetting(const AppLanguages& languages);

    /// The device's wishes from the closest to the broadest: "pt-br", "pt", then the language of its menus.
    static std::vector<std::string> WantedLanguages();

    const LanguageInfo& language() const { return *language_; }
    const LanguageInfo& SwitchLanguage(const std::string& code = "");   // without a code: the next one

    bool isSoundOn() const { return isSoundOn_; }   // on at every start, whatever was chosen before
    bool isMusicOn() const { return isMusicOn_; }
    bool isLightModeOn() const { return isLightModeOn_; }
    bool SwitchSoundState();   // each gives the new state
    bool SwitchMusicState();
    bool SwitchLightModeState();

    double SoundVolumeScale() const { return soundVolumeScale_; }
    void SetSoundVolumeScale(double scale);
    double MusicVolumeScale() const { return musicVolumeScale_; }
    void SetMusicVolumeScale(double scale);
    /// Who turns the running music up or down when its scale changes.
    void SetOnMusicVolumeChanged(std::function<void()> call) { onMusicVolumeChanged_ = std::move(call); }

    void IncPlayingCounter();
    std::uint32_t lastGamePlayingCounter() const { return lastGamePlayingCounter_; }   // of the run before this one
    std::uint32_t gameInvokationCounter() const { return gameInvokationCounter_; }     // starts, this one included
    bool isRateUsClicked() const { return isRateUsClicked_; }
    void rateUsButtonClicked();
    bool WasSpinnerUsed() const { return wasSpinnerUsed_; }
    void MarkSpinnerUsed();

    KeyValueStore& appSettingObject() const { return *store_; }

private:
    void MakeFirstChoices();
    void ReadChoices();
    void Store(std::string_view key, Value value);

    const AppLanguages& languages_;
    const LanguageInfo* language_ = nullptr;
    bool isSoundOn_ = true;
    bool isMusicOn_ = true;
    double soundVolumeScale_ = 0.6;
    double musicVolumeScale_ = 0.6;
    bool isLightModeOn_ = false;
    Ref<KeyValueStore> store_;
    std::uint32_t lastGamePlayingCounter_ = 0;
    std::uint32_t gamePlayingCounter_ = 0;
    std::uint32_t gameInvokationCounter_ = 0;
    bool isRateUsClicked_ = false;
    bool wasSpinnerUsed_ = false;
    std::function<void()> onMusicVolumeChanged_;
};

/// One value of a store, with what it is before anybody has set it.
///
///     SettingsObject spins{"Spinner", 1};
///     spins.SetValue(spins.value().AsUnsigned() + 1);     // on disk when it returns
///
/// Several of them may share a key: they then share its value.
class SettingsObject {
public:
    /// Without a store: "AppSetting". A stored value of another kind than `initial` counts as absent.
    explicit SettingsObject(std::string key, Value initial = {}, Ref<KeyValueStore> store = nullptr);

    const Value& value() const { return store_->Get(key_); }
    const Value& Checked(const ValueCheck& isSound) { return CheckStored(*store_, key_, isSound); }
    void SetValue(Value value);

private:
    std::string key_;
    Ref<KeyValueStore> store_;
};

}   // namespace Brastel
