#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Errors.h"

namespace Brastel {

/// The base of the app's entry class: from here on, errors that nobody caught are reported.
///
/// A run sends few of them, because one fault tends to come with every frame.
class VarnokMain {
public:
    VarnokMain();
    virtual ~VarnokMain();

    void UncaughtErrorHandler(const UncaughtError& error);

private:
    int errorsCounter_ = 0;          // reports made
    int resourceErrorCounter_ = 0;   // errors seen that speak of "#resource"
};

}   // namespace Brastel
