#pragma once

#include "Brastel/SceneInterface/Scene.h"

namespace Brastel {

/// Several scenes in the place of one: the game knows only the sequence, which shows one child at a time.
///
/// Its element names the children in <scenes>. One with lazyload="true" is loaded when it is first shown, all others
/// with the sequence. Every entry begins with the first child.
class SceneSequence : public Scene {
public:
    SceneSequence(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, std::uint32_t attributes = 0);

    void GoToScene(std::uint32_t index);
    void GoToSpecificScene(std::uint32_t index) { GoToScene(index); }
    void GoToNextScene();   // on the last one: nothing
    std::uint32_t currentSceneIndex() const { return currentSceneIndex_; }
    const std::vector<std::unique_ptr<Scene>>& scenes() const { return scenes_; }
    std::uint32_t ScenesNumber() const { return std::uint32_t(scenes_.size()); }
    Scene& currentChild() const { return *scenes_.at(currentSceneIndex_); }

    void Load(Callback onDone) override;
    void Unload(bool partial) override;
    void AddSceneObjects() override { currentChild().AddSceneObjects(); }
    void RemoveSceneObjects() override;
    void AddEventsListners() override { currentChild().AddEventsListners(); }
    void RemoveEventsListners() override { currentChild().RemoveEventsListners(); }
    bool BackButtonClicked() override { return currentChild().BackButtonClicked(); }
    void UIBackButtonClicked() override { currentChild().UIBackButtonClicked(); }
    void ExitDialogShown() override { currentChild().ExitDialogShown(); }
    void ExitDialogDismissed() override { currentChild().ExitDialogDismissed(); }
    void OnMoreCoinsShowed() override { currentChild().OnMoreCoinsShowed(); }
    void OnMoreCoinsClosed() override { currentChild().OnMoreCoinsClosed(); }
    void Suspend() override;
    void Resume() override;

protected:
    /// Makes the children; a subclass calls it at the end of its constructor, when InstantiateScene is its own.
    void InstantiateScenes();
    virtual std::unique_ptr<Scene> InstantiateScene(const XmlElement& xml, std::uint32_t index);

    std::uint32_t currentSceneIndex_ = 0;
    std::vector<std::unique_ptr<Scene>> scenes_;

private:
    void LoadChild(std::uint32_t index, Callback onDone);
    void ShowChild(std::uint32_t index);
    void LendAtlases();
};

}   // namespace Brastel
