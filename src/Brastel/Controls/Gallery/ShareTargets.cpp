/*
 * Looks an app up by its URL scheme on iOS and by its package elsewhere; without the service, none
 * counts as installed.
 */
#include "Brastel/Controls/Gallery/ShareTargets.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Services/Services.h"

namespace Brastel {

bool ShareTarget::isInstalled() const {
    const InstalledApps* const device = Services::instance().installedApps.get();
    return device && device->isInstalled(GameInfo::Instance().isIOS() ? iosScheme : androidPackage);
}

}   // namespace Brastel
