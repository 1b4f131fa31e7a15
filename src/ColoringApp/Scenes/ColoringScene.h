#pragma once

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/SceneInterface/AdScene.h"
#include "ColoringApp/SceneInfra/TopControlsHandlersInterface.h"

namespace ColoringApp {

/// Where the child paints: a picture to colour, or an empty page.
///
/// `GameInfo::challengeId` names the picture, counted from 1. Its painting is there again at the next visit.
///
///     ColoringScene::SetFreeDrawingMode(false);
///     gameInfo.challengeId = "4";
///     game.LoadScene(ColoringSceneIndex::PLAY_SCENE_INDEX, true);
class ColoringScene : public AdScene, public TopControlsHandlersInterface {
public:
    static constexpr const char* ATLAS_NAME = "main";   // for the tool bar and the palette too

    ColoringScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
                  std::uint32_t attributes = 0);
    ~ColoringScene() override;

    static bool IsFreeDrawingMode();
    static void SetFreeDrawingMode(bool isFree);

    std::string name() const override;                  // the task that the guide hears of: "coloring", "free_drawing"
    const AssetDimensions& DrawingSpriteDims() const;   // where the sheet lies, in stage pixels

    // ---- the tool bar ----
    void LoadPreviousHandler(bool playSound) override;
    void ResetButtonHandler(bool playSound) override;
    void SaveButtonHandler(bool playSound) override;
    void CenterButtonHandler(bool playSound) override;
    void FillButtonHandler(bool playSound) override;
    void PencilButtonHandler(bool playSound) override;
    void EraserButtonHandler(bool playSound) override;
    void ActivitiesButtonHandler(bool playSound) override;
    void GiftGalleryButtonHandler(bool playSound) override;
    void MagicButtonHandler(bool playSound) override;
    void ShareButtonHandler(bool playSound) override;
    void DecorationItemStartSelection() override;
    std::uint32_t DecorationItemSelected(DisplayObject& item, bool fromClick = false) override;
    void UpdatePencilSize() override;

protected:
    std::string CurrentSceneName() const override { return "ColoringScene"; }
};

}   // namespace ColoringApp
