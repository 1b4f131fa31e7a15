#pragma once

#include "Brastel/Animation/Games/Jumper/Views/JumperGameInfo.h"
#include "Platform/Display/Quad.h"

#include <array>

namespace Brastel::Jumping {

/// How far a level has been climbed: a bar that fills from below, with a small jumper on the line.
class ProgressBar : public Container {
public:
    ProgressBar(const JumperGameInfo& info, double width);
    void Progress(int level);   // one stand
    void Reset() { MoveCoverTo(0); }
    double barHeight() const { return cover_->height(); }

private:
    void MoveCoverTo(double y);

    Ref<Quad> cover_;   // hides what is not filled yet
    Ref<Image> marker_;
};

/// The number of the level, in two digits or as many as it takes.
class LevelView : public Container {
public:
    LevelView(const JumperGameInfo& info, int level);
    void Advance();   // and shows it large, in the middle of the screen
    int GetCurrentLevel() const { return level_; }

private:
    void ShowDigits();
    void GoHome();

    const JumperGameInfo& info_;
    Ref<Image> title_;
    int level_;
};

/// Digits that count up to the score, a point a step.
class JumpyScore : public Container {
public:
    static constexpr int DIGITS_NUM = 5;

    explicit JumpyScore(const JumperGameInfo& info);
    void Increase(int points) { score_ += points; }
    int GetCurrentScore() const { return score_; }

private:
    void CountUp();

    const JumperGameInfo& info_;
    std::array<Ref<Image>, DIGITS_NUM> digits_;   // the units first
    int score_ = 0;
    int displayedScore_ = 0;
    Listener<FrameEvent> steps_{[this](FrameEvent&) { CountUp(); }};
};

/// A caption with a number under it.
class SelectGameStats : public Container {
public:
    SelectGameStats(const JumperGameInfo& info, int value, const std::string& caption);
};

}   // namespace Brastel::Jumping
