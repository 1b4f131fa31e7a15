#pragma once

#include "Brastel/SceneInfra/Spritesheet/AtlasFiles.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"

namespace Brastel {

class Scene;

/// An atlas of a scene: its files load and leave with the scene's other files, and the scene asks for the texture when
/// they are there.
class AtlasInfo : public AtlasSource {
public:
    AtlasInfo(const std::string& path, Scene& scene, bool isPersistentBitmap = false);

    void LoadAtlasAsync(std::function<void(bool isLoaded)> onLoadComplete);
    TextureAtlas* Atlas() override { return files_.Get(); }
    void Dispose() { files_.Release(); }   // the files stay with the scene
    void Unload();   // its picture too, before the scene is left; what is still shown of it keeps it

    std::uint32_t atlasAssetId() const { return files_.pictureId(); }
    std::uint32_t atlasSceneAssetId() const { return atlasSceneAssetId_; }
    bool isPersistentBitmap() const { return isPersistentBitmap_; }

private:
    AtlasFiles files_;
    std::uint32_t atlasSceneAssetId_;
    bool isPersistentBitmap_;
};

}   // namespace Brastel
