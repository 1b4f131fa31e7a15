/*
 * Checks Bitmap's drawing operations, PNG writing and reading, JPEG reading, and the reasons given
 * for files that cannot be decoded. Paint turns a table of colours into a bitmap and Look turns a
 * bitmap back into a table, so that most tests compare whole pictures at once. The files to decode
 * come from MakePng, MakeJpeg and CutTo or from EncodePng, and go through DecodePicture. The tests
 * share no state, so their order does not matter.
 */
#include "Platform/Media/Bitmap.h"

#include "tests/Platform/Media/Samples.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <png.h>

#include <random>

namespace Platform {
namespace {

using Row = std::vector<Color>;
using Rows = std::vector<Row>;

// The first row sets the width. There must be at least one row, and no row may be shorter than the
// first, because rows[y][x] is not checked.
Ref<Bitmap> Paint(const Rows& rows) {
    const Ref<Bitmap> bitmap = Create<Bitmap>(int(rows[0].size()), int(rows.size()));
    for (int y = 0; y < bitmap->height(); ++y)
        for (int x = 0; x < bitmap->width(); ++x)
            bitmap->SetPixel(x, y, rows[y][x]);
    return bitmap;
}

// Reads only inside the bitmap, so the result has height() rows of width() colours, and a wrong
// size fails the comparison just as a wrong colour does.
Rows Look(const Bitmap& bitmap) {
    Rows rows(bitmap.height());
    for (int y = 0; y < bitmap.height(); ++y)
        for (int x = 0; x < bitmap.width(); ++x)
            rows[y].push_back(bitmap.Pixel(x, y));
    return rows;
}

// Colours are 0xAARRGGBB, so a plain 0 is fully transparent.
constexpr Color R = 0xFFFF0000;
constexpr Color G = 0xFF00FF00;
constexpr Color B = 0xFF0000FF;
constexpr Color W = 0xFFFFFFFF;

TEST(Bitmap, KeepsWithinItsEdges) {
    const Ref<Bitmap> picture = Paint({{R, G}, {B, W}});
    // In a picture of 2 by 2, x = 2 is one past the right edge and x = -1 one before the left.
    // Both writes must vanish instead of wrapping into a neighbouring row.
    picture->SetPixel(2, 0, B);
    picture->SetPixel(-1, 1, B);
    // Of the 5 by 5 area only the pixel (1, 1) lies inside, so W becomes R and the rest is cut
    // off.
    picture->Fill(1, 1, 5, 5, R);
    EXPECT_EQ(Look(*picture), (Rows{{R, G}, {B, R}}));
    EXPECT_EQ(picture->Pixel(2, 0), 0u);
    // The cut-out begins one row above the picture and ends one column to its right. Only (1, 0),
    // which is G, comes from the picture; the other three pixels get the filling colour W.
    EXPECT_EQ(Look(*picture->Cropped(1, -1, 2, 2, W)), (Rows{{W, W}, {G, W}}));

    picture->Copy(*Paint({{W, W}, {W, 0}}), -1, -1, 3, 3, -1, -1);   // replaces, transparent pixels too
    EXPECT_EQ(Look(*picture), (Rows{{W, W}, {W, 0}}));
}

TEST(Bitmap, CopiesWithinItself) {
    const Ref<Bitmap> down = Paint({{R}, {G}, {B}});
    // Source and target overlap. Copied from the top down, R would overwrite G before G is read,
    // and the result would be R, R, R.
    down->Copy(*down, 0, 0, 1, 2, 0, 1);
    EXPECT_EQ(Look(*down), (Rows{{R}, {R}, {G}}));
    const Ref<Bitmap> up = Paint({{R}, {G}, {B}});
    // The opposite overlap: copied from the bottom up, this one would end as B, B, B. The two
    // cases together demand that the order of rows follows the direction of the move.
    up->Copy(*up, 0, 1, 1, 2, 0, 0);
    EXPECT_EQ(Look(*up), (Rows{{G}, {B}, {B}}));
}

// The numbers for half red over white: alpha 128 leaves 127/255 of the white, so green and blue
// become 127, or 0x7F. Two veils of 128 give 128 + 128 * 127 / 255, about 192, or 0xC0, and the
// red itself stays at full strength.
TEST(Bitmap, BlendsAsSeenThroughTheAlpha) {
    const struct {
        const char* what;
        Color top, bottom, seen;
    } CASES[] = {
        {"opaque hides", R, G, R},
        {"nothing shows what is below", 0, G, G},
        {"half red over white", 0x80FF0000, W, 0xFFFF7F7F},
        {"over nothing it stays what it is", 0x80FF0000, 0, 0x80FF0000},
        {"two veils add up", 0x80FF0000, 0x80FF0000, 0xC0FF0000},
    };
    for (const auto& [what, top, bottom, seen] : CASES) {
        const Ref<Bitmap> picture = Paint({{bottom}});
        picture->Blend(*Paint({{top}}), 0, 0);
        EXPECT_EQ(picture->Pixel(0, 0), seen) << what;
    }
}

TEST(Bitmap, ScalesBlocksSharplyAndPicturesSoftly) {
    EXPECT_EQ(Look(*Paint({{R, G}})->Scaled(4, 2, false)), (Rows{{R, R, G, G}, {R, R, G, G}}));
    EXPECT_EQ(Look(*Paint({{R, R, G, G}})->Scaled(2, 1, false)), (Rows{{R, G}}));
    // The mean of alpha 255 and 0 is 127.5, rounded up to 0x80. Red stays 0xFF because colours are
    // weighted by their alpha; a plain mean would darken it to about 0x80.
    EXPECT_EQ(Look(*Paint({{R, 0}})->Scaled(1, 1, true)), (Rows{{0x80FF0000}}));   // no black from where nothing is
    // Seven pixels do not divide evenly into three or nine, so the weights of the neighbours are
    // fractions. If they did not add up to one, the plain colour would shift.
    const Rows plain(7, Row(7, 0xFF123456));
    EXPECT_EQ(Look(*Paint(plain)->Scaled(3, 3, true)), Rows(3, Row(3, 0xFF123456)));
    EXPECT_EQ(Look(*Paint(plain)->Scaled(9, 9, true)), Rows(9, Row(9, 0xFF123456)));
}

TEST(Png, KeepsEveryPixelExactly) {
    // A fixed seed gives the same pixels in each run, so a failure can be repeated.
    std::mt19937 random(7);
    for (const Color alwaysSet : {0u, 0xFF000000u}) {   // with transparent pixels, and without
        const Ref<Bitmap> picture = Create<Bitmap>(61, 43);
        for (int y = 0; y < 43; ++y)
            for (int x = 0; x < 61; ++x)
                picture->SetPixel(x, y, Color(random()) | alwaysSet);
        // Makes sure that the first round has a fully transparent pixel that was given a colour.
        // The comparison is with what the picture itself returns for it, not with the number
        // passed in.
        picture->SetPixel(0, 0, 0x00FF00FF | alwaysSet);
        EXPECT_EQ(Look(*DecodePicture(EncodePng(*picture))), Look(*picture));
    }
}

TEST(Png, ReadsEveryKind) {
    // Each of the nine rows has its own grey, so a row that the interlaced passes put in the wrong
    // place shows up.
    Rows stripes;
    std::vector<Bytes> stripeBytes;
    for (std::uint8_t y = 0; y < 9; ++y) {
        stripes.push_back(Row(9, MakeColor(255, y, y, y)));
        stripeBytes.push_back(Bytes(9, y));
    }
    // Rows hold packed samples as PNG stores them. At 1 bit, 0x40 is 01 and then padding: black,
    // white. At 4 bits, 0x01 0x20 are the palette entries 0, 1 and 2, whose alphas 255, 128 and 0
    // give R, half green and nothing. Pixels with alpha 0 are expected as plain 0, without their
    // colour.
    const struct {
        const char* what;
        PngKind kind;
        Rows picture;
    } CASES[] = {
        {"black and white", {PNG_COLOR_TYPE_GRAY, 1, {{0x40}}, 2}, {{0xFF000000, W}}},
        {"fine grey", {PNG_COLOR_TYPE_GRAY, 16, {{0x80, 0x80, 0xFF, 0xFF}}, 2}, {{0xFF808080, W}}},
        {"grey with a transparent one",
         {.colorType = PNG_COLOR_TYPE_GRAY, .bits = 8, .rows = {{9, 8}}, .width = 2, .transparentGrey = 9},
         {{0, 0xFF080808}}},
        {"grey with alpha", {PNG_COLOR_TYPE_GRAY_ALPHA, 8, {{7, 128, 7, 0}}, 2}, {{0x80070707, 0}}},
        {"palette",
         {PNG_COLOR_TYPE_PALETTE, 4, {{0x01, 0x20}}, 3, {255, 0, 0, 0, 255, 0, 0, 0, 255}, {255, 128, 0}},
         {{R, 0x8000FF00, 0}}},
        {"colours", {PNG_COLOR_TYPE_RGB, 8, {{0, 0, 255}}, 1}, {{B}}},
        {"fine colours with alpha",
         {PNG_COLOR_TYPE_RGB_ALPHA, 16, {{0, 0, 0xFF, 0xFF, 0, 0, 0x80, 0x80}}, 1},
         {{0x8000FF00}}},
        {"interlaced",
         {.colorType = PNG_COLOR_TYPE_GRAY, .bits = 8, .rows = stripeBytes, .width = 9, .isInterlaced = true},
         stripes},
    };
    for (const auto& [what, kind, picture] : CASES)
        EXPECT_EQ(Look(*DecodePicture(MakePng(kind))), picture) << what;
}

TEST(Jpeg, IsReadWithItsColours) {
    for (const bool isProgressive : {false, true}) {
        const Ref<Bitmap> picture = DecodePicture(MakeJpeg(20, 10, 0x3060C0, isProgressive));
        EXPECT_EQ(picture->width(), 20);
        EXPECT_EQ(picture->height(), 10);
        // The corner farthest from the origin is the last to be decoded. JPEG is lossy, hence the
        // tolerance of 3, and has no alpha, hence 255 although the colour passed in has none.
        const Color seen = picture->Pixel(19, 9);
        EXPECT_EQ(AlphaOf(seen), 255);
        EXPECT_NEAR(RedOf(seen), 0x30, 3);
        EXPECT_NEAR(GreenOf(seen), 0x60, 3);
        EXPECT_NEAR(BlueOf(seen), 0xC0, 3);
    }
}

TEST(DecodePicture, GivesTheReasonForABadFile) {
    const Bytes png = EncodePng(*Create<Bitmap>(300, 200, 0xFF336699));
    const Bytes jpeg = MakeJpeg(300, 200, 0x336699);
    Bytes damaged = png;
    // One flipped bit in the middle leaves the length intact, so only the content can give the
    // damage away.
    damaged[damaged.size() / 2] ^= 1;
    Bytes wide = png;
    // The width takes the bytes 16 to 19, highest first. 300 is 00 00 01 2C, so this makes it
    // 0x7F2C, or 32556.
    wide[18] = 0x7F;   // its width, and the checksum no longer fits either
    const std::string text = "<html>Not found</html>";
    // CutTo rounds down, so even a share of 0.999 loses at least one byte. The giant has 8000 by
    // 8000 pixels, 64 million, in rows of zeros that compress to very little: the size of the file
    // says nothing about the memory that its picture needs.
    const struct {
        const char* what;
        Bytes file;
        const char* reason;
    } CASES[] = {
        {"empty", {}, "empty"},
        {"a web page instead", {text.begin(), text.end()}, "Neither"},
        {"cut PNG", CutTo(png, 0.7), "cut short"},
        {"PNG without its end", CutTo(png, 0.999), "cut short"},
        {"damaged PNG", damaged, "PNG"},
        {"PNG with a wrong size", wide, "PNG"},
        {"cut JPEG", CutTo(jpeg, 0.7), "JPEG"},
        {"giant of a few bytes", MakePng({PNG_COLOR_TYPE_GRAY, 1, std::vector<Bytes>(8000, Bytes(1000)), 8000}),
         "too large"},
    };
    for (const auto& [what, file, reason] : CASES) {
        try {
            DecodePicture(file);
            ADD_FAILURE() << what << " was read";
        } catch (const std::runtime_error& fault) {
            EXPECT_THAT(fault.what(), testing::HasSubstr(reason)) << what;
        }
    }
}

}   // namespace
}   // namespace Platform
