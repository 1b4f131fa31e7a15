#include "Brastel/SceneInfra/Loading/SceneAssetsLoader.h"

#include <algorithm>

namespace Brastel {

SceneAssetsLoader::SceneAssetsLoader(const std::vector<SceneAssetInfo>& list, Assets& assets,
                                     const std::string& languagePath, Callback onLoadComplete, std::uint32_t maxCount)
    : AssetsBaseLoader(std::min<std::size_t>(list.size(), maxCount), std::move(onLoadComplete)) {
    const std::vector<SceneAssetInfo> files(list.begin(), list.begin() + std::min<std::size_t>(list.size(), maxCount));
    for (const SceneAssetInfo& file : files)
        LoadAsset({assets.Asset(file.index), assets.BasePathOf(file.index, languagePath)});
}

}   // namespace Brastel
