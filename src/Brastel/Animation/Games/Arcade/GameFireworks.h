#pragma once

#include "Brastel/Animation/FireworkAnimation.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// The fireworks after a win: those of the app, or of the game's own <firework_animation>. There may be none.
///
/// They run on the app's time and are not the visit's, so whoever starts them stops them in his Stop.
class GameFireworks {
public:
    enum class Prefer { OWN, SHARED };   // when there are both
    GameFireworks(GameAssets& assets, const XmlElement& activity, Prefer prefer);

    explicit operator bool() const { return fireworks_ != nullptr; }
    void Start(Visit& visit, SoundId successSound = NONE);   // on top of its screen, half a second from now
    void StopSoftly();
    void Stop();

private:
    FireworkAnimation* fireworks_;
};

}   // namespace Brastel
