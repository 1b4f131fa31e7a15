#include "Platform/Display/DisplayObject.h"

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
    const auto exact = [](double value) { return std::abs(value) < 1e-14 ? 0 : value; };
    return {exact(std::cos(radians)), exact(std::sin(radians))};
}

}   // namespace

DisplayObject::DisplayObject() = default;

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

void DisplayObject::SetPosition(Point position) {
    if (position == Point{x_, y_})
        return;
    x_ = position.x;
    y_ = position.y;
    Changed();
}

double DisplayObject::width() const {
    return BoundsThrough(ToParent()).width;
}

double DisplayObject::height() const {
    return BoundsThrough(ToParent()).height;
}

// An upright object is measured at scale 1, which is exact and works from scale 0. A turned one is as wide as both its
// sides make it, so there the present scale grows by as much as the width shall.
void DisplayObject::SetWidth(double width) {
    const double before = scaleX_;
    if (ToParent().isUpright() || scaleX_ == 0)
        SetScaleX(std::copysign(1, scaleX_));
    const double present = this->width();
    SetScaleX(present > 0 ? scaleX_ * width / present : before);
}

void DisplayObject::SetHeight(double height) {
    const double before = scaleY_;
    if (ToParent().isUpright() || scaleY_ == 0)
        SetScaleY(std::copysign(1, scaleY_));
    const double present = this->height();
    SetScaleY(present > 0 ? scaleY_ * height / present : before);
}

void DisplayObject::SetScaleX(double scale) {
    scaleX_ = scale;
    ShapeChanged();
}

void DisplayObject::SetScaleY(double scale) {
    scaleY_ = scale;
    ShapeChanged();
}

void DisplayObject::SetScale(double scale) {
    scaleX_ = scaleY_ = scale;
    ShapeChanged();
}

void DisplayObject::SetRotation(double radians) {
    rotation_ = std::remainder(radians, 2 * PI);
    ShapeChanged();
}

void DisplayObject::SetSkewX(double radians) {
    skewX_ = radians;
    ShapeChanged();
}

void DisplayObject::SetSkewY(double radians) {
    skewY_ = radians;
    ShapeChanged();
}

void DisplayObject::SetPivotX(double x) {
    pivot_.x = x;
    Changed();
}

void DisplayObject::SetPivotY(double y) {
    pivot_.y = y;
    Changed();
}

void DisplayObject::AlignPivot(double horizontal, double vertical) {
    const Rectangle bounds = OwnBounds();
    MovePivotTo({bounds.x + bounds.width * horizontal, bounds.y + bounds.height * vertical});
}

void DisplayObject::MovePivotTo(Point pivot) {
    const Point place = ToParent().Apply(pivot);
    pivot_ = pivot;
    SetPosition(place);
}

void DisplayObject::SetAlpha(double alpha) {
    alpha_ = std::clamp(alpha, 0.0, 1.0);
    Changed();
}

void DisplayObject::SetVisible(bool isVisible) {
    isVisible_ = isVisible;
    Changed();
}

void DisplayObject::SetTouchable(bool isTouchable) {
    isTouchable_ = isTouchable;
}

std::string DisplayObject::ClassName() const {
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
    const Ref keep(*this);
    RemoveFromParent();
    RemoveListeners();
    SetFilter(nullptr);
    SetMask(nullptr);
}

Matrix DisplayObject::ToParent() const {
    if (!isShapeCurrent_) {
        const auto [cosX, sinX] = DirectionOf(rotation_ + skewX_);
        const auto [cosY, sinY] = DirectionOf(rotation_ + skewY_);
        shape_ = {scaleX_ * cosY, scaleX_ * sinY, -scaleY_ * sinX, scaleY_ * cosX};
        isShapeCurrent_ = true;
    }
    const Point pivot = shape_.Apply(pivot_);
    return {shape_.a, shape_.b, shape_.c, shape_.d, x_ - pivot.x, y_ - pivot.y};
}

Matrix DisplayObject::ToAncestor(const DisplayObject* ancestor) const {
    if (this == ancestor)
        return {};
    Matrix matrix = ToParent();
    for (const DisplayObject* above = parent_; above && above != ancestor; above = above->parent_)
        matrix = matrix.Then(above->ToParent());
    return matrix;
}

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
    filter_ = std::move(filter);
    Changed();
}

void DisplayObject::SetBlendMode(BlendMode mode) {
    blendMode_ = mode;
    Changed();
}

DisplayObject* DisplayObject::HitTest(Point local) {
    return isVisible_ && isTouchable_ && isMaskHit(local) && Covers(local) ? this : nullptr;
}

bool DisplayObject::Covers(Point local) const {
    return OwnBounds().Contains(local);
}

bool DisplayObject::isMaskHit(Point local) const {
    if (!mask_)
        return true;
    const Matrix toMask = mask_->parent_ ? ToSpace(mask_.get()) : mask_->ToParent().Inverted();
    return mask_->Covers(toMask.Apply(local)) != isMaskInverted_;
}

void DisplayObject::Changed() {
    // Off the display list only a mask can be seen.
    if (stage_ || root().isMask())
        isRedrawNeeded_ = true;
}

void DisplayObject::ShapeChanged() {
    isShapeCurrent_ = false;
    Changed();
}

EventDispatcher* DisplayObject::NextInLine() const {
    return parent_;
}

void DisplayObject::ListenersChanged(std::string_view type) {
    if (type != FrameEvent::TYPE || !HasListener(type))
        return;   // whoever stopped listening is found out by the next step
    if (std::ranges::none_of(frameListeners_, [&](const auto& known) { return known == this; }))
        frameListeners_.emplace_back(*this);
}

void DisplayObject::SetStage(Stage* stage, std::string_view event, std::vector<Ref<DisplayObject>>& listening) {
    stage_ = stage;
    if (HasListener(event))
        listening.emplace_back(*this);
}

}   // namespace Platform
