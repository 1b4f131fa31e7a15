#pragma once

#include "Options.h"
#include "PlayableApp.h"

#include "Platform/Device/Window.h"
#include "Platform/Media/Sound.h"

/// The app with everything that it stands on, begun in this order and ended the other way round.
class RunningApp {
public:
    RunningApp(const Options& options, const std::string& storageFolder, const Platform::Window& window,
               Platform::SoundDevice::Kind sound);
    ~RunningApp();

    Platform::Application& application() { return application_; }
    PlayableApp& app() const { return *app_; }

private:
    Platform::SoundDevice sound_;
    Platform::Application application_;
    std::unique_ptr<PlayableApp> app_;
};
