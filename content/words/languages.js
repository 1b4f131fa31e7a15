// The app's languages, and the voice of eSpeak NG that speaks each. One more is a row here: the build then stops at every
// text, line and flag that it lacks.
module.exports = { en: 'en', de: 'de', es: 'es', fr: 'fr', nl: 'nl', pt: 'pt-br', ru: 'ru' };
