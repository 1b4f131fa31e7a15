#include "sondri/SondriLib.h"

#include "Platform/Services/Services.h"

#include <memory>
#include <stdexcept>

namespace sondri {

namespace {
std::unique_ptr<SondriLib> theInstance;
}

SondriLib& SondriLib::instance() {
    if (!theInstance) {
        const Platform::InstalledApps* const device = Platform::Services::instance().installedApps.get();
        if (!device)
            throw std::runtime_error("The installed-app query is not supported on this platform.");
        theInstance.reset(new SondriLib(*device));
    }
    return *theInstance;
}

bool SondriLib::IsApplicationInstalled(const std::string& appId) const {
    return device_.isInstalled(appId);
}

void SondriLib::dispose() {
    theInstance.reset();
}

}   // namespace sondri
