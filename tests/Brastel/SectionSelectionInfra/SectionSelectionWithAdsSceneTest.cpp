/*
 * Puts a scene with two promoted cards through whole visits and checks which app icons the cards
 * show, what a tap opens and where the store badge lies. Make builds the scene from XML, Visit
 * loads and shows it, and Leave takes it down again, so a test that shows cards calls them in that
 * order. Opened addresses go into a list in the fixture instead of to a browser. The app tapped
 * last must be remembered outside the scene object, because the tests look for it again after a
 * second Make.
 */
#include "../Finger.h"
#include "../GameInterface/SmallGame.h"

#include "Brastel/SectionSelectionInfra/Scenes/SectionSelectionWithAdsScene.h"
#include "Brastel/VarnokAppsInfo/VarnokApps.h"
#include "Platform/Services/Services.h"

#include <gmock/gmock.h>

#include <algorithm>
#include <set>

namespace Brastel {
namespace {

using Candidates = std::vector<SectionSelectionWithAdsScene::Candidate>;

class PromotedCards : public SectionSelectionWithAdsScene {
public:
    using SectionSelectionWithAdsScene::SectionSelectionWithAdsScene;
    // An unknown id gives a null section, so id has to be one that the XML in Make declares: a or
    // b.
    const Container& Card(const std::string& id) { return *sectionsInfo().Section(id)->sprite(); }
    // The texture's name tells which app a card shows. The cast is unchecked, so the child whose
    // name begins with varnok_ad has to be an Image.
    Ref<Texture> Icon(const std::string& id) {
        return static_cast<const Image&>(*Card(id).ChildByPrefix("varnok_ad")).texture();
    }

protected:
    std::string CurrentSceneName() const override { return "PromotedCards"; }
};

class PromotedCardsTest : public AppFixture {
protected:
    struct Browser : Links {
        explicit Browser(std::vector<std::string>& opened) : opened(opened) {}
        bool Open(const std::string& address) override {
            opened.push_back(address);
            return true;
        }
        std::vector<std::string>& opened;
    };
    PromotedCardsTest() { Services::instance().links = std::make_unique<Browser>(opened); }
    ~PromotedCardsTest() override { scene.reset(); }

    void Make(const Candidates& candidates, const std::string& attributes = "") {
        // The old scene is destroyed first; otherwise it would still be alive while the new one is
        // constructed.
        scene = nullptr;
        scene = std::make_unique<PromotedCards>(3, XmlElement::Parse("<cards_scene " + attributes + R"(>
            <spritesheets><spritesheet id="main" path="cards"/><spritesheet id="varnok_ads" path="apps"/></spritesheets>
            <click_sound file="sounds/click.mp3" volume="1"/>
            <grid height="0.5" starting_y="0.2" num_rows="1" num_cols="2" margin_percent="0.1"/>
            <app_sections name="card_selected"/>
            <varnok_ad_sections>
                <section id="a" name="card" spritesheet_id="main" width="200" height="200" scale="off">
                    <image name="varnok_ad" spritesheet_id="main" width="150" height="100" scale="off"/></section>
                <section id="b" name="card" spritesheet_id="main" width="200" height="200" scale="off">
                    <image name="varnok_ad" spritesheet_id="main" width="150" height="100" scale="off"/></section>
            </varnok_ad_sections></cards_scene>)"),
                                                game, gameInfo(), candidates);
    }
    // Returns a set, so two cards showing the same app give a size of 1. Loading ends in a
    // callback, hence the wait before objects and listeners are added.
    std::set<std::string> Visit() {
        bool isLoaded = false;
        scene->Load([&] { isLoaded = true; });
        RunUntil([&] { return isLoaded; });
        scene->AddSceneObjects();
        scene->AddEventsListners();
        return {scene->Icon("a")->name(), scene->Icon("b")->name()};
    }
    void Leave() {
        scene->RemoveEventsListners();
        scene->RemoveSceneObjects();
        scene->Unload(true);
    }

    const Candidates THREE{{1, "one"}, {2, "two"}, {3, "three"}};
    std::vector<std::string> opened;   // store pages
    SmallGame game{XmlElement::Parse("<game/>"), gameInfo()};
    // Declared after game, which is handed to it, so that members are destroyed in the right
    // order.
    std::unique_ptr<PromotedCards> scene;
};

TEST_F(PromotedCardsTest, CardsShowDifferentAppsAndATappedOneRests) {
    WriteAtlas("assets/global/cards", {"card", "varnok_ad"});
    WriteAtlas("assets/global/apps", {"one", "two", "three"});
    Make(THREE);
    Visit();
    const std::string tapped = scene->Icon("a")->name();
    Finger().Down(scene->Card("a").StageBounds().center()).Up();
    const auto app = std::ranges::find(THREE, tapped, &SectionSelectionWithAdsScene::Candidate::icon);
    EXPECT_EQ(opened, std::vector{VarnokApps::App(app->appId).AppAdLink(false)});
    Leave();
    // Two of three apps are shown. If the tapped one did not rest, a random choice would miss it
    // in one visit of three, but in all five only about once in 243.
    for (int visit = 0; visit < 5; ++visit) {
        const std::set<std::string> shown = Visit();
        EXPECT_EQ(shown.size(), 2u);
        EXPECT_FALSE(shown.contains(tapped));
        Leave();
    }
    Make(THREE);   // after a restart
    EXPECT_FALSE(Visit().contains(tapped));
}

TEST_F(PromotedCardsTest, AnIconSharesThePlaceWithTheBadgeOfTheStore) {
    WriteAtlas("assets/global/cards", {"card", "varnok_ad"});
    WriteAtlas("assets/global/apps", {"one", "two", "google_play_badge_en"});
    // The atlas holds only the English badge, so a German player must get that one.
    setting().SwitchLanguage("de");
    // With the icon's side as 1, icon and badge need 1 + 1.4 * 0.65 = 1.91, so the icon gets 100 /
    // 1.91 = 52.4 of the placeholder's 100. The badge ends at 1 + 1.4 * 0.85 = 2.19, which is
    // 114.7 below the placeholder's top.
    const struct {
        const char* attributes;
        double iconHeight, badgeBottom;   // shares of the placeholder's
    } CASES[] = {{"", 1 / 1.91, 2.19 / 1.91}, {R"(is_ad_image_scale_enabled="false")", 1, 1}};
    // The badge is twice as high as wide, and 0.7 of the icon's width: 1.4 high, of which 0.65 need room.
    for (const auto& [attributes, iconHeight, badgeBottom] : CASES) {
        SCOPED_TRACE(attributes);
        Make({{1, "one"}, {2, "two"}}, attributes);
        Visit();
        const Container& card = scene->Card("a");
        ASSERT_EQ(card.childCount(), 3) << "card, icon and badge";
        const Rectangle icon = card.ChildAt(1)->Bounds(&card);
        const Rectangle badge = card.ChildAt(2)->Bounds(&card);
        // The placeholder is 100 high and centred in a card of 200: (200 - 100) / 2 = 50.
        EXPECT_NEAR(icon.y, 50, 0.01);
        EXPECT_NEAR(icon.height, 100 * iconHeight, 0.01);
        EXPECT_NEAR(icon.center().x, 100, 0.01);
        EXPECT_NEAR(badge.center().x, 100, 0.01);
        EXPECT_NEAR(badge.y + badge.height, 50 + 100 * badgeBottom, 0.01);
        Leave();
    }
}

// The XML has two cards. In the second case one of two candidates is this app itself, which does
// not count, so one card would stay empty. The constructor throws, so nothing needs to be loaded.
TEST_F(PromotedCardsTest, MoreCardsThanAppsAreAFault) {
    EXPECT_THROW(Make({{1, "one"}}), std::invalid_argument);
    EXPECT_THROW(Make({{1, "one"}, {gameInfo().appID(), "own"}}), std::invalid_argument);
}

}   // namespace
}   // namespace Brastel
