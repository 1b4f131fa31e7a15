#include "Player.h"

#include "Platform/Core/Errors.h"
#include "Platform/Core/Random.h"
#include "Platform/Device/KeyValueStore.h"
#include "Platform/Media/Loading.h"
#include "Platform/Services/StandIns.h"

#include <cmath>
#include <fstream>
#include <map>
#include <sstream>
#include <stdexcept>

using namespace Platform;

namespace {

constexpr double TAP_SECONDS = 0.05;
constexpr double PATIENCE_SECONDS = 30;   // of "until", unless it says otherwise
constexpr int FINGER = 0;
constexpr Point DESIGN{768, 1280};

std::string Describe(const Rectangle& bounds) {
    std::ostringstream text;
    text << std::round(bounds.x) << "," << std::round(bounds.y) << " " << std::round(bounds.width) << "x"
         << std::round(bounds.height);
    return text.str();
}

void PrintTree(const DisplayObject& object, int depth) {
    std::printf("%*s%s", depth * 2, "", object.ClassName().c_str());
    if (!object.name().empty())
        std::printf(" \"%s\"", object.name().c_str());
    std::printf(" %s%s%s", Describe(object.StageBounds()).c_str(), object.visible() ? "" : " invisible",
                object.touchable() ? "" : " untouchable");
    if (object.alpha() < 1)
        std::printf(" alpha %.2f", object.alpha());
    std::printf("\n");
    if (const auto* container = dynamic_cast<const Container*>(&object))
        for (const Ref<DisplayObject>& child : container->children())
            PrintTree(*child, depth + 1);
}

/// Calls `visit` with every visible object of that name, the topmost first, until it says true.
bool VisitNamed(DisplayObject& object, const std::string& name, const std::function<bool(DisplayObject&)>& visit) {
    if (!object.visible())
        return false;
    if (const auto* container = dynamic_cast<Container*>(&object))
        for (int i = container->childCount() - 1; i >= 0; --i)
            if (VisitNamed(*container->ChildAt(i), name, visit))
                return true;
    return object.name() == name && visit(object);
}

bool isTouchable(const DisplayObject& object) {
    return object.touchable() && (!object.parent() || isTouchable(*object.parent()));
}

}   // namespace

/// What is still unread of a line.
class Player::Words {
public:
    explicit Words(const std::string& line) : line_(line) {}

    std::string Next(const char* what) {
        std::string word;
        if (!(line_ >> word))
            throw std::runtime_error(std::string("Here belongs ") + what);
        return word;
    }
    double Number(const char* what) {
        const std::string word = Next(what);
        char* end = nullptr;
        const double number = std::strtod(word.c_str(), &end);
        if (*end || !std::isfinite(number))
            throw std::runtime_error(std::string("Here belongs ") + what + ", not \"" + word + "\"");
        return number;
    }
    bool isNumberNext() {
        const auto place = line_.tellg();
        double number = 0;
        const bool isNumber = bool(line_ >> number);
        line_.clear();
        line_.seekg(place);
        return isNumber;
    }
    bool isAtEnd() { return (line_ >> std::ws).eof(); }
    std::string Rest() {
        std::string rest;
        std::getline(line_ >> std::ws, rest);
        return rest;
    }

private:
    std::istringstream line_;
};

Player::Player(const Options& options, const std::string& storageFolder)
    : drawsFrames_(options.drawsFrames),
      window_("journey", options.SizeOfScreen().width, options.SizeOfScreen().height, Window::Place::MEMORY),
      running_(options, storageFolder, window_, SoundDevice::Kind::SILENT),
      application_(running_.application()) {
    SetErrorWitness([this](const UncaughtError& error) { NoteError(error.type + ": " + error.message); });
}

Player::~Player() {
    SetErrorWitness(nullptr);
}

void Player::Play(const std::string& line) {
    static const std::map<std::string, void (Player::*)(Words&)> STEPS{
        {"run", &Player::Run},         {"until", &Player::Until},   {"tap", &Player::Tap},
        {"hold", &Player::Hold},       {"drag", &Player::Drag},     {"touch", &Player::Touch},
        {"back", &Player::Back},       {"leave", &Player::Leave},   {"return", &Player::Return},
        {"picture", &Player::Picture}, {"tree", &Player::Tree},     {"expect", &Player::Expect},
        {"open", &Player::Open},       {"chance", &Player::Chance},
    };
    Words words(line);
    const std::string name = words.Next("a step");
    const auto step = STEPS.find(name);
    if (step == STEPS.end())
        throw std::runtime_error("There is no step \"" + name + "\"");
    (this->*step->second)(words);
    if (!words.isAtEnd())
        throw std::runtime_error("Nobody reads \"" + words.Rest() + "\"");
}

void Player::Run(Words& words) {
    Advance(words.Number("a number of seconds"));
}

void Player::Until(Words& words) {
    const std::string scene = words.Next("the name of a scene");
    const double patience = words.isAtEnd() ? PATIENCE_SECONDS : words.Number("a number of seconds");
    for (double waited = 0; running_.app().sceneName() != scene; waited += Application::STEP_SECONDS) {
        if (waited >= patience)
            throw std::runtime_error("The scene is still \"" + running_.app().sceneName() + "\"");
        AdvanceStep();
    }
}

void Player::Open(Words& words) {
    const std::string scene = words.Next("the name of a scene");
    if (!running_.app().Open(scene, words.Next("an item")))
        throw std::runtime_error("There is no scene \"" + scene + "\"");
}

void Player::Chance(Words& words) {
    SeedRandom(std::uint64_t(words.Number("a number")));
}

void Player::Tap(Words& words) {
    Press(ReadPlace(words), TAP_SECONDS);
}

void Player::Hold(Words& words) {
    const Point place = ReadPlace(words);
    Press(place, words.Number("a number of seconds"));
}

void Player::Press(Point place, double seconds) {
    application_.TouchBegan(FINGER, place);
    Advance(seconds);
    application_.TouchEnded(FINGER, place);
    AdvanceStep();
}

void Player::Drag(Words& words) {
    const Point from = ReadPlace(words);
    const Point to = ReadPlace(words);
    const int steps = std::max(1, int(std::lround(words.Number("a number of seconds") / Application::STEP_SECONDS)));
    application_.TouchBegan(FINGER, from);
    AdvanceStep();
    for (int i = 1; i <= steps; ++i) {
        application_.TouchMoved(FINGER, from + (to - from) * (double(i) / steps));
        AdvanceStep();
    }
    application_.TouchEnded(FINGER, to);
    AdvanceStep();
}

void Player::Touch(Words& words) {
    const int finger = int(words.Number("the number of a finger"));
    const std::string phase = words.Next("begin, move or end");
    const Point place = ReadPlace(words);
    if (phase == "begin")
        application_.TouchBegan(finger, place);
    else if (phase == "move")
        application_.TouchMoved(finger, place);
    else if (phase == "end")
        application_.TouchEnded(finger, place);
    else
        throw std::runtime_error("A finger can begin, move and end, not \"" + phase + "\"");
}

void Player::Back(Words&) {
    application_.PressKey(Key::BACK);
    if (!application_.isExiting())
        AdvanceStep();
}

void Player::Leave(Words&) {
    application_.Deactivate();
}

void Player::Return(Words&) {
    application_.Activate();
    AdvanceStep();
}

void Player::Picture(Words& words) {
    const std::string file = words.Rest();
    if (file.empty())
        throw std::runtime_error("Here belongs the name of a file");
    application_.stage().RequestRedraw();
    application_.Draw();
    const Bytes png = EncodePng(*window_.Picture());
    window_.Present();
    std::ofstream output(file, std::ios::binary);
    output.write(reinterpret_cast<const char*>(png.data()), std::streamsize(png.size()));
    if (!output.flush())
        throw std::runtime_error("The picture cannot be written to " + file);
}

void Player::Tree(Words&) {
    PrintTree(application_.stage(), 0);
    if (application_.deviceLayer().childCount() > 0)
        PrintTree(application_.deviceLayer(), 0);
}

void Player::Expect(Words& words) {
    const std::string what = words.Next("scene, stored, event, object, error, exit or memory");
    if (what == "memory")
        return ExpectMemory(words.Number("a number of megabytes"));
    const std::string name = what == "error" ? words.Rest() : words.Next("a name");
    bool holds = false;
    if (what == "scene") {
        holds = running_.app().sceneName() == name;
    } else if (what == "stored") {
        const std::string key = words.Next("a key");
        holds = isStored(name, key, words.Rest());
    } else if (what == "event") {
        holds = std::ranges::any_of(ReportedEvents(), [&](const ReportedEvent& event) { return event.name == name; });
    } else if (what == "object") {
        const auto any = [](DisplayObject&) { return true; };
        holds = VisitNamed(application_.deviceLayer(), name, any) || VisitNamed(application_.stage(), name, any);
    } else if (what == "exit") {
        holds = application_.isExiting() && std::to_string(application_.exitStatus()) == name;
    } else if (what == "error") {
        holds = isReported(name);
    } else {
        throw std::runtime_error("Nothing is known of a \"" + what + "\"");
    }
    if (!holds)
        throw std::runtime_error(what == "scene" ? "The scene is \"" + running_.app().sceneName() + "\""
                                                 : "There is no such " + what);
}

void Player::ExpectMemory(double mostMegabytes) const {
    if (memory_.megabytes() > mostMegabytes)
        throw std::runtime_error("The app has taken " + std::to_string(std::lround(memory_.megabytes())) + " MB");
}

/// As text or as JSON, so that a flag, a number and a list can be written down too.
bool Player::isStored(const std::string& store, const std::string& key, const std::string& expected) const {
    const Ref<KeyValueStore> found = KeyValueStore::Open(store);
    const Value& value = found->Get(key);
    if (found->Has(key) && (value.AsText() == expected || value.ToJson() == expected))
        return true;
    throw std::runtime_error(key + " is " + (found->Has(key) ? value.ToJson() : "not there"));
}

Point Player::ReadPlace(Words& words) const {
    if (!words.isNumberNext())
        return PlaceOf(words.Next("a place or a name"));
    const double x = words.Number("x");
    const double y = words.Number("y");
    return {x * window_.width() / DESIGN.x, y * window_.height() / DESIGN.y};
}

void Player::NoteError(const std::string& error) {
    errors_.push_back(error);
    std::printf("The app reported an error: %s\n", error.c_str());
}

bool Player::isReported(const std::string& fragment) {
    return std::erase_if(errors_, [&](const std::string& error) { return error.find(fragment) != error.npos; }) > 0;
}

/// The middle of what can be seen of it. One that a finger can reach is preferred to one that lies below something.
Point Player::PlaceOf(const std::string& name) const {
    std::optional<Point> covered;
    std::optional<Point> reachable;
    const Rectangle screen{0, 0, double(window_.width()), double(window_.height())};
    for (Stage* stage : {&application_.deviceLayer(), &application_.stage()}) {
        VisitNamed(*stage, name, [&](DisplayObject& object) {
            const Rectangle seen = object.StageBounds().Intersection(screen);
            if (seen.isEmpty() || !isTouchable(object))
                return false;
            const DisplayObject* hit = stage->HitTest(seen.center());
            if (hit && hit->isDescendantOf(object))
                reachable = seen.center();
            else if (!covered)
                covered = seen.center();
            return reachable.has_value();
        });
        if (reachable)
            return *reachable;
    }
    if (covered)
        return *covered;
    if (const std::optional<Rectangle> place = running_.app().PlaceOf(name))
        return place->center();
    throw std::runtime_error("Nothing on the screen is called \"" + name + "\"");
}

void Player::Advance(double seconds) {
    for (long steps = std::lround(seconds / Application::STEP_SECONDS); steps > 0; --steps)
        AdvanceStep();
}

void Player::AdvanceStep() {
    if (application_.isExiting())
        throw std::runtime_error("The app has ended");
    const double before = application_.now();
    Workers::instance().AwaitDue();   // their time is not the app's
    updates_.Measure([&] { application_.Step(); });
    if (application_.now() == before)   // the app rests, but the day goes on
        SetNow(NowMs() + Application::STEP_SECONDS * 1000);
    for (; knownEvents_ < ReportedEvents().size(); ++knownEvents_)
        if (const ReportedEvent& event = ReportedEvents()[knownEvents_]; event.name == "AppError")
            NoteError("AppError: " + event.parameters.Get("message").AsText());
    if (drawsFrames_) {
        drawings_.Measure([&] {
            if (application_.Draw())
                window_.Present();
        });
    } else {
        window_.Present();   // as a frame would: what was drawn into textures must not pile up in the driver
    }
}

void Player::End() {
    application_.Finish();
}

void Player::PrintMeasurements() {
    memory_.Print();
    updates_.Print("update");
    drawings_.Print("draw");
}
