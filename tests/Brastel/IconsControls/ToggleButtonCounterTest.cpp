/*
 * Follows the charges of one tool through use, refill and re-creation, and checks the number kept
 * against the badge picture shown. The atlas is loaded first, since the button and its badge take
 * their textures from it.
 */
#include "../Fixture.h"
#include "Brastel/IconsControls/ToggleButtonCounter.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"

namespace Brastel {
namespace {

class ChargesTest : public AppFixture {};

TEST_F(ChargesTest, ChargesAreKeptAndShownInTheCorner) {
    WriteAtlas("assets/global/tools", {"wand", "dot_1", "dot_2", "dot_8", "dot_9_plus"});
    AtlasLoader loader("tools");
    bool isLoaded = false;
    loader.Load([&](bool) { isLoaded = true; });
    RunUntil([&] { return isLoaded; });
    const TextureAtlas& atlas = *loader.Atlas();

    // The 2 is merely the starting count: a later call finds the count that was kept and ignores
    // it.
    const auto make = [&] {
        return Create<ToggleButtonCounter>("magicWand", atlas.Find("wand"), atlas.Find("wand"), 2, atlas);
    };
    // Gives an empty string when no badge is shown, as with no charges left.
    const auto badge = [](const Container& wand) -> std::string {
        const auto* image = dynamic_cast<Image*>(wand.ChildByName("CounterImage"));
        return image ? image->texture()->name() : "";
    };
    Ref<ToggleButtonCounter> wand = make();
    EXPECT_EQ(wand->Counter(), 2u);
    EXPECT_TRUE(wand->DecreaseCounter());
    EXPECT_TRUE(wand->DecreaseCounter());
    EXPECT_FALSE(wand->DecreaseCounter());
    EXPECT_EQ(badge(*wand), "");

    // The count belongs to the name given at creation, so renaming the object must not change
    // where it is kept.
    wand->SetName("left_tool");   // as a layout does
    wand->IncreseCounter(8);      // beyond the maximum
    wand = make();
    EXPECT_EQ(wand->Counter(), 8u);
    EXPECT_EQ(badge(*wand), "dot_8");
    // 8 and 2 make 10, and counts above 9 share one picture.
    wand->IncreseCounter(2);
    EXPECT_EQ(badge(*wand), "dot_9_plus");
}

}   // namespace
}   // namespace Brastel
