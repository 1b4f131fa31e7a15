#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Ref.h"

#include <cstdint>

namespace Brastel {

/// Shows which of many pages is open.
class PageDotsInterface : public Counted {
public:
    virtual void AddImage(std::uint32_t page) = 0;
    virtual void Dispose() = 0;   // takes it off the screen; the next AddImage brings it back
};

}   // namespace Brastel
