/*
 * Checks a row of three hearts by the textures its children show, the answers of Increment and
 * Decrement, the stored value and the layout.
 */
#include "../Fixture.h"
#include "Brastel/Controls/LivesControl.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;

class LivesControlTest : public AppFixture {
protected:
    /// A row of three, as hearts that are full (1) or empty (0).
    std::string Row() const {
        // Compares texture identity, so a heart counts as full only if it shows the very texture
        // object handed to the control.
        std::string row;
        for (const auto& heart : lives->children())
            row += As<Image>(heart)->texture() == full ? '1' : '0';
        return row;
    }
    const Ref<Texture> full = Texture::FromBitmap(Bitmap(50, 40, 0xFFFF0000));
    const Ref<Texture> empty = Texture::FromBitmap(Bitmap(50, 40, 0xFF808080));
    Ref<LivesControl> lives = Create<LivesControl>("dishes", full, empty, 3, 480, 100);
};

// Decrement answers whether a life is left, so the step from one heart to none is already false.
// Increment answers whether there was room for another, so it is false at three.
TEST_F(LivesControlTest, LosesHeartsFromTheRightAndGivesThemBack) {
    const struct {
        bool isGiven;
        bool answer;
        const char* row;
    } CHANGES[] = {
        {true, false, "111"}, {false, true, "110"}, {false, true, "100"}, {false, false, "000"}, {false, false, "000"},
        {true, true, "100"},  {true, true, "110"},  {true, true, "111"},  {true, false, "111"},
    };
    for (const auto& [isGiven, answer, row] : CHANGES) {
        EXPECT_EQ(isGiven ? lives->Increment() : lives->Decrement(), answer);
        EXPECT_EQ(Row(), row);
    }
}

// The first control stores its loss under "dishes"; a second one of that name must overwrite it
// with 3.
TEST_F(LivesControlTest, StartsFullWhateverWasStored) {
    lives->Decrement();
    lives = Create<LivesControl>("dishes", full, empty, 3, 480, 100);
    EXPECT_EQ(Row(), "111");
    EXPECT_EQ(KeyValueStore::Open("dishes_LivesControl")->Get("currentValue").AsInteger(), 3);
}

// Three hearts leave four equal gaps, two of them at the ends. At a scale of 1 that would be (480
// - 150) / 4 = 82.5.
TEST_F(LivesControlTest, HeartsAndGapsFillTheBox) {
    const double width = 50 * gameInfo().scale();
    const double gap = (480 - 3 * width) / 4;
    for (int i = 0; i < 3; ++i)
        EXPECT_DOUBLE_EQ(lives->ChildAt(i)->x(), gap + i * (width + gap));
    EXPECT_DOUBLE_EQ(lives->ChildAt(0)->y(), (100 - 40 * gameInfo().scale()) / 2);
}

}   // namespace
}   // namespace Brastel
