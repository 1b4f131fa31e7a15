/*
 * Finds the texts of the device's own pages in the right language. Say asks the app which language
 * that is, or takes the device's when the app has set no choice, and passes it to SayIn, which
 * looks it up in the table. Both give back a reference into this table, which is constant and
 * lives as long as the program, so callers may keep it.
 */
#include "Platform/Services/Phrases.h"

#include "Platform/Device/Application.h"
#include "Platform/Services/Services.h"

#include <algorithm>
#include <functional>
#include <string>

namespace Platform {

namespace {

// English must stay first, because SayIn falls back to entry 0. The texts meet the fields of
// Phrases by position alone: one left out in the middle shifts the rest by one and leaves
// isDiskFull null, and the compiler accepts it. A new field in Phrases therefore needs a text at
// the same place in each entry.
constexpr Phrases LANGUAGES[] = {
    {"en", "Yes", "No", "The picture is here:",
     "The picture could not be saved. Perhaps the disk is full or the folder is locked.", "Send this?",
     "Do you like this app?", "This leads out of the app, to", "Quillamore is open already. Look for its window.",
     "Quillamore can keep nothing here, so it does not start:", "The disk is full: new pictures may be lost."},
    {"de", "Ja", "Nein", "Das Bild ist hier:",
     "Das Bild konnte nicht gespeichert werden. Vielleicht ist die Festplatte voll oder der Ordner gesperrt.",
     "Das verschicken?", "Gefällt dir diese App?", "Das führt aus der App hinaus, zu",
     "Quillamore ist schon offen. Sieh nach, wo sein Fenster ist.",
     "Quillamore kann hier nichts aufbewahren und startet deshalb nicht:",
     "Die Festplatte ist voll: Neue Bilder können verloren gehen."},
    {"es", "Sí", "No",
     "El dibujo está aquí:", "No se ha podido guardar el dibujo. Quizá el disco esté lleno o la carpeta protegida.",
     "¿Enviar esto?", "¿Te gusta esta aplicación?", "Esto lleva fuera de la aplicación, a",
     "Quillamore ya está abierto. Busca su ventana.", "Quillamore no puede guardar nada aquí, por eso no se abre:",
     "El disco está lleno: los dibujos nuevos pueden perderse."},
    {"fr", "Oui", "Non", "Le dessin est ici :",
     "Le dessin n’a pas pu être enregistré. Le disque est peut-être plein, ou le dossier verrouillé.", "Envoyer ceci ?",
     "Cette application te plaît ?", "Ceci mène hors de l’app, vers", "Quillamore est déjà ouvert. Cherche sa fenêtre.",
     "Quillamore ne peut rien garder ici et ne s’ouvre donc pas :",
     "Le disque est plein : les nouveaux dessins peuvent se perdre."},
    {"nl", "Ja", "Nee", "De tekening staat hier:",
     "De tekening kon niet worden bewaard. Misschien is de schijf vol of de map vergrendeld.", "Dit versturen?",
     "Vind je deze app leuk?", "Dit leidt uit de app, naar", "Quillamore is al open. Zoek zijn venster.",
     "Quillamore kan hier niets bewaren en start daarom niet:",
     "De schijf is vol: nieuwe tekeningen kunnen verloren gaan."},
    {"pt", "Sim", "Não",
     "O desenho está aqui:", "Não foi possível salvar o desenho. Talvez o disco esteja cheio ou a pasta bloqueada.",
     "Enviar isto?", "Gostou deste aplicativo?", "Isto leva para fora do aplicativo, para",
     "O Quillamore já está aberto. Procure a janela dele.",
     "O Quillamore não consegue guardar nada aqui e por isso não abre:",
     "O disco está cheio: os desenhos novos podem se perder."},
    {"ru", "Да", "Нет",
     "Рисунок лежит здесь:", "Не удалось сохранить рисунок. Возможно, диск заполнен или папка защищена.",
     "Отправить это?", "Тебе нравится это приложение?", "Это ведёт из приложения, на",
     "Quillamore уже открыт. Найди его окно.", "Quillamore не может ничего здесь сохранить и поэтому не открывается:",
     "Диск заполнен: новые рисунки могут пропасть."},
};

}   // namespace

// The choice is asked anew at each call, so a change of language shows with the next text. Where
// none is set, an Application must exist already.
const Phrases& Say() {
    const std::function<std::string()>& choice = Services::instance().language;
    return SayIn(choice ? choice() : Application::instance().device().systemLanguage);
}

const Phrases& SayIn(const std::string& language) {
    const auto phrases = std::ranges::find(LANGUAGES, LanguagePart(language), &Phrases::language);
    // "nl-BE" finds the fifth entry. "it" finds none: the search then gives the end of the table,
    // which must not be read, and English steps in.
    return phrases == std::end(LANGUAGES) ? LANGUAGES[0] : *phrases;
}

}   // namespace Platform
