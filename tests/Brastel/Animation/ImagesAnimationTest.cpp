/*
 * Tests animations that show a numbered series of image files, called books here, and the group
 * that hands them out in turn. Picture n is written 10 + n pixels wide, so `PictureIn` can tell
 * from the texture which one shows, and `LoadedCount` asks the assets how many are in memory. A
 * book has to be loaded before it starts on an animator, and its sprite leaves the stage when it
 * stops.
 */
#include "../Fixture.h"
#include "Brastel/SceneInfra/Animated/ImagesAnimationGroup.h"

namespace Brastel {
namespace {

/// A book whose pictures can be told by what they are made of: their own textures.
class ImagesAnimationTest : public AppFixture {
protected:
    static constexpr int PICTURES = 12;

    ImagesAnimationTest() {
        for (int number = 0; number < PICTURES; ++number)
            WritePicture("assets/global/book/" + std::to_string(number) + ".png", 10 + number, 10);
    }
    static std::string Book(int pictures, const std::string& attributes = "") {
        return "<images_animation folder=\"book\" file_extention=\".png\" width=\"100\" height=\"50\" "
               "animation_delay=\"0.1\" num_images=\"" +
               std::to_string(pictures) + "\" " + attributes + "/>";
    }
    void Load(ImagesAnimation& book) {
        bool isLoaded = false;
        book.Load([&] { isLoaded = true; });
        RunUntil([&] { return isLoaded; });
    }
    static int PictureIn(const ImagesAnimation& book) {   // −1: none
        const auto image = static_cast<const Image*>(book.AnimationSprite()->ChildAt(0));
        // The texture is measured and not the image, which is stretched to the size of the book:
        // 17 pixels mean picture 7.
        return image ? int(image->texture()->width()) - 10 : -1;
    }
    int LoadedCount() {
        int count = 0;
        for (int number = 0; number < PICTURES; ++number)
            count += assets().Asset(assets().FindAssetIndex("book/" + std::to_string(number) + ".png")).isLoaded();
        return count;
    }
};

TEST_F(ImagesAnimationTest, ItEndsOnceOrGoesRound) {
    // A round takes 3 × 0.1 s. After 1.05 s the cyclic book has ended three rounds at 0.9 s and
    // shows picture 1 of the fourth. The others end once, and then show nothing or keep picture 2.
    const struct {
        std::uint32_t attributes;
        int rounds;
        int shown;
    } CASES[] = {{0, 1, -1}, {ImagesAnimation::KEEP_LAST_IMAGE_ATTRIBUTE, 1, 2}, {3, 3, 1}};
    for (const auto& [attributes, rounds, shown] : CASES) {
        int ends = 0;
        const auto book = Create<ImagesAnimation>(XmlElement::Parse(Book(3)), gameInfo(), 1, attributes);
        Load(*book);
        book->StartAnimation(
            CentralAnimator(), [&] { ++ends; }, 20, 30);
        EXPECT_EQ(PictureIn(*book), 0);
        // The width comes from the XML; the picture itself is 10 pixels wide.
        EXPECT_EQ(stage().ChildAt(0)->width(), 100);
        Run(1.05);   // three rounds and a picture
        EXPECT_EQ(ends, rounds) << attributes;
        EXPECT_EQ(PictureIn(*book), shown) << attributes;
        book->StopAnimation();
        EXPECT_EQ(stage().childCount(), 0);
        book->Unload();
    }
    // Going round is refused when this attribute stands alone.
    EXPECT_THROW(
        ImagesAnimation(XmlElement::Parse(Book(3)), gameInfo(), 1, ImagesAnimation::CYCLIC_ANIMATION_ATTRIBUTE),
        std::invalid_argument);
}

TEST_F(ImagesAnimationTest, OneWithoutPicturesKeepsNobodyWaiting) {
    // A round without pictures still lasts one delay of 0.1 s, so 0.35 s bring three ends to the
    // cyclic book and one to the other.
    for (const auto& [attributes, rounds] : {std::pair{0u, 1}, {3u, 3}}) {
        const auto book = Create<ImagesAnimation>(XmlElement::Parse(Book(0)), gameInfo(), 1, attributes);
        Load(*book);
        int count = 0;
        book->StartAnimation(
            CentralAnimator(), [&] { ++count; }, 0, 0);
        Run(0.35);
        EXPECT_EQ(count, rounds);
        book->StopAnimation();
    }
}

TEST_F(ImagesAnimationTest, ALongOneKeepsFewPicturesAndLeavesNoneOut) {
    for (const std::string unloading : {"", "unload_images_only='true'"}) {
        SCOPED_TRACE(unloading);
        StartContext();   // or the second book would only borrow the pictures of the first
        const auto book =
            Create<ImagesAnimation>(XmlElement::Parse(Book(PICTURES, "is_partial_load='true' " + unloading)),
                                    gameInfo(), 1, ImagesAnimation::CYCLIC_LOAD_ATTRIBUTE | 2);
        Load(*book);
        // Only part of the twelve pictures is loaded at first. While the book runs there may be
        // one more, but never all.
        EXPECT_EQ(LoadedCount(), 8);
        book->StartAnimation(CentralAnimator(), nullptr, 0, 0);
        int last = 0;
        for (int step = 0; step < 200; ++step) {
            Run(1.0 / 60);
            const int now = PictureIn(*book);
            // A frame of 1/60 s is shorter than the delay, so from one step to the next the
            // picture stays or moves on by one; a larger jump means one was left out.
            EXPECT_TRUE(now == last || now == (last + 1) % PICTURES) << last << " before " << now;
            EXPECT_LE(LoadedCount(), 9);
            last = now;
        }
        // 200 steps are 3.33 s, which is 33 changes of picture: two rounds of twelve and then
        // picture 9.
        EXPECT_EQ(last, 33 % PICTURES);
        book->StopAnimation();
        book->Unload();
    }
}

TEST_F(ImagesAnimationTest, ItRestsWithItsAnimatorAndLeavesNoSoundBehind) {
    WriteSound("assets/global/hum.mp3");
    XmlElement xml = XmlElement::Parse(Book(PICTURES));
    xml.Append("sound").Set("file", "hum.mp3").Set("volume", 1).Set("is_periodic", "true");
    const auto book = Create<ImagesAnimation>(xml, gameInfo(), 1, 0);
    soundMngr().LoadGlobalSounds(nullptr);
    Load(*book);
    // The sounds were asked for without a callback, so this waits until they are there.
    RunUntilIdle();
    // Other sounds may be playing already, so only the difference counts.
    const int playing = SoundDevice::instance().playingCount();
    const auto own = Create<Animator>();
    // Below the central animator it moves along with `Run`, yet can be paused alone.
    CentralAnimator().Add(own);
    book->StartAnimation(*own, nullptr, 0, 0);
    Run(0.55);
    // The second in the pause does not count: after 0.55 s of its own time the book shows picture
    // 5.
    own->Pause();
    Run(1);
    own->Resume();
    EXPECT_EQ(PictureIn(*book), 5);
    book->StopAnimation();
    // With these last two arguments it goes on from picture 5, where it was stopped, and not from
    // the first.
    book->StartAnimation(*own, nullptr, 0, 0, true, false);
    EXPECT_EQ(PictureIn(*book), 5);

    // The second start comes without a stop and must replace the periodic sound, not add another.
    for (int start = 0; start < 2; ++start) {
        book->StartAnimation(*own, nullptr, 0, 0);
        Run(0.55);
        EXPECT_EQ(SoundDevice::instance().playingCount(), playing + 1);
    }
    book->StopAnimation();
    EXPECT_EQ(SoundDevice::instance().playingCount(), playing);

    book->StartAnimation(*own, nullptr, 0, 0);
    Run(0.55);
    book->Unload();
    EXPECT_EQ(SoundDevice::instance().playingCount(), playing) << "it was left without a stop";
    Load(*book);
    EXPECT_EQ(LoadedCount(), PICTURES);
}

TEST_F(ImagesAnimationTest, BooksTakeTurns) {
    ImagesAnimationGroup group(XmlElement::Parse("<group>" + Book(1) + Book(2) + Book(3) + "</group>"), gameInfo(), 1);
    ImagesAnimation& second = group.SelectAnimation();
    ImagesAnimation& third = group.SelectAnimation();
    ImagesAnimation& first = group.SelectAnimation();
    // Three calls give three different books, and the fourth gives the one of the first call
    // again. Which book of the list begins is not checked.
    EXPECT_TRUE(&first != &second && &second != &third && &first != &third);
    EXPECT_EQ(&group.SelectAnimation(), &second);
    EXPECT_FALSE(group.dim());
}

}   // namespace
}   // namespace Brastel
