#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Xml.h"

namespace Brastel {

class Scene;

/// Music, sounds and what else the family can set.
class SettingsDialog {
public:
    SettingsDialog(const XmlElement& xml, Scene& scene) : xml_(xml), scene_(scene) {}

    void ShowDialog() {}

private:
    XmlElement xml_;
    Scene& scene_;
};

}   // namespace Brastel
