/*
 * Finds a control's picture in one of two sources and fits it into its rectangle. The constructor
 * registers a file with the scene and keeps only its index; the texture is looked up at each call,
 * so a picture made before the scene has loaded can still deliver it afterwards.
 */
#include "Brastel/IconsControls/IconPicture.h"

#include "Brastel/SceneInterface/Scene.h"

#include <stdexcept>

namespace Brastel {

IconPicture::IconPicture(const XmlElement& xml, Scene& scene, const std::string& file, const std::string& name)
    : scene_(scene), atlasId_(xml.Text("spritesheet_id")), name_(name) {
    const GameInfo& context = scene.gameInfo();
    dimensions.InitFromXml(xml, context.scaleX(), context.scaleY(), scene.stage());
    if (!file.empty())
        file_ = scene.AddSceneAsset(
            {context.assets().AddAsset(file, false, nullptr, true, true, std::to_string(scene.sceneId()))}, false);
}

IconPicture IconPicture::ForPulse(const XmlElement& xml, Scene& scene, double from, double to) {
    const IconPicture picture(xml, scene, xml.Text("file"), xml.Text("name"));
    if (picture.file_ && scene.Asset(*picture.file_).isLanguageSpecific())
        throw std::invalid_argument("Not supported case!!! " + xml.Path());
    // Equal shares are allowed: from 1.0 to 1.0 passes, from 1.0 to 0.9 throws.
    if (to < from)
        throw std::invalid_argument("unsupported configuration!! " + xml.Path());
    return picture;
}

Ref<Texture> IconPicture::texture() const {
    // file_ decides alone: once a file was given, the atlas is not tried, even if the file has no
    // texture.
    return file_ ? scene_.Asset(*file_).texture() : scene_.AtlasTextureFromName(atlasId_, name_);
}

Ref<Image> IconPicture::MakeImage() const {
    const Ref<Image> image = Create<Image>(texture());
    image->SetSmoothing(Smoothing::TRILINEAR);
    dimensions.InitDisplayObjectDims(*image);
    return image;
}

}   // namespace Brastel
