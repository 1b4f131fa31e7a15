// Good things to eat, and friends who celebrate.
module.exports = { ...require('./party/sweets'), ...require('./party/snacks'), ...require('./party/guests') };
