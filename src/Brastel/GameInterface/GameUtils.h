#pragma once

#include "Brastel/Animation/ActivityPlayer.h"
#include "Brastel/GameInterface/BonusFrequency.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/GameInterface/LoadingScreen.h"
#include "Brastel/SceneInfra/Spritesheet/AtlasLoader.h"
#include "Platform/Core/WaitingList.h"
#include "Platform/Display/Clip.h"
#include "Platform/Display/Touch.h"

#include <deque>
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <vector>

namespace Brastel {

class ActivityPayPopup;
class ActivitySelectionDialog;
class AnimationActivities;
class ClipGroup;
class CoinsCounter;
class FireworkAnimation;
class GameBase;
class ItemsShop;
class ParticleAnimator;
class RateUsDialog;
class SkeldaGroupLoader;
class SoundsGroup;
class TestUtils;
class WatchVideoFeedbackPopup;

/// What all scenes, popups and games share and no single one owns: coins and hand pointers, the loading screen, sounds,
/// particles, bonus games, the shop. Described by <game_utils> in data.xml; what is not described there is absent, and
/// asking for it does no harm.
///
///     GameUtils& utils = *GameUtils::instance();
///     utils.AddLoadCompleteListener(callbacks_.Bind([this] { GreetTheChild(); }));   // at once when all is there
///     const Ref<Texture> coin = utils.CoinsAtlas()->Find("coin");
///
/// It loads while the scenes are being built, and says "gameutils_load_complete" when it is done.
class GameUtils : public EventDispatcher {
public:
    static constexpr std::uint32_t ACTIVITY_PLAY_COST_IN_COINS = 40;
    static constexpr std::string_view LOAD_COMPLETE = "gameutils_load_complete";

    /// Throws when something that is described lacks a part it cannot do without.
    GameUtils(const XmlElement& settings, GameInfo& gameInfo, GameBase& game, std::uint32_t activitySceneIndex = NONE);
    ~GameUtils() override;
    static GameUtils* instance() { return instance_; }   // null before the game begins to build its scenes

    // ---- loading ----
    void Load(Callback onLoadComplete = nullptr);
    void AddLoadCompleteListener(Callback callback);
    void LoadGlobalSounds(Callback onDone = nullptr);
    void LoadAnimations(Callback onDone);   // the next scene takes the loading screen away
    bool IsAnimationsLoaded() const { return isAnimationsLoaded_; }
    SkeldaGroupLoader* skeldaGroupLoader() const { return skeldaGroupLoader_.get(); }
    void Unload();

    // ---- the page that hides a long load ----
    void AddLoadingAnimation();
    void RemoveLoadingAnimation();
    AtlasLoader* LoadingAtlas() const { return loadingScreen_ ? &loadingScreen_->atlas() : nullptr; }
    /// The scene's own loading page to show instead, by name; or empty.
    std::string loadingFunction() const { return loadingScreen_ ? loadingScreen_->loadingFunction() : ""; }

    // ---- small games between levels ----
    AnimationActivities* FeedbackAnimationActivities() const { return bonusActivities_.get(); }
    void ResetBonusParams(std::uint32_t min = 3, std::uint32_t max = 5, const std::string& sceneId = "global") {
        bonusFrequency_.Reset(sceneId, min, max);
    }
    bool CheckNeedForBonus(const std::string& sceneId = "global") const { return bonusFrequency_.isNextDue(sceneId); }
    bool CheckAndUpdateNeedForBonus(const std::string& sceneId = "global") {
        return bonusFrequency_.CountRequest(sceneId);
    }
    bool CheckAndPlayBonus(Callback onDone, const std::string& sceneId = "global");   // true: one is played
    void PlayBonus(Callback onDone);
    void StartActivity(Callback onComplete, const std::string& id = "");   // without an id: the next in turn
    void StopActivity();                                                   // whoever waits for its end is not called
    /// Free for a while after one was paid for; otherwise a popup asks for coins or a video first.
    void PlayActivity(std::function<void(bool isPaidByVideo)> onComplete, CoinsCounter& coinsCounter);

    // ---- coins ----
    TextureAtlas* CoinsAtlas() const { return coinsAtlas_ ? coinsAtlas_->Atlas() : nullptr; }
    static TextureAtlas* SharedCoinsAtlas() { return instance_ ? instance_->CoinsAtlas() : nullptr; }
    std::uint32_t InitialCoinsValue() const { return initialCoinsValue_; }
    void PlayCoinsSound() const { PlayOwnSound(coinsSound_); }
    void PlayCoinsDecreaseSound() const { PlayOwnSound(coinsDecreaseSound_); }

    // ---- popups; false: there is none ----
    bool ShowSpinsAndCoinsShop(const std::string& view = "", Callback onClose = nullptr,
                               const std::string& focusItem = "");
    ItemsShop* GetItemsShop() const;
    bool HasWatchVideoFeedbackPopup() const { return watchVideoFeedbackPopup_ != nullptr; }
    bool ShowWatchVideoFeedbackPopup(const std::string& rewardedEventName, Callback onDone = nullptr,
                                     bool playFeedbackSound = true);
    bool ShowRateUsDialog();
    bool isOfferOpen() const;   // the shop, or a video for coins
    const XmlElement& exitDialogXml() const { return exitDialogXml_; }
    const XmlElement& GetNoVideoXML() const { return noVideoXml_; }
    ActivitySelectionDialog* ActivitySelectionPopup() const { return activitySelectionPopup_.get(); }

    // ---- sounds ----
    const std::map<std::string, std::uint32_t>& globalSounds() const { return globalSounds_; }
    std::vector<std::uint32_t> SoundAssetIds(const std::vector<std::string>& names) const;   // unknown ones left out
    void PlaySounds(const std::vector<std::string>& names, const std::vector<double>& delays, Callback onDone = nullptr,
                    const std::string& channelName = "");
    Ref<SoundChannel> PlayRandomSound(const std::vector<std::string>& names, Callback onDone = nullptr);
    void PlayBubbleSound() const { PlayOwnSound(bubbleSound_); }
    void PlayCorrectDropSound();
    void PlayInorrectDropSound();

    // ---- things to see ----
    const std::map<std::string, std::unique_ptr<AtlasLoader>>& globalSpritesheets() const {
        return globalSpritesheets_;
    }
    const std::map<std::string, std::unique_ptr<ParticleAnimator>>& globalParticles() const { return globalParticles_; }
    void PlayFireworks(Callback onComplete, double seconds);
    void StopFireworks();
    void AnimateStars(DisplayObject& object);
    Brastel::ClipGroup* ClipGroup(const std::string& /*name*/ = "") const { return clipGroup_.get(); }   // the only one

    /// Keeps what a finger drags clear of the ad at the bottom.
    static void AvoidBannerOverlapping(DisplayObject& object, const Touch& touch);
    /// The first object on the stage, or in the container, whose class name contains the fragment.
    DisplayObject* FindObjectOfType(const std::string& classNameFragment, Container* container = nullptr) const;
    /// A picture of what is on the screen, above everything until the next scene is there.
    void AddBitmapOverlay();
    void RemoveBitmapOverlay();
    const TestUtils& TestKnobs() const { return *testKnobs_; }

private:
    using LoadStep = std::function<void(Callback onDone)>;

    void ReadSounds(const XmlElement& settings);
    void ReadEffects(const XmlElement& settings);
    void ReadCoins(const XmlElement& settings);
    void ReadPopups(const XmlElement& settings);
    void ReadGlobals(const XmlElement& settings);

    bool isLoaded() const;
    void AddLoadStep(AtlasLoader* atlas);   // null: nothing to load
    void TakeNextLoadStep();
    void FinishLoad();
    void PlayOwnSound(std::uint32_t id) const;

    static inline GameUtils* instance_ = nullptr;
    GameInfo& gameInfo_;
    GameBase& game_;

    std::uint32_t ownSounds_;   // the set of every sound registered here
    std::unique_ptr<SoundsGroup> correctDropSounds_;
    std::unique_ptr<SoundsGroup> incorrectDropSounds_;
    std::unique_ptr<SoundsGroup> correctAnswerSounds_;
    std::unique_ptr<SoundsGroup> incorrectAnswerSounds_;
    std::map<std::string, std::uint32_t> globalSounds_;
    std::uint32_t bubbleSound_ = NONE;

    std::unique_ptr<FireworkAnimation> fireworks_;
    std::uint32_t fireworksBackgroundSound_ = NONE;
    Ref<Container> fireworksLayer_;
    bool areFireworksLoaded_ = false;
    std::unique_ptr<AtlasLoader> starsAtlas_;
    std::vector<std::string> starsPrefixes_;
    std::vector<Ref<Clip>> stars_;
    Listener<> starEnds_{[](Event& event) { static_cast<Clip*>(event.target())->RemoveFromParent(); }};

    std::unique_ptr<AnimationActivities> bonusActivities_;
    ActivityPlayer bonusPlayer_;
    Listener<> appRests_{[this](Event&) { bonusPlayer_.Suspend(); }};
    Listener<> appWakes_{[this](Event&) { bonusPlayer_.Resume(); }};
    BonusFrequency bonusFrequency_;

    std::unique_ptr<LoadingScreen> loadingScreen_;
    std::unique_ptr<SkeldaGroupLoader> skeldaGroupLoader_;
    bool isAnimationsLoaded_ = false;   // or on the way
    WaitingList<> animationsWaiting_;   // for the end of that load
    bool areAnimationsThere_ = false;

    std::unique_ptr<AtlasLoader> coinsAtlas_;
    std::uint32_t coinsSound_ = NONE;
    std::uint32_t coinsDecreaseSound_ = NONE;
    std::uint32_t initialCoinsValue_ = 0;

    std::unique_ptr<ActivityPayPopup> activityPayPopup_;
    std::unique_ptr<ActivitySelectionDialog> activitySelectionPopup_;
    std::unique_ptr<RateUsDialog> rateUsDialog_;
    std::unique_ptr<WatchVideoFeedbackPopup> watchVideoFeedbackPopup_;
    XmlElement exitDialogXml_;
    XmlElement noVideoXml_;

    std::map<std::string, std::unique_ptr<AtlasLoader>> globalSpritesheets_;
    std::map<std::string, std::unique_ptr<ParticleAnimator>> globalParticles_;
    std::unique_ptr<Brastel::ClipGroup> clipGroup_;
    std::unique_ptr<TestUtils> testKnobs_;
    Ref<Image> bitmapOverlay_;

    bool isLoading_ = false;
    std::deque<LoadStep> loadSteps_;
    Callback onLoadComplete_;
    std::vector<std::unique_ptr<Listener<>>> loadListeners_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
