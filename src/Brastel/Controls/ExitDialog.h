#pragma once

#include "Brastel/SceneInfra/Dialogs/Dialog.h"

#include <memory>

namespace Brastel {

/// Asks whether a game is really to be left.
///
///     ExitDialog::Show([this] { Leave(); }, [this] { Resume(); });
///
/// It is described by <exit_dialog> in <game_utils>, with the buttons "ok" and "cancel". While it shows, the back key
/// leads nowhere else. When its pictures cannot be had the answer is "ok", so that nobody is locked in.
class ExitDialog {
public:
    /// One at a time: while it is asking, further questions are ignored. Any way out but "ok" cancels; only when the
    /// scene itself goes is nobody called.
    static void Show(Callback onOk, Callback onCancel = nullptr);
    static bool IsAvailable();   // there is an element for it
    static bool IsActive();
    static void Cancel();     // as the button does
    static void Withdraw();   // the question is over, and nobody is called

private:
    explicit ExitDialog(const XmlElement& xml) : xml_(xml), dialog_(xml) {}
    void Ask(Callback onOk, Callback onCancel);
    void Answer(bool isOk);
    void OnClose();

    static std::unique_ptr<ExitDialog> dlg_;
    XmlElement xml_;   // another one means another game
    Dialog dialog_;
    bool okClicked_ = false;
    Callback userOkHandler_;
    Callback userCancelHandler_;
};

}   // namespace Brastel
