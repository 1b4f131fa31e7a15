#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Color.h"
#include "Platform/Core/Xml.h"

#include <cstdint>
#include <map>
#include <optional>
#include <string>
#include <vector>

namespace ColoringApp {

/// A pixel from which the magic wand paints an area, with the colours that suit it.
class MagicPaintPixelInfo {
public:
    explicit MagicPaintPixelInfo(const XmlElement& xml, std::optional<std::vector<Color>> colors = std::nullopt);

    std::uint32_t x() const { return x_; }
    std::uint32_t y() const { return y_; }
    bool hasSpecificColors() const { return colors_.has_value(); }
    Color RandomizeColor() const;   // 0xRRGGBB; opaque white when there is none to choose from

private:
    std::uint32_t x_;
    std::uint32_t y_;
    std::optional<std::vector<Color>> colors_;
};

/// What the magic wand knows of one picture: skin looks like skin, and both eyes have one colour.
class MagicPaintImageInfo {
public:
    explicit MagicPaintImageInfo(const XmlElement& xml);

    std::uint32_t id() const { return id_; }
    /// The pixels of one run: all single ones and one choice out of each group, in any order, but those with colours of
    /// their own come first.
    std::vector<MagicPaintPixelInfo> RandomizePixels() const;

private:
    using Pixels = std::vector<MagicPaintPixelInfo>;
    std::uint32_t id_;
    Pixels pixels_;
    std::vector<std::vector<Pixels>> pixelsGroups_;   // each a list of choices
};

/// The same for all pictures, read when it is first asked for.
///
///     <magic_paint_images_info>
///         <image_info id="7">
///             <pixel x="120" y="80" colors="0xFFD700,0xFFA500"/>
///             <pixels_groups id="body"> <pixel x="300" y="200"/> <pixel x="410" y="215"/> </pixels_groups>
///             <pixels_groups>
///                 <pixels_group> <pixel x="20" y="30" colors="0x87CEEB"/> </pixels_group>
///                 <pixels_group> <pixel x="20" y="30" colors="0xFF7F50"/> </pixels_group>
///             </pixels_groups>
///         </image_info>
///     </magic_paint_images_info>
///
/// Groups with an id ("body", "lips", "colored_eyes"; "unicorn" and "dino" with a sub_id, "body" or "eyes") bring their
/// colours along, one for all their pixels.
class MagicPaintImagesInfo {
public:
    explicit MagicPaintImagesInfo(const XmlElement& xml);
    const MagicPaintImageInfo* ImageInfo(std::uint32_t pictureNumber);   // from 1; null: nothing is known of it

private:
    std::map<std::uint32_t, XmlElement> elements_;
    std::map<std::uint32_t, MagicPaintImageInfo> images_;
};

}   // namespace ColoringApp
