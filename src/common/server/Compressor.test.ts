import { Compressor } from './Compressor';

test.each([
  ['an empty object', {}],
  ['a list', [1, 'two', null, false]],
  ['text beyond ASCII', { name: 'Zoë 🚗' }],
  ['null', null],
])('%s survives packing, the wire and unpacking', (_, value) => {
  const received: unknown = JSON.parse(JSON.stringify(Compressor.compress(value)));

  expect(Compressor.compressed(received) && Compressor.uncompress(received)).toEqual(value);
});

test.each([
  [undefined],
  [null],
  [[]],
  ['zudCompressed'],
  [7],
  [{}],
  [{ isError: true, status: 500 }],
  [{ zudCompressed: 1 }],
])('%j is not taken for a packed value', value => expect(Compressor.compressed(value)).toBe(false));
