/*
 * Shows a popup of flags and passes on the language of the one tapped: the constructor prepares a
 * handler for each flag place, ShowDialog hands them to the dialog, and FlagTapped closes it and
 * calls back.
 */
#include "Brastel/SceneInfra/Dialogs/LanguageSelectionDialog.h"

#include "Brastel/SceneInterface/Scene.h"

namespace Brastel {
namespace {

const std::string FLAG = "flag_";   // and the code of the language

}   // namespace

LanguageSelectionDialog::LanguageSelectionDialog(const XmlElement& xml, Scene& scene) : scene_(scene), dialog_(xml) {
    for (const std::string& name : dialog_.DialogPositioner().GetAssetPositionsWithPrefix(FLAG))
        handlers_[name] = [this](DisplayObject& flag) { FlagTapped(flag.name()); };
    dialog_.Centralize(true);
}

void LanguageSelectionDialog::ShowDialog(OnClose onClose) {
    if (dialog_.IsActive())
        return;
    onClose_ = std::move(onClose);
    dialog_.Init(handlers_);
    dialog_.ShowDialog({.onLoaded = [this] { MarkCurrentLanguage(); }, .animatesPositions = true});
}

void LanguageSelectionDialog::MarkCurrentLanguage() {
    AssetsPositionerInfo& places = dialog_.DialogPositioner();
    AssetPositionInfo* const flag = places.GetPosition(FLAG + scene_.gameInfo().setting().language().language());
    const Ref<DisplayObject> marker = places.GetObjectAtPosition("choose_flag");
    // If the current language has no flag or the popup no marker, nothing is moved.
    if (!flag || !marker)
        return;
    marker->AlignPivot(0.5, 0.5);
    marker->SetPosition({flag->dim().x, flag->dim().y});
}

void LanguageSelectionDialog::FlagTapped(const std::string& name) {
    dialog_.CloseDialog();
    // Cutting off the five characters of the prefix turns "flag_en" into "en". The closing comes
    // first, so the listener may open something else.
    CallOnce(onClose_, nullptr, name.substr(FLAG.size()));
}

}   // namespace Brastel
