#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Xml.h"

namespace Brastel {

/// The knobs for testers, from `<testing>` of data.xml.
class TestUtils {
public:
    explicit TestUtils(const XmlElement& testing) : isExceptionPopupEnabled_(testing.Has("enable_exception_popups")) {}
    bool ExceptionPopupEnabled() const { return isExceptionPopupEnabled_; }

private:
    bool isExceptionPopupEnabled_;
};

}   // namespace Brastel
