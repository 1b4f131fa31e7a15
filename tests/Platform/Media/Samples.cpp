/*
 * Builds small PNG and JPEG files in memory for the decoding tests, using libpng and libjpeg
 * directly so that kinds can be made that EncodePng is not asked for. CutTo shortens a file to
 * imitate a broken download.
 */
#include "tests/Platform/Media/Samples.h"

#include <cstdio>
#include <cstdlib>

#include <jpeglib.h>
#include <png.h>

namespace Platform {

Bytes MakePng(const PngKind& kind) {
    Bytes file;
    png_structp png = png_create_write_struct(PNG_LIBPNG_VER_STRING, nullptr, nullptr, nullptr);
    png_infop info = png_create_info_struct(png);
    // Instead of writing to a FILE, libpng hands over each piece, which is appended to file. The
    // address of file has to stay valid until png_write_end.
    png_set_write_fn(
        png, &file,
        [](png_structp png, png_bytep from, std::size_t count) {
            auto& file = *static_cast<Bytes*>(png_get_io_ptr(png));
            file.insert(file.end(), from, from + count);
        },
        nullptr);
    png_set_IHDR(png, info, kind.width, kind.rows.size(), kind.bits, kind.colorType,
                 kind.isInterlaced ? PNG_INTERLACE_ADAM7 : PNG_INTERLACE_NONE, PNG_COMPRESSION_TYPE_DEFAULT,
                 PNG_FILTER_TYPE_DEFAULT);
    // Three bytes make one colour, hence the division by 3.
    if (!kind.palette.empty())
        png_set_PLTE(png, info, reinterpret_cast<png_const_colorp>(kind.palette.data()), kind.palette.size() / 3);
    if (!kind.paletteAlphas.empty())
        png_set_tRNS(png, info, kind.paletteAlphas.data(), kind.paletteAlphas.size(), nullptr);
    // A negative number means that no grey is transparent; 0 would be black.
    if (kind.transparentGrey >= 0) {
        png_color_16 grey{};
        grey.gray = kind.transparentGrey;
        png_set_tRNS(png, info, nullptr, 0, &grey);
    }
    png_write_info(png, info);
    std::vector<png_bytep> rows;
    for (const Bytes& row : kind.rows)
        rows.push_back(const_cast<png_bytep>(row.data()));
    // Given whole rows at once, libpng runs the seven interlacing passes by itself.
    png_write_image(png, rows.data());
    png_write_end(png, nullptr);
    png_destroy_write_struct(&png, &info);
    return file;
}

Bytes MakeJpeg(int width, int height, Color color, bool isProgressive) {
    jpeg_compress_struct jpeg{};
    jpeg_error_mgr errors{};
    jpeg.err = jpeg_std_error(&errors);
    jpeg_create_compress(&jpeg);
    unsigned char* file = nullptr;
    unsigned long size = 0;
    jpeg_mem_dest(&jpeg, &file, &size);
    jpeg.image_width = width;
    jpeg.image_height = height;
    jpeg.input_components = 4;
    // A Color of 0xAARRGGBB lies in little-endian memory as B, G, R, A, which fits this layout;
    // the fourth byte is ignored.
    jpeg.in_color_space = JCS_EXT_BGRX;
    // Needs in_color_space, and resets the parameters, so the progressive setting has to come
    // after it.
    jpeg_set_defaults(&jpeg);
    if (isProgressive)
        jpeg_simple_progression(&jpeg);
    jpeg_start_compress(&jpeg, TRUE);
    std::vector<Color> pixels(width, color);
    auto* row = reinterpret_cast<JSAMPROW>(pixels.data());
    while (jpeg.next_scanline < jpeg.image_height)
        jpeg_write_scanlines(&jpeg, &row, 1);
    jpeg_finish_compress(&jpeg);
    jpeg_destroy_compress(&jpeg);
    const Bytes bytes(file, file + size);
    // jpeg_mem_dest allocated this buffer with malloc, and jpeg_destroy_compress does not release
    // it.
    std::free(file);
    return bytes;
}

Bytes CutTo(Bytes file, double share) {
    file.resize(std::size_t(double(file.size()) * share));
    return file;
}

}   // namespace Platform
