/*
 * Turns a tap into a return to the scene before, either at once or when the exit dialog calls
 * back.
 */
#include "Brastel/IconsControls/BackControl.h"

#include "Brastel/Controls/ExitDialog.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/SceneInterface/Scene.h"

namespace Brastel {

BackControl::BackControl(const XmlElement& xml, Scene& scene)
    : SimpleButtonControl(
          xml,
          [this, asksFirst = xml.Flag("showExitDialog")] {
              asksFirst ? ExitDialog::Show([this] { GoBack(); }) : GoBack();
          },
          scene) {}

void BackControl::GoBack() const {
    // LeaveScene has already reported the button "back" when this runs, so the exit event comes
    // second and the switch last.
    LeaveScene("back", [this](GameBase& game) {
        scene().gameInfo().ReportEventWithParam("exit_without_completion", scene().analyticsReportName());
        game.LoadPreviousScene();
    });
}

}   // namespace Brastel
