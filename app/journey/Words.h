#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

/// What is still unread of a line. Whoever asks for a word says what belongs there, for the complaint.
class Words {
public:
    explicit Words(std::string line);

    std::string Next(const char* what);
    double Number(const char* what);
    double Seconds();
    double SecondsOr(double usual) { return isAtEnd() ? usual : Seconds(); }
    double LastSeconds();               // from the other end of the line
    bool Skip(std::string_view word);   // true when that was the next one
    std::string Rest();                 // as it was written
    void ExpectEnd();

    std::string Peek() const { return isAtEnd() ? "" : Word(spans_[next_]); }
    bool isNumberNext() const;
    bool isNumberLast() const;
    std::size_t count() const { return spans_.size() - next_; }
    bool isAtEnd() const { return count() == 0; }

private:
    struct Span {
        std::size_t from, to;
    };
    std::string Word(Span span) const { return line_.substr(span.from, span.to - span.from); }

    std::string line_;
    std::vector<Span> spans_;
    std::size_t next_ = 0;
};

std::optional<double> AsNumber(const std::string& word);   // only when all of it is one
double NumberFrom(const std::string& word, const char* what);

/// `*` stands for any letters, `?` for one, and commas part alternatives: "mole_?,rabbit*".
/// The answer is what the first `*` stood for; without one, all of the text.
std::optional<std::string> Match(std::string_view patterns, std::string_view text);

/// A number against "3", ">3", ">=3", "<3" or "<=3". False when `wanted` is none of these.
bool isAsWanted(double number, const std::string& wanted);
