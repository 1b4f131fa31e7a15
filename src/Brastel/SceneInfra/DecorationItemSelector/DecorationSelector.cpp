/*
 * Runs a tray of pictures from which decorations are dragged or tapped. AddSelectorObjects builds
 * the holders and shows the grid; AddEventsListners then makes them respond. Each slot has a drag
 * tracker and a tap tracker, tied to a holder itself and not to its name. A drag moves the holder
 * out to the parent, puts a copy in its slot and records both in pull_, until OnStopDrag hands the
 * picture to onDrop_ or CancelPull takes it away. A drop handler may close or destroy the tray,
 * which is why a weak self is checked after it.
 */
#include "Brastel/SceneInfra/DecorationItemSelector/DecorationSelector.h"

#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr double SHOWN_OF_NEXT_ITEM = 0.4;
constexpr double OVERSCROLL = 0.1;
constexpr double BADGE_AT_LOWER_EDGE = 1;
constexpr std::uint32_t COLUMNS_UPRIGHT = 5;
constexpr std::uint32_t COLUMNS_LYING = 6;

// Valid only for holders from MakeHolder: the cast is unchecked, and the picture must stay the
// first child.
DisplayObject* ItemIn(const DisplayObject& holder) {
    return static_cast<const Container&>(holder).ChildAt(0);
}

}   // namespace

DecorationSelector::DecorationSelector(const XmlElement& xml, DropHandler onDrop, OnStart onStart,
                                       double heightPrecentage, double startY, std::uint32_t numColumns,
                                       Ref<Container> parent, bool dropsOnTap)
    : numImages_(xml.Unsigned("num_images")),
      onDrop_(std::move(onDrop)),
      onStart_(std::move(onStart)),
      heightPrecentage_(heightPrecentage),
      startY_(startY),
      numColumns_(numColumns),
      parent_(std::move(parent)),
      dropsOnTap_(dropsOnTap),
      prefix_(xml.Text("images_prefix", "dec_")),
      badgeWidth_(xml.Child("costs").Number("price_width_percent", ItemsCostManager::WIDTH_FRACTION)) {
    const Stage& stage = GameInfo::gloablGameInfo().stage();
    // Zero columns means choosing by the stage: 1024 by 768 gives six, while an upright or square
    // one gives five.
    if (numColumns_ == 0)
        numColumns_ = stage.width() > stage.height() ? COLUMNS_LYING : COLUMNS_UPRIGHT;
    if (const std::string name = xml.Text("banner_name", "decoration_banner"); !name.empty()) {
        // Fractions of the stage become a band across its full width: on a height of 1000, a start
        // of 0.8 and a height of 0.2 give y 800 and height 200.
        const AssetDimensions band(0, startY_ * stage.height(), stage.width(), heightPrecentage_ * stage.height());
        banner_ = std::make_unique<AtlasItemInfo>(XmlElement(), name, -1, &band);
    }
    if (const XmlElement costs = xml.Child("costs")) {
        costs_ = std::make_unique<ItemsCostManager>(costs.Text("store_name"), costs);
        costs_->Parse();
    }
}

void DecorationSelector::Load(Callback onComplete, TextureAtlas* atlas) {
    if (atlas)
        atlas_ = *atlas;
    CallOnce(onComplete);
}

void DecorationSelector::SetCoinsCounter(CoinsCounter* counter) {
    if (costs_)
        costs_->coinsCounter = counter ? Weak<CoinsCounter>(*counter) : nullptr;
}

Container& DecorationSelector::parent() const {
    return parent_ ? *parent_ : GameInfo::gloablGameInfo().stage();
}

// ---- showing and hiding ----

void DecorationSelector::AddSelectorObjects(TextureAtlas* atlas, const std::vector<std::string>& namesToPutLast,
                                            bool opensFromLastPage) {
    atlas_ = atlas ? Weak<TextureAtlas>(*atlas) : nullptr;
    // Holders are built once and kept until a removal with `release`. When they are reused, a new
    // atlas serves only the pictures made later, such as the copies that fill a slot.
    if (!areItemsBuilt_)
        BuildItems();
    if (costs_)
        costs_->ClearTrackers();
    if (!namesToPutLast.empty())
        PutLast(namesToPutLast);
    if (banner_ && banner_->image())
        parent().AddChild(banner_->image());
    ShowGrid();
    if (opensFromLastPage && grid_->numPages > 1)
        ShowLastPageFirst();
}

void DecorationSelector::BuildItems() {
    for (std::uint32_t slot = 0; slot < numImages_; ++slot) {
        // Trackers outlive a release, so a rebuild makes new ones only for slots that have none
        // yet.
        if (slot == dragTrackers_.size()) {
            dragTrackers_.push_back(std::make_unique<DecorationItemTracker>(
                [this] { OnStartTouch(); },
                [this](DisplayObject& holder, DecorationItemTracker& tracker) { OnStartDrag(holder, tracker); },
                [this](DisplayObject& holder, DecorationItemTracker& tracker) { OnStopDrag(holder, tracker); }));
            tapTrackers_.push_back(MakeTapTracker());
        }
        // The holder is named after its slot, the picture after its number in the atlas: with a
        // start index of 1, slot 2 is holder "2" with picture "3", and with the prefix "dec_" its
        // texture is "dec_3".
        const Ref<Container> holder = MakeHolder(std::to_string(slot + DecorationStartIndex()));
        if (!holder)
            continue;   // reported; the others close ranks
        holder->SetName(std::to_string(slot));
        holders_->push_back(holder);
        dragTrackers_[slot]->SetTrackedObject(holder);
        tapTrackers_[slot]->SetTrackedObject(holder);
        AddPrice(*holder, slot);
    }
    if (banner_ && atlas_)
        banner_->AssignTexture(atlas_->Find(banner_->name()));
    areItemsBuilt_ = true;
}

std::unique_ptr<ButtonClickTracker> DecorationSelector::MakeTapTracker() {
    return std::make_unique<ButtonClickTracker>([this](DisplayObject& holder) { OnItemClickTracker(holder); });
}

Ref<Container> DecorationSelector::MakeHolder(const std::string& itemName) {
    const Ref<DisplayObject> item = CreateObject(itemName, true);
    if (!item) {
        if (atlas_)   // a missing atlas has been reported
            FirebaseWrapper::LogError("DecorationSelector", "No picture for the tray: " + prefix_ + itemName);
        return nullptr;
    }
    item->SetName(itemName);
    const auto holder = Create<Container>();
    holder->AddChild(item);
    return holder;
}

void DecorationSelector::AddPrice(Container& holder, std::size_t tracker) {
    if (!costs_ || !atlas_)
        return;
    const GameUtils* const utils = GameUtils::instance();
    // Badges come from the tray's own atlas if it has them, and also when there is no common coins
    // atlas to turn to.
    const bool hasOwnBadges = atlas_->Find("buy_coins") || !utils || !utils->CoinsAtlas();
    costs_->AddCost(holder.name(), holder, {tapTrackers_[tracker].get(), dragTrackers_[tracker].get()},
                    hasOwnBadges ? *atlas_ : *utils->CoinsAtlas(), badgeWidth_, BADGE_AT_LOWER_EDGE);
}

void DecorationSelector::PutLast(const std::vector<std::string>& names) {
    // Stable, so both parts keep their order: of pictures 0, 1, 2, 3 with "1" named, the result is
    // 0, 2, 3, 1. The holders are then renamed by their new places, so from here on a holder's
    // name need not be the index of its trackers.
    std::ranges::stable_partition(*holders_, [&](const Ref<DisplayObject>& holder) {
        return std::ranges::find(names, ItemIn(*holder)->name()) == names.end();
    });
    for (std::size_t slot = 0; slot < holders_->size(); ++slot)
        holders_->at(slot)->SetName(std::to_string(slot));
}

void DecorationSelector::ShowGrid() {
    if (grid_) {
        grid_->AddEventsListener();
    } else {
        grid_ = Create<CardsGrid>(holders_, CardsGrid::Layout{.height = heightPrecentage_,
                                                              .startingY = startY_,
                                                              .rows = 1,
                                                              .columns = numColumns_,
                                                              .partial = SHOWN_OF_NEXT_ITEM});
        grid_->DisableFullScreenTouchTracking();
        grid_->xLimitMinMax = OVERSCROLL;
    }
    parent().AddChild(grid_);
}

void DecorationSelector::ShowLastPageFirst() {
    // The grid must be aligned to its last page before page 0 is set, or it would not start from
    // there.
    grid_->SetCurrentPage(grid_->numPages - 1);
    grid_->AlignCurrentPage(false);
    grid_->SetCurrentPage(0);
    grid_->AlignCurrentPage(true);
}

void DecorationSelector::RemoveSelectorObjects(bool release) {
    // Comes first, because a pulled holder is no longer in holders_ and would otherwise be left on
    // the parent.
    CancelPull();
    if (banner_ && banner_->image())
        banner_->image()->RemoveFromParent();
    if (grid_)
        grid_->RemoveFromParent();
    if (!release)
        return;
    for (const Ref<DisplayObject>& holder : *holders_)
        holder->Dispose();
    holders_->clear();
    areItemsBuilt_ = false;
    grid_ = nullptr;
    if (banner_)
        banner_->Dispose();
}

// ---- items ----

std::string DecorationSelector::NumberIn(const std::string& name) const {
    // Takes a name with or without the prefix: with "dec_", both "dec_7" and "7" give "7".
    const std::size_t at = name.find(prefix_);
    return at == std::string::npos ? name : std::string(name).erase(at, prefix_.size());
}

Ref<DisplayObject> DecorationSelector::CreateObject(const std::string& name, bool) {
    const std::string number = NumberIn(name);
    const Ref<Texture> texture = atlas_ ? atlas_->Find(prefix_ + number) : nullptr;
    if (!texture)
        return nullptr;
    const auto item = Create<Image>(texture);
    item->SetSmoothing(Smoothing::TRILINEAR);
    item->SetName(number);
    return item;
}

void DecorationSelector::DeleteObject(DisplayObject& item) {
    const Ref<DisplayObject> deleted(item);
    deleted->Dispose();
}

void DecorationSelector::ScaleObject(DisplayObject& item, const DisplayObject& holder) {
    item.SetScaleX(holder.scaleX());
    item.SetScaleY(holder.scaleY());
}

// Gives the picture's number, not the slot; the two differ after PutLast or with a start index
// other than 0.
std::uint32_t DecorationSelector::TextureIndex(const DisplayObject& holder) const {
    return ReadUnsigned(ItemIn(holder)->name());
}

// ---- touches ----

void DecorationSelector::AddEventsListners() {
    isListening_ = true;
    for (std::size_t slot = 0; slot < dragTrackers_.size(); ++slot) {
        // A slot whose picture was missing has trackers but no item.
        if (!dragTrackers_[slot]->TrackedObject())
            continue;
        dragTrackers_[slot]->StartTracking();
        tapTrackers_[slot]->StartTracking();
    }
    if (costs_) {
        costs_->StartTrackers();
        costs_->StopOriginalTrackers();
    }
}

void DecorationSelector::RemoveEventsListners(std::uint32_t except) {
    // With a slot in `except`, its drag goes on and isListening_ stays true, which tells
    // OnStopDrag to switch the tray on again afterwards. Without one the tray is closed, and a
    // pull under way is cancelled.
    if (except == NONE) {
        isListening_ = false;
        CancelPull();
    }
    for (std::size_t slot = 0; slot < dragTrackers_.size(); ++slot) {
        if (slot != except)
            dragTrackers_[slot]->StopTracking(true);
        tapTrackers_[slot]->StopTracking(true);
    }
    if (costs_)
        costs_->ClearTrackers();
}

void DecorationSelector::OnItemClickTracker(DisplayObject& holder) {
    if (!dropsOnTap_ || !onDrop_)
        return;
    // The handler gets a new picture, so the one in the tray stays where it is.
    const Ref<DisplayObject> item = CreateObject(std::to_string(TextureIndex(holder)), true);
    if (!item)
        return;
    item->SetScale(GameInfo::gloablGameInfo().scale());
    const Weak<DecorationSelector> self(*this);
    const std::uint32_t flags = onDrop_.Tap(*item);
    if (self && flags & ON_STOP_DRAG_REMOVE_SELECTOR_EVENTS_LISTNERS)
        RemoveEventsListners();
}

/// The slot is full again before the next picture is drawn, and the grid need not be laid out anew.
void DecorationSelector::OnStartDrag(DisplayObject& holder, DecorationItemTracker& tracker) {
    // Keeps the holder alive while the list and its parent let go of it.
    const Ref<DisplayObject> pulled(holder);
    const std::string number = std::to_string(TextureIndex(holder));
    const Ref<Container> replacement = MakeHolder(number);
    // Restarting clears the tracker's moving flag, and by that its TouchMoved sees that no drag
    // has begun.
    if (!replacement)
        return tracker.StartTracking();   // the atlas has gone: the item stays
    replacement->SetName(holder.name());
    replacement->SetScaleX(holder.scaleX());
    replacement->SetScaleY(holder.scaleY());
    replacement->SetPosition(holder.position());
    std::ranges::replace(*holders_, pulled, Ref<DisplayObject>(replacement));
    // Must be read before ReplaceChild, while the holder still has its old parent.
    const Point place = holder.parent()->LocalToStage(holder.position());
    holder.parent()->ReplaceChild(holder, replacement);

    // Found by address, since the holder's name may have been changed by PutLast.
    const auto carrying = std::ranges::find(dragTrackers_, &tracker, &std::unique_ptr<DecorationItemTracker>::get) -
                          dragTrackers_.begin();
    RemoveEventsListners(std::uint32_t(carrying));
    grid_->RemoveEventsListener();
    pull_ = Pull{std::size_t(carrying), pulled, replacement};
    // The place goes through stage coordinates so that the holder does not jump when its parent
    // changes: stage point (300, 900) is (300, 800) in an unscaled parent lying at (0, 100).
    holder.SetPosition(parent().StageToLocal(place));
    parent().AddChild(pulled);
    if (onStart_) {
        replacement->tag = prefix_ + number;
        onStart_(holder, tracker);
    }
}

void DecorationSelector::OnStopDrag(DisplayObject&, DecorationItemTracker&) {
    if (!pull_)
        return;
    // Taken out before the handler is told: if it closes the tray, CancelPull finds nothing and
    // does not remove what has just been dropped.
    const Pull pull = *std::exchange(pull_, std::nullopt);
    const Weak<DecorationSelector> self(*this);
    const std::uint32_t flags = onDrop_ ? TellOfDrop(pull) : 0;
    if (!self)
        return;
    EndPull(pull);
    if (flags & ON_STOP_DRAG_REMOVE_SELECTOR_EVENTS_LISTNERS)
        RemoveEventsListners();
    else if (isListening_)   // unless whoever got the item has closed the tray
        AddEventsListners();
}

std::uint32_t DecorationSelector::TellOfDrop(const Pull& pull) {
    const Ref<DisplayObject> item(*ItemIn(*pull.holder));
    // The picture takes over the holder's position and scale, so a receiver that moves it to the
    // holder's parent shows it in the same place.
    item->SetPosition(pull.holder->position());
    ScaleObject(*item, *pull.holder);
    if (const Ref<SkeldaSprite> sprite = As<SkeldaSprite>(item))
        sprite->PlaySound();
    // The handler may destroy the selector, so from here on only `pull` and locals are used, no
    // members.
    const std::uint32_t flags = onDrop_.Drop(*item, *dragTrackers_[pull.tracker], *pull.replacement);
    if (flags & ON_STOP_DRAG_DISPOSE_IMAGE)
        item->Dispose();
    if (item->parent() != pull.holder.get())   // an empty holder is of no use
        pull.holder->RemoveFromParent();
    return flags;
}

// Points the trackers of the slot at the copy that now fills it. They do not listen again until
// AddEventsListners. The grid may be gone if the drop handler released the tray.
void DecorationSelector::EndPull(const Pull& pull) {
    dragTrackers_[pull.tracker]->StopTracking();
    dragTrackers_[pull.tracker]->SetTrackedObject(pull.replacement);
    tapTrackers_[pull.tracker] = MakeTapTracker();   // the old one still waits for the finger that pulled
    tapTrackers_[pull.tracker]->SetTrackedObject(pull.replacement);
    if (grid_)
        grid_->AddEventsListener();
}

// Ends a drag without telling onDrop_. The slot was filled when the drag began, so only the pulled
// holder has to go.
void DecorationSelector::CancelPull() {
    if (!pull_)
        return;
    const Pull pull = *std::exchange(pull_, std::nullopt);
    pull.holder->RemoveFromParent();
    EndPull(pull);
}

}   // namespace Brastel
