import { createSandbox, type Sandbox } from '@sandbox/createSandbox';
import { ThemeForTests } from '@test/renderWithTheme';
import { UserSessionForTests } from '@test/UserSessionForTests';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { EAuthRole } from '@/common';
import { useUserContext } from '@/customer/user/UserContext';
import { GarageContextProvider } from '@/features/garage/GarageContext';
import { useGarageContextProvider } from '@/features/garage/useGarageContextProvider';
import { useAccountData } from './AccountDataContext';
import { AccountDataProvider } from './AccountDataProvider';
import { useAccountsContext } from './AccountsContext';
import { AccountsProvider } from './AccountsProvider';

const SHARED = 'account-8';
let sandbox: Sandbox;

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  sandbox = createSandbox();
  jest.spyOn(globalThis, 'fetch').mockImplementation(sandbox.fetch as typeof fetch);
});

function start(impersonatingUserId?: string) {
  const wrapper = ({ children }: PropsWithChildren) => (
    <ThemeForTests>
      <UserSessionForTests sandbox={sandbox} as="family" impersonatingUserId={impersonatingUserId}>
        <AccountsProvider>
          <Garage>
            <AccountDataProvider>{children}</AccountDataProvider>
          </Garage>
        </AccountsProvider>
      </UserSessionForTests>
    </ThemeForTests>
  );
  return renderHook(() => ({ ...useAccountData(), ...useAccountsContext(), ...useUserContext() }), { wrapper }).result;
}

function Garage({ children }: PropsWithChildren) {
  const { zudUserContext } = useUserContext();
  const { selectedAccountId, selectAccount } = useAccountsContext();
  const garage = useGarageContextProvider({
    currentZudUserContext: zudUserContext,
    requestedAccountId: selectedAccountId,
    selectAccount,
  });
  return <GarageContextProvider value={garage}>{children}</GarageContextProvider>;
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
  const app = start();
  await waitFor(() => expect(app.current?.account).toBeDefined());
  await act(() => app.current.selectAccount(SHARED));
  expect(app.current.isPrimaryAccountHolder).toBe(false);

  removeUser(app.current);
  expect(app.current.currentUser).toBeDefined();
  await waitFor(() => expect(app.current.account.external_id__c).toBe('account-3'));
  expect(app.current.isPrimaryAccountHolder).toBe(true);
});

test('staff go on acting for a customer who is not on the account that is shown', async () => {
  sandbox.data.people.find(({ userId }) => userId === 'user-family')?.groups.push(EAuthRole.Admin);
  const app = start('user-member');
  await waitFor(() => expect(app.current?.account).toBeDefined());
  const { external_id__c } = app.current.account;
  sandbox.requests.length = 0;

  removeUser(app.current);
  await act(() => app.current.getAndSetUserAccounts());
  expect(app.current).toMatchObject({ currentUser: { external_id__c: '-1' }, account: { external_id__c } });
  expect(sandbox.requests.map(({ headers }) => headers['zud-account-id'])).toEqual([external_id__c]);
});
