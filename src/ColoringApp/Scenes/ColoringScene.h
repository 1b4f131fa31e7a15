#pragma once

#include "Brastel/Animation/ActivityPlayer.h"
#include "Brastel/Animation/AnimationActivities.h"
#include "Brastel/Animation/ParticleAnimator.h"
#include "Brastel/Controls/ItemsCostManager.h"
#include "Brastel/SceneInfra/Loading/FrameWorker.h"
#include "Brastel/SceneInfra/Loading/ImagesGallery.h"
#include "Brastel/SceneInfra/Pages/SpritesSlider.h"
#include "Brastel/SceneInfra/Sounds/PeriodicSound.h"
#include "Brastel/SceneInfra/Sounds/SoundsGroup.h"
#include "Brastel/SceneInterface/AdScene.h"
#include "ColoringApp/SceneInfra/BrushStrokes.h"
#include "ColoringApp/SceneInfra/CanvasBackground.h"
#include "ColoringApp/SceneInfra/CanvasStickers.h"
#include "ColoringApp/SceneInfra/ColorsPicker.h"
#include "ColoringApp/SceneInfra/ImageSaveProcess.h"
#include "ColoringApp/SceneInfra/SavedPainting.h"
#include "ColoringApp/SceneInfra/TopControls.h"
#include "ColoringApp/SceneInfra/TouchTracker.h"
#include "ColoringApp/SceneInfra/ZoomHelp.h"
#include "ColoringApp/Scenes/ColoringCanvas.h"
#include "ColoringApp/Scenes/MagicPaint.h"

#include <memory>
#include <optional>
#include <vector>

namespace ColoringApp {

/// Where the child paints: a picture to colour, or an empty page.
///
/// `GameInfo::challengeId` names the picture, counted from 1. Its painting is there again at the next visit.
///
///     ColoringScene::SetFreeDrawingMode(false);
///     gameInfo.challengeId = "4";
///     game.LoadScene(ColoringSceneIndex::PLAY_SCENE_INDEX, true);
///
/// With the fill tool a tap fills an area and one finger moves the sheet; with the brush and the eraser one finger
/// paints. Two fingers zoom with every tool.
///
/// What was painted is never lost: every way out saves it first, so does the app when it goes to the background, and
/// while the child paints on it is saved quietly every few seconds.
class ColoringScene : public AdScene, public TopControlsHandlersInterface, private MagicPaintCanvas {
public:
    static constexpr const char* ATLAS_NAME = "main";   // for the tool bar and the palette too

    ColoringScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
                  std::uint32_t attributes = 0);
    ~ColoringScene() override;

    static bool IsFreeDrawingMode();
    static void SetFreeDrawingMode(bool isFree);

    std::string name() const override;                                               // the task that the guide hears of
    const AssetDimensions& DrawingSpriteDims() const { return drawingSpriteDim_; }   // the sheet on the stage

    void LoadStartupAssets(Callback onDone) override;
    void Load(Callback onDone) override;
    void AddSceneObjects() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override;
    void UnloadUnneccessaryAssets(Callback onDone) override;
    void RemoveSceneObjects() override;
    void Unload(bool partial) override;
    void Suspend() override;
    void Resume() override;
    bool BackButtonClicked() override;

    // ---- the tool bar ----
    void FillButtonHandler(bool playSound) override;
    void PencilButtonHandler(bool playSound) override;
    void EraserButtonHandler(bool playSound) override;
    void UpdatePencilSize() override;
    void ResetButtonHandler(bool playSound) override;
    void MagicButtonHandler(bool playSound) override;
    void CenterButtonHandler(bool playSound) override;
    void DecorationItemStartSelection() override;
    std::uint32_t DecorationItemSelected(DisplayObject& item, bool fromClick = false) override;
    void SaveButtonHandler(bool playSound) override;
    void LoadPreviousHandler(bool playSound) override;
    void ShareButtonHandler(bool playSound) override;
    void GiftGalleryButtonHandler(bool playSound) override;
    bool HasActivities() const override;
    void ActivitiesButtonHandler(bool playSound) override;

protected:
    std::string CurrentSceneName() const override { return "ColoringScene"; }

private:
    static constexpr std::uint32_t BRUSH_CURSOR_ID = 1;
    static constexpr std::uint32_t PAINT_CURSOR_ID = 3;
    static constexpr std::uint32_t ERSASER_CURSOR_ID = 4;
    static constexpr std::uint32_t STICKERS_SHOW_TIME = 0;

    // ---- entering and leaving ----
    double ColorsBannerHeight() const;   // layout is in stage pixels
    Rectangle DrawingArea() const;
    std::uint32_t AddSound(const char* element) const;
    void LoadPicture(Callback onDone);
    void ShowCanvas();
    void PrepareTools();
    void ReleaseTools();
    void ShowInterstitialSometimes();
    void CallGuide();
    void CountOpenedPicture();
    std::uint32_t currPaintImageIndex() const;
    void TakeFrame();

    // ---- painting ----
    void OnDrawingSpriteClick(Point onStage);
    void OnDrawingSpriteMove(Point to, Point from);
    void FillColor(Point onStage);
    void ResetPicture();
    void StartMagicPaint();
    void SelectTool(std::uint32_t cursorId);
    void ColorChanged();
    void LeaveEraser();
    Paint CurrentPaint();
    void StampStrokes();
    void FlushStrokes();
    void FinishStrokes();   // whatever is still on its way to the sheet
    void GrantCoin(Point onStage);
    void ShowParticles(Point onStage);
    void StopPencilSound();
    void TrackCanvas();
    void MarkChanged();

    void ResetImage() override;
    Color RandomMagicRGB() override { return colorsPicker_.RandomMagicRGB(); }
    void DrawMagicPaint(const Bitmap& painted, const Rectangle& changed) override { canvas_.Draw(painted, changed); }
    void MagicPaintCompleted(const Bitmap& painted) override;

    // ---- saving and leaving ----
    using OnSaved = std::function<void(bool isSaved)>;
    void SaveImage(bool givesInputBack, OnSaved onSaved = nullptr);   // the child sees it
    void SaveQuietly();
    void StartSave(Callback onCapture, OnSaved onSaved);
    void SaveBeforeLeaving();
    bool isSaving() const { return pendingSaves_ > 0; }
    bool isCanvasWanted() const { return pendingSaves_ > 1 || imageSaveProcess_.isCanvasWanted(); }
    void KeepPainting(Callback onDone, int attempts);
    bool isUnsaved() const { return changeCount_ != savedChangeCount_; }
    bool GiveGift(bool returnsTwoScenes);
    bool isShareOffered() const;
    void ReportTimeSpent() const;
    void LoadShareScene(bool push);
    void AddLoadingAnimation();
    void RemoveLoadingAnimation();

    // ---- a game in between ----
    void PlayActivity();
    void OpenActivity();
    void StartActivity();
    void SlideActivityOut();
    void EndActivity();
    void StopActivity();
    void ShowToolShelf(bool isShown) const;

    KeyValueStore& appSettingObject() const { return gameInfo().setting().appSettingObject(); }

    std::uint32_t bannerHeight_;
    TopControls topControls_;
    ColoringCanvas canvas_;
    AssetDimensions drawingSpriteDim_;
    CanvasBackground background_;
    ColorsPicker colorsPicker_;
    ItemsCostManager patternsCostManager_;
    ImagesGallery paintImages_;
    SavedPainting savedPainting_;
    ZoomHelp zoomHelp_;
    CanvasStickers stickers_;

    Ref<Quad> whiteQuad_;
    Ref<Quad> drawingQuad_;   // the silver frame; it takes the touches on the sheet
    Ref<Image> colorsBg_;
    TouchTracker touchTracker_;

    std::unique_ptr<PeriodicSound> periodicSound_;
    SoundsGroup colorFillSounds_;
    SoundsGroup magicWandSounds_;
    std::uint32_t colorChangeSound_;
    std::uint32_t saveImageSound_;
    std::uint32_t activityButtonSound_;
    std::uint32_t pencilWriteSound_;
    Ref<SoundChannel> pencilSoundChannel_;
    std::vector<std::unique_ptr<ParticleAnimator>> fillColorParticles_;
    ParticleAnimator* currParticle_ = nullptr;

    std::uint32_t currCursorId_ = BRUSH_CURSOR_ID;
    std::uint32_t prevCursorId_ = BRUSH_CURSOR_ID;   // before the eraser
    FloodFillNoStopColor floodFill_{ColoringCanvas::SIZE, ColoringCanvas::SIZE};
    BrushStrokes strokes_{floodFill_};
    FrameWorker frameWorker_{stage()};
    std::uint32_t strokeFaults_ = 0;   // since strokes were last drawn
    std::optional<Point> waitingFill_;
    bool isResetWaiting_ = false;
    struct LastFill {
        Point onBitmap;
        Color value;
    };
    std::optional<LastFill> lastFill_;
    MagicPaint magicPaint_{*this, floodFill_};
    std::optional<MagicPaintImagesInfo> magicPaintImagesInfo_;

    bool isInputOn_ = false;
    bool isTrayItemCarried_ = false;
    Timer grantCoins_;
    bool grantCoinsFlag_ = false;

    ImageSaveProcess imageSaveProcess_;
    bool isSavedRequired_ = false;         // the child has changed something since it last saved or came
    std::uint32_t changeCount_ = 0;        // … since the app started
    std::uint32_t savedChangeCount_ = 0;   // how many of those are in the files
    int pendingSaves_ = 0;
    bool isSaveShown_ = false;   // the child waits for it
    Timer quietSaves_;
    std::uint32_t currStickersCounter_ = 0;   // saves since the last gift
    std::uint32_t STICKERS_THRESHOLD = 0;
    std::uint32_t shareShowsInCurrentSession_ = 0;
    double sceneEntranceTime_ = 0;
    double initialFrameRate_ = 60;
    XmlElement loadingAnimationXml_;
    Ref<Image> loadingAnimation_;

    std::unique_ptr<AnimationActivities> activities_;
    ActivityPlayer activityPlayer_;
    SpritesSlider activitySlider_;
    Ref<Container> coloringSprite_ = Create<Container>();   // the whole screen while it slides

    Listener<FrameEvent> frames_{[this](FrameEvent&) { TakeFrame(); }};
    CallbackScope activityCallbacks_;
};

}   // namespace ColoringApp
