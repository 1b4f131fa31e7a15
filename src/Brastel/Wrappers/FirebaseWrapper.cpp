/*
 * Passes events, screens and errors to the analytics service, which Service() looks up at each
 * call and gives as null off mobile devices. LogError is static and reaches the latest wrapper
 * through current_, so code can report without holding one; its console line and the error witness
 * come first and need no wrapper.
 */
#include "Brastel/Wrappers/FirebaseWrapper.h"

#include "Platform/Core/Errors.h"
#include "Platform/Services/Services.h"

#include <exception>
#include <iostream>

namespace Brastel {

namespace {

constexpr std::size_t LONGEST_MESSAGE = 100;

/// Never ends within a letter: those outside ASCII take several bytes.
std::string FirstLetters(const std::string& text, std::size_t count) {
    // In UTF-8 a byte of the form 10xxxxxx continues a letter: é is C3 A9, and only C3 counts.
    const auto isLetterStart = [](char byte) { return (byte & 0xC0) != 0x80; };
    // The count falls only at letter starts: "abc" with 2 is cut before c, and a text of exactly
    // that many letters comes back whole.
    for (std::size_t place = 0; place < text.size(); ++place)
        if (isLetterStart(text[place]) && count-- == 0)
            return text.substr(0, place);
    return text;
}

}   // namespace

FirebaseWrapper* FirebaseWrapper::current_ = nullptr;

FirebaseWrapper::FirebaseWrapper(const AppOperatingSystems& operatingSystems)
    : isMobileDevice_(operatingSystems.isMobileDevice()) {
    current_ = this;
    try {
        if (Analytics* const service = Service())
            service->EnableCrashReports();
    } catch (const std::exception&) {
        // The child can play without our hearing of crashes.
    }
}

FirebaseWrapper::~FirebaseWrapper() {
    // A wrapper made later has taken over current_ and must keep it.
    if (current_ == this)
        current_ = nullptr;
}

Analytics* FirebaseWrapper::Service() const {
    return isMobileDevice_ ? Services::instance().analytics.get() : nullptr;
}

void FirebaseWrapper::LogEvent(const std::string& name, const Value& parameters) {
    if (Analytics* const service = Service())
        service->ReportEvent(name, parameters.isNone() ? Value::Record({{"id", "empty"}}) : parameters);
}

void FirebaseWrapper::LogError(const std::string& name, const std::string& message, const std::string& detail) {
    // The colon stands only between two parts that are not empty: "Net" without a message gives
    // "Net".
    const std::string report =
        !detail.empty() ? detail : name + (name.empty() || message.empty() ? "" : ": ") + message;
    std::cerr << "AppError " << name << ": " << message << (detail.empty() ? "" : "\n") << detail << std::endl;
    TellErrorWitness({"app", name, detail.empty() ? message : message + " (" + detail + ")"});
    if (current_)
        current_->LogEvent("AppError", Value::Record({{"message", FirstLetters(report, LONGEST_MESSAGE)}}));
}

void FirebaseWrapper::SetCurrentScreen(const std::optional<std::string>& name) {
    if (name)
        currentScreen_ = *name;
    if (Analytics* const service = Service())
        service->ReportScreen(currentScreen_, currentScreen_);
}

}   // namespace Brastel
