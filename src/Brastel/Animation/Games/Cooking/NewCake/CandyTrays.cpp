/*
 * Builds a scrolling tray for each dish and turns touches on its candies into copies that it hands
 * to the owner. A tap makes a visible copy at once. A drag starts with an unseen copy, which shows
 * when it has moved far enough; from then on the trays stand still until the finger lets go. Each
 * slot remembers its own copy, and CarryingChanged works out from all slots what is being held.
 */
#include "Brastel/Animation/Games/Cooking/NewCake/CandyTrays.h"

#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Brastel/Utils/Utils.h"

namespace Brastel {
namespace {

// Design units
constexpr double CANDY_TRAY_HEIGHT = 150;
constexpr double CANDY_TRAY_MARGIN = 10;
constexpr double CANDY_GAP = 18;
constexpr Point CANDY_CELL{100, 135};

constexpr double LARGE_CANDY_SHARE = 0.9;   // of its cell

}   // namespace

// The callbacks keep the address of this slot, which is why the slots live in a list, where growth
// moves nothing. The candy is a reference into the design, so the design has to outlive the trays.
CandyTrays::Slot::Slot(CandyTrays& trays, const Candy& candy)
    : candy(candy),
      tap([this, &trays] { trays.ObjectClicked(*this); }),
      drag([this, &trays](Image& taken) { trays.onStartDrag(*this, taken); },
           [this, &trays](Image& taken) { trays.onStopDrag(*this, taken); },
           [this, &trays](Image& taken) { trays.onObjMove(*this, taken); }) {}

CandyTrays::CandyTrays(Visit& visit, const CakeDesign& design, GameAtlas& candies, const Ref<Texture>& backdrop,
                       ItemsCostManager& costs, Handlers handlers)
    : visit_(visit), costs_(costs), handlers_(std::move(handlers)) {
    for (const auto& [dish, list] : design.candies) {
        const Ref<ScrollContainer> tray = trays_[dish] = CreateScroller(backdrop);
        for (const Candy& candy : list)
            tray->content().AddChild(CreateSlot(candy, candies));
        tray->LayOut();
        visit.screen().AddChild(tray);
    }
}

Ref<ScrollContainer> CandyTrays::CreateScroller(const Ref<Texture>& backdrop) {
    const double scale = visit_.scale();
    const Ref<ScrollContainer> tray = Create<ScrollContainer>(visit_.stageWidth(), CANDY_TRAY_HEIGHT * scale);
    tray->SetName("tray");
    tray->SetBackground(Utils::CreateImage(backdrop, 0, 0, tray->width(), tray->height()));
    tray->SetLayout(
        ScrollLayout::HORIZONTAL,
        {.gap = CANDY_GAP * scale, .before = CANDY_TRAY_MARGIN * scale, .after = CANDY_TRAY_MARGIN * scale});
    // A page is half a cell and a margin shorter than the tray: 1280 - (50 + 10) = 1220 at scale
    // 1.
    tray->SetPaging(true, tray->width() - (CANDY_CELL.x / 2 + CANDY_TRAY_MARGIN) * scale);
    tray->SetPageTurnSeconds(std::nullopt);
    tray->SetVerticalScrolling(false);
    // All trays lie in the same place, so none shows until Show picks one.
    tray->SetVisible(false);
    return tray;
}

Ref<Container> CandyTrays::CreateSlot(const Candy& candy, GameAtlas& candies) {
    const Point cell = CANDY_CELL * visit_.scale();
    const Ref<Container> holder = Create<Container>();
    holder->SetName(candy.name);
    // An unseen picture of the cell's size gives each holder the same extent, however small its
    // candy is.
    holder->AddChild(Utils::CreateImage(candies.Get("quad"), 0, 0, cell.x, cell.y)).SetAlpha(0);

    Slot& slot = slots_.emplace_back(*this, candy);
    Image& picture = *(slot.picture = candies.NewImage(candy.name));
    // The longer side decides: a candy of 200 by 150 gets 0.9 * 100 / 200 = 0.45 at scale 1 and
    // becomes 90 by 67.5. One that fits its cell keeps its scale.
    if (const Rectangle own = picture.OwnBounds(); own.width > CANDY_CELL.x || own.height > CANDY_CELL.y)
        picture.SetScale(LARGE_CANDY_SHARE * (own.width > own.height ? cell.x / own.width : cell.y / own.height));
    Utils::CenterAt(picture, cell * 0.5);
    holder->AddChild(slot.picture);

    // Both trackers listen to the holder, so a touch beside the picture but within the cell counts
    // too.
    slot.drag.StartTracking(holder, slot.picture, Ref(visit_.screen()));
    slot.tap.StartTracking(holder);
    costs_.AddCost(candy.name, *holder, {&slot.tap, &slot.drag}, *candies.Atlas());
    return holder;
}

void CandyTrays::SetBottom(double bottom) {
    for (const auto& [dish, tray] : trays_)
        tray->SetY(bottom - tray->height());
}

void CandyTrays::Show(Dish dish) {
    for (const auto& [other, tray] : trays_)
        tray->SetVisible(other == dish);
}

// ---- fingers ----

void CandyTrays::ObjectClicked(Slot& slot) {
    visit_.activity().gameInfo().soundMngr().PlayClickSound();
    // The copy starts exactly over the picture in the tray, with the same scale, so it seems to
    // leave from there.
    const Ref<Image> copy = visit_.screen().AddImage(slot.picture->texture(), slot.picture->LocalToStage({}));
    copy->SetScale(slot.picture->scale());
    handlers_.onTap(slot.candy, *copy);
}

void CandyTrays::onStartDrag(Slot& slot, Image& copy) {
    // The finger holds the copy at the middle of its lower edge: touched at 300, 500, a copy of 80
    // by 100 starts at 260, 400.
    copy.SetPosition(slot.drag.TouchStartPoint() - Point{copy.width() / 2, copy.height()});
    copy.SetVisible(false);
    slot.copy = copy;
    slot.startY = copy.y();
}

void CandyTrays::onObjMove(Slot& slot, Image& copy) {
    // A copy 100 high shows after more than 50 pixels up or down, and then stays visible for the
    // rest of the drag.
    if (copy.visible() || std::abs(copy.y() - slot.startY) <= copy.height() / 2)
        return;
    copy.SetVisible(true);
    visit_.stage().SpoilTap(slot.drag.CurrentTouch()->id);   // or a short pull would give two candies
    CarryingChanged();
}

void CandyTrays::onStopDrag(Slot& slot, Image& copy) {
    // The slot has to forget its copy before CarryingChanged runs, or the candy would still count
    // as held.
    slot.copy = nullptr;
    if (!copy.visible())
        return copy.Dispose();
    CarryingChanged();
    handlers_.onDrop(slot.candy, copy);
}

void CandyTrays::CarryingChanged() {
    std::optional<Dish> carried;
    // With several fingers the last slot in the list wins. Slots were made in the order of the
    // dishes, so a side candy is reported before one for the top from the UP tray.
    for (const Slot& slot : slots_)
        if (slot.copy && slot.copy->visible())
            carried = slot.candy.dish;
    for (const auto& [dish, tray] : trays_) {
        if (carried)
            tray->StopScrolling();
        tray->SetHorizontalScrolling(!carried);
    }
    handlers_.onCarry(carried);
}

void CandyTrays::Close() {
    // The cost manager was given pointers to the trackers, so it lets go of them before they are
    // stopped.
    costs_.ClearTrackers();
    for (Slot& slot : slots_) {
        slot.tap.StopTracking();
        slot.drag.StopTracking();
        Utils::Destroy(std::exchange(slot.copy, nullptr).Lock());
    }
    for (const auto& [dish, tray] : trays_) {
        tray->StopScrolling();
        tray->SetHorizontalScrolling(false);
        tray->SetTouchable(false);
    }
    handlers_.onCarry(std::nullopt);
}

}   // namespace Brastel
