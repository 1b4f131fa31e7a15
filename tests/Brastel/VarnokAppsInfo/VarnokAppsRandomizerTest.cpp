/*
 * Checks how the app to advertise is drawn by weight, how the weights outlive a restart, and which
 * apps and links a device gets. A test starts a Phone with the facts of a device, builds a chooser
 * on the store named "Test", and compares the chooser's weights with those that Stored reads back.
 * The phone has to be started before a chooser is made, and Start clears the catalogue first
 * because it depends on the device.
 */
#include "Brastel/VarnokAppsInfo/VarnokAppsRandomizer.h"

#include "../Phone.h"
#include "Brastel/VarnokAppsInfo/AppPriority.h"
#include "Brastel/VarnokAppsInfo/AppsWeights.h"
#include "sondri/SondriLib.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <set>
#include <stdexcept>

namespace Brastel {
namespace {

using Id = VarnokApps;
using Weights = VarnokAppsRandomizer::Weights;
using Editions = VarnokAppInfo::Editions;

constexpr std::uint32_t DOG = 1, CAT = 2, OWL = 3;

// Gives the listed apps their weight and all others 0, which means never chosen. The ids index the
// vector unchecked and must be below NUM_APPS; if an id is listed twice, the later weight counts.
Weights Only(const std::vector<std::pair<std::uint32_t, std::uint32_t>>& apps) {
    Weights weights(Id::NUM_APPS, 0);
    for (const auto& [id, weight] : apps)
        weights[id] = weight;
    return weights;
}

/// The catalogue as this phone sees it.
class PromotionTest : public testing::Test {
protected:
    void SetUp() override { Start({}); }
    void TearDown() override { Forget(); }
    static void Forget() {
        Id::Dispose();
        if (Services::instance().installedApps)
            sondri::SondriLib::instance().dispose();
    }
    void Start(const DeviceFacts& facts, const std::vector<std::string>& faults = {}) {
        Forget();
        // The old phone goes before the new one is built. Assignment alone would construct the
        // second while the first still exists.
        phone.reset();
        phone = std::make_unique<Phone>(facts, faults);
    }
    VarnokAppsRandomizer Chooser(const Weights& weights, std::uint32_t ownApp = Id::INVALID_APP_ID) {
        return {ownApp, "Test", weights};
    }
    static Value Stored(std::uint32_t id) { return KeyValueStore::Open("Test")->Get("weights").items().at(id); }

    std::unique_ptr<Phone> phone;
};

TEST_F(PromotionTest, AnAppIsChosenAsOftenAsItsWeightSays) {
    const Weights weights = Only({{DOG, 100}, {CAT, 300}, {97, 1}});
    // The weights lie end to end: 0 to 99 belongs to DOG, 100 to 399 to CAT and 400 to app 97. The
    // cases are the borders of these ranges.
    const std::pair<std::uint64_t, std::uint32_t> CASES[] = {{0, DOG}, {99, DOG}, {100, CAT}, {399, CAT}, {400, 97}};
    for (const auto& [number, app] : CASES)
        EXPECT_EQ(VarnokAppsRandomizer::AppAt(number, weights), app) << number;

    VarnokAppsRandomizer chooser = Chooser(weights);
    int cats = 0;
    for (int draw = 0; draw < 4000; ++draw)
        cats += chooser.RandomApp() == CAT;
    // CAT has 300 of 401 parts, so about 2993 of 4000 draws are expected. The standard deviation
    // is near 27, which makes a chance failure at a distance of 200 practically impossible.
    EXPECT_NEAR(cats, 3000, 200);
}

TEST_F(PromotionTest, ATappedAppComesAgainWhenAllOthersHadTheirTurn) {
    const Weights weights = Only({{DOG, 100}, {CAT, 300}, {OWL, 5}});
    {
        VarnokAppsRandomizer chooser = Chooser(weights);
        chooser.ReduceCurrWeight(DOG);
        chooser.DisableApp(OWL);
    }
    phone->Restart();
    VarnokAppsRandomizer chooser = Chooser(Only({{DOG, 100}, {CAT, 50}}));
    EXPECT_EQ(chooser.CurrAppWeight(CAT), 300u) << "what is stored counts until all begin anew";
    EXPECT_EQ(chooser.RandomApp(), CAT);
    chooser.ReduceCurrWeight(CAT);
    EXPECT_EQ(chooser.numActiveApps(), 0u);
    // With no active app left, this draw first takes over the weights given to the constructor:
    // DOG 100 and CAT 50. OWL has none there and stays out, hence two active apps.
    chooser.RandomApp();
    EXPECT_EQ(chooser.numActiveApps(), 2u);
    EXPECT_EQ(Stored(CAT), Value(50));

    // Disabled apps do not return when the weights begin anew, so nothing is left to draw.
    chooser.DisableApps({DOG, CAT});
    EXPECT_THROW(chooser.RandomApp(), std::runtime_error);
}

TEST_F(PromotionTest, ChoosingForDisplayUsesNothingUp) {
    VarnokAppsRandomizer chooser = Chooser(Only({{DOG, 100}, {CAT, 300}, {OWL, 5}}));
    chooser.SaveCurrAppsWeight();
    std::set<std::uint32_t> shown;
    for (int card = 0; card < 2; ++card) {
        const std::uint32_t app = chooser.RandomApp();
        shown.insert(app);
        // Takes the drawn app out of the running, so the second card must show another one.
        chooser.ReduceCurrWeight(app);
    }
    chooser.DisableApp(OWL);
    EXPECT_EQ(shown.size(), 2u);
    // Whichever two apps were drawn, the store still holds the full weight, because reductions
    // between saving and restoring are not written to it.
    EXPECT_EQ(Stored(DOG), Value(100)) << "a kill now would lose it";
    chooser.RestoreCurrAppsWeight();
    EXPECT_EQ(chooser.CurrAppWeight(DOG), 100u);
    EXPECT_EQ(chooser.CurrAppWeight(CAT), 300u);
    // Disabling is meant to last: it survives the restoring and does reach the store.
    EXPECT_EQ(chooser.CurrAppWeight(OWL), 0u);
    EXPECT_EQ(Stored(OWL), Value(0));
}

TEST_F(PromotionTest, AStoreOfAnotherCatalogueIsNotUsed) {
    // The first two cases have a wrong or empty version, the last two the right version but too
    // few weights. The stored weight 7 would show up in place of 100 if such a store were used.
    const std::pair<Value, std::size_t> CASES[] = {{61, 98}, {nullptr, 98}, {62, 97}, {62, 0}};
    for (const auto& [version, length] : CASES) {
        const Ref<KeyValueStore> store = KeyValueStore::Open("Test");
        store->Clear();
        store->Set("version", version);
        store->Set("weights", Value::List(Value::Items(length, Value(7))));
        store->Set("old", true);
        const VarnokAppsRandomizer chooser = Chooser(Only({{DOG, 100}}));
        EXPECT_EQ(chooser.CurrAppWeight(DOG), 100u) << length;
        phone->Restart();
        EXPECT_EQ(KeyValueStore::Open("Test")->Get("version"), Value(62));
        // The key "old" shows that the store is emptied and not just overwritten.
        EXPECT_FALSE(KeyValueStore::Open("Test")->Has("old"));
        EXPECT_EQ(Stored(DOG), Value(100));
    }
    // Weights handed in must cover the whole catalogue; app 97 exists, so 97 entries are one too
    // few.
    EXPECT_THROW(Chooser(Weights(97, 1)), std::invalid_argument);
}

TEST_F(PromotionTest, SomeAppsNeverCome) {
    const DeviceFacts android;
    DeviceFacts brazil, spanishMenus, brazilOnIos = FactsOf("ios"), ios = FactsOf("ios");
    brazil.preferredLanguages = brazilOnIos.preferredLanguages = {"pt-BR"};
    spanishMenus.systemLanguage = "es";
    const struct {
        const char* what;
        DeviceFacts facts;
        std::string fault;
        std::uint32_t app;
        bool comes;
    } CASES[] = {
        {"an ordinary one", android, "", Id::CAR_RACE_ID, true},
        {"this app itself", android, "", Id::DROVANA_ID, false},
        {"installed", android, "app-installed=com.example.car_race.full", Id::CAR_RACE_ID, false},
        {"another edition", android, "app-installed=com.example.coloring_animals.pro", Id::COLORING_ANIMALS_ID, false},
        {"not sold here", ios, "", Id::GARDEN_MAZE_ID, false},
        {"only to buy", android, "", Id::BEDTIME_ID, true},
        {"only to buy, where few do", brazil, "", Id::BEDTIME_ID, false},
        {"the same by the menus", spanishMenus, "", Id::BEDTIME_ID, false},
        {"the same on iOS", brazilOnIos, "", Id::BEDTIME_ID, true},
    };
    for (const auto& [what, facts, fault, app, comes] : CASES) {
        Start(facts, fault.empty() ? std::vector<std::string>{} : std::vector{fault});
        // Every app starts with weight 1, so a 0 can only come from the rules that leave an app
        // out.
        EXPECT_EQ(Chooser(Weights(Id::NUM_APPS, 1), Id::DROVANA_ID).CurrAppWeight(app), comes ? 1u : 0u) << what;
    }
}

TEST_F(PromotionTest, LinksLeadToAnEditionThatIsSold) {
    // Outside ads mode the paid edition goes first unless the app prefers the free one; in ads
    // mode the free one does. If just one edition exists, both links lead to it.
    const Editions BOTH{"free", "paid", ""}, NONE;
    const struct {
        const char* device;
        Editions android;
        std::uint32_t attributes;
        std::string link, linkInAdsMode;   // the ends of them
    } CASES[] = {
        {"android", BOTH, 0, "paid", "free"},
        {"android", BOTH, VarnokAppInfo::APP_ATTRIBUTE_PREFER_FREE_APP, "free", "free"},
        {"android", {"", "paid", ""}, 0, "paid", "paid"},
        {"android", {"free", "", ""}, 0, "free", "free"},
        {"ios", BOTH, 0, "", ""},
    };
    for (const auto& [device, android, attributes, link, linkInAdsMode] : CASES) {
        Start(FactsOf(device));
        const VarnokAppInfo app("APP", android, NONE, {}, 0, attributes);
        // An app without an edition for the device has an empty link, without even the base
        // address. That is the iOS case, since NONE is passed for that platform.
        const std::string store = app.isAvailable() ? VarnokAppInfo::ANDRIOD_APP_BASE_ADDR : "";
        EXPECT_EQ(app.AppAdLink(false), store + link);
        EXPECT_EQ(app.AppAdLink(true), store + linkInAdsMode);
    }
    // Has to come before the service is taken away: Forget disposes of SondriLib only while
    // installedApps is set.
    Forget();
    Services::instance().installedApps = nullptr;
    EXPECT_FALSE(VarnokAppInfo("APP", BOTH, NONE, {}).isInstalled());
}

TEST_F(PromotionTest, DefaultWeightsFollowFamilyCategoryAndPlatform) {
    const auto count = [](const Weights& weights, std::uint32_t weight) { return std::ranges::count(weights, weight); };
    EXPECT_EQ(AppPriority::VeryHighPrioApps().size(), 18u);
    const Weights weights = AppsWeights::VarnokAppsWeights(Id::DROVANA_ID, VarnokAppInfo::APP_COLORING_CATEGORY);
    const std::pair<std::uint32_t, std::uint32_t> CASES[] = {{Id::COLORING_CARS_ID, 2000},   // first everywhere
                                                             {Id::JIGSAW_CARS_ID, 500},      // of our own family
                                                             {Id::JIGSAW_FRUITS_ID, 20},
                                                             {Id::BEDTIME_ID, 5},
                                                             {Id::LEARN_CLOCK_ID, 100}};
    for (const auto& [id, weight] : CASES)
        EXPECT_EQ(weights[id], weight) << id;
    EXPECT_EQ(count(weights, 2000), 18);
    // Without a category the same app has 100, where the colouring category above gave it 20. For
    // an app of its own family it rises to 500.
    EXPECT_EQ(AppsWeights::VarnokAppsWeights(Id::DROVANA_ID)[Id::JIGSAW_FRUITS_ID], 100u);
    EXPECT_EQ(AppsWeights::VarnokAppsWeights(Id::MEMORY_FRUITS_ID)[Id::JIGSAW_FRUITS_ID], 500u);
    Start(FactsOf("ios"));
    EXPECT_EQ(count(AppsWeights::VarnokAppsWeights(Id::DROVANA_ID), 2000), 10);
}

}   // namespace
}   // namespace Brastel
