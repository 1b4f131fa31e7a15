/*
 * Asks for a rating in one popup and, after a low one on a mobile device, for a few words in a
 * second popup on top of it. Taps in both arrive in Tapped. Rate lights the stars one by one and
 * then goes on to OpenStorePage or AskForWords; SendWords reports the text, shows the thanks and
 * closes after a pause. The delayed steps are all bound to callbacks_, which is released when the
 * stars close, and closing the second popup closes the stars too.
 */
#include "Brastel/SceneInfra/Dialogs/RateUsDialog.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/TextField.h"
#include "Platform/Services/Services.h"
#include "Platform/Widgets/TextInput.h"

namespace Brastel {
namespace {

constexpr const char* STARS = R"(
<rate_us spritesheet_path="spritesheets/rate_us" mode="relative" x="57.5" y="298" entrance_effect="pump">
    <object name="pop_up" x="0" y="0" width="653" height="284"/>
    <object name="star_1" x="220" y="145" width="59" height="56"/>
    <object name="star_2" x="300" y="145" width="59" height="56"/>
    <object name="star_3" x="380" y="145" width="59" height="56"/>
    <object name="star_4" x="460" y="145" width="59" height="56"/>
    <object name="star_5" x="540" y="145" width="59" height="56"/>
    <object name="exit_pop_up" x="608" y="38.4" width="39" height="41"/>
</rate_us>)";

constexpr const char* FEEDBACK = R"(
<feedback mode="relative" x="49" y="240" entrance_effect="slide_down">
    <object name="feedback_pop_up" x="0" y="0" width="670" height="400"/>
    <object name="text_area" x="35.2" y="78.4" width="596" height="203"/>
    <object name="feedback_text_input" x="45.2" y="88.4" width="576" height="183"/>
    <object name="response_bg" x="206.4" y="147.2" width="245" height="57"/>
    <object name="response" x="206.4" y="147.2" width="245" height="57"/>
    <object name="submit" x="228.8" y="302.4" width="213" height="77"/>
    <object name="exit_pop_up" x="628.8" y="-1.6" width="39" height="41"/>
</feedback>)";

constexpr int GOOD_RATING = 4;   // from here on the store may hear of it
constexpr double SECONDS_PER_STAR = 0.1;
constexpr double LOOK_AT_STARS_SECONDS = 1;
constexpr double LOOK_AT_THANKS_SECONDS = 2;
constexpr double FONT_SIZE = 30;
constexpr double THANKS_FONT_SIZE = 20;
constexpr int MOST_CHARACTERS = 99;

}   // namespace

RateUsDialog::RateUsDialog()
    : stars_(XmlElement::Parse(STARS, "rating popup")), feedback_(XmlElement::Parse(FEEDBACK, "words popup")) {
    stars_.Centralize(true);   // their places are the middle of a phone; a tablet is wider
    feedback_.Centralize(true);
}

void RateUsDialog::Show() {
    if (stars_.IsActive())
        return;
    const OperatingSystemInfo* const platform = GameInfo::gloablGameInfo().appOperatingSystemInfo();
    // The address is looked up until there is one and then kept. Without it OpenStorePage only
    // closes the popup.
    if (!storePage_ && platform)
        storePage_ = platform->appSite;
    stars_.Init({}, {}, {}, [this](DisplayObject& tapped) { Tapped(tapped); });
    stars_.ShowDialog({.onClose = [this] { callbacks_.Release(); }, .onSweptOff = [this] { callbacks_.Release(); }});
}

void RateUsDialog::Tapped(DisplayObject& tapped) {
    const std::string& name = tapped.name();
    const bool isStar = name.starts_with("star_");
    if (!isStar && name != "submit" && name != "exit_pop_up")
        return;
    GameInfo::gloablGameInfo().soundMngr().PlayClickSound();
    // The last character is the rating: "star_4" gives 4. This holds for single digits only.
    if (isStar)
        Rate(name.back() - '0');
    else if (name == "submit")
        SendWords();
    else
        Close();
}

void RateUsDialog::Rate(int rating) {
    // From here on the popup goes its own way; a second tap would start the stars and the next
    // step once more.
    stars_.StopEventsTracking();
    // For four stars they light up at 0, 0.1, 0.2 and 0.3 seconds, and the next step follows at 4
    // * 0.1 + 1 = 1.4.
    for (int star = 1; star <= rating; ++star)
        CentralAnimator().DelayCall(callbacks_.Bind([this, star] { LightStar(star); }), (star - 1) * SECONDS_PER_STAR);
    const bool hasReaders = GameInfo::gloablGameInfo().isMobileDevice();   // of what the family writes
    // A rating of 3 leads to the words on a mobile device, but to the store page on a computer,
    // where any rating does.
    const auto goOn = [=, this] { rating >= GOOD_RATING || !hasReaders ? OpenStorePage() : AskForWords(); };
    CentralAnimator().DelayCall(callbacks_.Bind(goOn), rating * SECONDS_PER_STAR + LOOK_AT_STARS_SECONDS);
    GameInfo::gloablGameInfo().ReportEventWithProperties("rate_us", Value::Record({{"rating", rating}}));
}

void RateUsDialog::LightStar(int number) {
    constexpr double POP = 1.3;
    const auto star = As<Image>(stars_.DialogPositioner().GetObjectAtPosition("star_" + std::to_string(number)));
    if (!star)
        return;
    star->SetTexture(stars_.GetTexture("star_on"));
    star->AlignPivot(0.5, 0.5);
    CentralAnimator()
        .Animate(*star, SECONDS_PER_STAR)
        .ScaleX(star->scaleX() * POP)
        .ScaleY(star->scaleY() * POP)
        .Repeat(2)
        .Reverse();
}

void RateUsDialog::OpenStorePage() {
    Links* const links = Services::instance().links.get();
    if (storePage_ && links)
        links->Open(*storePage_);   // whether it opens or not, we have thanked with stars
    stars_.CloseDialog();
}

// ---- what could be better? ----

void RateUsDialog::AskForWords() {
    const double scale = GameInfo::gloablGameInfo().scale();
    if (!words_) {
        words_ = Create<TextInput>(1, 1, FONT_SIZE * scale);   // its place gives it its size
        words_->SetMaximumLength(MOST_CHARACTERS);
    }
    const auto thanks = Create<TextField>(1, 1, "Thanks for your feedback!", THANKS_FONT_SIZE * scale, WHITE);
    // The description of this popup names no spritesheet, so it needs the atlas of the stars
    // before Init.
    feedback_.SetAtlas(stars_.Atlas());
    feedback_.Init({}, {{"feedback_text_input", words_}, {"response", thanks}}, {},
                   [this](DisplayObject& tapped) { Tapped(tapped); });
    // The two parts of the thanks stay hidden until SendWords. However this popup is closed, the
    // stars go with it.
    feedback_.ShowDialog({.hidden = {"response_bg", "response"}, .onClose = [this] { stars_.CloseDialog(); }});
    words_->SetFocus(true);
}

void RateUsDialog::SendWords() {
    // The input exists by now: "submit" stands only in the second popup, which AskForWords opens
    // after creating it.
    GameInfo::gloablGameInfo().ReportEventWithProperties("rate_us", Value::Record({{"feedback", words_->text()}}));
    // This prevents a second report while the thanks are read; the exit rests too, as the popup
    // closes by itself.
    feedback_.StopEventsTracking();
    // False shows them again.
    feedback_.Hide({"response_bg", "response"}, false);
    CentralAnimator().DelayCall(callbacks_.Bind([this] { Close(); }), LOOK_AT_THANKS_SECONDS);
}

void RateUsDialog::Close() {
    // Both popups have an exit of the same name, so what is open decides. Closing the upper one
    // reaches the stars through its onClose.
    if (feedback_.IsActive())
        feedback_.CloseDialog();   // and the stars with it
    else
        stars_.CloseDialog();
}

}   // namespace Brastel
