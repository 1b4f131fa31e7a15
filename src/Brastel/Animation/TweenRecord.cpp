/*
 * Walks once through the members of a JSON record and hands their values to a tween: names of
 * running options go to their setters, other names to Property as end values.
 */
#include "Brastel/Animation/TweenRecord.h"

namespace Brastel {

void ApplyTweenRecord(Tween& tween, const Value& record) {
    for (const auto& [name, value] : record.members()) {
        if (name == "delay")
            tween.Delay(value.AsNumber());
        else if (name == "repeatCount")
            tween.Repeat(value.AsInteger());
        else if (name == "repeatDelay")
            tween.PauseBetweenRuns(value.AsNumber());
        else if (name == "reverse")
            tween.Reverse(value.AsFlag());
        else if (name != "transition")
            tween.Property(name, value.AsNumber());
    }
}

}   // namespace Brastel
