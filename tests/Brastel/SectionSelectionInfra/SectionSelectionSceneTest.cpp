/*
 * Taps and swipes through a scene of cards laid out in pages, both as the first scene of a running
 * game and, for the panel and the page dots, as a scene built by hand. The fixture starts the game
 * and waits until it rests, so each test begins on the first page with the cards in place. The
 * tests then check which card was chosen, which page is open and where the cards lie on the stage.
 */
#include "../Finger.h"
#include "../GameInterface/SmallGame.h"

#include "Brastel/IconsControls/IconBaseControl.h"
#include "Brastel/SectionSelectionInfra/Scenes/SectionSelectionScene.h"

namespace Brastel {
namespace {

/// Five cards, two on a page.
XmlElement CardsXml(const std::string& atlas) {
    // One row of two columns puts the cards on three pages: 1 and 2 on index 0, 3 and 4 on index
    // 1, and 5 alone on index 2.
    XmlElement xml = XmlElement::Parse(R"(<cards_scene>
        <spritesheets><spritesheet id="main"/></spritesheets>
        <click_sound file="sounds/click.mp3" volume="1"/>
        <grid height="0.5" starting_y="0.2" num_rows="1" num_cols="2" margin_percent="0.1"/>
        <icons_control>
            <generic_icon_control control_unique_name="next_page" name="next" spritesheet_id="main"
                x="600" y="1100" width="100" height="100"/>
        </icons_control>
        <app_sections name="card_selected"/></cards_scene>)");
    // The priority equals the id, which gives the cards a definite order for the tests to rely on.
    for (const char* card : {"1", "2", "3", "4", "5"})
        xml.Child("app_sections")
            .Append("section")
            .Set("id", card)
            .Set("priority", card)
            .Set("name", "card")
            .Set("spritesheet_id", "main")
            .Set("width", 200)
            .Set("height", 200);
    xml.Child("spritesheets").Child("spritesheet").Set("path", atlas);
    return xml;
}

/// The names of all pictures of pages that are shown.
std::string PagePicture(const Container& in) {
    // Goes through the containers depth first and joins the names without a gap, so two page
    // pictures at once would give something like "page_1page_2" and fail a comparison.
    std::string names;
    for (const Ref<DisplayObject>& child : in.children())
        if (const auto container = As<Container>(child))
            names += PagePicture(*container);
        else if (const auto image = As<Image>(child);
                 image && image->texture() && image->texture()->name().starts_with("page_"))
            names += image->texture()->name();
    return names;
}

/// The cards, and a scene that follows.
class SelectionGame : public SmallGame {
public:
    using SmallGame::SmallGame;

    // The using declarations open inherited members to the tests.
    class Cards : public SectionSelectionScene {
    public:
        using SectionSelectionScene::currentPageIndex;
        using SectionSelectionScene::SectionSelectionScene;
        using SectionSelectionScene::sectionsGrid_;
        // The centre is measured on the stage, so it moves when a page turns and has to be asked
        // for again afterwards.
        Point Card(const std::string& id) { return sectionsInfo().Section(id)->sprite()->StageBounds().center(); }

    protected:
        std::string CurrentSceneName() const override { return "Cards"; }
    };
    // The cast holds because Instantiate_Scene makes a Cards for id 0.
    Cards& cards() { return static_cast<Cards&>(*Scenes().at(0)); }

protected:
    std::unique_ptr<Scene> Instantiate_Scene(const XmlElement& dataXml, std::uint32_t id) override {
        if (id != 0)
            return SmallGame::Instantiate_Scene(dataXml, id);
        return std::make_unique<Cards>(id, CardsXml("cards"), *this, gameInfo());
    }
};

class SectionSelectionSceneTest : public AppFixture {
protected:
    SectionSelectionSceneTest() {
        // The game is a member and already built at this point, but it is started only below, so
        // the atlas is in place before anything asks for it.
        WriteAtlas("assets/global/cards", {"card", "next"});
        game.Start();
        RunUntil([&] { return game.IsGameReady(); });
        game.ActivateStartScene();
        RunUntilIdle();
    }
    void WaitForSwitch() {
        RunUntil([&] { return !game.isSwitchPending(); });
    }
    void Tap(Point place) { Finger().Down(place).Up(); }
    Point Arrow() { return game.cards().GetControl("next_page")->Place()->center(); }
    bool IsArrowShown() { return game.cards().GetControl("next_page")->icon()->visible(); }

    SelectionGame game{XmlElement::Parse("<game/>"), gameInfo()};
};

TEST_F(SectionSelectionSceneTest, OfTwoFingersTheFirstChooses) {
    const Point second = game.cards().Card("2");
    const Point first = game.cards().Card("1");
    Finger(1).Down(second);
    Finger(2).Down(first);
    // Both fingers are lifted before the next step, the one that came down first also going up
    // first. Its card "2" must win and the other finger must change nothing.
    application().TouchEnded(1, second);
    application().TouchEnded(2, first);
    application().Step();
    WaitForSwitch();
    EXPECT_EQ(gameInfo().challengeId, "2");
    EXPECT_EQ(gameInfo().gameState, GameInfo::RANDOM_GAME);
    EXPECT_EQ(game.currentSceneId(), 1u);
}

TEST_F(SectionSelectionSceneTest, ThePageStaysOpenBetweenVisits) {
    Finger().Drag({800, 800}, {{-300, 0}});
    Run(1);
    EXPECT_EQ(game.cards().currentPageIndex(), 1u);
    Tap(game.cards().Card("3"));
    WaitForSwitch();
    EXPECT_EQ(gameInfo().challengeId, "3");

    game.LoadPreviousScene();
    WaitForSwitch();
    EXPECT_EQ(game.cards().currentPageIndex(), 1u);
    // The index alone would not show that the grid has been moved to the page, so the card's place
    // is checked too.
    EXPECT_TRUE((Rectangle{0, 0, STAGE_WIDTH, STAGE_HEIGHT}).Contains(game.cards().Card("3")));
}

TEST_F(SectionSelectionSceneTest, AnArrowTurnsPagesAsFarAsThereAreAny) {
    // Two taps lead from index 0 to 2, the last page. The second comes while the page is still
    // turning, so the index has to advance with the tap and not with the end of the movement.
    for (int taps = 1; taps <= 2; ++taps) {
        EXPECT_TRUE(IsArrowShown());
        Tap(Arrow());   // faster than the page turns
    }
    EXPECT_EQ(game.cards().currentPageIndex(), 2u);
    EXPECT_FALSE(IsArrowShown());
    // Gives the grid time to come to rest before the card's place is measured.
    Run(2);
    EXPECT_TRUE((Rectangle{0, 0, STAGE_WIDTH, STAGE_HEIGHT}).Contains(game.cards().Card("5")));
}

TEST_F(SectionSelectionSceneTest, APanelLiesUnderTheCardsAndOnlyItTakesSwipes) {
    WritePicture("assets/global/panel.png", 30, 30);
    WriteAtlas("assets/global/numbered", {"card", "page_1", "page_2", "page_3"});
    XmlElement xml = CardsXml("numbered");
    xml.Child("grid").Set("bg", "panel.png").Set("is_full_touch_screen_disabled", "true");
    xml.Append("page_dots").Set("spritesheet_id", "main").Set("name", "page_").Set("start_page_index", 1);
    xml.Child("page_dots").Set("x", 300).Set("y", 1000).Set("width", 160).Set("height", 40);
    // The game's own cards leave first. Otherwise they would hear the swipes as well, and the
    // panel would not be the lowest child of the stage.
    game.cards().RemoveEventsListners();
    game.cards().RemoveSceneObjects();

    SelectionGame::Cards cards(SmallGame::EMPTY, xml, game, gameInfo());
    bool isLoaded = false;
    // The atlases are asked for only once the scene itself has loaded, and the test waits for
    // both.
    cards.Load([&] { cards.LoadAtlasesAsync([&] { isLoaded = true; }); });
    RunUntil([&] { return isLoaded; });
    cards.AddSceneObjects();
    cards.AddEventsListners();
    const DisplayObject& panel = *stage().ChildAt(0);
    EXPECT_TRUE(panel.visible());
    EXPECT_TRUE(panel.StageBounds().Contains(cards.Card("1")) && panel.StageBounds().Contains(cards.Card("2")));
    EXPECT_EQ(PagePicture(stage()), "page_1");

    // The swipe outside the panel comes first and must leave page 1 open. The same swipe on the
    // panel then turns to page 2, which shows that the movement itself was long enough.
    for (const auto& [row, page] : {std::pair{100.0, "page_1"}, {800.0, "page_2"}}) {
        Finger().Drag({800, row}, {{-300, 0}});
        Run(1);
        EXPECT_EQ(PagePicture(stage()), page) << row;
    }
    // This scene is local and goes before the game does, so it has to stop listening and leave the
    // stage before it is destroyed.
    cards.RemoveEventsListners();
    cards.RemoveSceneObjects();
    cards.Unload(true);
}

}   // namespace
}   // namespace Brastel
