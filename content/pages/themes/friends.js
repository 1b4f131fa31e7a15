// Friends at work and at play.
module.exports = { ...require('./friends/play'), ...require('./friends/guests') };
