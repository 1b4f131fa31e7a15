#include "ColoringApp/Scenes/MagicPaint.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/Application.h"

#include <gmock/gmock.h>

#include <set>
#include <stdexcept>
#include <string>
#include <vector>

namespace ColoringApp {
namespace {

using testing::AnyOf;
using testing::Each;

constexpr Color OPEN = 0xFFFFFFFF;
constexpr Color MAGIC = 0xFF00A0FF;
constexpr int SIDE = 60;

/// A page of 3 × 3 rooms with thick walls, inside a margin. Rooms are counted row by row, from 1 to 9.
class Page : public MagicPaintCanvas {
public:
    Page() : lineArt(Create<Bitmap>(SIDE, SIDE, OPEN)), shown(Create<Bitmap>(SIDE, SIDE)) {
        for (int wall = 5; wall < SIDE; wall += 15) {
            lineArt->Fill(wall, 5, 4, 49, 0xFF000000);
            lineArt->Fill(5, wall, 49, 4, 0xFF000000);
        }
    }

    static Point Middle(int room) { return {14.0 + (room - 1) % 3 * 15, 14.0 + (room - 1) / 3 * 15}; }
    Color RoomColor(int room) const { return shown->Pixel(int(Middle(room).x), int(Middle(room).y)); }

    /// Lets the wand paint; returns the rooms in the order in which they were seen to have a colour.
    std::vector<int> Paint(const std::string& pixels = "") {
        constexpr int FAR_TOO_LONG = 1000;
        const MagicPaintImageInfo info(XmlElement::Parse("<image_info id='1'>" + pixels + "</image_info>"));
        magicPaint.Start(lineArt, info.RandomizePixels());
        std::vector<int> order;
        for (int step = 0; magicPaint.isInProgress() && step < FAR_TOO_LONG; ++step) {
            magicPaint.Step();
            for (int room = 1; room <= 9; ++room)
                if (RoomColor(room) != 0 && std::ranges::find(order, room) == order.end())
                    order.push_back(room);
        }
        return order;
    }
    static std::string Pixel(int room, const std::string& more = "") {
        return "<pixel x='" + std::to_string(int(Middle(room).x)) + "' y='" + std::to_string(int(Middle(room).y)) +
               "' " + more + "/>";
    }

    void ResetImage() override { shown->Fill(0); }
    Color RandomMagicRGB() override { return MAGIC & 0xFFFFFF; }
    void DrawMagicPaint(const Bitmap& painted, const Rectangle& changed) override {
        if (drawFaults > 0) {
            --drawFaults;
            throw std::runtime_error("The graphics card refuses");
        }
        shown->Copy(painted, int(changed.x), int(changed.y), int(changed.width), int(changed.height), int(changed.x),
                    int(changed.y));
    }
    void MagicPaintCompleted(const Bitmap& painted) override { colorMap = painted.Clone(); }

    Ref<Bitmap> lineArt;
    Ref<Bitmap> shown;
    Ref<Bitmap> colorMap;
    int drawFaults = 0;
    FloodFillNoStopColor fill{SIDE, SIDE};
    MagicPaint magicPaint{*this, fill};
};

TEST(MagicPaint, ReachesEveryArea) {
    Page page;
    EXPECT_EQ(page.Paint(), (std::vector{1, 4, 7, 2, 5, 8, 3, 6, 9}));
    ASSERT_TRUE(page.colorMap);
    for (int y = 0; y < SIDE; ++y)
        for (int x = 0; x < SIDE; ++x)
            if (page.lineArt->Pixel(x, y) == OPEN) {
                const bool isMargin = x < 5 || y < 5 || x >= 54 || y >= 54;
                ASSERT_EQ(page.colorMap->Pixel(x, y), isMargin ? OPEN : MAGIC) << x << ", " << y;
                ASSERT_EQ(page.shown->Pixel(x, y), page.colorMap->Pixel(x, y)) << x << ", " << y;
            }
}

TEST(MagicPaint, KnownAreasComeFirstAndInTheirColours) {
    const std::string eyes =
        "<pixels_groups id='dino' sub_id='eyes'>" + Page::Pixel(9) + Page::Pixel(5) + "</pixels_groups>";
    const std::string choice = "<pixels_groups><pixels_group>" + Page::Pixel(8, "colors='0x123456'") +
                               "</pixels_group><pixels_group>" + Page::Pixel(8, "colors='6636321'") +
                               "</pixels_group><pixels_group/></pixels_groups>";
    SeedRandom(1);
    std::set<Color> eyeColors;
    std::set<Color> chosenColors;
    for (int run = 0; run < 40; ++run) {
        Page page;
        const std::vector<int> order =
            page.Paint(Page::Pixel(3) + Page::Pixel(3) + "<pixel x='5' y='5'/><pixel x='999' y='5'/>" + eyes + choice);
        EXPECT_THAT((std::vector(order.begin(), order.begin() + 3)), Each(AnyOf(5, 8, 9)));
        EXPECT_EQ(order[3], 3);
        EXPECT_EQ(page.RoomColor(9), page.RoomColor(5));
        eyeColors.insert(page.RoomColor(9));
        chosenColors.insert(page.RoomColor(8));
    }
    EXPECT_EQ(eyeColors, (std::set<Color>{0xFF00FFFF, 0xFF008000, 0xFF00FF00, 0xFF008080}));
    EXPECT_EQ(chosenColors, (std::set<Color>{0xFF123456, 0xFF654321}));
}

TEST(MagicPaint, AnAreaThatCouldNotBeDrawnComesWithTheNext) {
    const Application application{DeviceFacts(), 100, 100};   // reports go through it
    Page page;
    page.drawFaults = 3;
    EXPECT_EQ(page.Paint().size(), 9);
    page.drawFaults = 1000;
    page.colorMap = nullptr;
    page.Paint();
    EXPECT_TRUE(page.colorMap) << "the run ends all the same";
}

}   // namespace
}   // namespace ColoringApp
