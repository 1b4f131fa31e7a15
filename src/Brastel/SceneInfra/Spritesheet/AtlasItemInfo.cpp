#include "Brastel/SceneInfra/Spritesheet/AtlasItemInfo.h"

#include "Brastel/GameInterface/GameInfo.h"

namespace Brastel {

AtlasItemInfo::AtlasItemInfo(const XmlElement& xml, const std::string& name, double scale, const AssetDimensions* dims,
                             const std::string& atlasId)
    : name_(name.empty() ? xml.Text("name") : name), atlasId_(xml ? xml.Text("spritesheet_id") : atlasId) {
    if (xml) {
        const GlobalGameInfo& context = GameInfo::gloablGameInfo();
        dim_.InitFromXml(xml, scale > 0 ? scale : context.scaleX(), scale > 0 ? scale : context.scaleY(),
                         context.stage());
    }
    if (dims)
        dim_.InitFromObject(*dims);
}

void AtlasItemInfo::AssignTexture(Ref<Texture> texture, bool disposeOld) {
    const Ref<Image> image = Create<Image>(std::move(texture));
    image->SetSmoothing(Smoothing::TRILINEAR);
    AssignImage(image, disposeOld);
}

void AtlasItemInfo::AssignImage(Ref<Image> image, bool disposeOld) {
    if (image == image_)
        return;
    if (disposeOld)
        Dispose();
    image_ = std::move(image);
    if (image_)
        dim_.InitDisplayObjectDims(*image_);
}

void AtlasItemInfo::Dispose() {
    if (image_)
        image_->Dispose();
    image_ = nullptr;
}

}   // namespace Brastel
