import { floatToByteString, normalizeHexString } from './normalizeHexString';

/** The colour moved toward white by a fraction from 0 to 1. */
export const lighten = remembered((color: string, amount: number) =>
  shade(color, channel => channel + (1 - channel) * amount),
);

/** The colour moved toward black by a fraction from 0 to 1. */
export const darken = remembered((color: string, amount: number) =>
  shade(color, channel => channel - channel * amount),
);

/** The colour with its opacity set to a fraction: 1 is opaque, 0 invisible. */
export const transparentize = remembered(
  (color: string, alpha: number) => normalizeHexString(color).slice(0, 7) + floatToByteString(alpha),
);

/** The colour as "rgba(…)", the form in which colours can be animated. */
export const toRgba = remembered((color: string) => {
  const [red = 0, green = 0, blue = 0, alpha = 1] = toChannels(normalizeHexString(color));
  const bytes = [red, green, blue].map(channel => Math.round(channel * 255));
  return `rgba(${bytes.join(',')},${alpha})`;
});

function shade(color: string, change: (channel: number) => number): string {
  const [red = 0, green = 0, blue = 0] = toChannels(normalizeHexString(color));
  return `#${[red, green, blue].map(channel => floatToByteString(change(channel))).join('')}`;
}

function toChannels(hex: string): number[] {
  return (hex.match(/[\da-f]{2}/gi) ?? []).map(pair => Number.parseInt(pair, 16) / 255);
}

// Components ask for the same few shades at every render.
function remembered<Args extends (string | number)[]>(compute: (...args: Args) => string) {
  const results = new Map<string, string>();
  return (...args: Args): string => {
    const key = args.join('_');
    const result = results.get(key) ?? compute(...args);
    results.set(key, result);
    return result;
  };
}
