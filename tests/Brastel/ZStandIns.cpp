/*
 * Supplies small definitions of GameUtils and IconsControls, each group compiled only where
 * __has_include does not find the real implementation. With both present, the linker would meet
 * the same functions twice. They keep callers going: callbacks are still called, and the rest does
 * nothing.
 */
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/IconsControls/IconsControls.h"
#include "Brastel/SceneInterface/Scene.h"
#if !__has_include("Brastel/GameInterface/GameUtils.cpp")
#include "Brastel/Animation/AnimationActivities.h"
#include "Brastel/Animation/AnimationInterface.h"
#include "Brastel/Animation/FireworkAnimation.h"
#include "Brastel/Animation/ParticleAnimator.h"
#include "Brastel/Popups/RateUsDialog.h"
#include "Brastel/SceneInfra/ActivitySelectionDialog.h"
#include "Brastel/SceneInfra/ClipGroup.h"
#include "Brastel/SceneInfra/SkeldaSprite.h"
#include "Brastel/SceneInfra/SoundsGroup.h"
#include "Brastel/SceneInfra/WatchVideoFeedbackPopup.h"
namespace Brastel {
// Even an empty definition makes the type complete, which deleting an object through
// std::unique_ptr requires.
class ActivityPayPopup {};
class TestUtils {};
GameUtils::GameUtils(const XmlElement& s, GameInfo& g, GameBase& b, std::uint32_t) : gameInfo_(g), game_(b) {
    instance_ = this;
    if (s.HasChild("loading_animation"))
        loadingScreen_ = std::make_unique<LoadingScreen>(s.Child("loading_animation"));
}
GameUtils::~GameUtils() {
    instance_ = nullptr;
}
void GameUtils::Load(Callback c) {
    // The result of loading is ignored, so a broken atlas does not stop the caller. Without a
    // loading screen the callback runs before Load returns.
    if (loadingScreen_)
        loadingScreen_->atlas().Load([c](bool) mutable { CallOnce(c); });
    else
        CallOnce(c);
}
void GameUtils::AddLoadingAnimation() {}
void GameUtils::RemoveLoadingAnimation() {}
void GameUtils::RemoveBitmapOverlay() {}
void GameUtils::StopActivity() {}
bool GameUtils::CheckAndPlayBonus(Callback c, const std::string&) {
    CallOnce(c);
    return false;
}
}   // namespace Brastel
#endif
#if !__has_include("Brastel/IconsControls/IconsControls.cpp")
namespace Brastel {
IconsControls::IconsControls(const XmlElement&, Scene& s) : scene_(s) {}
// No name has a control here, so callers must cope with null.
IconBaseControl* IconsControls::GetControl(const std::string&) const {
    return nullptr;
}
void IconsControls::AddSceneObjects() {}
void IconsControls::AddEventsListners() {}
void IconsControls::RemoveEventsListners() {}
void IconsControls::RemoveSceneObjects() {}
}   // namespace Brastel
#endif
