#pragma once

#include "Brastel/Controls/HintManager.h"
#include "Brastel/IconsControls/ButtonClickTracker.h"
#include "Platform/Widgets/ScrollContainer.h"

#include <deque>
#include <vector>

namespace Brastel {

/// The choice of a photo's background on a screen of its own, from a ribbon of thumbnails.
class BackgroundSelector : public Container {
public:
    /// `bgs` are the thumbnails of `backgrounds`, in the same order.
    BackgroundSelector(const std::vector<Ref<Texture>>& bgs, std::vector<Ref<Texture>> backgrounds,
                       Ref<DisplayObject> imageOnTop, Ref<Texture> scrollerBgTexture, Ref<Texture> backBtnTexture,
                       Ref<Texture> nextBtnTexture);

    Bytes ScenePng() const;   // background and picture
    void Destroy();

    Callback BackButtonHandler;
    Callback NextButtonHandler;

private:
    void AddRibbon(const std::vector<Ref<Texture>>& bgs, Ref<Texture> background);
    Ref<Image> AddButton(Ref<Texture> texture);
    void PlacePictureArea(double top, double bottom);
    void Choose(std::size_t index);
    void Leave(Callback handler);

    std::vector<Ref<Texture>> backgrounds_;
    Ref<Container> pictureArea_ = Create<Container>();
    Ref<ScrollContainer> ribbon_;
    Ref<DisplayObject> chosen_;
    std::deque<ButtonClickTracker> thumbnails_;
    ButtonClickTracker back_{[this] { Leave(BackButtonHandler); }};
    ButtonClickTracker next_;
    HintManager hint_;
};

}   // namespace Brastel
