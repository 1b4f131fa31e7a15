#pragma once

#include "Brastel/IconsControls/SimpleButtonControl.h"

namespace Brastel {

/// Recommends the app: the device's share sheet offers `title` with the link to its store page.
class ShareControl : public SimpleButtonControl {
public:
    ShareControl(const XmlElement& xml, Scene& scene);
};

}   // namespace Brastel
