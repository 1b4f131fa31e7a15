#pragma once

#include "Platform/Core/Callback.h"
#include "Platform/Core/Ref.h"
#include "Platform/Core/Value.h"
#include "Platform/Media/Bitmap.h"

#include <functional>
#include <memory>
#include <string>

namespace Platform {

/// What the outside world offers to an app on a phone. The Linux program brings stand-ins of its own behind the same
/// interfaces: a strip for the banner, a page with a countdown for the full-screen ad, a small sheet for sharing, a log
/// file for the events. They can be told to fail, so that every branch can be tried.
///
/// A computer has no ads, no reviews and no store. What is shared or kept there goes to the folder for pictures.

class BannerAd {
public:
    virtual ~BannerAd() = default;
    virtual void Load(const std::string& unitId, bool isAtTop) = 0;
    virtual void Show() = 0;
    virtual void Hide() = 0;
    virtual void Destroy() = 0;
    virtual double height() const = 0;   // pixels
};

class FullScreenAd {
public:
    virtual ~FullScreenAd() = default;
    virtual bool isSupported() const = 0;
    virtual void Load(const std::string& unitId) = 0;
    virtual bool isLoaded() const = 0;
    virtual void Show() = 0;
    Callback onLoadError;
    Callback onReward;   // of a rewarded video; may come before or after it is dismissed
    Callback onDismissed;
};

class Analytics {
public:
    virtual ~Analytics() = default;
    virtual void ReportEvent(const std::string& name, const Value& parameters) = 0;
    virtual void ReportScreen(const std::string& name, const std::string& className) = 0;
    virtual void EnableCrashReports() = 0;
};

/// Which app is to be reviewed, and what the buttons say; an empty label leaves the service its own word.
struct ReviewSettings {
    std::string appId;
    std::string rateLabel;
    std::string declineLabel;
    std::string laterLabel;
};
class ReviewPrompt {
public:
    virtual ~ReviewPrompt() = default;
    virtual void Configure(const ReviewSettings& settings) = 0;
    virtual bool isSupported() const = 0;
    virtual void Request() = 0;
};

class ShareSheet {
public:
    virtual ~ShareSheet() = default;
    virtual bool isSupported() const = 0;
    /// `target`: the id of one app, or empty to let the person choose. `onDone` tells whether it was shared.
    virtual void Share(const std::string& text, Ref<Bitmap> picture, const std::string& link, const std::string& target,
                       std::function<void(bool)> onDone) = 0;
};

class PhotoGallery {
public:
    virtual ~PhotoGallery() = default;
    virtual bool isSupported() const = 0;
    virtual void Add(Ref<Bitmap> picture, const std::string& name, std::function<void(bool isAllowed)> onDone) = 0;
};

class InstalledApps {
public:
    virtual ~InstalledApps() = default;
    virtual bool isInstalled(const std::string& appId) const = 0;
};

class Links {
public:
    virtual ~Links() = default;
    virtual bool Open(const std::string& address) = 0;   // false: nothing can open it
};

class Clipboard {
public:
    virtual ~Clipboard() = default;
    virtual void SetText(const std::string& text) = 0;
};

/// All of them, in one place. The program fills it before the app starts.
struct Services {
    std::unique_ptr<BannerAd> banner;
    std::unique_ptr<FullScreenAd> interstitial;
    std::unique_ptr<FullScreenAd> rewardedVideo;
    std::unique_ptr<Analytics> analytics;
    std::unique_ptr<ReviewPrompt> review;
    std::unique_ptr<ShareSheet> share;
    std::unique_ptr<PhotoGallery> gallery;
    std::unique_ptr<InstalledApps> installedApps;   // null where nobody can be asked
    std::unique_ptr<Links> links;                   // null where nothing leads out of the app
    std::unique_ptr<Clipboard> clipboard;
    std::function<std::string()> language;   // "de": the app tells in which language to speak to the child

    static Services& instance();
};

}   // namespace Platform
