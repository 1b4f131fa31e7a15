/*
 * Carries out the single steps of a script. The first word picks a method from a table; that
 * method reads its words in order, and any left over are an error. Places are read first and
 * looked up on the screen when a finger needs them, while the hand, the navigator and the saboteur
 * do the actual work on the phone. Failure is an exception, and a step with a question mark
 * forgives a thing that is not there. Storms draw their seeds from one running counter.
 */
#include "Steps.h"

#include "Stopwatch.h"
#include "Toddler.h"
#include "Tree.h"

#include "Platform/Core/Random.h"
#include "Platform/Device/KeyValueStore.h"

#include <algorithm>
#include <filesystem>
#include <map>

using namespace Platform;

namespace {

constexpr double TAP_SECONDS = 0.05;
constexpr double CARRYING_SECONDS = 0.3;
constexpr double PATIENCE_SECONDS = 30;   // of "until", unless it says otherwise
// Seed 3 starts its storms at 300000 and counts up, so it meets those of seed 4 only after 100000
// storms.
constexpr std::uint64_t STORMS_OF_A_SEED = 100'000;

Value ValueFrom(const std::string& text) {
    try {
        // What does not parse as JSON is stored as plain text, so a word needs no quotes.
        return Value::FromJson(text);
    } catch (const std::runtime_error&) {
        return text;
    }
}

}   // namespace

Steps::Steps(Phone& phone, Conditions& conditions, const Options& options)
    : phone_(phone), conditions_(conditions), options_(options), stormSeed_(*options.seed * STORMS_OF_A_SEED) {}

void Steps::Take(Words& words) {
    static const std::map<std::string, void (Steps::*)(Words&)> STEPS{
        {"run", &Steps::Run},         {"until", &Steps::Until},     {"expect", &Steps::Expect},
        {"forget", &Steps::Forget},   {"chance", &Steps::Chance},   {"store", &Steps::Store},
        {"play", &Steps::Play},       {"visit", &Steps::Visit},     {"open", &Steps::Open},
        {"retreat", &Steps::Retreat}, {"storm", &Steps::Storm},     {"tap", &Steps::Tap},
        {"hold", &Steps::Hold},       {"drag", &Steps::Drag},       {"carry", &Steps::Carry},
        {"rub", &Steps::Rub},         {"follow", &Steps::Follow},   {"touch", &Steps::Touch},
        {"back", &Steps::Back},       {"key", &Steps::PressKey},    {"leave", &Steps::Leave},
        {"return", &Steps::Return},   {"picture", &Steps::Picture}, {"tree", &Steps::Tree},
        {"say", &Steps::Say},         {"spoil", &Steps::Spoil},     {"measure", &Steps::Measure},
        {"time", &Steps::Time},       {"weigh", &Steps::Weigh},
    };
    std::string name = words.Next("a step");
    // Kept in a member because Until looks at it too. The mark must go before the name is looked
    // up.
    isOptional_ = name.ends_with('?');
    if (isOptional_)
        name.pop_back();
    const auto step = STEPS.find(name);
    if (step == STEPS.end())
        throw std::runtime_error("There is no step \"" + name + "\"");
    try {
        (this->*step->second)(words);
        // Skipped when the thing was not there, as the step may have stopped before reading all
        // its words. Other errors pass through even with a question mark.
        words.ExpectEnd();
    } catch (const NotThere&) {
        if (!isOptional_)
            throw;
    }
}

// ---- time, and what holds ----

void Steps::Run(Words& words) {
    phone_.Run(words.Seconds());
}

void Steps::Until(Words& words) {
    const Conditions::Question question = conditions_.Read(words, Conditions::Use::WAITING);
    // The condition takes its words first, and what remains may set the patience. When time runs
    // out, the question is asked once more for its explanation; with a question mark the script
    // just goes on.
    if (!phone_.RunUntil([&] { return question().holds; }, words.SecondsOr(PATIENCE_SECONDS)) && !isOptional_)
        throw std::runtime_error(question().how);
}

void Steps::Expect(Words& words) {
    // Asked once, at this moment; Until is the one that waits.
    if (const auto [holds, how] = conditions_.Read(words, Conditions::Use::ASKING)(); !holds)
        throw std::runtime_error(how);
}

void Steps::Forget(Words&) {
    conditions_.ForgetEvents();
    phone_.ForgetGames();
}

void Steps::Weigh(Words&) {
    conditions_.Weigh();
}

void Steps::Chance(Words& words) {
    const auto seed = std::uint64_t(words.Number("a number"));
    SeedRandom(seed);
    // Restarts the storm seeds as well as the app's chance: after "chance 7" the next storm has
    // seed 700000.
    stormSeed_ = seed * STORMS_OF_A_SEED;
}

void Steps::Store(Words& words) {
    const Ref<KeyValueStore> store = KeyValueStore::Open(words.Next("the name of a store"));
    const std::string key = words.Next("a key");
    if (words.isAtEnd())
        throw std::runtime_error("Here belongs a value");
    // The value is the whole rest of the line, so it may contain spaces.
    store->Set(key, ValueFrom(words.Rest()));
    store->Flush();
}

// ---- ways ----

void Steps::Play(Words& words) {
    // The old game is left before the events are forgotten, so that those of leaving it are not
    // taken for events of the new one.
    navigator_.LeaveGame();
    conditions_.ForgetEvents();
    navigator_.Play(words.Next("the key of a game"));
}

void Steps::Visit(Words& words) {
    const std::string scene = words.Next("the name of a scene");
    navigator_.Visit(scene, words.Rest());
}

void Steps::Open(Words& words) {
    const std::string scene = words.Next("the name of a scene");
    // Asks the app directly, without the navigator, and does not wait for the scene.
    if (!phone_.app().Open(scene, words.Next("an item")))
        throw std::runtime_error("There is no scene \"" + scene + "\"");
}

void Steps::Retreat(Words&) {
    navigator_.Retreat();
}

void Steps::Storm(Words& words) {
    StormHere(words.Seconds());
}

void Steps::Spoil(Words& words) {
    const std::string key = words.Next("the key of a game");
    const std::string kind = words.Next("atlas, sound, figure or some");
    // The seconds are read while the closure is made, before anything is spoilt. The storm seed is
    // used up only if the game opens.
    saboteur_.Spoil(key, kind, [&, seconds = words.Seconds()] {
        Toddler(phone_, stormSeed_++, options_.isTold).Storm(seconds, nullptr);
    });
}

void Steps::Measure(Words& words) {
    // Taken from the end of the line first, so that the rest can be an item of several words.
    const double seconds = words.LastSeconds();
    const std::string name = words.Next("a game or a scene");
    const std::string item = words.Rest();
    const auto enter = [&] {
        const std::vector<std::string> scenes = phone_.app().Scenes();
        // A name that is both a scene and a game is taken for the scene. For a game the item is
        // ignored.
        if (std::ranges::find(scenes, name) != scenes.end())
            navigator_.Visit(name, item);
        else
            navigator_.Play(name);
    };
    MeasureVisit(phone_, name, enter,
                 [&] { StormHere(seconds, true); });   // another game would spoil the peak of memory
}

void Steps::Time(Words& words) {
    const std::string name = words.Next("a name for the moment");
    MeasureMoment(phone_, name, words.Seconds());
}

void Steps::StormHere(double seconds, bool keepsToOnePlace) {
    // Settling comes first, so that the key, scene and item copied below tell where the storm
    // really begins.
    navigator_.Settle();
    const PlayableApp& app = phone_.app();
    Toddler toddler(phone_, stormSeed_++, options_.isTold);
    if (keepsToOnePlace)
        toddler.KeepToOnePlace();
    // Gives the toddler a way back to the starting place. The copies are made before the storm, so
    // they hold wherever it leads; an empty key means that no game was open.
    toddler.Storm(seconds, [this, key = app.gameKey(), scene = app.sceneElement(), item = app.item()] {
        if (key.empty())
            navigator_.Visit(scene, item);
        else
            navigator_.Play(key);
    });
}

// ---- fingers and keys ----

void Steps::Tap(Words& words) {
    Place place(phone_, words);
    hand_.Press(ToTouch(place), TAP_SECONDS);
}

void Steps::Hold(Words& words) {
    Place place(phone_, words);
    const double seconds = words.Seconds();
    hand_.Press(ToTouch(place), seconds);
}

void Steps::Drag(Words& words) {
    // The way may have any number of places, so the seconds are taken from the end before these
    // are read. What is left of "100 200 300 400" is a start at 100, 200 and one place to go to.
    const double seconds = words.LastSeconds();
    Place from(phone_, words);
    std::vector<Place> way;
    // Runs at least once, as a drag needs somewhere to go.
    do
        way.emplace_back(phone_, words);
    while (!words.isAtEnd());
    hand_.Drag(ToTouch(from), from, way, seconds);
}

void Steps::Carry(Words& words) {
    Place thing(phone_, words);
    Place goal(phone_, words);
    const double seconds = words.SecondsOr(CARRYING_SECONDS);
    hand_.Carry(ToTouch(thing), thing, goal, seconds);
}

void Steps::Rub(Words& words) {
    StrokeWithTool(words, &Hand::Rub);
}

void Steps::Follow(Words& words) {
    StrokeWithTool(words, &Hand::Follow);
}

void Steps::StrokeWithTool(Words& words, Stroke stroke) {
    Place goal(phone_, words);
    const double seconds = words.Seconds();
    // With a tool, the finger goes down on the tool and the stroke works on the goal.
    if (words.Skip("with")) {
        Place tool(phone_, words);
        return (hand_.*stroke)(ToTouch(tool), tool, goal, seconds);
    }
    // Without a tool the finger goes down on the goal itself. The stroke still wants a tool, so it
    // gets a bare point, which has no object.
    Words nowhere("0 0");
    // A copy is used for the touch, so that choosing a point does not change the goal that is
    // handed over.
    Place start = goal;
    (hand_.*stroke)(ToTouch(start), Place(phone_, nowhere), goal, seconds);
}

void Steps::Touch(Words& words) {
    const int finger = int(words.Number("the number of a finger"));
    const std::string phase = words.Next("begin, move or end");
    if (!Match("begin,move,end", phase))
        throw std::runtime_error("A finger can begin, move and end, not \"" + phase + "\"");
    // An end without a place lifts the finger without naming a new spot.
    if (phase == "end" && words.isAtEnd())
        return hand_.End(finger);
    Place place(phone_, words);
    if (phase == "begin")
        return hand_.Begin(finger, ToTouch(place));
    // A moving or lifted finger may aim at something that takes no touches, unlike one that
    // begins.
    place.ChooseAsGoal();
    if (phase == "end")
        hand_.End(finger, place.middle());
    else if (words.isAtEnd())
        hand_.Move(finger, place.middle());
    else
        hand_.Glide(finger, place, words.Seconds());
}

void Steps::Back(Words&) {
    phone_.application().PressKey(Key::BACK);
    // The key may have made the app exit, and then it gets no further step.
    if (!phone_.application().isExiting())
        phone_.Step();
}

void Steps::PressKey(Words& words) {
    static const std::map<std::string, Key> KEYS{
        {"left", Key::LEFT}, {"right", Key::RIGHT}, {"up", Key::UP},
        {"down", Key::DOWN}, {"enter", Key::ENTER}, {"space", Key::SPACE},
    };
    const std::string name = words.Next("a key");
    // Counts bytes, so a letter outside ASCII in UTF-8 is looked up as a name and refused.
    if (name.size() == 1)
        phone_.application().PressKey(Key::CHARACTER, char32_t(name[0]));
    else if (KEYS.contains(name))
        phone_.application().PressKey(KEYS.at(name));
    else
        throw std::runtime_error("There is no key \"" + name + "\"");
    phone_.Step();
}

void Steps::Leave(Words&) {
    phone_.application().Deactivate();
}

void Steps::Return(Words&) {
    phone_.application().Activate();
    phone_.Step();
}

// ---- for the eye ----

void Steps::Picture(Words& words) {
    if (words.isAtEnd())
        throw std::runtime_error("Here belongs the name of a file");
    std::filesystem::path file = words.Rest();
    // "a.png" goes into "pictures" beside the program, while a name with a folder is used as it
    // stands. The link in /proc is a matter of Linux.
    if (!file.has_parent_path())   // beside this program, not among the sources
        file = std::filesystem::read_symlink("/proc/self/exe").parent_path() / "pictures" / file;
    phone_.SavePicture(file);
}

void Steps::Tree(Words& words) {
    if (!words.isAtEnd()) {
        // Prints each match, and prints nothing without complaint when there is none.
        for (const Things::Found& found : Things(phone_, words.Next("a thing")).Find())
            PrintTree(*found.object);
        return;
    }
    PrintTree(phone_.application().stage());
    if (phone_.application().deviceLayer().childCount() > 0)
        PrintTree(phone_.application().deviceLayer());
}

void Steps::Say(Words& words) {
    std::printf("%s\n", words.Rest().c_str());
}
