/*
 * Keeps the rules of dressing as a list of named positions, without touching any image. Wear and
 * TakeOff change the items and pass on side effects through BasicDressUpdate, which drops clashing
 * clothes and hides or shows underwear. Progress is reported along the way, so a listener sees
 * intermediate values.
 */
#include "Brastel/Animation/Games/Beauty/StyleDressing/Outfit.h"

#include "Brastel/Utils/Utils.h"

#include <algorithm>

namespace Brastel {

Outfit::Outfit(const XmlElement& bodyPositioner, std::function<void(int)> onProgress)
    : onProgress_(std::move(onProgress)) {
    for (const XmlElement& object : bodyPositioner.Children("object")) {
        positions_.push_back({object.Text("name"), object.Unsigned("progress")});
        if (object.Has("remove"))
            positions_.back().remove = Utils::Split(object.Text("remove"));
    }
}

Outfit::Worn Outfit::Wear(const std::string& item) {
    const std::string group = item.substr(0, item.find('_'));
    Worn worn;
    for (Position& position : positions_) {
        // With "dress_a_1" worn at a progress of 2, "dress_a_3" first reports -2 here and then +2
        // below: the sum stays, but it counts as a gap filled.
        if (position.name.starts_with(group) && !position.item.empty())
            Empty(position);
        if (item.find(position.name) == std::string::npos)
            continue;
        if (std::exchange(position.item, "").empty()) {
            onProgress_(int(position.progress));
            worn.hasFilledAGap = true;
        }
        BasicDressUpdate(position, false);   // while it is empty, or what it drops could drop it in turn
        position.item = item;
        worn.positions.push_back(position.name);
    }
    return worn;
}

void Outfit::TakeOff(const std::string& prefix) {
    for (Position& position : positions_) {
        if (position.name.find(prefix) == std::string::npos || position.item.empty())
            continue;
        Empty(position);
        BasicDressUpdate(position, true);
    }
}

void Outfit::Empty(Position& position) {
    // Callers make sure that there is an item, or its progress would be taken off twice.
    position.item.clear();
    onProgress_(-int(position.progress));
}

void Outfit::BasicDressUpdate(const Position& position, bool show) {
    if (!position.remove) {
        // Without a list there is nothing to drop. The exception is pant_b, which brings
        // basic_down into sight whether it is put on or taken off.
        if (Position* const bottom = Find("basic_down"); bottom && position.name == "pant_b")
            bottom->isHidden = false;
        return;
    }
    // The order of the list counts. If shirt_a hides basic_up, dropping it shows basic_up again; a
    // later entry for basic_up then hides it for the dress. Listed the other way round, it would
    // end up visible.
    for (const std::string& name : *position.remove) {
        Position* const listed = Find(name);
        if (listed && listed->isUnderwear()) {
            listed->isHidden = !show;
        } else if (listed && !listed->item.empty()) {
            Empty(*listed);
            BasicDressUpdate(*listed, true);
        }
    }
}

Outfit::Position* Outfit::Find(const std::string& name) {
    const auto found = std::ranges::find(positions_, name, &Position::name);
    return found == positions_.end() ? nullptr : &*found;
}

}   // namespace Brastel
