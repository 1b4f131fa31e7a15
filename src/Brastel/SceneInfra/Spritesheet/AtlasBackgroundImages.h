#pragma once

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"
#include "Platform/Display/Image.h"

namespace Brastel {

/// The background of a scene, taken from one of its atlases, and further pictures on top of it.
///
///     <atlas id="home"><background name="meadow"/><partial_background name="tree" x="20" … /></atlas>
class AtlasBackgroundImages {
public:
    AtlasBackgroundImages(std::shared_ptr<AtlasSource> atlas, const XmlElement& xml);
    ~AtlasBackgroundImages() { Dispose(); }

    void AddSceneObjects();
    void Dispose();
    bool hasBackground() const { return hasBackground_; }
    Ref<Image> GetBackground(const std::string& name) const;   // null until it was added

private:
    struct Background {
        std::string name;
        AssetDimensions dimensions;
        Ref<Image> image;
    };
    std::shared_ptr<AtlasSource> atlas_;
    std::vector<Background> backgrounds_;
    bool hasBackground_;
};

}   // namespace Brastel
