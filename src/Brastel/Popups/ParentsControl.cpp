/*
 * Sets up the gate from its description and times the hold on a guarded button: StartShow keeps
 * the callback and starts the countdown, which calls it at the end.
 */
#include "Brastel/Popups/ParentsControl.h"

#include "Brastel/GameInterface/GlobalGameInfo.h"

namespace Brastel {

ParentsControl::ParentsControl(GlobalGameInfo& context, const XmlElement& xml, bool isIOS)
    : context_(context), isChildrensMode_(isIOS && xml.HasChild("popup")), atlas_(xml.Text("spritesheet_path")) {
    // The question is built on any device that has one configured; only isChildrensMode_ also asks
    // for iOS.
    if (const XmlElement question = xml.Child("popup"))
        popup_ = std::make_unique<ParentControlPopup>(question);
}

bool ParentsControl::IsMoreAppsControlled() const {
    return isChildrensMode_ || (context_.isMobileDevice() && !context_.isAdsEnabled());
}

void ParentsControl::StartShow(const Rectangle&, Callback onDone) {
    onHeld_ = std::move(onDone);
    // Each hold counts from the start, whatever an earlier one left on the countdown.
    countdown_.Reset();
    countdown_.Start();
}

void ParentsControl::Load(Callback onComplete) {
    atlas_.Load(callbacks_.Bind([onComplete = std::move(onComplete)](bool) mutable { CallOnce(onComplete); }));
}

}   // namespace Brastel
