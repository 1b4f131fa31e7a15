// The egg in the market's top row, and the board of toys that it opens. The cakes bring their own copy.
const { boardPictures } = require('./pictures');

module.exports = kit => kit.atlas('global/spritesheets/surprise_gift', boardPictures());
