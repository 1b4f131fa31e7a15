/*
 * Lets the player rub a broken nail smooth and then give it a shape. Moves of the file that hit
 * the nail count in progress_; within a stage the new picture fades in beneath the old one, and at
 * its end ShowStage sets up the following pair. FinishNail marks the finger as filed and brings
 * the strip of shapes, where a tap and a drop on the nail both end in ChooseShape.
 */
#include "Brastel/Animation/Games/Beauty/NailEditor/NailFiling.h"

namespace Brastel {
namespace {

constexpr std::string_view SHAPE_PREFIX = "nail_sharp_";
constexpr unsigned VISIBLE_SHAPES = 6;
constexpr double DUST_SECONDS = 1;
constexpr double SHAPES_AFTER_SECONDS = 1;

// Reads the middle column from the top down to the first pixel that is not fully transparent. An
// empty column gives 0, the picture's top.
int FirstRowOfTheMiddle(Texture& texture) {
    const Ref<Bitmap> pixels = PixelsOf(texture);
    for (int row = 0; row < pixels->height(); ++row)
        if (AlphaOf(pixels->Pixel(pixels->width() / 2, row)) > 0)
            return row;
    return 0;
}

}   // namespace

NailFiling::NailFiling(NailBench& bench, Listeners listeners)
    : bench_(bench),
      listeners_(std::move(listeners)),
      file_(bench.supplies.assets.NewImage("nail_file")),
      dust_(bench.visit.NewParticles(bench.supplies.sharpeningParticle)) {
    file_->SetScale(1.25 * bench.visit.scale());
}

// ---- filing ----

void NailFiling::ShowBrokenNail() {
    progress_ = {};
    ShowStage(bench_.NewNailPicture(bench_.finger().pictureName()));
    file_->SetPosition(
        {bench_.visit.stageWidth() - 1.2 * file_->width(), (bench_.visit.stageHeight() - file_->height()) / 2});
    bench_.carried->AddChild(dust_);
    bench_.carried->AddChild(file_);
    drag_.StartTracking(file_);
    ShowHint();
}

void NailFiling::ShowHint() {
    // One hit is enough: nothing sets this back, so later nails show no hint either.
    if (isFileUsed_)
        return;
    const Rectangle nail = bench_.nailBounds();
    HintManager::ShowMoveHint(bench_.hint, file_->position() + Point{0.55 * file_->width(), 0.65 * file_->height()},
                              {nail.center().x, nail.y + 0.4 * nail.height}, 0.75, 1.5);
}

// ShowNail empties the nail layer, so the fading picture is added after it and lies above the new
// one, which starts unseen. With nailIndex 2, a stage 1 that is not the smooth one takes
// "nail_broken_2_1". The tip's depth is forgotten because it belongs to the old picture.
void NailFiling::ShowStage(Ref<Image> fading) {
    const unsigned stage = progress_.stage();
    fading_ = std::move(fading);
    fading_->SetAlpha(1);
    bench_.ShowNail(bench_.NewNailPicture(stage == FilingProgress::SMOOTH_STAGE
                                              ? "nail_sharp"
                                              : "nail_broken_" + std::to_string(bench_.finger().nailIndex) + "_" +
                                                    std::to_string(stage)));
    bench_.nail().SetName(std::to_string(stage));
    bench_.nail().SetAlpha(0);
    bench_.nailLayer->AddChild(fading_);
    tipDepth_.reset();
}

void NailFiling::onSharperMove() {
    if (!FileHitsNail(file_->Bounds(bench_.layer.get()), fading_->Bounds(bench_.layer.get())))
        return;
    isFileUsed_ = true;
    if (std::exchange(bench_.isSoundGateOpen, false)) {
        RaiseDust();
        bench_.visit.sounds().Play(bench_.supplies.sharpeningSound, [this] { bench_.isSoundGateOpen = true; });
    }
    const FilingProgress::Outcome outcome = progress_.Hit();
    // The picture that has just faded in becomes the one to fade out. ShowStage sets both alphas
    // itself, hence the return.
    if (outcome == FilingProgress::Outcome::NEXT_STAGE)
        return ShowStage(Ref(bench_.nail()));
    bench_.nail().SetAlpha(progress_.opacity());
    fading_->SetAlpha(1 - progress_.opacity());
    if (outcome == FilingProgress::Outcome::FILED)
        FinishNail();
}

void NailFiling::RaiseDust() {
    const Image& nail = bench_.nail();
    // Row 40 at a scaleY of 0.5 lies 20 below the nail's top.
    if (!tipDepth_)
        tipDepth_ = FirstRowOfTheMiddle(*nail.texture()) * nail.scaleY();
    dust_->SetPosition({bench_.nailBounds().center().x, nail.y() + *tipDepth_});
    dust_->Start(DUST_SECONDS);
}

void NailFiling::FinishNail() {
    std::exchange(fading_, nullptr)->RemoveFromParent();
    dust_->Stop();
    drag_.StopTracking();
    file_->RemoveFromParent();
    // Set before onFiled, whose listener counts the filed nails. From here on nailIndex stands for
    // a shape and no longer for a broken picture.
    bench_.finger().Type = NailType::SHARP;
    bench_.finger().nailIndex = 1;
    shapes_ = CreateBrokenNailsScroller();
    shapes_->SlideIn(SHAPES_AFTER_SECONDS, listeners_.onShapesOffered);
    listeners_.onFiled();
}

// ---- shapes ----

void NailFiling::OfferShapes() {
    shapes_ = CreateBrokenNailsScroller();
    shapes_->SlideIn();
}

Ref<ItemStrip> NailFiling::CreateBrokenNailsScroller() {
    std::vector<ItemStrip::Item> items;
    for (const Ref<Texture>& shape : bench_.supplies.assets.Frames(SHAPE_PREFIX)) {
        const std::string name = shape->name();
        const auto pull = [this](Image& copy, Point finger) {
            copy.SetWidth(bench_.nail().width());
            copy.SetHeight(bench_.nail().height());
            // The finger holds the copy at 80% of its height: for a finger at y 300 and a copy 100
            // high the top is at 220, so most of the shape lies above the finger.
            copy.SetPosition(finger - Point{copy.width() / 2, 0.8 * copy.height()});
            copy.SetVisible(false);
        };
        const auto drop = [this, name](Image& copy) {
            if (copy.StageBounds().Intersects(bench_.nailBounds()))
                ChooseShape(name);
        };
        items.push_back({shape, name, [this, name](Image&) { ChooseShape(name); }, shape, pull, drop});
    }
    return Create<ItemStrip>(bench_, std::move(items), VISIBLE_SHAPES,
                             ItemStrip::Prices{bench_.supplies.assets, bench_.supplies.priceWidths.nailShapeCostWidth});
}

void NailFiling::ChooseShape(const std::string& name) {
    Nails::Finger& finger = bench_.finger();
    finger.Clear();
    // From "nail_sharp_12" this cuts the 11 characters of the prefix and reads 12. It comes before
    // GetContentSprite, which picks the rim of new content by it.
    finger.nailIndex = ReadUnsigned(name.substr(SHAPE_PREFIX.size()));
    bench_.ShowNail(bench_.NewNailPicture(name));
    bench_.GetContentSprite();
}

// Runs whenever a nail is left, also one that never had the file or the shapes out, so shapes_ may
// be empty.
void NailFiling::PutAway() {
    drag_.StopTracking();
    file_->RemoveFromParent();
    dust_->Stop(true);
    dust_->RemoveFromParent();
    if (const Ref<ItemStrip> shapes = std::exchange(shapes_, nullptr))
        shapes->Hide();
}

}   // namespace Brastel
