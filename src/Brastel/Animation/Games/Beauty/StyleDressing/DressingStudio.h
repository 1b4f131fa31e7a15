#pragma once

#include "Brastel/Animation/MiniGame/GameAssets.h"
#include "Brastel/Animation/MiniGame/Visit.h"
#include "Brastel/Controls/Gallery/GalleryGrid.h"
#include "Brastel/Controls/ItemsCostManager.h"

#include <span>
#include <string>
#include <vector>

namespace Brastel {

/// All that the dress-up game reads from its element, and all its files. `content/games/dress_up/style/` has an
/// example.
struct DressingStudio {
    using Groups = std::vector<GameAssets*>;
    static constexpr const char* HAIR = "hair";   // can be changed, but never taken off

    struct Category {
        std::string key;
        std::string prefix;
        std::vector<std::string> subtypes;
        GameAtlas* atlas;

        std::vector<Ref<Texture>> Items() const;   // in the order of their strip
    };

    DressingStudio(const XmlElement& xml, GameAssets& assets);

    std::string folder;
    XmlElement catSelector;
    XmlElement bodyPositioner;
    XmlElement popupFeedback;

    // ---- for the first page ----
    GameAtlas& buttons;
    GameAtlas& firstPage;
    GameAssets& foyer;   // also behind an open photo; else it goes once a figure is chosen
    IAsset& choiceBackground;

    // ---- groups that are loaded later: for the gallery, for dressing, for the photo ----
    GameAssets& framing;
    Ref<GalleryGrid> gallery;
    GameAtlas& frames;
    GameAssets& theatre;
    IAsset& dressingBackground;
    Groups wardrobe;   // an atlas each
    std::vector<Category> categories;
    Groups scenery;
    GameAtlas& selector;
    std::vector<IAsset*> photoBackgrounds;

    ParticleLoader& itemMatch;
    SoundId sparkle;
    SoundId flash;
    std::string matchSoundGroup;   // a shared group, or else
    std::vector<std::string> matchSoundNames;
    ItemsCostManager costs;

private:
    void ReadCategories(const XmlElement& catItems, GameAssets& assets);
    void ReadMatchSounds(const XmlElement& group, GameAssets& assets);
};

/// One after the other: side by side they would take twice their memory for a moment.
void LoadInTurn(Visit& visit, std::span<GameAssets* const> groups, Callback onLoaded = nullptr);

}   // namespace Brastel
