/*
 * Provides the ground for the mole games: a background chosen by chance, holes with a rim, and the
 * timing of a rise. Load chooses the background, and the other accessors refer to that choice
 * until the next Load. A hole is placed by the layout, attached to the ground, and can then hide a
 * figure between its picture and its rim.
 */
#include "Brastel/Animation/Games/Hunting/Burrows.h"

#include "Brastel/Animation/MiniGame/GameElement.h"
#include "Brastel/Assets/IAsset.h"
#include "Platform/Core/Random.h"
#include "Platform/Display/Quad.h"

#include <algorithm>
#include <stdexcept>

namespace Brastel::Moles {
namespace {

std::string HoleName(int position) {
    return "hole_" + std::to_string(position);
}

}   // namespace

Backgrounds::Backgrounds(GameAssets& assets, const XmlElement& xml) {
    const std::string stem = RequiredText(xml, "folder") + "/" + xml.Text("prefix");
    for (int number = 1; number <= RequiredCount(xml, "count"); ++number) {
        // Each picture gets a group of its own, so that a visit loads just the one chosen. The
        // files are numbered from 1.
        GameAssets& files = assets.AddGroup();
        choices_.push_back({&files, &files.AddPicture(stem + std::to_string(number) + ".png")});
    }
}

void Backgrounds::Load(Callback onLoaded) {
    // Unload acts on the current choice, so it must come before another Load, which may change it.
    // There must be at least one picture.
    number_ = RandomInteger(1, int(choices_.size()));
    chosen().files->Load(std::move(onLoaded));
}

Ref<Texture> Backgrounds::texture() const {
    return chosen().picture->texture();
}

Hole::Hole(GameAtlas& atlas, AssetsPositionerInfo& positioner, const std::string& texture, int position)
    : image_(atlas.NewImage(texture)), rim_(atlas.NewImage(texture + "_1")) {
    positioner.InsertObjectInPosition(HoleName(position), image_, false);
    image_->SetName(HoleName(position));
    // The rim takes the hole's scale first, as its height then sets the place where both lower
    // edges meet.
    rim_->SetScale(image_->scaleX());
    rim_->SetPosition({image_->x(), image_->y() + image_->height() - rim_->height()});
}

void Hole::Attach(Container& ground) {
    ground.AddChild(image_);
    ground.AddChild(rim_);
}

// Needs Attach first, for the parent. With a hole at 400, 100 high, a share of 0.6 and a picture
// 80 high, the line lies at 460 and the holder at 380. The picture starts at 80 within it, just
// below the line, and the mask covers two heights from there.
void Hole::Hide(const Ref<Container>& holder, Image& picture, double lineShare) {
    const Rectangle hole = bounds();
    holder->SetPosition({hole.center().x - picture.width() / 2, hole.y + lineShare * hole.height - picture.height()});
    picture.SetPosition({0, picture.height()});
    const Ref<Quad> underground = Create<Quad>(picture.width(), 2 * picture.height());
    underground->SetY(picture.height());
    holder->SetMask(underground, true);
    image_->parent()->AddChild(holder);
    // Added again to bring the rim in front of the new holder.
    image_->parent()->AddChild(rim_);
}

void RequireHoles(const XmlElement& holesMatrix, int count) {
    const std::vector<XmlElement> places = holesMatrix.Children("object");
    for (int position = 0; position < count; ++position)
        if (std::ranges::none_of(places,
                                 [&](const XmlElement& place) { return place.Text("name") == HoleName(position); }))
            throw std::invalid_argument("No " + HoleName(position) + " in " + holesMatrix.Path());
}

double RandomRiseSeconds(double shortest, double longest) {
    constexpr int STEPS = 10;
    // For 1 and 3 the base is 1.5 and a step 0.15, giving 1.65 to 3. For 2 and 3 the base is 2,
    // giving 2.1 to 3.
    const double base = std::max(longest / 2, shortest);
    return base + (longest - base) / STEPS * RandomInteger(1, STEPS);
}

}   // namespace Brastel::Moles
