import { readFileSync } from 'node:fs';
import { TextDecoder } from 'node:util';
import { render, screen } from '@testing-library/react-native';
import { Path } from 'react-native-svg';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import { BarCode } from './BarCode';
import { QrCode } from './QrCode';

beforeAll(() => {
  const { buffer } = Uint8Array.from(readFileSync(require.resolve('zxing-wasm/reader/zxing_reader.wasm')));
  // Expo's own, which the phones have, knows fewer encodings than the reader asks for.
  Object.defineProperty(globalThis, 'TextDecoder', { value: TextDecoder });
  prepareZXingModule({ overrides: { wasmBinary: buffer } });
});

test.each(['880104000001', 'WASH-7f3Q', 'https://dunbrisk.test/app?from=garage&id=42'])(
  'a reader reads "%s"',
  async value => {
    render(<QrCode value={value} size={134} />);
    expect(await read()).toEqual([value]);

    render(<BarCode value={value} barWidth={5} height={85} maxWidth={300} />);
    expect(await read()).toEqual([value]);
  },
);

/** What a reader sees in the drawing, whose bars reach down as far as a bar code does. */
async function read() {
  const { d } = screen.UNSAFE_getByType(Path).props;
  const runs = [...String(d).matchAll(/M(\d+) (\d+)h(\d+)/g)].map(run => run.slice(1).map(Number)) as Run[];
  const isBarCode = runs.every(([, y]) => y === 0);
  const side = Math.max(...runs.map(([x, , length]) => x + length)) + 2 * EDGE;

  const width = side * SCALE;
  const data = new Uint8ClampedArray(width * width * 4).fill(255);
  for (const [x, y, length] of runs) {
    const bottom = isBarCode ? side - 2 * EDGE : y + 1;
    for (let row = (y + EDGE) * SCALE; row < (bottom + EDGE) * SCALE; row++) {
      for (let column = (x + EDGE) * SCALE; column < (x + length + EDGE) * SCALE; column++) {
        data.fill(0, (row * width + column) * 4, (row * width + column) * 4 + 3);
      }
    }
  }
  const found = await readBarcodes({ data, width, height: width, colorSpace: 'srgb' } as ImageData);
  return found.map(({ text }) => text);
}

type Run = [x: number, y: number, length: number];

const EDGE = 10;
const SCALE = 3;
