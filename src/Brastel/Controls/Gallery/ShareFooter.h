#pragma once

#include "Brastel/IconsControls/ParentControlButtonClickTracker.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/TextureAtlas.h"

#include <functional>
#include <list>
#include <string>

namespace Brastel {

/// The buttons under an open photo that send it to somebody: "share", and one for each app that is installed. They are
/// for grown-ups, and have to be held.
class ShareFooter {
public:
    static constexpr const char* ANY_APP = "";

    /// `message` is followed by the link to this app. `onShare` hears "facebook", "instagram", "whatsapp" or ANY_APP.
    ShareFooter(TextureAtlas& buttons, std::string message, std::function<void(const std::string& app)> onShare);
    void UpdateImageFooter(Container& footer, DisplayObject& picture);   // a device that cannot share leaves it empty

private:
    void Share(const std::string& app, const std::string& packageId);

    Ref<TextureAtlas> buttons_;
    std::string message_;
    std::function<void(const std::string&)> onShare_;
    Weak<DisplayObject> picture_;
    std::list<ParentControlButtonClickTracker> trackers_;
};

}   // namespace Brastel
