/*
 * Places an object in its parent and answers where it is, how large it is and whether a point
 * touches it. Setters of what is seen pass through Change, which asks for a redraw only when the
 * value differs; scale, rotation and skew go through ChangeShape, which also marks the cached
 * `shape_` as stale. ToParent rebuilds that cache on demand, and bounds, conversions between
 * spaces and hit tests are all built on its matrix. Stage changes come from the containers through
 * SetStage.
 */
#include "Platform/Display/DisplayObject.h"

#include "Platform/Animation/Animator.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Filter.h"

#include <cxxabi.h>

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <memory>
#include <typeinfo>

namespace Platform {

namespace {

struct Direction {
    double cosine;
    double sine;
};

// Quarter and half turns come out exactly, so that upright things stay upright.
Direction DirectionOf(double radians) {
    // In doubles the cosine of a quarter turn is about 6e-17, which becomes 0 here.
    const auto exact = [](double value) { return std::abs(value) < 1e-14 ? 0 : value; };
    return {exact(std::cos(radians)), exact(std::sin(radians))};
}

}   // namespace

DisplayObject::DisplayObject() = default;

// The mask may outlive this object and must not go on counting it, or isMask would stay true.
DisplayObject::~DisplayObject() {
    if (mask_)
        --mask_->maskedCount_;
}

void DisplayObject::SetX(double x) {
    SetPosition({x, y_});
}

void DisplayObject::SetY(double y) {
    SetPosition({x_, y});
}

// The cached shape stays valid, because ToParent adds the position afterwards.
void DisplayObject::SetPosition(Point position) {
    Change(x_, position.x);
    Change(y_, position.y);
}

// Measured anew at each call, in the parent's space: a 100 by 50 rectangle after a quarter turn is
// 50 wide.
double DisplayObject::width() const {
    return BoundsThrough(ToParent()).width;
}

double DisplayObject::height() const {
    return BoundsThrough(ToParent()).height;
}

void DisplayObject::SetWidth(double width) {
    Fit(scaleX_, width, &DisplayObject::width);
}

void DisplayObject::SetHeight(double height) {
    Fit(scaleY_, height, &DisplayObject::height);
}

// An upright object is measured at scale 1, which is exact and works from scale 0. A turned one is as wide as both its
// sides make it, so there the present scale grows by as much as the size shall.
void DisplayObject::Fit(double& scale, double size, double (DisplayObject::*measure)() const) {
    const double before = scale;
    // Upright, 50 wide at scale 2 and asked for 200: measured at scale 1, the new scale is 1 * 200
    // / 50 = 4. Turned, 80 wide at scale 2 and asked for 120: 2 * 120 / 80 = 3. The sign is kept,
    // so a mirrored object stays mirrored.
    if (ToParent().isUpright() || scale == 0)
        scale = std::copysign(1, scale);
    isShapeCurrent_ = false;
    const double present = (this->*measure)();
    // Without any extent no scale can fit, so the old one stays.
    const double fitting = present > 0 ? scale * size / present : before;
    // The old scale returns first, so that ChangeShape compares with the real value. The cache was
    // made with the trial scale and is stale even if the scale ends up unchanged.
    scale = before;
    isShapeCurrent_ = false;
    ChangeShape(scale, fitting);
}

void DisplayObject::SetScaleX(double scale) {
    ChangeShape(scaleX_, scale);
}

void DisplayObject::SetScaleY(double scale) {
    ChangeShape(scaleY_, scale);
}

void DisplayObject::SetScale(double scale) {
    SetScaleX(scale);
    SetScaleY(scale);
}

void DisplayObject::SetRotation(double radians) {
    // Folds the angle into −π … π: three quarter turns become −π/2.
    ChangeShape(rotation_, std::remainder(radians, 2 * PI));
}

void DisplayObject::SetSkewX(double radians) {
    ChangeShape(skewX_, radians);
}

void DisplayObject::SetSkewY(double radians) {
    ChangeShape(skewY_, radians);
}

void DisplayObject::SetPivotX(double x) {
    Change(pivot_.x, x);
}

void DisplayObject::SetPivotY(double y) {
    Change(pivot_.y, y);
}

void DisplayObject::AlignPivot(double horizontal, double vertical) {
    const Rectangle bounds = OwnBounds();
    MovePivotTo({bounds.x + bounds.width * horizontal, bounds.y + bounds.height * vertical});
}

// The new pivot's present place in the parent becomes the position, so nothing moves. At scale 2,
// x 100 and pivot 0, a pivot of 25 lies at 150; x becomes 150, and the own origin stays at 150 − 2
// * 25 = 100.
void DisplayObject::MovePivotTo(Point pivot) {
    const Point place = ToParent().Apply(pivot);
    pivot_ = pivot;
    SetPosition(place);
}

void DisplayObject::SetAlpha(double alpha) {
    Change(alpha_, std::clamp(alpha, 0.0, 1.0));
}

void DisplayObject::SetVisible(bool isVisible) {
    Change(isVisible_, isVisible);
}

void DisplayObject::SetTouchable(bool isTouchable) {
    isTouchable_ = isTouchable;
}

std::string DisplayObject::ClassName() const {
    // The demangled name is allocated with malloc, hence std::free. When demangling fails it is
    // null, and the raw name serves instead.
    const std::unique_ptr<char, void (*)(void*)> demangled(
        abi::__cxa_demangle(typeid(*this).name(), nullptr, nullptr, nullptr), std::free);
    const std::string name = demangled ? demangled.get() : typeid(*this).name();
    const std::size_t space = name.rfind("::");
    return space == std::string::npos ? name : name.substr(space + 2);
}

DisplayObject& DisplayObject::root() {
    DisplayObject* top = this;
    while (top->parent_)
        top = top->parent_;
    return *top;
}

// Starts at the parent, so an object is not its own descendant.
bool DisplayObject::isDescendantOf(const DisplayObject& ancestor) const {
    const DisplayObject* above = parent_;
    while (above && above != &ancestor)
        above = above->parent_;
    return above != nullptr;
}

void DisplayObject::RemoveFromParent() {
    if (parent_)
        parent_->RemoveChild(*this);
}

void DisplayObject::Dispose() {
    // The parent may hold the last Ref. Listeners go only after the removal, so the object's own
    // ones still hear of it.
    const Ref keep(*this);
    RemoveFromParent();
    RemoveListeners();
    SetFilter(nullptr);
    SetMask(nullptr);
}

void DisplayObject::SetGoverningAnimator(Animator* animator) {
    governingAnimator_ = animator ? Weak<Animator>(*animator) : nullptr;
}

Animator* DisplayObject::governingAnimator() const {
    const DisplayObject* governed = this;
    while (governed->parent_ && !governed->governingAnimator_)
        governed = governed->parent_;
    return governed->governingAnimator_.get();
}

Matrix DisplayObject::ToParent() const {
    if (!isShapeCurrent_) {
        // Skew turns each axis by itself: skewY the x axis, skewX the y axis. When both are equal,
        // one direction serves for both.
        const Direction right = DirectionOf(rotation_ + skewY_);
        const Direction down = skewX_ == skewY_ ? right : DirectionOf(rotation_ + skewX_);
        shape_ = {scaleX_ * right.cosine, scaleX_ * right.sine, -scaleY_ * down.sine, scaleY_ * down.cosine};
        isShapeCurrent_ = true;
    }
    // Shifts the shape so that the pivot lands on (x, y): with scale 2, pivot 10 and x 100 the
    // shift is 80, and 80 + 2 * 10 = 100.
    const Point pivot = shape_.Apply(pivot_);
    return {shape_.a, shape_.b, shape_.c, shape_.d, x_ - pivot.x, y_ - pivot.y};
}

// The ancestor's own placement is left out. With null the climb goes on through the root.
Matrix DisplayObject::ToAncestor(const DisplayObject* ancestor) const {
    if (this == ancestor)
        return {};
    Matrix matrix = ToParent();
    for (const DisplayObject* above = parent_; above && above != ancestor; above = above->parent_)
        matrix = matrix.Then(above->ToParent());
    return matrix;
}

// Goes up to the nearest common container, then down into `space` by the inverse of that one's way
// up. If `space` is itself the common one, no inverse is needed.
Matrix DisplayObject::ToSpace(const DisplayObject* space) const {
    const DisplayObject* common = space;   // the nearest container around both
    while (common && common != this && !isDescendantOf(*common))
        common = common->parent_;
    const Matrix up = ToAncestor(common);
    return space == common ? up : up.Then(space->ToAncestor(common).Inverted());
}

Point DisplayObject::LocalToStage(Point point) const {
    return ToSpace(nullptr).Apply(point);
}

Point DisplayObject::StageToLocal(Point point) const {
    return ToSpace(nullptr).Inverted().Apply(point);
}

Rectangle DisplayObject::Bounds(const DisplayObject* space) const {
    return BoundsThrough(ToSpace(space));
}

void DisplayObject::SetMask(Ref<DisplayObject> mask, bool isInverted, double threshold) {
    // The old mask is released before the new one is counted, so setting the same mask again
    // leaves its count as it was.
    if (mask_)
        --mask_->maskedCount_;
    mask_ = std::move(mask);
    if (mask_)
        ++mask_->maskedCount_;
    isMaskInverted_ = isInverted;
    maskThreshold_ = threshold;
    Changed();
}

void DisplayObject::SetFilter(Ref<Filter> filter) {
    Change(filter_, filter);
}

void DisplayObject::SetBlendMode(BlendMode mode) {
    Change(blendMode_, mode);
}

DisplayObject* DisplayObject::HitTest(Point local) {
    return isVisible_ && isTouchable_ && isMaskHit(local) && Covers(local) ? this : nullptr;
}

bool DisplayObject::Covers(Point local) const {
    return OwnBounds().Contains(local);
}

bool DisplayObject::CoversFrom(const Matrix& place, Point outer) const {
    return !place.isFlat() && Covers(place.Inverted().Apply(outer));
}

bool DisplayObject::isMaskHit(Point local) const {
    if (!mask_ || isTouchableWhereHidden_)
        return true;
    // A mask without a parent lies in this object's own space, so its ToParent already leads here.
    const Matrix place = mask_->parent_ ? mask_->ToSpace(this) : mask_->ToParent();
    return mask_->CoversFrom(place, local) != isMaskInverted_;
}

// The flag is shared by all objects: one change asks for the whole picture.
void DisplayObject::Changed() {
    // Off the display list only a mask can be seen.
    if (stage_ || root().isMask())
        isRedrawNeeded_ = true;
}

void DisplayObject::ChangeShape(double& value, double next) {
    if (value != next)
        isShapeCurrent_ = false;
    Change(value, next);
}

EventDispatcher* DisplayObject::NextInLine() const {
    return parent_;
}

void DisplayObject::ListenersChanged(std::string_view type) {
    if (type != FrameEvent::TYPE || !HasListener(type))
        return;   // whoever stopped listening is found out by the next step
    // Listed once, however many listeners it has; the entry is weak and does not keep the object
    // alive.
    if (std::ranges::none_of(frameListeners_, [&](const auto& known) { return known == this; }))
        frameListeners_.emplace_back(*this);
}

void DisplayObject::SetStage(Stage* stage, std::string_view event, std::vector<Ref<DisplayObject>>& listening) {
    stage_ = stage;
    // Only gathered here, as a Ref that keeps it alive; the caller dispatches once the whole
    // subtree knows its stage.
    if (HasListener(event))
        listening.emplace_back(*this);
}

}   // namespace Platform
