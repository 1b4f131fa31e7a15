#pragma once

#include "Platform/Device/Application.h"

#include <memory>
#include <optional>
#include <string>
#include <vector>

/// What the programs know of the app that they run: how to start it, and where in it one is.
class PlayableApp {
public:
    virtual ~PlayableApp() = default;

    /// The element of data.xml that the scene on the screen was made from; empty while none is active or a switch is
    /// pending.
    virtual std::string sceneName() const = 0;
    /// Where something lies that no display object is named after, such as a position of a layout; in stage pixels.
    virtual std::optional<Platform::Rectangle> PlaceOf(const std::string& name) const = 0;
    /// Goes to a scene with an item, as somebody would who chose it on the way. False: there is no such scene.
    virtual bool Open(const std::string& /*scene*/, const std::string& /*item*/) { return false; }

    /// A scene may call itself after its game or its mode; this is always its element. Empty when `sceneName` is.
    virtual std::string sceneElement() const { return sceneName(); }
    virtual std::string item() const { return ""; }          // with which it was opened
    virtual bool isAtHome() const = 0;                       // where Back would close the app
    virtual bool isAskingToLeave() const { return false; }   // a popup waits for "ok" or "cancel"
    virtual void GoBack(std::uint32_t /*scenes*/) {}         // without asking the one that is left

    /// What the package lists: the elements of the scenes that are no hosts of games, and the keys of the games.
    virtual std::vector<std::string> Scenes() const { return {}; }
    virtual std::vector<std::string> Games() const { return {}; }
    virtual std::string gameKey() const { return ""; }   // of the game that has the screen
    /// Asks for the game as its card would, but without a price. False: there is no such game.
    virtual bool Play(const std::string& /*key*/) { return false; }
};

std::unique_ptr<PlayableApp> StartApp(Platform::Application& application);
/// A few things to touch, drag and see: for trying the window and the journeys themselves.
std::unique_ptr<PlayableApp> StartTestStage(Platform::Application& application);
