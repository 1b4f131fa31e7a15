/*
 * Runs a group of child scenes as one scene, keeping currentSceneIndex_ as the only record of
 * which child is active. Load, given a callback, loads the sequence first and then its children
 * one after another, and finally lends them its atlases. GoToScene swaps children, loading a lazy
 * one beforehand. Calls about the shown scene are forwarded to the current child, so at least one
 * child must exist before they arrive.
 */
#include "Brastel/GameInterface/SceneSequence.h"

#include "Brastel/SceneInfra/Spritesheet/AtlasInfo.h"

#include <stdexcept>

namespace Brastel {
namespace {

constexpr std::uint32_t LOADING_STEPS_A_CHILD = 5;

bool isLoadedWhenShown(const Scene& child) {
    return child.XMLTag().Flag("lazyload");
}

}   // namespace

SceneSequence::SceneSequence(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, std::uint32_t attributes)
    : Scene(sceneId, xml, game, GameInfo::Instance(), attributes) {}

void SceneSequence::InstantiateScenes() {
    for (const XmlElement& child : xml().Child("scenes").Children("scene")) {
        // The count before the push is the new child's index, so it matches its position in
        // scenes_.
        scenes_.push_back(InstantiateScene(child, ScenesNumber()));
        scenes_.back()->SetRelatedSceneSequence(this);
    }
    if (scenes_.empty())
        throw std::invalid_argument("No scenes in the sequence " + xml().Path());
}

std::unique_ptr<Scene> SceneSequence::InstantiateScene(const XmlElement&, std::uint32_t) {
    // Also reached if the base constructor made the call, since virtual calls do not reach a
    // subclass that is not constructed yet.
    throw std::logic_error("This function should be implemented in the derived class!!");
}

void SceneSequence::Load(Callback onDone) {
    if (!onDone)
        return Scene::Load(nullptr);
    Scene::Load([this, onDone = std::move(onDone)]() mutable { LoadChild(0, std::move(onDone)); });
}

void SceneSequence::LoadChild(std::uint32_t index, Callback onDone) {
    // End of the chain: with three children, LoadChild(3) lends the atlases and reports
    // completion.
    if (index == ScenesNumber()) {
        LendAtlases();
        return CallOnce(onDone);
    }
    // Counted for lazy children too, so three children always add 15 steps.
    IncrementLoadingProgress(LOADING_STEPS_A_CHILD);
    Callback loadNext = callbacks_.Bind(
        [this, index, onDone = std::move(onDone)]() mutable { LoadChild(index + 1, std::move(onDone)); });
    if (isLoadedWhenShown(*scenes_[index]))
        loadNext();
    else
        scenes_[index]->Load(std::move(loadNext));
}

/// The children draw from the atlases of the sequence as if they were their own.
void SceneSequence::LendAtlases() {
    // A child that already has an atlas under the same id keeps its own.
    for (const XmlElement& atlas : xml().Child("spritesheets").Children("spritesheet"))
        for (const std::unique_ptr<Scene>& child : scenes_)
            if (const std::string id = atlas.Text("id"); !child->HasAtlasLoader(id))
                child->SetAtlasLoader(id, GetAtlasLoader(id));
}

void SceneSequence::GoToScene(std::uint32_t index) {
    // An index out of range throws here, before the current child is touched.
    Scene& target = *scenes_.at(index);
    if (isLoadedWhenShown(target))
        target.Load(callbacks_.Bind([this, index] { ShowChild(index); }));
    else
        ShowChild(index);
}

void SceneSequence::ShowChild(std::uint32_t index) {
    // The old child is taken down while currentChild() still means it, listeners before objects;
    // the new one is built in the opposite order.
    currentChild().RemoveEventsListners();
    currentChild().RemoveSceneObjects();
    currentSceneIndex_ = index;   // from here on, whatever the new child asks for
    currentChild().AddSceneObjects();
    currentChild().AddEventsListners();
}

void SceneSequence::GoToNextScene() {
    if (currentSceneIndex_ + 1 < ScenesNumber())
        GoToScene(currentSceneIndex_ + 1);
}

void SceneSequence::RemoveSceneObjects() {
    // Must precede the reset, or the first child would be cleared instead of the one showing.
    currentChild().RemoveSceneObjects();
    currentSceneIndex_ = 0;
}

void SceneSequence::Unload(bool partial) {
    Scene::Unload(partial);
    // Reaches lazy children that were never loaded as well, so a child's Unload has to cope with
    // that.
    for (const std::unique_ptr<Scene>& child : scenes_)
        child->Unload(partial);
    currentSceneIndex_ = 0;
}

void SceneSequence::Suspend() {
    Scene::Suspend();
    currentChild().Suspend();
}

void SceneSequence::Resume() {
    Scene::Resume();
    currentChild().Resume();
}

}   // namespace Brastel
