#pragma once

#include "Brastel/Assets/AssetDimensions.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/TextureAtlas.h"

#include <string>

namespace Brastel {

/// The guide's speech bubble. It grows out of one point, bobs while it shows, and shrinks back into it.
///
///     <bubble texture_name="bubble" pivot_x="40" pivot_y="210" x="60" y="120" width="220" height="210"/>
///
/// The pivot is that point, in the picture's own units; `x` and `y` say where it stands beside the guide.
class Bubble : public Container {
public:
    explicit Bubble(const XmlElement& xml);

    void Init(TextureAtlas* atlas);   // null: there is no picture, and nothing shows
    void Show(bool animate = true);
    void Hide(bool animate = true);

    /// Puts a picture into the middle of the bubble, in place of what was there.
    void SetContent(const Ref<Container>& picture);

private:
    std::string textureName_;
    AssetDimensions place_;
    double restScale_ = 0;
};

}   // namespace Brastel
