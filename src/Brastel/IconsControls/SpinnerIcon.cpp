/*
 * Shows a button with a count in its corner instead of the base's plain image, and loads the
 * wheel's scene when tapped. AddSceneObject builds counter_, which tap_ tracks; a tap goes through
 * the inherited ButtonClicked to OpenWheel. counter_ is null before that and when the atlas is
 * missing, so the other methods check it.
 */
#include "Brastel/IconsControls/SpinnerIcon.h"

#include "Brastel/Controls/FreeSpin.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Brastel/Scenes/Doors.h"

#include <stdexcept>

namespace Brastel {
namespace {

// The key of the stored count; it differs from the activity's name only in its capital letter.
constexpr const char* SPINS = "Spinner";
constexpr const char* SPINNER = "spinner";   // the activity
// The count a player starts with when none is stored.
constexpr std::uint32_t FIRST_SPINS = 2;

// Null when there is no map of activities as well as when the map has no wheel.
const SelectedActivityInfo* WheelOf(const GameBase& game) {
    const auto* const activities = game.gameInfo().globals().Get<ActivitiesDictionary*>(GlobalVariables::ACTIVITES_MAP);
    return activities && activities->contains(SPINNER) ? &activities->at(SPINNER) : nullptr;
}

}   // namespace

SpinnerIcon::SpinnerIcon(const XmlElement& xml, Scene& scene)
    : SimpleButtonControl(
          xml, [this] { OpenWheel(); }, scene),
      atlasId_(xml.Text("spritesheet_id")) {}

bool SpinnerIcon::isVisible() const {
    const SelectedActivityInfo* const wheel = WheelOf(scene().game());
    return !wheel || IsDoorOpen(scene().game(), wheel->sceneId, SPINNER);
}

void SpinnerIcon::AddSceneObject() {
    RemoveSceneObject();
    const TextureAtlas* const atlas = scene().Atlas(atlasId_);
    if (!atlas)
        return;   // it could not be read, which was reported then
    // Both faces get the same texture, so selecting the button would not change its look.
    counter_ = Create<ToggleButtonCounter>(SPINS, picture().texture(), picture().texture(), FIRST_SPINS, *atlas);
    picture().dimensions.InitDisplayObjectDims(*counter_);
    scene().stage().AddChild(counter_);
    GiveOldSpin();
    Refresh();
}

void SpinnerIcon::Refresh() {
    if (counter_)
        counter_->RefreshCounter();
}

void SpinnerIcon::AddEventsListners() {
    if (counter_)
        tap_.StartTracking(counter_);
}

void SpinnerIcon::OpenWheel() const {
    LeaveScene("spinner", [](GameBase& game) {
        const SelectedActivityInfo* const wheel = WheelOf(game);
        if (!wheel)
            throw std::logic_error("There is no prize wheel among the activities");
        // Set before the load, so that the choice is already in place while the scene comes up.
        game.gameInfo().globals().Set(GlobalVariables::SELECTED_ACTIVITY_ID, std::string(SPINNER));
        game.LoadScene(wheel->sceneId, true);
        game.gameInfo().ShowInterstitialAd();
    });
}

void SpinnerIcon::RemoveSceneObject() {
    if (const Ref<ToggleButtonCounter> counter = std::exchange(counter_, nullptr))
        counter->RemoveFromParent();
}

}   // namespace Brastel
