/*
 * Keeps one clip per id, builds it from atlas textures when it is first asked for, and plays it on
 * the stage through the central animator. The constructor only notes the sources, so a group with
 * its own atlases has to be loaded before its pictures can be found. AddClip and AnimateClipAt
 * both draw on GetClip and therefore share position, looping and speed of the same clip.
 */
#include "Brastel/SceneInfra/Animated/ClipGroup.h"

#include "Brastel/SceneInterface/Scene.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/Application.h"

#include <algorithm>

namespace Brastel {

ClipGroup::ClipGroup(const XmlElement& xml, Scene* scene) : scene_(scene) {
    // A clip without an id is named by its index, so the third one becomes "2"; one without a
    // spritesheet_id takes that of the group.
    for (const XmlElement& clip : xml.Children("clip"))
        sources_.push_back({clip.Text("id", std::to_string(sources_.size())),
                            clip.Text("spritesheet_id", xml.Text("spritesheet_id")), clip.Text("textures_prefix")});
    if (const XmlElement atlases = xml.Child("spritesheets"))
        atlases_ = std::make_unique<AtlasesLoader>(atlases);
}

void ClipGroup::Load(Callback onComplete) {
    if (atlases_)
        atlases_->Load(std::move(onComplete));
    else
        CallOnce(onComplete);
}

void ClipGroup::Unload() {
    // The clips go first, since they show textures from the atlases unloaded next.
    RemoveSceneObjects();
    if (atlases_)
        atlases_->Unload();
}

TextureAtlas* ClipGroup::Atlas(const std::string& id) const {
    TextureAtlas* const own = atlases_ ? atlases_->Atlas(id) : nullptr;
    // Its own atlas wins over one of the same id in the scene.
    return own || !scene_ ? own : scene_->Atlas(id);
}

Ref<Clip> ClipGroup::GetClip(const std::string& id) {
    if (sources_.empty())
        return nullptr;
    // An empty id picks at random, which needs the check above for at least one source.
    const auto source = id.empty() ? sources_.begin() + std::ptrdiff_t(RandomIndex(sources_.size()))
                                   : std::ranges::find(sources_, id, &Source::id);
    if (source == sources_.end())
        return nullptr;
    Ref<Clip>& clip = clips_[source->id];
    if (!clip) {
        const TextureAtlas* const atlas = Atlas(source->atlasId);
        const std::vector<Ref<Texture>> frames = atlas ? atlas->FindAll(source->prefix) : std::vector<Ref<Texture>>();
        if (frames.empty())
            return nullptr;
        clip = Create<Clip>(frames);
    }
    // Set on every request, so that a clip built earlier follows a changed scale.
    clip->SetScale(GameInfo::gloablGameInfo().scale());
    return clip;
}

Ref<Clip> ClipGroup::AddClip(double x, double y, double duration, Callback onStop, bool play, bool loop,
                             bool centrePivot, const std::string& id) {
    Animator& animator = CentralAnimator();
    // A second call with the same id moves and resets the running clip; it doesn't add another.
    const Ref<Clip> clip = GetClip(id);
    if (clip) {
        if (centrePivot)
            clip->AlignPivot(0.5, 0.5);
        clip->SetPosition({x, y});
        clip->SetLooping(loop);
        play ? clip->Play() : clip->Stop();
        animator.Add(clip);
        GameInfo::gloablGameInfo().stage().AddChild(clip);
    }
    // A duration of 0 sets no end, and then onStop isn't called.
    if (duration != 0)   // whoever waits for the end is called, even if there was nothing to see
        animator.DelayCall(callbacks_.Bind([clip, onStop]() mutable {
            if (clip) {
                clip->Stop();
                CentralAnimator().Remove(clip);
            }
            CallOnce(onStop);
        }),
                           duration);
    return clip;
}

void ClipGroup::AnimateClipAt(const DisplayObject& object, double fps) {
    const Ref<Clip> clip = GetClip();
    if (!clip)
        return;
    clip->SetTouchable(false);
    // An earlier AddClip may have left this clip looping, but its removal from the stage waits for
    // COMPLETE.
    clip->SetLooping(false);
    clip->SetFramesPerSecond(fps);
    clip->Restart();
    ends_.Listen(*clip, EventType::COMPLETE);
    GameInfo::gloablGameInfo().stage().AddChild(clip);
    // Centred once it is a child of the stage, because the target point is in stage coordinates.
    Utils::CenterAt(*clip, object.StageBounds().center());
    CentralAnimator().Add(clip);
}

void ClipGroup::RemoveSceneObjects() {
    // The map is emptied first, so a later GetClip builds a new clip and doesn't return a disposed
    // one.
    for (const auto& [id, clip] : std::exchange(clips_, {})) {
        CentralAnimator().Remove(clip);
        clip->Dispose();
    }
}

}   // namespace Brastel
