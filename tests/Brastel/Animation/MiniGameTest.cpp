/*
 * Runs a small game, Meadow, through the life of a MiniGame: its files load, a Visit is built and
 * started, and ending it must release whatever the visit made. The game object outlives its visits
 * and keeps the counters, while each visit has its own steps, sounds and animators. Tests enter
 * either from the menu or as a bonus above a host, and then disturb the visit with pauses, trips
 * to the background, missing files and exceptions. Errors, faults, stage children and playing
 * sounds show what was left behind.
 */
#include "Brastel/Animation/MiniGame/MiniGame.h"

#include "Brastel/Animation/ParticleAnimator.h"
#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/Controls/ExitDialog.h"
#include "Platform/Core/Random.h"
#include "Platform/Display/ParticleSystem.h"
#include "Platform/Display/Quad.h"
#include "tests/Games/GameFixture.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

/// A game with a little of everything, whose visit does what the test tells it.
class Meadow : public MiniGame {
public:
    // The assets are only declared here and handed back as references, which stay the same while
    // their files come and go with the visits.
    explicit Meadow(const XmlElement& xml)
        : MiniGame("meadow", xml.Unsigned("bits", ANIMATION_HAS_OWN_BACKGROUND)),
          atlas(assets().AddAtlas("meadow")),
          sky(assets().AddPicture("sky.png")),
          beep(assets().AddSound("beep.mp3", 0.5)),
          figures(assets().AddFigures(xml.Child("figures"))),
          sparkle(assets().AddParticles("sparkle")),
          secondLevel(assets().AddGroup()),
          secondAtlas(secondLevel.AddAtlas("second")) {
        assets().AddSharedSounds("cheers");
    }

    // One stay in the game. The constructor and destructor keep visitCount, so a test can tell
    // whether the object is still alive after End has been called.
    struct Play : Visit {
        explicit Play(Meadow& game) : Visit(game), game(game) {
            ++game.visitCount;
            AddBackground(game.sky.texture());
            AddBackButton(game.atlas.Get("back"));
            // Comes last so that the test's hook finds the background and back button in place. It
            // is still before Start, so no step has been counted.
            game.onFirstScreen(*this);
        }
        ~Play() override { --game.visitCount; }
        void Start() override {
            EachStep([this] { ++steps; });
        }
        void Stop() override { ++game.stopCount; }
        Meadow& game;
        int steps = 0;
    };
    // Needs a visit in progress, since the pointer is followed unchecked. The cast holds because
    // NewVisit makes nothing but Play. Ask again after each Enter, as the reference dies with its
    // visit.
    Play& play() const { return static_cast<Play&>(*visit()); }

    GameAtlas& atlas;
    IAsset& sky;
    SoundId beep;   // 216 ms
    SkeldaGroupLoader& figures;
    ParticleLoader& sparkle;
    // Must stay declared before secondAtlas, which is initialised from it.
    GameAssets& secondLevel;
    GameAtlas& secondAtlas;
    // Set it before a visit is made; it is read in the constructor of Play, so a running visit
    // does not notice a change.
    std::function<void(Play&)> onFirstScreen = [](Play&) {};
    int visitCount = 0;
    int stopCount = 0;

private:
    std::unique_ptr<Visit> NewVisit() override { return std::make_unique<Play>(*this); }
};

class MiniGameTest : public GameFixture {
protected:
    MiniGameTest() {
        WriteAtlas("assets/global/meadow", {"back", "bee_1", "bee_2"});
        WriteAtlas("assets/global/second", {"snail"});
        WritePicture("assets/global/sky.png", 8, 8);
        WriteSound("assets/global/beep.mp3");
        WritePicture("assets/global/sparkle.png", 8, 8);
        WriteText("assets/global/sparkle.prt", "<particles rate='100'/>");
        WriteText("assets/global/bear_skeleton.json", R"({"default": "idle", "bones": [{"name": "body"}],
            "slots": [{"name": "body", "bone": "body", "part": "body"}], "animations": {"idle": {"seconds": 1}}})");
        WriteText("assets/global/bear_parts.json", R"({"body": {"x": 0, "y": 0, "width": 8, "height": 8}})");
        WritePicture("assets/global/bear_parts.png", 8, 8);
    }
    static std::string Element(const std::string& attributes = "") {
        return "<animation_activity id='meadow' " + attributes +
               "><figures><figure id='bear' path='bear'/></figures></animation_activity>";
    }
    Meadow& PlayMeadow() { return Play<Meadow>(Element()); }
    // Starts the game as a bonus instead of from the menu. The entry goes into gameUtils before
    // the app starts, and hostsOwn is on the stage before the bonus begins, so it counts as
    // something the game found there. The end of the bonus adds to ends.
    Meadow& PlayAsBonus(const std::string& attributes = "") {
        gameUtils += "<animation_activities>" + Element(attributes) + "</animation_activities>";
        StartApp({{"meadow", Make<Meadow>}}, Element());
        stage().AddChild(hostsOwn);
        GameUtils::instance()->PlayBonus([this] { ++ends; });
        RunUntilIdle();
        return static_cast<Meadow&>(*GameUtils::instance()->FeedbackAnimationActivities()->Activity("meadow"));
    }
    static int BeepCount() { return SoundDevice::instance().playingCount() - 1; }   // all but the music

    const Ref<Quad> hostsOwn = Create<Quad>(10, 10);
    int ends = 0;
    const Callback countEnd = [this] { ++ends; };
};

TEST_F(MiniGameTest, NothingIsLeftOfAVisitThatEndsInsideItsOwnCallback) {
    Meadow& game = PlayAsBonus();
    Meadow::Play& play = game.play();
    // Weak references, so that the test itself does not keep the textures alive that must be gone
    // at the end.
    const Weak<Texture> picture = game.atlas.Atlas()->texture(), sky = game.sky.texture();
    // Added while a game with its own background is running, so it is cleared away with the visit,
    // unlike hostsOwn, which was there before.
    stage().AddChild(Create<Quad>(10, 10));
    play.sounds().Loop(game.beep);
    play.sounds().Play(game.beep, [] { FAIL() << "a sound has ended"; });
    play.After(0.1, [&] {
        play.End();
        // A second End in the same callback must not report the end or call Stop again.
        play.End();
        EXPECT_EQ(game.visitCount, 1) << "it is whole until the step is over";
        // A sound started after End, but before the visit is destroyed, must not play on without
        // an owner.
        play.sounds().Loop(game.beep);
    });
    // Due in the same step as the callback that ends the visit, but after it, so it must be
    // dropped even though its time has come.
    play.animator().DelayCall([] { FAIL() << "in the same step"; }, 0.1);
    play.popupAnimator().DelayCall([] { FAIL() << "later"; }, 0.2);
    const Callback late = play.Bind([] { FAIL() << "from outside"; });
    Run(1);
    // The bound callback outlives the visit and turns into a call that does nothing.
    late();

    EXPECT_EQ(ends, 1);
    EXPECT_EQ(game.stopCount, 1);
    EXPECT_EQ(game.visitCount, 0);
    EXPECT_THAT(stage().children(), ElementsAre(hostsOwn));
    EXPECT_EQ(BeepCount(), 0);
    EXPECT_FALSE(picture || sky);
}

TEST_F(MiniGameTest, AGameAboveItsHostLeavesWhatTheHostAddsMeanwhile) {
    Meadow& game = PlayAsBonus("bits='0'");
    const auto fish = Create<Quad>(10, 10);
    stage().AddChild(fish);
    game.play().End();
    // With bits 0 the game has no background of its own, and the fish added during the visit
    // stays, where the default bits would have it removed.
    EXPECT_THAT(stage().children(), ElementsAre(hostsOwn, fish));
}

TEST_F(MiniGameTest, EverythingStandsStillWhileTheChildIsAsked) {
    Meadow& game = PlayMeadow();
    Meadow::Play& play = game.play();
    const Ref<Clip> own = play.NewClip(game.atlas.Frames("bee_"), 2);
    const Ref<SkeldaSprite> bear = play.NewFigure(game.figures, "bear");
    for (const Ref<DisplayObject>& object : std::vector<Ref<DisplayObject>>{own, bear}) {
        // Neither may catch the tap meant for the back button below.
        object->SetTouchable(false);
        play.screen().AddChild(object);
    }
    const auto waving = bear->PlayAnimation("idle", 1, 2);
    play.sounds().Play(game.beep, countEnd);
    const auto sparkle = ParticleAnimator::GenerateParticle("sparkle");
    sparkle->Animate(*bear, 10);

    Tap("back_button");
    const auto sparkCount = sparkle->ParticleSystem()->particleCount();
    const int steps = play.steps;
    // Each of these would show a change if it ran on: the clip changes its image after 0.5 s, the
    // beep ends after 0.216 s and the waving is over within 0.6 s. Coming back from the background
    // must not lift the pause either.
    Run(0.6);
    LeaveAndReturn();
    Run(0.1);
    EXPECT_EQ(play.steps, steps);
    EXPECT_EQ(own->currentFrame(), 0);
    EXPECT_EQ(sparkle->ParticleSystem()->particleCount(), sparkCount);
    EXPECT_TRUE(waving->isPlaying());
    EXPECT_EQ(ends, 0);
    play.sounds().Play(game.beep, countEnd);
    Run(0.3);
    EXPECT_EQ(ends, 1) << "a sound of the pause itself";

    PressBack();
    EXPECT_FALSE(ExitDialog::IsActive());
    Run(0.6);
    // 0.6 s at 60 steps a second gives 36. The clip passes its 0.5 s mark only now, and the beep
    // from before the pause ends as the second call.
    EXPECT_EQ(play.steps, steps + 36);
    EXPECT_EQ(own->currentFrame(), 1);
    EXPECT_GT(sparkle->ParticleSystem()->particleCount(), sparkCount);
    EXPECT_FALSE(waving->isPlaying());
    EXPECT_EQ(ends, 2);

    PressBack();
    RunUntilIdle();
    Tap("ok");
    RunUntilInMenu();
    Enter();
    Run(0.5);
    EXPECT_NEAR(game.play().steps, 30, 1) << "the next visit begins anew";
}

TEST_F(MiniGameTest, AFirstScreenMayBeginInAPause) {
    Meadow& game = PlayMeadow();
    game.play().End();
    RunUntilInMenu();
    // The first visit has to end before the hook is set, because only a new visit calls it.
    game.onFirstScreen = [](Visit& play) { play.Pause(); };
    Enter();
    Run(0.5);
    EXPECT_EQ(game.play().steps, 0);
    game.play().Resume();
    Run(0.5);
    EXPECT_EQ(game.play().steps, 30);
}

TEST_F(MiniGameTest, AFingerThatLiftsInAPauseIsToldOfAfterIt) {
    Meadow::Play& play = PlayMeadow().play();
    std::vector<std::string> heard;
    play.OnTouches([&](const TouchEvent& event) {
        for (const Touch& touch : event.touches())
            heard.push_back(touch.isCancelled ? "cancelled" : touch.phase == TouchPhase::BEGAN ? "down" : "other");
    });
    Finger finger;
    finger.Down({400, 400});
    play.Pause();
    // The finger went down before the pause and lifts during it, while the tap that follows lies
    // wholly inside the pause. The first is made up for as a cancelled touch on resuming, so no
    // handler waits for a lost finger; the second is not told at all.
    finger.By(50, 0).Up();
    Tap(Point{400, 400});
    EXPECT_THAT(heard, ElementsAre("down"));
    play.Resume();
    Run(0.1);
    EXPECT_THAT(heard, ElementsAre("down", "cancelled"));
}

TEST_F(MiniGameTest, EffectsLeaveByThemselvesAndChangeNoGamesChance) {
    data.Child("global_sounds")
        .Append(XmlElement::Parse("<shared_global_sounds><sounds_group id='cheers'>"
                                  "<sound file='beep.mp3' volume='1'/></sounds_group></shared_global_sounds>"));
    // The context is started anew so that the shared sounds just added to the data are there when
    // the game is played.
    EndContext();
    StartContext();
    Meadow& game = PlayMeadow();
    Meadow::Play& play = game.play();
    SeedRandom(1);
    const double nextDeal = RandomNumber();
    // Seeding again puts the generator back before nextDeal. If any effect below drew from it, the
    // last line would get a different number.
    SeedRandom(1);
    const int childCount = screen().childCount();

    play.Burst(game.sparkle, {100, 200});
    const Ref sparks(dynamic_cast<ParticleSystem&>(*screen().children().back()));
    const Ref<Clip> bee = play.NewClip(game.atlas.Frames("bee_"), 4);
    screen().AddChild(bee);
    play.PlayOnce(*bee, countEnd);
    play.sounds().PlayShared("cheers", countEnd);
    play.sounds().PlayShared("unheard_of", countEnd);
    play.sounds().PlayOneOf({game.beep, game.beep});
    Run(0.1);
    EXPECT_GT(sparks->particleCount(), 0);
    EXPECT_EQ(BeepCount(), 2);
    // The unknown group has nothing to play but still makes its call, so code waiting for it goes
    // on. The second call comes from the cheers after 0.216 s and the third from the bee after two
    // images of 0.25 s.
    EXPECT_EQ(ends, 1);
    Run(0.3);
    EXPECT_EQ(bee->currentFrame(), 1);
    EXPECT_EQ(ends, 2);
    // The count returns only when both the bee and the emptied particle system have removed
    // themselves.
    RunUntil([&] { return screen().childCount() == childCount; });
    EXPECT_EQ(sparks->particleCount(), 0) << "none vanishes in the air";
    EXPECT_EQ(ends, 3);
    EXPECT_EQ(RandomNumber(), nextDeal);
}

TEST_F(MiniGameTest, ACoveringBackgroundKeepsItsShape) {
    Meadow& game = PlayMeadow();
    const Rectangle bounds = game.play().AddBackground(game.sky.texture(), Visit::Fit::COVER)->StageBounds();
    EXPECT_DOUBLE_EQ(bounds.height, stage().height());
    // The picture is square, so covering the stage's full height makes it just as wide, with the
    // surplus shared evenly between left and right.
    EXPECT_DOUBLE_EQ(bounds.width, bounds.height);
    EXPECT_DOUBLE_EQ(bounds.center().x, stage().width() / 2);
}

TEST_F(MiniGameTest, LargePicturesHurryOnlyWhileTheChildWaits) {
    WritePicture("assets/global/sky.png", 2000, 2000);
    WritePicture("assets/global/second.png", 2000, 2000);
    StartApp({{"meadow", Make<Meadow>}}, Element());
    const double tapped = application().now();
    Enter();
    const double entered = application().now();
    // While entering, the large picture may be loaded in one go. In the running game below, the
    // same size takes over 0.3 s because the work is spread over the steps.
    EXPECT_LT(entered - tapped, 0.2);

    Meadow& game = static_cast<Meadow&>(*host().CurrentActivity());
    game.play().Load(game.secondLevel, countEnd);
    RunUntil([&] { return ends == 1; });
    EXPECT_GT(application().now() - entered, 0.3) << "no step of a running game is held up";
}

TEST_F(MiniGameTest, AQuestionThatCannotBeShownLocksNobodyIn) {
    // A lone bracket cannot be parsed, so there is no question to answer and going back must lead
    // to the menu directly.
    WriteText("assets/global/exit.xml", "<");
    PlayMeadow();
    PressBack();
    Run(1.5);
    EXPECT_TRUE(isInMenu());
}

TEST_F(MiniGameTest, ItStandsStillWhileCoinsAreOffered) {
    WriteAtlas("assets/global/coins", {"coins_counter", "coin", "box", "exit", "video", "x"});
    gameUtils += "<coins spritesheet='coins' sound='beep.mp3' decrease_sound='beep.mp3'/>";
    Meadow::Play& play = PlayMeadow().play();
    const auto counter = Create<CoinsCounter>("activities", CoinsCounter::Look());
    play.screen().AddChild(counter);
    // The dialog pauses the visit its counter is shown in, and closing it resumes the visit at
    // once.
    counter->ShowMoreCoinsDialog();
    Run(0.5);
    EXPECT_TRUE(play.isPaused());
    Tap("exit");
    EXPECT_FALSE(play.isPaused());
}

TEST_F(MiniGameTest, SoundsGoOnAfterTheBackground) {
    Meadow& game = PlayAsBonus();
    GameSounds& sounds = game.play().sounds();
    const Ref<SoundChannel> loop = sounds.Loop(game.beep);
    sounds.Play(game.beep, countEnd);
    // Keep takes on a sound that was started elsewhere and gives it an end call like the ones
    // begun through sounds.
    sounds.Keep(soundMngr().PlaySound(game.beep), countEnd);
    sounds.Play(game.beep, [] { FAIL() << "it was stopped"; })->Stop();
    Run(0.15);
    LeaveAndReturn();
    EXPECT_EQ(BeepCount(), 2);
    Run(0.15);
    // 0.15 s before and 0.15 s after the trip make 0.3 s, more than the 0.216 s of the beep. Begun
    // afresh on return, it would still be playing.
    EXPECT_EQ(ends, 2) << "from where it was";
    EXPECT_EQ(BeepCount(), 1);
    loop->Stop();
    // A loop stopped by hand must not be brought back by returning from the background.
    LeaveAndReturn();
    EXPECT_EQ(BeepCount(), 0);

    setting().SwitchSoundState();
    sounds.Play(game.beep, countEnd);
    // With sound switched off the end call still comes, but in a later step, so the caller can
    // finish its own work first.
    EXPECT_EQ(ends, 2) << "never inside the call";
    Run(0.05);
    EXPECT_EQ(ends, 3);
}

TEST_F(MiniGameTest, AMissingFileCostsOneReportAndAtMostTheGame) {
    StartApp({{"meadow", Make<Meadow>}}, Element());
    const struct {
        std::string file;
        // A missing picture or figure file leads back to the menu, whereas a missing sound only
        // makes the game quieter. The sound is last because its visit stays open, and the next
        // round would have to enter from the menu.
        bool isPlayed;
    } CASES[] = {{"meadow.png", false}, {"sky.png", false}, {"bear_parts.json", false}, {"beep.mp3", true}};
    for (const auto& [file, isPlayed] : CASES) {
        SCOPED_TRACE(file);
        const std::string path = folder.PathOf("assets/global/" + file);
        std::filesystem::rename(path, path + ".away");
        const std::size_t before = errors().size();
        Enter();
        Run(1);
        EXPECT_EQ(isInMenu(), !isPlayed);
        EXPECT_EQ(errors().size() - before, 1);
        std::filesystem::rename(path + ".away", path);
    }
}

TEST_F(MiniGameTest, AFaultInARunningGameIsReportedOnceAndLeadsBack) {
    Meadow& game = PlayMeadow();
    // This would throw in every step, yet only one fault may be reported: the visit has to end
    // with the first. The other two throw from a delayed call and from the end of an animation.
    // The same game object is entered again each time.
    game.play().EachStep([] { throw std::runtime_error("broken"); });
    Run(1);
    EXPECT_TRUE(isInMenu());
    EXPECT_THAT(std::exchange(faults, {}), ElementsAre("broken"));

    Enter();
    game.play().animator().DelayCall([&] { game.atlas.Get("wasp"); }, 0);
    Run(1);
    EXPECT_TRUE(isInMenu());
    EXPECT_THAT(std::exchange(faults, {}), ElementsAre("No picture \"wasp\" in meadow"));

    Enter();
    game.play().animator().Animate(screen(), 0.1).X(1).OnComplete([] { throw std::runtime_error("torn"); });
    Run(1);
    EXPECT_TRUE(isInMenu());
    EXPECT_THAT(std::exchange(faults, {}), ElementsAre("torn"));
}

TEST_F(MiniGameTest, AGameThatBreaksWhileItSlidesInEndsAfterItsStart) {
    WriteText("assets/global/second.png", "no picture");
    StartApp({{"meadow", Make<Meadow>}}, Element());
    Meadow& game = static_cast<Meadow&>(*host().activities().Activity("meadow"));
    // The load begins with the first screen and fails during the 1.5 s before Start. Nobody can be
    // told of the end until Start brings the callback, so it has to be held back until then.
    game.onFirstScreen = [&](Visit& play) { play.Load(game.secondLevel, nullptr); };
    ActivityPlayer player;
    player.Load(&game, [&] { player.FirstScreen(); });
    Run(1.5);
    player.Start(countEnd);
    Run(0.1);
    EXPECT_EQ(ends, 1);
    player.Stop();
}

TEST_F(MiniGameTest, ALevelsFilesComeWhenItBeginsAndGoWithTheGame) {
    Meadow& game = PlayMeadow();
    EXPECT_FALSE(game.secondAtlas.Has("snail"));
    game.play().Load(game.secondLevel, countEnd);
    RunUntilIdle();
    EXPECT_EQ(ends, 1);
    EXPECT_TRUE(game.secondAtlas.Has("snail"));
    game.play().End();
    RunUntilInMenu();
    // The level's group is released with the visit, so the next visit begins without it and must
    // load it again.
    EXPECT_FALSE(game.secondAtlas.Has("snail"));

    WriteText("assets/global/second.png", "no picture");
    Enter();
    game.play().Load(game.secondLevel, countEnd);
    RunUntilInMenu();
    // A failed load does not call back; it ends the visit, and the count stays at 1.
    EXPECT_EQ(ends, 1);
}

}   // namespace
}   // namespace Brastel
