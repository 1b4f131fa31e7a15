#include "Brastel/SceneInfra/NumberSprite.h"

namespace Brastel {

NumberSprite::NumberSprite(std::vector<Ref<Texture>> digits, const std::string& value, Color color)
    : digits_(std::move(digits)), color_(color) {
    UpdateSprite(value);
}

void NumberSprite::UpdateSprite(const std::string& value, bool, bool) {
    RemoveChildren();
    for (const char character : value) {
        const std::size_t digit = character >= '0' && character <= '9' ? std::size_t(character - '0') : 0;
        if (digit < digits_.size())
            AddImage(digits_[digit], {digits_.front()->width() * childCount(), 0})->SetColor(color_);
    }
}

}   // namespace Brastel
