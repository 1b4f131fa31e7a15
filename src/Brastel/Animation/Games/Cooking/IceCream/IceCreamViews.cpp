/*
 * Draws what the ice-cream shop adds to the table: the pictured wish, the ice cream as it is built
 * and eaten, and a pointing finger. Wish and ice cream both go through the order from its first
 * element, so one index names the same element in each. Animations run on the visit's animator,
 * and the endless ones go on until their tweens are removed.
 */
#include "Brastel/Animation/Games/Cooking/IceCream/IceCreamViews.h"

#include "Brastel/Utils/Utils.h"
#include "Platform/Display/Filter.h"

namespace Brastel {
namespace {

constexpr double WISH_DELAY_SECONDS = 0.4;
constexpr double WISH_GROWING_SECONDS = 0.3;
constexpr double WISH_PALING_SECONDS = 1;
constexpr double WISH_BRIGHTENING_SECONDS = 0.5;
constexpr double UNSERVED_ALPHA = 0.2;
constexpr double SCOOP_FALL_SECONDS = 0.3;
constexpr double SQUASH_SECONDS = 0.15;
constexpr double SQUASHED_HEIGHT = 0.85;
constexpr double FINGER_SCALE = 0.7;
constexpr double GLOW_WIDTH = 5;   // design units

void PulseGlow(Visit& visit, DisplayObject& object) {
    object.SetFilter(Create<GlowFilter>(BLACK, 0.5, GLOW_WIDTH * visit.scale()));
    visit.animator().Animate(object, 0.45).GlowAlpha(1).Repeat(Tween::ENDLESS).Reverse().PauseBetweenRuns(0.2);
}

}   // namespace

// ---- the wish ----

OrderPicture::OrderPicture(Visit& visit, GameAtlas& atlas, const Order& order, const PlaceOfElement& placeOf)
    : visit_(visit) {
    const Ref<Container> wish = Create<Container>();
    wish->SetName("wish");
    wish->SetTouchable(false);
    for (const OrderElement& element : order) {
        const Ref<Image> picture = pictures_.emplace_back(Create<Image>(atlas.Get(element.name)));
        picture->SetName(element.name);
        Utils::StretchOnto(*picture, placeOf(element));
        picture->AlignPivot(0.5, 0.5);
        picture->SetVisible(false);
        // Depth and index differ: for a biscuit, a ball behind it and a second ball, the depth
        // from the back is ball, biscuit, ball, while pictures_ keeps the biscuit first.
        wish->AddChild(picture, element.isBehind ? 0 : wish->childCount());
    }
    visit.screen().AddChild(wish);
}

void OrderPicture::AnimateOrderElements(SoundId drop, Callback onShown) {
    drop_ = drop;
    onShown_ = std::move(onShown);
    AnimateReqElements(0);
}

// Calls itself from each tween's completion until the index reaches the end. onShown_ then runs as
// the paling starts, not when it is over.
void OrderPicture::AnimateReqElements(std::size_t element) {
    if (element == pictures_.size()) {
        for (const Ref<Image>& picture : pictures_)
            visit_.animator().Animate(*picture, WISH_PALING_SECONDS).Alpha(UNSERVED_ALPHA);
        return CallOnce(onShown_);
    }
    Image& picture = *pictures_[element];
    // Read before the scale is set to 0, as it is the size to grow back to.
    const double placedScale = picture.scaleX();
    picture.SetScale(0);
    picture.SetVisible(true);
    visit_.animator()
        .Animate(picture, WISH_GROWING_SECONDS, EaseOut)
        .Delay(WISH_DELAY_SECONDS)
        .ScaleTo(placedScale)
        .OnComplete(visit_.Bind([this, element] {
            visit_.sounds().Play(drop_);
            AnimateReqElements(element + 1);
        }));
}

void OrderPicture::Brighten(Image& picture) {
    // The paling may still be running when a child serves at once, and would pull the alpha down
    // again. The pulse of a highlighted picture ends here too.
    visit_.animator().RemoveTweensOf(picture);
    visit_.animator().Animate(picture, WISH_BRIGHTENING_SECONDS).Alpha(1);
}

void OrderPicture::Highlight(std::size_t element) {
    // A filter marks an element that already glows. An index past the end can come from a delayed
    // highlight after the order is complete.
    if (element >= pictures_.size() || pictures_[element]->filter())
        return;
    // Brighten removes the picture's tweens, so it has to come before the pulse is added.
    Brighten(*pictures_[element]);
    PulseGlow(visit_, *pictures_[element]);
}

/// A quick child serves it before it has been highlighted.
void OrderPicture::MarkServed(std::size_t element) {
    Brighten(*pictures_.at(element));
    pictures_[element]->SetFilter(nullptr);
}

// ---- the ice cream ----

ServedIceCream::ServedIceCream(Visit& visit, GameAtlas& atlas, const Order& order, PlaceOfElement placeOf)
    : visit_(visit), atlas_(atlas), order_(order), placeOf_(std::move(placeOf)) {
    orderSprite_->SetName("served");
}

// The number of clips is the index of the next element, and adding the clip counts it as served
// before it has fallen.
void ServedIceCream::ServeNext(Callback onLanded) {
    const OrderElement& element = order_.at(clips_.size());
    const Ref<Clip> clip = clips_.emplace_back(Create<Clip>(atlas_.Frames(element.name)));
    const Rectangle place = placeOf_(element);
    clip->SetName(element.name);
    // Starts just above the screen. With the pivot at the bottom, y is the lower edge: a place at
    // y 300 with height 40 means a fall from 0 to 340.
    Utils::StretchOnto(*clip, {place.x, -place.height, place.width, place.height});
    clip->AlignPivot(0.5, 1);
    orderSprite_->AddChild(clip, element.isBehind ? 0 : orderSprite_->childCount());
    visit_.screen().AddChild(orderSprite_);
    Tween& fall = visit_.animator().Animate(*clip, SCOOP_FALL_SECONDS).Y(place.bottom());
    if (!isComplete())
        fall.OnComplete(visit_.Bind([this, clip, onLanded = std::move(onLanded)] {
            Squash(*clip);
            onLanded();
        }));
}

void ServedIceCream::Squash(Clip& clip) {
    // Two runs take the height down and back up, while the bottom pivot holds the foot in place.
    // scaleX serves as the resting scale: at 2, the height scale dips to 1.7.
    visit_.animator().Animate(clip, SQUASH_SECONDS).ScaleY(SQUASHED_HEIGHT * clip.scaleX()).Repeat(2).Reverse();
}

void ServedIceCream::Glow() {
    PulseGlow(visit_, *orderSprite_);
}

// Each bite moves the last served uneaten clip one frame on, and reaching its last frame finishes
// it. Two clips of four frames take three bites each, and the sixth returns false. A clip with a
// single frame takes one bite.
bool ServedIceCream::Bite() {
    Clip& clip = *clips_.at(clips_.size() - 1 - eatenCount_);
    const int lastFrame = clip.frameCount() - 1;
    clip.SetCurrentFrame(std::min(clip.currentFrame() + 1, lastFrame));
    return clip.currentFrame() < lastFrame || ++eatenCount_ < clips_.size();
}

// ---- the finger ----

PointingFinger::PointingFinger(Visit& visit, Ref<Texture> texture)
    : visit_(visit), finger_(Create<Image>(std::move(texture))) {
    finger_->SetName("finger");
    finger_->SetTouchable(false);
}

void PointingFinger::AnimateFingerClick(const DisplayObject& target, double delay) {
    const Point tip = target.Bounds(&visit_.screen()).center();
    if (finger_->parent() && finger_->x() == tip.x)
        return;
    Remove();
    const double scale = FINGER_SCALE * visit_.scale();
    finger_->SetScale(scale);
    finger_->SetPosition(tip);
    finger_->SetAlpha(0);
    visit_.screen().AddChild(finger_);
    visit_.animator().Animate(*finger_, 1).Delay(delay).Alpha(1);
    // Starts when the fade ends: with a delay of 1, the finger fades in from second 1 to 2 and
    // pulses from then on.
    visit_.animator().Animate(*finger_, 0.5).Delay(delay + 1).ScaleTo(0.9 * scale).Repeat(Tween::ENDLESS).Reverse();
}

void PointingFinger::Remove() {
    visit_.animator().RemoveTweensOf(*finger_);
    finger_->RemoveFromParent();
}

}   // namespace Brastel
