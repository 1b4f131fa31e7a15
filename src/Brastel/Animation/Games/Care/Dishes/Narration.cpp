/*
 * Tells the opening story: two figures speak in turn, their words appearing letter by letter in
 * clouds. The last letter of one speech starts the next, and the chain ends in Finish, which calls
 * onTold_. The story's tweens and delayed calls run in motions_, so that Skip can drop them at
 * once and go straight to Finish. The scene stays on the screen until Leave is called.
 */
#include "Brastel/Animation/Games/Care/Dishes/Narration.h"

#include "Brastel/Assets/IAsset.h"
#include "Brastel/Utils/Utils.h"

#include <stdexcept>

namespace Brastel {
namespace {

// The order must match LettersOf: 0 to 25 are the capitals, 26 to 51 the small letters and 52 the
// question mark.
constexpr std::string_view ALPHABET = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz?";
constexpr std::string_view CHILD_SAYS = "   Mom help me\n            please\nwash the dishes";
constexpr std::string_view PARENT_SAYS = "  How do you\nwant to wash\n         them?";

constexpr double LETTERS_PER_SECOND = 5;
constexpr double LETTER_FADE_SECONDS = 0.5;
constexpr double CLOUD_STAYS_SECONDS = 2;
constexpr double CLOUD_FADE_SECONDS = 1;

// Design units
constexpr Point CHILD_CLOUD{340, 440};
constexpr Point PARENT_CLOUD{123, 0};
constexpr Point TEXT_IN_CLOUD{30, 90};
constexpr Point CHILD_FEET{590, 1132};
constexpr Point PARENT_FEET{176, 1076};

std::vector<Ref<Texture>> LettersOf(GameAtlas& atlas) {
    std::vector<Ref<Texture>> letters = atlas.Frames("capital_");
    std::ranges::copy(atlas.Frames("small_"), std::back_inserter(letters));
    letters.push_back(atlas.Get("q_mark"));
    return letters;
}

void Act(const Ref<SkeldaSprite>& figure, const std::string& motion) {
    if (figure)
        figure->PlayAnimation(motion, SkeldaSprite::ENDLESS, 1, false, 0.2);
}

}   // namespace

Ref<Container> TextSpriteGenerator(const std::vector<Ref<Texture>>& letters, std::string_view text, double spaceWidth,
                                   double lineGap) {
    const Ref<Container> sprite = Create<Container>();
    Point pen;
    for (const char sign : text) {
        if (sign == ' ')
            pen.x += spaceWidth;
        else if (sign == '\n')
            pen = {0, pen.y + lineGap + (sprite->childCount() > 0 ? sprite->ChildAt(0)->height() : 0)};
        else if (const std::size_t index = ALPHABET.find(sign); index < letters.size())
            pen.x += sprite->AddImage(letters[index], pen)->width();
        else
            throw std::invalid_argument(std::string("No picture for the letter ") + sign);
    }
    return sprite;
}

Narration::Narration(Kitchen& kitchen, Callback onTold) : kitchen_(kitchen), onTold_(std::move(onTold)) {
    scene_->SetName("narration");
    scene_->AddChild(visit_.AddBackground(kitchen.files.narrationBackground.texture(), Visit::Fit::MIDDLE));
    visit_.screen().AddChild(scene_);
    visit_.OnTap(scene_, [this] { Skip(); });
    visit_.animator().Add(motions_);
    parent_.figure = AddFigure("parent", PARENT_FEET);
    child_.figure = AddFigure("child", CHILD_FEET);

    motions_->DelayCall([this] { typewriter_ = visit_.sounds().Loop(kitchen_.files.typewriter); }, 0);
    Say(child_, CHILD_SAYS, CHILD_CLOUD, [this] { Say(parent_, PARENT_SAYS, PARENT_CLOUD, [this] { Finish(); }); });
}

Ref<SkeldaSprite> Narration::AddFigure(const std::string& id, Point feet) {
    SkeldaGroupLoader* const figures = kitchen_.files.onlooker.figures;
    // Without a loader the story is told by the clouds alone; Act accepts the null figure.
    if (!figures || !figures->Loader(id))
        return nullptr;
    const Ref<SkeldaSprite> figure = visit_.NewFigure(*figures, id);
    figure->SetScale(visit_.scale());
    figure->SetPosition(visit_.OnBackground(feet - figure->rigView().position()));
    scene_->AddChild(figure);
    Act(figure, "idle");
    return figure;
}

void Narration::Say(Speaker& speaker, std::string_view words, Point place, Callback onSaid) {
    speaker.cloud = Create<Container>();
    speaker.cloud->SetScale(visit_.scale());
    speaker.cloud->SetPosition(visit_.OnBackground(place));
    scene_->AddChild(speaker.cloud);
    const Ref<Image> picture = speaker.cloud->AddImage(kitchen_.files.atlas.Get("cloud"), {});

    const Ref<Container> text = TextSpriteGenerator(LettersOf(kitchen_.files.atlas), words, 10, 20);
    // The text takes three quarters of the cloud's width: a cloud of 400 and a text of 600 give a
    // scale of 0.5.
    text->SetScale(0.75 * picture->width() / text->width());
    text->SetPosition(TEXT_IN_CLOUD);
    speaker.cloud->AddChild(text);

    Act(speaker.figure, "talk");
    // speaker is child_ or parent_, so the reference lasts as long as the Narration. onSaid does
    // not wait for the fade: the next speaker begins while this cloud can still be seen.
    TweenTextAlpha(*text, [this, &speaker, onSaid] {
        Act(speaker.figure, "idle");
        FadeOut(*speaker.cloud);
        onSaid();
    });
}

void Narration::TweenTextAlpha(const Container& text, Callback onTyped) {
    for (int index = 0; index < text.childCount(); ++index) {
        DisplayObject& letter = *text.ChildAt(index);
        letter.SetAlpha(0);
        // Letter 10 starts after 2 seconds and is fully visible at 2.5.
        Tween& fade = motions_->Animate(letter, LETTER_FADE_SECONDS).Alpha(1).Delay(index / LETTERS_PER_SECOND);
        // The last letter has the longest delay, so its end is the end of the text. A text without
        // letters would never call onTyped.
        if (index == text.childCount() - 1)
            fade.OnComplete(onTyped);
    }
}

void Narration::FadeOut(Container& cloud) {
    motions_->Animate(cloud, CLOUD_FADE_SECONDS).Alpha(0).Delay(CLOUD_STAYS_SECONDS).OnComplete([&cloud] {
        cloud.RemoveFromParent();
    });
}

void Narration::Skip() {
    // Comes before the clouds are destroyed: the tweens refer to them and their letters, and a
    // finished text would go on with the story.
    motions_->Purge();
    for (Speaker* const speaker : {&child_, &parent_}) {
        Utils::Destroy(std::exchange(speaker->cloud, nullptr).get());
        Act(speaker->figure, "idle");
    }
    Finish();
}

void Narration::Finish() {
    // Skip may come before the delayed call has started the sound.
    if (typewriter_)
        typewriter_->Stop();
    scene_->SetTouchable(false);
    CallOnce(onTold_);
}

void Narration::Leave() {
    // Finish does not wait for the last cloud, so its fade may still be running.
    motions_->Purge();
    scene_->RemoveFromParent();
}

}   // namespace Brastel
