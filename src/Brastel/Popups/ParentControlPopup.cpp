/*
 * Builds a grid of answer places into the popup's description and runs one round of the sum each
 * time it is shown. Show starts the dialog, and when its pictures are there Ask draws the numbers
 * and hands buttons and handlers to the dialog. AnswerTapped judges each tap and decides when to
 * close. Both ways the dialog can end lead to End, which calls whatever onClose_ holds by then.
 */
#include "Brastel/Popups/ParentControlPopup.h"

#include "Brastel/Assets/AssetsPositionerInfo.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Device/Application.h"

#include <stdexcept>

namespace Brastel {
namespace {

constexpr Color RIGHT = 0x00FF00;
constexpr Color WRONG = 0xFF0000;
constexpr double PRAISE_SECONDS = 1;

std::string ButtonName(int answer) {
    return "bg_" + std::to_string(answer);
}
std::string NumberName(int answer) {
    return "option_" + std::to_string(answer);
}

/// Of the columns or the rows of answers.
int CountOf(const XmlElement& xml, const char* attribute) {
    constexpr int MOST = 10;   // nobody could read more
    const int count = xml.Child("answers_area").Integer(attribute);
    if (count < 1 || count > MOST)
        throw std::invalid_argument("No answers to choose from, or too many, in " + xml.Path());
    return count;
}

/// The popup with a place for every answer, numbered down the first column, then down the next.
XmlElement WithAnswers(const XmlElement& xml) {
    constexpr double BUTTON_SHARE = 0.7;   // of a cell
    constexpr double NUMBER_SHARE = 0.5;

    XmlElement popup = xml.Copy();
    // The area belongs to the copy, and so do the places added below; the answers are spread
    // evenly over it.
    const XmlElement area = popup.Child("answers_area");
    AssetDimensions place;
    place.InitFromXml(area, 1, 1, GameInfo::gloablGameInfo().stage());
    const int columns = CountOf(xml, "cols_count");
    const int rows = CountOf(xml, "rows_count");
    const double width = place.width / columns;
    const double height = place.height / rows;
    for (int column = 0; column < columns; ++column)
        for (int row = 0; row < rows; ++row) {
            const auto append = [&](const std::string& name, double share) {
                // Each place is given by its centre. An area 528 wide with 3 columns has cells of
                // 176, so the centres lie 88, 264 and 440 from its x, and a button is 0.7 * 176 =
                // 123.2 wide.
                AddPlace(
                    popup, name,
                    {place.x + (column + 0.5) * width, place.y + (row + 0.5) * height, share * width, share * height});
            };
            // With 2 rows, column 1 and row 0 give 1 * 2 + 0 + 1 = 3, as the first column has used
            // up 1 and 2.
            const int answer = column * rows + row + 1;
            append(ButtonName(answer), BUTTON_SHARE);
            append(NumberName(answer), NUMBER_SHARE);
        }
    return popup;
}

}   // namespace

// The product is also the highest number that WithAnswers gives out, so the loop in Ask meets each
// place once.
ParentControlPopup::ParentControlPopup(const XmlElement& xml)
    : answersCount_(CountOf(xml, "cols_count") * CountOf(xml, "rows_count")),
      answerBackground_(xml.Child("answers_area").Text("answer_bg")),
      dialog_(WithAnswers(xml), {.closesOnOutsideTap = false}) {}

void ParentControlPopup::Show(Callback onCorrect, Callback onClose) {
    // A popup that is already open keeps its own callbacks; the second caller hears at once that
    // his was closed.
    if (dialog_.IsActive())
        return CallOnce(onClose);
    onCorrect_ = std::move(onCorrect);
    onClose_ = std::move(onClose);
    tapsCount_ = 0;

    dialog_.ShowDialog({.onClose = [this] { End(); },
                        .onSweptOff = [this] { End(); },
                        .onPictures = [this] { Ask(); },
                        .animatesPositions = true});
}

void ParentControlPopup::Ask() {
    // The sum is at least 20 and at most 98, so it has two digits like the wrong answers and does
    // not stand out.
    const std::int32_t first = Utils::RandomRange(10, 49);
    const std::int32_t second = Utils::RandomRange(10, 49);
    const std::int32_t sum = first + second;
    const int correct = Utils::RandomRange(1, answersCount_);
    correctAnswer_ = ButtonName(correct);

    Dialog::Handlers handlers{{"exit", [this] {
                                   GameInfo::gloablGameInfo().soundMngr().PlayClickSound();
                                   dialog_.CloseDialog();
                               }}};
    Dialog::Objects buttons;
    Dialog::Numbers numbers{{"operand_1", first}, {"operand_2", second}};
    // It starts with the sum and takes in every number shown, so that no wrong answer equals the
    // sum or another button.
    std::vector<std::int32_t> taken{sum};
    for (int answer = 1; answer <= answersCount_; ++answer) {
        buttons[ButtonName(answer)] = dialog_.CreateImage(answerBackground_);
        handlers[ButtonName(answer)] = [this](DisplayObject& button) { AnswerTapped(button); };
        const std::int32_t number = answer == correct ? sum : Utils::RandomRangeUnique(10, 99, taken);
        numbers[NumberName(answer)] = number;
        taken.push_back(number);
    }
    dialog_.Init(std::move(handlers), std::move(buttons), std::move(numbers));
}

void ParentControlPopup::AnswerTapped(DisplayObject& answer) {
    GameInfo::gloablGameInfo().soundMngr().PlayClickSound();
    const bool isCorrect = answer.name() == correctAnswer_;
    dynamic_cast<Image&>(answer).SetColor(isCorrect ? RIGHT : WRONG);
    ++tapsCount_;
    if (isCorrect) {
        // No more taps are taken while the praise lasts, or a second one could still change the
        // outcome.
        dialog_.StopEventsTracking();
        const Callback finish = callbacks_.Bind([this] {
            // End knows only onClose_, so the right answer replaces it; the caller's own onClose
            // is dropped and only one of the two is called.
            onClose_ = std::move(onCorrect_);   // this is how it ends now
            dialog_.CloseDialog();
        });
        CentralAnimator().DelayCall(finish, PRAISE_SECONDS);
    } else if (tapsCount_ == INCORRECT_ATTEMPTS) {
        // Two wrong taps leave the popup open. At the third, onClose_ is still the caller's own,
        // and End calls it.
        dialog_.CloseDialog();
    }
}

void ParentControlPopup::End() {
    // Cleared before the call, so that a callback which shows the popup again does not lose its
    // new onCorrect.
    onCorrect_ = nullptr;
    CallOnce(onClose_);
}

}   // namespace Brastel
