#pragma once

#include "Platform/Display/DisplayObject.h"

#include <vector>

namespace Platform {

class Image;
class Texture;

/// Holds other display objects, the first one at the bottom.
///
///     board->AddChild(card);            // on top; a child that is already there moves to the top
///     board->AddChild(shadow, 0);       // at the very bottom
///     board->AddImage(atlas.Find("leaf"), {120, 80});
class Container : public DisplayObject {
public:
    ~Container() override;

    DisplayObject& AddChild(Ref<DisplayObject> child);
    DisplayObject& AddChild(Ref<DisplayObject> child, int index);              // beyond the last: on top
    void AddBelow(Ref<DisplayObject> child, const DisplayObject& neighbour);   // no child of ours: on top
    void AddAbove(Ref<DisplayObject> child, const DisplayObject& neighbour);
    Ref<Image> AddImage(Ref<Texture> texture, Point position);

    /// Not its child: nothing happens. Give the object itself, or keep a Ref, if it must live on.
    void RemoveChild(DisplayObject& child);
    void RemoveChild(const Ref<DisplayObject>& child);
    void RemoveChildren(int first = 0);                                      // that one and all above it
    void ReplaceChild(DisplayObject& old, Ref<DisplayObject> replacement);   // at the same depth

    int childCount() const { return int(children_.size()); }
    const std::vector<Ref<DisplayObject>>& children() const { return children_; }
    DisplayObject* ChildAt(int index) const;   // null when there is none
    DisplayObject* ChildByName(std::string_view name) const;
    DisplayObject* ChildByPrefix(std::string_view prefix) const;
    int IndexOf(const DisplayObject& child) const;   // −1 when it is not a child
    void SetIndexOf(DisplayObject& child, int index);
    void BringToFront(DisplayObject& child) { SetIndexOf(child, childCount() - 1); }
    bool Contains(const DisplayObject& object) const;   // at any depth, itself included

    /// The first object below it, depth first, whose class name contains the fragment.
    DisplayObject* FindByClass(std::string_view fragment);

    /// The container's own picture of its size may differ from its children's, see Bounds.
    Rectangle BoundsThrough(const Matrix& matrix) const override;
    DisplayObject* HitTest(Point local) override;
    bool Covers(Point local) const override;
    void Draw(Painter& painter) override;
    void Dispose() override;

private:
    void SetStage(Stage* stage, std::string_view event, std::vector<Ref<DisplayObject>>& listening) override;
    void Detach(DisplayObject& child, std::vector<Ref<DisplayObject>>& listening);

    std::vector<Ref<DisplayObject>> children_;
};

}   // namespace Platform
