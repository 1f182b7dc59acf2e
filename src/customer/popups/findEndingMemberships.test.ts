import { SUBSCRIPTION_METADATA_KEYS } from '@/common';
import type { AccountVehicle } from '@/core';
import { findEndingMemberships } from './findEndingMemberships';

const NOW = new Date(2026, 2, 10, 12);
const AUTO_CANCEL = { [SUBSCRIPTION_METADATA_KEYS.cancelDate]: '1773500000' };

test.each([
  ['ends within the days of the notice', new Date(2026, 2, 13, 12), {}, {}, true],
  ['ends a minute later than that', new Date(2026, 2, 13, 12, 1), {}, {}, false],
  ['has ended', new Date(2026, 2, 1), {}, {}, true],
  ['goes on', undefined, {}, {}, false],
  ['ends after the days of a notice that comes later', new Date(2026, 2, 11), {}, { delay_in_days: 3 }, false],
  ['was ended by its member', new Date(2026, 2, 11), {}, { auto_cancel_only: true }, false],
  ['ends by itself', new Date(2026, 2, 11), { metadata: AUTO_CANCEL }, { auto_cancel_only: true }, true],
  [
    'would have, but was ended before',
    new Date(2026, 2, 11),
    { metadata: AUTO_CANCEL, cancel_at_period_end: true },
    { auto_cancel_only: true },
    false,
  ],
])('a membership that %s', (_, end, subscription, popup, isFound) => {
  const vehicle = { subscription: { cancel_at: end && end.getTime() / 1000, ...subscription } } as AccountVehicle;
  expect(findEndingMemberships([vehicle], { delay_in_days: -3, ...popup }, NOW)).toHaveLength(Number(isFound));
});
