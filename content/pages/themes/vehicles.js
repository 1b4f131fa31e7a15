// Whatever drives, flies or floats, with a face of its own or a friend at the wheel.
module.exports = {
  ...require('./vehicles/outings'),
  ...require('./vehicles/atWork'),
  ...require('./vehicles/offRoad'),
};
