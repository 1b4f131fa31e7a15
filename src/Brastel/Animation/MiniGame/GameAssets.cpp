/*
 * Collects, for each kind of file, how to load it, how to unload it and how to tell that it is
 * there, and runs these steps as one. The Add methods fill the list while the game is built. Load
 * starts each item and answers when all have reported back, whether or not they succeeded;
 * isComplete then tells whether the needed ones arrived. Unload cancels a load under way and
 * undoes what was asked for.
 */
#include "Brastel/Animation/MiniGame/GameAssets.h"

#include "Brastel/Animation/MiniGame/GameElement.h"
#include "Brastel/Animation/ParticleLoader.h"
#include "Brastel/Assets/AssetsLoader.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"
#include "Platform/Core/Errors.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel {
namespace {

GlobalGameInfo& AppContext() {
    return GameInfo::gloablGameInfo();
}

}   // namespace

// The first item stands for the whole sound set, so AddSound only registers a sound and adds no
// item. It has no isThere, so a missing sound does not keep the game from being played.
GameAssets::GameAssets(Callback onMissingPicture)
    : onMissingPicture_(std::move(onMissingPicture)), soundSet_(AppContext().soundMngr().NewVirtalSceneId()) {
    items_.push_back({[this](Callback onDone) { AppContext().soundMngr().LoadSounds(soundSet_, std::move(onDone)); },
                      [this] { AppContext().soundMngr().UnloadSounds(soundSet_); }});
}

GameAssets::~GameAssets() = default;

// ---- what a game needs ----

GameAtlas& GameAssets::AddAtlas(const std::string& path, bool persistentBitmap) {
    // The items hold plain references, which stay valid because kept_ owns the atlas as long as
    // this object lives.
    GameAtlas& atlas = Keep(std::make_shared<GameAtlas>(path, persistentBitmap, onMissingPicture_));
    // The result of the load is dropped here: a failed atlas still counts as answered, and isThere
    // reports it afterwards.
    items_.push_back({[&atlas](Callback onDone) { atlas.Load([onDone](bool) { onDone(); }); },
                      [&atlas] { atlas.Unload(); }, [&atlas] { return atlas.Atlas() != nullptr; }});
    return atlas;
}

GameAtlas& GameAssets::AddSpritesheet(const XmlElement& xml, const std::string& id) {
    const XmlElement sheets = xml.RequiredChild("spritesheets");
    for (const XmlElement& sheet : sheets.Children("spritesheet"))
        if (sheet.Text("id") == id)
            return AddAtlas(RequiredText(sheet, "path"), sheet.Flag("persistent_bitmap"));
    throw std::invalid_argument("No spritesheet \"" + id + "\" in " + sheets.Path());
}

IAsset& GameAssets::AddPicture(const std::string& file, bool keepsBitmap) {
    Assets& files = AppContext().assets();
    const std::string key = std::to_string(soundSet_);   // ours alone, so that we may unload it
    // A file named twice is one asset with one item, so it is loaded and unloaded once, and
    // keepsBitmap of the first call holds.
    if (const std::uint32_t known = files.FindAssetIndex(file, key); known != NONE)
        return files.Asset(known);
    const std::uint32_t index = files.AddAsset(file, false, nullptr, true, true, key);
    IAsset& picture = files.Asset(index);
    const auto load = [&files, &picture, index, keepsBitmap](Callback onDone) {
        // Looked up at each load, not when the game is built, so the language set at that moment
        // decides the folder.
        const std::string folder = files.BasePathOf(index, AppContext().setting().language().path());
        Create<AssetsLoader>(std::vector{AssetLoadInfo(picture, folder)},
                             [picture = Ref(picture), keepsBitmap, onDone] {
                                 if (!keepsBitmap)
                                     picture->ReleaseBitmap();
                                 onDone();
                             });
    };
    items_.push_back({load, [&picture] { picture.Unload(); }, [&picture] { return picture.texture() != nullptr; }});
    return picture;
}

SoundId GameAssets::AddSound(const XmlElement& sound) {
    return sound ? AppContext().soundMngr().AddXmlSound(sound, soundSet_) : SoundMngr::NO_SOUND;
}

SoundId GameAssets::AddSound(const std::string& file, double volume) {
    return AppContext().soundMngr().AddSound(file, soundSet_, volume);
}

SoundIds GameAssets::AddSounds(const XmlElement& group) {
    SoundIds sounds;
    for (const XmlElement& sound : group.Children("sound"))
        sounds.push_back(AddSound(sound));
    return sounds;
}

void GameAssets::AddSharedSounds(const std::string& groupId) {
    items_.push_back({[groupId](Callback onDone) { AppContext().soundMngr().LoadGlobalSoundsGroup(groupId, onDone); },
                      [groupId] { AppContext().soundMngr().UnloadGlobalSoundsGroup(groupId); }});
}

ParticleLoader& GameAssets::AddParticles(const std::string& path) {
    return Own<ParticleLoader>(path);
}

/// A figure whose parts lie in an atlas is whole only when the game has given it that.
SkeldaGroupLoader& GameAssets::AddFigures(const XmlElement& skeldaAnimations) {
    SkeldaGroupLoader& figures = Own<SkeldaGroupLoader>(skeldaAnimations);
    // Own has just pushed this item, so back() is the figures' own. Its load is replaced by one
    // that asks for as many figures as the element has children; nothing may be added in between.
    items_.back().load = [&figures, all = int(skeldaAnimations.Children().size())](Callback onDone) {
        figures.IterativeLoad(all, std::move(onDone));
    };
    items_.back().isThere = [&figures, skeldaAnimations] {
        return std::ranges::all_of(skeldaAnimations.Children(), [&](const XmlElement& figure) {
            return figure.Has("parts_in_atlas") || figures.Loader(figure.Text("id"))->Animation();
        });
    };
    return figures;
}

// A group has its own sound set and items. Load does not touch it, but Unload takes it along. It
// is held by pointer, so the reference stays valid when more groups are added.
GameAssets& GameAssets::AddGroup() {
    return *groups_.emplace_back(std::make_unique<GameAssets>(onMissingPicture_));
}

// ---- loading ----

void GameAssets::Load(Callback onLoadComplete) {
    if (isLoaded_)
        return CallOnce(onLoadComplete);
    // Callers that come while a load is under way only join the list; the items are not started
    // again.
    if (!waiting_.Add(std::move(onLoadComplete)))
        return;
    // One call more than there are items: with 3 items it takes 4, the last being the one after
    // the loop. Bound to loading_, so that answers arriving after Unload count for nothing.
    const Callback countOne = loading_.Bind(AfterCalls(items_.size() + 1, [this] {
        isLoaded_ = true;
        waiting_.CallAll();
    }));
    for (Item& item : items_) {
        // Set before the load starts, so that an item which fails or answers at once is still
        // unloaded.
        item.isAsked = true;
        item.load(countOne);
    }
    countOne();   // nobody is called back, and may unload, while the list is being walked
}

bool GameAssets::isComplete() const {
    return isLoaded_ && std::ranges::all_of(items_, [](const Item& item) { return !item.isThere || item.isThere(); });
}

void GameAssets::Unload() {
    // Comes first, so that nothing the unloading sets off can still finish the old load and mark
    // the game as loaded.
    loading_.Release();
    waiting_.Clear();
    isLoaded_ = false;
    for (const std::unique_ptr<GameAssets>& group : groups_)
        group->Unload();
    for (Item& item : items_)
        if (std::exchange(item.isAsked, false))
            Guarded("unloading a game", item.unload);
}

}   // namespace Brastel
