#pragma once

#include "Platform/Core/Event.h"
#include "Platform/Core/Geometry.h"

#include <any>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

namespace Platform {

class Animator;
class Container;
class Filter;
class Painter;
class Stage;

enum class BlendMode { NORMAL, ERASE, ADD };

/// Anything that can be seen, or at least touched.
///
/// An object stands in its parent with its pivot at (x, y), turned clockwise by `rotation` radians and scaled about
/// the pivot; a negative scale mirrors it. `width` and `height` are the size of the upright rectangle around it in
/// its parent; setting one changes the scale, so set the size first and the place afterwards.
///
///     sun->SetWidth(200);
///     sun->SetScaleY(sun->scaleX());
///     sun->AlignPivot(0.5, 0.5);       // turns about its middle from now on, and has not moved
///
/// Fully transparent objects still take touches; invisible and untouchable ones let them through to what lies below.
class DisplayObject : public EventDispatcher {
public:
    DisplayObject();
    ~DisplayObject() override;

    double x() const { return x_; }
    double y() const { return y_; }
    Point position() const { return {x_, y_}; }
    void SetX(double x);
    void SetY(double y);
    void SetPosition(Point position);

    virtual double width() const;
    virtual double height() const;
    virtual void SetWidth(double width);   // works from width 0 and from scale 0 too; mirrored stays mirrored
    virtual void SetHeight(double height);

    double scaleX() const { return scaleX_; }
    double scaleY() const { return scaleY_; }
    double scale() const { return scaleX_; }
    void SetScaleX(double scale);
    void SetScaleY(double scale);
    void SetScale(double scale);   // both

    double rotation() const { return rotation_; }   // radians, −π … π
    void SetRotation(double radians);
    double skewY() const { return skewY_; }   // radians; skewing y by −π mirrors horizontally
    void SetSkewX(double radians);
    void SetSkewY(double radians);

    double pivotX() const { return pivot_.x; }   // in the object's own, unscaled coordinates
    double pivotY() const { return pivot_.y; }
    void SetPivotX(double x);   // raw: x and y stay, so the picture moves
    void SetPivotY(double y);
    /// Puts the pivot at a share of the own bounds, 0 … 1 from left and top, without moving the picture.
    void AlignPivot(double horizontal, double vertical);
    void MovePivotTo(Point pivot);   // likewise, to a point in own coordinates

    double alpha() const { return alpha_; }
    void SetAlpha(double alpha);   // clamped to 0 … 1; multiplies down a container
    bool visible() const { return isVisible_; }
    void SetVisible(bool isVisible);
    bool touchable() const { return isTouchable_; }
    void SetTouchable(bool isTouchable);   // of a container: for everything in it

    const std::string& name() const { return name_; }
    void SetName(std::string name) { name_ = std::move(name); }
    std::any tag;   // whatever the owner wants to find again
    /// The class without its namespace, "CoinsCounter": what debug lines, reports and look-ups by class print.
    virtual std::string ClassName() const;

    Container* parent() const { return parent_; }
    Stage* stage() const { return stage_; }   // null while it is not on the display list
    DisplayObject& root();                    // the topmost container above it, or itself
    bool isDescendantOf(const DisplayObject& ancestor) const;
    void RemoveFromParent();

    /// Lets go of everything around it: parent, listeners, filter and mask; a container disposes its children too.
    /// Textures are not touched. Harmless when repeated; the object itself lives as long as somebody keeps it.
    virtual void Dispose();

    /// Puts the object and everything in it on the time of a game: figures there stand still while that animator does,
    /// and particles that start there run on it (see AnimatorOf). It is only known, not kept; null takes it back.
    void SetGoverningAnimator(Animator* animator);
    Animator* governingAnimator() const;   // its own or that of the nearest container with one; else null

    Matrix ToParent() const;
    /// To the space of any other object of the same tree; null is the topmost space, for objects off the stage too.
    Matrix ToSpace(const DisplayObject* space) const;
    Point LocalToStage(Point point) const;
    Point StageToLocal(Point point) const;
    /// The upright rectangle around it, children of alpha 0 and invisible ones included.
    Rectangle Bounds(const DisplayObject* space) const;
    Rectangle OwnBounds() const { return BoundsThrough({}); }
    Rectangle StageBounds() const { return Bounds(nullptr); }
    virtual Rectangle BoundsThrough(const Matrix& matrix) const = 0;

    /// Shows only what the mask covers, or with `isInverted` only what it leaves free.
    ///
    /// The mask's shape counts, not its alpha or visibility; a picture masks by its opaque pixels (alpha above
    /// `threshold`). A mask with a parent stands where it stands, is not drawn, and goes on taking touches; one without
    /// a parent lies in the masked object's own space. It can move, and be tweened, at any time.
    void SetMask(Ref<DisplayObject> mask, bool isInverted = false, double threshold = 0.3);
    const Ref<DisplayObject>& mask() const { return mask_; }
    bool isMaskInverted() const { return isMaskInverted_; }
    double maskThreshold() const { return maskThreshold_; }
    bool isMask() const { return maskedCount_ > 0; }
    /// What the mask hides takes no touches, unless this says so: the last bite of a pizza is as easy as the first.
    void SetTouchableWhereHidden(bool isTouchable) { isTouchableWhereHidden_ = isTouchable; }

    void SetFilter(Ref<Filter> filter);   // null takes it off
    const Ref<Filter>& filter() const { return filter_; }
    BlendMode blendMode() const { return blendMode_; }
    void SetBlendMode(BlendMode mode);

    /// The topmost touchable object under a point given in own coordinates, or null.
    virtual DisplayObject* HitTest(Point local);
    /// Whether its shape covers the point, be it visible and touchable or not.
    virtual bool Covers(Point local) const;
    /// The same for a point of another space, in which the object has that place.
    bool CoversFrom(const Matrix& place, Point outer) const;
    virtual void Draw(Painter& painter) = 0;

    /// Something that is seen has changed. The stage draws again only when somebody said so.
    void Changed();

protected:
    EventDispatcher* NextInLine() const override;
    void ListenersChanged(std::string_view type) override;
    bool isMaskHit(Point local) const;

    /// Gives something that is seen a new value, and asks to be drawn when it was another one.
    template <class T>
    void Change(T& value, const std::type_identity_t<T>& next) {
        if (value == next)
            return;
        value = next;
        Changed();
    }

private:
    friend class Container;
    friend class Stage;

    /// Tells the object and all below it where they are now, and finds those who listen to `event`.
    virtual void SetStage(Stage* stage, std::string_view event, std::vector<Ref<DisplayObject>>& listening);
    Matrix ToAncestor(const DisplayObject* ancestor) const;
    void ChangeShape(double& value, double next);
    void Fit(double& scale, double size, double (DisplayObject::*measure)() const);

    static inline bool isRedrawNeeded_ = true;
    static inline std::vector<Weak<DisplayObject>> frameListeners_;   // whoever listens to FrameEvent, on stage or not

    Container* parent_ = nullptr;
    Stage* stage_ = nullptr;
    double x_ = 0;
    double y_ = 0;
    double scaleX_ = 1;
    double scaleY_ = 1;
    double rotation_ = 0;
    double skewX_ = 0;
    double skewY_ = 0;
    Point pivot_;
    mutable Matrix shape_;   // scale, turn and skew together, made when it is needed
    mutable bool isShapeCurrent_ = true;
    double alpha_ = 1;
    bool isVisible_ = true;
    bool isTouchable_ = true;
    bool isTouchableWhereHidden_ = false;
    bool isMaskInverted_ = false;
    BlendMode blendMode_ = BlendMode::NORMAL;
    double maskThreshold_ = 0.3;
    int maskedCount_ = 0;   // how many objects this one is the mask of
    Ref<DisplayObject> mask_;
    Ref<Filter> filter_;
    Weak<Animator> governingAnimator_;
    std::string name_;
};

}   // namespace Platform
