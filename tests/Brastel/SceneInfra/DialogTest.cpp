/*
 * Shows Dialog popups from small XML layouts and checks where their objects stand, how they react
 * to taps and what remains after they go. Init hands over handlers, objects and numbers,
 * ShowDialog loads the atlas and builds the popup, and the popup ends either through CloseDialog
 * or because its place on the stage is lost. Most tests go through Show, which runs the app until
 * loading is done; those about loading itself call ShowDialog directly and look at the state in
 * between.
 */
#include "PopupFixture.h"

#include "Brastel/SceneInfra/Dialogs/IButtonPrices.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;

class DialogTest : public PopupFixture {
protected:
    // Sets onLoaded itself, so one given by the caller is replaced. It suits just popups that do
    // get loaded, since it waits for that callback.
    void Show(Dialog& popup, DialogShow show = {}) {
        bool isShown = false;
        show.onLoaded = [&] { isShown = true; };
        popup.ShowDialog(std::move(show));
        RunUntil([&] { return isShown; });
    }
    // The place the positioner worked out, in stage pixels, so it can be compared with StageBounds
    // directly.
    static Rectangle PlaceOf(const Dialog& popup, const std::string& name) {
        const AssetDimensions& place = popup.DialogPositioner().GetPosition(name)->dim();
        return {place.x, place.y, place.width, place.height};
    }
    // In drawing order, from the back to the front.
    std::vector<std::string> NamesOnStage() {
        std::vector<std::string> names;
        for (const auto& child : stage().children())
            names.push_back(child->name());
        return names;
    }
};

TEST_F(DialogTest, WhatStandsInAPlaceIsOursOrANumberOrThePictureOfThatName) {
    Dialog popup(Gift());
    const Ref<Quad> medal = Create<Quad>(30, 30);
    Dialog::Numbers numbers{{"coins", 1}};
    popup.Init({}, {{"board", medal}}, numbers);
    // Changed in the test's own map after Init, so the popup has to refer to that map, which must
    // live until the show.
    numbers["coins"] = 120;   // they are read at the show
    Show(popup, {.hidden = {"ok"}});

    // A hidden object is built and keeps its place in the order; it is merely invisible, which is
    // why Hidden can bring it back later.
    EXPECT_THAT(NamesOnStage(),
                ElementsAre(Dialog::DIMMING_LAYER_NAME, "board", "coins", "ok"));   // above the dimmed scene
    EXPECT_EQ(popup.DialogPositioner().GetObjectAtPosition("board"), medal);
    EXPECT_EQ(medal->StageBounds(), PlaceOf(popup, "board")) << "stretched";
    const Rectangle number = stage().ChildByName("coins")->StageBounds();
    EXPECT_NEAR(number.height / number.width, 20.0 / 30, 0.01) << "three digits of 10 × 20 keep their shape";
    EXPECT_FALSE(stage().ChildByName("ok")->visible());
    popup.Hidden("ok", false);
    EXPECT_TRUE(stage().ChildByName("ok")->visible());
}

TEST_F(DialogTest, EveryWayOutIsTakenOnceAndLeavesNothingBehind) {
    using Way = std::function<void(Dialog&)>;
    // In each case exactly one of the two callbacks comes, and once: onClose when the popup
    // closes, onSweptOff when the scene is taken from under it.
    const struct {
        const char* what;
        const char* atlas;
        bool isAwaited;   // the way is taken when everything is there
        Way leave;
        int closes, sweeps;
    } CASES[] = {
        {"closed twice", "gift", true, [](Dialog& popup) { popup.CloseDialog(), popup.CloseDialog(); }, 1, 0},
        {"tapped beside it", "gift", true, [&](Dialog&) { Tap(OUTSIDE); }, 1, 0},
        {"tapped on a board that does nothing", "gift", true, [&](Dialog& popup) { Tap(popup, "board"); }, 1, 0},
        {"closed by its button", "gift", true, [&](Dialog& popup) { Tap(popup, "ok"); }, 1, 0},
        {"closed while it loads", "gift", false, [](Dialog& popup) { popup.CloseDialog(); }, 1, 0},
        {"its scene goes", "gift", true, [&](Dialog&) { stage().RemoveChildren(); }, 0, 1},
        {"its scene goes while it loads", "gift", false, [&](Dialog&) { stage().RemoveChildren(); }, 0, 1},
        {"it has no pictures", "nobody", false, [](Dialog&) {}, 1, 0},
    };
    for (const auto& [what, atlas, isAwaited, leave, closes, sweeps] : CASES) {
        SCOPED_TRACE(what);
        int closed = 0;
        int swept = 0;
        XmlElement gift = Gift();
        Dialog popup(gift.Set("spritesheet_path", atlas));
        popup.Init({{"ok", [&] { popup.CloseDialog(); }}});
        const DialogShow show{.onClose = [&] { ++closed; }, .onSweptOff = [&] { ++swept; }};
        // Waiting is left out where the way is to be taken during loading, and where loading never
        // succeeds.
        if (isAwaited)
            Show(popup, show);
        else
            popup.ShowDialog(show);
        // Active from the call on, even with its pictures still to come.
        EXPECT_TRUE(popup.IsActive());

        leave(popup);
        RunUntilIdle();
        EXPECT_FALSE(popup.IsActive());
        EXPECT_EQ(closed, closes);
        EXPECT_EQ(swept, sweeps);
        EXPECT_EQ(stage().childCount(), 0);
        EXPECT_FALSE(popup.Atlas()) << "a popup that does not show needs no memory";
    }
}

TEST_F(DialogTest, TwoPopupsShareAnAtlasUntilBothAreGone) {
    Dialog first(Gift());
    Dialog second(Gift());
    Show(first);
    // Called without waiting: the atlas is already held by the first popup, so the second is built
    // before ShowDialog returns.
    second.ShowDialog();
    EXPECT_EQ(NamesOnStage().back(), "ok") << "with everything loaded it is there at once";
    first.CloseDialog();
    // The first popup gives up its share only, so the second can still get its textures.
    EXPECT_TRUE(second.GetTexture("ok"));
    second.CloseDialog();
    EXPECT_FALSE(second.Atlas());
}

TEST_F(DialogTest, ADarkScreenWithNothingOnItDoesNotStay) {
    // No spritesheet_path, so there is nothing to draw "exit" with. As taps outside do not close
    // this popup, a dimming layer that stayed would block the scene for good; it closes within
    // ShowDialog and logs one error.
    Dialog popup(XmlElement::Parse(R"(<gift><object name="exit" width="100" height="100"/></gift>)"),
                 {.closesOnOutsideTap = false});
    popup.ShowDialog();   // its owner could not give it an atlas
    EXPECT_FALSE(popup.IsActive());
    EXPECT_EQ(stage().childCount(), 0);
    EXPECT_EQ(errors().size(), 1);
}

TEST_F(DialogTest, TheCloseCallbackMayThrowThePopupAway) {
    auto popup = std::make_unique<Dialog>(Gift());
    // The popup is destroyed inside its own callback, so closing may not touch any member once
    // onClose has been called.
    Show(*popup, {.onClose = [&] { popup.reset(); }});
    Tap(OUTSIDE);
    EXPECT_FALSE(popup);
    EXPECT_EQ(stage().childCount(), 0);
}

TEST_F(DialogTest, InsideAContainerItIsActiveForAsLongAsThatIsOnTheStage) {
    const Ref<Container> game = Create<Container>();
    stage().AddChild(game);
    // An effect name that is not known still gives a container for the effect, but its scale stays
    // at 1.
    Dialog popup(Gift(R"(entrance_effect="grow")"), {.isModal = false});
    Show(popup, {.parent = game.get()});
    EXPECT_EQ(game->childCount(), 1) << "all of it in the container of the effect";
    EXPECT_EQ(popup.BackgroundObject()->scale(), 1) << "there is no such movement";

    // The popup is no longer on the stage, though its objects stay in their parent. That differs
    // from a popup placed on the stage itself, where nothing is left.
    stage().RemoveChildren();
    EXPECT_FALSE(popup.IsActive());
    EXPECT_EQ(game->childCount(), 1) << "the game may come back with it";
}

TEST_F(DialogTest, ThePlaceMayNameTheMiddleOfAnObject) {
    Dialog popup(XmlElement::Parse(R"(<page mode="relative" x="0" y="0" spritesheet_path="gift" align_pivots="true">
            <object name="board" x="384" y="640" width="768" height="1280"/>
        </page>)"));
    Show(popup);
    const Rectangle page = stage().ChildByName("board")->StageBounds();
    EXPECT_NEAR(page.width, STAGE_WIDTH, 0.01);
    EXPECT_NEAR(page.x, 0, 0.01);
    EXPECT_NEAR(page.height, 1280 * SCALE, 0.01);
}

TEST_F(DialogTest, ItPumpsUpAboutTheMiddleOfItsLayout) {
    Dialog popup(Gift(R"(entrance_effect="pump")"));
    Show(popup);
    const Ref<DisplayObject> board = popup.DialogPositioner().GetObjectAtPosition("board");
    // Just shown, the board has less than half of its final 500. Its centre is already at 350,
    // which is 100 + 500 / 2, so it grows from there and ends with its left edge at 100.
    EXPECT_LT(board->StageBounds().width, 250 * SCALE);
    EXPECT_NEAR(board->StageBounds().center().x, 350 * SCALE, 0.01);
    Run(0.8);
    EXPECT_NEAR(board->StageBounds().width, 500 * SCALE, 0.01);
    EXPECT_NEAR(board->StageBounds().x, 100 * SCALE, 0.01);
}

TEST_F(DialogTest, HandlersStayUntilThereAreNewOnes) {
    std::vector<std::string> tapped;
    const auto note = [&](DisplayObject& object) { tapped.push_back(object.name()); };
    Dialog popup(Gift(), {.closesOnOutsideTap = false});
    popup.Init({}, {}, {}, note);   // for every object
    Show(popup);
    Tap(popup, "board");
    // The tap on "ok" falls between stop and start and must not be noted.
    popup.StopEventsTracking();
    Tap(popup, "ok");
    popup.StartEventsTracking();
    popup.CloseDialog();

    // Empty arguments do not clear the handler of the first Init; the "ok" noted at the end comes
    // through it.
    popup.Init();
    Show(popup);
    Run(1);   // a second tap would not count
    Tap(popup, "ok");
    EXPECT_THAT(tapped, ElementsAre("board", "ok"));
}

TEST_F(DialogTest, APricedButtonIsHeldBack) {
    struct Prices : IButtonPrices {
        // Stands in for the price logic: by stopping the button's tracker it keeps a tap from
        // reaching the handler given to Init.
        void AddCost(const std::string& item, Container& button, ButtonClickTracker& tap, TextureAtlas*) override {
            items.push_back(item);
            // The tracker must already follow the button at this point, or stopping it would hold
            // nothing back.
            EXPECT_EQ(tap.TrackedObject(), &button);
            tap.StopTracking(true);
        }
        void StopOriginalTrackers() override {}
        // Just "ok" is offered for a price. The board has no handler of its own here and is passed
        // over.
        std::vector<std::string> items;
    } prices;
    int taps = 0;
    Dialog popup(Gift(), {.closesOnOutsideTap = false});
    // The popup gets a pointer, so the prices are declared before it and outlive it.
    popup.SetItemsCostManager(&prices);
    popup.Init({{"ok", [&] { ++taps; }}});
    Show(popup);

    EXPECT_THAT(prices.items, ElementsAre("ok"));
    EXPECT_THAT(NamesOnStage(), ElementsAre(Dialog::DIMMING_LAYER_NAME, "board", "ok"));
    EXPECT_TRUE(As<Container>(popup.DialogPositioner().GetObjectAtPosition("ok"))) << "a price has to lie somewhere";
    EXPECT_EQ(stage().ChildByName("ok")->StageBounds(), PlaceOf(popup, "ok"));
    Tap(popup, "ok");
    EXPECT_EQ(taps, 0);
}

TEST_F(DialogTest, InTuningModeAFingerMovesWhatItTouches) {
    Dialog popup(Gift(R"(tuning_mode="true")"));
    Show(popup);
    const Ref<DisplayObject> board = popup.DialogPositioner().GetObjectAtPosition("board");
    const Point before = board->position();
    application().TouchBegan(1, board->StageBounds().center());
    application().TouchMoved(1, board->StageBounds().center() + Point{70, -30});
    application().TouchEnded(1, board->StageBounds().center() + Point{70, -30});
    Run(0.1);
    // The board lies directly on the stage, so the finger's way is added to its position without
    // scaling.
    EXPECT_EQ(board->position(), before + Point(70, -30));
}

}   // namespace
}   // namespace Brastel
