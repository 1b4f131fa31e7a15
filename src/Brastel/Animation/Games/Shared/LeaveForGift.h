#pragma once

namespace Brastel {

class GameBase;
class Visit;

/// For a game that has been played through: when a gift is due, the gifts scene opens and the visit takes no more
/// touches. False when none is due, or the visit has ended already. See GameBase::GiveGift for `returnsOneStep`.
///
///     if (!LeaveForGift(*this, app))
///         End();
bool LeaveForGift(Visit& visit, GameBase& app, bool returnsOneStep = false);

}   // namespace Brastel
