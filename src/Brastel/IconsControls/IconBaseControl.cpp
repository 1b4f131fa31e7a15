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
    if (!shown || !shown->stage() || !shown->visible() || !shown->touchable())
        return std::nullopt;
    return shown->StageBounds();
}

void IconBaseControl::ReportButton(const char* id) const {
    scene_.gameInfo().ReportEventWithParam("button", id);
}

void IconBaseControl::LeaveScene(const Callback& switchScene) const {
    const GameBase& game = scene_.game();
    scene_.RemoveEventsListners();
    Guarded("scene switch", switchScene);
    if (game.CurrentScene() == &scene_ && !game.isSwitchPending())
        scene_.AddEventsListners();
}

}   // namespace Brastel
