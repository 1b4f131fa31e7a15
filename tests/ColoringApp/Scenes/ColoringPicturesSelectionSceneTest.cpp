#include "Brastel/GameInterface/GameUtils.h"
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "ColoringApp/SceneInfra/GeneralUtils.h"
#include "ColoringApp/Scenes/ColoringPicturesSelectionScene.h"
#include "tests/Brastel/Finger.h"
#include "tests/Brastel/GameInterface/SmallGame.h"

namespace ColoringApp {
namespace {

/// Pictures on pages of two; their card has the line art, and in its place the icon when they are painted.
class GalleryTest : public AppFixture {
protected:
    GalleryTest() {
        WriteSound("assets/global/sounds/click.mp3");
        WriteAtlas("assets/global/cards", {"card", "pic_1", "pic_2", "pic_3", "pic_4", "pic_5", "puzzle_btn",
                                           "free_drawing_btn", "delete_image"});
    }
    ~GalleryTest() override { scene.reset(); }

    void Paint(int picture) {
        const SavedPictureFiles files(picture - 1, false);
        for (const std::string& file : {files.icon, files.painting, files.colorMap})
            WritePicture("storage/assets/global/" + file, 8, 8);
    }
    bool IsPainted(int picture) { return GeneralUtils::HasFile(SavedPictureFiles(picture - 1, false).painting); }

    void Enter(const std::string& updateVersion = "", const std::string& more = "") {
        XmlElement xml = XmlElement::Parse(R"(<image_selection_scene>
            <spritesheets><spritesheet id="bg" path="cards"/></spritesheets>
            <click_sound file="sounds/click.mp3" volume="1"/>
            <grid height="0.5" starting_y="0.2" num_rows="1" num_cols="2" margin_percent="0.1"/>
            <app_sections name="picture_selected"/>)" +
                                           more + "</image_selection_scene>");
        for (const std::string picture : {"1", "2", "3", "4", "5"}) {
            XmlElement section = xml.Child("app_sections").Append("section");
            section.Set("id", picture).Set("priority", picture).Set("name", "card").Set("spritesheet_id", "bg");
            section.Set("width", 200).Set("height", 200);
            if (!updateVersion.empty())
                section.Set("update_version", updateVersion);
            section.Append("image").Set("name", "pic_" + picture).Set("spritesheet_id", "bg");
        }
        scene = std::make_unique<ColoringPicturesSelectionScene>(4, xml, game, gameInfo());
        bool isLoaded = false;
        scene->Load([&] { isLoaded = true; });
        RunUntil([&] { return isLoaded; });
        scene->AddSceneObjects();
        scene->AddEventsListners();
    }
    Container& Card(int picture) {
        DisplayObject* found = nullptr;
        const std::function<void(Container&)> search = [&](Container& container) {
            for (const Ref<DisplayObject>& child : container.children())
                if (auto* const inner = dynamic_cast<Container*>(child.get()))
                    inner->name() == std::to_string(picture) ? void(found = inner) : search(*inner);
        };
        search(stage());
        return static_cast<Container&>(*found);
    }
    bool ShowsPainting(int picture) { return !Card(picture).ChildByName("pic_" + std::to_string(picture))->visible(); }

    SmallGame game{XmlElement::Parse("<game/>"), gameInfo()};
    std::unique_ptr<ColoringPicturesSelectionScene> scene;
};

TEST_F(GalleryTest, PaintedPicturesShowTheirColoursTheOpenPageFirst) {
    Paint(2);
    Paint(3);
    Enter();
    EXPECT_FALSE(ShowsPainting(1));
    EXPECT_TRUE(ShowsPainting(2));
    EXPECT_FALSE(ShowsPainting(3));
    RunUntilIdle();
    EXPECT_TRUE(ShowsPainting(3));
    const DisplayObject& lineArt = *Card(3).ChildByName("pic_3");
    const DisplayObject& icon = *Card(3).ChildAt(2);
    EXPECT_EQ(icon.position(), lineArt.position());
    EXPECT_DOUBLE_EQ(icon.width(), lineArt.height());
    EXPECT_DOUBLE_EQ(icon.height(), lineArt.height());
}

TEST_F(GalleryTest, PaintingsOfPicturesThatHaveChangedGo) {
    const struct {
        const char* lastVersion;   // that the gallery was open in
        const char* changedIn;
        bool isKept;
    } CASES[] = {
        {"1.3.8", "", true},     {"1.3.8", "2.0", false}, {"2.0", "1.3.8", true},
        {"1.10.0", "1.9", true}, {"", "1.0", false},      {"", "", true},
    };
    for (const auto& [lastVersion, changedIn, isKept] : CASES) {
        SCOPED_TRACE(std::string(lastVersion) + " " + changedIn);
        KeyValueStore& settings = setting().appSettingObject();
        settings.Remove(ColoringPicturesSelectionScene::VERSION_SETTING_STRING);
        if (*lastVersion)
            settings.Set(ColoringPicturesSelectionScene::VERSION_SETTING_STRING, lastVersion);
        Paint(1);
        Enter(changedIn);
        EXPECT_EQ(IsPainted(1), isKept);
        EXPECT_EQ(ShowsPainting(1), isKept);
        scene->RemoveSceneObjects();
        scene->Unload(true);
    }
}

TEST_F(GalleryTest, AnIconThatCannotBeReadLeavesTheLineArt) {
    std::vector<std::string> icons;
    for (const int picture : {1, 4}) {   // on the page that opens, and on the next one
        Paint(picture);
        icons.push_back(SavedPictureFiles(picture - 1, false).icon);
        WriteText("storage/assets/global/" + icons.back(), "no picture");
    }
    Paint(5);
    Enter();
    Finger().Drag({600, 500}, {{-200, 0}, {-200, 0}});
    RunUntilIdle();
    EXPECT_FALSE(ShowsPainting(1));
    EXPECT_FALSE(ShowsPainting(4));
    EXPECT_TRUE(ShowsPainting(5)) << "the others come all the same";
    EXPECT_EQ(errors(), icons);
}

TEST_F(GalleryTest, TheModeOfTheCanvasDecidesWhichGalleryOpens) {
    for (const bool isFree : {true, false}) {
        ColoringGlobalVariables::SetFreeDrawingMode(gameInfo().globals(), isFree);
        Enter();
        EXPECT_EQ(Card(1).parent()->parent()->visible(), !isFree);
        scene->RemoveSceneObjects();
        scene->Unload(true);
    }
}

TEST_F(GalleryTest, TheArrowsTurnTheChildsOwnPagesToo) {
    for (const std::uint32_t page : {0, 1})   // with the new page they need two
        WritePicture("storage/assets/global/" + SavedPictureFiles(page, true).icon, 8, 8);
    ColoringGlobalVariables::SetFreeDrawingMode(gameInfo().globals(), true);
    const auto arrow = [](const std::string& name, const std::string& x) {
        return "<generic_icon_control control_unique_name='" + name + "' spritesheet_id='bg' name='delete_image' x='" +
               x + "' y='1100' width='100' height='100'/>";
    };
    Enter("", "<icons_control>" + arrow("previous_page", "0") + arrow("next_page", "600") + "</icons_control>");
    const Point previous{50 * gameInfo().scaleX(), 1150 * gameInfo().scaleY()};
    const Point next{650 * gameInfo().scaleX(), previous.y};
    const auto isShown = [this](Point place) {
        const DisplayObject* const hit = stage().HitTest(place);
        return hit && dynamic_cast<const Image*>(hit);
    };
    for (const Point tapped : {next, previous}) {
        EXPECT_EQ(isShown(previous), tapped == previous);
        EXPECT_EQ(isShown(next), tapped == next);
        Finger().Down(tapped).Up();
        RunUntilIdle();
    }
    EXPECT_TRUE(isShown(next));
}

}   // namespace
}   // namespace ColoringApp
