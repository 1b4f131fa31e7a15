/*
 * Checks how often an ad is due: the frequency taken from the stored values and from plays and
 * launches, then the counter and the play time that trigger an ad.
 */
#include "Brastel/Wrappers/AdvertiseSetting.h"

#include "tests/Brastel/Phone.h"

#include <gtest/gtest.h>

using namespace Brastel;

TEST(AdvertiseSetting, TheFrequencyFollowsFromEarlierRuns) {
    const struct {
        const char* what;
        std::uint32_t storedFrequency, storedCounter, plays, launches;   // 0: nothing is stored
        std::uint32_t frequency, counter;
    } CASES[] = {
        {"first start", 0, 0, 0, 1, 3, 0},           {"nothing played", 3, 2, 0, 5, 3, 1},
        {"much played", 2, 1, 9, 2, 3, 1},           {"little played", 2, 1, 1, 9, 2, 0},
        {"spoilt store", 0xFFFFFFFF, 7, 4, 3, 3, 1},
    };
    for (const auto& each : CASES) {
        Phone phone;
        const Ref<KeyValueStore> store = KeyValueStore::Open("AdvertiseSetting");
        if (each.storedFrequency != 0) {
            store->Set("advertiseFreq", each.storedFrequency);
            store->Set("advertiseCounter", each.storedCounter);
        }
        EXPECT_EQ(AdvertiseSetting(each.plays, each.launches).advertiseFreq(), each.frequency) << each.what;
        EXPECT_EQ(store->Get("advertiseCounter").AsUnsigned(), each.counter) << each.what;
    }
}

TEST(AdvertiseSetting, AnAdIsDueEveryThirdTimeOrAfterAMinuteAndAHalfOfPlay) {
    Phone phone;
    AdvertiseSetting capping(0, 1);
    std::string run;
    const auto play = [&](double seconds) {
        phone.Run(seconds);
        run += capping.UpdateAdvertiseCounter() ? '!' : '.';
    };
    for (int opportunity = 0; opportunity < 7; ++opportunity)
        play(1);
    EXPECT_EQ(run, "..!..!.");

    run.clear();
    // One second from the last opportunity and these 91 make 92, which is over 90, so the ad comes
    // before the third time.
    play(91);   // the second since the last one
    play(80);
    // Suspended time must not count. Played time is 80 + 5 = 85 at the next opportunity, so no ad
    // is due; with the pause it would be 145.
    capping.Suspend();
    phone.Run(60);
    capping.Resume();
    play(5);
    play(6);
    EXPECT_EQ(run, "!..!");
}
