#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Xml.h"

#include <cstdint>
#include <functional>
#include <optional>
#include <string>
#include <vector>

namespace Brastel {

/// What a figure wears, and what goes with what. It knows nothing of the screen.
///
///     <object name="dress_a" progress="2" remove="shirt_a,pant_a,basic_up" …/>
///
/// The item "dress_a_3" goes to the position "dress_a", and replaces whatever is at a position of the group "dress".
/// It takes off what its position lists; underwear ("basic…") is only hidden, until the item is taken off.
class Outfit {
public:
    struct Position {
        std::string name;
        std::uint32_t progress = 0;
        std::optional<std::vector<std::string>> remove;
        std::string item;   // or empty
        bool isHidden = false;

        bool isUnderwear() const { return name.find("basic") != std::string::npos; }
    };
    struct Worn {
        std::vector<std::string> positions;   // that have received the item
        bool hasFilledAGap = false;           // one of them was empty, once its group had made room
    };

    /// `onProgress` hears of every step up and down, as it happens.
    Outfit(const XmlElement& bodyPositioner, std::function<void(int steps)> onProgress);

    Worn Wear(const std::string& item);
    void TakeOff(const std::string& prefix);
    const std::vector<Position>& positions() const { return positions_; }

    static std::string PositionOf(const std::string& item) { return item.substr(0, item.rfind('_')); }

private:
    void Empty(Position& position);
    void BasicDressUpdate(const Position& position, bool show);
    Position* Find(const std::string& name);

    std::vector<Position> positions_;
    std::function<void(int)> onProgress_;
};

}   // namespace Brastel
