#pragma once

#include "Brastel/Assets/AssetsLoader.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Animation/Animator.h"
#include "Platform/Display/Container.h"

#include <vector>

namespace Brastel {

/// A flip-book of numbered picture files: one after the other, once or for ever.
///
///     <images_animation folder="party/cake" num_images="40" file_extention=".png" width="600" height="400"
///                       animation_delay="0.08" is_partial_load="true">
///         <sound file="sounds/tada.mp3" volume="1" sound_image_index="12"/>
///     </images_animation>
///
///     cake_->Load(callbacks_.Bind([this] { cake_->StartAnimation(animator(), [this] { CakeIsReady(); }, 84, 300); }));
///
/// `is_partial_load`: a long one keeps only a few pictures in memory, loading ahead and letting go behind. A picture
/// that comes late holds the one before it on the screen, one that cannot be read is left out. It keeps the
/// time of the animator that it is started on.
class ImagesAnimation : public Counted {
public:
    static constexpr std::uint32_t CYCLIC_LOAD_ATTRIBUTE = 1;
    static constexpr std::uint32_t CYCLIC_ANIMATION_ATTRIBUTE = 2;   // needs the one before
    static constexpr std::uint32_t KEEP_LAST_IMAGE_ATTRIBUTE = 4;

    ImagesAnimation(const XmlElement& xml, GameInfo& gameInfo, double scale, std::uint32_t attributes);
    ~ImagesAnimation() override;

    void Load(Callback onLoadComplete = nullptr);   // the first pictures
    void StopLoading();
    void Unload();

    /// `onComplete` comes at the end, or at the end of every round. Without `restart` it goes on where it was stopped.
    void StartAnimation(Animator& animator, Callback onComplete, double x, double y, bool addToStage = true,
                        bool restart = true);
    void StopAnimation(bool clear = true);

    const Ref<Container>& AnimationSprite() const { return sprite_; }
    double width() const { return width_; }
    double height() const { return height_; }
    double AnimationSpriteWidth() const { return width_; }
    double AnimationSpriteHeight() const { return height_; }
    void UpdateDim(double width, double height);                           // from the next picture on
    std::uint32_t AnimationCounter() const { return animationCounter_; }   // rounds that its owner waits for

private:
    std::uint32_t numImages() const { return std::uint32_t(images_.size()); }
    IAsset& AssetAt(std::uint32_t index) const { return gameInfo_.assets().Asset(images_[index]); }
    bool has(std::uint32_t attribute) const { return attributes_ & attribute; }

    void ScheduleNext();
    void CancelNext();
    void ShowNextImage();
    bool FinishRound(const Ref<DisplayObject>& lastImage);
    void ShowCurrent();
    void PlaySoundOfImage();
    void EndSound();
    void LoadAhead();
    void UnloadBehind();
    void Release(std::uint32_t index);

    GameInfo& gameInfo_;
    std::uint32_t attributes_;
    std::vector<std::uint32_t> images_;   // in Assets
    std::uint32_t windowSize_;            // how many are kept loaded
    bool isPartialLoad_;
    bool unloadImagesOnly_;
    double width_;
    double height_;
    double delay_;
    std::uint32_t animationCounter_;

    std::uint32_t sound_ = NONE;
    std::uint32_t soundImage_ = 0;
    bool isPeriodicSound_ = false;
    bool stopsMusic_ = false;
    Ref<SoundChannel> soundChannel_;
    bool hasStoppedMusic_ = false;

    Ref<AssetsLoader> loader_;
    std::uint32_t loadedCount_ = 0;   // in a row, from the next one to let go to the next one to load
    std::uint32_t nextToLoad_ = 0;
    std::uint32_t nextToUnload_ = 0;

    Ref<Container> sprite_ = Create<Container>();
    std::uint32_t current_ = 0;
    bool isStopped_ = true;
    Callback onComplete_;
    Weak<Animator> animator_;
    CallId nextCall_ = NO_CALL;
    CallbackScope callbacks_;
};

}   // namespace Brastel
