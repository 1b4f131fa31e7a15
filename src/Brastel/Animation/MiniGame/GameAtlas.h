#pragma once

#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"
#include "Platform/Display/Image.h"

namespace Brastel {

/// An atlas of a game, see GameAssets. It never answers with null: a picture that is not there throws, with its name
/// and the atlas's, and ends the game.
class GameAtlas : public AtlasLoader {
public:
    GameAtlas(const std::string& path, bool persistentBitmap, Callback onMissing);

    bool Has(std::string_view name) { return AtlasTextureFromName(name) != nullptr; }
    Ref<Texture> Get(std::string_view name);
    std::vector<Ref<Texture>> Frames(std::string_view prefix);   // at least one; in text order
    Ref<Image> NewImage(std::string_view name);                  // at the design scale

private:
    [[noreturn]] void Miss(std::string_view name);

    Callback onMissing_;
};

}   // namespace Brastel
