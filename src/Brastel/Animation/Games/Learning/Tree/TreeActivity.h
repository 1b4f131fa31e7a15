#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

class TreeLayer;

/// Three kids hide in a tree full of things. A sign shows one thing and names it; for each of its three copies that the
/// child finds, a kid comes back.
///
///     <animation_activity id="tree" spritesheet="games/tree/tree">
///         <tree_types>
///             <type name="fruit" audio_folder="sounds/tree" spritesheet="games/tree/fruit">
///                 <item texture="apple" sound="apple.mp3"/> …
///             </type>
///         </tree_types>
///         <border scale="1" start_x="16" start_y="1280" internal_x="0.2" internal_y="0.2" internal_scale="1"/>
///     </animation_activity>
///
/// The sign is the "border". There may also be `back_btn`, <partial_background>, and layouts: see TreeLayouts.h.
/// Of all the families and names, only those that a visit needs are loaded.
class TreeActivity : public MiniGame {
public:
    explicit TreeActivity(const XmlElement& xml);

    void Load(Callback onLoadComplete) override;
    bool isPlayable() const override;

private:
    class Play;
    std::unique_ptr<Visit> NewVisit() override;

    struct Item {
        std::string texture;
        GameAssets& files;
        SoundId spokenName;
    };
    struct TreeType {
        GameAssets& files;
        GameAtlas& atlas;   // its own, or the game's
        std::vector<Item> items;
    };
    TreeType ReadType(const XmlElement& type);
    void PlantTree();

    GameAtlas& atlas_;
    TreeLayer& treeDialog_;
    TreeLayer& pageDialog_;
    IAsset* backButton_;   // null: the page has one
    XmlElement partialBackground_;
    XmlElement border_;
    std::vector<TreeType> treeTypes_;
    const TreeType* treeType_ = nullptr;   // chosen by Load
};

}   // namespace Brastel
