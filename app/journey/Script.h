#pragma once

#include <istream>
#include <string>
#include <vector>

/// A script in the parts that are played without closing the app.
///
///     with --device ios          options, before anything else; those of the command line win
///     tap play                   one step a line
///     restart --date 2026-12-27T10:00    the app is closed and started again, perhaps on another day
///     kill                       likewise, but the app does not get to say good-bye
///
/// Empty lines and what follows a # at the start of a word are for the reader.
struct ScriptPart {
    struct Line {
        int number;
        std::string text;
    };
    std::vector<std::string> options;
    std::vector<Line> lines;
    bool endsKilled = false;
};

/// Throws std::invalid_argument for a `with` that comes too late.
std::vector<ScriptPart> ReadScript(std::istream& script);
