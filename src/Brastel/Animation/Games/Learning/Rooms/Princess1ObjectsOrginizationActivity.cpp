#include "Brastel/Animation/Games/Learning/Rooms/Princess1ObjectsOrginizationActivity.h"

#include <algorithm>
#include <cmath>

namespace Brastel {
namespace {

constexpr double BOARD_WIDTH = 515;   // design units
constexpr double BOARD_FRAME = 15;
constexpr double ROOM_BESIDE_BOARD = 305;

}   // namespace

Princess1ObjectsOrginizationActivity::Princess1ObjectsOrginizationActivity(const XmlElement& xml)
    : ObjectsOrginizationActivity(
          xml, PuzzleLayout::Read(xml.RequiredChild("layout"), WithWardrobe(PuzzleScreen::OfTheApp()))) {}

PuzzleScreen Princess1ObjectsOrginizationActivity::WithWardrobe(PuzzleScreen screen) {
    const double flushRight = screen.width - BOARD_WIDTH * screen.scale();
    const double left = std::max(flushRight, std::trunc(ROOM_BESIDE_BOARD * screen.scaleX));
    const double BOARD_UNVISIBLE_WIDTH = std::max(left - flushRight - BOARD_FRAME * screen.scale(), 0.0);
    screen.ownUnits = {{"B", left}, {"U", BOARD_UNVISIBLE_WIDTH}};
    return screen;
}

}   // namespace Brastel
