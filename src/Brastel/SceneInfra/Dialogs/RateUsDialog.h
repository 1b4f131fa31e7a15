#pragma once

#include "Brastel/SceneInfra/Dialogs/Dialog.h"
#include "Platform/Widgets/TextInput.h"

#include <optional>
#include <string>

namespace Brastel {

/// Asks how many stars the app deserves. Four or five lead to its store page; with fewer we ask what to do better.
class RateUsDialog {
public:
    RateUsDialog();

    void Show();   // ignored while it shows

private:
    void Tapped(DisplayObject& tapped);
    void Rate(int rating);
    void LightStar(int number);
    void OpenStorePage();
    void AskForWords();
    void SendWords();
    void Close();

    Dialog stars_;
    Dialog feedback_;   // shares the atlas of the stars
    std::optional<std::string> storePage_;
    Ref<TextInput> words_;   // what was written stays until the next time
    CallbackScope callbacks_;
};

}   // namespace Brastel
