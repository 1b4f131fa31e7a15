#pragma once

#include "Brastel/SceneInterface/Scene.h"

#include <vector>

namespace ColoringApp {

/// Two pictures that show how fingers make the sheet larger and smaller. A new child sees them until the canvas was
/// touched under them twice.
///
///     help_.Add(Atlas("main"));        // on entry; nothing once they are known
///     help_.RemoveZoomHelpImages();    // the child has begun
///
///     help_.Touched();                 // by a finger, whose tap fills nothing where they lay …
///     if (!help_.HasCovered(place))
///         FillAt(place);
///     help_.TouchBegins();             // … until the next one comes
class ZoomHelp {
public:
    static constexpr std::uint32_t MAX_ZOOM_SHOW_COUNTER = 2;

    ZoomHelp(GameInfo& gameInfo, Rectangle sheet);

    void Add(const TextureAtlas* atlas);
    void RemoveZoomHelpImages(bool countDismissal = true);
    bool isShown() const { return !images_.empty(); }

    void Touched();
    bool HasCovered(Point onStage) const;
    void TouchBegins() { covered_.clear(); }

private:
    GameInfo& gameInfo_;
    Rectangle sheet_;
    std::uint32_t zoomShowCounter_;
    std::vector<Ref<Image>> images_;
    std::vector<Rectangle> covered_;
};

}   // namespace ColoringApp
