#pragma once

#include "Brastel/Controls/ItemsCostManager.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/Scenes/Doors.h"
#include "Brastel/SectionSelectionInfra/Infra/WashingLines.h"
#include "Brastel/SectionSelectionInfra/Scenes/SectionSelectionScene.h"
#include "Platform/Device/Timer.h"

#include <memory>
#include <optional>

namespace Brastel {

/// A menu of games. Each card opens a game or another menu; a card that would lead to nothing is not shown.
///
///     <cake_selection sub_activity="false">        "true": the game leads back past this menu
///         <app_sections name="market_selected">
///             <section id="pizza" … />                                     `id` is a key of the map
///             <section id="cake" entry_type="new" entry_spritesheet="menu" … />      "label_new" until it was opened
///             <section id="doctor" entry_type="video" cost_info="…" … />             a video, once
///             <section id="farmer" entry_type="none" cost="10" cost_info="…" … />    coins, for three minutes
///         </app_sections>
///         <costs> … </costs>                       coins, once: see ItemsCostManager
///         …                                        the rest as in SectionSelectionScene
///     </cake_selection>
///
/// The cards "rooms" and "newcake" always open the menus of rooms and cakes. Cards hang on lines when the atlas "menu"
/// has a "washing_line".
class ActivitySelectionScene : public SectionSelectionScene, public GamesVenue {
public:
    static constexpr std::uint32_t ACTIVITY_NEXT_PAY = 3 * 60 * 1000;   // ms

    /// `activitiesMap` says where each card leads, and must outlive the menu. That of the first menu becomes the global
    /// ACTIVITES_MAP, an `ActivitiesDictionary*`; later menus write their entries over it.
    ActivitySelectionScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
                           ActivitiesDictionary& activitiesMap);
    ~ActivitySelectionScene() override;

    bool Offers(const std::string& activityId) const override;

    void Load(Callback onLoadComplete) override;
    void AddSceneObjects() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override;
    void RemoveSceneObjects() override;
    void Unload(bool partial) override;

    void GoToActivity(DisplayObject& card);

protected:
    std::string CurrentSceneName() const override { return "ActivitySelectionScene"; }
    void UpdateSectionsSprites() override { lines_.TiltCards(); }
    void SectionClicked(DisplayObject& card) override;

private:
    void ShareActivitiesMap();
    std::optional<SelectedActivityInfo> TargetOf(const std::string& cardId) const;
    bool IsOpen(const std::string& cardId) const;
    void RemoveClosedCards();

    void AddPrice(SectionInfo& section);
    void AddBadges(const SectionInfo& section);
    const Value& Remembered(const std::string& key, Value initial);
    void RefreshStatuses();

    bool IsVideoDue(const SectionInfo& section) const;
    bool IsPaymentDue(const SectionInfo& section) const;
    void EnterForVideo(const SectionInfo& section);
    void EnterForCoins(const SectionInfo& section);
    void GoOnListening();
    CoinsCounter* coinsCounter() const;

    ActivitiesDictionary& activitiesMap_;
    Ref<KeyValueStore> settings_;   // of all menus
    bool subActivityScene_;
    std::unique_ptr<ItemsCostManager> itemsCostManager_;
    WashingLines lines_;
    mutable bool isAsked_ = false;   // menus may have cards for each other
    Timer updateInterval_;
};

}   // namespace Brastel
