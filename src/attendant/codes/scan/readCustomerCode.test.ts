import { getShownCode, readCustomerCode } from './readCustomerCode';

const CODE = { userId: 'user-1', token: 'secret', expires: '2020-06-01T12:10:00Z', permissions: [] };

test.each([
  ['a customer, who may have waited for long', CODE, 'user-1'],
  ['something else that looks like one', { ...CODE, permissions: undefined }, undefined],
  ['a number', 123456, undefined],
])('a code of %s', (_, value, expected) => {
  expect(readCustomerCode(JSON.stringify(value))?.userId).toBe(expected);
});

test("a customer's token is never shown", () => {
  expect([getShownCode(JSON.stringify(CODE)), getShownCode('880104'), getShownCode('{"a')]).toEqual([
    undefined,
    '880104',
    '{"a',
  ]);
});
