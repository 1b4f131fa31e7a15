/*
 * Shows a pop-up that asks for the sum of two numbers and counts how it reports back: one callback
 * for the right answer, one for closing. The tests do not know the numbers beforehand but read
 * them from the stage by child name and tap accordingly. One pop-up object serves all cases in
 * turn, so a round relies on the one before having left the stage empty.
 */
#include "../SceneInfra/PopupFixture.h"
#include "Brastel/Popups/ParentControlPopup.h"
#include "Brastel/SceneInfra/Widgets/NumberSprite.h"

namespace Brastel {
namespace {

class ParentControlPopupTest : public PopupFixture {
protected:
    ParentControlPopupTest() {
        std::vector<std::string> pictures = {"answer", "exit"};
        for (int digit = 0; digit < 10; ++digit)
            pictures.push_back("num_" + std::to_string(digit));
        WriteAtlas("assets/global/question", pictures);
    }
    int NumberAt(const std::string& name) {
        return int(ReadNumber(dynamic_cast<NumberSprite&>(*stage().ChildByName(name)).value()));
    }
    // Taps the first option whose being right matches the wish: with operands 3 and 4 and the
    // options 5, 7 and 9 first, the right answer is option 2 and a wrong one option 1. The return
    // leaves the method, so FAIL is reached only when no option fits.
    void Answer(bool isRight) {
        const int sum = NumberAt("operand_1") + NumberAt("operand_2");
        for (int answer = 1; answer <= 6; ++answer)
            if (const std::string number = std::to_string(answer); (NumberAt("option_" + number) == sum) == isRight)
                return PopupFixture::Tap(stage().ChildByName("bg_" + number)->StageBounds().center());
        FAIL() << "No such answer";
    }
};

TEST_F(ParentControlPopupTest, ItOpensWithTheRightAnswerAndInThreeTaps) {
    const struct {
        const char* what;
        std::string taps;   // r: the right answer, w: a wrong one, x: the exit, s: the scene is left
        int correct, closed;
    } CASES[] = {
        {"known at once", "r", 1, 0},
        {"known at last", "wwr", 1, 0},
        {"guessed", "www", 0, 1},
        {"given up", "wwx", 0, 1},
        {"left for another scene", "s", 0, 1},
        {"left while it closes", "rs", 0, 1},
        {"tapped on after it", "rrw", 1, 0},
    };
    ParentControlPopup popup(XmlElement::Parse(R"(<popup spritesheet_path="question" align_pivots="true">
        <object name="operand_1" x="200" y="200" width="100" height="80"/>
        <object name="operand_2" x="500" y="200" width="100" height="80"/>
        <object name="exit" x="384" y="1000" width="100" height="100"/>
        <answers_area x="100" y="400" width="600" height="400" cols_count="3" rows_count="2" answer_bg="answer"/>
        </popup>)"));
    for (const auto& [what, taps, correct, closed] : CASES) {
        SCOPED_TRACE(what);
        int rightAnswers = 0;
        int closings = 0;
        popup.Show([&] { ++rightAnswers; }, [&] { ++closings; });
        // 3 columns and 2 rows make six options, so the last one has to be there before the taps
        // begin.
        RunUntil([this] { return stage().ChildByName("bg_6"); });
        Run(1);   // a second tap would not count
        EXPECT_LT(stage().ChildByName("bg_2")->x(), stage().ChildByName("bg_3")->x()) << "numbered down the columns";
        // In "rs" the right answer is tapped but not counted: leaving before its callback has come
        // makes it a closing.
        for (const char tap : taps) {
            if (tap == 's')
                stage().RemoveChildren();
            else if (tap == 'x')
                PopupFixture::Tap(stage().ChildByName("exit")->StageBounds().center());
            else
                Answer(tap == 'r');
        }
        Run(1.5);
        EXPECT_EQ(rightAnswers, correct);
        EXPECT_EQ(closings, closed);
        EXPECT_EQ(stage().childCount(), 0);
    }
}

TEST_F(ParentControlPopupTest, AGridThatNobodyCouldReadIsAFault) {
    // 11 makes 121 answers; 65536 squared is 2 to the 32nd, which 32 bits would wrap to 0; the
    // last value does not even fit into 64 bits.
    for (const char* count : {"0", "-2", "11", "65536", "2000000000", "99999999999999999999"}) {
        XmlElement xml = XmlElement::Parse(R"(<popup spritesheet_path="question"><answers_area/></popup>)");
        xml.Child("answers_area").Set("cols_count", count).Set("rows_count", count);
        EXPECT_THROW(ParentControlPopup{xml}, std::invalid_argument) << count;
    }
}

}   // namespace
}   // namespace Brastel
