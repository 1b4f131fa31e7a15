#pragma once

#include "Brastel/Assets/AssetsLoader.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/IconsControls/LongTouchAndClickTracker.h"
#include "Brastel/SceneInfra/Pages/CardsGrid.h"
#include "ColoringApp/SceneInfra/DeleteImagePopup.h"
#include "ColoringApp/SceneInfra/StickersInfoManger.h"
#include "Platform/Display/Quad.h"

#include <memory>
#include <vector>

namespace Brastel {
class SectionsGridInfo;
}

namespace ColoringApp {

/// The child's own drawings: a card for a new page, then the saved pages, the newest first.
///
/// A tap opens a page; a finger that stays on it offers to throw it away.
///
///     pages_.Load(callbacks_.Bind([this] { … }));          // every time the scene loads
///     pages_.InitGrid(Atlas("bg"), clickSound);            // on the stage, hidden
///     pages_.Grid()->SetVisible(true);
///
/// There is room for eleven pages, numbered from 0; a new one is saved as the twelfth. At the next visit it moves to a
/// free number, or to that of the oldest page. The atlas has the pictures "puzzle_btn" (a frame with a window),
/// "free_drawing_btn" (the new page), "delete_image", and those of DeleteImagePopup.
class FreeDrawingGrid {
public:
    static constexpr std::uint32_t MAX_PICTURES = 11;   // and the number of the new page

    FreeDrawingGrid(const SectionsGridInfo& gridInfo, GameBase& game);

    void Load(Callback onLoadComplete);
    void InitGrid(TextureAtlas* atlas, std::uint32_t clickSoundIndex);
    CardsGrid* Grid() const { return grid_.get(); }   // null before InitGrid
    void Unload();

private:
    using Pages = std::vector<std::uint32_t>;

    void LoadImageIndexes();
    void AddUnlistedPages();
    void HandleFirstImageIndex();
    std::uint32_t GetFreeImageIndex();
    void LoadImages(Callback onLoadComplete);
    void RemoveImageIndex(std::size_t position);
    void RemoveStickers(std::uint32_t page);
    void SaveImageIndexes();

    Ref<Container> MakePageCard(const Ref<Image>& icon);
    void AddNewImageIcon();
    void ImageClicked(DisplayObject& card);
    std::size_t PositionOf(const DisplayObject& card) const;

    void ImageLongTouched(DisplayObject& card);
    void ConfirmItemRemoval();
    void CancelImageRemoval();
    void ImageRemovalConfirmed();

    const SectionsGridInfo& gridInfo_;
    GameBase& game_;
    StickersInfoManger animatedStickers_;
    StickersInfoManger regularStickers_;

    Pages pages_;                             // the new page first; cards_ has the same order
    std::vector<std::uint32_t> iconAssets_;   // of the saved pages, in this order
    Ref<AssetsLoader> loader_;
    std::shared_ptr<CardsGrid::Cards> cards_;
    Ref<CardsGrid> grid_;
    Weak<TextureAtlas> atlas_;
    std::uint32_t clickSoundIndex_ = NONE;
    std::vector<std::unique_ptr<ButtonClickTracker>> cardTaps_;

    std::size_t positionToDelete_ = 0;
    Ref<Image> trash_;
    Ref<Quad> veil_;
    ButtonClickTracker trashTap_{[this] { ConfirmItemRemoval(); }};
    ButtonClickTracker veilTap_{[this] { CancelImageRemoval(); }};
    std::unique_ptr<DeleteImagePopup> popup_;
    CallbackScope callbacks_;
};

}   // namespace ColoringApp
