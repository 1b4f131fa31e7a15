// The typeface for what is written while the app runs, as its package has it.
//
//   kit.font('global/fonts/Nunito_900Black', '@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf');
const fs = require('fs');

exports.check = file => {
  require.resolve(file);
};

exports.make = async file => ({ '.ttf': fs.readFileSync(require.resolve(file)) });
