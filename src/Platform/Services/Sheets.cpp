/*
 * Builds the pages that cover the whole app on the device layer: a pretend advert with a
 * countdown, and paper sheets at the lower edge that ask or tell something. A page is filled by
 * its constructor, put up by Open and taken down by Close, which follows a button, Back or the
 * advert's own clock and then calls onClosed. Question sends its answer through that same
 * onClosed, so the answer comes after the app has been uncovered. Positions are passed in pixels
 * of the layer, while radii, widths and letter sizes are in units that unit_ turns into pixels.
 */
#include "Platform/Services/Sheets.h"

#include "Platform/Core/Errors.h"
#include "Platform/Display/Image.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/TextField.h"
#include "Platform/Services/Phrases.h"

#include <algorithm>
#include <cmath>

namespace Platform {

namespace {
constexpr Color INK = 0x4A4063;
constexpr Color PAPER = 0xFFF9EC;
constexpr Color SKY = 0xD9F0F4;
constexpr Color MEADOW = 0xCFE8C0;
constexpr Color SUN = 0xFFD35C;
constexpr Color YES = 0x7CC576;
constexpr Color NO = 0xF0A08C;
constexpr double EARLY_SECONDS = 1;
constexpr double BOUNCES_PER_SECOND = 0.8;

Ref<Disc> MakeDisc(Point center, double radius, Color color) {
    auto disc = Create<Disc>(radius, color);
    disc->SetPosition(center);
    return disc;
}

/// A long address or path goes on in the next line after one of its slashes.
std::string WithLineBreaks(const std::string& text) {
    constexpr std::size_t LETTERS_IN_A_LINE = 44;
    std::string lines;
    std::size_t lineBegin = 0;
    for (std::size_t begin = 0; begin < text.size();) {
        const std::size_t slash = text.find('/', begin);
        // A run of slashes stays with the piece before it, so "a//b" splits into "a//" and "b".
        // Without a further slash both searches give npos, and the piece ends with the text.
        const std::size_t end = std::min(text.find_first_not_of('/', slash), text.size());
        // A line of 30 letters takes a piece of 14, but one of 15 would make 45 and goes to the
        // next line. The first test keeps a piece that is itself too long from leaving an empty
        // line before it; such a piece is not cut.
        if (lines.size() > lineBegin && lines.size() - lineBegin + end - begin > LETTERS_IN_A_LINE) {
            lines += '\n';
            lineBegin = lines.size();
        }
        lines.append(text, begin, end - begin);
        begin = end;
    }
    return lines;
}
}   // namespace

CoveringPage::CoveringPage(Color ground, double groundAlpha) {
    const Stage& layer = Application::instance().deviceLayer();
    // The scarcer direction decides, so that 768 by 1280 units fit on wide screens too: 1536 by
    // 2048 pixels give min(2, 1.6) = 1.6.
    unit_ = std::min(layer.width() / 768, layer.height() / 1280);
    auto cover = Create<Quad>(layer.width(), layer.height(), ground);
    cover->SetAlpha(groundAlpha);
    AddChild(cover);   // takes every touch that no button takes
}

Point CoveringPage::center() const {
    const Stage& layer = Application::instance().deviceLayer();
    return {layer.width() / 2, layer.height() / 2};
}

void CoveringPage::Open() {
    Application& application = Application::instance();
    application.Cover();
    // The layer holds the page from here on, so the caller may drop its own reference right after
    // Open.
    application.deviceLayer().AddChild(Ref(*this));
    keys_.Listen(application.deviceLayer());
}

void CoveringPage::Close() {
    // Without a parent the page is closed already, so a second call neither uncovers the app nor
    // calls onClosed again.
    if (!parent())
        return;
    // The layer may have held the last other reference; this one keeps the page and its members
    // alive until onClosed has returned.
    const Ref keep(*this);
    keys_.StopListening();
    RemoveFromParent();
    Application::instance().Uncover();
    Guarded("service", [this] { CallOnce(onClosed); });
}

DisplayObject& CoveringPage::AddText(const std::string& text, Point middle, double width, double size, Color color) {
    // The box is three letter sizes high and centred on `middle`: at size 40 it has 120 units and
    // begins 60 above it.
    const double height = size * 3 * unit_;
    auto field = Create<TextField>(width * unit_, height, text, size * unit_, color);
    field->SetAutoScale(true);
    field->SetTouchable(false);
    field->SetPosition({middle.x - width * unit_ / 2, middle.y - height / 2});
    return AddChild(field);
}

Container& CoveringPage::AddButton(const std::string& name, const std::string& sign, Point middle, double radius,
                                   Color color, Callback onTap) {
    auto button = Create<Container>();
    button->SetName(name);
    button->SetPosition(middle);
    button->AddChild(MakeDisc({}, radius * unit_, INK));
    button->AddChild(MakeDisc({}, (radius - 4) * unit_, color));
    const double side = radius * 1.6 * unit_;
    auto label = Create<TextField>(side, side, sign, radius * 0.8 * unit_, INK);
    label->SetAutoScale(true);
    label->SetPosition({-side / 2, -side / 2});
    // The label has to stay the last child, because AdPage::Advance finds it with
    // children().back().
    button->AddChild(label);
    AddChild(button);

    // The page owns the listener, and the lambda holds the button weakly, so it does not keep a
    // removed button alive. Once the button is gone, the touch is ignored.
    auto tap = std::make_unique<Listener<TouchEvent>>(
        [known = Weak<Container>(button), onTap = std::move(onTap)](TouchEvent& event) {
            const Ref<Container> tapped = known.Lock();
            const Touch* touch = tapped ? event.TouchOn(*tapped, TouchPhase::ENDED) : nullptr;
            // A finger that slid off before it lifted does not count as a tap.
            if (touch && !touch->isCancelled && tapped->StageBounds().Contains(touch->position))
                onTap();
        });
    tap->Listen(*button);
    taps_.push_back(std::move(tap));
    return *button;
}

AdPage::AdPage(double seconds, bool isVideo, bool endsEarly)
    : CoveringPage(SKY, 1), secondsLeft_(seconds), endsEarly_(endsEarly) {
    const Point middle = center();
    AddChild(MakeDisc({middle.x * 1.55, middle.y * 0.45}, 90 * unit(), SUN));
    // Only the top of this disc is seen: its centre lies 700 units below the lower edge and its
    // radius is 1000, so the hill rises 300 units.
    AddChild(MakeDisc({middle.x * 0.4, middle.y * 2 + 700 * unit()}, 1000 * unit(), MEADOW));
    auto ball = MakeDisc(middle, 60 * unit(), NO);
    ball_ = Ref<DisplayObject>(ball);
    AddChild(ball);
    AddText(isVideo ? "A short film would play here" : "A word from somebody else would stand here",
            {middle.x, middle.y * 0.75}, 620, 40, INK);

    countdown_ = Ref(AddButton("ad_countdown", std::to_string(int(std::ceil(seconds))), {70 * unit(), 70 * unit()}, 44,
                               PAPER, nullptr));
    // It was made with a null callback, which the tap listener would call unchecked, so it must
    // not take touches.
    countdown_->SetTouchable(false);
    frames_.Listen(*this);
}

void AdPage::Advance(double seconds) {
    elapsed_ += seconds;
    // The sine reaches zero every 1 / 0.8 = 1.25 seconds, when the ball is at its lowest; at its
    // highest it is 180 units above that.
    if (ball_)
        ball_->SetY(center().y * 1.25 - std::abs(std::sin(elapsed_ * BOUNCES_PER_SECOND * PI)) * 180 * unit());
    // Closing now leaves secondsLeft_ above zero: of 5 seconds about 4 remain, so
    // wasSeenToItsEnd() stays false.
    if (endsEarly_ && elapsed_ >= EARLY_SECONDS)
        return Close();
    // The close button is up already, and going on would add another one in each frame.
    if (secondsLeft_ <= 0)
        return;

    // The number rounded up changes when a whole second is passed: from 4.01 to 3.99 the 5 becomes
    // a 4.
    const int shown = int(std::ceil(secondsLeft_));
    secondsLeft_ -= seconds;
    if (secondsLeft_ <= 0) {
        // countdown_ still holds the disc after its removal, so its position can be read for the
        // button that takes its place.
        RemoveChild(countdown_);
        AddButton("ad_close", "X", countdown_->position(), 44, PAPER, [this] { Close(); });
    } else if (std::ceil(secondsLeft_) < shown) {
        As<TextField>(countdown_->children().back())->SetText(std::to_string(shown - 1));
    }
}

void AdPage::BackPressed() {
    if (wasSeenToItsEnd())
        Close();
}

Sheet::Sheet(const std::string& text, const std::string& details, Ref<Bitmap> picture) : CoveringPage(INK, 0.5) {
    constexpr double PICTURE_SIDE = 380;
    constexpr double MARGIN = 30;
    constexpr double WORDS_AND_BUTTONS = 400;
    const double width = center().x * 2;
    // That is 380 + 30 + 400 = 810 units with a picture and 400 without.
    const double height = ((picture ? PICTURE_SIDE + MARGIN : 0) + WORDS_AND_BUTTONS) * unit();
    const double top = center().y * 2 - height;
    auto paper = Create<Quad>(width, height, PAPER);
    paper->SetY(top);
    AddChild(paper);
    if (picture)
        Guarded("picture", [&] {
            const auto shown = Create<Image>(Texture::FromBitmap(*picture));
            // The longer side becomes 380 units: at a unit of 1, an image of 760 by 570 is halved.
            // The next line reads the width again to centre it, so the scale has to be set first.
            shown->SetScale(PICTURE_SIDE * unit() / std::max(shown->width(), shown->height()));
            shown->SetPosition({center().x - shown->width() / 2, top + MARGIN * unit()});
            shown->SetTouchable(false);
            AddChild(shown);
        });
    // The buttons have a radius of 64, so 94 leaves 30 units of paper below them.
    buttonsY_ = top + height - 94 * unit();
    AddText(text, {center().x, buttonsY_ - 230 * unit()}, 700, 40, INK);
    AddText(WithLineBreaks(details), {center().x, buttonsY_ - 132 * unit()}, 700, 32, INK);
}

void Sheet::AddAnswer(const std::string& name, const std::string& label, int side, Color color, Callback onTap) {
    // With -1 and 1, two discs of radius 64 stand 112 units apart; 0, as in Notice, is the middle.
    AddButton(name, label, {center().x + side * 120 * unit(), buttonsY_}, 64, color, std::move(onTap));
}

Question::Question(const std::string& name, const std::string& text, const std::string& details, Ref<Bitmap> picture,
                   std::function<void(bool isYes)> onAnswer, const std::string& yesLabel, const std::string& noLabel)
    : Sheet(text, details, std::move(picture)), onAnswer_(std::move(onAnswer)) {
    AddAnswer(name + "_no", noLabel.empty() ? Say().no : noLabel, -1, NO, [this] { Answer(false); });
    AddAnswer(name + "_yes", yesLabel.empty() ? Say().yes : yesLabel, 1, YES, [this] { Answer(true); });
    // This holds until Answer replaces it. Whoever sets onClosed of a Question from outside cuts
    // off its answer.
    onClosed = [this] { CallOnce(onAnswer_, false); };   // by Back
}

void Question::Answer(bool isYes) {
    // Nothing is answered here yet: this only changes what Close is about to call.
    onClosed = [this, isYes] { CallOnce(onAnswer_, isYes); };
    Close();
}

Notice::Notice(const std::string& name, const std::string& text, const std::string& details, Ref<Bitmap> picture)
    : Sheet(text, details, std::move(picture)) {
    AddAnswer(name + "_ok", "OK", 0, YES, [this] { Close(); });
}

}   // namespace Platform
