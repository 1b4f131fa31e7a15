#pragma once

#include "Brastel/Animation/Games/Care/Laundry/LaundryLayer.h"
#include "Brastel/Animation/Games/Shared/Onlooker.h"

namespace Brastel {

/// All that the laundry shows and plays. Only the laundry room is there at the start; each later scene is a group.
struct LaundryFiles {
    LaundryFiles(const XmlElement& xml, GameAssets& assets);

    GameAssets& cleanClothesGroup;   // for the garden, and again for the closet
    GameAssets& gardenGroup;
    GameAssets& boardGroup;
    GameAssets& ironingGroup;
    GameAssets& closetGroup;   // with the results

    GameAtlas& mainAtlas;
    GameAtlas& ironingAtlas;
    GameAtlas& resultsAtlas;

    LaundryLayout background;
    LaundryLayout home;
    LaundryLayout sorting;
    LaundryLayout baskets;
    LaundryLayout machine;
    LaundryLayout hanging;
    LaundryLayout beforeIroning;
    LaundryLayout ironing;
    LaundryLayout closet;
    XmlElement results;

    SoundId correctDrop;
    SoundId incorrectDrop;
    std::map<std::string, SoundId> namedSounds;
    ParticleLoader& steam;
    ParticleLoader& sparkles;
    Onlooker::Files onlooker;
};

}   // namespace Brastel
