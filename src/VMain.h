#pragma once

#include "Brastel/VarnokAppsInfo/AppsWeights.h"
#include "Brastel/Wrappers/AdvertWrapper.h"
#include "ColoringApp/Game/ColoringMain.h"

/// Quillamore's entry class: a colouring app with ads, under the name of its maker.
class VMain : public ColoringApp::ColoringMain {
public:
    explicit VMain(Platform::Application& application)
        : ColoringMain(
              Brastel::VarnokApps::DROVANA_ID,
              [](const Brastel::AppOperatingSystems& systems, const Brastel::AppSetting& setting,
                 Platform::Stage& stage) -> std::unique_ptr<Brastel::AdWrapperInterface> {
                  return std::make_unique<Brastel::AdvertWrapper>(systems, setting, stage);
              },
              application, Brastel::AppDevelopers::TUMBI) {}
};
