// The heroes of the games. The gallery begins with them, in this order.
const riding = require('./heroes/riding');
const water = require('./heroes/water');
const wonders = require('./heroes/wonders');
const farmland = require('./heroes/farmland');
const working = require('./heroes/working');
const playing = require('./heroes/playing');

module.exports = {
  lamb_bath: water.bath(),
  fox_pilot: riding.flight(),
  princess_rabbit: wonders.princess(),
  dino_hatching: wonders.hatching(),
  whale_bubbles: water.whale(),
  bee_honey: farmland.honey(),
  rabbit_tractor: riding.tractor(),
  witch_cat: wonders.broomRide(),
  penguin_floe: water.iceFloe(),
  fox_driver: riding.redCar(),
  hamster_cake: working.cake(),
  frog_lily: water.lilyPad(),
  bear_fishing: water.fishing(),
  guide_pencils: playing.guide(),
  cow_and_pig: farmland.farm(),
  rabbit_astronaut: wonders.astronaut(),
  ice_cream_van: riding.iceCreamVan(),
  chick_band: playing.band(),
  panda_helicopter: riding.helicopter(),
  cat_stage: playing.stage(),
  raccoon_pizza: working.pizza(),
  turtle_scooter: riding.scooter(),
  happy_balloons: playing.balloons(),
  bear_baker: working.bakery(),
  raccoon_cape: wonders.capes(),
  hamster_carrots: farmland.carrotBed(),
  panda_laundry: working.laundry(),
  mended_teddy: working.teddy(),
};
