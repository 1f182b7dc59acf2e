import { darken, lighten, toRgba, transparentize } from './colorOperations';
import { getReadableTextColor } from './getReadableTextColor';
import { getZudColors } from './getZudColors';
import { normalizeHexString } from './normalizeHexString';

test.each([
  ['#C14445', '#C14445'],
  ['#000', '#000000'],
  ['#abcd', '#aabbccdd'],
  ['rgb(12, 34, 56)', '#0c2238'],
  ['rgb(1,2,3)', '#010203'],
  ['rgba(255, 0, 0, 0.5)', '#ff000080'],
  ['white', '#ffffff'],
])('%s is read as %s', (color, hex) => expect(normalizeHexString(color)).toBe(hex));

test.each(['red', '#12345', '', 'RGB(12, 34, 56)', 'rgb(1)'])('"%s" is refused as a colour', color => {
  const message = `"${color}" is not a valid hex color.`;
  for (const operation of [lighten, darken, transparentize, toRgba]) {
    expect(() => operation(color, 0.5)).toThrow(message);
  }
});

test.each([
  [lighten, '#000000', 0.5, '#808080'],
  [lighten, '#C14445', 0.25, '#d17374'],
  [lighten, '#C1444580', 0.25, '#d17374'],
  [darken, '#ffffff', 0.1, '#e6e6e6'],
  [darken, '#C14445', 0.1, '#ae3d3e'],
  [transparentize, '#FFF', 0.4, '#FFFFFF66'],
  [transparentize, '#00000080', 0.1, '#0000001a'],
  [transparentize, '#C14445', 0.12, '#C144451f'],
])('%p of %s by %d gives %s', (operation, color, amount, result) => expect(operation(color, amount)).toBe(result));

test.each([
  ['#FFF', 'rgba(255,255,255,1)'],
  ['#00000080', 'rgba(0,0,0,0.5019607843137255)'],
  ['#e6f3f900', 'rgba(230,243,249,0)'],
])('%s can be animated as %s', (color, rgba) => expect(toRgba(color)).toBe(rgba));

test.each([
  ['#808080', 'black'],
  ['#7F7F7F', 'white'],
  ['#ffd800', 'black'],
  ['#C14445', 'white'],
  ['#000000', 'white'],
  ['#00000000', 'black'],
  ['#12345', 'black'],
  [undefined, 'black'],
])('text on %s is %s', (background, text) => expect(getReadableTextColor(background)).toBe(text));

test('the other colours follow from the three of the theme', () => {
  const colors = getZudColors('#1c4da1', '#C14445', 'no colour');

  expect(colors).toMatchObject({
    primary: '#1c4da1',
    primaryLight: '#557ab9',
    primaryBackground: '#f4f6fa',
    onPrimaryContainer: 'white',
    accentDark: '#ae3d3e',
    onTertiaryContainer: 'black',
    success: '#2CDA94',
  });
});

test('a theme without a primary colour is refused', () => {
  expect(() => getZudColors('', '#C14445', '#1c4da1')).toThrow('is not a valid hex color');
});
