/*
 * Loads a folder's photos as small textures, shows them as cards, and opens or deletes one on
 * request. Load fills pictures_, and InitGrid then makes cards from those that have a texture, so
 * it belongs after Load has reported completion. Card trackers and loading callbacks hold
 * references into pictures_, which is why Unload drops them before it clears that list. An open
 * photo lives in view_ and the offered bin in trashLayer_; while one of them exists, touches on
 * cards are ignored. The frame strip is made once per InitGrid and lent to each view.
 */
#include "Brastel/Controls/Gallery/GalleryGrid.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/SectionSelectionInfra/Infra/SectionsGridInfo.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Core/Errors.h"
#include "Platform/Media/Loading.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel {
namespace {

constexpr const char* FRAME_STRIP = R"(<scroller_config x="0" y="980" width="768" height="150" orientation="horizontal"
    scale_width="x" align="left" bg_scale_factor="1.3" visible_items_count="5"/>)";
constexpr Color FRAME_STRIP_GRAPE = 0x7A55C7;

/// A photo as large as a card on a tablet. Six whole ones would be a game's memory.
Ref<Bitmap> ReadSmall(const Bytes& file) {
    constexpr double LONGER_SIDE = 640;
    Ref<Bitmap> photo = DecodePicture(file);
    const double share = LONGER_SIDE / std::max(photo->width(), photo->height());
    // A photo of 1280 by 960 becomes 640 by 480, and a smaller one stays as it is. The lower limit
    // of 1 matters for extreme shapes: 5000 by 3 would otherwise come out 0 high.
    return share < 1 ? photo->Scaled(std::max(int(share * photo->width()), 1),
                                     std::max(int(share * photo->height()), 1), true)
                     : photo;
}

Ref<Quad> StageSheet(Color color, double alpha) {
    const Stage& stage = GameInfo::Instance().gameStage();
    const auto sheet = Create<Quad>(stage.width(), stage.height(), color);
    sheet->SetAlpha(alpha);
    return sheet;
}

Ref<Image> CoveringStage(Ref<Texture> texture) {
    const Stage& stage = GameInfo::Instance().gameStage();
    const auto image = Create<Image>(std::move(texture));
    // The larger ratio covers the stage in both directions: a square of 1000 on a stage of 768 by
    // 1024 gets scale 1.024 and hangs over by 128 left and right.
    image->SetScale(std::max(stage.width() / image->width(), stage.height() / image->height()));
    Utils::CenterAt(*image, {stage.width() / 2, stage.height() / 2});
    return image;
}

}   // namespace

GalleryGrid::GalleryGrid(const std::string& galleryName, XmlElement gridXml, std::uint32_t maxFiles)
    : album_(Folder::Storage(), GameInfo::gloablGameInfo().assets().globalAssetsPath() + "/" + galleryName, maxFiles),
      gridXml_(std::move(gridXml)) {
    SetName("gallery");
}

// ---- loading ----

void GalleryGrid::Load(Callback onLoadComplete) {
    // This also clears GalleryImageFooterUpdate and BackButtonHandler, so they have to be set
    // after Load is called.
    Unload();
    // The list is complete before the first photo starts to load: the count below needs its final
    // size, and a list keeps its elements' addresses.
    for (PhotoAlbum::Photo& photo : album_.Photos())
        pictures_.push_back({std::move(photo)});
    const Callback countOne = AfterCalls(pictures_.size(), std::move(onLoadComplete));
    for (Picture& picture : pictures_)
        LoadPhoto(picture, countOne);
}

void GalleryGrid::LoadPhoto(Picture& picture, Callback onDone) {
    const auto keep = loading_.Bind([&picture, onDone](Ref<Texture> texture) {
        picture.texture = std::move(texture);
        onDone();
    });
    LoadFile<Ref<Bitmap>>(album_.PathOf(picture.photo), ReadSmall,
                          loading_.Bind([this, &picture, keep, onDone](Ref<Bitmap> bitmap, const std::string& reason) {
                              if (bitmap)
                                  return Texture::FromBitmapAsync(std::move(bitmap), keep);
                              // The throw gives the reason to Guarded. The photo still counts as
                              // done afterwards, so one bad file does not hold up the completion
                              // of Load.
                              Guarded("gallery", [&] {
                                  album_.SetAside(picture.photo);
                                  throw std::runtime_error(reason);
                              });
                              onDone();
                          }));
}

void GalleryGrid::Unload() {
    // Comes before pictures_ is cleared, since the callbacks bound here write into its elements.
    loading_.Release();
    // Needs frameStrip_, so it has to run before that is set to null.
    CloseView();
    SkipLongClick();
    cardTrackers_.clear();
    RemoveFromParent();
    RemoveChildren();
    GalleryImageFooterUpdate = nullptr;
    BackButtonHandler = nullptr;
    grid_ = nullptr;
    cards_ = nullptr;
    frameStrip_ = nullptr;
    background_ = nullptr;
    atlas_ = shareAtlas_ = nullptr;
    backButtonTexture_ = bgTexture_ = nullptr;
    pictures_.clear();
}

// ---- the cards ----

void GalleryGrid::InitGrid(TextureAtlas& atlas, TextureAtlas& shareAtlas, Ref<Texture> backButtonTexture,
                           Ref<Texture> bgTexture) {
    CloseView();
    SkipLongClick();
    cardTrackers_.clear();
    // Takes the background out too, so SetBackground has to follow each InitGrid.
    RemoveChildren();
    atlas_ = Ref<TextureAtlas>(atlas);
    shareAtlas_ = Ref<TextureAtlas>(shareAtlas);
    backButtonTexture_ = std::move(backButtonTexture);
    bgTexture_ = std::move(bgTexture);

    AddChild(StageSheet(WHITE, 0.2));
    MakeFrameStrip();
    cards_ = std::make_shared<CardsGrid::Cards>();
    for (const Picture& picture : pictures_)
        if (picture.texture)
            AddCard(picture);
    grid_ = SectionsGridInfo(gridXml_, GameInfo::Instance()).InstantiateGrid(cards_, nullptr);
    AddChild(grid_);
    back_.StartTracking(AddBackButton(*this));
}

void GalleryGrid::SetBackground(Ref<Texture> texture) {
    if (background_)
        background_->RemoveFromParent();
    background_ = CoveringStage(std::move(texture));
    // Position 0 puts it under the pale sheet as well as the cards.
    AddChild(background_, 0);
}

void GalleryGrid::MakeFrameStrip() {
    frameStrip_ = Create<FocusSelectionScrollContainer>(
        XmlElement::Parse(FRAME_STRIP), [this](DisplayObject& chosen) { framedPicture_->SetFrame(chosen.name()); });
    frameStrip_->SetBandColor(FRAME_STRIP_GRAPE);
    FocusSelectionScrollContainer::ItemList thumbnails;
    for (const Ref<Texture>& texture : shareAtlas_->FindAll("s_")) {
        // The position in the atlas's list becomes the frame's number: the first thumbnail is
        // "00", which FramedPhoto takes as no frame, and the eleventh is "10". The "s_" textures
        // must therefore come in the order of the frames.
        const std::string number = Utils::AddLeadingZero(std::uint32_t(thumbnails.size()), 2);
        thumbnails.emplace_back(Create<Image>(texture))->SetName(number);
    }
    frameStrip_->SetItems(std::move(thumbnails));
}

void GalleryGrid::AddCard(const Picture& picture) {
    const auto card = Create<Container>();
    const Ref<Image> photo = card->AddImage(picture.texture, {});
    const Ref<Image> face = card->AddImage(atlas_->Find("puzzle_btn"), {});
    // The smaller ratio keeps the whole photo within the card's face, which is drawn over it.
    photo->SetScale(std::min(face->height() / photo->height(), face->width() / photo->width()));
    Utils::CenterAt(*photo, {face->width() / 2, face->height() / 2});
    card->SetName(picture.photo.name);
    cards_->push_back(card);
    cardTrackers_
        .emplace_back([this, &picture] { ImageClicked(picture); },
                      [this, &picture](DisplayObject& touched) { ImageLongTouched(touched, picture); })
        .StartTracking(card);
}

Ref<Image> GalleryGrid::AddBackButton(Container& parent) const {
    const double scale = GameInfo::Instance().scale();
    const Ref<Image> button = parent.AddImage(backButtonTexture_, {25 * scale, 25 * scale});
    button->SetName("gallery_back");
    button->SetScale(scale);
    return button;
}

// ---- one photo, large ----

void GalleryGrid::ImageClicked(const Picture& picture) {
    if (view_ || trashLayer_)
        return;   // another finger was faster
    const GameInfo& gameInfo = GameInfo::Instance();
    view_ = Create<Container>();
    if (bgTexture_) {
        view_->AddChild(CoveringStage(bgTexture_));
    } else {
        const Ref<Quad> backdrop = StageSheet(BLACK, 1);
        view_->AddChild(backdrop);
        viewBackdrop_.StartTracking(backdrop);
    }
    const auto footer = Create<Container>();
    const Ref<Image> banner = footer->AddImage(atlas_->Find("choose_frame_banner"), {});
    banner->SetScale(gameInfo.gameStage().width() / banner->width());
    // The height is read after the banner has been scaled to the stage's width.
    footer->SetY(gameInfo.gameStage().height() - gameInfo.bannerHeight() - footer->height());
    view_->AddChild(footer);
    AddChild(view_);

    // Creates framedPicture_, which the loading of the whole photo, the strip's callback and the
    // footer's callback all use.
    AdjustBannerLayout(picture, *footer);
    ShowWhole(picture.photo);
    viewBack_.StartTracking(AddBackButton(*view_));
    // Item 1 is frame "01", the one a new FramedPhoto starts with. If the strip still has it
    // highlighted from the last view, Select returns early and SetFrame is not called, yet photo
    // and strip agree.
    if (frameStrip_->Items().size() > 1)
        frameStrip_->Scroll(1, true);   // the frame that it opens in
    frameStrip_->AddEventsListners();
    if (const auto fill = GalleryImageFooterUpdate)
        fill(*footer, *framedPicture_);
}

void GalleryGrid::AdjustBannerLayout(const Picture& picture, const Container& footer) {
    const GameInfo& gameInfo = GameInfo::Instance();
    frameStrip_->SetY(footer.y() - frameStrip_->height());
    const double width = gameInfo.gameStage().width();
    const double top = 100 * gameInfo.scaleY();
    const double room = frameStrip_->y() - top;
    // With 100 kept free at the top, a strip at 800 and a width of 768, room is 700 and side 630,
    // so the photo stands at 69, 135.
    const double side = 0.9 * std::min(room, width);
    framedPicture_ = Create<FramedPhoto>(picture.texture, shareAtlas_, side);
    framedPicture_->SetPosition({(width - side) / 2, top + (room - side) / 2});
    view_->AddChild(frameStrip_);
    view_->AddChild(framedPicture_);
}

/// Unless a newer photo has taken its place in the folder.
void GalleryGrid::ShowWhole(const PhotoAlbum::Photo& photo) {
    // The view may be closed before the texture is ready. The weak reference is then empty and the
    // texture is dropped.
    const auto show = loading_.Bind([framed = Weak<FramedPhoto>(*framedPicture_)](Ref<Texture> whole) {
        if (framed && whole)
            framed->SetPhoto(std::move(whole));
    });
    LoadPicture(album_.PathOf(photo), loading_.Bind([this, photo, show](Ref<Bitmap> whole, const std::string&) {
        if (whole && album_.isStillThere(photo))
            Texture::FromBitmapAsync(std::move(whole), show);
    }));
}

void GalleryGrid::CloseView() {
    if (!view_)
        return;
    frameStrip_->RemoveEventsListners();
    // Taken out of the view so that the next one can use it again, with its items and highlight.
    frameStrip_->RemoveFromParent();
    std::exchange(view_, nullptr)->RemoveFromParent();
    framedPicture_ = nullptr;
}

// ---- deleting ----

void GalleryGrid::ImageLongTouched(DisplayObject& card, const Picture& picture) {
    if (view_ || trashLayer_)
        return;
    cardToDelete_ = Ref<DisplayObject>(card);
    pictureToDelete_ = &picture;
    trashLayer_ = Create<Container>();
    // Invisible, but it lies over the cards and takes the taps that miss the bin.
    const Ref<Quad> beside = StageSheet(BLACK, 0);
    trashLayer_->AddChild(beside);
    // Measured in the gallery's own coordinates, because the layer with the bin is its direct
    // child.
    const Rectangle bounds = card.Bounds(this);
    const Ref<Image> trash = trashLayer_->AddImage(atlas_->Find("delete"),
                                                   {bounds.x + 0.05 * bounds.width, bounds.y + 0.05 * bounds.height});
    trash->SetScale(0.8 * GameInfo::Instance().scale());
    AddChild(trashLayer_);
    besideTrash_.StartTracking(beside);
    trash_.StartTracking(trash);
}

/// A photo that the disk will not let go keeps its card.
void GalleryGrid::TrashClicked() {
    // The file goes first, and the card follows if that succeeded. Its place is looked up at this
    // moment because earlier deletions may have shifted it.
    if (Guarded("gallery", [this] { album_.Delete(pictureToDelete_->photo); }))
        grid_->RemoveItem(std::uint32_t(std::ranges::find(*cards_, cardToDelete_) - cards_->begin()));
    SkipLongClick();
}

// Can be called when no bin is shown, as Unload and InitGrid do.
void GalleryGrid::SkipLongClick() {
    trash_.StopTracking();
    besideTrash_.StopTracking();
    if (trashLayer_)
        std::exchange(trashLayer_, nullptr)->RemoveFromParent();
    cardToDelete_ = nullptr;
    pictureToDelete_ = nullptr;
}

}   // namespace Brastel
