#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Random.h"
#include "Platform/Display/Quad.h"
#include "QuillamoreApp/Board/QuillamoreScene.h"
#include "QuillamoreApp/Overlays/ToolDemo.h"
#include "QuillamoreApp/Overlays/WatchVideoPopUp.h"

#include "Platform/Animation/Tween.h"

#include <algorithm>

namespace QuillamoreApp {
namespace {

void Refill(ToggleButtonCounter& tool) {
    tool.ResetCounter();
    GameInfo::Instance().setting().appSettingObject().FlushOrReport();
}

}   // namespace

// ---- buttons ----

void QuillamoreScene::EnableMagicColoring() {
    ShowOnlySelected(&magicWand_);
    if (!magicWand_.button->isSelected() && ShowDemo<MagicWandDemo>("magicWindUsed"))
        return;
    if (isReady(magicWand_))
        Toggle(magicWand_, MagicColoringState::STARTED);
    else
        OfferVideo(magicWand_, "magic_wand", Utils::GetTexture("magic_wand_use"));
}

void QuillamoreScene::EnableSnailColoring() {
    ShowOnlySelected(&snail_);
    if (!snail_.button->isSelected() && ShowDemo<SnailColoringDemo>("snailColoringUsed"))
        return;
    if (isReady(snail_))
        Toggle(snail_, MagicColoringState::SNAIL);
    else
        OfferVideo(snail_, "snail", Utils::GetTexture("snail_effect_use"));
}

void QuillamoreScene::EnableFocus() {
    ShowOnlySelected(&focus_);
    if (isReady(focus_))
        Toggle(focus_, MagicColoringState::FOCUS);
    else
        OfferVideo(focus_, "focus_popup", buttonsAtlas().Find("focus_tool_use"));
    if (toolState_ == MagicColoringState::FOCUS)
        StartFocus();
}

/// Where there are no videos to refill it, an empty tool is full again at once.
bool QuillamoreScene::isReady(const Tool& tool) const {
    if (tool.button->isSelected() || tool.button->Counter() > 0)
        return true;
    if (gameInfo().isMobileDevice())
        return false;
    Refill(*tool.button);
    return true;
}

/// A tool that is armed stays so until it is used or its own button is tapped again.
void QuillamoreScene::Toggle(const Tool& tool, MagicColoringState armed) {
    const bool isArmed = !tool.button->isSelected();
    tool.button->SetSelected(isArmed);
    toolState_ = isArmed ? armed : MagicColoringState::DISABLED;
}

/// The others only look as if they were off.
void QuillamoreScene::ShowOnlySelected(const Tool* tool) const {
    for (const Tool* other : {&magicWand_, &snail_, &focus_})
        if (other != tool)
            other->button->SetSelected(false);
}

/// The first tap on a tool shows what it does. False: the child has seen it.
template <class Demo>
bool QuillamoreScene::ShowDemo(const std::string& seenKey) {
    if (appSettingObject().Get(seenKey).AsFlag())
        return false;
    appSettingObject().Set(seenKey, true);   // first: a demonstration that fails must not come again and again
    const auto demo = Create<Demo>();
    demo->CloseOnTap();
    stage().AddChild(demo);
    demo->run();
    return true;
}

void QuillamoreScene::OfferVideo(const Tool& tool, const std::string& id, Ref<Texture> picture) {
    stage().AddChild(Create<WatchVideoPopUp>(id, std::move(picture), buttonsAtlas().Find("watch_ad"),
                                             [button = tool.button] { Refill(*button); }));
}

// ---- magic wand and spiral ----

void QuillamoreScene::StartMagicColoring(Cell cell) {
    const int number = grid_->NumberAt(cell);
    toolbar_->ScrollToNumber(number);
    ColorClickedHandler(number);
    DrawArray(magicWand_, grid_->ConnectedCells(cell), 2);
}

void QuillamoreScene::StartSnailColoring(Cell cell) {
    SelectColor();
    DrawArray(snail_, grid_->SpiralCells(cell), 1);
}

/// Paints by itself from the next step on; meanwhile neither the board nor the buttons listen. Each cell gets its own
/// colour, whichever paint the child picks up, and is the child's before the charge is gone.
void QuillamoreScene::DrawArray(const Tool& tool, std::vector<Cell> cells, int cellsPerFrame) {
    if (isHidden_)   // what does not show yet stays a secret
        std::erase_if(cells, [this](Cell cell) { return !board_->isPaintable(cell); });
    progress_->Promise(cells);
    tool.button->DecreaseCounter();
    tool.button->SetSelected(false);
    toolState_ = MagicColoringState::DISABLED;
    toolSteps_.assign(cells.begin(), cells.end());
    toolCellsPerFrame_ = cellsPerFrame;
    StopTrackers();
    touchTracker_->StopTracking();
}

void QuillamoreScene::PaintToolSteps() {
    if (toolSteps_.empty())
        return;
    for (int i = 0; i < toolCellsPerFrame_ && !toolSteps_.empty(); ++i) {
        const Cell cell = toolSteps_.front();
        toolSteps_.pop_front();
        if (grid_->NumberAt(cell) != 0 && !board_->isPainted(cell))
            PaintCorrectly(cell);
    }
    if (levelIsDone_)
        toolSteps_.clear();
    if (!toolSteps_.empty())
        return;
    progress_->ForgetPromise();
    SelectColor();
    StartTrackers();
    TrackPicture();
}

// ---- focus ----

/// Leads the eye to the next cell that waits for the chosen paint.
void QuillamoreScene::StartFocus() {
    constexpr double BACK_SECONDS = 1;
    constexpr double ZOOM_SECONDS = 2;
    StopTrackers();
    touchTracker_->StopTracking();
    toolState_ = MagicColoringState::RUNNING;
    focus_.button->DecreaseCounter();

    const std::vector<Cell>& cells = grid_->CellsOf(board_->selectedNumber());
    const auto next = std::ranges::find_if(cells, [this](Cell cell) { return !board_->isTouched(cell); });
    const Cell target = next == cells.end() ? cells.back() : *next;
    const double scale = SCALE_LEVEL * defaultScale_;
    const Point place{stage().width() / 2 - target.column * PIXEL_SIZE * scale,
                      stage().height() / 2 - target.row * PIXEL_SIZE * scale};
    const auto zoomIn = [this, scale, place] {
        animator_->Animate(*picture_, ZOOM_SECONDS)
            .ScaleTo(scale)
            .MoveTo(place.x, place.y)
            .OnUpdate([this] { ScaleCalledHandler(picture_->scale(), 1); })
            .OnComplete([this] {
                StartTrackers();
                TrackPicture();
                focus_.button->SetSelected(false);
                toolState_ = MagicColoringState::DISABLED;
            });
    };
    animator_->Animate(*picture_, BACK_SECONDS)
        .ScaleTo(defaultScale_)
        .MoveTo(defaultPosition_.x, defaultPosition_.y)
        .OnComplete(zoomIn);
}

// ---- the bubble ----

void QuillamoreScene::onBubbleClicked() {
    gameInfo().ReportEvent("Bubble_Ad_Clicked");
    const Callback hide = callbacks_.Bind([this] {
        bubble_->ResetTimer();
        bubble_->HideBubble();
    });
    const Callback reward = callbacks_.Bind([this] { GrantBubbleReward(); });
    if (!gameInfo().ShowRewardedVideo(
            reward, [] { GameInfo::gloablGameInfo().LoadRewardedVideo(); }, hide))
        GameInfo::gloablGameInfo().LoadRewardedVideo();
}

/// One more charge for two of the three tools, and a panel that shows which.
void QuillamoreScene::GrantBubbleReward() {
    constexpr double ICON_WIDTH = 0.25;   // of the panel
    const std::pair<const Tool*, const char*> TOOLS[] = {
        {&magicWand_, "magic_on"}, {&focus_, "focus_on"}, {&snail_, "snail_color_on"}};
    const auto leftOut = RandomIndex(3);

    const auto layer = Create<Overlay>();
    layer->SetName("bubble_reward");
    const Ref<Image> panel = layer->AddImage(buttonsAtlas().Find("you_got_one_more"), {});
    panel->SetScale(gameInfo().scale());
    panel->SetPosition({(stage().width() - panel->width()) / 2, (stage().height() - panel->height()) / 2});
    const double iconWidth = ICON_WIDTH * panel->width();
    const double gap = (panel->width() - 2 * iconWidth) / 3;
    const double bottom = panel->y() + panel->height() - gap;
    double x = panel->x() + gap;
    double iconScale = 1;
    double middle = 0;
    for (std::size_t i = 0; i < std::size(TOOLS); ++i) {
        if (i == leftOut)
            continue;
        const auto& [tool, icon] = TOOLS[i];
        tool->button->IncreseCounter();
        const Ref<Image> image = layer->AddImage(buttonsAtlas().Find(icon), {});
        FitWidth(*image, iconWidth);
        image->SetPosition({x, bottom - image->height()});
        iconScale = image->scale();
        middle = bottom - image->height() / 2;
        x += iconWidth + gap;
    }
    const Ref<Image> plus = layer->AddImage(buttonsAtlas().Find("plus"), {});
    plus->SetScale(iconScale);
    plus->SetPosition({panel->x() + (panel->width() - plus->width()) / 2, middle - plus->height() / 2});
    layer->CloseOnTap();
    stage().AddChild(layer);
}

}   // namespace QuillamoreApp
