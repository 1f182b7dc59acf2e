import { createEdgeDevices } from '@sandbox/data/siteDevices';
import { findVacuum } from './findVacuum';

test.each([
  ['the device that it names', 'port=2&edge=south', 'SL-SOUTH'],
  ['the same under its other name', 'port=2&key=south', 'SL-SOUTH'],
  ['the first of two names', 'port=2&edge=north&key=south', 'SL-NORTH'],
  ['the oldest device, without a name', 'port=2', 'SL-NORTH'],
  ['the oldest device, with a name from elsewhere', 'port=2&edge=west', 'SL-NORTH'],
  ['none, for an output that the device lacks', 'port=3&edge=north', undefined],
  ['none, for no output', 'port=&edge=north', undefined],
])('a code is for %s', (_, parameters, serialNumber) => {
  expect(findVacuum(createEdgeDevices(), `https://vacuum.test/?${parameters}`)?.serialNumber).toBe(serialNumber);
});

test('a site without devices has no vacuums', () => {
  expect(findVacuum([], 'port=1')).toBeUndefined();
});
