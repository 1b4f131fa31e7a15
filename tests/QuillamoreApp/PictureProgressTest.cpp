#include "QuillamoreApp/Pictures/PictureProgress.h"
#include "TinyPicture.h"
#include "tests/Brastel/Fixture.h"

namespace QuillamoreApp {
namespace {

using namespace Brastel;

class PictureProgressTest : public AppFixture {
protected:
    static constexpr const char* STORE = "animals_cat";
    const CellGrid grid{*TinyPicture({"112", "012"})};   // 1: three cells, 2: two

    Value Entry(Value index, int number) {
        return Value::Record({{"index", index}, {"color", grid.ColorOf(number) & 0xFFFFFF}});
    }
    std::vector<Cell> CellsAfter(Value::Items entries) {
        KeyValueStore::Open(STORE)->Set("drawingSequence", Value::List(std::move(entries)));
        return PictureProgress(grid, STORE).cells();
    }
};

TEST_F(PictureProgressTest, CountsWhatIsLeftAndGoesOnLater) {
    {
        PictureProgress progress(grid, STORE);
        EXPECT_FALSE(progress.isBegun());
        progress.Add({0, 1});
        progress.Add({0, 2});
        progress.Add({1, 2});
        progress.Flush();
        progress.Add({0, 0});   // never reaches the disk
    }
    KeyValueStore::CloseAll();
    PictureProgress progress(grid, STORE);
    EXPECT_EQ(progress.cells(), (std::vector<Cell>{{0, 1}, {0, 2}, {1, 2}}));
    EXPECT_EQ(progress.LeftCount(1), 2);
    EXPECT_TRUE(progress.isFinished(2));
    EXPECT_EQ(progress.FirstUnfinished(), 1);
    EXPECT_DOUBLE_EQ(progress.share(), 0.6);
    progress.Add({0, 0});
    progress.Add({1, 1});
    EXPECT_TRUE(progress.isComplete());
    EXPECT_EQ(KeyValueStore::Open(STORE)->Get("color_1").AsUnsigned(), 3U);

    progress.Clear();
    KeyValueStore::CloseAll();
    EXPECT_TRUE(PictureProgress(grid, STORE).cells().empty());
    EXPECT_TRUE(PictureProgress(grid, STORE).isBegun());
}

TEST_F(PictureProgressTest, ABadEntryCostsOneCell) {
    const Value good = Entry(0, 1);
    const struct {
        const char* what;
        Value entry;
    } CASES[] = {
        {"past the picture", Entry(6, 1)},
        {"before it", Entry(-1, 1)},
        {"an empty cell", Entry(1, 0)},
        {"the same cell again", good},
        {"no index", Value::Record({{"color", 7}})},
        {"not a number", Entry("two", 1)},
        {"no record", Value("rubbish")},
        {"nothing", Value()},
    };
    for (const auto& [what, entry] : CASES) {
        EXPECT_EQ(CellsAfter({good, entry, Entry(4, 2)}), (std::vector<Cell>{{0, 0}, {0, 2}})) << what;
        EXPECT_EQ(KeyValueStore::Open(STORE)->Get("drawingSequence").items().size(), 2U) << what;
    }
}

TEST_F(PictureProgressTest, APictureOfAnotherSizeBeginsAnew) {
    PictureProgress(grid, STORE).Add({0, 0});
    const CellGrid larger(*TinyPicture({"1122", "0122"}));
    EXPECT_TRUE(PictureProgress(larger, STORE).cells().empty());
}

}   // namespace
}   // namespace QuillamoreApp
