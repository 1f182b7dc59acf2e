/**
 * A colour as "#" with six or eight digits. Takes those, the short forms "#abc" and "#abcd", "white", "black", and
 * "rgb(12, 34, 56)" with or without a fourth value for the opacity; raises on anything else.
 */
export function normalizeHexString(color: string): string {
  if (LONG_HEX.test(color)) return color;
  if (color === 'white') return '#ffffff';
  if (color === 'black') return '#000000';

  const [, red, green, blue, alpha] = RGB.exec(color) ?? [];
  if (red && green && blue) {
    const channels = [red, green, blue].map(channel => toHexPair(Number.parseInt(channel, 10)));
    return `#${channels.join('')}${alpha ? floatToByteString(Number.parseFloat(alpha)) : ''}`;
  }

  if (SHORT_HEX.test(color)) return color.replace(/[^#]/g, '$&$&');
  throw new Error(`"${color}" is not a valid hex color.`);
}

/** A fraction of 255 as two hexadecimal digits: 0.5 is "80". */
export function floatToByteString(fraction: number): string {
  return toHexPair(Math.round(fraction * 255));
}

const LONG_HEX = /^#(?:[\da-f]{6}|[\da-f]{8})$/i;
const SHORT_HEX = /^#[\da-f]{3,4}$/i;
const RGB = /^rgba?\((\d+)(?:\.\d*)?,\s*(\d+)(?:\.\d*)?,\s*(\d+)(?:\.\d*)?(?:,\s*(\d*\.?\d+))?\)$/;

function toHexPair(byte: number): string {
  return byte.toString(16).padStart(2, '0');
}
