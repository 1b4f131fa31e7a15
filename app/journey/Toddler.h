#pragma once

#include "Hand.h"
#include "Navigator.h"

#include <array>
#include <random>
#include <string>

/// Somebody of two years with the device in both hands: taps on things and beside them, bursts, drags, several fingers,
/// a palm that stays down while screens change, Back, the background.
///
/// Its chance is its own, so the same seed gives the same storm and takes nothing from the app's.
class Toddler {
public:
    Toddler(Phone& phone, std::uint64_t seed, bool isTold);

    /// `comeBack` is called when the toddler has been away for a while from where it began; at home it roams freely.
    /// Without `comeBack` the storm is over as soon as it has led away.
    /// Afterwards no finger is down, and the app is in front and shows a scene.
    void Storm(double seconds, const std::function<void()>& comeBack);

    /// From now on it touches nothing outside the game or scene in which its storm begins.
    void KeepToOnePlace() { keepsToOnePlace_ = true; }

private:
    struct Finger {
        Platform::Point from;
        Platform::Point to;
        double trembling = 0;
        long steps = 0;
        long age = 0;
    };
    static constexpr int FINGER_COUNT = 4;
    static constexpr int PALM = FINGER_COUNT;
    static constexpr int FIRST_ID = 100;   // those below are the script's

    void Act();
    void Tap();
    void TapBeside();
    void Burst();
    void Hold();
    void Drag();
    void Scribble();
    void Grab();
    void RestPalm();
    void Watch();
    void PressBack();
    void GoAway();

    std::string where() const;
    void PutDown(Finger finger);
    void PutDown(int index, Finger finger);
    void Wait(double seconds);
    void MoveFingers();
    void ExpectLife();
    Platform::Point SomeThing();
    Platform::Point Anywhere();
    double Between(double least, double most);

    Phone& phone_;
    Hand hand_{phone_};
    std::mt19937_64 chance_;
    bool isTold_;
    bool keepsToOnePlace_ = false;
    std::string start_;   // where the storm began
    std::array<Finger, FINGER_COUNT + 1> fingers_;
    long stepCount_ = 0;
    long stepsWithoutScene_ = 0;
};
