/*
 * Paints a picture in horizontal bands, one for each step of the visit, to spread the work. Finish
 * takes the remaining bands at once, and picture_ is null as soon as the last one is in.
 */
#include "Brastel/Animation/Games/Beauty/StyleManicure/SlowPhoto.h"

namespace Brastel {
namespace {

constexpr int PHOTO_BANDS = 12;
constexpr Color PHOTO_PAPER = 0xFFFFFFFF;

}   // namespace

SlowPhoto::SlowPhoto(Visit& visit, Subjects subjects, Point corner, int side, std::function<void(Ref<Bitmap>)> onReady)
    : subjects_(std::move(subjects)),
      corner_(corner),
      picture_(Create<Bitmap>(side, side)),
      band_(Create<RenderTexture>(side, side / PHOTO_BANDS + 1)),
      onReady_(std::move(onReady)),
      steps_(visit.EachStep([this] { TakeBand(); })) {}

void SlowPhoto::TakeBand() {
    band_->Clear(PHOTO_PAPER);
    // Moves the subjects up by the rows already taken. With a side of 700 a band has 700 / 12 + 1
    // = 59 rows, so the third starts at 118 and the twelfth reaches past the edge.
    const Matrix intoBand{.tx = -corner_.x, .ty = -corner_.y - takenRows_};
    for (const Ref<DisplayObject>& subject : subjects_)
        band_->DrawObject(*subject, subject->ToSpace(nullptr).Then(intoBand));
    const Ref<Bitmap> band = band_->ToBitmap();
    picture_->Copy(*band, 0, 0, band->width(), band->height(), 0, takenRows_);
    takenRows_ += band->height();
    if (takenRows_ < picture_->height())
        return;
    steps_->Stop();
    // Empties picture_ before the callback runs, which also ends the loop in Finish.
    onReady_(std::exchange(picture_, nullptr));
}

void SlowPhoto::Finish() {
    while (picture_)
        TakeBand();
}

}   // namespace Brastel
