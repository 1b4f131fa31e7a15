#pragma once

#include "Brastel/Names.h"
#include "Platform/Display/DisplayObject.h"

namespace Brastel {

/// What taps and drags of an item have in common: a price can hold them back until it is paid.
class ItemTracker : public Counted {
public:
    virtual void Pause() = 0;   // and keep the object in mind
    virtual void Restart(Ref<DisplayObject> item) = 0;
    virtual void Tap() {}   // does what a tap on the item would; a drag does nothing
};

}   // namespace Brastel
