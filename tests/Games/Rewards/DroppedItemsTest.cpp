/*
 * Tests the bookkeeping of falling items with a tiny game made for it. That game drops five
 * stones, counts how many come in sight and how often all are reported complete, and hands each
 * stone below a certain height to a callback that the test sets. The tests use the callback to hit
 * stones or to abandon them, and then read the counts.
 */
#include "Brastel/Animation/Games/Shared/DroppedItems.h"

#include "Brastel/Animation/Games/Shared/Explosion.h"
#include "tests/Games/GameFixture.h"

namespace Brastel {
namespace {

/// Drops five stones, and lets the test say what happens to them on the way.
class StoneRain : public MiniGame {
public:
    explicit StoneRain(const XmlElement&) : MiniGame("rain"), atlas_(assets().AddAtlas("rain")) {}

    struct Play : Visit, DroppedItems::Game {
        explicit Play(StoneRain& game) : Visit(game), atlas(game.atlas_) {}
        void Start() override { stones.Start(5, 0.5); }
        Ref<Image> NewItem() override { return atlas.NewImage("stone"); }
        double aimX() const override { return 0; }
        void ItemComesInSight(Image&) override { ++seenCount; }
        void DroppedItemLocationUpdate(Image& stone) override {
            // The callback runs again on each update of a stone that is past 500, not once a
            // stone, so callbacks must cope with repeats.
            if (onTheWay && stone.y() > 500)
                onTheWay(stone);
        }
        void AllItemsCompleted() override { ++endCount; }

        GameAtlas& atlas;
        DroppedItems stones{*this, *this};
        std::function<void(Image&)> onTheWay;
        int seenCount = 0;
        int endCount = 0;
    };

private:
    std::unique_ptr<Visit> NewVisit() override { return std::make_unique<Play>(*this); }
    GameAtlas& atlas_;
};

}   // namespace

class DroppedItemsTest : public GameFixture {
protected:
    StoneRain::Play& PlayRain() {
        WriteAtlas("assets/global/rain", {"stone", "boom_0"});
        // The cast holds because NewVisit makes nothing but a Play.
        return static_cast<StoneRain::Play&>(*Play<StoneRain>("<animation_activity id='rain'/>").visit());
    }
};

TEST_F(DroppedItemsTest, EachCountsOnceWhetherItIsHitOrFallsOut) {
    StoneRain::Play& rain = PlayRain();
    int hitCount = 0;
    rain.onTheWay = [&](Image& stone) {
        if (++hitCount > 2)
            return;
        Explode(rain, stone, rain.NewClip(rain.atlas.Frames("boom_")));
        rain.stones.DroppedItemCompleted(stone);
        // Completing the same stone twice is deliberate. If both calls counted, two hits would
        // make four of the five, and the end would come too early.
        rain.stones.DroppedItemCompleted(stone);
    };
    Run(6);
    EXPECT_EQ(rain.endCount, 0);
    Run(1.1);
    EXPECT_EQ(rain.seenCount, 5);
    EXPECT_EQ(rain.endCount, 1);
    EXPECT_EQ(screen().childCount(), 0);
}

TEST_F(DroppedItemsTest, AbandonedOnesNeverWinTheGame) {
    StoneRain::Play& rain = PlayRain();
    std::vector<Ref<Image>> abandoned;
    // A further call would replace the list, so the check that it is not empty also shows that
    // abandoned stones no longer report their place.
    rain.onTheWay = [&](Image&) { abandoned = rain.stones.Abandon(); };
    Run(8);
    ASSERT_FALSE(abandoned.empty());
    for (const Ref<Image>& stone : abandoned)
        rain.stones.DroppedItemCompleted(*stone);
    EXPECT_EQ(rain.endCount, 0);
    // Abandoned stones stay on the screen and no new ones join them; completing them afterwards
    // changes nothing.
    EXPECT_EQ(screen().childCount(), std::ssize(abandoned));
}

}   // namespace Brastel
