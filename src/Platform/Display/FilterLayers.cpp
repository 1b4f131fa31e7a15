/*
 * Draws an object into a texture of its own, sends that picture through the object's filter and
 * keeps the result for later frames. Apply compares the caller's numbers with the kept ones and
 * either hands back the kept layer or lets Filtered draw anew. Changed then picks a pass by the
 * filter's type; a pass reads one layer and writes a fresh one through Painter::DrawInto. Textures
 * come from a pool and return there with the last copy of their layer. ReleaseUnused has to follow
 * the drawing of a frame, since it drops what Apply did not hand out.
 */
#include "Platform/Display/FilterLayers.h"

#include "Platform/Display/Painter.h"

#include <algorithm>
#include <cmath>
#include <limits>

namespace Platform {
namespace {

constexpr int FRAMES_TO_KEEP = 60;
constexpr double WIDEST_BLUR = 4;   // pixels of deviation; beyond, a smaller picture is blurred and enlarged again

// Rounds outwards, so that no partly covered pixel is lost: from 1.2 to 4.5 becomes from 1 to 5, a
// width of 4.
Rectangle WholePixels(const Rectangle& rectangle) {
    const double left = std::floor(rectangle.x);
    const double top = std::floor(rectangle.y);
    return {left, top, std::ceil(rectangle.right()) - left, std::ceil(rectangle.bottom()) - top};
}

/// How far the filter's result reaches beyond the object.
double Margin(const Filter& filter) {
    // The blur counts in pixels of the layer and is not scaled with the object's matrix. Three
    // deviations are allowed for on the wider axis: 2 by 5 gives 15.
    if (const auto* blur = dynamic_cast<const BlurFilter*>(&filter))
        return 3 * std::max(blur->x, blur->y);
    if (const auto* glow = dynamic_cast<const GlowFilter*>(&filter))
        return 3 * glow->blur + std::max(std::abs(glow->offset.x), std::abs(glow->offset.y));
    // Links of a chain add up, because each may spread what the one before has already spread.
    // Other filters, the perspective among them, count as 0.
    double sum = 0;
    if (const auto* chain = dynamic_cast<const FilterChain*>(&filter))
        for (const Ref<Filter>& link : chain->filters)
            sum += Margin(*link);
    return sum;
}

bool MovesPixels(const Filter& filter) {
    const auto* chain = dynamic_cast<const FilterChain*>(&filter);
    return dynamic_cast<const PerspectiveFilter*>(&filter) ||
           (chain && std::any_of(chain->filters.begin(), chain->filters.end(),
                                 [](const Ref<Filter>& link) { return MovesPixels(*link); }));
}

/// Three rows of three: where points of a plane come to lie, in perspective.
using Projection = std::array<double, 9>;

Projection FromMatrix(const Matrix& m) {
    return {m.a, m.c, m.tx, m.b, m.d, m.ty, 0, 0, 1};
}

// A point goes through `first` and then `next`, which as matrices is next × first. The sums build
// up in place, so `both` has to start at zero.
Projection Then(const Projection& first, const Projection& next) {
    Projection both{};
    for (std::size_t row = 0; row < 3; ++row)
        for (std::size_t column = 0; column < 3; ++column)
            for (std::size_t i = 0; i < 3; ++i)
                both[row * 3 + column] += next[row * 3 + i] * first[i * 3 + column];
    return both;
}

/// The object's plane lies `depth` before the axis, turns with it, and is seen by an eye at (0, 0, −distance).
Projection InDepth(const PerspectiveFilter& turn) {
    const double cosX = std::cos(turn.turnX), sinX = std::sin(turn.turnX);
    const double cosY = std::cos(turn.turnY), sinY = std::sin(turn.turnY);
    const double before = -turn.depth;
    // The third row is the divisor. Unturned it is 1 + (−depth + depth) / distance = 1, so a
    // picture at rest keeps its size; what turns away from the eye gets more than 1 and shrinks.
    // The distance must not be 0.
    const Projection aroundAxis{cosY,
                                0,
                                -before * sinY,   //
                                sinY * sinX,
                                cosX,
                                before * cosY * sinX,   //
                                sinY * cosX / turn.distance,
                                -sinX / turn.distance,
                                1 + (before * cosY * cosX + turn.depth) / turn.distance};
    return Then(Then(FromMatrix({1, 0, 0, 1, -turn.center.x, -turn.center.y}), aroundAxis),
                FromMatrix({1, 0, 0, 1, turn.center.x, turn.center.y}));
}

/// The upright rectangle around the projected one, or everything when a part of it lies behind the eye.
Rectangle Around(const Projection& projection, const Rectangle& rectangle, const Rectangle& everything) {
    double left = std::numeric_limits<double>::max(), top = left, right = -left, bottom = -left;
    for (const Point corner : Matrix{}.Corners(rectangle)) {
        const auto row = [&](std::size_t i) {
            return projection[i * 3] * corner.x + projection[i * 3 + 1] * corner.y + projection[i * 3 + 2];
        };
        // Dividing by a value near 0 or below would throw the corner far off or to the wrong side,
        // so no rectangle can be told from the corners.
        if (row(2) < 0.01)
            return everything;
        left = std::min(left, row(0) / row(2));
        right = std::max(right, row(0) / row(2));
        top = std::min(top, row(1) / row(2));
        bottom = std::max(bottom, row(1) / row(2));
    }
    return Rectangle{left, top, right - left, bottom - top}.Intersection(everything);
}

}   // namespace

// A new kind of filter has to add here each number that changes its look; otherwise Apply takes
// the old picture for the current one.
void FilterLayers::Describe(const Filter& filter, Likeness& likeness) {
    const auto add = [&](std::initializer_list<double> numbers) { likeness.insert(likeness.end(), numbers); };
    if (const auto* colors = dynamic_cast<const ColorMatrixFilter*>(&filter))
        likeness.insert(likeness.end(), colors->values().begin(), colors->values().end());
    else if (const auto* blur = dynamic_cast<const BlurFilter*>(&filter))
        add({blur->x, blur->y});
    else if (const auto* glow = dynamic_cast<const GlowFilter*>(&filter))
        add({double(glow->color), glow->alpha, glow->blur, glow->offset.x, glow->offset.y});
    else if (const auto* turn = dynamic_cast<const PerspectiveFilter*>(&filter))
        add({turn->turnX, turn->turnY, turn->center.x, turn->center.y, turn->depth, turn->distance});
    else if (const auto* chain = dynamic_cast<const FilterChain*>(&filter))
        for (const Ref<Filter>& link : chain->filters)
            Describe(*link, likeness);
    add({double(likeness.size())});   // tells where it ends
}

FilterLayers::Layer FilterLayers::Apply(const DisplayObject& object, Likeness likeness, const Rectangle& bounds,
                                        const Rectangle& visible, const Matrix& matrix,
                                        const std::function<void(Point origin)>& draw) {
    // The layer holds just the part near the visible area, so a change of either rectangle calls
    // for a new one. The matrix is among the numbers that Painter has noted already.
    for (const Rectangle& area : {bounds, visible})
        likeness.insert(likeness.end(), {area.x, area.y, area.width, area.height});
    if (const auto kept = kept_.find(&object); kept != kept_.end() && kept->second.likeness == likeness) {
        kept->second.wasShown = true;
        return kept->second.layer;
    }
    kept_.erase(&object);   // first, so that its texture serves again
    const Layer layer = Filtered(*object.filter(), bounds, visible, matrix, draw);
    // A layer without storage is kept as well, which spares an object out of sight the repeated
    // attempt.
    kept_[&object] = {std::move(likeness), layer};
    return layer;
}

FilterLayers::Layer FilterLayers::Filtered(const Filter& filter, const Rectangle& bounds, const Rectangle& visible,
                                           const Matrix& matrix, const std::function<void(Point origin)>& draw) {
    const double margin = std::ceil(Margin(filter)) + 1;
    // What turns in depth may come into sight from outside, though not from far away.
    const Rectangle relevant =
        MovesPixels(filter) ? visible.Inflated(visible.width, visible.height) : visible.Inflated(margin, margin);
    const Rectangle place = WholePixels(bounds.Inflated(margin, margin).Intersection(relevant));
    // Asked of `bounds` too, because the margin gives even an empty object some area.
    if (bounds.isEmpty() || place.isEmpty())
        return {};
    const Layer layer = NewLayer(place, int(place.width), int(place.height));
    painter_.DrawInto(*layer.storage, [&] {
        // A texture from the pool still holds its former picture.
        painter_.Clear(0);
        draw({place.x, place.y});
    });
    return Changed(filter, layer, visible, matrix);
}

FilterLayers::Layer FilterLayers::Changed(const Filter& filter, const Layer& layer, const Rectangle& visible,
                                          const Matrix& matrix) {
    if (const auto* colors = dynamic_cast<const ColorMatrixFilter*>(&filter))
        return Recolored(layer, colors->values());
    if (const auto* blur = dynamic_cast<const BlurFilter*>(&filter))
        return Blurred(layer, {blur->x, blur->y});
    if (const auto* glow = dynamic_cast<const GlowFilter*>(&filter))
        return glow->alpha > 0 ? Glowing(layer, *glow) : layer;
    if (const auto* turn = dynamic_cast<const PerspectiveFilter*>(&filter))
        return Turned(layer, *turn, visible, matrix);
    // A link may leave nothing to be seen, as Turned does out of sight; the links after it are
    // then skipped, for they would read the missing storage. An unknown filter leaves the layer as
    // it is.
    Layer last = layer;
    if (const auto* chain = dynamic_cast<const FilterChain*>(&filter))
        for (const Ref<Filter>& link : chain->filters)
            if (last.storage)
                last = Changed(*link, last, visible, matrix);
    return last;
}

FilterLayers::Layer FilterLayers::Recolored(const Layer& layer, const ColorMatrixFilter::Values& values) {
    const Layer recolored = NewLayer(layer.place, layer.columns, layer.rows);
    painter_.DrawInto(*recolored.storage, [&] {
        painter_.Clear(0);
        batch_.UseColorMatrixShader(values);
        Show(layer, {0, 0, double(layer.columns), double(layer.rows)});
        batch_.Flush();
    });
    return recolored;
}

// A deviation of 10 is halved to 5 and 2.5 while the picture shrinks to a quarter of its width,
// then blurred there. `place` stays the same, so whoever shows the result at that place enlarges
// it again.
FilterLayers::Layer FilterLayers::Blurred(Layer layer, Point deviation) {
    while (std::max(deviation.x, deviation.y) > WIDEST_BLUR) {
        const int shrinkX = deviation.x > WIDEST_BLUR ? 2 : 1;
        const int shrinkY = deviation.y > WIDEST_BLUR ? 2 : 1;
        const Layer smaller =
            NewLayer(layer.place, (layer.columns + shrinkX - 1) / shrinkX, (layer.rows + shrinkY - 1) / shrinkY);
        painter_.DrawInto(*smaller.storage, [&] {
            painter_.Clear(0);
            Show(layer, {0, 0, double(smaller.columns), double(smaller.rows)});
        });
        layer = smaller;
        deviation = {deviation.x / shrinkX, deviation.y / shrinkY};
    }
    for (const Point direction : {Point{deviation.x, 0}, Point{0, deviation.y}}) {
        const double along = direction.x + direction.y;
        if (along < 0.1)
            continue;
        const Layer blurred = NewLayer(layer.place, layer.columns, layer.rows);
        painter_.DrawInto(*blurred.storage, [&] {
            painter_.Clear(0);
            // One pixel's step in texture coordinates, which run over the whole storage and not
            // just the used columns: 1/128 for 100 columns.
            batch_.UseBlurShader(along, {direction.x > 0 ? 1.0 / layer.storage->width() : 0,
                                         direction.y > 0 ? 1.0 / layer.storage->height() : 0});
            Show(layer, {0, 0, double(layer.columns), double(layer.rows)});
            batch_.Flush();
        });
        layer = blurred;
    }
    return layer;
}

FilterLayers::Layer FilterLayers::Glowing(const Layer& layer, const GlowFilter& glow) {
    const auto share = [](std::uint8_t channel) { return float(channel) / 255; };
    // The colour rows take nothing from the picture but their constant, so the rim has one colour;
    // the last row keeps the blurred alpha, times the glow's own. An alpha of 0.5 halves it.
    const Layer rim = Recolored(Blurred(layer, {glow.blur, glow.blur}), {0,
                                                                         0,
                                                                         0,
                                                                         0,
                                                                         share(RedOf(glow.color)),   //
                                                                         0,
                                                                         0,
                                                                         0,
                                                                         0,
                                                                         share(GreenOf(glow.color)),   //
                                                                         0,
                                                                         0,
                                                                         0,
                                                                         0,
                                                                         share(BlueOf(glow.color)),   //
                                                                         0,
                                                                         0,
                                                                         0,
                                                                         float(glow.alpha),
                                                                         0});
    // No larger than the layer, since the margin from Filtered already has room for blur and
    // offset.
    const Layer glowing = NewLayer(layer.place, layer.columns, layer.rows);
    painter_.DrawInto(*glowing.storage, [&] {
        painter_.Clear(0);
        // The rim comes first, so that the object lies on top. It may have fewer columns than the
        // layer and is stretched to the full size here.
        Show(rim, {glow.offset.x, glow.offset.y, double(layer.columns), double(layer.rows)});
        Show(layer, {0, 0, double(layer.columns), double(layer.rows)});
    });
    return glowing;
}

FilterLayers::Layer FilterLayers::Turned(const Layer& layer, const PerspectiveFilter& turn, const Rectangle& visible,
                                         const Matrix& matrix) {
    // From target pixels back to the object's coordinates, where `center` is given, then the turn,
    // then forward to pixels again.
    const Projection projection = Then(Then(FromMatrix(matrix.Inverted()), InDepth(turn)), FromMatrix(matrix));
    const Rectangle place = WholePixels(Around(projection, layer.place, visible));
    if (place.isEmpty())
        return {};
    const Layer turned = NewLayer(place, int(place.width), int(place.height));
    painter_.DrawInto(*turned.storage, [&] {
        painter_.Clear(0);
        batch_.SetProjection(Then(projection, FromMatrix({1, 0, 0, 1, -place.x, -place.y})));
        // Placed in target pixels, as the projection expects, not at (0, 0) as in the other
        // passes.
        Show(layer, layer.place);
    });
    return turned;
}

void FilterLayers::Show(const Layer& layer, const Rectangle& place) {
    // Crops to the used part, for the storage is rounded up in size. The layer must have a
    // storage.
    const Texture whole{Ref(*layer.storage)};
    painter_.DrawTexture(Texture(whole, {0, 0, double(layer.columns), double(layer.rows)}), place);
}

FilterLayers::Layer FilterLayers::NewLayer(const Rectangle& place, int columns, int rows) {
    const auto roomy = [](int size) { return (size + 63) / 64 * 64; };   // so that moving objects find one again
    const int width = roomy(columns);
    const int height = roomy(rows);
    const auto unused = std::find_if(pool_.begin(), pool_.end(), [&](const Unused& candidate) {
        return candidate.storage->width() == width && candidate.storage->height() == height;
    });
    Ref<TextureStorage> storage;
    if (unused == pool_.end()) {
        storage = Create<TextureStorage>(width, height);
    } else {
        storage = std::move(unused->storage);
        pool_.erase(unused);
    }
    TextureStorage* const pointer = storage.get();
    // The deleter frees nothing: it holds the reference and puts the storage back into the pool.
    // No layer may therefore outlive this object.
    return {std::shared_ptr<TextureStorage>(
                pointer, [this, storage = std::move(storage)](auto*) { pool_.push_back({storage}); }),
            columns, rows, place};
}

void FilterLayers::ReleaseUnused() {
    // Resets the mark as it reads it, so an object has to come through Apply again in the next
    // frame to stay.
    for (auto kept = kept_.begin(); kept != kept_.end();)
        kept = std::exchange(kept->second.wasShown, false) ? std::next(kept) : kept_.erase(kept);
    // Comes second, so that textures of layers just dropped begin to count at once; the 61st count
    // without use frees one.
    std::erase_if(pool_, [](Unused& unused) { return ++unused.frames > FRAMES_TO_KEEP; });
}

}   // namespace Platform
