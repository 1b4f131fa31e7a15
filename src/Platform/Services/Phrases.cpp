#include "Platform/Services/Phrases.h"

#include "Platform/Device/Application.h"
#include "Platform/Services/Services.h"

#include <algorithm>
#include <functional>
#include <string>

namespace Platform {

namespace {

constexpr Phrases LANGUAGES[] = {
    {"en", "Yes", "No",
     "The picture is here:", "The picture could not be saved. Is there room left, and may one write here?",
     "Send this?", "Do you like this app?", "This leads out of the app, to"},
    {"de", "Ja", "Nein",
     "Das Bild ist hier:", "Das Bild konnte nicht gespeichert werden. Ist noch Platz, und darf man hier schreiben?",
     "Das verschicken?", "Gefällt dir diese App?", "Das führt aus der App hinaus, zu"},
    {"es", "Sí", "No",
     "El dibujo está aquí:", "No se ha podido guardar el dibujo. ¿Queda espacio y se puede escribir aquí?",
     "¿Enviar esto?", "¿Te gusta esta aplicación?", "Esto lleva fuera de la aplicación, a"},
    {"fr", "Oui", "Non",
     "Le dessin est ici :", "Le dessin n’a pas pu être enregistré. Reste-t-il de la place, et peut-on écrire ici ?",
     "Envoyer ceci ?", "Cette application te plaît ?", "Ceci mène hors de l’app, vers"},
    {"nl", "Ja", "Nee",
     "De tekening staat hier:", "De tekening kon niet worden bewaard. Is er nog ruimte, en mag men hier schrijven?",
     "Dit versturen?", "Vind je deze app leuk?", "Dit leidt uit de app, naar"},
    {"pt", "Sim", "Não",
     "O desenho está aqui:", "Não foi possível guardar o desenho. Ainda há espaço, e pode escrever-se aqui?",
     "Enviar isto?", "Gostas desta aplicação?", "Isto leva para fora da aplicação, para"},
    {"ru", "Да", "Нет",
     "Рисунок лежит здесь:", "Не удалось сохранить рисунок. Есть ли ещё место и можно ли сюда записывать?",
     "Отправить это?", "Тебе нравится это приложение?", "Это ведёт из приложения, на"},
};

}   // namespace

const Phrases& Say() {
    const std::function<std::string()>& choice = Services::instance().language;
    const std::string language = choice ? choice() : LanguagePart(Application::instance().device().systemLanguage);
    const auto phrases = std::ranges::find(LANGUAGES, language, &Phrases::language);
    return phrases == std::end(LANGUAGES) ? LANGUAGES[0] : *phrases;
}

}   // namespace Platform
