#include "ColoringApp/Scenes/ShareScene.h"

#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "tests/Brastel/Controls/CoinsFixture.h"
#include "tests/Brastel/Finger.h"

#include <gmock/gmock.h>

namespace ColoringApp {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;

/// Keeps what is sent, and is closed when the test says so.
class Envelope : public ShareSheet {
public:
    struct Letter {
        std::string text;
        Ref<Bitmap> picture;
        std::string target;
        std::function<void(bool)> onDone;
    };
    explicit Envelope(Letter& letter) : letter_(letter) {}
    bool isSupported() const override { return true; }
    void Share(const std::string& text, Ref<Bitmap> picture, const std::string&, const std::string& target,
               std::function<void(bool)> onDone) override {
        letter_ = {text, std::move(picture), target, std::move(onDone)};
    }

private:
    Letter& letter_;
};

/// The built-in layout with ten frames, on the stage of a tall phone. The game has no other scenes, and says so when it
/// is asked to go back.
class ShareSceneTest : public CoinsFixture {
protected:
    ShareSceneTest() {
        std::vector<std::string> pictures{"sentence_1",      "left_btn",      "right_btn",  "share_facebook",
                                          "share_instagram", "share_whatsup", "share_other"};
        for (const std::string number : {"01", "02", "03", "04", "05", "06", "07", "08", "09", "10"}) {
            pictures.push_back("s_frm_" + number);
            for (const char* piece : {"_up", "_lt", "_rt", "_dn"})
                pictures.push_back("frm_" + number + piece);
        }
        WriteAtlas("assets/global/share", pictures);
    }
    ~ShareSceneTest() override { scene.reset(); }

    void Enter(const std::string& attributes = "", const std::vector<std::string>& services = {}) {
        InstallStandIns(services);
        Services::instance().share = std::make_unique<Envelope>(letter);
        const auto picture = Texture::FromBitmap(*Create<Bitmap>(30, 30, 0xFF00FF00));
        gameInfo().globals().Set(ColoringGlobalVariables::SHARED_IMAGE, Create<Image>(picture));
        scene = std::make_unique<ShareScene>(
            5,
            XmlElement::Parse("<share_scene " + attributes +
                              "><spritesheets><spritesheet id='main' path='share'/></spritesheets></share_scene>"),
            *game, gameInfo());
        bool isLoaded = false;
        scene->Load([&] { isLoaded = true; });
        RunUntil([&] { return isLoaded; });
        scene->LoadAtlasesAsync([&] { isLoaded = false; });
        RunUntil([&] { return !isLoaded; });
        scene->AddSceneObjects();
        stage().AddChild(counter);
        scene->AddEventsListners();
        Run(1);
    }
    DisplayObject* Find(const std::string& name, Container& container) {
        for (const Ref<DisplayObject>& child : container.children()) {
            if (child->name() == name)
                return child.get();
            if (auto* const inner = dynamic_cast<Container*>(child.get()))
                if (DisplayObject* const found = Find(name, *inner))
                    return found;
        }
        return nullptr;
    }
    DisplayObject& Find(const std::string& name) { return *Find(name, stage()); }
    void Tap(const std::string& name) { Finger().Down(Find(name).StageBounds().center()).Up(); }
    std::vector<std::string> Events() {
        std::vector<std::string> names;
        for (const ReportedEvent& event : ReportedEvents())
            names.push_back(event.name);
        return names;
    }
    bool HasGoneBack() { return errors() == std::vector<std::string>{"SwitchSceneError: SceneId: 0"}; }

    std::unique_ptr<ShareScene> scene;
    Envelope::Letter letter;
};

TEST_F(ShareSceneTest, ThereIsAButtonForEachAppThatIsThereAndOneForAllOthers) {
    const struct {
        std::vector<std::string> installed;
        std::vector<std::string> row;
    } CASES[] = {
        {{}, {"share_other"}},
        {{"app-installed=com.whatsapp"}, {"share_whatsup", "share_other"}},
        {{"app-installed=com.whatsapp", "app-installed=com.facebook.katana", "app-installed=com.instagram.android"},
         {"share_facebook", "share_instagram", "share_whatsup", "share_other"}},
    };
    for (const auto& [installed, row] : CASES) {
        Enter("", installed);
        double left = 0;
        const double gap = Find(row.front()).x();
        for (const std::string& name : row) {
            const DisplayObject& button = Find(name);
            EXPECT_TRUE(button.visible()) << name;
            EXPECT_NEAR(button.x() - left, gap, 0.01) << name;
            left = button.x() + button.width();
        }
        EXPECT_NEAR(STAGE_WIDTH - left, gap, 0.01);
        scene->RemoveSceneObjects();
        scene->Unload(true);
    }
}

TEST_F(ShareSceneTest, TheChosenFrameGoesAlongAndTheCaptionDoesNot) {
    Enter();
    EXPECT_EQ(Find("left_btn").alpha(), 0.5);
    Tap("left_btn");
    for (int taps = 0; taps < 12; ++taps)
        Tap("right_btn");
    EXPECT_EQ(Find("right_btn").alpha(), 0.5);
    EXPECT_EQ(Find("left_btn").alpha(), 1);
    EXPECT_EQ(static_cast<Image&>(Find("frame_top")).texture(), scene->AtlasTextureFromName("main", "frm_10_up"));

    Tap("share_other");
    ASSERT_TRUE(letter.picture);
    const double pixels = STAGE_WIDTH / 768;
    EXPECT_NEAR(letter.picture->width(), 552.8 * pixels, 1);
    EXPECT_NEAR(letter.picture->height(), (862 + 60.48 - 372.4) * pixels, 1);
    const Point middle{letter.picture->width() / 2.0, letter.picture->height() / 2.0};
    EXPECT_EQ(letter.picture->Pixel(int(middle.x), int(middle.y)), 0xFF00FF00) << "the child's picture";
    EXPECT_EQ(letter.text.find("Look what I painted! Get the app here: "), 0u);
}

TEST_F(ShareSceneTest, SendingIsRewardedWhenItTookItsTime) {
    const struct {
        const char* reward;
        double seconds;
        std::uint32_t coins;
        const char* event;   // the last one
    } CASES[] = {
        {"reward_amount='25'", 5, 100, "share_canceled"},
        {"", 13, 100, "pic_shared"},
        {"reward_amount='25'", 13, 125, "share_completed"},
    };
    for (const auto& [reward, seconds, coins, event] : CASES) {
        SCOPED_TRACE(event);
        Enter(reward);
        Tap("share_other");
        SetNow(NowMs() + seconds * 1000);
        letter.onDone(true);
        Run(0.2);
        EXPECT_EQ(counter->Value(), coins);
        EXPECT_EQ(Events().back(), event);
        Run(10);
        EXPECT_EQ(HasGoneBack(), coins > 100);
        scene->RemoveSceneObjects();
        scene->Unload(true);
    }
}

TEST_F(ShareSceneTest, AShareThatEndsAfterTheSceneWasLeftChangesNothing) {
    Enter("reward_amount='25'");
    Tap("share_other");
    scene->RemoveSceneObjects();
    scene->Unload(true);
    SetNow(NowMs() + 13000);
    letter.onDone(true);
    Run(10);
    EXPECT_EQ(counter->Value(), 100u);
    EXPECT_THAT(errors(), IsEmpty());
}

}   // namespace
}   // namespace ColoringApp
