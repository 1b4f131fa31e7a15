#pragma once

#include "Phone.h"

#include <string>

/// Gets somewhere from wherever the app is: out of the background, past an ad, out of another game.
/// Throws std::runtime_error when the app does not arrive.
class Navigator {
public:
    explicit Navigator(Phone& phone) : phone_(phone) {}

    void Play(const std::string& key);
    /// Asks for the game, and leaves the waiting to the caller. What runs now must have been left.
    void Request(const std::string& key);
    void Visit(const std::string& scene, const std::string& item);
    /// With the back key, and "ok" where that asks: as a child would who has had enough.
    void Retreat();
    void LeaveGame();

    /// Until a scene is there, and nothing of the device lies over it.
    void Settle();

private:
    void GoBackUntil(const std::function<bool()>& isThere, std::uint32_t scenesAtOnce);
    void PressBack();

    Phone& phone_;
};
