#pragma once

#include "Brastel/Animation/Games/Jumper/World/World.h"
#include "Brastel/Animation/MiniGame/GameAssets.h"
#include "Brastel/Animation/MiniGame/Visit.h"

#include <map>

namespace Brastel::Jumping {

/// Plays the game's sounds. There is one jetpack at a time, and one fall in three seconds.
class JumperSoundManager {
public:
    using Files = std::map<JumperSound, SoundIds>;   // of several, any one is played
    static Files AddSounds(GameAssets& assets, const std::string& folder);

    JumperSoundManager(Visit& visit, const Files& files) : visit_(visit), files_(files) {}
    void Play(JumperSound sound);
    void StopJetpackSound();
    void StopFall();

private:
    Visit& visit_;
    const Files& files_;
    Ref<SoundChannel> jetpack_;
    Ref<SoundChannel> fall_;
    CallId fallIsOver_ = NO_CALL;
};

}   // namespace Brastel::Jumping
