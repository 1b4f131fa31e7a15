#pragma once

#include "Brastel/SceneInfra/Dialogs/Dialog.h"

namespace ColoringApp {

/// Asks whether a page may really go.
///
/// The atlas has the pictures "delete_picture", which asks, "yes" and "no".
class DeleteImagePopup {
public:
    DeleteImagePopup(TextureAtlas* atlas, Callback onDelete, Callback onCancel);
    void Show();

private:
    void Answer(const Callback& answer);

    Weak<TextureAtlas> atlas_;
    Dialog dialog_;
};

}   // namespace ColoringApp
