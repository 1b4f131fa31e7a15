#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// How a cake game ends: a garland unrolls, fireworks fall, the song plays, and balloons rise until ten are popped.
///
/// The atlas holds "happy_birthday_colors", two "happy_birthday_banner…", the fireworks "sw_…" and balloons "bal_…".
class BirthdayParty {
public:
    static constexpr std::uint32_t BALLOONS_TO_POP = 10;

    struct Files {
        Files(GameAssets& assets, GameAtlas& pictures, const std::string& soundsFolder);
        GameAtlas& atlas;
        SoundId song;
        SoundId pop;
    };
    /// What differs from game to game.
    struct Choices {
        bool isSongEndless = false;   // it then takes the place of the app's music
        std::function<void(Point balloonTop)> onPop = nullptr;
        Callback onLastPop = nullptr;
        Callback onEnd;   // after the praise for that one
    };
    BirthdayParty(Visit& visit, const Files& files, Choices choices);

    void StartParty(DisplayObject& finishButton, DisplayObject& backButton);
    bool hasStarted() const { return hasStarted_; }
    void Stop();   // gives the app its music back

private:
    Ref<Image> HangBanner();
    void UnrollColorLine();
    void StartFirework(Image& banner);
    void Sing();
    void ShowBallons();
    void AddBalloon();
    void Pop(DisplayObject& balloon);

    Visit& visit_;
    const Files& files_;
    Choices choices_;
    bool hasStarted_ = false;
    std::uint32_t poppedCount_ = 0;
    double silencedVolume_ = 0;   // of the app's music; 0 while it is not
};

}   // namespace Brastel
