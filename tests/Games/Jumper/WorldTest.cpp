#include "Brastel/Animation/Games/Jumper/World/Jumper.h"
#include "Brastel/Animation/Games/Jumper/World/JumpyModeInfiniteTiles.h"
#include "Brastel/Animation/Games/Jumper/World/SleepyModeInfiniteTiles.h"
#include "Platform/Core/Random.h"

#include <gtest/gtest.h>
#include <algorithm>
#include <cmath>

namespace Brastel::Jumping {
namespace {

constexpr Constants PHONE{768, 1280, 1};
constexpr Constants SCREENS[] = {PHONE, {1080, 2340, 1080 / 768.0}, {1536, 2048, 1.6}};

/// As in the package.
Size PictureSize(const std::string& name) {
    static const std::map<std::string, Size> SIZES{{"1", {768, 72}},
                                                   {"2", {200, 74}},
                                                   {"3", {216, 66}},
                                                   {"4", {183, 74}},
                                                   {"long", {384, 76}},
                                                   {"jump_up", {296, 284}},
                                                   {"cracked_stand", {183, 54}},
                                                   {"sleepy_level_stand", {768, 110}},
                                                   {"spring_", {96, 86}},
                                                   {"jetpack", {96, 124}},
                                                   {"spike_ground", {96, 78}},
                                                   {"coin", {72, 72}},
                                                   {"fire_", {148, 140}},
                                                   {"superjump_", {148, 124}}};
    return SIZES.contains(name) ? SIZES.at(name) : Size{96, 96};
}

/// A world without a screen, and what has happened in it.
struct Climb : WorldEvents {
    explicit Climb(const Constants& screen) : world{screen, "", PictureSize, *this} {}
    void OnNewTileReached(Tile& tile, Tile*) override {
        ++reached;
        levels += tile.type() == TileType::SLEEPY_FULL;
    }
    void OnFallenOut() override { hasFallen = true; }
    void OnSpikeTouched() override { ++spikes; }
    void OnCoinCollected(const Tile&) override { ++coins; }
    void OnTileJumperCollision(bool shouldBeDizzy) override { isDizzy = shouldBeDizzy; }

    World world;
    int reached = 0;
    int levels = 0;
    int spikes = 0;
    int coins = 0;
    bool hasFallen = false;
    bool isDizzy = false;
};

/// One step of a player who steers straight for the nearest stand above the last, and never through the edges.
void PlayStep(Jumper& jumper, InfiniteTiles& column) {
    jumper.Step();
    const bool isFlying = jumper.pose() == Pose::JETPACK || !jumper.currentTile;
    const double from = isFlying ? jumper.position.y + 4 * jumper.size().height : jumper.currentTile->position.y - 1;
    const bool isThrown = !isFlying && jumper.currentTile->type() == TileType::SPRING;
    const Tile* target = nullptr;
    for (const auto& tile : column.tiles()) {
        const bool isBelowFeet = tile->position.y > jumper.position.y + 0.6 * jumper.size().height;
        if (!tile->isFlying() && !tile->isBroken() && tile->position.y < from &&
            (!target || ((isFlying || isThrown) && isBelowFeet)))
            target = tile.get();
    }
    const double off = target ? target->position.x + target->width() / 2 - jumper.center().x : 0;
    if (jumper.motion() != Jumper::Motion::STANDING && target && std::abs(off) > target->width() / 6)
        jumper.Steer(off < 0 ? Side::LEFT : Side::RIGHT);
    else
        jumper.StopSteering();
    column.Step(jumper);
}

TEST(JumperWorld, TheEndlessColumnHasNoGapThatNothingBridges) {
    for (const Constants& screen : SCREENS) {
        for (int seed = 0; seed < 100; ++seed) {
            SeedRandom(seed);
            JumpyTileOptionsGen generator(screen);
            double height = 0;
            double reach = 0;   // the highest that the stands so far lead to
            for (int count = 0; count < 1000; ++count) {
                const TileOptions tile = generator.GetNextTileOptions();
                height += tile.yOffset;
                if (tile.type == TileType::COIN_ONLY || tile.type == TileType::FLYING_SPIKE)
                    continue;
                ASSERT_LE(height, reach - (count > 0) * screen.MAX_DOWN_SPEED)
                    << "seed " << seed << ", stand " << count;
                ASSERT_GE(tile.x, 0);
                ASSERT_LE(tile.x + 183 * screen.scale, screen.width);
                reach = std::max(reach, height + tile.jumpHeight);
            }
        }
    }
}

TEST(JumperWorld, TenMinutesOfClimbingKeepTheColumnShortAndFull) {
    for (const Constants& screen : SCREENS) {
        for (int seed = 0; seed < 3; ++seed) {
            SeedRandom(seed);
            Climb climb(screen);
            JumpyModeInfiniteTiles column(climb.world);
            JumpyJumper jumper(climb.world, column);
            jumper.Start();
            int falls = 0;
            for (int minute = 0; minute < 10; ++minute) {
                const int before = climb.reached;
                for (int step = 0; step < 60 * STEPS_PER_SECOND; ++step) {
                    PlayStep(jumper, column);
                    if (std::exchange(climb.hasFallen, false)) {
                        ++falls;
                        jumper.Renew();
                        ASSERT_GT(jumper.position.y, -jumper.size().height) << "goes on out of sight";
                    }
                    ASSERT_LT(column.tiles().size(), 40u);
                    ASSERT_LT(column.tiles().back()->position.y, -0.9 * screen.height);
                }
                ASSERT_GT(climb.reached - before, 10) << "stuck: seed " << seed << ", minute " << minute;
            }
            EXPECT_LT(falls, climb.reached / 20) << "seed " << seed;
            EXPECT_GT(climb.coins, 0);
        }
    }
}

TEST(JumperWorld, TheFirstLevelsCanBeClimbedWithoutMagicOrAFall) {
    for (const Constants& screen : SCREENS) {
        for (int seed = 0; seed < 30; ++seed) {
            SeedRandom(seed);
            Climb climb(screen);
            SleepyModeInfiniteTiles column(climb.world, seed % 3 * 20, seed % 6 == 0);
            const double wall = 110 * screen.height / 1280;
            SleepyJumper jumper(climb.world, column, wall, wall);
            for (int step = 0; step < 300 * STEPS_PER_SECOND && climb.levels < 2 && !climb.hasFallen; ++step) {
                const Tile& next = column.GetNextUnreachedTile(jumper.currentTile);
                const bool waits =
                    (next.isMovingHorizontally || (jumper.currentTile && jumper.currentTile->isMovingHorizontally)) &&
                    std::abs(next.position.x + next.width() / 2 - jumper.center().x) > screen.width / 3 &&
                    step % 300 != 0;
                if (jumper.motion() == Jumper::Motion::STANDING && !waits)
                    jumper.JumpUp(screen.DEFAULT_JUMP_HEIGHT);
                PlayStep(jumper, column);
            }
            EXPECT_EQ(climb.levels, 2) << "seed " << seed << " on " << screen.width;
        }
    }
}

TEST(JumperWorld, LevelsHaveTheirLengthAndTheirOdds) {
    const struct {
        int level, length;
        double moving, cracked;
    } CASES[] = {{0, 9, 0, 0}, {2, 30, 0.26, 0.06}, {50, 30, 0.5, 0.3}, {190, 30, 1, 1}};
    constexpr int GAMES = 200;
    SeedRandom(1);
    for (const auto& [level, length, moving, cracked] : CASES) {
        double movingCount = 0;
        double crackedCount = 0;
        for (int game = 0; game < GAMES; ++game) {
            SleepyTileOptionsGen generator(PHONE, level);
            ASSERT_EQ(generator.GetNextTileOptions().type, TileType::SLEEPY_LEVEL);
            for (int index = 0; index < length; ++index) {
                const TileOptions tile = generator.GetNextTileOptions();
                ASSERT_FALSE(index == 0 && tile.isMovingHorizontally);
                movingCount += tile.isMovingHorizontally;
                crackedCount += tile.type == TileType::SLEEPY_CRACKED;
            }
            ASSERT_EQ(generator.GetNextTileOptions().type, TileType::SLEEPY_FULL);
        }
        EXPECT_NEAR(movingCount / GAMES / (length - 1), moving, 0.02) << level;
        EXPECT_NEAR(crackedCount / GAMES / length, cracked, 0.02) << level;
    }
}

TEST(JumperWorld, AJumpSlowsDownAndAScrollGoesInWholeSteps) {
    Climb climb(PHONE);
    SleepyModeInfiniteTiles column(climb.world, 1, true);
    SleepyJumper jumper(climb.world, column, 110, 110);
    jumper.JumpUp(256);
    int steps = 0;
    for (; jumper.motion() == Jumper::Motion::RISING; ++steps)
        jumper.Step();
    EXPECT_EQ(steps, 27);

    const Tile& tile = *column.tiles()[3];
    const double before = tile.position.y;
    column.JumperAboveMiddle(100);
    for (steps = 0; column.isScrolling(); ++steps)
        column.Step(jumper);
    EXPECT_DOUBLE_EQ(tile.position.y - before, 108);
    EXPECT_EQ(steps, 10);
}

TEST(JumperWorld, ItemsActAsOftenAsTheyShould) {
    using enum CollisionResult;
    const struct {
        TileType type;
        CollisionResult first, second;
        double jump;
    } CASES[] = {
        {TileType::NORMAL, NORMAL, NORMAL, 256},        {TileType::SPRING, SPECIAL, SPECIAL, 500},
        {TileType::ROCKET, SPECIAL, SPECIAL, 500},      {TileType::SHIELD, SPECIAL, NORMAL, 256},
        {TileType::CRACKED, NORMAL, NO_COLLISION, 256}, {TileType::COIN, NORMAL, NORMAL, 256},
    };
    for (const auto& [type, first, second, jump] : CASES) {
        Climb climb(PHONE);
        JumpyModeInfiniteTiles column(climb.world);
        JumpyJumper jumper(climb.world, column);
        TilesPool pool(climb.world);
        for (int use = 1; use <= 2; ++use) {
            std::unique_ptr<Tile> tile = pool.GetTile(type);
            tile->jumpHeight = 500;
            tile->position = jumper.position + Point{0, 0.7 * jumper.size().height - 1};
            EXPECT_EQ(tile->WillCollide(jumper), first) << int(type);
            tile->OnCollision(first, jumper);
            EXPECT_EQ(tile->GetJumpHeight(first), jump) << int(type);
            tile->RemoveCollidedJumper();
            EXPECT_EQ(tile->WillCollide(jumper), second) << int(type);
            EXPECT_EQ(climb.coins, type == TileType::COIN ? use : 0);
            EXPECT_EQ(jumper.effects().IsProtected(), type == TileType::SHIELD);
            pool.PutTile(std::move(tile));
        }
    }
}

TEST(JumperWorld, AfterASpikeOrANewLifeSpikesAreHarmlessForTwoSeconds) {
    Climb climb(PHONE);
    JumpyModeInfiniteTiles column(climb.world);
    JumpyJumper jumper(climb.world, column);
    jumper.Renew();
    Tile spike(climb.world, TileType::SPIKE);
    spike.position = jumper.position + Point{0, jumper.size().height + 78 / 3};
    for (int step = 0; step < 2 * STEPS_PER_SECOND; ++step) {
        ASSERT_EQ(spike.WillCollide(jumper), CollisionResult::NO_COLLISION);
        jumper.effects().Step();
    }
    EXPECT_EQ(spike.WillCollide(jumper), CollisionResult::SPECIAL);
}

TEST(JumperWorld, ASpinningJumpPassesAStandAndAFallOfTwoMakesDizzy) {
    Climb climb(PHONE);
    SleepyModeInfiniteTiles column(climb.world, 1, true);
    SleepyJumper jumper(climb.world, column, 110, 110);
    const auto land = [&] {
        while (jumper.motion() != Jumper::Motion::STANDING && !climb.hasFallen) {
            jumper.Step();
            column.Step(jumper);
        }
    };
    jumper.position.x = 200;   // below the second stand, and beside the first
    jumper.JumpUp(256);
    column.JumpOnCollision(Side::LEFT);
    land();
    EXPECT_EQ(jumper.currentTile->position.x, PHONE.INITIAL_X);
    EXPECT_FALSE(climb.isDizzy);

    for (const auto& tile : column.tiles())
        if (tile->type() != TileType::SLEEPY_LEVEL)
            tile->position.x = 600;
    jumper.JumpUp(10);
    land();
    EXPECT_TRUE(climb.isDizzy);
}

TEST(JumperWorld, WhoFallsBackToTheStartOfALevelFindsItsStandsWhole) {
    Climb climb(PHONE);
    SleepyModeInfiniteTiles column(climb.world, 190, false);
    SleepyJumper jumper(climb.world, column, 110, 110);
    Tile& cracked = *column.tiles()[1];
    jumper.Teleport(cracked);
    jumper.JumpUp(10);
    EXPECT_TRUE(cracked.isBroken());
    while (jumper.motion() != Jumper::Motion::STANDING && !climb.hasFallen)
        jumper.Step();
    EXPECT_EQ(jumper.currentTile->type(), TileType::SLEEPY_LEVEL);
    EXPECT_FALSE(cracked.isBroken());
}

}   // namespace
}   // namespace Brastel::Jumping
