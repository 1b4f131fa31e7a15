#pragma once

#include "Brastel/SceneInterface/AdScene.h"
#include "Brastel/SectionSelectionInfra/Infra/SectionsGridInfo.h"
#include "Brastel/SectionSelectionInfra/Infra/SectionsInfo.h"

#include <functional>
#include <memory>

namespace Brastel {

class GenericIconControl;

/// A scene in which the child picks a card from pages of them, and goes on to the next scene with its id.
///
///     <my_selection_scene>
///         <click_sound file="sounds/click.mp3" volume="0.8"/>
///         <app_sections name="picture_selected"> … </app_sections>          see SectionsInfo
///         <grid height="0.72" starting_y="0.13" num_rows="3" num_cols="3" margin_percent="0.05"/>
///         <page_dots name="dots_" spritesheet_id="main" x="200" y="1180" width="368" height="32"/>
///     </my_selection_scene>
///
/// Where the number of pages is not known beforehand, <page_dots> names single dots instead: `on_name` and `off_name`.
///
/// Besides swipes, <generic_icon_control>s named "previous_page" and "next_page" turn the pages; each is there only
/// while there is such a page. The page stays open until the app ends, whatever scenes come in between.
class SectionSelectionScene : public AdScene {
public:
    static constexpr const char* PREVIOUS_PAGE = "previous_page";
    static constexpr const char* NEXT_PAGE = "next_page";

    SectionSelectionScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo);
    ~SectionSelectionScene() override;

    void AddSceneObjects() override;
    void AddIconControls() override;
    void RemoveSceneObjects() override;
    void Unload(bool partial) override;
    void AddEventsListners() override;
    void RemoveEventsListners() override;

    std::vector<std::string> OrderedSections() const { return sectionsInfo_.OrderedSections(); }

protected:
    // ---- for subclasses, in the order in which they are called ----
    virtual void UpdateSectionsSprites() {}                      // the cards are new: put badges and icons on them
    virtual std::uint32_t UpdateCurrentPage() { return NONE; }   // the page to open; NONE: the one it was left at
    std::function<void(std::uint32_t page)> onCurrentPageIndexChange;
    virtual void SectionClicked(DisplayObject& card);
    virtual void VarnokAdClicked(SectionInfo& /*section*/) {}   // a card for another app

    void PlayClickSound();
    /// Leads on with the card as the current choice. No second tap is taken meanwhile; when there is nowhere to go,
    /// this scene goes on listening.
    void OpenSection(const std::string& id);
    void ReportSection(const std::string& id);

    std::uint32_t currentPageIndex() const;
    SectionsInfo& sectionsInfo() { return sectionsInfo_; }
    std::uint32_t ClickSoundIndex() const { return CLICK_SOUND_INDEX; }
    std::uint32_t tableSize() const { return sectionsGridInfo_->gridSize(); }

    virtual CardsGrid* GridInFront() const { return sectionsGrid_.get(); }   // whose pages the arrows turn
    void UpdateArrows();
    void ShowPagesDots(bool isShown);

    std::unique_ptr<SectionsGridInfo> sectionsGridInfo_;
    Ref<CardsGrid> sectionsGrid_;   // null while the scene is not loaded

private:
    void BuildGrid();
    Ref<PageDotsInterface> MakePagesDots();
    void TurnPage(int pages);

    SectionsInfo sectionsInfo_;
    std::uint32_t CLICK_SOUND_INDEX;
    std::uint32_t backgroundPlace_ = NONE;   // among the scene's assets
    std::uint32_t lastSectionsGridPage_ = 0;
    Ref<PageDotsInterface> pagesDots_;
};

}   // namespace Brastel
