#pragma once

#include "Brastel/Names.h"

#include <cstdint>
#include <string>

namespace Brastel {

class GameBase;

/// A scene that is only worth entering for its games: a host of them, or a menu.
class GamesVenue {
public:
    virtual ~GamesVenue() = default;
    /// Whether a child who comes for that game finds something to play. An empty id: for whatever there is.
    virtual bool Offers(const std::string& activityId) const = 0;
};

/// A door that nobody is behind would only disappoint: places, cards, buttons and the guide's tasks ask before they
/// show themselves. Games that are unknown or broken are in no host, so this holds for them too.
///
/// Ask when all scenes have been made, not in a constructor.
bool IsDoorOpen(const GameBase& game, std::uint32_t sceneId, const std::string& activityId = {});

/// The app has a menu of games, and there is a card in it.
bool IsGamesMenuOpen(const GameBase& game);

}   // namespace Brastel
