/*
 * Keeps what is typed in one string, breaks it into lines itself and shows the last ones that fit,
 * with a blinking caret behind the final character. Edits end in SetText, which cuts the text to
 * the maximum length, lays it out through ShowText and then dispatches CHANGE. Focus is a single
 * pointer shared by all boxes, so at most one holds it at a time. Measuring goes through ruler_,
 * and each measurement overwrites the text it held before.
 */
#include "Platform/Widgets/TextInput.h"

#include "Platform/Display/Quad.h"
#include "Platform/Display/Stage.h"

#include <algorithm>
#include <cmath>

namespace Platform {

namespace {

constexpr double BLINK_SECONDS = 0.5;
constexpr double CARET_SHARE = 0.08;   // of the font size

TextInput* theFocused = nullptr;

bool isFirstByte(char byte) {   // of a UTF-8 character
    // The later bytes of a character have the form 10xxxxxx, so a byte of another form begins one.
    return (byte & 0xC0) != 0x80;
}

/// The text, cut behind so many characters.
std::string Shortened(std::string text, int characters) {
    // Only first bytes use up the count, so no character is split: with 2, "aéb" loses just the
    // "b" although "é" takes two bytes. With 0 nothing is left.
    for (std::size_t i = 0; i < text.size(); i++)
        if (isFirstByte(text[i]) && characters-- == 0)
            return text.substr(0, i);
    return text;
}

/// How wide it is with the blanks at its end, which cover nothing.
double WidthOf(TextField& ruler, const std::string& text) {
    const auto covered = [&](const std::string& written) {
        ruler.SetText(written);
        return ruler.textBounds().width;
    };
    // The bar behind the text brings blanks at the end into the bounds; its own width is then
    // taken off again.
    return covered(text + "|") - covered("|");
}

}   // namespace

TextInput::TextInput(double width, double height, double fontSize, Color color)
    : boxWidth_(width),
      boxHeight_(height),
      touchArea_(Create<Quad>(width, height)),
      field_(Create<TextField>(width, height, "", fontSize, color)),
      ruler_(Create<TextField>(width, height, "", fontSize, color)),
      caret_(Create<Quad>(std::max(2.0, fontSize * CARET_SHARE), fontSize, color)),
      touches_([this](TouchEvent& event) { FollowTouches(event); }),
      frames_([this](FrameEvent& event) {
          caretSeconds_ += event.seconds;
          // Shown during the first half of each full second since caretSeconds_ was last set to 0.
          caret_->SetVisible(hasFocus() && std::fmod(caretSeconds_, 2 * BLINK_SECONDS) < BLINK_SECONDS);
      }),
      removal_([this](Event&) { SetFocus(false); }) {
    AddChild(touchArea_).SetAlpha(0);
    AddChild(field_);
    AddChild(caret_);
    for (TextField* field : {field_.get(), ruler_.get()}) {
        field->SetAlign(Align::LEFT, VerticalAlign::TOP);
        field->SetWrapping(false);   // the lines are ours, so that the caret knows where they end
    }
    ruler_->SetAutoSize(true);
    caret_->SetVisible(false);
    // Measures with ruler_, so alignment, wrapping and automatic size have to be set before this.
    ShowText();
    touches_.Listen(*this);
    removal_.Listen(*this, EventType::REMOVED_FROM_STAGE);
}

TextInput::~TextInput() {
    // The pointer does not own the box, so it must not outlive it.
    if (hasFocus())
        theFocused = nullptr;
}

void TextInput::SetWidth(double width) {
    boxWidth_ = width;
    touchArea_->SetWidth(width);
    field_->SetWidth(width);
    ShowText();
}

void TextInput::SetHeight(double height) {
    boxHeight_ = height;
    touchArea_->SetHeight(height);
    field_->SetHeight(height);
    ShowText();
}

TextInput* TextInput::focused() {
    return theFocused;
}

bool TextInput::hasFocus() const {
    return theFocused == this;
}

void TextInput::SetFocus(bool hasFocus) {
    if (hasFocus == this->hasFocus())
        return;
    // The former holder lets go first: its call clears theFocused and puts its listeners back
    // before this box takes over.
    if (hasFocus && theFocused)
        theFocused->SetFocus(false);
    theFocused = hasFocus ? this : nullptr;
    caretSeconds_ = 0;
    caret_->SetVisible(hasFocus);
    if (hasFocus) {
        frames_.Listen(*this);
        if (stage())
            touches_.Listen(*stage());   // a tap elsewhere gives the keyboard back
    } else {
        frames_.StopListening();
        touches_.StopListening();
        touches_.Listen(*this);
    }
}

void TextInput::FollowTouches(TouchEvent& event) {
    const auto& touches = event.touches();
    const bool isTapped = event.TouchOn(*this, TouchPhase::BEGAN);
    const bool isElsewhere = std::any_of(touches.begin(), touches.end(),
                                         [](const Touch& touch) { return touch.phase == TouchPhase::BEGAN; });
    // A tap on this box also counts as a touch that began somewhere, so this case has to come
    // first.
    if (isTapped)
        SetFocus(true);
    else if (isElsewhere)
        SetFocus(false);
}

void TextInput::SetMaximumLength(int characters) {
    maximumLength_ = std::max(characters, 0);
    // Cuts text that is already too long; CHANGE follows only if something was cut.
    SetText(text_);
}

void TextInput::InsertText(const std::string& typed) {
    SetText(text_ + typed);
}

void TextInput::DeleteBackwards() {
    std::string text = text_;
    // Takes the later bytes of the last character first, then its first byte below, so "é" goes in
    // one step.
    while (!text.empty() && !isFirstByte(text.back()))
        text.pop_back();
    if (!text.empty())
        text.pop_back();
    SetText(std::move(text));
}

void TextInput::SetText(std::string text) {
    text = Shortened(std::move(text), maximumLength_);
    // Typing into a full box ends here, since the surplus has just been cut off, and so does
    // deleting from an empty one.
    if (text == text_)
        return;
    text_ = std::move(text);
    ShowText();
    Dispatch(EventType::CHANGE);
}

void TextInput::ShowText() {
    std::vector<std::string> lines = BreakIntoLines();
    // The height of a line is the difference between two lines and one, so whatever the bounds add
    // only once drops out.
    ruler_->SetText("|");
    const double oneLine = ruler_->textBounds().height;
    ruler_->SetText("|\n|");
    const double lineHeight = std::max(ruler_->textBounds().height - oneLine, 1.0);
    // Whole lines only: a box of 100 with lines of 24 shows 4. At least one stays, however low the
    // box is.
    const int visibleLines = std::max(int(boxHeight_ / lineHeight), 1);
    if (int(lines.size()) > visibleLines)
        lines.erase(lines.begin(), lines.end() - visibleLines);

    std::string shown;
    for (const std::string& line : lines)
        shown += (&line == &lines.front() ? "" : "\n") + line;
    field_->SetText(shown);
    // Centres the caret on the last line: with 3 lines of 24 the middle is at 60, so a caret of 20
    // starts at 50.
    caret_->SetPosition(
        {WidthOf(*ruler_, lines.back()), lineHeight * (double(lines.size()) - 0.5) - caret_->height() / 2});
    caretSeconds_ = 0;
}

/// At the ends of words; a word that is longer than the box is broken where the box ends.
std::vector<std::string> TextInput::BreakIntoLines() const {
    // Starts with one empty line and never removes any, so callers may rely on back() even without
    // text.
    std::vector<std::string> lines{""};
    std::size_t wordStart = 0;   // within the last line
    for (std::size_t i = 0; i < text_.size();) {
        std::size_t next = i + 1;
        while (next < text_.size() && !isFirstByte(text_[next]))
            next++;
        const std::string character = text_.substr(i, next - i);
        i = next;
        if (character == "\n") {
            lines.emplace_back();
            wordStart = 0;
            continue;
        }
        std::string& line = lines.back();
        line += character;
        if (character == " ") {
            // A blank does not cause a break itself; it may hang over the edge and marks where the
            // next word starts.
            wordStart = line.size();
        } else if (WidthOf(*ruler_, line) > boxWidth_ && line.size() > character.size()) {
            // Without a blank in the line only the newest character moves down. One that is alone
            // in its line stays, even if it is wider than the box.
            const std::size_t cut = wordStart > 0 ? wordStart : line.size() - character.size();
            // Taken out before push_back, which may move the lines in memory and leave the
            // reference `line` dangling.
            std::string rest = line.substr(cut);
            line.erase(cut);
            lines.push_back(std::move(rest));
            wordStart = 0;
        }
    }
    return lines;
}

}   // namespace Platform
