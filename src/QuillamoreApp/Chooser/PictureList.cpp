#include "QuillamoreApp/Chooser/PictureList.h"

#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"

#include <numbers>

namespace QuillamoreApp {

double CardWidth(double rowWidth, std::uint32_t columns, double gap) {
    return (rowWidth - gap * (columns + 1)) / columns;
}

PictureList::PictureList(Stage& stage, std::vector<PictureId> pictures, Look look)
    : ScrollContainer(stage.width(), stage.height()),
      pictures_(std::move(pictures)),
      look_(std::move(look)),
      worker_(stage) {
    SetHorizontalScrolling(false);
    SetLayout(ScrollLayout::VERTICAL, {.gap = look_.gap, .before = look_.gap, .after = look_.gap, .isCentered = false});
}

void PictureList::Fill(Finish finish) {
    Clear();
    AddCards();
    if (!cards_.empty())
        worker_.Start("cards", 1, [this, finish = std::move(finish)] { FinishNextCard(finish); });
}

void PictureList::AddCards() {
    constexpr double WAITING_SHARE = 0.5;
    constexpr double TURN_SECONDS = 2;
    const double width = CardWidth(this->width(), look_.columns, look_.gap);
    Ref<Container> row;
    for (const PictureId& picture : pictures_) {
        const std::size_t column = cards_.size() % look_.columns;
        if (column == 0) {
            row = Create<Container>();
            content().AddChild(row);
        }
        const auto card = Create<PictureCard>(picture, look_.card, width);
        card->SetX(look_.gap + double(column) * (width + look_.gap));
        const auto waiting = Create<Image>(look_.waiting);
        waiting->AlignPivot(0.5, 0.5);
        card->Show(waiting, WAITING_SHARE);
        CentralAnimator().Animate(*waiting, TURN_SECONDS).Rotation(2 * std::numbers::pi).Repeat(Tween::ENDLESS);
        row->AddChild(card);
        cards_.push_back(card);
    }
}

void PictureList::FinishNextCard(const Finish& finish) {
    const Ref<PictureCard> card = cards_[finishedCount_++];
    if (isFilled())
        worker_.WorkDone();
    finish(*card);
}

void PictureList::Clear() {
    worker_.StopAll();
    content().RemoveChildren();
    cards_.clear();
    finishedCount_ = 0;
}

void PictureList::StartTrackers() {
    for (const Ref<PictureCard>& card : cards_)
        card->StartTracking();
}

void PictureList::StopTrackers() {
    for (const Ref<PictureCard>& card : cards_)
        card->StopTracking();
}

}   // namespace QuillamoreApp
