/*
 * A pulsing button that plays a sound, tells the apps popup about the click and then leaves for
 * the next scene.
 */
#include "Brastel/IconsControls/PlayControl.h"

#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Brastel/VarnokAppsInfo/MoreAppsPopup.h"

namespace Brastel {

PlayControl::PlayControl(const XmlElement& xml, Scene& scene)
    : ResizedIconControl(xml, scene, std::make_unique<ButtonClickTracker>([this] { ButtonClicked(); }), 0.85, 1) {
    // Optional; without this child the common click sound is played.
    if (const XmlElement sound = xml.Child("click_sound"))
        clickSound_ = scene.gameInfo().soundMngr().AddXmlSound(sound, scene.virtualSceneId());
}

void PlayControl::ButtonClicked(DisplayObject*) {
    const GameInfo& context = scene().gameInfo();
    // Tests whether a sound was registered, not its number, so an id of 0 still plays.
    clickSound_ ? context.soundMngr().PlaySound(*clickSound_) : context.soundMngr().PlayClickSound();
    if (MoreAppsPopup* popup = context.moreAppsPopup())
        popup->PlayButtonClicked();
    LeaveScene("play", [](GameBase& game) { game.LoadNextScene(); });
}

}   // namespace Brastel
