/*
 * Loads skeleton figures one by one or in groups, and checks how they are shared, played and given
 * a voice. WriteFigure() writes the skeleton, the parts list and the picture that a figure is made
 * of, and a test then removes or spoils one of them to see what is lost. Callbacks made by Done()
 * raise doneCount, so the tests can tell a report that came once from one that came twice or not
 * at all.
 */
#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"

#include "tests/Brastel/Assets/SoundFixture.h"

#include <gmock/gmock.h>

#include <filesystem>

namespace Brastel {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

/// A flag of 20 × 10 that hangs to the left of its pole.
constexpr const char* SKELETON = R"({
    "default": "idle",
    "bones": [{"name": "pole", "x": 5}],
    "slots": [{"name": "flag", "bone": "pole", "part": "flag"}],
    "animations": {"idle": {"seconds": 1}, "waving": {"seconds": 2}}})";
// The joint is at 20, the right edge of the picture, and the pole stands at 5, so the flag reaches
// from -15 to 5 before its sprite is aligned.
constexpr const char* PARTS = R"({"flag": {"x": 0, "y": 0, "width": 20, "height": 10, "jointX": 20, "jointY": 5}})";

class SkeldaSpriteTest : public SoundFixture {
protected:
    void WriteFigure(const std::string& path) {
        WriteText("assets/global/" + path + "_skeleton.json", SKELETON);
        WriteText("assets/global/" + path + "_parts.json", PARTS);
        WritePicture("assets/global/" + path + "_parts.png", 20, 10);
    }
    void Load(SkeldaGroupLoader& group) {
        group.Load(Done());
        RunUntilIdle();
    }
};

TEST_F(SkeldaSpriteTest, OneBadFigureCostsThatFigureAlone) {
    WriteFigure("fish/1");
    WriteFigure("fish/2");
    WriteFigure("friends/bear");
    // Figure 2 gets a skeleton that cannot be parsed and figure 3 has no files at all, so there is
    // one failure of each kind. The bear names its own path instead of using the group's folder.
    WriteText("assets/global/fish/2_skeleton.json", "{");
    const auto xml = XmlElement::Parse(R"(<skelda_animations path="fish"><skelda_animation id="1"/>
        <skelda_animation id="2"/><skelda_animation id="3"/><skelda_animation id="bear" path="friends/bear"/>
        </skelda_animations>)");
    // Four figures are loaded one at a time, in uneven batches of three, and with more room than
    // there are figures. The end has to be reported once in each case.
    for (const int loadedAtOnce : {1, 3, 10}) {
        SkeldaGroupLoader group(xml);
        doneCount = 0;
        group.IterativeLoad(loadedAtOnce, Done());
        RunUntilIdle();
        EXPECT_EQ(doneCount, 1) << loadedAtOnce;
        EXPECT_TRUE(group.GetAnimation("1"));
        EXPECT_FALSE(group.GetAnimation("2"));
        EXPECT_FALSE(group.GetAnimation("3"));
        EXPECT_TRUE(group.GetAnimation("bear"));
        EXPECT_FALSE(group.GetAnimation("nobody"));
    }
    // Two bad figures in three loads make six errors. The lookups that found nothing, even for an
    // unknown id, added none.
    EXPECT_EQ(errors().size(), 2 * 3) << "each once in each load";

    EXPECT_THROW(SkeldaGroupLoader(XmlElement::Parse("<sk_animations><skelda_animation id='1'/></sk_animations>")),
                 std::invalid_argument);
}

TEST_F(SkeldaSpriteTest, GroupsOverOneElementShareWhatIsLoaded) {
    WriteFigure("frog/0");
    const auto xml =
        XmlElement::Parse(R"(<skelda_animations path="frog"><skelda_animation id="0"/></skelda_animations>)");
    auto first = std::make_unique<SkeldaGroupLoader>(xml);
    Load(*first);
    SkeldaGroupLoader second(xml);
    // The group that did the loading goes away, and the second, which never loaded anything
    // itself, can still give out the frog.
    first = nullptr;
    const Ref<SkeldaSprite> frog = second.GetAnimation("0");
    ASSERT_TRUE(frog);

    first = std::make_unique<SkeldaGroupLoader>(xml);
    // What is loaded belongs to the element and not to one group, so unloading through the second
    // empties the first too. A sprite handed out earlier can still be played.
    second.Unload();
    EXPECT_FALSE(first->GetAnimation("0"));
    EXPECT_TRUE(frog->PlayAnimation("waving")->isPlaying()) << "the one on the screen stays whole";
    Load(*first);
    EXPECT_TRUE(second.GetAnimation("0"));

    first->Unload();
    first->Load([] { FAIL() << "its owner has left"; });
    // Unloading before the loop has run cancels the load just begun, and its callback must not
    // come later.
    first->Unload();
    RunUntilIdle();
}

TEST_F(SkeldaSpriteTest, TheLastNewOneCanBeHadAgain) {
    WriteFigure("pets/sheep");
    const auto xml = XmlElement::Parse(R"(<skelda_animations path="pets"><pet id="sheep"/></skelda_animations>)");
    SkeldaGroupLoader pets(xml);
    Load(pets);

    Ref<SkeldaSprite> sheep = pets.GetAnimation("sheep", true, false);
    EXPECT_EQ(sheep->id(), "sheep");
    // With false as the second argument the lookup returns the sprite made last instead of a new
    // one. Once another has been made with true, that one takes its place.
    EXPECT_EQ(pets.GetAnimation("sheep", false, false), sheep) << "to put a hat on it";
    EXPECT_NE(pets.GetAnimation("sheep"), sheep);
    const Ref<SkeldaSprite> another = pets.GetAnimation("sheep", true, false);
    EXPECT_NE(another, sheep);
    EXPECT_EQ(pets.GetAnimation("sheep", false, false), another);
}

TEST_F(SkeldaSpriteTest, PlaysAsOftenAsItIsTold) {
    WriteFigure("flag");
    SkeldaLoader loader(XmlElement::Parse(R"(<animation path="flag"/>)"));
    loader.Load(Done());
    RunUntilIdle();
    const Ref<SkeldaSprite> flag = loader.Animation();
    // The picture would begin at -15 from the pole, yet the bounds start at 0, so the sprite has
    // shifted its content to its own corner.
    EXPECT_EQ(flag->Bounds(flag.get()), (Rectangle{0, 0, 20, 10})) << "from its top left corner, before it moves";
    EXPECT_EQ(flag->GetDisplay("flag")->name(), "flag");
    stage().AddChild(flag);
    // Set once for the whole table: the callback stays in place from one performance to the next
    // and comes once for each.
    flag->AnimationOnComplete(Done());

    const struct {
        const char* what;
        const char* name;
        int times;
        double speed;
        double seconds;
    } CASES[] = {{"once", "waving", 1, 1, 2},
                 {"three times, faster", "waving", 3, 4, 1.5},
                 {"the default one", "", 1, 1, 1},
                 {"an unknown one", "flying", 1, 1, 1}};
    for (const auto& [what, name, times, speed, seconds] : CASES) {
        doneCount = 0;
        const auto performance = flag->PlayAnimation(name, times, speed, true);
        EXPECT_DOUBLE_EQ(performance->totalSeconds(), seconds) << what;
        // Purging the animator must not cut the performance short. It still plays 0.1 s before its
        // computed end and has stopped 0.1 s after it.
        application().animator().Purge();
        Run(seconds - 0.1);
        EXPECT_TRUE(performance->isPlaying()) << what;
        Run(0.2);
        EXPECT_FALSE(performance->isPlaying()) << what;
        EXPECT_EQ(doneCount, 1) << what;
    }

    // Without a count the animation repeats endlessly. Asking for the same one again returns the
    // running performance, unless the last argument demands a fresh start.
    const auto waving = flag->PlayAnimation("waving");
    Run(10);
    EXPECT_TRUE(waving->isPlaying()) << "without end";
    EXPECT_EQ(flag->PlayAnimation("waving"), waving) << "it just goes on";
    EXPECT_NE(flag->PlayAnimation("waving", SkeldaSprite::ENDLESS, 1, true), waving) << "from the start";
    flag->StopAnimation();
    EXPECT_TRUE(flag->PlayAnimation("waving")->isPlaying()) << "after a stop it moves again";
}

TEST_F(SkeldaSpriteTest, TakesItsPartsFromASharedAtlasAndHasAVoice) {
    WriteFigure("guide");
    WriteSound("assets/global/hello.mp3");
    // Without a picture of its own, the figure can get its parts from the shared atlas alone.
    std::filesystem::remove(folder.PathOf("assets/global/guide_parts.png"));
    SkeldaLoader loader(XmlElement::Parse(
        R"(<animation path="guide" parts_in_atlas="guide"><sound file="hello.mp3" volume="0.5"/></animation>)"));
    loader.Load(Done());
    RunUntilIdle();
    EXPECT_EQ(doneCount, 1);
    EXPECT_FALSE(loader.Animation()) << "no atlas yet";

    const auto atlas = [](const std::string& name) {
        return Create<TextureAtlas>(
            Texture::FromBitmap(*Create<Bitmap>(30, 10)),
            XmlElement::Parse("<atlas><picture name='" + name + "' x='10' y='0' width='20' height='10'/></atlas>"));
    };
    loader.SharedAtlas(atlas("somebody"));
    EXPECT_FALSE(loader.Animation());
    // The single error comes from the atlas that lacks the figure's picture. Asking before there
    // was an atlas at all gave nothing and reported nothing.
    EXPECT_THAT(errors(), ElementsAre(HasSubstr("guide")));
    loader.SharedAtlas(atlas("guide"));
    const Ref<SkeldaSprite> guide = loader.Animation();
    ASSERT_TRUE(guide);
    guide->PlaySound();
    // Volume 0.5 is heard as 50.
    EXPECT_THAT(Heard(), ElementsAre(50));
}

}   // namespace
}   // namespace Brastel
