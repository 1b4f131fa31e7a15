#pragma once

#include "Brastel/Assets/AssetsLoader.h"
#include "Brastel/SceneInfra/Loading/SceneAssets.h"

namespace Brastel {

/// Loads the first files of a scene's list, or all of them, each from the folder where this language has it.
class SceneAssetsLoader : public AssetsBaseLoader {
public:
    SceneAssetsLoader(const std::vector<SceneAssetInfo>& list, Assets& assets, const std::string& languagePath,
                      Callback onLoadComplete, std::uint32_t maxCount = NONE);
};

}   // namespace Brastel
