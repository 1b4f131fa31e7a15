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

constexpr int STEPS_TO_LOAD = 3;   // whatever the disk and the processor do
constexpr auto ORDINARY_DAY = "2026-01-15T10:00";

/// Where the app keeps its stores when nobody wants to see them afterwards.
class TemporaryFolder {
public:
    TemporaryFolder() {
        std::string pattern = std::filesystem::temp_directory_path() / "journey-XXXXXX";
        if (!mkdtemp(pattern.data()))
            throw std::runtime_error("No temporary folder at " + pattern);
        path_ = pattern;
    }
    ~TemporaryFolder() {
        std::error_code ignored;
        std::filesystem::remove_all(path_, ignored);
    }
    const std::string& path() const { return path_; }

private:
    std::string path_;
};

/// The same script gives the same run, on every machine.
void MakeRepeatable(Options& options) {
    setenv("TZ", "UTC0", true);
    options.seed = options.seed.value_or(1);
    options.date = options.date.value_or(ORDINARY_DAY);
    Platform::SetClockFollowsApp(true);
    Platform::Workers::instance().SetStepsToFinish(STEPS_TO_LOAD);
}

bool Play(const ScriptPart& part, Options options, const std::string& storage) {
    MakeRepeatable(options);
    Player player(options, storage);
    bool holds = true;
    for (const auto& [number, text] : part.lines) {
        try {
            player.Play(text);
        } catch (const std::exception& error) {
            std::cout << "Line " << number << ": " << text << "\n    " << error.what() << std::endl;
            holds = false;
            break;
        }
    }
    if (!part.endsKilled)
        player.End();
    player.PrintMeasurements();
    const bool isFine = holds && player.unexpectedErrors() == 0;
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
        std::cout.flush();
        std::fflush(stdout);
        std::_Exit(isFine ? 0 : 1);
    }
    int status = 0;
    waitpid(child, &status, 0);
    if (WIFSIGNALED(status))
        std::cout << "The app was ended by signal " << WTERMSIG(status) << "\n";
    return status == 0;
}

bool PlayScript(const std::vector<std::string>& arguments) {
    const Options given = Options::Read(arguments);
    if (given.scripts.size() != 1)
        throw std::invalid_argument("Which script shall be played?");
    std::ifstream file(given.scripts.front());
    if (given.scripts.front() != "-" && !file)
        throw std::invalid_argument("There is no script " + given.scripts.front());
    const std::vector<ScriptPart> parts = ReadScript(given.scripts.front() == "-" ? std::cin : file);

    const TemporaryFolder temporary;
    const std::string storage = given.storage.value_or(temporary.path());
    std::filesystem::create_directories(storage);
    for (const ScriptPart& part : parts) {
        std::vector<std::string> all = part.options;
        all.insert(all.end(), arguments.begin(), arguments.end());
        const Options options = Options::Read(all);
        const auto play = [&] { return Play(part, options, storage); };
        const bool isLast = &part == &parts.back();
        if (!(isLast ? play() : PlayApart(play)))
            return false;
    }
    return true;
}

}   // namespace

int main(int count, char** arguments) {
    const std::string help =
        std::string("journey [options] SCRIPT   (- reads the standard input)\n") + Options::Help() +
        "  --frames                         draws every frame and tells how long it took\n"
        "  --stage test                     a few things to touch in place of the app\n"
        "\nA script has one step a line; # begins a remark. PLACE is X Y, as on a screen of 768 x 1280, or the\n"
        "name of something on the screen.\n"
        "  run SECONDS                      until SCENE [SECONDS]\n"
        "  open SCENE ITEM: at once, as if it had been chosen on the way\n"
        "  chance NUMBER: what chance decides from here on does not depend on what came before\n"
        "  tap PLACE                        hold PLACE SECONDS\n"
        "  drag PLACE PLACE SECONDS         touch FINGER begin|move|end PLACE\n"
        "  back                             leave, return: to the background and back again\n"
        "  picture FILE.png                 tree: what is on the screen, in words\n"
        "  expect scene NAME                expect stored STORE KEY VALUE\n"
        "  expect event NAME                expect object NAME\n"
        "  expect memory MB: the app has never taken more than that above an empty window\n"
        "  expect error WORDS: one that the app reported, and that is no fault of this run\n"
        "  with OPTIONS: at the very beginning, in place of the command line\n"
        "  restart [OPTIONS], kill [OPTIONS]: the app is closed, or ended at once, and started again\n";
    try {
        if (count == 2 && std::string(arguments[1]) == "--help") {
            std::cout << help;
            return 0;
        }
        Platform::KeepFreedMemory();
        return PlayScript({arguments + 1, arguments + count}) ? 0 : 1;
    } catch (const std::invalid_argument& error) {
        std::cerr << error.what() << "\n\n" << help;
        return 2;
    } catch (const std::exception& error) {
        std::cerr << "The journey could not begin: " << error.what() << "\n";
        return 1;
    }
}
