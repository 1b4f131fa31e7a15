#pragma once

#include "Brastel/Config/AppOperatingSystems.h"
#include "Platform/Core/Value.h"

#include <optional>
#include <string>

namespace Platform {
class Analytics;
}

namespace Brastel {

/// Events, screen views and error reports, sent from phones only.
class FirebaseWrapper {
public:
    explicit FirebaseWrapper(const AppOperatingSystems& operatingSystems);
    ~FirebaseWrapper();
    FirebaseWrapper(const FirebaseWrapper&) = delete;
    FirebaseWrapper& operator=(const FirebaseWrapper&) = delete;

    /// Without parameters the event carries `id` = "empty".
    void LogEvent(const std::string& name, const Value& parameters = {});
    /// The one error report of the app: the event "AppError". Its `message` is the detail, or name and message when
    /// there is no detail, cut to 100 characters. Never throws; a debug build also prints it. Before the app has its
    /// wrapper there is nobody to send it to.
    static void LogError(const std::string& name, const std::string& message, const std::string& detail = "");
    /// Without a name: the last screen once more, after a time in the background.
    void SetCurrentScreen(const std::optional<std::string>& name = std::nullopt);
    bool isSupported() const { return true; }
    void StartSession() {}
    void StopSession() {}

private:
    Analytics* Service() const;         // null where nothing is sent
    static FirebaseWrapper* current_;   // the app's one
    bool isMobileDevice_;
    std::string currentScreen_;
};

}   // namespace Brastel
