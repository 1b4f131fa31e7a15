/*
 * Forwards loading to a shared file asset and keeps a private image over that asset's texture. The
 * image is made on demand and compared with the source at each request, so a reload of the source
 * needs no notice to the clone.
 */
#include "Brastel/Assets/ImageCloneAsset.h"

#include "Brastel/Assets/AssetDimensions.h"

#include <stdexcept>

namespace Brastel {

void ImageCloneAsset::Load(const std::string& basePath, Callback onLoadComplete) {
    // A sound throws when it is asked to load while loading or already loaded, so only an idle
    // source gets the call.
    if (source_->isLoadingInProgress())
        source_->AwaitLoad(std::move(onLoadComplete));
    else if (source_->isLoaded())
        CallOnce(onLoadComplete);
    else
        source_->Load(basePath, std::move(onLoadComplete));
}

Ref<Image> ImageCloneAsset::image() {
    const Ref<Image> original = source_->image();
    // The old image goes first; if the source still has one, the lines below build a new one over
    // its present texture.
    if (!original || (image_ && image_->texture() != original->texture()))   // it was let go, or loaded anew
        Unload();
    if (original && !image_) {
        image_ = Create<Image>(original->texture());
        image_->SetSmoothing(original->smoothing());
    }
    return image_;
}

void ImageCloneAsset::Dimensions(const AssetDimensions& dimensions) {
    if (!image())
        throw std::logic_error("unexpected flow!!! The image is not loaded: " + source_->path());
    dimensions.InitDisplayObjectDims(*image_);
}

void ImageCloneAsset::Unload() {
    if (image_)
        image_->Dispose();
    image_ = nullptr;
}

}   // namespace Brastel
