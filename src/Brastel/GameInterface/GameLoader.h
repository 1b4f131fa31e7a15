#pragma once

#include "Brastel/GameInterface/GameRoot.h"

#include <string_view>

namespace Brastel {

/// Gives the screen the shape that the app wants, and starts the root of everything on it.
class GameLoader {
public:
    static constexpr std::string_view portait = "portait";
    static constexpr std::string_view landscape = "landscape";
    static constexpr std::uint32_t FRAME_RATE = 60;

    GameLoader(const AppInput& appInput, std::uint32_t appId, std::vector<std::uint32_t> appsWeights,
               Application& application, std::string_view orientation = portait,
               std::uint32_t appDeveloper = AppDevelopers::VARNOK);

private:
    GameRoot root_;
};

}   // namespace Brastel
