#pragma once

#include "Brastel/Assets/Assets.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/TextureAtlas.h"

#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

namespace Brastel {

class AtlasItemInfo;

/// Pictures of an atlas, for whoever looks them up. Names and prefixes as in TextureAtlas; null or none when the atlas
/// could not be had.
class AtlasSource {
public:
    virtual ~AtlasSource() = default;
    virtual TextureAtlas* Atlas() = 0;   // uploads at once when it is loaded but not yet on the graphics card

    Ref<Texture> AtlasTexture(const AtlasItemInfo& item);
    Ref<Texture> AtlasTextureFromName(std::string_view name);
    std::vector<Ref<Texture>> AtlasTextures(std::string_view prefix);
};

/// An atlas that its owner loads and unloads.
///
///     AtlasLoader atlas_{"spritesheets/settings"};
///     atlas_.Load(callbacks_.Bind([this](bool isLoaded) { Build(); }));
///
/// Loaders of one path and key share what is loaded; it goes when the last of them has let go. Only a persistent
/// one keeps its decoded pixels beside the texture.
class AtlasLoader : public AtlasSource {
public:
    explicit AtlasLoader(const std::string& path, bool persistentBitmap = false, bool loadAtlasAfterAssets = true,
                         const std::string& sceneKey = Assets::GLOBAL_KEY);
    ~AtlasLoader() override;

    /// Reads the files and, unless told otherwise, uploads the texture. The callback hears whether that went well; it
    /// comes on every path, unless Unload comes first.
    void Load(std::function<void(bool isLoaded)> onLoadComplete);
    void LoadAtlas(std::function<void(bool isLoaded)> onLoadComplete);   // the upload alone
    TextureAtlas* Atlas() override;
    void Unload();   // a persistent bitmap stays for a quick return
    std::uint32_t ImageAssetId() const;
    const std::string& path() const { return path_; }

private:
    struct SharedAtlas;
    static std::shared_ptr<SharedAtlas> Share(const std::string& path, const std::string& sceneKey);

    std::string path_;
    std::shared_ptr<SharedAtlas> shared_;
    bool isInUse_ = false;
    bool isBitmapPersistent_;
    bool laodAtlasAfterLoadingAssets_;
    CallbackScope callbacks_;
};

/// The atlases of a <spritesheets> element, loaded one after another and found by their ids.
class AtlasesLoader {
public:
    explicit AtlasesLoader(const XmlElement& xml);
    /// `onUpdate` comes before each atlas and once at the end.
    void Load(Callback onLoadComplete, Callback onUpdate = nullptr);
    void Unload();
    TextureAtlas* Atlas(std::string_view id);
    AtlasLoader* Loader(std::string_view id);

private:
    void LoadFrom(std::size_t position, Callback onLoadComplete, Callback onUpdate);

    std::vector<std::pair<std::string, std::unique_ptr<AtlasLoader>>> atlasLoaders_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
