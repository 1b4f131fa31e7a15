#pragma once

#include "Brastel/GameInterface/GameLoader.h"
#include "Brastel/GameInterface/VarnokMain.h"
#include "Platform/Device/Timer.h"

#include <optional>

namespace ColoringApp {

/// The entry class of a colouring app. The app itself begins one turn later, when everybody's constructor is done.
class ColoringMain : public VarnokMain {
public:
    ColoringMain(std::uint32_t appId, decltype(AppInput::adWrapperClass) adWrapperClass, Application& application,
                 std::uint32_t appDeveloper = AppDevelopers::VARNOK);

private:
    std::optional<GameLoader> loader_;
    Timer start_;
};

}   // namespace ColoringApp
