#pragma once

#include "Brastel/Assets/FileAsset.h"

namespace Brastel {

/// The second and every further registration of a picture or sound under one key: the same file, loaded once, and an
/// image of its own over the same texture.
class ImageCloneAsset : public IAsset {
public:
    explicit ImageCloneAsset(Ref<FileAsset> source) : source_(std::move(source)) {}

    void Load(const std::string& basePath, Callback onLoadComplete) override;
    void LoadImage(Callback onLoadComplete) override { source_->LoadImage(std::move(onLoadComplete)); }
    void Dimensions(const AssetDimensions& dimensions) override;
    void Unload() override;   // its own image alone
    void UnloadImage() override { Unload(); }
    std::string LanguageBasePath(const std::string& path) const override { return source_->LanguageBasePath(path); }

    bool isLoaded() const override { return source_->isLoaded(); }
    bool isLoadingInProgress() const override { return source_->isLoadingInProgress(); }
    bool isLoadFailed() const override { return false; }   // the source has said so already
    bool isLanguageSpecific() const override { return source_->isLanguageSpecific(); }

    Ref<Image> image() override;   // null while the source has none
    Ref<Texture> texture() const override { return image_ ? image_->texture() : source_->texture(); }
    Ref<Bitmap> bitmap() const override { return source_->bitmap(); }
    Ref<Sound> sound() const override { return source_->sound(); }

private:
    Ref<FileAsset> source_;
    Ref<Image> image_;
};

}   // namespace Brastel
