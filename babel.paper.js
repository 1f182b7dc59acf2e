const { name, index, mappings } = require('react-native-paper/lib/mappings.json');

/** Where each piece lives, so that the whole set doesn't run for one of them. The library's own list lacks the theme. */
module.exports = {
  name,
  index,
  mappings: { ...mappings, MD2LightTheme: { path: 'lib/module/styles/themes/v2/LightTheme', name: 'MD2LightTheme' } },
};
