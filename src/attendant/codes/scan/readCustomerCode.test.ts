import { getShownCode, readCustomerCode } from './readCustomerCode';

const NOW = new Date('2026-06-01T12:00:00Z');
const CODE = { userId: 'user-1', token: 'secret', expires: '2026-06-01T12:10:00Z', permissions: [] };

test.each([
  ['a customer', CODE, { userId: 'user-1' }],
  ['a customer whose code has expired', { ...CODE, expires: '2026-06-01T11:59:00Z' }, {}],
  [
    'a customer whose code expires in so many seconds',
    { ...CODE, expires: NOW.getTime() / 1000 + 60 },
    { userId: 'user-1' },
  ],
  ['a customer whose code expired at a second', { ...CODE, expires: NOW.getTime() / 1000 - 60 }, {}],
  ['a customer without a token', { ...CODE, token: undefined }, {}],
  ['something else that looks like one', { ...CODE, permissions: undefined }, undefined],
  ['a number', 123456, undefined],
])('a code of %s', (_, value, expected) => {
  expect(readCustomerCode(JSON.stringify(value), NOW)).toEqual(expected);
});

test("a customer's token is never shown", () => {
  expect([getShownCode(JSON.stringify(CODE)), getShownCode('880104'), getShownCode('{"a')]).toEqual([
    undefined,
    '880104',
    '{"a',
  ]);
});
