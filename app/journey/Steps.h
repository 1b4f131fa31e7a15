#pragma once

#include "Conditions.h"
#include "Hand.h"
#include "Navigator.h"
#include "Saboteur.h"

/// The steps of a script that take one line: each reads its words and does what they say.
class Steps {
public:
    Steps(Phone& phone, Conditions& conditions, const Options& options);

    /// Throws std::runtime_error when there is no such step, when it cannot be done or does not hold.
    void Take(Words& words);

private:
    void Run(Words& words);
    void Until(Words& words);
    void Expect(Words& words);
    void Forget(Words& words);
    void Weigh(Words& words);
    void Chance(Words& words);
    void Store(Words& words);

    void Play(Words& words);
    void Visit(Words& words);
    void Open(Words& words);
    void Retreat(Words& words);
    void Storm(Words& words);
    void Spoil(Words& words);
    void Measure(Words& words);
    void Time(Words& words);

    void Tap(Words& words);
    void Hold(Words& words);
    void Drag(Words& words);
    void Carry(Words& words);
    void Rub(Words& words);
    void Follow(Words& words);
    void Touch(Words& words);
    void Back(Words& words);
    void PressKey(Words& words);
    void Leave(Words& words);
    void Return(Words& words);

    void Picture(Words& words);
    void Tree(Words& words);
    void Say(Words& words);

    void StormHere(double seconds, bool keepsToOnePlace = false);
    using Stroke = void (Hand::*)(Platform::Point, const Place&, Place&, double);
    void StrokeWithTool(Words& words, Stroke stroke);
    Platform::Point ToTouch(Place& place) const { return place.ChooseToTouch(isOptional_); }

    Phone& phone_;
    Conditions& conditions_;
    const Options& options_;
    Hand hand_{phone_};
    Navigator navigator_{phone_};
    Saboteur saboteur_{phone_};
    bool isOptional_ = false;   // the step under way has a question mark
    std::uint64_t stormSeed_;
};
