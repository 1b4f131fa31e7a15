#pragma once

#include "Brastel/Assets/SoundMngr.h"
#include "Platform/Core/Callback.h"
#include "Platform/Core/WaitingList.h"
#include "Platform/Core/Xml.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/TextureAtlas.h"
#include "Platform/Figures/Figure.h"

#include <cstdint>
#include <map>
#include <memory>
#include <string>
#include <vector>

namespace Brastel {

/// A moving figure on the screen: the guide, a pet, a fish.
///
/// Its size is known at once, and its top left corner is where `x` and `y` say, as with a picture.
///
///     pet_ = figures_.GetAnimation("sheep", true);
///     pet_->PlayAnimation("clean_idle");                       // until another one starts
///     const auto shock = pet_->PlayAnimation("dirty_shock", 1, 1, true);
///     animator().DelayCall([this] { Calm(); }, shock->totalSeconds());
class SkeldaSprite : public Container {
public:
    static constexpr int ENDLESS = -1;
    SkeldaSprite(std::string id, Ref<Skeleton> skeleton, std::uint32_t soundId = SoundMngr::NO_SOUND);

    /// Without a name, or with one that the figure does not know: its default animation. An endless one that is playing
    /// already just goes on, unless it is wanted `fromStart`.
    Ref<const Figure::Performance> PlayAnimation(const std::string& name = "", int times = ENDLESS, double speed = 1,
                                                 bool fromStart = false, double fadeSeconds = 0);
    void StopAnimation() { figure_->Stop(); }   // keeps the pose
    /// Whenever an animation has ended after its number of times, until replaced or cleared with null.
    void AnimationOnComplete(Callback onComplete) { figure_->SetOnComplete(std::move(onComplete)); }
    void PlaySound();   // its own, when it has one

    Image* GetDisplay(const std::string& slot) const { return figure_->Slot(slot); }   // null when there is none
    Figure& rigView() const { return *figure_; }                                       // slots, bones and limbs
    const std::string& id() const { return id_; }                                      // under which it was asked for
    std::string ClassName() const override { return "SkeldaSprite"; }

private:
    std::string id_;
    Ref<Figure> figure_;
    std::uint32_t soundId_;
    Ref<const Figure::Performance> performance_;
    int times_ = 0;
    double speed_ = 0;
};

/// Loads one kind of figure and makes as many of it as are needed.
///
///     <animation path="figures/guide"><sound file="sounds/guide/hello.mp3" volume="1"/></animation>
///
/// `path` leads to its three files in the global assets; the sound is what PlaySound plays. With `parts_in_atlas` there
/// are only the two descriptions, and its parts are the picture of that name in the atlas it is given.
class SkeldaLoader {
public:
    /// `folder` is where a figure without a path of its own lies, under its id.
    explicit SkeldaLoader(const XmlElement& xml, const std::string& folder = "");

    /// Calls back whether the figure could be read or not. What is wrong with it is reported once.
    void Load(Callback onLoadComplete);
    void Unload();   // those on the screen stay whole; whoever still waits is not called any more
    bool isLoaded() const { return state_ == State::LOADED; }
    void SharedAtlas(const Ref<TextureAtlas>& atlas);
    Ref<SkeldaSprite> Animation() const;   // a new one, or null when it could not be read

private:
    enum class State { UNLOADED, LOADING, LOADED };
    void ReadFigure();
    void ReadDescriptions();
    void LoadSound();
    void Report(const std::string& reason) const;
    std::string File() const;

    std::string id_;
    std::string path_;
    std::string partsInAtlas_;
    std::uint32_t soundId_ = SoundMngr::NO_SOUND;
    std::uint32_t soundSet_ = NONE;

    State state_ = State::UNLOADED;
    WaitingList<> onLoadComplete_;
    Ref<Skeleton> skeleton_;
    std::string skeletonText_;   // without parts of its own, until the atlas comes
    std::string partsText_;
    CallbackScope loading_;
};

/// The figures of a scene or a game, one for each child of an element:
///
///     <skelda_animations path="fisher/figures">
///         <skelda_animation id="0"/>                              in fisher/figures/0
///         <skelda_animation id="bear" path="figures/bear"/>
///     </skelda_animations>
///
/// Several groups over the same element are one: what one of them has loaded the others hand out, for as long as any of
/// them lives and until one of them unloads it.
class SkeldaGroupLoader {
public:
    explicit SkeldaGroupLoader(const XmlElement& xml);

    void Load(Callback onLoadComplete) { IterativeLoad(LOADED_AT_ONCE, std::move(onLoadComplete)); }
    void IterativeLoad(int loadedAtOnce, Callback onLoadComplete);
    void Unload();

    /// A new figure; null when there is none of that id, or it could not be read. Wanted neither new nor in its default
    /// pose, it is the one that was last made with `isNew`, for as long as somebody keeps that.
    Ref<SkeldaSprite> GetAnimation(const std::string& id, bool isNew = false, bool hasDefaultPose = true);
    SkeldaLoader* Loader(const std::string& id) const;   // or null

private:
    static constexpr int LOADED_AT_ONCE = 3;
    using Loaders = std::map<std::string, SkeldaLoader>;
    struct Progress;
    static std::shared_ptr<Loaders> LoadersOf(const XmlElement& xml);
    void LoadNext(const std::shared_ptr<Progress>& progress);

    std::shared_ptr<Loaders> loaders_;
    std::map<std::string, Weak<SkeldaSprite>> lastMade_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
