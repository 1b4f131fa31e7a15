#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"
#include "ColoringApp/Scenes/ColoringScene.h"
#include "Platform/Core/EffectChance.h"

#include <algorithm>
#include <cmath>

/// The canvas under the child's fingers: fill, brush, eraser, magic wand, stickers.
namespace ColoringApp {
namespace {

constexpr Color OPEN = 0xFFFFFFFF;        // what is no outline
constexpr double SAME_PLACE = 2;          // pixels of the line art: a second tap there changes nothing
constexpr double STAMP_SPACING = 2;       // stage pixels
constexpr double LONGEST_SEGMENT = 750;   // likewise; the finger has not drawn what is longer
constexpr double BRUSH_SIZE = 100;        // pixels of the line art, times what the child has chosen
constexpr int STROKE_PERIOD = 2;          // frames: strokes are stamped in one, and shown in the next
constexpr std::uint32_t MOST_REPORTS = 4;
constexpr double PARTICLES_SECONDS = 0.2;
constexpr double PARTICLES_SCALE = 2;

}   // namespace

/// Whatever finger was painting has to come down anew.
void ColoringScene::TrackCanvas() {
    StopPencilSound();
    if (isInputOn_ && !isTrayItemCarried_)
        touchTracker_.StartTracking(*canvas_.sprite());
    else
        touchTracker_.StopTracking();
}

// ---- choosing a tool ----

void ColoringScene::FillButtonHandler(bool playSound) {
    colorsPicker_.SetPencilModeEnabled(false);
    if (playSound) {
        gameInfo().soundMngr().PlayClickSound();
        colorsPicker_.AnimateSelectedColor();
    }
    SelectTool(PAINT_CURSOR_ID);
}

void ColoringScene::PencilButtonHandler(bool playSound) {
    colorsPicker_.SetPencilModeEnabled(true);
    if (playSound) {
        gameInfo().soundMngr().PlayClickSound();
        colorsPicker_.AnimateSelectedColor();
    }
    SelectTool(BRUSH_CURSOR_ID);
}

void ColoringScene::EraserButtonHandler(bool playSound) {
    if (playSound)
        gameInfo().soundMngr().PlayClickSound();
    SelectTool(ERSASER_CURSOR_ID);
}

void ColoringScene::SelectTool(std::uint32_t cursorId) {
    if (currCursorId_ != cursorId) {
        FinishStrokes();
        if (currCursorId_ != ERSASER_CURSOR_ID)
            prevCursorId_ = currCursorId_;
        currCursorId_ = cursorId;
        const bool isFilling = cursorId == PAINT_CURSOR_ID;
        touchTracker_.SetSpriteMoveEnabled(isFilling);
        touchTracker_.SetButtonClickEnabled(isFilling);
        TrackCanvas();
    }
    if (cursorId != PAINT_CURSOR_ID) {
        frameWorker_.Start("stamp", STROKE_PERIOD, [this] { StampStrokes(); });
        frameWorker_.Start("flush", STROKE_PERIOD, [this] { FlushStrokes(); });
    }
}

void ColoringScene::ColorChanged() {
    Character::instance().Hide();   // the child has begun
    gameInfo().soundMngr().PlaySound(colorChangeSound_);
    LeaveEraser();
    topControls_.UpdateActiveToolBasedOnColoringMode();
}

void ColoringScene::LeaveEraser() {
    if (currCursorId_ == ERSASER_CURSOR_ID)
        prevCursorId_ == PAINT_CURSOR_ID ? FillButtonHandler(false) : PencilButtonHandler(false);
}

void ColoringScene::UpdatePencilSize() {
    const Ref<Texture> shape = AtlasTextureFromName(ATLAS_NAME, "size_1");
    if (!shape)
        return;
    const int size = std::max(1, int(std::lround(BRUSH_SIZE * topControls_.paintSize())));
    strokes_.SetBrush(*DrawToBitmap(*Create<Image>(shape), size, size, {}, size / shape->width()));
}

Paint ColoringScene::CurrentPaint() {
    Paint paint{.pattern = colorsPicker_.SelectedPattern(), .erases = currCursorId_ == ERSASER_CURSOR_ID};
    paint.value = paint.pattern ? colorsPicker_.SelectedPatternCode() : 0xFF000000 | colorsPicker_.RGB();
    return paint;
}

// ---- fill ----

void ColoringScene::OnDrawingSpriteClick(Point onStage) {
    if (currCursorId_ == PAINT_CURSOR_ID && !waitingFill_ && !zoomHelp_.HasCovered(onStage))
        waitingFill_ = onStage;
}

void ColoringScene::FillColor(Point onStage) {
    if (!canvas_.isOpen())
        return FirebaseWrapper::LogError("OnDrawingSpriteClickError", "currPaintBitmap_ is null");
    if (!canvas_.Covers(onStage))
        return;
    const Bitmap& lineArt = *canvas_.lineArt();
    const Point place = canvas_.SheetToBitmap(canvas_.ToSheet(onStage));
    const int x = int(place.x);
    const int y = int(place.y);
    if (lineArt.Pixel(x, y) != OPEN)
        return;
    const Paint paint = CurrentPaint();
    if (canvas_.state.state() == RenderTextureState::STATE_FILL_COLOR && lastFill_ && lastFill_->value == paint.value &&
        std::abs(place.x - lastFill_->onBitmap.x) <= SAME_PLACE &&
        std::abs(place.y - lastFill_->onBitmap.y) <= SAME_PLACE)
        return;

    GrantCoin(onStage);
    const Bitmap& overlay = floodFill_.Fill(lineArt, x, y, canvas_.colorMap()->Pixel(x, y), paint.value,
                                            *canvas_.colorMap(), AtOutlines::STOP, paint.pattern.get());
    canvas_.state.SetState(RenderTextureState::STATE_FILL_COLOR);
    lastFill_ = LastFill{place, paint.value};
    MarkChanged();
    colorFillSounds_.PlayRandomSound();
    try {
        canvas_.Draw(overlay, floodFill_.changedArea());
    } catch (const std::exception&) {
        FirebaseWrapper::LogError("ColorFillError", "render texture failed");
        lastFill_ = std::nullopt;   // another tap tries again
    }
    ShowParticles(onStage);
}

void ColoringScene::ShowParticles(Point onStage) {
    if (fillColorParticles_.empty())
        return;
    if (ParticleSystem* const last = currParticle_ ? currParticle_->ParticleSystem() : nullptr) {
        last->Stop(true);
        last->RemoveFromParent();
    }
    currParticle_ = EffectRandomElement(fillColorParticles_).get();
    currParticle_->Animate(*drawingQuad_, PARTICLES_SECONDS, true);
    if (ParticleSystem* const system = currParticle_->ParticleSystem()) {
        system->SetScale(PARTICLES_SCALE * gameInfo().scale());
        system->SetPosition(onStage);
    }
}

/// Painting earns a coin now and then.
void ColoringScene::GrantCoin(Point onStage) {
    if (std::exchange(grantCoinsFlag_, false) && topControls_.coinsCounter())
        topControls_.coinsCounter()->flyCoins(1, onStage);
}

// ---- brush and eraser ----

void ColoringScene::OnDrawingSpriteMove(Point to, Point from) {
    if (!canvas_.isOpen())
        return FirebaseWrapper::LogError("OnDrawingSpriteMoveEventError", "erasing image error");
    if (to == from || currCursorId_ == PAINT_CURSOR_ID)
        return StopPencilSound();
    GrantCoin(to);

    const Point start = canvas_.ToSheet(from);
    const Point end = canvas_.ToSheet(to);
    if (std::max(std::abs(end.x - start.x), std::abs(end.y - start.y)) <= LONGEST_SEGMENT)
        strokes_.Add(canvas_.SheetToBitmap(start), canvas_.SheetToBitmap(end),
                     canvas_.SheetToBitmap({STAMP_SPACING, 0}).x);
    if (!pencilSoundChannel_)
        pencilSoundChannel_ = gameInfo().soundMngr().PlaySound(pencilWriteSound_, true);
}

void ColoringScene::StopPencilSound() {
    if (const Ref<SoundChannel> sound = std::exchange(pencilSoundChannel_, nullptr))
        sound->Stop();
}

void ColoringScene::StampStrokes() {
    if (currCursorId_ == PAINT_CURSOR_ID)
        return frameWorker_.WorkDone();
    if (!strokes_.hasPoints())
        return;
    strokes_.Stamp(*canvas_.lineArt(), *canvas_.colorMap(), CurrentPaint());
    MarkChanged();
    canvas_.state.SetState(RenderTextureState::STATE_PENCIL);
}

/// What could not be drawn stays, and is tried again with the next strokes.
void ColoringScene::FlushStrokes() {
    if (!strokes_.hasOverlay())
        return;
    try {
        canvas_.Draw(strokes_.overlay(), strokes_.changedArea());
        strokes_.ClearOverlay();
        strokeFaults_ = 0;
    } catch (const std::exception&) {
        if (++strokeFaults_ <= MOST_REPORTS)
            FirebaseWrapper::LogError("OnDrawingSpriteMoveEventError", "render draw failed",
                                      "errCounterOnDrawingSpriteMoveEvent=" + std::to_string(strokeFaults_));
    }
}

void ColoringScene::FinishStrokes() {
    if (!canvas_.isOpen() || currCursorId_ == PAINT_CURSOR_ID)
        return;
    StampStrokes();
    FlushStrokes();
}

// ---- the whole sheet ----

void ColoringScene::CenterButtonHandler(bool playSound) {
    if (playSound)
        gameInfo().soundMngr().PlayClickSound();
    canvas_.Center();
}

void ColoringScene::ResetButtonHandler(bool playSound) {
    if (playSound)
        gameInfo().soundMngr().PlayClickSound();
    isResetWaiting_ = true;
}

void ColoringScene::ResetPicture() {
    stickers_.RemoveAll();
    stickers_.SaveDecorationsCoordinates(currPaintImageIndex());
    ResetImage();
    canvas_.state.SetState(RenderTextureState::STATE_RESET);
    MarkChanged();
}

void ColoringScene::ResetImage() {
    strokes_.Forget();
    canvas_.ResetImage();
    canvas_.state.SetState(RenderTextureState::STATE_MAGIC_DRAW);
}

/// Until the wand has done its work there is nothing worth saving: a run that is cut short leaves the old painting, as
/// it was a moment ago.
void ColoringScene::MagicButtonHandler(bool playSound) {
    if (!canvas_.isOpen())
        return FirebaseWrapper::LogError("MagicButtonHandlerError", "currPaintBitmap_ is null");
    if (playSound)
        magicWandSounds_.PlayRandomSound();
    RemoveEventsListners();
    zoomHelp_.RemoveZoomHelpImages(false);
    SaveQuietly();
    imageSaveProcess_.WaitSaveCompletion(callbacks_.Bind([this] { StartMagicPaint(); }));
}

void ColoringScene::StartMagicPaint() {
    if (isSaveShown_ || game().isSwitchPending())
        return;   // the child has gone on meanwhile
    RemoveEventsListners();
    isSavedRequired_ = false;
    savedChangeCount_ = changeCount_;   // what a full disk has refused is wiped now
    const MagicPaintImageInfo* const info =
        magicPaintImagesInfo_ ? magicPaintImagesInfo_->ImageInfo(currPaintImageIndex() + 1) : nullptr;
    magicPaint_.Start(canvas_.lineArt(), info ? info->RandomizePixels() : std::vector<MagicPaintPixelInfo>());
}

void ColoringScene::MagicPaintCompleted(const Bitmap& painted) {
    canvas_.colorMap()->Copy(painted, 0, 0, painted.width(), painted.height(), 0, 0);
    MarkChanged();
    colorsPicker_.ForceSelectedColorToWhite();
    AddEventsListners();
}

// ---- stickers ----

void ColoringScene::DecorationItemStartSelection() {
    isTrayItemCarried_ = true;
    TrackCanvas();
}

std::uint32_t ColoringScene::DecorationItemSelected(DisplayObject& item, bool fromClick) {
    isTrayItemCarried_ = false;
    TrackCanvas();
    if (!stickers_.Adopt(item, fromClick))
        return DecorationSelector::ON_STOP_DRAG_DISPOSE_IMAGE;
    zoomHelp_.RemoveZoomHelpImages();
    return 0;
}

}   // namespace ColoringApp
