#include "Brastel/SceneInfra/Spritesheet/AtlasFiles.h"

#include "Brastel/GameInterface/GameInfo.h"

#include <exception>

namespace Brastel {
namespace {

constexpr std::string_view WITHOUT_VIDEOS = "without_videos/";   // pictures for computers, with a present in them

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

Ref<Counted> AtlasFiles::loadedPicture() const {
    if (Ref<Bitmap> pixels = picture_->bitmap())
        return pixels;
    return picture_->texture();
}

void AtlasFiles::ForgetOutdated() {
    const Ref<Counted> picture = loadedPicture();
    if (picture && atlasPicture_ != picture.get())
        Release();   // the files were loaded anew, in another language
}

void AtlasFiles::Upload(std::function<void(bool)> onDone) {
    ForgetOutdated();
    if (atlas_ || !areFilesLoaded() || !picture_->bitmap())
        return CallOnce(onDone, Get() != nullptr);
    if (waiting_.Add(std::move(onDone)))
        UploadPixels();
}

void AtlasFiles::UploadPixels() {
    const Ref<Bitmap> pixels = picture_->bitmap();
    Texture::FromBitmapAsync(
        pixels, callbacks_.Bind([this, pixels](Ref<Texture> texture) { FinishUpload(pixels, std::move(texture)); }));
}

void AtlasFiles::FinishUpload(const Ref<Bitmap>& pixels, Ref<Texture> texture) {
    if (!atlas_ && areFilesLoaded()) {
        if (!picture_->bitmap())
            Build(picture_->texture());   // it is listed twice, and the other one was quicker
        else if (picture_->bitmap() != pixels)
            return UploadPixels();   // the files left meanwhile and came again
        else if (texture)
            Build(std::move(texture));
    }
    waiting_.CallAll(atlas_ != nullptr);
}

TextureAtlas* AtlasFiles::Get() {
    ForgetOutdated();
    if (!atlas_ && areFilesLoaded()) {
        try {
            Build(picture_->bitmap() ? Texture::FromBitmap(*picture_->bitmap()) : picture_->texture());
        } catch (const std::exception& fault) {
            FirebaseWrapper::LogError("LoadAtlas", fault.what());
        }
    }
    return atlas_.get();
}

void AtlasFiles::Build(Ref<Texture> texture) {
    try {
        atlas_ = Create<TextureAtlas>(std::move(texture), description_->xml());
    } catch (const std::exception& fault) {
        return FirebaseWrapper::LogError("LoadAtlas", fault.what());
    }
    if (GameInfo::isGlobalReady() && !GameInfo::gloablGameInfo().isMobileDevice())
        atlas_->Prefer(WITHOUT_VIDEOS);
    if (!keepsBitmap_)
        picture_->ReleaseBitmap(atlas_->texture());
    atlasPicture_ = loadedPicture();
}

}   // namespace Brastel
