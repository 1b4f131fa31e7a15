#pragma once

#include "Brastel/SceneInfra/Dialogs/Dialog.h"

#include <string>

namespace Brastel {

/// A sum that only a grown-up can do, with a grid of answers to choose from.
///
///     <popup spritesheet_path="spritesheets/parents_question" …>
///         <object name="operand_1" … /> <object name="operand_2" … /> <object name="exit" … />
///         <answers_area x="120" y="560" width="528" height="340" cols_count="3" rows_count="2" answer_bg="answer"/>
///     </popup>
///
///     popup->Show(callbacks_.Bind([this] { OpenShop(); }));
///
/// Three taps are allowed; after the third wrong one it closes.
class ParentControlPopup {
public:
    static constexpr int INCORRECT_ATTEMPTS = 3;

    explicit ParentControlPopup(const XmlElement& xml);

    /// `onClose` comes when it is closed without the right answer. Of the two, exactly one is called.
    void Show(Callback onCorrect, Callback onClose = nullptr);

private:
    void Ask();
    void AnswerTapped(DisplayObject& answer);
    void End();

    int answersCount_;
    std::string answerBackground_;
    std::string correctAnswer_;   // the name of its button
    int tapsCount_ = 0;
    Callback onCorrect_;
    Callback onClose_;
    Dialog dialog_;
    CallbackScope callbacks_;
};

}   // namespace Brastel
