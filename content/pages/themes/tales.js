// Out of fairy tales.
module.exports = { ...require('./tales/beasts'), ...require('./tales/court'), ...require('./tales/magic') };
