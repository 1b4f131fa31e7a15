/*
 * Shows each digit of a number as an image of one tall strip, moved up or down behind a mask that
 * is one digit high. DrawStrip renders the strip once, and UpdateSprite then only sets or animates
 * the y of each image. The frame listener drives the rolls and is active only while they run.
 */
#include "Brastel/SceneInfra/Widgets/NumberSprite.h"

#include "Platform/Animation/Tween.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/RenderTexture.h"

namespace Brastel {
namespace {

constexpr double ROLL_SECONDS = 0.3;

/// Any other sign counts as 0.
int DigitOf(char sign) {
    return sign >= '0' && sign <= '9' ? sign - '0' : 0;
}

}   // namespace

NumberSprite::NumberSprite(std::vector<Ref<Texture>> digits, const std::string& value, Color color)
    : digits_(std::move(digits)), drawnColor_(color) {
    // The first digit sets the cell size for all, so the digits need to be equally large.
    if (!digits_.empty()) {
        digitWidth_ = digits_.front()->width();
        digitHeight_ = digits_.front()->height();
    }
    DrawStrip();
    UpdateSprite(value);
    // What was drawn may be lost while the app is away, or when the screen turns.
    returns_.Listen(Application::instance(), EventType::ACTIVATE);
    returns_.Listen(Application::instance().stage(), "resize");
}

void NumberSprite::DrawStrip() {
    const Ref<Container> source = Create<Container>();
    double width = 0;
    // The first cell stays empty: with digits 50 high, 0 lies at y 50 and 9 at y 500.
    double bottom = digitHeight_;
    for (const Ref<Texture>& digit : digits_) {
        source->AddImage(digit, {0, bottom})->SetColor(drawnColor_);
        width = std::max(width, digit->width());
        bottom += digit->height();
    }
    if (digits_.empty())
        return;
    const auto strip = Create<RenderTexture>(width, bottom);
    strip->DrawObject(*source);
    strip_ = strip;
}

void NumberSprite::UpdateSprite(const std::string& value, bool animate, bool rebuild) {
    if (rebuild)
        Rebuild();
    value_ = value;
    rolls_->Purge();
    for (int position = 0; position < int(value.size()); ++position) {
        DisplayObject& digit = DigitAt(position);
        // With digits 50 high, a 7 gives -50 * 8 = -400, which lifts the 7 from y 400 to the top,
        // into the mask.
        const double y = -digitHeight_ * (DigitOf(value[std::size_t(position)]) + 1);
        // All rolls start together and last equally long, so whichever ends may stop the frames.
        if (animate)
            rolls_->Animate(digit, ROLL_SECONDS).Y(y).OnComplete([this] { frames_.StopListening(); });
        else
            digit.SetY(y);
    }
    RemoveChildren(int(value.size()));
    // OwnSize reads value_, which has to be the new value by now.
    SetMask(Create<Quad>(OwnSize().width, OwnSize().height));
    if (animate)
        frames_.Listen(*this);
    else
        frames_.StopListening();
}

/// A new one is blank, and rolls in from there.
DisplayObject& NumberSprite::DigitAt(int position) {
    if (DisplayObject* const digit = ChildAt(position))
        return *digit;
    const Ref<Image> digit = AddImage(strip_, {digitWidth_ * position, 0});
    digit->SetColor(color_);
    return *digit;
}

void NumberSprite::Rebuild() {
    RemoveChildren();
    DrawStrip();
    // The images made from the old strip are gone, so every digit is set anew, without a roll.
    UpdateSprite(std::string(value_));
}

void NumberSprite::SetColor(Color color) {
    color_ = color;
    for (const Ref<DisplayObject>& digit : children())
        static_cast<Image&>(*digit).SetColor(color);
}

Rectangle NumberSprite::OwnSize() const {
    return {0, 0, digitWidth_ * double(value_.size()), digitHeight_};
}

}   // namespace Brastel
