/*
 * Runs a tree of script lines against the phone. Each line goes onto a trail, gets its $names
 * filled in, and is either handled here, when it governs or calls a body, or passed on to Steps.
 * Bodies come back through the same method, so nesting is recursion. Failure is an exception, and
 * since nothing pops the trail on the way out, Play can still print where it happened, from the
 * outermost line to the innermost.
 */
#include "Player.h"

#include <algorithm>
#include <cctype>
#include <stdexcept>

namespace {

constexpr double REPEATING_SECONDS = 120;   // unless its "until" says otherwise
constexpr std::size_t DEEPEST_TRAIL = 100;

/// Of the one who plays it, and the same in every share.
std::uint64_t SeedFor(std::uint64_t seed, const std::string& word) {
    // Starting from 1, "ab" gives 1 * 31 + 97 = 128 and then 128 * 31 + 98 = 4066.
    for (const char letter : word)
        seed = (seed * 31 + std::uint8_t(letter)) % 1'000'000'007;
    return seed;
}

}   // namespace

Player::Player(Phone& phone, const Options& options) : phone_(phone), options_(options) {
    const Options::Size size = options.SizeOfScreen();
    values_["size"] = std::to_string(size.width) + "x" + std::to_string(size.height);
}

bool Player::Play(const Lines& lines) {
    try {
        PlayLines(lines);
        return true;
    } catch (const std::exception& error) {
        for (const auto& [number, text] : trail_)
            std::printf("Line %d: %s\n", number, text.c_str());
        std::printf("    %s (at %.2f s)\n", error.what(), phone_.seconds());
        return false;
    }
}

void Player::PlayLines(const Lines& lines) {
    // Nested blocks count as well as calls, since each adds an entry to the trail.
    if (trail_.size() > DEEPEST_TRAIL)
        throw std::runtime_error("A step calls itself without end");
    for (std::size_t i = 0; i < lines.size(); ++i) {
        const ScriptLine& line = lines[i];
        // The raw text goes in first, so that an unknown $name is still reported with its line.
        trail_.push_back({line.number, line.text});
        trail_.back().text = Filled(line.text);
        if (options_.isTold)
            std::printf("%8.2f %s\n", phone_.seconds(), trail_.back().text.c_str());
        // isBlock equals empty() in just the two wrong cases: a block word without a body, and a
        // body below any other step.
        const bool isBlock = Match("repeat,for,share,if,define", Words(line.text).Peek()).has_value();
        if (isBlock == line.body.empty())
            throw std::runtime_error(isBlock ? "Its steps belong below it, indented"
                                             : "Nothing is indented below this");
        Words words(trail_.back().text);
        const std::size_t errorCount = phone_.errors().size();
        // A bare "repeat" takes the next line as its "until", hence the ++i. At the end of the
        // lines it gets null, and throws.
        if (line.text == "repeat")
            RepeatUntil(line.body, ++i < lines.size() ? &lines[i] : nullptr);
        else
            PlayLine(words, line);
        if (!isBlock && phone_.errors().size() > errorCount)
            std::printf("    in line %d: %s\n", line.number, trail_.back().text.c_str());
        trail_.pop_back();
    }
}

void Player::PlayLine(Words& words, const ScriptLine& line) {
    if (words.Skip("repeat")) {
        const double count = words.Number("how often");
        words.ExpectEnd();
        // The count is a double: 2.5 gives three rounds, 0 or less gives none.
        for (int round = 0; round < count; ++round)
            PlayLines(line.body);
    } else if (const bool isShared = words.Skip("share"); isShared || words.Skip("for")) {
        For(words, line.body, isShared);
    } else if (words.Skip("if")) {
        const Conditions::Question question = conditions_.Read(words, Conditions::Use::ASKING);
        words.ExpectEnd();
        if (question().holds)
            PlayLines(line.body);
    } else if (words.Skip("define")) {
        // Keeps a pointer, so the lines must live as long as the step may be called. A second
        // definition of a name replaces the first.
        definitions_[words.Next("the name of the new step")] = &line;
    } else if (definitions_.contains(words.Peek())) {
        // A step of the script's own wins over one of the same name in Steps, but not over the
        // block words above.
        Call(words, *definitions_.at(words.Next("a step")));
    } else {
        steps_.Take(words);
    }
}

void Player::RepeatUntil(const Lines& body, const ScriptLine* until) {
    Words words(until && until->body.empty() ? Filled(until->text) : "");
    if (!words.Skip("until"))
        throw std::runtime_error("After its steps belongs an \"until\"");
    trail_.back() = {until->number, "repeat ... " + Filled(until->text)};
    const Conditions::Question question = conditions_.Read(words, Conditions::Use::WAITING);
    // The limit is tested between rounds, so a long body may overrun it. The question comes before
    // the body, which may thus not be played at all.
    const double end = phone_.seconds() + words.SecondsOr(REPEATING_SECONDS);
    words.ExpectEnd();
    for (Conditions::Answer answer = question(); !answer.holds; answer = question()) {
        const double before = phone_.seconds();
        if (before >= end)
            throw std::runtime_error(answer.how);
        PlayLines(body);
        // A body that takes no time would never reach the end, so the clock is pushed on by one
        // step.
        if (phone_.seconds() == before)
            phone_.Step();
    }
}

void Player::For(Words& words, const Lines& body, bool isShared) {
    const std::string name = words.Next("a name");
    if (!words.Skip("in"))
        throw std::runtime_error("After the name belongs \"in\"");
    const std::string text = trail_.back().text;
    for (const std::string& value : ReadList(words)) {
        if (isShared && options_.games != "*" && !Match(options_.games, value))
            continue;
        // Counts the rounds that passed the filter above, over all shared loops of this player. Of
        // 3 shares, the second plays rounds 1, 4, 7 and so on, counted from 0.
        if (isShared && sharedRounds_++ % options_.share.count != options_.share.number - 1)
            continue;
        trail_.back().text = text + "   ($" + name + " is " + value + ")";
        if (isShared) {
            // The seed comes from the value and not from the rounds before it, so it is the same
            // in whichever share the value falls.
            Words chance("chance " + std::to_string(SeedFor(*options_.seed, value)));
            steps_.Take(chance);
        }
        PlayWith({{name, value}}, body);
    }
}

std::vector<std::string> Player::ReadList(Words& words) {
    std::vector<std::string> list;
    while (!words.isAtEnd() && words.Peek() != "except")
        for (const std::string& value : Spread(words.Next("a word")))
            list.push_back(value);
    // "1..4 except 2" leaves 1, 3 and 4.
    if (words.Skip("except"))
        while (!words.isAtEnd())
            std::erase_if(list, [unwanted = words.Next("a word")](const auto& one) { return Match(unwanted, one); });
    return list;
}

std::vector<std::string> Player::Spread(const std::string& word) {
    std::vector<std::string> values;
    if (word.starts_with("@games") || word == "@scenes") {
        Navigator(phone_).Settle();
        values = word == "@scenes" ? phone_.app().Scenes() : phone_.app().Games();
        // "@games:a*" brings its own pattern, a bare "@games" takes that of the options, and
        // "@scenes" takes all.
        const std::string wanted = Match("@games:*", word).value_or(word == "@scenes" ? "*" : options_.games);
        std::erase_if(values, [&](const std::string& value) { return !Match(wanted, value); });
        if (values.empty() && wanted != "*")
            throw std::runtime_error("The package has no game \"" + wanted + "\"");
    } else if (word.find('*') != word.npos) {
        // Looks at the screen as it is now: the list holds what the star stood for, each once, and
        // stays as it is while the loop runs.
        for (const Things::Found& found : Things(phone_, word).Find())
            if (std::ranges::find(values, found.star) == values.end())
                values.push_back(found.star);
    } else if (const auto first = Match("*..*", word); first && AsNumber(*first)) {
        // In "3..6" the first number has one character, so the last starts at index 3. "6..3"
        // yields no values.
        const double last = NumberFrom(word.substr(first->size() + 2), "the last number");
        for (int number = int(*AsNumber(*first)); number <= last; ++number)
            values.push_back(std::to_string(number));
    } else {
        values.push_back(word);
    }
    return values;
}

void Player::Call(Words& words, const ScriptLine& definition) {
    Words names(definition.text);
    names.Skip("define");
    names.Next("the name of the step");
    std::map<std::string, std::string> values;
    // Arguments go to the names by position. The definition's raw text is read, so its names are
    // not filled in.
    while (!names.isAtEnd()) {
        const std::string name = names.Next("a name");
        values[name] = words.Next(name.c_str());
    }
    words.ExpectEnd();
    PlayWith(values, definition.body);
}

void Player::PlayWith(const std::map<std::string, std::string>& values, const Lines& body) {
    // The body sees the caller's names too. One of the same name is hidden until the body is done,
    // when the copy brings it back.
    const auto outer = values_;
    for (const auto& [name, value] : values)
        values_[name] = value;
    PlayLines(body);
    values_ = outer;
}

/// A name is made of letters alone, so that "$piece_shadow" needs no braces.
std::string Player::Filled(const std::string& text) const {
    std::string filled;
    for (std::size_t i = 0; i < text.size();) {
        if (text[i] != '$') {
            filled += text[i++];
            continue;
        }
        const bool hasBraces = text[++i] == '{';
        std::string name;
        for (i += hasBraces; i < text.size() && std::isalpha(std::uint8_t(text[i])); ++i)
            name += text[i];
        // Steps over the closing brace while testing for it. The value is appended as it stands,
        // so a "$" within it is not filled in again here.
        if (!values_.contains(name) || (hasBraces && text[i++] != '}'))
            throw std::runtime_error("Nothing is called $" + name);
        filled += values_.at(name);
    }
    return filled;
}
