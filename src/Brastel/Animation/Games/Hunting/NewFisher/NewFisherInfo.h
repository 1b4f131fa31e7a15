#pragma once

#include <map>

namespace Brastel::NewFisher {

/// The levels that are open, and the most stars won on each. Every change is on disk at once.
class NewFisherInfo {
public:
    using StarsByLevel = std::map<int, int>;

    static StarsByLevel GetOpenedLevels();   // the first is always among them
    static int GetTotalRank();
    static void OpenLevel(int level) { SaveRank(level, 0); }
    static void SaveRank(int level, int stars);   // never fewer than before
};

}   // namespace Brastel::NewFisher
