/*
 * Drives a loader over six fake files whose loads end only when a test says so. The order in which
 * loads start is collected as letters in one string, and finished loaders are counted, so both can
 * be compared at any moment. Load starts a loader and End finishes files by their letters.
 */
#include "Brastel/Assets/AssetsLoader.h"

#include "../Fixture.h"

namespace Brastel {
namespace {

/// A file whose end the test decides. It writes its letter down when its load starts.
class Letter : public IAsset {
public:
    Letter(char letter, std::string& started) : letter_(letter), started_(started) {}
    void Load(const std::string&, Callback onLoadComplete) override {
        started_ += letter_;
        onLoadComplete_ = std::move(onLoadComplete);
    }
    void End() {
        // Set before the callback runs, because whoever is called may ask at once whether the file
        // is loaded.
        isLoaded_ = true;
        CallOnce(onLoadComplete_);
    }
    void Dimensions(const AssetDimensions&) override {}
    void Unload() override {}
    std::string LanguageBasePath(const std::string& path) const override { return path; }
    bool isLoaded() const override { return isLoaded_; }
    // A held callback is the sign of a running load, so Load has to be given one that is not
    // empty.
    bool isLoadingInProgress() const override { return bool(onLoadComplete_); }
    bool isLoadFailed() const override { return false; }
    bool isLanguageSpecific() const override { return false; }

private:
    char letter_;
    std::string& started_;
    bool isLoaded_ = false;
    Callback onLoadComplete_;
};

class AssetsLoaderTest : public AppFixture {
protected:
    Ref<AssetsLoader> Load(const std::string& letters) {
        std::vector<AssetLoadInfo> files;
        for (const char letter : letters)
            files.emplace_back(*letters_.at(letter - 'a'), "");
        return Create<AssetsLoader>(files, [this] { ++calls_; });
    }
    void End(const std::string& letters) {
        for (const char letter : letters)
            letters_.at(letter - 'a')->End();
    }

    // Declared before the letters, which keep a reference to it and are destroyed first.
    std::string started_;
    int calls_ = 0;
    std::vector<Ref<Letter>> letters_{Create<Letter>('a', started_), Create<Letter>('b', started_),
                                      Create<Letter>('c', started_), Create<Letter>('d', started_),
                                      Create<Letter>('e', started_), Create<Letter>('f', started_)};
};

TEST_F(AssetsLoaderTest, FourLoadAtOnceAndTheLatestOfTheOthersComesNext) {
    Load("abcdef");
    EXPECT_EQ(started_, "abcd");
    // One free place lets in f, the last of the two that wait, and e has to wait for the next.
    End("b");
    EXPECT_EQ(started_, "abcdf");
    End("acdf");
    EXPECT_EQ(started_, "abcdfe");
    EXPECT_EQ(calls_, 0);
    End("e");
    EXPECT_EQ(calls_, 1);
    Load("abc");   // nothing to do
    EXPECT_EQ(calls_, 2);
    Load("");
    EXPECT_EQ(calls_, 3);
}

TEST_F(AssetsLoaderTest, AFileThatSomebodyElseLoadsIsAwaitedAndNotLoadedTwice) {
    Load("ab");
    Load("bb");
    EXPECT_EQ(started_, "ab");
    End("ab");
    EXPECT_EQ(calls_, 1);
    // The callback of b belongs to the first loader. The second one, which also names b twice,
    // notices the end only as time runs on.
    Run(0.15);
    EXPECT_EQ(calls_, 2);
    EXPECT_EQ(started_, "ab");
}

TEST_F(AssetsLoaderTest, AClosedLoaderFinishesInSilence) {
    // Closing silences the callback but does not cancel the files: e has not started yet and still
    // gets its turn.
    Load("abcde")->Close();
    End("abcd");
    EXPECT_EQ(started_, "abcde");
    End("e");
    Run(0.2);
    EXPECT_EQ(calls_, 0);
}

}   // namespace
}   // namespace Brastel
