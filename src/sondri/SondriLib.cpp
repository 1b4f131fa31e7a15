/*
 * Answers whether another app is installed by asking the platform's service, through one instance
 * that is made when first needed and kept until `dispose`.
 */
#include "sondri/SondriLib.h"

#include "Platform/Services/Services.h"

#include <memory>
#include <stdexcept>

namespace sondri {

namespace {
std::unique_ptr<SondriLib> theInstance;
}

SondriLib& SondriLib::instance() {
    if (!Platform::Services::instance().installedApps)
        throw std::runtime_error("The installed-app query is not supported on this platform.");
    if (!theInstance)
        theInstance.reset(new SondriLib);
    return *theInstance;
}

bool SondriLib::IsApplicationInstalled(const std::string& appId) const {
    return Platform::Services::instance().installedApps->isInstalled(appId);
}

// References taken from `instance` before must not be used afterwards.
void SondriLib::dispose() {
    theInstance.reset();
}

}   // namespace sondri
