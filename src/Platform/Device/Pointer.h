#pragma once

namespace Platform {

/// On a computer the mouse is a hand while it is on something that can be taken or held, else an arrow. A phone has no
/// mouse to show.
void ShowPointerAsHand(bool isHand);
bool isPointerHand();

}   // namespace Platform
