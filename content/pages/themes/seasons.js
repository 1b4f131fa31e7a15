// Through the year.
module.exports = { ...require('./seasons/warm'), ...require('./seasons/autumn'), ...require('./seasons/winter') };
