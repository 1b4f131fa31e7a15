/*
 * Turns the display list into quads for OpenGL ES and keeps the state needed for masks, filters
 * and off-screen targets. DrawObject leads to DrawSeen, which combines matrix, alpha and blend
 * mode, then goes through mask and filter to the object's own Draw; that calls back into the
 * drawing methods here. While `likeness` is set, the same walk writes down numbers instead of
 * drawing. Quads wait in the batch, so it is flushed before the clip, stencil or target changes.
 * BeginFrame sets up target and look; EndFrame sends the rest and tidies up the layers.
 */
#include "Platform/Display/Painter.h"

#include "Platform/Core/Errors.h"
#include "Platform/Display/Batch.h"
#include "Platform/Display/FilterLayers.h"
#include "Platform/Display/PixelFormat.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/Stage.h"

#include <GLES3/gl3.h>

#include <algorithm>
#include <cmath>
#include <stdexcept>

namespace Platform {
namespace {

constexpr double MIPMAPS_BELOW_SCALE = 0.4;   // down to here, the four nearest pixels leave hardly any out

Painter* currentPainter = nullptr;

/// Puts a value back at the end of the block, whatever happens in it.
template <class T>
class Restorer {
public:
    explicit Restorer(T& value) : value_(value), saved_(value) {}
    ~Restorer() { value_ = saved_; }
    Restorer(const Restorer&) = delete;
    const T& saved() const { return saved_; }

private:
    T& value_;
    const T saved_;
};

/// Whole pixels, as the rasterizer sees them: a pixel belongs to the rectangle that covers its middle.
Rectangle CoveredPixels(const Rectangle& rectangle) {
    // From 1.6 to 4.4 gives 2 to 4, so pixels 2 and 3: their middles 2.5 and 3.5 lie inside, 1.5
    // and 4.5 do not.
    const double left = std::ceil(rectangle.x - 0.5);
    const double top = std::ceil(rectangle.y - 0.5);
    return {left, top, std::ceil(rectangle.right() - 0.5) - left, std::ceil(rectangle.bottom() - 0.5) - top};
}

// Red goes into the lowest byte, alpha into the highest. Colours are multiplied by alpha before
// they are clamped, so full red at alpha 0.5 gives 128 in both bytes, and a red of 2 at 0.25 still
// gives 0.5.
std::uint32_t Premultiplied(double red, double green, double blue, double alpha) {
    const auto byte = [](double share) { return std::uint32_t(std::clamp(share, 0.0, 1.0) * 255 + 0.5); };
    alpha = std::clamp(alpha, 0.0, 1.0);
    return byte(red * alpha) | byte(green * alpha) << 8 | byte(blue * alpha) << 16 | byte(alpha) << 24;
}

std::uint32_t Premultiplied(Color color, double alpha) {
    return Premultiplied(RedOf(color) / 255.0, GreenOf(color) / 255.0, BlueOf(color) / 255.0, alpha);
}

}   // namespace

struct Painter::Implementation {
    explicit Implementation(Painter& painter) : painter(painter) {}

    /// What an object takes over from the containers around it.
    struct Look {
        Matrix matrix;   // from its own coordinates to pixels of the target
        double alpha = 1;
        BlendMode blend = BlendMode::NORMAL;
    };
    struct Target {
        TextureStorage* texture = nullptr;   // null: the window
        int width = 0;
        int height = 0;
        Rectangle clip;      // in whole pixels
        int maskDepth = 0;   // only pixels with this stencil value are drawn
        // Goes back to false with a new target, so the buffer is cleared before the first mask
        // there.
        bool hasStencil = false;
    };

    Painter& painter;
    Batch batch;
    FilterLayers layers{painter, batch};
    Target target;
    Look look;
    bool isDrawingShape = false;                  // into the stencil buffer, for a mask
    FilterLayers::Likeness* likeness = nullptr;   // while there is one, nothing is drawn: it is only noted there
    Statistics statistics;
    bool isFrameFaulty = false;   // something is missing on the screen
    bool isFaultKnown = false;    // for as long as frame after frame is faulty

    void SelectTarget() {
        batch.SetTarget(target.texture ? target.texture->Framebuffer() : 0, target.width, target.height,
                        !target.texture);
        batch.UsePictureShader();
        glColorMask(true, true, true, true);   // a mask that failed half way may have left it off
        SelectClip();
    }

    void SelectClip() {
        const Rectangle& clip = target.clip;
        // The window counts its rows from below, a texture from the top: in a window 600 high, a
        // clip from 100 to 150 starts at 450.
        const double fromBelow = target.texture ? clip.y : target.height - clip.bottom();
        glScissor(int(clip.x), int(fromBelow), int(clip.width), int(clip.height));
        glEnable(GL_SCISSOR_TEST);
        if (target.maskDepth == 0)
            return glDisable(GL_STENCIL_TEST);
        glEnable(GL_STENCIL_TEST);
        // With masks one within another, a pixel has to lie inside them all to reach this count.
        glStencilFunc(GL_EQUAL, target.maskDepth, 0xFF);
        glStencilOp(GL_KEEP, GL_KEEP, GL_KEEP);
    }

    void DrawSeen(DisplayObject& object, const Matrix& matrix) {
        const Restorer outerLook(look);
        look.matrix = matrix;
        // The alpha of objects in a mask is ignored, so a faded mask cuts as much as an opaque
        // one.
        look.alpha = isDrawingShape ? 1 : look.alpha * object.alpha();
        if (object.blendMode() != BlendMode::NORMAL)
            look.blend = object.blendMode();
        if (look.alpha <= 0)
            return;
        if (likeness)
            NoteWhole(object);
        else if (target.texture || isDrawingShape)   // a texture may be kept: whoever draws into it hears of a fault
            DrawWhole(object);
        else
            OnScreen([&] { DrawWhole(object); });
    }

    void DrawWhole(DisplayObject& object) {
        // The mask lies outside the filter: a glow is cut off by it as well.
        if (object.mask() && !isDrawingShape)
            DrawMasked(object);
        else
            DrawFiltered(object);
    }

    /// What cannot be drawn is missing in this frame, and the next one tries again. Only the first of them is reported.
    template <class Draw>
    void OnScreen(const Draw& draw) {
        try {
            draw();
        } catch (...) {
            if (!std::exchange(isFaultKnown, true))
                ReportCurrentException("drawing");
            isFrameFaulty = true;
            // Unwinding has put `target` back by now, so SelectTarget returns to the one in use
            // before the failed drawing.
            batch.Forget();
            SelectTarget();
        }
    }

    /// Goes through the object as if to draw it apart, which costs far less than the drawing.
    FilterLayers::Likeness LikenessOf(DisplayObject& object) {
        FilterLayers::Likeness noted;
        const Restorer outerLikeness(likeness);
        const Restorer outerLook(look);
        likeness = &noted;
        // Full alpha and normal blending, as drawApart uses too. Both act when the finished layer
        // is shown, so a fading object keeps its layer.
        look = {look.matrix};
        // Not NoteWhole: the object's own mask is applied to the finished layer and so is no part
        // of it.
        NoteFiltered(object);
        return noted;
    }

    void NoteWhole(DisplayObject& object) {
        if (isDrawingShape || (!object.mask() && !object.filter()))
            return object.Draw(painter);
        if (object.mask()) {
            Note({double(object.isMaskInverted()), object.maskThreshold()});
            const Restorer outerShape(isDrawingShape);
            isDrawingShape = true;
            // Noted as a shape, just as DrawMaskShape draws it, so that what a mask ignores does
            // not call for a new layer.
            DrawSeen(*object.mask(), MatrixOfMask(object));
            Note({double(likeness->size())});
        }
        NoteFiltered(object);
    }

    void NoteFiltered(DisplayObject& object) {
        if (object.filter())
            FilterLayers::Describe(*object.filter(), *likeness);
        Note(look.matrix);
        object.Draw(painter);
        Note({double(likeness->size())});   // tells what lies within it from what follows
    }

    void Note(std::initializer_list<double> numbers) { likeness->insert(likeness->end(), numbers); }
    void Note(const Matrix& matrix) { Note({matrix.a, matrix.b, matrix.c, matrix.d, matrix.tx, matrix.ty}); }

    void DrawFiltered(DisplayObject& object) {
        if (!object.filter() || isDrawingShape)
            return object.Draw(painter);
        const Matrix matrix = look.matrix;
        const auto drawApart = [&](Point origin) {
            look = {matrix.Then({1, 0, 0, 1, -origin.x, -origin.y})};
            object.Draw(painter);
        };
        const FilterLayers::Layer layer =
            layers.Apply(object, LikenessOf(object), object.BoundsThrough(matrix), target.clip, matrix, drawApart);
        if (!layer.storage)
            return;
        const Restorer ownLook(look);
        // The layer's place is in target pixels already. Alpha and blend mode stay and act on the
        // picture as a whole, so overlapping parts do not shine through one another.
        look.matrix = {};
        layers.Show(layer, layer.place);
        batch.Flush();   // the layer may be used again at once
    }

    Matrix MatrixOfMask(const DisplayObject& object) const {
        const DisplayObject& mask = *object.mask();
        // A mask on the display list stays where it is there; one without a parent is placed in
        // the object's own coordinates. `look.matrix` must be that of the object.
        return (mask.parent() ? mask.ToSpace(&object) : mask.ToParent()).Then(look.matrix);
    }

    /// The mask adds 1 to the stencil buffer wherever its shape lies within the masks around it.
    void DrawMasked(DisplayObject& object) {
        DisplayObject& mask = *object.mask();
        const Matrix matrix = MatrixOfMask(object);
        const bool isInverted = object.isMaskInverted();
        // An upright rectangle can be cut by the scissor test alone, which spares the stencil
        // passes.
        const bool isClipEnough = !isInverted && matrix.isUpright() && dynamic_cast<Quad*>(&mask);

        batch.Flush();
        // Before `outerTarget` copies the target, so that `hasStencil` is still set afterwards.
        // Otherwise the next mask would clear the buffer again.
        if (!isClipEnough)
            PrepareStencil();
        const Restorer outerTarget(target);
        // An inverted mask shows what lies outside its shape, so its bounds limit nothing.
        if (!isInverted)
            target.clip = target.clip.Intersection(CoveredPixels(mask.BoundsThrough(matrix)));
        if (target.clip.isEmpty())
            return;
        if (!isClipEnough)
            DrawMaskShape(mask, matrix, isInverted, object.maskThreshold());
        SelectClip();
        DrawFiltered(object);
        batch.Flush();
        // Sets values above the outer depth back to it, say 2 to 1 inside one outer mask. The clip
        // is still the narrow one, and nothing was raised outside it.
        if (!isClipEnough)
            FillStencil(GL_LESS, outerTarget.saved().maskDepth, GL_REPLACE);
        // Done here and not left to the Restorer, because SelectClip reads it.
        target = outerTarget.saved();
        SelectClip();
    }

    void DrawMaskShape(DisplayObject& mask, const Matrix& matrix, bool isInverted, double threshold) {
        const int depth = target.maskDepth;
        // At depth 0 this raises the clip to 1, and the shape then lowers its pixels to 0; what
        // stays at 1 lies outside the shape.
        if (isInverted)   // everything, then the shape is taken away again
            FillStencil(GL_EQUAL, depth, GL_INCR);
        SelectClip();
        glEnable(GL_STENCIL_TEST);
        // A pixel once changed no longer equals the reference, so overlapping parts of the shape
        // count once.
        glStencilFunc(GL_EQUAL, isInverted ? depth + 1 : depth, 0xFF);
        glStencilOp(GL_KEEP, GL_KEEP, isInverted ? GL_DECR : GL_INCR);
        glColorMask(false, false, false, false);
        batch.UseShapeShader(threshold);
        {
            const Restorer outerLook(look);
            const Restorer outerShape(isDrawingShape);
            isDrawingShape = true;
            DrawSeen(mask, matrix);
            batch.Flush();
        }
        batch.UsePictureShader();
        glColorMask(true, true, true, true);
        // Last, because the shape itself is tested against the old depth.
        target.maskDepth = depth + 1;
    }

    void PrepareStencil() {
        if (target.hasStencil)
            return;
        if (target.texture)
            target.texture->PrepareStencil();
        SelectTarget();
        // The scissor test would limit glClear to the current clip, yet `hasStencil` speaks for
        // the whole target.
        glDisable(GL_SCISSOR_TEST);
        glClear(GL_STENCIL_BUFFER_BIT);
        target.hasStencil = true;
        SelectClip();
    }

    /// Changes the stencil buffer within the clip where its value compares so (reference first).
    void FillStencil(unsigned comparison, int reference, unsigned operation) {
        SelectClip();
        glEnable(GL_STENCIL_TEST);
        glStencilFunc(comparison, reference, 0xFF);
        glStencilOp(GL_KEEP, GL_KEEP, operation);
        glColorMask(false, false, false, false);
        // Placed without a matrix, since the clip is in target pixels; with the colour mask off,
        // it touches just the stencil buffer.
        AddQuad({batch.plainTexture()}, target.clip, {}, {0, 0, 1, 1}, 0);
        batch.Flush();
        glColorMask(true, true, true, true);
    }

    void AddQuad(const Batch::Paint& paint, const Rectangle& place, const Matrix& matrix, const Rectangle& from,
                 std::uint32_t rgba, bool isRotated = false) {
        if (likeness) {
            Note({place.x, place.y, place.width, place.height, from.x, from.y, from.width, from.height, double(rgba),
                  double(isRotated), double(paint.smoothing), double(paint.blend)});
            return Note(matrix);
        }
        const auto left = float(from.x), top = float(from.y), right = float(from.right()),
                   bottom = float(from.bottom());
        // One corner and two edges are enough, as the matrix keeps parallels. The order is top
        // left, top right, bottom right, bottom left.
        const Point corner = matrix.Apply(Point{place.x, place.y});
        const Point along{matrix.a * place.width, matrix.b * place.width};
        const Point down{matrix.c * place.height, matrix.d * place.height};
        Batch::Vertex* vertex = batch.AddQuad(paint);
        vertex[0] = {float(corner.x), float(corner.y), left, top, rgba};
        vertex[1] = {float(corner.x + along.x), float(corner.y + along.y), right, top, rgba};
        vertex[2] = {float(corner.x + along.x + down.x), float(corner.y + along.y + down.y), right, bottom, rgba};
        vertex[3] = {float(corner.x + down.x), float(corner.y + down.y), left, bottom, rgba};
        if (!isRotated)
            return;
        // The picture lies in its storage turned by a quarter clockwise: its top edge runs down
        // the right side of the region.
        vertex[0].u = vertex[1].u = right;
        vertex[2].u = vertex[3].u = left;
        vertex[0].v = vertex[3].v = top;
        vertex[1].v = vertex[2].v = bottom;
    }

    void DrawPicture(const Texture& texture, const Rectangle& place, const Matrix& matrix, std::uint32_t rgba,
                     Smoothing smoothing) {
        const Rectangle& frame = texture.frame();
        const Rectangle& region = texture.region();
        if (frame.isEmpty() || region.isEmpty())
            return;
        const double scaleX = place.width / frame.width;
        const double scaleY = place.height / frame.height;
        // The storage may hold less than the frame, at an offset. A frame 50 wide with x −5 and 40
        // kept, shown 100 wide at 0, is scaled by 2 and lands at 10, 80 wide.
        const Rectangle kept{place.x - frame.x * scaleX, place.y - frame.y * scaleY, texture.keptWidth() * scaleX,
                             texture.keptHeight() * scaleY};

        TextureStorage& storage = texture.storage();
        // AddQuad notes no texture, so the storage's edition() has to stand for it.
        if (likeness)
            Note({double(storage.edition())});
        if (smoothing == Smoothing::TRILINEAR) {
            // Pixels of the target for one of the picture. At half size that is 0.25, above 0.4² =
            // 0.16, so no mipmaps; at 0.3 it is 0.09 and they are asked for.
            const double area = std::abs(matrix.a * matrix.d - matrix.b * matrix.c) * std::abs(scaleX * scaleY);
            const bool isMuchSmaller = area < MIPMAPS_BELOW_SCALE * MIPMAPS_BELOW_SCALE;
            if (!isMuchSmaller || !storage.PrepareMipmaps())
                smoothing = Smoothing::BILINEAR;   // else as smooth, and no mipmaps to make and to keep
        }
        const double width = storage.width();
        const double height = storage.height();
        AddQuad({storage.glName(), smoothing, look.blend}, kept, matrix,
                {region.x / width, region.y / height, region.width / width, region.height / height}, rgba,
                texture.isRotated());
    }
};

Painter::Painter() : implementation_(std::make_unique<Implementation>(*this)) {
    currentPainter = this;
}

Painter::~Painter() {
    implementation_.reset();   // its own textures first
    TextureStorage::ContextEnds();
    if (currentPainter == this)
        currentPainter = nullptr;
}

Painter& Painter::instance() {
    if (!currentPainter)
        throw std::runtime_error("Nothing can be drawn without a window");
    return *currentPainter;
}

void Painter::BeginFrame(int width, int height, Color background) {
    Implementation& own = *implementation_;
    own.batch.drawCalls = own.batch.quads = 0;
    own.look = {};
    own.target = {nullptr, width, height, {0, 0, double(width), double(height)}};
    own.SelectTarget();
    Clear(background | 0xFF000000);
}

void Painter::EndFrame() {
    Implementation& own = *implementation_;
    own.OnScreen([&] { own.batch.Flush(); });
    own.layers.ReleaseUnused();
    // A frame without fault clears the mark, so that a later fault is reported again.
    own.isFaultKnown = std::exchange(own.isFrameFaulty, false);
    if (own.isFaultKnown)
        Stage::RequestRedraw();
    own.statistics = {own.batch.drawCalls, own.batch.quads};
}

const Painter::Statistics& Painter::statistics() const {
    return implementation_->statistics;
}

void Painter::DrawObject(DisplayObject& object) {
    if (object.visible() && !object.isMask())
        implementation_->DrawSeen(object, object.ToParent().Then(implementation_->look.matrix));
}

// Unlike the other, this asks neither for visible() nor for the object's own matrix.
void Painter::DrawObject(DisplayObject& object, const Matrix& matrix, double alpha) {
    const Restorer outerLook(implementation_->look);
    implementation_->look.alpha *= alpha;
    implementation_->DrawSeen(object, matrix.Then(implementation_->look.matrix));
}

void Painter::DrawTexture(const Texture& texture, const Rectangle& place, Color tint, Smoothing smoothing) {
    Implementation& own = *implementation_;
    own.DrawPicture(texture, place, own.look.matrix, Premultiplied(tint, own.look.alpha), smoothing);
}

void Painter::FillRectangle(const Rectangle& rectangle, Color color) {
    Implementation& own = *implementation_;
    own.AddQuad({own.batch.plainTexture(), Smoothing::BILINEAR, own.look.blend}, rectangle, own.look.matrix,
                {0, 0, 1, 1}, Premultiplied(color, own.look.alpha));
}

void Painter::FillDisc(Point center, double radius, Color color) {
    Implementation& own = *implementation_;
    const Matrix& matrix = own.look.matrix;
    // The radius in target pixels along the more stretched axis. 100 give 20 wedges, 4 give the
    // least, 6.
    const double pixels = std::max(std::hypot(matrix.a, matrix.b), std::hypot(matrix.c, matrix.d)) * radius;
    const int wedges = std::clamp(int(std::sqrt(pixels) * 2), 6, 100);   // each with one corner on its arc
    const std::uint32_t rgba = Premultiplied(color, own.look.alpha);
    if (own.likeness) {
        own.Note({center.x, center.y, radius, double(rgba), double(own.look.blend)});
        return own.Note(matrix);
    }
    // Half a wedge per step, −1 for the centre: a quad takes the centre and three points of the
    // arc, so 20 wedges make 40 corners, and the last point meets the first at a full turn.
    const auto corner = [&](int halfWedge) {
        const double angle = PI * halfWedge / wedges;
        const Point point = halfWedge < 0 ? center : center + Point{std::cos(angle), std::sin(angle)} * radius;
        const Point pixel = matrix.Apply(point);
        return Batch::Vertex{float(pixel.x), float(pixel.y), 0, 0, rgba};
    };
    for (int i = 0; i < wedges; ++i) {
        Batch::Vertex* vertex = own.batch.AddQuad({own.batch.plainTexture(), Smoothing::BILINEAR, own.look.blend});
        vertex[0] = corner(-1);
        vertex[1] = corner(2 * i);
        vertex[2] = corner(2 * i + 1);
        vertex[3] = corner(2 * i + 2);
    }
}

void Painter::DrawSprite(const Texture& texture, Point center, Point size, double rotation,
                         const std::array<float, 4>& rgba) {
    Implementation& own = *implementation_;
    const double cosine = std::cos(rotation);
    const double sine = std::sin(rotation);
    own.DrawPicture(texture, {-size.x / 2, -size.y / 2, size.x, size.y},
                    Matrix{cosine, sine, -sine, cosine, center.x, center.y}.Then(own.look.matrix),
                    Premultiplied(rgba[0], rgba[1], rgba[2], rgba[3] * own.look.alpha), Smoothing::BILINEAR);
}

void Painter::DrawInto(TextureStorage& texture, const std::function<void()>& draw) {
    Implementation& own = *implementation_;
    // What waits belongs to the target in use until now.
    own.batch.Flush();
    struct Return {
        Implementation& painter;
        const Implementation::Target target = painter.target;
        const Implementation::Look look = painter.look;
        ~Return() {
            // After a failure, this drops quads meant for the texture; after success none are
            // waiting.
            painter.batch.Forget();
            painter.target = target;
            painter.look = look;
            painter.SelectTarget();
        }
    } back{own};
    const Restorer outerLikeness(own.likeness);
    // Within a noting walk this still has to draw, since the texture's pixels are wanted.
    own.likeness = nullptr;
    own.look = {};
    own.target = {
        &texture, texture.width(), texture.height(), {0, 0, double(texture.width()), double(texture.height())}};
    own.SelectTarget();
    draw();
    // Has to come before `back` ends, which forgets what is still waiting.
    own.batch.Flush();
}

void Painter::Clear(Color color) {
    Implementation& own = *implementation_;
    // Quads waiting from before would otherwise land on the cleared ground.
    own.batch.Flush();
    const std::uint32_t pixel = ToCard(color);
    const auto share = [&](int shift) { return float(pixel >> shift & 255) / 255; };
    glClearColor(share(0), share(8), share(16), share(24));
    glClear(GL_COLOR_BUFFER_BIT);
}

}   // namespace Platform
