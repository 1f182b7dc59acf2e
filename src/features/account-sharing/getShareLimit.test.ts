import { getShareLimit } from './getShareLimit';

const users = [{ external_id__c: 'holder' }, { external_id__c: 'one' }, { external_id__c: 'two' }];

test.each([
  ['as many people as plans', 2, true, true, { limitReached: false, numberToRemove: 0 }],
  ['one too many', 1, true, true, { limitReached: true, numberToRemove: 1 }],
  ['a fleet', 0, false, true, { limitReached: false, numberToRemove: 0 }],
  ['a tenant without that limit', 0, true, false, { limitReached: false, numberToRemove: 0 }],
])('%s', (_, plans, isStandard, isLimited, expected) => {
  const account = { isStandard, accountUsers: users, userPrimary: users[0], numberOfActiveSubscriptions: plans };
  expect(getShareLimit(account as never, { use_dynamic_shared_account_limit: isLimited })).toEqual(expected);
});
