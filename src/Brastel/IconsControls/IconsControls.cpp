/*
 * Builds a scene's small controls from its icons_control element and passes the scene's steps on
 * to them. The constructor looks up each child in KINDS; controls_ owns what is made, and
 * controlsMap_ points to the same objects by key. The Add and Remove methods run over the controls
 * visible at that moment, in the order of the XML. When x is dynamic, AddSceneObjects spreads them
 * over the width first.
 */
#include "Brastel/IconsControls/IconsControls.h"

#include "Brastel/IconsControls/BackControl.h"
#include "Brastel/IconsControls/CharacterControlIcon.h"
#include "Brastel/IconsControls/CoinsCounterIcon.h"
#include "Brastel/IconsControls/GalleryControls.h"
#include "Brastel/IconsControls/GenericControls.h"
#include "Brastel/IconsControls/LanguageControl.h"
#include "Brastel/IconsControls/MoreAppsIcon.h"
#include "Brastel/IconsControls/MultipleMoreAppsIcon.h"
#include "Brastel/IconsControls/NavigationControls.h"
#include "Brastel/IconsControls/PlayControl.h"
#include "Brastel/IconsControls/RateUsControl.h"
#include "Brastel/IconsControls/SettingsControl.h"
#include "Brastel/IconsControls/ShareControl.h"
#include "Brastel/IconsControls/SpinnerIcon.h"
#include "Brastel/IconsControls/SurpriseGiftControl.h"
#include "Brastel/IconsControls/SwitchControls.h"
#include "Brastel/SceneInterface/Scene.h"

#include <algorithm>
#include <stdexcept>
#include <string_view>

namespace Brastel {
namespace {

using Maker = std::unique_ptr<IconBaseControl> (*)(const XmlElement& xml, Scene& scene);

// Each control type gets a plain function of its own, whose address can stand in the constexpr
// table. The type must therefore have a constructor that takes the element and the scene.
template <class Control>
std::unique_ptr<IconBaseControl> Make(const XmlElement& xml, Scene& scene) {
    return std::make_unique<Control>(xml, scene);
}

struct Kind {
    std::string_view element;
    Maker make;
    bool leadsToStore = false;   // a computer has none, and no such button
};

// A new kind needs a row here and its include above. Names have to be unique, since KindOf takes
// the first match; two names may share a control, as "settings" and "settings_dialog" do.
constexpr Kind KINDS[] = {
    {"activity_selection", Make<ActivitySelectionIcon>},
    {"animated_stickers_gallery_button", Make<AnimatedStickersGalleryControl>},
    {"awards_gallery_button", Make<AwardsGalleryControl>},
    {"back_button", Make<BackControl>},
    {"character_icon", Make<CharacterControlIcon>},
    {"coins_counter", Make<CoinsCounterIcon>},
    {"generic_icon_control", Make<GenericIconControl>},
    {"generic_toggle_icon", Make<GenericToggleIcon>},
    {"home_button", Make<HomeControl>},
    {"language", Make<LanguageControl>},
    {"light_mode_control", Make<LightModeControl>},
    {"more_apps", Make<MoreAppsIcon>, true},
    {"multiple_more_apps", Make<MultipleMoreAppsIcon>, true},
    {"music", Make<MusicControl>},
    {"next_game_button", Make<NextGameControl>},
    {"play_control", Make<PlayControl>},
    {"rate_us", Make<RateUsControl>},
    {"replay_button", Make<ReplayControl>},
    {"settings", Make<SettingsControl>},
    {"settings_dialog", Make<SettingsControl>},
    {"share", Make<ShareControl>, true},
    {"sound", Make<SoundControl>},
    {"spinner", Make<SpinnerIcon>},
    {"stickers_gallery_button", Make<StickersGalleryControl>},
    {"surprise_gift", Make<SurpriseGiftControl>},
};

const Kind& KindOf(const XmlElement& control) {
    const auto kind = std::ranges::find(KINDS, control.name(), &Kind::element);
    if (kind == std::end(KINDS))
        throw std::invalid_argument(control.name() + " icon control is not supported: " + control.Path());
    return *kind;
}

}   // namespace

IconsControls::IconsControls(const XmlElement& scene, Scene& owner) : scene_(owner) {
    const XmlElement xml = scene.Child("icons_control");
    for (const XmlElement& control : xml.Children()) {
        // Without is_ios a control is for every platform; "true" leaves it out elsewhere, "false"
        // leaves it out on iOS.
        if (control.Has("is_ios") && control.Flag("is_ios") != owner.gameInfo().isIOS())
            continue;
        // Looked up before the store test, so an unknown name throws on a computer too.
        const Kind& kind = KindOf(control);
        if (kind.leadsToStore && !owner.gameInfo().isMobileDevice())
            continue;
        controls_.push_back(kind.make(control, owner));
        // With a repeated key the later control takes over the entry, yet both remain in controls_
        // and are shown. The pointer stays valid as the list grows, because only the owning
        // pointers move.
        controlsMap_[KeyOf(control)] = controls_.back().get();
    }
    if (!xml.Has("is_dynamic"))
        return;
    if (xml.Text("is_dynamic") != "x")
        throw std::invalid_argument("only x supported to be calculated automatically!! " + xml.Path());
    isXDynamic_ = true;
    padding_ = xml.Unsigned("padding");
}

// The answer is null for an unknown key, and also for a control that was left out on this
// platform, so callers have to test it.
IconBaseControl* IconsControls::GetControl(const std::string& key) const {
    const auto found = controlsMap_.find(key);
    return found == controlsMap_.end() ? nullptr : found->second;
}

void IconsControls::AddSceneObjects() {
    // Runs before the controls are added, so in a dynamic row each visible control must be able to
    // answer width() and take UpdateX by then.
    if (isXDynamic_)
        SpreadOverWidth();
    for (IconBaseControl* control : VisibleControls())
        control->AddSceneObject();
}

void IconsControls::AddEventsListners() {
    for (IconBaseControl* control : VisibleControls())
        control->AddEventsListners();
}

void IconsControls::RemoveEventsListners() {
    for (IconBaseControl* control : VisibleControls())
        control->RemoveEventsListners();
}

void IconsControls::RemoveSceneObjects() {
    for (IconBaseControl* control : VisibleControls())
        control->RemoveSceneObject();
}

// Visibility is asked at every call and not remembered: a control gets its Remove steps only if it
// is still visible then.
std::vector<IconBaseControl*> IconsControls::VisibleControls() const {
    std::vector<IconBaseControl*> visible;
    for (const std::unique_ptr<IconBaseControl>& control : controls_)
        if (control->isVisible())
            visible.push_back(control.get());
    return visible;
}

/// The first begins at the left margin and the last ends at the right one; a single one stands in the middle. Controls
/// that are too wide for the stage overlap alike.
void IconsControls::SpreadOverWidth() const {
    const std::vector<IconBaseControl*> row = VisibleControls();
    // Signed, because the room may fall below zero. On a stage 1000 wide with padding 50, three
    // controls of 200 leave 900 - 600 = 300; three of 400 leave -300.
    std::int64_t room = std::int64_t(scene_.stage().width()) - 2 * std::int64_t(padding_);
    for (const IconBaseControl* control : row)
        room -= control->width();
    // Room 300 among three controls makes gaps of 150, so they begin at 50, 400 and 750 and the
    // last ends at 950. Room -300 makes gaps of -150: they begin at 50, 300 and 550, again ending
    // at 950. The size test also keeps an empty row or a single control from dividing by zero or
    // less. What the division cuts off stays at the right end.
    const std::int64_t gap = row.size() > 1 ? room / std::int64_t(row.size() - 1) : 0;
    // A single control 200 wide has room 700 and begins at 50 + 350 = 400, the middle of 1000.
    std::int64_t x = padding_ + (row.size() == 1 ? room / 2 : 0);
    for (IconBaseControl* control : row) {
        control->UpdateX(std::int32_t(x));
        x += control->width() + gap;
    }
}

}   // namespace Brastel
