// A test program that somebody ends half-way, with a status of 0, has not passed.

#include <gtest/gtest.h>
#include <unistd.h>

#include <cstdlib>

namespace {

class Run : public testing::Environment {
public:
    void SetUp() override {
        isRunning_ = true;
        std::atexit([] {
            if (isRunning_)
                _exit(1);
        });
    }
    void TearDown() override { isRunning_ = false; }

private:
    static inline bool isRunning_ = false;
};

[[maybe_unused]] const testing::Environment* const run = testing::AddGlobalTestEnvironment(new Run);

}   // namespace
