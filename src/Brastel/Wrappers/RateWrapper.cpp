/*
 * Asks for a rating of the app, by itself only when the thresholds from the XML are met. Init has
 * to come first: rater_ exists only after one that could read its settings, and without it
 * achievements are dropped and both Show and ShowConditionsMet answer false.
 */
#include "Brastel/Wrappers/RateWrapper.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Services/Services.h"

#include <exception>
#include <stdexcept>

namespace Brastel {

namespace {

/// Throws when data.xml has no id of this app for the running platform.
ReviewSettings ReadSettings(const XmlElement& xml) {
    const OperatingSystemInfo* const platform = GameInfo::gloablGameInfo().appOperatingSystemInfo();
    if (!platform)
        throw std::invalid_argument("data.xml does not know this platform");
    return {.appId = platform->ApplicationId(),
            .rateLabel = xml.Child("rate_label").Text("text"),
            .declineLabel = xml.Child("decline_label").Text("text"),
            .laterLabel = xml.Child("later_label").Text("text")};
}

}   // namespace

RateWrapper& RateWrapper::instance() {
    static RateWrapper wrapper;
    return wrapper;
}

void RateWrapper::Init(const XmlElement& xml) {
    // Emptied first, so that a failed Init does not leave an earlier rater at work.
    rater_.reset();
    try {
        const ReviewSettings settings = ReadSettings(xml);
        if (ReviewPrompt* const prompt = Services::instance().review.get())
            prompt->Configure(settings);
    } catch (const std::exception& fault) {
        FirebaseWrapper::LogError("RateWrapper", fault.what());   // the app starts all the same
        return;
    }
    rater_.emplace(Rater::Thresholds{.days = xml.Integer("days_until_prompt"),
                                     .launches = xml.Integer("launches_until_prompt"),
                                     .events = xml.Integer("achievements_until_prompt")});
    // Each Init that gets here reports a launch, so a second one in the same run would report
    // another.
    rater_->ReportLaunch();
}

void RateWrapper::ReportAchievement(int count) {
    if (rater_)
        rater_->ReportEvents(count);
}

bool RateWrapper::Show(bool onlyIfConditionsMet) {
    if (!rater_ || (onlyIfConditionsMet && !rater_->AreConditionsMet()))
        return false;
    // The reset comes whether or not there is a prompt to ask. True means that the request was
    // allowed, not that a prompt came to the screen.
    rater_->Reset();
    if (ReviewPrompt* const prompt = Services::instance().review.get(); prompt && prompt->isSupported())
        prompt->Request();
    return true;
}

bool RateWrapper::ShowConditionsMet() const {
    return rater_ && rater_->AreConditionsMet();
}

}   // namespace Brastel
