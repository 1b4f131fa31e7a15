/*
 * Registers the picture and the description of a particle effect in the global asset table, and
 * loads, reads and unloads them there. A loader holds just two indices, so loaders of one path
 * share one loading state.
 */
#include "Brastel/Animation/ParticleLoader.h"

#include "Brastel/GameInterface/GameInfo.h"

namespace Brastel {
namespace {

Assets& assets() {
    return GameInfo::gloablGameInfo().assets();
}

std::uint32_t Register(const std::string& path) {
    const std::uint32_t index = assets().FindAssetIndex(path);
    return index == NONE ? assets().AddAsset(path) : index;
}

}   // namespace

ParticleLoader::ParticleLoader(const std::string& path)
    : imageId_(Register(path + ".png")), xmlId_(Register(path + ".prt")) {}

void ParticleLoader::Load(Callback onLoadComplete) {
    // The folder is found by the picture alone and used for both files, so the description has to
    // lie beside it.
    const std::string folder = assets().BasePathOf(imageId_, GameInfo::gloablGameInfo().setting().language().path());
    Create<AssetsLoader>(
        std::vector{AssetLoadInfo(assets().Asset(xmlId_), folder), AssetLoadInfo(assets().Asset(imageId_), folder)},
        std::move(onLoadComplete));
}

void ParticleLoader::Unload() {
    assets().Asset(imageId_).Unload();
    assets().Asset(xmlId_).Unload();
}

Ref<Texture> ParticleLoader::texture() const {
    return assets().Asset(imageId_).texture();
}

XmlElement ParticleLoader::xml() const {
    return assets().Asset(xmlId_).xml();
}

}   // namespace Brastel
