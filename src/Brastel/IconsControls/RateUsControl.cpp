/*
 * Chooses at construction how the icon is pressed: under the gate a
 * ParentControlButtonClickTracker runs Held, otherwise a ButtonClickTracker runs Tapped. Both mark
 * the button as clicked in the settings and report it; Tapped tries the rating dialog before the
 * store page, while Held goes straight to the page.
 */
#include "Brastel/IconsControls/RateUsControl.h"

#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/IconsControls/ParentControlButtonClickTracker.h"
#include "Brastel/SceneInfra/Dialogs/ParentsControl.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Platform/Services/Services.h"

namespace Brastel {
namespace {

// A free function, because the constructor needs the answer while the base class is not yet built.
// A scene without a gate counts as unguarded.
bool isGuarded(const Scene& scene) {
    const ParentsControl* gate = scene.gameInfo().parentsControl();
    return gate && gate->IsRateUsControlled();
}

}   // namespace

RateUsControl::RateUsControl(const XmlElement& xml, Scene& scene)
    : NewResizedIconControl(xml, scene,
                            isGuarded(scene) ? std::make_unique<ParentControlButtonClickTracker>([this] { Held(); })
                                             : std::make_unique<ButtonClickTracker>([this] { Tapped(); }),
                            0.9, 1.1),
      isBreathing_(xml.Text("is_animation_enabled") != "false") {
    if (isGuarded(scene))
        scene.SetAttributes(Scene::ATTRIBUTE_PARENTS_CONTROL_REQUIRED);
    if (const OperatingSystemInfo* platform = scene.gameInfo().appOperatingSystemInfo())
        storePage_ = platform->appSite;
}

// The base asks this in AddSceneObject, so a click stops the breathing only when the icon is next
// added.
bool RateUsControl::isAnimationEnabled() const {
    return isBreathing_ && !scene().gameInfo().setting().isRateUsClicked();
}

void RateUsControl::Tapped() const {
    scene().gameInfo().setting().rateUsButtonClicked();
    ReportButton("rate_us");
    GameUtils* utils = GameUtils::instance();
    if (!utils || !utils->ShowRateUsDialog())
        OpenStorePage();
}

void RateUsControl::Held() const {
    scene().gameInfo().setting().rateUsButtonClicked();
    scene().gameInfo().soundMngr().PlayClickSound();
    ReportButton("rate_us");
    OpenStorePage();
}

void RateUsControl::OpenStorePage() const {
    // No service, no page or an empty address ends quietly; only a failed Open is logged.
    Links* links = Services::instance().links.get();
    if (links && storePage_ && !storePage_->empty() && !links->Open(*storePage_))
        FirebaseWrapper::LogError("RateUs", "The store page does not open");
}

}   // namespace Brastel
