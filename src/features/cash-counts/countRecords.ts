import type { DenominationCount, DoubleDenominationCount } from './denominationCounts';
import { _BILL_DENOMINATIONS, _COIN_DENOMINATIONS, EDenominationCents } from './denominations';

/** What the platform calls the number of each bill and coin: in its tables, in requests, and of an opened drawer. */
const COUNT_NAMES = {
  [EDenominationCents.Dollar1]: {
    stored: 'one_dollar_bill_count',
    api: 'oneDollarBillCount',
    opened: 'expectedOneDollarQuantity',
  },
  [EDenominationCents.Dollar5]: {
    stored: 'five_dollar_bill_count',
    api: 'fiveDollarBillCount',
    opened: 'expectedFiveDollarQuantity',
  },
  [EDenominationCents.Dollar10]: {
    stored: 'ten_dollar_bill_count',
    api: 'tenDollarBillCount',
    opened: 'expectedTenDollarQuantity',
  },
  [EDenominationCents.Dollar20]: {
    stored: 'twenty_dollar_bill_count',
    api: 'twentyDollarBillCount',
    opened: 'expectedTwentyDollarQuantity',
  },
  [EDenominationCents.Dollar50]: {
    stored: 'fifty_dollar_bill_count',
    api: 'fiftyDollarBillCount',
    opened: 'expectedFiftyDollarQuantity',
  },
  [EDenominationCents.Dollar100]: {
    stored: 'hundred_dollar_bill_count',
    api: 'hundredDollarBillCount',
    opened: 'expectedHundredDollarQuantity',
  },
  [EDenominationCents.Quarter]: {
    stored: 'coin_quarter_count',
    api: 'quarterCount',
    opened: 'expectedCoinQuarterQuantity',
  },
  [EDenominationCents.Dime]: {
    stored: 'coin_dime_count',
    api: 'dimeCount',
    opened: 'expectedCoinDimeQuantity',
  },
  [EDenominationCents.Nickel]: {
    stored: 'coin_nickel_count',
    api: 'nickelCount',
    opened: 'expectedCoinNickelQuantity',
  },
  [EDenominationCents.Penny]: {
    stored: 'coin_penny_count',
    api: 'pennyCount',
    opened: 'expectedCoinPennyQuantity',
  },
} as const satisfies Record<EDenominationCents, Record<string, string>>;

type Names = (typeof COUNT_NAMES)[EDenominationCents];
type RecordKind = keyof Names;

/** All ten counts under the names of one kind of record. */
export type CountRecord<Kind extends RecordKind> = Record<Names[Kind], number>;

/** What requests carry. */
export type ApiDenominations = CountRecord<'api'>;

const ALL_DENOMINATIONS = [..._BILL_DENOMINATIONS, ..._COIN_DENOMINATIONS];

/** What a record doesn't tell counts as none. */
export function readCounts<Kind extends RecordKind>(
  record: { [Name in Names[Kind]]?: number | null },
  kind: Kind,
): DenominationCount[] {
  return ALL_DENOMINATIONS.map(denomination => {
    const name: Names[Kind] = COUNT_NAMES[denomination][kind];
    return { denomination, count: record[name] ?? 0 };
  });
}

/** Kinds that the list doesn't hold are written as none. */
export function writeCounts<Kind extends RecordKind>(counts: DenominationCount[], kind: Kind) {
  const none = ALL_DENOMINATIONS.map(denomination => ({ denomination, count: 0 }));
  return Object.fromEntries(
    [...none, ...counts].map(({ denomination, count }) => [COUNT_NAMES[denomination][kind], count]),
  ) as CountRecord<Kind>;
}

export const convertDenominationCountsToApiDenominations = (counts: DenominationCount[]): ApiDenominations =>
  writeCounts(counts, 'api');

/** Both sides together. */
export function convertDoubleDenominationCountToDenominations(rows: DoubleDenominationCount[]): ApiDenominations {
  return writeCounts(
    rows.map(({ denomination, firstAmount, secondAmount }) => ({ denomination, count: firstAmount + secondAmount })),
    'api',
  );
}

export function convertDenominationsToDoubleCount(record: Partial<ApiDenominations>): DoubleDenominationCount[] {
  return readCounts(record, 'api').map(({ denomination, count }) => ({
    denomination,
    firstAmount: count,
    secondAmount: 0,
  }));
}

export const STORED_COUNT_COLUMNS = Object.keys(writeCounts([], 'stored'));
