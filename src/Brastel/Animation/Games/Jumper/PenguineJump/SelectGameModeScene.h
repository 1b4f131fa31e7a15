#pragma once

#include "Brastel/Animation/Games/Jumper/PenguineJump/JumperStorage.h"
#include "Brastel/Animation/Games/Jumper/Views/JumperGameInfo.h"

namespace Brastel::Jumping {

/// The first screen: a window into the levels, and one into the endless climb, each with what was reached there.
class SelectGameModeScene : public Container {
public:
    SelectGameModeScene(const JumperGameInfo& info, const Texture& backdrop, std::function<void(Mode)> onChosen);

private:
    void CreateSleepyMode(Point corner);
    void CreateJumpyMode(Point corner);
    Ref<Image> AddWindow(Mode mode, Point corner);
    Ref<Image> AddTiles(const DisplayObject& window);   // gives the lowest
    void AddCharacter(Mode mode, const Ref<Image>& character, const DisplayObject& tile);
    void AddPlayButton(Mode mode, Point center);
    void AddStats(const DisplayObject& window, int value, const std::string& caption);
    void AddLeadingTo(Mode mode, const Ref<DisplayObject>& object);

    const JumperGameInfo& info_;
    std::function<void(Mode)> onChosen_;
    double scale_;
    double innerWidth_;   // of a window, without the room that it keeps free to its right and below
    double innerHeight_;
};

}   // namespace Brastel::Jumping
