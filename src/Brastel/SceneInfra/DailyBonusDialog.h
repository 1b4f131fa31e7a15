#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Core/Xml.h"
#include "Platform/Display/DisplayObject.h"

namespace Brastel {

class CoinsCounter;
class Scene;

/// A present for every day the child comes.
class DailyBonusDialog {
public:
    DailyBonusDialog(const XmlElement& xml, Scene& scene) : xml_(xml), scene_(scene) {}

    void Load(Callback onComplete) { CallOnce(onComplete); }
    /// False: there is nothing to take today, and `onHandled` was called at once.
    bool ShowDialog(CoinsCounter* /*coins*/ = nullptr, DisplayObject* /*spinner*/ = nullptr,
                    Callback /*onComplete*/ = nullptr, Callback onHandled = nullptr) {
        CallOnce(onHandled);
        return false;
    }

private:
    XmlElement xml_;
    Scene& scene_;
};

}   // namespace Brastel
