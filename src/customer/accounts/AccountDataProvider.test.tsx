import { inCustomerApp } from '@test/inCustomerApp';
import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useUserContext } from '@/customer/user/UserContext';
import { useAccountData } from './AccountDataContext';
import { useAccountsContext } from './AccountsContext';

const SHARED = 'account-8';

function start(as: string, actingFor?: string) {
  const wrapper = inCustomerApp(as, { actingFor });
  return renderHook(() => ({ ...useAccountData(), ...useAccountsContext(), ...useUserContext() }), { wrapper }).result;
}

/** The user finds out that they are no longer on the account that is shown. */
function removeUser({ accountContext, currentMobileUser, mergeContext }: ReturnType<typeof start>['current']) {
  const userId = currentMobileUser.external_id__c;
  const account = sandbox.data.accounts.find(
    ({ external_id__c }) => external_id__c === accountContext.account.external_id__c,
  );
  if (account) account.members = account.members.filter(member => member.userId !== userId);
  const accountUsers = accountContext.accountUsers.filter(({ external_id__c }) => external_id__c !== userId);
  act(() => mergeContext({ accountUsers }));
}

test('a user who was taken off the account that is shown comes back to their own', async () => {
  const app = start('family');
  // A list that comes after they were taken off would choose the first of their accounts.
  await waitFor(() => expect(app.current?.accounts).toBeDefined());
  await act(() => app.current.selectAccount(SHARED));
  expect(app.current.isPrimaryAccountHolder).toBe(false);

  removeUser(app.current);
  expect(app.current.currentUser).toBeDefined();
  await waitFor(() => expect(app.current.account.external_id__c).toBe('account-3'));
  expect(app.current.isPrimaryAccountHolder).toBe(true);
});

test('staff go on acting for a customer who is not on the account that is shown', async () => {
  const app = start('admin', 'user-member');
  await waitFor(() => expect(app.current?.account).toBeDefined());
  const { external_id__c } = app.current.account;

  removeUser(app.current);
  await act(() => app.current.getAndSetUserAccounts());
  expect(app.current).toMatchObject({ currentUser: { external_id__c: '-1' }, account: { external_id__c } });
  expect(sandbox.requests.at(-1)?.headers['zud-account-id']).toBe(external_id__c);
});
