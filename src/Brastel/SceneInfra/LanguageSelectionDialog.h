#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Xml.h"
#include "Platform/Display/DisplayObject.h"

#include <functional>
#include <string>

namespace Brastel {

class Scene;

/// The flags to choose a language from.
class LanguageSelectionDialog {
public:
    /// Hears of the language that was tapped, when the popup has closed.
    using OnClose = std::function<void(DisplayObject* object, const std::string& language)>;

    LanguageSelectionDialog(const XmlElement& xml, Scene& scene) : xml_(xml), scene_(scene) {}
    void ShowDialog(OnClose /*onClose*/) {}

private:
    XmlElement xml_;
    Scene& scene_;
};

}   // namespace Brastel
