#pragma once

#include "Platform/Core/Geometry.h"
#include "Platform/Core/Ref.h"
#include "Platform/Media/Bitmap.h"

#include <cstdint>
#include <functional>
#include <string>

namespace Platform {

/// The pixels on the graphics card; as many textures as wish may show parts of them.
class TextureStorage : public Counted {
public:
    /// Its pixels are undefined until something is uploaded or drawn. Throws std::runtime_error when the graphics card
    /// refuses, or when there is no window yet.
    TextureStorage(int width, int height);
    ~TextureStorage() override;

    int width() const { return width_; }
    int height() const { return height_; }
    unsigned glName() const { return glName_; }
    std::uint64_t edition() const { return edition_; }   // no other pixels, here or in another storage, had this number
    bool PrepareMipmaps();   // made when the first trilinear image is drawn; false when the graphics card refuses
    void Upload(const Bitmap& bitmap, int fromRow, int rowCount);   // this and the next two throw then

    unsigned Framebuffer();   // to draw into this texture; made when it is first asked for
    void PrepareStencil();    // for masks in it

    static void ContextEnds();   // the window closes: all textures go with it, whoever still has them

private:
    void PixelsChange();

    int width_;
    int height_;
    unsigned glName_ = 0;
    unsigned framebuffer_ = 0;
    unsigned stencil_ = 0;
    std::uint64_t edition_ = 0;
    bool hasMipmaps_ = false;
    int context_ = 0;
};

/// A picture to show, whole or a part of an atlas.
///
/// Textures are counted like everything else: an image keeps its texture, and a texture keeps the atlas it lies in,
/// so an atlas that is unloaded stays for as long as something still shows a piece of it.
class Texture : public Counted {
public:
    /// Uploads at once. Throws std::runtime_error when the graphics card refuses.
    static Ref<Texture> FromBitmap(const Bitmap& bitmap);
    /// Uploads in slices over several steps; `onDone` gets the texture, or null when it failed, in a later step.
    static void FromBitmapAsync(Ref<Bitmap> bitmap, std::function<void(Ref<Texture>)> onDone);
    /// The application calls it once a step. It uploads so many pixels, not so many milliseconds: runs repeat exactly.
    static void AdvanceUploads();

    explicit Texture(Ref<TextureStorage> storage);
    /// A part of another one, in its coordinates. `frame` is the untrimmed picture seen from the region: (−frameX,
    /// −frameY, width, height); an empty frame means that nothing was trimmed. `isRotated`: stored turned clockwise by
    /// a quarter.
    Texture(const Texture& whole, Rectangle region, Rectangle frame = {}, bool isRotated = false);

    double width() const { return frame_.width; }   // as the picture was drawn, transparent borders included
    double height() const { return frame_.height; }
    const Rectangle& region() const { return region_; }   // in pixels of the storage
    const Rectangle& frame() const { return frame_; }
    bool isRotated() const { return isRotated_; }
    double keptWidth() const { return isRotated_ ? region_.height : region_.width; }   // of what was not trimmed
    double keptHeight() const { return isRotated_ ? region_.width : region_.height; }
    TextureStorage& storage() const { return *storage_; }

    /// Whether something is drawn there, at a share of its width and height. Asks the graphics card the first time.
    bool IsDrawnAt(Point share);

    const std::string& name() const { return name_; }   // within its atlas
    void SetName(std::string name) { name_ = std::move(name); }

private:
    Ref<TextureStorage> storage_;
    Rectangle region_;
    Rectangle frame_;
    bool isRotated_ = false;
    std::string name_;
    Ref<Bitmap> shape_;   // small; null until somebody asks
};

}   // namespace Platform
