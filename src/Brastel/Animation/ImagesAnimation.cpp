/*
 * Plays numbered picture files in one sprite, driven by delayed calls on the given animator. Load
 * fetches the first window of files, StartAnimation shows a picture and sets the first tick, and
 * each tick swaps the picture and schedules the next. With partial loading, loadedCount_,
 * nextToLoad_ and nextToUnload_ describe a window that travels along with current_. StopAnimation
 * and Unload cancel the pending tick and bring back the music that a sound had stopped.
 */
#include "Brastel/Animation/ImagesAnimation.h"

#include "Brastel/Assets/AssetDimensions.h"
#include "Platform/Device/Application.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

namespace Brastel {
namespace {

constexpr std::uint32_t MOST_LOADED = 8;

}   // namespace

ImagesAnimation::ImagesAnimation(const XmlElement& xml, GameInfo& gameInfo, double scale, std::uint32_t attributes)
    : gameInfo_(gameInfo),
      attributes_(attributes),
      isPartialLoad_(xml.Flag("is_partial_load")),
      unloadImagesOnly_(xml.Flag("unload_images_only")),
      width_(std::trunc(xml.Number("width") * scale)),
      height_(std::trunc(xml.Number("height") * scale)),
      delay_(xml.Number("animation_delay", 1 / Application::instance().frameRate())),
      animationCounter_(xml.Unsigned("animation_counter", 1)) {
    const std::uint32_t count = xml.Unsigned("num_images");
    // A cyclic animation must also load cyclically, or its first pictures would not be fetched
    // again for the second round.
    if (!xml.Has("num_images") || (has(CYCLIC_ANIMATION_ATTRIBUTE) && !has(CYCLIC_LOAD_ATTRIBUTE)))
        throw std::invalid_argument("Invalid configuration!! " + xml.Path());
    for (std::uint32_t number = 0; number < count; ++number)
        images_.push_back(
            gameInfo.assets().AddAsset(xml.Text("folder") + "/" + std::to_string(number) + xml.Text("file_extention")));
    // A partial load of 40 pictures starts with 8, one of 5 with all 5.
    windowSize_ = isPartialLoad_ ? std::min(MOST_LOADED, count) : count;

    if (const XmlElement sound = xml.Child("sound")) {
        sound_ = gameInfo.soundMngr().AddXmlSound(sound, SoundMngr::GLOBAL_SET);
        soundImage_ = sound.Unsigned("sound_image_index");
        isPeriodicSound_ = sound.Flag("is_periodic");
        stopsMusic_ = sound.Flag("stop_music");
    }
}

ImagesAnimation::~ImagesAnimation() {
    StopLoading();
}

void ImagesAnimation::UpdateDim(double width, double height) {
    width_ = width;
    height_ = height;
}

// ---- loading ----

void ImagesAnimation::Load(Callback onLoadComplete) {
    // While it plays, loading is up to the ticks, so the caller is told at once.
    if (!isStopped_)
        return CallOnce(onLoadComplete);
    StopLoading();
    std::vector<AssetLoadInfo> files;
    for (std::uint32_t index = 0; index < windowSize_; ++index)
        files.emplace_back(AssetAt(index), gameInfo_.assets().globalAssetsPath());
    loader_ = Create<AssetsLoader>(files, std::move(onLoadComplete));
}

void ImagesAnimation::StopLoading() {
    // loader_ is emptied before Close, so a nested call finds nothing left to close.
    if (const Ref<AssetsLoader> loader = std::exchange(loader_, nullptr))
        loader->Close();
}

/// A game may be left while it plays: the music must come back, and the next Load must load.
void ImagesAnimation::Unload() {
    StopAnimation();
    StopLoading();
    for (std::uint32_t index = 0; index < numImages(); ++index)
        Release(index);
}

void ImagesAnimation::Release(std::uint32_t index) {
    unloadImagesOnly_ ? AssetAt(index).UnloadImage() : AssetAt(index).Unload();
}

// ---- playing ----

void ImagesAnimation::StartAnimation(Animator& animator, Callback onComplete, double x, double y, bool addToStage,
                                     bool restart) {
    StopLoading();
    // Must come before animator_ changes, since the pending call belongs to the old animator.
    CancelNext();
    animator_ = animator;
    if (isPeriodicSound_)
        EndSound();   // or nobody could ever stop it
    soundChannel_ = nullptr;
    onComplete_ = std::move(onComplete);
    isStopped_ = false;
    sprite_->RemoveChildren();
    if (restart || current_ >= numImages())
        current_ = 0;

    loadedCount_ = 0;
    // Counts the unbroken run of loaded pictures from current_ on, wrapping at the end. With 0 to
    // 7 of 40 loaded, the count is 8 and picture 8 is the next to load.
    while (loadedCount_ < numImages() && AssetAt((current_ + loadedCount_) % numImages()).isLoaded())
        ++loadedCount_;
    nextToUnload_ = current_;
    if (numImages() > 0) {
        nextToLoad_ = (current_ + loadedCount_) % numImages();
        ShowCurrent();
    }

    sprite_->SetPosition({x, y});
    if (addToStage)
        gameInfo_.gameStage().AddChild(sprite_);
    ScheduleNext();
}

void ImagesAnimation::ScheduleNext() {
    // At most one tick is ever pending, or the book would run at double speed.
    CancelNext();
    if (animator_)
        nextCall_ = animator_->DelayCall(callbacks_.Bind([this] { ShowNextImage(); }), delay_);
}

void ImagesAnimation::CancelNext() {
    if (animator_)
        animator_->CancelCall(std::exchange(nextCall_, NO_CALL));
}

/// One that cannot be read is passed over with the next tick.
void ImagesAnimation::ShowCurrent() {
    IAsset& asset = AssetAt(current_);
    if (!asset.isLoaded())
        return;
    if (const Ref<Image> image = asset.image()) {
        asset.Dimensions(AssetDimensions(0, 0, width_, height_));
        sprite_->AddChild(image);
    } else {
        ++current_;
    }
}

void ImagesAnimation::ShowNextImage() {
    if (isStopped_)
        return;
    if (sprite_->childCount() > 1)
        throw std::logic_error("something broken!!!");
    const Ref<DisplayObject> shown = sprite_->childCount() > 0 ? sprite_->children().front() : nullptr;
    sprite_->RemoveChildren();
    // Moves on only if the current picture was really on the screen. If an earlier one was held in
    // its place, current_ stays and is tried again. The sound thus starts as its picture's time
    // ends.
    if (shown && current_ < numImages() && shown == AssetAt(current_).image()) {
        PlaySoundOfImage();
        ++current_;
    }
    if (current_ >= numImages() && !FinishRound(shown))
        return;
    if (numImages() == 0)
        return ScheduleNext();   // a round of nothing takes one tick

    // Read before ShowCurrent, which may move current_ on past a picture that cannot be read.
    const bool isThere = AssetAt(current_).isLoaded();
    ShowCurrent();
    if (shown && sprite_->childCount() == 0)
        sprite_->AddChild(shown);   // until the next one is there
    if (isPartialLoad_) {
        LoadAhead();
        // While the next picture is late, the one before it is still shown and must not be
        // released.
        if (isThere)
            UnloadBehind();
    }
    ScheduleNext();
}

/// Whether another round follows. Whoever is told may have stopped it, started it anew or let go of it.
bool ImagesAnimation::FinishRound(const Ref<DisplayObject>& lastImage) {
    const Weak<ImagesAnimation> self(*this);
    // A copy, because the callback may start the animation anew and so replace onComplete_, or
    // destroy this object.
    const Callback tell = onComplete_;
    const bool isCyclic = has(CYCLIC_ANIMATION_ATTRIBUTE);
    if (isCyclic)
        current_ = 0;
    else if (!has(KEEP_LAST_IMAGE_ATTRIBUTE))
        gameInfo_.gameStage().RemoveChild(*sprite_);
    else if (lastImage)
        sprite_->AddChild(lastImage);
    if (tell)
        tell();
    // The order matters: self is tested before any member is touched. A child in the sprite means
    // that the callback has started the animation anew, which has set its own tick.
    return isCyclic && self && !isStopped_ && sprite_->childCount() == 0;
}

void ImagesAnimation::PlaySoundOfImage() {
    // A periodic sound that already plays is not started again in later rounds.
    if (sound_ == NONE || current_ != soundImage_ || (soundChannel_ && isPeriodicSound_))
        return;
    if (stopsMusic_ && gameInfo_.setting().isMusicOn()) {
        gameInfo_.musicMngr().Stop();
        hasStoppedMusic_ = true;
    }
    soundChannel_ = gameInfo_.soundMngr().PlaySound(sound_, isPeriodicSound_);
}

/// The music comes back also when the sound could not be heard.
void ImagesAnimation::EndSound() {
    if (const Ref<SoundChannel> channel = std::exchange(soundChannel_, nullptr))
        channel->Stop();
    if (std::exchange(hasStoppedMusic_, false) && gameInfo_.setting().isMusicOn())
        gameInfo_.musicMngr().Play();
}

void ImagesAnimation::LoadAhead() {
    if (has(CYCLIC_LOAD_ATTRIBUTE) && nextToLoad_ >= numImages())
        nextToLoad_ = 0;
    // The window may grow by one beyond windowSize_, which UnloadBehind then takes back. With 8
    // loaded, the first tick requests picture 8, making 9, and releases picture 0, making 8 again.
    if (nextToLoad_ >= numImages() || loadedCount_ > windowSize_)
        return;
    IAsset& asset = AssetAt(nextToLoad_);
    if (!asset.isLoaded() && !asset.isLoadingInProgress())
        asset.Load(gameInfo_.assets().globalAssetsPath(), nullptr);
    ++nextToLoad_;
    // Counts a picture as soon as it is requested, so slow files do not let the window grow.
    ++loadedCount_;
}

void ImagesAnimation::UnloadBehind() {
    if (loadedCount_ <= windowSize_)
        return;
    if (nextToUnload_ >= numImages())
        nextToUnload_ = 0;
    // The window's tail never passes the current picture.
    if (nextToUnload_ == current_)
        return;
    Release(nextToUnload_);
    ++nextToUnload_;
    --loadedCount_;
}

void ImagesAnimation::StopAnimation(bool clear) {
    // current_ is left alone, so that a later start without restart goes on from here.
    isStopped_ = true;
    CancelNext();
    if (clear)
        sprite_->RemoveChildren();
    gameInfo_.gameStage().RemoveChild(*sprite_);
    EndSound();
}

}   // namespace Brastel
