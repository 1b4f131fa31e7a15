/*
 * Sets the frame rate and turns the stage to the wanted shape before the root starts, so that the
 * splash already meets the final size.
 */
#include "Brastel/GameInterface/GameLoader.h"

#include <algorithm>

namespace Brastel {

GameLoader::GameLoader(const AppInput& appInput, std::uint32_t appId, std::vector<std::uint32_t> appsWeights,
                       Application& application, std::string_view orientation, std::uint32_t appDeveloper) {
    application.SetFrameRate(appInput.frameRate == 0 ? FRAME_RATE : appInput.frameRate);
    Stage& stage = application.stage();
    const auto [shorter, longer] = std::minmax({stage.width(), stage.height()});
    // A stage of 1024 by 768 becomes 768 by 1024 for portait; any other text gives landscape.
    orientation == portait ? stage.Resize(shorter, longer) : stage.Resize(longer, shorter);
    root_.Start(appInput, appId, std::move(appsWeights), application, appDeveloper);
}

}   // namespace Brastel
