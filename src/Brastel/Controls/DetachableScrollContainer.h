#pragma once

#include "Brastel/Animation/ParticleAnimator.h"
#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Platform/Widgets/ScrollContainer.h"

#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace Brastel {

class Scene;

/// A strip of things that scrolls under the finger, and lets a thing come along when the finger leaves it.
///
///     <scroller_config x="0" y="960" width="768" height="216" orientation="horizontal" scale_width="x"/>
///
///     strip_ = Create<DetachableScrollContainer>(xml, [this](DisplayObject& shirt) {
///         strip_->CancelCurrentDeatachment(!HangUp(shirt));
///     });
///     screen().AddChild(strip_);
///     strip_->Items(shirts);
///
/// A thing that is dropped lies on the stage itself, and is the owner's unless he refuses it. With an <init_effect
/// path="…"/> the things appear one by one. `up_button` and `down_button` name pictures that a scene loads.
class DetachableScrollContainer : public ScrollContainer {
public:
    using ItemList = std::vector<Ref<DisplayObject>>;
    using DropHandler = std::function<void(DisplayObject& item)>;
    using Properties = std::map<std::string, double>;   // see Tween::Property

    explicit DetachableScrollContainer(const XmlElement& config = {}, DropHandler itemDropHandler = nullptr,
                                       Scene* scene = nullptr);
    ~DetachableScrollContainer() override;

    ItemList Items() const;   // in their order; the parent of each is its cell
    void Items(const ItemList& items);
    /// From now on things that are set fly into their cells, and these properties change on the way.
    void ItemsTransitionOnSet(std::optional<Properties> properties) { transition_ = std::move(properties); }
    void CancelCurrentDeatachment(bool isRefused) { isDropRefused_ = isRefused; }   // from within the drop handler

    void AddEventsListners();
    void RemoveEventsListners();   // a thing that is being held goes back

    int VisibleImagesCount() const { return int(length() / ItemHeight()); }
    double ItemHeight() const { return isVertical_ ? width() : height(); }   // the side of a cell
    std::string ClassName() const override { return "DetachableScrollContainer"; }

private:
    struct Place {
        Ref<Container> cell;
        Ref<DisplayObject> item;
        Point initialPivot;
    };
    struct Hold {
        int touchId;
        Place place;
        Point grabOffset;   // in the item's own coordinates
        bool hasLeft = false;
    };
    double length() const { return isVertical_ ? height() : width(); }
    Point Along(double distance) const { return isVertical_ ? Point{0, distance} : Point{distance, 0}; }
    void AllowScrolling(bool isAllowed);
    void SetUpButtons();
    void Clear();

    double CellScale(const DisplayObject& item) const;
    void PutIntoCell(const Place& place) const;
    void FlyIntoCell(const Place& place, int index);
    void PlayEntrance(std::size_t index);

    void StageTouched(const TouchEvent& event);
    void Press(const Touch& touch);
    void Drag(const Touch& touch);
    void Drop();
    void PutBack();

    bool isVertical_;
    DropHandler itemDropHandler_;
    std::vector<Place> places_;
    double initialScale_ = 1;
    std::optional<Properties> transition_;
    std::unique_ptr<ParticleAnimator> entranceEffect_;
    std::optional<Hold> hold_;
    bool isDropRefused_ = false;

    Scene* scene_ = nullptr;   // only with buttons; these are their places among its assets
    std::uint32_t upPicture_ = 0;
    std::uint32_t downPicture_ = 0;
    ButtonClickTracker up_{[this] { ScrollTo(scrollPosition() - Point{0, height()}); }};
    ButtonClickTracker down_{[this] { ScrollTo(scrollPosition() + Point{0, height()}); }};

    Ref<Animator> clock_ = Create<Animator>();
    Listener<TouchEvent> stageTouches_{[this](TouchEvent& event) { StageTouched(event); }};
    Listener<> departures_{[this](Event&) { PutBack(); }};
    CallbackScope loading_;
};

}   // namespace Brastel
