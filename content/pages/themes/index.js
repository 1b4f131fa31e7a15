// The pages by their themes, which are the sheets of their cards.
module.exports = {
  heroes: require('./heroes'),
  animals: require('./animals'),
  dinosaurs: require('./dinosaurs'),
  friends: require('./friends'),
  garden: require('./garden'),
  party: require('./party'),
  sea: require('./sea'),
  seasons: require('./seasons'),
  space: require('./space'),
  tales: require('./tales'),
  vehicles: require('./vehicles'),
};
