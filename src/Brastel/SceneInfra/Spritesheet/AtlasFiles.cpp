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

void AtlasFiles::Upload(std::function<void(bool)> onDone) {
    const Ref<Bitmap> pixels = picture_->bitmap();
    if (pixels && atlasPixels_ != pixels.get())
        Release();   // the files were loaded anew, in another language
    if (atlas_ || !pixels || !description_->xml())
        return CallOnce(onDone, atlas_ != nullptr);

    waiting_.push_back(std::move(onDone));
    if (waiting_.size() > 1)
        return;
    Texture::FromBitmapAsync(pixels, callbacks_.Bind([this, pixels](Ref<Texture> texture) {
        const bool isStillWanted = picture_->bitmap() == pixels && description_->xml();
        if (texture && isStillWanted && !atlas_)
            Build(std::move(texture));
        const bool isThere = atlas_ != nullptr;
        for (std::function<void(bool)>& waiting : std::exchange(waiting_, {}))
            CallOnce(waiting, isThere);
    }));
}

TextureAtlas* AtlasFiles::Get() {
    if (!atlas_ && picture_->bitmap() && description_->xml()) {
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
