/*
 * Lets a caller steer the app through PlayableApp. Requests go to GameBase::CurrentGame, which is
 * looked up anew on each call, and what is read from the current scene goes through one helper
 * that gives null during a switch, so that those answers turn empty rather than stale. The games
 * on offer are worked out from the XML of the scenes, again on each call. StartApp hands over the
 * makers of the games before it constructs the adapter, whose member start_ holds the app.
 */
#include "PlayableApp.h"

#include "Brastel/Animation/Games/AllGames.h"
#include "Brastel/Animation/Games/Hunting/FisherScene/FisherActivityScene.h"
#include "Brastel/Controls/ExitDialog.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/GameInterface/TumbiMain.h"
#include "Brastel/IconsControls/IconBaseControl.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Brastel/Scenes/ActivityScene.h"
#include "ColoringApp/Game/ColoringGame.h"
#include "VMain.h"

#include <algorithm>

using namespace Brastel;

namespace {

/// The games to which a scene gives the whole screen. Those of the canvas play within it, and cannot be asked for.
std::vector<std::string> GamesOf(const Scene& scene) {
    if (scene.xml().name() == "fisher_activity_scene")
        return {"fisher"};
    std::vector<std::string> keys;
    // A colouring scene yields no keys whatever its XML lists, so Scenes() counts it among the
    // plain scenes.
    if (scene.xml().name() != "coloring_scene")
        for (const XmlElement& game : scene.xml().Child("animation_activities").Children("animation_activity"))
            keys.push_back(game.Text("unique_id", game.Text("id")));
    return keys;
}

/// Where no key was asked for, the games take turns.
std::string KeyInTurn(const Scene& scene) {
    // Finds the key by comparing the current activity with that of each key; the first match wins.
    if (const auto* host = dynamic_cast<const ActivityScene*>(&scene))
        for (const std::string& key : host->activities().Keys())
            if (host->activities().Activity(key) == host->CurrentActivity())
                return key;
    // Reached by a scene of another class, or when none of the keys leads to the current activity.
    return scene.name();
}

class Quillamore : public PlayableApp {
public:
    explicit Quillamore(Application& application)
        : start_(application, [](Application& app) { return std::make_unique<VMain>(app); }) {}

    std::string sceneName() const override {
        const Scene* scene = currentScene();
        return scene ? scene->name() : "";
    }
    std::optional<Platform::Rectangle> PlaceOf(const std::string& name) const override {
        const Scene* scene = currentScene();
        IconBaseControl* control = scene ? scene->GetControl(name) : nullptr;
        return control ? control->Place() : std::nullopt;
    }
    bool Open(const std::string& name, const std::string& item) override {
        const auto& scenes = game().Scenes();
        // Null entries are skipped but still counted: a scene behind one of them and two others
        // gets index 3. Of equal names the first wins.
        const auto found =
            std::ranges::find_if(scenes, [&](const auto& scene) { return scene && scene->xml().name() == name; });
        if (found == scenes.end())
            return false;
        // Stored before the switch is asked for, and only once the scene is found, so a failed
        // call leaves the old item.
        game().gameInfo().challengeId = item;
        game().LoadScene(std::uint32_t(found - scenes.begin()), true);
        return true;
    }

    std::string sceneElement() const override { return currentScene() ? currentScene()->xml().name() : ""; }
    std::string item() const override { return game().gameInfo().challengeId; }
    // The scene is tested first, since game() dereferences a pointer that may be null.
    bool isAtHome() const override { return currentScene() && game().currentSceneId() == game().startSceneId(); }
    bool isAskingToLeave() const override { return ExitDialog::IsActive(); }
    void GoBack(std::uint32_t scenes) override { game().LoadPreviousScene(scenes); }

    std::vector<std::string> Scenes() const override {
        std::vector<std::string> elements;
        for (const auto& scene : game().Scenes())
            if (scene && GamesOf(*scene).empty())
                elements.push_back(scene->xml().name());
        return elements;
    }
    std::vector<std::string> Games() const override {
        std::vector<std::string> keys;
        // The map holds each key once and in sorted order, whatever the order of the scenes.
        for (const auto& [key, host] : Hosts())
            keys.push_back(key);
        return keys;
    }
    std::string gameKey() const override {
        const Scene* scene = currentScene();
        const std::vector<std::string> keys = scene ? GamesOf(*scene) : std::vector<std::string>();
        // A lone key needs no lookup. With several, the selected id decides, and only when it is
        // empty is the current activity asked.
        if (keys.size() <= 1)
            return keys.empty() ? "" : keys.front();
        const auto key = game().gameInfo().globals().Get<std::string>(GlobalVariables::SELECTED_ACTIVITY_ID);
        return key.empty() ? KeyInTurn(*scene) : key;
    }
    bool Play(const std::string& key) override {
        const auto hosts = Hosts();
        // Checked before the selection is written, so an unknown key changes nothing.
        if (!hosts.contains(key))
            return false;
        game().gameInfo().globals().Set(GlobalVariables::SELECTED_ACTIVITY_ID, key);
        game().LoadScene(hosts.at(key), true);
        return true;
    }

private:
    static GameBase& game() { return *GameBase::CurrentGame; }

    /// Of two hosts the later one is a game's own; the earlier only takes it as a surprise.
    static std::map<std::string, std::uint32_t> Hosts() {
        // Later scenes overwrite earlier ones: a key found first in scene 4 and then in scene 9
        // ends up with 9.
        std::map<std::string, std::uint32_t> hosts;
        for (const auto& scene : game().Scenes())
            if (scene)
                for (const std::string& key : GamesOf(*scene))
                    hosts[key] = scene->sceneId();
        return hosts;
    }

    static const Scene* currentScene() {
        const GameBase* game = GameBase::CurrentGame;
        // Null also during a pending switch, so callers must test the result before they use it.
        return game && !game->isSwitchPending() ? game->CurrentScene() : nullptr;
    }

    TumbiMain start_;
};

}   // namespace

std::unique_ptr<PlayableApp> StartApp(Application& application) {
    AnimationActivities::SetMakers(AllGames());
    ColoringApp::ColoringGame::SetFisherSceneMaker(
        [](auto&&... arguments) { return std::make_unique<FisherActivityScene>(arguments...); });
    return std::make_unique<Quillamore>(application);
}
