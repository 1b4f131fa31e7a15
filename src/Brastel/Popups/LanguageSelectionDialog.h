#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Xml.h"

namespace Brastel {

class Scene;

/// The flags to choose a language from.
class LanguageSelectionDialog {
public:
    LanguageSelectionDialog(const XmlElement& xml, Scene& scene) : xml_(xml), scene_(scene) {}

private:
    XmlElement xml_;
    Scene& scene_;
};

}   // namespace Brastel
