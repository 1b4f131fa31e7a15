#include "Platform/Device/KeyValueStore.h"

#include "Platform/Core/Errors.h"
#include "Platform/Device/Application.h"
#include "Platform/Device/StoreFlushes.h"
#include "Platform/Media/Loading.h"
#include "tests/DyingDisk.h"
#include "tests/Platform/TemporaryFolder.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <chrono>
#include <thread>

namespace Platform {
namespace {

class StoreTest : public testing::Test {
protected:
    StoreTest() {
        SetErrorHandler([this](const UncaughtError& error) { reports_.push_back(error.message); });
    }
    ~StoreTest() override {
        KeyValueStore::CloseAll();
        SetErrorHandler({});
    }
    static DeviceFacts FactsIn(const std::string& folder) {
        DeviceFacts facts;
        facts.storageFolder = folder;
        return facts;
    }

    const TemporaryFolder storage_;
    Application app_{FactsIn(storage_.PathOf("")), 768, 1280};
    std::vector<std::string> reports_;
};

TEST_F(StoreTest, AKillLosesOnlyWhatWasNotFlushed) {
    for (const char* name : {"AppSetting", "animals_cat/2", "..", "Ä ö"}) {
        Ref<KeyValueStore> store = KeyValueStore::Open(name);
        store->Set("coins", 4294967295.0);
        store->Set("nothing", nullptr);
        store->Edit("cells").items().push_back(3);
        KeyValueStore::Open(name)->Flush();   // somebody else's flush writes everything
        store->Edit("cells").items().push_back(4);
        store = nullptr;
        EXPECT_EQ(KeyValueStore::Open(name)->Get("cells").items().size(), 2u) << "still known, held or not";

        KeyValueStore::CloseAll();
        store = KeyValueStore::Open(name);
        EXPECT_EQ(store->Get("coins").AsUnsigned(), 4294967295u) << name;
        EXPECT_TRUE(store->Has("nothing"));
        EXPECT_FALSE(store->Has("anything"));
        EXPECT_EQ(store->Get("cells"), Value::List({3}));
    }
    EXPECT_THAT(reports_, testing::IsEmpty());
}

TEST_F(StoreTest, WhoEditsAValueInPlaceMayGoOnAfterAFlush) {
    Value& cells = KeyValueStore::Open("flower")->Edit("cells");
    KeyValueStore::FlushAll();
    cells.items().push_back(7);
    KeyValueStore::FlushAll();
    KeyValueStore::CloseAll();
    EXPECT_EQ(KeyValueStore::Open("flower")->Get("cells"), Value::List({7}));
}

TEST_F(StoreTest, AWorkerWritesWithoutUndoingALaterFlush) {
    const auto cellsAfterAKill = [] {
        while (Workers::instance().pendingCount() > 0)
            Workers::instance().DeliverFinished();
        KeyValueStore::CloseAll();
        return KeyValueStore::Open("flower")->Get("cells").AsInteger();
    };
    KeyValueStore::Open("flower")->Set("cells", 1);
    KeyValueStore::Open("flower")->FlushSoon();
    EXPECT_EQ(cellsAfterAKill(), 1);
    const Ref<KeyValueStore> store = KeyValueStore::Open("flower");
    for (int cells = 2; cells < 50; ++cells) {
        store->Set("cells", cells);
        store->FlushSoon();
    }
    store->Set("cells", 50);
    store->Flush();
    EXPECT_EQ(cellsAfterAKill(), 50);
    EXPECT_THAT(reports_, testing::IsEmpty());
}

TEST_F(StoreTest, AMomentLaterTheDiskHasEveryStoreInItsOwnFile) {
    const Ref<KeyValueStore> coins = KeyValueStore::Open("coins");
    const Ref<KeyValueStore> bought = KeyValueStore::Open("bought");
    coins->Set("value", 90);
    bought->Set("bear", true);
    KeyValueStore::FlushTogether({coins, bought});
    const auto isSettled = [this] {
        return storage_.Files("stores") == std::vector<std::string>{"bought.json", "coins.json"} &&
               FilesNotOnDisk(storage_.PathOf("")).empty();
    };
    for (int tenths = 0; tenths < 70 && !isSettled(); ++tenths)
        std::this_thread::sleep_for(std::chrono::milliseconds(100));
    EXPECT_TRUE(isSettled());
    EXPECT_EQ(storage_.ReadText("stores/coins.json"), R"({"value":90})");
    EXPECT_EQ(storage_.ReadText("stores/bought.json"), R"({"bear":true})");
}

TEST_F(StoreTest, AfterAPowerCutNothingIsBoughtWithoutItsPrice) {
    storage_.WriteText("stores/coins.json", R"({"value":100})");
    storage_.WriteText("stores/000000001.flush",
                       R"({"stores/bought.json":{"bear":true},"stores/coins.json":{"value":90}})");
    storage_.WriteText("stores/000000002.flush", "");   // with a frog; the disk did not have it yet
    for (int start = 0; start < 2; ++start) {
        EXPECT_EQ(KeyValueStore::Open("coins")->Get("value").AsInteger(), 90);
        EXPECT_TRUE(KeyValueStore::Open("bought")->Get("bear").AsFlag());
        KeyValueStore::CloseAll();
        StoreFlushes(storage_).Settle();
        EXPECT_THAT(storage_.Files("stores"), testing::ElementsAre("bought.json", "coins.json"));
    }
    EXPECT_THAT(reports_, testing::IsEmpty());
}

TEST_F(StoreTest, ADiskThatRefusesAfterAPowerCutCostsNothing) {
    storage_.WriteText("stores/000000001.flush", R"({"stores/coins.json":{"value":90}})");
    storage_.WriteText("stores/000000002.flush", "");
    storage_.WriteText("stores/coins.json/in_the_way", "");
    EXPECT_ANY_THROW(StoreFlushes(storage_).Settle());
    storage_.Delete("stores/coins.json/in_the_way");
    EXPECT_EQ(KeyValueStore::Open("coins")->Get("value").AsInteger(), 90);
}

TEST_F(StoreTest, EachFlushKnowsWhatIsStillOnItsWay) {
    const auto flushes = std::make_shared<StoreFlushes>(storage_);
    flushes->Add({{"stores/coins.json", R"({"value":90})"}, {"stores/bought.json", R"({"bear":true})"}});
    flushes->Add({{"stores/coins.json", R"({"value":95})"}});
    flushes->Close();
    flushes->Add({{"stores/coins.json", R"({"value":1})"}});   // by a worker that was too slow
    const std::vector<std::string> names = storage_.Files("stores");
    ASSERT_EQ(names.size(), 2u);
    storage_.WriteText("stores/" + names.front(), "");   // the disk took the second one first
    EXPECT_EQ(KeyValueStore::Open("coins")->Get("value").AsInteger(), 95);
    EXPECT_TRUE(KeyValueStore::Open("bought")->Get("bear").AsFlag());
}

TEST_F(StoreTest, AnUnreadableFileIsSetAsideAndReported) {
    int count = 0;
    for (const char* broken : {"{\"coins\": 1", "", "[1, 2]"}) {
        storage_.WriteText("stores/AppSetting.json", broken);
        const Ref<KeyValueStore> store = KeyValueStore::Open("AppSetting");
        EXPECT_TRUE(store->values().empty());
        store->Set("coins", 5);
        store->Flush();
        ++count;
        EXPECT_EQ(storage_.ReadText("stores/AppSetting.unreadable-" + std::to_string(count)), broken);
        ASSERT_EQ(reports_.size(), std::size_t(count));
        EXPECT_THAT(reports_.back(), testing::HasSubstr("AppSetting"));
        KeyValueStore::CloseAll();
        EXPECT_EQ(KeyValueStore::Open("AppSetting")->Get("coins").AsInteger(), 5);
        KeyValueStore::CloseAll();
        StoreFlushes(storage_).Settle();
    }
}

}   // namespace
}   // namespace Platform
