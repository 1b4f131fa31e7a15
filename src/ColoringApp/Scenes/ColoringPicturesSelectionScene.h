#pragma once

#include "Brastel/Controls/ItemsCostManager.h"
#include "Brastel/SectionSelectionInfra/Infra/WashingLines.h"
#include "Brastel/SectionSelectionInfra/Scenes/SectionSelectionWithAdsScene.h"
#include "ColoringApp/SceneInfra/FreeDrawingGrid.h"

#include <deque>
#include <map>
#include <memory>
#include <string>

namespace Brastel {
class GenericToggleIcon;
}

namespace ColoringApp {

/// What the child has made of one picture.
struct ColoringPictureSelectionInfo {
    std::uint32_t userImageAssetIndex = NONE;   // of its icon; NONE: not painted yet
    Ref<Image> userIconImage;                   // made when its page comes near

    void Reset() {
        userImageAssetIndex = NONE;
        Dispose();
    }
    void Dispose() {
        if (const Ref<Image> icon = std::exchange(userIconImage, nullptr))
            icon->Dispose();
    }
};

/// The gallery: pictures to colour, painted ones in their colours, and behind a second tab the child's own pages.
///
///     <image_selection_scene>
///         <app_sections name="picture_selected" image_prefix="pic_">
///             <section id="7" … ><image name="pic_7" … /></section>       the number of the picture, and its line art
///         </app_sections>
///         <costs> … </costs>                                              see ItemsCostManager
///         <icons_control>
///             <generic_toggle_icon control_unique_name="gallery_toggle" … />
///             <generic_toggle_icon control_unique_name="free_draw_toggle" … />
///             <generic_icon_control control_unique_name="spins_and_coins_button" … />
///         </icons_control>
///     </image_selection_scene>
///
/// The atlas "bg" has the pictures of FreeDrawingGrid and, if the cards are to hang on lines, "washing_line".
class ColoringPicturesSelectionScene : public SectionSelectionWithAdsScene {
public:
    static constexpr std::string_view VERSION_SETTING_STRING = "last_invocation_app_version";

    ColoringPicturesSelectionScene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo);
    ~ColoringPicturesSelectionScene() override;

    void Load(Callback onLoadComplete) override;
    void AddSceneObjects() override;
    void AddEventsListners() override;
    void RemoveEventsListners() override;
    void UnloadUnneccessaryAssets(Callback onDone) override;
    void Unload(bool partial) override;

protected:
    std::string CurrentSceneName() const override { return "ColoringPicturesSelectionScene"; }
    void UpdateSectionsSprites() override;
    void SectionClicked(DisplayObject& card) override;
    CardsGrid* GridInFront() const override;

private:
    void LoadPaintings(Callback onLoadComplete);
    void FindIcons();
    void LoadIcons(Callback onDone);
    std::string GetLastInvocationAppVersion() const;
    void UpdateLastInvocationAppVersion();

    ColoringPictureSelectionInfo* InfoOf(const SectionInfo& section);
    bool IsColoredSection(const SectionInfo& section);
    std::vector<SectionInfo*> ColoredSectionsOf(std::int64_t page);
    void AddUserIcons(std::uint32_t page);
    void AddNextIcon();
    void AddUserIcon(SectionInfo& section);
    void RemoveUserIcon(SectionInfo& section);

    void AddCosts();
    void GallerySelected() { ShowMode(false); }
    void FreeDrawingSelected() { ShowMode(true); }
    void ShowMode(bool isFreeDrawing);

    std::string imagePrefix_;
    std::map<std::string, ColoringPictureSelectionInfo, std::less<>> infos_;
    WashingLines lines_{sectionsInfo(), *sectionsGridInfo_};
    std::deque<SectionInfo*> waitingIcons_;   // one comes to the screen at a time, so that pages turn smoothly
    Listener<FrameEvent> iconSteps_{[this](FrameEvent&) { AddNextIcon(); }};
    Ref<AssetsLoader> loader_;
    GenericToggleIcon* freeDrawToggle_ = nullptr;
    GenericToggleIcon* galleryToggle_ = nullptr;
    std::unique_ptr<ItemsCostManager> costs_;
    FreeDrawingGrid freeDrawingGrid_;
};

}   // namespace ColoringApp
