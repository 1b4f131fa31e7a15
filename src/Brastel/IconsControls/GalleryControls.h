#pragma once

#include "Brastel/IconsControls/SimpleButtonControl.h"

namespace Brastel {

/// Buttons that open the gifts scene as an album, each at a page of its own.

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
