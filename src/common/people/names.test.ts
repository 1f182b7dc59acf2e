import { formatDisplayNameFromFirstLast, formatTunnelSessionUserName } from './names';

test.each([
  ['Jane', 'Doe', 'Jane Doe'],
  [' Jane ', undefined, 'Jane'],
  [null, 'Doe', 'Doe'],
  [undefined, ' ', 'Member'],
])('the first name %j and the last name %j are shown as %j', (first, last, shown) =>
  expect(formatDisplayNameFromFirstLast(first, last, 'Member')).toBe(shown),
);

test.each([
  ['Jane Doe', 'Jane D.'],
  [' Jane  Maria doe ', 'Jane D.'],
  ['Jane', 'Jane'],
])('the customer %j is %j on a session card', (name, shown) => expect(formatTunnelSessionUserName(name)).toBe(shown));
