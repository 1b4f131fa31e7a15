#pragma once

#include "Brastel/Animation/Games/Care/Dishes/Kitchen.h"

namespace Brastel {

/// The tap over the sink: its handle, the pointer that asks for it, and its drops.
class Faucet {
public:
    Faucet(Kitchen& kitchen, const Rectangle& sink);

    double x() const { return place_.x; }

    void AddTapPointer();             // only points; harmless when it does so already
    void AwaitTap(Callback action);   // points, and the handle answers once

    void Open(Callback onEachDrop);
    void Close();

private:
    void HandleTapped();

    Kitchen& kitchen_;
    Visit& visit_ = kitchen_.visit;
    Rectangle sink_;
    Ref<Clip> tap_;
    Rectangle place_;
    Ref<Image> pointer_;
    Ref<DisplayObject> handle_;
    Callback action_;
    std::vector<Ref<Image>> drops_;
    Ref<SoundChannel> water_;
};

}   // namespace Brastel
