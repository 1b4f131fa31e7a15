#pragma once

namespace Brastel {

// Every three hours the child may turn the prize wheel once more. The wheel and its icon both look after that.

/// Grants the spin if its time has come, and begins the wait for the next. One at most, however long the child was
/// away.
void GiveOldSpin();

double MsUntilFreeSpin();   // below 0 when it is due

}   // namespace Brastel
