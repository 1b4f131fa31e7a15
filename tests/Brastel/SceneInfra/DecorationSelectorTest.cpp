/*
 * Pulls stickers out of a DecorationSelector with a simulated finger and checks what the tray, the
 * stage and the drop handler see. The fixture loads an atlas first, because the selector fills its
 * slots from it; Open then builds a tray, adds its objects and starts its listeners, in that
 * order. A pull reports the holder to the start callback, and the drop handler's return value
 * decides what becomes of the sticker and of the listeners. The last test does the same with
 * animated figures, which are loaded from files of their own.
 */
#include "../Finger.h"
#include "../Fixture.h"
#include "Brastel/SceneInfra/DecorationItemSelector/SkeldaDecorationSelector.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;

/// Seven stickers in a band at the upper edge, five on a page.
class TrayTest : public AppFixture {
protected:
    TrayTest() {
        std::vector<std::string> names{"decoration_banner", "buy_coins", "s_0", "s_1"};
        for (int number = 1; number <= 7; ++number)
            names.push_back("dec_" + std::to_string(number));
        WriteAtlas("assets/global/stickers", names);
        atlas.Load([](bool) {});
        // AddSelectorObjects is handed this atlas directly, so the tests may not begin before it
        // is there.
        RunUntil([&] { return atlas.Atlas(); });
    }
    // Replaces the tray of an earlier call. Tests that call it in a loop remove the old tray's
    // objects first, or these would still count on the stage. The names in last are moved to the
    // end of the tray.
    void Open(DropHandler onDrop, bool dropsOnTap = false, const std::string& attributes = "",
              const std::vector<std::string>& last = {}) {
        tray = std::make_unique<DecorationSelector>(
            XmlElement::Parse("<tray num_images=\"7\" " + attributes + "/>"), std::move(onDrop),
            [this](DisplayObject& holder) { started.push_back(holder.name()); }, 0.1, 0, 0, nullptr, dropsOnTap);
        tray->Load(nullptr);
        tray->AddSelectorObjects(atlas.Atlas(), last);
        tray->AddEventsListners();
    }
    DisplayObject& Slot(int slot) { return *tray->DecImages().at(slot); }
    // The sticker is the first child of its holder. Holders are named by slot from 0 and stickers
    // by number from 1, so slot 5 normally holds "6".
    std::string ItemAt(int slot) { return static_cast<Container&>(Slot(slot)).ChildAt(0)->name(); }
    Point PlaceOf(int slot) { return Slot(slot).StageBounds().center(); }

    // Declared before the tray, so it is destroyed after it.
    AtlasLoader atlas{"stickers"};
    std::unique_ptr<DecorationSelector> tray;
    // Names of the holders, that is slots and not stickers, in the order in which the pulls began.
    std::vector<std::string> started;
    Finger finger;
};

TEST_F(TrayTest, APulledStickerKeepsItsFingerAndItsSlotIsFullAgain) {
    Ref<DisplayObject> dropped;
    bool isFromTap = true;
    Open([&](DisplayObject& item, bool fromTap) {
        dropped = Ref(item);
        isFromTap = fromTap;
        // The handler puts the sticker on the stage itself, and the Ref keeps it for the checks
        // after the drop.
        stage().AddChild(dropped);
        return 0;
    });
    finger.Down({1000, 100}).By(-400, 0).Up();   // the second page
    Run(1);
    // Pages count from 0. With five slots on a page, slot 5 is the first one here.
    EXPECT_EQ(tray->itemsGrid()->GetCurrentPage(), 1u);

    const Point from = PlaceOf(5);
    // Going down is what pulls the sticker out; the slot is refilled while the finger still holds
    // the old one.
    finger.Down(from).By(-30, 0).By(0, 60);
    EXPECT_THAT(started, ElementsAre("5"));
    EXPECT_EQ(ItemAt(5), "6");
    EXPECT_NEAR(PlaceOf(5).x, from.x, 0.01);
    // Noted in the middle of the pull: the 300 pixels to the left that follow would be enough of a
    // swipe to turn a page.
    const double strip = tray->itemsGrid()->ChildAt(0)->x();
    finger.By(-200, 500).By(-100, 0).Up();
    EXPECT_EQ(tray->itemsGrid()->ChildAt(0)->x(), strip) << "the tray must not turn pages meanwhile";
    ASSERT_TRUE(dropped);
    EXPECT_EQ(dropped->name(), "6");
    EXPECT_FALSE(isFromTap);
    // The steps add up to -30 - 200 - 100 = -330 across and 60 + 500 = 560 down, so the sticker
    // has followed from the first touch, not just from where the pull was recognised.
    const Point end = dropped->StageBounds().center();
    EXPECT_NEAR(end.x, from.x - 330, 0.01);
    EXPECT_NEAR(end.y, from.y + 560, 0.01);
    EXPECT_EQ(stage().childCount(), 3) << "banner, grid and sticker; the empty holder is gone";

    finger.Drag(PlaceOf(5), {{0, 100}});
    EXPECT_THAT(started, ElementsAre("5", "5")) << "the one that took its place can be pulled too";
}

TEST_F(TrayTest, TheHandlerDecidesHowItGoesOn) {
    // Each case pulls twice from slot 0. Without flags both stickers stay, with the dispose flag
    // neither does, and once the listeners are removed the second pull has no effect, which leaves
    // one sticker and one drop.
    const struct {
        std::uint32_t flags;
        int left;   // of the pulled item, on the stage
        int drops;
    } CASES[] = {{0, 2, 2},
                 {DecorationSelector::ON_STOP_DRAG_DISPOSE_IMAGE, 0, 2},
                 {DecorationSelector::ON_STOP_DRAG_REMOVE_SELECTOR_EVENTS_LISTNERS, 1, 1}};
    for (const auto& [flags, left, expected] : CASES) {
        int drops = 0;
        Open([&, flags = flags](DisplayObject&) {
            ++drops;
            return flags;
        });
        finger.Drag(PlaceOf(0), {{0, 300}});
        finger.Drag(PlaceOf(0), {{0, 400}});
        EXPECT_EQ(drops, expected) << flags;
        // The 2 are the banner and the grid.
        EXPECT_EQ(stage().childCount(), 2 + left) << flags;
        tray->RemoveSelectorObjects(true);
        // Dropped stickers no longer belong to the tray, so they have to be cleared separately
        // before the next case counts children.
        stage().RemoveChildren();
    }
}

TEST_F(TrayTest, ATrayThatClosesTakesThePulledStickerBack) {
    int drops = 0;
    Open([&] { return ++drops, 0; });
    finger.Down(PlaceOf(1)).By(0, 300);
    // The tray closes while the finger is still down. The rest of that touch must neither reach
    // the drop handler nor leave the sticker on the stage.
    tray->RemoveEventsListners();
    tray->RemoveSelectorObjects(false);
    finger.By(0, 100).Up();
    EXPECT_EQ(drops, 0);
    EXPECT_EQ(stage().childCount(), 0);

    // The same tray can be filled and listened to again without another Load.
    tray->AddSelectorObjects(atlas.Atlas());
    tray->AddEventsListners();
    finger.Drag(PlaceOf(1), {{0, 300}});
    EXPECT_EQ(drops, 1);
}

TEST_F(TrayTest, ATapGivesANewStickerWhereThatIsWanted) {
    for (const bool dropsOnTap : {false, true}) {
        std::string tapped;
        Open(
            [&](DisplayObject& item, bool fromTap) {
                tapped = item.name() + (fromTap ? " tapped" : "");
                return 1;
            },
            dropsOnTap);
        finger.Drag(PlaceOf(2), {{0, 300}});
        EXPECT_EQ(tapped, "3");
        tapped.clear();
        finger.Drag(PlaceOf(2) + Point{0, 70}, {});   // another place on it than where the pull began
        // A pull is reported in both modes, a tap just where dropsOnTap is set. Either way the
        // slot is full again afterwards.
        EXPECT_EQ(tapped, dropsOnTap ? "3 tapped" : "");
        EXPECT_EQ(ItemAt(2), "3");
        tray->RemoveSelectorObjects(true);
    }
}

TEST_F(TrayTest, CollectedOnesGoLast) {
    Open(nullptr, false, "banner_name=\"\"", {"2", "5"});
    std::string order;
    for (int slot = 0; slot < 7; ++slot) {
        order += ItemAt(slot);
        // Holders keep their slot numbers; the reordering moves just the stickers inside them.
        EXPECT_EQ(Slot(slot).name(), std::to_string(slot));
    }
    EXPECT_EQ(order, "1346725");
    EXPECT_FALSE(tray->bannerDim());
    // The name is accepted with the prefix "dec_" too, and the result carries the bare number. An
    // unknown number gives null.
    EXPECT_EQ(tray->CreateObject("dec_4", false)->name(), "4");
    EXPECT_FALSE(tray->CreateObject("8", false));
}

TEST_F(TrayTest, APriceHoldsAStickerBackAfterEveryDrop) {
    // The price's name is that of the slot, "0", and not of the sticker in it, "1".
    tray = std::make_unique<DecorationSelector>(
        XmlElement::Parse(R"(<tray num_images="3"><costs store_name="test"><asset name="0" type="coins" price="10"/>
            </costs></tray>)"),
        [](DisplayObject&) { return DecorationSelector::ON_STOP_DRAG_DISPOSE_IMAGE; },
        [this](DisplayObject& holder) { started.push_back(holder.name()); }, 0.1, 0);
    tray->AddSelectorObjects(atlas.Atlas());
    tray->AddEventsListners();
    for (const int slot : {0, 1, 0})
        finger.Drag(PlaceOf(slot), {{0, 300}});
    // Slot 0 is tried before and after a drop from slot 1 and must not start either time.
    EXPECT_THAT(started, ElementsAre("1"));
}

TEST_F(TrayTest, APriceIsAsWideAsTheListSays) {
    // The price's width as a share of the sticker's: 0.75 unless an attribute says otherwise, and
    // price_width_percent wins where both are given.
    const std::pair<std::string, double> CASES[] = {
        {"", 0.75},
        {"price_width_percent='0.4'", 0.4},
        {"cost_width_percentage='0.6'", 0.6},
        {"price_width_percent='0.4' cost_width_percentage='0.6'", 0.4},
    };
    for (const auto& [attributes, share] : CASES) {
        tray = std::make_unique<DecorationSelector>(
            XmlElement::Parse("<tray num_images='3'><costs store_name='test' " + attributes +
                              "><asset name='0' type='coins' price='10'/></costs></tray>"),
            [](DisplayObject&) { return 0; }, [](DisplayObject&) {}, 0.1, 0);
        tray->AddSelectorObjects(atlas.Atlas());
        const auto& holder = static_cast<Container&>(Slot(0));
        ASSERT_TRUE(holder.ChildByName("buy_coins")) << attributes;
        EXPECT_NEAR(holder.ChildByName("buy_coins")->width() / holder.ChildAt(0)->width(), share, 0.001) << attributes;
        tray->RemoveSelectorObjects(true);
    }
}

TEST_F(TrayTest, MovingStickersComeFromTheirFigures) {
    for (const char* number : {"1", "2"}) {
        const std::string path = "assets/global/friends/" + std::string(number);
        // Each figure takes three files that share a path: the skeleton, the places of its parts,
        // and the picture, whose 20 × 10 is filled by the single part "body".
        WriteText(path + "_skeleton.json", R"({"default": "idle", "bones": [{"name": "body"}],
            "slots": [{"name": "body", "bone": "body", "part": "body"}], "animations": {"idle": {"seconds": 1}}})");
        WriteText(path + "_parts.json", R"({"body": {"x": 0, "y": 0, "width": 20, "height": 10}})");
        WritePicture(path + "_parts.png", 20, 10);
    }
    Ref<DisplayObject> dropped;
    SkeldaDecorationSelector animated(
        XmlElement::Parse(R"(<tray><skelda_animations path="friends"><skelda_animation id="1"/>
            <skelda_animation id="2"/></skelda_animations></tray>)"),
        [&](DisplayObject& item) {
            dropped = Ref(item);
            return 0;
        },
        nullptr, 0.1, 0);
    bool isLoaded = false;
    animated.Load([&] { isLoaded = true; });
    // The figures are loaded asynchronously, and the slots can be made from them only afterwards.
    RunUntil([&] { return isLoaded; });
    animated.AddSelectorObjects(atlas.Atlas());
    animated.AddEventsListners();
    animated.SelectorOpened();
    // The layout gives no num_images here; the two listed animations make the two slots.
    ASSERT_EQ(animated.DecImages().size(), 2u);
    finger.Drag(animated.DecImages()[1]->StageBounds().center(), {{0, 300}});
    ASSERT_TRUE(As<SkeldaSprite>(dropped));
    EXPECT_EQ(dropped->name(), "2");
    EXPECT_EQ(animated.CreateObject("1", false)->name(), "1");
    // Just the listed ids can be created; "3" has no entry.
    EXPECT_FALSE(animated.CreateObject("3", false));
    animated.RemoveSelectorObjects(true);
    animated.Unload();
}

}   // namespace
}   // namespace Brastel
