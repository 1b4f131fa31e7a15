/*
 * Checks how the size of an image follows its texture: a new texture fills the old place until the
 * size is readjusted, an image without one takes the size of the first it gets, and a clip follows
 * its current frame. Another test stretches two pixels to see where the edge between cells falls.
 */
#include "Drawing.h"
#include "Platform/Display/Clip.h"
#include "Platform/Display/Container.h"

namespace Platform {
namespace {

using Images = Drawing;

TEST_F(Images, ShowAnotherPictureInTheSamePlaceAndSize) {
    const Ref<Image> image = MakeImage({"rr", "rr"});
    image->SetWidth(4);
    const auto wall = Create<Container>();
    wall->AddChild(image);
    // The image shows 4 × 2 pixels by now, so the 4 × 1 texture is stretched to two rows.
    // ReadjustSize then takes over 4 × 1 as its own bounds and leaves the scale at 2.
    const Ref<Texture> wide = Texture::FromBitmap(*FromRows({"gggg"}));
    image->SetTexture(wide);
    EXPECT_EQ(Look(*wall, 5, 3), (Rows{"gggg.", "gggg.", "....."}));
    image->ReadjustSize();
    EXPECT_EQ(image->OwnBounds(), (Rectangle{0, 0, 4, 1}));
    EXPECT_EQ(image->scaleX(), 2);
}

TEST_F(Images, WithoutAPictureTakeTheSizeOfTheirFirst) {
    const auto slot = Create<Image>();
    EXPECT_EQ(slot->width(), 0);
    slot->SetTexture(Texture::FromBitmap(*FromRows({"rr", "rr"})));
    EXPECT_EQ(slot->width(), 2);
}

TEST_F(Images, OfCellsKeepTheirEdgesAtAnySize) {
    const Ref<Image> cells = MakeImage({"rg"});
    cells->SetSmoothing(Smoothing::CELLS);
    const auto wall = Create<Container>();
    wall->AddChild(cells);
    cells->SetWidth(6);
    EXPECT_EQ(Look(*wall, 6, 1), (Rows{"rrrggg"}));
    // Each cell is 2.5 pixels wide now, so the edge runs through the middle of column 2.
    cells->SetWidth(5);
    const Ref<Bitmap> odd = DrawToBitmap(*wall, 5, 1, {}, 1, 0);
    EXPECT_EQ(odd->Pixel(1, 0), LETTERS.at('r'));
    EXPECT_NEAR(RedOf(odd->Pixel(2, 0)), 128, 2) << "Both have a half of it";
    EXPECT_EQ(odd->Pixel(3, 0), LETTERS.at('g'));
}

TEST_F(Images, AClipIsAsLargeAsItsFrame) {
    const auto clip = Create<Clip>(
        std::vector{Texture::FromBitmap(*FromRows({"rr"})), Texture::FromBitmap(*FromRows({"g", "g", "g"}))});
    EXPECT_EQ(clip->OwnBounds(), (Rectangle{0, 0, 2, 1}));
    clip->SetCurrentFrame(1);
    EXPECT_EQ(clip->OwnBounds(), (Rectangle{0, 0, 1, 3}));
    EXPECT_EQ(Look(*clip, 2, 3), (Rows{"g.", "g.", "g."}));
}

}   // namespace
}   // namespace Platform
