#pragma once

#include <istream>
#include <string>
#include <vector>

/// A step, with the steps that are indented below it.
struct ScriptLine {
    int number;
    std::string text;
    std::vector<ScriptLine> body;
};

/// What is played without closing the app.
struct ScriptPart {
    std::vector<std::string> options;
    std::vector<ScriptLine> lines;
    bool endsKilled = false;
};

///     with --device ios          options, before anything else; those of the command line win
///     tap play                   one step a line
///     restart --date 2026-12-27T10:00    the app is closed and started again, perhaps on another day
///     kill                       likewise, but the app does not get to say good-bye
///     again --size 1536x2048     at the very end: all of it once more, on a new device
///
/// Empty lines and what follows a # at the start of a word are for the reader.
struct Script {
    std::vector<ScriptPart> parts;
    std::vector<std::vector<std::string>> rounds;   // the options of each time that it is played; the first has none

    bool asksForMemory() const;

    /// Throws std::invalid_argument for a line that stands where it cannot.
    static Script Read(std::istream& text);
};
