#include "Script.h"

#include <sstream>
#include <stdexcept>

namespace {

std::string WithoutRemark(std::string line) {
    for (std::size_t i = 0; i < line.size(); ++i)
        if (line[i] == '#' && (i == 0 || line[i - 1] == ' ' || line[i - 1] == '\t'))
            line.resize(i);
    line.erase(line.find_last_not_of(" \t\r") + 1);
    return line;
}

void AddOptions(std::istream& words, std::vector<std::string>& options) {
    for (std::string word; words >> word;)
        options.push_back(word);
}

}   // namespace

std::vector<ScriptPart> ReadScript(std::istream& script) {
    std::vector<ScriptPart> parts(1);
    int number = 0;
    for (std::string line; std::getline(script, line);) {
        ++number;
        const std::string text = WithoutRemark(line);
        std::istringstream words(text);
        std::string step;
        if (!(words >> step))
            continue;
        if (step == "with") {
            if (parts.size() > 1 || !parts.front().lines.empty())
                throw std::invalid_argument("Line " + std::to_string(number) + ": options come before the first step");
            AddOptions(words, parts.front().options);
        } else if (step == "restart" || step == "kill") {
            parts.back().endsKilled = step == "kill";
            parts.push_back({parts.back().options, {}});
            AddOptions(words, parts.back().options);
        } else {
            parts.back().lines.push_back({number, text});
        }
    }
    return parts;
}
