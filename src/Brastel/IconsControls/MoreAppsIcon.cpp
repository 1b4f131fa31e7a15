/*
 * An icon that opens the popup with other apps, built on the resizing icon with a tracker chosen
 * by whether the parental gate guards it. That choice is made once, in the constructor, which also
 * tells the scene through attributes what the icon needs.
 */
#include "Brastel/IconsControls/MoreAppsIcon.h"

#include "Brastel/IconsControls/ParentControlButtonClickTracker.h"
#include "Brastel/SceneInfra/Dialogs/ParentsControl.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Brastel/VarnokAppsInfo/MoreAppsPopup.h"

namespace Brastel {
namespace {

XmlElement ForPlatform(const XmlElement& xml, bool isIOS) {
    // An explicit `file` wins, and an element with neither platform name passes unchanged.
    // Otherwise ios_file="a.png" on iOS becomes file="a.png" in a copy.
    if (xml.Has("file") || (!xml.Has("ios_file") && !xml.Has("android_file")))
        return xml;
    return xml.Copy().Set("file", xml.Text(isIOS ? "ios_file" : "android_file"));
}

bool isBreathing(const XmlElement& xml) {
    // A missing attribute counts as no breathing; both scales are then 1 instead of 0.9 and 1.1.
    return xml.Has("disable_animation") && !xml.Flag("disable_animation");
}

}   // namespace

bool MoreAppsIcon::isGuarded(const Scene& scene) {
    const ParentsControl* gate = scene.gameInfo().parentsControl();
    return gate && gate->IsMoreAppsControlled();
}

MoreAppsIcon::MoreAppsIcon(const XmlElement& xml, Scene& scene)
    : ResizedIconControl(ForPlatform(xml, scene.gameInfo().isIOS()), scene,
                         isGuarded(scene) ? std::make_unique<ParentControlButtonClickTracker>([this] { ShowApps(); })
                                          : std::make_unique<ButtonClickTracker>([this] { ShowApps(); }),
                         isBreathing(xml) ? 0.9 : 1, isBreathing(xml) ? 1.1 : 1, 1.5) {
    scene.SetAttributes(Scene::ATTRIBUTE_VARNOK_ADS_POPUP_REQUIRED);
    if (isGuarded(scene))
        scene.SetAttributes(Scene::ATTRIBUTE_PARENTS_CONTROL_REQUIRED);
}

void MoreAppsIcon::ShowApps() const {
    const GameInfo& context = scene().gameInfo();
    // Without a popup the tap does nothing and is not reported either.
    MoreAppsPopup* popup = context.moreAppsPopup();
    if (!popup)
        return;
    ReportButton("more_apps");
    popup->ShowAd(false, context.isFamilyModeEnabled() && !context.isIOS(), true);
}

}   // namespace Brastel
