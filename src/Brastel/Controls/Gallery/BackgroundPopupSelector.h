#pragma once

#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"
#include "Platform/Display/TextureAtlas.h"

#include <functional>
#include <vector>

namespace Brastel {

/// Asks where a photo was taken: one button slides the next background behind the picture, the other says "this one".
///
/// `onDone` gets background and picture, without the frame, once. The atlas holds "pop_up_bg", "frm", "change_bg" and
/// "done". It moves with the time of the container that it is shown in.
class BackgroundPopupSelector : public Container {
public:
    BackgroundPopupSelector(std::vector<Ref<Texture>> backgrounds, Ref<DisplayObject> imageOnTop,
                            const TextureAtlas& atlas, std::function<void(Container& content)> onDone);

    void Show(Container& parent);                          // which lies at the stage's origin
    void MoveToGallery(const DisplayObject& galleryBtn);   // and then it leaves its parent

private:
    static constexpr double FRAME_INTERNAL_WIDTH = 0.06;

    Ref<Image> AddBackground(double x);
    void Change();
    void FinishChange();
    void Done();

    std::vector<Ref<Texture>> backgrounds_;
    std::size_t currentIndex_ = 0;
    std::function<void(Container&)> onDone_;
    Rectangle window_;   // of the background, in the content
    Ref<Container> popup_ = Create<Container>();
    Ref<Container> content_ = Create<Container>();
    Ref<Image> current_;
    Ref<Image> next_;   // while it slides in
    ButtonClickTracker change_{[this] { Change(); }};
    ButtonClickTracker done_{[this] { Done(); }};
};

}   // namespace Brastel
