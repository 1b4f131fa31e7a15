/*
 * Makes itself the handler of uncaught errors while it lives and passes a limited number of them
 * to Firebase.
 */
#include "Brastel/GameInterface/VarnokMain.h"

#include "Brastel/Wrappers/FirebaseWrapper.h"

namespace Brastel {
namespace {

constexpr int MOST_REPORTS = 5;
constexpr int MOST_RESOURCE_REPORTS = 2;

}   // namespace

VarnokMain::VarnokMain() {
    SetErrorHandler([this](const UncaughtError& error) { UncaughtErrorHandler(error); });
}

VarnokMain::~VarnokMain() {
    // The handler captures this, so it must not outlive the object.
    SetErrorHandler(nullptr);
}

void VarnokMain::UncaughtErrorHandler(const UncaughtError& error) {
    if (errorsCounter_ >= MOST_REPORTS)
        return;
    // The third such error stops here and uses up none of the five reports.
    if (error.message.find("#resource") != std::string::npos && ++resourceErrorCounter_ > MOST_RESOURCE_REPORTS)
        return;
    ++errorsCounter_;
    FirebaseWrapper::LogError(error.type, error.message);
}

}   // namespace Brastel
