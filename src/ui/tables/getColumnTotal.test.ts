import { getColumnTotal } from './getColumnTotal';

const rows = [{ washes: 2 }, {}, { washes: Number.NaN }, { washes: 5 }] as { washes?: number }[];
const getData = (row: { washes?: number }) => row.washes;

test.each([
  ['sum', rows, 7],
  ['average', rows, 1.75],
  ['average', [], 0],
  [(all: object[]) => all.length * 10, rows, 40],
] as const)('the %s over rows of which some have no number', (totalMethod, data, total) =>
  expect(getColumnTotal({ totalMethod, getData }, [...data])).toBe(total),
);
