#include "Brastel/SceneInfra/Spritesheet/AtlasInfo.h"

#include "Brastel/SceneInterface/Scene.h"

namespace Brastel {

AtlasInfo::AtlasInfo(const std::string& path, Scene& scene, bool isPersistentBitmap)
    : files_(scene.gameInfo().assets(), path, std::to_string(scene.sceneId())),
      atlasSceneAssetId_(scene.AddSceneAsset({files_.pictureId(), {}, isPersistentBitmap}, false)),
      isPersistentBitmap_(isPersistentBitmap) {
    scene.AddSceneAsset({files_.descriptionId()}, false);
    if (isPersistentBitmap)
        files_.KeepBitmap();
}

void AtlasInfo::LoadAtlasAsync(std::function<void(bool)> onLoadComplete) {
    files_.Upload(std::move(onLoadComplete));
}

void AtlasInfo::Unload() {
    Dispose();
    files_.picture().Unload();
}

}   // namespace Brastel
