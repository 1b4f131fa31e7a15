/*
 * Carries a visit to a numbered picture from loading to leaving. Load fetches the atlases and then
 * the picture, from which PrepareStage builds the grid, the board, the controls and the progress;
 * AddSceneObjects puts them on the stage, and AddEventsListners starts touches and frames. A null
 * grid_ marks a visit without a usable picture, and the methods that may run in such a visit test
 * it before they touch the rest. On the way out the listeners stop first, and then
 * RemoveSceneObjects drops what the visit has built.
 */
#include "QuillamoreApp/Board/QuillamoreScene.h"

#include "Brastel/Controls/ExitDialog.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Errors.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Quad.h"
#include "QuillamoreApp/Overlays/FirstTimeDialog.h"

#include <algorithm>
#include <stdexcept>

namespace QuillamoreApp {
namespace {

constexpr const char* BUTTONS_ATLAS = "buttons";
constexpr const char* TUTORIAL_ATLAS = "first_time_play";
constexpr const char* ZOOM_TUTORIAL_KEY = "isZoomTutorialNeeded";
constexpr const char* LONG_TOUCH_TUTORIAL_KEY = "isLongTouchTutorialNeeded";
constexpr const char* GUIDES_TASK = "quillamore";   // the id of the door that leads here

// Controls stand in design units or in shares of the stage.
constexpr double TOP = 50;
constexpr double MARGIN = 20;
constexpr double BUTTON_WIDTH = 80;
constexpr double TOOL_WIDTH = 0.15;
constexpr double TOOLBAR_HEIGHT = 0.1;

constexpr double BUBBLE_SECONDS = 90;
constexpr double FLUSH_MS = 2000;   // what a killed app may lose of the child's work

}   // namespace

QuillamoreScene::QuillamoreScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
                                 std::uint32_t attributes)
    : Scene(sceneId, xml, game, gameInfo, attributes),
      imagesFolder_(xml.RequiredChild("images_folder").Text("name")),
      saver_(gameInfo),
      colorFinishedSound_(gameInfo.soundMngr().AddSound("audio/one_color_is_finished.mp3", virtualSceneId())),
      pictureFinishedSound_(gameInfo.soundMngr().AddSound("audio/picture_coloring_is_finished.mp3", virtualSceneId())),
      flushes_(FLUSH_MS, 1, [this] { KeepWork(); }) {
    // The slot holds a plain pointer to a member, so the destructor has to take it out before
    // saver_ is gone.
    gameInfo.globals().Set(SaveColoredImageProcess::SLOT, &saver_);
}

QuillamoreScene::~QuillamoreScene() {
    gameInfo().globals().Remove(SaveColoredImageProcess::SLOT);
}

// ---- entering ----

void QuillamoreScene::Load(Callback onDone) {
    // onDone is handed from step to step and is called only at the end of LoadPicture, when it is
    // settled whether there is a grid.
    Scene::Load(callbacks_.Bind([this, onDone = std::move(onDone)] {
        LoadAtlasesAsync(callbacks_.Bind([this, onDone] { LoadPicture(onDone); }));   // the board is made of them
    }));
}

void QuillamoreScene::LoadPicture(Callback onDone) {
    Assets& assets = gameInfo().assets();
    pictureId_ = PictureId::FromChallenge(gameInfo().challengeId);
    const std::string path = imagesFolder_ + pictureId_.Path() + ".png";
    std::uint32_t index = assets.FindAssetIndex(path);
    // Only a picture that is not yet known is added; a later visit finds it by its path.
    if (index == NONE)
        index = assets.AddAsset(path, false, nullptr, false, false);
    IAsset& file = assets.Asset(index);
    file.Load(assets.BasePathOf(index, gameInfo().setting().language().path()),
              callbacks_.Bind([this, &file, onDone = std::move(onDone)] {
                  // A preparation that fails halfway may leave some objects behind. Setting grid_
                  // back to null makes the whole visit count as one without a picture.
                  if (!Guarded("numbered picture", [&] { PrepareStage(file.bitmap().get()); }))
                      grid_ = nullptr;
                  // The bitmap has to stay until PrepareStage has read it. Unloading and onDone
                  // follow after a failure too, so that loading comes to an end and
                  // AddSceneObjects can lead the child back.
                  file.Unload();
                  onDone();
              }));
}

void QuillamoreScene::PrepareStage(const Bitmap* picture) {
    isHidden_ = gameInfo().globals().Get<bool>(PictureVisit::IS_HIDDEN);
    // The scene object outlives a visit, so what the last one left in these members must not reach
    // the next.
    hasPainted_ = isColoringEnabled_ = levelIsDone_ = isReplayRunning_ = false;
    leaveScene_ = true;
    previousCell_ = std::nullopt;
    toolState_ = MagicColoringState::DISABLED;
    grid_ = picture ? std::make_unique<CellGrid>(*picture) : nullptr;
    // A bitmap that is missing and one without a single number end alike, with a null grid_.
    if (!grid_ || grid_->numberCount() == 0) {
        grid_ = nullptr;
        return;
    }
    PostGridGenerating();
    // The order counts: CreateTool places its buttons by the top of the toolbar, and
    // PlaceCompanions needs the defaultPosition_ that PostGridGenerating has worked out.
    toolbar_ = Create<ColorsToolbar>(*grid_, buttonsAtlas(), stage().width(), TOOLBAR_HEIGHT * stage().height(),
                                     gameInfo().scaleX(), [this](int number) { ColorClickedHandler(number); });
    toolbar_->SetY(stage().height() - toolbar_->height());
    CreateControls();

    // ClearImage makes painting_, which ClearButtonClicked hands to the saver and
    // LoadLevelSettings paints on. Loading comes last, so after a clearing it finds the progress
    // already emptied.
    progress_ = std::make_unique<PictureProgress>(*grid_, pictureId_.StoreName());
    ClearImage();
    if (gameInfo().globals().Get<bool>(PictureVisit::NEED_TO_CLEAN))
        ClearButtonClicked();
    levelIsDone_ = LoadLevelSettings();
    CountPicture("_opened", "_images_started");
}

/// The board lies in the middle, in its frame. Around it, and moving with it, is room for fingers.
void QuillamoreScene::PostGridGenerating() {
    constexpr double LANDSCAPE_WIDTH = 0.8;   // of the stage
    constexpr double HEIGHT = 0.5;
    constexpr double LARGEST_WIDTH = 0.95;
    constexpr double FRAME_RIM = 0.02;   // of the board
    constexpr double ROOM = 6;           // times the stage, on each side

    picture_ = Create<Container>();
    picture_->SetName("numbered_picture");
    board_ = Create<CellBoard>(*grid_, buttonsAtlas(), isHidden_);
    board_->SetTouchable(false);
    const double width = board_->width();
    const double height = board_->height();
    const Ref<Image> frame = picture_->AddImage(buttonsAtlas().Find("board_frame"), {});
    frame->SetTouchable(false);
    frame->SetWidth(width * (1 + 2 * FRAME_RIM));
    frame->SetHeight(height * (1 + 2 * FRAME_RIM));
    frame->SetPosition({-width * FRAME_RIM, -height * FRAME_RIM});
    picture_->AddChild(board_);

    const double fitted =
        width > height ? LANDSCAPE_WIDTH * stage().width() / width : HEIGHT * stage().height() / height;
    // A board that is fitted by its height may still be too wide for a narrow stage. On a stage of
    // 400 by 800, a board of 500 by 500 would get 0.5 * 800 / 500 = 0.8 and fill all 400; the
    // limit makes it 0.95 * 400 / 500 = 0.76, so it is 380 wide and starts at x = 10.
    defaultScale_ = std::min(fitted, LARGEST_WIDTH * stage().width() / width);
    defaultPosition_ = {(stage().width() - width * defaultScale_) / 2, (stage().height() - height * defaultScale_) / 2};
    picture_->SetScale(defaultScale_);
    picture_->SetPosition(defaultPosition_);

    // This unseen sheet is what the tracker is given for touches, while the frame and the board
    // take none. As a child of picture_ it is scaled and moved with it.
    const auto surface = Create<Quad>(2 * ROOM * stage().width(), 2 * ROOM * stage().height());
    surface->SetPosition({-ROOM * stage().width(), -ROOM * stage().height()});
    surface->SetAlpha(0);
    picture_->AddChild(surface);
    touchTracker_ = std::make_unique<ColoringApp::TouchTracker>(
        *surface, [this](double x, double y) { onDrawingSpriteClicked(x, y); },
        [this](double x, double y, double fromX, double fromY) {
            // The tracker names the new point first and the old one second; DragAcross wants them
            // the other way round. The long touch below is turned in the same way.
            DragAcross({fromX, fromY}, {x, y});
        },
        nullptr, [this] { KeepPictureNear(); });
    touchTracker_->SetScaleHandler([this](double scale, double ratio) { ScaleCalledHandler(scale, ratio); });
    touchTracker_->SetSpriteMoveEnabled(true);
    touchTracker_->SetUserControlsZoom(true);
    touchTracker_->SetLongTouchMoveEnabled(true);
    touchTracker_->SetLongTouchHandler([this](double x, double y, double fromX, double fromY) {
        LongTouchHandler({fromX, fromY}, {x, y});
    });
}

void QuillamoreScene::CreateControls() {
    const double width = stage().width();
    const double margin = MARGIN * gameInfo().scaleX();
    // It has to be the width that CreateButton gives, or the share button would not end at the
    // margin.
    const double buttonWidth = BUTTON_WIDTH * gameInfo().scaleY();
    // With a banner of 90 and a scaleY of 2, the buttons begin at 90 + 100 = 190. ShowBanner takes
    // the height of its strip from here.
    const double top = (gameInfo().isAdsEnabled() ? gameInfo().bannerHeight() : 0) + TOP * gameInfo().scaleY();

    controlsBar_ = Create<Container>();
    controlsBar_->SetY(top);
    shareButton_ = CreateButton("share", width - buttonWidth - margin, shareTap_, [this] { ShareGateButtonClicked(); });
    // The two share one place, because only one of them is in the bar at a time: LevelFinished
    // puts replay in for share, and ReturnToColoring changes them back.
    replayButton_ = CreateButton("reply", shareButton_->x(), replayTap_, [this] { PlayButtonClicked(); });
    backButton_ = CreateButton("back", margin, backTap_, [this] { BackButtonHandler(); });
    // The back button is not a child of the bar, so it needs its own height on the stage, and it
    // stays when ScaleCalledHandler takes the bar away.
    backButton_->SetY(top);
    controlsBar_->AddChild(shareButton_);
    leftColors_ = Create<LeftColors>(buttonsAtlas().Find("size_1"), buttonsAtlas().FindAll("s_"));

    magicWand_ = CreateTool("magicWandColor", "magic_", 3, [this] { EnableMagicColoring(); });
    snail_ = CreateTool("SnailColor", "snail_color_", 1, [this] { EnableSnailColoring(); });
    focus_ = CreateTool("FocusButton", "focus_", 1, [this] { EnableFocus(); });
    magicWand_.button->SetX(width - magicWand_.button->width() - MARGIN);
    snail_.button->SetX((width - snail_.button->width()) / 2);
    focus_.button->SetX(MARGIN * gameInfo().scale());

    bubble_ = Create<BubbleAd>(
        Utils::GetAlfaNumTexturesFromAtlas(buttonsAtlas(), "ads_bubble_"), BUBBLE_SECONDS,
        [this] { onBubbleClicked(); }, 1);
    PlaceCompanions();
}

/// What is left, and the bubble, hang below the buttons in the corners. Where they would lie on the picture, they stand
/// between these buttons and are as small.
void QuillamoreScene::PlaceCompanions() {
    const double width = stage().width();
    const double margin = MARGIN * gameInfo().scaleX();
    const double top = backButton_->y();
    const double bottom = top + backButton_->height();
    const double large = TOOL_WIDTH * width;
    // The count hangs a quarter of its size below the buttons, which makes 1.25 sizes, and a
    // margin follows. On a stage 1000 wide, with buttons that end at 130 and a margin of 20, the
    // picture has to begin below 130 + 187.5 + 20 = 337.5.
    const bool isRoomBelow = bottom + 1.25 * large + margin < defaultPosition_.y;
    const double size = isRoomBelow ? large : backButton_->width();
    leftColors_->SetScale(size / leftColors_->width());
    bubble_->SetScale(size / bubble_->width());
    if (isRoomBelow) {
        leftColors_->SetPosition({margin, bottom + size / 4});
        bubble_->SetPosition({width - size - MARGIN, bottom + MARGIN});
    } else {
        leftColors_->SetPosition({backButton_->x() + size + margin, top});
        bubble_->SetPosition({shareButton_->x() - size - margin, top});
    }
}

Ref<Image> QuillamoreScene::CreateButton(const char* textureName, double x, std::unique_ptr<ButtonClickTracker>& tap,
                                         Callback onTap) {
    auto button = Create<Image>(buttonsAtlas().Find(textureName));
    button->SetName(textureName);
    FitWidth(*button, BUTTON_WIDTH * gameInfo().scaleY());
    button->SetX(x);
    // The tracker belongs to the member passed as tap, and it does not listen yet: StartTrackers
    // wakes it, or for the replay button LevelFinished.
    tap = std::make_unique<ButtonClickTracker>(std::move(onTap));
    tap->SetTrackedObject(button);
    return button;
}

QuillamoreScene::Tool QuillamoreScene::CreateTool(const char* storeKey, const std::string& texturePrefix,
                                                  std::uint32_t maximum, Callback onTap) {
    const TextureAtlas& atlas = buttonsAtlas();
    Tool tool{Create<ToggleButtonCounter>(storeKey, atlas.Find(texturePrefix + "off"), atlas.Find(texturePrefix + "on"),
                                          maximum, atlas),
              std::make_unique<ButtonClickTracker>([this, onTap = std::move(onTap)] {
                  if (!levelIsDone_)   // in the moment before the finished view opens
                      onTap();
              })};
    FitWidth(*tool.button, TOOL_WIDTH * stage().width());
    tool.button->SetY(toolbar_->y() - tool.button->height() - MARGIN);
    tool.tap->SetTrackedObject(tool.button);
    return tool;
}

const TextureAtlas& QuillamoreScene::buttonsAtlas() const {
    if (const TextureAtlas* atlas = Atlas(BUTTONS_ATLAS))
        return *atlas;
    // While the stage is being prepared, this ends in the Guarded call of LoadPicture and leaves
    // the visit without a grid.
    throw std::runtime_error("The board has no pictures");
}

/// Counts a picture of its category, once for each mark.
void QuillamoreScene::CountPicture(const std::string& mark, const std::string& counterName) {
    const std::string key = pictureId_.StoreName() + mark;
    const std::string counter = pictureId_.category + counterName;
    KeyValueStore& store = appSettingObject();
    // The mark is stored together with the counter, so opening the same picture again neither
    // raises the number nor reports it.
    if (store.Has(key))
        return;
    const std::uint32_t count = store.Get(counter).AsUnsigned() + 1;
    store.Set(key, true);
    store.Set(counter, count);
    gameInfo().ReportEventWithParam(counter, count);
    store.FlushOrReport();
}

void QuillamoreScene::AddSceneObjects() {
    ShowBackground();
    // The animator has to run even without a grid, since the way back below is one of its calls.
    CentralAnimator().Add(animator_);
    if (!grid_) {   // its file was reported; the child chooses another picture
        // The delay of 0 takes the change of scene out of this method, which is itself a part of
        // entering.
        animator_->DelayCall([this] { game().LoadPreviousScene(); }, 0);
        return;
    }
    ShowControls();
    SelectColor();
    // A picture that was complete on entry goes straight to the finished view. The controls must
    // be on the stage by now, as LevelFinished takes some of them off and exchanges others.
    if (levelIsDone_)
        ShareGateButtonClicked();
    ShowFirstTimeDialog();
    game().SetHWClickEnabled(true);
    gameInfo().ShowInterstitialAd();
}

void QuillamoreScene::ShowBackground() {
    stage().AddChild(Create<Quad>(stage().width(), stage().height()));
    AddLand();
}

/// Null when there is none.
Ref<Image> QuillamoreScene::AddLand() {
    const Ref<Image> drawn = GetBackground("land");
    if (!drawn)
        return nullptr;
    const Ref<Image> land = stage().AddImage(drawn->texture(), {});
    land->SetTouchable(false);
    // The larger ratio covers the whole stage, and what is too much hangs over evenly. On a stage
    // of 1000 by 500, an image of 500 by 500 is doubled and stands at y = -250. The position is
    // worked out after the scale, from the scaled size.
    land->SetScale(std::max(stage().width() / land->width(), stage().height() / land->height()));
    land->SetPosition({(stage().width() - land->width()) / 2, (stage().height() - land->height()) / 2});
    return land;
}

/// From back to front.
void QuillamoreScene::ShowControls() {
    stage().AddChild(picture_);
    stage().AddChild(toolbar_);
    stage().AddChild(controlsBar_);
    stage().AddChild(magicWand_.button);
    stage().AddChild(focus_.button);
    stage().AddChild(leftColors_);
    stage().AddChild(backButton_);
    if (!isHidden_)
        stage().AddChild(snail_.button);
    stage().AddChild(bubble_);
    bubble_->ResetTimer();
    if (gameInfo().isAdsEnabled())
        ShowBanner();
}

/// The picture slides beneath the ad and the sky around it.
void QuillamoreScene::ShowBanner() {
    const auto strip = Create<Quad>(stage().width(), controlsBar_->y());
    stage().AddChild(strip);
    // The second land has the scale and place of the first, so the part that the mask leaves joins
    // the background without a seam. Where there is no land, the plain strip does the covering.
    if (const Ref<Image> sky = AddLand())
        sky->SetMask(strip);
    gameInfo().adWrapper()->ShowBannerAd(false);
}

void QuillamoreScene::ShowFirstTimeDialog() {
    // The dialog returns at each entry until LongTouchHandler has stored false under this key. The
    // zoom key does not bring it up; it only changes what the dialog is told.
    if (isSettingOn(LONG_TOUCH_TUTORIAL_KEY))
        stage().AddChild(Create<FirstTimeDialog>(AtlasTextureFromName(TUTORIAL_ATLAS, "long_press_1"),
                                                 !isSettingOn(ZOOM_TUTORIAL_KEY)));
}

bool QuillamoreScene::isSettingOn(const std::string& key) const {
    return !appSettingObject().Has(key) || appSettingObject().Get(key).AsFlag();
}

void QuillamoreScene::AddEventsListners() {
    Scene::AddEventsListners();
    if (!grid_)
        return;
    frames_.Listen(stage());
    StartTrackers();
    // AddSceneObjects may already have opened the finished view, and there the picture must not
    // take touches.
    if (shareBar_)
        replayTap_->StartTracking();
    else
        TrackPicture();
    if (board_->selectedNumber() == 0)   // the way out was closed, and we are still here
        SelectColor();
}

void QuillamoreScene::StartTrackers() {
    // The replay button is missing here on purpose: it listens only during the finished view, so
    // whoever opens, closes or leaves that view starts and stops it.
    for (const auto* tap : {&shareTap_, &backTap_, &magicWand_.tap, &snail_.tap, &focus_.tap})
        (*tap)->StartTracking();
    if (shareBar_)
        shareBar_->StartTrackers();
}

void QuillamoreScene::StopTrackers() {
    for (const auto* tap : {&shareTap_, &backTap_, &magicWand_.tap, &snail_.tap, &focus_.tap})
        (*tap)->StopTracking(true);
    if (shareBar_)
        shareBar_->StopTrackers();
}

void QuillamoreScene::TrackPicture() {
    touchTracker_->StartTracking(*picture_);
}

// ---- looking ----

void QuillamoreScene::ScaleCalledHandler(double newScale, double) {
    constexpr double CONTROLS_GO = 1.5;   // times the fitted size
    constexpr double NUMBERS_PER_SCALE = 0.2;
    // Zoom is measured against the fitted size: with a defaultScale_ of 0.5, a new scale of 0.8 is
    // 1.6 times, and the bar goes.
    double times = newScale / defaultScale_;
    if (times >= CONTROLS_GO)
        controlsBar_->RemoveFromParent();
    else
        stage().AddChild(controlsBar_);

    // Both limits look at the value before it is clamped. One step may go too far; then that
    // direction is closed, and the scale is put back to the limit below.
    touchTracker_->SetZoomOutEnabled(times >= 1);
    touchTracker_->SetZoomInEnabled(times <= SCALE_LEVEL);
    if (times <= SCALE_LEVEL)
        appSettingObject().Set(ZOOM_TUTORIAL_KEY, false);
    if (times < 1 || times > SCALE_LEVEL) {
        times = std::clamp(times, 1.0, SCALE_LEVEL);
        picture_->SetScale(times * defaultScale_);
    }
    // Numbers are unseen at the fitted size, reach 0.4 at three times and 1 at six times. The
    // clamp has to come before, or a smaller picture would ask for a negative alpha.
    board_->SetNumbersAlpha(NUMBERS_PER_SCALE * times - NUMBERS_PER_SCALE);
}

/// A picture that was pushed off the screen would be lost to a child.
void QuillamoreScene::KeepPictureNear() {
    constexpr double VISIBLE = 0.25;   // of the stage
    // At least a quarter of the stage stays between the picture's near edge and the side it was
    // pushed to. On a stage 1000 wide, a picture 600 wide may stand from x = -350 to x = 750. The
    // lower bound cannot pass the upper one, as a size is not negative.
    const auto keep = [](double position, double size, double room) {
        return std::clamp(position, VISIBLE * room - size, (1 - VISIBLE) * room);
    };
    picture_->SetPosition({keep(picture_->x(), board_->width() * picture_->scale(), stage().width()),
                           keep(picture_->y(), board_->height() * picture_->scale(), stage().height())});
}

void QuillamoreScene::LongTouchHandler(Point from, Point to) {
    appSettingObject().Set(LONG_TOUCH_TUTORIAL_KEY, false);
    DragAcross(from, to);
}

// ---- every step ----

void QuillamoreScene::TakeFrame() {
    PaintToolSteps();
    // This does nothing until PlayButtonClicked sets isReplayRunning_. Then it paints 4 cells a
    // frame, or 12 if the picture has more than 50 columns.
    ReplaySteps();
}

// ---- leaving ----

/// The back key does what the back button does; it never leads out by itself.
bool QuillamoreScene::BackButtonClicked() {
    // Without a grid there is no progress and no board that the handler could work on.
    if (!grid_)
        return true;
    BackButtonHandler();
    return false;
}

void QuillamoreScene::BackButtonHandler() {
    // This test has to come first. A complete picture in the finished view has leaveScene_ at
    // false as well, and would otherwise go back to colours of which none is left.
    if (levelIsDone_) {
        PrepareToExit();
        Leave();
    } else if (leaveScene_) {
        // Nothing is stopped before the child agrees, so a dialog that is closed again leaves the
        // board, the tools and the trackers as they were.
        ExitDialog::Show(callbacks_.Bind([this] {
            PrepareToExit();
            Leave();
        }));
    } else {
        PrepareToExit();
        ReturnToColoring();
    }
}

void QuillamoreScene::PrepareToExit() {
    // The buttons fall silent, so that another tap does not begin a second way out.
    // ReturnToColoring wakes them again.
    StopTrackers();
    gameInfo().soundMngr().PlayClickSound();
    ShowOnlySelected(nullptr);
    toolState_ = MagicColoringState::DISABLED;
}

void QuillamoreScene::Leave() {
    progress_->Flush();
    ClearErrorColorings();
    SavePainting();
    // Cells that a tool had still to paint are dropped, not painted; they are not part of the
    // progress stored above.
    toolSteps_.clear();
    toolbar_->Select(0);
    // If the scene stays after all, AddEventsListners knows by this 0 that it has to choose a
    // paint again.
    board_->Select(0);
    if (!levelIsDone_)
        gameInfo().ReportEventWithParam(pictureId_.category + "_exit_without_completion", pictureId_.name);
    game().LoadPreviousScene();
}

void QuillamoreScene::Suspend() {
    Scene::Suspend();
    // The grid stands for progress_ and painting_ too, which SavePainting reads: they are there
    // whenever it is.
    if (grid_)
        SavePainting();
}

void QuillamoreScene::RemoveEventsListners() {
    Scene::RemoveEventsListners();
    if (!grid_)
        return;
    frames_.StopListening();
    StopTrackers();
    replayTap_->StopTracking(true);
    touchTracker_->StopTracking();
}

void QuillamoreScene::RemoveSceneObjects() {
    Scene::RemoveSceneObjects();
    // The timer calls KeepWork, and the animations reach for board_ and for what stands on the
    // stage. They have to end before those members become null.
    flushes_.Reset();
    animator_->Purge();
    fades_->Purge();
    if (gameInfo().isAdsEnabled())
        gameInfo().adWrapper()->HideBannerAd();
    // It tests progress_ itself, not the grid, because a preparation that failed may have left
    // either one without the other.
    if (progress_)
        progress_->Flush();
    // Only PaintCorrectly sets this within the code that paints by touch, so looking at a picture
    // or clearing it is not enough for the task.
    if (hasPainted_)
        Character::instance().TaskDone(GUIDES_TASK);

    // The tracker was given the sheet inside picture_ by reference, so it goes before the picture
    // does.
    touchTracker_ = nullptr;
    for (std::unique_ptr<ButtonClickTracker>* tap : {&shareTap_, &replayTap_, &backTap_})
        *tap = nullptr;
    for (Tool* tool : {&magicWand_, &snail_, &focus_})
        *tool = {};
    toolbar_ = nullptr;
    controlsBar_ = nullptr;
    shareButton_ = replayButton_ = backButton_ = nullptr;
    leftColors_ = nullptr;
    bubble_ = nullptr;
    shareBar_ = nullptr;
    picture_ = nullptr;
    board_ = nullptr;
    painting_ = nullptr;
    wrongCells_.clear();
    toolSteps_.clear();
    progress_ = nullptr;
    // The board and the progress were made from this grid, so it is the last to go.
    grid_ = nullptr;
}

}   // namespace QuillamoreApp
