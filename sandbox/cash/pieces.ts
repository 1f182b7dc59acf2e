/** How many there are of each bill and coin, by its value in cents. */
export type Pieces = Partial<Record<Value, number>>;

type Value = (typeof NAMES)[number]['value'];

/** What the platform calls the numbers of pieces: in its tables, in calls, and in its answer on an open drawer. */
const NAMES = [
  { value: 100, column: 'one_dollar_bill_count', field: 'oneDollarBillCount', opened: 'expectedOneDollarQuantity' },
  { value: 500, column: 'five_dollar_bill_count', field: 'fiveDollarBillCount', opened: 'expectedFiveDollarQuantity' },
  { value: 1000, column: 'ten_dollar_bill_count', field: 'tenDollarBillCount', opened: 'expectedTenDollarQuantity' },
  {
    value: 2000,
    column: 'twenty_dollar_bill_count',
    field: 'twentyDollarBillCount',
    opened: 'expectedTwentyDollarQuantity',
  },
  {
    value: 5000,
    column: 'fifty_dollar_bill_count',
    field: 'fiftyDollarBillCount',
    opened: 'expectedFiftyDollarQuantity',
  },
  {
    value: 10000,
    column: 'hundred_dollar_bill_count',
    field: 'hundredDollarBillCount',
    opened: 'expectedHundredDollarQuantity',
  },
  { value: 25, column: 'coin_quarter_count', field: 'quarterCount', opened: 'expectedCoinQuarterQuantity' },
  { value: 10, column: 'coin_dime_count', field: 'dimeCount', opened: 'expectedCoinDimeQuantity' },
  { value: 5, column: 'coin_nickel_count', field: 'nickelCount', opened: 'expectedCoinNickelQuantity' },
  { value: 1, column: 'coin_penny_count', field: 'pennyCount', opened: 'expectedCoinPennyQuantity' },
] as const;

/** All ten counts, as calls have to name them. */
export const PIECE_FIELDS = Object.fromEntries(NAMES.map(({ field }) => [field, 'number'])) as Record<
  (typeof NAMES)[number]['field'],
  'number'
>;

export const readPieces = (counts: Record<keyof typeof PIECE_FIELDS, number>): Pieces =>
  Object.fromEntries(NAMES.map(({ value, field }) => [value, counts[field]]));

export const writePieces = (pieces: Pieces, names: 'column' | 'opened') =>
  Object.fromEntries(NAMES.map(name => [name[names], pieces[name.value] ?? 0]));

export const getWorth = (pieces: Pieces) => list(pieces).reduce((sum, [value, count]) => sum + value * count, 0);

export const combine = (one: Pieces, other: Pieces, sign: 1 | -1 = 1): Pieces =>
  Object.fromEntries(NAMES.map(({ value }) => [value, (one[value] ?? 0) + sign * (other[value] ?? 0)]));

export const list = (pieces: Pieces) =>
  Object.entries(pieces).map(([value, count]) => [Number(value) as Value, count] as const);
