#pragma once

#include "Brastel/IconsControls/SimpleButtonControl.h"

namespace Brastel {

class GameBase;

enum class GiftAlbum { STICKERS, ANIMATED_STICKERS, AWARDS };

/// Opens the gifts scene as an album; `push` remembers the way back.
void OpenGiftAlbum(GameBase& game, GiftAlbum album, bool push = true);

/// Buttons that open an album each.

class StickersGalleryControl : public SimpleButtonControl {
public:
    StickersGalleryControl(const XmlElement& xml, Scene& scene);
};

class AnimatedStickersGalleryControl : public SimpleButtonControl {
public:
    AnimatedStickersGalleryControl(const XmlElement& xml, Scene& scene);
};

class AwardsGalleryControl : public SimpleButtonControl {
public:
    AwardsGalleryControl(const XmlElement& xml, Scene& scene);
};

}   // namespace Brastel
