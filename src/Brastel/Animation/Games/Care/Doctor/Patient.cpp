/*
 * Builds the hand with its face, wound and spots as one sprite, so that zooming moves them all
 * together. Germs and stitches are added to it later, when the game reaches them. Everything on
 * the wound is placed from the wound's corner in units of woundScale_, which follows the size of
 * the hand. The face goes back to glad by a single delayed call that blinking and giggling share.
 */
#include "Brastel/Animation/Games/Care/Doctor/Patient.h"

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/Assets/ImageRect.h"
#include "Platform/Core/Random.h"

namespace Brastel {
namespace {

constexpr double HAND_SCALE = 1.5;
constexpr double FINE_PICTURE = 0.5;   // seam and laces are drawn twice as large, to stay sharp in the zoom
constexpr double SEAM_MARGIN = 10;     // design units between the edge of the screen and the first stitch
constexpr double BLINK_PERIOD = 3.7;
constexpr double BLINK_SECONDS = 0.14;

constexpr Point WOUND_PLACE{30, 600};   // in the hand's picture; all the others are measured from there
constexpr Point BLOOD_ANCHORS[] = {{105, 205}, {175, 170}, {217, 150}, {280, 95}, {88, 160}, {151, 108}, {225, 72}};
// Depends on the order of BLOOD_ANCHORS: the first four spots hang down from their anchor, the
// last three stand on it.
constexpr std::size_t BLOOD_UP_START_INDEX = 4;   // from here on they hang above their anchor
constexpr Rectangle GERM_BOXES[] = {{108, 156, 30, 30}, {150, 125, 35, 35}, {200, 105, 35, 35}, {250, 80, 30, 30}};
constexpr int GERM_KINDS = 3;
// The index is the number of the stitch in the seam too. The last entry must stay the leftmost, as
// ZoomIn measures from it.
constexpr std::array<Point, 5> STITCH_PLACES{{{240, 10}, {190, 40}, {140, 70}, {90, 100}, {40, 130}}};

}   // namespace

Patient::Patient(Visit& visit, GameAtlas& atlas, const Rectangle& place) : visit_(visit), atlas_(atlas) {
    const Ref<Image> hand = handSprite_->AddImage(atlas.Get("hand"), {});
    face_ = handSprite_->AddImage(atlas.Get("face_glad"), {});
    for (const Ref<Image>& image : {hand, face_}) {
        image->SetSmoothing(Smoothing::TRILINEAR);
        AssetDimensions(0, 0, place.width, place.height).InitDisplayObjectDims(*image);
    }
    // The hand's scale is known only after its dimensions are set above. At a scale of 0.5 the
    // wound lies at (15, 300) and woundScale_ is 1, so an offset of (105, 205) ends at (120, 505).
    woundPlace_ = WOUND_PLACE * hand->scale();
    woundScale_ = 2 * hand->scale();
    wound_ = AddAtWound("w_1", {}, FINE_PICTURE);
    AddBloodSpots();

    handSprite_->AlignPivot(0.5, 0.5);
    restingPlace_ = place.center();
    handSprite_->SetPosition(restingPlace_);
    handSprite_->SetTouchable(false);
    visit.screen().AddChild(handSprite_);
    visit.Every(BLINK_PERIOD, [this] {
        // While another face is still showing, the blink is left out; it would cut a giggle short.
        if (!visit_.animator().isPending(faceEnd_))
            ShowFace("face_blink", BLINK_SECONDS);
    });
}

/// Not trilinear: for a shrinking ball of fluff, the whole atlas would get mipmaps.
Ref<Image> Patient::AddAtWound(std::string_view texture, Point offset, double scale) {
    const Ref<Image> image = handSprite_->AddImage(atlas_.Get(texture), woundPlace_ + offset * woundScale_);
    image->SetScale(scale * woundScale_);
    return image;
}

void Patient::AddBloodSpots() {
    for (const Point anchor : BLOOD_ANCHORS) {
        const Ref<Image> spot = AddAtWound("blood", anchor, 0.4 * RandomBetween(0.8, 1.2));
        // The spot is not in the list yet, so the size is its own index. Its height already
        // includes the random scale.
        if (bloodImages_.size() >= BLOOD_UP_START_INDEX)
            spot->SetY(spot->y() - spot->height());
        bloodImages_.push_back(spot);
    }
}

Patient::Images Patient::AddGerms() {
    Images germs;
    int kind = RandomInteger(0, GERM_KINDS - 1);
    for (const Rectangle& box : GERM_BOXES) {
        // The kinds take turns from a random start: beginning with 2, the four germs get the
        // pictures 3, 1, 2 and 3, so neighbours differ.
        const Ref<Image> germ = AddAtWound("germ_" + std::to_string(kind++ % GERM_KINDS + 1) + "_1", {}, 1);
        ImageRect(box.x, box.y, box.width, box.height).InsertImage(*germ, woundScale_);
        germ->AlignPivot(0.5, 0.5);
        // InsertImage has placed the germ relative to the wound's corner, so the wound's own place
        // is added last.
        germ->SetPosition(germ->position() + woundPlace_);
        germs.push_back(germ);
    }
    return germs;
}

Patient::Images Patient::AddOpenStitches() {
    Images stitches;
    for (int stitch = 0; stitch < int(STITCH_PLACES.size()); ++stitch)
        stitches.push_back(AddStitch("stitch_1_4", stitch));
    return stitches;
}

Ref<Image> Patient::AddStitch(std::string_view texture, int stitch) {
    return AddAtWound(texture, STITCH_PLACES[stitch], FINE_PICTURE);
}

/// He moves aside by as much as the zoom would push the leftmost stitch off the screen.
void Patient::ZoomIn(double seconds, Callback onZoomed) {
    const double firstStitch = woundPlace_.x + STITCH_PLACES.back().x * woundScale_ - handSprite_->pivotX();
    // With the wound at 15, woundScale_ 1 and the pivot at 275, the last stitch lies at 15 + 40 -
    // 275 = -220, or -330 when zoomed. At a visit scale of 1 the sprite must then stand at 340 or
    // more: from 300 it moves there, from 390 it stays.
    const double x = std::max(restingPlace_.x, SEAM_MARGIN * visit_.scale() - firstStitch * HAND_SCALE);
    visit_.animator().Animate(*handSprite_, seconds).ScaleTo(HAND_SCALE).X(x).OnComplete(std::move(onZoomed));
}

void Patient::ZoomOut(double seconds) {
    // Only size and x are restored, since ZoomIn changes nothing else.
    visit_.animator().Animate(*handSprite_, seconds).ScaleTo(1).X(restingPlace_.x);
}

void Patient::Giggle(double seconds) {
    ShowFace("face_giggle", seconds);
}

void Patient::ShowFace(std::string_view texture, double seconds) {
    face_->SetTexture(atlas_.Get(texture));
    // An older call would otherwise bring back the glad face in the middle of the new one.
    visit_.animator().CancelCall(faceEnd_);
    faceEnd_ = visit_.After(seconds, [this] { face_->SetTexture(atlas_.Get("face_glad")); });
}

}   // namespace Brastel
