#pragma once

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <string>
#include <vector>

/// How long the steps of a run took.
class StepTimes {
public:
    template <class F>
    auto Measure(F&& work) {
        const auto start = std::chrono::steady_clock::now();
        struct End {
            StepTimes& times;
            std::chrono::steady_clock::time_point start;
            ~End() {
                const std::chrono::duration<double, std::milli> took = std::chrono::steady_clock::now() - start;
                times.milliseconds_.push_back(took.count());
            }
        } end{*this, start};
        return work();
    }

    void Print(const std::string& what) {
        if (milliseconds_.empty())
            return;
        std::ranges::sort(milliseconds_);
        const std::size_t last = milliseconds_.size() - 1;
        std::printf("%s: median %.2f ms, 99 %% %.2f ms, longest %.2f ms (%zu steps)\n", what.c_str(),
                    milliseconds_[last / 2], milliseconds_[last * 99 / 100], milliseconds_[last], last + 1);
    }

private:
    std::vector<double> milliseconds_;
};
