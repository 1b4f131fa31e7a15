#pragma once

#include "Brastel/IconsControls/ParentControlButtonClickTracker.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/TextureAtlas.h"
#include "Platform/Media/Bitmap.h"

#include <functional>
#include <memory>
#include <string>
#include <vector>

namespace QuillamoreApp {

/// The row of buttons below a finished picture: into the device's photos, or out to other people. What leads out stands
/// behind the gate for grown-ups.
///
///     shareBar_ = Create<ShareBar>(atlas, "animals", [this] { return painting_; });
///     shareBar_->StartTrackers();
///
/// Facebook and Instagram are offered only where they are installed.
class ShareBar : public Container {
public:
    static constexpr const char* SHARE_MESSAGE = "Look at the picture I coloured! Get the app here: ";

    ShareBar(const TextureAtlas& atlas, std::string category, std::function<Ref<Bitmap>()> painting);

    void StartTrackers();
    void StopTrackers();

private:
    Ref<Image> AddButton(const TextureAtlas& atlas, const char* name, std::unique_ptr<ButtonClickTracker> tap);
    void LeaveOutMissingApps(const Ref<Image>& facebook, const Ref<Image>& instagram);
    void SaveImageToGallery();
    void ShareImage(const std::string& packageName, const std::string& label);
    Ref<Bitmap> OpaquePainting() const;
    void Toast(const std::string& message, double widthShare);

    std::string category_;
    std::function<Ref<Bitmap>()> painting_;
    std::vector<std::unique_ptr<ButtonClickTracker>> taps_;
    CallbackScope callbacks_;
};

}   // namespace QuillamoreApp
