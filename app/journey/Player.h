#pragma once

#include "Script.h"
#include "Steps.h"

#include <map>
#include <string>
#include <vector>

/// Plays the lines of a script one after the other, and knows the steps that have others indented below them: loops,
/// conditions and steps of the script's own making.
class Player {
public:
    Player(Phone& phone, const Options& options);

    /// False when a line could not be done or did not hold; which, and why, has then been printed.
    bool Play(const std::vector<ScriptLine>& lines);

private:
    using Lines = std::vector<ScriptLine>;
    struct Trail {
        int number;
        std::string text;
    };

    void PlayLines(const Lines& lines);
    void PlayLine(Words& words, const ScriptLine& line);
    void RepeatUntil(const Lines& body, const ScriptLine* until);
    void For(Words& words, const Lines& body, bool isShared);
    void Call(Words& words, const ScriptLine& definition);
    void PlayWith(const std::map<std::string, std::string>& values, const Lines& body);
    std::vector<std::string> ReadList(Words& words);
    std::vector<std::string> Spread(const std::string& word);
    std::string Filled(const std::string& text) const;

    Phone& phone_;
    const Options& options_;
    Conditions conditions_{phone_};
    Steps steps_{phone_, conditions_, options_};
    std::map<std::string, std::string> values_;   // of $names
    std::map<std::string, const ScriptLine*> definitions_;
    std::vector<Trail> trail_;   // the line under way, after those that it stands in
    int sharedRounds_ = 0;
};
