/*
 * Checks a game where items hang on a tree and a tap on a copy of the one shown on the border
 * brings a kid back up. Two plain tests cover the choice of items and the reading of a layout. The
 * others share a fixture that writes the pictures and sounds first and then starts the game from
 * XML. They look a place up just before they tap it, since the item it holds is drawn at random
 * and may be gone after a tap.
 */
#include "Brastel/Animation/Games/Learning/Tree/TreeActivity.h"
#include "Brastel/Animation/Games/Learning/Tree/TreeItems.h"
#include "Brastel/Animation/Games/Learning/Tree/TreeLayouts.h"
#include "tests/Games/GameFixture.h"

#include <algorithm>

namespace Brastel {

TEST(TreeItems, ExactlyThreeAreTheSelectedOneUnlessThereIsNoOther) {
    for (const int familySize : {1, 2, 6})
        for (int round = 0; round < 20; ++round) {
            const TreeItems items(familySize);
            EXPECT_EQ(items.onTree.size(), 11u);
            // A family of one has no other item to offer, so all 11 places show the selected one.
            // With 2 or 6 it hangs in exactly 3 places, beside 8 others.
            EXPECT_EQ(std::ranges::count(items.onTree, items.selected), familySize == 1 ? 11 : 3);
        }
}

TEST(TreeLayouts, ATreeWithoutAllItsPlacesIsRefused) {
    EXPECT_THROW(TreeDialogOf(XmlElement::Parse("<game><tree_dialog><object name='tree_down'/></tree_dialog></game>")),
                 std::invalid_argument);
}

/// With the built-in layouts, which the package does not use.
class TreeTest : public GameFixture {
protected:
    // The attributes go into the root tag, the children before the tree types. The family of two,
    // apple and pear, gives both a right and a wrong place to tap.
    void PlayTree(const std::string& attributes = "", const std::string& children = "") {
        WriteAtlas("assets/global/tree",
                   {"background", "border", "back", "tree_down", "boy_2", "boy_3", "boy_4", "apple", "pear"});
        WritePicture("assets/global/activity_tree/tree_up.png", 10, 10);
        WritePicture("assets/global/arrow.png", 40, 20);
        WriteSound("assets/global/names/fruit.mp3");
        Play<TreeActivity>("<animation_activity id='tree' spritesheet='tree' " + attributes + ">" + children +
                           R"(<tree_types>
            <type name="fruit" audio_folder="names">
                <item texture="apple" sound="fruit.mp3"/><item texture="pear" sound="fruit.mp3"/>
            </type></tree_types></animation_activity>)");
    }

    /// The name of a place whose item is, or is not, the one on the border.
    std::string PlaceOf(bool isSelected) {
        const auto& asked = dynamic_cast<Image&>(*dynamic_cast<Container&>(*Find("border")).ChildAt(1));
        // Places are tried by number and the first match wins. A number without an image is
        // skipped, and an empty name means that no place matches.
        for (int place = 1; place <= TREE_PLACES; ++place)
            if (const auto* const item = dynamic_cast<Image*>(Find(std::to_string(place))))
                if ((item->texture() == asked.texture()) == isSelected)
                    return item->name();
        return "";
    }
};

TEST_F(TreeTest, EachCopyBringsOneKidBackOnceTheBorderHasRisen) {
    PlayTree();
    std::map<std::string, Point> onTop;
    for (const std::string kid : {"boy_2", "boy_3", "boy_4"})
        onTop[kid] = Find(kid)->position();
    EXPECT_NEAR(Find("tree_down")->StageBounds().right(), 0.9 * stage().width(), 0.01);
    Run(6.5);
    const std::string first = PlaceOf(true);
    // This tap comes before the border has risen and must not take the item: the three rounds
    // below need all three copies.
    Tap(first);
    EXPECT_TRUE(Find(first));

    RunUntilIdle();
    Run(1.1);
    EXPECT_NEAR(Find("border")->StageBounds().bottom(), stage().height(), 0.01);
    for (const std::string kid : {"boy_3", "boy_2", "boy_4"}) {
        Tap(PlaceOf(false));
        Run(1.1);
        // Stage y grows downwards, so a larger y means that the wrong tap has dropped the kid
        // below its place on top.
        EXPECT_GT(Find(kid)->y(), onTop[kid].y) << kid;
        Tap(PlaceOf(true));
        Run(1.1);
        EXPECT_NEAR(Distance(Find(kid)->position(), onTop[kid]), 0, 0.01) << kid;
    }
    // The last right tap was already 1.1 s ago, so the end must come between 2.9 and 3.1 s after
    // it.
    Run(1.8);
    EXPECT_FALSE(hasEnded());
    Run(0.2);
    EXPECT_TRUE(hasEnded());
}

TEST_F(TreeTest, APartialBackgroundLiesBehindTheTreeAndLeavesTheBackButtonItsTaps) {
    PlayTree("", "<partial_background name='border' x='0' y='0' width='768' height='1280'/>");
    const DisplayObject* const partial = Find("partial_background");
    ASSERT_TRUE(partial);
    EXPECT_NEAR(partial->width(), stage().width(), 0.01);
    // The last child lies on top of the others, so the partial background must not be that one.
    EXPECT_NE(screen().children().back().get(), partial);
    Tap("back");
    EXPECT_TRUE(hasEnded());
}

TEST_F(TreeTest, ABackButtonFromAFileKeepsItsShapeLiesOnTopAndEndsAtOnce) {
    PlayTree("back_btn='arrow.png'");
    const DisplayObject* const button = Find("back");
    EXPECT_EQ(button, screen().children().back().get());
    EXPECT_NEAR(button->width(), 2 * button->height(), 0.01);
    Tap("back");
    EXPECT_TRUE(hasEnded());
}

}   // namespace Brastel
