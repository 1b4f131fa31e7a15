#pragma once

#include "Brastel/Names.h"
#include "Platform/Core/Geometry.h"
#include "Platform/Display/DisplayObject.h"

#include <cstdint>
#include <functional>
#include <optional>
#include <string>

namespace Brastel {

class GameBase;
class Scene;

/// One of a scene's small buttons or displays, made from a child of its <icons_control>.
///
/// It lives as long as its scene. Each visit adds it to the stage, above everything that is there, and each leave takes
/// it off again:
///
///     AddSceneObject → AddEventsListners → RemoveEventsListners → RemoveSceneObject
///
/// Places and sizes are in stage pixels. A kind answers only what makes sense for it; asking it for more throws.
class IconBaseControl {
public:
    explicit IconBaseControl(Scene& scene) : scene_(scene) {}
    virtual ~IconBaseControl() = default;
    IconBaseControl(const IconBaseControl&) = delete;

    virtual void AddSceneObject() {}
    virtual void RemoveSceneObject() {}
    virtual void AddEventsListners() {}
    virtual void RemoveEventsListners() {}
    virtual void Refresh() {}   // what it shows may have changed while another scene was on the screen

    virtual bool isVisible() const { return true; }
    virtual std::uint32_t width() const;
    virtual std::uint32_t height() const;
    virtual std::uint32_t x() const;
    virtual std::uint32_t y() const;
    virtual void UpdateX(std::int32_t /*x*/) {}   // a row of controls places those that can move
    virtual void UpdateY(std::uint32_t y);

    virtual Ref<DisplayObject> icon() const { return nullptr; }   // what is on the stage now
    std::optional<Rectangle> Place() const;                       // where it can be tapped, on the stage
    /// What a tap does, without one: the device's back key presses the scene's back control.
    virtual void ButtonClicked(DisplayObject* /*tapped*/ = nullptr) {}

protected:
    Scene& scene() const { return scene_; }
    void ReportButton(const std::string& id) const;
    /// Leads to another scene, and reports the button under that id. No second tap is taken while the other scene
    /// loads; when there is nowhere to go, this one goes on listening.
    void LeaveScene(const std::string& id, const std::function<void(GameBase&)>& leave) const;

private:
    Scene& scene_;
};

}   // namespace Brastel
