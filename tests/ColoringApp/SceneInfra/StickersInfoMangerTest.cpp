/*
 * Stores the positions of stickers by page through StickersInfoManger and reads them back. The
 * name of a sticker is a number that returns as its identifier, and its position is kept relative
 * to the drawing area, so it fits an area of another size. Pages of the child's own have a
 * separate set under the same page numbers, chosen by the global drawing mode.
 */
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "ColoringApp/SceneInfra/StickersInfoManger.h"
#include "Platform/Display/Quad.h"
#include "tests/Brastel/Fixture.h"

namespace ColoringApp {
namespace {

using Stickers = std::vector<StickersInfo>;

class StickersInfoMangerTest : public AppFixture {
protected:
    Ref<Quad> Place(const std::string& name, Point position) {
        const Ref<Quad> sticker = Create<Quad>(10, 10, WHITE);
        sticker->SetName(name);
        sticker->SetPosition(position);
        stage().AddChild(sticker);
        return sticker;
    }
    void SetFreeDrawing(bool isFree) { ColoringGlobalVariables::SetFreeDrawingMode(gameInfo().globals(), isFree); }
};

TEST_F(StickersInfoMangerTest, StickersComeBackToTheirPlaceOnThePicture) {
    const Ref<Quad> teddy = Place("5", {100.5, 200.25});
    const Ref<Quad> star = Place("12", {300, 40});
    {
        StickersInfoManger stickers(gameInfo(), "stickers");
        stickers.SetDrawingArea({50, 40, 500, 500});
        stickers.saveStickersCoordinates(2, {teddy.get(), star.get()});
    }
    // The first manager is already gone here. Closing the stores makes the second one read what
    // was really written.
    KeyValueStore::CloseAll();   // the app was killed
    StickersInfoManger stickers(gameInfo(), "stickers");
    stickers.SetDrawingArea({50, 40, 500, 500});
    EXPECT_EQ(stickers.getStickersCoordinates(2), (Stickers{{5, 100.5, 200.25}, {12, 300, 40}}));
    stickers.SetDrawingArea({0, 100, 1000, 1000});   // a larger screen
    // The teddy was (100.5 - 50) / 500 = 0.101 across and (200.25 - 40) / 500 = 0.3205 down. In
    // the new area that gives 0 + 101 and 100 + 320.5.
    EXPECT_EQ(stickers.getStickersCoordinates(2), (Stickers{{5, 101, 420.5}, {12, 500, 100}}));
}

TEST_F(StickersInfoMangerTest, APoseDoesNotMoveASticker) {
    const auto figure = Create<Container>();
    figure->SetName("5");
    figure->SetPosition({100, 200});
    stage().AddChild(figure);
    // The arm reaches beyond the origin of the figure, so the bounds begin at (93, 196). The
    // stored place has to be the position (100, 200) all the same.
    figure->AddChild(Place("a waving arm", {-7, -4}));
    StickersInfoManger stickers(gameInfo(), "stickers");
    stickers.saveStickersCoordinates(2, {figure.get()});
    EXPECT_EQ(stickers.getStickersCoordinates(2), (Stickers{{5, 100, 200}}));
}

TEST_F(StickersInfoMangerTest, PagesOfTheChildsOwnAreKeptApart) {
    StickersInfoManger stickers(gameInfo(), "stickers");
    const Ref<Quad> teddy = Place("5", {1, 1});
    const Ref<Quad> star = Place("12", {2, 2});
    stickers.saveStickersCoordinates(11, {teddy.get()});
    SetFreeDrawing(true);
    stickers.saveStickersCoordinates(11, {star.get()});
    SetFreeDrawing(false);

    // The last argument picks the child's own pages, although that mode is off at this moment. The
    // ordinary page 11 must keep its teddy, and the ordinary page 3 must stay empty.
    stickers.renameStickers(11, 3, true);
    EXPECT_EQ(stickers.getStickersCoordinates(11), (Stickers{{5, 1, 1}}));
    EXPECT_EQ(stickers.getStickersCoordinates(3), Stickers());
    SetFreeDrawing(true);
    EXPECT_EQ(stickers.getStickersCoordinates(3), (Stickers{{12, 2, 2}}));
    // Takes no such argument: it works on the pages of the current mode.
    stickers.removeStickers(3);
    EXPECT_EQ(stickers.getStickersCoordinates(3), Stickers());
}

}   // namespace
}   // namespace ColoringApp
