#include "ColoringApp/Game/ColoringGame.h"

#include "Brastel/GiftNewInfra/GiftsScene.h"
#include "Brastel/Scenes/StartScene.h"
#include "ColoringApp/Game/ColoringSceneIndex.h"
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "ColoringApp/Scenes/ColoringPicturesSelectionScene.h"
#include "ColoringApp/Scenes/ColoringScene.h"
#include "ColoringApp/Scenes/ColoringStartScene.h"
#include "ColoringApp/Scenes/ShareScene.h"
#include "QuillamoreApp/Board/QuillamoreScene.h"
#include "QuillamoreApp/Chooser/SelectionScrollControllerScene.h"

#include <algorithm>
#include <iostream>
#include <stdexcept>

namespace ColoringApp {
namespace {

using Index = ColoringSceneIndex;

/// What data.xml calls a scene, and how it is made. Of two elements for one place, the first that is there counts.
struct SceneRow {
    std::uint32_t index;
    const char* element;
    bool isRequired;
    std::unique_ptr<Scene> (*make)(std::uint32_t id, const XmlElement& xml, ColoringGame& game);
};

template <class SceneClass>
std::unique_ptr<Scene> Make(std::uint32_t id, const XmlElement& xml, ColoringGame& game) {
    return std::make_unique<SceneClass>(id, xml, game, game.gameInfo());
}

const SceneRow SCENES[] = {
    {Index::START_SCENE_INDEX, "start_setting_scene", true, Make<StartScene>},
    {Index::START_SCENE_INDEX, "new_start_scene", true, Make<ColoringStartScene>},
    {Index::PLAY_SCENE_INDEX, "coloring_scene", true, Make<ColoringScene>},
    {Index::IMAGE_SELECTION_SCENE_INDEX, "image_selection_scene", true, Make<ColoringPicturesSelectionScene>},
    {Index::SHARE_SCENE_INDEX, "share_scene", true, Make<ShareScene>},
    {Index::GIFTS_SCENE_INDEX, "gifts_scene", false, Make<GiftsScene>},
    {Index::QUILLAMORE_SCENE_INDEX, "quillamore_scene", false, Make<QuillamoreApp::QuillamoreScene>},
    {Index::QUILLAMORE_LEVEL_SELECTION_SCENE_INDEX, "pixel_level_selection", false,
     Make<QuillamoreApp::SelectionScrollControllerScene>},
};

}   // namespace

ColoringGame::ColoringGame(const XmlElement& dataXml, GameInfo& gameInfo)
    : GameBase(
          dataXml, Index::NUM_SCENES, gameInfo, Index::START_SCENE_INDEX, Index::START_SCENE_INDEX,
          Index::IMAGE_SELECTION_SCENE_INDEX, PlaySceneIndex,
          [this](std::uint32_t current) { return NextSceneIndex(current); }, Index::GIFTS_SCENE_INDEX) {
    InitActivitiesDictionary();
}

void ColoringGame::Pre_Scenes_Instantiation(const XmlElement& dataXml) {
    gameInfo().globals().Remove(GlobalVariables::FIREWORK_ANIMATION);   // those of GameUtils are for its own use
    if (const XmlElement fireworks = dataXml.Child("firework_animation"))
        fireworks_ = std::make_unique<FireworkAnimation>(fireworks);
    for (const XmlElement& element : dataXml.Child("scenes").Children())
        if (std::ranges::find(SCENES, element.name(), &SceneRow::element) == std::end(SCENES))
            std::cerr << "No scene is made from " << element.Path() << "\n";
}

std::unique_ptr<Scene> ColoringGame::Instantiate_Scene(const XmlElement& dataXml, std::uint32_t id) {
    const XmlElement scenes = dataXml.Child("scenes");
    bool isRequired = false;
    for (const SceneRow& row : SCENES) {
        if (row.index != id)
            continue;
        if (const XmlElement xml = scenes.Child(row.element))
            return row.make(id, xml, *this);
        isRequired |= row.isRequired;
    }
    if (isRequired)
        throw std::invalid_argument("Scene " + std::to_string(id) + " is missing in " + dataXml.Path());
    return nullptr;
}

std::uint32_t ColoringGame::NextSceneIndex(std::uint32_t current) {
    switch (current) {
        case Index::START_SCENE_INDEX:
            ColoringGlobalVariables::SetFreeDrawingMode(gameInfo().globals(), false);
            return Index::IMAGE_SELECTION_SCENE_INDEX;
        case Index::IMAGE_SELECTION_SCENE_INDEX:
            return Index::PLAY_SCENE_INDEX;
        case Index::QUILLAMORE_LEVEL_SELECTION_SCENE_INDEX:
            return Index::QUILLAMORE_SCENE_INDEX;
        default:
            return current + 1;
    }
}

std::uint32_t ColoringGame::PlaySceneIndex() {
    return Index::PLAY_SCENE_INDEX;
}

/// A rewarded video has held back other ads: until here.
void ColoringGame::PreSceneActivation(std::uint32_t) {
    if (AdWrapperInterface* ads = gameInfo().adWrapper())
        ads->UnblockInterstitialAd();
}

void ColoringGame::InitActivitiesDictionary() {
    for (const char* id : {"style_manicure",
                           "style_dressing",
                           "rooms",
                           "newcake",
                           "washing_dishes",
                           "helicopter_bomb",
                           "car_racing_activity",
                           "airplane_war",
                           "honey_catcher",
                           "chick",
                           "turtle_eggs",
                           "dino_stone",
                           "dino_eggs",
                           "meteors",
                           "washer",
                           "new_washer",
                           "manicure",
                           "witch",
                           "alliens",
                           "cake",
                           "hunt_animals",
                           "hunt_animals_new",
                           "spinner",
                           "animal_wash",
                           "honey_levels",
                           "frog",
                           "new_fisher",
                           "penguine_jump"})
        activitiesDictionary()[id] = {Index::ACTIVITITIES_SCENE_1_INDEX, true};
    const std::pair<const char*, std::uint32_t> OTHERS[] = {
        {"objects_puzzles", Index::ACTIVITITIES_SCENE_2_INDEX},
        {"balloons", Index::BALLOONS_ACTIVITIES_SCENE_INDEX},
        {"fisher", Index::FISHER_ACTIVITY_SCENE_INDEX},
        {"coloring", Index::IMAGE_SELECTION_SCENE_INDEX},
        {"free_drawing", Index::IMAGE_SELECTION_SCENE_INDEX},
        {"room_selection", Index::ROOM_SELECTION_SCENE},
        {"cake_selection", Index::CAKES_SELECTION_SCENE},
        {"quillamore", Index::QUILLAMORE_LEVEL_SELECTION_SCENE_INDEX},
    };
    for (const auto& [id, scene] : OTHERS)
        activitiesDictionary()[id] = {scene, false};
}

}   // namespace ColoringApp
