#pragma once

#include "Brastel/Animation/FireworkAnimation.h"
#include "Brastel/GameInterface/GameBase.h"

namespace ColoringApp {

/// The colouring game: which scenes there are, and which follows which.
///
/// A scene more is its own class and one row in the table of ColoringGame.cpp.
class ColoringGame : public GameBase {
public:
    /// The fishing scene is a game, and the games stand above this class: the program says once how it is made.
    using FisherSceneMaker = std::function<std::unique_ptr<Scene>(
        std::uint32_t id, const XmlElement&, GameBase&, GameInfo&, std::uint32_t numFish, bool advancesLevels)>;
    static void SetFisherSceneMaker(FisherSceneMaker maker);

    ColoringGame(const XmlElement& dataXml, GameInfo& gameInfo);

    std::uint32_t NextSceneIndex(std::uint32_t current);
    static std::uint32_t PlaySceneIndex();

protected:
    void Pre_Scenes_Instantiation(const XmlElement& dataXml) override;
    std::unique_ptr<Scene> Instantiate_Scene(const XmlElement& dataXml, std::uint32_t id) override;
    void PreSceneActivation(std::uint32_t id) override;

private:
    struct SceneTable;
    void InitActivitiesDictionary(const XmlElement& dataXml);

    ActivitiesDictionary roomsMap_;   // where the cards of these two menus lead
    ActivitiesDictionary cakesMap_;
    std::unique_ptr<FireworkAnimation> fireworks_;   // whoever celebrates finds them in Globals
};

}   // namespace ColoringApp
