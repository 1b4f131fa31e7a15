/*
 * Plays gestures on the app as touches that begin, move and end, with steps of the phone between
 * them. Begin, Move and End keep fingers_ in line with what the app has been told. The longer
 * gestures run inside WithFingerDown, which puts the finger down and lifts it again, and steer it
 * through Glide or a loop of their own. Goals are asked for their middle step by step, so a moving
 * one is still met.
 */
#include "Hand.h"

#include <algorithm>
#include <cmath>

using namespace Platform;

namespace {

constexpr int FINGER = 0;
constexpr int CORRECTIONS = 3;             // of a thing that is carried
constexpr double SETTLING_SECONDS = 0.1;   // for it to catch up with the finger
constexpr double RUBBING_SPEED = 40;       // design units a step; also the distance between rows
constexpr double SMALLEST_RUBBING = 60;

double Length(Point way) {
    return std::hypot(way.x, way.y);
}

/// 0 → 1 → 0 while `way` goes from 0 to 2, and so on.
double ToAndFro(double way) {
    return 1 - std::abs(std::fmod(way, 2) - 1);
}

}   // namespace

void Hand::Begin(int finger, Point point) {
    fingers_[finger] = point;
    phone_.application().TouchBegan(finger, point);
}

void Hand::Move(int finger, Point point) {
    // A finger that is not down is passed on to the app but not noted, so a move alone does not
    // make isDown true.
    if (isDown(finger))
        fingers_[finger] = point;
    phone_.application().TouchMoved(finger, point);
}

void Hand::End(int finger) {
    // Without a finger down there is nothing to end; the version with a point tells the app in any
    // case.
    if (isDown(finger))
        End(finger, PointOf(finger));
}

void Hand::End(int finger, Point point) {
    fingers_.erase(finger);
    phone_.application().TouchEnded(finger, point);
}

Point Hand::PointOf(int finger) const {
    if (!isDown(finger))
        throw std::runtime_error("Finger " + std::to_string(finger) + " is not on the screen");
    return fingers_.at(finger);
}

void Hand::Glide(int finger, Place& goal, double seconds) {
    const Point from = PointOf(finger);
    const long steps = std::max(1L, StepsIn(seconds));
    for (long i = 1; i <= steps; ++i) {
        // Measured from the fixed start to where the goal is now: in four steps the finger covers
        // 1/4, 1/2, 3/4 and then all of the way. At least one step is made, so zero seconds is a
        // jump.
        Move(finger, from + (goal.middle() - from) * (double(i) / double(steps)));
        phone_.Step();
    }
}

void Hand::Press(Point start, double seconds) {
    Begin(FINGER, start);
    // Zero seconds makes no step here, which gives a tap: down and up at once, noticed by the app
    // in the step after.
    phone_.Run(seconds);
    End(FINGER);
    phone_.Step();
}

void Hand::WithFingerDown(Point start, const std::function<void()>& movement) {
    Begin(FINGER, start);
    phone_.Step();   // a goal may show itself only now
    try {
        // When a goal is missing, the finger is lifted and a step made before the exception goes
        // on, so that a caller who carries on finds no finger left down.
        movement();
    } catch (const NotThere&) {
        End(FINGER);
        phone_.Step();
        throw;
    }
    End(FINGER);
    phone_.Step();
}

void Hand::Drag(Point start, const Place& held, std::vector<Place>& way, double seconds) {
    WithFingerDown(start, [&] {
        for (Place& goal : way) {
            try {
                goal.ChooseAsGoal(held.object());
            } catch (const NotThere&) {
                goal.ChooseAsGoal();   // from one end of a thing to the other
            }
            // Each goal gets an equal share of the time: 3 s over three places is 1 s each.
            Glide(FINGER, goal, seconds / double(way.size()));
        }
    });
}

void Hand::Carry(Point start, Place& held, Place& goal, double seconds) {
    // Taken before the touch, to tell later whether the thing has moved at all.
    const Point restingPlace = held.area().center();
    WithFingerDown(start, [&] {
        goal.ChooseAsGoal(held.object());
        Glide(FINGER, goal, seconds);
        for (int i = 0; i < CORRECTIONS; ++i) {
            phone_.Run(SETTLING_SECONDS);
            const Point middle = held.area().center();
            const Point missing = goal.middle() - middle;
            // A thing has come along if it is now nearer to the goal than to its resting place.
            // From 100 to a goal at 500, one that hangs at 480 lacks 20 and has come 380, so the
            // finger goes 20 further; one that stayed at 100 is given up.
            const bool hasComeAlong = held.object() && Length(missing) < Length(middle - restingPlace);
            if (!hasComeAlong || Length(missing) < 1)
                break;
            Move(FINGER, PointOf(FINGER) + missing);
        }
    });
}

void Hand::Rub(Point start, const Place& held, Place& area, double seconds) {
    WithFingerDown(start, [&] {
        area.ChooseAsGoal(held.object());
        const double unit = phone_.FromDesign({1, 1}).x;
        const long steps = std::max(1L, StepsIn(seconds));
        double across = 0;
        for (long i = 0; i < steps; ++i) {
            const Point middle = area.middle();
            const double width = std::max(area.area().width, SMALLEST_RUBBING * unit);
            const double height = std::max(area.area().height, SMALLEST_RUBBING * unit);
            // In a hurry the finger goes faster, so that it leaves out no row.
            const double rows = std::ceil(height / (RUBBING_SPEED * unit));
            // One unit of this is one crossing of the width. With a unit of 1, an area of 200 x
            // 100 has 3 rows and 0.2 of a crossing a step; with just 6 steps in all it becomes 3 /
            // 6 = 0.5. More than 0.5 is not allowed, or the finger would jump from edge to edge.
            across += std::min(0.5, std::max(RUBBING_SPEED * unit / width, rows / double(steps)));
            Move(FINGER, middle + Point{(ToAndFro(across) - 0.5) * width, (ToAndFro(across / rows) - 0.5) * height});
            phone_.Step();
        }
    });
}

void Hand::Follow(Point start, const Place& held, Place& goal, double seconds) {
    WithFingerDown(start, [&] {
        for (long steps = StepsIn(seconds); steps > 0; --steps) {
            try {
                // Chosen afresh at each step. When nothing fits, the finger rests where it is and
                // the step below still passes, so the wait ends in time.
                goal.ChooseAsGoal(held.object());
                Move(FINGER, goal.middle());
            } catch (const NotThere&) {   // the next one may be on its way
            }
            phone_.Step();
        }
    });
}
