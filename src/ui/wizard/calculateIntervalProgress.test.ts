import { calculateIntervalProgress } from './calculateIntervalProgress';

test.each([
  ['nothing yet', 0, [0, 0, 0]],
  ['a debt', -20, [0, 0, 0]],
  ['within the first stretch', 50, [0.5, 0, 0]],
  ['exactly on a threshold', 250, [1, 1, 0]],
  ['within the last stretch', 300, [1, 1, 0.2]],
  ['past the end', 600, [1, 1, 1]],
])('%s', (_, progress, shares) => {
  expect(calculateIntervalProgress(progress, [100, 250, 500]).map(datum => datum.progress)).toEqual(shares);
});
