#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Core/Xml.h"

namespace Brastel {

/// A question that only grown-ups can answer.
class ParentControlPopup {
public:
    explicit ParentControlPopup(const XmlElement& xml) : xml_(xml) {}

    /// Calls one of the two: after the right answer, or when it closes in any other way.
    void Show(Callback /*onAnswered*/, Callback onDismissed = nullptr) { CallOnce(onDismissed); }

private:
    XmlElement xml_;
};

}   // namespace Brastel
