#pragma once

#include "Brastel/Assets/Assets.h"
#include "Platform/Core/WaitingList.h"
#include "Platform/Display/TextureAtlas.h"

#include <functional>
#include <string>
#include <vector>

namespace Brastel {

/// The two files of an atlas, and the pictures they become on the graphics card.
///
/// Once they are there, the decoded pixels would only double the memory: they go, unless somebody has asked for them.
class AtlasFiles {
public:
    /// Registers `path`.png, as pixels only, and `path`.xml.
    AtlasFiles(Assets& assets, const std::string& path, const std::string& sceneKey);

    /// Uploads over several steps. The callback hears whether the pictures are there; at once when they are already, or
    /// when the files are not loaded.
    void Upload(std::function<void(bool isThere)> onDone);
    TextureAtlas* Get();   // uploads at once when only that is missing; null when it can't be had
    void Release() { atlas_ = nullptr; }
    void KeepBitmap() { keepsBitmap_ = true; }

    bool areFilesLoaded() const { return loadedPicture() && description_->xml(); }
    IAsset& picture() const { return *picture_; }
    IAsset& description() const { return *description_; }
    std::uint32_t pictureId() const { return pictureId_; }
    std::uint32_t descriptionId() const { return descriptionId_; }

private:
    Ref<Counted> loadedPicture() const;   // its pixels, or the texture that has taken their place
    void ForgetOutdated();
    void UploadPixels();
    void FinishUpload(const Ref<Bitmap>& pixels, Ref<Texture> texture);
    void Build(Ref<Texture> texture);

    std::uint32_t pictureId_;
    std::uint32_t descriptionId_;
    Ref<IAsset> picture_;
    Ref<IAsset> description_;
    Ref<TextureAtlas> atlas_;
    Weak<Counted> atlasPicture_;   // what it was made of
    bool keepsBitmap_ = false;
    WaitingList<bool> waiting_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
