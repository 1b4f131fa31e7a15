#pragma once

#include "Brastel/Animation/Games/Hunting/NewFisher/FisherSettings.h"
#include "Brastel/Animation/MiniGame/GameAssets.h"

namespace Brastel::NewFisher {

/// What the fishing game's element names: its files, its popups, and what each kind of fish is worth.
struct FishingGear {
    FishingGear(const XmlElement& xml, GameAssets& assets);

    std::string folder;
    int rows;
    int columns;
    bool haveCoinsCounter;
    std::string failSoundsGroup;
    XmlElement pointsSuccess;
    XmlElement goalsSuccess;
    XmlElement tryAgain;
    std::map<Kind, HuntScore> fishesPoints;   // has all kinds of all levels

    GameAtlas& atlas;
    IAsset& background;
    IAsset& gridBackground;
    SkeldaGroupLoader& figures;

    SoundId timeOut;
    SoundId electricity;
    SoundId happy;
    SoundId sea;
    SoundId jump;
    SoundIds throws;
    SoundIds excited;
};

}   // namespace Brastel::NewFisher
