#pragma once

#include "Brastel/IconsControls/SwitchControls.h"
#include "Brastel/SceneInfra/Dialogs/Dialog.h"

#include <map>
#include <memory>
#include <string>

namespace Brastel {

class Scene;
class Slider;

/// Music and sounds: on or off, loud or soft; and the ways to the shop and to a rating.
///
///     <settings_dialog spritesheet_path="spritesheets/settings" mode="relative" width="768" height="1280">
///         <object name="board" … />
///         <object name="music" spritesheet_id="home" on_name="music_on" off_name="music_off" … />
///         <object name="music_slider" … />                the same for "sound" and "sound_slider"
///         <object name="spins_and_coins_shop" … />
///         <object name="rate_us" … />
///     </settings_dialog>
///
/// The atlas also holds "volume_line" and "volume_dot". A tap beside everything closes it.
class SettingsDialog {
public:
    SettingsDialog(const XmlElement& xml, Scene& scene);
    ~SettingsDialog();

    void ShowDialog();   // ignored while it shows

private:
    /// A switch and its slider. At 0 it is switched off, and the volume from before stays in store.
    class Volume;

    void Fill();
    void Tapped(const std::string& name);
    void Leave();

    Scene& scene_;
    Dialog dialog_;
    std::map<std::string, std::unique_ptr<IconBaseControl>> controls_;   // by place
    std::unique_ptr<Volume> music_;
    std::unique_ptr<Volume> sound_;
};

}   // namespace Brastel
