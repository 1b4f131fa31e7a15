#pragma once

#include "Platform/Core/Random.h"
#include "tests/Games/GameFixture.h"

namespace Brastel {

/// For the games that end by themselves, perhaps with fireworks.
class ShortGameFixture : public GameFixture {
protected:
    static constexpr double FAR_AWAY = -5000;
    static constexpr double FEW_STEPS = 0.06;   // seconds
    static constexpr const char* FIREWORKS = R"(<firework_animation spriteshet_path="sparks">
        <fireworks_sound file="any.mp3" volume="1"/><firwork_prefixes prefix_1="a" prefix_2="b" prefix_3="c"/>
        </firework_animation>)";

    explicit ShortGameFixture(DeviceFacts facts = {}) : GameFixture(std::move(facts)) {
        SeedRandom(1);
        WriteSound("assets/global/any.mp3");
        WriteAtlas("assets/global/sparks", {"a", "b", "c"});
    }

    /// Elements for single sounds and for groups.
    static std::string Sounds(const std::vector<std::string>& single, const std::vector<std::string>& groups = {}) {
        std::string xml;
        for (const std::string& name : single)
            xml += "<" + name + " file='any.mp3' volume='1'/>";
        for (const std::string& name : groups)
            xml += "<" + name + "><sound file='any.mp3' volume='1'/></" + name + ">";
        return xml;
    }

    /// The screen's own children whose names begin so, the oldest first.
    std::vector<Ref<DisplayObject>> All(const std::string& prefix) const {
        std::vector<Ref<DisplayObject>> found = screen().children();
        std::erase_if(found, [&](const Ref<DisplayObject>& one) { return !one->name().starts_with(prefix); });
        return found;
    }

    /// The condition is asked once a step, and may play.
    double SecondsUntil(const std::function<bool()>& isReached) {
        int steps = 0;
        for (; steps < 60 * 60 && !isReached(); ++steps)
            application().Step();
        EXPECT_LT(steps, 60 * 60);
        return steps * Application::STEP_SECONDS;
    }
    double SecondsToTheEnd() {
        return SecondsUntil([this] { return hasEnded(); });
    }
    void PlayAgain() {
        RunUntilInMenu();
        RunUntil([this] { return !app->isSwitchPending(); });
        Enter();
    }
};

}   // namespace Brastel
