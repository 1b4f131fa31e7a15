/*
 * Checks that Globals returns stored values by type, and the given default for a key that is
 * absent or holds another type.
 */
#include "Brastel/Config/Globals.h"

#include "../Fixture.h"

namespace Brastel {
namespace {

using GlobalsTest = AppFixture;

TEST_F(GlobalsTest, AValueReadAsAnotherTypeIsReportedOnce) {
    Globals globals;
    globals.Set("game", "frog");
    globals.Set("scene", 7);
    EXPECT_EQ(globals.Get<std::string>("game"), "frog");
    EXPECT_EQ(globals.Get<int>("absent", 3), 3);
    EXPECT_TRUE(errors().empty());

    // The second read gives the default again but adds no further error.
    for (int time = 0; time < 2; ++time)
        EXPECT_EQ(globals.Get<std::uint32_t>("scene", 3), 3U);
    EXPECT_EQ(errors().size(), 1U);
}

}   // namespace
}   // namespace Brastel
