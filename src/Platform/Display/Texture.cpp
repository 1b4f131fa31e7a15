#include "Platform/Display/Texture.h"

#include "Platform/Core/Errors.h"
#include "Platform/Display/CardGrants.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Haste.h"
#include "Platform/Display/Image.h"
#include "Platform/Display/PixelFormat.h"
#include "Platform/Display/RenderTexture.h"
#include "Platform/Display/SoftwareDriver.h"
#include "Platform/Media/Loading.h"
#include "Platform/Media/Memory.h"

#include <GLES3/gl3.h>

#include <algorithm>
#include <bit>
#include <cmath>
#include <deque>
#include <optional>
#include <stdexcept>

namespace Platform {
namespace {

/// Textures of the graphics card that nobody needs any more. The next one of the same size takes one over: a canvas
/// that is replaced at every brush stroke would otherwise spend most of its time waiting for memory.
class SpareTextures {
public:
    static SpareTextures& instance() {
        static SpareTextures spares;
        return spares;
    }

    int context() const { return context_; }

    unsigned Take(int width, int height) {
        const auto spare = std::find_if(spares_.begin(), spares_.end(), [&](const Spare& candidate) {
            return candidate.width == width && candidate.height == height;
        });
        if (spare == spares_.end())
            return 0;
        const unsigned glName = spare->glName;
        spares_.erase(spare);
        return glName;
    }

    void Give(unsigned glName, int width, int height) {
        spares_.push_back({glName, width, height});
        std::size_t pixels = 0;
        for (auto spare = spares_.end(); spare != spares_.begin();) {   // the newest may stay
            --spare;
            pixels += std::size_t(spare->width) * spare->height;
            if (pixels > MOST_PIXELS) {
                glDeleteTextures(1, &spare->glName);
                deletedPixels_ += std::size_t(spare->width) * spare->height;
                stepsToWait_ = STEPS_UNTIL_FREED;
                spare = spares_.erase(spare);
            }
        }
    }

    /// Once a step: what a scene has left behind goes back to the system.
    void Advance() {
        if (stepsToWait_ == 0 || --stepsToWait_ > 0)
            return;
        if (std::exchange(deletedPixels_, 0) * sizeof(Color) < LARGE_PICTURE_BYTES)
            return;
        DeleteAll();
        Workers::instance().Post([]() -> Callback {
            ReturnGaps();
            return nullptr;
        });
    }

    void ContextEnds() {
        DeleteAll();
        deletedPixels_ = 0;
        ++context_;
    }

private:
    void DeleteAll() {
        for (const Spare& spare : std::exchange(spares_, {}))
            glDeleteTextures(1, &spare.glName);
    }

    static constexpr std::size_t MOST_PIXELS = 1'200'000;   // two canvases, but no background of a scene that was left
    static constexpr int STEPS_UNTIL_FREED = 3;   // a driver keeps a texture until the frames that show it are done
    struct Spare {
        unsigned glName;
        int width;
        int height;
    };
    std::vector<Spare> spares_;
    std::size_t deletedPixels_ = 0;
    int stepsToWait_ = 0;
    int context_ = 0;
};

constexpr int PIXELS_PER_STEP = 160'000;           // about 1.3 ms
constexpr int PIXELS_PER_HASTY_STEP = 2'200'000;   // a background, or half of the largest atlas

/// A picture on its way to the graphics card: first a worker makes room, then the storage is created, then its rows
/// follow.
struct PendingUpload {
    Ref<Bitmap> bitmap;
    std::function<void(Ref<Texture>)> onDone;
    std::shared_ptr<std::optional<Room>> room;   // null: nobody has been asked yet; empty: it is being made
    Ref<TextureStorage> storage;
    int rowsDone = 0;

    bool isFinished() const { return rowsDone == bitmap->height(); }
    /// Gives the pixels that it took from the step's budget.
    int Advance(int pixelBudget) {
        if (!room)
            AskForRoom();
        if (!room->has_value())
            return pixelBudget;
        if (!storage) {
            room->emplace();   // free now, for the driver to take
            storage = Create<TextureStorage>(bitmap->width(), bitmap->height());
            return Haste::isAskedFor() ? 0 : pixelBudget;
        }
        const int rows = std::clamp(pixelBudget / bitmap->width(), 1, bitmap->height() - rowsDone);
        storage->Upload(*bitmap, rowsDone, rows);
        rowsDone += rows;
        return rows * bitmap->width();
    }

private:
    void AskForRoom() {
        const std::size_t pixels = std::size_t(bitmap->width()) * bitmap->height();
        room = std::make_shared<std::optional<Room>>();
        if (pixels <= PIXELS_PER_STEP) {
            room->emplace();   // a small one needs no help
            return;
        }
        // As the software driver rounds it up, and no more: it would take any gap that is nearer to its size
        const auto roundedUp = [](int length, int step) { return std::size_t(length + step - 1) / step * step; };
        const std::size_t withPadding =
            roundedUp(bitmap->width(), 16) * roundedUp(bitmap->height(), 4) * sizeof(Color) + 4096;
        Workers::instance().Post([withPadding, room = room]() -> Callback {
            return [room, made = std::make_shared<Room>(MakeRoomFor(withPadding))] { *room = std::move(*made); };
        });
    }
};

std::deque<PendingUpload>& PendingUploads() {
    static std::deque<PendingUpload> uploads;
    return uploads;
}

}   // namespace

TextureStorage::TextureStorage(int width, int height) : width_(width), height_(height) {
    if (!glGetString(GL_VERSION))
        throw std::runtime_error("No texture without a window to draw in");
    int limit = 0;
    glGetIntegerv(GL_MAX_TEXTURE_SIZE, &limit);
    const std::string size = std::to_string(width) + " × " + std::to_string(height);
    if (width < 1 || height < 1 || width > limit || height > limit)
        throw std::runtime_error("No texture can be " + size + " pixels large");
    PixelsChange();
    context_ = SpareTextures::instance().context();
    glName_ = SpareTextures::instance().Take(width, height);
    if (glName_)
        return;
    glGenTextures(1, &glName_);
    glBindTexture(GL_TEXTURE_2D, glName_);
    if (!CardGrants(
            [&] { glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, nullptr); })) {
        glDeleteTextures(1, &glName_);
        throw std::runtime_error("The graphics card has no room for a texture of " + size + " pixels");
    }
}

TextureStorage::~TextureStorage() {
    if (context_ != SpareTextures::instance().context())
        return;   // went with its window; the name may be someone else's by now
    glDeleteFramebuffers(1, &framebuffer_);
    glDeleteRenderbuffers(1, &stencil_);
    SpareTextures::instance().Give(glName_, width_, height_);
}

void TextureStorage::ContextEnds() {
    SpareTextures::instance().ContextEnds();
}

void TextureStorage::Upload(const Bitmap& bitmap, int fromRow, int rowCount) {
    static std::vector<std::uint32_t> rows;   // reused: this runs in every step while large pictures arrive
    const int mostRows = std::max(PIXELS_PER_STEP / bitmap.width(), 1);
    glBindTexture(GL_TEXTURE_2D, glName_);
    for (int row = fromRow; row < fromRow + rowCount; row += mostRows) {
        const int count = std::min(mostRows, fromRow + rowCount - row);
        rows.resize(std::size_t(bitmap.width()) * count);
        ToCard(bitmap.pixels().data() + std::size_t(row) * bitmap.width(), rows.data(), rows.size());
        if (!CardGrants([&] {
                glTexSubImage2D(GL_TEXTURE_2D, 0, 0, row, bitmap.width(), count, GL_RGBA, GL_UNSIGNED_BYTE,
                                rows.data());
            }))
            throw std::runtime_error("The graphics card does not take a picture");
    }
    PixelsChange();
}

void TextureStorage::PixelsChange() {
    static std::uint64_t lastEdition = 0;
    edition_ = ++lastEdition;
    hasMipmaps_ = false;
}

bool TextureStorage::PrepareMipmaps() {
    if (hasMipmaps_)
        return true;
    glBindTexture(GL_TEXTURE_2D, glName_);
    // One by one: to the software driver each level is a target of its own, and so a list that would keep the texture
    const int lastLevel = int(std::bit_width(unsigned(std::max(width_, height_)))) - 1;
    hasMipmaps_ = CardGrants([&] {
        for (int level = 0; level < lastLevel; ++level) {
            AwaitSoftwareDriver();
            glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_BASE_LEVEL, level);
            glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAX_LEVEL, level + 1);
            glGenerateMipmap(GL_TEXTURE_2D);
        }
    });
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_BASE_LEVEL, 0);
    AwaitSoftwareDriver();
    return hasMipmaps_;
}

unsigned TextureStorage::Framebuffer() {
    PixelsChange();   // whoever asks is about to draw
    if (!framebuffer_) {
        glGenFramebuffers(1, &framebuffer_);
        glBindFramebuffer(GL_FRAMEBUFFER, framebuffer_);
        glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, glName_, 0);
        if (glCheckFramebufferStatus(GL_FRAMEBUFFER) != GL_FRAMEBUFFER_COMPLETE) {
            glDeleteFramebuffers(1, &framebuffer_);
            framebuffer_ = 0;
            throw std::runtime_error("The graphics card cannot draw into this texture");
        }
    }
    return framebuffer_;
}

void TextureStorage::PrepareStencil() {
    if (stencil_)
        return;
    glGenRenderbuffers(1, &stencil_);
    glBindRenderbuffer(GL_RENDERBUFFER, stencil_);
    if (!CardGrants([&] { glRenderbufferStorage(GL_RENDERBUFFER, GL_DEPTH24_STENCIL8, width_, height_); })) {
        glDeleteRenderbuffers(1, &stencil_);
        stencil_ = 0;
        throw std::runtime_error("The graphics card has no room for masks in a texture");
    }
    glBindFramebuffer(GL_FRAMEBUFFER, Framebuffer());
    glFramebufferRenderbuffer(GL_FRAMEBUFFER, GL_DEPTH_STENCIL_ATTACHMENT, GL_RENDERBUFFER, stencil_);
}

Ref<Texture> Texture::FromBitmap(const Bitmap& bitmap) {
    const Ref<TextureStorage> storage = Create<TextureStorage>(bitmap.width(), bitmap.height());
    storage->Upload(bitmap, 0, bitmap.height());
    return Create<Texture>(storage);
}

void Texture::FromBitmapAsync(Ref<Bitmap> bitmap, std::function<void(Ref<Texture>)> onDone) {
    PendingUploads().push_back({std::move(bitmap), std::move(onDone)});
}

void Texture::AdvanceUploads() {
    SpareTextures::instance().Advance();
    std::vector<std::pair<std::function<void(Ref<Texture>)>, Ref<Texture>>> finished;
    int budget = Haste::isAskedFor() ? PIXELS_PER_HASTY_STEP : PIXELS_PER_STEP;
    while (budget > 0 && !PendingUploads().empty()) {
        PendingUpload& upload = PendingUploads().front();
        const bool isWell = Guarded("texture upload", [&] { budget -= upload.Advance(budget); });
        if (isWell && !upload.isFinished())
            continue;
        finished.emplace_back(std::move(upload.onDone), isWell ? Create<Texture>(upload.storage) : nullptr);
        PendingUploads().pop_front();
    }
    for (auto& [onDone, texture] : finished)   // last: they may order more
        Guarded("texture upload", [&onDone = onDone, &texture = texture] { onDone(std::move(texture)); });
}

Texture::Texture(Ref<TextureStorage> storage)
    : storage_(std::move(storage)),
      region_{0, 0, double(storage_->width()), double(storage_->height())},
      frame_(region_) {}

Texture::Texture(const Texture& whole, Rectangle region, Rectangle frame, bool isRotated)
    : storage_(whole.storage_), region_(region), frame_(frame), isRotated_(isRotated || whole.isRotated_) {
    if (frame_.isEmpty())
        frame_ =
            isRotated ? Rectangle{0, 0, region.height, region.width} : Rectangle{0, 0, region.width, region.height};

    // What the whole picture's trimmed borders held is transparent here too.
    const Rectangle kept{-whole.frame_.x, -whole.frame_.y, whole.keptWidth(), whole.keptHeight()};
    const Rectangle seen = region.Intersection(kept);
    if (!isRotated) {
        frame_.x -= seen.x - region.x;
        frame_.y -= seen.y - region.y;
    }
    const Rectangle stored{seen.x - kept.x, seen.y - kept.y, seen.width, seen.height};
    region_ =
        whole.isRotated_ ? Rectangle{kept.height - stored.bottom(), stored.x, stored.height, stored.width} : stored;
    region_.x += whole.region_.x;
    region_.y += whole.region_.y;
}

bool Texture::IsDrawnAt(Point share) {
    constexpr double SHAPE_SCALE = 0.125;
    constexpr int LEAST_ALPHA = 64;
    if (!shape_)
        Guarded("shape", [this] {
            const int columns = int(std::ceil(width() * SHAPE_SCALE));
            const int rows = int(std::ceil(height() * SHAPE_SCALE));
            Container sheet;
            const Ref<Image> picture = sheet.AddImage(Ref(*this), {});
            picture->SetWidth(columns);
            picture->SetHeight(rows);
            shape_ = DrawToBitmap(sheet, columns, rows);
        });
    return !shape_ ||
           AlphaOf(shape_->Pixel(int(share.x * shape_->width()), int(share.y * shape_->height()))) >= LEAST_ALPHA;
}

}   // namespace Platform
