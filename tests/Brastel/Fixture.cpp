#include "Fixture.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/SceneInterface/Scene.h"
#include "Platform/Media/Loading.h"
#include "tests/Platform/Media/Samples.h"

#include <cmath>

// While parts of the app's context are still missing, these stand in for them: a part that has its source file is used
// as it is.
#define STAND_IN [[gnu::weak]]

namespace Brastel {
namespace {

GlobalGameInfo* context = nullptr;
std::vector<std::string> reportedErrors;

constexpr const char* DATA = R"(
<game width="768" height="1280" language_path="assets/en" global_path="assets/global" languages_base_path="assets">
    <os_info/>
    <languages><language name="en" path="en"/><language name="de" path="de"/></languages>
    <global_sounds>
        <background_music file="sounds/music.mp3" volume="0.1"/>
        <icon_click file="sounds/click.mp3" volume="1"/>
    </global_sounds>
</game>)";

}   // namespace

#if !__has_include("Brastel/GameInterface/GameInfo.cpp")
STAND_IN GlobalGameInfo& GameInfo::gloablGameInfo() {
    return *context;
}
#endif
#if !__has_include("Brastel/Wrappers/FirebaseWrapper.cpp")
STAND_IN void FirebaseWrapper::LogError(const std::string&, const std::string& message, const std::string& detail) {
    reportedErrors.push_back(detail.empty() ? message : detail);
}
STAND_IN FirebaseWrapper::FirebaseWrapper(const AppOperatingSystems&) : isMobileDevice_(true) {}
#endif
#if !__has_include("Brastel/Config/AppOperatingSystems.cpp")
STAND_IN AppOperatingSystems::AppOperatingSystems(const XmlElement&) : isAndroid_(true) {}
#endif
#if !__has_include("Brastel/Config/AppLanguages.cpp")
STAND_IN LanguageInfo::LanguageInfo(const std::string& base, std::uint32_t index, const XmlElement& xml, Assets&)
    : language_(xml.Text("name")), path_(base + "/" + xml.Text("path")), flagAssetIndex_(NONE), languageIndex_(index) {}
STAND_IN AppLanguages::AppLanguages(const XmlElement& xml, Assets& assets, const std::string& basePath) {
    for (const XmlElement& language : xml.Children("language"))
        languages_.emplace_back(basePath, std::uint32_t(languages_.size()), language, assets);
}
#endif
#if !__has_include("Brastel/Config/AppSetting.cpp")
STAND_IN AppSetting::AppSetting(const AppLanguages& languages)
    : languages_(languages), language_(&languages.all()[0]) {}
STAND_IN bool AppSetting::SwitchSoundState() {
    return isSoundOn_ = !isSoundOn_;
}
STAND_IN const LanguageInfo& AppSetting::SwitchLanguage(const std::string& code) {
    for (const LanguageInfo& language : languages_.all())
        if (language.language() == code)
            language_ = &language;
    return *language_;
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
    SoundMngr soundMngr{data.Child("global_sounds"), setting, assets};
    MusicMngr musicMngr{soundMngr, assets, setting};
    GlobalGameInfo global{stage,
                          setting,
                          operatingSystems,
                          assets,
                          soundMngr,
                          musicMngr,
                          stage.width() / data.Number("width"),
                          stage.height() / data.Number("height"),
                          analytics,
                          nullptr,
                          globals};
};

AppFixture::AppFixture() {
    Workers::instance().SetStepsToFinish(1);
    reportedErrors.clear();
    context_ = std::make_unique<Context>(stage());
    context = &context_->global;
}

AppFixture::~AppFixture() {
    RunUntilIdle();
    Workers::instance().SetStepsToFinish(0);
    stage().RemoveChildren();
    context = nullptr;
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

void AppFixture::WriteSound(const std::string& name) {
    folder.Write(name, BEEP);
}

Assets& AppFixture::assets() {
    return context_->assets;
}

SoundMngr& AppFixture::soundMngr() {
    return context_->soundMngr;
}

MusicMngr& AppFixture::musicMngr() {
    return context_->musicMngr;
}

AppSetting& AppFixture::setting() {
    return context_->setting;
}

const std::vector<std::string>& AppFixture::errors() const {
    return reportedErrors;
}

}   // namespace Brastel
