/*
 * Plays with the app at random, as a small child would, for a given time. `Storm` repeats `Act`,
 * which draws one gesture by weight; a gesture mostly just puts fingers down with a path and a
 * number of steps, and returns. `Wait` then passes the time: it moves the fingers, steps the
 * phone, draws now and then and checks that a scene is there. Gestures therefore overlap, as a
 * finger stays down through later acts until its steps are used up. All chance comes from one
 * seeded generator, so adding or reordering draws changes every storm that follows from a seed.
 */
#include "Toddler.h"

#include <algorithm>

using namespace Platform;

namespace {

constexpr double SECONDS_BETWEEN_FRAMES = 3;   // drawing takes far longer than all else
constexpr double SECONDS_OUTSIDE_GAME = 0.7;
constexpr double SECONDS_OUTSIDE_SCENE = 5;
constexpr double LONGEST_SWITCH_SECONDS = 30;
constexpr int TRIES_TO_HIT = 6;

/// What listens to touches, and apart from it the pictures: many a game listens for all of its own in one place.
void CollectTemptations(DisplayObject& object, std::vector<DisplayObject*>& listening,
                        std::vector<DisplayObject*>& pictures) {
    if (!object.visible() || !object.touchable())
        return;
    // The root itself is left out, as it has no parent; what it holds is still searched.
    if (object.parent() && object.HasListener(TouchEvent::TYPE))
        listening.push_back(&object);
    if (const auto* container = dynamic_cast<Container*>(&object))
        for (const Ref<DisplayObject>& child : container->children())
            CollectTemptations(*child, listening, pictures);
    else
        pictures.push_back(&object);
}

}   // namespace

Toddler::Toddler(Phone& phone, std::uint64_t seed, bool isTold) : phone_(phone), chance_(seed), isTold_(isTold) {}

void Toddler::Storm(double seconds, const std::function<void()>& comeBack) {
    const PlayableApp& app = phone_.app();
    start_ = where();
    // A storm that starts at home may wander anywhere, so leaving neither ends it nor calls for a
    // way back.
    const bool roams = app.isAtHome();
    const double patience = app.gameKey().empty() ? SECONDS_OUTSIDE_SCENE : SECONDS_OUTSIDE_GAME;
    double lastThere = phone_.seconds();
    for (double left = seconds; left > 0;) {
        const double before = phone_.seconds();
        Act();
        // Only the time of the act is taken off, so what `comeBack` needs does not shorten the
        // storm.
        left -= phone_.seconds() - before;
        if (roams || where() == start_) {
            lastThere = phone_.seconds();
        } else if (!comeBack) {
            // Without a way back, the storm is over as soon as it has left its place.
            break;
        } else if (phone_.seconds() - lastThere > patience && left > 0) {
            comeBack();
            lastThere = phone_.seconds();
        }
    }
    // Gestures may still be under way, so their fingers are lifted before the app settles.
    for (int index = 0; index <= PALM; ++index)
        hand_.End(FIRST_ID + index);
    Navigator(phone_).Settle();
}

std::string Toddler::where() const {
    return phone_.app().sceneElement() + " " + phone_.app().gameKey();
}

void Toddler::Act() {
    static constexpr struct {
        double weight;
        const char* name;
        void (Toddler::*act)();
    } ACTS[] = {
        {40, "taps", &Toddler::Tap},
        {8, "taps anywhere", &Toddler::TapBeside},
        {7, "hammers", &Toddler::Burst},
        {4, "holds", &Toddler::Hold},
        {17, "drags", &Toddler::Drag},
        {5, "scribbles", &Toddler::Scribble},
        {7, "grabs", &Toddler::Grab},
        {3, "rests a palm", &Toddler::RestPalm},
        {4, "watches", &Toddler::Watch},
        {3, "presses Back", &Toddler::PressBack},
        {2, "goes to the background", &Toddler::GoAway},
    };
    // The weights add up to 100. A lot of 45 less 40 leaves 5 and moves on, less 8 falls below 0
    // and stops at "taps anywhere". The last entry takes whatever is left.
    double lot = Between(0, 100);
    const auto* chosen = std::begin(ACTS);
    while (chosen + 1 != std::end(ACTS) && (lot -= chosen->weight) >= 0)
        ++chosen;
    if (isTold_)
        std::printf("%8.2f   in \"%s\" the toddler %s\n", phone_.seconds(), phone_.app().sceneName().c_str(),
                    chosen->name);
    (this->*chosen->act)();
    // Even a wait of 0 takes one step, so each act uses up some of the storm's time.
    Wait(Between(0, 1) < 0.3 ? 0 : Between(0.05, 0.4));
}

void Toddler::Tap() {
    const Point point = SomeThing();
    PutDown({point, point, 0, StepsIn(Between(0, 0.15))});
}

void Toddler::TapBeside() {
    const Point point = Anywhere();
    PutDown({point, point, 1, StepsIn(Between(0, 0.15))});
}

void Toddler::Burst() {
    const Point point = SomeThing();
    // The cast cuts off the fraction, which makes 2 to 8 taps.
    for (int taps = int(Between(2, 9)); taps > 0; --taps) {
        PutDown({point, point, 0, StepsIn(Between(0, 0.05))});
        Wait(Between(0, 0.12));
    }
}

void Toddler::Hold() {
    const Point point = SomeThing();
    PutDown({point, point, 2, StepsIn(Between(0.5, 3))});
}

void Toddler::Drag() {
    const Point from = SomeThing();
    const Point to = Between(0, 1) < 0.6 ? SomeThing() : Anywhere();
    const double seconds = Between(0.05, 0.8);
    PutDown({from, to, 1, StepsIn(seconds)});
    // Often shorter than the drag: one of 0.5 s is waited for between 0.15 and 0.6 s, so the next
    // act may begin while it still moves.
    Wait(seconds * Between(0.3, 1.2));
}

void Toddler::Scribble() {
    const Point from = SomeThing();
    PutDown({from, SomeThing(), 70, StepsIn(Between(0.4, 1.5))});
}

void Toddler::Grab() {
    // From 2 to FINGER_COUNT fingers, put down without a wait between them, so they land together.
    for (int count = int(Between(2, FINGER_COUNT + 1)); count > 0; --count) {
        const Point from = SomeThing();
        const Point to = Between(0, 1) < 0.5 ? from : Anywhere();
        PutDown({from, to, 0, StepsIn(Between(0, 1) < 0.5 ? 0.1 : Between(0.1, 0.8))});
    }
}

void Toddler::RestPalm() {
    Point point = Anywhere();
    if (Between(0, 1) < 0.5)
        point.y = phone_.screen().height * Between(0.92, 1);
    // The palm has an index of its own and takes none from the fingers. One that still rests is
    // left alone.
    if (!hand_.isDown(FIRST_ID + PALM))
        PutDown(PALM, {point, point, 4, StepsIn(Between(2, 10))});
}

void Toddler::Watch() {
    Wait(Between(0.5, 2.5));
}

/// At home Back would close the app, which is then only put aside for a moment.
void Toddler::PressBack() {
    if (phone_.application().isActive() && phone_.app().isAtHome())
        GoAway();
    else
        phone_.application().PressKey(Key::BACK);
}

void Toddler::GoAway() {
    phone_.application().Deactivate();
    Wait(Between(0, 0.5));
    phone_.application().Activate();
}

void Toddler::PutDown(Finger finger) {
    // Takes the first free index; if every finger is down, the new one is dropped.
    for (int index = 0; index < FINGER_COUNT; ++index)
        if (!hand_.isDown(FIRST_ID + index))
            return PutDown(index, finger);
}

void Toddler::PutDown(int index, Finger finger) {
    // While the app is away from where the storm began, no finger goes down, but time still
    // passes.
    if (keepsToOnePlace_ && where() != start_)
        return;
    if (isTold_)
        std::printf("%13s%.0f,%.0f to %.0f,%.0f in %ld steps\n", "", finger.from.x, finger.from.y, finger.to.x,
                    finger.to.y, finger.steps);
    // Replaces the whole record, so the age of the last finger at this index does not carry over.
    fingers_[std::size_t(index)] = finger;
    hand_.Begin(FIRST_ID + index, finger.from);
}

/// At least one step.
void Toddler::Wait(double seconds) {
    for (long steps = std::max(1L, StepsIn(seconds)); steps > 0; --steps) {
        // Fingers move before the step, so the app deals with them in that same step.
        MoveFingers();
        phone_.Step();
        if (++stepCount_ % StepsIn(SECONDS_BETWEEN_FRAMES) == 0)
            phone_.Draw();
        ExpectLife();
    }
}

void Toddler::MoveFingers() {
    for (int index = 0; index <= PALM; ++index) {
        Finger& finger = fingers_[std::size_t(index)];
        if (!hand_.isDown(FIRST_ID + index))
            continue;
        if (finger.age == finger.steps) {
            // The first call only ages the finger, so it rests where it landed. With 3 steps, the
            // second call moves it to 2/3 of the way, the third to the end, and the fourth lifts
            // it.
            hand_.End(FIRST_ID + index);
        } else if (finger.age++ > 0) {
            const double x = Between(-finger.trembling, finger.trembling);
            const Point trembling = phone_.FromDesign({x, Between(-finger.trembling, finger.trembling)});
            const double share = double(finger.age) / double(finger.steps);
            hand_.Move(FIRST_ID + index, finger.from + (finger.to - finger.from) * share + trembling);
        }
    }
}

void Toddler::ExpectLife() {
    if (!phone_.app().sceneName().empty())
        stepsWithoutScene_ = 0;
    else if (phone_.application().isActive() && ++stepsWithoutScene_ > StepsIn(LONGEST_SWITCH_SECONDS))
        throw std::runtime_error("The app is stuck between two scenes");
}

Point Toddler::SomeThing() {
    Application& application = phone_.application();
    // An app in the background gets no touches from here; the device layer is offered instead.
    Stage& stage = application.isActive() ? application.stage() : application.deviceLayer();
    std::vector<DisplayObject*> listening;
    std::vector<DisplayObject*> pictures;
    CollectTemptations(stage, listening, pictures);
    // Mostly what listens, but pictures in 3 of 10 cases, or whenever nothing listens.
    const std::vector<DisplayObject*>& things = listening.empty() || Between(0, 1) < 0.3 ? pictures : listening;
    for (int tries = things.empty() ? 0 : TRIES_TO_HIT; tries > 0; --tries) {
        const DisplayObject& thing = *things[std::size_t(Between(0, double(things.size())))];
        const Rectangle seen = thing.StageBounds().Intersection(phone_.screen());
        if (seen.isEmpty())
            continue;
        const double x = seen.x + seen.width * Between(0.15, 0.85);
        const Point point{x, seen.y + seen.height * Between(0.15, 0.85)};
        // Something else may cover the point; then another thing is drawn, and after TRIES_TO_HIT
        // misses any point will do.
        if (const DisplayObject* hit = stage.HitTest(point); hit && (hit == &thing || hit->isDescendantOf(thing)))
            return point;
    }
    return Anywhere();
}

Point Toddler::Anywhere() {
    const double x = Between(0, phone_.screen().width);
    return {x, Between(0, phone_.screen().height)};
}

double Toddler::Between(double least, double most) {
    // The shift leaves 53 bits of a 64-bit draw, as many as a double holds exactly, and the factor
    // makes them a share from 0 to just below 1. From 0 up to a size it thus stays a valid index.
    return least + (most - least) * double(chance_() >> 11) * 0x1p-53;
}
