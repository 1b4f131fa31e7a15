#include "Brastel/Animation/Games/Hunting/FisherScene/PondLevel.h"

#include "Brastel/Assets/AssetDimensions.h"
#include "Brastel/Utils/Utils.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

namespace Brastel {

PondLevel::PondLevel(const Scene& scene, Animator& time, const Rectangle& fisher, const PondProgress& progress,
                     Events events)
    : scene_(scene), time_(time), fisher_(fisher), events_(std::move(events)) {
    pond_->SetName("pond");
    AddHook();
    AddFishes(progress);
    AddClouds();
    for (const Ref<PondFish>& fish : fishes_)
        if (fish->identity() == requiredFish_)
            pond_->BringToFront(*fish);
    scene.stage().AddChild(pond_);
}

// ---- what the element says ----

std::vector<Ref<Texture>> PondLevel::Pictures(const char* child, const char* prefix, std::size_t least) const {
    const XmlElement xml = scene_.xml().Child(child);
    std::vector<Ref<Texture>> pictures = scene_.AtlasTextures(xml.Text("atlas"), xml.Text(prefix));
    if (pictures.size() < least)
        throw std::out_of_range("Too few pictures \"" + xml.Text(prefix) + "\" for " + xml.Path());
    return pictures;
}

Ref<Texture> PondLevel::Picture(const char* child, const std::string& name) const {
    const XmlElement xml = scene_.xml().Child(child);
    if (const Ref<Texture> picture = scene_.AtlasTextureFromName(xml.Text("atlas"), name))
        return picture;
    throw std::out_of_range("No picture \"" + name + "\" for " + xml.Path());
}

Point PondLevel::OnFisher(const char* child) const {
    const XmlElement xml = scene_.xml().Child(child);
    return {fisher_.x + fisher_.width * xml.Number("xFisher"), fisher_.y + fisher_.height * xml.Number("yFisher")};
}

// ---- the first picture ----

void PondLevel::AddHook() {
    hook_ = pond_->AddImage(Picture("fishes", "hook"), {});
    hook_->SetName("hook");
    hook_->SetTouchable(false);
    if (const XmlElement xml = scene_.xml().Child("hook")) {
        hook_->SetScale(scene_.gameInfo().scale() * xml.Number("scale", 1));
        anchor_ = OnFisher("hook");
    } else {
        hook_->SetScale(fisher_.width / 15 / hook_->width());
        anchor_ = {fisher_.x, fisher_.y + fisher_.height * 60 / 260};
    }
    hookRest_ = {anchor_.x - hook_->width() / 2, anchor_.y};
    hook_->SetPosition(hookRest_);
}

void PondLevel::AddFishes(const PondProgress& progress) {
    const std::vector<Ref<Texture>> pictures = Pictures("fishes", "prefix", 1);
    kinds_ = pictures.size();
    std::vector<Ref<Texture>> contents;
    if (!scene_.xml().Child("content").Text("content_prefix").empty())
        contents = Pictures("content", "content_prefix", std::max<std::size_t>(kinds_, 2));
    const PondDeal deal = PondDeal::Draw(progress.numFishes(), int(kinds_), int(contents.size()));
    requiredFish_ = deal.wanted;
    needToFish_ = deal.wantedCount();

    const double width = scene_.stage().width();
    const double length = 0.9 * width / (width > scene_.stage().height() ? 9 : 5);
    const std::vector<double> columns =
        StartColumns(progress.numFishes(), int(Utils::RandomRange(1, width / length - 2)), width / length);
    for (const auto& [picture, identity] : deal.fishes) {
        const Ref<PondFish> fish =
            Create<PondFish>(identity, pictures[picture], contents.empty() ? Ref<Texture>() : contents[identity],
                             length, PondFish::Water{time_, width, progress.fishSpeed()});
        const double left = columns[fishes_.size()] * length;
        fish->SetPosition({left + length / 2, 0});
        fish->SetY(RandomizeFishY(*fish));
        left < 0.2 * width || (left <= 0.8 * width && RandomChance(0.5)) ? fish->goRight() : fish->goLeft();
        pond_->AddChild(fish);
        fishes_.push_back(fish);
        fishesTrackers_.push_back(std::make_unique<ButtonClickTracker>([this, &fish = *fish] { FishClicked(fish); }));
        fishesTrackers_.back()->StartTracking(fish);
    }
}

/// Any of the rows in which it has most room: all are equally fast, so two that set out together would never part.
double PondLevel::RandomizeFishY(const PondFish& fish) const {
    const double girth = fish.girth();
    const double height = scene_.stage().height();
    const int rows = std::max(1, int((height - fisher_.bottom()) / girth));
    const bool hasBanner = scene_.isBannerAvailable() && scene_.gameInfo().adWrapper();
    const double lift = hasBanner ? 120 * scene_.gameInfo().scaleY() - 0.6 * girth : 0;
    std::vector<double> heights;
    for (int row = 0; row < rows; ++row)
        heights.push_back(height - girth * (row + 0.5) - lift);
    Utils::RandomizeVector(heights);
    return std::ranges::min(heights, {}, [&](double y) { return Crowding(fish, y); });
}

/// How many others it would cover at that height, and then how many swim there at all.
std::pair<int, int> PondLevel::Crowding(const PondFish& fish, double y) const {
    int covered = 0;
    int inRow = 0;
    for (const Ref<PondFish>& other : fishes_) {
        if (other.get() == &fish || !other->parent() || std::abs(other->y() - y) > fish.girth() / 2)
            continue;
        ++inRow;
        covered += std::abs(other->x() - fish.x()) < fish.length();
    }
    return {covered, inRow};
}

void PondLevel::AddClouds() {
    constexpr double GROWTH = 4;
    const XmlElement xml = scene_.xml().Child("clouds");
    const Ref<Texture> wish = Pictures("content", "cloud_prefix", kinds_)[requiredFish_];
    AssetDimensions box;
    box.InitFromXml(xml, scene_.gameInfo().scale(), scene_.gameInfo().scale(), scene_.stage());

    const Ref<Image> cloud = pond_->AddImage(Picture("clouds", xml.Text("prefix")), {});
    cloud->SetTouchable(false);
    cloud->SetWidth(box.width / GROWTH);
    cloud->SetHeight(box.height / GROWTH);
    cloud->SetPosition(OnFisher("clouds") - Point{cloud->width(), cloud->height()});
    time_.Animate(*cloud, 2)
        .MoveTo(box.x, box.y)
        .ScaleX(GROWTH * cloud->scaleX())
        .ScaleY(GROWTH * cloud->scaleY())
        .OnComplete([this, cloud, wish] {
            const Ref<Image> picture = pond_->AddImage(wish, {});
            picture->SetName("wish_" + std::to_string(requiredFish_));
            picture->SetScale(0.75 * cloud->height() / wish->height());
            Utils::CenterAt(*picture, cloud->Bounds(pond_.get()).center());
            events_.onNaming(requiredFish_);
        });
}

// ---- a catch ----

void PondLevel::FishClicked(PondFish& fish) {
    if (needToFish_ == 0 || !fish.touchable() || std::exchange(isHookOut_, true))
        return;
    fish.Wiggle();
    pond_->BringToFront(*hook_);
    MoveHook({fish.x(), fish.y() - hook_->height()}).OnComplete([this, &fish] { ReelIn(fish); });
}

Tween& PondLevel::MoveHook(Point place) {
    constexpr double SECONDS = 2;
    static constexpr double THICKNESS = 4;
    return time_.Animate(*hook_, SECONDS).MoveTo(place.x, place.y).OnUpdate([this] {
        Utils::Destroy(line_);
        line_ = Create<Line>(anchor_, hook_->position() + Point{0.65 * hook_->width(), 0.1 * hook_->height()},
                             THICKNESS, 0);
        line_->SetTouchable(false);
        pond_->AddBelow(line_, *hook_);
    });
}

/// The fish hangs with its nose in the ring.
void PondLevel::ReelIn(PondFish& fish) {
    const Point underHook{hook_->width() / 2, 0.7 * hook_->height() + fish.length() / 2};
    const Point top = hookRest_ + underHook;
    fish.HangNoseUp();
    fish.SetPosition(hook_->position() + underHook);
    const double seconds = MoveHook(hookRest_).OnComplete([this] { Utils::Destroy(line_); }).seconds();
    time_.Animate(fish, seconds).MoveTo(top.x, top.y).OnComplete([this, &fish] {
        isHookOut_ = false;
        fish.identity() == requiredFish_ ? FishingSuccess(fish) : FishingFailed(fish);
    });
}

void PondLevel::FishingSuccess(PondFish& fish) {
    const Point pail = OnFisher("fish_remove_postion");
    const bool isLast = --needToFish_ == 0;
    fish.SetTouchable(false);
    time_.Animate(fish, 1).MoveTo(pail.x, pail.y).ScaleTo(0.5).Rotation(0).OnComplete([this, &fish, isLast] {
        fish.RemoveFromParent();
        if (isLast)
            CallOnce(events_.onAllCaught);
    });
    events_.onNaming(requiredFish_);
}

void PondLevel::FishingFailed(PondFish& fish) {
    fish.SetTouchable(false);   // who goes on tapping it would keep it on the rod
    fish.SetRotation(PI / 2);
    time_.Animate(fish, 1).Y(RandomizeFishY(fish)).OnComplete([&fish] {
        fish.SetTouchable(true);
        fish.SetRotation(0);
        fish.goRight();
    });
}

}   // namespace Brastel
