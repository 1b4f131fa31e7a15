/*
 * Builds a scrolling strip of cards for one category of clothes and reports the item that is
 * chosen. A card can be tapped, and if the figure has a place for its item, a copy can also be
 * dragged there. StartDrag prepares the copy unseen, Drag shows it once the finger moves up out of
 * the strip, and Drop decides whether it counts. Tap and drop end in the same onChoice_. Close
 * ends all tracking.
 */
#include "Brastel/Animation/Games/Beauty/StyleDressing/ClothesStrip.h"

#include "Brastel/Animation/MiniGame/MiniGame.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/Utils/Utils.h"

namespace Brastel {
namespace {

constexpr double CARD_GAP = 20;   // design units
constexpr double CARDS_IN_SIGHT = 5.5;
constexpr double SHARE_OF_CARD = 0.9;

}   // namespace

// The callbacks hold the address of the card, so it must stay in place once it is built.
ClothesStrip::Card::Card(ClothesStrip& strip, Ref<Texture> texture)
    : item(std::move(texture)),
      tap([this, &strip] {
          strip.visit_.activity().gameInfo().soundMngr().PlayClickSound();
          strip.onChoice_(item);
      }),
      drag([this, &strip](Image& taken) { strip.StartDrag(*this, taken); },
           [this, &strip](Image& taken) { strip.Drop(*this, taken); },
           [this, &strip](Image& taken) { strip.Drag(*this, taken); }) {}

ClothesStrip::ClothesStrip(Visit& visit, DressingStudio& studio, const DressingStudio::Category& category,
                           Container& page, DressedFigure& figure, OnChoice onChoice)
    : visit_(visit), category_(category), figure_(figure), onChoice_(std::move(onChoice)) {
    const double gap = CARD_GAP * visit.scale();
    // Five and a half cards and six gaps fill the stage: at a width of 1024 and a gap of 20, a
    // card is about 164 wide. The half card shows that there is more to come.
    const double width = (visit.stageWidth() - 6 * gap) / CARDS_IN_SIGHT;
    scroller_ = Create<ScrollContainer>(visit.stageWidth(), 1.1 * width);
    scroller_->SetName("strip");
    scroller_->SetY(visit.stageHeight() - visit.activity().bannerHeight() - scroller_->height());
    scroller_->SetBackground(
        Utils::CreateImage(studio.firstPage.Get("frame"), 0, 0, scroller_->width(), scroller_->height()));
    scroller_->SetLayout(ScrollLayout::HORIZONTAL, {.gap = gap, .before = gap, .after = gap});
    // A page is five cards with their gaps, about 922 in that example, so the card that was cut in
    // half comes first on the next page.
    scroller_->SetPaging(true, scroller_->width() - width / 2 - gap);
    scroller_->SetVerticalScrolling(false);

    if (category.key != DressingStudio::HAIR)
        AddRemoveButton(studio.buttons.Get("remove_object"), width);
    for (const Ref<Texture>& item : category.Items())
        AddCard(item, width, studio.costs, page);
    scroller_->LayOut();
}

void ClothesStrip::AddRemoveButton(Ref<Texture> texture, double width) {
    const Ref<Image> button = scroller_->content().AddImage(std::move(texture), {});
    button->SetScale(width / button->width());
    remove_.StartTracking(button);
}

void ClothesStrip::AddCard(const Ref<Texture>& item, double width, ItemsCostManager& costs, Container& page) {
    GameAtlas& atlas = *category_.atlas;
    const auto holder = Create<Container>();
    holder->SetName(item->name());
    const Ref<Image> frame = holder->AddImage(atlas.Get("pic_frame"), {});
    frame->SetScale(width / frame->width());
    const std::string small = "card_" + item->name();
    const Ref<Image> picture = holder->AddImage(atlas.Has(small) ? atlas.Get(small) : item, {});
    // The longer side of the picture takes 0.9 of the same side of the frame: 300 by 600 in a
    // frame 200 high is scaled by 0.3.
    picture->SetScale(SHARE_OF_CARD * (picture->width() > picture->height() ? frame->width() / picture->width()
                                                                            : frame->height() / picture->height()));
    Utils::CenterAt(*picture, {frame->width() / 2, frame->height() / 2});
    scroller_->content().AddChild(holder);

    Card& card = cards_.emplace_back(*this, item);
    ItemsCostManager::ItemTrackers trackers{&card.tap.StartTracking(holder)};
    // StartDrag and Drop use the place without asking again, so a card without one must not get a
    // drag tracker.
    if (figure_.PlaceOf(*item)) {
        card.drag.StartTracking(holder, Create<Image>(item), Ref(page));
        trackers.push_back(&card.drag);
    }
    costs.AddCost(item->name(), *holder, trackers, *atlas.Atlas());
}

/// It is not seen until the finger leaves the strip: so far it may only want to scroll.
void ClothesStrip::StartDrag(Card& card, Image& copy) {
    // The copy has the size it will have on the figure, and must have it before its position is
    // reckoned from that size.
    copy.SetScale(figure_.PlaceOf(*card.item)->width / card.item->width());
    copy.SetPosition(card.drag.TouchStartPoint() - Point{copy.width() / 2, copy.height()});
    copy.SetAlpha(0);
    copy.SetTouchable(false);
    card.copy = copy;
}

void ClothesStrip::Drag(Card& card, Image& copy) {
    // With the strip's top at 800 and a height of 200, the copy appears once the finger is above
    // 850. From then on its alpha marks it as shown, and the strip stands still until the drop.
    const Touch& touch = *card.drag.CurrentTouch();
    if (copy.alpha() > 0 || touch.position.y >= scroller_->y() + 0.25 * scroller_->height())
        return;
    copy.SetAlpha(1);
    scroller_->StopScrolling();
    scroller_->SetHorizontalScrolling(false);
}

void ClothesStrip::Drop(Card& card, Image& copy) {
    const Rectangle target = *figure_.PlaceOf(*card.item);
    // At least half of the place must be covered. This is measured before the copy is removed,
    // since its bounds are taken in its parent.
    const bool isOnTarget = copy.Bounds(copy.parent()).Intersection(target).area() >= target.area() / 2;
    copy.RemoveFromParent();
    // Drag may have switched this off, so it comes back on whether the drop counts or not.
    scroller_->SetHorizontalScrolling(true);
    if (isOnTarget)
        onChoice_(card.item);
}

void ClothesStrip::Close() {
    remove_.StopTracking();
    for (Card& card : cards_) {
        card.tap.StopTracking();
        card.drag.StopTracking();
        // A finger may still be holding a copy on the page, outside the strip, so it has to be
        // cleared away separately.
        Utils::Destroy(card.copy.Lock());
    }
    scroller_->SetTouchable(false);
}

}   // namespace Brastel
