#pragma once

#include "Brastel/IconsControls/SimpleButtonControl.h"

namespace Brastel {

/// Opens the scene's settings popup; a scene without one only clicks.
class SettingsControl : public SimpleButtonControl {
public:
    SettingsControl(const XmlElement& xml, Scene& scene);
};

}   // namespace Brastel
