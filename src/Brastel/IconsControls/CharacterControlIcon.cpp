/*
 * Puts the one shared Character on a scene's stage and takes it off again; the control itself
 * holds only his dimensions and starting height. He is placed in a callback after loading, which
 * callbacks_ can still drop.
 */
#include "Brastel/IconsControls/CharacterControlIcon.h"

#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"
#include "Brastel/SceneInterface/Scene.h"

namespace Brastel {

CharacterControlIcon::CharacterControlIcon(const XmlElement& xml, Scene& scene)
    : IconBaseControl(scene), startingY_(xml.Number("starting_y")) {
    dimensions_.InitFromXml(xml, scene.gameInfo().scaleX(), scene.gameInfo().scaleY(), scene.stage());
}

void CharacterControlIcon::AddSceneObject() {
    // The depth is taken now, not when loading ends: with 5 children present he goes in at 5.
    Character::instance().Load(callbacks_.Bind([this, depth = scene().stage().childCount()] {
        Character& guide = Character::instance();
        dimensions_.InitDisplayObjectDims(guide);
        // Follows the general dimensions so that this y is the one that stays: 0.7 on a stage 1000
        // high gives 700.
        guide.SetY(startingY_ * scene().stage().height());
        scene().stage().AddChild(Ref(guide), depth);
    }));
}

void CharacterControlIcon::RemoveSceneObject() {
    callbacks_.Release();   // or he would turn up in the next scene
    Character::instance().RemoveFromParent();
}

void CharacterControlIcon::AddEventsListners() {
    Character::instance().AddEventsListners();
}

void CharacterControlIcon::RemoveEventsListners() {
    Character::instance().RemoveEventsListners();
}

Ref<DisplayObject> CharacterControlIcon::icon() const {
    return Ref<DisplayObject>(Character::instance());
}

}   // namespace Brastel
