#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"

#include "Brastel/Assets/AssetsLoader.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasFiles.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasItemInfo.h"

#include <map>

namespace Brastel {

Ref<Texture> AtlasSource::AtlasTexture(const AtlasItemInfo& item) {
    return AtlasTextureFromName(item.name());
}

Ref<Texture> AtlasSource::AtlasTextureFromName(std::string_view name) {
    TextureAtlas* const atlas = Atlas();
    return atlas ? atlas->Find(name) : nullptr;
}

std::vector<Ref<Texture>> AtlasSource::AtlasTextures(std::string_view prefix) {
    TextureAtlas* const atlas = Atlas();
    return atlas ? atlas->FindAll(prefix) : std::vector<Ref<Texture>>();
}

struct AtlasLoader::SharedAtlas : AtlasFiles {
    using AtlasFiles::AtlasFiles;
    int userCount = 0;   // loaders that have asked for it and not let go
};

std::shared_ptr<AtlasLoader::SharedAtlas> AtlasLoader::Share(const std::string& path, const std::string& sceneKey) {
    static std::map<std::pair<std::string, std::string>, std::weak_ptr<SharedAtlas>> atlases;
    std::weak_ptr<SharedAtlas>& known = atlases[{path, sceneKey}];
    std::shared_ptr<SharedAtlas> shared = known.lock();
    if (!shared) {
        shared = std::make_shared<SharedAtlas>(GameInfo::gloablGameInfo().assets(), path, sceneKey);
        known = shared;
    }
    return shared;
}

AtlasLoader::AtlasLoader(const std::string& path, bool persistentBitmap, bool loadAtlasAfterAssets,
                         const std::string& sceneKey)
    : path_(path),
      shared_(Share(path, sceneKey)),
      isBitmapPersistent_(persistentBitmap),
      laodAtlasAfterLoadingAssets_(loadAtlasAfterAssets) {
    if (persistentBitmap)
        shared_->KeepBitmap();
}

AtlasLoader::~AtlasLoader() {
    Unload();
}

std::uint32_t AtlasLoader::ImageAssetId() const {
    return shared_->pictureId();
}

void AtlasLoader::Load(std::function<void(bool)> onLoadComplete) {
    if (!std::exchange(isInUse_, true))
        ++shared_->userCount;

    // Both files come from the folder that has the picture, because they belong together.
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    const std::string folder = context.assets().BasePathOf(ImageAssetId(), context.setting().language().path());
    const std::vector files{AssetLoadInfo(shared_->description(), folder), AssetLoadInfo(shared_->picture(), folder)};
    Create<AssetsLoader>(files, callbacks_.Bind([this, onLoadComplete = std::move(onLoadComplete)]() mutable {
        if (laodAtlasAfterLoadingAssets_)
            return LoadAtlas(std::move(onLoadComplete));
        CallOnce(onLoadComplete, shared_->areFilesLoaded());
    }));
}

void AtlasLoader::LoadAtlas(std::function<void(bool)> onLoadComplete) {
    shared_->Upload(callbacks_.Bind(
        [onLoadComplete = std::move(onLoadComplete)](bool isThere) mutable { CallOnce(onLoadComplete, isThere); }));
}

TextureAtlas* AtlasLoader::Atlas() {
    return shared_->Get();
}

void AtlasLoader::Unload() {
    callbacks_.Release();
    if (!std::exchange(isInUse_, false) || --shared_->userCount > 0)
        return;
    shared_->Release();
    shared_->description().Unload();
    if (!isBitmapPersistent_ || !shared_->picture().bitmap())
        shared_->picture().Unload();
}

AtlasesLoader::AtlasesLoader(const XmlElement& xml) {
    for (const XmlElement& atlas : xml.Children("spritesheet"))
        atlasLoaders_.emplace_back(atlas.Text("id"),
                                   std::make_unique<AtlasLoader>(atlas.Text("path"), atlas.Flag("persistent_bitmap")));
}

void AtlasesLoader::Load(Callback onLoadComplete, Callback onUpdate) {
    LoadFrom(0, std::move(onLoadComplete), std::move(onUpdate));
}

void AtlasesLoader::LoadFrom(std::size_t position, Callback onLoadComplete, Callback onUpdate) {
    if (onUpdate)
        onUpdate();
    if (position == atlasLoaders_.size())
        return CallOnce(onLoadComplete);
    atlasLoaders_[position].second->Load(callbacks_.Bind(
        [this, position, onLoadComplete, onUpdate](bool) { LoadFrom(position + 1, onLoadComplete, onUpdate); }));
}

void AtlasesLoader::Unload() {
    callbacks_.Release();
    for (const auto& [id, loader] : atlasLoaders_)
        loader->Unload();
}

TextureAtlas* AtlasesLoader::Atlas(std::string_view id) {
    AtlasLoader* const loader = Loader(id);
    return loader ? loader->Atlas() : nullptr;
}

AtlasLoader* AtlasesLoader::Loader(std::string_view id) {
    for (const auto& [name, loader] : atlasLoaders_)
        if (name == id)
            return loader.get();
    return nullptr;
}

}   // namespace Brastel
