// Whoever lives in the garden.
module.exports = { ...require('./garden/crawlers'), ...require('./garden/birds'), ...require('./garden/beds') };
