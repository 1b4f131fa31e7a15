/*
 * Holds what the controls have in common: size and place queries that throw unless a kind
 * overrides them, the area where a control can be tapped, and the way to another scene.
 */
#include "Brastel/IconsControls/IconBaseControl.h"

#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Platform/Core/Errors.h"

#include <stdexcept>

namespace Brastel {
namespace {

[[noreturn]] void NotSupported() {
    throw std::logic_error("This function should be implemented in derived class");
}

}   // namespace

std::uint32_t IconBaseControl::width() const {
    NotSupported();
}
std::uint32_t IconBaseControl::height() const {
    NotSupported();
}
std::uint32_t IconBaseControl::x() const {
    NotSupported();
}
std::uint32_t IconBaseControl::y() const {
    NotSupported();
}
void IconBaseControl::UpdateY(std::uint32_t) {
    NotSupported();
}

std::optional<Rectangle> IconBaseControl::Place() const {
    const Ref<DisplayObject> shown = icon();
    // A control that is off the stage, hidden or not touchable has no place, so callers get
    // nullopt instead of bounds that no tap would reach.
    if (!shown || !shown->stage() || !shown->visible() || !shown->touchable())
        return std::nullopt;
    return shown->StageBounds();
}

void IconBaseControl::ReportButton(const std::string& id) const {
    scene_.gameInfo().ReportEventWithParam("button", id);
}

void IconBaseControl::LeaveScene(const std::string& id, const std::function<void(GameBase&)>& leave) const {
    GameBase& game = scene_.game();
    scene_.RemoveEventsListners();
    ReportButton(id);
    Guarded("scene switch", [&] { leave(game); });
    // Listening resumes only if this scene is still the current one and no switch is pending;
    // while another scene loads, the listeners stay off.
    if (game.CurrentScene() == &scene_ && !game.isSwitchPending())
        scene_.AddEventsListners();
}

}   // namespace Brastel
