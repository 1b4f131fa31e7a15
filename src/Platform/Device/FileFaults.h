#pragma once

#include <functional>
#include <string>

namespace Platform {

/// For trying what the app does without a file: `ReadFile` asks the gate, on whichever thread it runs, and takes a path
/// that is refused for one that is not there. Null lets all through.
void SetFileGate(std::function<bool(const std::string& path)> isThere);

}   // namespace Platform
