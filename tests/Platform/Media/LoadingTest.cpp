/*
 * Checks that background work comes back on the caller's side only through DeliverFinished, in a
 * fixed order if asked for, and that a picture that cannot be loaded yields exactly one answer.
 * Workers is one shared instance, so a test that changes its settings has to set them back.
 */
#include "Platform/Media/Loading.h"

#include "tests/Platform/TemporaryFolder.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

#include <chrono>
#include <thread>

namespace Platform {
namespace {

/// Lets steps pass until nothing is on its way any more.
void FinishAll() {
    while (Workers::instance().pendingCount() > 0) {
        Workers::instance().DeliverFinished();
        std::this_thread::yield();
    }
}

TEST(Workers, ARepeatableRunDeliversInTheSameStepAndOrder) {
    Workers& workers = Workers::instance();
    // With 3, a result arrives in the third delivery after its start. The job for 'a' sleeps for
    // 20 ms and still comes before 'b'; 'c' starts one delivery later and so arrives in the
    // fourth.
    workers.SetStepsToFinish(3);
    std::string delivered;
    workers.Run([] { return std::this_thread::sleep_for(std::chrono::milliseconds(20)), 'a'; },
                [&](char name) { delivered += name; });
    workers.Run([] { return 'b'; }, [&](char name) { delivered += name; });
    workers.DeliverFinished();
    workers.Run([] { return 'c'; }, [&](char name) { delivered += name; });
    workers.DeliverFinished();
    EXPECT_EQ(delivered, "");
    workers.DeliverFinished();
    EXPECT_EQ(delivered, "ab");
    workers.DeliverFinished();
    EXPECT_EQ(delivered, "abc");
    workers.SetStepsToFinish(0);
}

TEST(Loading, AFaultyFileIsOneAnswerWithItsNameInALaterStep) {
    const TemporaryFolder folder;
    folder.WriteText("broken.png", "no picture");
    // A file that does not exist, the folder itself, and a file that is no picture.
    for (const std::string& file : {folder.PathOf("sun.png"), folder.PathOf(""), folder.PathOf("broken.png")}) {
        int answers = 0;
        LoadPicture(file, [&](Ref<Bitmap> picture, const std::string& reason) {
            ++answers;
            EXPECT_FALSE(picture);
            EXPECT_THAT(reason, testing::StartsWith(file));
        });
        // The answer must not come from within LoadPicture, or callers would be called back before
        // they are ready.
        EXPECT_EQ(answers, 0);
        FinishAll();
        EXPECT_EQ(answers, 1) << file;
    }
}

}   // namespace
}   // namespace Platform
