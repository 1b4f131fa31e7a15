/*
 * Runs a FeedbackDialog built from an inline XML layout and checks which objects it shows, what it
 * reports to its owner and what a rewarded video pays. The fixture writes the atlas first and then
 * starts a context with a fake video; Show() creates the popup and runs the app until the popup
 * says it is shown, and only then can Tap() find a button by its layout name. The tap callback and
 * the reward callback write into the same list, heard, so one comparison covers both what was
 * reported and in which order. Tests play the part of the video by calling video->reward() and
 * video->close() themselves.
 */
#include "../FakeAds.h"
#include "PopupFixture.h"

#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/Controls/CoinsCounterState.h"
#include "Brastel/SceneInfra/Dialogs/FeedbackDialog.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;

class FeedbackDialogTest : public PopupFixture {
protected:
    FeedbackDialogTest() {
        // The digits end at num_3 because the price in Result() is 3; a higher price there needs
        // more pictures here.
        WriteAtlas("assets/global/result",
                   {"board", "exit", "again", "getcoins", "life", "done", "num_0", "num_1", "num_2", "num_3"});
        UseAds(true);
    }
    // Replaces the context and points video at the new one, so a test has to read video after the
    // last call.
    void UseAds(bool areThere) { video = StartContextWithVideo(areThere); }
    // The button getcoins names the object price as the field that holds its amount, so the 3 in
    // that object is also the payout the tests expect. The object done is an exit button that
    // appears just when there are no videos.
    static XmlElement Result() {
        return XmlElement::Parse(R"(<result name="frog" spritesheet_path="result" mode="relative">
                <object name="board" x="100" y="300" width="500" height="400"/>
                <object name="again" type="button" x="0" y="900" width="100" height="100"/>
                <object name="exit" type="exit_button" x="120" y="900" width="100" height="100"/>
                <object name="life" type="add_life" x="240" y="900" width="100" height="100"/>
                <object name="getcoins" type="rewarded_video_button" rewarded_numeric_field="price" pump="true"
                        x="360" y="900" width="100" height="100"/>
                <object name="price" type="numeric" values="3" pump="true" x="380" y="920" width="30" height="60"/>
                <object name="done" type="exit_button" x="480" y="900" width="100" height="100"/>
            </result>)");
    }
    std::unique_ptr<FeedbackDialog> Show() {
        auto popup = std::make_unique<FeedbackDialog>(Result(), nullptr,
                                                      [&](DisplayObject& tapped) { heard.push_back(tapped.name()); });
        bool isShown = false;
        popup->ShowDialog([&] { isShown = true; },
                          [&](DisplayObject* life) { heard.push_back(life ? "a life" : "coins"); });
        RunUntil([&] { return isShown; });
        return popup;
    }
    void Tap(const FeedbackDialog& popup, const std::string& name) {
        PopupFixture::Tap(popup.GetPositioner().GetObjectAtPosition(name)->StageBounds().center());
    }
    // Keeps the order of the stage's children, so the comparisons check which object lies above
    // which as well as which ones are there. Hidden objects and the dimming layer are left out.
    std::vector<std::string> VisibleNames() {
        std::vector<std::string> names;
        for (const auto& child : stage().children())
            if (child->visible() && child->name() != Dialog::DIMMING_LAYER_NAME)
                names.push_back(child->name());
        return names;
    }
    static std::uint32_t Coins() { return CoinsCounterState::Instance("activities").Value(); }

    FakeVideo* video = nullptr;
    std::vector<std::string> heard;
};

TEST_F(FeedbackDialogTest, WithoutVideosAnotherButtonStandsInForThoseThatNeedOne) {
    auto popup = Show();
    EXPECT_THAT(VisibleNames(), ElementsAre("board", "again", "exit", "life", "getcoins", "price"));
    // The old popup goes before UseAds() replaces the context in which it was shown.
    popup.reset();
    UseAds(false);
    popup = Show();
    EXPECT_THAT(VisibleNames(), ElementsAre("board", "again", "exit", "done"));
}

TEST_F(FeedbackDialogTest, ItsButtonsTellTheOwner) {
    const auto popup = Show();
    // A tap outside must neither close the popup nor be reported: the list below begins with
    // "again".
    PopupFixture::Tap(OUTSIDE);
    Tap(*popup, "again");
    EXPECT_TRUE(popup->IsActive());
    Tap(*popup, "exit");
    EXPECT_FALSE(popup->IsActive());
    EXPECT_THAT(heard, ElementsAre("again", "exit"));
}

TEST_F(FeedbackDialogTest, AWatchedVideoPaysOnceHoweverItEnds) {
    const struct {
        const char* what;
        // Takes the owning pointer by reference, so that a case can destroy the popup before the
        // reward arrives.
        std::function<void(std::unique_ptr<FeedbackDialog>&)> watch;
        std::uint32_t coins;
        bool isButtonLeft;
    } CASES[] = {
        {"watched", [&](auto&) { video->reward(), video->close(); }, 3, false},
        {"the reward comes late", [&](auto&) { video->close(), video->reward(); }, 3, false},
        {"closed early", [&](auto&) { video->close(); }, 0, true},
        {"the popup goes meanwhile", [&](auto& popup) { popup.reset(), video->reward(), video->close(); }, 3, false},
    };
    for (const auto& [what, watch, coins, isButtonLeft] : CASES) {
        SCOPED_TRACE(what);
        // The balance carries over from case to case, so each payout is measured as a difference:
        // 3, 3, 0 and 3 coins.
        const std::uint32_t before = Coins();
        auto popup = Show();
        Run(1);   // a second tap would not count
        Tap(*popup, "getcoins");
        watch(popup);
        Run(2);
        EXPECT_EQ(Coins(), before + coins);
        EXPECT_EQ(stage().ChildByName("getcoins") != nullptr, isButtonLeft);
        if (isButtonLeft) {
            // Cleared first, so that a callback found after the tap can only come from a newly
            // started video.
            video->reward = nullptr;
            Tap(*popup, "getcoins");
            EXPECT_TRUE(video->reward) << "the next try shows a video again";
        }
    }
}

TEST_F(FeedbackDialogTest, WithoutAVideoReadyTheButtonAsksForOneAndStaysAlive) {
    const auto popup = Show();
    // With nothing ready, a tap may ask for a video to be loaded but must not use up the button:
    // the same button has to start a video once one is ready.
    video->areReady = false;
    Tap(*popup, "getcoins");
    EXPECT_THAT(video->asked, ElementsAre("load"));
    video->areReady = true;
    Tap(*popup, "getcoins");
    EXPECT_TRUE(video->reward);
}

TEST_F(FeedbackDialogTest, ALifeClosesThePopupFirst) {
    const auto popup = Show();
    Tap(*popup, "life");
    // The reward alone is enough here, without close(). The list then holds just the life, so the
    // button itself is not reported as a tap as well.
    video->reward();
    EXPECT_FALSE(popup->IsActive());
    EXPECT_THAT(heard, ElementsAre("a life"));
}

TEST_F(FeedbackDialogTest, ThePriceStaysOnItsPulsingButton) {
    const auto popup = Show();
    const DisplayObject* const button = stage().ChildByName("getcoins");
    const DisplayObject* const price = stage().ChildByName("price");
    // A share of the button's width does not change when both grow together. By the layout it is
    // (380 + 15 - 360) / 100 = 0.35.
    const auto share = [&] {   // where the middle of the price lies on the button
        return (price->StageBounds().center().x - button->StageBounds().x) / button->StageBounds().width;
    };
    const double before = share();
    const double width = button->StageBounds().width;
    Run(0.6);
    // Makes sure that the pulse is under way, at least 5% wider than before; otherwise the next
    // check would pass with nothing moving.
    EXPECT_GT(button->StageBounds().width, width * 1.05);
    EXPECT_NEAR(share(), before, 0.005);
}

TEST_F(FeedbackDialogTest, AGameGoesOnWhenItsResultCannotBeShown) {
    // An empty picture file makes the atlas unusable. The owner must then hear "exit" just as
    // after a tap on that button, or the game would wait for a popup that never comes.
    folder.Write("assets/global/result.png", {});
    FeedbackDialog popup(Result(), nullptr, [&](DisplayObject& tapped) { heard.push_back(tapped.name()); });
    popup.ShowDialog();
    RunUntilIdle();
    EXPECT_THAT(heard, ElementsAre("exit"));
    EXPECT_FALSE(popup.IsActive());
}

}   // namespace
}   // namespace Brastel
