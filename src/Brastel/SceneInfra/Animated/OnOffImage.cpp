/*
 * Shows an image and then toggles its visibility on an endless timer, until stopped or until the
 * weakly held image is gone.
 */
#include "Brastel/SceneInfra/Animated/OnOffImage.h"

namespace Brastel {

void OnOffImage::Start(DisplayObject& image, double periodMs) {
    Stop();
    image_ = image;
    image.SetVisible(true);
    timer_.SetPeriod(periodMs);
    timer_.Start();
}

void OnOffImage::Stop() {
    timer_.Reset();
    image_ = nullptr;
}

}   // namespace Brastel
