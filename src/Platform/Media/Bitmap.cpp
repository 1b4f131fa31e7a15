/*
 * Keeps a picture as one array of colours, row after row and not premultiplied, and fills, copies,
 * blends, scales and crops it. Operations on rectangles first go through Overlap, which cuts them
 * to what both pictures have, so the loops over rows need no checks of their own. Smooth scaling
 * works out the shares of old pixels for columns and rows apart, then mixes in width and after
 * that in height.
 */
#include "Platform/Media/Bitmap.h"

#include <algorithm>
#include <cmath>
#include <cstring>
#include <deque>
#include <stdexcept>

namespace Platform {

namespace {

// Gives invisible pixels one single value, whatever colour they carried: 0x00FF0000 becomes 0.
constexpr Color Clean(Color color) {
    return AlphaOf(color) ? color : 0;
}

/// One colour seen through its alpha over another, both not premultiplied.
Color Over(Color top, Color bottom) {
    // Shares are counted in 255 times 255ths to stay in whole numbers. Red 200 at alpha 128 over
    // an opaque red 100 has the shares 32640 and 32385, together 65025, which gives red 150 at
    // alpha 255. The sum must not be 0, so the top colour needs some alpha; BlendInside sees to
    // that.
    const unsigned topShare = AlphaOf(top) * 255u;
    const unsigned bottomShare = AlphaOf(bottom) * (255u - AlphaOf(top));
    const unsigned sum = topShare + bottomShare;
    const auto mix = [&](unsigned a, unsigned b) {
        return std::uint8_t((a * topShare + b * bottomShare + sum / 2) / sum);
    };
    return MakeColor(std::uint8_t((sum + 127) / 255), mix(RedOf(top), RedOf(bottom)),
                     mix(GreenOf(top), GreenOf(bottom)), mix(BlueOf(top), BlueOf(bottom)));
}

/// Which old pixels make a new one when a row or column changes its length, and how much each of them counts.
struct Blur {
    int first = 0;
    std::vector<float> shares;
};

/// Shrinking averages all that falls together, enlarging leads softly from one pixel to the next.
std::vector<Blur> Blurs(int oldLength, int newLength) {
    const double step = double(oldLength) / newLength;
    // When enlarging, the reach stays at 1, so that a new pixel still mixes its two nearest
    // neighbours. From 2 to 4 pixels, new pixel 1 has its center at 0.25 and takes 0.75 of old
    // pixel 0 and 0.25 of old pixel 1.
    const double reach = std::max(1.0, step);
    std::vector<Blur> blurs(newLength);
    for (int i = 0; i < newLength; ++i) {
        const double center = (i + 0.5) * step - 0.5;
        Blur& blur = blurs[i];
        // At the edges the range is cut to pixels that exist. As the center moves on with i,
        // `first` never goes back, which Scaled relies on when it drops rows.
        blur.first = std::clamp(int(std::ceil(center - reach)), 0, oldLength - 1);
        const int last = std::clamp(int(std::floor(center + reach)), blur.first, oldLength - 1);
        double sum = 0;
        for (int old = blur.first; old <= last; ++old) {
            const double share = std::max(0.0, 1 - std::abs(old - center) / reach);
            blur.shares.push_back(float(share));
            sum += share;
        }
        // Brings the sum back to 1, or the picture would change its brightness. From 4 to 2
        // pixels, new pixel 0 collects 0.75, 0.75 and 0.25, which become 3/7, 3/7 and 1/7.
        for (float& share : blur.shares)
            share = float(share / sum);
    }
    return blurs;
}

/// A pixel while it is being mixed. Colours weigh as much as they are visible, so that nothing bleeds out of
/// transparent ones.
struct Mixture {
    float alpha = 0;
    float red = 0;
    float green = 0;
    float blue = 0;

    void Add(const Mixture& other, float share) {
        alpha += other.alpha * share;
        red += other.red * share;
        green += other.green * share;
        blue += other.blue * share;
    }
    // Half an opaque red and half a transparent pixel give alpha 127.5 and red 255 times 127.5;
    // ToColor divides the alpha out again and finds full red, half visible, not a darker one.
    static Mixture Of(Color color) {
        const float alpha = AlphaOf(color);
        return {alpha, RedOf(color) * alpha, GreenOf(color) * alpha, BlueOf(color) * alpha};
    }
    Color ToColor() const {
        // Such an alpha would round to 0 anyway, and leaving here also avoids a division by zero.
        if (alpha < 0.5F)
            return 0;
        // Rounding errors in the shares can lift a value slightly above 255, which would not fit
        // into the byte.
        const auto round = [](float value) { return std::uint8_t(std::min(value + 0.5F, 255.0F)); };
        return MakeColor(round(alpha), round(red / alpha), round(green / alpha), round(blue / alpha));
    }
};

std::vector<Mixture> Narrowed(std::span<const Color> pixels, const std::vector<Blur>& columns) {
    std::vector<Mixture> row(pixels.size());
    // Each old pixel is weighted once here, though several new columns may use it.
    std::ranges::transform(pixels, row.begin(), Mixture::Of);
    std::vector<Mixture> narrowed(columns.size());
    for (std::size_t x = 0; x < columns.size(); ++x)
        for (std::size_t i = 0; i < columns[x].shares.size(); ++i)
            narrowed[x].Add(row[columns[x].first + i], columns[x].shares[i]);
    return narrowed;
}

}   // namespace

/// What lies inside both pictures when a rectangle of one is laid onto the other.
struct Bitmap::Overlap {
    int fromX, fromY, toX, toY, width, height;

    Overlap(const Bitmap& from, int fromLeft, int fromTop, int wantedWidth, int wantedHeight, const Bitmap& to,
            int toLeft, int toTop) {
        // Handles one axis. With from -3, to 5, length 10 and ends at 8 and 20, it skips 3 and
        // goes on from 0 to 8 with a length of 7. The sums are done in 64 bits because differences
        // of extreme ints would overflow. When the length comes out as 0, the two positions may
        // lie outside the pictures.
        const auto clip = [](int from, int to, int length, int fromEnd, int toEnd, int& clippedFrom, int& clippedTo) {
            const std::int64_t skipped = std::max<std::int64_t>({0, -std::int64_t(from), -std::int64_t(to)});
            const std::int64_t end =
                std::min<std::int64_t>({length, std::int64_t(fromEnd) - from, std::int64_t(toEnd) - to});
            clippedFrom = int(from + skipped);
            clippedTo = int(to + skipped);
            return int(std::max<std::int64_t>(0, end - skipped));
        };
        width = clip(fromLeft, toLeft, wantedWidth, from.width(), to.width(), fromX, toX);
        height = clip(fromTop, toTop, wantedHeight, from.height(), to.height(), fromY, toY);
    }
};

Bitmap::Bitmap(int width, int height, Color fill) : width_(width), height_(height) {
    // Has to come before the cast below, which would turn a negative side into a huge size.
    if (width < 1 || height < 1)
        throw std::invalid_argument("A picture can't be " + std::to_string(width) + " x " + std::to_string(height));
    pixels_.assign(std::size_t(width) * height, Clean(fill));
}

void Bitmap::SetPixel(int x, int y, Color color) {
    // A place outside the picture is ignored without an error.
    if (Contains(x, y))
        pixels_[std::size_t(y) * width_ + x] = Clean(color);
}

void Bitmap::SetRgb(int x, int y, Color color) {
    // Keeps the pixel's alpha and ignores that of `color`: 0x80112233 with 0xFF445566 becomes
    // 0x80445566. A fully transparent pixel stays 0, since SetPixel drops its colour.
    SetPixel(x, y, (Pixel(x, y) & 0xFF000000) | (color & 0xFFFFFF));
}

Ref<Bitmap> Bitmap::Clone() const {
    const Ref<Bitmap> clone = Create<Bitmap>(width_, height_);
    clone->pixels_ = pixels_;
    return clone;
}

void Bitmap::Fill(Color color) {
    std::ranges::fill(pixels_, Clean(color));
}

void Bitmap::Fill(int x, int y, int width, int height, Color color) {
    // Laying the picture onto itself at the same place cuts the rectangle to its bounds: x -5 with
    // width 20 fills columns 0 to 14.
    const Overlap inside(*this, x, y, width, height, *this, x, y);
    for (int row = 0; row < inside.height; ++row)
        std::fill_n(&pixels_[std::size_t(inside.toY + row) * width_ + inside.toX], inside.width, Clean(color));
}

void Bitmap::Copy(const Bitmap& from, int fromX, int fromY, int width, int height, int toX, int toY) {
    const Overlap inside(from, fromX, fromY, width, height, *this, toX, toY);
    if (inside.width == 0)
        return;
    const bool startsBelow = &from == this && inside.toY > inside.fromY;   // or rows would be overwritten unread
    for (int i = 0; i < inside.height; ++i) {
        // When rows 0 to 2 move to rows 1 to 3 of the same picture, row 2 goes first, then 1, then
        // 0.
        const int row = startsBelow ? inside.height - 1 - i : i;
        // Within one row, source and target may overlap too when a picture is copied onto itself,
        // which memcpy would not allow.
        std::memmove(&pixels_[std::size_t(inside.toY + row) * width_ + inside.toX],
                     &from.pixels_[std::size_t(inside.fromY + row) * from.width_ + inside.fromX],
                     inside.width * sizeof(Color));
    }
}

void Bitmap::Blend(const Bitmap& over, int x, int y) {
    BlendInside(over, Overlap(over, 0, 0, over.width(), over.height(), *this, x, y));
}

void Bitmap::Blend(const Bitmap& over, const Rectangle& part) {
    const int x = int(part.x);
    const int y = int(part.y);
    BlendInside(over, Overlap(over, x, y, int(part.right()) - x, int(part.bottom()) - y, *this, x, y));
}

void Bitmap::BlendInside(const Bitmap& over, const Overlap& inside) {
    for (int row = 0; row < inside.height; ++row) {
        const Color* top = over.pixels_.data() + std::size_t(inside.fromY + row) * over.width_ + inside.fromX;
        Color* bottom = pixels_.data() + std::size_t(inside.toY + row) * width_ + inside.toX;
        for (int i = 0; i < inside.width; ++i) {
            // Opaque pixels replace what is below and need no mixing; fully transparent ones leave
            // it as it is and never reach Over.
            if (AlphaOf(top[i]) == 255)
                bottom[i] = top[i];
            else if (AlphaOf(top[i]) > 0)
                bottom[i] = Over(top[i], bottom[i]);
        }
    }
}

Ref<Bitmap> Bitmap::Scaled(int width, int height, bool isSmooth) const {
    if (width == width_ && height == height_)
        return Clone();
    // Throws for a side below 1, before anything below divides by it.
    const Ref<Bitmap> scaled = Create<Bitmap>(width, height);
    Color* pixel = scaled->pixels_.data();
    if (!isSmooth) {
        // Takes the old pixel under the middle of the new one, in whole numbers: from 5 to 2
        // pixels, these are 5 / 4 = 1 and 15 / 4 = 3.
        const auto nearest = [](int i, int newLength, int oldLength) {
            return std::size_t((2 * std::int64_t(i) + 1) * oldLength / (2 * std::int64_t(newLength)));
        };
        std::vector<std::size_t> columns(width);
        for (int x = 0; x < width; ++x)
            columns[x] = nearest(x, width, width_);
        for (int y = 0; y < height; ++y) {
            const Color* row = pixels_.data() + nearest(y, height, height_) * width_;
            for (const std::size_t column : columns)
                *pixel++ = row[column];
        }
        return scaled;
    }

    const std::vector<Blur> columns = Blurs(width_, width);
    const std::vector<Blur> rows = Blurs(height_, height);
    std::deque<std::vector<Mixture>> narrowed;   // the rows at hand: right in width, not yet in height
    int firstAtHand = 0;
    for (const Blur& blur : rows) {
        // Reads only the rows that this blur still lacks. From 4 rows to 2, the first blur needs
        // rows 0 to 2 and the second rows 1 to 3, so row 3 is added and row 0 dropped. No dropped
        // row is needed again, so memory holds a few mixed rows and not the whole picture.
        while (firstAtHand + narrowed.size() < blur.first + blur.shares.size())
            narrowed.push_back(Narrowed(pixels().subspan((firstAtHand + narrowed.size()) * width_, width_), columns));
        for (; firstAtHand < blur.first; ++firstAtHand)
            narrowed.pop_front();
        std::vector<Mixture> mixed(width);
        for (std::size_t i = 0; i < blur.shares.size(); ++i)
            for (int x = 0; x < width; ++x)
                mixed[x].Add(narrowed[i][x], blur.shares[i]);
        // The returned position is just behind the row written, where the next one begins.
        pixel = std::transform(mixed.begin(), mixed.end(), pixel, [](const Mixture& m) { return m.ToColor(); });
    }
    return scaled;
}

Ref<Bitmap> Bitmap::Cropped(int x, int y, int width, int height, Color outside) const {
    // Copy touches only what both share, so the rest keeps `outside`: with x -2, the two left
    // columns do.
    const Ref<Bitmap> cropped = Create<Bitmap>(width, height, outside);
    cropped->Copy(*this, x, y, width, height, 0, 0);
    return cropped;
}

}   // namespace Platform
