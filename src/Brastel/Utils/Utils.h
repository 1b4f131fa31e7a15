#pragma once

#include "Brastel/Names.h"
#include "Platform/Animation/Tween.h"
#include "Platform/Core/Random.h"
#include "Platform/Core/Xml.h"
#include "Platform/Device/Files.h"
#include "Platform/Display/Container.h"
#include "Platform/Display/Image.h"
#include "Platform/Display/Quad.h"
#include "Platform/Display/TextureAtlas.h"

#include <cmath>
#include <concepts>
#include <cstdint>
#include <optional>
#include <span>
#include <string>
#include <utility>
#include <vector>

namespace Brastel {

/// A point on a way, with the angle to take there.
struct Path {
    double x = 0;
    double y = 0;
    double Rotate = -1;
};

/// A straight segment: a thin quad from one point to the other, lying on the left of that direction.
class Line : public Quad {
public:
    Line(Point from, Point to, double thickness, Color color);
    Point from() const { return from_; }
    Point to() const { return to_; }
    double thickness() const { return thickness_; }

private:
    Point from_;
    Point to_;
    double thickness_;
};

/// Small things that scenes, popups and games do again and again.
class Utils {
public:
    // ---- chance; both ends are included ----
    static std::int32_t RandomRange(std::int32_t min, std::int32_t max, std::int32_t exclude = -1);
    /// With a bound that is not whole: `min` plus a whole number, and so up to almost one more than `max`.
    template <class Min, class Max>
    requires std::floating_point<std::common_type_t<Min, Max>>
    static double RandomRange(Min min, Max max) { return std::floor(RandomNumber() * (double(max) - min + 1)) + min; }
    static std::int32_t RandomRangeUnique(std::int32_t min, std::int32_t max,
                                          const std::vector<std::int32_t>& excluded);
    static std::vector<std::int32_t> PickFromRandomRange(int count, std::int32_t min, std::int32_t max,
                                                         bool allowRepeats = false);
    /// The upper end comes first here.
    static std::vector<std::uint32_t> GetRandomIndexes(std::uint32_t max, std::uint32_t count,
                                                       const std::vector<std::uint32_t>& excluded = {},
                                                       std::uint32_t min = 0, bool allowRepeats = false);
    /// A new list in any order; the old one is left empty.
    template <class T>
    static std::vector<T> Shuffle(std::vector<T>& list) {
        std::vector<T> shuffled = std::exchange(list, {});
        RandomizeVector(shuffled);
        return shuffled;
    }
    template <class T>
    static void RandomizeVector(std::vector<T>& list) {
        for (std::size_t size = list.size(); size > 1; --size)
            std::swap(list[RandomIndex(size)], list[size - 1]);
    }

    // ---- order ----
    /// −1, 0 or 1: letters first, then the digits as a number, so "sticker_2" comes before "sticker_10".
    static int SortAlphaNum(const std::string& a, const std::string& b);
    /// The same for two files by their names, whatever folders they lie in.
    static int SortFilesAlphaNum(const std::string& a, const std::string& b);
    /// The same for two files of a folder by age, the newest first.
    static int SortFilesCreationDate(const Folder& folder, const std::string& a, const std::string& b);
    static std::vector<Ref<Texture>> GetAlfaNumTexturesFromAtlas(const TextureAtlas& atlas,
                                                                 const std::string& prefix = "");

    // ---- place, size and pivot ----
    /// "left", "center" or "right"; "top", "center" or "bottom". The object stays where it is on the screen.
    static void AlignPivots(DisplayObject& object, const std::string& horizontal = "center",
                            const std::string& vertical = "center");
    static void AlignPivotsXY(DisplayObject& object, double px, double py);   // measured in the parent's units
    static Ref<Image> CreateImage(Ref<Texture> texture, double x, double y, double width = 0, double height = 0);
    static void AdjustImageSize(DisplayObject& object);                       // into 413 × 251 design units
    static void ChangeParent(DisplayObject& object, Container& newParent);    // same size and place on the screen
    static void CenterAt(DisplayObject& object, Point place);                 // in its parent, wherever its pivot is
    static void StretchOnto(DisplayObject& object, const Rectangle& place);   // upright, with its pivot in its corner
    static double GlobalScale(const DisplayObject& object);
    static double GlobalScaleX(const DisplayObject& object);
    static double GlobalScaleY(const DisplayObject& object);
    static void MatchScale(DisplayObject& object, const DisplayObject& model) { object.SetScale(GlobalScale(model)); }
    static double GetAngle(Point p1, Point p2);
    static double deg2rad(double degrees) { return degrees * PI / 180; }
    static std::uint32_t modDistance(std::uint32_t a, std::uint32_t b, std::uint32_t m);
    static std::vector<std::uint32_t> GetMediaianIndexes(std::uint32_t n);

    // ---- movement ----
    /// "slideFromLeft", "slideFromTop", "grow", "pop", "flip", "none", "random". The caller adds it to an animator. One
    /// that still runs is given back unchanged. A flip turns the object's PerspectiveFilter to the front.
    static Ref<Tween> TweenIt(DisplayObject& object, const std::string& kind, double time = 1,
                              Ref<Tween> tween = nullptr);
    static void AnimateCoin(Ref<Texture> texture, Container& parent, double fromX, double fromY, double toX, double toY,
                            Callback onComplete = nullptr, double scale = 1, double time = 1);
    static void removeCoins();
    static void TweenImage(DisplayObject& car, std::vector<Path> paths, Callback onTweenDone = nullptr);
    static void DelayedFunctionCall(double milliseconds, Callback callback);

    // ---- display trees ----
    static void Destroy(DisplayObject* object);
    static void Destroy(const Ref<DisplayObject>& object) { Destroy(object.get()); }
    static void ClearCache(std::vector<Ref<DisplayObject>>& cache);
    static Ref<Image> CloneImage(const Image& image);
    static Ref<Container> CloneSprite(const Container& container);

    // ---- digits and texts ----
    static Ref<Container> Number2Image(const std::string& text, const std::vector<Ref<Texture>>& digits,
                                       Color color = WHITE, double scale = 1);
    static std::string AddLeadingZero(std::uint32_t number, std::size_t width);
    static std::string NumberToString(std::uint32_t number, std::size_t width) { return AddLeadingZero(number, width); }
    static std::vector<std::string> Split(const std::string& text, char separator = ',');   // blanks removed

    // ---- pictures that are there before any asset is loaded: "assets/global/built_in/NAME.png" ----
    static Ref<Texture> GetTexture(const std::string& name);
    static std::vector<Ref<Texture>> GetTextures(const std::string& prefix, int first, int last);

    // ---- files and layouts ----
    /// Writes a file in one go or piece by piece, each following the one before. It takes the place of the old one when
    /// its last byte is there. `folder` lies in the storage folder; without one the file goes to the cache.
    static void SaveFile(const std::string& name, std::span<const std::uint8_t> bytes, std::size_t offset,
                         std::size_t length, const std::string& extension = ".png",
                         const std::optional<std::string>& folder = std::nullopt);
    static void RemovePlatformSpecificElements(XmlElement& element);
    static XmlElement ForThisPlatform(XmlElement xml);   // the same, for a list of initialisers
    static XmlElement GetById(const XmlElement& element, const std::string& id);
};

}   // namespace Brastel
