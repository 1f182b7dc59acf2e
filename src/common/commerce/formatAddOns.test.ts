import { formatAddOns } from './formatAddOns';

const addOns = [{ name: 'Wax' }, { name: 'Polish' }, { name: 'Tire Shine' }];

test.each([
  ['all', addOns, undefined, 'Wax, Polish, Tire Shine'],
  ['as many as allowed', addOns, 3, 'Wax, Polish, Tire Shine'],
  ['more than allowed', addOns, 2, 'Wax, Polish +1 more'],
  ['plain names', ['Wax', 'Polish'], undefined, 'Wax, Polish'],
  ['none', [], 2, 'No Add Ons'],
  ['not loaded', undefined, 2, 'No Add Ons'],
])('add-ons on one line: %s', (_, list, maxNames, text) => expect(formatAddOns(list, maxNames)).toBe(text));
