#include "Brastel/Animation/Games/Rewards/Spinner/FreeSpinPanel.h"

#include "Brastel/Animation/Games/Rewards/Spinner/SpinButton.h"
#include "Brastel/Utils/Utils.h"

#include <algorithm>

namespace Brastel {

FreeSpinPanel::FreeSpinPanel(Visit& visit, GameAtlas& atlas, Point middle)
    : atlas_(atlas), gap_(10 * visit.scale()), board_(atlas.NewImage("free_button")) {
    for (std::size_t group = 0; group < shown_.size(); ++group) {
        if (group > 0)
            row_->AddChild(atlas.NewImage("dots"));
        row_->AddChild(NewDigitRow(atlas, "00"));
    }
    LayOutRow();
    panel_->SetName("free_spin");
    panel_->AddChild(board_);
    panel_->AddChild(row_);
    panel_->SetPosition(middle - Point{board_->width(), board_->height()} * 0.5);
    panel_->SetVisible(false);
    visit.screen().AddChild(panel_);
}

void FreeSpinPanel::updateTime(double remainingMs) {
    const auto seconds = std::uint32_t(std::clamp(remainingMs / 1000, 0.0, 1e9));
    const std::array groups{seconds / 3600, seconds / 60 % 60, seconds % 60};
    if (groups == shown_)
        return;
    for (std::size_t group = 0; group < groups.size(); ++group)
        if (groups[group] != shown_[group])
            row_->ReplaceChild(*row_->ChildAt(int(2 * group)),
                               NewDigitRow(atlas_, Utils::AddLeadingZero(groups[group], 2)));
    shown_ = groups;
    LayOutRow();
}

void FreeSpinPanel::LayOutRow() {
    double x = 0;
    for (const Ref<DisplayObject>& part : row_->children()) {
        part->SetX(x);
        x += part->width() + gap_;
    }
    row_->SetPosition({(board_->width() - row_->width()) / 2, 0.8 * board_->height() - row_->height()});
}

}   // namespace Brastel
