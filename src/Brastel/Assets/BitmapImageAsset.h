#pragma once

#include "Brastel/Assets/FileAsset.h"

namespace Brastel {

/// A PNG or JPEG: as pixels, as a texture, or as an image ready for the screen.
///
/// Its pixels stay after `UnloadImage`, so that the next load need not read the file, unless its owner has
/// released them.
class BitmapImageAsset : public FileAsset {
public:
    BitmapImageAsset(std::string path, bool isLanguageSpecific, bool isExternal = false, bool loadsTexture = true,
                     bool loadsImage = true);

    void Load(const std::string& basePath, Callback onLoadComplete) override;
    void LoadImage(Callback onLoadComplete) override;
    void Dimensions(const AssetDimensions& dimensions) override;
    void Unload() override;
    void UnloadImage() override;
    void ReleaseBitmap(Ref<Texture> uploaded = nullptr) override;

    Ref<Image> image() override { return image_; }
    Ref<Texture> texture() const override { return texture_; }
    Ref<Bitmap> bitmap() const override { return bitmap_; }
    void MarkMultipleCopiesCreated() override { areCopiesCreated_ = true; }
    bool AreMultipleCopiesCreated() const override { return areCopiesCreated_; }

private:
    void Read(const LoadingRef& loading);
    void UploadPixels(const LoadingRef& loading);
    void ReadAgain(const LoadingRef& loading, const std::string& reason);

    bool isExternal_;
    bool loadsTexture_;
    bool loadsImage_;
    bool wantsTexture_ = false;   // of the load under way
    bool wantsImage_ = false;
    std::string file_;
    Ref<Bitmap> bitmap_;
    Ref<Texture> texture_;
    Ref<Image> image_;
    bool areCopiesCreated_ = false;
};

}   // namespace Brastel
