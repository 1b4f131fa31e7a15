/*
 * Runs a scene from its XML through loading, display and unloading. The constructor registers
 * atlases, sounds, pictures and controls; Load fetches them in a chain of callbacks;
 * AddSceneObjects puts them on the stage and requires the assets to be loaded. RemoveSceneObjects
 * clears the stage again, and Unload releases what was loaded. Pictures are known by their place
 * in sceneAssets_, which the lists of backgrounds store. The loading page is shared between scenes
 * through the globals, so one scene can take down what another has put up.
 */
#include "Brastel/SceneInterface/Scene.h"

#include "Brastel/Controls/ActiveCostItems.h"
#include "Brastel/Controls/ProgressBar.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/IconsControls/IconBaseControl.h"
#include "Brastel/IconsControls/IconsControls.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"
#include "Brastel/SceneInfra/Dialogs/LanguageSelectionDialog.h"
#include "Brastel/SceneInfra/Dialogs/SettingsDialog.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasBackgroundImages.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasInfo.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasItemInfo.h"
#include "Brastel/VarnokAppsInfo/MoreAppsPopup.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Quad.h"

#include <stdexcept>

namespace Brastel {
namespace {

constexpr std::uint32_t ALL_STEPS = NONE;
constexpr double CHARACTER_WAITS_AFTER_AD = 0.5;   // seconds
constexpr const char* PROGRESS_BAR = "pbar";
constexpr const char* LOADING_PAGE = "loadingSprite";

// Text without the part stays as it is.
void EraseFirst(std::string& text, std::string_view part) {
    if (const auto place = text.find(part); place != std::string::npos)
        text.erase(place, part.size());
}

}   // namespace

/// Atlases come before the pictures that lie in them; controls come last, because they may set attributes.
Scene::Scene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo, std::uint32_t attributes,
             std::uint32_t virtualSceneId)
    : name_(xml.name().empty() ? "no_name_scene" : xml.name()),
      xml_(xml),
      sceneId_(sceneId),
      game_(game),
      gameInfo_(gameInfo),
      attributes_(attributes),
      sceneAssets_(gameInfo.assets(), gameInfo.setting()) {
    constexpr std::uint32_t FIRST_VIRTUAL_ID = 100;
    if (sceneId == GameBase::NO_SCENE)
        throw std::invalid_argument("Invalid Scene ID!!!");
    for (const XmlElement& atlas : xml.Child("spritesheets").Children("spritesheet")) {
        // atlases_ stays empty for a scene without spritesheets, and the methods below check for
        // that. Of two sheets with the same id the later one wins.
        if (!atlases_)
            atlases_.emplace();
        atlases_->insert_or_assign(
            atlas.Text("id"), std::make_shared<AtlasInfo>(atlas.Text("path"), *this, atlas.Flag("persistent_bitmap")));
    }
    // An id that is passed in wins. Otherwise scene 7 gets 107 with the attribute and 7 without
    // it. This has to be settled before the sounds are added, since they are registered, loaded
    // and unloaded under this id.
    virtualSceneId_ = virtualSceneId != 0                           ? virtualSceneId
                      : IsAnyAttributeSet(ATTRIBUTE_USE_VIRTUAL_ID) ? sceneId + FIRST_VIRTUAL_ID
                                                                    : sceneId;
    for (const XmlElement& sound : xml.Child("sounds").Children("sound"))
        soundsMap_[sound.Text("name")] = gameInfo.soundMngr().AddXmlSound(sound, virtualSceneId_);
    // When both elements are present, only the first name is read.
    const XmlElement figures = xml.Child(xml.HasChild("sk_animations") ? "sk_animations" : "skelda_animations");
    if (figures && !figures.Flag("resident"))   // those outlast a visit, and whoever shows them loads them
        skeldaGroupLoader_ = std::make_unique<SkeldaGroupLoader>(figures);
    if (const XmlElement popup = xml.Child("language_dialog_positioner"))
        languageSelectionDialog_ = std::make_unique<LanguageSelectionDialog>(popup, *this);
    if (const XmlElement popup = xml.Child("settings_dialog"))
        settingsDialog_ = std::make_unique<SettingsDialog>(popup, *this);
    if (const XmlElement sound = xml.Child("background_sound")) {
        backgroundSoundGroupId_ = sound.Text("id");
        backgroundSoundMinFreq_ = sound.Number("min_freq");
        backgroundSoundMaxFreq_ = sound.Number("max_freq");
    }
    if (GameUtils* utils = GameUtils::instance()) {
        // The bonus is counted under the real scene id, which the bonus methods at the end pass
        // again.
        const XmlElement frequency = xml.Child("bonus_feedback_frequency");
        utils->ResetBonusParams(frequency.Unsigned("min_freq", 3), frequency.Unsigned("max_freq", 5),
                                std::to_string(sceneId));
        enableLoadingPage_ = xml.Text("enable_loading_page");
    }
    RegisterBackgrounds(xml.Child("backgrounds"));
    iconsControls_ = std::make_unique<IconsControls>(xml, *this);
    characterFsmEnable_ = xml.Child("character_settings").Flag("fsm_enable");
}

Scene::~Scene() = default;

void Scene::RegisterBackgrounds(const XmlElement& backgrounds) {
    if (const XmlElement background = backgrounds.Child("background")) {
        // The width counts in screens. A background of width 3 on a stage 1000 wide is 3000 wide
        // and begins at -1000, so its middle third is in view. Without the attribute it covers the
        // stage exactly.
        const double width = background.Number("width", 1) * stage().width();
        const double left = background.Has("width") ? -stage().width() : 0;
        RegisterBackground(background, AssetDimensions(left, 0, width, stage().height()));
    }
    for (const XmlElement& partial : backgrounds.Children("partial_background")) {
        AssetDimensions dimensions;
        dimensions.InitFromXml(partial, gameInfo_.scaleX(), gameInfo_.scaleY(), stage());
        RegisterBackground(partial, dimensions);
    }
    if (const XmlElement atlas = backgrounds.Child("atlas")) {
        // The id must be among the spritesheets that the constructor has registered before; an
        // unknown one stops the construction.
        const std::shared_ptr<AtlasInfo> source = GetAtlasLoader(atlas.Text("id"));
        if (!source)
            throw std::invalid_argument("No <spritesheet> of that id for " + atlas.Path());
        backgroundAtlas_ = std::make_unique<AtlasBackgroundImages>(source, atlas);
    }
}

void Scene::RegisterBackground(const XmlElement& xml, const AssetDimensions& dimensions) {
    const auto add = [&](const char* file) {
        const std::uint32_t index =
            gameInfo_.assets().AddAsset(xml.Text(file), false, nullptr, true, true, std::to_string(sceneId_));
        return AddSceneAsset({index, dimensions});
    };
    // A pair for light and dark takes two places and leaves early, so its ordering and name are
    // not read.
    if (xml.Has("light_on_file")) {
        isLightModeSupported_ = true;
        lightOnBackgrouds_.push_back(add("light_on_file"));
        lightOffBackgrouds_.push_back(add("light_off_file"));
        return;
    }
    const std::uint32_t place = add("file");
    regularBackgrouds_.push_back(place);
    // ReorderAssets sends each back picture to index 0 in turn, so the last in the list ends
    // lowest. Putting new ones first keeps the XML order: A then B is stored as B, A, and A ends
    // below B. Front pictures are appended for the same result at the top.
    if (xml.Text("ordering") == "front")
        frontAssets_.push_back(place);
    else if (xml.Text("ordering") == "back")
        backAssets_.insert(backAssets_.begin(), place);
    if (xml.Has("name"))
        backgroundDictionary_[xml.Text("name")] = place;
}

std::string Scene::analyticsReportName() const {
    std::string reported = name();
    // The longer ending goes first because it contains the shorter one. "bath_scene_sequence"
    // becomes "bath"; the other way round it would end as "bath_sequence".
    EraseFirst(reported, "_scene_sequence");
    EraseFirst(reported, "_scene");
    return reported;
}

// ---- entering ----

/// Reads the persistent atlases ahead, so that the scene opens quickly later.
void Scene::LoadStartupAssets(Callback onDone) {
    // The pictures are collected before any is loaded, because the countdown needs their number at
    // the start. Those already loaded or on their way are left out, and so are those that depend
    // on the language.
    std::vector<IAsset*> pictures;
    if (atlases_)
        for (const auto& [id, atlas] : *atlases_)
            if (IAsset& picture = Asset(atlas->atlasSceneAssetId());
                atlas->isPersistentBitmap() && !picture.isLoaded() && !picture.isLoadingInProgress() &&
                !picture.isLanguageSpecific())
                pictures.push_back(&picture);
    const Callback countOne = callbacks_.Bind(AfterCalls(pictures.size(), std::move(onDone)));
    for (IAsset* picture : pictures)
        picture->Load(gameInfo_.assets().globalAssetsPath(), countOne);
}

// The steps run one after another: assets, figures, sounds, offers, and onDone at the very end.
// Each step is bound to callbacks_, which Unload releases.
void Scene::Load(Callback onDone) {
    Character::instance().SetViewMode(false, false);
    // This must come before firstLoadDone_ is set, or the page for the first load would never
    // show.
    ShowLoadingPage();
    firstLoadDone_ = true;
    // Without a callback only the assets are loaded; figures, sounds and offers are left out.
    if (!onDone)
        return sceneAssets_.Load(nullptr);
    sceneAssets_.Load(
        callbacks_.Bind([this, onDone = std::move(onDone)]() mutable { LoadFigures(std::move(onDone)); }));
}

void Scene::LoadFigures(Callback onDone) {
    // The later step is built first, so that it can serve as the end of the figures' load or be
    // called at once when there are none.
    Callback loadSounds = callbacks_.Bind([this, onDone = std::move(onDone)]() mutable {
        gameInfo_.soundMngr().LoadSounds(virtualSceneId_, callbacks_.Bind([this, onDone = std::move(onDone)]() mutable {
            LoadOffers(std::move(onDone));
        }));
    });
    if (skeldaGroupLoader_)
        skeldaGroupLoader_->Load(std::move(loadSounds));
    else
        loadSounds();
}

void Scene::LoadOffers(Callback onDone) {
    MoreAppsPopup* offers = gameInfo_.moreAppsPopup();
    if (offers && IsAnyAttributeSet(ATTRIBUTE_VARNOK_ADS_POPUP_REQUIRED))
        offers->LoadCriticalAssets(std::move(onDone), sceneId_ == game_.startSceneId());
    else
        CallOnce(onDone);
}

void Scene::LoadAtlasesAsync(Callback onDone) {
    if (!atlases_)
        return CallOnce(onDone);
    // An atlas counts whether or not it loaded, so a failed one does not keep onDone waiting.
    const Callback countOne = callbacks_.Bind(AfterCalls(atlases_->size(), std::move(onDone)));
    for (const auto& [id, atlas] : *atlases_)
        atlas->LoadAtlasAsync([countOne](bool) { countOne(); });
}

void Scene::AddSceneObjects() {
    isActive_ = true;
    // The bar is filled up before RemoveLoadingPage takes it away below.
    if (!enableLoadingPage_.empty())
        IncrementLoadingProgress(ALL_STEPS);
    if (MoreAppsPopup* offers = gameInfo_.moreAppsPopup();
        offers && IsAnyAttributeSet(ATTRIBUTE_VARNOK_ADS_POPUP_REQUIRED))
        offers->LoadRemainingAssets();
    AddSceneNonControlObjects();
    AddIconControls();
    if (!backgroundSoundGroupId_.empty())
        PlayBackgroundSoundAfter(backgroundSoundMinFreq_);
    // The page goes only after the pictures and controls are on the stage, so the screen is not
    // bare in between.
    RemoveLoadingPage();
    gameInfo_.analyticsWrapper().SetCurrentScreen(CurrentSceneName());
    if (GameUtils* utils = GameUtils::instance())
        utils->RemoveBitmapOverlay();
    if (IconBaseControl* coins = GetControl("coins_counter"))
        coins->Refresh();   // another scene may have earned or spent some
    // Counted at the end, so an override that calls this method first finds its own visit included
    // afterwards.
    ++currentLoad_;
    sceneCompletionStatus_ = false;
}

void Scene::AddSceneNonControlObjects() {
    if (!isLoaded())
        throw std::logic_error("The scene assets should be first loaded!!");
    // An atlas with a background of its own has to lie under the single pictures; one without goes
    // on top of them.
    const bool isAtlasBelow = backgroundAtlas_ && backgroundAtlas_->hasBackground();
    if (isAtlasBelow)
        backgroundAtlas_->AddSceneObjects();
    // The order of registration is the order of stacking: a picture added later covers an earlier
    // one.
    for (const std::uint32_t place : alwaysDisplayedAssetIndex_) {
        const Ref<Image> picture = image(place);
        if (!picture)
            continue;   // it could not be read, which was reported then
        if (AssetInfo(place).dimensions)
            Asset(place).Dimensions(*AssetInfo(place).dimensions);
        stage().AddChild(picture);
    }
    if (backgroundAtlas_ && !isAtlasBelow)
        backgroundAtlas_->AddSceneObjects();
    UpdateBackgroundVisibility();
}

void Scene::AddIconControls() {
    const Callback showCharacter =
        callbacks_.Bind([this] { Character::instance().SetViewMode(characterFsmEnable_, characterFsmEnable_); });
    if (interstitialWasShown())
        CentralAnimator().DelayCall(showCharacter, CHARACTER_WAITS_AFTER_AD);
    else
        showCharacter();
    // Remembered so that RemoveIconControls takes the controls off once for each time they were
    // added.
    isIconControlsAddedToScene_ = true;
    iconsControls_->AddSceneObjects();
}

void Scene::AddEventsListners() {
    iconsControls_->AddEventsListners();
}

// Each run plays one sound and plans the next, so this goes on until backgroundSounds_ is
// released. With 5 and 12 in the XML, the first sound comes after 5 seconds and the later ones at
// random gaps between 5 and 12.
void Scene::PlayBackgroundSoundAfter(double seconds) {
    CentralAnimator().DelayCall(backgroundSounds_.Bind([this] {
        // The group is looked up at each turn. While it is not there the turn passes in silence,
        // and the next one is still planned.
        if (SoundsGroupInterface* sounds = gameInfo_.soundMngr().GlobalSoundsGroup(backgroundSoundGroupId_))
            sounds->PlayRandomSound();
        PlayBackgroundSoundAfter(EffectRandomBetween(backgroundSoundMinFreq_, backgroundSoundMaxFreq_));
    }),
                                seconds);
}

// ---- leaving ----

void Scene::RemoveEventsListners() {
    iconsControls_->RemoveEventsListners();
}

void Scene::UnloadUnneccessaryAssets(Callback onDone) {
    if (MoreAppsPopup* offers = gameInfo_.moreAppsPopup();
        offers && IsAnyAttributeSet(ATTRIBUTE_VARNOK_ADS_POPUP_REQUIRED)) {
        offers->RemoveAd();
        offers->Unload();
    }
    CallOnce(onDone);
}

void Scene::RemoveSceneObjects() {
    // Either state is enough; the call fails only for a scene that is neither loaded nor on the
    // stage.
    if (!isLoaded() && !isActive_)   // on the stage its pictures may just be changing their language
        throw std::logic_error("The scene assets should be first loaded!!");
    // Everything on the stage goes, not just what this scene has added.
    stage().RemoveChildren();
    RemoveIconControls();
    ActiveCostItems::Instance().Reset();
    StopBonus();
    backgroundSounds_.Release();   // a scene that is entered anew is not unloaded
    // The stage is empty by now, so only the entries in the globals are left to clear.
    ForgetLoadingPage();
    ReportSceneCompletionStatus();
    isActive_ = false;
}

void Scene::RemoveIconControls() {
    if (std::exchange(isIconControlsAddedToScene_, false))
        iconsControls_->RemoveSceneObjects();
}

void Scene::ReportSceneCompletionStatus() {
    // AddSceneObjects resets this status, so it speaks for the present visit alone.
    if (sceneCompletionStatus_)
        Character::instance().TaskDone(name());
}

/// Every tween and delayed call of the app ends here, so that the next scene begins with a quiet stage.
void Scene::Unload(bool partial) {
    // Loads still under way lose their way back into the scene before its assets go.
    callbacks_.Release();
    gameInfo_.soundMngr().UnloadSounds(virtualSceneId_);
    if (atlases_)
        for (const auto& [id, atlas] : *atlases_)
            atlas->Dispose();
    if (backgroundAtlas_)
        backgroundAtlas_->Dispose();
    sceneAssets_.Unload(partial);
    if (skeldaGroupLoader_)
        skeldaGroupLoader_->Unload();
    CentralAnimator().Purge();
}

// ---- while it is on the screen ----

void Scene::LanguageChanged() {
    // AddLanguageSceneObjects is the other half of this step. In between, the scene may count as
    // not loaded although it is on the stage.
    sceneAssets_.ResetLoadingIndication();
    sceneAssets_.RemoveLanguageSceneObjects(stage());
}

void Scene::AddLanguageSceneObjects() {
    sceneAssets_.AddLanguageSceneObjects(stage());
}

void Scene::Resume() {
    gameInfo_.analyticsWrapper().SetCurrentScreen();
}

// The result is true when nothing here has used the button. A back control takes it first; without
// one, an ad that could be removed uses it up.
bool Scene::BackButtonClicked() {
    if (IconBaseControl* back = GetControl("back_button")) {
        back->ButtonClicked(nullptr);
        return false;
    }
    AdWrapperInterface* const ads = gameInfo_.adWrapper();
    return !ads || !ads->RemoveInterstitialAd();
}

IconBaseControl* Scene::GetControl(const std::string& name) const {
    return iconsControls_->GetControl(name);
}

// ---- the page that hides a long load ----

void Scene::ShowLoadingPage() {
    // An empty or unknown setting means no page. firstLoadDone_ still tells about earlier loads
    // here, because Load sets it after this call.
    const bool isWanted = enableLoadingPage_ == "always" ||
                          (enableLoadingPage_ == "on_first_load" && !firstLoadDone_) ||
                          (enableLoadingPage_ == "on_not_first_load" && firstLoadDone_);
    GameUtils* utils = GameUtils::instance();
    if (!isWanted || !utils)
        return;
    // An empty name selects the animation of GameUtils, and a name that is not known throws.
    if (utils->loadingFunction().empty())
        utils->AddLoadingAnimation();
    else if (utils->loadingFunction() == "ProgressBarLoader")
        ProgressBarLoader();
    else
        throw std::invalid_argument("There is no loading page " + utils->loadingFunction());
}

void Scene::ProgressBarLoader() {
    constexpr double BAR_WIDTH = 325;
    constexpr double BAR_HEIGHT = 134;
    constexpr Point BAR_PLACE{478, 14};
    constexpr std::uint32_t BAR_STEPS = 100;

    Globals& globals = gameInfo_.globals();
    AtlasLoader* atlas = GameUtils::instance()->LoadingAtlas();
    // The flag is shared by all scenes, so a page that is already up is not covered by a second
    // one.
    if (!atlas || globals.Get<bool>(GlobalVariables::LOADING_PAGE_ON_SCREEN))
        return;
    const auto page = Create<Container>();
    page->AddChild(Create<Quad>(stage().width(), stage().height(), WHITE));

    const Ref<Image> picture = page->AddImage(atlas->AtlasTextureFromName("loading_1"), {0, 0});
    // The picture fills the width, keeps its shape and is centred, with white above and below. One
    // of 640 by 360 on a stage of 1280 by 768 gets scale 2 and y (768 - 720) / 2 = 24.
    picture->SetWidth(stage().width());
    picture->SetScaleY(picture->scaleX());
    picture->SetY((stage().height() - picture->height()) / 2);
    const double scale = picture->scaleX();

    const auto bar = Create<ProgressBar>(BAR_WIDTH, BAR_HEIGHT, BAR_STEPS, atlas->AtlasTextureFromName("loading_2"),
                                         atlas->AtlasTextureFromName("loading_4"), nullptr, true);
    bar->useTweens = false;
    bar->SetScale(scale);
    // BAR_PLACE is measured in the unscaled picture. With scale 2 and the picture at y 24, the bar
    // lands at x 956 and y 24 + 28 = 52.
    bar->SetPosition({BAR_PLACE.x * scale, picture->y() + BAR_PLACE.y * scale});
    page->AddChild(bar);

    const Ref<Image> ornament = page->AddImage(atlas->AtlasTextureFromName("loading_3"), {0, 0});
    ornament->AlignPivot(0.5, 0.5);
    ornament->SetScale(scale);
    ornament->SetPosition(picture->StageBounds().center());

    stage().AddChild(page);
    // These three entries belong together: ForgetLoadingPage clears them all, and a flag left
    // behind would keep later pages away.
    globals.Set(GlobalVariables::LOADING_PAGE_ON_SCREEN, true);
    globals.Set(PROGRESS_BAR, bar);
    globals.Set(LOADING_PAGE, Ref<Container>(page));
}

void Scene::IncrementLoadingProgress(std::uint32_t steps) {
    const auto bar = gameInfo_.globals().Get<Ref<ProgressBar>>(PROGRESS_BAR);
    // ALL_STEPS asks for whatever is missing: a bar at 30 of 100 gets 70. Without a bar, or with a
    // full one, nothing happens.
    if (bar && bar->value() < bar->maxValue())
        bar->Increment(steps == ALL_STEPS ? bar->maxValue() - bar->value() : steps);
}

void Scene::RemoveLoadingPage() {
    // Either kind of page may be up, so both are taken down.
    if (GameUtils* utils = GameUtils::instance())
        utils->RemoveLoadingAnimation();
    if (const auto page = gameInfo_.globals().Get<Ref<Container>>(LOADING_PAGE))
        page->Dispose();
    ForgetLoadingPage();
}

void Scene::ForgetLoadingPage() {
    Globals& globals = gameInfo_.globals();
    globals.Set(GlobalVariables::LOADING_PAGE_ON_SCREEN, false);
    globals.Remove(PROGRESS_BAR);
    globals.Remove(LOADING_PAGE);
}

// ---- pictures ----

std::uint32_t Scene::AddSceneAsset(SceneAssetInfo info, bool alwaysDisplayed) {
    // The place returned is the key for image(), Asset() and AssetInfo().
    const std::uint32_t place = sceneAssets_.AddAssetInfo(std::move(info));
    if (alwaysDisplayed)
        alwaysDisplayedAssetIndex_.push_back(place);
    return place;
}

void Scene::AddSceneSkeldaAsset(const Assets::SkeldaAsset& asset) {
    // The three files are data for an animation, so they are loaded with the scene but not put on
    // the stage as pictures.
    for (const std::uint32_t file : {asset.skeletonJson, asset.textureJson, asset.texturePng})
        AddSceneAsset({file}, false);
}

std::shared_ptr<AtlasInfo> Scene::GetAtlasLoader(const std::string& id) const {
    if (!atlases_)
        return nullptr;
    const auto found = atlases_->find(id);
    return found == atlases_->end() ? nullptr : found->second;
}

bool Scene::HasAtlasLoader(const std::string& id) const {
    return GetAtlasLoader(id) != nullptr;
}

void Scene::SetAtlasLoader(const std::string& id, std::shared_ptr<AtlasInfo> atlas) {
    // A scene that declared no spritesheets has no table, and the call then has no effect.
    if (atlases_)
        atlases_->insert_or_assign(id, std::move(atlas));
}

TextureAtlas* Scene::Atlas(const std::string& id) const {
    // An unknown id gives null here, and an empty result in the lookups below, instead of an
    // exception.
    const std::shared_ptr<AtlasInfo> atlas = GetAtlasLoader(id);
    return atlas ? atlas->Atlas() : nullptr;
}

Ref<Texture> Scene::AtlasTexture(const AtlasItemInfo& item) const {
    return AtlasTextureFromName(item.atlasId(), item.name());
}

Ref<Texture> Scene::AtlasTextureFromName(const std::string& id, const std::string& textureName) const {
    const std::shared_ptr<AtlasInfo> atlas = GetAtlasLoader(id);
    return atlas ? atlas->AtlasTextureFromName(textureName) : nullptr;
}

std::vector<Ref<Texture>> Scene::AtlasTextures(const std::string& id, const std::string& prefix) const {
    const std::shared_ptr<AtlasInfo> atlas = GetAtlasLoader(id);
    return atlas ? atlas->AtlasTextures(prefix) : std::vector<Ref<Texture>>();
}

std::uint32_t Scene::AtlasSceneAssetId(const std::string& id) const {
    const std::shared_ptr<AtlasInfo> atlas = GetAtlasLoader(id);
    return atlas ? atlas->atlasSceneAssetId() : NONE;
}

Ref<Image> Scene::GetBackground(const std::string& name) const {
    // The atlas is asked first, so its background hides a single picture of the same name.
    if (const Ref<Image> fromAtlas = backgroundAtlas_ ? backgroundAtlas_->GetBackground(name) : nullptr)
        return fromAtlas;
    const auto found = backgroundDictionary_.find(name);
    return found == backgroundDictionary_.end() ? nullptr : image(found->second);
}

void Scene::ForEachImage(const std::vector<std::uint32_t>& places, const std::function<void(Image&)>& call) const {
    // Pictures that could not be read are passed over.
    for (const std::uint32_t place : places)
        if (const Ref<Image> picture = image(place))
            call(*picture);
}

void Scene::UpdateBackgroundVisibility() {
    if (!isLightModeSupported_)
        return;
    const bool isLightOn = gameInfo_.setting().isLightModeOn();
    // Both pictures of a pair stay on the stage, and a change of mode only swaps which one is
    // visible.
    ForEachImage(lightOnBackgrouds_, [=](Image& picture) { picture.SetVisible(isLightOn); });
    ForEachImage(lightOffBackgrouds_, [=](Image& picture) { picture.SetVisible(!isLightOn); });
}

void Scene::ReorderAssets() {
    const auto moveTo = [](bool toFront) {
        return [toFront](Image& picture) {
            // A picture that is not on the stage has no parent and is skipped.
            if (Container* parent = picture.parent())
                parent->SetIndexOf(picture, toFront ? parent->childCount() - 1 : 0);
        };
    };
    ForEachImage(frontAssets_, moveTo(true));
    ForEachImage(backAssets_, moveTo(false));
}

void Scene::MarkBackgroundsAsNonTouchable() {
    // Backgrounds that come from backgroundAtlas_ are not in these lists and stay as they are.
    for (const auto* places : {&regularBackgrouds_, &lightOnBackgrouds_, &lightOffBackgrouds_})
        ForEachImage(*places, [](Image& picture) { picture.SetTouchable(false); });
}

Ref<SkeldaSprite> Scene::GetSkeldaAnimation(const std::string& id, bool isNew, bool hasDefaultPose) const {
    // Resident figures have no loader here, so they give null just as a scene without figures
    // does.
    return skeldaGroupLoader_ ? skeldaGroupLoader_->GetAnimation(id, isNew, hasDefaultPose) : nullptr;
}

SkeldaLoader* Scene::GetSkeldaLoader(const std::string& id) const {
    return skeldaGroupLoader_ ? skeldaGroupLoader_->Loader(id) : nullptr;
}

// ---- between levels ----

void Scene::CheckAndPlayBonus(Callback onDone) {
    GameUtils* utils = GameUtils::instance();
    // A bonus gives way to an expected gift. onDone goes either to GameUtils or is called at once,
    // so the flow between levels continues without a bonus too.
    if (utils && !game_.isGiftExpected() && utils->FeedbackAnimationActivities())
        utils->CheckAndPlayBonus(std::move(onDone), std::to_string(sceneId_));
    else
        CallOnce(onDone);
}

void Scene::StopBonus() {
    if (GameUtils* utils = GameUtils::instance())
        utils->StopActivity();
}

bool Scene::IsBonusExpected() const {
    GameUtils* utils = GameUtils::instance();
    // Asked under the same id that the constructor gave to ResetBonusParams, not the virtual one.
    return utils && utils->CheckNeedForBonus(std::to_string(sceneId_));
}

}   // namespace Brastel
