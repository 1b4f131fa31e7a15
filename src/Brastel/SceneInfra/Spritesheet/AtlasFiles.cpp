#include "Brastel/SceneInfra/Spritesheet/AtlasFiles.h"

#include "Brastel/Wrappers/FirebaseWrapper.h"

#include <exception>

namespace Brastel {
namespace {

/// The same atlas may be listed twice: both mean the one registration.
std::uint32_t Register(Assets& assets, const std::string& file, const std::string& sceneKey) {
    const std::uint32_t known = assets.FindAssetIndex(file, sceneKey);
    return known != NONE ? known : assets.AddAsset(file, false, nullptr, false, false, sceneKey);
}

}   // namespace

AtlasFiles::AtlasFiles(Assets& assets, const std::string& path, const std::string& sceneKey)
    : pictureId_(Register(assets, path + ".png", sceneKey)),
      descriptionId_(Register(assets, path + ".xml", sceneKey)),
      picture_(assets.Asset(pictureId_)),
      description_(assets.Asset(descriptionId_)) {}

void AtlasFiles::ForgetOutdated() {
    const Ref<Bitmap> pixels = picture_->bitmap();
    if (pixels && atlasPixels_ != pixels.get())
        Release();   // the files were loaded anew, in another language
}

void AtlasFiles::Upload(std::function<void(bool)> onDone) {
    ForgetOutdated();
    if (atlas_ || !areFilesLoaded())
        return CallOnce(onDone, atlas_ != nullptr);
    waiting_.push_back(std::move(onDone));
    if (waiting_.size() == 1)
        UploadPixels();
}

void AtlasFiles::UploadPixels() {
    Texture::FromBitmapAsync(picture_->bitmap(),
                             callbacks_.Bind([this, pixels = picture_->bitmap()](Ref<Texture> texture) {
                                 if (!atlas_ && areFilesLoaded() && picture_->bitmap() != pixels)
                                     return UploadPixels();   // the files left meanwhile and came again
                                 if (!atlas_ && areFilesLoaded() && texture)
                                     Build(std::move(texture));
                                 const bool isThere = atlas_ != nullptr;
                                 for (std::function<void(bool)>& waiting : std::exchange(waiting_, {}))
                                     CallOnce(waiting, isThere);
                             }));
}

TextureAtlas* AtlasFiles::Get() {
    ForgetOutdated();
    if (!atlas_ && areFilesLoaded()) {
        try {
            Build(Texture::FromBitmap(*picture_->bitmap()));
        } catch (const std::exception& fault) {
            FirebaseWrapper::LogError("LoadAtlas", fault.what());
        }
    }
    return atlas_.get();
}

void AtlasFiles::Build(Ref<Texture> texture) {
    try {
        atlas_ = Create<TextureAtlas>(std::move(texture), description_->xml());
        atlasPixels_ = Weak<Bitmap>(*picture_->bitmap());
    } catch (const std::exception& fault) {
        FirebaseWrapper::LogError("LoadAtlas", fault.what());
    }
}

}   // namespace Brastel
