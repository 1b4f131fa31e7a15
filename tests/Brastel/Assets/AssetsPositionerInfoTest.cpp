/*
 * Reads board layouts from XML, gives objects or loaded pictures to the named places and checks
 * where they end up on the stage, in what order, and how they come in. Places can be filled
 * directly with an object, or by loading the pictures that the layout names and then adding them
 * to the stage. Further tests move and scale whole blocks, generate grids, and follow entrances
 * and their sounds over time. Unless a test gives other factors, design units grow by 1.40625
 * across and 1.828125 down, the smaller one deciding the size.
 */
#include "Brastel/Assets/AssetsPositionerInfo.h"

#include "Platform/Display/Quad.h"
#include "SoundFixture.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

class PositionerTest : public SoundFixture {
protected:
    static AssetsPositionerInfo Read(const std::string& objects, const std::string& attributes = "") {
        return AssetsPositionerInfo(XmlElement::Parse("<board " + attributes + ">" + objects + "</board>"));
    }
    using SoundFixture::Load;
    // This overload would hide the inherited Load for sounds, hence the using-declaration before
    // it. The flag is captured by reference, which holds because the wait ends before the function
    // returns.
    void Load(AssetsPositionerInfo& positioner) {
        bool isDone = false;
        positioner.LoadObjects([&] { isDone = true; });
        RunUntil([&] { return isDone; });
    }
    // Joins the names from the back of the stage to the front, so the last letter is the object on
    // top.
    std::string NamesOnStage() {
        std::string names;
        for (const Ref<DisplayObject>& child : stage().children())
            names += child->name();
        return names;
    }
    static Ref<Quad> Named(const std::string& name, double width = 10, double height = 10) {
        const Ref<Quad> quad = Create<Quad>(width, height, WHITE);
        quad->SetName(name);
        return quad;
    }
    static void ExpectPlace(const Rectangle& place, const Rectangle& expected, const std::string& what) {
        EXPECT_NEAR(place.x, expected.x, 1e-6) << what;
        EXPECT_NEAR(place.y, expected.y, 1e-6) << what;
        EXPECT_NEAR(place.width, expected.width, 1e-6) << what;
        EXPECT_NEAR(place.height, expected.height, 1e-6) << what;
    }
    // Gives the place as the layout reckons it, which need not be the bounds of the object lying
    // there.
    static Rectangle PlaceOf(const AssetsPositionerInfo& positioner, const std::string& name) {
        const AssetDimensions& place = positioner.GetPosition(name)->dim();
        return {place.x, place.y, place.width, place.height};
    }
};

TEST_F(PositionerTest, AnObjectFitsItsPlaceAsTheLayoutSays) {
    // The place is 100 × 200 pixels at (10, 20), the object 20 × 10.
    const struct {
        std::string attributes;
        Rectangle bounds;
    } CASES[] = {
        {"", {10, 20, 100, 200}},
        {R"(fill="false")", {10, 95, 100, 50}},
        {R"(fill="false" image_center="false")", {10, 20, 100, 50}},
        {R"(fill="false" image_scale="false")", {50, 115, 20, 10}},
        {R"(flip="true" flip_x="true")", {10, 20, 100, 200}},
        {R"(fill="false" flip_x="true")", {10, 95, 100, 50}},
    };
    for (const auto& [attributes, bounds] : CASES) {
        AssetsPositionerInfo positioner =
            Read(R"(<object name="a" x="10" y="20" width="100" height="200" scale="off" )" + attributes + "/>");
        const Ref<Quad> object = Named("a", 20, 10);
        for (int time = 0; time < 2; ++time) {   // placed again it lies as before
            // Giving a place the object it already holds is accepted. The scale, negative when
            // mirrored, must come out the same the second time instead of building on the first.
            positioner.AssignObject("a", object, true);
            ExpectPlace(object->StageBounds(), bounds, attributes);
        }
        EXPECT_EQ(object->scaleX() < 0, attributes.find("flip_x") != std::string::npos) << attributes;
    }
}

TEST_F(PositionerTest, APlaceThatIsAddedLaterComesLastWhateverItsLevel) {
    AssetsPositionerInfo positioner = Read(R"(<object name="a" level="5" width="10" height="10"/>)");
    // This place brings its own factors, 2 and 2, so x = 10 becomes 20 and the width 30 becomes
    // 60, whatever the screen is.
    positioner.PushNewPosition(
        "b", std::make_shared<AssetPositionInfo>(
                 XmlElement::Parse(R"(<object level="0" x="10" y="20" width="30" height="40"/>)"), 2, 2));
    // Assigned in the wrong order and kept off the stage, so that only AddAssetsToStage decides
    // who lies on top.
    for (const char* const name : {"b", "a"})
        positioner.AssignObject(name, Named(name), false);
    positioner.AddAssetsToStage();
    EXPECT_EQ(NamesOnStage(), "ab");
    EXPECT_THAT(positioner.OrderedPositionNames(), testing::ElementsAre("a", "b"));
    ExpectPlace(positioner.GetObjectAtPosition("b")->StageBounds(), {20, 40, 60, 80}, "b");
}

TEST_F(PositionerTest, PicturesOfALayoutLieByLevelAndMissingOnesAreLeftOut) {
    WritePicture("assets/global/a.png", 10, 10);
    WritePicture("assets/en/b.png", 10, 10);
    WritePicture("assets/global/c.png", 10, 20);
    setting().SwitchLanguage("de");   // which has no b.png of its own
    AssetsPositionerInfo positioner = Read(R"(
        <object name="a" image="a.png" level="2"/>
        <object name="b" image="b.png" x="10" width="100" height="100" color="0xff0000"/>
        <object name="c" image="c.png" level="2"/>
        <object name="d" image="missing.png"/>
        <object name="i" is_ios="true"/>
        <object name="j" is_ios="false"/>)");
    EXPECT_THROW(positioner.AddAssetsToStage(), std::logic_error);   // not loaded yet
    Load(positioner);
    // The stage shows the very images that the assets hold, so names given here can be read back
    // from the stage.
    for (const char* const name : {"a", "b", "c"})
        assets().Asset(positioner.GetPosition(name)->assetNumber()).image()->SetName(name);
    positioner.AddAssetsToStage();
    // The two places of level 2 lie at the back, with c, the later one, beneath a; b, which names
    // no level, is on top. The missing picture d leaves no child, yet its place stays in the list
    // of names below, while i is dropped from it altogether.
    EXPECT_EQ(NamesOnStage(), "cab");
    EXPECT_THAT(positioner.OrderedPositionNames(), testing::ElementsAre("a", "b", "c", "d", "j"));
    EXPECT_EQ(static_cast<Image&>(*positioner.GetObjectAtPosition("b")).color() & 0xFFFFFF, 0xFF0000);
    EXPECT_DOUBLE_EQ(positioner.GetObjectAtPosition("c")->height(), 20 * 1.40625);   // its natural size, scaled
    // The loaded picture already holds this place, and a different object may not push it out.
    EXPECT_THROW(positioner.AssignObject("a", Named("x"), false), std::logic_error);

    // The images leave the stage first, and only then are the files behind them let go.
    positioner.RemoveStageObjects(true);
    positioner.UnloadObjects();
    EXPECT_EQ(stage().childCount(), 0);
    EXPECT_FALSE(assets().Asset(positioner.GetPosition("a")->assetNumber()).isLoaded());
}

TEST_F(PositionerTest, AGroupStaysInItsOrderOnTopOfWhateverComes) {
    AssetsPositionerInfo positioner = Read(R"(
        <object name="a" width="1" height="1" order_group="cake" order="1"/>
        <object name="b" width="1" height="1" order_group="cake" order="0"/>
        <object name="c" width="1" height="1"/>)");
    // Inserted as a, c, b: c slips under a, which belongs to the group, and b goes between the two
    // because its order 0 is lower than 1.
    for (const char* const name : {"a", "c", "b"})
        positioner.InsertObjectInPosition(name, Named(name), true);
    EXPECT_EQ(NamesOnStage(), "cba");
}

TEST_F(PositionerTest, ABlockMovesAndScalesAsOne) {
    AssetsPositionerInfo block = Read(R"(<object name="a" x="100" y="150" width="200" height="200"/>)",
                                      R"(mode="relative" x="84" y="300" width="600" height="500")");
    // The corner is 84 × 1.40625 = 118.125 across. Down it is 300 × 1.828125 = 548.4375, plus half
    // of the height left over, 500 × (1.828125 − 1.40625) / 2 = 105.46875. The width is still in
    // design units here.
    EXPECT_DOUBLE_EQ(block.positionerDim()->x, 118.125);
    EXPECT_DOUBLE_EQ(block.positionerDim()->y, 653.90625);
    EXPECT_DOUBLE_EQ(block.positionerDim()->width, 600);
    // Inside the block both directions use the smaller factor: 118.125 + 100 × 1.40625 = 258.75
    // and 653.90625 + 150 × 1.40625 = 864.84375.
    ExpectPlace(PlaceOf(block, "a"), {258.75, 864.84375, 281.25, 281.25}, "as read");
    // The numbers are the new corner of the block and not a shift: x becomes 10 + 140.625.
    block.UpdateAssetsPosition(10, 20);
    ExpectPlace(PlaceOf(block, "a"), {150.625, 230.9375, 281.25, 281.25}, "moved");
    // The places are reckoned from their first size, so the second call changes nothing for them:
    // 200 × 1.40625 × 2 = 562.5 both times. The width of the block itself doubles with each call,
    // 600 to 1200 to 2400.
    block.UpdateAssetsPositionAndScale(0, 0, 2);
    block.UpdateAssetsPositionAndScale(0, 0, 2);
    ExpectPlace(PlaceOf(block, "a"), {281.25, 421.875, 562.5, 562.5}, "scaled from its first size");
    EXPECT_DOUBLE_EQ(block.positionerDim()->width, 2400);

    // A block without a width takes the span of its objects, from the left edge at 8 to the right
    // edge at 32 + 32 = 64, already scaled.
    EXPECT_DOUBLE_EQ(
        Read(R"(<object name="a" x="8" width="16"/><object name="b" x="32" width="32"/>)", R"(mode="relative")")
            .positionerDim()
            ->width,
        56 * 1.40625);
    EXPECT_THROW(Read("").UpdateAssetsPosition(0, 0), std::logic_error);
    EXPECT_THROW(Read("", R"(mode="free")"), std::invalid_argument);
}

TEST_F(PositionerTest, GridsFillABlockOrTheScreen) {
    const auto block = AssetsPositionerInfo::CreatePostioner(0, 0, 600, 400, 1, 1);
    const double gap = 7 * 1.40625;
    // Five cells in two rows make three columns of 600 / 3 = 200, less the gap of 10 across. The
    // −1 leaves the gap between the rows to the default, which is the 7 design units above. Cells
    // count from obj_0, so obj_3 opens the second row.
    const auto grid = block->GenerateGridPositioner(2, 5, 1, 1, -1, 10);
    EXPECT_EQ(grid->Length(), 5);
    ExpectPlace(PlaceOf(*grid, "obj_2"), {400, 0, 190, 200}, "end of the first row");
    ExpectPlace(PlaceOf(*grid, "obj_3"), {95, 200 + gap, 190, 200}, "the shorter row stands in the middle");
    EXPECT_EQ(block->GenerateGridPositioner(2, 5, 1, 1, -1, 0, "card", 0)->OrderedPositionNames().back(), "card5");
    EXPECT_EQ(block->GenerateGridPositioner(1, 4, 1, 1)->Length(), 4);
    EXPECT_EQ(block->GenerateGridPositioner(3, 4, 1, 1)->Length(), 4);   // two rows hold them all

    const auto page = AssetsPositionerInfo::CreateEmptyPostioner()->GenerateFullPageGridPositioner(
        2, 6, 1.40625, 1.828125, 200, 200, 15, true, true);
    // The cell's XML is in design units. It is the middle one of the second row: (768 − 185 /
    // 1.40625) / 2 = 318.2222, where 185 is 200 less the gap of 15, and 1280 / 2 + 15 / 2 = 647.5.
    const XmlElement cell = page->GetPosition("obj_4")->xml();
    EXPECT_NEAR(cell.Number("x"), 318.2222, 1e-3);
    EXPECT_NEAR(cell.Number("y"), 647.5, 1e-3);
    ExpectPlace(PlaceOf(*page, "bg"), {0, 0, STAGE_WIDTH, STAGE_HEIGHT}, "background");
}

TEST_F(PositionerTest, SeveralCopiesOfAPictureShareOnePlace) {
    AssetsPositionerInfo block = Read(R"(<object name="a" x="10" y="20" width="230" height="100" scale="off"/>)");
    const Ref<Image> star = Create<Image>(Texture::FromBitmap(Bitmap(10, 10)));
    const std::vector<Ref<Image>> stars = block.InsertMultiInstanceObjectInPosition("a", *star, 2);
    ASSERT_EQ(stage().childCount(), 2);
    ExpectPlace(stars[0]->StageBounds(), {12.5, 20, 100, 100}, "first");   // two cells of 105 with a gap of 10
    // The second cell starts at 10 + 105 + 10 = 125, and a star of 100 in a cell of 105 stands 2.5
    // further in.
    ExpectPlace(stars[1]->StageBounds(), {127.5, 20, 100, 100}, "second");
}

TEST_F(PositionerTest, ObjectsComeInAsTheLayoutSays) {
    // The equal shortest and longest delay makes the start certain, half a second in. At 0.4 s the
    // starting state must already show: a fade begins invisible, and a resize from 0.5 is 50 × 100
    // around the centre of its place, thus at (25, 50). At 0.9 s the entrance is over and the
    // object fills its place.
    const struct {
        std::string animation;
        Rectangle atFirst;
        double alpha;
    } CASES[] = {
        {R"(animation="fade_in")", {0, 0, 100, 200}, 0},
        {R"(animation="resize_in" start_value="0.5" animation_transition="linear")", {25, 50, 50, 100}, 1},
        {R"(animation='{"alpha": 1, "x": 50}' animation_align_pivot="true")", {0, 0, 100, 200}, 1},
        {R"(animation='{"x": 9, "delay": 7, "transition": "easeIn", "repeatCount": 2, "reverse": true}'
            animation_time_ms="100")",
         {0, 0, 100, 200},
         1},
    };
    for (const auto& [animation, atFirst, alpha] : CASES) {
        AssetsPositionerInfo positioner =
            Read(R"(<object name="a" width="100" height="200" scale="off" min_delay_ms="500" max_delay_ms="500" )" +
                 animation + "/>");
        const Ref<Quad> object = Named("a");
        positioner.AssignObject("a", object, true);
        Run(0.4);
        ExpectPlace(object->StageBounds(), atFirst, animation);
        EXPECT_DOUBLE_EQ(object->alpha(), alpha);
        Run(0.5);
        ExpectPlace(object->StageBounds(), {0, 0, 100, 200}, animation);
        EXPECT_DOUBLE_EQ(object->alpha(), 1);
    }
}

TEST_F(PositionerTest, AnEntranceEndsWithItsSoundUnlessItLoops) {
    WriteSound("assets/global/pop.mp3");
    const struct {
        std::string more;
        std::size_t heard;
        double alphaLater;
    } CASES[] = {{"", 1, 1}, {R"(loop="true" loop_delay_sec="0.5")", 0, 0.5}};
    for (const auto& [more, heard, alphaLater] : CASES) {
        AssetsPositionerInfo positioner =
            Read(R"(<object name="a" animation="fade_in" animation_time_ms="1000" sound="pop.mp3" )" + more + "/>");
        Load(positioner);
        const Ref<Quad> object = Named("a");
        positioner.AssignObject("a", object, true);
        Run(1.1);
        EXPECT_EQ(Heard().size(), heard) << more;
        // Two seconds have now passed. The looping fade took one, waited half a second and is
        // half-way through its second round, hence 0.5; the tolerance leaves room for the steps of
        // the clock.
        Run(0.9);
        EXPECT_NEAR(object->alpha(), alphaLater, 0.02) << more;
    }
}

TEST_F(PositionerTest, PlacesTakeRegisteredPicturesAndTheLatestSoundsAreHeard) {
    WritePicture("assets/global/sun.png", 10, 10);
    const std::uint32_t sun = assets().AddAsset("sun.png");
    const std::uint32_t one = AddSound("one.mp3", 0.1), two = AddSound("two.mp3", 0.2);
    AssetsPositionerInfo positioner = Read(R"(<object name="a" x="10" y="20" width="30" height="40" scale="off"/>)");
    positioner.AssignAssets({{"a", sun}});
    Load(positioner);
    Load(SET);
    const auto sky = Create<Container>();
    // The picture goes into the given container instead of onto the stage, so its bounds are
    // measured against that container.
    positioner.AssignAssetToSprite("a", sun, *sky, {one, one});
    ASSERT_EQ(sky->childCount(), 1);
    ExpectPlace(sky->ChildAt(0)->Bounds(sky.get()), {10, 20, 30, 40}, "the picture");
    EXPECT_EQ(positioner.GetAssetPositionName(sun), "a");
    EXPECT_THROW(positioner.AssignObjects({{"a", Named("x")}}), std::logic_error) << "the place is taken";

    // Taking the picture off its parent does not free the place; it has to be unassigned too
    // before another object may come.
    positioner.RemoveImageFromParent("a");
    positioner.UnassignAsset("a");
    positioner.AssignObject("a", Named("x"), true, {two, one});
    EXPECT_EQ(sky->childCount(), 0);
    EXPECT_EQ(NamesOnStage(), "x");
    EXPECT_EQ(Listen(0.6), "2211..");
}

}   // namespace
}   // namespace Brastel
