#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// Puts the screen on which the child chooses how many windows are open on top of the visit's, and returns it.
/// A tap on a number changes `level`.
Ref<Container> WitchLevelSelection(Visit& visit, GameAtlas& atlas, Point backPlace, std::uint32_t& level,
                                   Callback onPlay);

/// What is shown after a game. It waits beside the screen, on the right, to be slid in.
class WitchResult : public Container {
public:
    WitchResult(Visit& visit, GameAtlas& witch1, GameAtlas& witch2, bool isWon);

    void Play();   // the fireworks go off, or the witch flies about

private:
    void AddScenery(Ref<Texture> sky, Ref<Texture> palace);
    void AddFireworks(const std::vector<Ref<Texture>>& frames);
    void FlyAbout(std::vector<Point> stops);

    Visit& visit_;
    Ref<Image> witch_;
    std::vector<Ref<Clip>> fireworks_;
};

}   // namespace Brastel
