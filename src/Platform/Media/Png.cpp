/*
 * Reads and writes PNGs in memory through libpng. Both directions keep the library's structs in an
 * object that frees them at the end, and make the calls that can fail inside Try, which turns a
 * long jump into an exception. Decoding brings each kind of PNG to four bytes a pixel, checks the
 * claimed size, and only then allocates the bitmap and reads into its rows. Encoding leaves alpha
 * out when the whole picture is opaque.
 */
#include "Platform/Media/Memory.h"
#include "Platform/Media/PictureFormats.h"

#include <png.h>

#include <algorithm>
#include <bit>
#include <csetjmp>
#include <cstring>
#include <stdexcept>

namespace Platform {

// Color is 0xAARRGGBB, which lies in memory in just this order, so rows can pass between the
// bitmap and libpng without a conversion of our own.
static_assert(std::endian::native == std::endian::little, "A pixel's bytes are read as blue, green, red, alpha");

namespace {

/// What libpng has to complain about. It leaves by a long jump, which must not pass anything that has a destructor:
/// so each of our steps holds plain values only, and the exception is thrown here.
struct Complaint {
    char text[128] = "";

    static void Remember(png_structp png, png_const_charp text) {
        // The buffer starts as zeros and at most 127 characters are copied, so a longer message is
        // cut but still ends in a zero.
        std::strncpy(static_cast<Complaint*>(png_get_error_ptr(png))->text, text, sizeof(Complaint::text) - 1);
        png_longjmp(png, 1);
    }
    static void Ignore(png_structp, png_const_charp) {}

    template <class Step>
    void Try(png_structp png, const Step& step) {
        // Gives 0 when first called and 1 after the jump from Remember. The jump is only valid
        // while this call of Try is still running, so a library call that may fail belongs inside
        // a step.
        if (setjmp(png_jmpbuf(png)))
            throw std::runtime_error(std::string("Bad PNG: ") + text);
        step();
    }
};

struct Reader {
    std::span<const std::uint8_t> rest;
    Complaint complaint;
    png_structp png = png_create_read_struct(PNG_LIBPNG_VER_STRING, &complaint, Complaint::Remember, Complaint::Ignore);
    png_infop info = png ? png_create_info_struct(png) : nullptr;

    explicit Reader(std::span<const std::uint8_t> file) : rest(file) {
        if (!info)
            throw std::runtime_error("No memory to read a PNG");
        // libpng wants exactly `count` bytes or an error, which does not return. Each call takes
        // its bytes off the front of `rest`.
        png_set_read_fn(png, this, [](png_structp png, png_bytep to, std::size_t count) {
            auto& rest = static_cast<Reader*>(png_get_io_ptr(png))->rest;
            if (count > rest.size())
                png_error(png, "the file is cut short");
            std::memcpy(to, rest.data(), count);
            rest = rest.subspan(count);
        });
    }
    Reader(const Reader&) = delete;
    ~Reader() { png_destroy_read_struct(&png, &info, nullptr); }
};

}   // namespace

Ref<Bitmap> DecodePng(std::span<const std::uint8_t> file) {
    Reader reader(file);
    png_structp png = reader.png;
    reader.complaint.Try(png, [&] {
        png_read_info(png, reader.info);
        png_set_expand(png);     // palettes, few bits, and the one colour that stands for transparent
        png_set_scale_16(png);   // to 8 bits
        png_set_gray_to_rgb(png);
        // Only a picture without alpha gets the filler. With the conversions above, each pixel
        // then takes four bytes, as the bitmap's rows require.
        png_set_filler(png, 0xFF, PNG_FILLER_AFTER);
        png_set_bgr(png);
        png_set_interlace_handling(png);
        png_read_update_info(png, reader.info);
    });

    const std::uint64_t width = png_get_image_width(png, reader.info);
    const std::uint64_t height = png_get_image_height(png, reader.info);
    RequireSaneSize(width, height);
    constexpr std::uint64_t MOST_PIXELS_IN_A_BYTE = 8 * 1032;   // one bit each, packed as tightly as deflate can
    // Tested before the allocation, so a tiny file cannot claim a huge picture: 1000 bytes can
    // hold at most 8,256,000 pixels.
    if (width * height > file.size() * MOST_PIXELS_IN_A_BYTE)
        throw std::runtime_error("Bad PNG: the file is too short for its picture");

    ReturnGapsBefore(std::size_t(width) * height * sizeof(Color));
    const Ref<Bitmap> bitmap = Create<Bitmap>(int(width), int(height));
    std::vector<png_bytep> rows(height);
    // libpng writes through these pointers right into the bitmap, so the bitmap must keep its size
    // and storage until the reading is over.
    for (std::size_t y = 0; y < height; ++y)
        rows[y] = reinterpret_cast<png_bytep>(bitmap->pixels().data() + y * width);
    reader.complaint.Try(png, [&] {
        png_read_image(png, rows.data());
        // Reads on to the closing chunk, so a file cut off after its last pixel fails as well.
        png_read_end(png, nullptr);
    });
    // Restores the bitmap's rule for alpha 0: 0x00FF8040 becomes 0, while 0x01FF8040 stays as it
    // is.
    for (Color& pixel : bitmap->pixels())
        pixel = AlphaOf(pixel) ? pixel : 0;   // whatever colour the file hides there
    return bitmap;
}

Bytes EncodePng(const Bitmap& bitmap) {
    struct Writer {
        Complaint complaint;
        png_structp png =
            png_create_write_struct(PNG_LIBPNG_VER_STRING, &complaint, Complaint::Remember, Complaint::Ignore);
        png_infop info = png ? png_create_info_struct(png) : nullptr;
        ~Writer() { png_destroy_write_struct(&png, &info); }
    } writer;
    if (!writer.info)
        throw std::runtime_error("No memory to write a PNG");

    // Stands outside the step, so that a jump out of libpng does not skip its destructor.
    Bytes file;
    const bool isOpaque = std::ranges::all_of(bitmap.pixels(), [](Color pixel) { return AlphaOf(pixel) == 255; });
    writer.complaint.Try(writer.png, [&] {
        png_structp png = writer.png;
        png_set_write_fn(
            png, &file,
            [](png_structp png, png_bytep from, std::size_t count) {
                auto& bytes = *static_cast<Bytes*>(png_get_io_ptr(png));
                try {
                    bytes.insert(bytes.end(), from, from + count);
                } catch (const std::exception&) {
                    // An exception must not pass through the C library. The zero carries the
                    // failure out of the handler, so that the long jump starts only after the
                    // exception has been dealt with.
                    count = 0;
                }
                if (count == 0)
                    png_error(png, "no memory left");
            },
            nullptr);
        png_set_IHDR(png, writer.info, bitmap.width(), bitmap.height(), 8,
                     isOpaque ? PNG_COLOR_TYPE_RGB : PNG_COLOR_TYPE_RGB_ALPHA, PNG_INTERLACE_NONE,
                     PNG_COMPRESSION_TYPE_DEFAULT, PNG_FILTER_TYPE_DEFAULT);
        // Paintings are large plain areas: the quickest settings pack them well enough.
        png_set_compression_level(png, 1);
        // Stores each row as its difference from the one above, so equal rows become zeros, which
        // pack well even at the lowest level.
        png_set_filter(png, PNG_FILTER_TYPE_BASE, PNG_FILTER_UP);
        png_set_compression_buffer_size(png, 1 << 16);
        png_write_info(png, writer.info);
        png_set_bgr(png);
        // In writing, this drops the fourth byte of each pixel. It must follow png_write_info,
        // which settles the colour type that it depends on.
        if (isOpaque)
            png_set_filler(png, 0, PNG_FILLER_AFTER);
        for (int row = 0; row < bitmap.height(); ++row)
            png_write_row(png, reinterpret_cast<png_const_bytep>(&bitmap.pixels()[std::size_t(row) * bitmap.width()]));
        png_write_end(png, nullptr);
    });
    return file;
}

}   // namespace Platform
