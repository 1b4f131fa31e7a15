/*
 * Starts a game of rising rockets and checks where they stand, that they leave without a touch,
 * and how soon a tapped one is gone. The fixture seeds the random numbers and writes an atlas and
 * a sound before each start.
 */
#include "Brastel/Animation/Games/Rewards/Rockets/RocketsActivity.h"
#include "Platform/Core/Random.h"
#include "tests/Games/GameFixture.h"

#include <gmock/gmock.h>

namespace Brastel {

class RocketsTest : public GameFixture {
protected:
    void PlayRockets(int count) {
        SeedRandom(1);
        WriteAtlas("assets/global/rockets", {"fox_0", "fox_1"});
        WriteSound("assets/global/whoosh.mp3");
        Play<RocketsActivity>("<animation_activity id='rockets_activity' spritesheet_path='rockets' rockets_count='" +
                              std::to_string(count) + R"('><rockets><rocket texture_prefix="fox_"/></rockets>
            <rocket_sounds><sound file="whoosh.mp3" volume="1"/></rocket_sounds></animation_activity>)");
    }
};

TEST_F(RocketsTest, RiseInColumnsAndLeaveByThemselves) {
    PlayRockets(4);
    std::vector<double> columns;
    for (const Ref<DisplayObject>& rocket : screen().children())
        columns.push_back(rocket->x());
    // Read before any time has passed: four rockets stand in columns 270 apart.
    EXPECT_THAT(columns, testing::ElementsAre(0, 270, 540, 810));
    Run(2);
    EXPECT_FALSE(hasEnded());
    Run(8);
    EXPECT_TRUE(hasEnded());
}

TEST_F(RocketsTest, ATappedOneIsGoneInHalfASecondHoweverOftenItIsTapped) {
    PlayRockets(1);
    // Holding a Ref keeps the rocket usable even after it has left the screen.
    const Ref<DisplayObject> rocket = screen().children().at(0);
    RunUntil([&] { return rocket->y() < STAGE_HEIGHT - 200; });
    Tap(rocket->StageBounds().center());
    Run(0.2);
    // If the second tap began the departure anew, the end would come 0.7 s after the first tap
    // instead of by 0.5 s.
    Tap(rocket->StageBounds().center());
    Run(0.2);
    EXPECT_FALSE(hasEnded());
    Run(0.1);
    EXPECT_TRUE(hasEnded());
}

}   // namespace Brastel
