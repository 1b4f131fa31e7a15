/*
 * Keeps children in an ordered list, bottom first, and holds each one's place, parent pointer and
 * stage in step. Adding and removing bring the tree into its new state first, gathering those who
 * listen for stage events on the way, and dispatch afterwards, because a listener may change the
 * tree again. Drawing runs through the list forwards and hit testing backwards, so that what is
 * drawn last is touched first.
 */
#include "Platform/Display/Container.h"

#include "Platform/Display/Image.h"
#include "Platform/Display/Painter.h"

#include <algorithm>
#include <stdexcept>

namespace Platform {

// Children that somebody else keeps live on, so they must not point back here. Whoever gathers in
// `nobody` is not told.
Container::~Container() {
    std::vector<Ref<DisplayObject>> nobody;
    for (const auto& child : children_) {
        child->parent_ = nullptr;
        if (child->stage_)
            child->SetStage(nullptr, {}, nobody);
    }
}

DisplayObject& Container::AddChild(Ref<DisplayObject> child) {
    return AddChild(std::move(child), childCount());
}

DisplayObject& Container::AddChild(Ref<DisplayObject> child, int index) {
    if (!child)
        throw std::invalid_argument("Nothing given to add to a " + ClassName());
    if (child == this || isDescendantOf(*child))
        throw std::invalid_argument("A " + ClassName() + " cannot lie within itself");
    // Already a child: it only changes its depth, and no event goes out.
    if (child->parent_ == this) {
        SetIndexOf(*child, index);
        return *child;
    }
    std::vector<Ref<DisplayObject>> listening;
    child->RemoveFromParent();
    if (child->parent_)
        child->parent_->Detach(*child, listening);   // a listener has put it elsewhere; the latest word counts
    listening.clear();

    // Clamped only now, since leaving the old parent runs listeners that may have changed the
    // count here.
    children_.insert(children_.begin() + std::clamp(index, 0, childCount()), child);
    child->parent_ = this;
    if (stage())
        child->SetStage(stage(), EventType::ADDED_TO_STAGE, listening);
    Changed();

    child->Dispatch(EventType::ADDED, true);
    // An earlier listener may have taken some of them off the stage again; those are passed over.
    for (const auto& object : listening)
        if (object->stage())
            object->Dispatch(EventType::ADDED_TO_STAGE);
    return *child;
}

void Container::AddBelow(Ref<DisplayObject> child, const DisplayObject& neighbour) {
    if (child == &neighbour)
        return;
    // With a, b, c, putting a below c starts from index 2 and ends at 1, which gives b, a, c.
    int index = IndexOf(neighbour);
    if (index < 0)
        index = childCount();
    else if (child && child->parent() == this && IndexOf(*child) < index)
        --index;   // the neighbour moves down when the child leaves its old place
    AddChild(std::move(child), index);
}

void Container::AddAbove(Ref<DisplayObject> child, const DisplayObject& neighbour) {
    // For a stranger IndexOf gives −1 and this finds the bottom child, hence the separate test for
    // it below.
    const DisplayObject* above = ChildAt(IndexOf(neighbour) + 1);
    if (IndexOf(neighbour) < 0 || !above)
        AddChild(std::move(child));
    else
        AddBelow(std::move(child), *above);
}

Ref<Image> Container::AddImage(Ref<Texture> texture, Point position) {
    const Ref<Image> image = Create<Image>(std::move(texture));
    image->SetPosition(position);
    AddChild(image);
    return image;
}

void Container::RemoveChild(DisplayObject& child) {
    if (child.parent_ != this)
        return;
    Line line;   // also keeps the child until everybody has heard
    // Gathered while the child still has its parent, or REMOVED would not reach the containers it
    // leaves.
    AppendLine(&child, line);
    std::vector<Ref<DisplayObject>> listening;
    Detach(child, listening);

    Event removed(std::string(EventType::REMOVED), true);
    Send(removed, line);
    for (const auto& object : listening)
        if (!object->stage())
            object->Dispatch(EventType::REMOVED_FROM_STAGE);
}

void Container::RemoveChild(const Ref<DisplayObject>& child) {
    if (child)
        RemoveChild(*child);
}

// The child must be in the list. Erasing comes last because it may let go of the last Ref to it.
void Container::Detach(DisplayObject& child, std::vector<Ref<DisplayObject>>& listening) {
    Changed();
    if (child.stage_)
        child.SetStage(nullptr, EventType::REMOVED_FROM_STAGE, listening);
    child.parent_ = nullptr;
    children_.erase(children_.begin() + IndexOf(child));
}

void Container::RemoveChildren(int first) {
    // A copy, because listeners may change the children meanwhile. With four children and `first`
    // 1, those at 3, 2 and 1 leave in that order.
    std::vector<Ref<DisplayObject>> leaving(children_.begin() + std::clamp(first, 0, childCount()), children_.end());
    for (; !leaving.empty(); leaving.pop_back())
        RemoveChild(leaving.back());
}

void Container::ReplaceChild(DisplayObject& old, Ref<DisplayObject> replacement) {
    if (old.parent_ != this || replacement == &old)
        return;
    // Replacing b by x turns a, b, c into a, b, x, c and then a, x, c. A null replacement throws
    // here, before the old one goes.
    AddAbove(std::move(replacement), old);
    RemoveChild(old);
}

DisplayObject* Container::ChildAt(int index) const {
    return index >= 0 && index < childCount() ? children_[index].get() : nullptr;
}

DisplayObject* Container::ChildByName(std::string_view name) const {
    const auto found = std::ranges::find_if(children_, [&](const auto& child) { return child->name() == name; });
    return found == children_.end() ? nullptr : found->get();
}

DisplayObject* Container::ChildByPrefix(std::string_view prefix) const {
    const auto found =
        std::ranges::find_if(children_, [&](const auto& child) { return child->name().starts_with(prefix); });
    return found == children_.end() ? nullptr : found->get();
}

int Container::IndexOf(const DisplayObject& child) const {
    // From the top, where most of the coming and going is.
    const auto found = std::find(children_.rbegin(), children_.rend(), &child);
    return int(children_.rend() - found) - 1;
}

void Container::SetIndexOf(DisplayObject& child, int index) {
    const int before = IndexOf(child);
    if (before < 0)
        return;
    const int after = std::clamp(index, 0, childCount() - 1);
    // Only the children between both places shift: in a, b, c, d, moving a to 2 gives b, c, a, d,
    // and moving d to 1 gives a, d, b, c.
    const auto first = children_.begin();
    if (before < after)
        std::rotate(first + before, first + before + 1, first + after + 1);
    else
        std::rotate(first + after, first + before, first + before + 1);
    Changed();
}

bool Container::Contains(const DisplayObject& object) const {
    return &object == this || object.isDescendantOf(*this);
}

DisplayObject* Container::FindByClass(std::string_view fragment) {
    for (const auto& child : children_) {
        if (child->ClassName().find(fragment) != std::string::npos)
            return child.get();
        if (auto* container = dynamic_cast<Container*>(child.get()))
            if (DisplayObject* found = container->FindByClass(fragment))
                return found;
    }
    return nullptr;
}

// Each child measures itself directly in the target space, as boxing an already turned box would
// come out too large. Without children the result is an empty rectangle at the container's origin.
Rectangle Container::BoundsThrough(const Matrix& matrix) const {
    const Point origin = matrix.Apply(Point{});
    Rectangle bounds{origin.x, origin.y, 0, 0};
    for (const auto& child : children_)
        bounds = bounds.Union(child->BoundsThrough(child->ToParent().Then(matrix)));
    return bounds;
}

DisplayObject* Container::HitTest(Point local) {
    if (!visible() || !touchable() || !isMaskHit(local))
        return nullptr;
    for (auto child = children_.rbegin(); child != children_.rend(); ++child) {
        const Matrix matrix = (*child)->ToParent();
        // A child scaled to nothing has no inverse and cannot be touched.
        if (matrix.isFlat())
            continue;
        if (DisplayObject* hit = (*child)->HitTest(matrix.Inverted().Apply(local)))
            return hit;
    }
    return nullptr;
}

bool Container::Covers(Point local) const {
    return std::ranges::any_of(children_,
                               [&](const auto& child) { return child->CoversFrom(child->ToParent(), local); });
}

void Container::Draw(Painter& painter) {
    for (const auto& child : children_)
        painter.DrawObject(*child);
}

void Container::Dispose() {
    // Leaving the parent may let go of the last Ref.
    const Ref keep(*this);
    RemoveFromParent();
    // Runs over a copy, since each child takes itself out of `children_` as it is disposed.
    for (const auto children = children_; const auto& child : children)
        child->Dispose();
    DisplayObject::Dispose();
}

// The container comes before its children, so listeners are gathered, and later told, from the
// outside in.
void Container::SetStage(Stage* stage, std::string_view event, std::vector<Ref<DisplayObject>>& listening) {
    DisplayObject::SetStage(stage, event, listening);
    for (const auto& child : children_)
        child->SetStage(stage, event, listening);
}

}   // namespace Platform
