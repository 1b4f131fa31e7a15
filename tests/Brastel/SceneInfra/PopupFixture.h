/*
 * Lays out one small popup for dialog tests and taps it by coordinates or by object name. Gift()
 * yields the layout as XML, and a test can pass further attributes for its root element. A tap by
 * name aims at the centre of the object's stage bounds, so the popup has to be placed before it.
 */
#pragma once

#include "../Fixture.h"
#include "Brastel/SceneInfra/Dialogs/Dialog.h"

namespace Brastel {

/// A popup with a board, a number on it and a button below; everything else on the screen is outside.
class PopupFixture : public AppFixture {
protected:
    static constexpr double SCALE = STAGE_WIDTH / 768;
    static constexpr Point OUTSIDE{20, 20};

    PopupFixture() {
        WriteAtlas("assets/global/gift", {"board", "num_0", "num_1", "num_2", "big_0", "big_1", "ok", "more"});
    }

    static XmlElement Gift(const std::string& attributes = "") {
        return XmlElement::Parse(R"(<gift spritesheet_path="gift" mode="relative" )" + attributes + R"(>
                <object name="board" x="100" y="300" width="500" height="400"/>
                <object name="coins" x="200" y="400" width="200" height="100"/>
                <object name="ok" x="300" y="800" width="100" height="100"/>
            </gift>)");
    }

    void Tap(Point place) {
        application().TouchBegan(1, place);
        application().TouchEnded(1, place);
        Run(1.0 / 60);
    }
    void Tap(const Dialog& popup, const std::string& name) {
        const Ref<DisplayObject> object = popup.DialogPositioner().GetObjectAtPosition(name);
        // A missing name ends only this helper, before the empty reference is used; the calling
        // test runs on.
        ASSERT_TRUE(object) << name;
        Tap(object->StageBounds().center());
    }
};

}   // namespace Brastel
