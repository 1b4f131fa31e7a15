#pragma once

#include "Place.h"

#include <map>

/// Fingers on the screen, and what is done with one of them. Time passes while they move.
class Hand {
public:
    explicit Hand(Phone& phone) : phone_(phone) {}

    void Begin(int finger, Platform::Point point);
    void Move(int finger, Platform::Point point);
    void End(int finger);
    void End(int finger, Platform::Point point);
    bool isDown(int finger) const { return fingers_.contains(finger); }
    /// Arrives after so many seconds, also when the goal moves meanwhile.
    void Glide(int finger, Place& goal, double seconds);

    // Each of these puts a finger down at `start`, and lifts it whatever happens.
    void Press(Platform::Point start, double seconds);
    void Drag(Platform::Point start, const Place& held, std::vector<Place>& way, double seconds);
    /// Brings the middle of what it holds to the goal, however that hangs on the finger.
    void Carry(Platform::Point start, Place& held, Place& goal, double seconds);
    /// To and fro over all of the area, row by row.
    void Rub(Platform::Point start, const Place& held, Place& area, double seconds);
    /// Stays on whatever the goal describes from step to step, and waits while there is nothing.
    void Follow(Platform::Point start, const Place& held, Place& goal, double seconds);

private:
    void WithFingerDown(Platform::Point start, const std::function<void()>& movement);
    Platform::Point PointOf(int finger) const;

    Phone& phone_;
    std::map<int, Platform::Point> fingers_;
};
