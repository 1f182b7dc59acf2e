import { getTransactionFirstCredit } from './getTransactionFirstCredit';

const spent = { id: 'spent', amount_in_cents: -500, created: '2025-01-01T08:00:00Z' };
const loaded = { id: 'loaded', amount_in_cents: 2500, created: '2025-01-02T08:00:00Z' };
const reloaded = { id: 'reloaded', amount_in_cents: 1000, created: '2025-03-01T08:00:00Z' };

test.each([
  ['the newest first', [reloaded, loaded, spent], loaded],
  ['the oldest first', [spent, loaded, reloaded], loaded],
  ['nothing loaded', [spent], undefined],
])('finds the first load in a list with %s', (_, transactions, first) =>
  expect(getTransactionFirstCredit(transactions)).toBe(first),
);
