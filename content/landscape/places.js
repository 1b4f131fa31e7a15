// All that can be entered, by the name of its activity.
module.exports = { ...require('./waterside'), ...require('./studio').PLACES, ...require('./town') };
