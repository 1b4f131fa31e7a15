/*
 * Shows a photo centred in a square, with four frame pieces laid over its edges. The constructor
 * places the pieces once, and SetFrame then changes their textures and puts them in or takes them
 * out, together with the photo's scale.
 */
#include "Brastel/Controls/Gallery/FramedPhoto.h"

#include "Brastel/Utils/Utils.h"

#include <algorithm>

namespace Brastel {
namespace {

constexpr double PHOTO_FRAME_WIDTH = 768;
constexpr double BARE_PHOTO_WIDTH = 750;
constexpr double FRAMED_SHARE = 0.85;
constexpr struct {
    const char* ending;
    Rectangle place;
} PHOTO_FRAME_PIECES[] = {
    {"_lt", {0, 84, 75, 596}}, {"_rt", {693, 84, 75, 596}}, {"_up", {0, 0, 768, 84}}, {"_dn", {0, 680, 768, 84}}};

}   // namespace

FramedPhoto::FramedPhoto(Ref<Texture> photo, Ref<TextureAtlas> frames, double side)
    : frames_(std::move(frames)), picture_(Create<Image>(photo)) {
    const double unit = side / PHOTO_FRAME_WIDTH;
    // The longer edge decides: at side 384 a photo of 640 by 480 gets scale 375 / 640, about 0.59.
    bareScale_ = unit * BARE_PHOTO_WIDTH / std::max(photo->width(), photo->height());
    picture_->SetName("image");
    picture_->AlignPivot(0.5, 0.5);
    picture_->SetPosition({side / 2, side / 2});
    AddChild(picture_);
    for (const auto& [ending, place] : PHOTO_FRAME_PIECES)
        pieces_.push_back(Utils::CreateImage(frames_->Find(std::string("frm_01") + ending), place.x * unit,
                                             place.y * unit, place.width * unit, place.height * unit));
    SetFrame("01");
}

/// Pieces that are not shown are not there at all: a picture of this has no empty border.
void FramedPhoto::SetFrame(const std::string& number) {
    // Child 0 is the photo and stays; pieces_ keeps the removed pieces alive for the next frame.
    RemoveChildren(1);
    picture_->SetScale(bareScale_ * (number == NO_FRAME ? 1 : FRAMED_SHARE));
    if (number == NO_FRAME)
        return;
    for (std::size_t index = 0; index < pieces_.size(); ++index) {
        pieces_[index]->SetTexture(frames_->Find("frm_" + number + PHOTO_FRAME_PIECES[index].ending));
        AddChild(pieces_[index]);
    }
}

}   // namespace Brastel
