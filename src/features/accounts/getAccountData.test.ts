import { createSandbox } from '@sandbox/createSandbox';
import type { SandboxAccount } from '@sandbox/data/accounts';
import { describeAccount } from '@sandbox/resources/accounts/describeUser';
import { EAccountApproach, EAccountType } from '@/common';
import { createAccountApproachExecutor } from './createAccountApproachExecutor';
import { getAccountData } from './getAccountData';

const { ChargePerUser, ChargePerVehicleSingle, ChargePerWash } = EAccountApproach;
const { Fleet, FleetPayPerWash } = EAccountType;

const { data } = createSandbox();

/** Fay's family account: of its four vehicles two have a running membership and one a paused one. Milo is on it too. */
function describeFamily(changes: Partial<SandboxAccount> = {}) {
  const account = data.accounts.find(({ external_id__c }) => external_id__c === 'account-3');
  if (!account) throw new Error('No family account');
  return describeAccount(data, { ...account, ...changes });
}

const family = describeFamily();
const fay = family.userPrimary.mobileUser;
const milo = family.accountUsers.find(({ external_id__c }) => external_id__c === 'user-milo')?.mobileUser;
const [running, , paused] = data.accounts[2]?.vehicles ?? [];

test('where each vehicle has a membership of its own, that of the selected vehicle counts', () => {
  expect(getAccountData(family, fay)).toMatchObject({ hasActiveSubscription: false, numberOfActiveSubscriptions: 2 });
  const { selectedSubscription, hasActiveSubscription } = getAccountData(family, fay, running?.vehicleId);
  expect([selectedSubscription?.created, hasActiveSubscription]).toEqual([running?.subscription?.created, true]);
});

test.each([
  ['the user, with a running membership', ChargePerUser, running, 1],
  ['the user, with a paused membership', ChargePerUser, paused, 0],
  ['a single vehicle, with a paused membership', ChargePerVehicleSingle, paused, 0],
  ['the wash, with a paused membership', ChargePerWash, paused, 1],
  ['the user, without a membership', ChargePerUser, undefined, 0],
  ['something that the app does not know', 'ChargePerMoon' as EAccountApproach, running, 0],
])('an account charged by %s', (_, account_approach__c, plan, numberOfActiveSubscriptions) => {
  const account = describeFamily({ account_approach__c, subscription: plan?.subscription ?? null });
  expect(getAccountData(account, fay)).toMatchObject({ numberOfActiveSubscriptions });
});

test.each([
  ['the holder of a fleet that pays by the wash', FleetPayPerWash, fay, true, true, true],
  ['a driver of such a fleet', FleetPayPerWash, milo, true, false, true],
  ['a driver of such a fleet without a configuration', FleetPayPerWash, milo, undefined, false, false],
  ['a driver of a fleet with memberships', Fleet, milo, false, true, false],
  ['a member of a family', EAccountType.Standard, milo, undefined, true, true],
])('what %s may do', (_, account_type__c, user, isAllowed, canUpdatePaymentInfo, allowRemoteWashPurchases) => {
  const fleetConfiguration = isAllowed === undefined ? null : { allow_remote_wash_purchases: isAllowed };
  const account = describeFamily({ account_type__c, fleetConfiguration });
  expect(getAccountData(account, user)).toMatchObject({ canUpdatePaymentInfo, allowRemoteWashPurchases });
});

test('an account without the facts is refused', () => {
  const account = { ...family.account, account_type__c: undefined as unknown as EAccountType };
  expect(() => getAccountData({ ...family, account })).toThrow('Data must be defined');
});

describe('a choice by the way of charging', () => {
  const handlers = {
    chargePerUser: () => 'by the user',
    chargePerVehicleSingle: ChargePerUser,
    chargePerVehicleMulti: ChargePerVehicleSingle,
    chargePerWash: () => 'by the wash',
  };

  test('may name another one to do the same', () => {
    expect(createAccountApproachExecutor(EAccountApproach.ChargePerVehicleMulti)(handlers)).toBe('by the user');
  });

  test('needs a fallback for one that the app does not know', () => {
    const execute = createAccountApproachExecutor('ChargePerMoon' as EAccountApproach);
    expect(() => execute(handlers)).toThrow('Account approach ("ChargePerMoon") was not recognized.');
    expect(execute(handlers, { value: 'unknown' })).toBe('unknown');
    expect(execute(handlers, {})).toBeNull();
  });
});
