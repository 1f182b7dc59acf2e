/** For tests that move the clock while everything else goes on: `jest.useFakeTimers({ doNotFake: ALL_BUT_THE_DATE })`. */
export const ALL_BUT_THE_DATE: FakeableAPI[] = [
  'setTimeout',
  'clearTimeout',
  'setInterval',
  'clearInterval',
  'setImmediate',
  'clearImmediate',
  'requestAnimationFrame',
  'cancelAnimationFrame',
  'nextTick',
  'queueMicrotask',
  'performance',
];
