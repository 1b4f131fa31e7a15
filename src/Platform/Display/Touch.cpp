#include "Platform/Display/Touch.h"

#include "Platform/Display/Container.h"

#include <algorithm>

namespace Platform {

Point Touch::MovementIn(const DisplayObject& space) const {
    return space.StageToLocal(position) - space.StageToLocal(previousPosition);
}

TouchEvent::TouchEvent(std::vector<Touch> touches) : Event(std::string(TYPE), true), touches_(std::move(touches)) {
    for (const Touch& touch : touches_) {
        auto& line = lines_.emplace_back();
        for (DisplayObject* object = touch.target.get(); object; object = object->parent())
            line.emplace_back(*object);
    }
}

bool TouchEvent::isOn(std::size_t touch, const DisplayObject& object) const {
    return std::ranges::any_of(lines_[touch], [&](const auto& touched) { return touched == &object; });
}

const Touch* TouchEvent::TouchOn(const DisplayObject& object) const {
    for (std::size_t index = 0; index < touches_.size(); ++index)
        if (isOn(index, object))
            return &touches_[index];
    return nullptr;
}

const Touch* TouchEvent::TouchOn(const DisplayObject& object, TouchPhase phase) const {
    for (std::size_t index = 0; index < touches_.size(); ++index)
        if (touches_[index].phase == phase && isOn(index, object))
            return &touches_[index];
    return nullptr;
}

std::vector<Touch> TouchEvent::TouchesOn(const DisplayObject& object) const {
    std::vector<Touch> found;
    for (std::size_t index = 0; index < touches_.size(); ++index)
        if (isOn(index, object))
            found.push_back(touches_[index]);
    return found;
}

const Touch* TouchEvent::TouchWithId(int id) const {
    const auto found = std::ranges::find(touches_, id, &Touch::id);
    return found == touches_.end() ? nullptr : &*found;
}

}   // namespace Platform
