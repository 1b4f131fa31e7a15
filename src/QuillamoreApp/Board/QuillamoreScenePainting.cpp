#include "QuillamoreApp/Board/QuillamoreScene.h"

#include "Brastel/Controls/ExitDialog.h"
#include "Platform/Animation/Tween.h"

#include <algorithm>

namespace QuillamoreApp {
namespace {

constexpr Color OPAQUE = 0xFF000000;
constexpr double FINISHED_VIEW_SECONDS = 1;   // after the last cell

/// A pale shade of a paint, for cells that it does not belong on.
Color LightenColor(Color color) {
    const auto lighten = [](int channel) { return std::uint8_t(std::min(channel + int(75 - channel / 10.0), 240)); };
    return MakeColor(0, lighten(RedOf(color)), lighten(GreenOf(color)), lighten(BlueOf(color)));
}

}   // namespace

// ---- paints ----

void QuillamoreScene::SelectColor() {
    const int number = progress_->FirstUnfinished();
    if (number == 0)
        return;
    toolbar_->ScrollToNumber(number);
    ColorClickedHandler(number);
}

void QuillamoreScene::ColorClickedHandler(int number) {
    isColoringEnabled_ = true;
    ClearErrorColorings();
    toolbar_->Select(number);
    board_->Select(number);
    leftColors_->Show(progress_->LeftCount(number), grid_->ColorOf(number));
}

// ---- cells ----

void QuillamoreScene::onDrawingSpriteClicked(double x, double y, bool isDirect) {
    if (!isColoringEnabled_ || !toolSteps_.empty())
        return;
    const Cell cell = board_->CellUnder(board_->StageToLocal({x, y}));
    if (std::exchange(previousCell_, cell) == cell && !isDirect)
        return;
    if (!board_->isPaintable(cell))
        return;
    if (toolState_ == MagicColoringState::SNAIL)
        StartSnailColoring(cell);
    else if (toolState_ == MagicColoringState::STARTED)
        StartMagicColoring(cell);
    else if (grid_->NumberAt(cell) == board_->selectedNumber())
        PaintCorrectly(cell);
    else
        PaintWrongly(cell, isDirect);
}

/// A quick finger is seen only here and there, but paints every cell on its way.
void QuillamoreScene::DragAcross(Point from, Point to) {
    const double cellSize = PIXEL_SIZE * picture_->scale();
    const int steps = 1 + int(2 * Distance(from, to) / cellSize);
    for (int step = 1; step <= steps; ++step) {
        const Point point = from + (to - from) * (double(step) / steps);
        onDrawingSpriteClicked(point.x, point.y, false);
    }
}

void QuillamoreScene::PaintCorrectly(Cell cell) {
    const int number = grid_->NumberAt(cell);
    hasPainted_ = true;
    board_->Paint(cell);
    progress_->Add(cell);
    flushes_.Start();
    leftColors_->SetCount(progress_->LeftCount(board_->selectedNumber()));
    SaveCurrnentState(cell, grid_->ColorOf(number) | OPAQUE);
    if (!progress_->isFinished(number))
        return;
    gameInfo().soundMngr().PlaySound(colorFinishedSound_);
    DisableColor(number);
}

/// It shows for a moment, and fades. A second tap takes it back at once; its fade comes all the same.
void QuillamoreScene::PaintWrongly(Cell cell, bool isTap) {
    constexpr double SHOWN_SECONDS = 1;
    constexpr double FADE_SECONDS = 1;
    const Color wrong = LightenColor(grid_->ColorOf(board_->selectedNumber()));
    if (board_->isPaintedWrongly(cell, wrong)) {
        if (isTap)   // a finger that rubs comes by again and again
            board_->Return(cell);
        return;
    }
    board_->PaintWrongly(cell, wrong);
    wrongCells_.push_back(cell);
    animator_->Add(fades_);
    const auto fade = Create<Tween>(FADE_SECONDS);
    fade->Delay(SHOWN_SECONDS)
        .Number([this, cell] { return board_->CellAlpha(cell); },
                [this, cell](double alpha) { board_->SetCellAlpha(cell, alpha); }, 0)
        .OnComplete([this, cell] {
            board_->Return(cell);
            std::erase(wrongCells_, cell);
        });
    fades_->Add(fade);
}

void QuillamoreScene::ClearErrorColorings() {
    fades_->Purge();
    for (const Cell cell : std::exchange(wrongCells_, {}))
        board_->Return(cell);
}

// ---- the end of a paint, and of the picture ----

void QuillamoreScene::DisableColor(int number) {
    ClearErrorColorings();
    toolbar_->Finish(number);
    isColoringEnabled_ = false;
    if (!progress_->isComplete())
        SelectColor();
    else
        AnnounceCompletion();
}

void QuillamoreScene::AnnounceCompletion() {
    gameInfo().soundMngr().PlaySound(pictureFinishedSound_);
    if (!isHidden_)
        SavePainting();
    gameInfo().ReportEventWithParam(pictureId_.category + "_image_completion", pictureId_.name);
    gameInfo().ReportEventWithParam("image_complete", pictureId_.ChallengeId());
    levelIsDone_ = true;
    animator_->DelayCall([this] { LevelFinished(); }, FINISHED_VIEW_SECONDS);
}

// ---- progress ----

/// Paints what was painted before. True when nothing is left to do.
bool QuillamoreScene::LoadLevelSettings() {
    for (const Cell cell : progress_->cells())
        DrawQuadFromAppSetting(cell);
    for (int number = 1; number <= grid_->numberCount(); ++number)
        if (progress_->isFinished(number))
            toolbar_->Finish(number);
    return progress_->isComplete();
}

void QuillamoreScene::DrawQuadFromAppSetting(Cell cell) const {
    board_->Paint(cell);
    SaveCurrnentState(cell, grid_->ColorAt(cell) | OPAQUE);
}

void QuillamoreScene::ClearButtonClicked() {
    ClearImage();
    if (isHidden_)
        saver_.Delete(pictureId_);
    else
        saver_.StartSave(pictureId_, *painting_);
    if (!progress_->isBegun())
        return;
    board_->ReturnAll();
    toolbar_->ReopenAll();
    progress_->Clear();
}

/// The painting begins again with the picture in grey, or for a hidden one with nothing.
void QuillamoreScene::ClearImage() {
    board_->ClearLook();
    painting_ = Create<Bitmap>(grid_->columnCount() * PIXEL_SIZE, grid_->rowCount() * PIXEL_SIZE);
    for (int number = 0; number <= grid_->numberCount(); ++number) {
        const Color look = isHidden_ ? OPAQUE | WHITE : CellBoard::GrayOf(grid_->ColorOf(number), 0);
        for (const Cell cell : grid_->CellsOf(number))
            SaveCurrnentState(cell, look);
    }
}

void QuillamoreScene::SaveCurrnentState(Cell cell, Color color) const {
    painting_->Fill(cell.column * PIXEL_SIZE, cell.row * PIXEL_SIZE, PIXEL_SIZE, PIXEL_SIZE, color);
}

/// Not a picture that was only looked at, nor a hidden one of which there is little to see.
void QuillamoreScene::SavePainting() {
    constexpr double WORTH_SAVING = 0.1;
    if (progress_->isBegun() && (!isHidden_ || CalcColoredQuads() > WORTH_SAVING))
        saver_.StartSave(pictureId_, *painting_);
}

/// A killed app comes back with it: the cells, and what the chooser shows of them.
void QuillamoreScene::KeepWork() {
    progress_->FlushSoon();
    SavePainting();
}

// ---- the finished view ----

void QuillamoreScene::ShareGateButtonClicked() {
    gameInfo().soundMngr().PlayClickSound();
    gameInfo().ShowInterstitialAd();
    ShowOnlySelected(nullptr);
    bubble_->Stop();
    toolState_ = MagicColoringState::DISABLED;
    gameInfo().ReportEvent("share_button_clicked");
    gameInfo().ShowInterstitialAd();
    LevelFinished();
}

void QuillamoreScene::LevelFinished() {
    if (shareBar_)
        return;                     // the child was quicker
    if (ExitDialog::IsActive()) {   // a tool went on while the child is asked whether to leave
        animator_->DelayCall([this] { LevelFinished(); }, FINISHED_VIEW_SECONDS);
        return;
    }
    if (progress_->isComplete())
        SavePainting();
    leftColors_->RemoveFromParent();
    shareButton_->RemoveFromParent();
    controlsBar_->AddChild(replayButton_);
    replayTap_->StartTracking();
    touchTracker_->StopTracking();
    picture_->SetScale(defaultScale_);
    picture_->SetPosition(defaultPosition_);
    board_->SetNumbersAlpha(0);
    stage().AddChild(controlsBar_);
    toolbar_->RemoveFromParent();

    shareBar_ = Create<ShareBar>(buttonsAtlas(), pictureId_.category, [this] { return painting_; });
    shareBar_->SetVisible(false);
    shareBar_->StartTrackers();
    stage().AddChild(shareBar_);
    leaveScene_ = false;
    PlayButtonClicked();

    if (levelIsDone_)
        CountPicture("_finished", "_images_finished");
}

/// The picture paints itself once more, in the order in which the child has painted it. That is only to be seen:
/// whoever saves or shares it meanwhile gets all of it.
void QuillamoreScene::PlayButtonClicked() {
    ClearErrorColorings();
    board_->ClearLook();
    for (const Tool* tool : {&magicWand_, &snail_, &focus_})
        tool->button->SetVisible(false);
    gameInfo().soundMngr().PlayClickSound();
    nextReplayed_ = 0;
    isReplayRunning_ = !progress_->cells().empty();
    if (isReplayRunning_)
        shareBar_->SetVisible(true);
}

void QuillamoreScene::ReplaySteps() {
    constexpr int LARGE_PICTURE = 50;
    const int cellsPerFrame = grid_->columnCount() <= LARGE_PICTURE ? 4 : 12;
    const std::vector<Cell>& cells = progress_->cells();
    for (int i = 0; isReplayRunning_ && i < cellsPerFrame; ++i) {
        board_->Paint(cells[nextReplayed_++]);
        isReplayRunning_ = nextReplayed_ < cells.size();
    }
}

void QuillamoreScene::ReturnToColoring() {
    isReplayRunning_ = false;
    LoadLevelSettings();
    leaveScene_ = true;
    for (const Tool* tool : {&magicWand_, &snail_, &focus_})
        tool->button->SetVisible(true);
    shareBar_->RemoveFromParent();
    shareBar_ = nullptr;
    replayButton_->RemoveFromParent();
    replayTap_->StopTracking(true);
    controlsBar_->AddChild(shareButton_);
    TrackPicture();
    bubble_->ResetTimer();
    for (const Ref<DisplayObject>& object :
         std::vector<Ref<DisplayObject>>{toolbar_, controlsBar_, magicWand_.button, snail_.button, focus_.button,
                                         leftColors_, backButton_, bubble_})
        stage().AddChild(object);
    SelectColor();
    StartTrackers();
}

}   // namespace QuillamoreApp
