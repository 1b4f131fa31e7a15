/*
 * Declares the abstract base that a screen derives from: virtual steps for the game to call, plus
 * the assets, controls, dialogs and sounds that belong to the screen. Pictures are registered once
 * in one asset list and from then on addressed by their place number in it, which the accessors
 * take. The steps that load report back through a callback, so the next step must wait for it. A
 * subclass such as ActivityScene hooks into the steps by overriding them, and wraps its delayed
 * calls in the shared callback scope so that they end with the visit.
 */
#pragma once

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"
#include "Brastel/SceneInfra/Loading/SceneAssets.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"

#include <map>
#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace Brastel {

class AtlasBackgroundImages;
class AtlasInfo;
class GameBase;
class IconBaseControl;
class IconsControls;
class LanguageSelectionDialog;
class SceneSequence;
class SettingsDialog;

/// One screen of the app.
///
/// Built once at start-up from its element of data.xml, which only names what it needs; after that the game leads it
/// through the same steps each time it is entered and left:
///
///     Load → LoadAtlasesAsync → AddSceneObjects → AddEventsListners            entering
///     RemoveEventsListners → UnloadUnneccessaryAssets                          the next scene begins to load
///     RemoveEventsListners → RemoveSceneObjects → Unload                       the next scene is there
///
/// A subclass overrides steps and calls the base step first, unless it replaces it.
class Scene {
public:
    static constexpr std::uint32_t ATTRIBUTE_INTERSITIAL_AD_ENABLE = 1;
    static constexpr std::uint32_t ATTRIBUTE_VARNOK_ADS_POPUP_REQUIRED = 2;
    static constexpr std::uint32_t ATTRIBUTE_PARENTS_CONTROL_REQUIRED = 8;
    static constexpr std::uint32_t ATTRIBUTE_STORE_BADGES_REQUIRED = 16;
    static constexpr std::uint32_t ATTRIBUTE_USE_VIRTUAL_ID = 20;   // a mask

    Scene(std::uint32_t sceneId, const XmlElement& xml, GameBase& game, GameInfo& gameInfo,
          std::uint32_t attributes = 0, std::uint32_t virtualSceneId = 0);
    // Defined out of line because several unique_ptr members point to types that are only declared
    // above; destroying them needs the full types.
    virtual ~Scene();

    // Not a stable key: ActivityScene answers with the name of its current game during a visit,
    // and asks the base version when it needs the name of the host.
    virtual std::string name() const { return name_; }
    std::string analyticsReportName() const;
    std::uint32_t sceneId() const { return sceneId_; }
    GameBase& game() const { return game_; }
    GameInfo& gameInfo() const { return gameInfo_; }
    Stage& stage() const { return gameInfo_.gameStage(); }
    std::uint32_t currentLoad() const { return currentLoad_; }   // how often it has been entered
    bool IsSceneActive() const { return isActive_; }
    const XmlElement& xml() const { return xml_; }

    // ---- the steps ----
    virtual void LoadStartupAssets(Callback onDone);
    // An override with more to load must call onDone once, after everything is there.
    // ActivityScene wraps it in AfterCalls(2, ...) and passes the result both to the base step and
    // to its player, so neither can finish the loading alone.
    virtual void Load(Callback onDone);
    void LoadAtlasesAsync(Callback onDone);
    virtual void UnloadUnneccessaryAssets(Callback onDone);
    virtual void Unload(bool partial);
    virtual void AddSceneObjects();
    virtual void AddIconControls();
    // A scene may follow itself, and then Load for the next visit has already run when this is
    // called. An override must not tear down what was just loaded: ActivityScene returns early
    // while its state is LOADING.
    virtual void RemoveSceneObjects();
    virtual void RemoveIconControls();
    // Can also come without a new Load, when the next scene could not be loaded and input returns
    // to this one. ActivityScene recognises that by its LEAVING state and goes to the home scene
    // instead.
    virtual void AddEventsListners();
    virtual void RemoveEventsListners();
    virtual void LanguageChanged();
    virtual void SoundStateChanged() {}
    virtual void Resume();
    virtual void Suspend() {}
    virtual bool BackButtonClicked();   // true: the game may go back
    virtual std::uint32_t HardwareBackButtonStepDistance() { return 1; }

    // ---- what others tell a scene ----
    virtual void NextGameControlClicked() {}
    virtual XmlElement XMLTag() const { return {}; }
    virtual void UIBackButtonClicked() {}
    virtual void ExitDialogShown() {}
    virtual void ExitDialogDismissed() {}
    virtual void OnMoreCoinsShowed() {}
    virtual void OnMoreCoinsClosed() {}
    virtual bool interstitialWasShown() const { return false; }
    virtual bool isBannerAvailable() const { return false; }

    // Only adds bits: 1 followed by 8 leaves 9.
    void SetAttributes(std::uint32_t bits) { attributes_ |= bits; }
    // One common bit is enough: with attributes_ at 1, asking for 1 | 8 computes 1 & 9 = 1, which
    // is true.
    bool IsAnyAttributeSet(std::uint32_t bits) const { return attributes_ & bits; }

    // ---- pictures ----
    std::uint32_t AddSceneAsset(SceneAssetInfo info, bool alwaysDisplayed = true);
    void AddSceneSkeldaAsset(const Assets::SkeldaAsset& asset);
    // The place lists of this class are not touched, so the new picture takes over the role that
    // its place already has.
    void ReplaceSceneAsset(std::uint32_t place, SceneAssetInfo info) { sceneAssets_.ReplaceSceneAsset(place, info); }
    const SceneAssetInfo& AssetInfo(std::uint32_t place) const { return sceneAssets_.AssetInfo(place); }
    IAsset& Asset(std::uint32_t place) const { return sceneAssets_.Asset(place); }
    Ref<Image> image(std::uint32_t place) const { return sceneAssets_.image(place); }
    bool isLoaded() const { return sceneAssets_.isLoaded(); }
    TextureAtlas* Atlas(const std::string& id) const;
    Ref<Texture> AtlasTexture(const AtlasItemInfo& item) const;
    std::vector<Ref<Texture>> AtlasTextures(const std::string& id, const std::string& prefix) const;
    Ref<Texture> AtlasTextureFromName(const std::string& id, const std::string& textureName) const;
    std::uint32_t AtlasSceneAssetId(const std::string& id) const;
    std::shared_ptr<AtlasInfo> GetAtlasLoader(const std::string& id) const;
    bool HasAtlasLoader(const std::string& id) const;
    void SetAtlasLoader(const std::string& id, std::shared_ptr<AtlasInfo> atlas);
    Ref<Image> GetBackground(const std::string& name) const;
    void UpdateBackgroundVisibility();
    void ReorderAssets();
    void MarkBackgroundsAsNonTouchable();
    void AddSceneNonControlObjects();
    void AddLanguageSceneObjects();

    // ---- controls, figures, sounds ----
    IconBaseControl* GetControl(const std::string& name) const;
    // Dereferences the pointer without a check, so iconsControls_ must exist before this is
    // called.
    IconsControls& iconsControls() const { return *iconsControls_; }
    // Null while there is no dialog. The scene keeps ownership, so callers must neither delete the
    // pointer nor keep it beyond the scene.
    LanguageSelectionDialog* SceneLangSelectionDialog() const { return languageSelectionDialog_.get(); }
    SettingsDialog* SettingsPopup() const { return settingsDialog_.get(); }
    Ref<SkeldaSprite> GetSkeldaAnimation(const std::string& id, bool isNew = false, bool hasDefaultPose = true) const;
    SkeldaLoader* GetSkeldaLoader(const std::string& id) const;
    const std::map<std::string, std::uint32_t>& SoundsMap() const { return soundsMap_; }
    std::uint32_t virtualSceneId() const { return virtualSceneId_; }

    // ---- between levels ----
    void CheckAndPlayBonus(Callback onDone);
    void StopBonus();
    bool IsBonusExpected() const;
    // Must be set before ReportSceneCompletionStatus runs, since ActivityScene reports no task
    // while it is false.
    void SetSceneCompletionStatus(bool isDone) { sceneCompletionStatus_ = isDone; }
    void IncrementLoadingProgress(std::uint32_t steps);
    void RemoveLoadingPage();
    SceneSequence* RelatedSceneSequence() const { return relatedSceneSequence_; }
    // Stored without ownership: the sequence must outlive its use here, or be replaced by null
    // first.
    void SetRelatedSceneSequence(SceneSequence* sequence) { relatedSceneSequence_ = sequence; }

protected:
    /// The name of the screen in reports: the class.
    virtual std::string CurrentSceneName() const = 0;
    // ActivityScene calls this first and then reports the selected id and its `task` text, leaving
    // out empty ones and the one equal to name(). With "frog" selected, `task` "games" and the
    // name "frog", its own part reports only "games".
    virtual void ReportSceneCompletionStatus();

    bool sceneCompletionStatus_ = false;
    // Wrap in Bind whatever captures this and may fire later, such as a Timer::CallLater;
    // otherwise it could run on a scene that has already been left.
    CallbackScope callbacks_;   // for what is pending when the scene is left; released by Unload

private:
    void RegisterBackgrounds(const XmlElement& backgrounds);
    void RegisterBackground(const XmlElement& xml, const AssetDimensions& dimensions);
    void LoadFigures(Callback onDone);
    void LoadOffers(Callback onDone);
    void ShowLoadingPage();
    void ProgressBarLoader();
    void ForgetLoadingPage();
    void PlayBackgroundSoundAfter(double seconds);
    void ForEachImage(const std::vector<std::uint32_t>& places, const std::function<void(Image&)>& call) const;

    std::string name_;
    XmlElement xml_;
    std::uint32_t sceneId_;
    GameBase& game_;
    GameInfo& gameInfo_;
    std::uint32_t attributes_;
    std::uint32_t virtualSceneId_;
    // Members are destroyed in reverse order, so the controls, atlases and dialogs declared below
    // go before the assets do.
    SceneAssets sceneAssets_;
    std::unique_ptr<SkeldaGroupLoader> skeldaGroupLoader_;
    std::vector<std::uint32_t> alwaysDisplayedAssetIndex_;
    std::unique_ptr<IconsControls> iconsControls_;
    bool isLightModeSupported_ = false;
    std::vector<std::uint32_t> lightOnBackgrouds_;
    std::vector<std::uint32_t> lightOffBackgrouds_;
    std::vector<std::uint32_t> regularBackgrouds_;
    std::vector<std::uint32_t> frontAssets_;
    std::vector<std::uint32_t> backAssets_;
    bool isIconControlsAddedToScene_ = false;
    // Shared pointers, because GetAtlasLoader hands out a share and SetAtlasLoader accepts one; an
    // atlas can therefore outlive this scene.
    std::optional<std::map<std::string, std::shared_ptr<AtlasInfo>>> atlases_;   // none: it names no <spritesheet>
    std::unique_ptr<AtlasBackgroundImages> backgroundAtlas_;
    std::unique_ptr<LanguageSelectionDialog> languageSelectionDialog_;
    std::unique_ptr<SettingsDialog> settingsDialog_;
    std::map<std::string, std::uint32_t> backgroundDictionary_;
    std::string backgroundSoundGroupId_;
    double backgroundSoundMinFreq_ = 0;
    double backgroundSoundMaxFreq_ = 0;
    // Kept apart from callbacks_, so that the pending sounds can be released without dropping the
    // other pending calls.
    CallbackScope backgroundSounds_;
    std::string enableLoadingPage_;
    bool firstLoadDone_ = false;
    std::map<std::string, std::uint32_t> soundsMap_;
    SceneSequence* relatedSceneSequence_ = nullptr;
    std::uint32_t currentLoad_ = 0;
    bool characterFsmEnable_ = false;
    bool isActive_ = false;
};

}   // namespace Brastel
