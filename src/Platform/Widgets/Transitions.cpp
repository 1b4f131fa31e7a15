/*
 * Replaces one display object by another with a named animation. A Change puts both into one
 * parent, records how they look and drives a single share from 0 to 1; Cube, Flip, Slide and
 * CrossFade differ in what they draw for a given share. Each step works from the recorded look
 * rather than from the step before. At the end the old object leaves its parent, both get their
 * recorded look back, and only then is the caller told.
 */
#include "Platform/Widgets/Transitions.h"

#include "Platform/Animation/Tween.h"
#include "Platform/Core/Errors.h"
#include "Platform/Display/Filter.h"

#include <algorithm>
#include <array>
#include <stdexcept>
#include <string>

namespace Platform {

namespace {

/// Where the old object goes, and the new one with it.
struct Way {
    // Steps in screen directions, y growing downwards. The value is multiplied by a distance or an
    // angle, so the opposite way is just the other sign.
    int x;
    int y;
};
constexpr Way LEFT{-1, 0};
constexpr Way RIGHT{1, 0};
constexpr Way UP{0, -1};
constexpr Way DOWN{0, 1};

/// The two objects while one gives way to the other: side by side in one parent, at one place.
class Change {
public:
    // Whichever object already has a parent lends it, and its position, to the other; the new one
    // ends up in front. If both share a parent, their places and order stay as they are.
    Change(DisplayObject& old, DisplayObject& replacement) : old_(old), replacement_(replacement) {
        if (!old.parent() && replacement.parent()) {
            old.SetPosition(replacement.position());
            replacement.parent()->AddBelow(old_, replacement);
        } else if (old.parent() && replacement.parent() != old.parent()) {
            replacement.SetPosition(old.position());
            old.parent()->AddAbove(replacement_, old);
        }
        // Recorded only after the placing above, so that the positions kept are the ones at which
        // the two objects meet.
        size_ = old.OwnBounds();
        oldLook_ = Look(old);
        newLook_ = Look(replacement);
    }

    /// `show` gets the share of the way that is done.
    void Run(Animator& animator, double seconds, Easing easing, std::function<void(Change&, double)> show,
             Callback onDone) {
        // Draws the start at once, so the new object is not seen in its final state before the
        // first step of the animation.
        show(*this, 0);
        // The callers' Change is a temporary that is gone after this call. The copy lives on in
        // the callbacks, and its references keep both objects alive meanwhile.
        const auto change = std::make_shared<Change>(*this);
        const auto share = std::make_shared<double>(0);
        // The animated number is the share itself: the setter stores it and draws in one go, and
        // the getter gives the value to start from, 0.
        animator.Animate(*replacement_, seconds, easing)
            .Number([share] { return *share; }, [change, share, show](double value) { show(*change, *share = value); },
                    1)
            .OnComplete([change, onDone = std::move(onDone)] {
                // Comes before onDone, so the callback finds the old object removed and both looks
                // restored.
                change->Finish();
                if (onDone)
                    onDone();
            });
    }

    DisplayObject& old() { return *old_; }
    DisplayObject& replacement() { return *replacement_; }
    const Rectangle& size() const { return size_; }   // in the old object's own coordinates
    double newAlpha() const { return newLook_.alpha; }

    // Counted from the recorded position, so calling it again does not add up.
    void Move(DisplayObject& object, Point way) { object.SetPosition(LookOf(object).position + way); }

    /// Turns an object about an axis through the middle, `depth` behind the screen.
    void Turn(DisplayObject& object, Way way, double radians, double depth) {
        // The recorded filter, not the present one, is the base; otherwise each step would chain
        // one more turn onto the last.
        const Look& look = LookOf(object);
        const auto filter = Create<PerspectiveFilter>();
        // A sideways way turns about the upright axis, an up or down way about the level one; the
        // other angle is zero.
        filter->turnX = -way.y * radians;
        filter->turnY = way.x * radians;
        filter->center = object.OwnBounds().center();
        filter->depth = depth;
        if (look.filter)
            object.SetFilter(Create<FilterChain>(std::vector<Ref<Filter>>{look.filter, filter}));
        else
            object.SetFilter(filter);
    }

private:
    // What the animations may change about an object, kept so that it can be put back.
    struct Look {
        Look() = default;
        explicit Look(const DisplayObject& object)
            : position(object.position()),
              alpha(object.alpha()),
              isVisible(object.visible()),
              filter(object.filter()) {}
        void Restore(DisplayObject& object) const {
            object.SetPosition(position);
            object.SetAlpha(alpha);
            object.SetVisible(isVisible);
            object.SetFilter(filter);
        }
        Point position;
        double alpha = 1;
        bool isVisible = true;
        Ref<Filter> filter;
    };
    const Look& LookOf(const DisplayObject& object) const { return &object == old_.get() ? oldLook_ : newLook_; }
    void Finish() {
        // The old object is taken out before its look is restored, so it does not appear once more
        // at its old place. Restored, it can be used again later.
        old_->RemoveFromParent();
        oldLook_.Restore(*old_);
        newLook_.Restore(*replacement_);
    }

    Ref<DisplayObject> old_;
    Ref<DisplayObject> replacement_;
    Rectangle size_;
    Look oldLook_;
    Look newLook_;
};

using Run = decltype(Transition::run);

/// Two sides of a cube that turns by a quarter.
Run Cube(Way way) {
    return [way](Animator& animator, DisplayObject& old, DisplayObject& replacement, double seconds, Callback onDone) {
        Change(old, replacement)
            .Run(
                animator, seconds, EaseInOut,
                [way](Change& change, double share) {
                    // Half the extent along the way puts the axis in the middle of the cube, so
                    // the two faces meet at an edge.
                    const double depth = (way.x ? change.size().width : change.size().height) / 2;
                    // The faces stay a quarter turn apart: at a share of 0.5 the old one is at 45
                    // degrees and the new one at -45.
                    change.Turn(change.old(), way, share * PI / 2, depth);
                    change.Turn(change.replacement(), way, (share - 1) * PI / 2, depth);
                    // At either end one face stands edge-on and is hidden.
                    change.old().SetVisible(share < 1);
                    change.replacement().SetVisible(share > 0);
                },
                std::move(onDone));
    };
}

/// Front and back of a card.
Run Flip(Way way) {
    return [way](Animator& animator, DisplayObject& old, DisplayObject& replacement, double seconds, Callback onDone) {
        Change(old, replacement)
            .Run(
                animator, seconds, EaseInOut,
                [way](Change& change, double share) {
                    // The sides swap at a quarter turn, when both are edge-on. The new one goes on
                    // from -90 degrees to 0: a share of 0.75 gives -45.
                    const bool isFrontSeen = share < 0.5;
                    change.old().SetVisible(isFrontSeen);
                    change.replacement().SetVisible(!isFrontSeen);
                    change.Turn(isFrontSeen ? change.old() : change.replacement(), way,
                                (isFrontSeen ? share : share - 1) * PI, 0);
                },
                std::move(onDone));
    };
}

Run Slide(Way way) {
    return [way](Animator& animator, DisplayObject& old, DisplayObject& replacement, double seconds, Callback onDone) {
        Change(old, replacement)
            .Run(
                animator, seconds, EaseOut,
                [way](Change& change, double share) {
                    // With LEFT and a width of 400, a share of 0.25 puts the old object at -100
                    // and the new one at +300 from their recorded positions, so they move edge to
                    // edge.
                    const Point step{way.x * change.old().width(), way.y * change.old().height()};
                    change.Move(change.old(), step * share);
                    change.Move(change.replacement(), step * (share - 1));
                },
                std::move(onDone));
    };
}

void CrossFade(Animator& animator, DisplayObject& old, DisplayObject& replacement, double seconds, Callback onDone) {
    Change(old, replacement)
        .Run(
            animator, seconds, Linear,
            [](Change& change, double share) { change.replacement().SetAlpha(change.newAlpha() * share); },
            std::move(onDone));
}

const std::vector<Transition>& AllTransitions() {
    // Built on the first call and kept until the program ends, so the views that TransitionNames
    // hands out stay valid.
    static const std::vector<Transition> ALL = {
        {"cube_left", 0.5, Cube(LEFT)},     {"cube_right", 0.5, Cube(RIGHT)}, {"cube_up", 0.5, Cube(UP)},
        {"cube_down", 0.5, Cube(DOWN)},     {"flip_left", 0.5, Flip(LEFT)},   {"flip_right", 0.5, Flip(RIGHT)},
        {"flip_up", 0.5, Flip(UP)},         {"flip_down", 0.5, Flip(DOWN)},   {"slide_left", 0.4, Slide(LEFT)},
        {"slide_right", 0.4, Slide(RIGHT)}, {"slide_up", 0.4, Slide(UP)},     {"slide_down", 0.4, Slide(DOWN)},
        {"cross_fade", 0.4, CrossFade},
    };
    return ALL;
}

}   // namespace

Transition MakeTransition(std::string_view name) {
    // The name has to match exactly, capitals included; an unknown one throws instead of falling
    // back to some default.
    for (const Transition& transition : AllTransitions())
        if (transition.name == name)
            return transition;
    throw std::invalid_argument("There is no transition '" + std::string(name) + "'");
}

std::vector<std::string_view> TransitionNames() {
    std::vector<std::string_view> names;
    // In the order of the table, and each name is one that MakeTransition accepts.
    for (const Transition& transition : AllTransitions())
        names.push_back(transition.name);
    return names;
}

}   // namespace Platform
