// Nearly all words of the app are pictures; this is for prices, messages and what a child writes.
module.exports = kit => {
  kit.font('global/fonts/Nunito_900Black', '@expo-google-fonts/nunito/900Black/Nunito_900Black.ttf');
};
