#pragma once

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/Assets/AssetPositionerAnimation.h"

#include <cstdint>
#include <optional>
#include <string>

namespace Brastel {

/// One place of a layout: its rectangle, and what stands in it.
///
///     <object name="exit" x="620" y="20" width="110" height="110" image="popups/exit.png" level="2" fill="false"/>
class AssetPositionInfo {
public:
    explicit AssetPositionInfo(const XmlElement& xml, double scaleX, double scaleY, std::uint32_t soundSetId = NONE);

    AssetDimensions& dim() { return dim_; }                       // where it is now, in pixels
    const AssetDimensions& origDim() const { return origDim_; }   // where it was first

    /// What stands here. A new object takes on the pivot and the colour of the place; a place without a size takes the
    /// size of its object.
    const Ref<DisplayObject>& image() const { return image_; }
    void SetImage(Ref<DisplayObject> image);
    void TakeMissingSize(const DisplayObject& image);

    std::string imageName;                                       // the file it names, if any
    std::uint32_t assetNumber() const { return assetNumber_; }   // of a picture in Assets
    void SetAssetNumber(std::uint32_t index);                    // throws when the place names a file of its own
    void InvalidateAssetNumber() { SetAssetNumber(NONE); }
    bool isAssetNumberValid() const { return assetNumber_ != NONE; }

    /// How an object fits in: stretched, or else scaled to fit, or else as it is; in the middle or the top left corner.
    bool isFillPosition;
    bool isScaledPosition;
    bool isCenterPosition;
    bool isFlipped() const { return isFlipped_; }     // upside down
    bool isFlippedX() const { return isFlippedX_; }   // left to right

    std::uint32_t level() const { return level_; }   // lower ones lie below; NONE: above all that have one
    bool isLevelValid() const { return level_ != NONE; }
    const std::string& SpritesheetId() const { return spritesheetId_; }
    const std::string& OrderGroup() const { return orderGroup_; }
    std::uint32_t Order() const { return order_; }
    std::uint32_t color() const { return color_; }
    const std::string& id() const { return id_; }
    const XmlElement& xml() const { return xml_; }

    void Animate() const;   // brings the object in, and plays the sound of the place
    void PlaySound() const;
    bool hasSound() const { return soundId_ != NONE; }

private:
    XmlElement xml_;
    AssetDimensions dim_;
    AssetDimensions origDim_;
    std::uint32_t assetNumber_ = NONE;
    std::uint32_t soundId_ = NONE;
    Ref<DisplayObject> image_;
    std::uint32_t level_;
    std::uint32_t color_;
    bool isFlipped_;
    bool isFlippedX_;
    AssetPositionerAnimation animation_;
    std::string spritesheetId_;
    std::string orderGroup_;
    std::uint32_t order_;
    std::optional<double> pivotX_;
    std::optional<double> pivotY_;
    std::string id_;
};

}   // namespace Brastel
