#include "Brastel/SceneInfra/Spritesheet/AtlasBackgroundImages.h"

#include "Brastel/GameInterface/GameInfo.h"

namespace Brastel {

AtlasBackgroundImages::AtlasBackgroundImages(std::shared_ptr<AtlasSource> atlas, const XmlElement& xml)
    : atlas_(std::move(atlas)), hasBackground_(xml.HasChild("background")) {
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    const Stage& stage = context.stage();
    if (hasBackground_)
        backgrounds_.push_back(
            {xml.Child("background").Text("name"), AssetDimensions(0, 0, stage.width(), stage.height()), nullptr});
    for (const XmlElement& partial : xml.Children("partial_background")) {
        Background& background =
            backgrounds_.emplace_back(Background{partial.Text("name"), AssetDimensions(), nullptr});
        background.dimensions.InitFromXml(partial, context.scaleX(), context.scaleY(), stage);
    }
}

void AtlasBackgroundImages::AddSceneObjects() {
    Dispose();
    Stage& stage = GameInfo::gloablGameInfo().stage();
    for (Background& background : backgrounds_) {
        const Ref<Texture> texture = atlas_->AtlasTextureFromName(background.name);
        if (!texture)
            continue;
        background.image = Create<Image>(texture);
        background.dimensions.InitDisplayObjectDims(*background.image);
        stage.AddChild(background.image);
    }
}

void AtlasBackgroundImages::Dispose() {
    for (Background& background : backgrounds_)
        if (const Ref<Image> image = std::exchange(background.image, nullptr))
            image->Dispose();
}

Ref<Image> AtlasBackgroundImages::GetBackground(const std::string& name) const {
    for (const Background& background : backgrounds_)
        if (background.name == name)
            return background.image;
    return nullptr;
}

}   // namespace Brastel
