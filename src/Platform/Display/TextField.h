#pragma once

#include "Platform/Core/Color.h"
#include "Platform/Display/DisplayObject.h"
#include "Platform/Display/Texture.h"

#include <memory>
#include <string>

namespace Platform {

enum class Align { LEFT, CENTER, RIGHT };
enum class VerticalAlign { TOP, CENTER, BOTTOM };

/// Written text. Nearly all words of the app are pictures; this is for prices, messages and the debug view.
///
/// `width` and `height` are the box the text is laid out in. There is one typeface, whatever family is asked for.
/// Should its file be missing, that is reported once, and texts take their room but show nothing.
class TextField : public DisplayObject {
public:
    /// A TrueType or OpenType file for all texts made from now on; else it is the one that comes with the app's
    /// content.
    static void SetTypeface(const std::string& file);
    /// False for letters that the typeface has not, such as those of China: they would be boxes.
    static bool CanWrite(const std::string& text);

    TextField(double width, double height, std::string text, double size, Color color = BLACK);

    const std::string& text() const { return text_; }
    void SetText(std::string text);
    double fontSize() const { return fontSize_; }
    void SetAlign(Align horizontal, VerticalAlign vertical);
    void SetWrapping(bool isWrapping);      // at word boundaries, on by default
    void SetAutoScale(bool shrinksToFit);   // a smaller size when the text is larger than its box
    void SetAutoSize(bool fitsToText);      // the box becomes as large as the text
    Rectangle textBounds() const;           // what is really covered

    double width() const override;
    double height() const override;
    void SetWidth(double width) override;   // the box, not the scale
    void SetHeight(double height) override;
    Rectangle BoundsThrough(const Matrix& matrix) const override;
    void Draw(Painter& painter) override;

private:
    struct Layout;
    const Layout& layout() const;
    void LayOutAgain();
    void DrawLetters();

    std::string text_;
    double fontSize_;
    Color color_;
    double boxWidth_;
    double boxHeight_;
    Align align_ = Align::CENTER;
    VerticalAlign verticalAlign_ = VerticalAlign::CENTER;
    bool isWrapping_ = true;
    bool shrinksToFit_ = false;
    bool fitsToText_ = false;
    mutable std::shared_ptr<Layout> layout_;   // made anew after each change, when it is needed
};

}   // namespace Platform
