#pragma once

#include "Brastel/Animation/Games/Hunting/NewFisher/FishingGear.h"
#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// Fishing, in fifteen levels: a tap on the water casts the polar bear's line, and a level is passed by its points or
/// by the fish that it asks for, before the time is up. Star fish cross now and then, and are the level's stars.
class FisherGamePlay : public MiniGame {
public:
    explicit FisherGamePlay(const XmlElement& xml);

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    NewFisher::FishingGear gear_;
};

}   // namespace Brastel
