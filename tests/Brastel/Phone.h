#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/Application.h"
#include "Platform/Device/KeyValueStore.h"
#include "Platform/Services/StandIns.h"
#include "tests/Platform/TemporaryFolder.h"

#include <cmath>
#include <string>
#include <utility>
#include <vector>

namespace Brastel {

/// A device with its stores and services, for classes that need nothing of the app's context.
///
///     Phone phone(FactsOf("ios"));
///     …
///     phone.Restart();      // the stores are read again from disk
class Phone {
public:
    explicit Phone(DeviceFacts facts = {}, const std::vector<std::string>& faults = {})
        : application(InOwnFolder(std::move(facts)), 768, 1280) {
        InstallStandIns(faults);
    }
    ~Phone() {
        Services::instance() = {};
        KeyValueStore::CloseAll();
    }
    void Restart() { KeyValueStore::CloseAll(); }
    void Run(double seconds) {
        for (int steps = int(std::lround(seconds / Application::STEP_SECONDS)); steps > 0; --steps)
            application.Step();
    }

    const TemporaryFolder folder;
    Application application;

private:
    DeviceFacts InOwnFolder(DeviceFacts facts) const {
        facts.applicationFolder = facts.storageFolder = facts.cacheFolder = folder.PathOf("");
        return facts;
    }
};

}   // namespace Brastel
