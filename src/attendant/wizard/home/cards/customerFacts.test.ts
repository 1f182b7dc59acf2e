import { tellLastWash, tellMemberSince, tellMembership, tellWashes } from './customerFacts';

const MINUTE = 60_000;
const ago = (minutes: number) => new Date(Date.now() - minutes * MINUTE - 1000).toISOString();

test.each([
  [59, '59 minutes ago'],
  [60, '1 hours ago'],
  [24 * 60 - 1, '23 hours ago'],
  [24 * 60, '1 days ago'],
])('a wash %s minutes ago', (minutes, text) => expect(tellLastWash(ago(minutes))).toBe(text));

test('who joined today is told so, others with the date', () => {
  expect(tellMemberSince(ago(23 * 60))).toBe('Today');
  expect(tellMemberSince(ago(30 * 60))).toMatch(/^\S+ \(1 days ago\)$/);
});

test.each([
  [undefined, 'None'],
  [0, '0 washes'],
  [1, '1 wash'],
])('%s washes', (count, text) => expect(tellWashes(count)).toBe(text));

test('a membership in arrears is called so in words', () => expect(tellMembership('past_due')).toBe('Past due'));
