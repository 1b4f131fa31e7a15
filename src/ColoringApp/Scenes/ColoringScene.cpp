/*
 * Runs a stay at one sheet from entry to exit: it lays out the screen, loads the picture and what
 * was painted on it, switches input on and off, and takes everything down again. Loading is a
 * chain of callbacks that ends in LoadPicture; AddSceneObjects then opens the canvas, and
 * AddEventsListners readies the tools and lets touches through. Fills and resets that wait are
 * carried out by TakeFrame. The picture's index is read anew from GameInfo::challengeId each time
 * it is needed, so that value has to stay the same between Load and Unload.
 */
#include "ColoringApp/Scenes/ColoringScene.h"

#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/Application.h"

#include <cmath>
#include <stdexcept>

namespace ColoringApp {
namespace {

constexpr double COLORS_BANNER_HEIGHT = 200;   // design units
constexpr double FRAME_WIDTH = 15;
constexpr double SHARE_ABOVE_SHEET = 0.25;   // of the space that is left between tools and palette
constexpr Color SILVER = 0xC0C0C0;
constexpr double PERIODIC_SOUND_MS = 9000;
constexpr double GRANT_COINS_MS = 10000;
constexpr double QUIET_SAVE_MS = 15000;
constexpr double CHARACTER_Y = 0.72;   // of the stage's height

}   // namespace

// The mode is kept in the game's globals and not in a scene, so it can be chosen before this scene
// is entered. Changing it during a visit would also change what name() answers.
bool ColoringScene::IsFreeDrawingMode() {
    return ColoringGlobalVariables::IsFreeDrawingMode(GameInfo::Instance().globals());
}

void ColoringScene::SetFreeDrawingMode(bool isFree) {
    ColoringGlobalVariables::SetFreeDrawingMode(GameInfo::Instance().globals(), isFree);
}

std::string ColoringScene::name() const {
    return IsFreeDrawingMode() ? "free_drawing" : "coloring";
}

// ---- construction ----

ColoringScene::ColoringScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
                             std::uint32_t attributes)
    : AdScene(sceneId, xml, game, gameInfo,
              attributes | (gameInfo.isAdsEnabled() ? ATTRIBUTE_INTERSITIAL_AD_ENABLE : 0)),
      bannerHeight_(GlobalGameInfo::IsAdBannerAvailable(xml) ? gameInfo.bannerHeight() : 0),
      topControls_(xml.RequiredChild("decor"), *this, *this,
                   gameInfo.isAdsEnabled() && xml.Flag("magic_wand_is_rewarded")),
      canvas_(DrawingArea()),
      drawingSpriteDim_(canvas_.area().x, canvas_.area().y, canvas_.area().width, canvas_.area().height),
      background_(gameInfo, canvas_.area()),
      colorsPicker_(
          *this, [this](Color, Color) { ColorChanged(); }, drawingSpriteDim_,
          std::uint32_t(stage().height()) - bannerHeight_, bannerHeight_),
      patternsCostManager_("patterns", xml.RequiredChild("patterns_cost")),
      paintImages_(xml.RequiredChild("paint_images"), gameInfo),
      savedPainting_(gameInfo),
      zoomHelp_(gameInfo, canvas_.area()),
      stickers_(canvas_, topControls_, gameInfo,
                {.onDragStart =
                     [this] {
                         // A finger that drags a sticker must not paint under it, so the sheet
                         // stops following touches until onDragStop calls TrackCanvas.
                         StopPencilSound();
                         touchTracker_.StopTracking();
                     },
                 .onDragStop = [this] { TrackCanvas(); },
                 .onChange = [this] { MarkChanged(); },
                 .isErasing = [this] { return currCursorId_ == ERSASER_CURSOR_ID; }}),
      whiteQuad_(Create<Quad>(stage().width(), stage().height())),
      drawingQuad_(Create<Quad>(canvas_.area().width + 2 * FRAME_WIDTH * gameInfo.scale(),
                                canvas_.area().height + 2 * FRAME_WIDTH * gameInfo.scale(), SILVER)),
      touchTracker_(
          *drawingQuad_,
          [this](double x, double y) {
              OnDrawingSpriteClick({x, y});
          },
          [this](double x, double y, double fromX, double fromY) {
              OnDrawingSpriteMove({x, y}, {fromX, fromY});
          },
          [this] { zoomHelp_.Touched(); },
          [this] {
              StopPencilSound();   // of a stroke that has become a pinch
              canvas_.KeepNear();
          }),
      colorFillSounds_(xml.RequiredChild("color_fill_sounds"), gameInfo.soundMngr(), Scene::virtualSceneId()),
      magicWandSounds_(xml.RequiredChild("magic_wand_sounds"), gameInfo.soundMngr(), Scene::virtualSceneId()),
      colorChangeSound_(AddSound("color_change_sound")),
      saveImageSound_(AddSound("save_image_sound")),
      activityButtonSound_(AddSound("activity_button_sound")),
      pencilWriteSound_(AddSound("pencil_write_sound")),
      grantCoins_(GRANT_COINS_MS, Timer::ENDLESS, [this] { grantCoinsFlag_ = true; }),
      imageSaveProcess_(gameInfo),
      quietSaves_(QUIET_SAVE_MS, Timer::ENDLESS,
                  [this] {
                      // The timer runs on without end, so a tick that meets a running save is
                      // simply skipped, and the next one tries again.
                      if (!isSaving())
                          SaveQuietly();
                  }),
      loadingAnimationXml_(xml.RequiredChild("loading_animation")) {
    // The quad starts one frame width before the sheet and is two frame widths larger, so the same
    // border shows on all sides. At a scale of 2 it begins 30 pixels further left and up, and is
    // 60 pixels wider and higher.
    drawingQuad_->SetPosition(
        {canvas_.area().x - FRAME_WIDTH * gameInfo.scale(), canvas_.area().y - FRAME_WIDTH * gameInfo.scale()});
    touchTracker_.SetBeginHandler([this] { zoomHelp_.TouchBegins(); });
    AddSound("eraser_sound");
    if (xml.Child("decor").Flag("clear_animated_stickers_info"))
        StickersInfoManger::clear(ColoringGlobalVariables::ANIMATED_STICKERS_STORE);
    patternsCostManager_.Parse();
    // The globals get a bare pointer to a member of this scene. The destructor takes it out again,
    // or others would find a pointer to an object that is gone.
    gameInfo.globals().Set(ColoringGlobalVariables::COLORING_IMAGE_SAVE_PROCESS, &imageSaveProcess_);

    // The elements from here on are optional. Without them the pointers stay null, and code that
    // uses periodicSound_ has to check it first, as the methods below do.
    if (const XmlElement games = xml.Child("animation_activities"))
        activities_ = std::make_unique<AnimationActivities>(games, game, gameInfo);
    if (const XmlElement sounds = xml.Child("periodic_sound"))
        periodicSound_ = std::make_unique<PeriodicSound>(PERIODIC_SOUND_MS, sounds);
    if (const XmlElement images = xml.Child("magic_paint_images_info"))
        magicPaintImagesInfo_.emplace(images);
    for (const XmlElement& particle : xml.Child("fill_color_particles").Children("fill_color_particle"))
        fillColorParticles_.push_back(std::make_unique<ParticleAnimator>(particle));
}

ColoringScene::~ColoringScene() {
    gameInfo().globals().Remove(ColoringGlobalVariables::COLORING_IMAGE_SAVE_PROCESS);
}

double ColoringScene::ColorsBannerHeight() const {
    // Rounded down to whole pixels. DrawingArea and the palette's picture both take the height
    // from here, so sheet and palette are laid out with the same number.
    return std::floor(COLORS_BANNER_HEIGHT * gameInfo().scaleY());
}

// Called in the constructor's initializer list to make canvas_, and it reads bannerHeight_ and
// topControls_. Both must therefore stay declared before canvas_ in the class, because members are
// initialized in the order of their declaration.
Rectangle ColoringScene::DrawingArea() const {
    const double size = std::ceil(ColoringCanvas::SIZE * gameInfo().scale());
    const double top = topControls_.height();
    // With 400 pixels left over, 100 go above the sheet and 300 below it. If the sheet is too high
    // for the stage the value is negative: at -40 the sheet starts 10 pixels above the lower edge
    // of the tool bar.
    const double space = stage().height() - bannerHeight_ - ColorsBannerHeight() - top - size;
    return {std::floor((stage().width() - size) / 2), std::floor(top + space * SHARE_ABOVE_SHEET), size, size};
}

std::uint32_t ColoringScene::AddSound(const char* element) const {
    return gameInfo().soundMngr().AddXmlSound(xml().RequiredChild(element), Scene::virtualSceneId());
}

// ---- entering ----

void ColoringScene::LoadStartupAssets(Callback onDone) {
    // The lambda is mutable because it passes onDone on by moving it, so it is good for one call
    // only.
    AdScene::LoadStartupAssets([this, onDone = std::move(onDone)]() mutable { background_.Load(std::move(onDone)); });
}

// Without a callback nothing is loaded at all. Otherwise the steps run one after another: the base
// scene's assets, the atlases, the tool bar, then LoadPicture.
void ColoringScene::Load(Callback onDone) {
    if (!onDone)
        return;
    AdScene::Load(callbacks_.Bind([this, onDone = std::move(onDone)] {
        // Nobody waits for the particles; the chain goes on at once, and they may still be loading
        // when the scene appears.
        for (const std::unique_ptr<ParticleAnimator>& particle : fillColorParticles_)
            particle->Load(nullptr);
        LoadAtlasesAsync(callbacks_.Bind([this, onDone] {   // the tool bar takes its pictures out of them
            topControls_.Load(callbacks_.Bind([this, onDone] { LoadPicture(onDone); }), Atlas(ATLAS_NAME));
        }));
    }));
}

/// The files of the last visit may still be on their way to the disk.
void ColoringScene::LoadPicture(Callback onDone) {
    // The callbacks are built from the last step to the first. They run as line art, periodic
    // sound if there is one, saved painting, background, and then onDone.
    const Callback loadBackground = callbacks_.Bind([this, onDone = std::move(onDone)] { background_.Load(onDone); });
    const Callback loadPainting = callbacks_.Bind([this, loadBackground] {
        imageSaveProcess_.WaitSaveCompletion(
            callbacks_.Bind([this, loadBackground] { savedPainting_.Load(currPaintImageIndex(), loadBackground); }));
    });
    paintImages_.LoadImage(currPaintImageIndex(), callbacks_.Bind([this, loadPainting] {
        periodicSound_ ? periodicSound_->Load(loadPainting) : loadPainting();
    }));
}

std::uint32_t ColoringScene::currPaintImageIndex() const {
    // The pictures are counted from 1 outside and from 0 in here: a challengeId of "4" gives index
    // 3.
    return ReadUnsigned(gameInfo().challengeId, 1) - 1;
}

void ColoringScene::AddSceneObjects() {
    // Read before the early return below, because RemoveSceneObjects sets this rate again however
    // the entry went.
    initialFrameRate_ = Application::instance().frameRate();
    Application::instance().SetFrameRate(60);
    savedChangeCount_ = changeCount_;   // should the sheet fail, it must not replace what was saved
    if (!Atlas(ATLAS_NAME) || savedPainting_.isHeldBack())
        return game().LoadPreviousScene();   // that was reported; the child could not paint, or would paint over it
    STICKERS_THRESHOLD = RandomNumber() > 0.5 ? 3 : 2;
    UpdatePencilSize();   // it waits for the graphics card, which has nothing else to do yet

    // The order of these calls is the stacking order. The white quad and the frame come first, so
    // that ShowCanvas can put the sheet at position 2, right above the frame; the background, if
    // there is one, moves up and lies over the sheet.
    stage().AddChild(whiteQuad_);
    stage().AddChild(drawingQuad_);
    if (const Ref<Image> background = background_.MakeImage()) {
        // It covers the frame, which takes the touches for the sheet, so it has to let them pass.
        background->SetTouchable(false);
        stage().AddChild(background);
    }
    colorsBg_ = Create<Image>(AtlasTextureFromName(ATLAS_NAME, "colors_banner"));
    colorsBg_->SetWidth(stage().width());
    colorsBg_->SetHeight(ColorsBannerHeight());
    // The palette stands on top of the ad banner's strip. On a stage 1000 high, with a strip of 50
    // and a palette of 150, it starts at 800; without a banner it reaches the bottom edge.
    colorsBg_->SetY(stage().height() - bannerHeight_ - ColorsBannerHeight());
    colorsBg_->SetTouchable(false);
    stage().AddChild(colorsBg_);

    AdScene::AddSceneObjects();
    topControls_.AddControls(Atlas(ATLAS_NAME));
    patternsCostManager_.coinsCounter =
        topControls_.coinsCounter() ? Weak<CoinsCounter>(*topControls_.coinsCounter()) : nullptr;
    colorsPicker_.SetPatternsCostManager(&patternsCostManager_);
    colorsPicker_.AddColors(topControls_.isPencilColoringMode());
    ShowCanvas();
    zoomHelp_.Add(Atlas(ATLAS_NAME));
    touchTracker_.SetMoveEventCallbackEnabled(zoomHelp_.isShown());

    // The other tool, so that choosing the one wanted changes something.
    currCursorId_ = prevCursorId_ = IsFreeDrawingMode() ? PAINT_CURSOR_ID : BRUSH_CURSOR_ID;
    IsFreeDrawingMode() ? PencilButtonHandler(false) : FillButtonHandler(false);

    ShowInterstitialSometimes();
    isSavedRequired_ = isSaveShown_ = isTrayItemCarried_ = false;
    lastFill_ = std::nullopt;
    if (periodicSound_)
        periodicSound_->Start();
    CountOpenedPicture();
    // The flag is raised by the timer only, so no coin is due in the first ten seconds, nor at any
    // time if there is no coins counter and the timer never starts.
    grantCoinsFlag_ = false;
    if (topControls_.coinsCounter())
        grantCoins_.Start();
    quietSaves_.Start();
    frames_.Listen(stage());
    sceneEntranceTime_ = Timer::NowMs();
    CallGuide();
}

/// He stands on the grass between the sheet and the paints, and covers neither.
void ColoringScene::CallGuide() {
    Character& guide = Character::instance();
    guide.SetY(CHARACTER_Y * stage().height());
    guide.PlaySound("creativity_shine");
    guide.KeepBetween(drawingQuad_->StageBounds().bottom(), colorsPicker_.top());
}

void ColoringScene::ShowCanvas() {
    constexpr int ABOVE_THE_FRAME = 2;   // and below the background, through whose window it is seen
    // An index past the end takes the last picture: with 10 pictures, 12 becomes 9. Unload limits
    // it in the same way, so that it releases the same asset. The page's bitmap is touched only
    // when colouring; an empty page passes null instead.
    const IAsset* const page = paintImages_.ImageAsset(std::min(currPaintImageIndex(), paintImages_.numImages() - 1));
    canvas_.Open(IsFreeDrawingMode() ? nullptr : page->bitmap(), savedPainting_.painting(),
                 savedPainting_.colorMap().get());
    // Only after Open, which reads the painting and the colour map from it.
    savedPainting_.Unload();
    stage().AddChild(canvas_.sprite(), ABOVE_THE_FRAME);
    stickers_.Restore(currPaintImageIndex(), AtlasTextures(ATLAS_NAME, "trash_bin_"));
}

/// Their memory is taken before the finger comes, and given back before the next scene needs it.
void ColoringScene::PrepareTools() {
    // AddEventsListners comes here each time input returns, so tools that are ready are left as
    // they are. The second test covers an entry that was broken off before a canvas was opened.
    if (strokes_.hasPage() || !canvas_.isOpen())
        return;
    const Bitmap& lineArt = *canvas_.lineArt();
    strokes_.SetPage(lineArt.width(), lineArt.height());
    floodFill_.Fill(lineArt, lineArt.width(), 0, 0, 0, *canvas_.colorMap());   // paints nothing, but is ready then
}

void ColoringScene::ReleaseTools() {
    strokes_.ReleasePage();
    floodFill_.ReleaseMemory();
}

void ColoringScene::ShowInterstitialSometimes() {
    AdWrapperInterface* const ads = gameInfo().isAdsEnabled() ? gameInfo().adWrapper() : nullptr;
    if (!ads)
        return;
    if (IsAnyAttributeSet(ATTRIBUTE_INTERSITIAL_AD_ENABLE)) {
        // Gives 2 or 3: a random 0.4 makes 2.6, which is cut to 2, and 0.8 makes 3.2, cut to 3.
        // The value holds for this one call of ShowInterstitialAd; what the update returned is put
        // back right after it.
        const auto frequency = std::uint32_t(RandomNumber() * 1.5 + 2);
        const std::uint32_t usual = ads->UpdateFrequencyAdIfInterstitialAdInjected(frequency);
        ads->ShowInterstitialAd();
        ads->UpdateFrequencyAdIfInterstitialAdInjected(usual);
    }
    ads->UnblockInterstitialAd();
}

void ColoringScene::CountOpenedPicture() {
    constexpr const char* COUNT_KEY = "user_opened_images";
    KeyValueStore& store = appSettingObject();
    const std::string openedKey = "level_" + std::to_string(currPaintImageIndex()) + "_is_opened";
    // Each index counts once, however often it is opened. The mark is stored along with the total,
    // so a second visit ends here and reports nothing.
    if (store.Has(openedKey))
        return;
    store.Set(openedKey, true);
    const std::uint32_t count = store.Get(COUNT_KEY).AsUnsigned() + 1;
    store.Set(COUNT_KEY, count);
    gameInfo().ReportEventWithParam(COUNT_KEY, std::to_string(count));
}

void ColoringScene::AddEventsListners() {
    if (isSaveShown_ || magicPaint_.isInProgress() || activityPlayer_.activity() || game().isSwitchPending())
        return;   // whoever took the input away gives it back
    isInputOn_ = true;
    PrepareTools();
    colorsPicker_.AddEventsListners();
    topControls_.AddEventsListners();
    TrackCanvas();
    stickers_.ResumeTracking();
    AdScene::AddEventsListners();
}

/// What waits for a frame runs here: one step a frame, and never two of them at once.
void ColoringScene::TakeFrame() {
    // The request is cleared before the fill runs, so it is carried out once and a new one made
    // meanwhile is not lost.
    if (const std::optional<Point> place = std::exchange(waitingFill_, std::nullopt))
        FillColor(*place);
    // A reset and the magic paint both change the sheet, so they hold still while a save needs it.
    // The reset keeps its flag until a frame on which the canvas is free.
    if (!isCanvasWanted()) {
        if (std::exchange(isResetWaiting_, false))
            ResetPicture();
        magicPaint_.Step();
    }
    // A tray that does not exist counts as one from which nothing is pulled.
    const auto isPulled = [](const DecorationSelector* tray) { return tray && tray->isItemPulled(); };
    if (isTrayItemCarried_ && !isPulled(topControls_.DecorationsSelector()) &&
        !isPulled(topControls_.StickersDecorationSelector())) {
        isTrayItemCarried_ = false;   // its tray was closed meanwhile, and nobody has told of a drop
        TrackCanvas();
    }
}

// ---- leaving ----

void ColoringScene::RemoveEventsListners() {
    isInputOn_ = false;
    colorsPicker_.RemoveEventsListners();
    topControls_.RemoveEventsListners();
    AdScene::RemoveEventsListners();
    stickers_.SuspendTracking();
    StopPencilSound();
    // Comes after the stickers are suspended: should a drag end there, its onDragStop calls
    // TrackCanvas, and tracking must not stay on.
    touchTracker_.StopTracking();
}

void ColoringScene::RemoveSceneObjects() {
    Application::instance().SetFrameRate(initialFrameRate_);
    // Frames stop first, so TakeFrame cannot work on a sheet that is being taken down. The waiting
    // fill and reset are dropped below, or they would be carried out on the next picture.
    frames_.StopListening();
    grantCoins_.Reset();
    quietSaves_.Reset();
    magicPaint_.Stop();
    waitingFill_ = std::nullopt;
    isResetWaiting_ = false;
    StopActivity();
    zoomHelp_.RemoveZoomHelpImages(false);
    topControls_.RemoveControls(true);
    colorsPicker_.RemoveColors(true);
    if (periodicSound_)
        periodicSound_->Stop();
    StopPencilSound();
    RemoveLoadingAnimation();
    frameWorker_.StopAll();
    ReleaseTools();
    stickers_.Close();
    // Closed after the tools and the stickers, which work on it.
    canvas_.Close();
    AdScene::RemoveSceneObjects();
}

void ColoringScene::Unload(bool partial) {
    topControls_.Unload();
    AdScene::Unload(partial);
    if (periodicSound_)
        periodicSound_->Unload();
    paintImages_.UnloadImageAsset(std::min(currPaintImageIndex(), paintImages_.numImages() - 1));
    savedPainting_.Unload();
    colorsBg_ = nullptr;
    // It points to one of the particles below. They live on for the next visit but lose their
    // assets here, so none may count as the current one.
    currParticle_ = nullptr;
    for (const std::unique_ptr<ParticleAnimator>& particle : fillColorParticles_)
        particle->Unload();
}

// ---- in the background ----

void ColoringScene::Suspend() {
    topControls_.AppSuspended();
    if (magicPaint_.isInProgress()) {
        // Stopped before the input is given back, since AddEventsListners returns at once while
        // the magic paint is in progress.
        magicPaint_.Stop();
        AddEventsListners();
    }
    AdScene::Suspend();
    if (periodicSound_)
        periodicSound_->Stop();
    activityPlayer_.Suspend();
    StopPencilSound();
    // Comes last, when the magic paint has ended and can change nothing more.
    SaveQuietly();
}

// The magic paint is not taken up again; Suspend has ended it for good.
void ColoringScene::Resume() {
    AdScene::Resume();
    if (periodicSound_)
        periodicSound_->Start();
    activityPlayer_.Resume();
}

}   // namespace ColoringApp
