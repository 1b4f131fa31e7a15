/*
 * Looks up pictures by name or prefix, and turns an empty answer into a call to the owner followed
 * by an exception, so callers need no null check.
 */
#include "Brastel/Animation/MiniGame/GameAtlas.h"

#include "Brastel/Utils/Utils.h"

#include <stdexcept>

namespace Brastel {

GameAtlas::GameAtlas(const std::string& path, bool persistentBitmap, Callback onMissing)
    : AtlasLoader(path, persistentBitmap), onMissing_(std::move(onMissing)) {}

Ref<Texture> GameAtlas::Get(std::string_view name) {
    Ref<Texture> texture = AtlasTextureFromName(name);
    if (!texture)
        Miss(name);
    return texture;
}

std::vector<Ref<Texture>> GameAtlas::Frames(std::string_view prefix) {
    std::vector<Ref<Texture>> frames = AtlasTextures(prefix);
    if (frames.empty())
        Miss(std::string(prefix) + "*");
    return frames;
}

Ref<Image> GameAtlas::NewImage(std::string_view name) {
    return Utils::CreateImage(Get(name), 0, 0);
}

void GameAtlas::Miss(std::string_view name) {
    // Told before the throw, so the owner hears of it even if a caller catches the exception.
    onMissing_();
    throw std::out_of_range("No picture \"" + std::string(name) + "\" in " + path() +
                            (Atlas() ? "" : ", which is not loaded"));
}

}   // namespace Brastel
