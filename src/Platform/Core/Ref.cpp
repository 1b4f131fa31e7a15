#include "Platform/Core/Ref.h"

namespace Platform {

Counted::~Counted() {
    if (!memory_)
        return;
    memory_->isAlive = false;
    if (memory_->watchers == 0)
        delete memory_;
}

void Counted::LetGo() const {
    if (--keepers_ > 0)
        return;
    if (memory_)
        memory_->isAlive = false;   // from here on nobody finds it, though its destructor still runs
    keepers_ = 1;                   // a Ref taken and dropped by the destructor must not delete it again
    delete this;
}

Counted::Memory* Counted::Remember() const {
    if (!memory_)
        memory_ = new Memory;
    return memory_;
}

}   // namespace Platform
