#pragma once

#include <functional>
#include <string>

namespace Platform {

/// An exception that reached the place from which its callback was called.
struct UncaughtError {
    std::string place;     // "touch", "frame", "tween", "timer" …
    std::string type;      // the exception's class
    std::string message;   // what() of the exception
};

using ErrorHandler = std::function<void(const UncaughtError&)>;

/// Who hears of uncaught errors; without a handler they go to the standard error output.
/// An error that the handler itself throws is printed and forgotten.
void SetErrorHandler(ErrorHandler handler);
/// Who hears of every error besides, whatever the app does with it: a run that is being watched.
void SetErrorWitness(ErrorHandler witness);
/// For what the app reports without an exception.
void TellErrorWitness(const UncaughtError& error);

/// Reports the exception that is being handled right now. Call it from a catch block.
void ReportCurrentException(const char* place) noexcept;

/// Calls someone else's code. A fault in it ends that call alone: it is reported once, and the app goes on.
/// Every place that calls back into the app goes through here. True when the call came back without a fault.
///
///     Guarded("timer", [&] { onTick_(); });
template <class F>
bool Guarded(const char* place, F&& call) noexcept {
    try {
        call();
        return true;
    } catch (...) {
        ReportCurrentException(place);
        return false;
    }
}

}   // namespace Platform
