// What the guide says. He is a hedgehog called Lino, a name that can be said in each of our languages.
// He speaks to one child, be it a girl or a boy: no word may take sides.
module.exports = {
  hi_sweetie: {
    en: 'Hello, sunshine!', de: 'Hallo, mein Schatz!', es: '¡Hola, corazón!', fr: 'Coucou, mon trésor !', nl: 'Hallo, lieverd!', pt: 'Oi, meu bem!', ru: 'Привет, солнышко!',
  },
  name_intro: {
    en: 'I am Lino. My spines are colouring pencils!',
    de: 'Ich bin Lino. Meine Stacheln sind Buntstifte!',
    es: 'Soy Lino. ¡Mis púas son lápices de colores!',
    fr: "Je m'appelle Lino. Mes piquants sont des crayons de couleur !",
    nl: 'Ik ben Lino. Mijn stekels zijn kleurpotloden!',
    pt: 'Eu sou o Lino. Meus espinhos são lápis de cor!',
    ru: 'Меня зовут Лино. Мои иголки — цветные карандаши!',
  },
  lets_play: {
    en: 'Come and play with me!', de: 'Komm, spiel mit mir!', es: '¡Ven a jugar conmigo!', fr: 'Viens jouer avec moi !', nl: 'Kom je met me spelen?', pt: 'Vem brincar comigo!', ru: 'Давай поиграем вместе!',
  },
  garbage_pickup: { // pointing at litter
    en: 'Oh, look! Can you put this in the bin?',
    de: 'Oh, schau mal! Bringst du das in den Mülleimer?',
    es: '¡Oh, mira! ¿Lo tiras a la papelera?',
    fr: 'Oh, regarde ! Tu le mets à la poubelle ?',
    nl: 'O, kijk! Doe jij dit in de prullenbak?',
    pt: 'Olha só! Você joga isso no lixo?',
    ru: 'Ой, смотри! Отнесём это в мусорную корзину?',
  },
  toys_pickup: { // pointing at a toy that is not in its place
    en: 'Where is the home of this toy? Can you take it there?',
    de: 'Wo wohnt dieses Spielzeug? Bringst du es nach Hause?',
    es: '¿Dónde vive este juguete? ¿Lo llevas a su casa?',
    fr: 'Où habite ce jouet ? Tu le ramènes à la maison ?',
    nl: 'Waar woont dit speelgoed? Breng jij het naar huis?',
    pt: 'Onde mora este brinquedo? Você leva ele para casa?',
    ru: 'Где живёт эта игрушка? Давай отнесём её домой!',
  },
  creativity_shine: { // the page is open
    en: 'Choose a colour you love. It will be beautiful!',
    de: 'Such dir eine schöne Farbe aus. Das wird wunderbar!',
    es: 'Elige el color que más te guste. ¡Quedará precioso!',
    fr: 'Choisis la couleur que tu aimes. Ce sera magnifique !',
    nl: 'Kies een kleur die je mooi vindt. Het wordt prachtig!',
    pt: 'Escolha uma cor de que você gosta. Vai ficar lindo!',
    ru: 'Выбирай любимый цвет. Получится очень красиво!',
  },
  make_fancy_cake: {
    en: "Let's make a wonderful cake!", de: 'Komm, wir machen eine wunderschöne Torte!', es: '¡Vamos a hacer una tarta preciosa!', fr: 'On fait un beau gâteau ensemble ?',
    nl: 'Zullen we een mooie taart maken?', pt: 'Vamos fazer um bolo bem bonito!', ru: 'Давай сделаем красивый торт!',
  },
  lets_help_wash_dishes: {
    en: "Splish, splash! Let's wash the dishes!", de: 'Plitsch, platsch! Wir spülen das Geschirr!', es: '¡Chip, chap! ¡Vamos a lavar los platos!', fr: 'Plic, ploc ! On lave la vaisselle !',
    nl: 'Spetter, spetter! We doen samen de afwas!', pt: 'Chuá, chuá! Vamos lavar a louça!', ru: 'Буль-буль! Давай помоем посуду!',
  },
  lets_sort_clothes: {
    en: "Let's sort the washing!", de: 'Komm, wir sortieren die Wäsche!', es: '¡Vamos a separar la ropa!', fr: 'On trie le linge ensemble !',
    nl: 'Zullen we samen de was sorteren?', pt: 'Vamos separar as roupas!', ru: 'Давай разберём одежду для стирки!',
  },
  lets_go_party: { // dressed up from head to toe
    en: "How lovely! Now let's go to the party!", de: 'Wie schön! Jetzt gehen wir zum Fest!', es: '¡Qué bonito! ¡Ahora, a la fiesta!', fr: "Que c'est beau ! Allons à la fête !",
    nl: 'Wat mooi! Nu gaan we naar het feest!', pt: 'Que lindo! Agora vamos para a festa!', ru: 'Как красиво! Теперь пора на праздник!',
  },
  well_done: { // the child comes back from what he proposed
    en: 'You did it! Hooray!', de: 'Du hast es geschafft! Hurra!', es: '¡Lo lograste! ¡Viva!', fr: 'Tu as réussi ! Hourra !', nl: 'Het is je gelukt! Hoera!', pt: 'Você conseguiu! Oba!', ru: 'Ура! У тебя получилось!',
  },
  wonderful: {
    en: 'That was wonderful!', de: 'Das war wunderbar!', es: '¡Ha sido maravilloso!', fr: "C'était merveilleux !", nl: 'Dat was geweldig!', pt: 'Foi maravilhoso!', ru: 'Это было чудесно!',
  },
  for_you: { // coins or a spin of the wheel, to be tapped
    en: 'Look, this is for you!', de: 'Schau, das ist für dich!', es: '¡Mira, esto es para ti!', fr: "Regarde, c'est pour toi !", nl: 'Kijk, dit is voor jou!', pt: 'Olha, isto é para você!', ru: 'Смотри, это тебе!',
  },
};
