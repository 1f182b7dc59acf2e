import { EAccountType } from '@/common';
import type { AccountUser } from '@/core';
import { getSharingRules, type SharedAccount } from './getSharingRules';

const person = (id: string, email__c = `${id}@dunbrisk.test`): AccountUser => ({
  external_id__c: id,
  mobileUser: { id: 1, external_id__c: id, email__c },
  mobileUserAccount: {},
});
const [ann, bob, cid, holder] = ['ann', 'bob', 'cid', 'holder'].map(id => person(id)) as [
  AccountUser,
  AccountUser,
  AccountUser,
  AccountUser,
];

const account = (change: Partial<SharedAccount> = {}): SharedAccount => ({
  accountUsers: [ann, holder],
  userPrimary: holder,
  isPrimaryAccountHolder: true,
  numberOfActiveSubscriptions: 2,
  accountType: EAccountType.Standard,
  isFleet: false,
  isChargePerVehicle: true,
  isChargePerVehicleSingle: false,
  isChargePerWash: false,
  isSubscriptionPausedOrPending: false,
  ...change,
});

const BY_PLANS = { use_dynamic_shared_account_limit: true, linked_accounts_max: 9 };
const three = { accountUsers: [ann, bob, holder] };
const four = { accountUsers: [ann, bob, cid, holder] };
const fleet = { accountType: EAccountType.Fleet, isFleet: true };

test.each<[string, Partial<SharedAccount>, object, number | null, boolean, number]>([
  ['a fixed number of people', {}, { linked_accounts_max: 2 }, 1, true, 0],
  ['a fixed number that is 0, which means none', {}, { linked_accounts_max: 0 }, null, true, 0],
  ['no number at all', {}, {}, null, true, 0],
  ['as many people as plans', three, BY_PLANS, 0, false, 0],
  ['more people than plans', four, BY_PLANS, -1, false, 1],
  ['more people than plans on a fleet, which washes on', { ...four, ...fleet }, BY_PLANS, -1, false, 0],
])('%s', (_, change, business, maxUsersToAdd, canAddUser, numberToRemove) => {
  expect(getSharingRules(account(change), business)).toMatchObject({
    maxUsersToAdd,
    canAddUser,
    numberToRemove,
    limitReached: numberToRemove > 0,
  });
});

test('the holder comes first, and only they remove others, where the tenant lets them', () => {
  const rules = getSharingRules(account(), { allow_in_app_remove_user_from_account__c: true });
  expect(rules.accountUsers).toEqual([holder, ann]);
  expect(rules.accountUsers.map(rules.getShouldHideRemoveUser)).toEqual([true, false]);
  expect(getSharingRules(account(), {}).getShouldHideRemoveUser(ann)).toBe(true);
  const seenByAnn = getSharingRules(account({ isPrimaryAccountHolder: false }), {
    allow_in_app_remove_user_from_account__c: true,
  });
  expect(seenByAnn.getShouldHideRemoveUser(ann)).toBe(true);
});

test('an address counts once, however it is written', () => {
  const { verifyAddUser } = getSharingRules(account({ accountUsers: [person('x', ' Ann@dunbrisk.test'), holder] }), {});
  expect(['ANN@dunbrisk.test ', 'anna@dunbrisk.test'].map(verifyAddUser)).toEqual([false, true]);
});

test.each<[string, Partial<SharedAccount>, boolean]>([
  ['a fleet', { isFleet: true }, true],
  [
    'a paused membership of the whole account',
    { isChargePerVehicle: false, isSubscriptionPausedOrPending: true },
    true,
  ],
  ['a paused membership of one vehicle', { isSubscriptionPausedOrPending: true }, false],
])('whether %s keeps its people as they are', (_, change, expected) => {
  expect(getSharingRules(account(change), {}).disableAddOrRemoveUser).toBe(expected);
});
