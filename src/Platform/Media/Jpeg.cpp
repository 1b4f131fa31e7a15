/*
 * Decodes a JPEG held in memory into a bitmap through libjpeg. The reader keeps the decompressor
 * together with its error and progress managers, and the calls that can fail run inside Try, where
 * a jump out of the library turns into an exception. The header comes first and its size is
 * checked before pixels are allocated; then rows are decoded straight into the bitmap.
 */
#include "Platform/Media/Memory.h"
#include "Platform/Media/PictureFormats.h"

#include <algorithm>
#include <csetjmp>
#include <cstdio>
#include <stdexcept>

#include <jpeglib.h>

#include <jerror.h>

namespace Platform {

namespace {

/// libjpeg calls these back with its own structs, which therefore stand first. Like libpng it leaves by a long jump.
struct JpegComplaint {
    jpeg_error_mgr manager{};
    std::jmp_buf leave{};
    char text[JMSG_LENGTH_MAX] = "";

    static void Leave(j_common_ptr jpeg) {
        auto& complaint = *reinterpret_cast<JpegComplaint*>(jpeg->err);
        // The text is formatted before the jump, into a buffer that outlives it, so that Try can
        // still read it.
        complaint.manager.format_message(jpeg, complaint.text);
        std::longjmp(complaint.leave, 1);
    }
    static void Warn(j_common_ptr jpeg, int level) {
        // Negative levels are libjpeg's warnings of corrupt data; trace messages, from 0 up, pass
        // in silence. Stray bytes before a marker are the one warning let through.
        const bool isDamaged = level < 0 && jpeg->err->msg_code != JWRN_EXTRANEOUS_DATA;
        if (isDamaged)   // libjpeg would go on and paint the rest grey
            Leave(jpeg);
    }
};

/// A small file can ask for its picture to be gone over thousands of times.
struct Patience {
    jpeg_progress_mgr manager{};

    static void Check(j_common_ptr jpeg) {
        constexpr int MOST_SCANS = 100;
        if (reinterpret_cast<j_decompress_ptr>(jpeg)->input_scan_number > MOST_SCANS)
            ERREXIT(jpeg, JERR_BAD_PROGRESSION);
    }
};

struct JpegReader {
    jpeg_decompress_struct jpeg{};
    JpegComplaint complaint;
    Patience patience;

    JpegReader() {
        // This fills in all the default handlers, so our own two must be set after it.
        jpeg.err = jpeg_std_error(&complaint.manager);
        complaint.manager.error_exit = JpegComplaint::Leave;
        complaint.manager.emit_message = JpegComplaint::Warn;
        patience.manager.progress_monitor = Patience::Check;
    }
    JpegReader(const JpegReader&) = delete;
    ~JpegReader() { jpeg_destroy_decompress(&jpeg); }

    template <class Step>
    void Try(const Step& step) {
        if (setjmp(complaint.leave))
            throw std::runtime_error(std::string("Bad JPEG: ") + complaint.text);
        step();
    }
};

}   // namespace

Ref<Bitmap> DecodeJpeg(std::span<const std::uint8_t> file) {
    JpegReader reader;
    jpeg_decompress_struct& jpeg = reader.jpeg;
    reader.Try([&] {
        jpeg_create_decompress(&jpeg);
        // Creating the decompressor clears the struct except for its error manager, so the
        // progress manager can only be set now.
        jpeg.progress = &reader.patience.manager;
        jpeg_mem_src(&jpeg, file.data(), file.size());
        jpeg_read_header(&jpeg, TRUE);
        // Reading the header chooses a default colour space, so this must stand between the header
        // and the start.
        jpeg.out_color_space = JCS_EXT_BGRA;   // our pixels, with alpha 255
    });
    RequireSaneSize(jpeg.image_width, jpeg.image_height);

    ReturnGapsBefore(std::size_t(jpeg.image_width) * jpeg.image_height * sizeof(Color));
    const Ref<Bitmap> bitmap = Create<Bitmap>(int(jpeg.image_width), int(jpeg.image_height));
    reader.Try([&] {
        jpeg_start_decompress(&jpeg);
        while (jpeg.output_scanline < jpeg.output_height) {
            auto* row = reinterpret_cast<JSAMPROW>(bitmap->pixels().data() +
                                                   std::size_t(jpeg.output_scanline) * jpeg.output_width);
            jpeg_read_scanlines(&jpeg, &row, 1);
        }
        jpeg_finish_decompress(&jpeg);
    });
    return bitmap;
}

}   // namespace Platform
