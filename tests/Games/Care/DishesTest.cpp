/*
 * Checks how many dishes are dealt, and where the letters of a text are put when each letter has a
 * width of its own.
 */
#include "Brastel/Animation/Games/Care/Dishes/DishLayouts.h"
#include "Brastel/Animation/Games/Care/Dishes/Narration.h"
#include "tests/Games/GameFixture.h"

#include <set>

namespace Brastel {

TEST(DishesToClean, SevenAtFirstAndNeverMoreThanThereAre) {
    const struct {
        bool isFirstTime;
        std::size_t kinds;
        std::set<std::uint32_t> counts;
    } CASES[] = {{true, 11, {7}}, {false, 9, {7, 8, 9}}, {false, 14, {7, 8, 9, 10, 11}}, {true, 3, {3}}};
    for (const auto& [isFirstTime, kinds, expected] : CASES) {
        std::set<std::uint32_t> counts;
        // The number is drawn at random; 300 rounds are enough for each possible one to turn up.
        // With nine kinds the range of 7 to 11 is cut at 9.
        for (int round = 0; round < 300; ++round)
            counts.insert(DishesToClean(isFirstTime, kinds));
        EXPECT_EQ(counts, expected) << kinds;
    }
}

class TextSpriteTest : public GameFixture {};

TEST_F(TextSpriteTest, LettersFollowThePen) {
    std::vector<Ref<Texture>> letters;
    for (int width = 1; width <= 53; ++width)   // A is 1 wide, a is 27, the question mark 53
        letters.push_back(Texture::FromBitmap(*Create<Bitmap>(width, 30)));

    // A space moves the pen by 10, and a new line starts 30 + 20 = 50 lower. The question mark
    // ends at 53, so after two spaces Z stands at 73.
    const Ref<Container> text = TextSpriteGenerator(letters, " Ba\n?  Z", 10, 20);
    std::vector<Rectangle> places;
    for (const Ref<DisplayObject>& letter : text->children())
        places.push_back(letter->Bounds(text.get()));
    EXPECT_EQ(places, (std::vector<Rectangle>{{10, 0, 2, 30}, {12, 0, 27, 30}, {0, 50, 53, 30}, {73, 50, 26, 30}}));
    // There is no picture for the exclamation mark.
    EXPECT_THROW(TextSpriteGenerator(letters, "Hi!"), std::invalid_argument);
}

}   // namespace Brastel
