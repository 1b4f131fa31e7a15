#pragma once

#include "Brastel/Animation/FireworkAnimation.h"
#include "Brastel/GameInterface/GameBase.h"

namespace ColoringApp {

/// The colouring game: which scenes there are, and which follows which.
///
/// A scene more is its own class and one row in the table of ColoringGame.cpp.
class ColoringGame : public GameBase {
public:
    ColoringGame(const XmlElement& dataXml, GameInfo& gameInfo);

    std::uint32_t NextSceneIndex(std::uint32_t current);
    static std::uint32_t PlaySceneIndex();

protected:
    void Pre_Scenes_Instantiation(const XmlElement& dataXml) override;
    std::unique_ptr<Scene> Instantiate_Scene(const XmlElement& dataXml, std::uint32_t id) override;
    void PreSceneActivation(std::uint32_t id) override;

private:
    void InitActivitiesDictionary();

    std::unique_ptr<FireworkAnimation> fireworks_;   // whoever celebrates finds them in Globals
};

}   // namespace ColoringApp
