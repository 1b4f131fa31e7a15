/*
 * Runs the popup that offers many apps and the banner that offers one against small pictures
 * written to files. The fixture hands the services its own Store, so a tap on an offer ends as an
 * address in a list that the test can read. The usual path is to write the pictures, load until
 * the callback or flag says so, show, tap and look at the stage, with time moving only through the
 * Run helpers.
 */
#include "../Finger.h"
#include "../Fixture.h"

#include "Brastel/VarnokAppsInfo/MoreAppsPopup.h"
#include "Brastel/VarnokAppsInfo/VarnokApps.h"
#include "Brastel/VarnokAppsInfo/VarnokBanner.h"
#include "Platform/Services/Services.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

class OffersTest : public AppFixture {
protected:
    struct Store : Links {
        // Notes the address before it reports the outcome, so a failed opening can be seen in the
        // list as well.
        bool Open(const std::string& address) override {
            pages.push_back(address);
            return isThere;
        }
        std::vector<std::string> pages;
        bool isThere = true;
    };
    OffersTest() { Services::instance().links.reset(store); }

    /// Icons for the first apps of the catalogue, none of which is among the important ones.
    void WriteIcons(std::uint32_t count) {
        // This extra name keeps the second atlas from being empty when count is 0.
        std::vector<std::string> icons{"nobody"};
        for (std::uint32_t id = 0; id < count; ++id)
            icons.push_back(VarnokApps::App(id).iconPath());
        WriteAtlas("assets/global/varnok_ads_popup/more_apps_1",
                   {"all_apps_pop_up_bg", "all_apps_pop_up_title", "exit"});
        WriteAtlas("assets/global/varnok_ads_popup/more_apps_2", icons);
    }
    void Load(MoreAppsPopup& popup, bool isStartScene = false) {
        popup.LoadCriticalAssets([&] { popup.LoadRemainingAssets(); }, isStartScene);
        RunUntil([&] { return popup.isLoadCompleted(); });
    }
    void WriteBanner(std::uint32_t id) {
        WritePicture("assets/global/" + VarnokApps::App(id).bannerPath1(), 10, 10);
        WritePicture("assets/global/" + VarnokApps::App(id).bannerPath2(), 20, 10);
    }
    void Enter(VarnokBanner& banner) {
        bool isLoaded = false;
        banner.Load([&] { isLoaded = true; });
        RunUntil([&] { return isLoaded; });
        banner.RemoveBanner();   // the scene before is left only now
        banner.AddBanner();
        banner.AddEventsListners();
    }
    DisplayObject* Find(const std::string& name) { return Find(name, stage()); }
    // Searches depth first and compares an object before its children, so of several objects with
    // one name the first on that path is found. Null means that none has it.
    static DisplayObject* Find(const std::string& name, DisplayObject& object) {
        if (object.name() == name)
            return &object;
        const auto* container = dynamic_cast<Container*>(&object);
        for (int i = 0; container && i < container->childCount(); ++i)
            if (DisplayObject* found = Find(name, *container->ChildAt(i)))
                return found;
        return nullptr;
    }
    // The casts are not checked: the banner must be on the stage, and its first child must be an
    // image.
    Ref<Texture> BannerPicture() {
        return static_cast<Image*>(static_cast<Container*>(Find("varnok_banner"))->ChildAt(0))->texture();
    }
    void Tap(const std::string& name) { Finger().Down(Find(name)->StageBounds().center()).Up(); }

    Store* store = new Store;   // the services own it
};

TEST_F(OffersTest, BackShowsThePopupTwiceAndAgainAfterPlayOrAnIcon) {
    WriteIcons(0);
    MoreAppsPopup popup(gameInfo(), false);
    EXPECT_FALSE(popup.ShowAd(true, true)) << "not loaded";
    Load(popup, true);
    const auto showsByBack = [&] {
        int count = 0;
        // The limit of 9 ends the loop if the popup never refuses; otherwise the first refused
        // ShowAd or RemoveAd ends it.
        while (count < 9 && popup.ShowAd(true, true) && popup.RemoveAd())
            ++count;
        return count;
    };
    EXPECT_EQ(showsByBack(), 2);
    popup.PlayButtonClicked();
    EXPECT_EQ(showsByBack(), 2);
    EXPECT_TRUE(popup.ShowAd(false, false, true) && popup.RemoveAd());
    EXPECT_EQ(showsByBack(), 2);
}

TEST_F(OffersTest, ATappedIconComesBackWhenTooFewRemain) {
    WriteIcons(12);
    MoreAppsPopup popup(gameInfo(), false);
    Load(popup);
    popup.ShowAd(false, false);
    Run(1);
    Tap("3");
    EXPECT_EQ(store->pages, std::vector{VarnokApps::App(3).AppAdLink(false)});
    EXPECT_TRUE(popup.isAdActive());
    popup.RemoveAd();
    popup.ShowAd(false, false);
    EXPECT_TRUE(Find("3")) << "apps without an icon do not count as remaining";
}

TEST_F(OffersTest, APopupThatIsLeftWhileItLoadsIsNotReady) {
    WriteIcons(3);
    MoreAppsPopup popup(gameInfo(), false);
    // The rounds leave after 0, 1/60, 2/60 and so on up to 29/60 of a second, so the unloading
    // falls into a different moment of the loading each time.
    for (int steps = 0; steps < 30; ++steps) {   // before it reads, while it does, and while textures are made
        popup.LoadCriticalAssets([&] { popup.LoadRemainingAssets(); }, true);
        Run(steps / 60.0);
        popup.Unload();
        // Gives callbacks that were still under way the time to arrive; they must not mark the
        // unloaded popup as complete.
        RunUntilIdle();
        EXPECT_FALSE(popup.isLoadCompleted()) << steps;
    }
    Load(popup);
    EXPECT_TRUE(popup.ShowAd(true, true));
}

TEST_F(OffersTest, APopupWithABrokenAtlasKeepsNobodyWaiting) {
    WriteIcons(3);
    WriteText("assets/global/varnok_ads_popup/more_apps_2.png", "no picture");
    MoreAppsPopup popup(gameInfo(), false);
    Load(popup);
    EXPECT_FALSE(popup.ShowAd(false, false, true));
}

TEST_F(OffersTest, TheBannerShowsItsPicturesByTurnsAndKeepsNoneAfterwards) {
    WriteBanner(VarnokApps::PET_CARE_ID);
    VarnokBanner banner(gameInfo());
    Enter(banner);
    Enter(banner);   // the same app in the next scene
    // A weak reference, because a strong one would itself keep the texture alive and spoil the
    // last check.
    const Weak<Texture> first = BannerPicture();
    std::string seen;
    // The quarter second puts the looks between the changes: they fall at 0.25, 0.75, 1.25 and so
    // on to 4.75 seconds. The second picture is seen at 0.75 and 4.25, the first at all the
    // others.
    Run(0.25);
    for (int i = 0; i < 10; ++i, Run(0.5))
        seen += BannerPicture().get() == first.get() ? '1' : '2';
    EXPECT_EQ(seen, "1211111121");
    EXPECT_NEAR(Find("varnok_banner")->height(), 210, 0.01);
    banner.RemoveBanner();
    EXPECT_FALSE(first.get());
}

TEST_F(OffersTest, APressOnTheBannerBringsTheNextAppAlsoWhenTheStoreFails) {
    WriteBanner(VarnokApps::PET_CARE_ID);
    WriteBanner(VarnokApps::CAKE_BAKERY_ID);
    VarnokBanner banner(gameInfo());
    Enter(banner);
    Tap("varnok_banner");
    RunUntilIdle();
    store->isThere = false;
    Tap("varnok_banner");
    // Either app may come first, hence the unordered comparison.
    EXPECT_THAT(store->pages,
                testing::UnorderedElementsAre(testing::HasSubstr("pet_care"), testing::HasSubstr("cake")));
    EXPECT_THAT(errors(), testing::Contains(testing::HasSubstr("VarnokBannerUrl")));
}

TEST_F(OffersTest, TheBannerNeverShowsOneAppAndLeadsToAnother) {
    WriteBanner(VarnokApps::PET_CARE_ID);
    WriteBanner(VarnokApps::CAKE_BAKERY_ID);
    VarnokBanner banner(gameInfo());
    Enter(banner);
    // The banner has already loaded one app, and which one is not fixed, so a picture of both is
    // spoilt. The next app then cannot be shown, and the banner must shrink to nothing instead of
    // keeping the old picture.
    for (const std::uint32_t id : {VarnokApps::PET_CARE_ID, VarnokApps::CAKE_BAKERY_ID})
        WriteText("assets/global/" + VarnokApps::App(id).bannerPath1(), "no picture");
    Tap("varnok_banner");
    Run(0.3);
    EXPECT_EQ(Find("varnok_banner")->height(), 0);
}

TEST_F(OffersTest, WithNoAppToOfferTheSceneLoadsWithoutABanner) {
    VarnokBanner banner(gameInfo());
    Enter(banner);
    EXPECT_FALSE(Find("varnok_banner"));
}

}   // namespace
}   // namespace Brastel
