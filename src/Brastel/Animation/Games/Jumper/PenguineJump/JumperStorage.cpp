/*
 * Keeps the level, the best score and the tutorials already played in one key-value store. Each
 * call opens the store anew, and each write is flushed before it returns.
 */
#include "Brastel/Animation/Games/Jumper/PenguineJump/JumperStorage.h"

#include "Brastel/Config/StoredValues.h"

namespace Brastel::Jumping::JumperStorage {
namespace {

constexpr double MOST = 1e9;   // leaves room to count on

Ref<KeyValueStore> Store() {
    return KeyValueStore::Open("JUMPER_STORAGE");
}

// The stored number is checked against 0 to 1e9 before it is used.
int Read(std::string_view key) {
    return CheckStored(*Store(), key, IsBetween(0, MOST)).AsInteger();
}

void Write(std::string_view key, Value value) {
    const Ref<KeyValueStore> store = Store();
    store->Set(key, std::move(value));
    store->FlushOrReport();
}

const char* PlayedKey(Mode mode) {
    return mode == Mode::SLEEPY ? "played_sleepy" : "played_jumpy";
}

}   // namespace

int GetLevel() {
    return Read("level");
}

void Setlevel(int level) {
    Write("level", level);
}

int GetBestScore() {
    return Read("bestScore");
}

void SetBestScore(int score) {
    Write("bestScore", score);
}

bool IsFirstPlay(Mode mode) {
    // The key's mere presence counts, not its value.
    return !Store()->Has(PlayedKey(mode));
}

void SetPlayed(Mode mode) {
    Write(PlayedKey(mode), true);
}

}   // namespace Brastel::Jumping::JumperStorage
