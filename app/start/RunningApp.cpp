#include "RunningApp.h"

#include "Platform/Device/KeyValueStore.h"
#include "Platform/Services/StandIns.h"

using namespace Platform;

RunningApp::RunningApp(const Options& options, const std::string& storageFolder, const Window& window,
                       SoundDevice::Kind sound)
    : sound_(sound), application_(options.Facts(storageFolder), window.width(), window.height()) {
    options.SetTheScene();
    InstallStandIns(options.faults);
    app_ = options.stage == "test" ? StartTestStage(application_) : StartApp(application_);
}

RunningApp::~RunningApp() {
    // Members die only after this body, so without the reset the app would outlive its services
    // and stores.
    app_.reset();
    Services::instance() = {};
    KeyValueStore::CloseAll();
}
