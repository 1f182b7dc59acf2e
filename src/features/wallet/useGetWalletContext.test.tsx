import { ThemeForTests } from '@test/renderWithTheme';
import { SessionForTests } from '@test/SessionForTests';
import { sandbox } from '@test/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { MonetaryValue } from '@/common';
import type { MobileUser } from '@/core';
import { useGetWalletContext } from './useGetWalletContext';
import { readBalance, type WalletBalance } from './WalletBalance';

function start() {
  const wrapper = ({ children }: PropsWithChildren) => (
    <ThemeForTests>
      <SessionForTests as="family">{children}</SessionForTests>
    </ThemeForTests>
  );
  const refreshUser = jest.fn(async () => {});
  const [family, other] = ['user-family', 'user-member'].map(
    id => sandbox.data.users.find(({ external_id__c }) => external_id__c === id) as MobileUser,
  );
  const view = renderHook(({ user }: { user?: MobileUser }) => useGetWalletContext(user, refreshUser), {
    wrapper,
    initialProps: { user: family },
  });
  return {
    ...view,
    wallet: () => view.result.current,
    cents: () => view.result.current.walletBalance.value.value,
    refreshUser,
    other,
  };
}

const countLoads = () => sandbox.requests.filter(({ path }) => path.endsWith('wallet/balance')).length;

test.each([
  ['money that the customer has', 1250, { type: 'Credit', value: { type: 'Cents', value: 1250 } }, true],
  ['money that the customer owes', -300, { type: 'Debit', value: { type: 'Cents', value: 300 } }, false],
  ['nothing', 0, { type: 'Credit', value: { type: 'Cents', value: 0 } }, false],
])('a balance of %s', async (_, cents, walletBalance, creditAvailable) => {
  sandbox.data.walletCents['user-family'] = cents;
  const { wallet } = start();
  expect(wallet().creditAvailable).toBe(false);
  await waitFor(() => expect(wallet().loading).toBe(false));
  expect(wallet()).toMatchObject({ walletBalance, creditAvailable });
});

test.each([
  ['a text', { type: 'Cents', value: '1250' }, 12.5],
  ['a unit that nobody knows', { type: 'USD', value: '0.50' }, 0.5],
  ['no unit', { value: 3 }, 3],
  ['nothing', null, undefined],
  ['no number', { type: 'Cents' }, undefined],
])('a balance that comes as %s is read, or has failed to load', (_, value, dollars) => {
  const read = () => MonetaryValue.getDollars(readBalance({ type: 'Credit', value } as WalletBalance).value);
  if (dollars === undefined) expect(read).toThrow();
  else expect(read()).toBe(dollars);
});

test("nobody is shown another user's money, while theirs loads or when that fails", async () => {
  const { cents, rerender, other, wallet } = start();
  await waitFor(() => expect(cents()).toBe(1250));
  sandbox.failNext('wallet/balance', 500);
  rerender({ user: other });
  expect(cents()).toBe(0);
  await waitFor(() => expect(wallet().loading).toBe(false));
  expect(cents()).toBe(0);
});

test('a failed refresh keeps the balance, and two at once are one request', async () => {
  const { cents, wallet } = start();
  await waitFor(() => expect(cents()).toBe(1250));
  sandbox.failNext('wallet/balance', 500);
  await act(() => Promise.all([wallet().refreshWalletBalance(), wallet().refreshWalletBalance()]));
  expect(cents()).toBe(1250);
  expect(countLoads()).toBe(2);
});

test('a changed setting is read back from the user, and a refused one is told to whoever asked', async () => {
  const { wallet, refreshUser } = start();
  await waitFor(() => expect(wallet().loading).toBe(false));
  sandbox.failNext('wallet/update-wallet-setting', 500);
  await act(() => expect(wallet().updateWalletSetting('MANUAL')).rejects.toThrow());
  expect(refreshUser).not.toHaveBeenCalled();

  // The setting is stored even if the user can't be read back.
  refreshUser.mockRejectedValueOnce(new Error('No connection'));
  await act(() => wallet().updateWalletSetting('MANUAL'));
  expect(refreshUser).toHaveBeenCalledTimes(1);
});

test('a setting that is saved late does not take away the balance of the next user', async () => {
  const { cents, rerender, other, wallet } = start();
  await waitFor(() => expect(cents()).toBe(1250));
  const release = sandbox.holdNext('wallet/update-wallet-setting');
  const saving = wallet().updateWalletSetting('MANUAL');
  await waitFor(() => expect(sandbox.requests.at(-1)?.path).toContain('update-wallet-setting'));
  rerender({ user: other });
  await waitFor(() => expect(cents()).toBe(1250));
  release();
  await act(() => saving);
  expect(cents()).toBe(1250);
});

test.each([true, false])(
  'a customer who pays from the wallet by hand does so where the tenant allows it: %s',
  isAllowed => {
    sandbox.data.branding.generalInformation.allow_manual_wallet_management = isAllowed;
    for (const user of sandbox.data.users) Object.assign(user, { wallet_management_setting: 'MANUAL' });
    const { wallet } = start();
    expect(wallet().isManualWalletManagement).toBe(isAllowed);
  },
);
