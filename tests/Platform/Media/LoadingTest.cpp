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
    for (const std::string& file : {folder.PathOf("sun.png"), folder.PathOf(""), folder.PathOf("broken.png")}) {
        int answers = 0;
        LoadPicture(file, [&](Ref<Bitmap> picture, const std::string& reason) {
            ++answers;
            EXPECT_FALSE(picture);
            EXPECT_THAT(reason, testing::StartsWith(file));
        });
        EXPECT_EQ(answers, 0);
        FinishAll();
        EXPECT_EQ(answers, 1) << file;
    }
}

TEST(PngEncoder, TellsHowFarItIsAndThenHandsOverTheFile) {
    const Ref<Bitmap> picture = Create<Bitmap>(40, 1300, 0xFF336699);
    PngEncoder encoder;
    std::vector<double> progress;
    Bytes file;
    encoder.Start(
        *picture, [&](Bytes bytes) { file = std::move(bytes); }, [&](double share) { progress.push_back(share); });
    picture->Fill(0);   // the child paints on
    EXPECT_TRUE(encoder.isRunning());
    FinishAll();
    EXPECT_FALSE(encoder.isRunning());
    EXPECT_EQ(DecodePicture(file)->Pixel(39, 1299), 0xFF336699);
    EXPECT_GT(progress.size(), 1u);
    EXPECT_TRUE(std::ranges::is_sorted(progress));
    EXPECT_EQ(progress.back(), 1);
}

TEST(PngEncoder, IsSilentOnceNobodyWaits) {
    const Ref<Bitmap> picture = Create<Bitmap>(40, 1300);
    bool isHeard = false;
    const auto listen = [&](auto&&) { isHeard = true; };
    PngEncoder cancelled;
    cancelled.Start(*picture, listen, listen);
    cancelled.Cancel();
    std::make_unique<PngEncoder>()->Start(*picture, listen, listen);
    FinishAll();
    EXPECT_FALSE(isHeard);

    PngEncoder cancelledOnTheWay;
    cancelledOnTheWay.Start(*picture, listen, [&](double) { cancelledOnTheWay.Cancel(); });
    FinishAll();
    EXPECT_FALSE(isHeard);
}

}   // namespace
}   // namespace Platform
