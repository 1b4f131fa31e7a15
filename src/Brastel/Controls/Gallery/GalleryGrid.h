#pragma once

#include "Brastel/Controls/Gallery/FocusSelectionScrollContainer.h"
#include "Brastel/Controls/Gallery/FramedPhoto.h"
#include "Brastel/Controls/Gallery/PhotoAlbum.h"
#include "Brastel/IconsControls/LongTouchAndClickTracker.h"
#include "Brastel/SceneInfra/Pages/CardsGrid.h"

#include <list>
#include <memory>

namespace Brastel {

/// The photos of a game, as cards. A tap shows one large, in a frame of the child's choice; a long touch offers the
/// bin.
///
///     gallery_ = Create<GalleryGrid>("manicure", xml.RequiredChild("gallery"));     // the game's constructor
///     assets().Add(*gallery_);
///
///     gallery.InitGrid(*buttons.Atlas(), *frames.Atlas(), back, album.texture());   // a visit's
///     gallery.GalleryImageFooterUpdate = [this](auto& footer, auto& photo) { shareFooter_.Fill(footer, photo); };
///     gallery.BackButtonHandler = Bind([this] { BackFromGallery(); });
///
///     gallery.SetBackground(album.texture());                                       // the gallery button
///     screen().AddChild(gallery_);
///
///     gallery.Save(picture, Bind([this] { ShowGalleryButton(); }));                 // the camera
///
/// It shows the folder as it was at Load. Its pictures: `content/games/photos/gallery.js`.
class GalleryGrid : public Container {
public:
    GalleryGrid(const std::string& galleryName, XmlElement gridXml, std::uint32_t maxFiles = 6);

    void Load(Callback onLoadComplete);   // a photo that cannot be read is reported and set aside
    /// `atlas`: "puzzle_btn", "delete", "choose_frame_banner"; `shareAtlas`: frames, and their thumbnails "s_…".
    /// `bgTexture` lies behind an open photo; without it that is black, and a tap on it closes the photo.
    void InitGrid(TextureAtlas& atlas, TextureAtlas& shareAtlas, Ref<Texture> backButtonTexture,
                  Ref<Texture> bgTexture = nullptr);
    void SetBackground(Ref<Texture> texture);   // behind the cards, covering the stage; after InitGrid
    void Unload();                              // forgets the two callbacks too; it can be loaded again

    void Save(Ref<Bitmap> picture, Callback onDone = nullptr) const {
        album_.Save(std::move(picture), std::move(onDone));
    }
    std::string FilenameToSave() const { return album_.FilenameToSave(); }
    std::uint32_t PhotosNumber() const { return std::uint32_t(album_.Photos().size()); }   // in the folder, now

    std::function<void(Container& footer, DisplayObject& framedPicture)> GalleryImageFooterUpdate;   // a photo opens
    Callback BackButtonHandler;   // the gallery has left its parent

private:
    struct Picture {
        PhotoAlbum::Photo photo;
        Ref<Texture> texture = nullptr;   // small
    };
    void LoadPhoto(Picture& picture, Callback onDone);
    void MakeFrameStrip();
    void AddCard(const Picture& picture);
    Ref<Image> AddBackButton(Container& parent) const;

    void ImageClicked(const Picture& picture);
    void AdjustBannerLayout(const Picture& picture, const Container& footer);
    void ShowWhole(const PhotoAlbum::Photo& photo);
    void CloseView();

    void ImageLongTouched(DisplayObject& card, const Picture& picture);
    void TrashClicked();
    void SkipLongClick();

    PhotoAlbum album_;
    XmlElement gridXml_;
    std::list<Picture> pictures_;   // the newest first
    Ref<TextureAtlas> atlas_;
    Ref<TextureAtlas> shareAtlas_;
    Ref<Texture> backButtonTexture_;
    Ref<Texture> bgTexture_;

    Ref<Image> background_;
    std::shared_ptr<CardsGrid::Cards> cards_;
    Ref<CardsGrid> grid_;
    std::list<LongTouchAndClickTracker> cardTrackers_;
    ButtonClickTracker back_{[this] {
        const Callback goBack = BackButtonHandler;
        RemoveFromParent();
        if (goBack)
            goBack();
    }};

    Ref<Container> view_;   // of the open photo
    Ref<FramedPhoto> framedPicture_;
    Ref<FocusSelectionScrollContainer> frameStrip_;
    ButtonClickTracker viewBack_{[this] { CloseView(); }};
    ButtonClickTracker viewBackdrop_{[this] { CloseView(); }};

    Ref<Container> trashLayer_;   // while the bin is offered
    Ref<DisplayObject> cardToDelete_;
    const Picture* pictureToDelete_ = nullptr;
    ButtonClickTracker trash_{[this] { TrashClicked(); }};
    ButtonClickTracker besideTrash_{[this] { SkipLongClick(); }};

    CallbackScope loading_;
};

}   // namespace Brastel
