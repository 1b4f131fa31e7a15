// The pages in the order of their numbers: 1, 2, 3 … A child's painting is kept under the number, so nothing here ever
// moves, and a new page goes to the end.
module.exports = `
    teddy_picnic red_car bear_balloon whale_boat castle_dragon dino_volcano snail_garden birthday_cake
    rocket_start snowman_house cow_meadow fire_engine fox_kite turtle_reef unicorn_rainbow stegosaurus_walk
    ladybird_tulip cupcake_tower bear_astronaut christmas_tree pig_puddle school_bus bunny_carrots
    octopus_garden fairy_wand triceratops_sun bee_flower ice_cream_sundae flying_saucer sled_hill sheep_hill
    tractor_farm cat_guitar crab_beach princess_tower trex_jungle butterfly_meadow fruit_table alien_hello
    easter_eggs horse_gallop steam_train panda_gift shark_swim little_prince pteranodon_flight
    caterpillar_apple pizza_party robot_moon beach_day duck_pond tram_town lion_circus dolphin_jump
    mushroom_house lake_dino bird_nest pancake_breakfast planet_party rainy_duck elephant_ball helicopter_hill
    monkey_ball jelly_dance wizard_stars dino_egg hedgehog_leaves popcorn_cinema moon_buggy autumn_leaves
    giraffe_tree little_plane cow_flowers seal_ball frog_king dino_family frog_pond teapot_tea comet_night
    pumpkin_night monkey_banana race_car dog_house penguin_ice bear_queen dino_friends rabbit_carrot
    burger_lunch cat_astronaut kite_wind hippo_bath police_car mouse_cheese fish_friends carousel_ride
    mammoth_snow chick_spring lollipop_shop telescope_hill penguin_pond tiger_walk delivery_truck pig_cook
    pearl_shell crown_treasure dino_night mouse_mushroom balloon_gifts two_rockets sunflower_summer
    deer_forest ambulance_help best_friends island_boat fox_prince egg_nest flower_pots watermelon_day
    moon_friends snowy_fox owl_night scooter_park koala_tree ship_harbour baby_dragon parrot_branch bear_cake
    santa_gifts rooster_morning speed_boat tiger_rain mermaid_song kangaroo_jump cat_window fox_pilot
    bear_fishing lamb_bath princess_rabbit dino_hatching whale_bubbles bee_honey rabbit_tractor witch_cat
    penguin_floe fox_driver hamster_cake frog_lily guide_pencils cow_and_pig rabbit_astronaut ice_cream_van
    chick_band panda_helicopter cat_stage raccoon_pizza turtle_scooter happy_balloons bear_baker raccoon_cape
    hamster_carrots panda_laundry mended_teddy
`
  .trim()
  .split(/\s+/);
