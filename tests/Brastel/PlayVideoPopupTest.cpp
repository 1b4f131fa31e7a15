/*
 * Shows the video popup on a stage, taps it, and lets a fake video service answer with a reward or
 * a plain close. All callbacks go through Note into one list, so a test checks their order and
 * whether the popup had already left the stage when they came.
 */
#include "PlayVideoPopup.h"

#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"
#include "FakeAds.h"
#include "Finger.h"
#include "Fixture.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;

class PlayVideoPopupTest : public AppFixture {
protected:
    PlayVideoPopupTest() {
        WriteAtlas("assets/global/unlock", {"hurry_up", "get_this_art"});
        // Starts the context anew with a video service, and keeps a pointer to it so that tests
        // can end the video themselves.
        ads = StartContextWithVideo();
        atlas.emplace("unlock");
        atlas->Load([](bool) {});
        RunUntil([&] { return atlas->Atlas(); });
    }
    ~PlayVideoPopupTest() override { atlas.reset(); }
    // The suffix is decided when the callback runs, not when it is made.
    Callback Note(const std::string& what) {
        return [this, what] { heard.push_back(what + (popup && popup->stage() ? "" : ", closed")); };
    }
    void Show() {
        const auto made = Create<PlayVideoPopup>(*atlas->Atlas(), true, nullptr, Note("exit"));
        // A weak reference, so the test itself does not keep a closed popup alive.
        popup = made;
        made->Show(Note("reward"), Note("no video"), Note("video closed"));
        Run(1.1);
    }
    void TapButton() {
        const Point place = popup->ChildByName("get_this_art")->StageBounds().center();
        finger.Down(place).Up();
    }

    FakeVideo* ads = nullptr;
    std::optional<AtlasLoader> atlas;
    Weak<PlayVideoPopup> popup;
    std::vector<std::string> heard;
    Finger finger;
};

// Closing the video without a reward leaves the popup open for another try. With the reward the
// popup closes first and reports afterwards.
TEST_F(PlayVideoPopupTest, ItStaysUntilThePictureIsEarned) {
    Show();
    TapButton();
    ads->close();
    TapButton();
    ads->reward();
    EXPECT_THAT(heard, ElementsAre("video closed", "reward, closed"));
    EXPECT_EQ(stage().childCount(), 0);
}

TEST_F(PlayVideoPopupTest, ATapBesideItClosesIt) {
    Show();
    finger.Down({540, 1170}).Up();   // on the panel
    EXPECT_THAT(heard, ElementsAre());
    finger.Down({540, 50}).Up();
    EXPECT_THAT(heard, ElementsAre("exit, closed"));
    EXPECT_EQ(stage().childCount(), 0);
}

TEST_F(PlayVideoPopupTest, WithoutAdsThePictureIsGivenAtOnce) {
    // Replaces the context that had the video service, so the tap has no video to show.
    StartContext();
    Show();
    TapButton();
    EXPECT_THAT(heard, ElementsAre("reward, closed"));
}

TEST_F(PlayVideoPopupTest, APictureFitsItsFrame) {
    // The longer side fills 95 percent of the frame and the other keeps its proportion: 300 by 150
    // gives 0.95 and 0.475 of it.
    const double frame = 392 * 1.5 * gameInfo().scale();
    const std::pair<int, int> SIZES[] = {{300, 150}, {150, 300}};
    for (const auto& [width, height] : SIZES) {
        const auto made =
            Create<PlayVideoPopup>(*atlas->Atlas(), false, Texture::FromBitmap(Bitmap(width, height, WHITE)));
        EXPECT_NEAR(made->ChildAt(2)->width(), 0.95 * frame * width / 300, 0.01);
        EXPECT_NEAR(made->ChildAt(2)->height(), 0.95 * frame * height / 300, 0.01);
    }
}

}   // namespace
}   // namespace Brastel
