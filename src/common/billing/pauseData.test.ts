import { SUBSCRIPTION_METADATA_KEYS } from '@/common/unconfirmed';
import { EPauseStatus, getIsSubscriptionPaused, getPauseDataFromMetadata } from './pauseData';

const NOW = 1_700_000_000;

beforeEach(() => jest.useFakeTimers({ now: NOW * 1000 }));
afterEach(() => jest.useRealTimers());

const { None, Pending, Paused } = EPauseStatus;

test.each([
  ['no pause', undefined, undefined, None, false],
  ['a pause that has begun', { resumes_at: NOW + 60 }, NOW - 1, Paused, true],
  ['a pause that begins this moment', { resumes_at: NOW + 60 }, NOW, Pending, false],
  ['a pause without a start', { resumes_at: NOW + 60 }, undefined, Paused, true],
  ['a pause without start and end', {}, undefined, Paused, true],
  ['an arranged pause without an end', {}, NOW - 1, None, false],
  ['a pause that ends this moment', { resumes_at: NOW }, NOW - 1, Paused, false],
])('a membership with %s', (_, pause_collection, start, pauseStatus, isPaused) => {
  const metadata = start ? { [SUBSCRIPTION_METADATA_KEYS.pauseEffectiveDate]: String(start) } : {};
  const subscription = { id: 'sub_1', pause_collection, metadata };

  expect(getPauseDataFromMetadata(subscription).pauseStatus).toBe(pauseStatus);
  expect(getIsSubscriptionPaused(subscription)).toBe(isPaused);
});

test('billing resumes on the date that the payment provider names', () => {
  const subscription = { id: 'sub_1', pause_collection: { resumes_at: NOW + 60 } };
  expect(getPauseDataFromMetadata(subscription).pauseEndDate).toEqual(new Date((NOW + 60) * 1000));
});
