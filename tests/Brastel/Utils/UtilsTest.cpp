/*
 * Tests the shared helpers one group at a time: chance, sorting, geometry, tweens, coins, saving,
 * and taking display trees apart or copying them. Geometry is judged by positions on the stage
 * before and after a call, so the helpers may change pivots and local positions freely. Tests with
 * movement let time pass through Run and check shortly after the moment when something is due.
 */
#include "Brastel/Utils/Utils.h"

#include "Platform/Display/Filter.h"
#include "Platform/Display/RenderTexture.h"
#include "tests/Brastel/Fixture.h"

#include <gmock/gmock.h>

#include <algorithm>
#include <set>
#include <stdexcept>

namespace Brastel {

using testing::ElementsAre;

class UtilsTest : public AppFixture {
protected:
    /// Something whose own bounds do not begin at its origin.
    Ref<Container> AddBoard(Container& parent) {
        auto board = Create<Container>();
        auto picture = Create<Quad>(40, 20);
        picture->SetPosition({30, 10});
        board->AddChild(picture);
        parent.AddChild(board);
        return board;
    }
    // Stands away from the origin and may be stretched or, with a negative scale, mirrored, so
    // that a mistake in converting coordinates shows.
    Ref<Container> AddParent(double scaleX, double scaleY) {
        auto parent = Create<Container>();
        parent->SetPosition({300, 200});
        parent->SetScaleX(scaleX);
        parent->SetScaleY(scaleY);
        stage().AddChild(parent);
        return parent;
    }
    static void ExpectNear(Point actual, Point expected, const std::string& what) {
        EXPECT_NEAR(actual.x, expected.x, 1e-6) << what;
        EXPECT_NEAR(actual.y, expected.y, 1e-6) << what;
    }
};

TEST_F(UtilsTest, ChanceReachesWhatIsAllowedAndNothingElse) {
    // Collects the distinct results of 500 draws. With so few possible values, one that is allowed
    // but never drawn is practically ruled out.
    const auto drawn = [](const auto& draw) {
        std::set<int> values;
        for (int times = 0; times < 500; ++times)
            values.insert(draw());
        return values;
    };
    // The third argument is the value that must not come up.
    EXPECT_THAT(drawn([] { return Utils::RandomRange(1, 5, 3); }), ElementsAre(1, 2, 4, 5));
    // Whole steps of 0, 1 and 2 are added to the fractional start, so 0.5, 1.5 and 2.5 come up,
    // the last one above the upper bound of 2.
    EXPECT_THAT(drawn([] { return int(Utils::RandomRange(0.5, 2) * 10); }), ElementsAre(5, 15, 25));
    EXPECT_THAT(drawn([] { return Utils::RandomRange(0, 2); }), ElementsAre(0, 1, 2));
    // Values to be avoided may be repeated or lie outside the range; 0, 2 and 5 go, and 9 has no
    // effect.
    EXPECT_THAT(drawn([] { return Utils::RandomRangeUnique(0, 5, {5, 0, 2, 2, 9}); }), ElementsAre(1, 3, 4));
    EXPECT_THAT(drawn([] { return Utils::RandomRange(3, 3, 3); }), ElementsAre(3)) << "nothing is left, but it ends";

    // Asks for 99 but gets only the four indexes from 0 to 5 that are not excluded, each once.
    // They come in random order, hence the sorting.
    std::vector<std::uint32_t> all = Utils::GetRandomIndexes(5, 99, {0, 1});
    std::ranges::sort(all);
    EXPECT_THAT(all, ElementsAre(2, 3, 4, 5));
    // Seven values out of three possible ones, so some have to repeat.
    EXPECT_EQ(Utils::PickFromRandomRange(7, 0, 2, true).size(), 7u);
}

TEST_F(UtilsTest, NamesWithNumbersAreOrderedAsAPersonWould) {
    std::vector<std::string> names{"sticker_10", "apple1", "btn2", "sticker_2", "Zebra1", "btn", "sticker_1"};
    // The helper compares in three ways, while sort wants to know only whether a comes before b.
    // Digits count as a number, so 2 precedes 10, and capitals come before small letters.
    std::ranges::sort(names, [](const auto& a, const auto& b) { return Utils::SortAlphaNum(a, b) < 0; });
    EXPECT_THAT(names, ElementsAre("Zebra1", "apple1", "btn", "btn2", "sticker_1", "sticker_2", "sticker_10"));
    // Compared as whole paths, farm would come before zoo9; the result follows from page 2 and
    // page 10 alone.
    EXPECT_EQ(Utils::SortFilesAlphaNum("zoo9/page_2.png", "farm/page_10.png"), -1) << "folders do not count";
}

TEST_F(UtilsTest, ANewParentOrPivotMovesNothingOnTheScreen) {
    const struct {
        const char* what;
        double oldX, oldY, newX, newY, own;
    } CASES[] = {
        {"plain", 1, 1, 1, 1, 1},
        {"into a larger one", 1, 1, 2, 2, 1},
        {"stretched", 2, 1, 0.5, 3, 1.5},
        {"out of a mirrored one", -2, 2, 1, 1, 0.5},
        {"into a mirrored one", 1, 1, -1.5, 1.5, 2},
    };
    for (const auto& [what, oldX, oldY, newX, newY, own] : CASES) {
        const Ref<Container> board = AddBoard(*AddParent(oldX, oldY));
        board->SetScale(own);
        board->SetPosition({11, 22});
        // The picture covers (30, 10) to (70, 30) on the board. Two opposite corners are followed,
        // because a single point could stay in place while the board changes its size or is
        // mirrored.
        const Point corner = board->LocalToStage({30, 10});
        const Point oppositeCorner = board->LocalToStage({70, 30});
        const auto expectUnmoved = [&](const std::string& step) {
            ExpectNear(board->LocalToStage({30, 10}), corner, step + what);
            ExpectNear(board->LocalToStage({70, 30}), oppositeCorner, step + what);
        };
        // The three steps build on each other, and each is compared with the corners taken at the
        // start. The middle is (30 + 70) / 2 = 50.
        Utils::AlignPivots(*board);
        EXPECT_EQ(board->pivotX(), 50);
        expectUnmoved("to its middle: ");
        Utils::AlignPivotsXY(*board, 8, 6);
        // The point is given in the parent's units and the pivot is kept in the board's own: at a
        // scale of 0.5, 8 becomes 16.
        EXPECT_EQ(board->pivotX(), 8 / own);
        expectUnmoved("to a point: ");
        Utils::ChangeParent(*board, *AddParent(newX, newY));
        expectUnmoved("to another parent: ");
    }
}

TEST_F(UtilsTest, AnglesAndRings) {
    const double quarter = PI / 4;
    const struct {
        Point to;
        double angle;
    } CASES[] = {{{1, 1}, quarter}, {{1, -1}, -quarter}, {{-1, 1}, 3 * quarter}, {{-1, -1}, 5 * quarter}, {{0, 0}, PI}};
    // Angles run from -PI / 2 upwards, not from -PI: a point to the left gets half a turn added,
    // so (-1, -1) gives 5 * PI / 4. Two equal points give PI.
    for (const auto& [to, angle] : CASES)
        EXPECT_NEAR(Utils::GetAngle({0, 0}, to), angle, 1e-9) << to.x << " " << to.y;
    // The shorter way round a ring of 7: from 6 over 0 to 1 is 2 steps, straight back would be 5.
    EXPECT_EQ(Utils::modDistance(6, 1, 7), 2u);
    // Starts in the middle and goes outwards, left before right. A count of 0 still gives the
    // index 0, not an empty list.
    EXPECT_THAT(Utils::GetMediaianIndexes(4), ElementsAre(2, 1, 3, 0));
    EXPECT_THAT(Utils::GetMediaianIndexes(0), ElementsAre(0));

    const Ref<Line> line = Create<Line>(Point{0, 0}, Point{100, 0}, 4, BLACK);
    // The thickness of 4 lies wholly on one side of the line, above it when it runs to the right.
    ExpectNear({line->StageBounds().x, line->StageBounds().y}, {0, -4}, "a line");
    ExpectNear({line->StageBounds().right(), line->StageBounds().bottom()}, {100, 0}, "a line");
}

TEST_F(UtilsTest, PresetTweensComeBackToThePlaceOfTheObject) {
    const Ref<Container> board = AddBoard(stage());
    board->SetPosition({200, 100});
    const Rectangle place = board->StageBounds();
    // Upper and lower case make no difference, and an unknown kind still gives a tween that ends
    // at the object's place.
    for (const char* kind : {"slideFromLeft", "SLIDEFROMTOP", "pop", "unheard of", "random"}) {
        const Ref<Tween> tween = Utils::TweenIt(*board, kind, 0.5);
        application().animator().Add(tween);
        Run(0.2);
        // A tween that is still running is handed back instead of a second one that would pull at
        // the same object.
        EXPECT_EQ(Utils::TweenIt(*board, "slideFromLeft", 1, tween), tween) << "it still runs";
        Run(1);
        // The conversion to std::string makes this compare the text; two character pointers would
        // be compared by address.
        if (kind == std::string("pop"))
            board->SetPosition({200 + 50, 100 + 20});   // its pivot is in its middle now, and it has moved by that
        ExpectNear(board->StageBounds().center(), place.center(), kind);
        application().animator().Purge();
    }
    EXPECT_FALSE(Utils::TweenIt(*board, "none"));

    // The filter already on the board is the one turned, from PI / 2 to 0, so its angle can be
    // read from here.
    const auto depth = Create<PerspectiveFilter>();
    depth->turnY = PI / 2;
    board->SetFilter(depth);
    application().animator().Add(Utils::TweenIt(*board, "flip", 0.5));
    Run(0.25);
    EXPECT_NEAR(depth->turnY, PI / 4, 0.1);
    Run(0.5);
    EXPECT_EQ(depth->turnY, 0);
}

TEST_F(UtilsTest, ACarDrivesFromPointToPoint) {
    const Ref<Quad> car = Create<Quad>(10, 10);
    stage().AddChild(car);
    int arrivals = 0;
    Utils::TweenImage(*car, {{0, 0}, {80, 0}, {80, 160}}, [&] { ++arrivals; });
    EXPECT_EQ(car->position(), (Point{0, 0}));
    // The first leg of 80 takes 1 second and the second of 160 takes 2, so the car has just passed
    // the corner now and arrives after 3 seconds.
    Run(1.1);   // 80 units a second
    EXPECT_EQ(car->alpha(), 1);
    EXPECT_EQ(car->x(), 80);
    EXPECT_EQ(arrivals, 0);
    Run(2.1);
    EXPECT_EQ(car->position(), (Point{80, 160}));
    EXPECT_EQ(arrivals, 1);
}

TEST_F(UtilsTest, ACoinPaysEvenWhenItWasClearedAway) {
    WriteAtlas("coins", {"coin"});
    const Ref<Texture> coin = Texture::FromBitmap(Bitmap(10, 10));
    int paid = 0;
    for (int i = 0; i < 2; ++i)
        Utils::AnimateCoin(
            coin, stage(), 0, 0, 100, 100, [&] { ++paid; }, 1, i + 1);
    // Only the last argument differs between the coins, 1 and 2, so after 1.1 seconds the first
    // has paid and gone while the second is still on its way.
    EXPECT_EQ(stage().ChildAt(0)->scale(), gameInfo().scale());
    Run(1.1);
    EXPECT_EQ(paid, 1);
    EXPECT_EQ(stage().childCount(), 1);
    Utils::removeCoins();
    EXPECT_EQ(stage().childCount(), 0);
    // Clearing away removes the picture only; the payment still comes at its time, before 2.1
    // seconds are over.
    Run(1);
    EXPECT_EQ(paid, 2);
}

TEST_F(UtilsTest, SavingNeverCostsTheOldPicture) {
    const Bytes old{1, 2, 3};
    const Bytes next{4, 5, 6, 7, 8};
    const Folder gallery(Folder::Storage().PathOf("gallery"));
    // A picture arrives in pieces. A length beyond the end of the bytes is cut, and the piece that
    // reaches the end completes the file.
    const auto save = [](const Bytes& bytes, std::size_t offset, std::size_t length) {
        Utils::SaveFile("cats/1", bytes, offset, length, ".png", "gallery");
    };
    save(old, 0, 99);
    EXPECT_EQ(gallery.Read("cats/1.png"), old);

    save({}, 0, 10);
    EXPECT_THROW(save(next, 2, 3), std::runtime_error) << "its beginning is missing";
    // An unfinished picture is kept apart: the old one stays readable, and the folder does not
    // list the unfinished one.
    save(next, 0, 2);
    EXPECT_EQ(gallery.Read("cats/1.png"), old) << "the app may be killed here";
    EXPECT_THAT(gallery.Files("cats"), ElementsAre("1.png"));
    EXPECT_THROW(save(next, 3, 9), std::runtime_error) << "a byte is missing";
    // The refused piece did not spoil the two bytes already stored, so saving can go on at offset
    // 2.
    save(next, 2, 99);
    EXPECT_EQ(gallery.Read("cats/1.png"), next);

    // Neither the name nor the folder may lead out of the storage.
    EXPECT_THROW(Utils::SaveFile("../stores/AppSetting", next, 0, 5), std::invalid_argument);
    EXPECT_THROW(Utils::SaveFile("x", next, 0, 5, ".png", "/tmp"), std::invalid_argument);
}

TEST_F(UtilsTest, ElementsOfTheOtherPlatformAreLeftOut) {
    XmlElement controls = XmlElement::Parse(R"(<controls><a is_ios="true"/><b is_ios="false"/><c/></controls>)");
    Utils::RemovePlatformSpecificElements(controls);
    // The tests count as a platform other than iOS: b is kept for its false, and c because it
    // names no platform.
    ASSERT_EQ(controls.Children().size(), 2u);
    EXPECT_FALSE(controls.HasChild("a"));
}

TEST_F(UtilsTest, DestroyingTakesAWholeTreeApart) {
    const Ref<Container> board = AddBoard(stage());
    const Ref<DisplayObject> picture = board->children().front();
    // The mask hangs on the stage, not inside the board, and must be detached all the same.
    const Ref<Quad> mask = Create<Quad>(5, 5);
    stage().AddChild(mask);
    picture->SetMask(mask);
    Utils::Destroy(board);
    EXPECT_FALSE(board->parent());
    EXPECT_FALSE(picture->parent());
    EXPECT_FALSE(mask->parent());
}

TEST_F(UtilsTest, ClearingACacheTakesItsObjectsApartAndKeepsTheirTextures) {
    const Ref<Texture> texture = Texture::FromBitmap(Bitmap(10, 10, 0xFF00FF00));
    const Ref<Container> board = AddBoard(stage());
    const Ref<Image> picture = board->AddImage(texture, {});
    // Holds an empty entry, and a picture that is also a child of the board and so is reached
    // twice.
    std::vector<Ref<DisplayObject>> cache{board, nullptr, picture};
    Utils::ClearCache(cache);
    EXPECT_TRUE(cache.empty());
    EXPECT_EQ(stage().childCount(), 0);
    EXPECT_FALSE(picture->parent());
    // Drawing the texture again shows that it still has its pixels; other objects may share it.
    EXPECT_EQ(GreenOf(DrawToBitmap(*Create<Image>(texture), 10, 10)->Pixel(5, 5)), 255);
}

TEST_F(UtilsTest, TheNewestFileComesFirst) {
    const auto now = std::filesystem::file_time_type::clock::now();
    for (const auto& [name, age] : {std::pair("old", 2), std::pair("new", 1), std::pair("twin", 1)}) {
        WriteText(name, "");
        // Times are set by hand from one common now, so new and twin are exactly equal and old is
        // clearly older.
        std::filesystem::last_write_time(folder.PathOf(name), now - std::chrono::seconds(age));
    }
    EXPECT_EQ(Utils::SortFilesCreationDate(folder, "new", "old"), -1);
    EXPECT_EQ(Utils::SortFilesCreationDate(folder, "old", "new"), 1);
    EXPECT_EQ(Utils::SortFilesCreationDate(folder, "new", "twin"), 0);
    // A missing file counts as older than an existing one and goes to the end.
    EXPECT_EQ(Utils::SortFilesCreationDate(folder, "missing", "old"), 1);
}

TEST_F(UtilsTest, AnyShapeIsFittedIntoOneFrame) {
    const struct {
        Point size, fitted;
    } CASES[] = {{{826, 100}, {413, 50}}, {{120, 100}, {301.2, 251}}, {{100, 502}, {50, 251}}};
    // The frame is 413 by 251, and the smaller factor wins: for 120 by 100 they are 3.44 and 2.51,
    // which gives 301.2 by 251. Small shapes are enlarged too.
    for (const auto& [size, fitted] : CASES) {
        const auto shape = Create<Quad>(size.x, size.y);
        Utils::AdjustImageSize(*shape);
        EXPECT_NEAR(shape->width() / gameInfo().scale(), fitted.x, 1e-6);
        EXPECT_NEAR(shape->height() / gameInfo().scale(), fitted.y, 1e-6);
    }
}

TEST_F(UtilsTest, ACloneHoldsThePicturesOfAllDepthsSideBySide) {
    const Ref<Texture> texture = Texture::FromBitmap(Bitmap(10, 10));
    const auto original = Create<Container>();
    const Ref<Image> masked = AddBoard(*original)->AddImage(texture, {1, 2});
    masked->SetMask(Create<Image>(texture));
    original->AddImage(texture, {3, 4});

    const Ref<Container> clone = Utils::CloneSprite(*original);
    // The two images stood at different depths and are now siblings. The quad that AddBoard puts
    // in is not an image and is left out.
    ASSERT_EQ(clone->childCount(), 2);
    EXPECT_EQ(clone->ChildAt(0)->position(), (Point{1, 2}));
    // The clone needs a mask of its own, not the one that the original still uses.
    EXPECT_TRUE(clone->ChildAt(0)->mask() && clone->ChildAt(0)->mask() != masked->mask());
    EXPECT_EQ(clone->ChildAt(1)->position(), (Point{3, 4}));
}

}   // namespace Brastel
