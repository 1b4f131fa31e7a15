/*
 * Writes page files and a stored list of page numbers to disk, lets FreeDrawingGrid load them, and
 * checks which pages, in which order, it leaves behind. A page is the sum of its icon, painting
 * and colour map, its entry in the setting and its stickers, and these have to stay together. The
 * number NEW stands for the fresh page at the head of the list; once it has a painting, the next
 * Load gives that painting an ordinary number. The tests cover this move, its interruption, and
 * deletion by a long press.
 */
#include "Brastel/SectionSelectionInfra/Infra/SectionsGridInfo.h"
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "ColoringApp/SceneInfra/FreeDrawingGrid.h"
#include "ColoringApp/SceneInfra/GeneralUtils.h"
#include "tests/Brastel/Finger.h"
#include "tests/Brastel/GameInterface/SmallGame.h"

#include <algorithm>

namespace ColoringApp {
namespace {

using Pages = std::vector<int>;

constexpr int NEW = FreeDrawingGrid::MAX_PICTURES;

class FreeDrawingGridTest : public AppFixture {
protected:
    ~FreeDrawingGridTest() override { grid.reset(); }

    /// Its painting is as wide as `mark`, to know it again.
    void SavePage(int page, int mark) {
        const SavedPictureFiles files(page, true);
        WritePicture("storage/assets/global/" + files.icon, 4, 4);
        WritePicture("storage/assets/global/" + files.painting, mark, 1);
        WritePicture("storage/assets/global/" + files.colorMap, mark, 1);
    }
    // The width is the mark that SavePage() was given, so marks start at 1 to differ from a
    // missing painting.
    int MarkOf(int page) {   // 0: there is none
        const std::string painting = "storage/assets/global/" + SavedPictureFiles(page, true).painting;
        return folder.Exists(painting) ? DecodePicture(folder.Read(painting))->width() : 0;
    }

    // Load() reports through a callback, so the application has to run until it comes. The grid is
    // built on the first visit and loaded again on later ones, which is why a test that visits
    // repeatedly unloads it in between.
    void Visit() {
        if (!grid)
            grid = std::make_unique<FreeDrawingGrid>(gridInfo, game);
        bool isLoaded = false;
        grid->Load([&] { isLoaded = true; });
        RunUntil([&] { return isLoaded; });
    }
    void StorePages(const Pages& pages) {
        Value list = Value::List();
        for (const int page : pages)
            list.items().emplace_back(page);
        setting().appSettingObject().Set("freeDrawingImagesIndexes", list);
    }
    Pages StoredPages() {
        Pages pages;
        for (const Value& page : setting().appSettingObject().Get("freeDrawingImagesIndexes").items())
            pages.push_back(page.AsInteger());
        return pages;
    }

    SmallGame game{XmlElement::Parse("<game/>"), gameInfo()};
    const SectionsGridInfo gridInfo{
        XmlElement::Parse(R"(<grid height="0.7" starting_y="0.1" num_rows="2" num_cols="2" margin_percent="0.1"/>)"),
        gameInfo()};
    std::unique_ptr<FreeDrawingGrid> grid;
};

TEST_F(FreeDrawingGridTest, ThePagesOfAVisit) {
    // In "a new page is the first", 0 and 1 are taken, so the painting under NEW becomes 2 and
    // stands right behind the fresh NEW. When 0 to 10 are all taken, the last page in the list,
    // 10, gives up its number. In the case of the killed app, page 1 has files but no entry and
    // NEW has an entry but no files: the files had moved, the list had not been written.
    const struct {
        const char* what;
        Pages stored;   // empty: no list yet
        Pages saved;
        Pages expected;
    } CASES[] = {
        {"the first start", {}, {}, {NEW}},
        {"pages without a list", {}, {0, 3, 8}, {NEW, 0, 3, 8}},
        {"a new page is the first", {NEW, 0, 1}, {0, 1, NEW}, {NEW, 2, 0, 1}},
        {"it takes the number that is free", {NEW, 2, 0}, {0, 2, NEW}, {NEW, 1, 2, 0}},
        {"or the oldest page's",
         {NEW, 5, 0, 1, 2, 3, 4, 6, 7, 8, 9, 10},
         {0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, NEW},
         {NEW, 10, 5, 0, 1, 2, 3, 4, 6, 7, 8, 9}},
        {"what is not there goes", {NEW, 12, 5, -1, 3, 3}, {3}, {NEW, 3}},
        {"one that was moved when the app was killed", {NEW, 0}, {0, 1}, {NEW, 1, 0}},
    };
    for (const auto& [what, stored, saved, expected] : CASES) {
        SCOPED_TRACE(what);
        folder.Delete("storage/assets");
        setting().appSettingObject().Remove("freeDrawingImagesIndexes");
        // An empty case leaves the key absent, which is not the same as storing an empty list.
        if (!stored.empty())
            StorePages(stored);
        for (const int page : saved)
            SavePage(page, page + 1);
        Visit();
        EXPECT_EQ(StoredPages(), expected);
        if (std::ranges::find(saved, NEW) != saved.end()) {
            // SavePage() marked the new page with NEW + 1, and the moved page stands directly
            // behind the fresh one. Together with the check of NEW below, this tells a move from a
            // copy.
            EXPECT_EQ(MarkOf(expected[1]), NEW + 1) << "the painting came along";
        }
        EXPECT_EQ(MarkOf(NEW), 0);
        grid->Unload();
    }
}

TEST_F(FreeDrawingGridTest, AMoveThatIsCutShortKeepsTheStickersWithTheirPage) {
    const auto teddy = Create<Quad>(9, 9);
    teddy->SetName("5");
    stage().AddChild(teddy);
    // Stickers are kept apart by mode, so saving them here and reading them below both need free
    // drawing switched on.
    ColoringGlobalVariables::SetFreeDrawingMode(gameInfo().globals(), true);
    StickersInfoManger stickers(gameInfo(), ColoringGlobalVariables::ANIMATED_STICKERS_STORE);
    stickers.saveStickersCoordinates(NEW, {teddy.get()});
    SavePage(NEW, 7);
    const std::string obstacle = "storage/assets/global/" + SavedPictureFiles(0, true).colorMap;
    // A file below this path turns the path itself into a folder, so the colour map cannot be put
    // there and the move of the page fails midway.
    folder.WriteText(obstacle + "/in the way", "");
    // A temporary grid takes the failure; `grid` stays empty, and Visit() below starts with a new
    // one, as after a restart.
    EXPECT_ANY_THROW(FreeDrawingGrid(gridInfo, game).Load([] {}));
    EXPECT_EQ(stickers.getStickersCoordinates(0).size(), 1U) << "they are there before the picture is";

    folder.Delete(obstacle);
    // The second attempt completes the move. NEW has no stickers left by now, and moving that
    // nothing must not wipe out the one already stored for page 0.
    Visit();
    EXPECT_EQ(MarkOf(0), 7);
    EXPECT_EQ(stickers.getStickersCoordinates(0).size(), 1U);
    EXPECT_EQ(stickers.getStickersCoordinates(NEW).size(), 0U);
}

TEST_F(FreeDrawingGridTest, APageIsThrownAwayWhenTheChildSaysYes) {
    WriteAtlas("assets/global/gallery",
               {"puzzle_btn", "free_drawing_btn", "delete_image", "delete_picture", "yes", "no"});
    AtlasLoader atlas("gallery");
    atlas.Load(nullptr);
    // Load() got no callback to wait for, so the test runs until nothing is left to do.
    RunUntilIdle();
    StorePages({NEW, 2, 0, 1});
    for (const int page : {0, 1, 2})
        SavePage(page, page + 1);
    Visit();
    grid->InitGrid(atlas.Atlas(), SoundMngr::NO_SOUND);
    grid->Grid()->SetVisible(true);

    const auto card = [this](int position) {   // above them lies the background of the grid
        return static_cast<Container*>(grid->Grid()->ChildAt(0))->ChildAt(position + 1)->StageBounds().center();
    };
    // Holding for 1.1 seconds makes it a long press, which offers deletion; a short tap, as at the
    // end of the test, opens the page.
    const auto press = [this](Point place) {
        Finger finger;
        finger.Down(place);
        Run(1.1);
        finger.Up();
    };
    press(card(0));
    EXPECT_EQ(stage().childCount(), 1) << "the new page stays";
    press(card(2));
    // The press has added two children to the stage, and the topmost is the bin. This is an ASSERT
    // because the next line reaches for that child.
    ASSERT_EQ(stage().childCount(), 3);
    Finger().Down(stage().ChildAt(2)->StageBounds().center()).Up();   // the bin
    Run(1);
    Finger().Down(stage().ChildAt(stage().childCount() - 2)->StageBounds().center()).Up();   // "yes", before "no"
    Run(1);
    // Position 2 in {NEW, 2, 0, 1} was page 0. The others keep their numbers and files: page 1
    // still has its mark 2.
    EXPECT_EQ(StoredPages(), (Pages{NEW, 2, 1}));
    EXPECT_EQ(MarkOf(0), 0);
    EXPECT_EQ(MarkOf(1), 2);
    EXPECT_EQ(stage().childCount(), 1);

    Finger().Down(card(2)).Up();
    // challengeId is the page number plus one, so page 1, now at position 2, gives "2".
    EXPECT_EQ(gameInfo().challengeId, "2") << "the last page has moved up and is still itself";
    EXPECT_TRUE(ColoringGlobalVariables::IsFreeDrawingMode(gameInfo().globals()));
}

}   // namespace
}   // namespace ColoringApp
