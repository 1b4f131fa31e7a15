#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Core/Xml.h"

#include <string>

namespace Brastel {

/// Where spins and coins are to be had.
class ItemsShop {
public:
    explicit ItemsShop(const XmlElement& xml) : xml_(xml) {}

    /// Without pictures there is nothing to show: whoever waits for its end is told at once.
    void Show(const std::string& /*view*/ = "", Callback onClose = nullptr, const std::string& /*focusItem*/ = "") {
        CallOnce(onClose);
    }
    void Close() {}
    void OnCoinsPurchase() {}
    void OnSpinsPurchase() {}

private:
    XmlElement xml_;
};

}   // namespace Brastel
