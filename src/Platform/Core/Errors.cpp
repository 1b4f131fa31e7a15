/*
 * Keeps who hears of errors, and turns the exception being handled into a report of place, type
 * and message. The witness hears it first, then the app's handler, or the standard error output
 * when there is none. isReporting marks that the handler is at work, so an error arising inside it
 * is printed instead of being sent to it again.
 */
#include "Platform/Core/Errors.h"

#include "Platform/Core/FaultWatch.h"

#include <cxxabi.h>

#include <cstdio>
#include <cstdlib>
#include <exception>
#include <memory>
#include <utility>

namespace Platform {

namespace {

ErrorHandler& handler() {
    static ErrorHandler handler;
    return handler;
}

ErrorHandler& witness() {
    static ErrorHandler witness;
    return witness;
}

bool isReporting = false;
std::uint64_t faultCount = 0;

std::string CurrentExceptionType() {
    const std::type_info* type = abi::__cxa_current_exception_type();
    if (!type)
        return "unknown";
    // The demangled name is allocated with malloc, hence the free. It is null on failure, and then
    // the raw name is used.
    const std::unique_ptr<char, void (*)(void*)> name(abi::__cxa_demangle(type->name(), nullptr, nullptr, nullptr),
                                                      std::free);
    return name ? name.get() : type->name();
}

std::string CurrentExceptionMessage() {
    try {
        // Rethrowing lets the catch clauses sort the exception by type. With none being handled,
        // it would end the program.
        throw;
    } catch (const std::exception& exception) {
        return exception.what();
    } catch (const std::string& text) {
        return text;
    } catch (const char* text) {
        return text;
    } catch (...) {
        return "";
    }
}

void Print(const UncaughtError& error) {
    std::fprintf(stderr, "%s: %s: %s\n", error.place.c_str(), error.type.c_str(), error.message.c_str());
}

}   // namespace

void SetErrorHandler(ErrorHandler newHandler) {
    handler() = std::move(newHandler);
}

void SetErrorWitness(ErrorHandler newWitness) {
    witness() = std::move(newWitness);
}

void TellErrorWitness(const UncaughtError& error) {
    if (witness() && !isReporting)   // an exception on its way through the app's handler is known already
        witness()(error);
}

std::uint64_t FaultWatch::FaultCount() {
    return faultCount;
}

void ReportCurrentException(const char* place) noexcept {
    // Counted first, so that an error whose report fails still counts.
    ++faultCount;
    try {
        const UncaughtError error{place, CurrentExceptionType(), CurrentExceptionMessage()};
        if (witness())
            witness()(error);
        if (!handler() || isReporting) {   // a fault on the way of a report would otherwise report itself for ever
            Print(error);
            return;
        }
        isReporting = true;
        try {
            const ErrorHandler current = handler();   // it may replace itself
            current(error);
        } catch (...) {
            Print(error);
            Print({"error handler", CurrentExceptionType(), CurrentExceptionMessage()});
        }
        isReporting = false;
    } catch (...) {
        // Building the report or calling the witness may throw, and an exception leaving a
        // noexcept function would end the program.
        std::fputs("An error could not be reported.\n", stderr);
    }
}

}   // namespace Platform
