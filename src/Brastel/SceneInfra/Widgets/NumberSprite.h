#pragma once

#include "Brastel/Names.h"
#include "Platform/Animation/Animator.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"
#include "Platform/Display/Quad.h"

#include <string>
#include <vector>

namespace Brastel {

/// A number drawn with the app's own digits, 0 to 9, that rolls to a new value like an odometer.
///
///     score_ = Create<NumberSprite>(atlas.FindAll("num_"), "120");
///     score_->UpdateSprite("135", true);
///
/// Whatever its scale, `width` and `height` say how large it is unscaled.
class NumberSprite : public Container {
public:
    explicit NumberSprite(std::vector<Ref<Texture>> digits, const std::string& value = "", Color color = WHITE);

    /// `rebuild` draws the digits afresh before anything else.
    void UpdateSprite(const std::string& value, bool animate = false, bool rebuild = false);
    const std::string& value() const { return value_; }
    void SetColor(Color color);   // on top of the one it was made with

    double width() const override { return OwnSize().width; }
    double height() const override { return OwnSize().height; }
    Rectangle BoundsThrough(const Matrix& matrix) const override { return matrix.Apply(OwnSize()); }
    std::string ClassName() const override { return "NumberSprite"; }

private:
    Rectangle OwnSize() const;
    void Rebuild();
    void DrawStrip();
    DisplayObject& DigitAt(int position);

    std::vector<Ref<Texture>> digits_;
    Color drawnColor_;
    Color color_ = WHITE;
    double digitWidth_ = 0;
    double digitHeight_ = 0;
    Ref<Texture> strip_;   // blank on top, then all ten digits
    std::string value_;
    Ref<Animator> rolls_ = Create<Animator>();
    Listener<FrameEvent> frames_{[this](FrameEvent& frame) { rolls_->AdvanceTime(frame.seconds); }};
    Listener<> returns_{[this](Event&) { Rebuild(); }};
};

}   // namespace Brastel
