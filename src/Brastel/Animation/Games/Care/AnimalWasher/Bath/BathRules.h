#pragma once

#include <algorithm>
#include <cstdint>
#include <numeric>
#include <vector>

// How far the bath has come, from 0 to 100. All of it is counted in whole strokes, so that it always arrives.
namespace Brastel::PetCare {

/// 0 to 35: patches of foam grow under the soap.
class Soaping {
public:
    explicit Soaping(std::size_t patchCount = 0) : strokes_(patchCount) {}

    /// One movement of the soap, which lies on these patches. Beside it, those that are nearly full fill up by
    /// themselves, and towards the end all that have any foam.
    void Stroke(const std::vector<bool>& isUnderSoap) {
        for (std::size_t patch = 0; patch < strokes_.size(); ++patch) {
            int& strokes = strokes_[patch];
            if (isUnderSoap[patch])
                strokes = std::min(strokes + 1, FULL);
            else if ((progress() > 33 && strokes > 0) || (progress() < 30 && strokes > 0.9 * FULL))
                strokes = FULL;
        }
        if (isDone())
            std::ranges::fill(strokes_, FULL);
    }
    double Foam(std::size_t patch) const { return double(strokes_[patch]) / FULL; }
    double progress() const {
        const int strokes = std::accumulate(strokes_.begin(), strokes_.end(), 0);
        return strokes_.empty() ? 35 : 35.0 * strokes / double(FULL * strokes_.size());
    }
    bool isDone() const { return progress() >= 34; }

private:
    static constexpr int FULL = 20;
    std::vector<int> strokes_;
};

/// 35 to 70: the foam goes under the shower.
class Rinsing {
public:
    void Stroke() { showeringCount_ = std::max(showeringCount_ - 1, 0); }
    double foam() const { return double(showeringCount_) / STROKES; }
    double progress() const { return 70 - 35 * foam(); }
    bool isDone() const { return showeringCount_ == 0; }

private:
    static constexpr int STROKES = 150;
    int showeringCount_ = STROKES;
};

/// 70 to 100: the drops go one by one, first those that hang in the wool and then those that fall from it.
class Drying {
public:
    static constexpr std::size_t DROPS = 7;

    /// True when a drop goes with it. The counter runs on below 0, so the eleventh goes a little sooner.
    bool Stroke() {
        const bool takesDrop = !isDone() && --drayingCount_ % 20 == 0;
        gone_ += takesDrop;
        return takesDrop;
    }
    double progress() const { return 70 + 30.0 * double(gone_) / (2 * DROPS); }
    bool isDone() const { return gone_ == 2 * DROPS; }

private:
    std::uint32_t drayingCount_ = 200;
    std::size_t gone_ = 0;
};

}   // namespace Brastel::PetCare
