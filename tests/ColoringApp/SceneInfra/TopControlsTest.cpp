/*
 * Drives the bar of tools above the canvas by taps and checks which buttons it shows, which are
 * lit and what it asks of its handlers. NotedHandlers turns the calls into a list of words, in the
 * order in which they come. ToolBarTest draws the pictures, loads the bar and puts it on the
 * stage; Make() builds a new bar, while Enter() only shows the present one again after
 * RemoveControls(). Tests take the notes with Notes(), which also empties the list, so that they
 * see just what the last taps caused.
 */
#include "ToolsFixture.h"

#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "ColoringApp/SceneInfra/TopControls.h"
#include "Platform/Services/StandIns.h"

#include <gmock/gmock.h>

namespace ColoringApp {
namespace {

using testing::ElementsAre;

/// Writes down what the bar asks for; "!" marks what a child has tapped.
class NotedHandlers : public TopControlsHandlersInterface {
public:
    std::vector<std::string> notes;

    void LoadPreviousHandler(bool isTapped) override { Note("home", isTapped); }
    void ResetButtonHandler(bool isTapped) override { Note("reset", isTapped); }
    void SaveButtonHandler(bool isTapped) override { Note("save", isTapped); }
    void CenterButtonHandler(bool isTapped) override { Note("center", isTapped); }
    void FillButtonHandler(bool isTapped) override { Note("fill", isTapped); }
    void PencilButtonHandler(bool isTapped) override { Note("pencil", isTapped); }
    void EraserButtonHandler(bool isTapped) override { Note("eraser", isTapped); }
    void ActivitiesButtonHandler(bool isTapped) override { Note("activity", isTapped); }
    void GiftGalleryButtonHandler(bool isTapped) override { Note("gifts", isTapped); }
    void MagicButtonHandler(bool isTapped) override { Note("magic", isTapped); }
    void ShareButtonHandler(bool isTapped) override { Note("share", isTapped); }
    void DecorationItemStartSelection() override { notes.push_back("sticker leaves"); }
    std::uint32_t DecorationItemSelected(DisplayObject& item, bool) override {
        notes.push_back("sticker " + item.name());
        return 0;
    }
    void UpdatePencilSize() override { notes.push_back("size"); }

private:
    // A tool chosen by a tap gives "pencil!", one that the bar brings back by itself gives
    // "pencil".
    void Note(const std::string& what, bool isTapped) { notes.push_back(what + (isTapped ? "!" : "")); }
};

class ToolBarTest : public ToolsFixture {
protected:
    ToolBarTest() {
        Draw({"home",
              "share",
              "stickers",
              "full_screen",
              "save",
              "magic",
              "reset",
              "activity",
              "anm_btn_1",
              "anm_btn_2",
              "decoration_on",
              "decoration_off",
              "paint_on",
              "paint_off",
              "pencil_on",
              "pencil_off",
              "eraser_on",
              "eraser_off",
              "magic_wand_on",
              "magic_wand_off",
              "magic_1",
              "magic_2",
              "magic_3",
              "magic_wand_use",
              "magic_wand_video",
              "eraser_pen_banner",
              "size_1",
              "size_2",
              "size_3",
              "size_4",
              "size_1_s",
              "size_2_s",
              "size_3_s",
              "size_4_s",
              "cancel",
              "line",
              "decoration_banner",
              "dec_1",
              "dec_2"});
        EnterScene();
    }
    ~ToolBarTest() override { bar.reset(); }

    void Make(const std::string& decor = "<decor num_images='2'/>", bool isWandRewarded = false) {
        bar = std::make_unique<TopControls>(XmlElement::Parse(decor), handlers, *scene, isWandRewarded);
        bool isLoaded = false;
        bar->Load([&] { isLoaded = true; }, scene->Atlas("main"));
        // The controls may only be added when loading has ended, so Enter() comes after this.
        RunUntil([&] { return isLoaded; });
        Enter();
    }
    void Enter() {
        bar->AddControls(scene->Atlas("main"));
        bar->AddEventsListners();
        Run(0.1);
    }
    // The row can be longer than the screen, so it is scrolled until the control begins 50 from
    // its left edge. The place to tap is read only after that, as scrolling moves the control.
    void TapControl(const std::string& name) {
        auto& row = static_cast<ScrollContainer&>(*stage().FindByClass("ScrollContainer"));
        row.SetScrollPosition({row.content().ChildByName(name)->x() - 50, 0});
        Tap(row.content().ChildByName(name)->StageBounds().center());
    }
    std::vector<std::string> Names() {
        std::vector<std::string> names;
        for (const Ref<DisplayObject>& control :
             static_cast<ScrollContainer&>(*stage().FindByClass("ScrollContainer")).content().children())
            names.push_back(control->name());
        return names;
    }
    // The first child of a button is the picture of its active state. The button itself has to be
    // visible, or Find() gives null.
    bool isOn(const std::string& control) { return static_cast<Container*>(Find(control))->ChildAt(0)->visible(); }
    std::vector<std::string> Notes() { return std::exchange(handlers.notes, {}); }

    // Declared before the bar, which refers to it, so it outlives the bar.
    NotedHandlers handlers;
    std::unique_ptr<TopControls> bar;
};

TEST_F(ToolBarTest, HasOtherToolsForAnEmptyPage) {
    Make();
    EXPECT_THAT(Names(), ElementsAre("home", "share", "decoration", "stickers", "paint", "pencil", "eraser", "center",
                                     "save", "magic", "reset", "activity"));
    EXPECT_TRUE(isOn("paint"));
    EXPECT_FALSE(bar->isPencilColoringMode());

    bar->RemoveControls(true);
    ColoringGlobalVariables::SetFreeDrawingMode(gameInfo().globals(), true);
    // The same bar reads the mode anew each time its controls are added. The free page has no
    // "magic", another order, and the pencil as its first tool instead of the paint.
    Enter();
    EXPECT_THAT(Names(), ElementsAre("home", "pencil", "paint", "eraser", "center", "share", "decoration", "activity",
                                     "stickers", "save", "reset"));
    EXPECT_TRUE(isOn("pencil"));
    EXPECT_TRUE(bar->isPencilColoringMode());
}

TEST_F(ToolBarTest, AColourBringsBackTheToolBeforeTheEraser) {
    Make();
    TapControl("eraser");
    EXPECT_TRUE(isOn("eraser"));
    // The button that closes the row of sizes stands for the whole row in these checks.
    EXPECT_TRUE(Find("cancel"));   // the sizes
    // Choosing a colour ends erasing. The tool before was the paint, which has no sizes, so their
    // row closes as well.
    bar->UpdateActiveToolBasedOnColoringMode();
    EXPECT_TRUE(isOn("paint"));
    EXPECT_FALSE(Find("cancel"));

    TapControl("pencil");
    TapControl("eraser");
    // This time the pencil comes back, and its sizes are open with it.
    bar->UpdateActiveToolBasedOnColoringMode();
    EXPECT_TRUE(isOn("pencil"));
    EXPECT_TRUE(Find("cancel"));
    // Tapping the tool that is already active closes its sizes, and the update that follows must
    // not open them again.
    TapControl("pencil");   // again: no sizes
    EXPECT_FALSE(Find("cancel"));
    bar->UpdateActiveToolBasedOnColoringMode();
    EXPECT_FALSE(Find("cancel"));
    // The notes without a mark come from the three updates: "fill" after the first eraser,
    // "pencil" after the second, and "pencil" once more when it was active already.
    EXPECT_THAT(Notes(), ElementsAre("eraser!", "fill", "pencil!", "eraser!", "pencil", "pencil!", "pencil"));

    // With false the choice of tool survives the removal.
    bar->RemoveControls(false);   // for a game, and back
    Enter();
    EXPECT_TRUE(isOn("pencil"));
}

TEST_F(ToolBarTest, BrushSizesStayUntilTheyAreClosed) {
    Make();
    EXPECT_EQ(bar->paintSize(), 0.25);
    TapControl("pencil");
    // The squares are named by their index. "3" comes twice because tapping the chosen size again
    // still reports it and leaves the row open.
    const std::pair<const char*, double> SIZES[] = {{"0", 0.1}, {"3", 0.75}, {"3", 0.75}, {"2", 0.5}};
    for (const auto& [square, size] : SIZES) {
        // Drops the note of the tap before, so that exactly one "size" is left to check.
        Notes();
        Tap(square);
        EXPECT_EQ(bar->paintSize(), size);
        EXPECT_THAT(Notes(), ElementsAre("size"));
    }
    Tap("cancel");
    EXPECT_FALSE(Find("cancel"));
    EXPECT_EQ(bar->paintSize(), 0.5);
}

TEST_F(ToolBarTest, TheTrayHangsBelowTheBarAndClosesWithATool) {
    Make();
    TapControl("decoration");
    // Opening the tray brings the picture back to the centre. The bar asks for that itself, hence
    // no mark.
    EXPECT_THAT(Notes(), ElementsAre("center"));
    EXPECT_TRUE(isOn("decoration"));
    const Rectangle sticker = Find("0")->StageBounds();
    EXPECT_GE(sticker.y, Find("paint")->StageBounds().bottom());
    Tap(sticker.center());
    // The places in the tray count from 0 but the stickers are named from 1, so tapping "0" hands
    // over "1".
    EXPECT_THAT(Notes(), ElementsAre("sticker 1"));

    TapControl("center");   // leaves it open
    EXPECT_TRUE(Find("0"));
    TapControl("paint");
    EXPECT_FALSE(Find("0"));
    EXPECT_FALSE(isOn("decoration"));
}

TEST_F(ToolBarTest, WithoutTraysItLoadsToo) {
    // There is no num_images here. Loading still has to report its end, or Make() would wait in
    // vain, and the button must not light up with nothing to open.
    Make("<decor><nothing/></decor>");
    TapControl("decoration");
    EXPECT_FALSE(isOn("decoration"));
}

TEST_F(ToolBarTest, AVideoRefillsTheWand) {
    Make("<decor num_images='2'/>", true);
    const auto charges = [&] { return setting().appSettingObject().Get("magicWandCounter").AsUnsigned(); };
    // The wand starts with three charges, and each tap uses one: 2, 1 and 0 are left. The count is
    // shown while there are charges, so it is looked for before the tap.
    for (const std::uint32_t left : {2, 1, 0}) {
        EXPECT_TRUE(Find(TopControls::WAND_COUNT_IMAGE_NAME));
        TapControl("magic");
        EXPECT_EQ(charges(), left);
    }
    EXPECT_THAT(Notes(), ElementsAre("magic!", "magic!", "magic!"));
    EXPECT_FALSE(Find(TopControls::WAND_COUNT_IMAGE_NAME));
    EXPECT_FALSE(isOn("magic"));

    // An empty wand does no magic but offers a video, so no "magic!" is noted from here on.
    TapControl("magic");
    Run(0.5);
    // Without a video at hand the tap only asks for one to be loaded; the offer stays open for a
    // second try.
    video->areReady = false;
    Tap("magic_wand_video");
    EXPECT_THAT(video->asked, ElementsAre("load"));
    EXPECT_FALSE(video->reward);
    video->areReady = true;
    Tap("magic_wand_video");
    // Stops here if no callback was handed over, as the next line calls it. That call plays the
    // part of a video watched to its end.
    ASSERT_TRUE(video->reward);
    video->reward();
    Run(0.1);
    EXPECT_FALSE(Find("magic_wand_video"));
    EXPECT_TRUE(isOn("magic"));
    EXPECT_TRUE(Notes().empty());   // it waits for the next tap

    KeyValueStore::CloseAll();   // killed: what was earned is still there
    // Opened afresh, the store has the full three charges, so they were written with the reward
    // and not at some later moment.
    EXPECT_EQ(KeyValueStore::Open("AppSetting")->Get("magicWandCounter").AsUnsigned(), 3u);
}

TEST_F(ToolBarTest, ASeriesOfTapsOnOneToolIsOneEvent) {
    Make();
    for (const char* const tool : {"pencil", "pencil", "eraser", "pencil"})
        TapControl(tool);
    // Four taps give three events: the second "pencil" follows the first directly and is left out,
    // while the one after the eraser counts again.
    EXPECT_THAT(ReportedTexts("top_control", "control"), ElementsAre("pencil", "eraser", "pencil"));
}

}   // namespace
}   // namespace ColoringApp
