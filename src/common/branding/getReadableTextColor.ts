/** Black or white, whichever reads better on a background of six or eight hexadecimal digits; black on any other. */
export function getReadableTextColor(background?: string | null): 'white' | 'black' {
  if (!background || background === TRANSPARENT) return 'black';

  const [, red, green, blue] = HEX_PAIRS.exec(background) ?? [];
  if (!red || !green || !blue) return 'black';

  // The weights of ITU-R BT.709.
  const luma =
    0.2126 * Number.parseInt(red, 16) + 0.7152 * Number.parseInt(green, 16) + 0.0722 * Number.parseInt(blue, 16);
  return luma < 128 ? 'white' : 'black';
}

const TRANSPARENT = '#00000000';
const HEX_PAIRS = /^#?([\da-f]{2})([\da-f]{2})([\da-f]{2})(?:[\da-f]{2})?$/i;
