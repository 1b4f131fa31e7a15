#include "../start/RunningApp.h"

#include "Platform/Core/Errors.h"
#include "Platform/Device/PicturesFolder.h"
#include "Platform/Device/StoreFlushes.h"
#include "Platform/Device/SystemLanguages.h"
#include "Platform/Device/WindowInput.h"
#include "Platform/Media/Memory.h"
#include "Platform/Services/Phrases.h"

#include <SDL.h>
#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <chrono>
#include <clocale>
#include <csignal>
#include <cstdlib>
#include <filesystem>
#include <iostream>
#include <thread>

using namespace Platform;
using Clock = std::chrono::steady_clock;

namespace {

constexpr int MOST_STEPS_AT_ONCE = 5;                   // a slower machine plays slower, instead of jumping
constexpr double SHARE_OF_SCREEN = 0.92;                // room for the window's frame
constexpr std::uintmax_t A_FEW_PAINTINGS = 5'000'000;   // bytes
constexpr std::chrono::seconds LONGEST_GOODBYE{5};

std::string DefaultStorage() {
    if (const char* data = std::getenv("XDG_DATA_HOME"); data && *data)
        return std::string(data) + "/quillamore";
    const char* home = std::getenv("HOME");
    return std::string(home ? home : ".") + "/.local/share/quillamore";
}

/// To whoever has opened the app, from a menu or in a terminal.
void Tell(const std::string& message) {
    std::cerr << message << "\n";
    if (!std::setlocale(LC_ALL, ""))   // it names one that is not installed, and the box would end at the first accent
        setenv("LC_ALL", "C.UTF-8", 1);
    std::setlocale(LC_ALL, "C");
    SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_INFORMATION, "Quillamore", message.c_str(), nullptr);
}

/// One folder in it that belongs to somebody else, such as root, is enough to lose paintings.
bool CanKeepIn(const std::string& folder) {
    namespace fs = std::filesystem;
    const auto isOpen = [](const fs::path& path) { return access(path.c_str(), R_OK | W_OK | X_OK) == 0; };
    std::error_code fault;
    fs::create_directories(folder, fault);
    if (fault || !isOpen(folder))
        return false;
    return std::ranges::all_of(fs::recursive_directory_iterator(folder, fs::directory_options::skip_permission_denied),
                               [&](const fs::directory_entry& entry) {
                                   return !entry.is_directory() || isOpen(entry) ||
                                          entry.path().filename() == "lost+found";
                               });
}

/// Two apps on one storage would overwrite each other's coins and pictures, so the first one locks a file in it until
/// it ends, in whatever way. The file is not empty as long as that app's window is open.
class StorageLock {
public:
    /// False: another one has its window open. One that is closing still waits for the disk, and we wait for it.
    bool Take(const std::string& folder) {
        const std::string path = folder + "/in-use";
        const auto openFile = [&path] { return open(path.c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600); };
        file_ = openFile();
        if (file_ == -1 && unlink(path.c_str()) == 0)   // somebody else's, from an earlier day
            file_ = openFile();
        const auto end = Clock::now() + LONGEST_GOODBYE;
        while (file_ != -1 && flock(file_, LOCK_EX | LOCK_NB) != 0 && errno == EWOULDBLOCK) {
            if (lseek(file_, 0, SEEK_END) > 0 || Clock::now() > end)
                return false;
            std::this_thread::sleep_for(std::chrono::milliseconds(50));
        }
        NoteWindow(true);
        return true;
    }

    void NoteWindow(bool isOpen) {
        if (file_ != -1 && ftruncate(file_, isOpen ? 1 : 0) != 0)
            std::cerr << "A second start will not notice at once whether this window is open.\n";
    }

private:
    int file_ = -1;   // the system closes it
};

/// A terminal that is closed ends the app as everything else does: with all that was painted.
void EndProperlyWithTheTerminal() {
    std::signal(SIGHUP, [](int) { std::raise(SIGTERM); });   // SDL heeds no other
}

/// The phone's shape, as large as the screen allows. A size that was asked for is kept where it fits.
Options::Size SizeOfWindow(const Options& options) {
    const Options::Size wanted = options.SizeOfScreen();
    SDL_Rect screen{0, 0, wanted.width, wanted.height};
    SDL_GetDisplayUsableBounds(0, &screen);
    double scale = std::min(double(screen.w) / wanted.width, double(screen.h) / wanted.height) * SHARE_OF_SCREEN;
    if (options.size)
        scale = std::min(scale, 1.0);
    return {int(wanted.width * scale), int(wanted.height * scale)};
}

void Play(Application& application, Window& window) {
    const auto step =
        std::chrono::duration_cast<Clock::duration>(std::chrono::duration<double>(Application::STEP_SECONDS));
    WindowInput input(window, application);
    auto next = Clock::now();
    while (!application.isExiting()) {
        input.Read();
        for (int steps = 0; next <= Clock::now() && !application.isExiting(); next += step) {
            if (++steps > MOST_STEPS_AT_ONCE) {
                next = Clock::now();
                break;
            }
            application.Step();
        }
        if (application.Draw())
            window.Present();
        std::this_thread::sleep_until(next);
    }
}

int PlayInWindow(const Options& options, const std::string& storage, StorageLock& lock) {
    const Options::Size size = SizeOfWindow(options);
    Window window("Quillamore", size.width, size.height);
    SDL_SetWindowResizable(window.handle(), SDL_FALSE);   // a phone does not change its shape
    RunningApp running(options, storage, window, SoundDevice::Kind::SPEAKERS);
    Play(running.application(), window);
    SDL_HideWindow(window.handle());   // whoever closes it need not see what is still saved
    lock.NoteWindow(false);
    running.application().Finish();
    return running.application().exitStatus();
}

int Run(Options options) {
    if (options.languages.empty())
        options.languages = SystemLanguages();
    const std::string storage = options.storage.value_or(DefaultStorage());
    const Phrases& phrases = SayIn(options.Facts(storage).systemLanguage);
    if (!CanKeepIn(storage)) {
        Tell(phrases.keepsNothing + ("\n" + storage));
        return 1;
    }
    StorageLock lock;
    if (!lock.Take(storage)) {
        Tell(phrases.isOpenAlready);
        return 1;
    }
    std::error_code unknown;
    if (std::filesystem::space(storage, unknown).available < A_FEW_PAINTINGS)
        Tell(phrases.isDiskFull);
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0 || std::string(SDL_GetCurrentVideoDriver()) == "offscreen") {
        std::cerr << "There is no screen here to show the app on.\n"
                     "To see it all the same, let it be played and take a picture:\n"
                     "  printf 'run 5\\npicture app.png\\n' | build/release/journey -\n";
        return 1;
    }
    EndProperlyWithTheTerminal();
    const int status = PlayInWindow(options, storage, lock);
    Guarded("store", [&storage] { StoreFlushes(Folder(storage)).Settle(); });   // nobody waits: the window has gone
    return status;
}

}   // namespace

int main(int count, char** arguments) {
    const std::string help = std::string("quillamore [options]\n") + Options::Help();
    try {
        Options options = Options::Read({arguments + 1, arguments + count}, "desktop");
        if (options.wantsHelp) {
            std::cout << help;
            return 0;
        }
        if (!options.scripts.empty())
            throw std::invalid_argument("quillamore takes options only, not \"" + options.scripts.front() + "\"");
        options.picturesFolder = std::filesystem::path(UsersPicturesFolder()) / "Quillamore";
        KeepFreedMemory();
        return Run(options);
    } catch (const std::invalid_argument& error) {
        std::cerr << error.what() << "\n\n" << help;
        return 2;
    } catch (const std::exception& error) {
        std::cerr << "Quillamore could not start: " << error.what() << "\n";
        return 1;
    }
}
