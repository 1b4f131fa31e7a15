/*
 * Checks that the exit question appears once however often it is asked for, gets at most one
 * answer, and keeps the back key off just while it is open. Ask shows the dialog with two
 * callbacks that lead to Hear, which notes the answer and the state of the key at that moment.
 * Each case then ends the dialog in another way and compares the answers and the reports.
 */
#include "../GameInterface/SmallGame.h"
#include "../SceneInfra/PopupFixture.h"
#include "Brastel/Controls/ExitDialog.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Platform/Services/StandIns.h"

#include <gmock/gmock.h>

namespace Brastel {
namespace {

using testing::ElementsAre;

class ExitDialogTest : public PopupFixture {
protected:
    ExitDialogTest() { WriteAtlas("assets/global/exit", {"board", "ok", "cancel"}); }

    void Ask() {
        ExitDialog::Show([&] { Hear("leaves"); }, [&] { Hear("stays"); });
        RunUntilIdle();
    }
    void Hear(const std::string& answer) {
        // The suffix would spoil the comparison if the callback ran before the back key was
        // switched on again.
        heard.push_back(answer + (game.HWClickEnabled() ? "" : " without a back key"));
        // Asking again from within an answer must open nothing: no second show is reported, and
        // the dialog is not active afterwards.
        ExitDialog::Show([&] { Hear("asked again"); });
    }
    std::vector<std::string> Reports() const { return ReportedTexts("exit_dialog", "id"); }

    // Declared before the game and the utils, since both are built from it and members are
    // initialised in order of declaration.
    const XmlElement data = XmlElement::Parse(R"(<game><game_utils><exit_dialog spritesheet_path="exit" mode="relative">
            <object name="board" x="100" y="300" width="500" height="400"/>
            <object name="ok" x="100" y="800" width="100" height="100"/>
            <object name="cancel" x="300" y="800" width="100" height="100"/>
        </exit_dialog></game_utils></game>)");
    SmallGame game{data, gameInfo()};
    GameUtils utils{data.Child("game_utils"), gameInfo(), game};
    std::vector<std::string> heard;
};

TEST_F(ExitDialogTest, AsksOnceAndKeepsTheBackKeyOffMeanwhile) {
    const struct {
        const char* what;
        std::function<void()> answer;
        std::vector<std::string> heard;
        std::vector<std::string> reports;
    } CASES[] = {
        {"ok",
         [&] { PopupFixture::Tap(stage().ChildByName("ok")->StageBounds().center()); },
         {"leaves"},
         {"show", "ok"}},
        {"cancel",
         [&] { PopupFixture::Tap(stage().ChildByName("cancel")->StageBounds().center()); },
         {"stays"},
         {"show", "cancel"}},
        {"beside it", [&] { PopupFixture::Tap(OUTSIDE); }, {"stays"}, {"show"}},
        {"the scene goes", [&] { stage().RemoveChildren(); }, {}, {"show"}},
    };
    for (const auto& [what, answer, answers, reports] : CASES) {
        SCOPED_TRACE(what);
        heard.clear();
        const std::size_t before = Reports().size();
        Ask();
        Ask();
        EXPECT_FALSE(game.HWClickEnabled());
        answer();
        EXPECT_EQ(heard, answers);
        EXPECT_TRUE(game.HWClickEnabled());
        EXPECT_FALSE(ExitDialog::IsActive());
        const std::vector<std::string> all = Reports();
        // Reports pile up over the cases, so those made before this one are cut off.
        EXPECT_EQ(std::vector(all.begin() + long(before), all.end()), reports);
    }
}

}   // namespace
}   // namespace Brastel
