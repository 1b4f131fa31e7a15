#include "ColoringApp/SceneInfra/ColorsPicker.h"

#include "Brastel/SceneInterface/Scene.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/RenderTexture.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

namespace ColoringApp {
namespace {

constexpr double SHELF_HEIGHT = 160;   // from the palette's upper edge to `bottom`
constexpr double ITEM_HEIGHT = 170;
constexpr double ROW_X = 120;
constexpr double ITEM_PITCH = 1.2;   // in widths of an item
constexpr double PALM_REST = 10;     // takes no colour: a hand that holds the device lies there

constexpr int FIRST_PENCIL_COLOR = 3;
constexpr int FIRST_PAINT_COLOR = 4;

constexpr double SLIDE_SECONDS = 0.5;
constexpr double SCROLL_SECONDS = 0.5;
constexpr double BOUNCE_SECONDS = 0.5;   // one way
constexpr double RAISE_SECONDS = 0.22;
constexpr double SINK_SECONDS = 0.15;

std::string ColorTexture(const std::string& prefix, int colorIndex) {
    return prefix + "_00" + Utils::AddLeadingZero(colorIndex, 2) + "_img";
}

/// The pixel where a bucket shows nothing but its colour, seen from the upper left of its whole picture.
Rectangle PlainSpot(const Texture& bucket) {
    constexpr double ALONG = 125.0 / 181;
    const double width = bucket.width();
    const double height = bucket.height();
    const Point spot = width > height ? Point{width * ALONG, height / 2} : Point{width / 2, height * ALONG};
    return {std::floor(spot.x), std::floor(spot.y), 1, 1};
}

/// The first pixel, column by column, that is neither white nor empty; else the last one.
Color CodeOf(const Bitmap& pattern) {
    Color code = 0;
    for (int x = 0; x < pattern.width(); ++x)
        for (int y = 0; y < pattern.height(); ++y)
            if (code = pattern.Pixel(x, y); code != 0xFFFFFFFF && code != 0)
                return code;
    return code;
}

DisplayObject& PictureOf(const Container& swatch) {
    return *swatch.ChildAt(0);   // a price and the brush lie above it
}

double HeightOf(const Container& swatch) {
    return PictureOf(swatch).height() * swatch.scaleY();
}

}   // namespace

ColorsPicker::ColorsPicker(Scene& scene, ColorsChanged onColorsChanged, const AssetDimensions& canvas,
                           std::uint32_t bottom, std::uint32_t bannerHeight)
    : scene_(scene),
      onColorsChanged_(std::move(onColorsChanged)),
      bottom_(bottom),
      bannerHeight_(bannerHeight),
      spectrumTap_([this] { EnterSpectrum(); }),
      spectrum_(scene, canvas) {
    brush_->SetTouchable(false);
}

ColorsPicker::~ColorsPicker() {
    CentralAnimator().Remove(bounce_);
}

double ColorsPicker::itemHeight() const {
    return ITEM_HEIGHT * scene_.gameInfo().scale();
}

// ---- the paints ----

/// One pixel of each bucket, read back from the graphics card in a single strip: the atlas need not stay in memory.
void ColorsPicker::BuildColorTable() {
    const auto spots = Create<Container>();
    for (int i = 0; i < COLORS_COUNT; ++i) {
        const std::string name = ColorTexture(paints_.colorPrefix, i);
        const Ref<Texture> bucket = scene_.AtlasTextureFromName(ATLAS_NAME, name);
        if (!bucket)
            throw std::runtime_error("No picture " + name + " in the coloring spritesheet");
        spots->AddImage(Create<Texture>(*bucket, PlainSpot(*bucket)), {double(i), 0});
    }
    const Ref<Bitmap> strip = DrawToBitmap(*spots, COLORS_COUNT, 1);
    for (const Color color : strip->pixels())
        colorCode_.push_back(color & 0xFFFFFF);
    colorCode_[WHITE_COLOR_INDEX] = 0xFFFFFFFF;
    for (int i = 0; i < COLORS_COUNT; ++i)
        if (i != WHITE_COLOR_INDEX && i != FIRST_PENCIL_COLOR && i != FIRST_PAINT_COLOR)
            magicColorCode_.push_back(colorCode_[i]);
}

void ColorsPicker::BuildSwatches() {
    const std::size_t patterns = scene_.AtlasTextures(ATLAS_NAME, pencils_.patternPrefix).size();
    if (patterns != PATTERNS_COUNT)
        throw std::runtime_error(
            "Incorrect number of pattern images in the coloring spritesheet; expected patterns are " +
            std::to_string(PATTERNS_COUNT) + " while there are " + std::to_string(patterns) + "now!");
    patternTextures_ = scene_.AtlasTextures(ATLAS_NAME, "pattern_");
    BuildSwatches(pencils_);
    BuildSwatches(paints_);
}

void ColorsPicker::BuildSwatches(Row& row) {
    const std::vector<Ref<Texture>> patterns = scene_.AtlasTextures(ATLAS_NAME, row.patternPrefix);
    for (int i = 0; i < COLORS_COUNT; ++i) {
        AddSwatch(row, patterns.at(i), COLORS_COUNT + i, row.patternPrefix + std::to_string(i + 1));
        AddSwatch(row, scene_.AtlasTextureFromName(ATLAS_NAME, ColorTexture(row.colorPrefix, i)), i, "");
    }
}

void ColorsPicker::AddSwatch(Row& row, Ref<Texture> texture, int number, const std::string& itemName) {
    const auto picture = Create<Image>(std::move(texture));
    picture->SetScale(scene_.gameInfo().scale());
    picture->SetName(itemName);
    const auto swatch = Create<Container>();
    swatch->SetName(std::to_string(number));
    swatch->AddChild(picture);
    row.swatches.push_back(swatch);
    row.taps.push_back(std::make_unique<ButtonClickTracker>([this](DisplayObject& tapped) { SwatchClicked(tapped); }));
    if (!patternsCosts_ || itemName.empty())
        return;
    // A pattern that is chosen in one row is chosen in both, so its pen and its bucket have one price.
    const std::string pattern = std::to_string(number - COLORS_COUNT + 1);
    const std::string bucket = paints_.patternPrefix + pattern;
    patternsCosts_->AddCost(patternsCosts_->IsFree(bucket) ? pencils_.patternPrefix + pattern : bucket, *swatch,
                            {row.taps.back().get()}, *scene_.Atlas(ATLAS_NAME), ItemsCostManager::WIDTH_FRACTION,
                            row.badgeY);
}

// ---- on the screen ----

void ColorsPicker::AddColors(bool isPencilMode) {
    if (colorCode_.empty())
        BuildColorTable();
    if (paints_.swatches.empty())
        BuildSwatches();
    BuildScroll(pencils_);
    BuildScroll(paints_);

    isPencilMode_ = isPencilMode;
    isShown_ = true;
    selectedColorIndex_ = isPencilMode ? FIRST_PENCIL_COLOR : FIRST_PAINT_COLOR;
    isPattern_ = false;
    for (Row* const row : {&pencils_, &paints_})
        row->swatches[selectedPlace()]->SetY(0);
    GiveBrushTo(*paints_.swatches[selectedPlace()]);
    AddShelf();
    ScrollToSelection();
}

/// Its window is higher than the row, for the brush in the chosen bucket, and ends where the shelf does.
void ColorsPicker::BuildScroll(Row& row) {
    const GameInfo& gameInfo = scene_.gameInfo();
    const double height = row.height * itemHeight();
    const double x = ROW_X * gameInfo.scaleX();
    const double width = scene_.stage().width() - x;
    row.scroll = Create<ScrollContainer>(width, height);
    row.scroll->SetPosition({x, itemHeight() - height});
    row.scroll->SetVerticalScrolling(false);
    row.scroll->SetFastDeceleration(true);
    row.scroll->SetClipping(false);
    const auto window = Create<Quad>(width, itemHeight() + SHELF_HEIGHT * gameInfo.scaleY() - row.scroll->y());
    window->SetY(-itemHeight());
    row.scroll->SetMask(window);

    const bool isStanding = &row == &paints_;
    const Ref<Texture> shadow = isStanding ? scene_.AtlasTextureFromName(ATLAS_NAME, "bucket_shadow") : nullptr;
    double nextX = 0;
    for (const Ref<Container>& swatch : row.swatches) {
        if (isStanding)
            swatch->SetScale(itemHeight() / PictureOf(*swatch).height());
        const Point place{nextX, row.restingY * itemHeight()};
        if (shadow) {   // it stays on the shelf when the bucket is lifted
            const Ref<Image> image = row.scroll->content().AddImage(shadow, place);
            image->SetScale(gameInfo.scale());
            image->SetTouchable(false);
        }
        swatch->SetPosition(place);
        row.scroll->content().AddChild(swatch);
        nextX += ITEM_PITCH * PictureOf(*swatch).width() * swatch->scaleX();
    }
}

void ColorsPicker::AddShelf() {
    const GameInfo& gameInfo = scene_.gameInfo();
    Stage& stage = scene_.stage();
    sprite_->RemoveChildren();
    sprite_->AddChild(activeRow().scroll);

    if (bannerHeight_ > 0) {
        const auto strip = Create<Image>(scene_.AtlasTextureFromName(ATLAS_NAME, "play_bg_down_banner"));
        strip->SetSmoothing(Smoothing::NONE);   // a few pixels, stretched: their edge would grow pale
        strip->SetWidth(stage.width());
        strip->SetHeight(bannerHeight_);
        strip->SetY(stage.height() - bannerHeight_);
        stage.AddChild(strip);
        bannerStrip_ = strip;
    }

    AddSpectrumButton();
    spectrum_.Initialize([this] { ExitSpectrum(); });
    spectrum_.Control()->SetPosition({-stage.width(), 0});
    sprite_->AddChild(spectrum_.Control());

    const auto palmRest = Create<Quad>(2 * stage.width(), PALM_REST * gameInfo.scale());
    palmRest->SetAlpha(0);
    palmRest->SetPosition({-stage.width(), SHELF_HEIGHT * gameInfo.scaleY() - palmRest->height()});
    sprite_->AddChild(palmRest);

    sprite_->SetPosition({isSpectrumActive_ ? stage.width() : 0, top()});
    sprite_->SetTouchable(true);
    stage.AddChild(sprite_);
}

/// A wheel of colours, larger than the sign on it: small fingers should hit it.
void ColorsPicker::AddSpectrumButton() {
    const GameInfo& gameInfo = scene_.gameInfo();
    const AssetDimensions place =
        AssetDimensions::CreateScaledDim(24, 29, 54, 79, gameInfo.scaleX(), gameInfo.scaleY());
    const auto sign = Create<Image>(scene_.AtlasTextureFromName(ATLAS_NAME, "lt_btn"));
    place.InitDisplayObjectDims(*sign);
    const auto wheel = Create<Image>(scene_.AtlasTextureFromName(ATLAS_NAME, "spectrum_wheel"));
    wheel->SetScale(gameInfo.scale());
    Utils::CenterAt(*wheel, {place.x + place.width / 2, place.y + place.height / 2});

    spectrumButton_ = Create<Container>();
    spectrumButton_->SetName("lt_btn");
    spectrumButton_->AddChild(wheel);
    spectrumButton_->AddChild(sign);
    sprite_->AddChild(spectrumButton_);
}

double ColorsPicker::top() const {
    return bottom_ - SHELF_HEIGHT * scene_.gameInfo().scaleY();
}

void ColorsPicker::RemoveColors(bool dispose) {
    StopBounce();
    CentralAnimator().RemoveTweensOf(*sprite_);
    isShown_ = false;
    if (bannerStrip_)
        bannerStrip_->Dispose();
    bannerStrip_ = nullptr;
    spectrumTap_.StopTracking();
    spectrum_.Remove();
    sprite_->RemoveChildren();
    spectrumButton_ = nullptr;
    for (Row* const row : {&pencils_, &paints_}) {
        if (row->scroll)
            row->scroll->content().RemoveChildren();
        row->scroll = nullptr;
        if (!dispose)
            continue;
        row->taps.clear();
        row->swatches.clear();
    }
    if (!dispose)
        return;
    brush_->RemoveFromParent();
    brush_->RemoveChildren();
    patternTextures_.clear();
}

void ColorsPicker::SetPencilModeEnabled(bool isPencilMode) {
    if (isPencilMode == isPencilMode_ || !isShown_)
        return;
    StopBounce();
    const Ref<ScrollContainer> previous = activeRow().scroll;
    isPencilMode_ = isPencilMode;
    sprite_->ReplaceChild(*previous, activeRow().scroll);
    if (bannerStrip_)
        scene_.stage().AddChild(bannerStrip_);
    if (spectrumTap_.TrackedObject()) {   // unless the scene has taken all input away
        RemoveEventsListners();
        AddEventsListners();
    }
    ScrollToSelection();
}

// ---- touches ----

void ColorsPicker::AddEventsListners() {
    if (!isShown_)
        return;
    Row& row = activeRow();
    for (std::size_t i = 0; i < row.taps.size(); ++i)
        row.taps[i]->StartTracking(row.swatches[i]);
    spectrumTap_.StartTracking(spectrumButton_);
    if (patternsCosts_) {
        patternsCosts_->StartTrackers();
        patternsCosts_->StopOriginalTrackers();
    }
}

void ColorsPicker::RemoveEventsListners() {
    for (Row* const row : {&pencils_, &paints_})
        for (const auto& tap : row->taps)
            tap->StopTracking(true);
    spectrumTap_.StopTracking();
    if (patternsCosts_)
        patternsCosts_->ClearTrackers();
}

// ---- choosing ----

void ColorsPicker::SwatchClicked(const DisplayObject& swatch) {
    const int number = std::stoi(swatch.name());
    Select(number % COLORS_COUNT, number >= COLORS_COUNT);
}

void ColorsPicker::Select(int colorIndex, bool isPattern) {
    const Color previousCode = colorCode_[selectedColorIndex_];
    if (colorIndex != selectedColorIndex_ || isPattern != isPattern_) {
        StopBounce();
        for (Row* const row : {&pencils_, &paints_})
            MoveSelectedSwatch(*row, false);
        selectedColorIndex_ = colorIndex;
        isPattern_ = isPattern;
        for (Row* const row : {&pencils_, &paints_})
            MoveSelectedSwatch(*row, true);
        GiveBrushTo(*paints_.swatches[selectedPlace()]);
    }
    onColorsChanged_(previousCode, colorCode_[selectedColorIndex_]);
}

void ColorsPicker::MoveSelectedSwatch(Row& row, bool isRaised) {
    Container& swatch = *row.swatches[selectedPlace()];
    const double y = isRaised ? 0 : row.restingY * itemHeight();
    CentralAnimator().RemoveTweensOf(swatch);
    if (&row != &activeRow())
        return swatch.SetY(y);
    CentralAnimator().Animate(swatch, isRaised ? RAISE_SECONDS : SINK_SECONDS, isRaised ? EaseOutBack : EaseOut).Y(y);
}

/// Its pictures are as wide as a bucket and stand on the same ground.
void ColorsPicker::GiveBrushTo(Container& bucket) {
    if (brush_->childCount() == 0)
        for (const char* const part : {"brush_handle", "brush_tip"})
            if (const Ref<Texture> texture = scene_.AtlasTextureFromName(ATLAS_NAME, part))
                brush_->AddImage(texture, {0, 0})->SetName(part);
    if (const auto tip = dynamic_cast<Image*>(brush_->ChildByName("brush_tip")))
        tip->SetColor(isPattern_ ? WHITE : colorCode_[selectedColorIndex_] & 0xFFFFFF);
    brush_->SetScale(scene_.gameInfo().scale());
    brush_->SetY(PictureOf(bucket).height() - brush_->height());
    bucket.AddChild(brush_);
}

void ColorsPicker::ScrollToSelection() {
    if (isShown_)
        activeRow().scroll->ScrollTo({activeRow().swatches[selectedPlace()]->x(), 0}, SCROLL_SECONDS);
}

void ColorsPicker::ForceSelectedColorToWhite() {
    if (!isShown_)
        return;
    Select(WHITE_COLOR_INDEX, false);
    ScrollToSelection();
}

void ColorsPicker::AnimateSelectedColor() {
    if (!isShown_ || CentralAnimator().Contains(*bounce_))
        return;
    const Row& row = activeRow();
    Container& swatch = *row.swatches[selectedPlace()];
    CentralAnimator().RemoveTweensOf(swatch);
    swatch.SetY(0);
    bounce_->Reset(swatch, BOUNCE_SECONDS).Y(row.bounce * HeightOf(swatch)).Repeat(2).Reverse();
    CentralAnimator().Add(bounce_);
}

void ColorsPicker::StopBounce() {
    if (!CentralAnimator().Contains(*bounce_))
        return;
    CentralAnimator().Remove(bounce_);
    activeRow().swatches[selectedPlace()]->SetY(0);
}

// ---- what to paint with ----

Color ColorsPicker::RGB() const {
    return isSpectrumActive_ ? spectrum_.SelectedColor() : colorCode_.at(selectedColorIndex_);
}

Ref<Bitmap> ColorsPicker::SelectedPattern() {
    return isPattern_ && !isSpectrumActive_ ? SelectedPatternData().bitmap : nullptr;
}

Color ColorsPicker::SelectedPatternCode() {
    return isPattern_ ? SelectedPatternData().code : 0xFFFFFFFF;
}

const ColorsPicker::Pattern& ColorsPicker::SelectedPatternData() {
    Pattern& pattern = patterns_[selectedColorIndex_];
    if (!pattern.bitmap) {
        const auto image = Create<Image>(patternTextures_.at(selectedColorIndex_));
        pattern.bitmap = DrawToBitmap(*image, int(image->width()), int(image->height()));
        pattern.code = CodeOf(*pattern.bitmap);
    }
    return pattern;
}

Color ColorsPicker::RandomMagicRGB() {
    Utils::RandomizeVector(magicColorCode_);
    return magicColorCode_.at(magicColorCode_.size() / 2);
}

// ---- the spectrum, to the left of the shelf ----

void ColorsPicker::EnterSpectrum() {
    scene_.gameInfo().ReportEventWithParam("button", "spectrum");
    activeRow().scroll->StopScrolling();
    isSpectrumActive_ = true;
    Slide(scene_.stage().width(), nullptr);
}

void ColorsPicker::ExitSpectrum() {
    isSpectrumActive_ = false;
    Slide(0, [this] { ScrollToSelection(); });
}

void ColorsPicker::Slide(double x, Callback onDone) {
    constexpr double REST_SECONDS = 0.4;   // or a second tap would buy what has come under the finger
    sprite_->SetTouchable(false);          // what passes by is not meant
    CentralAnimator()
        .Animate(*sprite_, SLIDE_SECONDS)
        .X(x)
        .OnComplete(callbacks_.Bind([this, onDone = std::move(onDone)] {
            CentralAnimator().DelayCall(callbacks_.Bind([this] { sprite_->SetTouchable(true); }), REST_SECONDS);
            if (onDone)
                onDone();
        }));
}

}   // namespace ColoringApp
