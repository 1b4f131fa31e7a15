#pragma once

#include "Brastel/Animation/MiniGame/GameAtlas.h"
#include "Brastel/Animation/MiniGame/GameSounds.h"
#include "Platform/Core/WaitingList.h"

#include <functional>
#include <memory>
#include <string>
#include <vector>

namespace Brastel {

class ParticleLoader;
class SkeldaGroupLoader;

/// All the files of a game. It names them once, in its constructor; they are there when a visit begins, and go after.
///
///     atlas_(assets().AddAtlas(folder + "/frog")),
///     pond_(assets().AddPicture(folder + "/pond.jpg")),
///     splash_(assets().AddSound(xml.RequiredChild("splash_sound"))),
///     cheers_(assets().AddSounds(xml.RequiredChild("success_sounds"))),
///     fireworks_(assets().Own<FireworkAnimation>(xml.RequiredChild("firework_animation")))
///
/// A file that cannot be read is reported. Without a sound or an effect the game goes on; without an atlas, a picture
/// or a figure it is not played.
class GameAssets {
public:
    explicit GameAssets(Callback onMissingPicture);
    ~GameAssets();

    GameAtlas& AddAtlas(const std::string& path, bool persistentBitmap = false);
    GameAtlas& AddSpritesheet(const XmlElement& xml, const std::string& id);   // that one of its <spritesheets>
    /// A file of its own, such as a background: see its `texture`, and its `bitmap` if it keeps that.
    IAsset& AddPicture(const std::string& file, bool keepsBitmap = false);
    SoundId AddSound(const XmlElement& sound);   // with `file` and `volume`; without an element: one that is silent
    SoundId AddSound(const std::string& file, double volume = 1);
    SoundIds AddSounds(const XmlElement& group);           // its <sound> children
    void AddSharedSounds(const std::string& groupId);      // of <shared_global_sounds>
    std::uint32_t soundSet() const { return soundSet_; }   // for whoever registers sounds himself
    ParticleLoader& AddParticles(const std::string& path);
    SkeldaGroupLoader& AddFigures(const XmlElement& skeldaAnimations);

    /// Anything else that has `Load(Callback)` and `Unload()`: somebody else's, or one that is made and kept here.
    template <class T>
    T& Add(T& thing) {
        items_.push_back({[&thing](Callback onDone) { thing.Load(std::move(onDone)); }, [&thing] { thing.Unload(); }});
        return thing;
    }
    template <class T, class... Arguments>
    T& Own(Arguments&&... arguments) {
        return Add(Keep(std::make_shared<T>(std::forward<Arguments>(arguments)...)));
    }

    /// Files for one level or room. A visit loads them when it gets there (Visit::Load); they go with these at the
    /// latest.
    GameAssets& AddGroup();

    void Load(Callback onLoadComplete);   // comes on every path, unless Unload comes first
    bool isComplete() const;              // loaded, with all that the game cannot do without
    void Unload();

private:
    struct Item {
        std::function<void(Callback onDone)> load;
        Callback unload;
        std::function<bool()> isThere = nullptr;   // none: the game can do without it
        bool isAsked = false;                      // and not yet unloaded
    };
    template <class T>
    T& Keep(std::shared_ptr<T> thing) {
        kept_.push_back(thing);
        return *thing;
    }

    Callback onMissingPicture_;
    std::uint32_t soundSet_;
    std::vector<std::shared_ptr<void>> kept_;
    std::vector<Item> items_;
    std::vector<std::unique_ptr<GameAssets>> groups_;
    WaitingList<> waiting_;
    bool isLoaded_ = false;
    CallbackScope loading_;
};

}   // namespace Brastel
