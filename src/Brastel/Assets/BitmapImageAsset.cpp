/*
 * Turns a picture file into pixels, then a texture, then an image, going only as far as the load
 * under way wants. Load and LoadImage both open a load through FileAsset and enter at Read, or at
 * UploadPixels when pixels are still held. Each step ends in a callback that first checks whether
 * its load is still current, so results that arrive after an unload or a newer load are dropped.
 */
#include "Brastel/Assets/BitmapImageAsset.h"

#include "Brastel/Assets/AssetDimensions.h"
#include "Platform/Device/Files.h"
#include "Platform/Media/Loading.h"

#include <stdexcept>

namespace Brastel {

BitmapImageAsset::BitmapImageAsset(std::string path, bool isLanguageSpecific, bool isExternal, bool loadsTexture,
                                   bool loadsImage)
    : FileAsset(std::move(path), isLanguageSpecific, "assets/en"),
      isExternal_(isExternal),
      loadsTexture_(loadsTexture),
      loadsImage_(loadsImage) {
    // UploadPixels creates the image from the texture, so an image cannot be asked for alone.
    if (loadsImage && !loadsTexture)
        throw std::invalid_argument("Illegal configuration: an image without a texture, " + this->path());
}

void BitmapImageAsset::Load(const std::string& basePath, Callback onLoadComplete) {
    if (image_)
        throw std::logic_error("Expected to call Unload/UnloadImage first!! " + path());
    // With pixels in hand, a new load may replace one under way or follow a failed one; without
    // them, both cases throw.
    if (!bitmap_ && (isLoadingInProgress() || isLoadFailed()))
        throw std::logic_error("unexpeceted flow!!! " + path());

    file_ = (isExternal_ ? Folder::Storage() : Folder::Application()).PathOf(basePath + "/" + path());
    wantsTexture_ = loadsTexture_;
    wantsImage_ = loadsImage_;
    const LoadingRef loading = BeginLoad(file_, std::move(onLoadComplete));
    bitmap_ ? UploadPixels(loading) : Read(loading);
}

void BitmapImageAsset::LoadImage(Callback onLoadComplete) {
    if (isLoadingInProgress())
        return AwaitLoad(std::move(onLoadComplete));
    if (image_ || file_.empty())
        return CallOnce(onLoadComplete);

    wantsTexture_ = wantsImage_ = true;
    const LoadingRef loading = BeginLoad(file_, std::move(onLoadComplete));
    bitmap_ ? UploadPixels(loading) : Read(loading);
}

void BitmapImageAsset::Read(const LoadingRef& loading) {
    ++loading->readCount;
    bitmap_ = nullptr;
    LoadPicture(loading->file, callbacks_.Bind([this, loading](Ref<Bitmap> bitmap, const std::string& reason) {
        if (!isCurrent(loading))
            return EndLoad(loading, false, false);
        if (!bitmap)
            return ReadAgain(loading, reason);
        bitmap_ = std::move(bitmap);
        UploadPixels(loading);
    }));
}

void BitmapImageAsset::UploadPixels(const LoadingRef& loading) {
    if (!wantsTexture_)
        return EndLoad(loading, true, false);
    Texture::FromBitmapAsync(bitmap_, callbacks_.Bind([this, loading](Ref<Texture> texture) {
        if (!isCurrent(loading))
            return EndLoad(loading, false, false);
        texture_ = std::move(texture);
        // A missing texture costs another read only when an image depends on it; otherwise the
        // load ends as loaded with its pixels alone.
        if (!texture_ && wantsImage_)
            return ReadAgain(loading, "No texture for " + loading->file);
        if (wantsImage_) {
            image_ = Create<Image>(texture_);
            image_->SetSmoothing(Smoothing::TRILINEAR);
        }
        EndLoad(loading, true, false);
    }));
}

void BitmapImageAsset::ReadAgain(const LoadingRef& loading, const std::string& reason) {
    // readCount already includes the read just made: with MAX_READS at 3, counts 1 and 2 read
    // again and 3 gives up. A load given up ends as both loaded and failed.
    if (loading->readCount < MAX_READS)
        return Read(loading);
    ReportFailure(reason);
    EndLoad(loading, true, true);
}

void BitmapImageAsset::Dimensions(const AssetDimensions& dimensions) {
    if (!image_)
        throw std::logic_error("The image is not loaded. asset path:" + path());
    dimensions.InitDisplayObjectDims(*image_);
}

void BitmapImageAsset::ReleaseBitmap(Ref<Texture> uploaded) {
    if (!isLoaded() || areCopiesCreated_)
        return;   // the pixels are on their way somewhere, or another owner may read them
    if (!image_ && uploaded)
        texture_ = std::move(uploaded);
    // Pixels go only once a texture is there; after that, a new load has to read the file again.
    if (texture_)
        bitmap_ = nullptr;
}

void BitmapImageAsset::UnloadImage() {
    // Outdates the load under way, so that its callbacks cannot bring back a texture or an image
    // later.
    ForgetLoad();
    if (image_)
        image_->Dispose();
    image_ = nullptr;
    texture_ = nullptr;
}

void BitmapImageAsset::Unload() {
    UnloadImage();
    bitmap_ = nullptr;
}

}   // namespace Brastel
