#pragma once

#include "Brastel/Animation/MiniGame/GameAtlas.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/RenderTexture.h"

#include <array>
#include <cstdint>
#include <vector>

namespace Brastel {

/// The state of a nail, and with that the two modes of the editor: filing and painting.
enum class NailType : std::uint32_t { BROKEN, SHARP, DIRTY };

/// All that a child has put on one nail, cut to the nail's shape: paint, a pattern, the shine, stickers.
///
/// It measures in pixels of the stage, from the nail's top left corner.
class NailContent : public Container {
public:
    /// The shine and the rim may be null. The rim is the nail's line once more, so that no paint hides it.
    NailContent(const Image& nail, Ref<Texture> shine, Ref<Texture> rim);

    void Paint(Image& stamp, const std::vector<Point>& corners);
    void SetPattern(Ref<Image> pattern);   // null takes it off
    Container& stickers() const { return *stickers_; }
    Ref<Bitmap> Snapshot();

    bool isDecorated = false;   // from the first decoration on, whatever is taken off again

private:
    Ref<RenderTexture> paint_;
    Ref<Container> pattern_ = Create<Container>();
    Ref<Container> stickers_ = Create<Container>();
};

namespace Nails {

/// One nail of the hand in the salon.
struct Finger {
    NailType Type = NailType::BROKEN;
    std::uint32_t nailIndex = 1;   // broken: the finger's number; filed: the number of its shape
    Ref<NailContent> ContnentSprite;
    Ref<Platform::Bitmap> Bitmap;   // of the content, as it was when the editor last left it

    bool isFiled() const { return Type == NailType::SHARP; }
    bool isDecorated() const { return isFiled() && ContnentSprite && ContnentSprite->isDecorated; }
    std::string pictureName() const;
    void Clear();
};

}   // namespace Nails

using HandFingers = std::array<Nails::Finger, 5>;
HandFingers BrokenFingers();

}   // namespace Brastel
