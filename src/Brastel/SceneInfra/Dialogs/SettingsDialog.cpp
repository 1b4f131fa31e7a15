/*
 * Runs the settings popup, in which music and sound have both a switch and a slider for the same
 * setting. Volume keeps the two in step: a slider drawn to the bottom switches off and updates the
 * button, and a tap on the switch comes through Tapped to move the slider. The controls and both
 * Volumes live as long as the dialog object, while icons and sliders are added in Fill each time
 * it opens and removed in Leave.
 */
#include "Brastel/SceneInfra/Dialogs/SettingsDialog.h"

#include "Brastel/Controls/Slider.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/IconsControls/RateUsControl.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Brastel/Utils/Utils.h"

namespace Brastel {
namespace {

constexpr double SOFTEST = 0.06;   // a slider below it looks as if it were at 0

/// How the settings speak of one of the two volumes.
struct VolumeSetting {
    // Pointers to members let one class serve music and sound alike.
    bool (AppSetting::*isOn)() const;
    bool (AppSetting::*Switch)();
    double (AppSetting::*scale)() const;
    void (AppSetting::*SetScale)(double);
};
constexpr VolumeSetting MUSIC{&AppSetting::isMusicOn, &AppSetting::SwitchMusicState, &AppSetting::MusicVolumeScale,
                              &AppSetting::SetMusicVolumeScale};
constexpr VolumeSetting SOUND{&AppSetting::isSoundOn, &AppSetting::SwitchSoundState, &AppSetting::SoundVolumeScale,
                              &AppSetting::SetSoundVolumeScale};

}   // namespace

// Ties one slider to an on/off state and a scale that are stored apart, so that switching off does
// not lose the volume.
class SettingsDialog::Volume {
public:
    // The cast gives null for a missing button as well as for a control of another kind.
    Volume(const VolumeSetting& volume, AppSetting& setting, IconBaseControl* button)
        : volume_(volume), setting_(setting), button_(dynamic_cast<OnOffButtonControl*>(button)) {}

    std::function<void(bool isOn)> onSwitched;   // by the slider
    Slider::OnSlide onSlide;                     // while it is on

    Ref<Slider> MakeSlider(const Dialog& popup) {
        slider_ = Create<Slider>(
            popup.GetTexture("volume_line"), popup.GetTexture("volume_dot"), [this](double value) { Store(value); },
            [this](double value) { Slide(value); });
        ShowSetting();
        return slider_;
    }
    void ShowSetting() {
        // Off shows as 0 while the scale is kept: at 0.7 the slider drops to 0 and returns to 0.7
        // when switched on again.
        if (slider_)
            slider_->SetValue(isOn() ? (setting_.*volume_.scale)() : 0);
    }
    void RemoveSlider() { slider_ = nullptr; }

private:
    bool isOn() const { return (setting_.*volume_.isOn)(); }

    void Slide(double value) {
        const bool isWanted = value >= SOFTEST;
        // Switch flips the state instead of setting it, so it may be called only when the slider
        // crosses the limit. Going from 0.5 to 0.05 switches off once and reports no volume; back
        // at 0.06 it switches on and onSlide hears 0.06.
        if (isWanted != isOn()) {
            (setting_.*volume_.Switch)();
            if (onSwitched)
                onSwitched(isWanted);
            if (button_)
                button_->UpdateImagesState();
        }
        if (isWanted && onSlide)
            onSlide(value);
    }
    void Store(double value) {
        // The bottom position is not stored, so the last audible scale survives.
        if (isOn())
            (setting_.*volume_.SetScale)(value);
    }

    // Only a reference is kept, so what is passed in has to outlive this object; MUSIC and SOUND
    // are constants of the file.
    const VolumeSetting& volume_;
    AppSetting& setting_;
    OnOffButtonControl* button_;   // null: there is none
    Ref<Slider> slider_;
};

SettingsDialog::SettingsDialog(const XmlElement& xml, Scene& scene)
    : scene_(scene), dialog_(Utils::ForThisPlatform(xml)) {
    for (const XmlElement& object : xml.Children("object")) {
        const std::string name = object.Text("name");
        if (name == "music")
            controls_[name] = std::make_unique<MusicControl>(object, scene);
        else if (name == "sound")
            controls_[name] = std::make_unique<SoundControl>(object, scene);
        else if (name == "rate_us")
            controls_[name] = std::make_unique<RateUsControl>(object, scene);
    }
    AppSetting& setting = scene.gameInfo().setting();
    MusicMngr& music = scene.gameInfo().musicMngr();
    music_ = std::make_unique<Volume>(MUSIC, setting, controls_["music"].get());
    music_->onSwitched = [&music](bool isOn) { music.UpdateMusicState(isOn); };
    music_->onSlide = [&music](double volume) { music.RefreshVolume(volume); };
    sound_ = std::make_unique<Volume>(SOUND, setting, controls_["sound"].get());
    // Looking up "music" or "sound" above adds an empty entry where the popup has no such switch.
    // These have to go, since Fill and Leave use each control without a check.
    std::erase_if(controls_, [](const auto& control) { return !control.second; });
    dialog_.Centralize();
}

SettingsDialog::~SettingsDialog() = default;

void SettingsDialog::ShowDialog() {
    dialog_.ShowDialog({.onClose = [this] { Leave(); },
                        .onSweptOff = [this] { Leave(); },
                        .onPictures = [this] { Fill(); },
                        .onLoaded =
                            [this] {
                                // It breathes about its middle.
                                const auto rating = dialog_.DialogPositioner().GetObjectAtPosition("rate_us");
                                if (rating)
                                    rating->AlignPivot(0.5, 0.5);
                            }});
}

/// The switches listen before the popup does: when it hears of a tap, the setting has changed.
void SettingsDialog::Fill() {
    Dialog::Objects objects{{"music_slider", music_->MakeSlider(dialog_)},
                            {"sound_slider", sound_->MakeSlider(dialog_)}};
    for (const auto& [name, control] : controls_) {
        // Leave undoes these two steps in the opposite order, listeners first, so each opening
        // starts afresh.
        control->AddSceneObject();
        control->AddEventsListners();
        control->icon()->AlignPivot(0, 0);
        objects[name] = control->icon();
    }
    dialog_.Init({}, std::move(objects), {}, [this](DisplayObject& tapped) { Tapped(tapped.name()); });
}

void SettingsDialog::Tapped(const std::string& name) {
    // The tap has flipped the setting already; the slider only follows, to 0 or back to the stored
    // scale.
    if (name == "music")
        music_->ShowSetting();
    else if (name == "sound")
        sound_->ShowSetting();
    else if (name == "spins_and_coins_shop" && GameUtils::instance())
        GameUtils::instance()->ShowSpinsAndCoinsShop();
}

void SettingsDialog::Leave() {
    for (const auto& [name, control] : controls_) {
        control->RemoveEventsListners();
        control->RemoveSceneObject();
    }
    for (const char* name : {"music", "sound"})   // the scene may have such switches of its own
        if (auto* const own = dynamic_cast<OnOffButtonControl*>(scene_.GetControl(name)))
            own->UpdateImagesState();
    // Without its slider a Volume ignores ShowSetting until Fill makes a new one.
    music_->RemoveSlider();
    sound_->RemoveSlider();
    dialog_.DisplayObjectsDictionary().clear();   // they hold the atlas
}

}   // namespace Brastel
