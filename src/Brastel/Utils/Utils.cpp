#include "Brastel/Utils/Utils.h"

#include "Brastel/GameInterface/GameInfo.h"
#include "Platform/Core/EffectChance.h"
#include "Platform/Core/Random.h"
#include "Platform/Core/Text.h"
#include "Platform/Device/Application.h"
#include "Platform/Device/Timer.h"
#include "Platform/Display/Filter.h"

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <numeric>
#include <stdexcept>

namespace Brastel {

namespace {

/// Draws without putting back, unless repeats are allowed; fewer than asked for when there are no more.
template <class T>
std::vector<T> Pick(std::vector<T> candidates, std::size_t count, bool allowRepeats) {
    std::vector<T> picked;
    while (picked.size() < count && !candidates.empty()) {
        const auto place = candidates.begin() + std::ptrdiff_t(RandomIndex(candidates.size()));
        picked.push_back(*place);
        if (!allowRepeats)
            candidates.erase(place);
    }
    return picked;
}

bool isLetter(char sign) {
    return (sign >= 'a' && sign <= 'z') || (sign >= 'A' && sign <= 'Z');
}

bool isDigit(char sign) {
    return sign >= '0' && sign <= '9';
}

std::string Only(bool isKept(char), const std::string& text) {
    std::string kept;
    std::ranges::copy_if(text, std::back_inserter(kept), isKept);
    return kept;
}

int Compare(const auto& a, const auto& b) {
    return a < b ? -1 : a > b ? 1 : 0;
}

double DesignScale() {
    return GameInfo::gloablGameInfo().scale();
}
}   // namespace

Line::Line(Point from, Point to, double thickness, Color color)
    : Quad(from == to ? 0.1 : thickness, from == to ? 0.1 : Distance(from, to), from == to ? BLACK : color),
      from_(from),
      to_(to),
      thickness_(thickness) {
    const Point way = to - from;
    SetVisible(from != to);
    SetPosition(from);
    SetRotation(std::atan2(way.y, way.x) + 1.5 * PI);
}

// ---- chance ----

std::int32_t Utils::RandomRange(std::int32_t min, std::int32_t max, std::int32_t exclude) {
    return exclude == -1 ? RandomInteger(min, max) : RandomRangeUnique(min, max, {exclude});
}

std::int32_t Utils::RandomRangeUnique(std::int32_t min, std::int32_t max, const std::vector<std::int32_t>& excluded) {
    std::vector<std::int32_t> gaps;
    std::ranges::copy_if(excluded, std::back_inserter(gaps), [&](auto value) { return value >= min && value <= max; });
    std::ranges::sort(gaps);
    gaps.erase(std::ranges::unique(gaps).begin(), gaps.end());
    if (std::int64_t(gaps.size()) > std::int64_t(max) - min)
        return min;   // nothing is left to choose from
    std::int32_t value = RandomInteger(min, max - std::int32_t(gaps.size()));
    for (const std::int32_t gap : gaps)
        value += value >= gap;
    return value;
}

std::vector<std::int32_t> Utils::PickFromRandomRange(int count, std::int32_t min, std::int32_t max, bool allowRepeats) {
    std::vector<std::int32_t> candidates(std::max(max - min + 1, 0));
    std::iota(candidates.begin(), candidates.end(), min);
    return Pick(std::move(candidates), std::max(count, 0), allowRepeats);
}

std::vector<std::uint32_t> Utils::GetRandomIndexes(std::uint32_t max, std::uint32_t count,
                                                   const std::vector<std::uint32_t>& excluded, std::uint32_t min,
                                                   bool allowRepeats) {
    std::vector<std::uint32_t> candidates(max < min ? 0 : max - min + 1);
    std::iota(candidates.begin(), candidates.end(), min);
    std::erase_if(candidates, [&](auto index) { return std::ranges::find(excluded, index) != excluded.end(); });
    return Pick(std::move(candidates), count, allowRepeats);
}

// ---- order ----

int Utils::SortAlphaNum(const std::string& a, const std::string& b) {
    const int byLetters = Compare(Only(isLetter, a), Only(isLetter, b));
    return byLetters != 0 ? byLetters : Compare(ReadNumber(Only(isDigit, a)), ReadNumber(Only(isDigit, b)));
}

int Utils::SortFilesAlphaNum(const std::string& a, const std::string& b) {
    const auto nameOf = [](const std::string& path) { return path.substr(path.rfind('/') + 1); };
    return SortAlphaNum(nameOf(a), nameOf(b));
}

int Utils::SortFilesCreationDate(const Folder& folder, const std::string& a, const std::string& b) {
    return Compare(folder.ModifiedMs(b), folder.ModifiedMs(a));
}

std::vector<Ref<Texture>> Utils::GetAlfaNumTexturesFromAtlas(const TextureAtlas& atlas, const std::string& prefix) {
    std::vector<std::string> names = atlas.Names(prefix);
    std::ranges::stable_sort(names, [](const auto& a, const auto& b) { return SortAlphaNum(a, b) < 0; });
    std::vector<Ref<Texture>> textures;
    for (const std::string& name : names)
        textures.push_back(atlas.Find(name));
    return textures;
}

// ---- place, size and pivot ----

void Utils::AlignPivots(DisplayObject& object, const std::string& horizontal, const std::string& vertical) {
    object.AlignPivot(horizontal == "left"    ? 0
                      : horizontal == "right" ? 1
                                              : 0.5,
                      vertical == "top"      ? 0
                      : vertical == "bottom" ? 1
                                             : 0.5);
}

void Utils::AlignPivotsXY(DisplayObject& object, double px, double py) {
    if (object.scaleX() != 0 && object.scaleY() != 0)
        object.MovePivotTo({px / object.scaleX(), py / object.scaleY()});
}

Ref<Image> Utils::CreateImage(Ref<Texture> texture, double x, double y, double width, double height) {
    auto image = Create<Image>(std::move(texture));
    image->SetScale(DesignScale());
    if (width != 0)
        image->SetWidth(width);
    if (height != 0)
        image->SetHeight(height);
    if (width == 0 && height != 0)
        image->SetScaleX(image->scaleY());
    if (height == 0 && width != 0)
        image->SetScaleY(image->scaleX());
    image->SetPosition({x, y});
    return image;
}

void Utils::AdjustImageSize(DisplayObject& object) {
    constexpr double WIDTH = 413;
    constexpr double HEIGHT = 251;
    const double width = object.width();
    const double height = object.height();
    if (width == 0 || height == 0)
        return;
    const double growth = DesignScale() * std::min(WIDTH / width, HEIGHT / height);
    object.SetScaleX(object.scaleX() * growth);
    object.SetScaleY(object.scaleY() * growth);
}

void Utils::ChangeParent(DisplayObject& object, Container& newParent) {
    const Point before = object.Bounds(&newParent).center();
    const double parentScaleX = GlobalScaleX(newParent);
    const double parentScaleY = GlobalScaleY(newParent);
    const double scaleX = GlobalScaleX(object);
    const double scaleY = GlobalScaleY(object);

    newParent.AddChild(Ref(object));
    if (parentScaleX == 0 || parentScaleY == 0)
        return;   // nothing in there can be seen
    object.SetScaleX(scaleX / parentScaleX);
    object.SetScaleY(scaleY / parentScaleY);
    object.SetPosition(object.position() + before - object.Bounds(&newParent).center());
}

void Utils::CenterAt(DisplayObject& object, Point place) {
    object.SetPosition(object.position() + place - object.BoundsThrough(object.ToParent()).center());
}

void Utils::StretchOnto(DisplayObject& object, const Rectangle& place) {
    object.SetWidth(place.width);
    object.SetHeight(place.height);
    object.SetPosition({place.x, place.y});
}

double Utils::GlobalScale(const DisplayObject& object) {
    return GlobalScaleX(object);
}

double Utils::GlobalScaleX(const DisplayObject& object) {
    return object.scaleX() * (object.parent() ? GlobalScaleX(*object.parent()) : 1);
}

double Utils::GlobalScaleY(const DisplayObject& object) {
    return object.scaleY() * (object.parent() ? GlobalScaleY(*object.parent()) : 1);
}

double Utils::GetAngle(Point p1, Point p2) {
    const double distance = Distance(p1, p2);
    const double slope = distance == 0 ? 0 : std::asin(std::abs(p1.y - p2.y) / distance);
    const double turn = p1.y < p2.y ? slope : -slope;
    return p1.x < p2.x ? turn : PI - turn;
}

std::uint32_t Utils::modDistance(std::uint32_t a, std::uint32_t b, std::uint32_t m) {
    return b >= a ? b - a : m - (a - b);
}

std::vector<std::uint32_t> Utils::GetMediaianIndexes(std::uint32_t n) {
    const std::uint32_t middle = n / 2;
    std::vector<std::uint32_t> indexes{middle};
    for (std::uint32_t step = 1; indexes.size() < n; ++step) {
        indexes.push_back(middle - step);
        if (indexes.size() < n)
            indexes.push_back(middle + step);
    }
    return indexes;
}

// ---- movement ----

Ref<Tween> Utils::TweenIt(DisplayObject& object, const std::string& kindName, double time, Ref<Tween> tween) {
    if (tween && !tween->isComplete())
        return tween;
    const std::string kind = LowerCase(kindName);
    if (kind == "none")
        return nullptr;
    if (kind == "random") {
        constexpr const char* KINDS[] = {"slidefromleft", "slidefromtop", "grow"};
        return TweenIt(object, EffectRandomElement(KINDS), time);
    }

    if (tween)
        tween->Reset(object, time);
    else
        tween = Create<Tween>(object, time);
    const Point place = object.position();
    if (kind == "slidefromleft") {
        object.SetX(0);
        tween->MoveTo(place.x, place.y);
    } else if (kind == "slidefromtop") {
        object.SetY(0);
        tween->MoveTo(place.x, place.y);
    } else if (kind == "grow") {
        AlignPivots(object);
        tween->ScaleX(0.9 * object.scaleX()).ScaleY(0.9 * object.scaleY()).Repeat(Tween::ENDLESS).Reverse();
    } else if (kind == "pop") {
        const Point center = object.OwnBounds().center();
        object.SetPivotX(center.x);
        object.SetPivotY(center.y);
        tween->Width(1.1 * object.width()).Height(1.1 * object.height()).Repeat(2).Reverse();
    } else if (const auto turned = As<PerspectiveFilter>(object.filter()); turned && kind == "flip") {
        const auto turn = [turned, known = Weak<DisplayObject>(object)](double radians) {
            turned->turnY = radians;
            known->Changed();
        };
        tween->Number([turned] { return turned->turnY; }, turn, 0);
    }
    return tween;
}

namespace {
std::vector<Weak<Image>> coinsInFlight;
}

void Utils::AnimateCoin(Ref<Texture> texture, Container& parent, double fromX, double fromY, double toX, double toY,
                        Callback onComplete, double scale, double time) {
    scale *= GameInfo::gloablGameInfo().scale();
    auto coin = Create<Image>(std::move(texture));
    AlignPivots(*coin);
    coin->SetTouchable(false);   // the finger that won it is still there
    coin->SetPosition({fromX, fromY});
    coin->SetScale(scale);
    coinsInFlight.push_back(coin);
    parent.AddChild(coin);

    // The callback keeps the coin: what it pays is paid even when somebody has cleared the coins away.
    CentralAnimator()
        .Animate(*coin, time)
        .Y(toY)
        .ScaleTo(0.3 * scale)
        .OnComplete([coin, onComplete = std::move(onComplete)] {
            coin->RemoveFromParent();
            std::erase_if(coinsInFlight, [&](const Weak<Image>& known) { return !known || known == coin.get(); });
            if (onComplete)
                onComplete();
        });
    CentralAnimator().Animate(*coin, time, EaseInBack).X(toX);
}

void Utils::removeCoins() {
    for (const Weak<Image>& coin : std::exchange(coinsInFlight, {}))
        if (const Ref<Image> flying = coin.Lock())
            flying->RemoveFromParent();
}

namespace {

void DriveOn(const Weak<DisplayObject>& known, std::vector<Path> paths, Callback onTweenDone) {
    constexpr double UNITS_PER_SECOND = 80;
    constexpr double TURN_SECONDS = 0.5;
    if (paths.empty()) {
        if (onTweenDone)
            onTweenDone();
        return;
    }
    DisplayObject& car = *known;
    const Point next{paths.front().x, paths.front().y};
    paths.erase(paths.begin());

    const double degrees =
        std::remainder(std::atan2(car.y() - next.y, car.x() - next.x) * 180 / PI - Utils::deg2rad(car.rotation()), 360);
    const double rotation = Utils::deg2rad(degrees);
    if (car.alpha() == 0) {   // it only now comes into sight
        car.SetAlpha(0.1);
        car.SetRotation(rotation);
        CentralAnimator().Animate(car, TURN_SECONDS).Alpha(1);
    } else {
        CentralAnimator().Animate(car, TURN_SECONDS).Rotation(rotation);
    }
    CentralAnimator()
        .Animate(car, Distance(car.position(), next) / UNITS_PER_SECOND)
        .MoveTo(next.x, next.y)
        .OnComplete([known, paths = std::move(paths), onTweenDone = std::move(onTweenDone)]() mutable {
            DriveOn(known, std::move(paths), std::move(onTweenDone));
        });
}

}   // namespace

void Utils::TweenImage(DisplayObject& car, std::vector<Path> paths, Callback onTweenDone) {
    if (!paths.empty()) {
        car.SetAlpha(0);
        car.SetPosition({paths.front().x, paths.front().y});
        car.SetRotation(PI / 2);
        paths.erase(paths.begin());
    }
    DriveOn(car, std::move(paths), std::move(onTweenDone));
}

void Utils::DelayedFunctionCall(double milliseconds, Callback callback) {
    Timer::CallLater(milliseconds, std::move(callback));
}

// ---- display trees ----

void Utils::Destroy(DisplayObject* object) {
    if (!object)
        return;
    const Ref keep(*object);
    if (const auto* container = dynamic_cast<Container*>(object))
        for (const Ref<DisplayObject>& child : std::vector(container->children()))
            Destroy(child);
    const Ref<DisplayObject> mask = object->mask();
    object->Dispose();
    Destroy(mask);
}

void Utils::ClearCache(std::vector<Ref<DisplayObject>>& cache) {
    for (const Ref<DisplayObject>& object : std::exchange(cache, {}))
        Destroy(object);
}

Ref<Image> Utils::CloneImage(const Image& image) {
    auto clone = Create<Image>(image.texture());
    clone->SetScaleX(image.scaleX());
    clone->SetScaleY(image.scaleY());
    clone->SetPosition(image.position());
    clone->SetPivotX(image.pivotX());
    clone->SetPivotY(image.pivotY());
    clone->SetAlpha(image.alpha());
    clone->SetRotation(image.rotation());
    clone->SetTouchable(image.touchable());
    clone->SetColor(image.color());
    clone->SetSmoothing(image.smoothing());
    clone->SetBlendMode(image.blendMode());
    const Ref<Image> picture = As<Image>(image.mask());
    clone->SetMask(picture ? Ref<DisplayObject>(CloneImage(*picture)) : image.mask(), image.isMaskInverted(),
                   image.maskThreshold());
    return clone;
}

Ref<Container> Utils::CloneSprite(const Container& container) {
    auto clone = Create<Container>();
    const auto cloneImagesOf = [&](const Container& source, const auto& self) -> void {
        for (const Ref<DisplayObject>& child : source.children()) {
            if (const auto image = As<Image>(child))
                clone->AddChild(CloneImage(*image));
            else if (const auto inner = As<Container>(child))
                self(*inner, self);
        }
    };
    cloneImagesOf(container, cloneImagesOf);
    return clone;
}

// ---- digits and texts ----

Ref<Container> Utils::Number2Image(const std::string& text, const std::vector<Ref<Texture>>& digits, Color color,
                                   double scale) {
    auto number = Create<Container>();
    double x = 0;
    for (const char sign : text) {
        auto digit = Create<Image>(digits.at(isDigit(sign) ? sign - '0' : 0));
        digit->SetScale(DesignScale() * scale);
        digit->SetColor(color);
        digit->SetX(x);
        x += digit->width();
        number->AddChild(digit);
    }
    return number;
}

std::string Utils::AddLeadingZero(std::uint32_t number, std::size_t width) {
    const std::string digits = std::to_string(number);
    return std::string(width - std::min(width, digits.size()), '0') + digits;
}

std::vector<std::string> Utils::Split(const std::string& text, char separator) {
    std::vector<std::string> parts(1);
    for (const char sign : text) {
        if (sign == separator)
            parts.emplace_back();
        else if (sign != ' ')
            parts.back() += sign;
    }
    return parts;
}

// ---- built-in pictures ----

Ref<Texture> Utils::GetTexture(const std::string& name) {
    const Ref<Bitmap> picture = DecodePicture(Folder::Application().Read("assets/global/built_in/" + name + ".png"));
    return Texture::FromBitmap(*picture);
}

std::vector<Ref<Texture>> Utils::GetTextures(const std::string& prefix, int first, int last) {
    std::vector<Ref<Texture>> textures;
    for (int number = first; number <= last; ++number)
        textures.push_back(GetTexture(prefix + std::to_string(number)));
    return textures;
}

// ---- files and layouts ----

void Utils::SaveFile(const std::string& name, std::span<const std::uint8_t> bytes, std::size_t offset,
                     std::size_t length, const std::string& extension, const std::optional<std::string>& folderName) {
    if (offset >= bytes.size())
        return;
    const auto piece = bytes.subspan(offset, std::min(length, bytes.size() - offset));
    const Folder folder = folderName ? Folder(Folder::Storage().PathOf(*folderName)) : Folder::Cache();
    const std::string file = name + extension;
    const std::string unfinished = file + Folder::UNFINISHED;

    if (offset == 0) {
        folder.Write(unfinished, piece);
    } else {
        std::error_code notThere;
        if (std::filesystem::file_size(folder.PathOf(unfinished), notThere) != offset)
            throw std::runtime_error(file + ": a piece of it is missing");
        folder.Append(unfinished, piece);
    }
    if (offset + piece.size() == bytes.size())
        folder.Move(unfinished, file);
}

void Utils::RemovePlatformSpecificElements(XmlElement& element) {
    for (const XmlElement& child : element.Children())
        if (child.Has("is_ios") && child.Flag("is_ios") != GameInfo::gloablGameInfo().isIOS())
            element.Remove(child);
}

XmlElement Utils::ForThisPlatform(XmlElement xml) {
    RemovePlatformSpecificElements(xml);
    return xml;
}

XmlElement Utils::GetById(const XmlElement& element, const std::string& id) {
    for (const XmlElement& child : element.Children())
        if (child.Has("id") && child.Text("id") == id)
            return child;
    return {};
}

}   // namespace Brastel
