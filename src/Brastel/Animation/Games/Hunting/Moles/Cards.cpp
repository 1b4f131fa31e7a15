/*
 * Assembles the cards for the level grid and the hammer shop out of atlas pictures. Each card
 * starts from a background picture at its origin, and whatever is added later is sized and placed
 * by that background. The cards carry no tap handling: whoever asks for one places it and connects
 * it.
 */
#include "Brastel/Animation/Games/Hunting/Moles/Cards.h"

#include "Brastel/Animation/Games/Hunting/Moles/MoleRules.h"
#include "Brastel/GameInterface/GameInfo.h"
#include "Brastel/SceneInfra/Widgets/NumberSprite.h"
#include "Platform/Display/Filter.h"
#include "Platform/Display/TextField.h"

#include <cmath>

namespace Brastel::Moles {
namespace {

// Centres by the background and not by the card, whose own size could grow with what has been
// added to it. The picture must have its final size before the call.
void AddInMiddle(Container& card, const Ref<Image>& picture, const Image& background) {
    picture->SetPosition({(background.width() - picture->width()) / 2, (background.height() - picture->height()) / 2});
    card.AddChild(picture);
}

// Sets the stars side by side, the middle one half a star higher. With a background of 300 by 200
// at scale 1, the margin is 10 and a star 80 wide; they stand at x = 30, 110 and 190, and if they
// are 80 high, at y = 70, 30 and 70. The layout is written for three stars, so a different
// MOST_STARS would need another.
void AddStarArc(Container& card, GameAtlas& atlas, const Image& background, int stars) {
    const double margin = 10 * background.scale();
    const double width = background.width() / 3 - 2 * margin;
    for (int index = 0; index < MOST_STARS; ++index) {
        const Ref<Image> star = atlas.NewImage(index < stars ? "Levels/level_star_full" : "Levels/level_star_empty");
        star->SetWidth(width);
        // Setting the width changes the horizontal scale alone; copying it keeps the star in
        // proportion.
        star->SetScaleY(star->scaleX());
        star->SetPosition({(background.width() - 3 * width) / 2 + index * width,
                           background.height() - (index == 1 ? 2 : 1.5) * star->height() - margin});
        card.AddChild(star);
    }
}

void AddPriceBadge(Container& item, GameAtlas& atlas, const Image& background, int price) {
    const Ref<Image> badge = atlas.NewImage(price > 0 ? "coins_counter" : "watch_video");
    badge->SetWidth(background.width() * 2 / 3);
    badge->SetScaleY(badge->scaleX());
    badge->SetPosition({(background.width() - badge->width()) / 2, background.height() - badge->height()});
    item.AddChild(badge);
    // A hammer without a positive price has no number to show, and the badge stands by itself.
    if (price <= 0)
        return;
    const auto text = Create<TextField>(std::trunc(badge->width()), std::trunc(badge->height()), std::to_string(price),
                                        48 * background.scale(), WHITE);
    text->SetAutoScale(true);
    text->SetPosition({badge->x() + badge->width() / 7, badge->y()});
    item.AddChild(text);
}

}   // namespace

Ref<Container> NewLevelSprite(GameAtlas& atlas, int level, bool isUnlocked, int stars) {
    const auto card = Create<Container>();
    const Ref<Image> background = atlas.NewImage("Levels/level_bg");
    card->SetName("level_" + std::to_string(level + 1));
    card->AddChild(background);
    if (!isUnlocked) {
        AddInMiddle(*card, atlas.NewImage("Levels/lock"), *background);
        return card;
    }
    const double scale = background->scale();
    const auto number = Create<NumberSprite>(atlas.Frames("s_"), std::to_string(level + 1));
    // The number is still unscaled at this point, hence the factor. Setting its scale first would
    // count it twice.
    number->SetPosition({(background->width() - number->width() * scale) / 2, 15 * scale});
    number->SetScale(scale);
    card->AddChild(number);
    AddStarArc(*card, atlas, *background, stars);
    return card;
}

Ref<Container> NewHammerItem(GameAtlas& atlas, const Hammer& hammer, bool isSelected, bool isOpened) {
    const Ref<Image> background = atlas.NewImage("item_bg");
    const Ref<Image> picture = atlas.NewImage(hammer.name);
    picture->SetHeight(0.8 * background->height());
    // The proportions are fixed, whatever those of the picture: a background 200 high gives a
    // hammer 160 high and 100 wide.
    picture->SetWidth(picture->height() / 1.6);

    const auto display = Create<Container>();
    display->AddChild(background);
    AddInMiddle(*display, picture, *background);
    // The filter sits on the inner container, so the badge and the lock, which are added to the
    // outer one, stay bright.
    if (!isOpened || !isSelected) {
        const auto dark = Create<ColorMatrixFilter>();
        dark->Tint(BLACK, 0.5);
        display->SetFilter(dark);
    }

    const auto item = Create<Container>();
    item->AddChild(display);
    if (!isOpened) {
        AddPriceBadge(*item, atlas, *background, hammer.price);
        // Away from mobile devices a tap opens such a hammer at once, so it gets no lock.
        const bool isPresent = hammer.price == Hammer::BY_VIDEO && !GameInfo::gloablGameInfo().isMobileDevice();
        if (!isPresent)
            AddInMiddle(*item, atlas.NewImage("lock"), *background);
    }
    return item;
}

}   // namespace Brastel::Moles
