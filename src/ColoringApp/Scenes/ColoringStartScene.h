#pragma once

#include "Brastel/Controls/HintManager.h"
#include "Brastel/Controls/ItemsCostManager.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/SceneInfra/Dialogs/Dialog.h"
#include "Brastel/SceneInfra/InteractiveItemsLayer/InteraciveItemsLayer.h"
#include "Brastel/SceneInfra/InteractiveItemsLayer/ObjectOrginizationLayer.h"
#include "Brastel/Scenes/StartScene.h"
#include "Platform/Widgets/ScrollContainer.h"

#include <map>
#include <optional>
#include <string>

namespace ColoringApp {

/// Home as a wide land that moves sideways under a finger. Whatever stands there can be entered.
///
///     <new_start_scene>
///         <click_sound file="sounds/buttons/click.mp3" volume="1"/>
///         <bg_layer spritesheet_path="spritesheets/landscape">
///             <object name="land_1" image="backgrounds/land_1.jpg" … />
///             <object name="house" id="coloring" … />           `id` is the activity behind its door
///             <object name="painting_frame" id="coloring" … />  holds the child's latest painting
///             <object name="bear" … />                          a figure, because there is one of that name:
///         </bg_layer>
///         <skelda_animations main_animation="bear" resident="true">    he walks along; they are loaded once
///             <skelda_animation id="bear" path="figures/land/bear" on_click_animation="cheering"/>
///         </skelda_animations>
///         <costs> … </costs>  <interactive_items_layer> … </interactive_items_layer>
///         <object_orginization_layer> … </object_orginization_layer>
///     </new_start_scene>
///
/// A place whose activity the app does not have yet is not shown. The land is as many screens wide as its pictures are,
/// and comes to rest at whole ones. It is built on the first visit and then only put back.
class ColoringStartScene : public StartScene {
public:
    /// Without activities of its own it opens the game's.
    ColoringStartScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
                       std::uint32_t attributes = 0, const ActivitiesDictionary* activities = nullptr);

    void Load(Callback onDone) override;
    void AddSceneObjects() override;
    void AddIconControls() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override;
    void RemoveSceneObjects() override;
    void LanguageChanged() override;
    void OnDailyHandleComplete() override;

protected:
    std::string CurrentSceneName() const override { return "ColoringStartScene"; }
    void AddFigures() override {}   // they live in the land

private:
    void LoadLandscape(Callback onDone);
    void RefreshRecentPainting(Callback onDone);
    void ShowInFrame(Ref<Texture> painting);
    void BuildLandscape();
    void AddLayers();
    std::vector<std::string> ClosedPlaces() const;
    bool isOpen(const std::string& activity) const;

    void InitCharacter();
    void GreetTheChild();
    void AskToTidyUp();
    void ScrollToObject(const DisplayObject& object);
    void HintOnObject(const DisplayObject& object);
    double LandscapeWidth() const { return scroller_->contentBounds().width; }

    void ButtonClicked(DisplayObject& object);
    void StartActivity(const std::string& id);
    void OnScrollComplete();
    void Breathe();
    void EndBreath();

    const ActivitiesDictionary& activities_;
    std::uint32_t clickSound_;
    Dialog landscape_;
    std::optional<SkeldaGroupLoader> figures_;
    std::string mainAnimation_;
    std::map<std::string, std::string> onClickAnimations_;   // by place
    std::optional<ItemsCostManager> costs_;
    std::optional<InteraciveItemsLayer> interactiveItems_;
    std::optional<ObjectOrginizationLayer> toys_;

    SettingsObject recentPainting_{"recent_user_painted_image"};
    Ref<Image> paintingFrame_;

    Ref<ScrollContainer> scroller_;
    Ref<Container> land_;                                    // null before the first visit
    std::map<std::string, Ref<SkeldaSprite>> inhabitants_;   // by place
    std::optional<HintManager> hint_;

    struct Breath {
        std::size_t turn = 0;       // counts the places that had theirs
        Ref<DisplayObject> place;   // null: nobody breathes
        Point scale;                // at rest
    };
    Breath breath_;
    double doorsAnswerAt_ = 0;   // on the clock of Timer::NowMs
    Listener<> scrollEnds_{[this](Event&) { OnScrollComplete(); }};
};

}   // namespace ColoringApp
