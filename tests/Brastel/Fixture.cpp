#include "Fixture.h"

#include "Brastel/VarnokAppsInfo/AppsWeights.h"
#include "FakeAds.h"
#include "Platform/Device/KeyValueStore.h"
#include "Platform/Media/Loading.h"
#include "Platform/Services/StandIns.h"
#include "tests/Platform/Media/Samples.h"

#include <chrono>
#include <cmath>

namespace Brastel {
namespace {

// The folders named here are the ones under which tests write their files, such as assets/global.
constexpr const char* DATA = R"(
<game width="768" height="1280" language_path="assets/en" global_path="assets/global" languages_base_path="assets">
    <os_info/>
    <languages>
        <language name="en" path="en" file="languages/en.png"/>
        <language name="de" path="de" file="languages/de.png"/>
    </languages>
    <global_sounds>
        <background_music file="sounds/music.mp3" volume="0.1"/>
        <icon_click file="sounds/click.mp3" volume="1"/>
    </global_sounds>
</game>)";

}   // namespace

// InOwnFolder reads `folder`, which works because that member is declared before application_ and
// so already exists.
AppFixture::AppFixture(DeviceFacts facts) : application_(InOwnFolder(std::move(facts)), STAGE_WIDTH, STAGE_HEIGHT) {
    Workers::instance().SetStepsToFinish(1);
    InstallStandIns();
    StartContext();
}

AppFixture::~AppFixture() {
    // The order matters: work under way ends while its context still exists, the stage is emptied
    // before the context goes, and the stores are closed last.
    RunUntilIdle();
    Workers::instance().SetStepsToFinish(0);
    stage().RemoveChildren();
    EndContext();
    Services::instance() = {};
    KeyValueStore::CloseAll();
    const std::chrono::duration<double, std::milli> now = std::chrono::system_clock::now().time_since_epoch();
    SetNow(now.count());   // whatever the test has made of it
}

void AppFixture::StartContext(std::function<std::unique_ptr<AdWrapperInterface>()> makeAds) {
    // The old context is destroyed before the new one is built, so two never exist side by side.
    EndContext();
    AppInput input;
    // Without a factory the context gets no ads at all.
    input.adWrapperClass = [&](const AppOperatingSystems&, const AppSetting&, Stage&) {
        return makeAds ? makeAds() : nullptr;
    };
    gameInfo_ = std::make_unique<GameInfo>(
        VarnokApps::DROVANA_ID, AppsWeights::VarnokAppsWeights(VarnokApps::DROVANA_ID), data, stage(), input);
}

// The factory fills in `video` while the context is being built. The context owns the object, so
// the pointer is valid only until the context ends.
FakeVideo* AppFixture::StartContextWithVideo(bool hasAds) {
    FakeVideo* video = nullptr;
    StartContext([&] {
        auto made = hasAds ? std::make_unique<FakeVideo>() : nullptr;
        video = made.get();
        return made;
    });
    return video;
}

XmlElement AppFixture::Data() {
    return XmlElement::Parse(DATA);
}

DeviceFacts AppFixture::InOwnFolder(DeviceFacts facts) const {
    facts.applicationFolder = folder.PathOf("");
    facts.storageFolder = folder.PathOf("storage");
    facts.cacheFolder = folder.PathOf("cache");
    return facts;
}

void AppFixture::WritePicture(const std::string& name, int width, int height, Color color) {
    folder.Write(name, EncodePng(Bitmap(width, height, color)));
}

void AppFixture::WriteText(const std::string& name, const std::string& text) {
    folder.WriteText(name, text);
}

// Writes a PNG and an XML of the same name. The pictures stand side by side, so three names make
// an image of 30 × 20.
void AppFixture::WriteAtlas(const std::string& path, const std::vector<std::string>& names) {
    XmlElement atlas = XmlElement::Parse("<atlas/>");
    // Append has added the element before x is worked out, hence the - 1: the first picture lies
    // at 0 and the third at 20.
    for (const std::string& name : names)
        atlas.Append("picture")
            .Set("name", name)
            .Set("x", 10.0 * double(atlas.Children().size() - 1))
            .Set("y", 0.0)
            .Set("width", 10.0)
            .Set("height", 20.0);
    WritePicture(path + ".png", 10 * int(names.size()), 20);
    WriteText(path + ".xml", atlas.ToText());
}

void AppFixture::WriteCoins(const std::vector<std::string>& more) {
    std::vector<std::string> pictures = {"coins_counter", "coin", "buy_coins", "box", "exit", "no_video", "video", "x"};
    pictures.insert(pictures.end(), more.begin(), more.end());
    // Three sets of ten digits, named from digit_0 to m_9.
    for (const char* prefix : {"digit_", "s_", "m_"})
        for (int digit = 0; digit < 10; ++digit)
            pictures.push_back(prefix + std::to_string(digit));
    WriteAtlas("assets/global/coins", pictures);
    WriteSound("assets/global/coin.mp3");
}

void AppFixture::WriteFigure(const std::string& path) {
    WriteText(path + "_skeleton.json", R"({"default": "idle", "bones": [{"name": "body"}],
        "slots": [{"name": "body", "bone": "body", "part": "body"}],
        "animations": {"idle": {"seconds": 1}, "walking": {"seconds": 1}, "hit_cry": {"seconds": 1}}})");
    WriteText(path + "_parts.json", R"({"body": {"x": 0, "y": 0, "width": 20, "height": 20}})");
    WritePicture(path + "_parts.png", 20, 20);
}

// Rounds to the nearest number of steps, so that an inexact quotient does not lose one. With steps
// of a sixtieth of a second, 0.35 gives 21.
void AppFixture::Run(double seconds) {
    for (int steps = int(std::lround(seconds / Application::STEP_SECONDS)); steps > 0; --steps)
        application_.Step();
}

// Looks before each step, so nothing moves if the condition already holds. It gives up after 3600
// steps; the assertion then leaves only this function, and the test itself goes on as failed.
void AppFixture::RunUntil(const std::function<bool()>& isReached) {
    constexpr int FAR_TOO_LONG = 60 * 60;
    for (int steps = 0; !isReached(); ++steps) {
        ASSERT_LT(steps, FAR_TOO_LONG) << "What the test waits for does not come";
        application_.Step();
    }
}

void AppFixture::RunUntilIdle() {
    Run(0.2);   // loaders look every tenth of a second
    RunUntil([] { return Workers::instance().pendingCount() == 0; });
    // Gives the loaders another look, to pick up what the workers have just finished.
    Run(0.2);
}

void AppFixture::WriteSound(const std::string& name) {
    folder.Write(name, BEEP);
}

// This and the getters below reach into the current context, so they must not be called after
// EndContext, and their references end with it.
Assets& AppFixture::assets() {
    return gameInfo_->assets();
}

SoundMngr& AppFixture::soundMngr() {
    return gameInfo_->soundMngr();
}

MusicMngr& AppFixture::musicMngr() {
    return gameInfo_->musicMngr();
}

AppSetting& AppFixture::setting() {
    return gameInfo_->setting();
}

// Keeps the order in which the events were reported, with one text for each event of that name.
std::vector<std::string> AppFixture::ReportedTexts(const std::string& event, const std::string& parameter) {
    std::vector<std::string> texts;
    for (const ReportedEvent& reported : ReportedEvents())
        if (reported.name == event)
            texts.push_back(reported.parameters.Get(parameter).AsText());
    return texts;
}

}   // namespace Brastel
