// Every word that is part of a picture, in every language. Most players cannot read: a picture must do without them.
// What differs by language in the voices stands in content/sounds/voices.js.
const LANGUAGES = ['en', 'de', 'es', 'fr', 'nl', 'pt', 'ru'];
const TEXTS = {
  own_name: ['English', 'Deutsch', 'Español', 'Français', 'Nederlands', 'Português', 'Русский'],
  settings: ['Settings', 'Einstellungen', 'Ajustes', 'Réglages', 'Instellingen', 'Opções', 'Настройки'],
  present: ['A present for you!', 'Ein Geschenk für dich!', '¡Un regalo para ti!', 'Un cadeau pour toi !', 'Een cadeautje voor jou!', 'Um presente para ti!', 'Подарок для тебя!'],
  do_you_like_it: ['Do you like it?', 'Gefällt es dir?', '¿Te gusta?', 'Ça te plaît ?', 'Vind je het leuk?', 'Gostas?', 'Тебе нравится?'],
  what_is_missing: ['What can we do better?', 'Was können wir besser machen?', '¿Qué podemos mejorar?', 'Que pouvons-nous améliorer ?', 'Wat kunnen we beter doen?', 'O que podemos melhorar?', 'Что нам улучшить?'],
  keep_holding: ['For grown-ups: keep holding', 'Für Erwachsene: gedrückt halten', 'Para mayores: mantén pulsado', 'Pour les grands : reste appuyé', 'Voor volwassenen: houd vast', 'Para adultos: continue segurando', 'Для взрослых: удерживайте'],
  send: ['Send', 'Senden', 'Enviar', 'Envoyer', 'Sturen', 'Enviar', 'Отправить'],
};

function text(key, language) {
  const row = TEXTS[key];
  if (!row || row.length !== LANGUAGES.length) throw Error(`'${key}' should have a text in each of ${LANGUAGES.length} languages`);
  return row[LANGUAGES.indexOf(language)];
}

module.exports = { LANGUAGES, text };
