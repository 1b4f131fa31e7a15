/*
 * Runs the row of tool buttons and the strip that belongs to the chosen tool. Changes of tool go
 * through Select, which hides the old strip, shows the new one and settles whether a finger paints
 * or moves stickers. Strips are made at first use and kept until PutAway, after which
 * AddColoringButtons can start again.
 */
#include "Brastel/Animation/Games/Beauty/NailEditor/NailPainting.h"

namespace Brastel {

void NailPainting::AddColoringButtons() {
    Visit& visit = bench_.visit;
    GameAtlas& atlas = bench_.supplies.assets;
    const double gap = 80 * visit.scale();
    const double width = (0.8 * visit.stageWidth() - 2 * gap) / 3;
    row_ = Create<Container>();
    for (Tool& tool : tools_) {
        const std::string name = "btn_" + tool.name;
        tool.button = Create<ToggleButton>(atlas.Get(name + "_off"), atlas.Get(name + "_on"));
        tool.button->SetName(name);
        SetWidthKeepingShape(*tool.button, width);
        tool.button->SetX(row_->childCount() * (width + gap));
        row_->AddChild(tool.button);
        visit.OnTap(tool.button, [this, &tool] {
            bench_.PlayClick();
            tool.wasTapped = true;
            bench_.hint.Stop();
            Select(tool);
        });
    }
    // The row fills the middle half of the space between nail and tray: from 500 to 700 there are
    // 200, so it is 100 high and begins at 550. It is centred after scaling, which changes its
    // width.
    const double top = bench_.nailBounds().bottom();
    const double room = bench_.trayTop() - top;
    SetHeightKeepingShape(*row_, room / 2);
    row_->SetPosition({(visit.stageWidth() - row_->width()) / 2, top + room / 4});
    bench_.controls->AddChild(row_);
    Select(tools_.front());
}

void NailPainting::Select(Tool& tool) {
    if (current_ == &tool)
        return;
    trimmings_.PutBack();
    if (current_)
        current_->strip->Hide();
    current_ = &tool;
    for (const Tool& each : tools_)
        each.button->SetSelected(&each == current_);
    if (!tool.strip)
        tool.strip = NewStrip(tool.state);
    tool.strip->ScrollToStart();
    tool.strip->SlideIn();
    const bool isBrush = tool.state == NailEditorState::Brush;
    brush_.SetInUse(isBrush);
    // Otherwise a finger that paints could take hold of a sticker.
    bench_.GetContentSprite().stickers().SetTouchable(!isBrush);
}

Ref<ItemStrip> NailPainting::NewStrip(NailEditorState state) {
    return state == NailEditorState::Patterns   ? trimmings_.CreatePatternScroller()
           : state == NailEditorState::Stickers ? trimmings_.CreateStickersScroller()
                                                : brush_.CreateColorsScroller();
}

void NailPainting::NailShown() {
    brush_.NailChanged();
    // Init shows the nail before the buttons exist, so current_ may be null; Select then sets this
    // again.
    bench_.GetContentSprite().stickers().SetTouchable(current_ && current_->state != NailEditorState::Brush);
}

void NailPainting::ShowHintOnManicureToolIfNeeded() {
    const auto& [brush, patterns, stickers] = tools_;
    // The first of these that was never tapped gets the hint. Select alone does not count as a
    // tap, so the brush that is chosen at the start can still be hinted at.
    for (const Tool* const tool : {&patterns, &stickers, &brush})
        if (!tool->wasTapped)
            return HintManager::ShowClickHint(bench_.hint, tool->button->StageBounds().center());
}

void NailPainting::PutAway() {
    brush_.SetInUse(false);
    // Otherwise Select could return early when the first tool is chosen at the next Init.
    current_ = nullptr;
    for (Tool& tool : tools_)
        if (const Ref<ItemStrip> strip = std::exchange(tool.strip, nullptr))
            strip->Hide();
    if (const Ref<Container> row = std::exchange(row_, nullptr))
        row->RemoveFromParent();
}

}   // namespace Brastel
