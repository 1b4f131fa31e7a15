#include "Platform/Services/Phrases.h"

#include "Platform/Device/Application.h"
#include "Platform/Services/Services.h"

#include <algorithm>
#include <functional>
#include <string>

namespace Platform {

namespace {

constexpr Phrases LANGUAGES[] = {
    {"en", "Yes", "No", "The picture is here:",
     "The picture could not be saved. Is there room left, and may one write here?", "Send this?",
     "Do you like this app?", "This leads out of the app, to", "Quillamore is open already. Look for its window."},
    {"de", "Ja", "Nein",
     "Das Bild ist hier:", "Das Bild konnte nicht gespeichert werden. Ist noch Platz, und darf man hier schreiben?",
     "Das verschicken?", "Gefällt dir diese App?", "Das führt aus der App hinaus, zu",
     "Quillamore ist schon offen. Sieh nach, wo sein Fenster ist."},
    {"es", "Sí", "No",
     "El dibujo está aquí:", "No se ha podido guardar el dibujo. ¿Queda espacio y se puede escribir aquí?",
     "¿Enviar esto?", "¿Te gusta esta aplicación?", "Esto lleva fuera de la aplicación, a",
     "Quillamore ya está abierto. Busca su ventana."},
    {"fr", "Oui", "Non",
     "Le dessin est ici :", "Le dessin n’a pas pu être enregistré. Reste-t-il de la place, et peut-on écrire ici ?",
     "Envoyer ceci ?", "Cette application te plaît ?", "Ceci mène hors de l’app, vers",
     "Quillamore est déjà ouvert. Cherche sa fenêtre."},
    {"nl", "Ja", "Nee", "De tekening staat hier:",
     "De tekening kon niet worden bewaard. Is er nog ruimte, en mag men hier schrijven?", "Dit versturen?",
     "Vind je deze app leuk?", "Dit leidt uit de app, naar", "Quillamore is al open. Zoek zijn venster."},
    {"pt", "Sim", "Não",
     "O desenho está aqui:", "Não foi possível salvar o desenho. Ainda há espaço, e é permitido salvar aqui?",
     "Enviar isto?", "Gostou deste aplicativo?", "Isto leva para fora do aplicativo, para",
     "O Quillamore já está aberto. Procure a janela dele."},
    {"ru", "Да", "Нет", "Рисунок лежит здесь:",
     "Не удалось сохранить рисунок. Есть ли ещё место и можно ли сюда записывать?", "Отправить это?",
     "Тебе нравится это приложение?", "Это ведёт из приложения, на", "Quillamore уже открыт. Найди его окно."},
};

}   // namespace

const Phrases& Say() {
    const std::function<std::string()>& choice = Services::instance().language;
    return SayIn(choice ? choice() : Application::instance().device().systemLanguage);
}

const Phrases& SayIn(const std::string& language) {
    const auto phrases = std::ranges::find(LANGUAGES, LanguagePart(language), &Phrases::language);
    return phrases == std::end(LANGUAGES) ? LANGUAGES[0] : *phrases;
}

}   // namespace Platform
