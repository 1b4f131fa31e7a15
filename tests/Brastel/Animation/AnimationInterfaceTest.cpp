/*
 * Tests the base of the activities, the sets that hand them out in turn and the host scene that
 * plays them. `BareActivity` adds to the base little more than a fault in a step of choice, and
 * takes its settings from XML, so a test writes its case as a string. Some tests drive an activity
 * by hand beside a host that has another one; others go through the menu with `Enter` and `Leave`.
 * `ends` counts the calls of `countEnd`.
 */
#include "Brastel/Animation/AnimationInterface.h"

#include "tests/Games/GameFixture.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

/// Nothing but the base, with the bits of its element; it throws in the step that `fails_in` names.
class BareActivity : public AnimationInterface {
public:
    explicit BareActivity(const XmlElement& xml)
        : AnimationInterface(xml.Text("name"), xml.Unsigned("bits")), failsIn_(xml.Text("fails_in")) {
        // -1 stands for no volume given, since 0 is a real one: silence.
        SetNewBackgroundVolume(xml.Number("volume", -1));
        EnableLoadingPage = xml.Flag("loading_page");
        FailIn("constructor");
    }
    void Load(Callback onDone) override { FailIn("load"), AnimationInterface::Load(std::move(onDone)); }
    // Unlike the other steps, this one fails after the base has done its part, so there is a start
    // to undo, such as the lowered music.
    void StartAnimation(Callback onDone) override { AnimationInterface::StartAnimation(onDone), FailIn("start"); }
    void StopAnimation() override { FailIn("stop"), AnimationInterface::StopAnimation(); }
    void HWBackHandler() override { FailIn("back"), AnimationInterface::HWBackHandler(); }
    using AnimationInterface::onAnimComplete;

private:
    void FailIn(const std::string& step) const {
        if (step == failsIn_)
            throw std::runtime_error(step + " fails");
    }
    std::string failsIn_;
};

class ActivityTest : public GameFixture {
protected:
    // The name serves as the unique id too, so the same word chooses an activity in a host and
    // shows up in its reports.
    static std::string Element(const std::string& name, const std::string& attributes = "") {
        return "<animation_activity id='bare' unique_id='" + name + "' name='" + name + "' " + attributes + "/>";
    }
    static BareActivity Bare(const std::string& attributes = "") {
        return BareActivity(XmlElement::Parse(Element("dishes", attributes)));
    }
    // Registers `BareActivity` under the id that `Element` writes; other ids in a list are not
    // built as one.
    void Host(const std::string& elements) { StartApp({{"bare", Make<BareActivity>}}, elements); }
    void Leave() {
        PressBack();
        RunUntilInMenu();
    }
    /// The names of so many turns; "-" for one without a game.
    std::string Turns(const std::string& list, int count) {
        // A fresh set for each call, so no turn carries over from the last list.
        AnimationActivities set(XmlElement::Parse(list), *app, gameInfo());
        std::string names;
        while (count-- > 0) {
            const AnimationInterface* const activity = set.SelectActivity();
            names += activity ? activity->name() : "-";
        }
        return names;
    }

    int ends = 0;
    const Callback countEnd = [this] { ++ends; };
};

TEST_F(ActivityTest, EndsOnceAStartAndASecondAfterBack) {
    Host(Element("other"));
    BareActivity game = Bare();
    game.StartAnimation(countEnd);
    // The end is due one second after this key. Neither the purge of the central animator nor the
    // second key at 0.9 s may drop it or put it off: at 1.0 s it is called.
    PressBack();
    CentralAnimator().Purge();
    Run(0.9);
    PressBack();
    EXPECT_EQ(ends, 0);
    Run(0.1);
    EXPECT_EQ(ends, 1);
    // The callback was used up by the first end, so completing again calls nobody.
    game.onAnimComplete();
    Run(2);
    EXPECT_EQ(ends, 1);

    game.StopAnimation();
    game.StartAnimation(countEnd);
    PressBack();
    // This stop must also cancel the end that the key has set for a second later, or it would hit
    // the next start.
    game.StopAnimation();
    game.StartAnimation(countEnd);
    Run(2);
    EXPECT_EQ(ends, 1) << "the key was meant for the start before";
    game.onAnimComplete();
    EXPECT_EQ(ends, 2);
    EXPECT_THAT(Reported("button"), IsEmpty());

    game.StopAnimation();
    // With no callback there is nobody to tell, so the key stops the activity at once, without the
    // second of delay.
    game.StartAnimation(nullptr);
    PressBack();
    EXPECT_FALSE(game.isAnimationActive()) << "without a host it stops";
    PressBack();
    EXPECT_EQ(Reported("button").size(), 1) << "now the key is the app's again";
}

TEST_F(ActivityTest, LowersTheMusicOnlyWhileItRuns) {
    Host(Element("other"));
    // Without bit 2 the music keeps its 0.8. With it the music falls to 0.3 of what it was, 0.8 ×
    // 0.3 = 0.24, unless the activity names a volume, which is taken as it is.
    const struct {
        const char* attributes;
        double lowered;
    } CASES[] = {{"", 0.8}, {"bits='2'", 0.24}, {"bits='2' volume='0.25'", 0.25}, {"bits='2' volume='0'", 0}};
    musicMngr().ChangeVolume(0.8);
    for (const auto& [attributes, lowered] : CASES) {
        SCOPED_TRACE(attributes);
        BareActivity game = Bare(attributes);
        game.StartAnimation(countEnd);
        // A second start without a stop must not lower the music again, which would give 0.24 ×
        // 0.3 = 0.072, nor forget the 0.8 to go back to.
        game.StartAnimation(countEnd);
        EXPECT_DOUBLE_EQ(musicMngr().CurrentVolume(), lowered);
        game.StopAnimation();
        // Resuming an activity that has stopped must not lower the music once more.
        game.Resume();
        EXPECT_DOUBLE_EQ(musicMngr().CurrentVolume(), 0.8);
    }

    musicMngr().Stop();
    BareActivity game = Bare("bits='2' volume='0.25'");
    game.StartAnimation(countEnd);
    game.StopAnimation();
    musicMngr().Play();
    EXPECT_DOUBLE_EQ(musicMngr().CurrentVolume(), 0.8) << "silent music is left alone";
}

TEST_F(ActivityTest, ItsClockRunsWhenNoReasonIsLeft) {
    BareActivity& game = Play<BareActivity>(Element("dishes"));
    const auto secondsOfOne = [&] {
        const double before = game.animator().elapsedSeconds();
        Run(1);
        // Rounded, so that a frame more or less does not matter.
        return std::round(game.animator().elapsedSeconds() - before);
    };
    // Pauses are kept by reason and not counted: the two without a name end with one resume, while
    // "shop" needs its own. `LeaveAndReturn` must lift neither.
    game.pauseAnimator();
    game.pauseAnimator();
    game.pauseAnimator("shop");
    LeaveAndReturn();
    EXPECT_EQ(secondsOfOne(), 0);
    game.resumeAnimator();
    EXPECT_EQ(secondsOfOne(), 0);
    game.resumeAnimator("shop");
    EXPECT_EQ(secondsOfOne(), 1);

    game.pauseAnimator();
    Leave();
    Enter();
    EXPECT_EQ(secondsOfOne(), 1) << "it was left in a pause";
    game.pauseAnimator();
    EXPECT_EQ(secondsOfOne(), 0);
}

TEST_F(ActivityTest, ReportsUnderItsOwnName) {
    BareActivity& game = Play<BareActivity>(Element("dishes"));
    // The activity's name replaces the id that the caller gives, and the level stays. A failure
    // has the name in the event itself, `dishes_failure`.
    game.ReportStartEvent(Value::Record({{"id", "other"}, {"level", 2}}));
    game.ReportCompletionEvent();
    game.ReportCompletionStatus(false);
    EXPECT_THAT(Reported("activity_start"), ElementsAre(Value::Record({{"id", "dishes"}, {"level", 2}})));
    EXPECT_THAT(Reported("activity_completion"), ElementsAre(Value::Record({{"id", "dishes"}})));
    EXPECT_EQ(Reported("dishes_failure").size(), 1);
}

TEST_F(ActivityTest, TheLoadingPageStaysUntilTheStepAfterTheStartOrTheStop) {
    WriteAtlas("assets/global/loading", {"loading", "loading_dot_1"});
    gameUtils += "<loading_animation path='loading'/>";
    Host(Element("other"));
    BareActivity game = Bare("loading_page='true'");
    game.Load(nullptr);
    Run(1);
    game.StartAnimation(countEnd);
    // The page is the one child here, as the bare activity shows nothing. It outlasts the start by
    // a frame of 1/60 s.
    EXPECT_EQ(stage().childCount(), 1);
    Run(1.0 / 60);
    EXPECT_EQ(stage().childCount(), 0);

    game.StopAnimation();
    // Stopped before it ever started, it takes the page away without waiting for another frame.
    game.Load(nullptr);
    game.StopAnimation();
    EXPECT_EQ(stage().childCount(), 0);
}

TEST_F(ActivityTest, ASetTakesTurnsAndLeavesOutWhatIsBroken) {
    Host(Element("other"));
    const std::string a = Element("a"), b = Element("b");
    // Stands for an activity listed earlier, found by its unique id, which so gets a second turn
    // in each round.
    const auto again = [](const std::string& key) {
        return "<animation_activity id='previous_animation' previous_unique_id='" + key + "'/>";
    };
    // An `again` that comes before its activity finds nothing, but keeps its turn, as "feeding"
    // does: three turns "-a-", then "-a", without a report. The unknown id `Bare` and the failing
    // constructor lose their turns and are reported, one each, so a and b alternate. An empty list
    // costs one report and gives no game.
    const struct {
        std::string elements;
        const char* turns;
        std::size_t reports;
    } CASES[] = {
        {a + b + Element("c"), "abcab", 0},
        {a + b + again("a"), "abaab", 0},
        {again("a") + a + "<animation_activity id='feeding'/>", "-a--a", 0},
        {a + "<animation_activity id='Bare'/>" + Element("c", "fails_in='constructor'") + b, "ababa", 2},
        {"", "-----", 1},
    };
    for (const auto& [elements, turns, reports] : CASES) {
        const std::size_t before = errors().size();
        // `TRUE` in capitals does not count as true, so these sets begin with their first element
        // and the expected turns are fixed.
        EXPECT_EQ(Turns("<list randomize_first='TRUE'>" + elements + "</list>", 5), turns);
        EXPECT_EQ(errors().size() - before, reports) << turns;
    }

    // Chance picks only where to begin; the order after that stays, so there are three results and
    // not six. If all starts are equally likely, 100 rounds miss one of them with a chance of
    // about 3 × (2/3)^100, which is practically never.
    std::set<std::string> orders;
    for (int round = 0; round < 100; ++round)
        orders.insert(Turns("<list randomize_first='true'>" + a + b + Element("c") + "</list>", 3));
    EXPECT_THAT(orders, ElementsAre("abc", "bca", "cab"));
}

TEST_F(ActivityTest, AHostPlaysASetThatItIsGivenUnlessItListsItsOwn) {
    Host(Element("other"));
    const std::string list = "<animation_activities>" + Element("lent") + "</animation_activities>";
    const auto set = std::make_shared<AnimationActivities>(XmlElement::Parse(list), *app, gameInfo());
    // A host with a list of its own may not be given a set as well.
    EXPECT_THROW(ActivityScene(9, XmlElement::Parse("<host>" + list + "</host>"), *app, gameInfo(), set),
                 std::invalid_argument);

    ActivityScene borrower(9, XmlElement::Parse("<host/>"), *app, gameInfo(), set);
    bool isLoaded = false;
    borrower.Load([&] { isLoaded = true; });
    RunUntil([&] { return isLoaded; });
    borrower.AddSceneObjects();
    EXPECT_TRUE(set->Activity("lent")->isAnimationActive());
    borrower.RemoveSceneObjects();
    // The set outlives what the scene does with it, so the scene has to stop the activity it
    // played.
    EXPECT_FALSE(set->Activity("lent")->isAnimationActive());
}

TEST_F(ActivityTest, TheHostPlaysTheChosenGameOrTheNextInTurn) {
    Host(Element("a") + Element("b") + Element("room_play"));
    // A chosen game uses up no turn: after a and the chosen room_play the next one is b, and after
    // the chosen b it is room_play.
    const struct {
        const char *key, *played;
    } CASES[] = {{"", "a"}, {"room_play", "room_play"}, {"", "b"}, {"b", "b"}, {"", "room_play"}};
    for (const auto& [key, played] : CASES) {
        Enter(key);
        EXPECT_EQ(host().name(), played);
        Leave();
        EXPECT_EQ(host().name(), "host");
    }

    Enter("a");
    // The scene is replaced by itself while its game runs. Taking down the old one must not leave
    // the new one with a stopped game.
    app->LoadCurrScene();
    Run(1);
    ASSERT_TRUE(host().CurrentActivity());
    EXPECT_TRUE(host().CurrentActivity()->isAnimationActive()) << "the scene follows itself";
}

TEST_F(ActivityTest, TheHostReportsRoomsAndCakesUnderOneNameEach) {
    // `princess_room_1` has `room_` only in its middle and so keeps its own name, while a name at
    // whose start it stands is reported as "rooms". An empty name still needs a screen to report.
    Host(Element("") + Element("room_play") + Element("cake_berry") + Element("princess_room_1"));
    const struct {
        const char *key, *screen;
    } CASES[] = {{"", "unnamed_activity"},
                 {"room_play", "rooms"},
                 {"cake_berry", "cakes"},
                 {"princess_room_1", "princess_room_1"}};
    for (const auto& [key, screen] : CASES) {
        Enter(key);
        ASSERT_FALSE(Reported("screen_view").empty());
        EXPECT_EQ(Reported("screen_view").back().Get("name").AsText(), screen);
        Leave();
    }
}

TEST_F(ActivityTest, TheGameDecidesAboutTheBanner) {
    hostChildren = "<ad_banner/>";
    Host(Element("without") + Element("with", "bits='8'"));
    const auto isShown = [&] {
        // Interstitials are recorded in the same list and could hide the last word about the
        // banner, so they are taken out first.
        std::erase(ads->asked, "interstitial");
        return ads->asked.back() == "banner";
    };
    Enter("without");
    EXPECT_FALSE(isShown());
    EXPECT_FALSE(host().CurrentActivity()->adbannerControlCallback);
    Leave();
    Enter("with");
    // Has to be counted before the next `isShown` erases them.
    EXPECT_EQ(std::ranges::count(ads->asked, "interstitial"), 2) << "one for the game, one for the host";
    EXPECT_TRUE(isShown());
    // Bit 8 gives the game this callback, with which it can hide the banner while it plays.
    host().CurrentActivity()->adbannerControlCallback(false);
    EXPECT_FALSE(isShown());
}

TEST_F(ActivityTest, WhateverFailsCostsOneReportAndLeadsBack) {
    std::string elements;
    // Each activity is named after the step it fails in. Bit 2 lowers the music, so a failure that
    // skips the cleaning up shows in the volume below.
    for (const std::string step : {"load", "start", "back", "stop"})
        elements += Element(step, "bits='2' fails_in='" + step + "'");
    Host(elements);
    for (const std::string key : {"load", "start", "back", "stop", "unknown"}) {
        SCOPED_TRACE(key);
        const std::size_t before = errors().size();
        Enter(key);
        // These two steps run only when the player leaves; the others fail on entering.
        if (key == "back" || key == "stop")
            PressBack();
        // Longer than the second between the back key and the end.
        Run(1.5);
        EXPECT_TRUE(isInMenu());
        // A failure may land in either list, and the sum must be one. `faults` is emptied for the
        // next round, while `errors` keeps growing and is compared with `before`.
        EXPECT_EQ(std::exchange(faults, {}).size() + errors().size() - before, 1);
        EXPECT_DOUBLE_EQ(musicMngr().CurrentVolume(), 0.1);
    }
}

TEST_F(ActivityTest, AHostWithoutGamesDoesNotStopTheApp) {
    Host("<animation_activity id='unwritten'/>");
    // The unknown id is reported when the app starts, before anybody enters the host.
    EXPECT_THAT(errors(), ElementsAre(HasSubstr("unwritten")));
    Enter();
    Run(0.5);
    EXPECT_TRUE(isInMenu());
}

}   // namespace
}   // namespace Brastel
