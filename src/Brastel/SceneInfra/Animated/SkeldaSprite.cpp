/*
 * Shows skeletal figures and loads them, singly or by the group. A loader reads one figure's
 * skeleton and then its sound, calls back whatever the outcome, and from then on makes sprites
 * that share that skeleton. With parts in an atlas, loading fetches just two texts, and
 * SharedAtlas must follow Load before a sprite can be made. A group keeps one loader for each id
 * under an element, shares them with other groups over an equal element, and feeds them through a
 * few parallel chains. Answers arrive through callback scopes, so that unloading can drop those
 * still on their way.
 */
#include "Brastel/SceneInfra/Animated/SkeldaSprite.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/Wrappers/FirebaseWrapper.h"
#include "Platform/Device/Files.h"
#include "Platform/Media/Loading.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel {

SkeldaSprite::SkeldaSprite(std::string id, Ref<Skeleton> skeleton, std::uint32_t soundId)
    : id_(std::move(id)), figure_(Create<Figure>(std::move(skeleton))), soundId_(soundId) {
    SetName(id_);
    figure_->Play();   // the pose in which it waits, and is measured
    figure_->Stop();
    AddChild(figure_);
    // Measured in the sprite's own coordinates, then shifted so that the corner of the bounds lies
    // at the origin: bounds starting at (-40, -120) put the figure at (40, 120).
    const Rectangle bounds = figure_->Bounds(this);
    figure_->SetPosition({-bounds.x, -bounds.y});
}

Ref<const Figure::Performance> SkeldaSprite::PlayAnimation(const std::string& name, int times, double speed,
                                                           bool fromStart, double fadeSeconds) {
    const Skeleton& skeleton = figure_->skeleton();
    const std::string& known = skeleton.HasAnimation(name) ? name : skeleton.defaultAnimation();
    // Only an endless run counts as the same, and only at the same speed; a run with a number of
    // times starts afresh at each call. When it just goes on, the caller gets the performance of
    // the earlier call.
    const bool isTheSame =
        figure_->isPlaying() && figure_->animation() == known && times < 0 && times_ < 0 && speed == speed_;
    // Zero times is raised to one; anything negative means endless.
    if (!isTheSame || fromStart)
        performance_ = figure_->Play(known, times < 0 ? Figure::ENDLESS : std::max(times, 1), speed, fadeSeconds);
    times_ = times;
    speed_ = speed;
    return performance_;
}

void SkeldaSprite::PlaySound() {
    if (soundId_ != SoundMngr::NO_SOUND)
        GameInfo::gloablGameInfo().soundMngr().PlaySound(soundId_);
}

// ---- one kind of figure ----

SkeldaLoader::SkeldaLoader(const XmlElement& xml, const std::string& folder)
    : id_(xml.Text("id", xml.name())),
      path_(xml.Text("path", folder.empty() ? "" : folder + "/" + id_)),
      partsInAtlas_(xml.Text("parts_in_atlas")) {
    if (path_.empty())
        throw std::invalid_argument("A figure without a path: " + xml.Path());
    if (const XmlElement sound = xml.Child("sound")) {
        SoundMngr& soundMngr = GameInfo::gloablGameInfo().soundMngr();
        // A set of its own lets this loader load and unload its sound apart from others.
        soundSet_ = soundMngr.NewVirtalSceneId();
        soundId_ = soundMngr.AddXmlSound(sound, soundSet_);
    }
}

void SkeldaLoader::Load(Callback onLoadComplete) {
    if (isLoaded())
        return CallOnce(onLoadComplete);
    // A call during loading only joins the list, so the files are read once and all who wait are
    // called together.
    onLoadComplete_.Add(std::move(onLoadComplete));
    if (state_ == State::LOADING)
        return;
    state_ = State::LOADING;
    partsInAtlas_.empty() ? ReadFigure() : ReadDescriptions();
}

void SkeldaLoader::ReadFigure() {
    Skeleton::Load(File(), loading_.Bind([this](Ref<Skeleton> skeleton, const std::string& reason) {
        skeleton_ = std::move(skeleton);
        // A failure does not end the chain: LoadSound still runs, so that callers hear back, and
        // Animation then gives null if there is no skeleton.
        Report(reason);
        LoadSound();
    }));
}

void SkeldaLoader::ReadDescriptions() {
    LoadText(File() + "_skeleton.json", loading_.Bind([this](std::string skeleton, const std::string& reason) {
        skeletonText_ = std::move(skeleton);
        Report(reason);
        LoadText(File() + "_parts.json", loading_.Bind([this](std::string parts, const std::string& reason) {
            partsText_ = std::move(parts);
            Report(reason);
            LoadSound();
        }));
    }));
}

void SkeldaLoader::LoadSound() {
    const auto finish = [this] {
        // The state changes before the calls, so a callback that asks isLoaded, or calls Load
        // again, finds the figure loaded.
        state_ = State::LOADED;
        onLoadComplete_.CallAll();
    };
    if (soundId_ == SoundMngr::NO_SOUND)
        finish();
    else
        GameInfo::gloablGameInfo().soundMngr().LoadSounds(soundSet_, loading_.Bind(finish));
}

// Does nothing until both texts have been read, so it belongs after Load has called back. If the
// picture is missing or a description cannot be used, the fault is reported and skeleton_ stays as
// it was.
void SkeldaLoader::SharedAtlas(const Ref<TextureAtlas>& atlas) {
    if (!atlas || skeletonText_.empty() || partsText_.empty())
        return;
    try {
        const Ref<Texture> parts = atlas->Find(partsInAtlas_);
        if (!parts)
            throw std::runtime_error("No picture " + partsInAtlas_ + " in the atlas");
        skeleton_ = Create<Skeleton>(Value::FromJson(skeletonText_), Value::FromJson(partsText_), parts);
    } catch (const std::exception& fault) {
        Report(fault.what());
    }
}

Ref<SkeldaSprite> SkeldaLoader::Animation() const {
    return skeleton_ ? Create<SkeldaSprite>(id_, skeleton_, soundId_) : nullptr;
}

void SkeldaLoader::Unload() {
    // Released first, so that no answer still under way can fill the fields cleared below. Sprites
    // already made hold their own reference to the skeleton.
    loading_.Release();
    onLoadComplete_.Clear();
    state_ = State::UNLOADED;
    skeleton_ = nullptr;
    skeletonText_.clear();
    partsText_.clear();
    if (soundId_ != SoundMngr::NO_SOUND)
        GameInfo::gloablGameInfo().soundMngr().UnloadSounds(soundSet_);
}

void SkeldaLoader::Report(const std::string& reason) const {
    if (!reason.empty())
        FirebaseWrapper::LogError("LoadFigure", reason, path_);
}

std::string SkeldaLoader::File() const {
    return Folder::Application().PathOf(GameInfo::gloablGameInfo().assets().globalAssetsPath() + "/" + path_);
}

// ---- all figures of an element ----

SkeldaGroupLoader::SkeldaGroupLoader(const XmlElement& xml) : loaders_(LoadersOf(xml)) {}

// The list holds the loaders weakly, so they die with the last group that uses them; dead entries
// are swept out first, before the search. Of several children with the same id, the first one
// counts.
std::shared_ptr<SkeldaGroupLoader::Loaders> SkeldaGroupLoader::LoadersOf(const XmlElement& xml) {
    static std::vector<std::pair<XmlElement, std::weak_ptr<Loaders>>> known;
    std::erase_if(known, [](const auto& group) { return group.second.expired(); });
    for (const auto& [element, loaders] : known)
        if (element == xml)
            return loaders.lock();

    const auto loaders = std::make_shared<Loaders>();
    for (const XmlElement& figure : xml.Children())
        loaders->try_emplace(figure.Text("id"), figure, xml.Text("path"));
    known.emplace_back(xml, loaders);
    return loaders;
}

// Shared by all chains of one IterativeLoad. `waiting` shrinks when a load starts, `unfinished`
// only when it ends: with five figures and three at once, they stand at two and five after the
// start.
struct SkeldaGroupLoader::Progress {
    std::vector<SkeldaLoader*> waiting;
    std::size_t unfinished;
    Callback onLoadComplete;
};

void SkeldaGroupLoader::IterativeLoad(int loadedAtOnce, Callback onLoadComplete) {
    const auto progress = std::make_shared<Progress>();
    for (auto& [id, loader] : *loaders_)
        if (!loader.isLoaded())
            progress->waiting.push_back(&loader);
    progress->unfinished = progress->waiting.size();
    if (progress->unfinished == 0)
        return CallOnce(onLoadComplete);

    progress->onLoadComplete = std::move(onLoadComplete);
    // Each turn starts a chain that takes the next figure whenever its last one is done. Turns
    // beyond the number of figures find `waiting` empty and do nothing.
    for (int i = 0; i < std::max(loadedAtOnce, 1); ++i)
        LoadNext(progress);
}

void SkeldaGroupLoader::LoadNext(const std::shared_ptr<Progress>& progress) {
    if (progress->waiting.empty())
        return;
    SkeldaLoader* const next = progress->waiting.back();
    progress->waiting.pop_back();
    // The last figure to finish, not the last to start, brings the count to zero, so the callback
    // runs once.
    next->Load(callbacks_.Bind([this, progress] {
        if (--progress->unfinished == 0)
            CallOnce(progress->onLoadComplete);
        else
            LoadNext(progress);
    }));
}

void SkeldaGroupLoader::Unload() {
    callbacks_.Release();
    for (auto& [id, loader] : *loaders_)
        loader.Unload();
}

Ref<SkeldaSprite> SkeldaGroupLoader::GetAnimation(const std::string& id, bool isNew, bool hasDefaultPose) {
    // A figure made without `isNew` is never remembered. If the remembered one has gone, a fresh
    // one is made even though none was asked for.
    if (const Ref<SkeldaSprite> last = lastMade_[id].Lock(); last && !isNew && !hasDefaultPose)
        return last;
    const SkeldaLoader* const loader = Loader(id);
    const Ref<SkeldaSprite> figure = loader ? loader->Animation() : nullptr;
    if (isNew)
        lastMade_[id] = figure;
    return figure;
}

SkeldaLoader* SkeldaGroupLoader::Loader(const std::string& id) const {
    const auto loader = loaders_->find(id);
    return loader == loaders_->end() ? nullptr : &loader->second;
}

}   // namespace Brastel
