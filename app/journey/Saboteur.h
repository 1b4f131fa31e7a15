#pragma once

#include "Navigator.h"

#include <mutex>
#include <set>
#include <string>

/// Plays a game whose files are missing. The app must say which, let the child out, and live.
///
/// It needs to know nothing of the game: whatever of one kind the app asks for, and had not read before the first
/// game was spoilt, is not there. The package itself stays as it is.
class Saboteur {
public:
    explicit Saboteur(Phone& phone);   // as early as may be
    ~Saboteur();

    /// `kind` is "atlas", "sound", "figure" or "some", which is every third file of any kind. `meanwhile` is done if
    /// the game starts all the same. Throws std::runtime_error when the app fails the test.
    void Spoil(const std::string& key, const std::string& kind, const std::function<void()>& meanwhile);

private:
    bool isThere(const std::string& file);   // on any thread
    void Lose(const std::string& kind);
    void ExpectReport(std::size_t firstError);

    Phone& phone_;
    const std::string package_;
    std::mutex mutex_;   // for all below
    std::string lostKind_;
    bool hasBegun_ = false;
    std::set<std::string> spared_;
    std::set<std::string> everLost_;
    std::set<std::string> newlyLost_;
};
