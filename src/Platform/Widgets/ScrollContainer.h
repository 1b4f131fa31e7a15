#pragma once

#include "Platform/Animation/Animator.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Touch.h"

#include <optional>

namespace Platform {

enum class ScrollLayout { NONE, HORIZONTAL, VERTICAL };

/// A window onto something larger, moved with a finger.
///
/// `width` and `height` are the size of the window, not a scale. Children are added as to any container; with a layout
/// they stand one after the other, else where they were put. While a finger scrolls, the taps under it end as
/// cancelled.
///
///     auto shelf = Create<ScrollContainer>(stage.width(), 150);
///     shelf->SetLayout(ScrollLayout::HORIZONTAL, {.gap = 18, .before = 10});
///     shelf->SetPaging(true, shelf->width() - 60);
class ScrollContainer : public Container {
public:
    struct Spacing {
        double gap = 0;
        double before = 0;   // ahead of the first and after the last
        double after = 0;
        bool isCentered = true;   // across the direction; otherwise children keep their place there
    };

    ScrollContainer(double width, double height);
    ~ScrollContainer() override;

    double width() const override;
    double height() const override;
    void SetWidth(double width) override;
    void SetHeight(double height) override;
    void SetBackground(Ref<DisplayObject> background);   // stands still behind the content; null removes it
    Container& fixedLayer();                             // children that do not scroll, in front
    void SetClipping(bool isClipping);

    /// The content: add and remove here.
    Container& content() { return *content_; }
    void SetLayout(ScrollLayout layout, Spacing spacing);
    void LayOut();   // now; otherwise before the next drawing, when a child changed
    Rectangle contentBounds() const;

    void SetHorizontalScrolling(bool isOn);
    void SetVerticalScrolling(bool isOn);
    void SetElasticEdges(bool isOn);
    void SetFastDeceleration(bool isOn);

    /// Comes to rest at whole pages. `pageWidth` and `pageHeight` may differ from the window; 0: the window.
    void SetPaging(bool isOn, double pageWidth = 0, double pageHeight = 0);
    void SetPageTurnSeconds(std::optional<double> seconds);   // none: by the speed of the flick
    int horizontalPage() const;
    int verticalPage() const;
    int pageCount() const;

    Point scrollPosition() const;
    Point maximumScroll() const;
    void SetScrollPosition(Point position);          // at once, kept in range
    void ScrollTo(Point position, double seconds);   // the last request of a step wins
    void ScrollToPage(int horizontal, int vertical, double seconds, bool isSilent = false);   // silent: no events
    void StopScrolling();
    bool isScrolling() const;
    /// EventType::SCROLL_START and SCROLL_COMPLETE are dispatched on this object.

    Rectangle BoundsThrough(const Matrix& matrix) const override;
    DisplayObject* HitTest(Point local) override;
    void Draw(Painter& painter) override;

private:
    struct Motion;
    void FollowTouches(TouchEvent& event);
    void Advance(double seconds);

    Ref<Container> content_;
    std::unique_ptr<Motion> motion_;
    Listener<TouchEvent> touches_;
    Listener<FrameEvent> frames_;
};

}   // namespace Platform
