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
