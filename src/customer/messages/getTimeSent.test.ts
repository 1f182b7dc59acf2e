import { getTimeSent } from './getTimeSent';

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 7, 23, 59, 30) }));
afterEach(() => jest.useRealTimers());

test.each([
  [new Date(2026, 2, 7, 9, 5), '9:05 AM'],
  [new Date(2026, 2, 7, 0, 15), '12:15 AM'],
  [new Date(2026, 2, 7, 12, 30), '12:30 PM'],
  [new Date(2026, 2, 7, 23, 59), '11:59 PM'],
  [new Date(2026, 2, 6, 23, 59, 45), new Date(2026, 2, 6).toLocaleDateString()],
  [new Date(2026, 1, 28, 23, 59), new Date(2026, 1, 28).toLocaleDateString()],
])('%s is "%s"', (sent, text) => expect(getTimeSent(sent.toISOString())).toBe(text));
