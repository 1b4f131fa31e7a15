/*
 * Builds a hand from three layers: its picture, the nails and, on top, the hint marks. UpdateNails
 * makes the nails anew from the fingers, passes their taps to NailClickHandler and has painted
 * ones written to the cache by a worker. AddHints finds the nails by index, so UpdateNails must
 * have run before it with the same fingers.
 */
#include "Brastel/Animation/Games/Beauty/StyleManicure/HandSprite.h"

#include "Brastel/Animation/Games/Beauty/NailEditor/NailBench.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "Platform/Media/Loading.h"

#include <algorithm>
#include <mutex>

namespace Brastel {
namespace {

constexpr double HAND_ENLARGEMENT = 1.2;
constexpr Rectangle HAND_PLACE{50, 100, 403, 700};   // design units
constexpr double HAND_PICTURE_MARGIN = 44;           // to either side: the outer nails need a finger beneath them
// Looked up by nail number minus one, so there must be an entry for each finger. The middle nail
// is upright and the outer ones lean in mirrored angles.
constexpr struct {
    Rectangle box;
    double rotation;   // about its top left corner
} NAIL_PLACES[] = {{{39.9, 230.7, 80, 80}, -0.384},
                   {{110.6, 144.2, 80, 80}, -0.157},
                   {{211.5, 110, 80, 80}, 0},
                   {{313.4, 131.7, 80, 80}, 0.157},
                   {{388.9, 200.7, 80, 80}, 0.384}};

void StretchOver(DisplayObject& object, const Rectangle& box, double scale) {
    object.SetWidth(box.width * scale);
    object.SetHeight(box.height * scale);
    object.SetPosition(Point{box.x, box.y} * scale);
}

/// On a worker, which has the pixels to itself.
void WriteToCache(const Bitmap& nail, std::uint32_t number) {
    // The finger keeps its own bitmap, which may be painted on while the worker encodes. The
    // shared pointer keeps the copied pixels alive until the write is over.
    const auto copy = std::make_shared<Bitmap>(nail.width(), nail.height());
    std::ranges::copy(nail.pixels(), copy->pixels().begin());
    const auto write = [copy, cache = Folder::Cache(), file = "nails/nail_" + std::to_string(number) + ".png"] {
        // There is one lock for all nails, so writes of different files also wait for each other.
        static std::mutex oneAtATime;   // the same file may be asked for again meanwhile
        const std::lock_guard lock(oneAtATime);
        try {
            cache.Write(file, EncodePng(*copy));
            return std::string();
        } catch (const std::exception& fault) {
            // The fault crosses back from the worker as text. An empty string stands for success,
            // and the second callback logs anything else.
            return std::string(fault.what());
        }
    };
    Workers::instance().Run(write, [](const std::string& reason) {
        if (!reason.empty())
            FirebaseWrapper::LogError("HandSprite", "A nail's picture could not be written", reason);
    });
}

}   // namespace

HandSprite::HandSprite(Visit& visit, GameAtlas& atlas, Ref<Texture> hand)
    : visit_(visit), atlas_(atlas), hand_(AddImage(std::move(hand), {0, 0})) {
    // The margin turns x 50 and width 403 into x 6 and width 491, so the picture spans 6 to 497.
    // The outer nail boxes, from 39.9 and up to 468.9, then lie within it.
    StretchOver(*hand_, HAND_PLACE.Inflated(HAND_PICTURE_MARGIN, 0), visit.scale());
    hand_->SetTouchable(false);
    marks_->SetTouchable(false);
    AddChild(nails_);
    AddChild(marks_);
    SetScale(HAND_ENLARGEMENT);
}

void HandSprite::UpdateNails(const HandFingers& fingers) {
    // The marks were placed over nails that are about to go, so the caller has to ask for hints
    // again afterwards.
    marks_->RemoveChildren();
    nails_->RemoveChildren();
    for (std::uint32_t number = 1; number <= fingers.size(); ++number) {
        const Nails::Finger& finger = fingers[number - 1];
        const Ref<Container> nail = NewNail(finger);
        nail->SetName("nail_" + std::to_string(number));
        StretchOver(*nail, NAIL_PLACES[number - 1].box, visit_.scale());
        nail->SetRotation(NAIL_PLACES[number - 1].rotation);
        nails_->AddChild(nail);
        // The handler is looked up at the tap, so it may be set after this call, as NailSalon
        // does. It must be set before the first tap, since calling an empty std::function throws.
        visit_.OnTap(nail, [this, number] { NailClickHandler(number); });
        if (finger.Bitmap)
            WriteToCache(*finger.Bitmap, number);
    }
}

Ref<Container> HandSprite::NewNail(const Nails::Finger& finger) const {
    const auto nail = Create<Container>();
    const Ref<Image> bare = NewMiniature(atlas_.Get(finger.pictureName()));
    nail->AddChild(bare);
    if (finger.Bitmap) {
        const Ref<Image> painted = nail->AddImage(Texture::FromBitmap(*finger.Bitmap), {0, 0});
        painted->SetSmoothing(Smoothing::TRILINEAR);
        // Brings the painting to the height of the bare nail, whatever the resolution of the
        // bitmap, so that one covers the other.
        SetHeightKeepingShape(*painted, bare->height());
    }
    return nail;
}

void HandSprite::AddHints(const HandFingers& fingers) {
    marks_->RemoveChildren();
    for (std::size_t i = 0; i < fingers.size(); ++i) {
        if (fingers[i].Type != HintShowPhase || fingers[i].isDecorated())
            continue;
        // UpdateNails adds the nails in the order of the fingers, so the same index fits both.
        const DisplayObject& nail = *nails_->ChildAt(int(i));
        AddMark(nail, 0.4, 1, EaseIn);
        AddMark(nail, 0.5, 0.5, EaseOut);
        AddMark(nail, 0.3, 1, EaseOut);
    }
}

void HandSprite::AddMark(const DisplayObject& nail, double alpha, double size, Easing easing) {
    const Ref<Image> mark = marks_->AddImage(atlas_.Get("click_hint"), {0, 0});
    // The factor that makes a mark as high as its nail, read before the mark is scaled. For a nail
    // of 80 and a mark of 160 it is 0.5, so a mark of size 0.5 shrinks from 0.25 to 0.15.
    const double fullScale = nail.height() / mark->height();
    mark->AlignPivot(0.5, 0.5);
    // marks_ is not moved within the sprite, so a centre measured in the sprite's space is right
    // for its children too.
    mark->SetPosition(nail.Bounds(this).center());
    mark->SetRotation(nail.rotation());
    mark->SetScale(size * fullScale);
    mark->SetAlpha(alpha);
    visit_.animator()
        .Animate(*mark, 2.5, easing)
        .Alpha(0)
        .ScaleTo(0.3 * fullScale)
        .Repeat(Tween::ENDLESS)
        .PauseBetweenRuns(0.5);
}

}   // namespace Brastel
