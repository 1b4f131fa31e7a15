/*
 * Reads a script in two passes. The first drops remarks and empty lines and turns indentation into
 * a tree; the second walks the outermost lines and sorts them into parts, divided by restarts, and
 * into rounds, each with options of its own. Lines keep their number from the text, so that
 * refusals here and failures during play can name it.
 */
#include "Script.h"

#include "Words.h"

#include <algorithm>
#include <stdexcept>

namespace {

std::string WithoutRemark(std::string line) {
    // The "#" in "a#b" stays, as no blank comes before it. Shortening the line also ends the loop.
    for (std::size_t i = 0; i < line.size(); ++i)
        if (line[i] == '#' && (i == 0 || line[i - 1] == ' ' || line[i - 1] == '\t'))
            line.resize(i);
    line.erase(line.find_last_not_of(" \t\r") + 1);
    return line;
}

[[noreturn]] void Refuse(int number, const std::string& why) {
    throw std::invalid_argument("Line " + std::to_string(number) + ": " + why);
}

std::vector<ScriptLine> ReadLines(std::istream& text) {
    struct Level {
        std::size_t indent;
        std::vector<ScriptLine>* lines;
    };
    std::vector<ScriptLine> lines;
    // The levels point into the bodies of lines already stored. Deeper levels are popped before an
    // outer list grows, since growing may move its lines and leave such pointers dangling.
    std::vector<Level> levels;
    int number = 0;
    for (std::string line; std::getline(text, line);) {
        ++number;
        line = WithoutRemark(line);
        const std::size_t indent = line.find_first_not_of(" \t");
        if (indent == line.npos)
            continue;
        if (levels.empty())
            levels.push_back({indent, &lines});
        else if (indent > levels.back().indent)
            levels.push_back({indent, &levels.back().lines->back().body});
        // Indents of 0, 4, 8 and 4 put the fourth line beside the second. After 0 and 4, an indent
        // of 2 pops back to 0, matches nothing and is refused. A tab counts as one character.
        while (levels.size() > 1 && indent < levels.back().indent)
            levels.pop_back();
        if (indent != levels.back().indent)
            Refuse(number, "it is indented like no line above it");
        if (levels.size() > 1 && Match("with,restart,kill,again", Words(line).Peek()))
            Refuse(number, Words(line).Peek() + " cannot stand within another step");
        levels.back().lines->push_back({number, line.substr(indent), {}});
    }
    return lines;
}

void AddOptions(Words& words, std::vector<std::string>& options) {
    while (!words.isAtEnd())
        options.push_back(words.Next("an option"));
}

/// Options and steps of the script's own making hold on after a restart.
ScriptPart PartAfter(const ScriptPart& earlier) {
    // endsKilled starts out false again. Definitions are found at the outermost level alone.
    ScriptPart part{earlier.options, {}};
    for (const ScriptLine& line : earlier.lines)
        if (Words(line.text).Peek() == "define")
            part.lines.push_back(line);
    return part;
}

// Judges the raw text, before any $names are filled in, and searches bodies to any depth.
bool AsksForMemory(const ScriptLine& line) {
    return Match("* memory *,measure *,time *", line.text) || std::ranges::any_of(line.body, AsksForMemory);
}

}   // namespace

bool Script::asksForMemory() const {
    return std::ranges::any_of(parts,
                               [](const ScriptPart& part) { return std::ranges::any_of(part.lines, AsksForMemory); });
}

Script Script::Read(std::istream& text) {
    Script script;
    script.rounds.emplace_back();
    std::vector<ScriptPart>& parts = script.parts;
    parts.emplace_back();
    for (const ScriptLine& line : ReadLines(text)) {
        Words words(line.text);
        const std::string step = words.Next("a step");
        if (Match("with,restart,kill,again", step) && !line.body.empty())
            Refuse(line.number, "nothing is indented below " + step);
        // Tested first, so that several "again" lines may follow each other while any other step
        // after one is refused.
        if (step == "again") {
            AddOptions(words, script.rounds.emplace_back());
        } else if (script.rounds.size() > 1) {
            Refuse(line.number, "\"again\" comes after the last step");
        } else if (step == "with") {
            // Several "with" lines may follow each other, as long as no step and no restart came
            // before.
            if (parts.size() > 1 || !parts.front().lines.empty())
                Refuse(line.number, "options come before the first step");
            AddOptions(words, parts.front().options);
        } else if (step == "restart" || step == "kill") {
            // The mark belongs to the part that ends here, so it is set before the next one is
            // added.
            parts.back().endsKilled = step == "kill";
            parts.push_back(PartAfter(parts.back()));
            AddOptions(words, parts.back().options);
        } else {
            parts.back().lines.push_back(line);
        }
    }
    return script;
}
