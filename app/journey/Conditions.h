#pragma once

#include "Phone.h"
#include "Words.h"

#include <functional>
#include <optional>
#include <set>
#include <string>

/// What a script can expect, wait for and ask about.
class Conditions {
public:
    explicit Conditions(Phone& phone) : phone_(phone) {}

    struct Answer {
        bool holds;
        std::string how;   // what is the case, in words
    };
    using Question = std::function<Answer()>;

    /// Whoever waits may name seconds after the condition, and waits for an event that nobody has waited for before.
    enum class Use { ASKING, WAITING, WAITING_FOR_NONE };
    Question Read(Words& words, Use use);

    void ForgetEvents();
    void Weigh();   // growth is counted from here

private:
    Question Scene(const std::string& name) const;
    Question Game(const std::string& key) const;
    Question Played(const std::string& key) const;
    Question Ended() const;
    Question Count(const std::string& things, const std::string& wanted) const;
    Question Event(Words& words, Use use);
    Question Stored(Words& words, Use use) const;
    static Question File(const std::string& name);
    Question Error(const std::string& words) const;
    Question Exit(const std::string& status) const;
    Question Memory(double mostMegabytes) const;
    Question Growth(double mostMegabytes) const;
    static Question Work(double mostSeconds);

    Phone& phone_;
    std::size_t firstEvent_ = 0;
    std::set<std::size_t> awaitedEvents_;
    std::optional<double> weight_;   // in megabytes
};
