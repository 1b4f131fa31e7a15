// Animals of near and far.
module.exports = { ...require('./animals/home'), ...require('./animals/farm'), ...require('./animals/wild') };
