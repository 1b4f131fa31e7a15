/*
 * Turns each button of the popup into either "go on" or "open this small game". The constructor
 * gives all objects one handler, which passes the tapped name to Tapped; there "play" closes the
 * popup and calls the owner after a pause, and a name with an activity id loads the activity
 * scene. Other names are only reported.
 */
#include "Brastel/SceneInfra/Dialogs/ActivitySelectionDialog.h"

#include "Brastel/GameInterface/GameBase.h"
#include "Platform/Device/Application.h"

namespace Brastel {
namespace {

constexpr double PAUSE_BEFORE_PLAY = 0.5;   // seconds

}   // namespace

ActivitySelectionDialog::ActivitySelectionDialog(const XmlElement& xml, GameBase& game,
                                                 std::uint32_t activitySceneIndex)
    : game_(game), activitySceneIndex_(activitySceneIndex), dialog_(xml, {.closesOnOutsideTap = false}) {
    for (const XmlElement& object : xml.Children("object")) {
        const std::string name = object.Text("name");
        handlers_[name] = [this](DisplayObject& tapped) { Tapped(tapped.name()); };
        if (object.Has("activity_id"))
            activityIds_[name] = object.Text("activity_id");
    }
}

void ActivitySelectionDialog::ShowDialog(Callback onPlay) {
    // A call while the popup shows is dropped along with its callback, so the first onPlay stays.
    if (dialog_.IsActive())
        return;
    onPlay_ = std::move(onPlay);
    dialog_.Init(handlers_);
    dialog_.ShowDialog();
}

void ActivitySelectionDialog::Tapped(const std::string& name) {
    game_.gameInfo().ReportEventWithParam("activity_selection_popup", name);
    if (name == "play") {
        dialog_.CloseDialog();
        // The exchange empties the member, so the callback of this show cannot be called again by
        // a later tap.
        CentralAnimator().DelayCall(std::exchange(onPlay_, nullptr), PAUSE_BEFORE_PLAY);
    } else if (const auto activity = activityIds_.find(name); activity != activityIds_.end()) {
        Globals& globals = game_.gameInfo().globals();
        // The id is set only around LoadScene, so whatever needs it must read it during that call.
        globals.Set(GlobalVariables::SELECTED_ACTIVITY_ID, activity->second);
        game_.LoadScene(activitySceneIndex_, true);
        globals.Remove(GlobalVariables::SELECTED_ACTIVITY_ID);
    }
}

}   // namespace Brastel
