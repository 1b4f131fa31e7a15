/*
 * Walks the rating popup through its two outcomes: many stars open the store page, few stars ask
 * for a written answer. The constructor prepares configuration, pictures and a link opener that
 * records addresses, then shows the popup and waits until it has unfolded. The tests then tap
 * objects by name and step the clock to see when each popup leaves.
 */
#include "../Fixture.h"
#include "Brastel/SceneInfra/Dialogs/RateUsDialog.h"
#include "Platform/Services/StandIns.h"

namespace Brastel {
namespace {

struct StorePages : Links {
    bool Open(const std::string& address) override {
        opened.push_back(address);
        return false;   // which changes nothing
    }
    // Static, so it can be read after the object itself has been handed to Services. It outlives a
    // single test, which is why the constructor clears it.
    static inline std::vector<std::string> opened;
};

class RateUsDialogTest : public AppFixture {
protected:
    RateUsDialogTest() {
        data.Child("os_info").Append("android").Append("app_site").Set("free_ad_link", "our.app");
        StartContext();
        WriteAtlas("assets/global/spritesheets/rate_us",
                   {"pop_up", "star_1", "star_2", "star_3", "star_4", "star_5", "star_on", "exit_pop_up",
                    "feedback_pop_up", "text_area", "response_bg", "submit"});
        Services::instance().links = std::make_unique<StorePages>();
        StorePages::opened.clear();
        popup = std::make_unique<RateUsDialog>();
        popup->Show();
        RunUntilIdle();
        Run(1);   // it has unfolded
    }
    DisplayObject* Find(const std::string& name) {
        for (const auto& child : stage().children())
            if (const Ref<Container> layer = As<Container>(child))
                if (DisplayObject* const found = layer->ChildByName(name))
                    return found;
        return nullptr;
    }
    void Tap(const std::string& name) {
        const Point finger = Find(name)->StageBounds().center();
        application().TouchBegan(1, finger);
        application().TouchEnded(1, finger);
        Run(0.05);
    }
    std::unique_ptr<RateUsDialog> popup;
};

TEST_F(RateUsDialogTest, FourStarsLeadToTheStore) {
    Tap("star_4");
    Tap("exit_pop_up");   // is deaf now
    // Each tap has already run 0.05 s, so this reaches 1.3 s after the star: the popup still
    // stands, and 0.2 s later it is gone.
    Run(1.2);
    EXPECT_TRUE(Find("pop_up"));
    Run(0.2);
    EXPECT_EQ(StorePages::opened.size(), 1);
    EXPECT_FALSE(Find("pop_up"));
}

TEST_F(RateUsDialogTest, ThreeStarsAskForWords) {
    Tap("star_3");
    Run(2.2);
    ASSERT_TRUE(Find("submit"));
    EXPECT_FALSE(Find("response")->visible());
    std::string written;
    for (int i = 0; i < 100; ++i)
        written += "ё";
    TextInput::focused()->InsertText(written);
    Tap("submit");
    // The letter takes two bytes in UTF-8, so 100 of them make 200 bytes. The report holds the
    // first 198, which is 99 whole letters with none cut in half.
    EXPECT_EQ(ReportedEvents().back().parameters.Get("feedback").AsText(), written.substr(0, 2 * 99));
    EXPECT_TRUE(Find("response")->visible());
    Run(2.2);
    EXPECT_FALSE(Find("feedback_pop_up"));
    EXPECT_FALSE(Find("pop_up"));
    EXPECT_TRUE(StorePages::opened.empty());
}

}   // namespace
}   // namespace Brastel
