// The categories of the library and their pictures, in the order in which they are shown; see pictures.js.
const list = text => text.trim().split(/\s+/);

module.exports = {
  animals:
    list(`cat@mint dog@dawn rabbit@meadow elephant@paper cow@paper pig@dawn horse@meadow tiger@beach monkey@paper hedgehog@meadow chipmunk@air
    ewe@meadow mouse@mint deer@snow llama@beach goat@mint hippopotamus@beach beaver@water turtle@beach sloth@mint`),
  birds:
    list(`parrot@paper duck@paper flamingo@paper penguin@snow rooster@paper owl@night baby-chick@meadow hatching-chick@rose peacock@beach goose@paper
    eagle@air dodo@beach swan@water bird@snow turkey@meadow dove@air`),
  sea: list(`tropical-fish@paper whale@mint dolphin@deep octopus@deep crab@beach jellyfish@paper shark@deep seal@snow shrimp@deep oyster@mint
    spiral-shell@mint blowfish@deep squid@deep coral@deep sailboat@air spouting-whale@mint`),
  garden:
    list(`butterfly@meadow lady-beetle@dawn snail@paper honeybee@meadow frog@water bug@dawn sunflower@dawn tulip@meadow hibiscus@paper mushroom@dawn
    cactus@beach potted-plant@room bouquet@butter lotus@water beetle@beach rose@meadow blossom@meadow`),
  vehicles:
    list(`automobile@paper tractor@paper fire-engine@paper bus@paper locomotive@meadow helicopter@air police-car@meadow delivery-truck@meadow
    small-airplane@air ambulance@dawn taxi@meadow railway-car@dawn motor-scooter@room racing-car@beach speedboat@air trolleybus@paper motorcycle@beach`),
  food: list(`hamburger@paper strawberry@paper watermelon@cloth pizza@cloth pineapple@mint pancakes@paper avocado@butter cherries@cloth carrot@meadow taco@mint
    grapes@butter kiwi-fruit@rose spaghetti@cloth banana@mint cooking@cloth sandwich@air popcorn@cloth`),
  party:
    list(`birthday-cake@mint cupcake@paper ice-cream@lilac lollipop@paper balloon@air wrapped-gift@room kite@paper piata@paper doughnut@cloth shaved-ice@butter
    candy@cloth guitar@room party-popper@butter shortcake@mint maracas@air heart-with-ribbon@mint accordion@butter`),
  tales:
    list(`castle@paper unicorn@paper dragon@meadow sauropod@beach crown@cloth gem-stone@rose carousel-horse@dawn t-rex@dawn rainbow@paper ghost@night
    circus-tent@meadow magic-wand@lilac nesting-dolls@room crystal-ball@cloth mammoth@snow volcano@beach`),
  space:
    list(`rocket@paper flying-saucer@night ringed-planet@space astronaut@space alien@space robot@space globe-showing-europe-africa@space comet@space
    telescope@night satellite@space sun-with-face@air new-moon-face@butter alien-monster@space waving-cat@space/red waving-bear@space/blue waving-alien@night`),
  toys: list(`teddy-bear@room artist-palette@mint alarm-clock@paper soccer-ball@meadow books@paper crayon@room yo-yo@butter umbrella@meadow house@dawn
    backpack@room camera@cloth pencil@air trumpet@room video-game@mint bowling@mint framed-picture@lilac roller-skate@room`),
};
