#pragma once

#include "Brastel/Assets/AssetDimensions.h"
#include "Platform/Display/Image.h"

#include <optional>
#include <string>

namespace Brastel {

class Scene;

/// The picture of a control, from a file of its own or from an atlas of its scene, and the rectangle it belongs in.
class IconPicture {
public:
    /// With a `file` it is loaded and let go with the scene; without one, `name` is looked up in the atlas that
    /// `spritesheet_id` names.
    IconPicture(const XmlElement& xml, Scene& scene, const std::string& file, const std::string& name);

    /// For one whose size goes from one share to another. Throws when that runs backwards, and for a file that differs
    /// by language.
    static IconPicture ForPulse(const XmlElement& xml, Scene& scene, double from, double to);

    AssetDimensions dimensions;
    Ref<Texture> texture() const;   // null until the scene has loaded, or when the picture could not be
    Ref<Image> MakeImage() const;   // in its place

private:
    Scene& scene_;
    std::optional<std::uint32_t> file_;   // its place among the scene's assets
    std::string atlasId_;
    std::string name_;
};

}   // namespace Brastel
