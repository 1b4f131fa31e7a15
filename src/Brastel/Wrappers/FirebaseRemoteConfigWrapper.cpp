/*
 * Keeps a pointer to the one living object, set by the constructor and cleared by the destructor,
 * for instance() to hand out.
 */
#include "Brastel/Wrappers/FirebaseRemoteConfigWrapper.h"

#include <stdexcept>

namespace Brastel {

FirebaseRemoteConfigWrapper* FirebaseRemoteConfigWrapper::instance_ = nullptr;

FirebaseRemoteConfigWrapper::FirebaseRemoteConfigWrapper(const XmlElement&, const AppOperatingSystems&) {
    // Throws before instance_ is touched; the destructor of the failed object does not run, so the
    // first stays reachable.
    if (instance_)
        throw std::logic_error("The remote configuration was created earlier, and there must be only one");
    instance_ = this;
}

FirebaseRemoteConfigWrapper::~FirebaseRemoteConfigWrapper() {
    instance_ = nullptr;
}

FirebaseRemoteConfigWrapper& FirebaseRemoteConfigWrapper::instance() {
    if (!instance_)
        throw std::logic_error(
            "Unexpected flow: FirebaseRemoteConfig doesn't exist. You need to create it before "
            "accessing instance getter!");
    return *instance_;
}

}   // namespace Brastel
