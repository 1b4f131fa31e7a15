#pragma once

#include "tests/Games/GameFixture.h"

namespace Brastel {

/// A game's fixture on a stage that is wider than high, with a design of 1280 × 768 and a scale of 1.5.
///
///     using WideLadybirdsTest = OnAWideStage<LadybirdsTest>;
template <class Fixture>
class OnAWideStage : public Fixture {
protected:
    OnAWideStage() {
        this->stage().Resize(1920, 1152);
        this->data.Set("width", 1280).Set("height", 768);
        this->ads = this->StartContextWithVideo();
    }

    /// All of it is on the stage, and a finger on its middle gets it and nothing else.
    void ExpectInReach(const std::string& name) {
        DisplayObject* const object = this->Find(name);
        ASSERT_TRUE(object) << name;
        const Rectangle bounds = object->StageBounds();
        const Rectangle all{0, 0, this->stage().width(), this->stage().height()};
        EXPECT_NEAR(bounds.Intersection(all).area(), bounds.area(), 1) << name;
        EXPECT_EQ(this->stage().HitTest(bounds.center()), object) << name;
    }
};

}   // namespace Brastel
