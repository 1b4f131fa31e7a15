/*
 * Cuts a line into words and compares words and numbers with patterns. The constructor records
 * where each word lies; reading then moves an index forward or drops a span from the back, while
 * the line itself stays whole. A word that is missing or unfit ends in a std::runtime_error,
 * whereas AsNumber and Match answer with an empty optional.
 */
#include "Words.h"

#include <cmath>
#include <stdexcept>

namespace {

constexpr auto BLANKS = " \t";

// Given "rabbit*" and "rabbit_3", the loop eats "rabbit", then the star tries "", "_" and "_3"
// until the rest of the pattern fits the rest of the text, so the answer is "_3".
std::optional<std::string> MatchOne(std::string_view pattern, std::string_view text, std::string_view whole) {
    while (!pattern.empty() && !text.empty() && pattern[0] != '*' && (pattern[0] == '?' || pattern[0] == text[0])) {
        pattern.remove_prefix(1);
        text.remove_prefix(1);
    }
    if (!pattern.starts_with('*'))
        return pattern.empty() && text.empty() ? std::optional<std::string>(whole) : std::nullopt;
    for (std::size_t length = 0; length <= text.size(); ++length)
        if (MatchOne(pattern.substr(1), text.substr(length), ""))
            return std::string(text.substr(0, length));
    return std::nullopt;
}

}   // namespace

Words::Words(std::string line) : line_(std::move(line)) {
    for (std::size_t from = line_.find_first_not_of(BLANKS); from != line_.npos;) {
        // The last word may have no blank behind it; the search then gives npos, which is cut down
        // to the line's length.
        const std::size_t to = std::min(line_.find_first_of(BLANKS, from), line_.size());
        spans_.push_back({from, to});
        from = line_.find_first_not_of(BLANKS, to);
    }
}

std::string Words::Next(const char* what) {
    if (isAtEnd())
        throw std::runtime_error(std::string("Here belongs ") + what);
    return Word(spans_[next_++]);
}

double Words::Number(const char* what) {
    return NumberFrom(Next(what), what);
}

double Words::Seconds() {
    return Number("a number of seconds");
}

double Words::LastSeconds() {
    if (!isNumberLast())
        throw std::runtime_error("At the end belongs a number of seconds");
    const double seconds = *AsNumber(Word(spans_.back()));
    // With its span gone, Next, Rest and count no longer see this number.
    spans_.pop_back();
    return seconds;
}

bool Words::Skip(std::string_view word) {
    if (Peek() != word)
        return false;
    ++next_;
    return true;
}

std::string Words::Rest() {
    // Cut from the line in one piece, so that the blanks between the words survive.
    const std::string rest = isAtEnd() ? "" : Word({spans_[next_].from, spans_.back().to});
    next_ = spans_.size();
    return rest;
}

void Words::ExpectEnd() {
    if (!isAtEnd())
        throw std::runtime_error("Nobody reads \"" + Rest() + "\"");
}

bool Words::isNumberNext() const {
    return AsNumber(Peek()).has_value();
}

bool Words::isNumberLast() const {
    return !isAtEnd() && AsNumber(Word(spans_.back()));
}

std::optional<double> AsNumber(const std::string& word) {
    char* end = nullptr;
    const double number = std::strtod(word.c_str(), &end);
    // Refuses "3x", where `end` stops at the x, and also "inf" and "nan", which strtod would
    // accept.
    return word.empty() || *end || !std::isfinite(number) ? std::nullopt : std::optional(number);
}

double NumberFrom(const std::string& word, const char* what) {
    if (const std::optional<double> number = AsNumber(word))
        return *number;
    throw std::runtime_error(std::string("Here belongs ") + what + ", not \"" + word + "\"");
}

std::optional<std::string> Match(std::string_view patterns, std::string_view text) {
    for (;;) {
        const std::size_t comma = patterns.find(',');
        if (auto found = MatchOne(patterns.substr(0, comma), text, text); found || comma == patterns.npos)
            return found;
        patterns.remove_prefix(comma + 1);
    }
}

bool isAsWanted(double number, const std::string& wanted) {
    // From ">=3" come the sign ">=" and the limit 3: 3 passes by the "=", 4 by the leading ">",
    // and 2 fails. Without a sign only equality passes.
    const std::string sign = wanted.substr(0, wanted.find_first_not_of("<=>"));
    const std::optional<double> limit = AsNumber(wanted.substr(sign.size()));
    if (!limit)
        return false;
    if (number == *limit)
        return sign.empty() || sign.ends_with('=');
    return sign.starts_with(number < *limit ? '<' : '>');
}
