#pragma once

#include "Brastel/IconsControls/ToggleButtonCounter.h"
#include "Brastel/SceneInterface/Scene.h"
#include "ColoringApp/SceneInfra/TouchTracker.h"
#include "Platform/Device/Timer.h"
#include "QuillamoreApp/Board/CellBoard.h"
#include "QuillamoreApp/Board/ColorsToolbar.h"
#include "QuillamoreApp/Board/LeftColors.h"
#include "QuillamoreApp/Board/MagicColoringState.h"
#include "QuillamoreApp/Board/ShareBar.h"
#include "QuillamoreApp/Overlays/BubbleAd.h"
#include "QuillamoreApp/Pictures/PictureProgress.h"
#include "QuillamoreApp/Pictures/SaveColoredImageProcess.h"

#include <deque>
#include <memory>
#include <optional>
#include <vector>

namespace QuillamoreApp {

/// Where the child colours by number: a picture made of cells, a paint for each number, and three tools that help.
///
///     gameInfo.challengeId = PictureId{"animals", "cat"}.ChallengeId();
///     gameInfo.globals().Set(PictureVisit::IS_HIDDEN, false);
///     gameInfo.globals().Set(PictureVisit::NEED_TO_CLEAN, false);
///     game.LoadScene(ColoringSceneIndex::QUILLAMORE_SCENE_INDEX, true);
///
/// Each picture opens as it was left, even if the app was killed. When the last cell is painted, the picture paints
/// itself once more, and can be shared.
class QuillamoreScene : public Scene {
public:
    static constexpr int PIXEL_SIZE = CellBoard::CELL_SIZE;
    static constexpr double SCALE_LEVEL = 8;   // the closest look, in times of the fitted size
    static constexpr Color GRAY_COLOR = CellBoard::SELECTED_COLOR;

    /// Throws when <images_folder> is missing.
    QuillamoreScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
                    std::uint32_t attributes = 0);
    ~QuillamoreScene() override;

    void Load(Callback onDone) override;
    void AddSceneObjects() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override;
    void RemoveSceneObjects() override;
    void Suspend() override;
    bool BackButtonClicked() override;

protected:
    std::string CurrentSceneName() const override { return "QuillamoreScene"; }

private:
    /// A button of the scene, and what a tap on it does.
    struct Tool {
        Ref<ToggleButtonCounter> button;
        std::unique_ptr<ButtonClickTracker> tap;
    };

    // ---- entering and leaving ----
    void LoadPicture(Callback onDone);
    void PrepareStage(const Bitmap* picture);
    void PostGridGenerating();
    void CreateControls();
    void PlaceCompanions();
    Ref<Image> CreateButton(const char* textureName, double x, std::unique_ptr<ButtonClickTracker>& tap,
                            Callback onTap);
    Tool CreateTool(const char* storeKey, const std::string& texturePrefix, std::uint32_t maximum, Callback onTap);
    void ShowBackground();
    Ref<Image> AddLand();
    void ShowBanner();
    void ShowControls();
    void ShowFirstTimeDialog();
    void CountPicture(const std::string& mark, const std::string& counterName);
    void StartTrackers();
    void StopTrackers();
    void TrackPicture();
    const TextureAtlas& buttonsAtlas() const;
    bool isSettingOn(const std::string& key) const;   // also when nobody has set it yet
    KeyValueStore& appSettingObject() const { return gameInfo().setting().appSettingObject(); }

    // ---- looking ----
    void ScaleCalledHandler(double newScale, double ratio);
    void KeepPictureNear();
    void LongTouchHandler(Point from, Point to);

    // ---- painting ----
    void SelectColor();
    void ColorClickedHandler(int number);
    void onDrawingSpriteClicked(double x, double y, bool isDirect = true);
    void DragAcross(Point from, Point to);
    void PaintCorrectly(Cell cell);
    void PaintWrongly(Cell cell, bool isTap);
    void ClearErrorColorings();
    void DisableColor(int number);
    void AnnounceCompletion();
    void SaveCurrnentState(Cell cell, Color color) const;
    double CalcColoredQuads() const { return progress_->share(); }

    // ---- progress ----
    bool LoadLevelSettings();
    void DrawQuadFromAppSetting(Cell cell) const;
    void ClearButtonClicked();
    void ClearImage();
    void SavePainting();
    void KeepWork();

    // ---- tools ----
    void EnableMagicColoring();
    void EnableSnailColoring();
    void EnableFocus();
    void Toggle(const Tool& tool, MagicColoringState armed);
    void ShowOnlySelected(const Tool* tool) const;
    template <class Demo>
    bool ShowDemo(const std::string& seenKey);
    bool isReady(const Tool& tool) const;
    void OfferVideo(const Tool& tool, const std::string& id, Ref<Texture> picture);
    void StartMagicColoring(Cell cell);
    void StartSnailColoring(Cell cell);
    void StartFocus();
    void DrawArray(const Tool& tool, std::vector<Cell> cells, int cellsPerFrame);
    void PaintToolSteps();
    void onBubbleClicked();
    void GrantBubbleReward();

    // ---- the finished view ----
    void LevelFinished();
    void ShareGateButtonClicked();
    void PlayButtonClicked();
    void ReplaySteps();
    void BackButtonHandler();
    void PrepareToExit();
    void Leave();
    void ReturnToColoring();
    void TakeFrame();

    std::string imagesFolder_;
    SaveColoredImageProcess saver_;
    std::uint32_t colorFinishedSound_;
    std::uint32_t pictureFinishedSound_;
    Ref<Animator> animator_ = Create<Animator>();
    Ref<Animator> fades_ = Create<Animator>();   // of cells in a wrong colour

    // ---- all below is new at each entry ----
    PictureId pictureId_;
    bool isHidden_ = false;
    std::unique_ptr<CellGrid> grid_;   // null: the picture could not be read
    std::unique_ptr<PictureProgress> progress_;
    Ref<Bitmap> painting_;   // what is saved and shared
    Ref<Container> picture_;
    Ref<CellBoard> board_;
    std::unique_ptr<ColoringApp::TouchTracker> touchTracker_;
    Point defaultPosition_;
    double defaultScale_ = 1;

    Ref<ColorsToolbar> toolbar_;
    Ref<Container> controlsBar_;
    Ref<Image> shareButton_;
    Ref<Image> replayButton_;
    Ref<Image> backButton_;
    std::unique_ptr<ButtonClickTracker> shareTap_;
    std::unique_ptr<ButtonClickTracker> replayTap_;
    std::unique_ptr<ButtonClickTracker> backTap_;
    Ref<LeftColors> leftColors_;
    Tool magicWand_;
    Tool snail_;
    Tool focus_;
    Ref<BubbleAd> bubble_;
    Ref<ShareBar> shareBar_;

    bool hasPainted_ = false;   // during this visit
    bool isColoringEnabled_ = false;
    std::optional<Cell> previousCell_;   // where the finger was last
    std::vector<Cell> wrongCells_;
    MagicColoringState toolState_ = MagicColoringState::DISABLED;
    std::deque<Cell> toolSteps_;   // what a running tool has still to paint
    int toolCellsPerFrame_ = 0;
    bool levelIsDone_ = false;
    bool leaveScene_ = true;   // back leads out, not from the finished view to the colours
    bool isReplayRunning_ = false;
    std::size_t nextReplayed_ = 0;
    Timer flushes_;   // what is painted reaches the disk soon
    Listener<FrameEvent> frames_{[this](FrameEvent&) { TakeFrame(); }};
};

}   // namespace QuillamoreApp
