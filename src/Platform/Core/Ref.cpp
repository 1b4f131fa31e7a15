#include "Platform/Core/Ref.h"

#include <limits>

namespace Platform {

namespace {
// So many keepers has an object whose destructor runs: a Ref taken and dropped by it must not delete it again.
constexpr std::size_t LEAVING = std::numeric_limits<std::size_t>::max() / 2;
}   // namespace

Counted::~Counted() {
    if (!memory_)
        return;
    memory_->isAlive = false;
    memory_->LetGo();
}

void Counted::Memory::LetGo() {
    if (--watchers == 0)
        delete this;
}

void Counted::LetGo() const {
    if (--keepers_ > 0)
        return;
    if (memory_)
        memory_->isAlive = false;   // from here on nobody finds it, though its destructor still runs
    keepers_ = LEAVING;
    delete this;
}

Counted::Memory* Counted::Remember() const {
    if (!memory_)
        memory_ = new Memory{.isAlive = keepers_ < LEAVING / 2};
    return memory_;
}

}   // namespace Platform
