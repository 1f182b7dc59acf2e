import { MD2LightTheme } from 'react-native-paper';
import { createZudTheme, findUnusableColors } from './createZudTheme';

const COLORS = { primary_color: '#1c4da1', secondary_color: '#c14445', info_color: '#0283bf' };

test.each([
  ['a short colour', '#000', { primary: '#000000', primaryLight: '#404040', onPrimaryContainer: 'white' }, []],
  ['a missing colour', undefined, { primary: MD2LightTheme.colors.primary }, ['primary_color: undefined']],
  ['a malformed colour', 'blue', { primary: MD2LightTheme.colors.primary }, ['primary_color: blue']],
])('%s does not stop the app', (_, primary_color, colors, unusable) => {
  const theme = { ...COLORS, primary_color };
  expect(createZudTheme(theme).colors).toMatchObject({ ...colors, accent: '#c14445', error: '#C14445' });
  expect(findUnusableColors(theme)).toEqual(unusable);
});

test.each([
  [0, 0],
  [null, 48],
  [undefined, 48],
])('a button radius of %p is drawn as %p', (button_border_radius, radius) => {
  expect(createZudTheme({ ...COLORS, button_border_radius }).buttonBorderRadius).toBe(radius);
});

test('without a theme the controls keep their own colours, and no colour is missing', () => {
  const theme = createZudTheme();
  expect(theme.homeOverlay).toBeUndefined();
  expect(theme.colors).toMatchObject(MD2LightTheme.colors);
  expect(Object.keys(theme.colors).sort()).toEqual(Object.keys(createZudTheme(COLORS).colors).sort());
});
