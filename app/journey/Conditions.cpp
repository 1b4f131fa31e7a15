/*
 * Turns the words of a script into a Question, a function that tells whether something holds and
 * what is the case instead. Read takes the words and picks the maker; the app is looked at when
 * the Question is called, so one Question can be asked again after each step. Event questions
 * share the marks firstEvent_ and awaitedEvents_, and Growth needs an earlier Weigh. Many
 * Questions keep a pointer to this object or a reference to its phone, so both must outlive them.
 */
#include "Conditions.h"

#include "Things.h"

#include "Platform/Device/Files.h"
#include "Platform/Device/KeyValueStore.h"
#include "Platform/Services/StandIns.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

using namespace Platform;

namespace {

/// As text or as JSON, so that a flag, a number and a list can be written down too; a number also as ">3".
bool isLike(const Value& value, const std::string& wanted) {
    // A text that reads as a number counts as one too, so a stored text of 5 can be held against
    // >3.
    const std::optional<double> number = value.isNumber() ? value.AsNumber() : AsNumber(value.AsText());
    return wanted == "*" || value.AsText() == wanted || value.ToJson() == wanted ||
           (number && isAsWanted(*number, wanted));
}

// Splits at the first equals sign: score=>3 gives the key score and the wanted value >3. The word
// must contain one, which the loop in Event sees to.
bool HasParameter(const ReportedEvent& event, const std::string& keyAndValue) {
    const std::string key = keyAndValue.substr(0, keyAndValue.find('='));
    return event.parameters.Has(key) && isLike(event.parameters.Get(key), keyAndValue.substr(key.size() + 1));
}

}   // namespace

// Takes just the words that belong to the condition, so that seconds named after it stay for the
// caller. Unknown words throw while the script is read, before anything is asked.
Conditions::Question Conditions::Read(Words& words, Use use) {
    const std::string what = words.Next("a condition");
    // The rest is read as a condition of its own and its answer flipped, while the description
    // stays, since it tells what is the case either way. Waiting becomes WAITING_FOR_NONE, so that
    // an event which must be absent is not marked as taken.
    if (what == "no")
        return [question = Read(words, use == Use::ASKING ? use : Use::WAITING_FOR_NONE)] {
            const Answer answer = question();
            return Answer{!answer.holds, answer.how};
        };
    if (what == "scene")
        return Scene(words.Next("the name of a scene"));
    if (what == "game")
        return Game(words.Next("the key of a game"));
    if (what == "played")
        return Played(words.Next("the key of a game"));
    if (what == "ended")
        return Ended();
    // Both are counts: "object" wants more than none, "gone" wants exactly none.
    if (what == "object" || what == "gone")
        return Count(words.Next("a thing"), what == "gone" ? "0" : ">0");
    if (what == "count") {
        const std::string things = words.Next("a thing");
        return Count(things, words.Next("a number"));
    }
    if (what == "event")
        return Event(words, use);
    if (what == "stored")
        return Stored(words, use);
    if (what == "file")
        return File(words.Next("the name of a file"));
    if (what == "error")
        return Error(words.Rest());
    if (what == "exit")
        return Exit(words.Next("a status"));
    if (what == "memory")
        return Memory(words.Number("a number of megabytes"));
    if (what == "growth")
        return Growth(words.Number("a number of megabytes"));
    if (what == "work")
        return Work(words.Seconds());
    // A bare word is a scene's name only for plain waiting. After "no" the use is
    // WAITING_FOR_NONE, so there the word "scene" has to be written out.
    if (use == Use::WAITING)
        return Scene(what);
    throw std::runtime_error("Nothing is known of a \"" + what + "\"");
}

Conditions::Question Conditions::Scene(const std::string& name) const {
    // An empty name fails before the pattern is tried, so that even * does not match while there
    // is no scene.
    return [this, name] {
        const std::string scene = phone_.app().sceneName();
        return Answer{!scene.empty() && Match(name, scene), "The scene is \"" + scene + "\""};
    };
}

Conditions::Question Conditions::Game(const std::string& key) const {
    return [this, key] {
        const std::string game = phone_.app().gameKey();
        return Answer{!game.empty() && Match(key, game), game.empty() ? "No game runs" : "The game is " + game};
    };
}

Conditions::Question Conditions::Played(const std::string& key) const {
    return [this, key] {
        const bool isShown = phone_.HasShown(key);
        return Answer{isShown, key + (isShown ? " has had the screen" : " has not had the screen")};
    };
}

Conditions::Question Conditions::Ended() const {
    // Asks for a scene as well, because a moment without any scene has no game key either and
    // would pass for an ended game.
    return [this] {
        const std::string scene = phone_.app().sceneName();
        return Answer{!scene.empty() && phone_.app().gameKey().empty(), "The scene is \"" + scene + "\""};
    };
}

Conditions::Question Conditions::Count(const std::string& description, const std::string& wanted) const {
    // The description is taken in once, but Find runs at each asking, so the count follows the
    // screen.
    return [things = Things(phone_, description), wanted] {
        const std::size_t count = things.Find().size();
        return Answer{isAsWanted(double(count), wanted),
                      "The screen has " + std::to_string(count) + " of \"" + things.description() + "\""};
    };
}

Conditions::Question Conditions::Event(Words& words, Use use) {
    const std::string name = words.Next("the name of an event");
    std::vector<std::string> parameters;
    // Parameters are known by their equals sign; a number of seconds has none and is left for the
    // caller.
    while (words.Peek().find('=') != std::string::npos)
        parameters.push_back(words.Next("KEY=VALUE"));
    return [this, name, parameters, use] {
        std::string how = "There was no such event";
        for (std::size_t i = firstEvent_; i < ReportedEvents().size(); ++i) {
            const ReportedEvent& event = ReportedEvents()[i];
            // Only plain waiting passes over events that an earlier wait has taken. With two taps
            // reported, the first "until event tap" takes index 0, the second index 1, and a third
            // waits for a new one; "expect" still sees both.
            if (!Match(name, event.name) || (use == Use::WAITING && awaitedEvents_.contains(i)))
                continue;
            // Set before the parameters are compared, so a failure shows the last event of that
            // name with the values it really had.
            how = "There was " + event.name + " " + event.parameters.ToJson();
            if (!std::ranges::all_of(parameters, [&](const std::string& one) { return HasParameter(event, one); }))
                continue;
            // Asking has an effect here: the event is used up as soon as the answer is yes.
            if (use == Use::WAITING)
                awaitedEvents_.insert(i);
            return Answer{true, how};
        }
        return Answer{false, how};
    };
}

void Conditions::ForgetEvents() {
    // Moves the start mark and leaves the list alone. Indexes in awaitedEvents_ that lie below the
    // mark are not looked at again, so they need no clearing.
    firstEvent_ = ReportedEvents().size();
}

Conditions::Question Conditions::Stored(Words& words, Use use) const {
    const std::string name = words.Next("the name of a store");
    const std::string key = words.Next("a key");
    std::string wanted = words.isAtEnd() ? "" : words.Next("a value");
    // A value may have several words, joined by single blanks. When waiting, a number in last
    // place is left over as the seconds: "big bear 5" wants "big bear" and leaves 5. A lone 5 has
    // already been taken as the value above.
    while (!words.isAtEnd() && !(use != Use::ASKING && words.count() == 1 && words.isNumberNext()))
        wanted += " " + words.Next("a value");
    return [name, key, wanted] {
        const Ref<KeyValueStore> store = KeyValueStore::Open(name);
        // A missing key fails before the comparison, so * means any value, but there must be one.
        if (!store->Has(key))
            return Answer{false, key + " is not there"};
        return Answer{isLike(store->Get(key), wanted), key + " is " + store->Get(key).ToJson()};
    };
}

Conditions::Question Conditions::File(const std::string& name) {
    return [name] {
        const bool isThere = Folder::Storage().Exists(name);
        return Answer{isThere, name + (isThere ? " is there" : " is not there")};
    };
}

Conditions::Question Conditions::Error(const std::string& words) const {
    return [this, words] {
        // Forgive removes the errors that it finds, so the same report answers yes once; asking
        // again needs a new one.
        const bool isReported = phone_.Forgive(words);
        return Answer{isReported, isReported ? "There was such an error" : "There was no such error"};
    };
}

Conditions::Question Conditions::Exit(const std::string& status) const {
    return [&application = phone_.application(), status] {
        if (!application.isExiting())
            return Answer{false, "The app goes on"};
        const std::string real = std::to_string(application.exitStatus());
        // Compared as text, so the status must be written as the plain number, 0 and not 00.
        return Answer{real == status, "The app has ended with " + real};
    };
}

Conditions::Question Conditions::Memory(double mostMegabytes) const {
    return [this, mostMegabytes] {
        const double taken = phone_.memory().megabytes();
        // The limit is held against the exact number, and the message rounds: with a limit of 100,
        // 100.4 fails though the text says 100 MB. As this is a peak, a limit once passed stays
        // passed.
        return Answer{taken <= mostMegabytes, "The app has taken " + std::to_string(std::lround(taken)) + " MB"};
    };
}

void Conditions::Weigh() {
    weight_ = PeakMemory::megabytesInUse();
    std::printf("memory: %.2f MB in use at %.2f s\n", *weight_, phone_.seconds());
}

Conditions::Question Conditions::Growth(double mostMegabytes) const {
    // Checked while the condition is read, not when it is asked. The weight is then copied, so a
    // later Weigh does not change a Question that exists already.
    if (!weight_)
        throw std::runtime_error("Before this belongs a \"weigh\"");
    return [before = *weight_, mostMegabytes] {
        const double growth = PeakMemory::megabytesInUse() - before;
        return Answer{growth <= mostMegabytes, "The app has grown by " + std::to_string(std::lround(growth)) + " MB"};
    };
}

Conditions::Question Conditions::Work(double mostSeconds) {
    return [mostSeconds] {
        const double worked = ThreadSeconds();
        return Answer{worked <= mostSeconds, "It has worked for " + std::to_string(std::lround(worked * 1000)) + " ms"};
    };
}
