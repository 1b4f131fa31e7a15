/*
 * Puts pretend versions of the outside services into Services: adverts, event log, review,
 * sharing, photos, installed apps, links and clipboard. InstallStandIns turns the fault names into
 * one constant Faults object, shared by the services that can fail on request, and chooses between
 * phone and computer versions for some of them. On a phone most of them show pages from Sheets and
 * answer by callback when a page closes; the faults decide whether that answer is a success. On a
 * computer, pictures to share or keep go to KeepPicture instead. Reported events go to a file and
 * also gather in memory, where ReportedEvents finds them.
 */
#include "Platform/Services/StandIns.h"

#include "Platform/Core/Errors.h"
#include "Platform/Device/Files.h"
#include "Platform/Device/Timer.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/TextField.h"
#include "Platform/Services/KeepPicture.h"
#include "Platform/Services/Phrases.h"
#include "Platform/Services/Sheets.h"

#include <SDL_clipboard.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <set>
#include <stdexcept>

namespace Platform {

namespace {

constexpr double INTERSTITIAL_SECONDS = 3;
constexpr double VIDEO_SECONDS = 5;
constexpr double LOADING_MS = 300;             // nothing from outside is there at once
constexpr double BANNER_SHARE = 100.0 / 768;   // its height, of the width of the screen
constexpr std::string_view INSTALLED = "app-installed=";

/// What the stand-ins were told: which of them fail, and which other apps there are.
class Faults {
public:
    explicit Faults(const std::vector<std::string>& names) {
        constexpr std::array KNOWN{"no-video",      "no-interstitial", "close-early",
                                   "share-refused", "no-links",        "no-gallery"};
        for (const std::string& name : names) {
            // The prefix is tested first, since what follows it is free: "app-installed=abc" puts
            // "abc" into installedApps_, while the other names must match a known one in full.
            if (name.starts_with(INSTALLED))
                installedApps_.insert(name.substr(INSTALLED.size()));
            else if (std::ranges::find(KNOWN, name) != KNOWN.end())
                names_.insert(name);
            else
                throw std::invalid_argument("The services know no fault called \"" + name + "\"");
        }
    }
    bool Has(const std::string& name) const { return names_.contains(name); }
    bool isInstalled(const std::string& appId) const { return installedApps_.contains(appId); }

private:
    std::set<std::string> names_;
    std::set<std::string> installedApps_;
};
using SharedFaults = std::shared_ptr<const Faults>;

// It outlives the EventLog that fills it; the constructor of the next one empties it.
std::vector<ReportedEvent> reportedEvents;

bool isPhone() {
    const std::string& manufacturer = Application::instance().device().manufacturer;
    return manufacturer.find("Android") != std::string::npos || manufacturer.find("iOS") != std::string::npos;
}

class BannerStrip : public BannerAd {
public:
    // The device layer holds a shown strip as well, so without this it would stay on the screen
    // after the banner is gone.
    ~BannerStrip() override { Destroy(); }

    void Load(const std::string&, bool isAtTop) override {
        if (!isPhone())
            return;
        // This has to be read before Destroy, which takes the old strip off. A banner that was
        // visible is shown again with its new content, and a hidden one stays hidden.
        const bool wasShown = strip_ && strip_->parent();
        Destroy();
        const double width = Application::instance().deviceLayer().width();
        strip_ = Create<Container>();
        strip_->SetName("ad_banner");
        strip_->SetY(isAtTop ? 0 : Application::instance().deviceLayer().height() - height());
        strip_->AddChild(Create<Quad>(width, height(), 0xFFF1CF));
        auto words =
            Create<TextField>(width, height(), "A friendly word from somebody else", height() * 0.32, 0x4A4063);
        words->SetAutoScale(true);
        strip_->AddChild(words);
        if (wasShown)
            Show();
    }
    void Show() override {
        // Before the first Load, and on a computer, there is no strip and nothing happens.
        if (strip_)
            Application::instance().deviceLayer().AddChild(strip_, 0);   // below whatever covers the whole app
    }
    void Hide() override {
        if (strip_)
            strip_->RemoveFromParent();
    }
    void Destroy() override {
        Hide();
        strip_ = nullptr;
    }
    double height() const override {
        // A width of 1080 gives 1080 * 100 / 768 = 140.625, rounded to 141. Without ads the height
        // is 0, so a layout can subtract it either way.
        return isPhone() ? std::round(Application::instance().deviceLayer().width() * BANNER_SHARE) : 0;
    }

private:
    Ref<Container> strip_;
};

// A full-screen ad, with or without a reward. Load leads through isLoading_ to isLoaded_, and Show
// uses that up, so each showing needs a load of its own.
class PageAd : public FullScreenAd {
public:
    PageAd(SharedFaults faults, bool isVideo) : faults_(std::move(faults)), isVideo_(isVideo) {}

    bool isSupported() const override { return isPhone(); }

    void Load(const std::string&) override {
        // A second Load while one is under way or still unused starts no other timer.
        if (!isSupported() || isLoaded_ || isLoading_)
            return;
        isLoading_ = true;
        Timer::CallLater(LOADING_MS, callbacks_.Bind([this] {
            // Both flags are settled before onLoadError is told, so its listener can call Load
            // again at once.
            isLoading_ = false;
            isLoaded_ = !faults_->Has(isVideo_ ? "no-video" : "no-interstitial");
            if (!isLoaded_)
                Tell(onLoadError);
        }));
    }
    bool isLoaded() const override { return isLoaded_; }

    void Show() override {
        // Taking the flag away makes another Show do nothing until a new Load has succeeded.
        if (!std::exchange(isLoaded_, false))
            return;
        auto page =
            Create<AdPage>(isVideo_ ? VIDEO_SECONDS : INTERSTITIAL_SECONDS, isVideo_, faults_->Has("close-early"));
        // A plain pointer, because the page owns this callback and a Ref in it would make the page
        // keep itself alive. It is valid here, since Close holds the page while onClosed runs.
        page->onClosed = callbacks_.Bind([this, shown = page.get()] {
            // The reward is told before the dismissal. With "close-early" the page closes after
            // one second of five, so only the dismissal is told.
            if (isVideo_ && shown->wasSeenToItsEnd())
                Tell(onReward);
            Tell(onDismissed);
        });
        page->Open();
    }

private:
    static void Tell(const Callback& listener) {
        Guarded("ad", [call = listener] {   // a copy: whoever hears of it may listen to something else next
            if (call)
                call();
        });
    }

    SharedFaults faults_;
    bool isVideo_;
    bool isLoading_ = false;
    bool isLoaded_ = false;
    CallbackScope callbacks_;
};

/// Writes down what would be sent: one JSON record a line.
class EventLog : public Analytics {
public:
    EventLog() {
        reportedEvents.clear();
        // When the old log cannot be deleted, isWritable_ becomes false and the events are kept in
        // memory only.
        isWritable_ = Guarded("events", [] { Folder::Storage().Delete(FILE); });   // a log tells of one run
    }
    void ReportEvent(const std::string& name, const Value& parameters) override {
        // Memory comes first, so an event is known even when the file cannot be written.
        reportedEvents.push_back({name, parameters});
        const std::string line = Value::Record({{"event", name}, {"parameters", parameters}}).ToJson() + "\n";
        if (!std::exchange(isWritable_, false))
            return;   // its failure is reported once, and that report is an event too
        // Writing is allowed again only after it has succeeded, so one failure ends the file for
        // as long as this log lives.
        isWritable_ = Guarded("events", [&] { Folder::Storage().Append(FILE, Bytes(line.begin(), line.end())); });
    }
    void ReportScreen(const std::string& name, const std::string& className) override {
        // It goes the way of all other events and so stands in both the list and the file.
        ReportEvent("screen_view", Value::Record({{"name", name}, {"class", className}}));
    }
    void EnableCrashReports() override {}   // a crash here is seen by whoever started the program

private:
    static constexpr auto FILE = "events.log";
    bool isWritable_ = false;
};

class ReviewSheet : public ReviewPrompt {
public:
    void Configure(const ReviewSettings& settings) override { settings_ = settings; }
    bool isSupported() const override { return isPhone(); }
    void Request() override {
        // There is no callback, so nobody is told the answer. Empty labels in the settings fall
        // back to the usual words for yes and no.
        if (isSupported())
            Create<Question>("review", Say().likeTheApp, "", nullptr, nullptr, settings_.rateLabel,
                             settings_.declineLabel)
                ->Open();
    }

private:
    ReviewSettings settings_;
};

class QuestionSheet : public ShareSheet {
public:
    explicit QuestionSheet(SharedFaults faults) : faults_(std::move(faults)) {}
    bool isSupported() const override { return true; }
    void Share(const std::string& text, Ref<Bitmap> picture, const std::string& link, const std::string& target,
               std::function<void(bool)> onDone) override {
        // The link and the target each get a line of their own below the text, and an empty one
        // adds none.
        std::string details = text;
        for (const std::string& part : {link, target})
            if (!part.empty())
                details += "\n" + part;
        // The lambda holds its own share of the faults, because the answer may come after this
        // service has been replaced.
        Create<Question>("share", Say().sendThis, details, picture, [faults = faults_, onDone](bool isYes) {
            if (onDone)
                onDone(isYes && !faults->Has("share-refused"));
        })->Open();
    }

private:
    SharedFaults faults_;
};

/// The photos of the phone: a folder beside the app's own files.
class GalleryFolder : public PhotoGallery {
public:
    explicit GalleryFolder(SharedFaults faults) : faults_(std::move(faults)) {}
    bool isSupported() const override { return true; }
    void Add(Ref<Bitmap> picture, const std::string& name, std::function<void(bool)> onDone) override {
        const bool isAllowed = !faults_->Has("no-gallery");
        // A refusal writes nothing. Otherwise the picture must not be null, as it is dereferenced
        // here.
        if (isAllowed)
            Folder::Storage().Write("gallery/" + name + ".png", EncodePng(*picture));
        // The answer goes through the timer even though it is known already, so that onDone does
        // not run while Add is still at work.
        Timer::CallLater(0, [onDone = std::move(onDone), isAllowed] {
            if (onDone)
                onDone(isAllowed);
        });
    }

private:
    SharedFaults faults_;
};

/// On a computer both are the family's folder for pictures.
class PicturesToShare : public ShareSheet {
public:
    bool isSupported() const override { return true; }
    void Share(const std::string&, Ref<Bitmap> picture, const std::string&, const std::string&,
               std::function<void(bool)> onDone) override {
        // Only a picture can be kept. Text, link and target are ignored here, so without a picture
        // the answer is false.
        if (picture)
            KeepPicture(std::move(picture), std::move(onDone));
        else
            Timer::CallLater(0, [onDone = std::move(onDone)] { onDone(false); });   // a link leads to the store
    }
};
class PicturesToKeep : public PhotoGallery {
public:
    bool isSupported() const override { return true; }
    // The wished name is dropped, since KeepPicture is given only the picture and the callback.
    void Add(Ref<Bitmap> picture, const std::string&, std::function<void(bool)> onDone) override {
        KeepPicture(std::move(picture), std::move(onDone));
    }
};

class NamedApps : public InstalledApps {
public:
    explicit NamedApps(SharedFaults faults) : faults_(std::move(faults)) {}
    // An app counts as installed only if an "app-installed=" entry named exactly this id.
    bool isInstalled(const std::string& appId) const override { return faults_->isInstalled(appId); }

private:
    SharedFaults faults_;
};

/// Shows where a link would lead, instead of leaving the app.
class LinkSheet : public Links {
public:
    explicit LinkSheet(SharedFaults faults) : faults_(std::move(faults)) {}
    bool Open(const std::string& address) override {
        // False means that no sheet appeared. True only says that the question is on the screen,
        // not that it was answered with yes.
        if (faults_->Has("no-links"))
            return false;
        Create<Question>("link", Say().leadsOut, address, nullptr, nullptr)->Open();
        return true;
    }

private:
    SharedFaults faults_;
};

class WindowClipboard : public Clipboard {
public:
    // SDL reads up to the first zero byte, so anything after one in the text is left out.
    void SetText(const std::string& text) override { SDL_SetClipboardText(text.c_str()); }
};

}   // namespace

void InstallStandIns(const std::vector<std::string>& faultNames) {
    // This can throw, and it comes first so that Services is still unchanged when it does.
    const auto faults = std::make_shared<const Faults>(faultNames);
    Services& services = Services::instance();
    services.banner = std::make_unique<BannerStrip>();
    services.interstitial = std::make_unique<PageAd>(faults, false);
    services.rewardedVideo = std::make_unique<PageAd>(faults, true);
    services.analytics = std::make_unique<EventLog>();
    services.review = std::make_unique<ReviewSheet>();
    // This choice is made once, at installation, whereas the banner, the ads and the review ask
    // isPhone() again when they are used.
    if (isPhone()) {
        services.share = std::make_unique<QuestionSheet>(faults);
        services.gallery = std::make_unique<GalleryFolder>(faults);
        services.installedApps = std::make_unique<NamedApps>(faults);
        services.links = std::make_unique<LinkSheet>(faults);
    } else {
        services.share = std::make_unique<PicturesToShare>();
        services.gallery = std::make_unique<PicturesToKeep>();
        // These two are set to null, not merely skipped, so that none remain from an earlier
        // installation. Callers have to test them before use.
        services.installedApps = nullptr;
        services.links = nullptr;
    }
    services.clipboard = std::make_unique<WindowClipboard>();
}

const std::vector<ReportedEvent>& ReportedEvents() {
    // This is the list itself and no copy: later events lengthen it and may move its elements in
    // memory.
    return reportedEvents;
}

}   // namespace Platform
