/*
 * A game and its scenes for tests, which write down the steps they are asked for and can be told
 * to fail in one of them. The scenes write into one list owned by the game, so the order of steps
 * across two scenes can be checked. A test names a step in failsIn, asks for a switch and reads
 * the list and hasInput afterwards.
 */
#pragma once

#include "../Fixture.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Brastel/Scenes/Doors.h"

#include <set>

namespace Brastel {

/// A scene that writes down what the game asks of it, and fails where it is told to.
class NotedScene : public Scene {
public:
    using Notes = std::vector<std::string>;
    NotedScene(std::uint32_t id, const XmlElement& xml, GameBase& game, Notes& notes)
        : Scene(id, xml, game, game.gameInfo()), notes_(notes) {}

    // Fails in two ways: at once, or with "the rest of Load" from a timer after the real load. In
    // the second case onDone is never called, so whoever waits for it needs a time limit.
    void Load(Callback onDone) override {
        Note("Load");
        Scene::Load([this, onDone = std::move(onDone)] {
            if (failsIn != "the rest of Load")
                return onDone();
            Timer::CallLater(100, [this] { Note("the rest of Load"); });
        });
    }
    void UnloadUnneccessaryAssets(Callback onDone) override {
        Note("UnloadUnneccessaryAssets");
        Scene::UnloadUnneccessaryAssets(std::move(onDone));
    }
    void Unload(bool partial) override {
        Note("Unload");
        Scene::Unload(partial);
    }
    void AddSceneObjects() override {
        Note("AddSceneObjects");
        Scene::AddSceneObjects();
    }
    void RemoveSceneObjects() override {
        Note("RemoveSceneObjects");
        Scene::RemoveSceneObjects();
    }
    // Input is marked after the note, so a fault in this step leaves the scene without input.
    void AddEventsListners() override {
        Note("AddEventsListners");
        hasInput = true;
    }
    void RemoveEventsListners() override {
        Note("RemoveEventsListners");
        hasInput = false;
    }
    bool BackButtonClicked() override { return mayGoBack; }

    std::string failsIn;   // the name of a step
    bool hasInput = false;
    bool mayGoBack = true;

protected:
    std::string CurrentSceneName() const override { return "NotedScene"; }

private:
    // Writes the step down before it throws, so a failed step is in the list too.
    void Note(const std::string& step) {
        notes_.push_back(std::to_string(sceneId()) + " " + step);
        if (step == failsIn)
            throw std::runtime_error(step + " fails");
    }
    Notes& notes_;
};

/// One that says it has these games.
class NotedHost : public NotedScene, public GamesVenue {
public:
    using Games = std::set<std::string>;
    NotedHost(std::uint32_t id, GameBase& game, Notes& notes, Games games)
        : NotedScene(id, {}, game, notes), games_(std::move(games)) {}
    // An empty id asks whether there are games at all, any other whether that one is there.
    bool Offers(const std::string& id) const override { return id.empty() ? !games_.empty() : games_.contains(id); }

private:
    Games games_;
};

/// Five scenes after one another: 0 is the start scene, 1 the play scene, 3 the home scene, 4 the gifts scene; place 5
/// is empty.
class SmallGame : public GameBase {
public:
    static constexpr std::uint32_t HOME = 3;
    static constexpr std::uint32_t GIFTS = 4;
    static constexpr std::uint32_t EMPTY = 5;

    // There are six places, so the step after 4 leads to 5, which is valid as a number but holds
    // no scene.
    SmallGame(const XmlElement& dataXml, GameInfo& gameInfo)
        : GameBase(
              dataXml, 6, gameInfo, 0, 0, HOME, [] { return 1; }, [](std::uint32_t current) { return current + 1; },
              GIFTS) {}

    // Must not be asked for EMPTY, which has no scene to refer to.
    NotedScene& scene(std::uint32_t id) { return static_cast<NotedScene&>(*Scenes().at(id)); }
    NotedScene::Notes notes;

protected:
    std::unique_ptr<Scene> Instantiate_Scene(const XmlElement& dataXml, std::uint32_t id) override {
        const XmlElement xml = dataXml.Child("scenes").Child("scene_" + std::to_string(id));
        return id == EMPTY ? nullptr : std::make_unique<NotedScene>(id, xml, *this, notes);
    }
};

}   // namespace Brastel
