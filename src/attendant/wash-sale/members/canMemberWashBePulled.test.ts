import { canMemberWashBePulled } from './canMemberWashBePulled';

const NOW = new Date('2026-06-01T12:00:00Z');
const minutesAgo = (minutes: number) => new Date(NOW.getTime() - minutes * 60_000);
const subscribed = (minutes: number) => ({
  subscription: { items: { data: [{ created: minutesAgo(minutes).getTime() / 1000 }] } } as never,
});

test.each([
  ['a plan that was joined 5 minutes ago', subscribed(5), true],
  ['a plan that was joined 11 minutes ago', subscribed(11), false],
  ['a card that was changed 9 minutes ago', { paymentMethodUpdatedAt: minutesAgo(9) }, true],
  ['a tag that was changed 9 minutes ago', { rfidModifiedAt: minutesAgo(9).toISOString() }, true],
  ['a car that the earlier system has trouble with', { ...subscribed(99), hasIntegrationError: true }, true],
  ['a used wash, so that the next one is paid', { ...subscribed(99), nextWashAvailable: NOW }, true],
  ['a guest', { ...subscribed(99), hasAccount: false }, true],
  ['a tenant without a limit', { ...subscribed(99), minutesAllowed: undefined }, true],
  ['a tenant that never lets them', { ...subscribed(0), minutesAllowed: 0 }, false],
])('may staff pull the wash? %s', (_, facts, expected) => {
  const usual = { hasAccount: true, minutesAllowed: 10, hasIntegrationError: false };
  expect(canMemberWashBePulled({ ...usual, ...facts }, NOW)).toBe(expected);
});
