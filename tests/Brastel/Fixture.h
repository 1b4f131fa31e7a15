#pragma once

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Device/Application.h"
#include "Platform/Device/Window.h"
#include "tests/Platform/TemporaryFolder.h"

#include <gtest/gtest.h>

#include <functional>
#include <memory>
#include <string>
#include <vector>

namespace Brastel {

struct FakeVideo;

/// The app in small: folders of its own, a tall phone's stage, and the context that classes read.
///
///     class BoardTest : public AppFixture {};
///     TEST_F(BoardTest, …) {
///         WritePicture("assets/global/sun.png", 40, 20);
///         …
///         Run(0.5);                                     // app time, for tweens and timers
///         RunUntil([&] { return isLoaded; });           // for files
///     }
///
/// Its languages are "en", the common one, and "de".
class AppFixture : public testing::Test {
protected:
    static constexpr double STAGE_WIDTH = 1080;
    static constexpr double STAGE_HEIGHT = 2340;

    explicit AppFixture(DeviceFacts facts = {});   // an Android phone; its folders are those of the test
    ~AppFixture() override;

    void WritePicture(const std::string& name, int width, int height, Color color = 0xFFFF8000);
    void WriteSound(const std::string& name);   // a beep of 216 ms
    void WriteText(const std::string& name, const std::string& text);
    /// One picture of 10 × 20 for each name, in a row.
    void WriteAtlas(const std::string& path, const std::vector<std::string>& names);
    void WriteCoins(
        const std::vector<std::string>& more = {});   // the atlas "coins", with these pictures too, and "coin.mp3"
    void WriteFigure(const std::string& path);        // a square that knows "idle", "walking" and "hit_cry"

    void Run(double seconds);
    void RunUntil(const std::function<bool()>& isReached);   // fails the test when that takes very long
    void RunUntilIdle();                                     // nothing is on its way any more

    Application& application() { return application_; }
    Stage& stage() { return application_.stage(); }
    Assets& assets();
    AppSetting& setting();
    SoundMngr& soundMngr();
    MusicMngr& musicMngr();
    GameInfo& gameInfo() { return *gameInfo_; }
    /// That parameter of each event of that name that went out.
    static std::vector<std::string> ReportedTexts(const std::string& event, const std::string& parameter);
    std::vector<std::string> errors() const { return ReportedTexts("AppError", "message"); }

    /// The context again, from the beginning: with ads, or none at all for a test that builds its own.
    void StartContext(std::function<std::unique_ptr<AdWrapperInterface>()> makeAds = nullptr);
    FakeVideo* StartContextWithVideo(bool hasAds = true);   // the ads, for as long as the context lasts; or null
    void EndContext() { gameInfo_.reset(); }
    static XmlElement Data();
    XmlElement data = Data();   // the root of data.xml that it is built from

    const TemporaryFolder folder;   // of the app; `storage` in it holds stores and the child's pictures

private:
    DeviceFacts InOwnFolder(DeviceFacts facts) const;
    Application application_;
    Window window_{"Test", 64, 64, Window::Place::MEMORY};
    std::unique_ptr<GameInfo> gameInfo_;
};

}   // namespace Brastel
