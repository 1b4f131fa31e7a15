/*
 * Draws still objects into a bitmap, one horizontal band in each step. The constructor works out
 * where each subject lies in the photo and starts the steps; TakeBand adds rows until the picture
 * is full, then hands it to onReady. An empty picture_ marks the end, and Finish relies on that.
 */
#include "Brastel/Animation/Games/Beauty/SlowPhoto.h"

namespace Brastel {
namespace {

constexpr int PHOTO_BANDS = 12;
constexpr Color PHOTO_PAPER = 0xFFFFFFFF;

}   // namespace

SlowPhoto::SlowPhoto(Visit& visit, const Subjects& subjects, const DisplayObject& space, Rectangle view,
                     std::function<void(Ref<Bitmap>)> onReady)
    : picture_(Create<Bitmap>(int(view.width), int(view.height))),
      band_(Create<RenderTexture>(picture_->width(), picture_->height() / PHOTO_BANDS + 1)),
      onReady_(std::move(onReady)),
      steps_(visit.EachStep([this] { TakeBand(); })) {
    for (const Ref<DisplayObject>& subject : subjects)
        subjects_.emplace_back(subject, subject->ToSpace(&space).Then({.tx = -view.x, .ty = -view.y}));
}

void SlowPhoto::TakeBand() {
    band_->Clear(PHOTO_PAPER);
    for (const auto& [subject, intoPhoto] : subjects_)
        band_->DrawObject(*subject, intoPhoto.Then({.ty = -double(takenRows_)}));
    const Ref<Bitmap> band = band_->ToBitmap();
    picture_->Copy(*band, 0, 0, band->width(), band->height(), 0, takenRows_);
    takenRows_ += band->height();
    if (takenRows_ < picture_->height())
        return;
    steps_->Stop();
    subjects_.clear();
    // picture_ is already empty when the callback runs, so a call to Finish from there does
    // nothing.
    onReady_(std::exchange(picture_, nullptr));
}

void SlowPhoto::Finish() {
    while (picture_)
        TakeBand();
}

}   // namespace Brastel
