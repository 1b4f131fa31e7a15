/*
 * Times the steps and frames of the app and prints the figures. A visit reads memory at home,
 * enters with a step callback that adds up the seconds until a scene is there, stays with a second
 * callback that collects update and frame times, then goes home again to see what memory was kept.
 * Both callbacks sit in the phone's single `onStep` slot, so one watch must end before the next
 * begins.
 */
#include "Stopwatch.h"

#include "Navigator.h"

#include "Platform/Media/Loading.h"

#include <algorithm>

using namespace Platform;

namespace {

constexpr double RESTING_SECONDS = 3;   // until a scene has loaded, and let go of, all it is going to
constexpr long STEPS_BETWEEN_FRAMES = 15;

/// Hears of every step for as long as it lives.
class StepWatch {
public:
    StepWatch(Phone& phone, std::function<void(Phone::StepCost)> onStep) : phone_(phone) {
        phone_.onStep = std::move(onStep);
    }
    // Empties the slot rather than restoring an earlier callback, so watches cannot be nested.
    ~StepWatch() { phone_.onStep = nullptr; }

private:
    Phone& phone_;
};

// Read before and after a visit under the same conditions, at home, rested and drawn, so that the
// difference is what the visit left behind.
double MegabytesAtHome(Phone& phone) {
    Navigator(phone).Retreat();
    phone.Run(RESTING_SECONDS);
    phone.Draw();
    return PeakMemory::megabytesInUse();
}

double FrameMilliseconds(Phone& phone) {
    phone.application().stage().RequestRedraw();
    return MillisecondsOf([&] { phone.Draw(); });
}

/// As on a device: no step is shorter than 1/60 s, and a load takes as long as its worker does.
double SecondsToEnter(Phone& phone, const std::function<void()>& enter) {
    double seconds = 0;
    bool hasLeftHome = false;
    bool isThere = false;
    const StepWatch watch(phone, [&](Phone::StepCost cost) {
        hasLeftHome |= !phone.app().isAtHome();
        if (!hasLeftHome || isThere)
            return;
        // Costs are in ms: 40 waiting and 10 updating count as 0.05 s, while a step of 2 ms still
        // counts as a whole STEP_SECONDS.
        seconds += std::max(Application::STEP_SECONDS, (cost.waiting + cost.update) / 1000);
        isThere = !phone.app().sceneName().empty();
        if (isThere)
            seconds += FrameMilliseconds(phone) / 1000;
    });
    // With loads finishing after one step, their real duration shows up as waiting instead of as a
    // fixed number of steps.
    Workers::instance().SetStepsToFinish(1);
    enter();
    Workers::instance().SetStepsToFinish(STEPS_TO_LOAD);
    return seconds;
}

}   // namespace

void MeasureVisit(Phone& phone, const std::string& name, const std::function<void()>& enter,
                  const std::function<void()>& stay) {
    const double before = MegabytesAtHome(phone);
    const double firstScreen = SecondsToEnter(phone, enter);
    StepTimes updates;
    StepTimes frames;
    {
        const PlayableApp& app = phone.app();
        long count = 0;
        bool wasThere = true;   // the step in which a scene comes belongs to its way there
        const StepWatch watch(phone, [&, scene = app.sceneElement(), key = app.gameKey()](Phone::StepCost cost) {
            const bool isThere = phone.application().isActive() && app.sceneElement() == scene && app.gameKey() == key;
            // Counts a step only if the one before was there too, which leaves out the step of
            // each return.
            if (!std::exchange(wasThere, isThere) || !isThere)
                return;
            updates.Add(cost.update);
            if (++count % STEPS_BETWEEN_FRAMES == 0)
                frames.Add(FrameMilliseconds(phone));
        });
        stay();
    }
    // The block above has ended its watch, so the way home is in none of the step times.
    const double kept = MegabytesAtHome(phone) - before;
    std::printf("figures %s %.2f %.2f %.1f %.2f %.0f %.1f\n", name.c_str(), updates.Percentile(99),
                updates.Percentile(100), frames.Percentile(50), firstScreen, phone.memory().megabytes(), kept);
}

void MeasureMoment(Phone& phone, const std::string& name, double seconds) {
    StepTimes updates;
    StepTimes frames;
    const StepWatch watch(phone, [&](Phone::StepCost cost) {
        updates.Add(cost.update);
        frames.Add(FrameMilliseconds(phone));
    });
    phone.Run(seconds);
    std::printf("%-16s update: 99 %% %.2f ms, longest %.2f ms; frame: median %.1f ms, longest %.1f ms; %.0f MB\n",
                name.c_str(), updates.Percentile(99), updates.Percentile(100), frames.Percentile(50),
                frames.Percentile(100), phone.memory().megabytes());
}
