/*
 * Lays items out in square cells along a scrolling strip and follows the touch that takes one out.
 * Each Place ties an item to its cell and remembers its pivot, and hold_ keeps a copy of the Place
 * under the finger. A touch goes through Press, Drag and Drop: the item moves to the stage once
 * the finger leaves the strip, and Drop gives it away or puts it back. Setting items first clears
 * the old ones. With an entrance effect, touches are listened for only after the last item has
 * appeared.
 */
#include "Brastel/Controls/DetachableScrollContainer.h"

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Quad.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

namespace Brastel {
namespace {

constexpr const char* DEFAULT_STRIP =
    R"(<scroller_config x="200" y="0" width="200" height="768" orientation="vertical" scale_height="y"/>)";
constexpr double CELL_GAP = 10;   // pixels
constexpr double CELL_FILLING = 0.9;
constexpr double INTO_CELL_SECONDS = 0.5;

Ref<Quad> Veil(double width, double height, Color color, double alpha) {
    const auto veil = Create<Quad>(width, height, color);
    veil->SetAlpha(alpha);
    return veil;
}

}   // namespace

DetachableScrollContainer::DetachableScrollContainer(const XmlElement& config, DropHandler itemDropHandler,
                                                     Scene* scene)
    : ScrollContainer(0, 0),
      isVertical_(config.Text("orientation") != "horizontal"),
      itemDropHandler_(std::move(itemDropHandler)) {
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    AssetDimensions box;
    box.InitFromXml(config ? config : XmlElement::Parse(DEFAULT_STRIP), context.scaleX(), context.scaleY(),
                    context.stage());
    box.InitDisplayObjectDims(*this);
    SetLayout(isVertical_ ? ScrollLayout::VERTICAL : ScrollLayout::HORIZONTAL, {.gap = CELL_GAP});
    AllowScrolling(true);
    SetBackground(Veil(width(), height(), BLACK, 0.5));
    // An item being dragged is a child of the stage, so it would stay behind there when the strip
    // is removed.
    departures_.Listen(*this, EventType::REMOVED_FROM_STAGE);

    if (const XmlElement effect = config.Child("init_effect"))
        entranceEffect_ = std::make_unique<ParticleAnimator>(effect);
    // Without a scene or an up_button, scene_ stays null, and Items then sets up no buttons.
    if (!scene || !config.Has("up_button"))
        return;
    if (!config.Has("down_button"))
        throw std::invalid_argument("An up_button without a down_button in " + config.Path());
    const auto addPicture = [&](const char* attribute) {
        const std::uint32_t index = context.assets().AddAsset(config.Text(attribute), false, nullptr, true, true,
                                                              std::to_string(scene->sceneId()));
        return scene->AddSceneAsset({.index = index}, false);
    };
    scene_ = scene;
    // Only the indexes are kept now. SetUpButtons fetches the textures when items are set, so the
    // scene must have loaded them by then.
    upPicture_ = addPicture("up_button");
    downPicture_ = addPicture("down_button");
}

DetachableScrollContainer::~DetachableScrollContainer() {
    PutBack();
    if (entranceEffect_)
        entranceEffect_->Unload(false);
}

void DetachableScrollContainer::AllowScrolling(bool isAllowed) {
    SetHorizontalScrolling(isAllowed && !isVertical_);
    SetVerticalScrolling(isAllowed && isVertical_);
}

// ---- filling it ----

DetachableScrollContainer::ItemList DetachableScrollContainer::Items() const {
    ItemList items;
    for (const Place& place : places_)
        items.push_back(place.item);
    return items;
}

void DetachableScrollContainer::Items(const ItemList& items) {
    if (scene_)
        SetUpButtons();
    Clear();
    for (const Ref<DisplayObject>& item : items) {
        initialScale_ = item->scale();
        // The pivot is noted before PutIntoCell or FlyIntoCell centres it. The reference holds
        // only until the next emplace_back, so the flight's callback takes a copy of the place.
        const Place& place = places_.emplace_back(Place{Create<Container>(), item, {item->pivotX(), item->pivotY()}});
        place.cell->AddChild(Veil(ItemHeight(), ItemHeight(), WHITE, 0.05));
        // The cell stays invisible until PutIntoCell shows it, which for a flying item is when it
        // lands.
        place.cell->SetAlpha(0);
        content().AddChild(place.cell);
        transition_ ? FlyIntoCell(place, int(places_.size()) - 1) : PutIntoCell(place);
        if (entranceEffect_)
            item->SetVisible(false);
    }
    SetScrollPosition({0, 0});
    const bool hasEntrance = entranceEffect_ && !items.empty();
    // During an entrance neither scrolling nor dragging may interfere. PlayEntrance turns both on
    // after the last item.
    AllowScrolling(!hasEntrance);
    hasEntrance ? entranceEffect_->Load(loading_.Bind([this] { PlayEntrance(0); })) : AddEventsListners();
}

void DetachableScrollContainer::SetUpButtons() {
    const auto up = Create<Image>(scene_->Asset(upPicture_).texture());
    const auto down = Create<Image>(scene_->Asset(downPicture_).texture());
    const double buttonHeight = up->height() * GameInfo::gloablGameInfo().scale();
    fixedLayer().RemoveChildren();
    for (const Ref<Image>& button : {up, down}) {
        button->SetWidth(width());
        button->SetHeight(buttonHeight);
        fixedLayer().AddChild(button);
    }
    down->SetY(height() - buttonHeight);
    up_.StartTracking(up);
    down_.StartTracking(down);
    // Leaves room at both ends, so that the first and last cells can be scrolled clear of the
    // buttons.
    if (isVertical_)
        SetLayout(ScrollLayout::VERTICAL, {.gap = CELL_GAP, .before = buttonHeight, .after = buttonHeight});
    const Ref<Quad> ground = Veil(0.9 * width(), 0.9 * height(), BLACK, 0.5);
    ground->SetPosition({0.05 * width(), 0.05 * height()});
    SetBackground(ground);
}

void DetachableScrollContainer::Clear() {
    // Comes first because it puts a held item back into its cell. After that the loop can restore
    // every item alike.
    RemoveEventsListners();
    // A load that is still under way must not start the entrance on the items that come next.
    loading_.Release();
    AnimatorOf(*this).Add(clock_);
    // Drops flights and entrance steps that are still running, as their callbacks would put old
    // items into discarded cells.
    clock_->Purge();
    for (const Place& place : std::exchange(places_, {})) {
        place.item->SetPivotX(place.initialPivot.x);
        place.item->SetPivotY(place.initialPivot.y);
        place.item->SetScale(initialScale_);
    }
    StopScrolling();
    content().RemoveChildren();
}

// The largest scale at which the item fits into 90 percent of the cell, but never above the game's
// own. In a cell of 200 the room is 180: an item of 360 by 120 gives 0.5 and 1.5, so 0.5 is taken.
// One of 60 by 60 would give 3, and is held at the game's scale.
double DetachableScrollContainer::CellScale(const DisplayObject& item) const {
    const double room = std::trunc(CELL_FILLING * ItemHeight());
    const Rectangle natural = item.OwnBounds();
    return std::min({room / natural.width, room / natural.height, GameInfo::gloablGameInfo().scale()});
}

// The common end of setting, landing, a refused drop and a cancelled hold. It sets pivot, scale,
// position and parent anew, so it does not matter in what state a drag left the item.
void DetachableScrollContainer::PutIntoCell(const Place& place) const {
    place.item->AlignPivot(0.5, 0.5);
    place.item->SetScale(CellScale(*place.item));
    place.item->SetPosition({ItemHeight() / 2, ItemHeight() / 2});
    place.cell->AddChild(place.item);
    place.cell->SetAlpha(1);
}

void DetachableScrollContainer::FlyIntoCell(const Place& place, int index) {
    DisplayObject& item = *place.item;
    const Point middle = Point{ItemHeight() / 2, ItemHeight() / 2} + Along(index * (ItemHeight() + CELL_GAP));
    // The item flies within its present parent and changes over only on landing, so the goal is
    // converted to that parent's coordinates. An item without a parent gets stage coordinates.
    const Point goal = item.parent() ? item.parent()->StageToLocal(LocalToStage(middle)) : LocalToStage(middle);
    item.AlignPivot(0.5, 0.5);
    item.SetAlpha(1);
    Tween& flight = clock_->Animate(item, INTO_CELL_SECONDS);
    for (const auto& [name, end] : *transition_)
        flight.Property(name, end);
    flight.ScaleTo(CellScale(item)).MoveTo(goal.x, goal.y).OnComplete([this, place] { PutIntoCell(place); });
}

// Reveals one item and calls itself from the end of that animation. The index after the last ends
// the chain.
void DetachableScrollContainer::PlayEntrance(std::size_t index) {
    if (index == places_.size()) {
        AllowScrolling(true);
        // The delay lets the last item's effect, which takes 0.3 seconds, play out before it is
        // unloaded.
        clock_->DelayCall([this] { entranceEffect_->Unload(false); }, 1);
        return AddEventsListners();
    }
    DisplayObject& item = *places_[index].item;
    item.SetScale(0);
    item.SetVisible(true);
    clock_->Animate(item, 0.15, EaseOut).Delay(0.1).ScaleTo(CellScale(item)).OnComplete([this, index, &item] {
        // Scrolls on by a cell once the revealed ones no longer fit. With cells of 200 and a
        // length of 768, index 2 gives 600 and stays, index 3 gives 800 and scrolls.
        if (double(index + 1) * ItemHeight() > length())
            ScrollTo(scrollPosition() + Along(ItemHeight()), 0.3);
        entranceEffect_->Animate(item, 0.3, true);
        PlayEntrance(index + 1);
    });
}

// ---- the finger ----

void DetachableScrollContainer::AddEventsListners() {
    stageTouches_.Listen(GameInfo::gloablGameInfo().stage());
    for (ButtonClickTracker* const button : {&up_, &down_})
        if (button->TrackedObject())
            button->StartTracking();
}

void DetachableScrollContainer::RemoveEventsListners() {
    PutBack();
    stageTouches_.StopListening();
    up_.StopTracking(true);
    down_.StopTracking(true);
}

void DetachableScrollContainer::StageTouched(const TouchEvent& event) {
    const Touch* const newcomer = event.TouchOn(*this, TouchPhase::BEGAN);
    if (!hold_)
        return newcomer ? Press(*newcomer) : void();
    const Touch* const touch = event.TouchWithId(hold_->touchId);
    // The hold is cancelled when its touch is missing from the event, or when another finger comes
    // down on the strip. That second finger does not take hold of anything itself.
    if (!touch || newcomer)
        PutBack();
    else if (touch->phase == TouchPhase::ENDED)
        Drop();
    else
        Drag(*touch);
}

void DetachableScrollContainer::Press(const Touch& touch) {
    if (touch.target && fixedLayer().Contains(*touch.target))
        return;   // a button lies over the cell
    for (const Place& place : places_)
        if (place.item->parent() == place.cell.get() && place.cell->StageBounds().Contains(touch.position))
            hold_ = Hold{touch.id, place, touch.PositionIn(*place.item)};
}

void DetachableScrollContainer::Drag(const Touch& touch) {
    DisplayObject& item = *hold_->place.item;
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    if (!hold_->hasLeft) {
        // While the finger is inside the strip the item stays in its cell, and the movement is
        // left to scrolling.
        if (OwnBounds().Contains(touch.PositionIn(*this)))
            return;
        hold_->hasLeft = true;
        StopScrolling();
        item.SetScale(initialScale_);
        context.stage().AddChild(hold_->place.item);
        // With the pivot at the grabbed point, setting the position to the touch keeps that same
        // point under the finger.
        item.SetPivotX(hold_->grabOffset.x);
        item.SetPivotY(hold_->grabOffset.y);
    }
    item.SetPosition(touch.position);
    // Keeps the item above the banner. With a stage height of 768 and a banner of 50, a bottom at
    // 740 is 22 too low, so the item goes up by 22. A negative result moves nothing.
    const double tooLow = item.StageBounds().bottom() - (context.stage().height() - context.bannerHeight());
    item.SetY(item.y() - std::max(tooLow, 0.0));
}

void DetachableScrollContainer::Drop() {
    // hold_ is emptied before the handler runs. If that fills the strip anew, the PutBack within
    // Clear finds nothing to put back.
    const Hold hold = *std::exchange(hold_, std::nullopt);
    if (!hold.hasLeft)
        return;
    const Ref<DetachableScrollContainer> self(*this);   // the handler may let go of the strip, or fill it anew
    hold.place.item->MovePivotTo(hold.place.initialPivot);
    isDropRefused_ = false;
    // Without a handler nobody can refuse, so the item leaves the strip.
    if (const DropHandler handler = itemDropHandler_)
        handler(*hold.place.item);
    // Looked up only now, and by cell, because the handler may have replaced places_. If the cell
    // is gone, the strip has nothing left to tidy.
    const auto place = std::ranges::find(places_, hold.place.cell, &Place::cell);
    if (place == places_.end())
        return;
    if (isDropRefused_)
        return PutIntoCell(*place);
    places_.erase(place);
    content().RemoveChild(hold.place.cell);
    LayOut();
}

void DetachableScrollContainer::PutBack() {
    // The exchange makes a repeated call harmless, and several paths can lead here for one hold.
    if (const std::optional<Hold> hold = std::exchange(hold_, std::nullopt))
        PutIntoCell(hold->place);
}

}   // namespace Brastel
