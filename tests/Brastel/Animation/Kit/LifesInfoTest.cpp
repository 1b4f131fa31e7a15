/*
 * Plays through losing and regaining hearts, first on a board and then in a smaller row made from
 * the same LifesInfo. What is on the screen is turned into a string of signs, so a shrinking heart
 * that still lies over its empty one can be seen as an extra sign. Short runs look into the middle
 * of an animation, and runs of 0.6 s let it finish.
 */
#include "Brastel/Animation/Kit/LifesInfo.h"

#include "KitFixture.h"

#include <algorithm>

namespace Brastel {
namespace {

class LifesInfoTest : public KitFixture {
protected:
    LifesInfoTest() {
        stage().AddChild(board);
        lifes.AddLifes(*board, atlas);
    }
    /// From left to right, and from back to front: '#' is a full heart, '.' an empty one.
    std::string Hearts(const Container& row) {
        std::vector<Ref<DisplayObject>> hearts = row.children();
        // Sorting by the rounded centre puts a heart and the one above it at the same key, and the
        // stable sort then keeps their child order, back before front.
        std::ranges::stable_sort(hearts, {},
                                 [](const auto& heart) { return std::lround(heart->StageBounds().center().x); });
        std::string signs;
        for (const Ref<DisplayObject>& heart : hearts)
            signs += static_cast<Image&>(*heart).texture() == atlas.AtlasTextureFromName("full_heart") ? '#' : '.';
        return signs;
    }

    Ref<Container> board = Create<Container>();
    LifesInfo lifes{*own, GameInfo::gloablGameInfo(), 30};
};

TEST_F(LifesInfoTest, LivesAreLostFromTheRightAndOnlyTheLastComesBack) {
    EXPECT_EQ(board->StageBounds().x, 357);   // hearts of 108 with gaps of 21
    EXPECT_EQ(lifes.getDistantFromLifeHeight(), 159);

    EXPECT_TRUE(lifes.RemoveLife());
    // Two lives are left here, so this adds nothing; the next loss therefore leaves one full
    // heart, not two.
    lifes.AddLife();
    Run(0.2);
    EXPECT_EQ(Hearts(*board), "##.#") << "the lost one shrinks above the empty one";
    EXPECT_TRUE(lifes.RemoveLife());
    EXPECT_EQ(Hearts(*board), "#.#.") << "and is gone when the next is lost";
    Run(0.6);
    EXPECT_FALSE(lifes.RemoveLife(false));
    // With no life left a further loss is harmless and still returns false.
    EXPECT_FALSE(lifes.RemoveLife());
    EXPECT_EQ(Hearts(*board), "...");

    lifes.AddLife();
    Run(0.6);
    EXPECT_EQ(Hearts(*board), "#..");
    lifes.AddCurrentLifes(*board, atlas);
    EXPECT_EQ(Hearts(*board), "#..");
    EXPECT_FALSE(lifes.RemoveLife());
    // Disposing in the middle of the shrinking must also end its animation, or the later run would
    // touch removed hearts.
    lifes.Dispose();
    EXPECT_EQ(board->childCount(), 0);
    Run(0.6);
    EXPECT_TRUE(errors().empty());
}

TEST_F(LifesInfoTest, HeartsGatheredInARowAreLostThere) {
    lifes.RemoveLife(false);
    const Ref<Container> row = lifes.GenerateLifesSprite(50);
    const Rectangle before = row->OwnBounds();
    EXPECT_NEAR(before.height, 50, 1e-9);
    EXPECT_NEAR(before.width, 2 * 25 + 5 * gameInfo().scale(), 1e-9);
    lifes.RemoveLife();
    Run(0.6);
    EXPECT_EQ(Hearts(*row), "#.");
    // The empty heart takes the full one's place at the same size, so the row keeps its bounds.
    EXPECT_NEAR(row->OwnBounds().width, before.width, 1e-9);
    EXPECT_NEAR(row->OwnBounds().height, 50, 1e-9);
}

}   // namespace
}   // namespace Brastel
