#include "ColoringApp/Game/ColoringGame.h"

#include "Brastel/GiftNewInfra/GiftsScene.h"
#include "Brastel/Scenes/ActivityScene.h"
#include "Brastel/Scenes/ActivitySelectionScene.h"
#include "Brastel/Scenes/StartScene.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"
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

ColoringGame::FisherSceneMaker fisherSceneMaker;

}   // namespace

/// What data.xml calls a scene, and how it is made. Of two elements for one place, the first that is there counts.
struct ColoringGame::SceneTable {
    using Made = std::unique_ptr<Scene>;   // null: the place stays empty
    struct Row {
        std::uint32_t index;
        const char* element;
        bool isRequired;
        Made (*make)(std::uint32_t id, const XmlElement& xml, ColoringGame& game);
    };

    template <class SceneClass>
    static Made Make(std::uint32_t id, const XmlElement& xml, ColoringGame& game) {
        return std::make_unique<SceneClass>(id, xml, game, game.gameInfo());
    }

    /// Games enter themselves into their host's list. A list that none has entered needs no scene.
    static Made MakeHost(std::uint32_t id, const XmlElement& xml, ColoringGame& game) {
        const XmlElement list = xml.Child("animation_activities");
        if (list && !list.HasChild("animation_activity"))
            return nullptr;
        return std::make_unique<ActivityScene>(id, xml, game, game.gameInfo(), nullptr);
    }

    static Made MakeGamesMenu(std::uint32_t id, const XmlElement& xml, ColoringGame& game) {
        return MakeMenu(id, xml, game, GlobalVariables::ACTIVITY_SELECTION_SCENE_ID, game.activitiesDictionary());
    }
    static Made MakeRoomsMenu(std::uint32_t id, const XmlElement& xml, ColoringGame& game) {
        game.roomsMap_ = AllCardsTo(Index::ROOMS_SCENE_INDEX, xml);
        return MakeMenu(id, xml, game, GlobalVariables::ROOMS_SELECTION_SCENE_ID, game.roomsMap_);
    }
    static Made MakeCakesMenu(std::uint32_t id, const XmlElement& xml, ColoringGame& game) {
        game.cakesMap_ = AllCardsTo(Index::CAKES_SCENE_INDEX, xml);
        return MakeMenu(id, xml, game, GlobalVariables::CAKES_SELECTION_SCENE_ID, game.cakesMap_);
    }
    static ActivitiesDictionary AllCardsTo(std::uint32_t host, const XmlElement& menu) {
        ActivitiesDictionary map;
        for (const XmlElement& card : menu.Child("app_sections").Children("section"))
            map[card.Text("id")] = {host, true};
        return map;
    }
    static Made MakeMenu(std::uint32_t id, const XmlElement& xml, ColoringGame& game, std::string_view idGlobal,
                         ActivitiesDictionary& map) {
        game.gameInfo().globals().SetFlag(GlobalVariables::ACTIVITY_SELECTION_SCENE_AVAILABLE, true);
        game.gameInfo().globals().Set(idGlobal, id);
        return std::make_unique<ActivitySelectionScene>(id, xml, game, game.gameInfo(), map);
    }

    /// Like any other game it is reported and left out when it is unknown or its element is broken.
    static Made MakeFisher(std::uint32_t id, const XmlElement& xml, ColoringGame& game) {
        constexpr std::uint32_t FIRST_FISH = 4;
        try {
            if (!fisherSceneMaker)
                throw std::invalid_argument("Nobody makes the fishing scene");
            return fisherSceneMaker(id, xml, game, game.gameInfo(), FIRST_FISH, true);
        } catch (const std::exception& fault) {
            FirebaseWrapper::LogError("ActivityError", xml.name() + ": " + fault.what());
            return nullptr;
        }
    }

    static constexpr Row ROWS[] = {
        {Index::START_SCENE_INDEX, "start_setting_scene", true, Make<StartScene>},
        {Index::START_SCENE_INDEX, "new_start_scene", true, Make<ColoringStartScene>},
        {Index::PLAY_SCENE_INDEX, "coloring_scene", true, Make<ColoringScene>},
        {Index::ACTIVITITIES_SCENE_1_INDEX, "animation_activities_scene_1", false, MakeHost},
        {Index::ACTIVITITIES_SCENE_2_INDEX, "animation_activities_scene_2", false, MakeHost},
        {Index::IMAGE_SELECTION_SCENE_INDEX, "image_selection_scene", true, Make<ColoringPicturesSelectionScene>},
        {Index::SHARE_SCENE_INDEX, "share_scene", true, Make<ShareScene>},
        {Index::BALLOONS_ACTIVITIES_SCENE_INDEX, "balloons_activities_scene", false, MakeHost},
        {Index::GIFTS_SCENE_INDEX, "gifts_scene", false, Make<GiftsScene>},
        {Index::ACTIVITITY_SELECTION_SCENE_INDEX, "activity_selection_scene", false, MakeGamesMenu},
        {Index::FISHER_ACTIVITY_SCENE_INDEX, "fisher_activity_scene", false, MakeFisher},
        {Index::ROOM_SELECTION_SCENE, "room_selection", false, MakeRoomsMenu},
        {Index::ROOMS_SCENE_INDEX, "rooms_activities", false, MakeHost},
        {Index::CAKES_SELECTION_SCENE, "cake_selection", false, MakeCakesMenu},
        {Index::CAKES_SCENE_INDEX, "cakes_activities", false, MakeHost},
        {Index::QUILLAMORE_SCENE_INDEX, "quillamore_scene", false, Make<QuillamoreApp::QuillamoreScene>},
        {Index::QUILLAMORE_LEVEL_SELECTION_SCENE_INDEX, "pixel_level_selection", false,
         Make<QuillamoreApp::SelectionScrollControllerScene>},
    };
};

void ColoringGame::SetFisherSceneMaker(FisherSceneMaker maker) {
    fisherSceneMaker = std::move(maker);
}

ColoringGame::ColoringGame(const XmlElement& dataXml, GameInfo& gameInfo)
    : GameBase(
          dataXml, Index::NUM_SCENES, gameInfo, Index::START_SCENE_INDEX, Index::START_SCENE_INDEX,
          Index::IMAGE_SELECTION_SCENE_INDEX, PlaySceneIndex,
          [this](std::uint32_t current) { return NextSceneIndex(current); }, Index::GIFTS_SCENE_INDEX) {
    InitActivitiesDictionary(dataXml);
}

void ColoringGame::Pre_Scenes_Instantiation(const XmlElement& dataXml) {
    gameInfo().globals().Remove(GlobalVariables::FIREWORK_ANIMATION);   // those of GameUtils are for its own use
    if (const XmlElement fireworks = dataXml.Child("firework_animation"))
        fireworks_ = std::make_unique<FireworkAnimation>(fireworks);
    for (const XmlElement& element : dataXml.Child("scenes").Children())
        if (std::ranges::find(SceneTable::ROWS, element.name(), &SceneTable::Row::element) ==
            std::end(SceneTable::ROWS))
            std::cerr << "No scene is made from " << element.Path() << "\n";
}

std::unique_ptr<Scene> ColoringGame::Instantiate_Scene(const XmlElement& dataXml, std::uint32_t id) {
    const XmlElement scenes = dataXml.Child("scenes");
    bool isRequired = false;
    for (const SceneTable::Row& row : SceneTable::ROWS) {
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

void ColoringGame::InitActivitiesDictionary(const XmlElement& dataXml) {
    const XmlElement games =
        dataXml.Child("scenes").Child("animation_activities_scene_1").Child("animation_activities");
    for (const XmlElement& game : games.Children("animation_activity"))
        activitiesDictionary()[game.Text("unique_id", game.Text("id"))] = {Index::ACTIVITITIES_SCENE_1_INDEX, true};
    for (const char* id : {"cake", "newcake"})   // asked for by these names wherever they live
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
