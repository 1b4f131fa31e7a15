#pragma once

#include "Brastel/Assets/Assets.h"
#include "Platform/Display/TextureAtlas.h"

#include <functional>
#include <string>
#include <vector>

namespace Brastel {

/// The two files of an atlas, and the pictures they become on the graphics card.
class AtlasFiles {
public:
    /// Registers `path`.png, as pixels only, and `path`.xml.
    AtlasFiles(Assets& assets, const std::string& path, const std::string& sceneKey);

    /// Uploads over several steps. The callback hears whether the pictures are there; at once when they are already, or
    /// when the files are not loaded.
    void Upload(std::function<void(bool isThere)> onDone);
    TextureAtlas* Get();   // uploads at once when only that is missing; null when it can't be had
    void Release() { atlas_ = nullptr; }

    IAsset& picture() const { return *picture_; }
    IAsset& description() const { return *description_; }
    std::uint32_t pictureId() const { return pictureId_; }
    std::uint32_t descriptionId() const { return descriptionId_; }

private:
    bool areFilesLoaded() const { return picture_->bitmap() && description_->xml(); }
    void ForgetOutdated();
    void UploadPixels();
    void Build(Ref<Texture> texture);

    std::uint32_t pictureId_;
    std::uint32_t descriptionId_;
    Ref<IAsset> picture_;
    Ref<IAsset> description_;
    Ref<TextureAtlas> atlas_;
    Weak<Bitmap> atlasPixels_;   // what it was made of
    std::vector<std::function<void(bool)>> waiting_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
