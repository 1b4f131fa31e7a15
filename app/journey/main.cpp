/*
 * Plays a script against the app and turns the outcome into an exit status. PlayScript goes
 * through the script's rounds, PlayRound through the parts of a round, and Play runs one part on a
 * fresh Phone. Parts run in forked children, except the very last one, which runs in this process.
 * The parts of a round share one storage folder, so a later part finds what an earlier one has
 * stored. The first failure ends everything.
 */
#include "Help.h"
#include "Player.h"
#include "Script.h"

#include "Platform/Media/Loading.h"
#include "Platform/Media/Memory.h"

#include <sys/wait.h>
#include <unistd.h>

#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <iostream>
#include <stdexcept>

namespace {

constexpr auto ORDINARY_DAY = "2026-01-15T10:00";

/// Where the app keeps its stores when nobody wants to see them afterwards.
class TemporaryFolder {
public:
    TemporaryFolder() {
        std::string pattern = std::filesystem::temp_directory_path() / "journey-XXXXXX";
        // mkdtemp replaces the X's within `pattern` itself, so the path is known only after this
        // call.
        if (!mkdtemp(pattern.data()))
            throw std::runtime_error("No temporary folder at " + pattern);
        path_ = pattern;
    }
    ~TemporaryFolder() {
        std::error_code ignored;
        // The overload with an error code is used because an exception must not leave a
        // destructor.
        std::filesystem::remove_all(path_, ignored);
    }
    const std::string& path() const { return path_; }

private:
    std::string path_;
};

/// The same script gives the same run, on every machine.
void MakeRepeatable(Options& options) {
    // Options::SetTheScene reads the date as local time, so the zone has to be fixed before that
    // happens.
    setenv("TZ", "UTC0", true);
    // What the script or the command line has set stays; only gaps are filled.
    options.seed = options.seed.value_or(1);
    options.date = options.date.value_or(ORDINARY_DAY);
    Platform::SetClockFollowsApp(true);
    Platform::Workers::instance().SetStepsToFinish(STEPS_TO_LOAD);
}

/// Giving memory back and taking it again is half the work of changing scenes, so it is done only when it `isWeighed`.
bool Play(const ScriptPart& part, Options options, const std::string& storage, bool isWeighed) {
    isWeighed ? Platform::KeepFreedMemory() : Platform::KeepAllMemory();
    MakeRepeatable(options);
    Phone phone(options, storage);
    const bool holds = Player(phone, options).Play(part.lines);
    if (!part.endsKilled)
        phone.application().Finish();
    if (isWeighed)
        phone.memory().Print();
    phone.PrintTimes();
    // Asked after Finish, so that errors from finishing count too.
    const bool isFine = holds && phone.errors().empty();
    if (part.endsKilled) {
        std::cout.flush();
        std::fflush(stdout);
        std::_Exit(isFine ? 0 : 1);   // no destructor runs, as when the system ends an app
    }
    return isFine;
}

/// A process of its own for every part, so that the app really starts anew.
bool PlayApart(const std::function<bool()>& play) {
    const pid_t child = fork();
    if (child < 0)
        throw std::runtime_error("The app cannot be started again");
    if (child == 0) {
        bool isFine = false;
        try {
            isFine = play();
        } catch (const std::exception& error) {
            std::cerr << error.what() << "\n";
        }
        // _Exit flushes nothing, so both streams are emptied by hand. It also leaves the child
        // without unwinding into PlayRound, whose TemporaryFolder would otherwise delete the
        // storage that the parent still needs for later parts.
        std::cout.flush();
        std::fflush(stdout);
        std::_Exit(isFine ? 0 : 1);
    }
    int status = 0;
    waitpid(child, &status, 0);
    if (WIFSIGNALED(status))
        std::cout << "The app was ended by signal " << WTERMSIG(status) << "\n";
    // Zero means a normal exit with code 0; another exit code or a signal makes the status
    // different.
    return status == 0;
}

std::vector<std::string> Joined(std::vector<std::string> first, const std::vector<std::string>& second) {
    first.insert(first.end(), second.begin(), second.end());
    return first;
}

bool PlayRound(const Script& script, const std::vector<std::string>& arguments, bool isLastRound) {
    const TemporaryFolder temporary;
    // Without --storage each round begins with an empty folder of its own.
    const std::string storage = Options::Read(arguments).storage.value_or(temporary.path());
    std::filesystem::create_directories(storage);
    for (const ScriptPart& part : script.parts) {
        // In Options::Read the later value wins, so the order sets the rank: a part's own options
        // yield to those of the round, and these to the command line. A part with --seed 3 runs
        // with 7 when the command line says --seed 7.
        const Options options = Options::Read(Joined(part.options, arguments));
        const auto play = [&] { return Play(part, options, storage, options.drawsFrames || script.asksForMemory()); };
        // Compared by address, so a part with the same content elsewhere is not taken for the
        // last.
        const bool isLast = isLastRound && &part == &script.parts.back();
        if (!(isLast ? play() : PlayApart(play)))
            return false;
    }
    return true;
}

bool PlayScript(const std::vector<std::string>& arguments) {
    const Options given = Options::Read(arguments);
    if (given.scripts.size() != 1)
        throw std::invalid_argument("Which script shall be played?");
    std::ifstream file(given.scripts.front());
    // "-" stands for standard input, so it does not matter whether a file of that name could be
    // opened.
    if (given.scripts.front() != "-" && !file)
        throw std::invalid_argument("There is no script " + given.scripts.front());
    const Script script = Script::Read(given.scripts.front() == "-" ? std::cin : file);
    for (const std::vector<std::string>& round : script.rounds) {
        if (!round.empty())
            std::cout << "Again, with " << round.back() << std::endl;
        if (!PlayRound(script, Joined(round, arguments), &round == &script.rounds.back()))
            return false;
    }
    return true;
}

}   // namespace

int main(int count, char** arguments) {
    std::setvbuf(stdout, nullptr, _IOLBF, 0);   // what was said before a crash is not lost with it
    try {
        if (count == 2 && std::string(arguments[1]) == "--help") {
            std::cout << JourneyHelp();
            return 0;
        }
        return PlayScript({arguments + 1, arguments + count}) ? 0 : 1;
    } catch (const std::invalid_argument& error) {
        // Must stand before the handler for std::exception, from which std::invalid_argument
        // derives; otherwise wrong usage would give 1 instead of 2.
        std::cerr << error.what() << "\njourney --help tells how it is used.\n";
        return 2;
    } catch (const std::exception& error) {
        std::cerr << "The journey could not begin: " << error.what() << "\n";
        return 1;
    }
}
