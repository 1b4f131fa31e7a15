/*
 * Builds the helpers that scenes share (sounds, effects, popups, bonus games and the loading page)
 * from data.xml, and plays them on request. A helper is made only if its element is there, so the
 * methods test for null and mostly answer the caller's callback at once when there is nothing to
 * play. Construction only describes; Load then works through a queue of steps, one after another,
 * and FinishLoad raises the shared loaded flag and tells those who wait. The sounds are registered
 * under one id, ownSounds_, by which they are loaded and unloaded together.
 */
#include "Brastel/GameInterface/GameUtils.h"

#include "Brastel/Animation/AnimationActivities.h"
#include "Brastel/Animation/FireworkAnimation.h"
#include "Brastel/Animation/ParticleAnimator.h"
#include "Brastel/GameInterface/GameBase.h"
#include "Brastel/Popups/ActivityPayPopup.h"
#include "Brastel/Popups/PopupsCollection.h"
#include "Brastel/SceneAnimationInfra/CharacterInfra/Character.h"
#include "Brastel/SceneInfra/Animated/ClipGroup.h"
#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"
#include "Brastel/SceneInfra/Dialogs/ActivitySelectionDialog.h"
#include "Brastel/SceneInfra/Dialogs/ItemsShop.h"
#include "Brastel/SceneInfra/Dialogs/ParentsControl.h"
#include "Brastel/SceneInfra/Dialogs/RateUsDialog.h"
#include "Brastel/SceneInfra/Dialogs/WatchVideoFeedbackPopup.h"
#include "Brastel/SceneInfra/Sounds/SoundsGroup.h"
#include "Brastel/Utils/TestUtils.h"
#include "Brastel/Utils/Utils.h"
#include "Brastel/Wrappers/RateWrapper.h"
#include "Platform/Core/EffectChance.h"
#include "Platform/Core/Errors.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/RenderTexture.h"

#include <cmath>

namespace Brastel {
namespace {

constexpr double STARS_FRAMES_PER_SECOND = 30;
constexpr double FIREWORKS_WAIT = 0.5;   // seconds before the first one
constexpr int FIREWORKS_DEPTH = 2;       // child of the stage: above its backgrounds
constexpr int FIGURES_AT_ONCE = 2;

}   // namespace

// ---- what data.xml describes ----

GameUtils::GameUtils(const XmlElement& settings, GameInfo& gameInfo, GameBase& game, std::uint32_t activitySceneIndex)
    : gameInfo_(gameInfo), game_(game), ownSounds_(gameInfo.soundMngr().NewVirtalSceneId()) {
    ReadSounds(settings);
    ReadEffects(settings);
    if (const XmlElement popup = settings.Child("activities_popup_dialog_positioner"))
        activitySelectionPopup_ = std::make_unique<ActivitySelectionDialog>(popup, game, activitySceneIndex);
    if (const XmlElement figures = settings.Child("skelda_animations"))
        skeldaGroupLoader_ = std::make_unique<SkeldaGroupLoader>(figures);
    if (const XmlElement loading = settings.Child("loading_animation"))
        loadingScreen_ = std::make_unique<LoadingScreen>(loading);
    ReadCoins(settings);

    // Cleared before anybody can ask, because isLoaded() reads this shared flag and not a member
    // of its own.
    gameInfo.globals().Set(GlobalVariables::GAME_UTILS_LOADED, false);
    // Set before the popups and globals are read, so that code run by those steps can already find
    // this object through the static pointer.
    instance_ = this;
    ReadPopups(settings);
    ReadGlobals(settings);
    testKnobs_ = std::make_unique<TestUtils>(settings.Child("testing"));
    if (const XmlElement clips = settings.Child("clip_group"))
        clipGroup_ = std::make_unique<Brastel::ClipGroup>(clips);
    if (const XmlElement character = settings.Child("character"))
        Character::instance().Init(character);
}

GameUtils::~GameUtils() {
    PopupsCollection::Instance().Clear();   // while the context is there that they lie in
    Character::Dismiss();
    instance_ = nullptr;
}

void GameUtils::ReadSounds(const XmlElement& settings) {
    const auto read = [&](const char* name) {
        const XmlElement group = settings.Child(name);
        // A missing element gives a null group, which the drop-sound methods take as silence.
        return group ? std::make_unique<SoundsGroup>(group, gameInfo_.soundMngr(), ownSounds_) : nullptr;
    };
    correctDropSounds_ = read("correct_drop_sounds_group");
    incorrectDropSounds_ = read("incorrect_drop_sounds_group");
    correctAnswerSounds_ = read("correct_answer_sounds_group");
    incorrectAnswerSounds_ = read("incorrect_answer_sounds_group");
}

void GameUtils::ReadEffects(const XmlElement& settings) {
    if (const XmlElement fireworks = settings.Child("firework_animation")) {
        fireworks_ = std::make_unique<FireworkAnimation>(fireworks);
        fireworksBackgroundSound_ =
            gameInfo_.soundMngr().AddXmlSound(fireworks.Child("fireworks_bg_sound"), ownSounds_);
        // The layer is made together with fireworks_, so wherever fireworks_ is set the layer may
        // be used without a test of its own.
        fireworksLayer_ = Create<Container>();
    }
    if (const XmlElement activities = settings.Child("animation_activities"))
        bonusActivities_ = std::make_unique<AnimationActivities>(activities, game_, gameInfo_, true);
    if (const XmlElement stars = settings.Child("stars_spritesheet")) {
        starsAtlas_ = std::make_unique<AtlasLoader>(stars.Text("path"));
        starsPrefixes_ = Utils::Split(stars.Text("prefixes"));
    }
}

void GameUtils::ReadCoins(const XmlElement& settings) {
    const auto addSound = [this](const XmlElement& owner, std::string_view attribute) {
        return gameInfo_.soundMngr().AddSound(owner.Text(attribute), ownSounds_);
    };
    if (const XmlElement bubbles = settings.Child("bubbles"))
        bubbleSound_ = addSound(bubbles, "sound");
    if (const XmlElement coins = settings.Child("coins")) {
        coinsAtlas_ = std::make_unique<AtlasLoader>(coins.Text("spritesheet"));
        coinsSound_ = addSound(coins, "sound");
        coinsDecreaseSound_ = addSound(coins, "decrease_sound");
        initialCoinsValue_ = coins.Unsigned("initial_value");
    }
    if (const XmlElement popup = settings.Child("activity_popup"))
        activityPayPopup_ = std::make_unique<ActivityPayPopup>(popup, gameInfo_);
}

void GameUtils::ReadPopups(const XmlElement& settings) {
    if (settings.HasChild("rate_us_dialog"))
        rateUsDialog_ = std::make_unique<RateUsDialog>();
    if (const XmlElement prompt = settings.Child("in_app_rate"))
        RateWrapper::instance().Init(prompt);
    if (const XmlElement popup = settings.Child("watch_video_feedback_popup"))
        watchVideoFeedbackPopup_ = std::make_unique<WatchVideoFeedbackPopup>(popup);
    if (const XmlElement popups = settings.Child("popups_collection"))
        PopupsCollection::Instance().Init(popups);
    // These two are only kept as descriptions; no dialog is built from them in this method.
    exitDialogXml_ = settings.Child("exit_dialog");
    noVideoXml_ = settings.Child("no_video");
}

/// Of two with one name, the later one counts.
void GameUtils::ReadGlobals(const XmlElement& settings) {
    for (const XmlElement& atlas : settings.Child("spritesheets").Children())
        globalSpritesheets_[atlas.Text("id")] = std::make_unique<AtlasLoader>(atlas.Text("path"));
    for (const XmlElement& sound : settings.Child("sounds").Children())
        globalSounds_[sound.Text("name")] = gameInfo_.soundMngr().AddXmlSound(sound, ownSounds_);
    for (const XmlElement& particle : settings.Child("particles").Children())
        globalParticles_[particle.Text("id")] = std::make_unique<ParticleAnimator>(particle);
}

// ---- loading, one thing after another while the scenes are being built ----

bool GameUtils::isLoaded() const {
    return gameInfo_.globals().Get<bool>(GlobalVariables::GAME_UTILS_LOADED);
}

void GameUtils::Load(Callback onLoadComplete) {
    // There are three cases. When loading is finished, the callback is answered at once. While it
    // is under way, a later caller is added as a listener and no second queue is started. Only the
    // first caller gets its callback stored in onLoadComplete_ and fills the queue.
    if (isLoaded())
        return CallOnce(onLoadComplete);
    if (std::exchange(isLoading_, true)) {
        if (onLoadComplete)
            AddLoadCompleteListener(std::move(onLoadComplete));
        return;
    }
    onLoadComplete_ = std::move(onLoadComplete);

    AddLoadStep(LoadingAtlas());
    loadSteps_.push_back([this](Callback onDone) { LoadGlobalSounds(std::move(onDone)); });
    // Optional helpers add a step only if they exist, so the queue never holds a step that would
    // have nothing to call back.
    if (ParentsControl* gate = gameInfo_.parentsControl())
        loadSteps_.push_back([gate](Callback onDone) { gate->Load(std::move(onDone)); });
    for (const auto& [id, atlas] : globalSpritesheets_)
        AddLoadStep(atlas.get());
    for (const auto& [id, particle] : globalParticles_)
        loadSteps_.push_back([loaded = particle.get()](Callback onDone) { loaded->Load(std::move(onDone)); });
    AddLoadStep(coinsAtlas_.get());
    AddLoadStep(activityPayPopup_ ? &activityPayPopup_->atlas() : nullptr);
    if (Character::instance().Initialized())
        loadSteps_.push_back([](Callback onDone) { Character::instance().Load(std::move(onDone)); });
    loadSteps_.push_back([this](Callback onDone) {
        if (clipGroup_)
            clipGroup_->Load();   // nobody waits for these
        CallOnce(onDone);
    });
    // FinishLoad cuts the star clips out of this atlas, so its step has to be in the queue before
    // the queue is started.
    AddLoadStep(starsAtlas_.get());
    TakeNextLoadStep();
}

void GameUtils::AddLoadStep(AtlasLoader* atlas) {
    // A null atlas adds no step, which lets Load pass optional ones without testing them first.
    if (atlas)
        loadSteps_.push_back([atlas](Callback onDone) {
            // The result that the loader passes is ignored, so the queue moves on whatever it
            // says; a step that did not call onDone would stop all those behind it.
            atlas->Load([onDone = std::move(onDone)](bool) mutable { CallOnce(onDone); });
        });
}

void GameUtils::TakeNextLoadStep() {
    if (loadSteps_.empty())
        return FinishLoad();
    // Taken out of the queue before it is called, because a step that finishes at once comes
    // straight back into this method. If it were still at the front, it would run again.
    const LoadStep step = std::move(loadSteps_.front());
    loadSteps_.pop_front();
    step(callbacks_.Bind([this] { TakeNextLoadStep(); }));
}

void GameUtils::FinishLoad() {
    if (starsAtlas_)
        for (const std::string& prefix : starsPrefixes_)
            if (std::vector<Ref<Texture>> frames = starsAtlas_->AtlasTextures(prefix); !frames.empty())
                stars_.push_back(Create<Clip>(std::move(frames), STARS_FRAMES_PER_SECOND));
    if (onLoadComplete_) {
        // The first caller is answered before the flag goes up. If its callback adds a listener,
        // that one is still queued and hears the dispatch below.
        CallOnce(onLoadComplete_);
        RemoveLoadingAnimation();
    }
    // Raised before the dispatch, so that a listener which calls Load or AddLoadCompleteListener
    // is answered at once and does not add to loadListeners_ while they are being called.
    gameInfo_.globals().Set(GlobalVariables::GAME_UTILS_LOADED, true);
    Dispatch(LOAD_COMPLETE);
    loadListeners_.clear();
}

void GameUtils::AddLoadCompleteListener(Callback callback) {
    if (isLoaded())
        return CallOnce(callback);
    // Each callback has a listener of its own, held by pointer so that it stays at one address
    // when the vector grows. FinishLoad drops them after the dispatch.
    loadListeners_.push_back(
        std::make_unique<Listener<>>([callback = std::move(callback)](Event&) mutable { CallOnce(callback); }));
    loadListeners_.back()->Listen(*this, LOAD_COMPLETE);
}

void GameUtils::LoadGlobalSounds(Callback onDone) {
    gameInfo_.soundMngr().LoadSounds(ownSounds_, std::move(onDone));
}

void GameUtils::LoadAnimations(Callback onDone) {
    if (!skeldaGroupLoader_ || areAnimationsThere_)
        return CallOnce(onDone);
    animationsWaiting_.Add(std::move(onDone));
    // Despite its name this flag means that loading has begun; areAnimationsThere_ means that it
    // is done. Callers who come in between only join animationsWaiting_, so the figures are loaded
    // once and everybody is called together.
    if (std::exchange(isAnimationsLoaded_, true))
        return;
    AddLoadingAnimation();
    skeldaGroupLoader_->IterativeLoad(FIGURES_AT_ONCE, callbacks_.Bind([this] {
        areAnimationsThere_ = true;
        animationsWaiting_.CallAll();
    }));
}

void GameUtils::Unload() {
    gameInfo_.soundMngr().UnloadSounds(ownSounds_);
    if (ParentsControl* gate = gameInfo_.parentsControl())
        gate->Unload();
    // Has to come before loadingScreen_ is reset, since with a null screen the method does nothing
    // and the page would not be hidden.
    RemoveLoadingAnimation();
    // With this list empty, AnimateStars returns at once and does not reach for clips whose atlas
    // is dropped below.
    stars_.clear();
    loadingScreen_.reset();
    globalSpritesheets_.clear();
    coinsAtlas_.reset();
    activityPayPopup_.reset();
    starsAtlas_.reset();
}

// ---- the page that hides a long load ----

void GameUtils::AddLoadingAnimation() {
    if (loadingScreen_)
        loadingScreen_->Show(gameInfo_.gameStage(), gameInfo_.scale());
}

void GameUtils::RemoveLoadingAnimation() {
    if (loadingScreen_)
        loadingScreen_->Hide();
}

// ---- small games between levels ----

bool GameUtils::CheckAndPlayBonus(Callback onDone, const std::string& sceneId) {
    // Asked once and kept, because the check also updates its own state. The result tells whether
    // a bonus was due, and onDone is passed on or called in both cases.
    const bool isDue = CheckAndUpdateNeedForBonus(sceneId);
    isDue ? PlayBonus(std::move(onDone)) : CallOnce(onDone);
    return isDue;
}

void GameUtils::PlayBonus(Callback onDone) {
    bonusActivities_ ? StartActivity(std::move(onDone)) : CallOnce(onDone);
}

void GameUtils::StartActivity(Callback onComplete, const std::string& id) {
    AnimationInterface* activity = nullptr;
    // An empty id leaves the choice to SelectActivity, and only a named game that cannot be found
    // is logged as an error.
    if (bonusActivities_)
        activity = id.empty() ? bonusActivities_->SelectActivity() : bonusActivities_->Activity(id);
    if (!activity && !id.empty())
        FirebaseWrapper::LogError("ActivityError", "There is no bonus game " + id);
    appRests_.Listen(Application::instance(), EventType::DEACTIVATE);
    appWakes_.Listen(Application::instance(), EventType::ACTIVATE);
    bonusPlayer_.Load(activity, [this, onComplete = std::move(onComplete)] {
        // The outer lambda is not mutable, so its onComplete is const and has to be copied into
        // the inner one, where CallOnce needs one that it may change.
        bonusPlayer_.Start([this, onComplete = onComplete]() mutable {
            // Stopped before the caller is told, so that a callback which starts the next activity
            // does not have it stopped again right away.
            StopActivity();
            CallOnce(onComplete);
        });
    });
}

void GameUtils::StopActivity() {
    bonusPlayer_.Stop();
}

// Without a popup the callback hears false, meaning not paid by video, so the caller's flow goes
// on.
void GameUtils::PlayActivity(std::function<void(bool isPaidByVideo)> onComplete, CoinsCounter& coinsCounter) {
    if (activityPayPopup_)
        activityPayPopup_->Play(std::move(onComplete), coinsCounter);
    else
        CallOnce(onComplete, false);
}

// ---- popups ----

ItemsShop* GameUtils::GetItemsShop() const {
    return PopupsCollection::Instance().Popup("spins_and_coins_shop");
}

bool GameUtils::ShowSpinsAndCoinsShop(const std::string& view, Callback onClose, const std::string& focusItem) {
    ItemsShop* shop = GetItemsShop();
    if (shop)
        shop->Show(view, std::move(onClose), focusItem);
    // Tells whether there is a shop. Without one onClose is not called, so a caller that gets
    // false must carry on by itself.
    return shop;
}

bool GameUtils::isOfferOpen() const {
    const ItemsShop* const shop = GetItemsShop();
    return (shop && shop->isOpen()) || (watchVideoFeedbackPopup_ && watchVideoFeedbackPopup_->isOpen());
}

// Here onDone is handed on or called whether or not there is a popup, so the result is only for
// callers who want to know if something was shown.
bool GameUtils::ShowWatchVideoFeedbackPopup(const std::string& rewardedEventName, Callback onDone,
                                            bool playFeedbackSound) {
    if (watchVideoFeedbackPopup_)
        watchVideoFeedbackPopup_->Show(rewardedEventName, std::move(onDone), playFeedbackSound);
    else
        CallOnce(onDone);
    return watchVideoFeedbackPopup_ != nullptr;
}

bool GameUtils::ShowRateUsDialog() {
    if (rateUsDialog_)
        rateUsDialog_->Show();
    return rateUsDialog_ != nullptr;
}

// ---- sounds ----

std::vector<std::uint32_t> GameUtils::SoundAssetIds(const std::vector<std::string>& names) const {
    std::vector<std::uint32_t> ids;
    for (const std::string& name : names)
        if (const auto sound = globalSounds_.find(name); sound != globalSounds_.end())
            ids.push_back(sound->second);
    return ids;
}

/// A name without a sound takes its own delay along, so that the others keep theirs.
void GameUtils::PlaySounds(const std::vector<std::string>& names, const std::vector<double>& delays, Callback onDone,
                           const std::string& channelName) {
    std::vector<double> delaysOfKnown;
    // With names a, x, b and delays 0, 1, 2, where x is unknown, the ids of a and b go out with
    // delays 0 and 2. The smaller size is the limit, so lists of unequal length are not read past
    // their end.
    for (std::size_t i = 0; i < std::min(names.size(), delays.size()); ++i)
        if (globalSounds_.contains(names[i]))
            delaysOfKnown.push_back(delays[i]);
    gameInfo_.soundMngr().PlaySounds(SoundAssetIds(names), std::move(onDone), std::move(delaysOfKnown), channelName);
}

Ref<SoundChannel> GameUtils::PlayRandomSound(const std::vector<std::string>& names, Callback onDone) {
    // The empty list is sorted out first, as there is no element to pick from it. The pick is made
    // among all the names, so an unknown one may be drawn even if others are known.
    const auto sound = names.empty() ? globalSounds_.end() : globalSounds_.find(EffectRandomElement(names));
    if (sound != globalSounds_.end())
        return gameInfo_.soundMngr().PlaySound(sound->second, false, std::move(onDone));
    CallOnce(onDone);   // whoever waits for a sound that nobody has must not wait for ever
    return nullptr;
}

void GameUtils::PlayOwnSound(std::uint32_t id) const {
    // NONE marks a sound that was not described, so callers can pass their field without a test.
    if (id != NONE)
        gameInfo_.soundMngr().PlaySound(id);
}

void GameUtils::PlayCorrectDropSound() {
    if (correctDropSounds_)
        correctDropSounds_->PlayRandomSound();
}

void GameUtils::PlayInorrectDropSound() {
    if (incorrectDropSounds_)
        incorrectDropSounds_->PlayRandomSound();
}

// ---- things to see ----

void GameUtils::PlayFireworks(Callback onComplete, double seconds) {
    if (!fireworks_)
        return CallOnce(onComplete);
    StopFireworks();
    // Set before loading and not after it, so that StopFireworks can call the show off while the
    // files are still on their way; the callback below looks at it again.
    areFireworksLoaded_ = true;
    fireworks_->Load(callbacks_.Bind([this, seconds, onComplete = std::move(onComplete)] {
        if (!areFireworksLoaded_)
            return;   // stopped before they began
        gameInfo_.gameStage().AddChild(fireworksLayer_, FIREWORKS_DEPTH);
        fireworks_->StartFireworks(*fireworksLayer_, fireworksBackgroundSound_, FIREWORKS_WAIT);
        CentralAnimator().DelayCall(callbacks_.Bind([this] { StopFireworks(); }), seconds);
        // One second after the stop: with seconds at 3, the fireworks end at 3 and onComplete
        // comes at 4, when the layer is already gone.
        if (onComplete)
            CentralAnimator().DelayCall(onComplete, seconds + 1);
    }));
}

void GameUtils::StopFireworks() {
    // Reading and clearing the flag in one go makes a second stop harmless, such as the delayed
    // one that arrives after somebody has stopped the show by hand. A true flag also implies that
    // fireworks_ and its layer exist.
    if (!std::exchange(areFireworksLoaded_, false))
        return;
    fireworksLayer_->RemoveFromParent();
    fireworksLayer_->RemoveChildren();
    fireworks_->StopAnimation();
    fireworks_->Unload();
}

void GameUtils::AnimateStars(DisplayObject& object) {
    if (stars_.empty())
        return;
    const Ref<Clip> star = EffectRandomElement(stars_);
    // Scaled before it is placed, because the centring reads the star's width and height. For an
    // object 200 wide and a star 80 wide, the star starts (200 - 80) / 2 = 60 to the right of the
    // object's left edge.
    star->SetScale(gameInfo_.scale());
    star->SetPosition(object.position() +
                      Point{(object.width() - star->width()) / 2, (object.height() - star->height()) / 2});
    // Touches go through to what lies under the star.
    star->SetTouchable(false);
    star->SetLooping(false);
    starEnds_.Listen(*star, EventType::COMPLETE);
    gameInfo_.gameStage().AddChild(star);
    // The clips are shared and used again, so this one may still stand on its last frame from an
    // earlier turn.
    star->Restart();
    CentralAnimator().Add(star);
}

void GameUtils::AvoidBannerOverlapping(DisplayObject& object, const Touch& touch) {
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    // Without a parent there is no coordinate system to place the object in, and without a banner
    // there is nothing to avoid.
    if (!object.parent() || context.currentBannerHeight() == 0)
        return;
    const double bannerTop = context.stage().height() - context.currentBannerHeight();
    const Rectangle bounds = object.StageBounds();
    // The object stays where it is only if both its lower edge and the finger are above the
    // banner.
    if (bounds.bottom() <= bannerTop && touch.position.y <= bannerTop)
        return;
    // On a stage 1000 high with a banner of 100, bannerTop is 900. An object 200 high with pivot
    // and own top at 0, in an unscaled parent at the origin, gets y = 900 - 200 - 1 = 699, so it
    // ends one unit above the banner. The pivot term makes up for a y that is measured at the
    // pivot and not at the top.
    const Point place{0, bannerTop - bounds.height + object.pivotY() * object.scaleY()};
    object.SetY(object.parent()->StageToLocal(place).y - object.OwnBounds().y - 1);
}

DisplayObject* GameUtils::FindObjectOfType(const std::string& classNameFragment, Container* container) const {
    // A null container means that the whole stage is searched.
    return (container ? *container : gameInfo_.gameStage()).FindByClass(classNameFragment);
}

void GameUtils::AddBitmapOverlay() {
    // Any earlier overlay goes first, so that there is never more than one and bitmapOverlay_ does
    // not lose track of a picture still on display.
    RemoveBitmapOverlay();
    Stage& stage = gameInfo_.gameStage();
    try {
        const Ref<Bitmap> picture = DrawToBitmap(stage, int(stage.width()), int(stage.height()), {}, 1, stage.color());
        bitmapOverlay_ = Create<Image>(Texture::FromBitmap(*picture));
        bitmapOverlay_->SetTouchable(false);
        // Put on the device layer and not on the stage, so the picture is not a child of the scene
        // that it was taken from.
        Application::instance().deviceLayer().AddChild(bitmapOverlay_);
    } catch (const std::exception& fault) {
        // A picture that cannot be made is reported as an event and the game goes on, since the
        // exception ends here.
        gameInfo_.ReportEvent(std::string("AddBitmapOverlay:") + fault.what());
    }
}

void GameUtils::RemoveBitmapOverlay() {
    // The field is emptied first while the local reference keeps the image alive until it has left
    // its parent; a second call finds null and does nothing.
    if (const Ref<Image> overlay = std::exchange(bitmapOverlay_, nullptr))
        overlay->RemoveFromParent();
}

}   // namespace Brastel
