/*
 * Turns layout attributes, given in a design of 768 × 1280, into rectangles in stage pixels, and
 * fits a picture into such a rectangle. Read builds a stage of the wanted size, derives the two
 * scale factors from it and parses a single object element. The tables hold exact results, since
 * the factors chosen here have short binary fractions.
 */
#include "Brastel/Assets/AssetDimensions.h"

#include "Brastel/Assets/ImageRect.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/Stage.h"

#include <gtest/gtest.h>

namespace Brastel {
namespace {

struct Screen {
    double width;
    double height;
};
// The factors are 1080 / 768 = 1.40625 across and 2340 / 1280 = 1.828125 down, so the width is the
// tighter side; on the tablet they are 2 and 1.6, and the height is.
constexpr Screen PHONE{1080, 2340};
constexpr Screen TABLET{1536, 2048};

AssetDimensions Read(const std::string& attributes, Screen screen) {
    const Ref<Stage> stage = Create<Stage>(screen.width, screen.height);
    AssetDimensions dimensions;
    dimensions.InitFromXml(XmlElement::Parse("<object " + attributes + "/>"), screen.width / 768, screen.height / 1280,
                           *stage);
    return dimensions;
}

TEST(AssetDimensions, ADesignRectangleLiesWhereItBelongsOnEveryScreen) {
    const std::string BOX = R"(x="100" y="200" width="300" height="400" )";
    // By default the smaller factor sizes the box, which is then centred in the stretched one. On
    // the phone the height is 400 × 1.40625 = 562.5 instead of 731.25, so y is 365.625 + 168.75 /
    // 2 = 450. An extra_scale enlarges the box without moving its corner, unless an alignment to
    // the right uses the new width: 1080 − 843.75 = 236.25.
    const struct {
        Screen screen;
        std::string attributes;
        Rectangle place;
    } CASES[] = {
        {PHONE, BOX, {140.625, 450, 421.875, 562.5}},
        {TABLET, BOX, {260, 320, 480, 640}},
        {PHONE, BOX + R"(scale="x")", {140.625, 281.25, 421.875, 562.5}},
        {PHONE, BOX + R"(scale="y")", {182.8125, 365.625, 548.4375, 731.25}},
        {PHONE, BOX + R"(scale="off")", {100, 200, 300, 400}},
        {PHONE, BOX + R"(extra_scale="1.5")", {140.625, 450, 632.8125, 843.75}},
        {PHONE, BOX + R"(scale="off" scale_width="x" scale_height="y")", {100, 200, 421.875, 731.25}},
        {PHONE, BOX + R"(align="left_top")", {0, 0, 421.875, 562.5}},
        {PHONE, BOX + R"(align="top")", {140.625, 0, 421.875, 562.5}},
        {PHONE, BOX + R"(align="right" extra_scale="2")", {236.25, 450, 843.75, 1125}},
        {PHONE, BOX + R"(align="right_bottom")", {658.125, 1777.5, 421.875, 562.5}},
        {PHONE, BOX + R"(align="fill")", {0, 0, 1080, 2340}},
        {PHONE, BOX + R"(align="fill_middle")", {0, 450, 1080, 562.5}},
        {PHONE,
         R"(y="962.6" width="768" height="216" scale_width="x" align="left_bottom")",
         {0, 2036.25, 1080, 303.75}},
    };
    for (const auto& [screen, attributes, place] : CASES) {
        const AssetDimensions dimensions = Read(attributes, screen);
        EXPECT_DOUBLE_EQ(dimensions.x, place.x) << attributes;
        EXPECT_DOUBLE_EQ(dimensions.y, place.y) << attributes;
        EXPECT_DOUBLE_EQ(dimensions.width, place.width) << attributes;
        EXPECT_DOUBLE_EQ(dimensions.height, place.height) << attributes;
    }
    EXPECT_DOUBLE_EQ(Read(BOX + R"(extra_scale="1.5")", PHONE).scale(), 2.109375);
    // Each word is close to a valid one: "off" is accepted for scale but not for scale_width, and
    // "middle" only as part of "fill_middle".
    for (const char* const fault : {R"(scale="z")", R"(scale_width="off")", R"(align="middle")"})
        EXPECT_THROW(Read(fault, PHONE), std::invalid_argument) << fault;
}

TEST(ImageRect, APictureFitsWhateverItsSizeWasBefore) {
    const Ref<Quad> picture = Create<Quad>(200, 100, WHITE);
    picture->SetScale(7);
    const ImageRect plate(10, 20, 100, 150);
    // At factor 2 the plate is 200 × 300 at (20, 40). The picture fits its width at scale 1,
    // whatever scale it had, and is centred at 40 + (300 − 100) / 2 = 140.
    plate.InsertImage(*picture, 2);
    EXPECT_EQ(picture->StageBounds(), (Rectangle{20, 140, 200, 100}));
    plate.InsertImage(*picture, 2, ImageRect::HORIZINTAL_CENTER, ImageRect::VETRICAL_BOTTOM);
    EXPECT_EQ(picture->StageBounds(), (Rectangle{20, 240, 200, 100}));
}

}   // namespace
}   // namespace Brastel
