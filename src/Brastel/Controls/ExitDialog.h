#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"

namespace Brastel {

/// Asks whether a game is really to be left.
class ExitDialog {
public:
    /// Without a popup there is nobody to ask: the way out is free.
    static void Show(Callback onOk, Callback /*onCancel*/ = nullptr) { CallOnce(onOk); }
    static bool IsActive() { return false; }
};

}   // namespace Brastel
