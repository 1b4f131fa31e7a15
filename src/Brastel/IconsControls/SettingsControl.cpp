/*
 * Gives the base button an action that reports the tap and asks the scene for its popup at that
 * moment, not at construction.
 */
#include "Brastel/IconsControls/SettingsControl.h"

#include "Brastel/SceneInfra/Dialogs/SettingsDialog.h"
#include "Brastel/SceneInterface/Scene.h"

namespace Brastel {

SettingsControl::SettingsControl(const XmlElement& xml, Scene& scene)
    : SimpleButtonControl(
          xml,
          [this, &scene] {
              ReportButton("settings");
              if (SettingsDialog* popup = scene.SettingsPopup())
                  popup->ShowDialog();
          },
          scene) {}

}   // namespace Brastel
