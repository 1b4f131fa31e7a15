/*
 * Builds a bar from a background, a border and one dot for each point reached. The constructor
 * reads sizes and names from the XML, AddSceneObjects fetches the pictures and puts them on the
 * screen, and Increment adds dots until the bar is full. Before AddSceneObjects and after
 * RemoveSceneObjects, Increment does nothing.
 */
#include "Brastel/SceneInfra/Widgets/ProgressBar.h"

#include "Brastel/GameInterface/GameInfo.h"

#include <stdexcept>

namespace Brastel::SceneInfra {
namespace {

constexpr double TEXT_SIZE = 40;   // on a screen of the design's shape
constexpr double DESIGN_SHAPE = 1280.0 / 768;

}   // namespace

ProgressBar::ProgressBar(const XmlElement& xml, Callback onComplete, bool showsText)
    : points_(xml.Unsigned("points")), showsText_(showsText), onComplete_(std::move(onComplete)) {
    // The dot's size below is divided by this number.
    if (points_ == 0)
        throw std::invalid_argument("A bar without points: " + xml.Path());
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    dimensions_.InitFromXml(xml, context.scaleX(), context.scaleY(), context.stage());
    const AssetDimensions whole(0, 0, dimensions_.width, dimensions_.height);
    // The longer side is shared out: 10 points on 600 by 50 give dots of 60 by 50. A square bar
    // counts as upright.
    const AssetDimensions dot(0, 0, dimensions_.width / (isLandscape() ? points_ : 1),
                              dimensions_.height / (isLandscape() ? 1 : points_));
    border_ = AtlasItemInfo({}, xml.Text("border"), -1, &whole);
    background_ = AtlasItemInfo({}, xml.Text("bg"), -1, &whole);
    dot_ = AtlasItemInfo({}, xml.Text("dot"), -1, &dot);
}

void ProgressBar::AddSceneObjects(Container& parent, const TextureAtlas& atlas, std::uint32_t initialPoints) {
    border_.AssignTexture(atlas.Find(border_.name()));
    background_.AssignTexture(atlas.Find(background_.name()));
    dotTexture_ = atlas.Find(dot_.name());
    bar_->RemoveChildren();
    bar_->SetPosition({dimensions_.x, dimensions_.y});
    filled_ = 0;
    if (showsText_)
        AddText();
    bar_->AddChild(background_.image());
    bar_->AddChild(border_.image());
    parent.AddChild(bar_);

    isActive_ = true;
    // These points take the usual way through Increment, so isActive_ must be set already, and a
    // full start calls onComplete_ from here.
    for (std::uint32_t point = 0; point < initialPoints; ++point)
        Increment();
}

void ProgressBar::AddText() {
    const Stage& stage = GameInfo::gloablGameInfo().stage();
    const double shape = stage.width() / stage.height();
    // A stage of 1280 by 768 gives 40, and so does 768 by 1280. At 1024 by 768 the shape is 1.33
    // instead of 1.67, which gives 32.
    const double size = TEXT_SIZE * shape * (shape > 1 ? 1 / DESIGN_SHAPE : DESIGN_SHAPE);
    const double box = dimensions_.width / 10;
    text_ = Create<TextField>(box, box, "", size);
    text_->SetAutoSize(true);
    bar_->AddChild(text_);
    ShowPointsLeft();
}

void ProgressBar::ShowPointsLeft() {
    text_->SetText(std::to_string(remainingPoints()));
    // The text is centred anew each time because its width changes, as from 10 to 9.
    text_->SetPosition({(dimensions_.width - text_->width()) / 2, -text_->height()});
}

void ProgressBar::Increment() {
    if (!isActive_ || filled_ == points_)
        return;
    const auto dot = Create<Image>(dotTexture_);
    dot_.dim().InitDisplayObjectDims(*dot);
    if (isLandscape())
        dot->SetX(filled_ * dot_.dim().width);
    else
        dot->SetY(filled_ * dot_.dim().height);
    // filled_ still counts the dots before this one, so with dots 60 wide the third lies at x 120.
    // The border stays on top of them all.
    bar_->AddBelow(dot, *border_.image());
    ++filled_;
    if (text_)
        ShowPointsLeft();
    // This comes last and runs on a copy, because the owner may remove or destroy the bar in the
    // call.
    if (filled_ == points_)
        if (const Callback tell = onComplete_)
            tell();
}

void ProgressBar::RemoveSceneObjects() {
    isActive_ = false;
    bar_->RemoveChildren();
    bar_->RemoveFromParent();
    border_.Dispose();
    background_.Dispose();
    dotTexture_ = nullptr;
    text_ = nullptr;
}

}   // namespace Brastel::SceneInfra
