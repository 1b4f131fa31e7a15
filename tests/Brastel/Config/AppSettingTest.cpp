/*
 * Checks which settings a start of the app finds, chooses and leaves behind. Phone provides the
 * device and its storage, AppSetting reads the store named "AppSetting" when it is made, and
 * Restart() shows what has reached the disk. SettingsObject is tested on the same ground, as a
 * single value under a key.
 */
#include "Brastel/Config/AppSetting.h"

#include "Brastel/Assets/Assets.h"
#include "tests/Brastel/Phone.h"

#include <gtest/gtest.h>

using namespace Brastel;

namespace {

struct SevenLanguages {
    // The assets must stay declared before the languages, whose constructor takes them: members
    // are initialised in the order of declaration.
    Assets assets{"assets/en", "assets/global"};
    AppLanguages languages{XmlElement::Parse(R"(<languages>
        <language name="en" path="en" file="en.png"/><language name="DE" path="de" file="de.png"/>
        <language name="es" path="es" file="es.png"/><language name="fr" path="fr" file="fr.png"/>
        <language name="nl" path="nl" file="nl.png"/><language name="pt" path="pt" file="pt.png"/>
        <language name="ru" path="ru" file="ru.png"/></languages>)"),
                           assets, "assets"};
};

}   // namespace

TEST(AppSetting, TheFirstStartSpeaksTheLanguageOfTheDevice) {
    // The preferred languages are tried in order, by the part before the region and in any case,
    // then the language of the system, and at last the first one configured. So "ja-JP" is passed
    // over, "de_AT" of the system gives "de", and with "ja" there as well the choice is "en".
    const struct {
        std::vector<std::string> preferred;
        std::string system;
        std::string chosen;
    } CASES[] = {
        {{"pt-BR", "de"}, "en", "pt"}, {{"DE"}, "en", "de"}, {{"ja-JP"}, "de_AT", "de"},
        {{"ja-JP"}, "ja", "en"},       {{}, "fr", "fr"},     {{"ja-JP", "pt-BR", "de"}, "ja", "pt"},
    };
    for (const auto& [preferred, system, chosen] : CASES) {
        DeviceFacts facts;
        facts.preferredLanguages = preferred;
        facts.systemLanguage = system;
        Phone phone(facts);
        const SevenLanguages seven;
        EXPECT_EQ(AppSetting(seven.languages).language().language(), chosen) << system;
        // The choice is stored at once, in the spelling that language() returns, so the next start
        // need not ask the device.
        EXPECT_EQ(KeyValueStore::Open("AppSetting")->Get("language"), Value(chosen));
    }
}

TEST(AppSetting, AStoredValueThatMakesNoSenseCountsAsAbsent) {
    Phone phone;
    const SevenLanguages seven;
    const Ref<KeyValueStore> store = KeyValueStore::Open("AppSetting");
    store->Set("language", "de");
    store->Set("soundVolumeScale", 1e9);
    store->Set("gamePlayingCounter", 2);
    // The text is no number, so the count begins at 0 and this start makes it 1. The volume 1e9
    // likewise gives way to the default 0.6.
    store->Set("gameInvokationCounter", "many");
    store->Set("lastVisit", Value::List());
    const AppSetting setting(seven.languages);
    EXPECT_EQ(setting.language().language(), "de") << "what is sound stays";
    EXPECT_EQ(setting.SoundVolumeScale(), 0.6);
    EXPECT_EQ(setting.gameInvokationCounter(), 1u);
    EXPECT_EQ(SettingsObject("lastVisit", 7).value(), Value(7));

    // A file name must not lead out of its folder: by a step up at the beginning, from the root,
    // or by climbing higher than it went down. The number 3 is no name at all.
    for (const Value& name : {Value("../x.png"), Value("/x.png"), Value("a/../../x.png"), Value(3)}) {
        store->Set("picture", name);
        EXPECT_TRUE(SettingsObject("picture").Checked(IsFileName).isNone()) << name.ToJson();
        EXPECT_FALSE(store->Has("picture")) << "so it is reported once";
    }
}

TEST(AppSetting, TheNextStartKeepsWhatWasChosenButSoundsAreOn) {
    Phone phone;
    const SevenLanguages seven;
    {
        AppSetting first(seven.languages);
        EXPECT_EQ(first.gameInvokationCounter(), 1u);
        EXPECT_EQ(first.SwitchLanguage("ru").path(), "assets/ru");
        EXPECT_FALSE(first.SwitchSoundState());
        first.SwitchLightModeState();
        first.SetMusicVolumeScale(0.25);
        first.IncPlayingCounter();
        first.IncPlayingCounter();
        first.rateUsButtonClicked();
    }
    phone.Restart();

    AppSetting second(seven.languages);
    EXPECT_EQ(second.gameInvokationCounter(), 2u);
    EXPECT_EQ(second.lastGamePlayingCounter(), 2u);
    // The sound was switched off before the restart, yet a new start turns it on. The light mode,
    // the volume, the counters and the language come back as they were left.
    EXPECT_TRUE(second.isSoundOn());
    EXPECT_TRUE(second.isLightModeOn());
    EXPECT_TRUE(second.isRateUsClicked());
    EXPECT_FALSE(second.WasSpinnerUsed());
    EXPECT_EQ(second.MusicVolumeScale(), 0.25);
    EXPECT_EQ(second.SoundVolumeScale(), 0.6);
    EXPECT_EQ(second.language().language(), "ru");
    EXPECT_EQ(second.SwitchLanguage().language(), "en") << "after the last comes the first";
}

TEST(AppSetting, AnOldStoreIsTakenOver) {
    Phone phone;
    const SevenLanguages seven;
    const Ref<KeyValueStore> old = KeyValueStore::Open("AppSetting");
    old->Set("language", "xx");
    old->Set("gameInvokationCounter", 40);
    // The unknown language gives way to the first one for this run only, without being
    // overwritten. The old count of 40 is not carried on, and this start is number 1.
    const AppSetting setting(seven.languages);
    EXPECT_EQ(setting.language().language(), "en");
    EXPECT_EQ(old->Get("language"), Value("xx")) << "it may be configured again one day";
    EXPECT_EQ(setting.gameInvokationCounter(), 1u);
}

TEST(SettingsObject, ThoseOfOneKeyShareItsValue) {
    Phone phone;
    const SettingsObject none("Spinner");
    // The object above has already settled the value of this key as none, so the default 3 comes
    // too late. Setting it through one object shows in the other.
    SettingsObject spins("Spinner", 3);
    EXPECT_TRUE(spins.value().isNone()) << "a stored none is a value too";
    spins.SetValue(5);
    EXPECT_EQ(none.value(), Value(5));
    phone.Restart();
    EXPECT_EQ(SettingsObject("Spinner", 1).value(), Value(5)) << "it was on disk";
}
