/*
 * Turns command line arguments into Options, and these into what the app gets to see of its
 * device, clock and chance. Read only collects and checks; nothing outside the struct changes
 * until SetTheScene sets the random seed and the time. Facts starts from the defaults of the
 * chosen device and lays the given options over them. Bad input ends in a std::invalid_argument
 * whose text names the option, but a malformed date is noticed only in SetTheScene.
 */
#include "Options.h"

#include "Platform/Core/Random.h"

#include <algorithm>
#include <charconv>
#include <cstdio>
#include <ctime>
#include <filesystem>
#include <sstream>
#include <stdexcept>

namespace {
// Both limits are themselves allowed: 100x8192 passes, 99x8192 does not.
constexpr int SMALLEST_SIDE = 100;
constexpr int LARGEST_SIDE = 8192;

Options::Share ReadShare(const std::string& text) {
    Options::Share share;
    char rest = 0;
    // The extra %c catches anything behind the second number: "2/8" converts two fields and
    // passes, "2/8x" converts three and "2" only one, so both are refused. As the number is at
    // least 1 and at most the count, the count cannot be zero or negative.
    if (std::sscanf(text.c_str(), "%d/%d%c", &share.number, &share.count, &rest) != 2 || share.number < 1 ||
        share.number > share.count)
        throw std::invalid_argument("--share needs something like 2/8, not \"" + text + "\"");
    return share;
}

}   // namespace

Options Options::Read(const std::vector<std::string>& arguments, const std::string& usualDevice) {
    Options options;
    options.device = usualDevice;
    for (std::size_t i = 0; i < arguments.size(); ++i) {
        const std::string& name = arguments[i];
        // Moves `i` on to the value, so the loop does not take it for an option afterwards. `name`
        // still refers to the option itself, which the complaint relies on. Whatever follows is
        // taken as the value, even when it begins with "--".
        const auto value = [&]() -> const std::string& {
            if (++i == arguments.size())
                throw std::invalid_argument(name + " needs a value");
            return arguments[i];
        };
        if (name == "--device") {
            options.device = value();
        } else if (name == "--language") {
            options.languages = {value()};
        } else if (name == "--size") {
            options.size = value();
        } else if (name == "--storage") {
            options.storage = value();
        } else if (name == "--date") {
            options.date = value();
        } else if (name == "--data") {
            options.data = value();
        } else if (name == "--stage") {
            options.stage = value();
        } else if (name == "--debug") {
            options.isDebugBuild = true;
        } else if (name == "--help") {
            options.wantsHelp = true;
        } else if (name == "--frames") {
            options.drawsFrames = true;
        } else if (name == "--tell") {
            options.isTold = true;
        } else if (name == "--package") {
            // Made absolute at once, so that a later change of the working directory does not
            // matter.
            options.package = std::filesystem::absolute(value());
        } else if (name == "--games") {
            options.games = value();
        } else if (name == "--share") {
            options.share = ReadShare(value());
        } else if (name == "--seed") {
            const std::string& text = value();
            std::uint64_t seed = 0;
            // from_chars stops at the first character that does not belong to the number, so "12x"
            // is refused because its end is not reached. A minus sign is refused too, since the
            // type is unsigned.
            if (std::from_chars(text.data(), text.data() + text.size(), seed).ptr != text.data() + text.size())
                throw std::invalid_argument("--seed needs a number, not \"" + text + "\"");
            options.seed = seed;
        } else if (name == "--services") {
            options.faults.clear();   // as with every other option, the last one counts
            std::istringstream list(value());
            // "no-video,no-links" becomes two entries. The names are not checked here, so an
            // unknown one is stored like the others.
            for (std::string fault; std::getline(list, fault, ',');)
                options.faults.push_back(fault);
        } else if (name.starts_with("--")) {
            throw std::invalid_argument("There is no option " + name);
        } else {
            // A lone "-" has only one dash and therefore arrives here as a script.
            options.scripts.push_back(name);
        }
    }
    options.SizeOfScreen();   // complains now rather than later
    return options;
}

const char* Options::Help() {
    return R"(
  --device android|ios|desktop     what the app believes to run on
  --language xx                    the language that the device prefers; once the app has begun,
                                   its settings hold
  --size 768x1280                  the screen, in pixels
  --storage DIR                    where pictures and progress are kept
  --services no-video,...          services that fail: no-video, no-interstitial, close-early,
                                   share-refused, no-links, no-gallery;
                                   app-installed=ID: another app that is there
  --data plain_home                another data.xml of the package: home with one door
  --date 2026-12-26T10:00          the day and time at the start
  --debug                          as a developer's build: no splash, the inspector, stricter checks
  --seed N                         chance that repeats itself
)";
}

Options::Size Options::SizeOfScreen() const {
    // Without --size the defaults of Size hold, 768 by 1280.
    if (!size)
        return {};
    Size screen;
    char rest = 0;
    if (std::sscanf(size->c_str(), "%dx%d%c", &screen.width, &screen.height, &rest) != 2 ||
        std::min(screen.width, screen.height) < SMALLEST_SIDE || std::max(screen.width, screen.height) > LARGEST_SIDE)
        throw std::invalid_argument("--size needs something like 768x1280, not \"" + *size + "\"");
    // 1280x768 and 768x1280 give the same screen, with the shorter side as its width.
    return {std::min(screen.width, screen.height), std::max(screen.width, screen.height)};   // held upright
}

Platform::DeviceFacts Options::Facts(const std::string& storageFolder) const {
    Platform::DeviceFacts facts = Platform::FactsOf(device);
    // Without --language both language fields keep what FactsOf has given them.
    if (!languages.empty()) {
        facts.preferredLanguages = languages;
        facts.systemLanguage = languages.front();
    }
    // The link leads to the running program, so the package is found beside it from whatever
    // folder it was started. value_or evaluates its argument in any case, so the link is read even
    // when --package was given.
    facts.applicationFolder =
        package.value_or(std::filesystem::read_symlink("/proc/self/exe").parent_path() / "package");
    facts.isDebugBuild = isDebugBuild;
    facts.dataFile = data + ".xml";
    facts.storageFolder = storageFolder;
    facts.cacheFolder = storageFolder + "/cache";
    facts.picturesFolder = picturesFolder.value_or(storageFolder + "/gallery/Quillamore");
    return facts;
}

void Options::SetTheScene() const {
    if (seed)
        Platform::SeedRandom(*seed);
    if (!date)
        return;
    // Zeroed because the format names no seconds, and strptime leaves them as they are.
    std::tm time{};
    time.tm_isdst = -1;   // as the calendar says
    const char* end = strptime(date->c_str(), "%Y-%m-%dT%H:%M", &time);
    // strptime gives null when the text does not fit, and otherwise the place where it stopped;
    // anything left there is refused as well.
    if (!end || *end)
        throw std::invalid_argument("--date needs something like 2026-12-26T10:00, not \"" + *date + "\"");
    // mktime counts seconds in the local time zone, and SetNow is given milliseconds: in UTC,
    // 1970-01-01T00:01 is 60 seconds and becomes 60000.
    Platform::SetNow(double(std::mktime(&time)) * 1000);
}
