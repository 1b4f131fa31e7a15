/*
 * Brings the app to a wanted game or scene and throws when it does not get there. The ways share
 * Settle, which steps the phone until the app is active and has a scene, so that the next question
 * about the scene has an answer. Play and Visit use the app's own calls, whereas Retreat works
 * with the back key and taps. Loops are bounded by tries or by the phone's time, not by the clock
 * on the wall.
 */
#include "Navigator.h"

#include "Hand.h"

#include <stdexcept>

using namespace Platform;

namespace {
constexpr double LONGEST_WAY_SECONDS = 60;
constexpr double SECONDS_BETWEEN_BACKS = 0.5;
constexpr int MOST_TRIES = 8;
constexpr std::uint32_t ALL_THE_WAY = 1000;
}   // namespace

void Navigator::Play(const std::string& key) {
    LeaveGame();
    Request(key);
    Settle();
    // Request tells only that the game exists; whether it really came up shows after settling.
    if (phone_.app().gameKey() != key)
        throw std::runtime_error(key + " is not being played; the scene is \"" + phone_.app().sceneName() + "\"");
}

void Navigator::Request(const std::string& key) {
    if (!phone_.app().Play(key))
        throw std::runtime_error("The package has no game \"" + key + "\"");
}

void Navigator::Visit(const std::string& scene, const std::string& item) {
    GoBackUntil([&] { return phone_.app().isAtHome(); }, ALL_THE_WAY);   // so that Back leads where it does for a child
    // Home may itself be the scene that is wanted, and then nothing has to be opened.
    if (phone_.app().sceneElement() != scene && !phone_.app().Open(scene, item))
        throw std::runtime_error("There is no scene \"" + scene + "\"");
    Settle();
    if (phone_.app().sceneElement() != scene)
        throw std::runtime_error(scene + " has not opened; the scene is \"" + phone_.app().sceneName() + "\"");
}

void Navigator::LeaveGame() {
    GoBackUntil([&] { return phone_.app().gameKey().empty(); }, 1);
}

void Navigator::GoBackUntil(const std::function<bool()>& isThere, std::uint32_t scenesAtOnce) {
    Settle();
    for (int tries = 0; !isThere(); ++tries) {
        // Asked before each attempt, so being there already costs none, and the exception comes
        // after eight that did not help.
        if (tries == MOST_TRIES)
            throw std::runtime_error("\"" + phone_.app().sceneName() + "\" cannot be left");
        phone_.app().GoBack(scenesAtOnce);
        Settle();
    }
}

void Navigator::Retreat() {
    const double end = phone_.seconds() + LONGEST_WAY_SECONDS;
    for (Settle(); !phone_.app().isAtHome(); Settle()) {
        if (phone_.seconds() > end)
            throw std::runtime_error("The back key does not lead out of \"" + phone_.app().sceneName() + "\"");
        PressBack();
    }
}

void Navigator::Settle() {
    Application& application = phone_.application();
    application.Activate();
    const double end = phone_.seconds() + LONGEST_WAY_SECONDS;
    for (;;) {
        phone_.Step();   // a page that has just come up puts the app to rest only now
        if (application.isActive() && !phone_.app().sceneName().empty())
            return;
        if (phone_.seconds() > end)
            throw std::runtime_error(application.isActive() ? "No scene comes" : "The app stays covered");
        // Pressed once a step while something covers the app, until that has closed or the time is
        // up.
        if (!application.isActive())
            application.PressKey(Key::BACK);
    }
}

void Navigator::PressBack() {
    const std::vector<Things::Found> oks = Things(phone_, "ok[reachable]").Find();
    // The search takes only an "ok" that a finger can reach, so that there is a point to touch;
    // zero seconds make it a tap.
    if (phone_.app().isAskingToLeave() && !oks.empty())
        Hand(phone_).Press(*TouchPointOf(phone_, *oks.front().object), 0);
    else
        phone_.application().PressKey(Key::BACK);
    // Gives the app half a second to react before the next press, or less if it gets home sooner.
    phone_.RunUntil([&] { return phone_.app().isAtHome(); }, SECONDS_BETWEEN_BACKS);
}
