#pragma once

#include "Brastel/Animation/Games/Care/Dishes/Kitchen.h"

namespace Brastel {

/// Sets a text from pictures: 26 capitals, 26 small letters and the question mark. The result holds an image for each
/// of these, in the order of the text; any other sign but blank and line break throws.
Ref<Container> TextSpriteGenerator(const std::vector<Ref<Texture>>& letters, std::string_view text,
                                   double spaceWidth = 10, double lineGap = 5);

/// The little story: the child asks and the parent answers, letter by letter in a cloud each. A tap skips the rest.
class Narration {
public:
    Narration(Kitchen& kitchen, Callback onTold);
    void Leave();   // takes its screen away

private:
    struct Speaker {
        Ref<SkeldaSprite> figure;   // or null
        Ref<Container> cloud;       // while it shows
    };
    Ref<SkeldaSprite> AddFigure(const std::string& id, Point feet);
    void Say(Speaker& speaker, std::string_view text, Point place, Callback onSaid);
    void TweenTextAlpha(const Container& text, Callback onTyped);
    void FadeOut(Container& cloud);
    void Skip();
    void Finish();

    Kitchen& kitchen_;
    Visit& visit_ = kitchen_.visit;
    Callback onTold_;
    Ref<Container> scene_ = Create<Container>();
    Ref<Animator> motions_ = Create<Animator>();
    Speaker child_;
    Speaker parent_;
    Ref<SoundChannel> typewriter_;
};

}   // namespace Brastel
