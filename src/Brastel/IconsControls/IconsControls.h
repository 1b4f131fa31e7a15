#pragma once

#include "Brastel/IconsControls/IconBaseControl.h"
#include "Platform/Core/Xml.h"

#include <map>
#include <memory>
#include <string>
#include <vector>

namespace Brastel {

/// The icon controls of a scene, made from the first <icons_control> of its element.
///
///     <icons_control is_dynamic="x" padding="20">
///         <back_button spritesheet_id="icons" name="back" x="20" y="20" width="115" height="123"/>
///         <generic_icon_control control_unique_name="shop" … />
///     </icons_control>
///
/// The name of a child says its kind; the table in IconsControls.cpp knows them all, and one more kind is its own class
/// and one row there. `is_dynamic` spreads them over the width of the stage, from `padding` pixels on.
class IconsControls {
public:
    /// Throws for a kind that does not exist, naming the element.
    IconsControls(const XmlElement& scene, Scene& owner);

    /// How a control is found: by its `control_unique_name`, else by the name of its kind.
    static std::string KeyOf(const XmlElement& control) { return control.Text("control_unique_name", control.name()); }
    IconBaseControl* GetControl(const std::string& key) const;   // null when there is none

    void AddSceneObjects();
    void AddEventsListners();
    void RemoveEventsListners();
    void RemoveSceneObjects();

private:
    std::vector<IconBaseControl*> VisibleControls() const;
    void SpreadOverWidth() const;

    Scene& scene_;
    std::vector<std::unique_ptr<IconBaseControl>> controls_;   // later ones are drawn over earlier ones
    std::map<std::string, IconBaseControl*, std::less<>> controlsMap_;
    bool isXDynamic_ = false;
    std::uint32_t padding_ = 0;
};

}   // namespace Brastel
