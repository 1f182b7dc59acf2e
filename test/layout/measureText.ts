import type { ReactTestInstance } from 'react-test-renderer';
import { type MeasureFunction, MeasureMode } from 'yoga-layout/load';
import { is, readText } from './parts';
import type { Style } from './setStyle';

/** How much room a text takes, in lines of whole words. */
export function measureText(
  part: ReactTestInstance,
  { fontSize = 14, lineHeight }: Style,
  fontScale = 1,
): MeasureFunction {
  const size = fontScale * Number(fontSize);
  const blank = size * LETTER_WIDTH;
  const text = is(part, 'Text') ? readText(part) : 'What is typed';
  const words = text.split(/\s+/).map(word => [...word].reduce((sum, letter) => sum + size * getWidth(letter), 0));

  return (room, mode) => {
    const most = mode === MeasureMode.Undefined ? Number.POSITIVE_INFINITY : room;
    const lines = [0];
    for (const word of words) {
      const line = lines.at(-1) ?? 0;
      if (line && line + blank + word > most) lines.push(word);
      else lines[lines.length - 1] = line + (line && blank) + word;
    }
    const shown = Math.min(lines.length, part.props.numberOfLines || lines.length);
    return {
      width: mode === MeasureMode.Exactly ? room : Math.min(Math.max(...lines), most),
      height: shown * (lineHeight ? fontScale * Number(lineHeight) : size * LINE_HEIGHT),
    };
  };
}

// As shares of the font's size, on average. Icons are letters, too, of the private kind.
const LETTER_WIDTH = 0.55;
const LINE_HEIGHT = 1.25;
const getWidth = (letter: string) => (/\p{Co}/u.test(letter) ? 1 : LETTER_WIDTH);
