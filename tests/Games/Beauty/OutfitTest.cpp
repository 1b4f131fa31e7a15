/*
 * Dresses a figure by a list of deeds and compares two results with the expected ones: the things
 * that can be seen and the sum of the progress changes. Every case starts from a new Outfit built
 * from the same position list, so no clothes are carried over between cases. The expected texts
 * follow the order of that list, not the order of the deeds.
 */
#include "Brastel/Animation/Games/Beauty/StyleDressing/Outfit.h"

#include <gtest/gtest.h>

namespace Brastel {
namespace {

// What a thing removes is given one way at a time, so shirt_a and dress_a have to name each other.
constexpr const char* OUTFIT_POSITIONS = R"(<body_positioner>
    <object name="body"/><object name="basic_up"/><object name="basic_down"/>
    <object name="hair_a" progress="1"/><object name="hair_b" progress="1"/>
    <object name="shirt_a" progress="1" remove="dress_a,basic_up"/>
    <object name="pant_a" progress="1" remove="dress_a,basic_down"/>
    <object name="pant_b" progress="1"/><object name="pant_c" progress="1"/>
    <object name="dress_a" progress="2" remove="shirt_a,pant_a,basic_up,basic_down"/>
</body_positioner>)";

TEST(Outfit, ThingsReplaceAndCoverEachOther) {
    // A deed that ends in "_" is the button that takes off.
    const struct {
        const char* what;
        std::vector<std::string> deeds;
        const char* seen;
        // The sum over all deeds: shirt and trousers give 1 each, then the dress gives 2 and takes
        // those back, which leaves 2.
        int progress;
    } CASES[] = {
        {"one of a group", {"hair_b_1", "hair_a_2", "hair_b_3"}, "basic_up basic_down hair_b_3 ", 1},
        {"the same again", {"shirt_a_1", "shirt_a_1"}, "basic_down shirt_a_1 ", 1},
        {"a dress drops two", {"shirt_a_1", "pant_a_1", "dress_a_1"}, "dress_a_1 ", 2},
        {"a shirt drops the dress", {"dress_a_1", "shirt_a_1"}, "basic_down shirt_a_1 ", 1},
        {"taking off uncovers", {"dress_a_1", "dress_", "dress_"}, "basic_up basic_down ", 0},
        {"replacing does not", {"pant_a_1", "pant_c_1"}, "basic_up pant_c_1 ", 1},
        {"but for a skirt", {"pant_a_1", "pant_b_1"}, "basic_up basic_down pant_b_1 ", 1},
        {"without a place it only clears", {"hair_a_1", "hair_z_1"}, "basic_up basic_down ", 0},
    };
    for (const auto& [what, deeds, seen, progress] : CASES) {
        int steps = 0;
        Outfit outfit(XmlElement::Parse(OUTFIT_POSITIONS), [&](int change) { steps += change; });
        // The cast to void drops the result of Wear, as both branches of the conditional need the
        // same type.
        for (const std::string& deed : deeds)
            deed.ends_with("_") ? outfit.TakeOff(deed) : void(outfit.Wear(deed));
        std::string shown;
        for (const Outfit::Position& position : outfit.positions())
            if (position.isUnderwear() ? !position.isHidden : !position.item.empty())
                shown += (position.isUnderwear() ? position.name : position.item) + " ";
        EXPECT_EQ(shown, seen) << what;
        EXPECT_EQ(steps, progress) << what;
    }
}

}   // namespace
}   // namespace Brastel
