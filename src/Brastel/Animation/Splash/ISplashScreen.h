#pragma once

#include "Brastel/Names.h"

namespace Brastel {

/// What covers the stage while data.xml is read and the scenes are built.
///
/// It is made with the stage and a callback, which it calls once, later, when it has all it needs or knows that it
/// won't get it. The app then starts its animation and goes on loading behind it.
class ISplashScreen {
public:
    virtual ~ISplashScreen() = default;
    virtual void StartAnimation() = 0;
    virtual bool IsAnimationDone() const = 0;   // stays true; the start scene may come now
    virtual void Dispose() = 0;                 // clears the stage
};

}   // namespace Brastel
