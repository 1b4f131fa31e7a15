#pragma once

#include "Brastel/Names.h"
#include "Platform/Device/KeyValueStore.h"

#include <cstdint>

namespace Brastel::CarRacing {

/// What the car race remembers: its own coins (a child sees cups), the cars and the speed. Every change is on disk at
/// once.
class GameScore {
public:
    static constexpr std::uint32_t CAR_COUNT = 12;
    static std::uint32_t PriceOf(std::uint32_t car) { return car * 100; }   // cars are counted from 0

    GameScore();   // what is absent or damaged gets its first value

    std::uint32_t TotalNumOfCoins() const;
    void SetTotalNumOfCoins(std::uint32_t coins);
    std::uint32_t SelectedCar() const;
    void SetSelectedCar(std::uint32_t car);
    double TotalTimeToCompleteStageHeight() const;
    void SetTotalTimeToCompleteStageHeight(double seconds);

    bool isUnlocked(std::uint32_t car) const;
    void Buy(std::uint32_t car);   // and selects it; with too few coins nothing happens

private:
    void Write(std::string_view key, Value value);

    Ref<KeyValueStore> store_ = KeyValueStore::Open("GameScore");
};

}   // namespace Brastel::CarRacing
