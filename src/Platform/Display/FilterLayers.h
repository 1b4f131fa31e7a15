#pragma once

#include "Platform/Display/Batch.h"
#include "Platform/Display/Filter.h"
#include "Platform/Display/Texture.h"

#include <functional>
#include <map>
#include <memory>
#include <vector>

namespace Platform {

class Painter;

/// Draws objects apart, into textures that it keeps for the next frame, and changes them as their filters say.
class FilterLayers {
public:
    /// Goes back into the pool with the last copy.
    struct Layer {
        std::shared_ptr<TextureStorage> storage;   // null: nothing to be seen
        int columns = 0;                           // how much of it is used, from the top left; the rest is transparent
        int rows = 0;
        Rectangle place;   // in pixels of the target that it is for
    };

    FilterLayers(Painter& painter, Batch& batch) : painter_(painter), batch_(batch) {}

    /// Every number that decides how an object looks when it is drawn apart. Equal ones give equal pixels.
    using Likeness = std::vector<double>;
    static void Describe(const Filter& filter, Likeness& likeness);

    /// The result is kept, and given again for as long as the object comes in every frame with the same likeness.
    /// `bounds` and `visible` are in pixels of the target, `matrix` leads there from the object's own coordinates.
    /// `draw` draws the object so that the target's point `origin` comes to (0, 0).
    Layer Apply(const DisplayObject& object, Likeness likeness, const Rectangle& bounds, const Rectangle& visible,
                const Matrix& matrix, const std::function<void(Point origin)>& draw);
    void Show(const Layer& layer, const Rectangle& place);
    void ReleaseUnused();   // once a frame

private:
    Layer Filtered(const Filter& filter, const Rectangle& bounds, const Rectangle& visible, const Matrix& matrix,
                   const std::function<void(Point origin)>& draw);
    Layer NewLayer(const Rectangle& place, int columns, int rows);
    Layer Changed(const Filter& filter, const Layer& layer, const Rectangle& visible, const Matrix& matrix);
    Layer Recolored(const Layer& layer, const ColorMatrixFilter::Values& values);
    Layer Blurred(Layer layer, Point deviation);
    Layer Glowing(const Layer& layer, const GlowFilter& glow);
    Layer Turned(const Layer& layer, const PerspectiveFilter& turn, const Rectangle& visible, const Matrix& matrix);

    struct Unused {
        Ref<TextureStorage> storage;
        int frames = 0;
    };
    struct Kept {
        Likeness likeness;
        Layer layer;
        bool wasShown = true;   // in this frame
    };
    Painter& painter_;
    Batch& batch_;
    std::vector<Unused> pool_;
    std::map<const DisplayObject*, Kept> kept_;   // after the pool, into which its layers return
};

}   // namespace Platform
