import { formatLookupText } from './formatLookupText';

test.each([
  ['6085550122', '608-555-0122'],
  ['608 555 0122 ', '608-555-0122'],
  ['608-555-0122', '608-555-0122'],
  ['1984ann@dunbrisk.test', '1984ann@dunbrisk.test'],
  ['1984-mary-ann@dunbrisk.test', '1984-mary-ann@dunbrisk.test'],
  ['6085550122@dunbrisk.test', '6085550122@dunbrisk.test'],
])('"%s", typed sign by sign, reads "%s"', (text, expected) => {
  expect([...text].reduce((shown, sign) => formatLookupText(shown + sign, shown), '')).toBe(expected);
});

test.each([
  ['\u202d+1 (608) 555-0122\u202c', '608-555-0122'],
  ['1984-mary-ann@dunbrisk.test', '1984-mary-ann@dunbrisk.test'],
])('"%s", pasted over a number, reads "%s"', (text, expected) => {
  expect(formatLookupText(text, '608-555-0100')).toBe(expected);
});
