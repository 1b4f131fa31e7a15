#pragma once

#include "Brastel/Animation/Games/Beauty/LivelyPicture.h"
#include "Brastel/Animation/Games/Beauty/StyleDressing/DressingStudio.h"
#include "Brastel/Animation/Games/Beauty/StyleDressing/Outfit.h"
#include "Brastel/Assets/AssetsPositionerInfo.h"

#include <optional>

namespace Brastel {

/// The figure on the stage, with its underwear and what it wears: an Outfit made visible.
class DressedFigure : public Container {
public:
    struct Placed {
        Ref<DisplayObject> item;   // null: the figure has no place for it
        bool hasFilledAGap = false;
    };

    DressedFigure(Visit& visit, DressingStudio& studio, const std::string& name, std::function<void(int)> onProgress);
    /// Once, before anything is worn: it takes most of the room between the bar and the strips.
    void StandBelow(const DisplayObject& progressBar);

    Placed Wear(const Ref<Texture>& item);
    void TakeOff(const std::string& prefix);
    std::optional<Rectangle> PlaceOf(const Texture& item) const;   // fitted into its position, in proportion
    LivelyPicture& body() const { return *body_; }
    Ref<Image> Snapshot(double height);

private:
    void ShowOutfit();

    Visit& visit_;
    DressingStudio& studio_;
    Outfit outfit_;
    AssetsPositionerInfo positioner_;
    Ref<LivelyPicture> body_;
};

}   // namespace Brastel
