/*
 * Checks the rules of pet care with plain numbers first: how needs fade, when food reaches the
 * mouth, how foam, rinsing and drying add up. The later tests go through the key-value store.
 * There each AnimalStatusManager is a temporary, so whatever one call leaves for the next has to
 * pass through the store and not through the object.
 */
#include "Brastel/Animation/Games/Care/AnimalWasher/Bath/BathRules.h"
#include "Brastel/Animation/Games/Care/AnimalWasher/Kitchen/EatScene.h"
#include "tests/Brastel/Fixture.h"

namespace Brastel::PetCare {
namespace {

TEST(PetNeeds, FadeWithinThreeHours) {
    constexpr double ALL = AnimalStatus::CARE_LASTS_MS;
    // Washing fades evenly: after 7,560,000 ms, which is 70 % of three hours, 30 is left. That
    // still counts as clean, and one millisecond later it does not. Meals count 20 each up to 100,
    // but do not fade evenly: five meals stand at 60 after half the time, not at 50. A negative
    // time, as after the clock was set back, counts as no time passed.
    const struct {
        double ago;
        std::uint32_t meals;
        double wash, food;
        bool isClean;
    } CASES[] = {
        {0, 1, 100, 20, true},      {0, 8, 100, 100, true},        {ALL / 2, 5, 50, 60, true},
        {ALL / 2, 0, 50, 50, true}, {7'560'000, 2, 30, 20, true},  {7'560'001, 2, 30, 20, false},
        {ALL, 9, 0, 0, false},      {-10 * ALL, 2, 100, 40, true},
    };
    for (const auto& [ago, meals, wash, food, isClean] : CASES) {
        SCOPED_TRACE(ago);
        const AnimalStatus status{.washLastTime = 0, .eatLastTime = 0, .eatCount = meals};
        EXPECT_NEAR(status.WashNeed(ago), wash, 0.001);
        EXPECT_NEAR(status.FoodNeed(ago), food, 0.001);
        EXPECT_EQ(status.isClean(ago), isClean);
    }
    // Without any stored time the pet is neither clean nor fed, even at time 0.
    EXPECT_FALSE(AnimalStatus().isClean(0));
    EXPECT_EQ(AnimalStatus().FoodNeed(0), 0);
}

TEST(PetMeal, NeedsEnoughOfTheFoodInTheMouth) {
    // At 160, 180 the food overlaps the mouth by 40 x 20 = 800, or 8 % of its own area, and that
    // is enough. One pixel further either way leaves 780 or 760.
    const Rectangle mouth{0, 0, 200, 200};
    EXPECT_TRUE(IsInMouth({160, 180, 100, 100}, mouth));
    EXPECT_FALSE(IsInMouth({161, 180, 100, 100}, mouth));
    EXPECT_FALSE(IsInMouth({160, 181, 100, 100}, mouth));
}

TEST(PetBath, FoamFillsUpByItselfEarlyOnAndNearTheEnd) {
    Soaping soaping(20);
    const auto rub = [&](std::size_t first, std::size_t last, int strokes) {
        std::vector<bool> isUnderSoap(20);
        for (std::size_t patch = first; patch <= last; ++patch)
            isUnderSoap[patch] = true;
        while (strokes-- > 0)
            soaping.Stroke(isUnderSoap);
    };
    // One stroke makes 0.05 of foam, so patch 0 is left one stroke short and patch 1 two. Only
    // patch 0 is expected to fill up by itself.
    rub(0, 0, 19);
    rub(1, 1, 18);
    rub(2, 17, 20);
    EXPECT_EQ(soaping.Foam(0), 1);
    EXPECT_EQ(soaping.Foam(1), 0.9);
    rub(19, 19, 1);
    // With 35 / 20 = 1.75 of progress for a full patch, the foam now comes to 18.8 patches, or
    // 32.9. The two strokes further down lift it to 33.075, and then the rest fills up to 35.
    rub(18, 18, 17);
    EXPECT_EQ(soaping.Foam(19), 0.05) << "between 30 and 33 only the soap makes foam";
    EXPECT_FALSE(soaping.isDone());
    rub(18, 18, 2);
    EXPECT_EQ(soaping.progress(), 35);
    EXPECT_EQ(soaping.Foam(1), 1);
}

TEST(PetBath, RinsingAndDryingArriveExactly) {
    Rinsing rinsing;
    for (int stroke = 0; stroke < 150; ++stroke) {
        // Asked before each stroke, so that the 150th has to be the one that finishes, neither an
        // earlier nor a later one.
        ASSERT_FALSE(rinsing.isDone());
        rinsing.Stroke();
    }
    EXPECT_TRUE(rinsing.isDone());
    EXPECT_EQ(rinsing.progress(), 70);

    Drying drying;
    std::vector<int> dropsGo;
    // Goes on long after the last drop at stroke 276, to show that further strokes neither bring
    // another drop nor push the progress past 100.
    for (int stroke = 1; stroke < 400; ++stroke)
        if (drying.Stroke())
            dropsGo.push_back(stroke);
    EXPECT_EQ(dropsGo, (std::vector{20, 40, 60, 80, 100, 120, 140, 160, 180, 200, 216, 236, 256, 276}));
    EXPECT_EQ(drying.progress(), 100);
}

class PetStoreTest : public AppFixture {};

TEST_F(PetStoreTest, KeepsMealsAndClothesThroughAKill) {
    EXPECT_EQ(AnimalStatusManager().Feed("sheep", "food_1", 500), 0u);
    AnimalStatusManager().UpdateClothes("sheep", "hat_1", "glasses_2", "");
    AnimalStatusManager().AddFood("food_3");
    // What is read from here on has to come from what was stored.
    KeyValueStore::CloseAll();

    const AnimalStatus status = AnimalStatusManager().Status("sheep");
    EXPECT_EQ((std::vector{status.hat, status.glasses, status.buckle}),
              (std::vector<std::string>{"hat_1", "glasses_2", ""}));
    EXPECT_EQ(status.eatCount, 1u);
    EXPECT_EQ(status.eatLastTime, 500);
    EXPECT_FALSE(status.washLastTime);
    EXPECT_EQ(AnimalStatusManager().foodCounts(),
              (AnimalStatusManager::FoodCounts{{"food_3", 2}, {"food_5", 1}, {"food_6", 1}}));
}

TEST_F(PetStoreTest, ABadEntryCostsOnlyItselfAndIsReportedOnce) {
    const Ref<KeyValueStore> store = KeyValueStore::Open("AnimalWash");
    store->Set("AnimalStatusDic",
               Value::FromJson(R"({"sheep": {"hat": "hat_2", "eatCount": -3, "washLastTime": "x"}, "cow": 7})"));
    store->Set("foodDictionary", Value::FromJson(R"({"food_2": 4, "food_3": 0.5, "table": 1})"));
    // The second reading meets the same bad values again. Five of them in two entries, read twice,
    // still make only two errors.
    for (int reading = 0; reading < 2; ++reading) {
        const AnimalStatus status = AnimalStatusManager().Status("sheep");
        EXPECT_EQ(status.hat, "hat_2");
        EXPECT_FALSE(status.washLastTime);
        EXPECT_EQ(AnimalStatusManager().foodCounts(), (AnimalStatusManager::FoodCounts{{"food_2", 4}}));
    }
    EXPECT_EQ(errors().size(), 2u);
}

}   // namespace
}   // namespace Brastel::PetCare
