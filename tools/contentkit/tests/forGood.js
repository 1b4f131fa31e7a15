// What a child has painted, collected or bought is kept under these numbers, names and prices, so they stay for good: on
// a family's device there is always an older one of each. Whatever is new, or drawn anew, is one more at the end of its
// list; nothing that stands here ever changes, moves or goes.
const words = text => text.trim().split(/\s+/);

module.exports = {
  // The colouring pages: 1, 2, 3 …
  pages: words(`
    teddy_picnic red_car bear_balloon whale_boat castle_dragon dino_volcano
    snail_garden birthday_cake rocket_start snowman_house cow_meadow fire_engine
    fox_kite turtle_reef unicorn_rainbow stegosaurus_walk ladybird_tulip cupcake_tower
    bear_astronaut christmas_tree pig_puddle school_bus bunny_carrots octopus_garden
    fairy_wand triceratops_sun bee_flower ice_cream_sundae flying_saucer sled_hill
    sheep_hill tractor_farm cat_guitar crab_beach princess_tower trex_jungle
    butterfly_meadow fruit_table alien_hello easter_eggs horse_gallop steam_train
    panda_gift shark_swim little_prince pteranodon_flight caterpillar_apple pizza_party
    robot_moon beach_day duck_pond tram_town lion_circus dolphin_jump
    mushroom_house lake_dino bird_nest pancake_breakfast planet_party rainy_duck
    elephant_ball helicopter_hill monkey_ball jelly_dance wizard_stars dino_egg
    hedgehog_leaves popcorn_cinema moon_buggy autumn_leaves giraffe_tree little_plane
    cow_flowers seal_ball frog_king dino_family frog_pond teapot_tea
    comet_night pumpkin_night monkey_banana race_car dog_house penguin_ice
    bear_queen dino_friends rabbit_carrot burger_lunch cat_astronaut kite_wind
    hippo_bath police_car mouse_cheese fish_friends carousel_ride mammoth_snow
    chick_spring lollipop_shop telescope_hill penguin_pond tiger_walk delivery_truck
    pig_cook pearl_shell crown_treasure dino_night mouse_mushroom balloon_gifts
    two_rockets sunflower_summer deer_forest ambulance_help best_friends island_boat
    fox_prince egg_nest flower_pots watermelon_day moon_friends snowy_fox
    owl_night scooter_park koala_tree ship_harbour baby_dragon parrot_branch
    bear_cake santa_gifts rooster_morning speed_boat tiger_rain mermaid_song
    kangaroo_jump cat_window fox_pilot bear_fishing lamb_bath princess_rabbit
    dino_hatching whale_bubbles bee_honey rabbit_tractor witch_cat penguin_floe
    fox_driver hamster_cake frog_lily guide_pencils cow_and_pig rabbit_astronaut
    ice_cream_van chick_band panda_helicopter cat_stage raccoon_pizza turtle_scooter
    happy_balloons bear_baker raccoon_cape hamster_carrots panda_laundry mended_teddy
  `),
  // The pictures to colour by number, and how many days have one: daily_1, daily_2 …
  numbered: {
    animals: words(`
      cat dog fox panda rabbit lion elephant hedgehog bear mouse cow pig horse tiger monkey hamster giraffe
      zebra koala ewe hippopotamus raccoon chipmunk polar_bear deer goat kitten
    `),
    birds: words(`
      penguin owl parrot hatching_chick duck peacock flamingo toucan bird hen baby_chick swan rooster
    `),
    sea: words(`
      octopus whale tropical_fish dolphin crab jellyfish turtle narwhal seal shark blowfish seahorse goldfish
      starfish oyster walrus angelfish
    `),
    dinosaurs: words(`
      t_rex hatchling sauropod triceratops stegosaurus crested plesiosaur volcano sailback ankylosaurus
      pterodactyl party_rex
    `),
    garden: words(`
      butterfly honeybee frog tulip lady_beetle snail sunflower mushroom bug blossom apple_tree rain_cloud
      cactus busy_bee
    `),
    vehicles: words(`
      fire_engine police_car tractor digger locomotive helicopter bus automobile small_airplane ambulance
      submarine tipper sailboat hot_air_balloon taxi steamer mixer
    `),
    food: words(`
      strawberry watermelon pizza hamburger pineapple apple cherries pear banana orange cooking grapes honey
      corn plum
    `),
    party: words(`
      birthday_cake ice_cream wrapped_gift doughnut cupcake balloon heart lollipop snowman christmas_tree
      ice_lolly pumpkin teapot circus_tent cook
    `),
    tales: words(`
      unicorn dragon castle rainbow princess witch crown ghost treasure_chest magic_wand gem_stone superhero
    `),
    space: words(`
      rocket flying_saucer astronaut ringed_planet alien robot sun_with_face moon earth star alien_monster
      space_fox comet waving_alien
    `),
    toys: words(`
      teddy_bear rubber_duck crayon house ball stacking_rings drum kite blocks artist_palette spinning_top
      umbrella sandcastle alarm_clock
    `),
  },
  days: 365,
  // 1, 2, 3 …
  stickers: 60,
  movingStickers: 10,
  awards: 40,
  // In coins, by what sells them
  prices: {
    decor_selector: { 9: 10, 14: 15, 24: 15, 34: 20, 44: 20, 54: 25 },
    coloring_scene: { patt_buck_10: 10, patt_buck_14: 15, patt_buck_20: 20, patt_buck_25: 25 },
    image_selection_scene: {
      8: 20,
      17: 40,
      26: 60,
      35: 80,
      44: 100,
      53: 130,
      62: 160,
      71: 200,
      80: 250,
      89: 300,
      98: 350,
      107: 400,
      116: 450,
      125: 500,
      134: 550,
    },
    animal_wash: {
      food_2: 15,
      food_4: 10,
      food_7: 10,
      food_8: 20,
      hat_7: 15,
      hat_8: 10,
      glasses_6: 15,
      buckle_5: 10,
      buckle_6: 20,
    },
    style_dressing: {
      hair_a_9: 10,
      hair_a_10: 20,
      dress_a_9: 20,
      dress_a_10: 15,
      shirt_a_7: 10,
      shirt_a_8: 10,
      pant_b_4: 10,
      pant_c_1: 10,
      shoes_a_7: 10,
      shoes_a_8: 15,
      crown_a_9: 15,
      crown_a_10: 20,
      extraEyes_4: 10,
      extraPaw_1: 15,
    },
    style_manicure: {
      nail_sharp_7: 10,
      nail_sharp_8: 15,
      polish_gold: 15,
      polish_confetti: 10,
      polish_galaxy: 20,
      finger_pattern_10: 10,
      finger_pattern_11: 10,
      finger_pattern_12: 15,
      sticker_10: 20,
      sticker_11: 10,
      sticker_12: 10,
    },
    activity_selection_scene: { helicopter_bomb: 30, honey_catcher: 20, witch: 30 },
    cake_berry: { star_biscuit: 10, doughnut: 10, melon: 10, peppermint: 10, bonbon: 10, butterfly: 15, chick: 20 },
    cake_choco: { star_biscuit: 10, doughnut: 10, melon: 10, peppermint: 10, bonbon: 10, butterfly: 15, chick: 20 },
    cake_rainbow: { star_biscuit: 10, doughnut: 10, melon: 10, peppermint: 10, bonbon: 10, butterfly: 15, chick: 20 },
    cake_selection: { cake_choco: 20, cake_rainbow: 30 },
    room_selection: {
      cars_2_orginization: 20,
      cars_5_orginization: 20,
      dino_8_orginization: 20,
      kids_2_orginization: 20,
      superhero_3_orginization: 20,
    },
    pixel_level_selection: {
      polar_bear: 20,
      deer: 70,
      goat: 160,
      kitten: 350,
      hen: 20,
      baby_chick: 70,
      swan: 160,
      rooster: 350,
      starfish: 20,
      oyster: 70,
      walrus: 160,
      angelfish: 350,
      sailback: 20,
      ankylosaurus: 70,
      pterodactyl: 160,
      party_rex: 350,
      apple_tree: 20,
      rain_cloud: 70,
      cactus: 160,
      busy_bee: 350,
      hot_air_balloon: 20,
      taxi: 70,
      steamer: 160,
      mixer: 350,
      grapes: 20,
      honey: 70,
      corn: 160,
      plum: 350,
      pumpkin: 20,
      teapot: 70,
      circus_tent: 160,
      cook: 350,
      treasure_chest: 20,
      magic_wand: 70,
      gem_stone: 160,
      superhero: 350,
      alien_monster: 20,
      space_fox: 70,
      comet: 160,
      waving_alien: 350,
      spinning_top: 20,
      umbrella: 70,
      sandcastle: 160,
      alarm_clock: 350,
    },
  },
};
