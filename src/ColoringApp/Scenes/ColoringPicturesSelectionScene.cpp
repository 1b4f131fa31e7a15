#include "ColoringApp/Scenes/ColoringPicturesSelectionScene.h"

#include "Brastel/Assets/Assets.h"
#include "Brastel/Config/AppSetting.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/IconsControls/GenericControls.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasInfo.h"
#include "Brastel/VarnokAppsInfo/VarnokApps.h"
#include "ColoringApp/SceneInfra/ColoringGlobalVariables.h"
#include "ColoringApp/SceneInfra/GeneralUtils.h"
#include "ColoringApp/SceneInfra/ImageSaveProcess.h"

namespace ColoringApp {
namespace {

constexpr const char* ATLAS = "bg";
constexpr double COST_WIDTH = 0.55;   // of the card

/// The maker's other colouring books and puzzles: cards of the gallery may show them, if data.xml has such cards.
std::vector<SectionSelectionWithAdsScene::Candidate> PromotedApps() {
    std::vector<SectionSelectionWithAdsScene::Candidate> apps;
    for (std::uint32_t id = VarnokApps::SLIDE_ANIMALS_ID; id <= VarnokApps::COLORING_LETTERS_ID; ++id)
        apps.push_back({id, VarnokApps::App(id).iconPath()});
    return apps;
}

std::uint32_t PictureIndexOf(const SectionInfo& section) {
    return ReadUnsigned(section.id()) - 1;
}

}   // namespace

ColoringPicturesSelectionScene::ColoringPicturesSelectionScene(std::uint32_t sceneId, const XmlElement& xml,
                                                               GameBase& game, GameInfo& gameInfo)
    : SectionSelectionWithAdsScene(sceneId, xml, game, gameInfo, PromotedApps()),
      imagePrefix_(xml.Child("app_sections").Text("image_prefix", "pic_")),
      freeDrawingGrid_(*sectionsGridInfo_, game) {
    onCurrentPageIndexChange = [this](std::uint32_t page) {
        AddUserIcons(page);
        lines_.SwingCards(page);
    };
    for (const std::string& id : OrderedSections())
        infos_[id];
    freeDrawToggle_ = dynamic_cast<GenericToggleIcon*>(GetControl("free_draw_toggle"));
    galleryToggle_ = dynamic_cast<GenericToggleIcon*>(GetControl("gallery_toggle"));
    if (freeDrawToggle_)
        freeDrawToggle_->SetToggleOnHandler([this] { FreeDrawingSelected(); });
    if (galleryToggle_)
        galleryToggle_->SetToggleOnHandler([this] { GallerySelected(); });
    if (auto* const shop = dynamic_cast<GenericIconControl*>(GetControl("spins_and_coins_button")))
        shop->SetClickHandler([] {
            if (GameUtils* const utils = GameUtils::instance())
                utils->ShowSpinsAndCoinsShop();
        });
    if (const XmlElement costs = xml.Child("costs"))
        costs_ = std::make_unique<ItemsCostManager>("picture_selection_scene", costs);
}

ColoringPicturesSelectionScene::~ColoringPicturesSelectionScene() = default;

// ---- loading ----

void ColoringPicturesSelectionScene::Load(Callback onLoadComplete) {
    for (auto& [id, info] : infos_)
        info.Reset();
    if (costs_)
        costs_->Parse();
    SectionSelectionWithAdsScene::Load(callbacks_.Bind([this, onLoadComplete = std::move(onLoadComplete)]() mutable {
        Callback loadPaintings = callbacks_.Bind(
            [this, onLoadComplete = std::move(onLoadComplete)]() mutable { LoadPaintings(std::move(onLoadComplete)); });
        auto* const saver =
            gameInfo().globals().Get<ImageSaveProcess*>(ColoringGlobalVariables::COLORING_IMAGE_SAVE_PROCESS);
        if (!saver)
            return loadPaintings();
        saver->WaitSaveCompletion(callbacks_.Bind([loadPaintings = std::move(loadPaintings)]() mutable {
            GameUtils* const utils = GameUtils::instance();
            utils ? utils->LoadAnimations(std::move(loadPaintings)) : loadPaintings();
        }));
    }));
}

void ColoringPicturesSelectionScene::LoadPaintings(Callback onLoadComplete) {
    FindIcons();
    UpdateLastInvocationAppVersion();
    LoadIcons(callbacks_.Bind([this, onLoadComplete = std::move(onLoadComplete)]() mutable {
        freeDrawingGrid_.Load(std::move(onLoadComplete));
    }));
}

/// A painting of a picture that has changed since goes, because its lines are no longer the picture's.
void ColoringPicturesSelectionScene::FindIcons() {
    const std::string lastVersion = GetLastInvocationAppVersion();
    for (std::uint32_t place = 0; place < sectionsInfo().numSections(); ++place) {
        const SectionInfo& section = sectionsInfo().SectionByIndex(place);
        if (section.isVarnokAd())
            continue;
        const std::string& changed = section.updateVersion();
        if (!changed.empty() &&
            (lastVersion.empty() || OperatingSystemInfo::IsVersionAPriorThanB(lastVersion, changed)))
            GeneralUtils::DeleteColoringImage(PictureIndexOf(section), false);
        InfoOf(section)->userImageAssetIndex = GeneralUtils::IconAsset(PictureIndexOf(section), false);
    }
}

std::string ColoringPicturesSelectionScene::GetLastInvocationAppVersion() const {
    return gameInfo().setting().appSettingObject().Get(VERSION_SETTING_STRING).AsText();
}

void ColoringPicturesSelectionScene::UpdateLastInvocationAppVersion() {
    const OperatingSystemInfo* const running = gameInfo().appOperatingSystemInfo();
    if (!running || running->version == GetLastInvocationAppVersion())
        return;
    KeyValueStore& settings = gameInfo().setting().appSettingObject();
    settings.Set(VERSION_SETTING_STRING, running->version);
    settings.FlushOrReport();
}

/// Those of the page that opens; the others follow one by one while the child looks at it.
void ColoringPicturesSelectionScene::LoadIcons(Callback onDone) {
    Assets& assets = gameInfo().assets();
    std::vector<AssetLoadInfo> files;
    for (const SectionInfo* section : ColoredSectionsOf(currentPageIndex()))
        files.emplace_back(assets.Asset(InfoOf(*section)->userImageAssetIndex), assets.globalAssetsPath());
    loader_ = Create<AssetsLoader>(files, std::move(onDone));
}

// ---- entering ----

void ColoringPicturesSelectionScene::AddSceneObjects() {
    SectionSelectionWithAdsScene::AddSceneObjects();
    freeDrawingGrid_.InitGrid(Atlas(ATLAS), ClickSoundIndex());
    freeDrawingGrid_.Grid()->onCurrentPageIndexChange = [this](std::uint32_t) { UpdateArrows(); };
    AddCosts();
    lines_.Hang(AtlasTextureFromName(ATLAS, "washing_line"), *sectionsGrid_);
    AddIconControls();   // above both grids
    ShowMode(ColoringGlobalVariables::IsFreeDrawingMode(gameInfo().globals()));
}

/// A picture that the child has painted already stays open.
void ColoringPicturesSelectionScene::AddCosts() {
    const TextureAtlas* const badges = GameUtils::SharedCoinsAtlas();
    if (!costs_ || !badges)
        return;
    for (std::uint32_t place = 0; place < sectionsInfo().numSections(); ++place) {
        SectionInfo& section = sectionsInfo().SectionByIndex(place);
        if (!IsColoredSection(section))
            costs_->AddCost(section.id(), *section.sprite(), {&section.sectionClickTracker()}, *badges, COST_WIDTH);
    }
}

void ColoringPicturesSelectionScene::AddEventsListners() {
    SectionSelectionWithAdsScene::AddEventsListners();
    if (!costs_)
        return;
    costs_->StopOriginalTrackers();
    costs_->StartTrackers();
}

void ColoringPicturesSelectionScene::RemoveEventsListners() {
    SectionSelectionWithAdsScene::RemoveEventsListners();
    if (costs_)
        costs_->ClearTrackers();
}

// ---- two galleries in one place ----

void ColoringPicturesSelectionScene::ShowMode(bool isFreeDrawing) {
    ColoringGlobalVariables::SetFreeDrawingMode(gameInfo().globals(), isFreeDrawing);
    sectionsGrid_->SetVisible(!isFreeDrawing);
    freeDrawingGrid_.Grid()->SetVisible(isFreeDrawing);
    if (freeDrawToggle_)
        freeDrawToggle_->SetOn(isFreeDrawing);
    if (galleryToggle_)
        galleryToggle_->SetOn(!isFreeDrawing);
    ShowPagesDots(!isFreeDrawing);
    UpdateArrows();
}

CardsGrid* ColoringPicturesSelectionScene::GridInFront() const {
    CardsGrid* const pages = freeDrawingGrid_.Grid();
    return pages && pages->visible() ? pages : SectionSelectionWithAdsScene::GridInFront();
}

// ---- painted pictures on their cards ----

ColoringPictureSelectionInfo* ColoringPicturesSelectionScene::InfoOf(const SectionInfo& section) {
    const auto found = infos_.find(section.id());
    return found == infos_.end() ? nullptr : &found->second;
}

bool ColoringPicturesSelectionScene::IsColoredSection(const SectionInfo& section) {
    const ColoringPictureSelectionInfo* const info = InfoOf(section);
    return info && info->userImageAssetIndex != NONE;
}

std::vector<SectionInfo*> ColoringPicturesSelectionScene::ColoredSectionsOf(std::int64_t page) {
    std::vector<SectionInfo*> colored;
    const std::int64_t size = tableSize();
    const std::int64_t end = std::min<std::int64_t>((page + 1) * size, sectionsInfo().numSections());
    for (std::int64_t place = std::max<std::int64_t>(page, 0) * size; place < end; ++place)
        if (SectionInfo& section = sectionsInfo().SectionByIndex(std::uint32_t(place)); IsColoredSection(section))
            colored.push_back(&section);
    return colored;
}

void ColoringPicturesSelectionScene::UpdateSectionsSprites() {
    lines_.TiltCards();
    for (SectionInfo* section : ColoredSectionsOf(currentPageIndex()))
        AddUserIcon(*section);   // these have been loaded with the scene
    AddUserIcons(currentPageIndex());
    SectionSelectionWithAdsScene::UpdateSectionsSprites();
}

/// The page that opens and two on either side; the nearest come first. Those further away take no memory.
void ColoringPicturesSelectionScene::AddUserIcons(std::uint32_t page) {
    constexpr int FURTHEST = 2;
    for (std::int64_t other = 0; other * tableSize() < sectionsInfo().numSections(); ++other)
        if (std::abs(other - page) > FURTHEST)
            for (SectionInfo* section : ColoredSectionsOf(other))
                RemoveUserIcon(*section);
    waitingIcons_.clear();
    for (const int away : {0, 1, -1, FURTHEST, -FURTHEST})
        for (SectionInfo* section : ColoredSectionsOf(std::int64_t(page) + away))
            if (!InfoOf(*section)->userIconImage)
                waitingIcons_.push_back(section);
    iconSteps_.Listen(stage());
}

void ColoringPicturesSelectionScene::AddNextIcon() {
    if (waitingIcons_.empty())
        return iconSteps_.StopListening();
    SectionInfo& section = *waitingIcons_.front();
    IAsset& icon = gameInfo().assets().Asset(InfoOf(section)->userImageAssetIndex);
    if (icon.isLoadingInProgress())
        return;
    if (!icon.isLoaded() && !InfoOf(section)->userIconImage)
        return icon.Load(gameInfo().assets().globalAssetsPath(), nullptr);
    waitingIcons_.pop_front();
    AddUserIcon(section);
}

/// Takes the place of the line art. Without a picture to show, the card is one that nobody has painted yet.
void ColoringPicturesSelectionScene::AddUserIcon(SectionInfo& section) {
    ColoringPictureSelectionInfo& info = *InfoOf(section);
    if (!info.userIconImage)
        info.userIconImage = GeneralUtils::MakeIcon(gameInfo().assets().Asset(info.userImageAssetIndex));
    if (!info.userIconImage)
        info.userImageAssetIndex = NONE;
    DisplayObject* const lineArt = section.sprite()->ChildByName(imagePrefix_ + section.id());
    if (!lineArt || !info.userIconImage)
        return;
    Image& icon = *info.userIconImage;
    lineArt->SetVisible(false);
    icon.SetName(lineArt->name());
    icon.SetWidth(lineArt->height());
    icon.SetHeight(lineArt->height());
    icon.SetPosition(lineArt->position());
    section.sprite()->AddChild(info.userIconImage);
}

/// The line art is there until the child comes back to its page.
void ColoringPicturesSelectionScene::RemoveUserIcon(SectionInfo& section) {
    InfoOf(section)->Dispose();
    if (DisplayObject* const lineArt = section.sprite()->ChildByName(imagePrefix_ + section.id()))
        lineArt->SetVisible(true);
}

// ---- a tap ----

void ColoringPicturesSelectionScene::SectionClicked(DisplayObject& card) {
    const SectionInfo* const section = sectionsInfo().Section(card.name());
    if (!section || (costs_ && !costs_->IsFree(section->id()) && !IsColoredSection(*section)))
        return;
    if (!section->isVarnokAd())
        ColoringGlobalVariables::SetFreeDrawingMode(gameInfo().globals(), false);
    SectionSelectionWithAdsScene::SectionClicked(card);
}

// ---- leaving ----

/// The cards of all pages take nearly as much as the canvas, which is loaded while the gallery is still to be seen.
void ColoringPicturesSelectionScene::UnloadUnneccessaryAssets(Callback onDone) {
    const Rectangle screen{0, 0, stage().width(), stage().height()};
    const bool isInFront = sectionsGrid_ && sectionsGrid_->visible();
    for (std::uint32_t place = 0; place < sectionsInfo().numSections(); ++place) {
        SectionInfo& card = sectionsInfo().SectionByIndex(place);
        const bool isOnOpenPage = place / tableSize() == currentPageIndex();   // which may still be sliding in
        card.LetGoOfAtlas(isInFront && (isOnOpenPage || card.sprite()->StageBounds().Intersects(screen)));
        if (const std::string& id = card.atlasItemInfo().atlasId(); id != ATLAS && HasAtlasLoader(id))
            GetAtlasLoader(id)->Unload();
    }
    SectionSelectionWithAdsScene::UnloadUnneccessaryAssets(std::move(onDone));
}

void ColoringPicturesSelectionScene::Unload(bool partial) {
    SectionSelectionWithAdsScene::Unload(partial);
    waitingIcons_.clear();
    iconSteps_.StopListening();
    if (loader_)
        loader_->Close();
    loader_ = nullptr;
    freeDrawingGrid_.Unload();
    for (auto& [id, info] : infos_) {
        info.Dispose();
        if (info.userImageAssetIndex != NONE)
            gameInfo().assets().Asset(info.userImageAssetIndex).Unload();
    }
}

}   // namespace ColoringApp
