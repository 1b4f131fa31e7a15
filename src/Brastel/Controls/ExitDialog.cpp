/*
 * Asks through one static dialog, which is kept between questions and rebuilt when the XML
 * differs. Show passes the callbacks to Ask, a button goes through Answer, and closing ends in
 * OnClose, which picks the callback by okClicked_. The back key is off from Ask until the dialog
 * is closed or swept off.
 */
#include "Brastel/Controls/ExitDialog.h"

#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/GameInterface/GameUtils.h"

#include <stdexcept>

namespace Brastel {
namespace {

void SetBackKeyEnabled(bool isEnabled) {
    if (GameBase::CurrentGame)
        GameBase::CurrentGame->SetHWClickEnabled(isEnabled);
}

}   // namespace

std::unique_ptr<ExitDialog> ExitDialog::dlg_;

bool ExitDialog::IsAvailable() {
    return GameUtils::instance() && GameUtils::instance()->exitDialogXml();
}

void ExitDialog::Show(Callback onOk, Callback onCancel) {
    if (!IsAvailable())
        throw std::logic_error("There is no <exit_dialog> in <game_utils>");
    const XmlElement& xml = GameUtils::instance()->exitDialogXml();
    if (dlg_ && dlg_->xml_ != xml)
        dlg_.reset();   // first, or the new one would share its atlas
    if (!dlg_)
        dlg_.reset(new ExitDialog(xml));
    if (!dlg_->dialog_.IsActive())
        dlg_->Ask(std::move(onOk), std::move(onCancel));
}

void ExitDialog::Ask(Callback onOk, Callback onCancel) {
    GameInfo::Instance().ReportEventWithParam("exit_dialog", "show");
    SetBackKeyEnabled(false);
    userOkHandler_ = std::move(onOk);
    userCancelHandler_ = std::move(onCancel);
    // If the dialog closes before onLoaded has run, OnClose therefore takes the "ok" callback.
    okClicked_ = true;   // until the question can be seen
    dialog_.Init({{"ok", [this] { Answer(true); }}, {"cancel", [this] { Answer(false); }}});
    dialog_.ShowDialog({.onClose = [this] { OnClose(); },
                        .onSweptOff = [] { SetBackKeyEnabled(true); },
                        .onLoaded = [this] { okClicked_ = false; }});
}

void ExitDialog::Answer(bool isOk) {
    // Must be set before CloseDialog, since OnClose chooses by it.
    okClicked_ = isOk;
    GameInfo::Instance().soundMngr().PlayClickSound();
    dialog_.CloseDialog();
    GameInfo::Instance().ReportEventWithParam("exit_dialog", isOk ? "ok" : "cancel");
}

void ExitDialog::OnClose() {
    SetBackKeyEnabled(true);
    // Copied, and the members cleared, before the call: a handler that asks again must not have
    // its new callbacks wiped.
    const Callback answer = okClicked_ ? userOkHandler_ : userCancelHandler_;
    userOkHandler_ = userCancelHandler_ = nullptr;
    if (answer)
        answer();
}

void ExitDialog::Cancel() {
    if (IsActive())
        dlg_->Answer(false);
}

void ExitDialog::Withdraw() {
    if (!IsActive())
        return;
    // Cleared first, so that OnClose still frees the back key but finds nobody to call.
    dlg_->userOkHandler_ = dlg_->userCancelHandler_ = nullptr;
    dlg_->dialog_.CloseDialog();
}

bool ExitDialog::IsActive() {
    return dlg_ && dlg_->dialog_.IsActive();
}

}   // namespace Brastel
