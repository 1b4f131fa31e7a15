#include "Platform/Display/Container.h"

#include "Platform/Display/Quad.h"
#include "Platform/Display/Stage.h"

#include <gtest/gtest.h>

#include <functional>

namespace Platform {
namespace {

struct Counter : Quad {
    Counter() : Quad(1, 1) {}
};

std::string Order(const Container& container) {
    std::string names;
    for (const auto& child : container.children())
        names += child->name();
    return names;
}

TEST(Container, KeepsItsChildrenInOrder) {
    // The container holds a, b, c and d, the first at the bottom; n is new.
    using Do =
        std::function<void(Container & box, DisplayObject & a, DisplayObject & b, DisplayObject & d, Ref<Quad> n)>;
    const struct {
        const char* what;
        Do change;
        const char* order;
    } CASES[] = {
        {"adds on top", [](auto& box, auto&, auto&, auto&, auto n) { box.AddChild(n); }, "abcdn"},
        {"a present child moves to the top", [](auto& box, auto& a, auto&, auto&, auto) { box.AddChild(Ref(a)); },
         "bcda"},
        {"inserts", [](auto& box, auto&, auto&, auto&, auto n) { box.AddChild(n, 1); }, "anbcd"},
        {"beyond the last is on top", [](auto& box, auto&, auto&, auto&, auto n) { box.AddChild(n, 99); }, "abcdn"},
        {"moves down", [](auto& box, auto&, auto&, auto& d, auto) { box.SetIndexOf(d, 1); }, "adbc"},
        {"below a child", [](auto& box, auto&, auto& b, auto&, auto n) { box.AddBelow(n, b); }, "anbcd"},
        {"above a child", [](auto& box, auto&, auto& b, auto&, auto n) { box.AddAbove(n, b); }, "abncd"},
        {"a present one below", [](auto& box, auto& a, auto&, auto& d, auto) { box.AddBelow(Ref(a), d); }, "bcad"},
        {"a present one above", [](auto& box, auto& a, auto&, auto& d, auto) { box.AddAbove(Ref(a), d); }, "bcda"},
        {"a present one above from on high", [](auto& box, auto& a, auto&, auto& d, auto) { box.AddAbove(Ref(d), a); },
         "adbc"},
        {"above itself", [](auto& box, auto&, auto& b, auto&, auto) { box.AddAbove(Ref(b), b); }, "abcd"},
        {"replaces", [](auto& box, auto&, auto& b, auto&, auto n) { box.ReplaceChild(b, n); }, "ancd"},
        {"replaces by a present one", [](auto& box, auto& a, auto&, auto& d, auto) { box.ReplaceChild(d, Ref(a)); },
         "bca"},
        {"removes all but the first", [](auto& box, auto&, auto&, auto&, auto) { box.RemoveChildren(1); }, "a"},
        {"ignores strangers", [](auto& box, auto&, auto&, auto&, auto n) { box.RemoveChild(n), box.SetIndexOf(*n, 0); },
         "abcd"},
    };
    for (const auto& [what, change, order] : CASES) {
        const auto box = Create<Container>();
        for (const char* name : {"a", "b", "c", "d"})
            box->AddChild(Create<Quad>(1, 1)).SetName(name);
        const auto newcomer = Create<Quad>(1, 1);
        newcomer->SetName("n");
        change(*box, *box->ChildAt(0), *box->ChildAt(1), *box->ChildAt(3), newcomer);
        EXPECT_EQ(Order(*box), order) << what;
    }
}

TEST(Container, RefusesWhatCannotLieInIt) {
    const auto outer = Create<Container>();
    const auto inner = Create<Container>();
    outer->AddChild(inner);
    EXPECT_THROW(inner->AddChild(outer), std::invalid_argument);
    EXPECT_THROW(inner->AddChild(inner), std::invalid_argument);
    EXPECT_THROW(inner->AddChild(nullptr), std::invalid_argument);
}

TEST(Container, IsSearchedByNameAndByClass) {
    const auto stage = Create<Stage>(768, 1280);
    const auto popup = Create<Container>();
    const auto counter = Create<Counter>();
    stage->AddChild(popup);
    popup->AddChild(Create<Quad>(1, 1)).SetName("pear_2");
    popup->AddChild(counter).SetName("pear_1");
    EXPECT_EQ(popup->ChildByPrefix("pear")->name(), "pear_2");
    EXPECT_EQ(popup->ChildByName("pear_1"), counter.get());
    EXPECT_EQ(popup->ChildByName("pear"), nullptr);
    EXPECT_EQ(counter->ClassName(), "Counter");
    EXPECT_EQ(stage->FindByClass("Count"), counter.get());
    EXPECT_EQ(stage->FindByClass("Coin"), nullptr);
}

class StageEvents : public testing::Test {
protected:
    void Watch(DisplayObject& object, std::string name) {
        object.SetName(std::move(name));
        for (const auto type : {EventType::ADDED_TO_STAGE, EventType::REMOVED_FROM_STAGE})
            all_.Listen(object, type);
    }
    std::string TakeLog() { return std::exchange(log_, {}); }

    std::string log_;
    Listener<> all_{[this](Event& event) {
        const auto& object = static_cast<DisplayObject&>(*event.target());
        log_ += (event.type() == EventType::ADDED_TO_STAGE ? "+" : "-") + object.name();
        EXPECT_EQ(object.stage() != nullptr, event.type() == EventType::ADDED_TO_STAGE);
    }};
    Ref<Stage> stage_ = Create<Stage>(768, 1280);
};

TEST_F(StageEvents, ReachTheWholeSubtreeWithinTheCall) {
    const auto house = Create<Container>();
    const auto room = Create<Container>();
    const auto lamp = Create<Quad>(1, 1);
    Watch(*house, "house");
    Watch(*room, "room");
    Watch(*lamp, "lamp");
    house->AddChild(room);
    room->AddChild(lamp);
    EXPECT_EQ(TakeLog(), "");
    stage_->AddChild(house);
    EXPECT_EQ(TakeLog(), "+house+room+lamp");
    stage_->AddChild(house);   // to the top, which is no coming or going
    EXPECT_EQ(TakeLog(), "");
    stage_->AddChild(lamp);
    EXPECT_EQ(TakeLog(), "-lamp+lamp");
    stage_->RemoveChildren();
    EXPECT_EQ(TakeLog(), "-lamp-house-room");
}

TEST_F(StageEvents, TheStageHearsOfWhateverComesAndGoes) {
    std::string heard;
    Listener<> tree{
        [&](Event& event) { heard += event.type() + (event.target() == stage_->ChildAt(0) ? " box, " : " other, "); }};
    tree.Listen(*stage_, EventType::ADDED);
    tree.Listen(*stage_, EventType::REMOVED);
    const auto box = Create<Container>();
    stage_->AddChild(box);
    DisplayObject& quad = box->AddChild(Create<Quad>(1, 1));
    box->RemoveChild(quad);
    EXPECT_EQ(heard, "added box, added other, removed other, ");
}

TEST_F(StageEvents, AListenerMayMoveTheObjectOnceMore) {
    const auto popup = Create<Container>();
    const auto elsewhere = Create<Container>();
    Listener<> stubborn{[&](Event&) { elsewhere->AddChild(popup); }};
    Listener<> shy{[&](Event&) { popup->RemoveFromParent(); }};
    stage_->AddChild(popup);
    stubborn.Listen(*popup, EventType::REMOVED_FROM_STAGE);
    const auto shelf = Create<Container>();
    shelf->AddChild(popup);
    EXPECT_EQ(popup->parent(), shelf.get());
    EXPECT_EQ(elsewhere->childCount(), 0);

    stubborn.StopListening();
    shy.Listen(*popup, EventType::ADDED_TO_STAGE);
    shy.Listen(*popup, EventType::REMOVED_FROM_STAGE);
    stage_->AddChild(popup);
    EXPECT_EQ(popup->parent(), nullptr);
}

TEST_F(StageEvents, AChildOutlivesItsStageQuietly) {
    const auto survivor = Create<Container>();
    const auto inner = Create<Quad>(1, 1);
    survivor->AddChild(inner);
    stage_->AddChild(survivor);
    stage_ = nullptr;
    EXPECT_FALSE(survivor->parent() || survivor->stage() || inner->stage());
    EXPECT_EQ(inner->parent(), survivor.get());
}

}   // namespace
}   // namespace Platform
