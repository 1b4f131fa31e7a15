/*
 * Shows three looping clips, half a second apart, with their sounds. Load and Unload are counted,
 * so several users can share one set of textures and sounds. StartFireworks waits for the atlas,
 * ShowFireworks makes the clips and plans their entries, and Burst puts each on the screen at its
 * time. The waiting steps are bound to `show_`, so StopAnimation can call off a show at any stage.
 * Clips and delayed calls run on the central animator, not on a game's own clock.
 */
#include "Brastel/Animation/FireworkAnimation.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Core/EffectChance.h"
#include "Platform/Device/Application.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

namespace Brastel {
namespace {

constexpr double FIREWORK_DELAY = 0.5;   // seconds from one to the next
constexpr double FRAMES_PER_SECOND = 12;
constexpr double SIZE = 400;   // design units
constexpr double SOFT_END_SECONDS = 1;

GlobalGameInfo& context() {
    return GameInfo::gloablGameInfo();
}

}   // namespace

FireworkAnimation::FireworkAnimation(const XmlElement& xml)
    : loader_(xml.Text("spriteshet_path"), xml.Flag("persistent_bitmap"), false),
      virtualSceneId_(context().soundMngr().NewVirtalSceneId()),
      roundEnds_([this](Event& event) {
          auto& clip = static_cast<Clip&>(*event.target());
          // A looping clip starts its next round at another place; one that StopAnimationSoftly
          // has taken out of the loop stays where it is.
          if (clip.isLooping())
              clip.SetX(RandomX(clip));
      }) {
    fireworksSoundIndex_ = context().soundMngr().AddXmlSound(xml.Child("fireworks_sound"), virtualSceneId_);
    const XmlElement prefixes = xml.Child("firwork_prefixes");
    fireworksName_ = {prefixes.Text("prefix_1"), prefixes.Text("prefix_2"), prefixes.Text("prefix_3")};
    fireworkDim_.InitWithScale(0, 0, SIZE, SIZE, context().scaleX(), context().scaleY());
    constexpr std::array DESIGN_Y{300.0, 100.0, 500.0};
    // The heights are given for a screen 1280 high. On a stage of 1920 they become 450, 150 and
    // 750.
    for (std::size_t i = 0; i < COUNT; ++i)
        fireworkY_[i] = std::floor(DESIGN_Y[i] / 1280 * context().stage().height());
    context().globals().Set(GlobalVariables::FIREWORK_ANIMATION, this);
}

FireworkAnimation::~FireworkAnimation() {
    // A newer instance may have taken the entry over, and must not lose it when an older one goes.
    if (GameInfo::isGlobalReady() &&
        context().globals().Get<FireworkAnimation*>(GlobalVariables::FIREWORK_ANIMATION) == this)
        context().globals().Remove(GlobalVariables::FIREWORK_ANIMATION);
}

void FireworkAnimation::Load(Callback onLoadComplete) {
    // Up to four loads may be open at once; the fifth throws.
    if (++loadCounter_ >= MAX_LOAD_COUNER)
        throw std::logic_error("unexpected load counter");
    if (loadCounter_ > 1)
        return CallOnce(onLoadComplete);
    // The result is not looked at, so the sounds load and the caller hears of the end either way.
    // StartFireworks asks for the atlas again and checks it there.
    loader_.Load([this, onLoadComplete = std::move(onLoadComplete)](bool) {
        context().soundMngr().LoadSounds(virtualSceneId_, onLoadComplete);
    });
}

void FireworkAnimation::Unload() {
    if (--loadCounter_ < 0)
        throw std::logic_error("unexpected load counter");
    if (loadCounter_ == 0) {
        // Comes before the unloading, because the clips still show the textures.
        StopAnimation();   // a game may be left in the middle of the show
        loader_.Unload();
        context().soundMngr().UnloadSounds(virtualSceneId_);
    }
}

void FireworkAnimation::StartFireworks(Container& sprite, std::uint32_t successSound, double delay) {
    sprite_ = sprite;
    successSoundIndex_ = successSound;
    EffectShuffle(fireworksName_);
    const double start = CentralAnimator().elapsedSeconds();
    loader_.LoadAtlas(show_.Bind([this, delay, start](bool isLoaded) {
        // The time spent on the atlas counts towards the delay: of 1 second, 0.7 are left after a
        // load of 0.3, and none after a load of 2.
        if (isLoaded)
            ShowFireworks(std::max(0.0, delay - (CentralAnimator().elapsedSeconds() - start)));
    }));
}

void FireworkAnimation::ShowFireworks(double delay) {
    std::vector<std::vector<Ref<Texture>>> frames;
    for (const std::string& prefix : fireworksName_)
        frames.push_back(loader_.AtlasTextures(prefix));
    // Checked before any sound or clip starts, so a missing set of textures means no show at all
    // and not a part of one.
    if (std::ranges::any_of(frames, [](const auto& textures) { return textures.empty(); }))
        return FirebaseWrapper::LogError("FireworkAnimationError", "firework textures failed");

    Remember(context().soundMngr().PlaySound(fireworksSoundIndex_));
    fireworksClips_.clear();
    for (std::size_t i = 0; i < COUNT; ++i) {
        const auto clip = Create<Clip>(frames[i], FRAMES_PER_SECOND);
        clip->SetTouchable(false);
        clip->SetWidth(fireworkDim_.width);
        clip->SetHeight(fireworkDim_.height);
        // Only after the width is set, since RandomX subtracts it to keep the clip on the stage.
        clip->SetPosition({RandomX(*clip), fireworkY_[i]});
        fireworksClips_.push_back(clip);
        // Without a delay the clips enter at 0, 0.5 and 1 second. The ids are kept so that
        // StopAnimation can cancel the calls.
        delayIds_.push_back(
            CentralAnimator().DelayCall(show_.Bind([this, clip] { Burst(clip); }), delay + FIREWORK_DELAY * double(i)));
    }
}

void FireworkAnimation::Burst(const Ref<Clip>& clip) {
    if (clip == fireworksClips_.front() && successSoundIndex_ != NONE)
        Remember(context().soundMngr().PlaySound(successSoundIndex_));
    // The container is held weakly and may have gone during the delay.
    if (!sprite_)
        return;
    roundEnds_.Listen(*clip, EventType::COMPLETE);
    sprite_->AddChild(clip);
    CentralAnimator().Add(clip);
}

void FireworkAnimation::Remember(Ref<SoundChannel> channel) {
    if (channel)
        soundChannels_.push_back(std::move(channel));
}

double FireworkAnimation::RandomX(const DisplayObject& clip) const {
    // On a stage 800 wide, a clip of 200 gets an x from 0 to 600. A clip wider than the stage
    // stays at 0.
    return EffectRandomBetween(0, std::max(0.0, context().stage().width() - clip.width()));
}

void FireworkAnimation::StopAnimationSoftly() {
    for (const Ref<Clip>& clip : fireworksClips_)
        clip->SetLooping(false);
    for (const Ref<SoundChannel>& channel : soundChannels_)
        channel->SetVolume(channel->volume() / 2);
    // Bound to the show, so an earlier StopAnimation calls this off and it cannot cut short a
    // later show.
    delayIds_.push_back(CentralAnimator().DelayCall(show_.Bind([this] { StopAnimation(); }), SOFT_END_SECONDS));
}

void FireworkAnimation::StopAnimation() {
    // Released first, so that an atlas that is still loading cannot start a show after the
    // clean-up. Each list is emptied before its loop, which makes a second call harmless.
    show_.Release();
    for (const Ref<Clip>& clip : std::exchange(fireworksClips_, {})) {
        CentralAnimator().Remove(clip);
        clip->Dispose();
    }
    for (const Ref<SoundChannel>& channel : std::exchange(soundChannels_, {}))
        channel->Stop();
    for (const CallId id : std::exchange(delayIds_, {}))
        CentralAnimator().CancelCall(id);
}

}   // namespace Brastel
