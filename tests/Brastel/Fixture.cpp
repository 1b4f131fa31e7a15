#include "Fixture.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Platform/Device/KeyValueStore.h"
#include "Platform/Media/Loading.h"
#include "Platform/Services/StandIns.h"

#include <cmath>

// While parts of the app's context are still missing, these stand in for them: a part that has its source file is used
// as it is.
#define STAND_IN [[gnu::weak]]

namespace Brastel {
namespace {

GlobalGameInfo* context = nullptr;

constexpr const char* DATA = R"(
<game width="768" height="1280" language_path="assets/en" global_path="assets/global" languages_base_path="assets">
    <os_info/>
    <languages>
        <language name="en" path="en" file="languages/en.png"/>
        <language name="de" path="de" file="languages/de.png"/>
    </languages>
</game>)";

}   // namespace

#if !__has_include("Brastel/GameInterface/GameInfo.cpp")
STAND_IN GlobalGameInfo& GameInfo::gloablGameInfo() {
    return *context;
}
#endif
#if !__has_include("Brastel/GameInterface/GlobalGameInfo.cpp")
STAND_IN GlobalGameInfo::GlobalGameInfo(Stage& stage, AppSetting& setting, AppOperatingSystems& operatingSystems,
                                        Assets& assets, SoundMngr& soundMngr, MusicMngr& musicMngr, double scaleX,
                                        double scaleY, FirebaseWrapper& analytics, AdWrapperInterface* adWrapper,
                                        Globals& globals)
    : stage_(stage),
      setting_(setting),
      operatingSystems_(operatingSystems),
      assets_(assets),
      soundMngr_(soundMngr),
      musicMngr_(musicMngr),
      scaleX_(scaleX),
      scaleY_(scaleY),
      analytics_(analytics),
      adWrapper_(adWrapper),
      globals_(globals) {}
#endif
#if !__has_include("Brastel/Assets/SoundMngr.cpp")
STAND_IN std::uint32_t SoundMngr::AddSound(const std::string&, std::uint32_t, double) {
    return NONE;
}
STAND_IN void SoundMngr::LoadSounds(std::uint32_t, Callback onLoadComplete) {
    CallOnce(onLoadComplete);
}
STAND_IN void SoundMngr::UnloadSounds(std::uint32_t) {}
STAND_IN Ref<SoundChannel> SoundMngr::PlaySound(std::uint32_t, bool, Callback, double) {
    return nullptr;
}
STAND_IN void SoundMngr::PlaySounds(std::vector<std::uint32_t>, Callback, std::vector<double>, const std::string&) {}
#endif
#if !__has_include("Brastel/SceneInterface/Scene.cpp")
STAND_IN Ref<Texture> Scene::AtlasTextureFromName(const std::string&, const std::string&) const {
    return nullptr;
}
#endif

struct AppFixture::Context {
    explicit Context(Stage& stage) : stage(stage) {}
    Stage& stage;
    XmlElement data = XmlElement::Parse(DATA);
    Assets assets{data.Text("language_path"), data.Text("global_path")};
    AppLanguages languages{data.Child("languages"), assets, data.Text("languages_base_path")};
    AppSetting setting{languages};
    AppOperatingSystems operatingSystems{data.Child("os_info")};
    FirebaseWrapper analytics{operatingSystems};
    Globals globals;
    // Nobody is home yet: no layout of these tests has a sound.
    alignas(SoundMngr) std::byte soundMngr[sizeof(SoundMngr)]{};
    alignas(MusicMngr) std::byte musicMngr[sizeof(MusicMngr)]{};
    GlobalGameInfo global{stage,
                          setting,
                          operatingSystems,
                          assets,
                          reinterpret_cast<SoundMngr&>(soundMngr),
                          reinterpret_cast<MusicMngr&>(musicMngr),
                          stage.width() / data.Number("width"),
                          stage.height() / data.Number("height"),
                          analytics,
                          nullptr,
                          globals};
};

AppFixture::AppFixture() {
    Workers::instance().SetStepsToFinish(1);
    InstallStandIns();
    context_ = std::make_unique<Context>(stage());
    context = &context_->global;
}

AppFixture::~AppFixture() {
    RunUntilIdle();
    Workers::instance().SetStepsToFinish(0);
    stage().RemoveChildren();
    context = nullptr;
    Services::instance() = {};
    KeyValueStore::CloseAll();
}

DeviceFacts AppFixture::Facts() const {
    DeviceFacts facts;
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

void AppFixture::WriteAtlas(const std::string& path, const std::vector<std::string>& names) {
    XmlElement atlas = XmlElement::Parse("<atlas/>");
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

void AppFixture::Run(double seconds) {
    for (int steps = int(std::lround(seconds / Application::STEP_SECONDS)); steps > 0; --steps)
        application_.Step();
}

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
    Run(0.2);
}

Assets& AppFixture::assets() {
    return context_->assets;
}

AppSetting& AppFixture::setting() {
    return context_->setting;
}

std::vector<std::string> AppFixture::errors() const {
    std::vector<std::string> messages;
    for (const ReportedEvent& event : ReportedEvents())
        if (event.name == "AppError")
            messages.push_back(event.parameters.Get("message").AsText());
    return messages;
}

}   // namespace Brastel
