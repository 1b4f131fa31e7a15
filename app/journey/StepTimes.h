#pragma once

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <ctime>
#include <string>
#include <vector>

template <class F>
double MillisecondsOf(F&& work) {
    const auto start = std::chrono::steady_clock::now();
    work();
    return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count();
}

/// How long this thread has worked since the program began. Unlike the clock, it does not count a busy machine's queue.
inline double ThreadSeconds() {
    timespec time{};
    clock_gettime(CLOCK_THREAD_CPUTIME_ID, &time);
    return double(time.tv_sec) + double(time.tv_nsec) / 1e9;
}

/// How long the steps of a run took.
class StepTimes {
public:
    void Add(double milliseconds) { milliseconds_.push_back(milliseconds); }

    double Percentile(std::size_t percent) {
        std::ranges::sort(milliseconds_);
        return milliseconds_.empty() ? 0 : milliseconds_[(milliseconds_.size() - 1) * percent / 100];
    }
    void Print(const std::string& what) {
        if (!milliseconds_.empty())
            std::printf("%s: median %.2f ms, 99 %% %.2f ms, longest %.2f ms (%zu steps)\n", what.c_str(),
                        Percentile(50), Percentile(99), Percentile(100), milliseconds_.size());
    }

private:
    std::vector<double> milliseconds_;
};
