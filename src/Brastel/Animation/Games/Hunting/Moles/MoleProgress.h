#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/KeyValueStore.h"

#include <cstdint>
#include <string>
#include <vector>

namespace Brastel::Moles {

struct Hammer {
    static constexpr int BY_VIDEO = -1;
    const char* name;   // of its picture, and of its place in the shop
    int price;
};
constexpr Hammer HAMMERS[] = {{"hammer1", 50},
                              {"hammer2", Hammer::BY_VIDEO},
                              {"hammer3", 100},
                              {"hammer4", Hammer::BY_VIDEO},
                              {"hammer5", Hammer::BY_VIDEO},
                              {"hammer6", Hammer::BY_VIDEO}};

/// What the mole hunt remembers besides its levels. Every change is on disk at once.
namespace AnimalHunterInfo {

std::string GetCurrentHammer();
void SetCurrentHammer(const std::string& name);
bool IsHammerOpened(const std::string& name);
void OpenHammer(const std::string& name);
void BuyHammer(const Hammer& hammer);   // the balance must suffice

int GetBestScore();
void SetBestScore(int score);

bool IsFirstPlay();
void SetPlayed();

}   // namespace AnimalHunterInfo

/// How far the child has come, and with how many stars. Levels count from 0.
class LevelsManager {
public:
    explicit LevelsManager(int levelCount);

    int currLevel() const;   // the furthest that is open
    int StarsOf(int level) const;
    /// A level was won. It keeps its best stars, and the furthest one opens the next.
    void UpdateLevel(int level, int stars);

private:
    int levelCount_;
    Ref<KeyValueStore> store_ = KeyValueStore::Open("MOLE_LEVELS_DATA");
};

}   // namespace Brastel::Moles
