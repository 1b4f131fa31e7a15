#pragma once

#include "Brastel/Config/AppOperatingSystems.h"

#include <cstdint>
#include <optional>
#include <string>

namespace Brastel {

/// Settings that could be changed from afar. Nobody does so yet: each has its default.
class FirebaseRemoteConfigWrapper {
public:
    /// There is one at a time; a second one throws.
    FirebaseRemoteConfigWrapper(const XmlElement& variables, const AppOperatingSystems& operatingSystems);
    ~FirebaseRemoteConfigWrapper();
    FirebaseRemoteConfigWrapper(const FirebaseRemoteConfigWrapper&) = delete;
    FirebaseRemoteConfigWrapper& operator=(const FirebaseRemoteConfigWrapper&) = delete;
    static FirebaseRemoteConfigWrapper& instance();   // throws when there is none

    std::optional<std::string> GetStringValue(const std::string& /*key*/) const { return std::nullopt; }
    std::int32_t GetIntValue(const std::string& /*key*/) const { return 0; }
    double GetDoubleValue(const std::string& /*key*/) const { return 0; }
    bool GetBooleanValue(const std::string& /*key*/) const { return false; }

private:
    static FirebaseRemoteConfigWrapper* instance_;
};

}   // namespace Brastel
