// The daily pictures: one for each day of a year, as pictures.js reads them. A day keeps its picture, so exchange, never insert.
const list = text => text.trim().split(/\s+/);

module.exports = [].concat(
  list(`chair@mint sled_hill waving-cow@beach/blue four-leaf-clover@cloth mammoth_snow tent@night mouse_mushroom hourglass-done@mint
    waving-bear@snow/green ram@meadow wizard_stars burrito@mint lion_circus national-park@butter teddy_picnic waving-pig@meadow/red
    microphone@rose evergreen-tree@snow castle_dragon skis@snow penguin_pond waving-panda@dawn/blue rosette@mint mango@cloth shark_swim
    compass@mint elephant_ball waving-robot@meadow/red tangerine@cloth snowman_house wood@meadow`), // january
  list(`sled@snow dino_egg waving-mouse@snow/pink red-heart@mint penguin_ice ferris-wheel@dawn trex_jungle oncoming-bus@meadow waving-dog@mint/pink
    scarf@snow snowy_fox green-salad@cloth little_prince waving-fox@mint/yellow articulated-lorry@dawn dog_house broccoli@cloth planet_party
    broom@room waving-pig@snow/green gloves@snow koala_tree melon@cloth fairy_wand radio@room waving-hamster@mint/violet unicorn_rainbow
    running-shoe@meadow`), // february
  list(`hot-dog@mint flower_pots waving-cow@rose/violet hyacinth@dawn rainy_duck nest-with-eggs@air birthday_cake game-die@meadow
    waving-tiger@beach/orange croissant@mint dino_family purse@mint hippo_bath badminton@meadow mermaid_song waving-robot@rose/blue ship@air
    factory@dawn scooter_park bullet-train@dawn chick_spring waving-cat@mint/red jeans@room bubble-tea@mint monkey_ball ox@meadow easter_eggs
    waving-panda@rose/red shallow-pan-of-food@mint pig_puddle hot-beverage@mint`), // march
  list(`gorilla@mint frog_king waving-mouse@room/blue toothbrush@mint butterfly_meadow sport-utility-vehicle@beach bunny_carrots paintbrush@lilac
    waving-bear@meadow/red pearl_shell cheese-wedge@cloth sun-behind-rain-cloud@air stegosaurus_walk hut@beach rabbit_carrot
    waving-wolf@meadow/yellow leopard@dawn robot_moon house-with-garden@dawn blueberries@mint tiger_rain waving-koala@room/pink telephone@room
    bird_nest t-shirt@rose cat_window giraffe@beach waving-hamster@mint/pink cat_guitar open-book@cloth`), // april
  list(`curry-rice@cloth ladybird_tulip waving-tiger@rose/yellow bicycle@meadow caterpillar_apple waffle@cloth sheep_hill tomato@cloth
    waving-koala@butter/blue stuffed-flatbread@mint parrot_branch bread@mint bee_flower teapot@cloth jelly_dance waving-raccoon@room/pink
    bowl-with-spoon@cloth bell-pepper@cloth frog_pond guide-dog@meadow cow_flowers waving-rabbit@snow/blue light-bulb@lilac tram-car@dawn
    moon_friends worm@meadow snail_garden waving-alien@rose/orange pickup-truck@meadow police_car mirror@room`), // may
  list(`rescue-workers-helmet@mint dino_friends waving-frog@butter/green palm-tree@beach crown_treasure bed@rose beach_day bridge-at-night@rose
    waving-cow@mint/red duck_pond abacus@mint poodle@rose ambulance_help airplane@air fox_prince waving-wolf@mint/orange umbrella-on-ground@air
    crab_beach motor-boat@air bento-box@butter watermelon_day waving-cat@meadow/green hot-pepper@cloth sunflower_summer bucket@beach
    popcorn_cinema custard@cloth waving-polar-bear@meadow/violet octopus_garden camel@mint`), // june
  list(`fortune-cookie@mint speed_boat waving-fox@mint/green vertical-traffic-light@meadow pteranodon_flight pea-pod@butter baby_dragon donkey@dawn
    waving-frog@room/red world-map@butter cat_astronaut beverage-box@cloth ice_cream_sundae steaming-bowl@mint island_boat waving-lion@snow/red
    desert-island@air beach-with-umbrella@air tram_town volleyball@beach tiger_walk waving-raccoon@snow/yellow barber-pole@room sunrise@lilac
    cupcake_tower hiking-boot@meadow cow_meadow waving-alien@mint/yellow puzzle-piece@cloth kangaroo_jump joystick@room`), // july
  list(`wheel@beach seal_ball waving-mouse@meadow/yellow train@meadow lollipop_shop basketball@meadow dolphin_jump honey-pot@cloth
    waving-alien@beach/green french-fries@mint delivery_truck cup-with-straw@cloth fire_engine flying-disc@meadow mouse_cheese
    waving-monkey@meadow/pink water-wave@beach billed-cap@beach princess_tower deciduous-tree@dawn little_plane waving-fox@mint/orange
    saxophone@cloth tropical-drink@beach whale_boat peach@mint ship_harbour waving-cat@rose/violet chocolate-bar@mint pizza_party bubbles@butter`), // august
  list(`skunk@meadow bear_astronaut waving-lion@room/green oncoming-automobile@meadow kite_wind minibus@dawn comet_night otter@water
    waving-frog@dawn/orange school_bus school@meadow pear@cloth best_friends service-dog@mint steam_train waving-polar-bear@room/green
    sponge@mint fox_kite flashlight@mint tennis@dawn tractor_farm waving-koala@dawn/violet socks@rose triceratops_sun red-apple@cloth
    horse_gallop sushi@mint waving-lion@butter/orange burger_lunch toolbox@room`), // september
  list(`houses@air pig_cook waving-raccoon@butter/blue banjo@mint bear_cake desert@air bear_queen sports-medal@mint waving-hamster@mint/blue
    maple-leaf@dawn hedgehog_leaves flute@mint fish_friends bagel@mint owl_night waving-rabbit@mint/yellow jack-o-lantern@night lemon@cloth
    long-drum@beach station@meadow egg_nest waving-tiger@dawn/green bathtub@room scissors@room autumn_leaves camping@air flying_saucer
    waving-monkey@mint/yellow brown-mushroom@meadow turtle_reef pumpkin_night`), // october
  list(`pretzel@cloth teapot_tea waving-robot@mint/violet red-paper-lantern@night alien_hello bison@beach race_car kangaroo@mint
    waving-polar-bear@snow/red telescope_hill sun-behind-small-cloud@air orangutan@mint lake_dino basket@meadow helicopter_hill
    waving-dog@rose/yellow eggplant@cloth deer_forest window@room watch@butter mushroom_house waving-rabbit@meadow/pink dango@lilac red_car
    ping-pong@mint rooster_morning green-apple@cloth waving-pig@mint/violet giraffe_tree candle@night`), // november
  list(`monkey_banana high-speed-train@dawn waving-monkey@rose/orange trophy@mint zebra@meadow panda_gift loudspeaker@mint rocket_start
    christmas-tree@snow waving-dog@beach/orange fruit_table snow-capped-mountain@air balloon_gifts moon-cake@mint moon_buggy
    waving-wolf@snow/pink dino_volcano pot-of-food@cloth two_rockets bell@cloth carousel_ride waving-panda@beach/violet playground-slide@meadow
    christmas_tree santa_gifts pancake_breakfast coconut@mint dino_night waving-bear@room/orange television@room bear_balloon`), // december
);
