/*
 * Runs a dressing game in which items are dragged from six shelves onto a figure. The activity
 * reads and checks the configuration once, and each visit gets a new Play with its own queues of
 * items. Within a Play, AddItemToShelf offers the first item of a kind, Drop takes it off the
 * queue and hands it to Wear or LetFall, and then the next one is offered. Items that fall or are
 * replaced go to the end of the queue. Only the flag that something was once worn outlives the
 * visit.
 */
#include "Brastel/Animation/Games/Beauty/ShelfDressing/DressingActivity.h"

#include "Brastel/Animation/Games/Beauty/LivelyPicture.h"
#include "Brastel/Config/StoredValues.h"
#include "Brastel/SceneInfra/Dialogs/Dialog.h"
#include "Brastel/SceneInfra/Trackers/DragDropImageTracker.h"

#include <algorithm>
#include <cmath>
#include <deque>
#include <list>
#include <stdexcept>

namespace Brastel {
namespace {

// The order gives the shelf number, so "glasses" belongs to "shelf_0" and "soks" to "shelf_5". The
// names must match the objects in the body's XML letter for letter.
constexpr const char* KINDS_BY_SHELF[] = {"glasses", "accessories", "hat", "shirt", "mustache", "soks"};
constexpr const char* WORN_ONCE_KEY = "itemSuccefullyWeared";
constexpr double SHARE_OF_SHELF = 0.75;
// The first three misses of a kind pass without help; from the fourth on, each one blinks a ghost
// until something of that kind is worn.
constexpr int MISSES_WITHOUT_GHOST = 3;
constexpr int POINTER_RUNS = 2;

}   // namespace

// One visit's game. Both dialogs must be shown before AddKind runs, since it takes the shelves
// from one and the places on the body from the other.
class DressingActivity::Play : public Visit {
public:
    explicit Play(DressingActivity& game) : Visit(game), game_(game) {
        background_.SetAtlas(game.atlas_.Atlas());
        background_.Init({{"back", Bind([this] { End(); })}});
        background_.ShowDialog({.parent = &screen(), .animatesPositions = true});
        body_.SetAtlas(game.atlas_.Atlas());
        body_.Init({}, {{"head", head_}});
        body_.ShowDialog({.parent = &screen(), .animatesPositions = true});
        for (const char* name : KINDS_BY_SHELF)
            AddKind(name);
    }

private:
    struct Kind {
        // The callback keeps the address of this Kind, so a Kind must not be moved or copied once
        // it is built.
        Kind(Play& play, std::string name)
            : name(std::move(name)),
              drag([&play](Image& item) { play.TakeFromShelf(item); }, [this, &play] { play.Drop(*this); }, nullptr,
                   false) {}

        std::string name;
        Ref<DisplayObject> shelf;
        Rectangle board;                // its place; the shelf itself may still be popping in
        Point anchor;                   // where the middle of one that is worn lies
        std::deque<Ref<Image>> items;   // the first is on the shelf
        Ref<Image> worn;                // once there is one, misses are not counted
        int misses = 0;
        DragDropImageTracker drag;
    };

    void AddKind(const std::string& name) {
        // The number is taken before the kind is added, so the first one gets "shelf_0".
        const std::string shelf = "shelf_" + std::to_string(kinds_.size());
        Kind& kind = kinds_.emplace_back(*this, name);
        kind.shelf = background_.DialogPositioner().GetObjectAtPosition(shelf);
        if (!kind.shelf)
            throw std::invalid_argument("No " + shelf + " in " + game_.background_.Path());
        const AssetDimensions& board = background_.DialogPositioner().GetPosition(shelf)->dim();
        kind.board = {board.x, board.y, board.width, board.height};
        const AssetDimensions& anchor = body_.DialogPositioner().GetPosition(name)->dim();
        kind.anchor = {anchor.x, anchor.y};
        for (const Ref<Texture>& texture : game_.atlas_.Frames(game_.prefixes_.at(name)))
            kind.items.emplace_back(Centred(texture, scale()))->SetName(name);
        AddItemToShelf(kind);
    }

    // With the pivot in the middle, the position is the centre of the picture, which is what the
    // anchors and the distance test in Drop count on.
    static Ref<Image> Centred(const Ref<Texture>& texture, double scale) {
        const auto image = Create<Image>(texture);
        image->AlignPivot(0.5, 0.5);
        image->SetScale(scale);
        image->SetTouchable(false);
        return image;
    }

    void Start() override {
        if (CheckStored(*store_, WORN_ONCE_KEY, IsFlag) == Value(true))
            return;
        pointer_ = Centred(game_.atlas_.Get("pointer"), 0.6 * scale());
        screen().AddChild(pointer_);
        PointTheWay(*std::ranges::find(kinds_, "shirt", &Kind::name), POINTER_RUNS);
    }

    // One run lasts four seconds: a second's rest at the shelf, one across, one up or down to the
    // anchor, and a second there. Two runs are over after eight seconds, and the pointer goes a
    // second later.
    void PointTheWay(const Kind& kind, int runs) {
        if (runs == 0) {
            After(1, [this] { pointer_->RemoveFromParent(); });
            return;
        }
        pointer_->SetPosition({kind.board.center().x, kind.board.y});
        animator().Animate(*pointer_, 1).Delay(1).X(kind.anchor.x);
        animator().Animate(*pointer_, 1).Delay(2).Y(kind.anchor.y);
        After(4, [this, &kind, runs] { PointTheWay(kind, runs - 1); });
    }

    void AddItemToShelf(Kind& kind) {
        // This happens when a kind has no pictures, or when its only one is being worn.
        if (kind.items.empty())
            return kind.drag.StopTracking(true);
        const Ref<Image> item = kind.items.front();
        // A kind with a single picture offers it again right after a miss. Without this the old
        // fall would go on and take it off the screen at its end.
        animator().RemoveTweensOf(*item);   // it may still be falling
        // Wide things shrink to fit: on a board 100 wide, a texture of 200 gets a scale of at most
        // 0.375. TakeFromShelf gives the full size back.
        item->SetScale(std::min(scale(), SHARE_OF_SHELF * kind.board.width / item->texture()->width()));
        // The height already follows the new scale, so the lower edge rests on the top of the
        // board.
        item->SetPosition({kind.board.center().x, kind.board.y - item->height() / 2});
        screen().AddBelow(item, *kind.shelf);
        kind.drag.StartTracking(item, item);
    }

    void TakeFromShelf(Image& item) {
        item.SetScale(scale());
        screen().BringToFront(item);
    }

    void Drop(Kind& kind) {
        const Ref<Image> item = kind.items.front();
        kind.items.pop_front();
        item->SetTouchable(false);
        const Point away = item->position() - kind.anchor;
        // The middle of the item must lie less than half its size from the anchor: for one of 200
        // by 100, under 100 sideways and under 50 up or down.
        if (std::abs(away.x) < item->width() / 2 && std::abs(away.y) < item->height() / 2)
            Wear(kind, item);
        else
            LetFall(kind, item);
        // This comes last, because Wear or LetFall may just have put an item back into an empty
        // queue.
        AddItemToShelf(kind);
    }

    void Wear(Kind& kind, const Ref<Image>& item) {
        item->SetPosition(kind.anchor);
        // Taking it brought the shirt to the front; here it moves to the head's place in the
        // order, so that the head covers it.
        if (kind.name == "shirt")
            screen().SetIndexOf(*item, screen().IndexOf(*head_));
        if (const Ref<Image> before = std::exchange(kind.worn, item)) {
            before->RemoveFromParent();
            kind.items.push_back(before);
        }
        // Start looks for this flag, so later visits do without the pointer.
        store_->Set(WORN_ONCE_KEY, true);
        store_->FlushOrReport();
        sounds().PlayOneOf(game_.wearSounds_);
        head_->Cheer();
    }

    void LetFall(Kind& kind, const Ref<Image>& item) {
        animator().Animate(*item, 1).Y(stageHeight()).OnComplete([&fallen = *item] { fallen.RemoveFromParent(); });
        // It joins the queue while it is still falling, which keeps it alive after it has left the
        // screen.
        kind.items.push_back(item);
        if (!kind.worn && ++kind.misses > MISSES_WITHOUT_GHOST)
            BlinkGhost(item->texture(), kind.anchor);
    }

    // There is one ghost at a time. The screen holds it and ghost_ merely watches, so ghost_ is
    // empty again once the blinking is over.
    void BlinkGhost(const Ref<Texture>& texture, Point place) {
        if (ghost_)
            ghost_->RemoveFromParent();
        const Ref<Image> ghost = Centred(texture, scale());
        ghost->SetName("ghost");
        ghost->SetPosition(place);
        screen().AddChild(ghost);
        ghost_ = ghost;
        animator().Animate(*ghost, 0.3).Alpha(0).Repeat(4).Reverse().OnComplete([&faded = *ghost] {
            faded.RemoveFromParent();
        });
    }

    DressingActivity& game_;
    Ref<KeyValueStore> store_ = KeyValueStore::Open("dressing_activity");
    Dialog background_{game_.background_, {.isModal = false}};
    Dialog body_{game_.body_, {.isModal = false}};
    Ref<LivelyPicture> head_ = Create<LivelyPicture>(*this, game_.atlas_, "head");
    // A list, because adding to it leaves the earlier kinds where they are; their trackers and
    // PointTheWay hold on to their addresses.
    std::list<Kind> kinds_;
    Ref<Image> pointer_;
    Weak<Image> ghost_;
};

DressingActivity::DressingActivity(const XmlElement& xml)
    : MiniGame(xml.Text("id"), ANIMATION_HAS_OWN_BACKGROUND | ANIMATION_LOWER_BACKGROUND_MUSIC),
      atlas_(assets().AddAtlas(RequiredText(xml, "spritesheet"))),
      background_(xml.RequiredChild("background_elements")),
      body_(xml.RequiredChild("body_positioner")),
      wearSounds_(assets().AddSounds(xml.RequiredChild("wear_sounds"))) {
    for (const XmlElement& object : body_.Children("object"))
        if (object.Has("texture_prefix"))
            prefixes_[object.Text("name")] = object.Text("texture_prefix");
    // Checked here so that a gap in the XML shows when the activity is built, and the lookup in
    // AddKind cannot fail.
    for (const std::string kind : KINDS_BY_SHELF)
        if (!prefixes_.contains(kind))
            throw std::invalid_argument("No texture_prefix for " + kind + " in " + body_.Path());
}

std::unique_ptr<Visit> DressingActivity::NewVisit() {
    return std::make_unique<Play>(*this);
}

}   // namespace Brastel
