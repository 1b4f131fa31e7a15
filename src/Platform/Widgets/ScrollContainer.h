#pragma once

#include "Platform/Animation/Animator.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Touch.h"

#include <map>
#include <memory>
#include <optional>

namespace Platform {

enum class ScrollLayout { NONE, HORIZONTAL, VERTICAL };

/// A window onto something larger, moved with a finger.
///
/// `width` and `height` are the size of the window, not a scale. What scrolls is in `content()`; with a layout it
/// stands one after the other, else where it was put. A layout moves a child only when its seat changes, so a tween may
/// take it away and back.
///
///     auto shelf = Create<ScrollContainer>(stage.width(), 150);
///     shelf->SetLayout(ScrollLayout::HORIZONTAL, {.gap = 18, .before = 10});
///     shelf->SetPaging(true, shelf->width() - 60);
///     shelf->content().AddChild(card);
///
/// Whatever lies under the finger goes on hearing of it. Once the finger scrolls, its end comes as cancelled, so it is
/// no tap. An axis scrolls when it is switched on and the content is longer than the window.
class ScrollContainer : public Container {
public:
    struct Spacing {
        double gap = 0;
        double before = 0;   // ahead of the first and after the last
        double after = 0;
        bool isCentered = true;   // across the direction; otherwise children keep their place there
    };

    static constexpr double DEFAULT_SECONDS = 0.5;   // of a movement that nobody has an opinion about

    ScrollContainer(double width, double height);
    ~ScrollContainer() override;

    double width() const override;
    double height() const override;
    void SetWidth(double width) override;
    void SetHeight(double height) override;
    void SetBackground(Ref<DisplayObject> background);   // stands still behind the content; null removes it
    Container& fixedLayer();                             // children that do not scroll, in front
    void SetClipping(bool isClipping);                   // on by default

    /// The content: add and remove here.
    Container& content() { return *content_; }
    void SetLayout(ScrollLayout layout, Spacing spacing);
    void LayOut();   // everybody to their seats, now; newcomers find theirs by the next step anyway
    Rectangle contentBounds() const;

    void SetHorizontalScrolling(bool isOn);   // for fingers; both are on at first. Works in the middle of a drag too
    void SetVerticalScrolling(bool isOn);
    void SetElasticEdges(bool isOn);   // on by default
    void SetFastDeceleration(bool isOn);

    /// Comes to rest at whole pages. `pageWidth` and `pageHeight` may differ from the window; 0: the window.
    void SetPaging(bool isOn, double pageWidth = 0, double pageHeight = 0);
    void SetPageTurnSeconds(std::optional<double> seconds);   // none: by the speed of the flick
    int horizontalPage() const;
    int verticalPage() const;
    int pageCount() const;

    Point scrollPosition() const;
    Point maximumScroll() const;
    void SetScrollPosition(Point position);   // at once, kept in range, without events
    /// The last request wins.
    void ScrollTo(Point position, double seconds = DEFAULT_SECONDS);
    void ScrollToPage(int horizontal, int vertical, double seconds = DEFAULT_SECONDS,
                      bool isSilent = false);   // silent: no events
    /// Stands still where it is, or at the nearest page if a finger was scrolling. That finger is free for something
    /// else, until it is put down anew.
    void StopScrolling();
    bool isScrolling() const;
    /// EventType::SCROLL_START and SCROLL_COMPLETE are dispatched on this object.

    Rectangle BoundsThrough(const Matrix& matrix) const override;
    DisplayObject* HitTest(Point local) override;
    void Draw(Painter& painter) override;

private:
    struct Axis;
    struct Motion;
    void Arrange();
    void Seat(DisplayObject& child, Point way);
    void FollowTouches(TouchEvent& event);
    void PutFingerDown(const Touch& touch);
    void Drag(const Touch& touch);
    bool StartsScrolling(const Touch& touch) const;
    void LiftFinger();
    void MoveTo(Point position, double seconds, bool isSilent);
    void Advance(double seconds);
    bool isInRange() const;
    void MoveIntoRange(bool isSilent);
    void ShowPosition();

    std::unique_ptr<Motion> motion_;
    Ref<DisplayObject> background_;
    Ref<Container> viewport_;   // clips the content
    Ref<Container> content_;
    Ref<Container> fixedLayer_;
    ScrollLayout layout_ = ScrollLayout::NONE;
    Spacing spacing_;
    std::map<const EventDispatcher*, Point> seats_;   // where the layout has put each child
    Listener<> comingAndGoing_{[this](Event& event) { seats_.erase(event.target()); }};
    Listener<TouchEvent> touches_;
    Listener<FrameEvent> frames_;
};

}   // namespace Platform
