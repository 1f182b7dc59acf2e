import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { GetWashContextProvider } from '@/features/checkout/wash-selection/GetWashContext';
import { NO_MEMBER_WASH_STATUSES } from '@/features/checkout/wash-selection/MemberWashStatuses';
import { getNextMonthOnDay } from './getNextMonthOnDay';
import { useHasFreeWashesGlobal } from './useHasFreeWashesGlobal';

const at = (text: string) => jest.useFakeTimers({ now: new Date(`${text}T15:30:00`) });
const midnight = (text: string) => new Date(`${text}T00:00:00`);

test.each([
  ['2026-05-05', 12, '2026-05-12'],
  ['2026-05-20', 12, '2026-06-12'],
  ['2026-05-12', 12, '2026-06-12'],
  ['2026-12-20', 12, '2027-01-12'],
  ['2026-04-10', 31, '2026-05-01'],
  ['2026-01-31', 5, '2026-02-05'],
  ['2026-01-31', 31, '2026-03-03'],
])('on %s the next month of a plan from day %s begins on %s', (today, day, expected) => {
  at(today);
  expect(getNextMonthOnDay(day)).toEqual(midnight(expected));
});

const BONUS = { freeBonusWashes: { hasFreeBonus: true, bonusWashRemaining: 1 } };
const SUBSCRIBED = { created: new Date('2026-01-12T10:00:00').getTime() / 1000 };

test.each([
  ['a free wash', { hasFreeWash: true, hasFreeMonthly: true }, {}, { hasFreeWashes: true, nextWashAvailable: null }],
  ['one more tomorrow', { hasFreeMonthly: true }, {}, { nextWashAvailable: midnight('2026-05-21') }],
  ['one more next month', {}, {}, { hasFreeWashes: false, nextWashAvailable: midnight('2026-06-12') }],
  ['a trial', {}, { isTrial: true }, { hasFreeWashes: true, nextWashAvailable: null }],
  ['a bonus', {}, {}, { hasFreeBonusWash: true }],
  ['no bonus without a membership', {}, { isMemberOrTrial: false }, { hasFreeBonusWash: false }],
])('a customer with %s', (_, freeWashes, membership, expected) => {
  at('2026-05-20');
  const memberWashStatuses = { ...BONUS, freeWashes: { ...NO_MEMBER_WASH_STATUSES.freeWashes, ...freeWashes } };
  const wrapper = ({ children }: PropsWithChildren) => (
    <GetWashContextProvider value={{ washData: [{ name: 'Bonus' }], memberWashStatuses } as never}>
      {children}
    </GetWashContextProvider>
  );
  const member = { isMemberOrTrial: true, isTrial: false, subscription: SUBSCRIBED, ...membership };
  expect(renderHook(() => useHasFreeWashesGlobal(member), { wrapper }).result.current).toMatchObject(expected);
});
