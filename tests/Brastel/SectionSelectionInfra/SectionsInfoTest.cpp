/*
 * Reads descriptions of cards and grids from short XML strings and checks what becomes of them:
 * the order of the cards, how each is entered, the message for a faulty description and the place
 * of a picture inside its card. Most tests only parse. The one about picture sizes also loads a
 * scene, because sprites can be made only once their textures are there.
 */
#include "../GameInterface/SmallGame.h"

#include "Brastel/SectionSelectionInfra/Infra/EntryType.h"
#include "Brastel/SectionSelectionInfra/Infra/SectionsGridInfo.h"
#include "Brastel/SectionSelectionInfra/Infra/SectionsInfo.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::HasSubstr;

class SectionsInfoTest : public AppFixture {
protected:
    // Adds the root element, so a case needs to spell out only its groups of sections.
    SectionsInfo Read(const std::string& sections) {
        return {XmlElement::Parse("<gallery>" + sections + "</gallery>"), gameInfo(), nullptr};
    }
    // Joins the ids by place; with ids of one letter the whole order can be compared as one
    // string.
    static std::string Order(const SectionsInfo& sections) {
        std::string ids;
        for (std::uint32_t place = 0; place < sections.numSections(); ++place)
            ids += sections.SectionByIndex(place).id();
        return ids;
    }
};

TEST_F(SectionsInfoTest, CardsAreOrderedByPriorityAndTheLastOfEqualOnesComesFirst) {
    // A lower priority comes first, and among equals the one declared last. In the third case A
    // and B have no priority and land behind C with its 5, B before A. In the fourth the
    // advertised card counts as declared after the app's own, so V leads.
    const struct {
        const char* sections;
        const char* order;
    } CASES[] = {
        {R"(<app_sections><section id="A" priority="2"/><section id="B" priority="1"/></app_sections>)", "BA"},
        {R"(<app_sections><section id="A" priority="1"/><section id="B" priority="1"/><section id="C" priority="1"/>
            </app_sections>)",
         "CBA"},
        {R"(<app_sections><section id="A"/><section id="B"/><section id="C" priority="5"/></app_sections>)", "CBA"},
        {R"(<app_sections><section id="A" priority="1"/></app_sections>
            <varnok_ad_sections><section id="V" priority="1"/></varnok_ad_sections>)",
         "VA"},
    };
    for (const auto& [sections, order] : CASES)
        EXPECT_EQ(Order(Read(sections)), order) << sections;
}

TEST_F(SectionsInfoTest, OtherAppsMayHaveToWaitForTheSecondStart) {
    // V is held back until the app has been started again. From then on it takes a place among the
    // cards, but OrderedSections still lists only the app's own.
    const std::string cards = R"(<app_sections><section id="A"/></app_sections>
        <varnok_ad_sections is_enabled_on_installation="false"><section id="V"/></varnok_ad_sections>)";
    EXPECT_EQ(Order(Read(cards)), "A");
    StartContext();
    EXPECT_EQ(Order(Read(cards)), "VA");
    EXPECT_EQ(Read(cards).OrderedSections(), std::vector<std::string>{"A"});
}

TEST_F(SectionsInfoTest, FaultsAreNamed) {
    const struct {
        const char* sections;
        const char* message;
    } CASES[] = {
        {"", "Missing app sections description!!"},
        {R"(<app_sections><section id="A"/></app_sections><varnok_ad_sections><section id="A"/></varnok_ad_sections>)",
         "The section id should be unique!!!"},
        {R"(<app_sections><section id="A" file="x"/></app_sections>)", "challenge file mode is no longer supported!!"},
        {R"(<app_sections><section id="A" is_locked="true"/></app_sections>)",
         "lock functionality is no longer supported!!!"},
        {R"(<app_sections><section id="A"><image name="x"/></section></app_sections>)", "unsupported flow!!!"},
    };
    // A description that is accepted reaches ADD_FAILURE. An exception of another type is not
    // caught here and fails the test as well.
    for (const auto& [sections, message] : CASES)
        try {
            Read(sections);
            ADD_FAILURE() << sections;
        } catch (const std::invalid_argument& fault) {
            EXPECT_THAT(fault.what(), HasSubstr(message));
        }
}

TEST_F(SectionsInfoTest, ACardKnowsHowItIsEntered) {
    const SectionsInfo sections = Read(R"(<app_sections>
        <section id="paid" entry_type="VIDEO_COST" cost="20" cost_info="spritesheet=main;texture=badge_2"/>
        <section id="odd" entry_type="gift" cost_info="texture=badge_2"/>
        <section id="dash" entry_type="ad" cost_info="spritesheet=my-atlas;texture=badge_2"/>
        <section id="free" cost_info="spritesheet=main;texture=badge_2"/></app_sections>)");
    // A badge needs a known entry type as well as a usable cost_info: gift is unknown and falls
    // back to NONE, and the free card has no type, so its complete cost_info is ignored. The card
    // dash keeps its type AD but gets no badge from a sheet name with a hyphen.
    const struct {
        const char* id;
        std::uint32_t type;
        const char* badge;
    } CASES[] = {{"paid", EntryType::VIDEO_COST, "main badge_2"},
                 {"odd", EntryType::NONE, ""},
                 {"dash", EntryType::AD, ""},
                 {"free", EntryType::NONE, ""}};
    for (const auto& [id, type, badge] : CASES) {
        const SectionInfo& section = *sections.Section(id);
        EXPECT_EQ(section.entryType(), type) << id;
        const std::optional<SectionInfo::Badge> info = section.CostInfo();
        EXPECT_EQ(info ? info->spritesheet + " " + info->texture : "", badge) << id;
    }
    // An unknown id gives null instead of an exception, so callers have to check.
    EXPECT_EQ(sections.Section("nobody"), nullptr);
}

TEST_F(SectionsInfoTest, AnImageWithoutASizeFillsMostOfItsCard) {
    WritePicture("assets/global/cards.png", 100, 100);
    WriteText("assets/global/cards.xml",
              R"(<atlas><picture name="sun" x="0" y="0" width="100" height="100"/></atlas>)");
    const XmlElement xml = XmlElement::Parse(R"(<gallery>
        <spritesheets><spritesheet id="main" path="cards"/></spritesheets>
        <app_sections><section id="A" name="sun" spritesheet_id="main" width="200" height="300" scale="off">
            <image name="sun" spritesheet_id="main"/></section></app_sections></gallery>)");
    SmallGame game(XmlElement::Parse("<game/>"), gameInfo());
    NotedScene scene(1, xml, game, game.notes);
    bool isLoaded = false;
    scene.Load([&] { isLoaded = true; });
    // The callback writes to a local variable, and the sprites below need the loaded textures.
    RunUntil([&] { return isLoaded; });

    // Made once, outside the loop, so that the second visit meets whatever the first one left
    // behind.
    SectionsInfo sections(xml, gameInfo(), nullptr);
    for (int visit = 1; visit <= 2; ++visit) {
        const auto cards = sections.InitSectionsSprites(scene);
        const auto& card = static_cast<const Container&>(*cards->at(0));
        ASSERT_EQ(card.childCount(), 2) << "visit " << visit;
        // The square picture takes 0.9 of the card's width, 200 * 0.9 = 180, and is centred: (200
        // - 180) / 2 = 10 and (300 - 180) / 2 = 60. The scale of 3 set after the first visit must
        // not change this on the second.
        EXPECT_EQ(card.ChildAt(1)->Bounds(&card), (Rectangle{10, 60, 180, 180}));
        cards->at(0)->SetScale(3);   // as a grid does
    }
}

TEST_F(SectionsInfoTest, GridsReadTheirLayout) {
    const XmlElement xml =
        XmlElement::Parse(R"(<grid height="0.5" starting_y="0.1" num_rows="3" num_cols="2" margin_percent="0.1"/>)");
    // Three rows of two columns make 6 places.
    EXPECT_EQ(SectionsGridInfo(xml, gameInfo()).gridSize(), 6u);
    EXPECT_EQ(SectionsGridInfo(xml, gameInfo()).bgAssetIndex(), NONE);
    // Each change is made to a copy, so both cases start from the valid description and differ
    // from it in one attribute.
    EXPECT_THROW(SectionsGridInfo(xml.Copy().Set("free_limit", 3), gameInfo()), std::invalid_argument);
    EXPECT_THROW(SectionsGridInfo(xml.Copy().Set("num_rows", 0.0), gameInfo()), std::invalid_argument);
}

}   // namespace
}   // namespace Brastel
