#pragma once

#include "Brastel/Animation/Games/Care/Laundry/LaundryLayer.h"
#include "Brastel/Animation/Games/Care/Laundry/LaundryRules.h"
#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"

namespace Brastel {

/// A basket between whose back and front the clothes lie. What would stick out of its sides is cut off.
class LaundryBasket : public Container {
public:
    /// Takes over its two pictures from the layer. The mask is laid over the front or over the back.
    enum class MaskOn { BACK, FRONT };
    LaundryBasket(const LaundryLayer& layer, ClothKind kind, Ref<Texture> mask, MaskOn maskOn);

    const Rectangle& place() const { return place_; }   // of its back, as the layout has it
    const Ref<Image>& front() const { return front_; }
    const Ref<Container>& content() const { return content_; }

    /// A point near its middle, lower by that share of its height.
    Point SomewhereInside(double lower) const;
    /// On the stage, just below the clothes: a hand that points there hides none of them.
    Point HintPoint() const;
    void TakeOutContent(Container& newParent);   // same size and place on the screen
    void PutBackContent();

private:
    Ref<Image> front_;
    Ref<Image> mask_;
    Ref<Container> content_ = Create<Container>();
    Rectangle place_;
};

/// A piece of washing that a finger can carry. Its position is its middle.
class LaundryCloth {
public:
    using Handler = std::function<void(LaundryCloth&)>;
    /// While it is carried it lies on top of `scene`.
    LaundryCloth(Ref<Image> image, Container& scene, Animator& clock, Handler onLift, Handler onDrop);

    const Ref<Image>& image() const { return image_; }
    const std::string& name() const { return image_->name(); }
    Rectangle bounds() const { return image_->StageBounds(); }

    void SetDraggable(bool isDraggable);
    void FallInto(const LaundryBasket& basket, double lower);   // a little askew, until it is lifted
    void GoBack(Container& parent);                             // to where it was lifted
    void StartTweenClotheColor();
    void StopTweenClotheColor();

private:
    void Lift();

    Ref<Image> image_;
    Container& scene_;
    Animator& clock_;
    Point layoutScale_;
    Point start_;
    double startRotation_ = 0;
    Color tint_;
    Ref<Tween> blink_;
    DragDropTracker tracker_;
};

}   // namespace Brastel
