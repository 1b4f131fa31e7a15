#pragma once

#include <string>

/// All that a script can say. Whoever adds a step tells of it here.
std::string JourneyHelp();
