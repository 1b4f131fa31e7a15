/*
 * Reads one place of a layout from its XML element, registers the picture and sound it names, and
 * later fits an object to it. The constructor takes the stage, assets and sounds from GameInfo, so
 * that context must be set up before. SetImage applies pivot, missing size and colour; Animate and
 * PlaySound use the sound number obtained in the constructor.
 */
#include "Brastel/Assets/AssetPositionInfo.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Display/Image.h"

#include <stdexcept>

namespace Brastel {
namespace {

// Tells a missing attribute from a zero: a pivot of 0 is applied, an absent one leaves the
// object's own.
std::optional<double> NumberIfThere(const XmlElement& xml, const char* attribute) {
    return xml.Has(attribute) ? std::optional(xml.Number(attribute)) : std::nullopt;
}

}   // namespace

AssetPositionInfo::AssetPositionInfo(const XmlElement& xml, double scaleX, double scaleY, std::uint32_t soundSetId)
    : imageName(xml.Text("image")),
      isFillPosition(xml.Flag("fill", true)),
      isScaledPosition(xml.Flag("image_scale", true)),
      isCenterPosition(xml.Flag("image_center", true)),
      xml_(xml),
      level_(xml.Unsigned("level", NONE)),
      color_(xml.Unsigned("color", NONE)),
      isFlipped_(xml.Flag("flip")),
      isFlippedX_(xml.Flag("flip_x")),
      animation_(xml),
      spritesheetId_(xml.Text("spritesheet_id")),
      orderGroup_(xml.Text("order_group")),
      order_(xml.Unsigned("order")),
      pivotX_(NumberIfThere(xml, "pivotX")),
      pivotY_(NumberIfThere(xml, "pivotY")),
      id_(xml.Text("id")) {
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    dim_.InitFromXml(xml, scaleX, scaleY, context.stage());
    // Copied before an object can fill in a missing size, so origDim_ keeps the 0 there.
    origDim_.InitFromObject(dim_);
    if (!imageName.empty())
        assetNumber_ = context.assets().AddAsset(imageName, false, nullptr, true, true,
                                                 xml.Text("image_asset_id", Assets::GLOBAL_KEY));
    if (xml.Has("sound"))
        soundId_ = context.soundMngr().AddSound(xml.Text("sound"), soundSetId);
}

void AssetPositionInfo::SetImage(Ref<DisplayObject> image) {
    image_ = std::move(image);
    if (!image_)
        return;
    if (pivotX_)
        image_->SetPivotX(*pivotX_);
    if (pivotY_)
        image_->SetPivotY(*pivotY_);
    TakeMissingSize(*image_);
    if (Image* const picture = dynamic_cast<Image*>(image_.get()); picture && color_ != NONE)
        picture->SetColor(color_);
}

void AssetPositionInfo::TakeMissingSize(const DisplayObject& image) {
    // Each side is filled separately: a width of 0 with scale 1.5 and an object 200 wide gives
    // 300, which later objects no longer change.
    if (dim_.width == 0)
        dim_.width = image.width() * dim_.scale();
    if (dim_.height == 0)
        dim_.height = image.height() * dim_.scale();
}

void AssetPositionInfo::SetAssetNumber(std::uint32_t index) {
    // Holds for NONE as well, so InvalidateAssetNumber also throws for a place with an imageName.
    if (!imageName.empty())
        throw std::logic_error("Can not assign asset number in this case. it is already assigned!!! " + xml_.Path());
    assetNumber_ = index;
}

void AssetPositionInfo::Animate() const {
    // Without an object the sound is not passed on either; PlaySound works without one.
    if (image_)
        animation_.Animate(*image_, soundId_);
}

void AssetPositionInfo::PlaySound() const {
    if (hasSound())
        GameInfo::gloablGameInfo().soundMngr().PlaySound(soundId_);
}

}   // namespace Brastel
