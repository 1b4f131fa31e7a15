/*
 * Fixes an app's editions and store links for the running platform at construction, and later
 * tells whether the device has the app. AppAdLink() merely picks one of the two prepared links.
 * The installation answer is cached: the first isInstalled() fills it, and afterwards only
 * RefreshAppInstallationIndication() renews it.
 */
#include "Brastel/VarnokAppsInfo/VarnokAppInfo.h"

#include "sondri/SondriLib.h"

#include <exception>

namespace Brastel {

VarnokAppInfo::VarnokAppInfo(std::string name, const Editions& android, const Editions& ios, Pictures pictures,
                             std::uint32_t categories, std::uint32_t attributes)
    : name_(std::move(name)),
      editions_(AppOperatingSystems::RunsOn("ios") ? ios : android),
      hasFreeApp_(!editions_.free.empty()),
      hasPaidApp_(!editions_.paid.empty()),
      pictures_(std::move(pictures)),
      categories_(categories),
      attributes_(attributes) {
    // A pro edition alone does not count as available, so the links stay empty, although the
    // installation search does ask for it.
    if (!isAvailable())
        return;
    const std::string store = AppOperatingSystems::RunsOn("ios") ? IOS_APP_BASE_ADDR : ANDRIOD_APP_BASE_ADDR;
    freeAppLink_ = store + (hasFreeApp_ ? editions_.free : editions_.paid);
    paidAppLink_ = store + (hasPaidApp_ ? editions_.paid : editions_.free);
}

std::string VarnokAppInfo::AppAdLink(bool isAdsModeEnabled) const {
    return isAdsModeEnabled || attributes_ & APP_ATTRIBUTE_PREFER_FREE_APP ? freeAppLink_ : paidAppLink_;
}

bool VarnokAppInfo::isInstalled() const {
    if (!isAppInstalled_)
        RefreshAppInstallationIndication();
    return *isAppInstalled_;
}

void VarnokAppInfo::RefreshAppInstallationIndication() const {
    // Set before the search, so that an exception midway still leaves a value for isInstalled() to
    // dereference.
    isAppInstalled_ = false;
    try {
        for (const std::string& id : {editions_.free, editions_.paid, editions_.pro})
            if (!id.empty() && sondri::SondriLib::instance().IsApplicationInstalled(id)) {
                isAppInstalled_ = true;
                return;
            }
    } catch (const std::exception&) {
        // This device does not tell: then it has none of them.
    }
}

}   // namespace Brastel
