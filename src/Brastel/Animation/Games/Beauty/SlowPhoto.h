#pragma once

#include "Brastel/Animation/MiniGame/Visit.h"
#include "Platform/Display/RenderTexture.h"

namespace Brastel {

/// A photo of things that stand still. It is taken a band in each step, so that no step is held up.
class SlowPhoto {
public:
    using Subjects = std::vector<Ref<DisplayObject>>;   // from back to front

    /// `view` lies in `space`, which holds the subjects or is one. Where there is nothing, the photo is white.
    SlowPhoto(Visit& visit, const Subjects& subjects, const DisplayObject& space, Rectangle view,
              std::function<void(Ref<Bitmap>)> onReady);
    void Finish();   // at once, for when no more steps may come; harmless afterwards

private:
    void TakeBand();

    std::vector<std::pair<Ref<DisplayObject>, Matrix>> subjects_;   // each with its way into the photo
    int takenRows_ = 0;
    Ref<Bitmap> picture_;   // until it is ready
    Ref<RenderTexture> band_;
    std::function<void(Ref<Bitmap>)> onReady_;
    Ref<Repeat> steps_;
};

}   // namespace Brastel
