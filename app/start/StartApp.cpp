#include "PlayableApp.h"

#include "Brastel/Animation/Games/AllGames.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/GameInterface/TumbiMain.h"
#include "Brastel/IconsControls/IconBaseControl.h"
#include "Brastel/SceneInterface/Scene.h"
#include "VMain.h"

#include <algorithm>

using namespace Brastel;

namespace {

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
        GameBase& game = *GameBase::CurrentGame;
        const auto& scenes = game.Scenes();
        const auto found =
            std::ranges::find_if(scenes, [&](const auto& scene) { return scene && scene->xml().name() == name; });
        if (found == scenes.end())
            return false;
        game.gameInfo().challengeId = item;
        game.LoadScene(std::uint32_t(found - scenes.begin()), true);
        return true;
    }

private:
    static const Scene* currentScene() {
        const GameBase* game = GameBase::CurrentGame;
        return game && !game->isSwitchPending() ? game->CurrentScene() : nullptr;
    }

    TumbiMain start_;
};

}   // namespace

std::unique_ptr<PlayableApp> StartApp(Application& application) {
    AnimationActivities::SetMakers(AllGames());
    return std::make_unique<Quillamore>(application);
}
