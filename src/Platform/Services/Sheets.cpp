#include "Platform/Services/Sheets.h"

#include "Platform/Core/Errors.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/TextField.h"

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
}   // namespace

CoveringPage::CoveringPage(Color ground, double groundAlpha) {
    const Stage& layer = Application::instance().deviceLayer();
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
    application.deviceLayer().AddChild(Ref(*this));
    keys_.Listen(application.deviceLayer());
}

void CoveringPage::Close() {
    if (!parent())
        return;
    const Ref keep(*this);
    keys_.StopListening();
    RemoveFromParent();
    Application::instance().Uncover();
    Guarded("service", [this] { CallOnce(onClosed); });
}

DisplayObject& CoveringPage::AddText(const std::string& text, Point middle, double width, double size, Color color) {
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
    button->AddChild(label);
    AddChild(button);

    auto tap = std::make_unique<Listener<TouchEvent>>(
        [known = Weak<Container>(button), onTap = std::move(onTap)](TouchEvent& event) {
            const Ref<Container> tapped = known.Lock();
            const Touch* touch = tapped ? event.TouchOn(*tapped, TouchPhase::ENDED) : nullptr;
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
    AddChild(MakeDisc({middle.x * 0.4, middle.y * 2 + 700 * unit()}, 1000 * unit(), MEADOW));
    auto ball = MakeDisc(middle, 60 * unit(), NO);
    ball_ = Ref<DisplayObject>(ball);
    AddChild(ball);
    AddText(isVideo ? "A short film would play here" : "A word from somebody else would stand here",
            {middle.x, middle.y * 0.75}, 620, 40, INK);

    countdown_ = Ref(AddButton("ad_countdown", std::to_string(int(std::ceil(seconds))), {70 * unit(), 70 * unit()}, 44,
                               PAPER, nullptr));
    countdown_->SetTouchable(false);
    frames_.Listen(*this);
}

void AdPage::Advance(double seconds) {
    elapsed_ += seconds;
    if (ball_)
        ball_->SetY(center().y * 1.25 - std::abs(std::sin(elapsed_ * BOUNCES_PER_SECOND * PI)) * 180 * unit());
    if (endsEarly_ && elapsed_ >= EARLY_SECONDS)
        return Close();
    if (secondsLeft_ <= 0)
        return;

    const int shown = int(std::ceil(secondsLeft_));
    secondsLeft_ -= seconds;
    if (secondsLeft_ <= 0) {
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

Sheet::Sheet(const std::string& name, const std::string& text, Ref<DisplayObject> picture,
             std::function<void(bool isYes)> onAnswer, const std::string& yesLabel, const std::string& noLabel)
    : CoveringPage(INK, 0.5), onAnswer_(std::move(onAnswer)) {
    const double width = center().x * 2;
    const double height = (picture ? 720 : 360) * unit();
    const double top = center().y * 2 - height;
    auto paper = Create<Quad>(width, height, PAPER);
    paper->SetY(top);
    AddChild(paper);
    if (picture) {
        const double side = 380 * unit();
        picture->SetScale(picture->scale() * side / std::max({picture->width(), picture->height(), 1.0}));
        picture->SetPosition({center().x - picture->width() / 2, top + 30 * unit()});
        picture->SetTouchable(false);
        AddChild(picture);
    }
    AddText(text, {center().x, top + height - 260 * unit()}, 680, 34, INK);
    const double row = top + height - 100 * unit();
    AddButton(name + "_no", noLabel.empty() ? "No" : noLabel, {center().x - 120 * unit(), row}, 64, NO,
              [this] { Answer(false); });
    AddButton(name + "_yes", yesLabel.empty() ? "Yes" : yesLabel, {center().x + 120 * unit(), row}, 64, YES,
              [this] { Answer(true); });
    onClosed = [this] { CallOnce(onAnswer_, false); };   // by Back
}

void Sheet::Answer(bool isYes) {
    onClosed = [this, isYes] { CallOnce(onAnswer_, isYes); };
    Close();
}

}   // namespace Platform
