/*
 * Checks that pictures saved in the background end up in storage as the last request for each left
 * them, and that a picture whose write failed is stored along with a later one. The fixture starts
 * saves, waits until the saver reports none in progress, and reads the top left pixel back from
 * the stored file.
 */
#include "QuillamoreApp/Pictures/SaveColoredImageProcess.h"

#include "Platform/Device/Files.h"
#include "tests/Brastel/Fixture.h"

namespace QuillamoreApp {
namespace {

class SaveColoredImageProcessTest : public AppFixture {
protected:
    static constexpr Color RED = 0xFFFF0000;
    static constexpr Color GREEN = 0xFF00FF00;
    const PictureId cat{"animals", "cat"};
    const PictureId rose{"garden", "rose"};
    SaveColoredImageProcess saver{gameInfo()};

    void Save(const PictureId& picture, Color color) { saver.StartSave(picture, Bitmap(4, 4, color)); }
    void Wait() {
        RunUntil([this] { return !saver.isSaveInProgress(); });
    }
    // A missing file gives 0, which differs from both opaque colors, so this also shows that a
    // picture was deleted.
    static Color Saved(const PictureId& picture) {
        const std::string file = "assets/global/" + picture.SavedPicture();
        return Folder::Storage().Exists(file) ? DecodePicture(Folder::Storage().Read(file))->Pixel(0, 0) : 0;
    }
};

TEST_F(SaveColoredImageProcessTest, TheLastRequestWins) {
    Save(cat, RED);
    application().Step();
    Save(rose, RED);
    Save(cat, GREEN);   // while the first is being written
    Wait();
    EXPECT_EQ(Saved(cat), GREEN);
    EXPECT_EQ(Saved(rose), RED);

    Save(cat, RED);
    saver.Delete(cat);
    Wait();
    EXPECT_EQ(Saved(cat), 0U);
}

TEST_F(SaveColoredImageProcessTest, APictureThatWasNotWrittenComesWithTheNextOne) {
    const char* const FOLDER = "assets/global/new_icon_user_pictures";
    // The plain file takes the folder's name, so the cat cannot be written and one error is
    // reported.
    Folder::Storage().WriteText(FOLDER, "A file where a folder should be");
    Save(cat, RED);
    Wait();
    EXPECT_EQ(errors().size(), 1U);
    Folder::Storage().Delete(FOLDER);
    Save(rose, GREEN);
    Wait();
    EXPECT_EQ(Saved(cat), RED);
    EXPECT_EQ(Saved(rose), GREEN);
}

}   // namespace
}   // namespace QuillamoreApp
