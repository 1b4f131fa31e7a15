/*
 * Defines three on/off buttons that differ in what a tap does and in which setting picks their
 * face. IsOnIconVisible reads the setting each time, and no button keeps a copy that could go
 * stale.
 */
#include "Brastel/IconsControls/SwitchControls.h"

#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/SceneInterface/Scene.h"

namespace Brastel {

MusicControl::MusicControl(const XmlElement& xml, Scene& scene)
    : OnOffButtonControl(
          xml,
          [this, &context = scene.gameInfo()] {
              ReportButton("music");
              // The setting is switched first, and the state it returns is handed to the music
              // manager, so both agree.
              context.musicMngr().UpdateMusicState(context.setting().SwitchMusicState());
          },
          scene) {}

bool MusicControl::IsOnIconVisible() const {
    return scene().gameInfo().setting().isMusicOn();
}

SoundControl::SoundControl(const XmlElement& xml, Scene& scene)
    : OnOffButtonControl(
          xml,
          [this, &game = scene.game()] {
              ReportButton("sound");
              // Nothing is switched here; the handling is left to the game.
              game.SoundStateChanged();
          },
          scene) {}

bool SoundControl::IsOnIconVisible() const {
    return scene().gameInfo().setting().isSoundOn();
}

LightModeControl::LightModeControl(const XmlElement& xml, Scene& scene)
    : OnOffButtonControl(
          xml,
          [&scene] {
              // The returned state is the new one, so the event names the mode switched to, and
              // the background is updated only after the change.
              const bool isDay = scene.gameInfo().setting().SwitchLightModeState();
              scene.gameInfo().ReportEventWithProperties("button_light_mode",
                                                         Value::Record({{"mode", isDay ? "day" : "night"}}));
              scene.UpdateBackgroundVisibility();
          },
          scene) {}

bool LightModeControl::IsOnIconVisible() const {
    return scene().gameInfo().setting().isLightModeOn();
}

}   // namespace Brastel
