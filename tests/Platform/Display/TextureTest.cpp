/*
 * Follows pixels from bitmaps into textures and back, and checks that they survive uploading,
 * drawing, render textures and cutting out parts. The first two tests manage windows themselves,
 * because they are about textures without a window or older than the current one; the others use
 * the fixture's window. The atlas tests read XML descriptions of pictures on one small sheet and
 * check how these are cut out, found by name, replaced and refused.
 */
#include "Drawing.h"
#include "Platform/Core/Random.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/TextureAtlas.h"
#include "Platform/Media/Loading.h"

#include <cstdlib>

namespace Platform {
namespace {

TEST(Texture, NeedsAWindow) {
    // This test has no fixture and so opens no window. Creating a texture directly must throw.
    EXPECT_THROW(Texture::FromBitmap(Bitmap(2, 2)), std::runtime_error);
    EXPECT_THROW(Create<RenderTexture>(2, 2), std::runtime_error);
    Ref<Texture> loaded = nullptr;
    int calls = 0;
    // Loading in the background cannot throw to its caller. It has to report the failure by
    // calling back exactly once, with no texture.
    Texture::FromBitmapAsync(Create<Bitmap>(2, 2), [&](Ref<Texture> texture) {
        ++calls;
        loaded = std::move(texture);
    });
    Texture::AdvanceUploads();
    EXPECT_EQ(calls, 1);
    EXPECT_FALSE(loaded);
}

TEST(Texture, MayOutliveItsWindow) {
    const auto open = [] { return std::make_unique<Window>("Test", 8, 8, Window::Place::MEMORY); };
    auto window = open();
    Ref<Texture> old = Texture::FromBitmap(*FromRows({"rr"}));
    window.reset();
    window = open();
    const Ref<Texture> young = Texture::FromBitmap(*FromRows({"bb"}));
    old = nullptr;   // must not take the other one's place on the graphics card with it
    // If the release of the old texture had freed the place of the young one, this one could move
    // in there, and the young one would show green.
    const Ref<Texture> next = Texture::FromBitmap(*FromRows({"gg"}));
    EXPECT_EQ(ToRows(*DrawToBitmap(*Create<Image>(young), 2, 1)), Rows{"bb"});
}

class Textures : public Drawing {};

TEST_F(Textures, TellTheirPixelsWithTheTrimmedBorders) {
    const Ref<Texture> sheet = Texture::FromBitmap(*FromRows({"kkkk", "kr.k", "kgbk"}));
    // Cuts the middle 2 × 2 pixels out of the sheet and shows them within a frame of 3 × 3. The
    // frame starts at -1, so the pixels lie one to the right and one down, and the border must be
    // transparent rather than the black of the sheet.
    const auto nail = Create<Texture>(*sheet, Rectangle{1, 1, 2, 2}, Rectangle{-1, -1, 3, 3});
    EXPECT_EQ(ToRows(*PixelsOf(*nail)), (Rows{"...", ".r.", ".gb"}));
}

Ref<Bitmap> Noise(int width, int height, bool isOpaque) {
    // The fixed seed gives the same picture on each run, so a failure can be repeated.
    SeedRandom(7);
    const Ref<Bitmap> noise = Create<Bitmap>(width, height);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x)
            noise->SetPixel(x, y,
                            Color(RandomInteger(0, 0xFFFFFF)) | Color(isOpaque ? 255 : RandomInteger(0, 255)) << 24);
    return noise;
}

TEST_F(Textures, OpaquePicturesComeBackPixelForPixel) {
    const Ref<Bitmap> noise = Noise(201, 97, true);
    const Ref<Image> image = Create<Image>(Texture::FromBitmap(*noise));
    for (const Smoothing smoothing : {Smoothing::NONE, Smoothing::BILINEAR, Smoothing::TRILINEAR}) {
        image->SetSmoothing(smoothing);
        // The image lies on whole pixels at its full size, so smoothing has nothing to mix and
        // must not change a single colour.
        image->SetPosition({3, 2});
        const auto canvas = Create<RenderTexture>(210, 100);
        canvas->DrawObject(*image);
        const Ref<Bitmap> back = canvas->ToBitmap()->Cropped(3, 2, 201, 97);
        EXPECT_TRUE(std::ranges::equal(back->pixels(), noise->pixels())) << int(smoothing);
    }
}

TEST_F(Textures, TransparentPicturesComeBackAlmostTheSame) {
    const Ref<Bitmap> noise = Noise(64, 64, false);
    const Ref<Image> image = Create<Image>(Texture::FromBitmap(*noise));
    const Ref<Bitmap> back = DrawToBitmap(*image, 64, 64);
    // Colours are compared after multiplying them by their alpha, because the fainter a pixel is,
    // the less of its colour can be recovered. A channel of 200 at alpha 51 counts as 40, and at
    // alpha 0 any colour counts as 0.
    const auto premultiplied = [](Color color, int shift) {
        return int(color >> shift & 255) * int(AlphaOf(color)) / 255.0;
    };
    for (int y = 0; y < 64; ++y)
        for (int x = 0; x < 64; ++x) {
            ASSERT_EQ(AlphaOf(back->Pixel(x, y)), AlphaOf(noise->Pixel(x, y)));
            for (const int shift : {0, 8, 16})
                ASSERT_NEAR(premultiplied(back->Pixel(x, y), shift), premultiplied(noise->Pixel(x, y), shift), 1);
        }
}

TEST_F(Textures, KeepWhatWasDrawnIntoThem) {
    const auto canvas = Create<RenderTexture>(6, 3);
    canvas->DrawObject(*MakeQuad({0, 0, 4, 2}, 'r'));
    const Ref<Quad> rubber = MakeQuad({1, 0, 2, 1}, 'w');
    // The rubber takes away what it covers, and its own white must not show.
    rubber->SetBlendMode(BlendMode::ERASE);
    // Both quads go on top of what the canvas already holds: columns 1 and 2 of the first row are
    // cleared and column 5 turns blue, while the rest of the red stays.
    canvas->DrawBatch([&](auto draw) {
        draw(*rubber);
        draw(*MakeQuad({5, 0, 1, 3}, 'b'));
    });
    EXPECT_EQ(ToRows(*canvas->ToBitmap()), (Rows{"r..r.b", "rrrr.b", ".....b"}));

    const Ref<Quad> light = MakeQuad({0, 0, 6, 1}, 'g');
    // Green added to red gives yellow, on empty pixels it stays green, and on blue it gives a
    // colour missing from the table, which is read back as '?'.
    light->SetBlendMode(BlendMode::ADD);
    canvas->DrawObject(*light);
    EXPECT_EQ(Look(*Create<Image>(canvas), 6, 3), (Rows{"yggyg?", "rrrr.b", ".....b"}))
        << "green and blue has no letter";

    canvas->Clear(0xFFFFFFFF);
    EXPECT_EQ(ToRows(*canvas->ToBitmap()), Rows(3, "wwwwww"));
}

TEST_F(Textures, ShowAnyPartOfAnObjectAtAnySize) {
    const Ref<Image> image = MakeImage({"rg", "bw"});
    image->SetSmoothing(Smoothing::NONE);
    image->SetPosition({100, 100});   // does not matter: the picture is of its own space
    EXPECT_EQ(ToRows(*DrawToBitmap(*image, 4, 4, {}, 2)), (Rows{"rrgg", "rrgg", "bbww", "bbww"}));
    // The section starts at (1, 1) of the image, so its first pixel is the white one. The others
    // lie outside the image and take the black background.
    EXPECT_EQ(ToRows(*DrawToBitmap(*image, 3, 2, {1, 1}, 1, 0xFF000000)), (Rows{"wkk", "kkk"}));
}

TEST_F(Textures, MaySwapTheirImageWhileLargeOnesArriveInSlices) {
    const Ref<Bitmap> noise = Noise(1000, 500, true);
    Ref<Texture> loaded;
    Texture::FromBitmapAsync(noise, [&](Ref<Texture> texture) { loaded = std::move(texture); });
    int steps = 0;
    // Each round lets the background work finish before it moves the upload on. The limit of 100
    // keeps a texture that never arrives from hanging the test.
    for (; !loaded && steps < 100; ++steps) {
        while (Workers::instance().pendingCount() > 0)   // one makes room for it
            Workers::instance().DeliverFinished();
        Texture::AdvanceUploads();
    }
    ASSERT_TRUE(loaded);
    // More than two rounds show that the picture did not arrive in one go.
    EXPECT_GT(steps, 2);
    EXPECT_TRUE(std::ranges::equal(DrawToBitmap(*Create<Image>(loaded), 1000, 500)->pixels(), noise->pixels()));
}

// The atlas holds this picture once as it is, once without its borders, and once without them and turned.
const Rows PICTURE{".....", ".rgb.", ".www.", "....."};

class Atlas : public Drawing {
protected:
    // The whole picture is at the lower left and the trimmed one at columns 5 to 7. The turned one
    // fills columns 8 and 9, a quarter turn clockwise: its right column reads r, g, b downwards,
    // which is the picture's upper row.
    Ref<Texture> storage = Texture::FromBitmap(*FromRows({
        "..........",   //
        ".....rgbwr",   //
        ".rgb.wwwwg",   //
        ".www....wb",   //
        "..........",
    }));
    TextureAtlas Read(const std::string& pictures) {
        return {storage, XmlElement::Parse("<atlas picture='test.png'>" + pictures + "</atlas>", "test.xml")};
    }
};

TEST_F(Atlas, GivesTrimmedAndTurnedPicturesBackAsTheyWereDrawn) {
    // Here a frameX of 1 means that the picture lies one pixel inside its frame, whereas the frame
    // passed to Texture directly says this with -1. The width and height of the turned picture are
    // those it has on the sheet, 2 × 3.
    const TextureAtlas atlas = Read(R"(
        <picture name="whole" x="0" y="1" width="5" height="4"/>
        <picture name="trimmed" x="5" y="1" width="3" height="2" frameX="1" frameY="1" frameWidth="5" frameHeight="4"/>
        <picture name="turned" x="8" y="1" width="2" height="3" frameX="1" frameY="1" frameWidth="5" frameHeight="4"
            rotated="true"/>)");
    for (const Ref<Texture>& picture : atlas.FindAll("")) {
        EXPECT_EQ(picture->width(), 5) << picture->name();
        EXPECT_EQ(picture->height(), 4) << picture->name();
        EXPECT_EQ(Look(*Create<Image>(picture), 5, 4), PICTURE) << picture->name();

        const Texture part(*picture, {2, 0, 3, 2});
        // The part is measured in the full 5 × 4 picture, with its borders. Columns 2 to 4 of the
        // first two rows are an empty row and "gb.", however the picture is stored.
        const Ref<Image> image = Create<Image>(Create<Texture>(*picture, Rectangle{2, 0, 3, 2}));
        EXPECT_EQ(Look(*image, 3, 2), (Rows{"...", "gb."})) << "a part of " << picture->name();
    }
}

TEST_F(Atlas, FindsPicturesInTextOrder) {
    // Begins with the quotation mark that closes the name put in front of it.
    const std::string place = R"(" x="0" y="0" width="1" height="1"/>)";
    std::string xml;
    for (const std::string name : {"fly2", "fly10", "Levels/lock", "fl"})
        xml += "<picture name=\"" + name + place;
    const TextureAtlas atlas = Read(xml);
    // Names are sorted as text, so "fly10" comes before "fly2" because '1' is less than '2'. "fl"
    // is shorter than the prefix and stays out.
    EXPECT_EQ(atlas.Names("fly"), (std::vector<std::string>{"fly10", "fly2"}));
    EXPECT_EQ(atlas.Find("Levels/lock"), atlas.Find("Levels/lock"));
    // Find wants the full name, so a mere prefix finds nothing.
    EXPECT_FALSE(atlas.Find("fly"));
}

TEST_F(Atlas, PutsAPreferredPictureInThePlaceOfAnother) {
    TextureAtlas atlas = Read(R"(
        <picture name="winter/tree" x="0" y="0" width="2" height="1"/>
        <picture name="tree" x="0" y="0" width="1" height="1"/>
        <picture name="sun" x="0" y="0" width="1" height="1"/>)");
    atlas.Prefer("winter/");
    // The preferred picture takes over the name without the prefix, and its prefixed name is no
    // longer listed. The width of 2 shows that it is the winter one.
    EXPECT_EQ(atlas.Names(), (std::vector<std::string>{"sun", "tree"}));
    EXPECT_EQ(atlas.Find("tree")->width(), 2);
}

TEST_F(Atlas, SaysWhatIsWrongWithItsDescription) {
    // The sheet has 10 columns, so a width of 3 from column 8 reaches to 11. In the frame of 5, an
    // offset of 4 and a width of 2 make 6. A missing or unusable size has to be refused too.
    const struct {
        const char* pictures;
        const char* reason;
    } CASES[] = {
        {"", "No pictures"},
        {"<picture name='a' x='8' y='0' width='3' height='1'/>", "outside its texture"},
        {"<picture name='a' x='-1' y='0' width='3' height='1'/>", "outside its texture"},
        {"<picture name='a' x='0' y='0' width='nan' height='1'/>", "outside its texture"},
        {"<picture name='a' x='0' y='0'/>", "outside its texture"},
        {"<picture name='a' width='2' height='2' frameX='4' frameWidth='5' frameHeight='5'/>",
         "does not fit its frame"},
        {"<picture name='a' width='2' height='2' frameWidth='1e30' frameHeight='5'/>", "does not fit its frame"},
    };
    for (const auto& [pictures, reason] : CASES)
        try {
            Read(pictures);
            ADD_FAILURE() << pictures;
        } catch (const std::runtime_error& error) {
            // The message must name both the reason and the file, so that the faulty description
            // can be found.
            EXPECT_NE(std::string(error.what()).find(reason), std::string::npos) << error.what();
            EXPECT_NE(std::string(error.what()).find("test.xml"), std::string::npos) << error.what();
        }
}

}   // namespace
}   // namespace Platform
