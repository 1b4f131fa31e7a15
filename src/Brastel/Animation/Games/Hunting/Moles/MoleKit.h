#pragma once

#include "Brastel/Animation/Games/Hunting/Burrows.h"
#include "Brastel/Animation/Games/Hunting/Moles/MoleRules.h"

namespace Brastel::Moles {

struct AnimalsHunterSoundManager {
    AnimalsHunterSoundManager(GameAssets& assets, const std::string& folder);
    SoundId Kicked(Kind kind) const;

    SoundId moleSlip, hammer, moleKicked, friendKicked, bomb, success, failed, lostHeart, thunder, coin, applause,
        toturialSuccess, timeCollected;
};

/// The files, layouts and levels of the mole hunt, as its element names them. Throws for one that is missing there.
struct MoleKit {
    MoleKit(GameAssets& assets, const XmlElement& xml);

    GameAtlas& main;
    GameAssets& playFiles;   // the next three, which the opening scene and the shop do without
    GameAtlas& thunder;
    GameAtlas& coins;
    GameAtlas& feedback;
    Backgrounds& backgrounds;
    ParticleLoader& successParticles;
    ParticleLoader& coinParticles;
    AnimalsHunterSoundManager sounds;

    std::string holePrefix;   // followed by the number of the background
    XmlElement holesMatrix, hammerShop, failed, success, topView, openingScene, instructions;
    std::vector<Level> levels;
    int levelColumns;
};

}   // namespace Brastel::Moles
