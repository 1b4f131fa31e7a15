#include "Brastel/Animation/Games/Learning/ObjectsOrginization/PuzzleLayout.h"

#include "Brastel/Animation/MiniGame/GameElement.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/GameInterface/GlobalGameInfo.h"
#include "Platform/Display/Stage.h"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <sstream>
#include <stdexcept>

namespace Brastel {
namespace {

constexpr double RIBBON_HEIGHT = 150;   // design units

double ReadLength(const XmlElement& box, const std::string& attribute, const PuzzleScreen& screen) {
    std::map<std::string_view, double> units{
        {"s", screen.scale()}, {"sx", screen.scaleX}, {"sy", screen.scaleY}, {"W", screen.width}, {"H", screen.height}};
    units.insert(screen.ownUnits.begin(), screen.ownUnits.end());
    std::istringstream terms(RequiredText(box, attribute));
    double length = 0;
    for (std::string term; terms >> term;) {
        double amount = 0;
        const auto [numberEnd, fault] = std::from_chars(term.data(), term.data() + term.size(), amount);
        const auto unit = units.find(numberEnd);
        if (fault != std::errc() || !std::isfinite(amount) || unit == units.end())
            throw std::invalid_argument("\"" + term + "\" is no number with a unit in " + box.Path());
        length += amount * unit->second;
    }
    return length;
}

Rectangle ReadBox(const XmlElement& xml, const PuzzleScreen& screen) {
    const Rectangle box{ReadLength(xml, "x", screen), ReadLength(xml, "y", screen), ReadLength(xml, "width", screen),
                        ReadLength(xml, "height", screen)};
    if (box.isEmpty())
        throw std::invalid_argument("Nothing fits into " + xml.Path());
    return box;
}

}   // namespace

PuzzleScreen PuzzleScreen::OfTheApp() {
    GlobalGameInfo& info = GameInfo::gloablGameInfo();
    return {info.stage().width(), info.stage().height(), info.scaleX(), info.scaleY()};
}

Rectangle PuzzleScreen::ribbon() const {
    return {0, height - RIBBON_HEIGHT * scaleY, width, RIBBON_HEIGHT * scaleY};
}

PuzzleLayout PuzzleLayout::Read(const XmlElement& xml, const PuzzleScreen& screen) {
    PuzzleLayout layout;
    for (const XmlElement& target : xml.Children("target"))
        layout.targets.push_back(ReadBox(target, screen));
    for (const XmlElement& still : xml.Children("still"))
        layout.stillPieces.push_back({RequiredText(still, "name"), ReadBox(still, screen)});
    return layout;
}

Rectangle StandingIn(const Rectangle& box, double pictureWidth, double pictureHeight) {
    const double factor = std::min(box.width / pictureWidth, box.height / pictureHeight);
    const double width = pictureWidth * factor;
    const double height = pictureHeight * factor;
    return {box.x + (box.width - width) / 2, box.bottom() - height, width, height};
}

bool IsCloseEnough(const Rectangle& thing, const Rectangle& silhouette) {
    return thing.Intersection(silhouette).area() > silhouette.area() / 2;
}

}   // namespace Brastel
