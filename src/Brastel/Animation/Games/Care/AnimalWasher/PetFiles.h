#pragma once

#include "Brastel/Animation/MiniGame/GameAssets.h"
#include "Platform/Core/Xml.h"

#include <map>
#include <string>
#include <vector>

namespace Brastel::PetCare {

inline const std::string PET_NAME = "sheep";   // of its figure, and of its record in the store

/// The four atlases as one: a picture is asked for by its name alone, and comes at the design scale with that name.
class AssetManger {
public:
    AssetManger(GameAssets& assets, GameAssets& forTheKitchen, const std::string& folder);

    Ref<Texture> Find(const std::string& name) const;                     // or null
    Ref<Image> getImage(const std::string& name) const;                   // one that is missing ends the game
    std::vector<Ref<Image>> getImages(const std::string& prefix) const;   // in text order; may be none

    GameAtlas& main;
    GameAtlas& dress;
    GameAtlas& food;
    GameAtlas& feedback;

private:
    GameAtlas& AtlasWith(const std::string& name) const;
};

/// All that the game reads from its element and its folder.
struct PetFiles {
    PetFiles(const XmlElement& xml, GameAssets& assets);

    std::string folder;
    XmlElement shopScene, foodCost, bathCost, dropsPositioner, catSelector, dressCost, feedbackDialog;
    GameAssets& forTheKitchen;   // loaded while the lamb is there
    AssetManger pictures;
    IAsset& bathroom;
    IAsset& kitchen;
    IAsset& flash;
    SkeldaGroupLoader& figures;
    std::map<std::string, const ParticleLoader*> water;   // by its colour
    const ParticleLoader& sparkle;
    std::map<std::string, SoundId> sounds;
};

}   // namespace Brastel::PetCare
