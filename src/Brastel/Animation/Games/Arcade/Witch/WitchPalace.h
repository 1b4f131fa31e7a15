#pragma once

#include "Brastel/Animation/Kit/MotionPath.h"
#include "Brastel/Assets/IAsset.h"
#include "Platform/Display/Container.h"

#include <memory>
#include <vector>

namespace Brastel {

/// The palace in three layers, so that whatever lies in the middle one is seen through the open windows only.
/// Its units are the pixels of its picture.
class WitchPalace : public Container {
public:
    /// Both pictures have kept their bitmaps. The frame lies before each open window.
    WitchPalace(const IAsset& palace, const IAsset& window, Ref<Texture> frame);

    void PalaceSprites(std::uint32_t level);   // opens that level's windows, and walls up the others
    const std::vector<Ref<Image>>& openWindows() const { return openWindows_; }
    Container& windowsLayer() const { return *windows_; }
    Container& frontLayer() const { return *front_; }

private:
    Ref<Texture> palace_;
    Ref<Texture> cutOut_;
    Ref<Texture> window_;
    Ref<Texture> frame_;
    Ref<Container> windows_ = Create<Container>();
    Ref<Container> front_ = Create<Container>();
    std::vector<Ref<Image>> openWindows_;
};

/// The witch flies past the palace, turns, and comes back behind its wall. She stops when this is destroyed.
class WitchEntryAnimation {
public:
    WitchEntryAnimation(Animator& animator, double startY, Ref<Image> witch, Container& frontLayer,
                        Callback onComplete);
    ~WitchEntryAnimation() { animator_.RemoveTweensOf(*witch_); }

private:
    void FlyOn();
    void FlyBehind();

    Animator& animator_;
    Ref<Image> witch_;
    Callback onComplete_;
    std::unique_ptr<MotionPath> path_;
};

}   // namespace Brastel
