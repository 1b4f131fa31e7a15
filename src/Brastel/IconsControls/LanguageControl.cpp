/*
 * Shows the flag of the current language and switches to another one without leaving the scene.
 * The constructor reserves a place among the scene's assets, AddSceneObject draws the image loaded
 * there, and ChangeLanguage refills that same place and starts a load whose callback swaps the
 * flags. From the switch until that callback the scene's listeners are off, so the callback has to
 * turn them on again.
 */
#include "Brastel/IconsControls/LanguageControl.h"

#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/SceneInfra/Dialogs/LanguageSelectionDialog.h"
#include "Brastel/SceneInfra/Dialogs/ParentsControl.h"
#include "Brastel/SceneInterface/Scene.h"

namespace Brastel {

LanguageControl::LanguageControl(const XmlElement& xml, Scene& scene)
    : IconBaseControl(scene),
      flagPlace_(scene.AddSceneAsset({scene.gameInfo().setting().language().flagAssetIndex()}, false)),
      tap_([this, popup = scene.SceneLangSelectionDialog()] {
          // The popup is looked up once, when the control is made. With a popup the language
          // changes when it answers with a code; without one, at the tap itself.
          if (popup)
              popup->ShowDialog(
                  callbacks_.Bind([this](DisplayObject*, const std::string& code) { ChangeLanguage(code); }));
          else
              ChangeLanguage();
      }) {
    dimensions_.InitFromXml(xml, scene.gameInfo().scaleX(), scene.gameInfo().scaleY(), scene.stage());
}

void LanguageControl::AddSceneObject() {
    flag_ = scene().Asset(flagPlace_).image();
    if (!flag_)
        return;   // it could not be read, which was reported then
    dimensions_.InitDisplayObjectDims(*flag_);
    scene().stage().AddChild(flag_);
}

void LanguageControl::AddEventsListners() {
    if (flag_)
        tap_.StartTracking(flag_);
}

/// The scene takes no taps until everything is there in the new language.
void LanguageControl::ChangeLanguage(const std::string& code) {
    if (scene().game().isSwitchPending())
        return;   // the next scene is being loaded in the language that we have
    GameInfo& context = scene().gameInfo();
    context.soundMngr().PlayClickSound();
    // Read before SwitchLanguage, since the index tells afterwards whether the language changed
    // and which picture to unload at the end.
    const std::uint32_t oldFlag = context.setting().language().flagAssetIndex();
    const LanguageInfo& language = context.setting().SwitchLanguage(code);
    if (language.flagAssetIndex() == oldFlag)
        return;
    scene().RemoveEventsListners();
    scene().LanguageChanged();
    scene().game().LanguageChanged();
    context.ReportEventWithProperties("button_language", Value::Record({{"lang", language.language()}}));
    scene().ReplaceSceneAsset(flagPlace_, {language.flagAssetIndex()});
    ReloadSounds();
    if (ParentsControl* const gate = context.parentsControl()) {
        gate->Unload();   // it speaks to grown-ups in words
        gate->Load(nullptr);
    }
    // The old flag stays on the stage while the load runs, so its asset is unloaded after
    // ShowNewFlag has had its turn. Listeners come last because AddEventsListners tracks whatever
    // flag_ holds by then.
    scene().Load(callbacks_.Bind([this, oldFlag] {
        scene().AddLanguageSceneObjects();
        ShowNewFlag();
        scene().gameInfo().assets().Asset(oldFlag).Unload();
        scene().AddEventsListners();
    }));
}

void LanguageControl::ReloadSounds() const {
    scene().gameInfo().soundMngr().ResetLoadIndication();
    scene().gameInfo().soundMngr().LoadGlobalSounds(nullptr);
    if (GameUtils* const utils = GameUtils::instance())
        utils->LoadGlobalSounds();
}

void LanguageControl::ShowNewFlag() {
    const Ref<Image> flag = scene().Asset(flagPlace_).image();
    if (!flag)
        return;   // the old one is better than none
    dimensions_.InitDisplayObjectDims(*flag);
    // These values override the ones from the XML set just above, and ReplaceChild puts the new
    // flag where the old one was among its parent's children.
    if (flag_ && flag_->parent()) {   // the scene may have given it a place of its own
        flag->SetPosition(flag_->position());
        flag->SetWidth(flag_->width());
        flag->SetHeight(flag_->height());
        flag_->parent()->ReplaceChild(*flag_, flag);
    }
    flag_ = flag;
}

void LanguageControl::RemoveSceneObject() {
    // A popup answer or a finished load that is still awaited belongs to a flag that is now
    // leaving the stage.
    callbacks_.Release();
    if (const Ref<Image> flag = std::exchange(flag_, nullptr))
        flag->RemoveFromParent();
}

void LanguageControl::UpdateX(std::int32_t x) {
    // Kept even without a flag, so that the next AddSceneObject or ShowNewFlag uses it.
    dimensions_.x = x;
    if (flag_)
        flag_->SetX(x);
}

}   // namespace Brastel
