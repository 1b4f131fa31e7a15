#pragma once

#include "Brastel/SceneInfra/Trackers/DragDropTracker.h"
#include "Platform/Display/Container.h"

#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <vector>

namespace Brastel {

/// How a ribbon of images looks and whom it tells.
struct ImagesSliderSelectorInfo {
    std::uint32_t numImagesToShow = 0;   // at once
    std::uint32_t numImagesTotal = 0;
    double verticalMarginPrecentage = 0.05;   // of the ribbon
    double horizontalMarginPrecentage = 0.05;
    double ribbonX = 0;   // on the stage
    double ribbonY = 0;
    double ribbonWidth = 0;
    double ribbonHeight = 0;
    bool isSlideEnabled = false;                         // swipes show the images that do not fit
    bool useSharedScale = false;                         // large things stay larger than small ones
    bool useFingerRelativePositionOnDragStart = false;   // else the image stands on the fingertip
    std::function<void(DisplayObject&)> onStartDrag;
    std::function<bool(DisplayObject&)> onStopDrag;   // true: taken. Else it goes back to its place
    std::function<void(DisplayObject&)> onObjMove;
    std::function<void()> onEmptySelector;
    double bannerHeight = 0;   // of the ad at the bottom; images stay above it
};

/// One image of a ribbon: how large it was, and where it belongs.
struct SliderImageInfo {
    double origScaleX;
    double origScaleY;
    double silderScaleX;
    double silderScaleY;
    double xInSlider;
    double yInSlider;
    DragDropTracker* tracker;
    std::uint32_t indexInSlider;
};

/// A ribbon of images to be dragged to where they belong, one at a time. A taken one leaves its place to another that
/// still waits.
///
///     ribbon_ = std::make_unique<ImagesSliderSelector>(info);
///     ribbon_->AssignImages(toys, stage);
///     ribbon_->StartTracking();
///     …
///     ribbon_->StopTracking();
///     ribbon_->RemoveImages();
class ImagesSliderSelector : public Counted {
public:
    explicit ImagesSliderSelector(ImagesSliderSelectorInfo info);

    /// At most `numImagesTotal` of them. The ribbon goes on top of the parent, which lies at the stage's origin.
    void AssignImages(const std::vector<Ref<DisplayObject>>& images, Container& parent);
    void StartTracking();
    void StopTracking();
    void RemoveImages();

    const ImagesSliderSelectorInfo& selectorInfo() const { return info_; }
    Rectangle ImageRect(std::uint32_t slot) const { return slots_.at(slot); }   // within the ribbon

private:
    struct Swipe {
        double startX;
        double lastX;
        bool hasMoved = false;
    };
    bool isPaged() const { return info_.isSlideEnabled && info_.numImagesToShow < info_.numImagesTotal; }
    void LayOutSlots();
    void Fit(DisplayObject& image, std::uint32_t slot, double factor);
    double FactorFor(const DisplayObject& image) const;

    void PickUp(DisplayObject& image, const Touch& touch);
    void Move(DisplayObject& image);
    void Drop(DisplayObject& image);
    void PutBack(DisplayObject& image);
    void TakeOut(DisplayObject& image);
    void Refill(std::uint32_t slot);
    void MoveInto(std::uint32_t slot, std::uint32_t from);

    void RibbonTouched(TouchEvent& event);
    void FollowSwipe(TouchEvent& event);
    void TurnPage(double movement);
    void EndSwipe();   // the ribbon slides to its page

    ImagesSliderSelectorInfo info_;
    double edge_ = 0;   // from the ribbon's inner edge to the first slot of a page
    std::vector<Rectangle> slots_;
    std::vector<std::unique_ptr<DragDropTracker>> trackers_;
    std::vector<Ref<DisplayObject>> images_;   // by slot
    std::map<const DisplayObject*, SliderImageInfo> imageInfos_;
    int imagesLeft_ = 0;
    int firstShown_ = 0;   // paged: a slot
    int lowest_ = 0;       // slots that still have images
    int highest_ = -1;
    std::optional<Swipe> swipe_;
    int draggingFinger_ = NO_FINGER;   // its touch turns no page
    static constexpr int NO_FINGER = -1;

    Ref<Container> container_ = Create<Container>();
    Ref<Container> ribbon_ = Create<Container>();
    Ref<Container> layer_ = Create<Container>();   // of the images; slides
    Listener<TouchEvent> touches_{[this](TouchEvent& event) { RibbonTouched(event); }};
};

}   // namespace Brastel
