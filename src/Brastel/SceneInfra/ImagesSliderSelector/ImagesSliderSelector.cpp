/*
 * Images are scaled into a row of equal slots, dragged out one by one, and either taken by the
 * owner or put back. A taken image's slot is refilled from those still waiting. With paging,
 * swipes slide layer_, which holds the images, inside ribbon_, which stands in container_. images_
 * (by slot) and imageInfos_ (by image) describe the same images and must change together.
 * AssignImages comes before StartTracking, and StopTracking before RemoveImages.
 */
#include "Brastel/SceneInfra/ImagesSliderSelector/ImagesSliderSelector.h"

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Quad.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace Brastel {
namespace {

// In widths of a slot
constexpr double GAP = 0.15;
constexpr double SHOWN_OF_NEXT_PAGE = 0.35;

constexpr double SLIDE_SECONDS = 1.2;    // for the width of the ribbon
constexpr double SHORTEST_SLIDE = 1.4;   // in tap tolerances

}   // namespace

ImagesSliderSelector::ImagesSliderSelector(ImagesSliderSelectorInfo info) : info_(std::move(info)) {
    LayOutSlots();
    // One tracker for each slot to begin with; later a tracker stays with its image, even when
    // that changes slots.
    for (std::uint32_t slot = 0; slot < info_.numImagesTotal; ++slot)
        trackers_.push_back(std::make_unique<DragDropTracker>(
            [this](DisplayObject& image, DragDropTracker&, const Touch* touch) { PickUp(image, *touch); },
            [this](DisplayObject& image) { Drop(image); }, [this](DisplayObject& image) { Move(image); }));
}

// The width is shared among the shown slots, the gaps around them and, when paged, a strip of the
// neighbouring page at both ends. A ribbon 1000 wide with margins of 0.05 and 3 shown gives 900 /
// (3 + 4 * 0.15 + 2 * 0.35) = 209.3 per slot, and edge_ is 0.5 * 209.3 = 104.65. Left edges are
// cut to whole numbers.
void ImagesSliderSelector::LayOutSlots() {
    const double corner = isPaged() ? SHOWN_OF_NEXT_PAGE : 0;
    const double shown = info_.numImagesToShow;
    const double width =
        info_.ribbonWidth * (1 - 2 * info_.horizontalMarginPrecentage) / (shown + (shown + 1) * GAP + 2 * corner);
    const double height = info_.ribbonHeight * (1 - 2 * info_.verticalMarginPrecentage);
    edge_ = (corner + GAP) * width;
    for (std::uint32_t slot = 0; slot < info_.numImagesTotal; ++slot)
        slots_.push_back({std::trunc(std::trunc(edge_) + slot * (1 + GAP) * width), 0, width, height});
}

void ImagesSliderSelector::AssignImages(const std::vector<Ref<DisplayObject>>& images, Container& parent) {
    RemoveImages();
    images_ = images;
    imagesLeft_ = int(images.size());
    lowest_ = 0;
    highest_ = imagesLeft_ - 1;
    firstShown_ = 0;

    // Infinity lets the first image set the value. The smallest factor fits even the largest
    // image: 0.5 and 0.8 give 0.5 for both.
    double sharedFactor = std::numeric_limits<double>::infinity();
    for (const Ref<DisplayObject>& image : images)
        sharedFactor = std::min(sharedFactor, FactorFor(*image));
    for (std::uint32_t slot = 0; slot < images.size(); ++slot)
        Fit(*images[slot], slot, info_.useSharedScale ? sharedFactor : FactorFor(*images[slot]));

    if (isPaged()) {
        const auto backing = Create<Quad>(info_.ribbonWidth, info_.ribbonHeight, BLACK);
        backing->SetPosition({info_.ribbonX, info_.ribbonY});
        backing->SetAlpha(0);   // and takes the touches between the images
        container_->AddChild(backing);
    }
    ribbon_->SetPosition({info_.ribbonX + info_.horizontalMarginPrecentage * info_.ribbonWidth,
                          info_.ribbonY + info_.verticalMarginPrecentage * info_.ribbonHeight});
    ribbon_->AddChild(layer_);
    container_->AddChild(ribbon_);
    parent.AddChild(container_);
}

// The smaller ratio keeps the image whole and undistorted: 400 x 200 in a slot of 200 x 150 gives
// min(0.5, 0.75), so 200 x 100. The first slot speaks for the rest, as they are equal in size.
double ImagesSliderSelector::FactorFor(const DisplayObject& image) const {
    const Rectangle& slot = slots_.front();
    return std::min(slot.width / image.width(), slot.height / image.height());
}

void ImagesSliderSelector::Fit(DisplayObject& image, std::uint32_t slot, double factor) {
    // The factor applies on top of the scale the image came with. Its place is filled in below,
    // because centring depends on the new size.
    SliderImageInfo info{image.scaleX(),
                         image.scaleY(),
                         image.scaleX() * factor,
                         image.scaleY() * factor,
                         0,
                         0,
                         trackers_.at(slot).get(),
                         slot};
    image.SetScaleX(info.silderScaleX);
    image.SetScaleY(info.silderScaleY);
    Utils::CenterAt(image, slots_[slot].center());
    info.xInSlider = image.x();
    info.yInSlider = image.y();
    imageInfos_[&image] = info;
    // Without pages, the images beyond those shown wait outside the display until MoveInto adds
    // them.
    if (isPaged() || slot < info_.numImagesToShow)
        layer_->AddChild(Ref(image));
}

void ImagesSliderSelector::StartTracking() {
    if (isPaged())
        touches_.Listen(*container_);
    // Waiting images are tracked from the start too, so MoveInto need not do it. Null marks a slot
    // whose image is gone.
    for (const Ref<DisplayObject>& image : images_)
        if (image)
            imageInfos_.at(image.get()).tracker->StartTracking(image);
}

void ImagesSliderSelector::StopTracking() {
    touches_.StopListening();
    swipe_.reset();
    for (const auto& tracker : trackers_)
        tracker->StopTracking();
}

void ImagesSliderSelector::RemoveImages() {
    // A slide still running would move the layer away again after it is set back to 0.
    CentralAnimator().RemoveTweensOf(*layer_);
    container_->RemoveChildren();
    container_->RemoveFromParent();
    layer_->RemoveChildren();
    layer_->SetPosition({0, 0});
    images_.clear();
    imageInfos_.clear();
}

// ---- one image on its way ----

void ImagesSliderSelector::PickUp(DisplayObject& image, const Touch& touch) {
    const Ref<DisplayObject> picked(image);
    draggingFinger_ = touch.id;
    const SliderImageInfo& info = imageInfos_.at(&image);
    const Point finger = touch.PositionIn(*layer_);
    // Taken in the image's own coordinates before it grows, so the same spot can be put back under
    // the finger. With scale 0.5 at x = 100, part 40 lies at 120; at scale 1 it would lie at 140,
    // so the image moves by -20.
    const Point touchedPart = touch.PositionIn(image);
    image.SetScaleX(info.origScaleX);
    image.SetScaleY(info.origScaleY);
    if (info_.useFingerRelativePositionOnDragStart)
        image.SetPosition(image.position() + finger - image.ToParent().Apply(touchedPart));
    else
        Utils::CenterAt(image, finger - Point{0, image.height() / 2});   // the finger does not hide it
    container_->parent()->BringToFront(*container_);
    layer_->BringToFront(image);
    // Called through a copy, which lives on even if the handler destroys this selector.
    if (const auto tell = info_.onStartDrag)
        tell(image);
}

void ImagesSliderSelector::Move(DisplayObject& image) {
    const double line = Application::instance().stage().height() - info_.bannerHeight;
    // Only the part below the line is taken back: with a stage of 1280 and a banner of 100, a
    // lower edge at 1200 lifts the image by 20.
    image.SetY(image.y() - std::max(0.0, image.StageBounds().bottom() - line));
    if (const auto tell = info_.onObjMove)
        tell(image);
}

void ImagesSliderSelector::Drop(DisplayObject& image) {
    const Ref<DisplayObject> dropped(image);
    // The handler may destroy the selector or remove its images, so both are checked before a
    // member is used again. Without a handler the image goes back.
    const Weak<ImagesSliderSelector> self(*this);
    const auto ask = info_.onStopDrag;
    const bool isTaken = ask && ask(image);
    if (!self || !imageInfos_.contains(&image))
        return;   // whoever was asked has put the ribbon away
    isTaken ? TakeOut(image) : PutBack(image);
}

void ImagesSliderSelector::PutBack(DisplayObject& image) {
    const SliderImageInfo& info = imageInfos_.at(&image);
    image.SetScaleX(info.silderScaleX);
    image.SetScaleY(info.silderScaleY);
    // The place is relative to the layer, so it holds even if the page has turned meanwhile.
    image.SetPosition({info.xInSlider, info.yInSlider});
}

void ImagesSliderSelector::TakeOut(DisplayObject& image) {
    // A copy, because the entry is erased below and its slot is still needed for Refill.
    const SliderImageInfo info = imageInfos_.at(&image);
    info.tracker->StopTracking();
    layer_->RemoveChild(image);
    imageInfos_.erase(&image);
    images_[info.indexInSlider] = nullptr;
    --imagesLeft_;
    Refill(info.indexInSlider);
    if (imagesLeft_ > 0)
        return;
    // The owner hears last, when the books are in order, since it may put the ribbon away in this
    // call.
    if (const auto tell = info_.onEmptySelector)
        tell();
}

/// The last one that waits moves in, so that those in sight stay where the child has seen them.
void ImagesSliderSelector::Refill(std::uint32_t slot) {
    const int shown = int(info_.numImagesToShow);
    if (!isPaged()) {
        // The count has already dropped, so it is the slot of the last one waiting: of 5 images
        // with 3 shown, taking slot 1 leaves 4, and slot 4 moves into 1.
        if (imagesLeft_ >= shown)
            MoveInto(slot, std::uint32_t(imagesLeft_));
    } else if (highest_ - lowest_ >= shown) {
        // The replacement comes from the end that is out of sight. With slots 0 to 6 and 3 shown,
        // page 0 takes from slot 6, while the page starting at 4 takes from slot 0. The range
        // shrinks by one either way.
        const bool isLastPage = firstShown_ + shown > highest_;
        MoveInto(slot, std::uint32_t(isLastPage ? lowest_++ : highest_--));
    }
}

void ImagesSliderSelector::MoveInto(std::uint32_t slot, std::uint32_t from) {
    // The taken image may itself have been the one at that end; the range has shrunk already and
    // nothing needs to move.
    if (slot == from || !images_.at(from))
        return;
    const Ref<DisplayObject> image = std::exchange(images_[from], nullptr);
    images_[slot] = image;
    SliderImageInfo& info = imageInfos_.at(image.get());
    // Moving by the distance between slots keeps the image's offset within its slot, so it stays
    // centred.
    const double distance = slots_[slot].x - slots_[from].x;
    info.indexInSlider = slot;
    info.xInSlider += distance;
    image->SetX(image->x() + distance);
    layer_->AddChild(image);
}

// ---- pages ----

void ImagesSliderSelector::RibbonTouched(TouchEvent& event) {
    // Must run before the finger is forgotten, or the end of a drag would count as a touch of the
    // ribbon.
    FollowSwipe(event);
    const Touch* const dragging = event.TouchWithId(draggingFinger_);
    if (!dragging || dragging->phase == TouchPhase::ENDED)
        draggingFinger_ = NO_FINGER;   // the next one may bear its number: a mouse always does
}

void ImagesSliderSelector::FollowSwipe(TouchEvent& event) {
    if (highest_ - lowest_ < int(info_.numImagesToShow))
        return touches_.StopListening();   // all that are left are in sight
    const std::vector<Touch> touches = event.TouchesOn(*container_);
    const auto touch = std::ranges::find_if(touches, [&](const Touch& finger) { return finger.id != draggingFinger_; });
    if (touch == touches.end()) {
        // If only the dragging finger is left, the swipe stays as it is; with no touch at all it
        // ends.
        if (touches.empty())
            EndSwipe();
        return;
    }
    const Rectangle area{info_.ribbonX, info_.ribbonY, info_.ribbonWidth, info_.ribbonHeight};
    if (!area.Contains(touch->position))
        return EndSwipe();

    const double x = touch->position.x;
    if (touch->phase == TouchPhase::BEGAN) {
        swipe_ = Swipe{x, x};
    } else if (touch->phase == TouchPhase::MOVED && swipe_) {
        // Once far enough, it stays a swipe even if the finger returns. lastX still equals startX
        // then, so the first step makes up the whole distance.
        swipe_->hasMoved |= std::abs(x - swipe_->startX) >= SHORTEST_SLIDE * ButtonClickTracker::TAP_TOLERANCE();
        if (!swipe_->hasMoved)
            return;
        CentralAnimator().RemoveTweensOf(*layer_);
        layer_->SetX(layer_->x() + x - swipe_->lastX);
        swipe_->lastX = x;
        event.StopPropagation();
    } else if (touch->phase == TouchPhase::ENDED && swipe_) {
        if (swipe_->hasMoved) {
            TurnPage(x - swipe_->startX);
            event.StopPropagation();
        }
        EndSwipe();
    }
}

// Moving right goes back, moving left goes on. With slots 0 to 6 and 3 shown, the pages start at
// 0, 3 and min(6, 4) = 4; going back from there gives 1, then 0.
void ImagesSliderSelector::TurnPage(double movement) {
    const int shown = int(info_.numImagesToShow);
    if (movement >= 0)
        firstShown_ = std::max(firstShown_ - shown, lowest_);
    else if (firstShown_ + shown <= highest_)
        firstShown_ = std::min(firstShown_ + shown, highest_ - shown + 1);   // the last page is always full
}

void ImagesSliderSelector::EndSwipe() {
    swipe_.reset();
    // Brings the page's first slot to edge_: with 104.65 and slot 3 at 826, the target is -721.35.
    // Time grows with distance, here 1.2 * 721.35 / 1000 = 0.87 seconds.
    const double target = edge_ - slots_.at(std::size_t(firstShown_)).x;
    Animator& animator = CentralAnimator();
    animator.RemoveTweensOf(*layer_);
    animator.Animate(*layer_, SLIDE_SECONDS * std::abs(layer_->x() - target) / info_.ribbonWidth).X(target);
}

}   // namespace Brastel
