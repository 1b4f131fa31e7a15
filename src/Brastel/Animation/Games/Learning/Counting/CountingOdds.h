#pragma once

namespace Brastel {

/// Which of so many contents the child is asked for: any but the first, unless that is the only one.
int DrawRequestedContent(int contentCount);

/// What the next container carries: one of five different contents, or the requested one as a sixth.
int DrawCarriedContent(int contentCount, int requested);

/// How long it takes to cross the screen.
double DrawFlightSeconds(bool hasShooter);

}   // namespace Brastel
