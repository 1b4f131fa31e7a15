#pragma once

#include "Brastel/SceneInfra/Dialogs/Dialog.h"

#include <functional>
#include <string>

namespace Brastel {

class Scene;

/// The flags to choose a language from.
///
///     <language_dialog_positioner spritesheet_path="spritesheets/languages" mode="relative" align_pivots="true" … >
///         <object name="choose_flag" … />      marks the language that is spoken now
///         <object name="flag_en" … />          and so on, one for each language
///     </language_dialog_positioner>
class LanguageSelectionDialog {
public:
    /// Hears of the language that was tapped, when the popup has closed. There is never an object.
    using OnClose = std::function<void(DisplayObject* object, const std::string& language)>;

    LanguageSelectionDialog(const XmlElement& xml, Scene& scene);

    void ShowDialog(OnClose onClose);   // ignored while it shows; a tap beside the flags closes it and calls nobody

private:
    void MarkCurrentLanguage();
    void FlagTapped(const std::string& name);

    Scene& scene_;
    Dialog dialog_;
    Dialog::Handlers handlers_;
    OnClose onClose_;
};

}   // namespace Brastel
