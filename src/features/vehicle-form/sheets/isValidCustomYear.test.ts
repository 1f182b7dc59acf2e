import { isValidCustomYear } from './isValidCustomYear';

test('own years reach from the first car to the models of next year', () => {
  const thisYear = new Date().getFullYear();
  expect(['1887', ' 1950 ', '1999.0', String(thisYear + 1)].filter(text => !isValidCustomYear(text))).toEqual([]);
  const refused = ['', '1886', String(thisYear + 2), '19a5', '1999.5', '0x7d0', '2e3'];
  expect(refused.filter(isValidCustomYear)).toEqual([]);
});
