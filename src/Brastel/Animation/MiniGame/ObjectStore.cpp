/*
 * Remembers what is on the stage, and later removes whatever has been added since, except
 * characters.
 */
#include "Brastel/Animation/MiniGame/ObjectStore.h"

#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"

#include <algorithm>

namespace Brastel {

void ObjectStore::StoreObjects(Container& stage) {
    stage_ = stage;
    thereBefore_.clear();
    for (const Ref<DisplayObject>& object : stage.children())
        thereBefore_.emplace_back(*object);
}

void ObjectStore::ClearObject() {
    // Emptying stage_ makes a second call do nothing until StoreObjects runs again.
    const Ref<Container> stage = std::exchange(stage_, nullptr).Lock();
    if (!stage)
        return;
    // Walks a copy, because RemoveChild changes the stage's own list.
    for (const Ref<DisplayObject>& object : std::vector(stage->children())) {
        const bool isOld =
            std::ranges::any_of(thereBefore_, [&](const auto& old) { return old.get() == object.get(); });
        if (!isOld && !dynamic_cast<Character*>(object.get()))
            stage->RemoveChild(object);
    }
}

}   // namespace Brastel
