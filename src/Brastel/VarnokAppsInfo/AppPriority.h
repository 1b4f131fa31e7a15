#pragma once

#include <cstdint>
#include <vector>

namespace Brastel {

/// Which apps of the catalogue matter most, by their ids and without repeats.
class AppPriority {
public:
    using Apps = std::vector<std::uint32_t>;

    AppPriority() = delete;
    static Apps HighPriorityApps(std::uint32_t ownAppId);   // those close to this app among them
    static Apps VeryHighPrioApps();                         // differs by platform

private:
    static Apps TempVeryHighPrioApps();
    static void AddApp(std::uint32_t id, Apps& list);
};

}   // namespace Brastel
