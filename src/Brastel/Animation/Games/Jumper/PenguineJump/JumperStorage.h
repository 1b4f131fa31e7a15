#pragma once

#include "Brastel/Names.h"

namespace Brastel::Jumping {

/// The levels, in which the jumper waits for the child, and the endless climb, in which he never does.
enum class Mode { SLEEPY, JUMPY };
constexpr const char* ModeName(Mode mode) {
    return mode == Mode::SLEEPY ? "sleepy" : "jumpy";
}

/// What is kept from one day to the next. It is on disk at once.
namespace JumperStorage {

int GetLevel();   // the one to play next; 0 before the first game
void Setlevel(int level);
int GetBestScore();
void SetBestScore(int score);
bool IsFirstPlay(Mode mode);   // its tutorial is due
void SetPlayed(Mode mode);

}   // namespace JumperStorage
}   // namespace Brastel::Jumping
