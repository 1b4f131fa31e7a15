#pragma once

#include "Brastel/Assets/IAsset.h"

#include <cstdint>
#include <map>
#include <string>
#include <vector>

namespace Brastel {

class AppSetting;

/// The register of every file the app loads while it runs.
///
/// Registering decides where a file lives and what kind it is; it is read when its owner loads it. The index it gives
/// stays valid for the whole run.
///
///     const std::uint32_t index = assets.AddAsset("backgrounds/meadow.jpg", false, nullptr, true, true, "3");
///     assets.Asset(index).Load(assets.globalAssetsPath(), callbacks_.Bind([this] { ShowMeadow(); }));
class Assets {
public:
    static constexpr const char* GLOBAL_KEY = "global";

    Assets(std::string languageBasePath, std::string globalBasePath);

    /// `isExternal`: a picture the child made, in the storage folder. `setting`: a file that only the current language
    /// has counts as language-specific too. `sceneKey` separates registrations of one path; the same path twice under
    /// one key gives a picture or sound a second image over the same file.
    std::uint32_t AddAsset(const std::string& path, bool isExternal = false, const AppSetting* setting = nullptr,
                           bool loadsTexture = true, bool loadsImage = true, const std::string& sceneKey = GLOBAL_KEY);
    std::uint32_t AddAssetObject(Ref<IAsset> asset);
    std::uint32_t FindAssetIndex(const std::string& path, const std::string& sceneKey = GLOBAL_KEY) const;   // or NONE
    IAsset& Asset(std::uint32_t index) const;

    bool IsAssetAvailable(const std::string& path, bool isExternal = false) const;
    bool FileExists(const std::string& folder, const std::string& path) const;   // of the app, such as "assets/de"
    void LanguageChanged();                                                      // unloads what differs by language
    const std::string& globalAssetsPath() const { return globalBasePath_; }
    /// The folder to load a file from: the language's or the common one when it differs by language, else the global.
    std::string BasePathOf(std::uint32_t index, const std::string& languagePath) const;
    std::uint32_t numAssets() const { return std::uint32_t(assets_.size()); }

    /// The three files of a skeletal figure.
    struct SkeldaAsset {
        std::uint32_t skeletonJson;
        std::uint32_t textureJson;
        std::uint32_t texturePng;
    };
    SkeldaAsset AddSkeldaAsset(const std::string& name);

private:
    std::vector<Ref<IAsset>> assets_;
    std::vector<Ref<IAsset>> langAssets_;
    std::string languageBasePath_;
    std::string globalBasePath_;
    std::map<std::pair<std::string, std::string>, std::uint32_t> indexByPathAndKey_;
};

}   // namespace Brastel
