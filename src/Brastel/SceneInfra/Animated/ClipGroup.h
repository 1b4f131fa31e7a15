#pragma once

#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"
#include "Platform/Core/Callback.h"
#include "Platform/Display/Clip.h"

#include <map>
#include <memory>
#include <string>
#include <vector>

namespace Brastel {

class Scene;

/// Small films, by name or picked at random.
///
///     <clip_group spritesheet_id="party">
///         <spritesheets><spritesheet id="party" path="spritesheets/party"/></spritesheets>
///         <clip id="confetti" textures_prefix="confetti_"/>
///     </clip_group>
///
///     clips_.Load(callbacks_.Bind([this] { clips_.AnimateClipAt(*star_); }));
///
/// Without atlases of its own it takes those of the scene.
class ClipGroup {
public:
    explicit ClipGroup(const XmlElement& xml, Scene* scene = nullptr);

    void Load(Callback onComplete = nullptr);
    void Unload();

    /// One clip for each id, however often it is asked for; null when there are no such pictures.
    Ref<Clip> GetClip(const std::string& id = "");
    /// Shows a clip on top of the stage. With a duration it stops after so many seconds, and `onStop` is called.
    Ref<Clip> AddClip(double x, double y, double duration, Callback onStop = nullptr, bool play = true,
                      bool loop = true, bool centrePivot = false, const std::string& id = "");
    /// A random clip, once, over the middle of the object.
    void AnimateClipAt(const DisplayObject& object, double fps = Clip::DEFAULT_FRAMES_PER_SECOND);
    void RemoveSceneObjects();

private:
    struct Source {
        std::string id;
        std::string atlasId;
        std::string prefix;
    };
    TextureAtlas* Atlas(const std::string& id) const;

    std::vector<Source> sources_;
    std::map<std::string, Ref<Clip>> clips_;
    std::unique_ptr<AtlasesLoader> atlases_;
    Scene* scene_;
    Listener<> ends_{[](Event& event) { static_cast<Clip*>(event.target())->RemoveFromParent(); }};
    CallbackScope callbacks_;
};

}   // namespace Brastel
