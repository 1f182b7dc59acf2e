import { EInteriorServiceTunnelSessionStatusId } from '@/common';
import { sessionForTests } from './sessionForTests';
import {
  EUserType,
  getIsInteriorSessionUnpaid,
  getTunnelSessionUserType,
  maybeSetUserSuspicious,
} from './sessionUserType';

const planName = 'Gold';
const { AtLoadingBelt, InProgress } = EInteriorServiceTunnelSessionStatusId;

test.each([
  ['an earlier plan goes before a block', { posPlanImportedId: '4', userData: { isBlocked: true } }, false, 'Legacy'],
  [
    'with a plan of today the earlier one is history',
    { posPlanImportedId: '4', vehicleData: { planName } },
    false,
    'Member',
  ],
  ['a blocked guest', { userData: { isBlocked: true } }, true, 'Blocked'],
  ['a guest who comes for the first time', { isFirstSession: true }, true, 'FirstTime'],
  ['a customer who comes for the first time', { isFirstSession: true }, false, 'Retail'],
  ['a guest in a car with a plan', { vehicleData: { planName } }, true, 'Guest'],
  ['a blocked and suspicious customer', { userData: { isBlocked: true, isSuspicious: true } }, false, 'Blocked'],
  ['a suspicious member', { userData: { isSuspicious: true }, vehicleData: { planName } }, false, 'Suspicious'],
])('%s', (_, data, isGuest, expected) => {
  const session = sessionForTests(data);
  expect(maybeSetUserSuspicious(session, getTunnelSessionUserType(session, isGuest))).toBe(expected);
});

test('a car at the belt without a service is unpaid', () => {
  const isUnpaid = (interiorServiceStatusId: EInteriorServiceTunnelSessionStatusId, interiorActivityId?: string) =>
    getIsInteriorSessionUnpaid(sessionForTests({ interiorServiceStatusId, interiorActivityId }));

  expect([isUnpaid(AtLoadingBelt), isUnpaid(AtLoadingBelt, 'a'), isUnpaid(InProgress)]).toEqual([true, false, false]);
  expect(maybeSetUserSuspicious(undefined, EUserType.Guest)).toBe(EUserType.Guest);
});
