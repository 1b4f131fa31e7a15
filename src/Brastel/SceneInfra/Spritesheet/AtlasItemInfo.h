#pragma once

#include "Brastel/Assets/AssetDimensions.h"
#include "Platform/Display/Image.h"

#include <string>

namespace Brastel {

/// One named picture of an atlas, the rectangle it belongs in, and the image made for it.
class AtlasItemInfo {
public:
    /// From an element (`name`, `spritesheet_id` and the rectangle), or from a name and a rectangle. `scale`: one
    /// factor for both axes instead of the game's two.
    explicit AtlasItemInfo(const XmlElement& xml = {}, const std::string& name = "", double scale = -1,
                           const AssetDimensions* dims = nullptr, const std::string& atlasId = "");

    const std::string& name() const { return name_; }
    const std::string& atlasId() const { return atlasId_; }
    AssetDimensions& dim() { return dim_; }
    const Ref<Image>& image() const { return image_; }

    void AssignTexture(Ref<Texture> texture, bool disposeOld = true);
    void AssignImage(Ref<Image> image, bool disposeOld = true);
    void Dispose();

private:
    std::string name_;
    std::string atlasId_;
    AssetDimensions dim_;
    Ref<Image> image_;
};

}   // namespace Brastel
