#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Callback.h"
#include "Platform/Core/Xml.h"
#include "Platform/Display/Container.h"

#include <map>
#include <memory>
#include <string>
#include <vector>

namespace Platform {
class Figure;
}

namespace Brastel {

class SkeldaLoader;

/// A skeletal figure on the screen: the guide, a pet, a fish.
class SkeldaSprite : public Container {
public:
    static constexpr int ENDLESS = -1;
    SkeldaSprite(Ref<Figure> figure, std::string id);
    ~SkeldaSprite() override;

    /// Without a name: the default animation. An unknown name changes nothing.
    void PlayAnimation(const std::string& name = "", int times = ENDLESS, double speed = 1, bool fromStart = false,
                       double fadeSeconds = 0);
    void StopAnimation();                               // keeps the pose
    void SetAnimationOnComplete(Callback onComplete);   // after the last of a number of times
    bool isPlaying() const;
    double animationSeconds() const;
    void PlaySound();   // the figure's own sound, when it has one

    Figure& rigView() const { return *figure_; }   // slots and bones
    const std::string& id() const { return id_; }
    std::string ClassName() const override { return "SkeldaSprite"; }

private:
    Ref<Figure> figure_;
    std::string id_;
    Callback onComplete_;
};

/// A group of figures described by an element: one child each, with `id` and `path`.
///
/// Groups over the same element share what is loaded.
class SkeldaGroupLoader {
public:
    explicit SkeldaGroupLoader(const XmlElement& xml);
    ~SkeldaGroupLoader();

    void Load(Callback onLoadComplete);
    void IterativeLoad(int perStep, Callback onLoadComplete);
    void Unload();
    /// A new display, or with `reusesLast` the one handed out last under that id. Null when there is none.
    Ref<SkeldaSprite> GetAnimation(const std::string& id, bool isNew = false, bool hasDefaultPose = true);
    SkeldaLoader* Loader(const std::string& id);

private:
    std::map<std::string, std::shared_ptr<SkeldaLoader>> loaders_;
    std::vector<std::string> order_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
