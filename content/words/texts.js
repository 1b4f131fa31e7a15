// Every word that is part of a picture, in every language. Most players cannot read: a picture must do without them.
// What differs by language in the voices stands in content/sounds/voices.js.
const LANGUAGES = Object.keys(require('./languages'));
const TEXTS = {
  own_name: ['English', 'Deutsch', 'Español', 'Français', 'Nederlands', 'Português', 'Русский'],
  settings: ['Settings', 'Einstellungen', 'Ajustes', 'Réglages', 'Instellingen', 'Opções', 'Настройки'],
  present: [
    'A present for you!',
    'Ein Geschenk für dich!',
    '¡Un regalo para ti!',
    'Un cadeau pour toi !',
    'Een cadeautje voor jou!',
    'Um presente para você!',
    'Подарок для тебя!',
  ],
  do_you_like_it: [
    'Do you like it?',
    'Gefällt es dir?',
    '¿Te gusta?',
    'Ça te plaît ?',
    'Vind je het leuk?',
    'Você gostou?',
    'Тебе нравится?',
  ],
  what_is_missing: [
    'What can we do better?',
    'Was können wir besser machen?',
    '¿Qué podemos mejorar?',
    'Que pouvons-nous améliorer ?',
    'Wat kunnen we beter doen?',
    'O que podemos melhorar?',
    'Что нам улучшить?',
  ],
  keep_holding: [
    'For grown-ups: keep holding',
    'Für Erwachsene: gedrückt halten',
    'Para mayores: mantén pulsado',
    'Pour les adultes : restez appuyé',
    'Voor volwassenen: blijf drukken',
    'Para adultos: continue segurando',
    'Для взрослых: удерживайте',
  ],
  send: ['Send', 'Senden', 'Enviar', 'Envoyer', 'Versturen', 'Enviar', 'Отправить'],
  praise_wow: ['Wow!', 'Wow!', '¡Guau!', 'Waouh !', 'Wauw!', 'Uau!', 'Вот это да!'],
  praise_beautiful: [
    'How beautiful!',
    'Wie schön!',
    '¡Qué bonito!',
    'Que c’est beau !',
    'Wat mooi!',
    'Que lindo!',
    'Какая красота!',
  ],
  praise_by_me: [
    'I painted this!',
    'Das habe ich gemalt!',
    '¡Lo he pintado yo!',
    'C’est moi qui l’ai peint !',
    'Dit heb ik gemaakt!',
    'Fui eu que pintei!',
    'Моя картина!',
  ],
  praise_colours: [
    'So many colours!',
    'So viele Farben!',
    '¡Cuántos colores!',
    'Que de couleurs !',
    'Zoveel kleuren!',
    'Quantas cores!',
    'Сколько красок!',
  ],
  praise_masterpiece: [
    'A masterpiece!',
    'Ein Meisterwerk!',
    '¡Una obra de arte!',
    'Un chef-d’œuvre !',
    'Een meesterwerk!',
    'Uma obra de arte!',
    'Настоящий шедевр!',
  ],
  praise_look: ['Look at this!', 'Schau mal!', '¡Mira esto!', 'Regarde !', 'Kijk eens!', 'Olha só!', 'Посмотри!'],
};

// key: one of the table above, or a row of a game's own
function text(key, language) {
  const row = Array.isArray(key) ? key : TEXTS[key];
  if (!row || row.length !== LANGUAGES.length)
    throw Error(`'${key}' should have a text in each of ${LANGUAGES.length} languages`);
  return row[LANGUAGES.indexOf(language)];
}

module.exports = { LANGUAGES, text };
