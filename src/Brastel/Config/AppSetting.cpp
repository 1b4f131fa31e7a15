/*
 * Holds the user's choices and the usage counters in memory and mirrors them in a key-value store.
 * The constructor checks the stored values, then either reads earlier choices or makes first ones
 * from the device's languages, and finally writes the counters for this start. Later changes go
 * through Store, which flushes after each one. SettingsObject gives a single key the same
 * treatment, by default in the same store.
 */
#include "Brastel/Config/AppSetting.h"

#include "Platform/Core/Text.h"
#include "Platform/Device/Application.h"

namespace Brastel {

namespace {

constexpr const char* STORE = "AppSetting";
constexpr double FIRST_VOLUME_SCALE = 0.6;

// Returns what the store holds afterwards, so an existing value wins over the initial one.
Value SetIfAbsent(KeyValueStore& store, std::string_view key, Value initial) {
    if (!store.Has(key))
        store.Set(key, std::move(initial));
    return store.Get(key);
}

// Called before anything is read, because the reading code converts the values without looking at
// their kind.
void CheckAll(KeyValueStore& store) {
    for (const char* key : {"isRateUsClicked", "wasSpinnerUsed", "isSoundOn", "isMusicOn", "isLightModeOn"})
        CheckStored(store, key, IsFlag);
    for (const char* key : {"gamePlayingCounter", "gameInvokationCounter", "pendingAppInstallaion", "Spinner"})
        CheckStored(store, key, IsCount);
    for (const char* key : {"soundVolumeScale", "musicVolumeScale"})
        CheckStored(store, key, IsBetween(0, 1));
    CheckStored(store, "language", &Value::isText);
}

}   // namespace

// Ordered by preference: the first preferred language in full, then its language part, then the
// system language. The full code comes first so that a configured regional variant beats the
// general language.
std::vector<std::string> AppSetting::WantedLanguages() {
    const DeviceFacts& device = Application::instance().device();
    std::vector<std::string> wanted;
    if (!device.preferredLanguages.empty()) {
        const std::string first = LowerCase(device.preferredLanguages.front());
        wanted = {first, LanguagePart(first)};
    }
    wanted.push_back(LanguagePart(device.systemLanguage));
    return wanted;
}

AppSetting::AppSetting(const AppLanguages& languages) : languages_(languages), store_(KeyValueStore::Open(STORE)) {
    CheckAll(*store_);
    isRateUsClicked_ = SetIfAbsent(*store_, "isRateUsClicked", false).AsFlag();
    wasSpinnerUsed_ = store_->Get("wasSpinnerUsed").AsFlag();
    // The language key marks a store that has been set up before; MakeFirstChoices writes it.
    if (store_->Has("language"))
        ReadChoices();
    else
        MakeFirstChoices();

    // Has to follow ReadChoices, which first saves the stored count in lastGamePlayingCounter_;
    // this line overwrites it.
    store_->Set("gamePlayingCounter", gamePlayingCounter_);
    store_->Set("gameInvokationCounter", ++gameInvokationCounter_);
    SetIfAbsent(*store_, "pendingAppInstallaion", NONE);
    store_->FlushOrReport();
}

void AppSetting::MakeFirstChoices() {
    std::vector<std::string> wishes = WantedLanguages();
    // The other preferred languages come after the system language and only by their language
    // part. The first one appears again here, which changes nothing, as its earlier entry has
    // already been tried.
    for (const std::string& further : Application::instance().device().preferredLanguages)
        wishes.push_back(LanguagePart(further));
    // Stays in force when no wish is configured: English, or the first language if there is no
    // English.
    language_ = &languages_.Language("en");
    // The first configured wish wins. IsLanguageExist has to be asked, because Language answers an
    // unknown code with a fallback and would end the search too early. For the wishes "fr-ca",
    // "fr", "en" with "en" and "fr" configured, "fr" is taken.
    for (const std::string& wanted : wishes)
        if (languages_.IsLanguageExist(wanted)) {
            language_ = &languages_.Language(wanted);
            break;
        }
    store_->Set("language", language_->language());
    store_->Set("isSoundOn", isSoundOn_);
    store_->Set("isMusicOn", isMusicOn_);
    store_->Set("soundVolumeScale", soundVolumeScale_);
    store_->Set("musicVolumeScale", musicVolumeScale_);
    store_->Set("isLightModeOn", isLightModeOn_);
}

void AppSetting::ReadChoices() {
    // Comes before the counter is read below, so that this start is counted as number 1.
    if (!store_->Has("gamePlayingCounter"))   // a store from before the starts were counted
        store_->Set("gameInvokationCounter", 0);
    // A stored code that is no longer configured gives the fallback language instead of failing.
    language_ = &languages_.Language(store_->Get("language").AsText());
    soundVolumeScale_ = SetIfAbsent(*store_, "soundVolumeScale", FIRST_VOLUME_SCALE).AsNumber();
    musicVolumeScale_ = SetIfAbsent(*store_, "musicVolumeScale", FIRST_VOLUME_SCALE).AsNumber();
    isLightModeOn_ = store_->Get("isLightModeOn").AsFlag();
    lastGamePlayingCounter_ = store_->Get("gamePlayingCounter").AsUnsigned();
    gameInvokationCounter_ = store_->Get("gameInvokationCounter").AsUnsigned();
}

const LanguageInfo& AppSetting::SwitchLanguage(const std::string& code) {
    // An empty code means the next language in the configured order, wrapping at the end.
    language_ = code.empty() ? &languages_.NextLanguage(*language_) : &languages_.Language(code);
    Store("language", language_->language());
    return *language_;
}

bool AppSetting::SwitchSoundState() {
    isSoundOn_ = !isSoundOn_;
    Store("isSoundOn", isSoundOn_);
    return isSoundOn_;
}

bool AppSetting::SwitchMusicState() {
    isMusicOn_ = !isMusicOn_;
    Store("isMusicOn", isMusicOn_);
    return isMusicOn_;
}

bool AppSetting::SwitchLightModeState() {
    isLightModeOn_ = !isLightModeOn_;
    Store("isLightModeOn", isLightModeOn_);
    return isLightModeOn_;
}

void AppSetting::SetSoundVolumeScale(double scale) {
    soundVolumeScale_ = scale;
    Store("soundVolumeScale", scale);
}

void AppSetting::SetMusicVolumeScale(double scale) {
    musicVolumeScale_ = scale;
    Store("musicVolumeScale", scale);
    // Called after the member and the store have the new scale, so a listener that reads either
    // sees the new value. Having no listener is allowed.
    if (onMusicVolumeChanged_)
        onMusicVolumeChanged_();
}

void AppSetting::IncPlayingCounter() {
    Store("gamePlayingCounter", ++gamePlayingCounter_);
}

void AppSetting::rateUsButtonClicked() {
    // exchange returns the old flag, so only the first click writes to the store.
    if (!std::exchange(isRateUsClicked_, true))
        Store("isRateUsClicked", true);
}

void AppSetting::MarkSpinnerUsed() {
    if (!std::exchange(wasSpinnerUsed_, true))
        Store("wasSpinnerUsed", true);
}

// Flushes with each change, so a choice does not wait for a later save.
void AppSetting::Store(std::string_view key, Value value) {
    store_->Set(key, std::move(value));
    store_->FlushOrReport();
}

// A null store stands for the one that AppSetting uses, so the key must not clash with the names
// used there.
SettingsObject::SettingsObject(std::string key, Value initial, Ref<KeyValueStore> store)
    : key_(std::move(key)), store_(store ? std::move(store) : KeyValueStore::Open(STORE)) {
    // An initial value of none accepts any stored kind. Otherwise flag, number and text must all
    // agree: a stored number fails against an initial flag.
    Checked([&](const Value& stored) {
        return initial.isNone() || (stored.isFlag() == initial.isFlag() && stored.isNumber() == initial.isNumber() &&
                                    stored.isText() == initial.isText());
    });
    // Writes the initial value only for a missing key, so an earlier choice survives the next
    // start.
    if (!store_->Has(key_))
        SetValue(std::move(initial));
}

void SettingsObject::SetValue(Value value) {
    store_->Set(key_, std::move(value));
    store_->FlushOrReport();
}

}   // namespace Brastel
